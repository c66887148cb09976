import { attack, box, type FighterTable, flight, hit, shot } from '../fighter/script/FighterTable';

export const lizux: FighterTable = {
  id: 'lizux',
  faces: { face1: 'bsface1', face2: 'bsface1', face3: 'bsface3' },
  forms: [
    {
      tuning: { speed: 10, jumpPower: 15, heavy: 2, defenseType: 1, energy: 150 },
      voices: { hurt: 'snd_hurt1', fly: 'snd_hurtfly', die: 'snd_die' },
      hits: [
        hit('tk', 20, 4, 4, 2, 400),
        hit('tz', 80, 5, 8, 5, 0, 1),
        hit('k1', 20, 4, 4, 0, 500),
        hit('k2', 40, 4, 6, 0, 700),
        hit('k3', 30, 4, 7, 0, 500),
        hit('k31', 30, 4, 7, 0, 500),
        hit('k32', 30, 4, 7, 0, 500),
        hit('kj1', 130, 5, 8, -2, 0, 1),
        hit('kj2', 80, 3, 10, -8, 600),
        hit('zh1', 130, 5, 10, 0, 0, 1),
        hit('zh21', 50, 6, 0, 20, 500),
        hit('zh2', 100, 5, 0, -8, 1000, 0, true),
        hit('zh3', 150, 5, 10, -10, 0, 1),
        hit('bs', 300, 5, 20, 0, 0, 1),
        hit('sbs', 280, 5, 10, 10, 0, 1),
        hit('cbs', 60, 5, 10, -15, 0, 1, true),
        hit('cbs1', 130, 5, 0, 0, 1000),
        hit('cbs2', 60, 4, 0, -3, 1000, 0, true),
        hit('sh1', 0, 11, 0, 0, 1000, 0, true),
        hit('sh12', 50, 3, 5, 0, 1000),
        hit('sh2', 0, 11, 0, 0, 1000, 0, true),
        hit('sh22', 20, 2, -3, -6, 1000),
        hit('sh23', 150, 5, 0, -15, 0, 1),
      ],
      length: 1207,
      moves: [
        { label: '站立', from: 0, repeat: true },
        {
          label: '走',
          from: 11,
          frames: {
            15: [['fx.walk']],
            24: [['fx.walk']],
            26: [['loop', '走']],
          },
        },
        {
          label: '瞬步',
          from: 29,
          frames: {
            30: [
              ['dash', 3],
              ['setBisha'],
              ['setBishaUP'],
              ['setBishaSUPER'],
              ['fx.shadow', 0, 150, 255],
              ['fx.dash'],
            ],
            37: [['dashStop']],
            42: [['idle']],
          },
        },
        { label: '起跳', from: 45 },
        { label: '跳', from: 50 },
        { label: '跳中', from: 55 },
        { label: '落', from: 60 },
        {
          label: '落地',
          from: 65,
          frames: {
            70: [['idle']],
          },
        },
        {
          label: '跳砍',
          from: 79,
          parts: [shot('tkatm', 85, 'bubble'), shot('tkatm', 90, 'bubble'), shot('tkatm', 95, 'bubble')],
          frames: {
            80: [
              ['move', 0, -2],
              ['damping', 0, 0.1],
            ],
            85: [['fire', 'tkatm', { x: 15, y: 13, hold: 0.5, hits: 1 }]],
            90: [['fire', 'tkatm', { x: 15, y: 13, hold: 0.5, hits: 1 }]],
            95: [['fire', 'tkatm', { x: 15, y: 13, hold: 0.5, hits: 1 }]],
            97: [['setSkillAIR', '跳招'], ['setBishaAIR']],
            103: [['idle']],
          },
        },
        {
          label: '跳招',
          from: 107,
          parts: [shot('tzatm', 118, 'bubble')],
          frames: {
            108: [
              ['move', 0, -2],
              ['damping', 0, 0.1],
            ],
            109: [['addQi', 5]],
            118: [
              ['move', -2, -2],
              ['damping', 0.1, 0.1],
              ['fire', 'tzatm', { x: 20, y: 10, hold: 1, hits: 1 }],
            ],
            132: [['idle']],
          },
        },
        {
          label: '砍1',
          from: 146,
          parts: [shot('k1atm', 148, 'bubble')],
          frames: {
            148: [['fire', 'k1atm', { x: 15, y: 0, hold: 0.3, hits: 1, hp: 50 }]],
            154: [['setAttack', '砍2'], ['setZhao1'], ['setBisha']],
            160: [['endAct']],
            166: [['idle']],
          },
        },
        {
          label: '砍2',
          from: 170,
          parts: [shot('k2atm', 179, 'bubble')],
          frames: {
            170: [
              ['move', 15, 0],
              ['damping', 1.5, 0],
            ],
            179: [['fire', 'k2atm', { x: 15, y: 0, hold: 0.5, hits: 1 }]],
            184: [
              ['setAttack', '砍3'],
              ['setZhao1'],
              ['setZhao3'],
              ['setSkill1'],
              ['setSkill2'],
              ['setBisha'],
            ],
            192: [['idle']],
          },
        },
        {
          label: '砍3',
          from: 201,
          parts: [shot('k3atm', 213, 'bubble'), shot('k31atm', 213, 'bubble'), shot('k32atm', 213, 'bubble')],
          frames: {
            203: [
              ['move', -5, -8],
              ['damping', 0.2, 0.5],
            ],
            213: [
              ['setTouchFloor', '砍32', true],
              ['fire', 'k3atm', { x: 15, y: 5, hold: 0.5, hits: 1, hp: 50 }],
              ['fire', 'k31atm', { x: 18, y: 2, hold: 0.5, hits: 1, hp: 50 }],
              ['fire', 'k32atm', { x: 12, y: 8, hold: 0.5, hits: 1, hp: 50 }],
            ],
            216: [['setSkillAIR', '跳招'], ['setBishaAIR']],
            222: [['stop']],
          },
        },
        {
          label: '砍32',
          from: 223,
          frames: {
            229: [['setZhao3'], ['setSkill2'], ['setBishaSUPER']],
            241: [['idle']],
          },
        },
        {
          label: '砍技1',
          from: 250,
          parts: [box('kj1atm', 255, 256, [-20, -62, 165, 102])],
          frames: {
            251: [['fx.slowDown', 0.5], ['fx.shadow', 0, 150, 255], ['fx.dash']],
            253: [['fc.moveToTarget', 100, -40, true]],
            255: [['move', -5, -1]],
            263: [['move', -10, -5], ['damping', 0.2, 0.2], ['fx.endShadow']],
            285: [['idle']],
          },
        },
        {
          label: '砍技2',
          from: 291,
          parts: [box('kj2atm', 295, 296)],
          frames: {
            292: [['addQi', 10]],
            302: [['fx.shine', 0xadadad]],
            310: [['endAct']],
            326: [['idle']],
          },
        },
        {
          label: '招1',
          from: 327,
          parts: [shot('zh1atm', 335, 'bubble')],
          frames: {
            328: [['addQi', 5]],
            335: [['fire', 'zh1atm', { x: 30, y: 0, hold: 1, hits: 1 }]],
            340: [['endAct']],
            348: [['idle']],
          },
        },
        {
          label: '招2',
          from: 360,
          parts: [box('zh2atm', 365, 366), box('zh21atm', 368, 369)],
          frames: {
            361: [['addQi', 10]],
            363: [
              ['movePercent', 1, -1.5],
              ['dampingPercent', 0.05, 0],
            ],
            370: [['setAttackAIR'], ['setSkillAIR'], ['setBishaAIR'], ['dampingPercent', 0.1, 0.1]],
            378: [['endAct']],
            384: [['idle']],
          },
        },
        {
          label: '招3',
          from: 399,
          parts: [attack('jian', 433, 'jian')],
          frames: {
            400: [['addQi', 5]],
            433: [
              [
                'spawn',
                'jian',
                {
                  x: { moveToTarget: true, offset: 0 },
                  y: { moveToTarget: true, offset: -500 },
                  applyG: true,
                },
              ],
            ],
            443: [['idle']],
          },
        },
        {
          label: '摔1',
          from: 450,
          parts: [box('sh1atm', 451, 452), box('sh12atm', 458, 459)],
          frames: {
            451: [['addQi', 15]],
            463: [['idle']],
          },
        },
        {
          label: '摔2',
          from: 473,
          parts: [
            box('sh2atm', 474, 475),
            box('sh22atm', 487, 488),
            box('sh23atm', 499, 500, [0, -80, 35, 70]),
          ],
          frames: {
            474: [['addQi', 15]],
            510: [['idle']],
          },
        },
        {
          label: '必杀',
          from: 523,
          parts: [box('bsatm', 552, 553)],
          frames: {
            525: [['fx.bisha', false, 'face1']],
            549: [['fx.endBisha']],
            550: [
              ['move', -15, 0],
              ['damping', 2, 0],
            ],
            569: [['endAct']],
            577: [['idle']],
          },
        },
        {
          label: '上必杀',
          from: 604,
          parts: [box('sbsatm', 632, 633, [-20, -62, 65, 262])],
          frames: {
            606: [['fc.moveToTarget', 0, -200, true]],
            610: [['fx.bisha', false, 'face2']],
            621: [['fx.shine']],
            629: [['fx.endBisha']],
            630: [
              ['move', 0, -15],
              ['damping', 0, 0.5],
            ],
            643: [['endAct']],
            664: [['idle']],
          },
        },
        {
          label: '超必杀',
          from: 697,
          parts: [
            box('cbs1atm', 861, 862, [-80, -62, 160, 62]),
            box('cbs2atm', 883, 884, [-80, -62, 160, 62]),
            box('cbsatm', 905, 906, [-80, -62, 160, 62]),
          ],
          frames: {
            699: [['fx.bisha', true, 'face2']],
            752: [['fc.moveToTarget', 0, 0, false]],
            765: [['fx.endBisha']],
            800: [['fx.bisha', false, 'face3']],
            859: [['fx.endBisha']],
            926: [['endAct']],
            944: [['idle']],
          },
        },
        { label: '防御', from: 961 },
        { label: '防御恢复', from: 967 },
        { label: '被打', from: 981 },
        { label: '击飞', from: 994 },
        { label: '击飞_落', from: 999 },
        { label: '击飞_弹', from: 1009 },
        { label: '击飞_倒', from: 1018 },
        {
          label: '击飞_起',
          from: 1027,
          frames: {
            1035: [['idle']],
          },
        },
        {
          label: '起身',
          from: 1048,
          frames: {
            1059: [['idle']],
          },
        },
        {
          label: '开场',
          from: 1078,
          frames: {
            1138: [['idle']],
          },
        },
        {
          label: '胜利',
          from: 1154,
          frames: {
            1175: [['stop']],
          },
        },
        {
          label: '失败',
          from: 1178,
          frames: {
            1198: [['stop']],
          },
        },
      ],
      clips: {
        bubble: flight(),
        jian: {
          length: 24,
          moves: [{ label: '击地', from: 6 }],
          frames: {
            1: [['move', 0, 30]],
            2: [['setTouchFloor', '击地']],
            5: [['stop']],
            6: [['fx.shake', 0, 3]],
            12: [['endAct']],
          },
          parts: [box('zh3atm', 4, 7, [-45, -90, 90, 95])],
        },
      },
    },
  ],
};
