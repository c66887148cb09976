import { box, check, type FighterTable, flight, hit, shot } from '../fighter/script/FighterTable';

export const vilax_brz: FighterTable = {
  id: 'vilax_brz',
  faces: { face1: 'bsface1', face2: 'bsface2' },
  forms: [
    {
      tuning: { speed: 20, jumpPower: 18, heavy: 5, defenseType: 1 },
      hits: [
        hit('tk', 150, 7, 2, 6, 300, 1),
        hit('tz', 175, 7, 5, 8, 300, 1),
        hit('k1', 40, 1, 3, 0, 300),
        hit('k2', 50, 3, 2, 0, 400, 0, true),
        hit('k3', 70, 6, 7, -7, 600),
        hit('kj1', 80, 7, 8, 0, 0, 0, true),
        hit('kj21', 70, 7, 1, 0, 300, 0, true),
        hit('kj2', 60, 5, 1, -10, 500),
        hit('zh1', 80, 7, 3, 0, 300, 1),
        hit('zh2', 80, 9, 8, -3, 1000),
        hit('zh3', 80, 7, 5, -5, 300),
        hit('sh1', 100, 7, 5, -5, 300),
        hit('sh12', 50, 3, 5, 0, 1000),
        hit('sh2', 100, 9, 0, 0, 1000, 0, true),
        hit('sh22', 230, 7, 10, -10, 0, 1),
        hit('bs1', 400, 7, 10, 0, 1000, 1, true),
        hit('bs', 250, 9, 0, 0, 400),
        hit('sbs', 475, 9, 10, -8, 1000, 1),
        hit('cbs', 80, 5, 5, 0, 1000, 0, true),
      ],
      length: 1077,
      moves: [
        { label: '站立', from: 0, repeat: true },
        {
          label: '走',
          from: 7,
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
          from: 85,
          parts: [box('tkatm', 89, 90)],
          frames: {
            86: [['setAirMove', true]],
            93: [['setSkillAIR', '跳招']],
            97: [['idle']],
          },
        },
        {
          label: '跳招',
          from: 101,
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
          parts: [box('k1atm', 132, 133)],
          frames: {
            128: [['movePercent', 0.25, 0]],
            134: [['setAttack', '砍2'], ['setZhao1'], ['setBisha'], ['stopMove']],
            139: [['idle']],
          },
        },
        {
          label: '砍2',
          from: 144,
          parts: [box('k2atm', 148, 149)],
          frames: {
            146: [['movePercent', 0.5, 0]],
            152: [['setSkill2'], ['setAttack', '砍3'], ['setBishaSUPER'], ['setZhao2'], ['stopMove']],
            160: [['endAct']],
            162: [['idle']],
          },
        },
        {
          label: '砍3',
          from: 164,
          parts: [box('k3atm', 167, 168)],
          frames: {
            166: [
              ['movePercent', 0.5, 0],
              ['dampingPercent', 0.05, 0],
            ],
            173: [['setSkill1'], ['setZhao3'], ['setZhao2'], ['setDash']],
            184: [['idle']],
          },
        },
        {
          label: '砍技1',
          from: 186,
          parts: [box('kj1atm', 200, 201)],
          frames: {
            187: [['addQi', 10]],
            200: [['fx.shake', 0, 2]],
            212: [['endAct']],
            232: [['idle']],
          },
        },
        {
          label: '砍技2',
          from: 238,
          parts: [box('kj21atm', 242, 243), box('kj2atm', 250, 251)],
          frames: {
            239: [['addQi', 10]],
            241: [['fx.shine', 0x93f6f6]],
            254: [['endAct']],
            259: [['setBishaUP'], ['setJump']],
            266: [['idle']],
          },
        },
        {
          label: '招1',
          from: 274,
          parts: [shot('zh1atm', 281, 'zh1')],
          frames: {
            275: [['addQi', 5]],
            280: [['fx.shine', 0x93f6f6]],
            281: [['fire', 'zh1atm', { x: { start: 10, add: 1, max: 20 }, y: 0, hold: 60, hits: 1 }]],
            284: [['endAct']],
            299: [['idle']],
          },
        },
        {
          label: '招2',
          from: 306,
          parts: [check('zh20atm', 308, 318)],
          frames: {
            307: [['addQi', 10]],
            308: [['setHitTarget', 'zh20atm', '招21'], ['fx.dash'], ['fx.shadow', -200, -200, -200]],
            313: [['fc.moveToTarget', 5, 0, true]],
            319: [['gotoAndPlay', '招21']],
          },
        },
        {
          label: '招21',
          from: 320,
          parts: [box('zh2atm', 324, 325)],
          frames: {
            320: [['dampingPercent', 0.6]],
            323: [['fx.endShadow']],
            328: [['setBishaSUPER'], ['setBisha'], ['setZhao3'], ['setZhao1']],
            339: [['idle']],
          },
        },
        {
          label: '招3',
          from: 363,
          parts: [shot('zh3atm', 370, 'zh3')],
          frames: {
            364: [['addQi', 5]],
            368: [['fx.shine', 0x93f6f6]],
            370: [
              [
                'fire',
                'zh3atm',
                { x: { start: 5, add: 1, max: 15 }, y: { start: -2, add: -0.5, max: -8 }, hold: 5, hits: 1 },
              ],
            ],
            378: [['endAct'], ['setDash'], ['setJump']],
            386: [['idle']],
          },
        },
        {
          label: '摔1',
          from: 400,
          parts: [box('sh1atm', 401, 402), box('sh12atm', 410, 411, [0, -80, 110, 80])],
          frames: {
            401: [['addQi', 10]],
            406: [
              ['movePercent', 1],
              ['dampingPercent', 0.2],
            ],
            418: [['idle']],
          },
        },
        {
          label: '摔2',
          from: 442,
          parts: [box('sh2atm', 443, 444), box('sh22atm', 453, 454)],
          frames: {
            443: [['addQi', 20]],
            448: [
              ['movePercent', 1],
              ['dampingPercent', 0.2],
            ],
            461: [['idle']],
          },
        },
        {
          label: '必杀',
          from: 481,
          parts: [shot('bs1atm', 514, 'bs1'), shot('bs1atm', 525, 'bs1'), shot('bsatm', 546, 'bs')],
          frames: {
            483: [['fx.bisha', false, 'face1']],
            511: [['fx.endBisha']],
            512: [
              ['movePercent', 0.5],
              ['dampingPercent', 0.05],
            ],
            514: [
              ['fire', 'bs1atm', { x: { start: 10, add: 1, max: 20 }, y: 0, hold: 60, hits: 1 }],
              ['fx.shine', 0x93f6f6],
            ],
            522: [
              ['movePercent', 0.5],
              ['dampingPercent', 0.05],
            ],
            525: [['fire', 'bs1atm', { x: { start: 10, add: 1, max: 20 }, y: 0, hold: 60, hits: 1 }]],
            544: [
              ['movePercent', 0.5],
              ['dampingPercent', 0.05],
            ],
            545: [['fc.moveToTarget', 5, 0, true]],
            546: [
              ['fire', 'bsatm', { x: { start: 20, add: 2, max: 30 }, y: 0, hold: 60, hits: 1, hp: 300 }],
              ['fx.shine', 0x93f6f6],
            ],
            575: [['endAct']],
            595: [['idle']],
          },
        },
        {
          label: '上必杀',
          from: 614,
          parts: [box('sbsatm', 631, 632)],
          frames: {
            616: [['fx.bisha', false, 'face1']],
            629: [['fx.endBisha']],
            633: [['fx.shine', 0x93f6f6]],
            657: [['endAct']],
            687: [['idle']],
          },
        },
        {
          label: '空中必杀',
          from: 694,
          parts: [box('bsatm', 715, 716)],
          frames: {
            696: [['fx.bisha', false, 'face1']],
            708: [['fx.endBisha']],
            714: [['fx.shine', 0x93f6f6]],
            728: [['endAct']],
            738: [['idle'], ['fc.moveToTarget', 5, 0, false]],
          },
        },
        {
          label: '超必杀',
          from: 749,
          parts: [
            box('cbsatm', 772, 776, [-40, -110, 200, 110]),
            box('cbsatm', 777, 780, [-40, -110, 230, 110]),
            box('cbsatm', 781, 784, [-40, -110, 255, 110]),
            box('cbsatm', 785, 788, [-40, -110, 280, 110]),
          ],
          frames: {
            751: [['fx.bisha', true, 'face2']],
            767: [['fx.endBisha']],
            772: [['fx.shine', 0x93f6f6], ['fx.shine']],
            797: [['endAct']],
            805: [['idle']],
          },
        },
        { label: '防御', from: 835 },
        { label: '防御恢复', from: 841 },
        { label: '被打', from: 855 },
        { label: '击飞', from: 868 },
        { label: '击飞_落', from: 873 },
        { label: '击飞_弹', from: 883 },
        { label: '击飞_倒', from: 892 },
        {
          label: '击飞_起',
          from: 901,
          frames: {
            909: [['idle']],
          },
        },
        {
          label: '起身',
          from: 918,
          frames: {
            929: [['idle']],
          },
        },
        {
          label: '开场',
          from: 939,
          frames: {
            999: [['idle']],
          },
        },
        {
          label: '胜利',
          from: 1019,
          frames: {
            1040: [['stop']],
          },
        },
        {
          label: '失败',
          from: 1048,
          frames: {
            1068: [['stop']],
          },
        },
      ],
      clips: {
        tz: flight('blade'),
        zh1: flight('blade'),
        zh3: flight('blade'),
        bs1: flight(),
        bs: flight(),
      },
    },
  ],
};
