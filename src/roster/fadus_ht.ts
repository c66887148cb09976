import {
  attack,
  type Box,
  box,
  check,
  type FighterTable,
  flight,
  hit,
  shot,
} from '../fighter/script/FighterTable';

const FESTIVAL: Box = [-60, -130, 420, 130];
/** Reach of an arm with a lantern. */
const LANTERNS: Box = [0, -64, 68, 52];
/** Hits on both sides of the spinning fighter. */
const SPIN: Box = [-55, -70, 120, 150];

export const fadus_ht: FighterTable = {
  id: 'fadus_ht',
  faces: { face1: 'bsface1', face2: 'bsface2', face3: 'bsface3', face4: 'bsface4' },
  forms: [
    {
      tuning: { speed: 12, jumpPower: 16, heavy: 3, defenseType: 1 },
      hits: [
        hit('tk', 30, 2, 1, 0, 500),
        hit('tk1', 40, 2, 0, 10, 600),
        hit('tz', 10, 4, 0, 1, 500),
        hit('tz1', 20, 7, 4, 5, 0, 1),
        hit('k1', 30, 2, 3, 0, 300),
        hit('k2', 30, 1, 3, 0, 600),
        hit('k3', 40, 3, 5, 0, 600),
        hit('k4', 20, 4, 6, 0, 500),
        hit('k5', 60, 3, 8, 0, 0, 1),
        hit('kj1', 40, 1, 1, 0, 500),
        hit('kj12', 60, 3, 8, 0, 500),
        hit('kj2', 80, 3, 12, -5, 500, 1, true),
        hit('kj22', 80, 6, 5, 6, 500, 0, true),
        hit('zh12', 20, 2, 2, 0, 500),
        hit('zh11', 30, 2, 3, -4, 500),
        hit('zh1', 60, 7, 6, -5, 500, 1),
        hit('zh2', 110, 6, 0, -8, 0, 1),
        hit('zh3', 10, 2, 1, 0, 500),
        hit('zh32', 20, 7, 6, 0, 0, 1),
        hit('sh1', 10, 11, 0, 0, 1000, 0, true),
        hit('sh12', 50, 3, 5, 0, 1000),
        hit('sh2', 10, 11, 0, 0, 1000, 0, true),
        hit('sh21', 30, 1, 0, 0, 1000),
        hit('sh22', 90, 6, 6, -8, 1000, 1),
        hit('bs3', 10, 0, 8, -7, 0, 1),
        hit('bs1', 5, 0, 0, 0, 1000),
        hit('bs', 30, 2, 0, 2, 100000, 0, true),
        hit('sbs', 450, 7, 7, -8, 500, 1),
        hit('sbs2', 220, 7, -8, 0, 0, 1),
        hit('cbs1', 200, 7, 8, -2, 2000, 0, true),
        hit('cbs2', 40, 4, 2, 0, 2000),
        hit('cbs', 60, 7, 15, -12, 0, 1, true),
      ],
      length: 1771,
      moves: [
        { label: '站立', from: 0, repeat: true },
        {
          label: '走',
          from: 9,
          frames: {
            13: [['fx.walk']],
            21: [['fx.walk']],
            23: [['loop', '走']],
          },
        },
        {
          label: '瞬步',
          from: 33,
          frames: {
            34: [
              ['dash', 3],
              ['setBisha'],
              ['setBishaUP'],
              ['setBishaSUPER'],
              ['fx.shadow', 0, 0, 0],
              ['fx.dash'],
            ],
            43: [['dashStop']],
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
          from: 84,
          parts: [box('tkatm', 88, 89), box('tk1atm', 96, 97)],
          frames: {
            85: [['isApplyG', false]],
            99: [['setSkillAIR', '跳招']],
            104: [['idle']],
          },
        },
        {
          label: '跳招',
          from: 106,
          parts: [box('tzatm', 110, 131, SPIN), box('tz1atm', 132, 135, SPIN)],
          frames: {
            106: [['isApplyG', false]],
            110: [
              ['move', 0, -5],
              ['damping', 0, 0.5],
              ['isApplyG', false],
            ],
            112: [['fx.shine', 0x93f6f6]],
            149: [['idle']],
          },
        },
        {
          label: '砍1',
          from: 151,
          parts: [box('k1atm', 153, 154, LANTERNS)],
          frames: {
            153: [['movePercent', 0.25, 0]],
            157: [['setAttack', '砍2'], ['setZhao1'], ['setBisha'], ['stopMove']],
            163: [['idle']],
          },
        },
        {
          label: '砍2',
          from: 168,
          parts: [box('k1atm', 171, 172, LANTERNS)],
          frames: {
            170: [['movePercent', 0.5, 0]],
            177: [['setAttack', '砍3'], ['setZhao1'], ['setBisha'], ['setSkill2']],
            178: [['stopMove']],
            186: [['idle']],
          },
        },
        {
          label: '砍3',
          from: 188,
          parts: [box('k3atm', 190, 191, LANTERNS)],
          frames: {
            190: [
              ['movePercent', 1.3, 0],
              ['dampingPercent', 0.1, 0],
            ],
            201: [['setBishaSUPER'], ['setSkill2'], ['setZhao2'], ['setAttack', '砍4'], ['setBisha']],
            208: [['endAct']],
            215: [['idle']],
          },
        },
        {
          label: '砍4',
          from: 217,
          parts: [
            box('k4atm', 223, 228, [5, -60, 80, 40]),
            box('k4atm', 229, 233, [5, -60, 115, 40]),
            box('k4atm', 234, 239, [5, -60, 150, 40]),
          ],
          frames: {
            223: [['fx.shine']],
            240: [
              ['setBishaUP'],
              ['setZhao1'],
              ['setZhao3'],
              ['setDash'],
              ['setAttack', '砍5'],
              ['setSkill2'],
            ],
            247: [['endAct']],
            254: [['idle']],
          },
        },
        {
          label: '砍5',
          from: 257,
          parts: [box('k5atm', 263, 266, [5, -60, 195, 40])],
          frames: {
            279: [['endAct']],
            295: [['idle']],
          },
        },
        {
          label: '砍技2',
          from: 299,
          parts: [box('kj1atm', 311, 312), box('kj12atm', 319, 320)],
          frames: {
            300: [['addQi', 10]],
            308: [['fc.moveToTarget', 30, 0, true]],
            309: [
              ['fx.slowDown', 0.3],
              ['fx.shadow', 0, 0, 0],
              ['isApplyG', false],
            ],
            326: [['setZhao1'], ['setZhao3'], ['setBisha']],
            336: [['endAct']],
            346: [['idle']],
          },
        },
        {
          label: '招22',
          from: 356,
          parts: [box('kj2atm', 360, 362, [5, -60, 120, 50])],
          frames: {
            357: [['addQi', 10]],
            375: [['endAct']],
            396: [['idle']],
          },
        },
        {
          label: '招2',
          from: 407,
          parts: [box('kj22atm', 415, 417, [5, -60, 70, 50])],
          frames: {
            414: [['addQi', 10]],
            425: [['setZhao2', '招22'], ['setBisha'], ['setDash']],
            434: [['endAct']],
            452: [['idle']],
          },
        },
        {
          label: '招1',
          from: 457,
          parts: [check('zh10atm', 459, 475), box('zh12atm', 459, 472)],
          frames: {
            458: [['addQi', 5]],
            460: [['fx.dash']],
            461: [['setHitTarget', 'zh10atm', '招12']],
            480: [['endAct']],
            491: [['idle']],
          },
        },
        {
          label: '招12',
          from: 494,
          parts: [attack('zhmc', 494, 'zhmc', 0, 0, 497)],
          frames: {
            494: [
              [
                'spawn',
                'zhmc',
                {
                  x: { followTarget: true, offset: 0 },
                  y: { followTarget: true, offset: -40 },
                  applyG: false,
                },
              ],
            ],
            495: [['addQi', 5]],
            519: [['endAct']],
            533: [['idle']],
          },
        },
        {
          label: '砍技1',
          from: 536,
          frames: {
            537: [
              ['addQi', 5],
              ['gotoAndPlay', '砍技12'],
            ],
          },
        },
        {
          label: '砍技12',
          from: 576,
          parts: [box('zh2atm', 589, 594, [-20, -62, 165, 62])],
          frames: {
            588: [
              ['fc.moveToTarget', 100, 0, true],
              ['isApplyG', false],
            ],
            589: [['movePercent', 3, 0]],
            600: [['stopMove']],
            609: [['endAct']],
            623: [['idle']],
          },
        },
        {
          label: '招3',
          from: 625,
          parts: [attack('zh3mc', 631, 'zh3mc', 0, 0, 634)],
          frames: {
            625: [['addQi', 10]],
            631: [['addAttacker', 'zh3mc', { x: { moveToTarget: true, offset: -75 }, applyG: false }]],
            666: [['endAct']],
            724: [['idle']],
          },
        },
        {
          label: '摔1',
          from: 744,
          parts: [box('sh1atm', 745, 746), box('sh12atm', 750, 751)],
          frames: {
            745: [['addQi', 10]],
            764: [['idle']],
          },
        },
        {
          label: '摔2',
          from: 774,
          parts: [box('sh2atm', 775, 776), box('sh21atm', 784, 785), box('sh22atm', 800, 802)],
          frames: {
            775: [['addQi', 20]],
            828: [['idle']],
          },
        },
        {
          label: '上必杀',
          from: 836,
          parts: [box('bsatm', 873, 874)],
          frames: {
            839: [['fx.bisha', false, 'face1']],
            872: [['fx.endBisha']],
            874: [['gotoAndPlay', '必杀1']],
          },
        },
        {
          label: '必杀1',
          from: 875,
          parts: [box('bsatm', 875, 890)],
          frames: {
            877: [['justHitToPlay', 'bs', '必杀2', false]],
            879: [['justHitToPlay', 'bs', '必杀2', false]],
            881: [['justHitToPlay', 'bs', '必杀2', false]],
            883: [['justHitToPlay', 'bs', '必杀2', false]],
            885: [['justHitToPlay', 'bs', '必杀2', false]],
            887: [['justHitToPlay', 'bs', '必杀2', false]],
            889: [['justHitToPlay', 'bs', '必杀2', false]],
            891: [['justHitToPlay', 'bs', '必杀2', false]],
            893: [['justHitToPlay', 'bs', '必杀2', false]],
            895: [['justHitToPlay', 'bs', '必杀2', false]],
            905: [['idle']],
          },
        },
        {
          label: '必杀2',
          from: 910,
          parts: [box('bs1atm', 973, 1159), box('bs3atm', 1160, 1162)],
          frames: {
            974: [
              ['fx.shine', 0xffff00],
              ['fx.startShake', 0, 3],
            ],
            1156: [['fx.endShake']],
            1183: [['endAct']],
            1202: [['idle']],
          },
        },
        {
          label: '必杀',
          from: 1207,
          parts: [shot('sbsatm', 1243, 'sbs', 20, -36, 1247)],
          frames: {
            1209: [['fx.bisha', false, 'face1']],
            1238: [['fx.endBisha']],
            1243: [
              ['fire', 'sbsatm', { x: { start: 20, add: 2, max: 30 }, y: 0, hold: 100, hits: 1, hp: 500 }],
            ],
            1297: [['endAct']],
            1308: [['idle']],
          },
        },
        {
          label: '超必杀',
          from: 1310,
          parts: [box('cbs1atm', 1377, 1379, FESTIVAL)],
          frames: {
            1312: [['fx.bisha', true, 'face3']],
            1374: [['fx.endBisha']],
            1377: [['fx.shake', 0, 5]],
            1409: [['gotoAndPlay', '超必杀2']],
          },
        },
        {
          label: '超必杀2',
          from: 1410,
          parts: [
            box('cbs2atm', 1439, 1463),
            box('cbs2atm', 1464, 1489, [-60, -130, 580, 130]),
            box('cbsatm', 1490, 1492, [-60, -130, 580, 130]),
          ],
          frames: {
            1412: [['fx.bisha', true, 'face4']],
            1438: [['fx.endBisha']],
            1490: [['fx.shine'], ['fx.shake', 0, 5]],
            1500: [['endAct']],
            1528: [['idle']],
          },
        },
        { label: '防御', from: 1540 },
        { label: '防御恢复', from: 1546 },
        { label: '被打', from: 1560 },
        { label: '击飞', from: 1573 },
        { label: '击飞_落', from: 1578 },
        { label: '击飞_弹', from: 1588 },
        { label: '击飞_倒', from: 1597 },
        {
          label: '击飞_起',
          from: 1606,
          frames: {
            1608: [['movePercent', 0.5, 0]],
            1613: [['idle']],
          },
        },
        {
          label: '起身',
          from: 1622,
          frames: {
            1633: [['idle']],
          },
        },
        {
          label: '开场',
          from: 1645,
          frames: {
            1688: [['idle']],
          },
        },
        {
          label: '胜利',
          from: 1700,
          frames: {
            1733: [['stop']],
          },
        },
        {
          label: '失败',
          from: 1741,
          frames: {
            1761: [['stop']],
          },
        },
      ],
      clips: {
        zhmc: {
          length: 48,
          moves: [{ label: 'stop', from: 41 }],
          frames: {
            13: [['fx.shine']],
          },
          parts: [box('zh11atm', 2, 4, [-45, -100, 90, 140]), box('zh1atm', 12, 14, [-45, -100, 90, 140])],
        },
        zh3mc: {
          length: 24,
          parts: [box('zh3atm', 5, 6, [-45, -100, 165, 100]), box('zh32atm', 14, 15, [-45, -100, 165, 100])],
        },
        sbs: flight(),
      },
    },
  ],
  gaps: ['k2', 'sbs2'],
};
