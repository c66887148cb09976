import { box, type FighterTable, hit } from '../fighter/script/FighterTable';

export const dusis_ym: FighterTable = {
  id: 'dusis_ym',
  faces: { face1: 'bsface1' },
  forms: [
    {
      tuning: { speed: 9, jumpPower: 15, heavy: 3, defenseType: 1, energy: 120 },
      hits: [
        hit('tk', 40, 2, 6, 8, 400),
        hit('tz', 20, 1, 10, 8, 300),
        hit('tz1', 40, 1, 6, -5, 0, 1),
        hit('tz3', 20, 1, 2, -3, 500),
        hit('k1', 30, 2, 3, 0, 300),
        hit('k2', 50, 2, 8, 0, 400),
        hit('k3', 80, 3, 5, -8, 600),
        hit('kj1', 80, 1, 10, 0, 500),
        hit('kj12', 40, 3, 4, 0, 0, 1),
        hit('kj2', 100, 5, 8, -6, 500, 0, true),
        hit('zh1', 20, 1, 12, 0, 500),
        hit('zh12', 40, 1, 4, -5, 0, 1),
        hit('zh13', 20, 1, 2, -3, 500),
        hit('zh2', 40, 4, 1, -5, 500),
        hit('zh3', 40, 1, 10, -5, 500),
        hit('zh31', 60, 1, 10, -5, 0, 1),
        hit('bs', 300, 5, 20, -5, 0, 1),
        hit('sbs1', 20, 6, 0, -5, 0),
        hit('sbs2', 25, 1, 0, -3, 0),
        hit('sbs', 50, 1, 5, -10, 0, 1),
        hit('cbs1', 21, 1, 2, -0.5, 1000),
        hit('cbs', 25, 1, 2, -2, 0, 1),
        hit('sh1', 0, 11, 0, 0, 1000, 0, true),
        hit('sh12', 50, 3, 5, 0, 1000),
        hit('sh2', 0, 11, 0, 0, 1000, 0, true),
        hit('sh22', 150, 3, 10, -10, 0, 1),
      ],
      length: 1064,
      moves: [
        { label: '站立', from: 0, repeat: true },
        {
          label: '走',
          from: 9,
          frames: {
            13: [['fx.walk']],
            19: [['fx.walk']],
            20: [['loop', '走']],
          },
        },
        {
          label: '瞬步',
          from: 21,
          frames: {
            22: [['fx.dash']],
            26: [['dash', 3.5]],
            28: [['gotoAndPlay', '瞬步w']],
          },
        },
        {
          label: '瞬步w',
          from: 29,
          frames: {
            31: [['dashStop']],
            35: [['idle']],
          },
        },
        { label: '起跳', from: 49 },
        { label: '跳', from: 54 },
        { label: '跳中', from: 59 },
        { label: '落', from: 64 },
        {
          label: '落地',
          from: 69,
          frames: {
            74: [['idle']],
          },
        },
        {
          label: '跳砍',
          from: 81,
          parts: [box('tkatm', 85, 86)],
          frames: {
            82: [['setAirMove', true]],
            88: [['setSkillAIR'], ['setAirMove', false]],
            92: [['idle']],
          },
        },
        {
          label: '跳招',
          from: 107,
          parts: [
            box('tzatm', 115, 116, [0, -50, 130, 200]),
            box('tz3atm', 123, 124, [0, -50, 235, 220]),
            box('tz1atm', 131, 132, [0, -50, 260, 220]),
          ],
          frames: {
            108: [
              ['isApplyG', false],
              ['addQi', 5],
            ],
            113: [
              ['move', -10, -10],
              ['damping', 1, 1],
            ],
            143: [['idle']],
          },
        },
        {
          label: '砍1',
          from: 144,
          parts: [box('k1atm', 149, 150)],
          frames: {
            144: [
              ['movePercent', 0.5, 0],
              ['dampingPercent', 0.05, 0],
            ],
            150: [['setAttack', '砍2'], ['setZhao1']],
            153: [['endAct']],
            157: [['idle']],
          },
        },
        {
          label: '砍2',
          from: 158,
          parts: [box('k2atm', 162, 163)],
          frames: {
            160: [
              ['movePercent', 1, 0],
              ['dampingPercent', 0.1, 0],
            ],
            164: [['stopMove']],
            166: [
              ['setBishaSUPER'],
              ['setZhao2'],
              ['setAttack', '砍3'],
              ['setZhao1'],
              ['setBisha'],
              ['setSkill1'],
            ],
            170: [['endAct']],
            174: [['idle']],
          },
        },
        {
          label: '砍3',
          from: 178,
          parts: [box('k3atm', 181, 182, [5, -58, 80, 40])],
          frames: {
            180: [
              ['movePercent', 1.5, 0],
              ['dampingPercent', 0.15, 0],
            ],
            187: [['stopMove']],
            189: [['setBishaUP'], ['setZhao3'], ['setDash'], ['setJump']],
            192: [['endAct']],
            198: [['idle']],
          },
        },
        {
          label: '砍技1',
          from: 199,
          parts: [box('kj1atm', 206, 206), box('kj12atm', 209, 210, [5, -62, 130, 52])],
          frames: {
            200: [['addQi', 10]],
            205: [
              ['movePercent', 1, 0],
              ['dampingPercent', 0.1, 0],
            ],
            208: [['setBishaUP'], ['setZhao3']],
            214: [['setDash']],
            220: [['endAct']],
            230: [['idle']],
          },
        },
        {
          label: '砍技2',
          from: 248,
          parts: [box('kj2atm', 252, 253)],
          frames: {
            249: [['addQi', 10]],
            256: [
              ['setZhao3', '砍技1_砍1'],
              ['setZhao1', '砍技1_砍1'],
              ['setDash', '砍技1_砍1'],
              ['setAttack', '砍技1_砍1'],
            ],
            257: [
              ['setZhao3', '砍技1_砍2'],
              ['setZhao1', '砍技1_砍2'],
              ['setDash', '砍技1_砍2'],
              ['setAttack', '砍技1_砍2'],
            ],
            258: [
              ['setZhao3', '砍技1_砍3'],
              ['setZhao1', '砍技1_砍3'],
              ['setDash', '砍技1_砍3'],
              ['setAttack', '砍技1_砍3'],
            ],
            259: [
              ['setZhao3', '砍技1_砍4'],
              ['setZhao1', '砍技1_砍4'],
              ['setDash', '砍技1_砍4'],
              ['setAttack', '砍技1_砍4'],
            ],
            260: [
              ['setZhao3', '砍技1_砍5'],
              ['setZhao1', '砍技1_砍5'],
              ['setDash', '砍技1_砍5'],
              ['setAttack', '砍技1_砍5'],
            ],
            261: [
              ['setZhao3', '砍技1_砍6'],
              ['setZhao1', '砍技1_砍6'],
              ['setDash', '砍技1_砍6'],
              ['setAttack', '砍技1_砍6'],
            ],
            264: [['endAct']],
            273: [['endAct']],
            285: [['idle']],
          },
        },
        {
          label: '招1',
          from: 286,
          parts: [
            box('zh1atm', 290, 291),
            box('zh13atm', 297, 298, [5, -80, 210, 80]),
            box('zh12atm', 305, 306, [5, -110, 290, 110]),
          ],
          frames: {
            287: [['addQi', 5]],
            330: [['idle']],
          },
        },
        {
          label: '招3',
          from: 331,
          parts: [box('zh3atm', 334, 335), box('zh31atm', 343, 344, [5, -130, 180, 130])],
          frames: {
            332: [
              ['addQi', 5],
              ['movePercent', 1, 0],
            ],
            341: [['dampingPercent', 0.3, 0]],
            351: [['setSkill2'], ['setSkill1'], ['setZhao3'], ['setBishaUP'], ['setBishaSUPER']],
            357: [['endAct']],
            362: [['idle']],
          },
        },
        {
          label: '招2',
          from: 363,
          parts: [box('zh2atm', 366, 367)],
          frames: {
            364: [
              ['addQi', 10],
              ['movePercent', 1, 0],
            ],
            369: [['dampingPercent', 0.3, 0]],
            397: [['idle']],
          },
        },
        {
          label: '必杀',
          from: 399,
          parts: [box('bsatm', 418, 430, [-80, -62, 160, 62])],
          frames: {
            401: [['fx.bisha', false, 'face1']],
            417: [['fx.endBisha']],
            418: [['endAct'], ['fc.setCross', true], ['move', 30, 0]],
            423: [
              ['fc.setCross', false],
              ['damping', 3, 0],
            ],
            448: [['idle']],
          },
        },
        {
          label: '上必杀',
          from: 449,
          parts: [
            ...[474, 477, 480].map((at) => box('sbs1atm', at, at + 1, [-60, -140, 180, 140])),
            ...[483, 486, 489].map((at) => box('sbs2atm', at, at + 1, [-60, -140, 180, 140])),
            box('sbsatm', 494, 495, [-60, -160, 180, 160]),
          ],
          frames: {
            451: [['fx.bisha', false, 'face1']],
            456: [['fc.moveToTarget', -20, null, false]],
            473: [['fx.endBisha']],
            510: [['endAct']],
            530: [['idle']],
          },
        },
        {
          label: '超必杀',
          from: 531,
          parts: [
            ...Array.from({ length: 17 }, (_, i) => 564 + i * 3).map((at) =>
              box('cbs1atm', at, at + 1, [-40, -180, 300 + 2 * (at - 564), 180]),
            ),
            box('cbsatm', 618, 619, [-40, -180, 410, 180]),
          ],
          frames: {
            533: [['fx.bisha', true, 'face1']],
            563: [['fx.endBisha']],
            565: [['fx.startShake', 0, 3]],
            670: [['endAct'], ['fx.endShake']],
            675: [['idle']],
          },
        },
        { label: '防御', from: 678 },
        { label: '防御恢复', from: 684 },
        { label: '被打', from: 698 },
        { label: '击飞', from: 711 },
        { label: '击飞_落', from: 716 },
        { label: '击飞_弹', from: 726 },
        { label: '击飞_倒', from: 735 },
        {
          label: '击飞_起',
          from: 744,
          frames: {
            752: [['idle']],
          },
        },
        {
          label: '起身',
          from: 753,
          frames: {
            758: [['movePercent', -0.8, 0]],
            767: [['idle']],
          },
        },
        {
          label: '开场',
          from: 768,
          frames: {
            816: [['idle']],
          },
        },
        {
          label: '胜利',
          from: 875,
          frames: {
            896: [['stop']],
          },
        },
        {
          label: '失败',
          from: 904,
          frames: {
            924: [['stop']],
          },
        },
        {
          label: '摔1',
          from: 934,
          parts: [box('sh1atm', 935, 936), box('sh12atm', 942, 943)],
          frames: {
            935: [['addQi', 10]],
            948: [['idle']],
          },
        },
        {
          label: '摔2',
          from: 955,
          parts: [box('sh2atm', 956, 957), box('sh22atm', 969, 970)],
          frames: {
            956: [['addQi', 20]],
            981: [['idle']],
          },
        },
        {
          label: '砍技1_砍1',
          from: 1002,
          frames: {
            1002: [
              ['fx.dash'],
              ['fc.moveOnce', 90, 0],
              ['setZhao3'],
              ['setZhao1'],
              ['setBishaSUPER'],
              ['setBishaUP'],
              ['setBisha'],
            ],
            1005: [['gotoAndPlay', '瞬步w']],
          },
        },
        {
          label: '砍技1_砍2',
          from: 1012,
          frames: {
            1012: [
              ['fx.dash'],
              ['fc.moveOnce', 120, 0],
              ['setZhao3'],
              ['setZhao1'],
              ['setBishaSUPER'],
              ['setBishaUP'],
              ['setBisha'],
            ],
            1015: [['gotoAndPlay', '瞬步w']],
          },
        },
        {
          label: '砍技1_砍3',
          from: 1022,
          frames: {
            1022: [
              ['fx.dash'],
              ['fc.moveOnce', 148, 0],
              ['setZhao3'],
              ['setZhao1'],
              ['setBishaSUPER'],
              ['setBishaUP'],
              ['setBisha'],
            ],
            1025: [['gotoAndPlay', '瞬步w']],
          },
        },
        {
          label: '砍技1_砍4',
          from: 1032,
          frames: {
            1032: [
              ['fx.dash'],
              ['fc.moveOnce', 170, 0],
              ['setZhao3'],
              ['setZhao1'],
              ['setBishaSUPER'],
              ['setBishaUP'],
              ['setBisha'],
            ],
            1035: [['gotoAndPlay', '瞬步w']],
          },
        },
        {
          label: '砍技1_砍5',
          from: 1042,
          frames: {
            1042: [
              ['fx.dash'],
              ['fc.moveOnce', 195, 0],
              ['setZhao3'],
              ['setZhao1'],
              ['setBishaSUPER'],
              ['setBishaUP'],
              ['setBisha'],
            ],
            1045: [['gotoAndPlay', '瞬步w']],
          },
        },
        {
          label: '砍技1_砍6',
          from: 1052,
          frames: {
            1052: [
              ['fx.dash'],
              ['fc.moveOnce', 200, 0],
              ['setZhao3'],
              ['setZhao1'],
              ['setBishaSUPER'],
              ['setBishaUP'],
              ['setBisha'],
            ],
            1055: [['gotoAndPlay', '瞬步w']],
          },
        },
      ],
    },
  ],
};
