import { attack, box, check, type FighterTable, flight, hit, shot } from '../fighter/script/FighterTable';

export const zirox: FighterTable = {
  id: 'zirox',
  faces: { face1: 'bsface1', face2: 'bsface2' },
  forms: [
    {
      tuning: { speed: 10, jumpPower: 15, heavy: 3, defenseType: 1 },
      hits: [
        hit('tk', 20, 1, 2, 0, 300),
        hit('tk2', 60, 3, 0, 10, 500, 1),
        hit('tz', 100, 3, 10, 10, 0, 1),
        hit('k1', 20, 1, 2, 0, 300),
        hit('k4', 20, 1, 2, 0, 300),
        hit('k2', 60, 6, 1, 0, 400),
        hit('k3', 60, 3, 2, -5, 500),
        hit('kj1', 30, 1, 2, 0, 400),
        hit('kj11', 40, 6, -3, 0, 400),
        hit('kj2', 120, 6, 0, -6, 500),
        hit('zh1', 140, 6, 10, 0, 0, 1),
        hit('zh2', 30, 4, 0, 0, 800, 0, true),
        hit('zh3', 100, 5, 7, -5, 500),
        hit('bs', 300, 6, 15, 0, 0, 1),
        hit('sbs', 250, 5, 5, -15, 0, 1),
        hit('cbs', 300, 5, 20, 0, 0, 1, true),
        hit('cbs1', 80, 6, 5, 3, 800),
        hit('cbs2', 40, 1, 5, 0, 800),
        hit('cbs3', 60, 6, 3, 0, 800),
        hit('cbs4', 10, 1, 0, -1, 800, 0, true),
        hit('cbs41', 10, 1, 0, -5, 800, 0, true),
        hit('cbs5', 70, 6, 6, 0, 800),
        hit('sh1', 0, 11, 0, 0, 1000, 0, true),
        hit('sh12', 50, 3, 5, 0, 1000),
        hit('sh2', 0, 11, 0, 0, 1000, 0, true),
        hit('sh22', 150, 0, -10, -10, 0, 1),
      ],
      length: 1289,
      moves: [
        { label: '站立', from: 0, repeat: true },
        {
          label: '走',
          from: 9,
          frames: {
            13: [['fx.walk']],
            19: [['fx.walk']],
            22: [['loop', '走']],
          },
        },
        {
          label: '瞬步',
          from: 28,
          frames: {
            29: [['dash', 3], ['setBisha'], ['setBishaUP'], ['setBishaSUPER'], ['fx.dash']],
            36: [['dashStop']],
            41: [['idle']],
          },
        },
        { label: '起跳', from: 46 },
        { label: '跳', from: 51 },
        { label: '跳中', from: 56 },
        { label: '落', from: 61 },
        {
          label: '落地',
          from: 66,
          frames: {
            71: [['idle']],
          },
        },
        {
          label: '跳砍',
          from: 80,
          parts: [box('tkatm', 83, 84, [-5, -50, 85, 120])],
          frames: {
            81: [
              ['movePercent', 1, -0.01],
              ['dampingPercent', 0.1, 0.001],
            ],
            88: [['setSkillAIR'], ['setAttackAIR', '跳砍2']],
            93: [['idle']],
          },
        },
        {
          label: '跳砍2',
          from: 101,
          parts: [box('tk2atm', 104, 105, [-5, -50, 85, 68])],
          frames: {
            102: [
              ['move', 0, -5],
              ['damping', 0, 0.5],
            ],
            113: [['idle']],
          },
        },
        {
          label: '跳招',
          from: 118,
          frames: {
            119: [['addQi', 5]],
            123: [['gotoAndPlay', '跳招11']],
          },
        },
        {
          label: '跳招11',
          from: 124,
          parts: [box('tzatm', 128, 129)],
          frames: {
            126: [['movePercent', 1]],
            130: [['setTouchFloor', '跳招2', true]],
            145: [['stop'], ['gotoAndPlay', '跳招2']],
          },
        },
        {
          label: '跳招2',
          from: 146,
          frames: {
            154: [['idle']],
          },
        },
        {
          label: '砍1',
          from: 162,
          parts: [box('k1atm', 166, 167)],
          frames: {
            164: [
              ['movePercent', 1, 0],
              ['dampingPercent', 0.1, 0],
            ],
            168: [['setAttack', '砍11']],
            173: [['endAct']],
            178: [['idle']],
          },
        },
        {
          label: '砍11',
          from: 186,
          parts: [box('k4atm', 188, 189)],
          frames: {
            188: [['setAttack', '砍2'], ['setZhao1']],
            194: [['endAct']],
            198: [['idle']],
          },
        },
        {
          label: '砍2',
          from: 208,
          parts: [box('k2atm', 212, 213)],
          frames: {
            210: [
              ['movePercent', 1, 0],
              ['dampingPercent', 0.1, 0],
            ],
            216: [['setSkill1'], ['setAttack', '砍3'], ['setSkill2'], ['setBisha']],
            223: [['endAct']],
            230: [['idle']],
          },
        },
        {
          label: '砍3',
          from: 232,
          parts: [box('k3atm', 236, 237)],
          frames: {
            234: [
              ['movePercent', 0.25, 0],
              ['dampingPercent', 0.025, 0],
            ],
            244: [['setBishaSUPER'], ['setBishaUP'], ['setZhao3'], ['setSkill2']],
            250: [['endAct']],
            256: [['idle']],
          },
        },
        {
          label: '砍技1',
          from: 262,
          parts: [
            box('kj1atm', 265, 266, [-80, -62, 160, 62]),
            box('kj11atm', 271, 272, [-80, -62, 160, 62]),
          ],
          frames: {
            263: [
              ['movePercent', 2, 0],
              ['dampingPercent', 0.2, 0],
            ],
            264: [['addQi', 10]],
            268: [
              ['setSteelBody', false],
              ['fx.shine', 0],
            ],
            276: [['setBishaSUPER'], ['setBisha'], ['setAttack', '砍技12']],
            281: [['endAct']],
            289: [['idle']],
          },
        },
        {
          label: '砍技12',
          from: 296,
          parts: [box('kj11atm', 300, 301)],
          frames: {
            297: [['setAttack', '砍3']],
            303: [['endAct']],
            313: [['idle']],
          },
        },
        {
          label: '砍技2',
          from: 318,
          parts: [box('kj2atm', 324, 325)],
          frames: {
            319: [['addQi', 10]],
            322: [
              ['movePercent', 1, -1],
              ['dampingPercent', 0.03, 0.03],
            ],
            326: [['endAct']],
            330: [
              ['setAttack', '跳砍'],
              ['setZhao1', '跳招11'],
            ],
            335: [['idle']],
          },
        },
        {
          label: '招1',
          from: 351,
          parts: [shot('zh1atm', 357, 'zh1', 20, -36, 357)],
          frames: {
            352: [['addQi', 5]],
            357: [
              ['fx.shine', 0xa5dede],
              ['fire', 'zh1atm', { x: 25, y: 0, hold: 2, hits: 1 }],
            ],
            377: [['idle']],
          },
        },
        {
          label: '招2',
          from: 388,
          parts: [box('zh2atm', 392, 393)],
          frames: {
            389: [['addQi', 10]],
            399: [['fx.shine', 0x5900f8]],
            413: [['endAct']],
            427: [['idle']],
          },
        },
        {
          label: '招3',
          from: 432,
          parts: [attack('zzz1', 437, 'zzz1', 0, 0, 437)],
          frames: {
            433: [['addQi', 5]],
            437: [['addAttacker', 'zzz1', { x: { moveToTarget: true, offset: 0 } }]],
            444: [['endAct']],
            446: [['setBishaUP']],
            448: [['setJump']],
            454: [['endAct']],
            465: [['idle']],
          },
        },
        {
          label: '摔1',
          from: 474,
          parts: [box('sh1atm', 475, 476), box('sh12atm', 482, 483)],
          frames: {
            475: [['addQi', 10]],
            488: [['idle']],
          },
        },
        {
          label: '摔2',
          from: 497,
          parts: [box('sh2atm', 498, 499), box('sh22atm', 506, 507)],
          frames: {
            498: [['addQi', 20]],
            512: [['idle']],
          },
        },
        {
          label: '必杀',
          from: 533,
          parts: [check('bs0atm', 585, 601, [-80, -62, 160, 62])],
          frames: {
            535: [['fx.bisha', false, 'face1']],
            558: [['fx.shine']],
            583: [['fx.endBisha']],
            585: [
              ['move', 20, 0],
              ['setHitTarget', 'bs0atm', '必杀1'],
            ],
            602: [['gotoAndPlay', '必杀MISS']],
            603: [['gotoAndPlay', '必杀1']],
          },
        },
        {
          label: '必杀1',
          from: 604,
          parts: [box('bsatm', 606, 607, [-80, -62, 160, 62])],
          frames: {
            604: [
              ['move', 20, 0],
              ['damping', 2, 0],
            ],
            614: [['endAct']],
            622: [['gotoAndPlay', '必杀MISS']],
          },
        },
        {
          label: '必杀MISS',
          from: 623,
          frames: {
            631: [['fx.shine']],
            646: [['idle']],
          },
        },
        {
          label: '上必杀',
          from: 664,
          parts: [attack('snake', 705, 'snake', 0, 0, 705)],
          frames: {
            666: [['fx.bisha', false, 'face1']],
            699: [['fx.endBisha']],
            705: [
              ['fx.shine'],
              ['fx.slowDown', 1],
              ['addAttacker', 'snake', { x: { moveToTarget: true, offset: 0 } }],
            ],
            714: [['endAct']],
            753: [['idle']],
          },
        },
        {
          label: '超必杀',
          from: 772,
          parts: [
            box('cbs1atm', 846, 847),
            box('cbs2atm', 864, 865, [0, -110, 185, 110]),
            box('cbs3atm', 882, 883, [0, -110, 250, 110]),
            box('cbs4atm', 900, 901, [0, -110, 275, 110]),
            box('cbs41atm', 918, 919, [0, -110, 275, 110]),
            box('cbs5atm', 936, 937, [0, -110, 275, 110]),
            box('cbsatm', 954, 955, [0, -110, 370, 110]),
          ],
          frames: {
            774: [['fx.bisha', true, 'face2']],
            844: [['fx.endBisha']],
            845: [['fx.shine', 0x0898f8]],
            948: [['fx.shine', 0x0898f8], ['fx.shine']],
            972: [['endAct']],
            990: [['idle']],
          },
        },
        { label: '防御', from: 997 },
        { label: '防御恢复', from: 1003 },
        { label: '被打', from: 1017 },
        { label: '击飞', from: 1030 },
        { label: '击飞_落', from: 1035 },
        { label: '击飞_弹', from: 1045 },
        { label: '击飞_倒', from: 1054 },
        {
          label: '击飞_起',
          from: 1063,
          frames: {
            1071: [['idle']],
          },
        },
        {
          label: '起身',
          from: 1091,
          frames: {
            1102: [['idle']],
          },
        },
        {
          label: '开场',
          from: 1140,
          frames: {
            1200: [['idle']],
          },
        },
        {
          label: '胜利',
          from: 1231,
          frames: {
            1252: [['stop']],
          },
        },
        {
          label: '失败',
          from: 1260,
          frames: {
            1280: [['stop']],
          },
        },
      ],
      clips: {
        zh1: flight(),
        zzz1: { length: 24, parts: [box('zh3atm', 5, 6)] },
        snake: { length: 55, parts: [box('sbsatm', 2, 5)] },
      },
    },
  ],
};
