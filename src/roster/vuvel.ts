import { attack, box, check, type FighterTable, hit } from '../fighter/script/FighterTable';

export const vuvel: FighterTable = {
  id: 'vuvel',
  faces: { face1: 'bsface1', face2: 'bsface2' },
  forms: [
    {
      tuning: { speed: 10, jumpPower: 15, heavy: 4, defenseType: 1 },
      hits: [
        hit('tk', 30, 2, 4, 10, 700),
        hit('tk1', 30, 2, -1, 3, 300),
        hit('tz', 150, 3, 8, -5, 400, 1),
        hit('k1', 20, 2, 3, 0, 300),
        hit('k2', 30, 2, 1, 0, 400),
        hit('k3', 50, 3, 4, 0, 600),
        hit('k4', 50, 5, 3, -7, 700),
        hit('kj1', 10, 2, 8, 0, 400),
        hit('kj12', 100, 3, 5, -5, 500),
        hit('kj22', 10, 1, 5, 0, 400),
        hit('kj2', 100, 6, 3, 0, 500),
        hit('kj21', 80, 6, 5, -8, 500),
        hit('zh1', 150, 7, 10, 0, 0, 1),
        hit('zh2', 30, 4, 2, 0, 500, 0, true),
        hit('zh3', 50, 2, 1, -3, 500),
        hit('zh31', 50, 2, 0, -5, 500),
        hit('zh32', 100, 3, 0, 20, 0, 1),
        hit('bs1', 30, 4, 5, 0, 1000),
        hit('bs2', 30, 4, 5, 0, 0, 1),
        hit('bs', 100, 7, 5, 0, 1000),
        hit('sbs', 30, 4, 1, 0, 200),
        hit('sbs2', 80, 5, 15, -2, 0, 1),
        hit('cbs1', 100, 7, 5, -5, 0, 1, true),
        hit('cbs', 30, 4, 3, -0.5, 1000),
        hit('sh1', 0, 11, 0, 0, 1000, 0, true),
        hit('sh12', 50, 3, 5, 0, 1000),
        hit('sh2', 0, 11, 0, 0, 1000, 0, true),
        hit('sh22', 30, 4, 0, 0, 400),
        hit('sh24', 30, 4, 5, 0, 400),
        hit('sh23', 30, 4, 15, -5, 0, 1),
      ],
      length: 1257,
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
          from: 24,
          frames: {
            25: [['dash', 0], ['fx.dash']],
            27: [['dash', 5], ['setBisha'], ['setBishaUP'], ['setBishaSUPER']],
            31: [['dashStop']],
            39: [['idle']],
          },
        },
        { label: '起跳', from: 44 },
        { label: '跳', from: 49 },
        { label: '跳中', from: 54 },
        { label: '落', from: 59 },
        {
          label: '落地',
          from: 64,
          frames: {
            69: [['idle']],
          },
        },
        {
          label: '跳砍',
          from: 79,
          parts: [box('tkatm', 81, 82, [-5, -50, 65, 95]), box('tk1atm', 87, 88, [-5, -50, 75, 95])],
          frames: {
            79: [
              ['move', 5, -2],
              ['damping', 0.2, 0.1],
            ],
            92: [['setSkillAIR']],
            97: [['idle']],
          },
        },
        {
          label: '跳招',
          from: 102,
          frames: {
            102: [
              ['movePercent', 0.5, 2],
              ['setTouchFloor', '跳招2', true],
              ['fx.shadow', 150, 150, 150],
              ['setSteelBody', true],
              ['fc.set', 'keepsSteelBody', true],
            ],
            109: [['stop']],
          },
        },
        {
          label: '跳招2',
          from: 110,
          parts: [box('tzatm', 114, 115)],
          frames: {
            112: [['fx.shine'], ['fx.shake', 0, 3]],
            121: [['endAct']],
            128: [['idle']],
          },
        },
        {
          label: '砍1',
          from: 132,
          parts: [box('k1atm', 135, 136)],
          frames: {
            134: [
              ['movePercent', 1, 0],
              ['dampingPercent', 0.1, 0],
            ],
            137: [['setAttack', '砍2'], ['setBisha'], ['setZhao1']],
            142: [['endAct']],
            146: [['idle']],
          },
        },
        {
          label: '砍2',
          from: 151,
          parts: [box('k2atm', 155, 156)],
          frames: {
            153: [
              ['movePercent', 1, 0],
              ['dampingPercent', 0.1, 0],
            ],
            161: [['setSkill2', '砍技20'], ['setAttack', '砍3'], ['setBisha'], ['setZhao1']],
            165: [['endAct']],
            170: [['idle']],
          },
        },
        {
          label: '砍3',
          from: 172,
          parts: [box('k3atm', 177, 178)],
          frames: {
            175: [
              ['movePercent', 0.5, 0],
              ['dampingPercent', 0.05, 0],
            ],
            182: [
              ['setBishaSUPER'],
              ['setBisha'],
              ['setSkill2', '砍技21'],
              ['setSkill1'],
              ['setZhao2'],
              ['setAttack', '砍4'],
              ['setZhao1'],
              ['setDash'],
            ],
            189: [['endAct']],
            198: [['idle']],
          },
        },
        {
          label: '砍4',
          from: 208,
          parts: [box('k4atm', 210, 211)],
          frames: {
            208: [
              ['movePercent', 1, 0],
              ['dampingPercent', 0.1, 0],
            ],
            226: [['setBishaUP'], ['setZhao3', '招31'], ['setDash']],
            233: [['endAct']],
            242: [['idle']],
          },
        },
        {
          label: '砍技1',
          from: 253,
          parts: [attack('fog', 260, 'fog')],
          frames: {
            254: [['addQi', 10]],
            260: [['spawn', 'fog']],
            273: [['setBisha'], ['setBishaSUPER'], ['setZhao3']],
            282: [['endAct']],
            294: [['idle']],
          },
        },
        {
          label: '砍技2',
          from: 309,
          frames: {
            310: [
              ['addQi', 10],
              ['gotoAndPlay', '砍技20'],
            ],
          },
        },
        {
          label: '砍技20',
          from: 311,
          parts: [box('kj2atm', 315, 316, [-35, -62, 105, 62])],
          frames: {
            312: [['fx.shadow', 150, 150, 150]],
            313: [
              ['movePercent', 3, 0],
              ['dampingPercent', 0.5, 0],
            ],
            318: [['fx.endShadow']],
            320: [
              ['setBishaUP'],
              ['setSkill1'],
              ['setAttack', '砍技21'],
              ['setSkill2', '砍技21'],
              ['setZhao1'],
              ['setDash'],
            ],
            325: [['endAct']],
            331: [['idle']],
          },
        },
        {
          label: '砍技21',
          from: 336,
          parts: [box('kj21atm', 344, 345, [-35, -62, 105, 62])],
          frames: {
            337: [['addQi', 5]],
            340: [['fx.shadow', 150, 150, 150]],
            342: [
              ['movePercent', 3, 0],
              ['dampingPercent', 0.3, 0],
            ],
            347: [['fx.endShadow']],
            351: [['setZhao3', '招31'], ['setBishaUP']],
            357: [['endAct']],
            362: [['idle']],
          },
        },
        {
          label: '招1',
          from: 366,
          parts: [box('zh1atm', 370, 371)],
          frames: {
            367: [['addQi', 5]],
            371: [['fx.shine', 0xf22c00]],
            390: [['endAct']],
            401: [['idle']],
          },
        },
        {
          label: '招2',
          from: 413,
          parts: [check('zh20atm', 419, 431, [-35, -62, 105, 62])],
          frames: {
            419: [
              ['fx.dash'],
              ['setHitTarget', 'zh20atm', '招21'],
              ['movePercent', 3, 0],
              ['fx.shadow', 150, 150, 150],
            ],
            429: [['dampingPercent', 0.6, 0], ['fx.endShadow']],
            432: [['idle']],
          },
        },
        {
          label: '招21',
          from: 447,
          parts: [box('zh2atm', 449, 450)],
          frames: {
            447: [
              ['move', 5, 0],
              ['damping', 0.1, 0],
            ],
            469: [['setAttack', '砍4'], ['setZhao1'], ['setDash']],
            475: [['endAct']],
            483: [['idle']],
          },
        },
        {
          label: '招3',
          from: 497,
          frames: {
            501: [['gotoAndPlay', '招31']],
          },
        },
        {
          label: '招31',
          from: 502,
          parts: [
            box('zh3atm', 508, 509, [-15, -100, 75, 100]),
            box('zh31atm', 520, 521, [-15, -100, 75, 100]),
            box('zh32atm', 532, 533, [-15, -100, 75, 100]),
          ],
          frames: {
            503: [['addQi', 10]],
            504: [['fx.dash']],
            506: [
              ['fc.moveToTarget', 30, 50, true],
              ['move', 5, -5],
              ['fx.slowDown', 0.5],
              ['fx.shadow', 150, 150, 150],
            ],
            516: [['move', 1, -1]],
            521: [['move', 3, -5]],
            527: [['damping', 0.3, 0.3]],
            533: [['fx.endShadow']],
            544: [['idle']],
          },
        },
        {
          label: '摔1',
          from: 552,
          parts: [box('sh1atm', 553, 554), box('sh12atm', 562, 563)],
          frames: {
            553: [['addQi', 10]],
            563: [
              ['movePercent', 0.5, 0],
              ['dampingPercent', 0.05, 0],
            ],
            570: [['idle']],
          },
        },
        {
          label: '摔2',
          from: 575,
          parts: [
            box('sh2atm', 576, 577),
            box('sh22atm', 586, 587),
            box('sh24atm', 595, 596, [0, -70, 110, 70]),
            box('sh23atm', 604, 605, [0, -70, 140, 70]),
          ],
          frames: {
            576: [['addQi', 20]],
            612: [['idle']],
          },
        },
        {
          label: '必杀',
          from: 619,
          parts: [
            box('bs1atm', 649, 653, [-20, -120, 280, 120]),
            box('bs1atm', 654, 658, [-20, -120, 310, 120]),
            box('bs1atm', 659, 663, [-20, -120, 340, 120]),
            box('bsatm', 667, 668, [-20, -120, 380, 120]),
            box('bs2atm', 676, 685, [-60, -120, 500, 120]),
          ],
          frames: {
            622: [['fx.bisha', false, 'face1']],
            648: [['fx.endBisha'], ['move', -10, 0], ['damping', 1, 0]],
            652: [['fx.shine', 0xf22c00], ['fx.shine']],
            702: [['endAct']],
            727: [['idle']],
          },
        },
        {
          label: '上必杀',
          from: 742,
          parts: [
            box('sbsatm', 781, 804, [-60, -90, 200, 90]),
            box('sbs2atm', 807, 811, [-60, -90, 220, 90]),
          ],
          frames: {
            742: [['fx.shine']],
            744: [['fx.bisha', false, 'face1']],
            775: [['movePercent', 3, 0]],
            776: [['fx.endBisha']],
            777: [['fx.dash']],
            779: [['fc.moveToTarget', 70, 0, true]],
            780: [
              ['movePercent', 1, 0],
              ['dampingPercent', 0.05, 0],
              ['fx.slowDown', 0.5],
            ],
            784: [['fx.shine']],
            790: [['fx.shine', 0x00def1], ['fx.shine']],
            816: [['endAct']],
            829: [['idle']],
          },
        },
        {
          label: '超必杀',
          from: 834,
          parts: [
            box('cbsatm', 885, 899, [-40, -150, 250, 150]),
            box('cbsatm', 900, 914, [-40, -150, 290, 150]),
            box('cbsatm', 915, 930, [-40, -150, 330, 150]),
            box('cbs1atm', 933, 938, [-80, -150, 400, 150]),
          ],
          frames: {
            836: [['fx.bisha', true, 'face2']],
            884: [['fx.endBisha']],
            885: [['fx.shine', 0xf22c00], ['fx.shine']],
            955: [['endAct']],
            972: [['idle']],
          },
        },
        { label: '防御', from: 983 },
        { label: '防御恢复', from: 991 },
        { label: '被打', from: 1000 },
        { label: '击飞', from: 1013 },
        { label: '击飞_落', from: 1018 },
        { label: '击飞_弹', from: 1028 },
        { label: '击飞_倒', from: 1037 },
        {
          label: '击飞_起',
          from: 1046,
          frames: {
            1053: [['idle']],
          },
        },
        {
          label: '起身',
          from: 1071,
          frames: {
            1079: [['idle']],
          },
        },
        {
          label: '开场',
          from: 1094,
          frames: {
            1178: [['idle']],
          },
        },
        {
          label: '胜利',
          from: 1197,
          frames: {
            1219: [['stop']],
          },
        },
        {
          label: '失败',
          from: 1227,
          frames: {
            1247: [['stop']],
          },
        },
      ],
      clips: {
        fog: {
          length: 32,
          moves: [{ label: 'hitfloor', from: 9 }],
          frames: {
            1: [
              ['move', 10, -10],
              ['damping', 0, 0.5],
            ],
            3: [['setTouchFloor', 'hitfloor']],
            8: [['stop']],
            9: [
              ['fx.shake', 0, 3],
              ['move', 0, 0],
            ],
          },
          parts: [box('kj1atm', 0, 8, [-30, -100, 135, 100]), box('kj12atm', 11, 13, [-130, -100, 235, 100])],
        },
      },
    },
  ],
  gaps: ['kj22'],
};
