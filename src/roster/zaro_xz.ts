import { box, check, type FighterTable, flight, hit, shot } from '../fighter/script/FighterTable';

export const zaro_xz: FighterTable = {
  id: 'zaro_xz',
  faces: { face1: 'bsface1', face2: 'bsface2', face3: 'bsface3', face4: 'bsface4' },
  forms: [
    {
      tuning: { speed: 14, jumpPower: 16, heavy: 3, defenseType: 1 },
      hits: [
        hit('tk', 30, 1, 2, 6, 300),
        hit('tz', 80, 5, 5, 8, 300, 1),
        hit('k1', 40, 2, 3, 0, 300),
        hit('k2', 50, 2, 2, 0, 400),
        hit('k21', 50, 2, 10, 0, 400),
        hit('k3', 70, 3, 7, 0, 600),
        hit('kj1', 80, 3, 8, 0, 0, 1, true),
        hit('kj9', 80, 4, 8, 0, 0, 0, true),
        hit('kj99', 80, 5, 8, 0, 0, 1, true),
        hit('kj21', 20, 1, 1, 0, 100),
        hit('kj6', 20, 8, 1, 0, 100, 1),
        hit('kj2', 60, 4, 1, -10, 500),
        hit('zh1', 80, 5, 3, 0, 300, 1),
        hit('tech1', 80, 5, 8, -3, 600, 1),
        hit('zh3', 80, 5, 5, -5, 300, 1),
        hit('sh1', 0, 11, 0, 0, 1000, 0, true),
        hit('sh12', 50, 3, 5, 0, 1000),
        hit('sh2', 0, 11, 0, 0, 1000, 0, true),
        hit('sh22', 150, 6, 10, -10, 0, 1),
        hit('bs1', 80, 5, 5, 0, 1000),
        hit('bs', 240, 5, 10, 0, 0, 1),
        hit('sbs', 250, 5, 3, -8, 0, 1),
        hit('cbs', 450, 5, 40, 0, 0, 1),
        hit('feibiao', 80, 1, 10, 0, 1000000, 0, true),
        hit('ti', 50, 3, 15, -10, 10000, 0, true),
        hit('ti2', 250, 3, 0, -10, 10000, 0, true),
        hit('tech2', 20, 4, 0, 0, 10000, 0, true),
        hit('tech2blast', 300, 9, 0, 0, 5, 1, true),
        hit('tech2burst', 50, 9, 0, 0, 5, 1, true),
      ],
      length: 1263,
      moves: [
        { label: '站立', from: 0, repeat: true },
        {
          label: '走',
          from: 9,
          frames: {
            11: [['fx.walk']],
            19: [['fx.walk']],
            25: [['loop', '走']],
          },
        },
        {
          label: '瞬步',
          from: 33,
          frames: {
            34: [
              ['dash', 2.5],
              ['setBisha'],
              ['setBishaUP'],
              ['setBishaSUPER'],
              ['fx.shadow', -200, -200, -200],
              ['fx.dash'],
            ],
            45: [['dashStop']],
            48: [['idle']],
          },
        },
        { label: '起跳', from: 53 },
        { label: '跳', from: 58 },
        { label: '跳中', from: 63 },
        { label: '落', from: 68 },
        {
          label: '落地',
          from: 73,
          frames: {
            78: [['idle']],
          },
        },
        {
          label: '跳砍',
          from: 86,
          parts: [box('tkatm', 90, 91, [-5, -50, 65, 90])],
          frames: {
            86: [['setAirMove', true]],
            91: [['setSkillAIR', '跳招']],
            96: [['idle']],
          },
        },
        {
          label: '跳招',
          from: 102,
          parts: [shot('tzatm', 109, 'tz')],
          frames: {
            102: [
              ['addQi', 5],
              ['move', 0, -5],
              ['damping', 0, 0.5],
            ],
            109: [
              [
                'fire',
                'tzatm',
                { x: { start: 5, add: 1, max: 15 }, y: { start: 5, add: 1, max: 15 }, hold: 60, hits: 1 },
              ],
              ['fx.shine', 0x93f6f6],
            ],
            118: [['idle']],
          },
        },
        {
          label: '砍1',
          from: 126,
          parts: [box('k1atm', 130, 131, [5, -60, 76, 40])],
          frames: {
            128: [['movePercent', 0.25, 0]],
            134: [['setAttack', '砍2'], ['setZhao1'], ['setBisha'], ['stopMove']],
            139: [['idle']],
          },
        },
        {
          label: '砍2',
          from: 144,
          parts: [box('k2atm', 148, 149, [5, -60, 85, 40]), box('k21atm', 152, 153, [5, -60, 85, 40])],
          frames: {
            146: [['movePercent', 0.5, 0]],
            153: [['stopMove']],
            156: [['setSkill2'], ['setAttack', '砍3'], ['setBishaSUPER'], ['setZhao2']],
            158: [['endAct']],
            163: [['idle']],
          },
        },
        {
          label: '砍3',
          from: 167,
          parts: [box('k3atm', 171, 172, [5, -60, 100, 40])],
          frames: {
            169: [
              ['movePercent', 0.5, 0],
              ['dampingPercent', 0.05, 0],
            ],
            174: [['setSkill1'], ['setZhao3'], ['setZhao2'], ['setDash']],
            185: [['idle']],
          },
        },
        {
          label: '砍技1',
          from: 189,
          parts: [check('kj10atm', 207, 214)],
          frames: {
            190: [['addQi', 10]],
            203: [['fx.shake', 0, 2]],
            207: [
              ['setHitTarget', 'kj10atm', '砍技12'],
              ['movePercent', 1.5, 0],
              ['fx.shadow', 255, 0, 0],
              ['fx.dash'],
            ],
            215: [['endAct']],
            223: [['idle']],
          },
        },
        {
          label: '砍技12',
          from: 224,
          parts: [box('kj1atm', 228, 229, [5, -62, 83, 52])],
          frames: {
            237: [['idle']],
          },
        },
        {
          label: '砍技2',
          from: 241,
          parts: [box('kj2atm', 245, 246), box('kj21atm', 251, 252, [0, -130, 80, 110])],
          frames: {
            242: [['addQi', 10]],
            253: [['fx.shine', 0x93f6f6]],
            257: [['endAct']],
            262: [['setBishaUP'], ['setJump']],
            269: [['idle']],
          },
        },
        {
          label: '招1',
          from: 282,
          parts: [shot('zh1atm', 289, 'zh1')],
          frames: {
            283: [['addQi', 5]],
            287: [['fx.shine', 0x93f6f6]],
            289: [['fire', 'zh1atm', { x: { start: 10, add: 1, max: 20 }, y: 0, hold: 60, hits: 1 }]],
            292: [['endAct']],
            308: [['idle']],
          },
        },
        {
          label: '招2',
          from: 315,
          parts: [box('tech1atm', 327, 330, [0, -70, 110, 64])],
          frames: {
            316: [['addQi', 10]],
            329: [['dampingPercent', 0.6]],
            332: [['fx.endShadow']],
            337: [['setBishaSUPER'], ['setBisha'], ['setZhao3'], ['setZhao1']],
            365: [['idle']],
          },
        },
        {
          label: '招3',
          from: 372,
          parts: [shot('zh3atm', 379, 'zh3')],
          frames: {
            373: [['addQi', 5]],
            377: [['fx.shine', 0x93f6f6]],
            378: [['endAct'], ['setDash'], ['setJump']],
            379: [
              [
                'fire',
                'zh3atm',
                { x: { start: 5, add: 1, max: 15 }, y: { start: -2, add: -0.5, max: -8 }, hold: 5, hits: 1 },
              ],
              ['fc.moveToTarget', 0, 0, false],
            ],
            385: [['idle']],
          },
        },
        {
          label: '摔1',
          from: 413,
          parts: [box('sh1atm', 414, 415), box('sh12atm', 423, 424)],
          frames: {
            414: [['addQi', 10]],
            419: [
              ['movePercent', 1],
              ['dampingPercent', 0.2],
            ],
            431: [['idle']],
          },
        },
        {
          label: '摔2',
          from: 455,
          parts: [box('sh2atm', 456, 457), box('sh22atm', 466, 467)],
          frames: {
            456: [['addQi', 20]],
            461: [
              ['movePercent', 1],
              ['dampingPercent', 0.2],
            ],
            474: [['idle']],
          },
        },
        {
          label: '必杀',
          from: 625,
          parts: [box('bs1atm', 646, 647), box('bsatm', 677, 678)],
          frames: {
            629: [['fx.bisha', false, 'face1']],
            641: [['fx.endBisha']],
            644: [['fc.moveToTarget', 40, 0, true]],
            707: [['idle']],
          },
        },
        {
          label: '上必杀',
          from: 717,
          parts: [box('ti2atm', 722, 723, [-10, -90, 160, 90])],
          frames: {
            719: [['fx.bisha', false, 'face1']],
            721: [['fx.endBisha']],
            723: [['justHitToPlay', 'ti2', 'liftSlam', false, false]],
            728: [['idle']],
          },
        },
        {
          label: 'liftSlam',
          from: 743,
          frames: {
            753: [
              ['showTarget', false],
              ['fc.moveToTarget', 0, -100, true],
              ['addQi', 5],
              ['movePercent', 0, 10],
              ['setTouchFloor', 'liftSlam2', true],
            ],
            761: [['gotoAndPlay', 'liftSlam2']],
          },
        },
        {
          label: 'liftSlam2',
          from: 762,
          parts: [box('sbsatm', 763, 768, [-100, -180, 200, 180])],
          frames: {
            781: [['idle']],
          },
        },
        {
          label: '超必杀',
          from: 782,
          parts: [box('feibiaoatm', 802, 803, [-10, -90, 260, 90])],
          frames: {
            785: [['fx.bisha', true, 'face2']],
            801: [['fx.endBisha']],
            802: [['justHitToPlay', 'feibiao', '超必杀_0', false, false]],
            806: [['fx.shine', 0x93f6f6], ['fx.shine']],
            819: [['gotoAndPlay', '超必杀_0']],
          },
        },
        {
          label: '超必杀_0',
          from: 820,
          parts: [box('tiatm', 825, 826, [-80, -90, 160, 90])],
          frames: {
            820: [['fx.bisha', true, 'face2']],
            824: [['fx.endBisha']],
            825: [['fc.moveToTarget', 0, 0, true]],
            826: [['justHitToPlay', 'ti', 'superFinish', false, false]],
            831: [['endAct']],
            835: [['gotoAndPlay', 'superFinish']],
          },
        },
        {
          label: 'superFinish',
          from: 836,
          // The burst at the end hits hardest near the fighter.
          parts: [
            box('tech2atm', 838, 858, [-90, -190, 340, 200]),
            box('cbsatm', 862, 863, [-75, -190, 150, 200]),
            box('tech2blastatm', 862, 863, [-90, -190, 340, 200]),
            box('tech2burstatm', 862, 863, [-160, -190, 500, 200]),
          ],
          frames: {
            902: [['idle']],
          },
        },
        { label: '防御', from: 907 },
        { label: '防御恢复', from: 913 },
        { label: '被打', from: 927 },
        { label: '击飞', from: 940 },
        { label: '击飞_落', from: 945 },
        { label: '击飞_弹', from: 955 },
        { label: '击飞_倒', from: 964 },
        {
          label: '击飞_起',
          from: 973,
          frames: {
            982: [['idle']],
          },
        },
        {
          label: '起身',
          from: 991,
          frames: {
            1002: [['idle']],
          },
        },
        {
          label: '开场',
          from: 1011,
          frames: {
            1072: [['idle']],
          },
        },
        {
          label: '胜利',
          from: 1091,
          frames: {
            1113: [['stop']],
          },
        },
        {
          label: '失败',
          from: 1121,
          frames: {
            1141: [['stop']],
          },
        },
      ],
      clips: {
        tz: flight(),
        zh1: flight(),
        zh3: flight(),
      },
    },
  ],
  gaps: ['kj6', 'kj9', 'kj99'],
};
