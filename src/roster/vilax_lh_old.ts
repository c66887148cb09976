import {
  type Box,
  box,
  check,
  type FighterTable,
  flight,
  hit,
  point,
  shot,
} from '../fighter/script/FighterTable';

const SABRE: Box = [0, -62, 82, 52];
const DUST: Box = [-60, -140, 230, 140];
/** Like `DUST`, over half the stage. */
const STORM: Box = [-150, -150, 680, 150];

export const vilax_lh_old: FighterTable = {
  id: 'vilax_lh_old',
  faces: { face1: 'bsface1', face2: 'bsface2', face3: 'bsface3', face4: 'bsface4' },
  forms: [
    {
      tuning: { speed: 13, jumpPower: 16, heavy: 2, defenseType: 1 },
      voices: { hurt: 'snd_hurt1', fly: 'snd_hurt1', die: 'snd_hurt1' },
      hits: [
        hit('tk', 30, 2, 1, -0.5, 500),
        hit('tk1', 40, 2, 0, 10, 600),
        hit('tz', 100, 7, 5, 10, 300, 1),
        hit('k1', 20, 2, 4, 0, 300),
        hit('k2', 30, 1, 4, 0, 600),
        hit('k3', 20, 2, 3, 0, 600),
        hit('k4', 50, 3, 6, -2, 500),
        hit('k5', 60, 3, 5, -3, 500),
        hit('k52', 80, 6, 5, 4, 500),
        hit('kj1', 30, 0, -25, 0, 500),
        hit('kj12', 100, 7, 8, -6, 0, 1),
        hit('kj2', 10, 4, -1, -0.5, 500),
        hit('kj22', 10, 4, 0, -1, 500),
        hit('kj23', 60, 9, 5, -5, 0, 1),
        hit('zh1', 100, 7, 8, 0, 300, 1),
        hit('zh2', 100, 5, 8, 0, 600, 1, true),
        hit('zh3', 100, 9, 7, 0, 500, 1),
        hit('zh32', 10, 4, 0, 0, 500),
        hit('sh1', 10, 11, 0, 0, 1000, 0, true),
        hit('sh12', 60, 3, 8, 0, 1000),
        hit('sh2', 10, 11, 0, 0, 1000, 0, true),
        hit('sh21', 40, 6, 14, -3, 5000),
        hit('sh22', 80, 5, 8, -5, 1000, 1),
        hit('bs1', 10, 11, 0, 0, 1000, 0, true),
        hit('bs3', 30, 4, 3, 0, 800),
        hit('bs', 80, 7, 10, -6, 0, 1, true),
        { ...hit('sbs', 20, 4, 2, -0.5, 800), checkDirect: false },
        { ...hit('sbs2', 40, 5, 10, -10, 0, 1), checkDirect: false },
        hit('cbs1', 10, 0, 0, 0, 1000),
        hit('cbs2', 20, 4, 0, -10, 2000),
        hit('cbs', 150, 9, 20, -15, 0, 1),
        hit('cbs4', 10, 4, 10, 0, 100000, 0, true),
        hit('cbs5', 700, 9, 12, -9, 1000, 1, true),
        hit('kbs', 20, 4, 0, 0.5, 500),
        hit('kbs1', 30, 7, 5, 5, 0, 1),
      ],
      length: 2374,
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
              ['dash', 3.6],
              ['setBisha'],
              ['setBishaUP'],
              ['setBishaSUPER'],
              ['fx.shadow', 100, 0, 100],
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
          from: 85,
          parts: [box('tkatm', 88, 89, [0, -50, 65, 95]), box('tk1atm', 94, 95, [0, -50, 75, 105])],
          frames: {
            86: [
              ['movePercent', 0.5, 0],
              ['setAirMove', false],
            ],
            90: [['stopMove']],
            100: [['setSkillAIR', '跳招']],
            105: [['idle']],
          },
        },
        {
          label: '跳招',
          from: 108,
          parts: [shot('tzatm', 113, 'tz')],
          frames: {
            109: [
              ['addQi', 5],
              ['move', 0, -5],
              ['damping', 0, 0.5],
            ],
            113: [
              [
                'fire',
                'tzatm',
                { x: { start: 5, add: 1, max: 15 }, y: { start: 5, add: 1, max: 15 }, hold: 60, hits: 1 },
              ],
              ['fx.shine', 0x93f6f6],
            ],
            131: [['idle']],
          },
        },
        {
          label: '砍1',
          from: 136,
          parts: [box('k1atm', 139, 140, SABRE)],
          frames: {
            138: [['movePercent', 0.25, 0]],
            142: [['setAttack', '砍2'], ['setZhao1'], ['setBisha'], ['stopMove']],
            148: [['idle']],
          },
        },
        {
          label: '砍2',
          from: 154,
          parts: [box('k2atm', 157, 158, [0, -62, 92, 52])],
          frames: {
            156: [['movePercent', 0.5, 0]],
            162: [['setAttack', '砍3'], ['setZhao1'], ['setBisha'], ['setSkill2']],
            163: [['stopMove']],
            171: [['idle']],
          },
        },
        {
          label: '砍3',
          from: 174,
          parts: [box('k3atm', 177, 178, SABRE)],
          frames: {
            176: [
              ['movePercent', 0.8, 0],
              ['dampingPercent', 0.1, 0],
            ],
            186: [['setBishaSUPER', 'art1'], ['setSkill1'], ['setZhao2'], ['setAttack', '砍4']],
            193: [['endAct']],
            200: [['idle']],
          },
        },
        {
          label: '砍4',
          from: 202,
          parts: [box('k4atm', 206, 207, SABRE)],
          frames: {
            204: [['movePercent', 1.2, 0]],
            210: [['stopMove']],
            212: [['setBishaUP'], ['setDash'], ['setAttack', '砍5'], ['setSkill2', '砍技22']],
            217: [['endAct']],
            222: [['idle']],
          },
        },
        {
          label: '砍技1',
          from: 226,
          parts: [box('kj1atm', 229, 230, [0, -62, 120, 52]), point('move_mc', 230, 249)],
          frames: {
            227: [['addQi', 10]],
            230: [['moveTarget', { followmc: 'move_mc', speed: { x: 35 } }]],
            237: [['setSkill1', '砍技12']],
            240: [['setAttack', '砍1'], ['setSkill2']],
            250: [['endAct']],
            258: [['idle']],
          },
        },
        {
          label: '砍技12',
          from: 263,
          parts: [box('kj12atm', 267, 268, [-30, -62, 130, 52])],
          frames: {
            264: [['addQi', 10]],
            265: [['fx.startShake', 0, 1]],
            269: [['fx.endShake']],
            280: [['endAct']],
            290: [['idle']],
          },
        },
        {
          label: '砍技2',
          from: 301,
          parts: [check('kj20atm', 323, 339)],
          frames: {
            302: [['fx.shine', 0xff0000]],
            323: [['setHitTarget', 'kj20atm', '砍技22']],
            340: [['idle']],
          },
        },
        {
          label: '砍技22',
          from: 345,
          parts: [box('kj2atm', 349, 350), box('kj22atm', 359, 360), box('kj23atm', 369, 370)],
          frames: {
            346: [['addQi', 5]],
            351: [['fx.shine', 0xff0000]],
            379: [['endAct']],
            394: [['idle']],
          },
        },
        {
          label: '招1',
          from: 399,
          parts: [shot('zh1atm', 403, 'zh1')],
          frames: {
            400: [['addQi', 5]],
            403: [['fire', 'zh1atm', { x: { start: 14, add: 2, max: 25 }, y: 0, hold: 80, hits: 1 }]],
            422: [['endAct']],
            431: [['idle']],
          },
        },
        {
          label: '招2',
          from: 435,
          parts: [box('zh2atm', 438, 439, [0, -62, 125, 52])],
          frames: {
            436: [['addQi', 10]],
            438: [['fx.shine']],
            460: [['endAct']],
            471: [['idle']],
          },
        },
        {
          label: '摔1',
          from: 488,
          parts: [box('sh1atm', 489, 490), box('sh12atm', 499, 500)],
          frames: {
            489: [['addQi', 10]],
            508: [['idle']],
          },
        },
        {
          label: '摔2',
          from: 518,
          parts: [
            box('sh2atm', 519, 520),
            box('sh21atm', 538, 539),
            box('sh22atm', 556, 557, [0, -60, 270, 50]),
          ],
          frames: {
            519: [['addQi', 20]],
            573: [['idle']],
          },
        },
        {
          label: '必杀',
          from: 581,
          parts: [check('bs0atm', 601, 621), point('move_mc', 601, 621)],
          frames: {
            583: [['fx.bisha', false, 'face1']],
            600: [['fx.endBisha']],
            601: [
              ['setHitTarget', 'bs0atm', '必杀2'],
              ['moveTarget', { followmc: 'move_mc', speed: { x: 20 } }],
            ],
            622: [['idle']],
          },
        },
        {
          label: '必杀2',
          from: 623,
          parts: [
            box('bs1atm', 627, 628),
            ...[633, 639, 645, 651].map((at) => box('bs3atm', at, at + 1, [-40, -110, 190, 110])),
            box('bsatm', 658, 661, [-40, -120, 220, 120]),
          ],
          frames: {
            623: [['moveTarget']],
            632: [['fx.shine']],
            674: [['endAct']],
            697: [['idle']],
          },
        },
        {
          label: '上必杀',
          from: 704,
          parts: [
            box('sbsatm', 750, 765, [0, -110, 160, 110]),
            box('sbsatm', 766, 781, [0, -110, 190, 110]),
            box('sbsatm', 782, 797, [0, -110, 220, 110]),
            box('sbs2atm', 803, 804, [0, -170, 240, 170]),
          ],
          frames: {
            706: [['fx.bisha', false, 'face1']],
            749: [['fx.endBisha']],
            752: [['endAct']],
            814: [['endAct']],
            846: [['idle']],
          },
        },
        {
          label: '超必杀',
          from: 852,
          parts: [
            point('move_mc', 905, 1110, 45, -30),
            ...[915, 925, 935, 945, 955, 965, 975, 985].map((at) => box('cbs1atm', at, at + 1, DUST)),
            ...[1024, 1034, 1044, 1054, 1064, 1074, 1084, 1094, 1104].map((at) =>
              box('cbs2atm', at, at + 1, DUST),
            ),
            box('cbsatm', 1112, 1115, DUST),
          ],
          frames: {
            854: [['fx.bisha', true, 'face2']],
            898: [['fx.endBisha']],
            904: [['fx.shine', 0xe39fe3]],
            905: [['moveTarget', { followmc: 'move_mc', speed: { x: 60, y: 30 } }]],
            992: [['fx.bisha', true, 'face2']],
            1022: [['fx.endBisha']],
            1111: [['moveTarget']],
            1134: [['endAct']],
            1149: [['idle']],
          },
        },
        { label: '防御', from: 1150 },
        { label: '防御恢复', from: 1155 },
        { label: '被打', from: 1168 },
        { label: '击飞', from: 1180 },
        { label: '击飞_落', from: 1184 },
        { label: '击飞_弹', from: 1193 },
        { label: '击飞_倒', from: 1201 },
        {
          label: '击飞_起',
          from: 1210,
          frames: {
            1218: [['movePercent', 0.5, 0]],
            1223: [['idle']],
          },
        },
        {
          label: '起身',
          from: 1232,
          frames: {
            1243: [['idle']],
          },
        },
        {
          label: '开场',
          from: 1263,
          frames: {
            1323: [['idle']],
          },
        },
        {
          label: '胜利',
          from: 1363,
          frames: {
            1384: [['stop']],
          },
        },
        {
          label: '失败',
          from: 1392,
          frames: {
            1412: [['stop']],
          },
        },
        {
          label: '万解',
          from: 1422,
          frames: {
            1428: [['fx.startWanKai']],
            1450: [
              ['fx.shine', 0xffff00],
              ['fx.startShake', 0, 3],
            ],
            1565: [['fc.doWanKai']],
          },
        },
        {
          label: '招3',
          from: 1619,
          frames: {
            1621: [['addQi', 10]],
            1622: [['setAttack', '招34']],
            1628: [['gotoAndPlay', '招32']],
          },
        },
        {
          label: '招32',
          from: 1629,
          parts: [check('zh30atm', 1629, 1640, [-80, -62, 160, 62])],
          frames: {
            1629: [
              ['movePercent', 3.2, 0],
              ['setHitTarget', 'zh30atm', '招33'],
            ],
            1641: [['endAct'], ['stopMove']],
            1651: [['idle']],
          },
        },
        {
          label: '招33',
          from: 1652,
          parts: [
            ...[1655, 1660, 1665].map((at) => box('zh32atm', at, at + 1, [-60, -70, 150, 70])),
            box('zh3atm', 1671, 1672, [-60, -70, 160, 70]),
          ],
          frames: {
            1652: [['fx.shine']],
            1675: [['endAct']],
            1682: [['idle']],
            1686: [['gotoAndPlay', '招34']],
          },
        },
        {
          label: '招34',
          from: 1687,
          frames: {
            1688: [['addQi', 10]],
            1693: [['gotoAndPlay', '招35']],
          },
        },
        {
          label: '招35',
          from: 1694,
          frames: {
            1694: [['fx.dash']],
            1699: [['fc.moveToTarget', -30, 0, true]],
            1701: [['gotoAndPlay', '招36']],
          },
        },
        {
          label: '招36',
          from: 1702,
          parts: [box('zh3atm', 1705, 1706, [-10, -70, 100, 70])],
          frames: {
            1702: [['fx.shine', 0x09e3e3]],
            1721: [['endAct']],
            1730: [['idle']],
          },
        },
        {
          label: '砍5',
          from: 1742,
          parts: [box('k5atm', 1746, 1747, SABRE)],
          frames: {
            1744: [
              ['movePercent', 0.3, 0],
              ['dampingPercent', 0.05, 0],
              ['fx.shine', 0xeed630],
            ],
            1749: [['setAttack', '砍6'], ['setBishaUP'], ['setSkill2', '砍技22'], ['setZhao2']],
            1754: [['endAct']],
            1762: [['idle']],
          },
        },
        {
          label: '砍6',
          from: 1767,
          parts: [box('k52atm', 1772, 1773, [5, -62, 95, 50])],
          frames: {
            1769: [
              ['movePercent', 0.3, 0],
              ['dampingPercent', 0.05, 0],
            ],
            1777: [['setSkill2'], ['setBisha'], ['setZhao3']],
            1779: [['setZhao1']],
            1782: [['endAct']],
            1792: [['idle']],
          },
        },
        {
          label: 'art1',
          from: 1800,
          pose: '超必杀',
          parts: [check('cbs0atm', 1826, 1841, [-20, -120, 230, 120])],
          frames: {
            1801: [['fx.bisha', false, 'face1']],
            1816: [['fx.endBisha']],
            1826: [['setHitTarget', 'cbs0atm', 'art2']],
            1842: [['idle']],
          },
        },
        {
          label: 'art2',
          from: 1846,
          pose: '超必杀2',
          parts: [
            box('cbs4atm', 1864, 1865, STORM),
            ...Array.from({ length: 12 }, (_, i) => box('cbs1atm', 1890 + i * 27, 1891 + i * 27, STORM)),
            box('cbs5atm', 2217, 2221, STORM),
          ],
          frames: {
            1847: [['fx.bisha', true, 'face1']],
            1859: [['fx.endBisha']],
            2217: [['fx.shine']],
            2290: [['endAct']],
            2302: [['idle']],
          },
        },
        {
          label: '空中必杀',
          from: 2305,
          parts: [
            ...[2322, 2327, 2332, 2337, 2342, 2347].map((at) =>
              box('kbsatm', at, at + 1, [-40, -90, 150, 230]),
            ),
            box('kbs1atm', 2352, 2355, [-40, -90, 160, 230]),
          ],
          frames: {
            2307: [['isApplyG', false]],
            2308: [['fx.bisha', false, 'face1']],
            2321: [['fx.endBisha'], ['isApplyG', false]],
            2322: [['fx.shine', 0xff0000]],
            2357: [['endAct']],
            2365: [['idle']],
          },
        },
      ],
      clips: {
        tz: flight(),
        zh1: flight(),
      },
    },
  ],
};
