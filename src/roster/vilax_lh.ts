import {
  attack,
  type Box,
  box,
  check,
  type FighterTable,
  flight,
  hit,
  point,
  shot,
} from '../fighter/script/FighterTable';

const SABRE: Box = [0, -62, 75, 52];
/** Both sabres, in front of the fighter and behind. */
const ALL_ROUND: Box = [-110, -150, 230, 150];
/** All birds. They also reach a target that they have pushed away. */
const FLIGHT: Box = [-150, -150, 680, 150];
const DIVE: Box = [-80, -110, 170, 110];
/** Places between which the sabres throw the target, as [frame, x, y]. */
const TOSSES = [
  [0, 60, -40],
  [26, -60, -70],
  [52, 60, -70],
  [78, -60, -40],
  [104, 60, -60],
  [130, 0, -110],
  [156, -60, -50],
  [180, 60, -30],
] as const;

export const vilax_lh: FighterTable = {
  id: 'vilax_lh',
  faces: { face1: 'bsface1', face2: 'bsface2', face3: 'bsface3', face4: 'bsface4' },
  forms: [
    {
      tuning: { speed: 13, jumpPower: 16, heavy: 2, defenseType: 1 },
      hits: [
        hit('tk', 80, 5, 6, 8, 500),
        hit('tz', 100, 7, 6, 10, 300, 1),
        hit('k1', 20, 1, 3, 0, 300),
        hit('k2', 30, 1, 5, 0, 500),
        hit('k3', 40, 9, 0, 0, 500),
        hit('k4', 50, 7, 7, 0, 500),
        hit('k5', 60, 7, 11, 0, 500),
        hit('k52', 80, 9, 7, -7, 500, 1),
        hit('kj1', 10, 11, 0, 0, 1500, 0, true),
        hit('kj12', 80, 7, 7, -9, 500),
        hit('kj2', 10, 4, 1, -0.5, 500),
        hit('kj22', 10, 4, 0, -1, 500),
        hit('kj23', 60, 9, 5, -5, 0, 1),
        hit('zh1', 100, 7, 8, 0, 300, 1),
        hit('zh2', 60, 5, 6, 0, 500, 0, true),
        hit('zh21', 50, 6, 7, -2, 600),
        hit('zh22', 10, 2, 0, 0, 500),
        hit('zh23', 20, 7, 6, 0, 0, 1),
        hit('zh3', 100, 9, 7, 0, 500, 1),
        hit('zh32', 10, 4, 0, 0, 500),
        hit('sh1', 10, 11, 0, 0, 1000, 0, true),
        hit('sh12', 70, 9, 6, -1, 1000),
        hit('sh2', 10, 11, 0, 0, 1000, 0, true),
        hit('sh21', 60, 3, 0, 0, 2000),
        hit('sh22', 60, 3, 12, 0, 0, 1),
        hit('bs1', 80, 7, 0, 0, 800, 0, true),
        hit('bs3', 20, 4, 0, 0, 800),
        hit('bs', 80, 9, 20, 0, 0, 1, true),
        { ...hit('sbs', 50, 7, 0, 0, 2000), checkDirect: false },
        { ...hit('sbs2', 100, 3, 5, 15, 2000), checkDirect: false },
        hit('sbs3', 20, 4, 0, 0, 1000),
        hit('sbs1', 30, 4, 18, 10, 0, 1),
        hit('cbs3', 20, 2, 2, -1.5, 5000),
        hit('cbs1', 10, 0, 0, 0, 1000),
        hit('cbs2', 20, 4, 0, -10, 2000),
        hit('cbs', 150, 9, 20, -15, 0, 1),
        hit('cbs4', 10, 4, 10, 0, 100000, 0, true),
        hit('cbs5', 700, 9, 12, -9, 1000, 1, true),
        hit('kbs', 280, 5, 12, 15, 400, 1),
      ],
      length: 2373,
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
              ['dash', 3.2],
              ['setBisha'],
              ['setBishaUP'],
              ['setBishaSUPER'],
              ['fx.shadow', 120, 0, 120],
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
          from: 83,
          parts: [box('tkatm', 87, 88, [0, -50, 75, 115])],
          frames: {
            84: [['setAirMove', true]],
            85: [['isApplyG', false]],
            99: [['setSkillAIR', '跳招']],
            103: [['endAct']],
            108: [['idle']],
          },
        },
        {
          label: '跳招',
          from: 111,
          parts: [shot('tzatm', 118, 'tz')],
          frames: {
            112: [
              ['addQi', 5],
              ['isApplyG', false],
            ],
            118: [
              [
                'fire',
                'tzatm',
                { x: { start: 5, add: 1, max: 15 }, y: { start: 5, add: 1, max: 15 }, hold: 60, hits: 1 },
              ],
            ],
            120: [
              ['move', -10, -10],
              ['damping', 0.5, 0.5],
            ],
            134: [['endAct']],
            141: [['idle']],
          },
        },
        {
          label: '砍1',
          from: 154,
          parts: [box('k1atm', 158, 159, SABRE)],
          frames: {
            156: [['movePercent', 0.5, 0]],
            159: [['stopMove']],
            161: [['setAttack', '砍2'], ['setZhao1'], ['setBisha']],
            168: [['idle']],
          },
        },
        {
          label: '砍2',
          from: 173,
          parts: [box('k2atm', 177, 178, SABRE)],
          frames: {
            175: [['movePercent', 0.5, 0]],
            182: [['stopMove']],
            185: [['setAttack', '砍3'], ['setZhao1'], ['setBisha'], ['setSkill2'], ['setBishaSUPER', 'art1']],
            196: [['idle']],
          },
        },
        {
          label: '砍3',
          from: 199,
          parts: [box('k3atm', 203, 204, [-80, -62, 160, 62])],
          frames: {
            201: [
              ['movePercent', 2, 0],
              ['dampingPercent', 0.1, 0],
              ['fc.setCross', true],
              ['fx.dash'],
              ['fx.shadow', 110, -50, 255],
            ],
            210: [['fc.setCross', false], ['fx.endShadow']],
            211: [['fc.setDirectToTarget']],
            214: [['setSkill1'], ['setZhao2'], ['setAttack', '砍4'], ['setBisha']],
            221: [['endAct']],
            230: [['idle']],
          },
        },
        {
          label: '砍4',
          from: 234,
          parts: [box('k4atm', 237, 238, SABRE)],
          frames: {
            236: [['movePercent', 1, 0]],
            241: [['stopMove']],
            242: [['setBishaUP'], ['setDash'], ['setAttack', '砍5'], ['setSkill2', '砍技2']],
            251: [['endAct']],
            260: [['idle']],
          },
        },
        {
          label: '砍技1',
          from: 267,
          parts: [check('kj10atm', 268, 291), point('move_mc', 268, 291)],
          frames: {
            268: [
              ['setHitTarget', 'kj10atm', '砍技12'],
              ['moveTarget', { followmc: 'move_mc', speed: { x: 15 } }],
            ],
            292: [['endAct']],
            297: [['idle']],
          },
        },
        {
          label: '砍技12',
          from: 298,
          parts: [box('kj1atm', 302, 303, [5, -60, 70, 50]), box('kj12atm', 312, 313)],
          frames: {
            298: [['moveTarget']],
            301: [['addQi', 10]],
            312: [['fx.startShake', 0, 0.5]],
            315: [['fx.endShake']],
            321: [['setSkill2', '砍技22'], ['setBishaUP']],
            329: [['endAct']],
            346: [['idle']],
          },
        },
        {
          label: '砍技2',
          from: 357,
          parts: [check('kj20atm', 379, 405)],
          frames: {
            358: [['fx.shine', 0xff0000]],
            373: [['setBisha'], ['setZhao1'], ['setZhao3'], ['setSkill1']],
            379: [['setHitTarget', 'kj20atm', '砍技22']],
            406: [['idle']],
          },
        },
        {
          label: '砍技22',
          from: 408,
          parts: [
            box('kj2atm', 412, 413, [0, -170, 170, 170]),
            box('kj22atm', 422, 423, [5, -60, 165, 50]),
            box('kj23atm', 429, 430, [5, -62, 170, 52]),
          ],
          frames: {
            409: [['addQi', 5]],
            414: [['fx.shine', 0xff0000]],
            442: [['endAct']],
            457: [['idle']],
          },
        },
        {
          label: '招1',
          from: 462,
          parts: [shot('zh1atm', 465, 'zh1')],
          frames: {
            463: [['addQi', 5]],
            465: [['fire', 'zh1atm', { x: { start: 14, add: 2, max: 20 }, y: 0, hold: 100, hits: 2 }]],
            485: [['endAct']],
            494: [['idle']],
          },
        },
        {
          label: '招2',
          from: 499,
          parts: [box('zh2atm', 503, 504, [0, -62, 85, 56])],
          frames: {
            500: [['addQi', 10]],
            503: [['fx.shine']],
            510: [['justHitToPlay', 'zh2', '招21', false]],
            524: [['endAct']],
            535: [['idle']],
          },
        },
        {
          label: '招21',
          from: 538,
          parts: [box('zh21atm', 542, 543, [0, -62, 150, 56])],
          frames: {
            539: [['addQi', 10]],
            555: [['setZhao2', '招22']],
            564: [['endAct']],
            578: [['idle']],
          },
        },
        {
          label: '招22',
          from: 583,
          parts: [attack('zh2mc', 584, 'zh2mc')],
          frames: {
            584: [['addAttacker', 'zh2mc', { x: { moveToTarget: true, offset: -75 }, applyG: false }]],
            606: [['endAct']],
            627: [['idle']],
          },
        },
        {
          label: '摔1',
          from: 631,
          parts: [box('sh1atm', 632, 633), box('sh12atm', 642, 643)],
          frames: {
            632: [['addQi', 10]],
            651: [['idle']],
          },
        },
        {
          label: '摔2',
          from: 661,
          parts: [box('sh2atm', 662, 663), box('sh21atm', 672, 673), box('sh22atm', 681, 682)],
          frames: {
            662: [['addQi', 20]],
            691: [['idle']],
          },
        },
        {
          label: '必杀',
          from: 699,
          parts: [
            box('bs1atm', 748, 749, [-40, -90, 130, 90]),
            ...[753, 758, 763, 768].map((at) => box('bs3atm', at, at + 1, [-40, -90, 130, 90])),
            box('bsatm', 775, 779, [-60, -90, 140, 90]),
          ],
          frames: {
            701: [['fx.bisha', false, 'face2']],
            740: [['fx.endBisha']],
            745: [
              ['fc.moveToTarget', -35, 0, true],
              ['fx.slowDown', 0.5],
              ['isApplyG', false],
            ],
            774: [['movePercent', 4.2, 0], ['fx.shine']],
            780: [['stopMove']],
            786: [['fx.shine', 0x80d8f8], ['fx.shine']],
            796: [['endAct']],
            811: [['idle']],
          },
        },
        {
          label: '上必杀',
          from: 815,
          parts: [box('sbs2atm', 872, 873, [0, -110, 170, 110]), attack('sbsmc', 932, 'sbsmc')],
          frames: {
            817: [['fx.bisha', false, 'face1']],
            864: [['fx.endBisha']],
            871: [
              ['fx.shine', 0],
              ['fx.shake', 0, 1],
            ],
            904: [['fx.bisha', false, 'face1']],
            932: [
              ['fx.endBisha'],
              [
                'addAttacker',
                'sbsmc',
                { x: { moveToTarget: true, offset: 0, range: [50, 90] }, applyG: false },
              ],
            ],
            934: [['fx.shine', 0]],
            990: [['endAct']],
            1006: [['idle']],
          },
        },
        {
          label: '超必杀',
          from: 1011,
          parts: [box('cbs3atm', 1052, 1053, [-20, -120, 230, 120])],
          frames: {
            1013: [['fx.bisha', true, 'face3']],
            1050: [['fx.endBisha']],
            1067: [['justHitToPlay', 'cbs3', '超必杀2', false]],
            1076: [['endAct']],
            1090: [['idle']],
          },
        },
        {
          label: '超必杀2',
          from: 1094,
          parts: [
            ...TOSSES.map(([at, x, y]) => point('move_mc', 1120 + at, 1145 + at, x, y)),
            ...TOSSES.slice(0, 4).flatMap(([at]) => [
              box('cbs1atm', 1128 + at, 1129 + at, ALL_ROUND),
              box('cbs1atm', 1139 + at, 1140 + at, ALL_ROUND),
            ]),
            ...[1240, 1250, 1260, 1270, 1280, 1290, 1300, 1310].map((at) =>
              box('cbs2atm', at, at + 1, ALL_ROUND),
            ),
            box('cbsatm', 1327, 1330, ALL_ROUND),
          ],
          frames: {
            1096: [['fx.bisha', true, 'face3']],
            1118: [['fx.endBisha']],
            1119: [['fx.shine', 0xe39fe3]],
            1120: [['moveTarget', { followmc: 'move_mc', speed: { x: 60, y: 30 } }]],
            1207: [['fx.bisha', true, 'face2']],
            1237: [['fx.endBisha']],
            1326: [['moveTarget']],
            1349: [['endAct']],
            1364: [['idle']],
          },
        },
        { label: '防御', from: 1365 },
        { label: '防御恢复', from: 1370 },
        { label: '被打', from: 1383 },
        { label: '击飞', from: 1395 },
        { label: '击飞_落', from: 1399 },
        { label: '击飞_弹', from: 1408 },
        { label: '击飞_倒', from: 1416 },
        {
          label: '击飞_起',
          from: 1425,
          frames: {
            1433: [['movePercent', 0.5, 0]],
            1438: [['idle']],
          },
        },
        {
          label: '起身',
          from: 1447,
          frames: {
            1458: [['idle']],
          },
        },
        {
          label: '开场',
          from: 1465,
          frames: {
            1525: [['idle']],
          },
        },
        {
          label: '胜利',
          from: 1574,
          frames: {
            1595: [['stop']],
          },
        },
        {
          label: '失败',
          from: 1603,
          frames: {
            1623: [['stop']],
          },
        },
        {
          label: '招3',
          from: 1633,
          frames: {
            1634: [
              ['addQi', 10],
              ['isApplyG', false],
            ],
            1639: [['gotoAndPlay', '招32']],
          },
        },
        {
          label: '招32',
          from: 1640,
          parts: [check('zh30atm', 1640, 1658, [-80, -62, 160, 62])],
          frames: {
            1640: [
              ['movePercent', 2.2, 0],
              ['setHitTarget', 'zh30atm', '招33'],
            ],
            1659: [['gotoAndPlay', '招33']],
          },
        },
        {
          label: '招33',
          from: 1660,
          parts: [
            ...[1662, 1667, 1672].map((at) => box('zh32atm', at, at + 1, [-70, -70, 150, 70])),
            box('zh3atm', 1678, 1679, [-70, -70, 160, 70]),
          ],
          frames: {
            1660: [['stopMove']],
            1679: [['endAct']],
            1688: [['idle']],
          },
        },
        {
          label: '砍5',
          from: 1700,
          parts: [box('k5atm', 1704, 1705, SABRE)],
          frames: {
            1702: [['movePercent', 0.75, 0]],
            1708: [['stopMove']],
            1711: [['setAttack', '砍6'], ['setBishaUP'], ['setZhao2'], ['setSkill1']],
            1717: [['endAct']],
            1724: [['idle']],
          },
        },
        {
          label: '砍6',
          from: 1729,
          parts: [box('k52atm', 1733, 1738, [-10, -62, 100, 56])],
          frames: {
            1730: [['addQi', 10]],
            1731: [['movePercent', 1.8, 0]],
            1738: [['stopMove'], ['fx.shine', 0x80d8f8], ['fx.shine']],
            1756: [['endAct']],
            1766: [['idle']],
          },
        },
        {
          label: 'art1',
          from: 1771,
          pose: '超必杀',
          parts: [check('cbs0atm', 1797, 1812, [-20, -120, 230, 120])],
          frames: {
            1772: [['fx.bisha', false, 'face4']],
            1787: [['fx.endBisha']],
            1797: [['setHitTarget', 'cbs0atm', 'art2']],
            1813: [['idle']],
          },
        },
        {
          label: 'art2',
          from: 1817,
          pose: '超必杀2',
          parts: [
            box('cbs4atm', 1835, 1836, FLIGHT),
            ...Array.from({ length: 12 }, (_, i) => box('cbs1atm', 1866 + i * 28, 1867 + i * 28, FLIGHT)),
            box('cbs5atm', 2204, 2208, FLIGHT),
          ],
          frames: {
            1818: [['fx.bisha', true, 'face4']],
            1830: [['fx.endBisha']],
            2204: [['fx.shine']],
            2277: [['endAct']],
            2289: [['idle']],
          },
        },
        {
          label: '空中必杀',
          from: 2293,
          parts: [shot('kbsatm', 2322, 'kbs')],
          frames: {
            2295: [
              ['isApplyG', false],
              ['fx.bisha', false, 'face2'],
            ],
            2321: [['fx.endBisha'], ['isApplyG', false]],
            2322: [
              [
                'fire',
                'kbsatm',
                { x: { start: 6, add: 2, max: 18 }, y: { start: 6, add: 2, max: 20 }, hold: 150, hits: 2 },
              ],
              ['move', -10, -10],
              ['damping', 0.5, 0.5],
              ['fx.shine', 0xff0000],
            ],
            2352: [['endAct']],
            2364: [['idle']],
          },
        },
      ],
      clips: {
        tz: flight(),
        zh1: flight(),
        zh2mc: {
          length: 34,
          parts: [
            ...[4, 9, 14, 19].map((at) => box('zh22atm', at, at + 1, [-45, -90, 165, 90])),
            box('zh23atm', 25, 26, [-45, -90, 165, 90]),
          ],
        },
        sbsmc: {
          length: 46,
          parts: [
            ...[4, 9, 14, 19].map((at) => box('sbs3atm', at, at + 1, DIVE)),
            box('sbsatm', 26, 27, [-80, -110, 225, 110]),
            box('sbs1atm', 34, 35, [-80, -110, 225, 110]),
          ],
        },
        kbs: {
          length: 14,
          parts: [box('main', 0, 13, [-60, -50, 120, 100])],
          moves: [
            { label: 'loop', from: 5 },
            { label: 'hit', from: 6 },
          ],
        },
      },
    },
  ],
};
