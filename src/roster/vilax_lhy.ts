import { attack, type Box, box, check, type FighterTable, hit } from '../fighter/script/FighterTable';

const SLEEVE: Box = [0, -62, 78, 52];
/** A wave of silk that breaks over the target. */
const BREAKER: Box = [-10, -100, 175, 100];
/** Where the sleeves catch the target between two throws, in front of the fighter or behind. */
const TOSSES = [20, -90, 30, -90, 40, -100, 40, -100, 30, -90, 20, 30] as const;

export const vilax_lhy: FighterTable = {
  id: 'vilax_lhy',
  faces: { face1: 'bsface1', face2: 'bsface2' },
  forms: [
    {
      tuning: { speed: 13, jumpPower: 17, heavy: 3, defenseType: 1 },
      hits: [
        hit('sb', 50, 1, -5, 0, 0),
        hit('tk', 100, 2, 2, 6, 300),
        hit('tz', 175, 9, 10, 1, 500, 1),
        hit('k1', 70, 1, 3, 0, 300),
        hit('k2', 70, 7, 3, 0, 400),
        hit('k3', 60, 9, 6, -3, 500),
        hit('k4', 60, 9, 7, 0, 600),
        hit('kj1', 60, 1, 8, 0, 0),
        hit('kj12', 90, 6, 8, 0, 0, 1, true),
        hit('kj2', 180, 5, 15, -5, 500, 1, true),
        hit('zh1', 170, 9, 10, 0, 0, 1),
        hit('zh2', 35, 2, 5, 0, 600),
        hit('zh3', 215, 7, 20, -5, 0, 1),
        hit('zh32', 30, 11, 0, 0, 1000, 0, true),
        hit('sh1', 30, 11, 0, 0, 1000, 0, true),
        hit('sh12', 40, 1, 5, 0, 1000),
        hit('sh2', 30, 11, 0, 0, 1000, 0, true),
        hit('sh22', 215, 5, 100, -5, 0, 1),
        hit('bs', 25, 2, 0, 0, 2000),
        hit('bs2', 25, 9, 5, 0, 1000, 0, true),
        hit('bs3', 20, 4, 5, 0, 1000),
        hit('bs4', 25, 7, 10, 0, 0, 1),
        hit('sbs', 150, 7, 0, 0, 2000),
        hit('sbs3', 0, 11, 30, 0, 2000, 0, true),
        hit('sbs4', 50, 9, 25, 0, 0, 1, true),
        hit('cbs', 10, 4, 0, -1, 10000),
        hit('cbs2', 100, 5, 30, 0, 10000),
        hit('cbs0', 300, 7, 0, -15, 0, 1),
      ],
      length: 1660,
      moves: [
        { label: '站立', from: 0, repeat: true },
        {
          label: '走',
          from: 7,
          frames: {
            11: [['fx.walk']],
            19: [['fx.walk']],
            21: [['loop', '走']],
          },
        },
        {
          label: '瞬步',
          from: 33,
          frames: {
            34: [
              ['dash', 2],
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
          parts: [box('tkatm', 89, 90, [0, -50, 90, 130])],
          frames: {
            86: [
              ['addQi', 15],
              ['isApplyG', false],
            ],
            87: [['setAirMove', true]],
            110: [['idle']],
          },
        },
        {
          label: '跳招',
          from: 114,
          parts: [box('tzatm', 117, 120, [-10, -50, 110, 130])],
          frames: {
            115: [
              ['addQi', 10],
              ['isApplyG', false],
            ],
            123: [['setSkillAIR', '跳招']],
            132: [['idle']],
          },
        },
        {
          label: '砍1',
          from: 133,
          parts: [box('k1atm', 138, 139, SLEEVE)],
          frames: {
            135: [['movePercent', 0.25, 0]],
            141: [['stopMove']],
            143: [['setAttack', '砍2'], ['setZhao1'], ['setBisha']],
            150: [['idle']],
          },
        },
        {
          label: '砍2',
          from: 151,
          parts: [box('k2atm', 154, 155, [0, -62, 95, 52])],
          frames: {
            153: [['movePercent', 0.5, 0]],
            159: [['setSkill2'], ['setAttack', '砍3'], ['setBishaSUPER'], ['setZhao2'], ['stopMove']],
            169: [['idle']],
          },
        },
        {
          label: '砍3',
          from: 171,
          parts: [box('k3atm', 175, 176, SLEEVE)],
          frames: {
            173: [
              ['movePercent', 0.5, 0],
              ['dampingPercent', 0.05, 0],
            ],
            177: [['setSkill1'], ['setZhao3'], ['setZhao2'], ['setDash'], ['setAttack', '砍4']],
            191: [['idle']],
          },
        },
        {
          label: '砍4',
          from: 192,
          parts: [box('k4atm', 195, 196, [-20, -62, 130, 62])],
          frames: {
            193: [
              ['fc.moveToTarget', -65, 0, false],
              ['isApplyG', false],
            ],
            197: [['setZhao2'], ['setBisha']],
            214: [['idle']],
          },
        },
        {
          label: '砍技1',
          from: 215,
          parts: [box('kj1atm', 224, 225, [-20, -62, 115, 62])],
          frames: {
            215: [['isApplyG', false]],
            216: [['addQi', 10]],
            223: [['fc.moveToTarget', -50, 0, false]],
            227: [['justHitToPlay', 'kj1', '砍技12', false, false]],
            228: [['endAct']],
            240: [['idle']],
          },
        },
        {
          label: '砍技12',
          from: 241,
          parts: [box('kj12atm', 243, 244)],
          frames: {
            241: [
              ['movePercent', 0.7, 0],
              ['fx.shadow', -200, -200, -200],
              ['addQi', 10],
            ],
            247: [['movePercent', 0, 0]],
            256: [['idle']],
          },
        },
        {
          label: '砍技2',
          from: 257,
          parts: [box('kj2atm', 260, 261)],
          frames: {
            258: [['addQi', 15]],
            275: [['endAct']],
            292: [['idle']],
          },
        },
        {
          label: '招1',
          from: 293,
          parts: [box('zh1atm', 299, 302, [0, -62, 150, 52])],
          frames: {
            294: [['addQi', 10]],
            299: [['fx.shine', 0x93f6f6]],
            329: [['endAct']],
            349: [['idle']],
          },
        },
        {
          label: '招2',
          from: 350,
          parts: [
            box('zh2atm', 354, 355, [0, -70, 95, 64]),
            box('zh2atm', 364, 365, [0, -70, 135, 64]),
            box('zh2atm', 374, 375, [0, -70, 175, 64]),
          ],
          frames: {
            351: [['addQi', 10]],
            382: [['setSkill2'], ['setBishaUP']],
            400: [['endAct']],
            411: [['idle']],
          },
        },
        {
          label: '招3',
          from: 412,
          parts: [check('xiyatm', 418, 428)],
          frames: {
            413: [['addQi', 5]],
            418: [
              ['moveTarget', { followmc: 'xiyatm', speed: { x: 15, y: 10 } }],
              ['setHitTarget', 'xiyatm', '招32'],
            ],
            429: [['endAct']],
            456: [['idle']],
          },
        },
        {
          label: '招32',
          from: 461,
          parts: [box('zh32atm', 464, 465), box('zh3atm', 473, 474)],
          frames: {
            483: [['endAct']],
            499: [['idle']],
          },
        },
        {
          label: '摔1',
          from: 500,
          parts: [box('sh1atm', 501, 502), box('sh12atm', 510, 511)],
          frames: {
            501: [['addQi', 10]],
            506: [
              ['movePercent', 1],
              ['dampingPercent', 0.2],
            ],
            518: [['idle']],
          },
        },
        {
          label: '摔2',
          from: 542,
          parts: [box('sh2atm', 543, 544), box('sh22atm', 553, 554)],
          frames: {
            543: [['addQi', 20]],
            548: [
              ['movePercent', 1],
              ['dampingPercent', 0.2],
            ],
            561: [['idle']],
          },
        },
        {
          label: '必杀',
          from: 580,
          parts: [attack('art1', 613, 'art1')],
          frames: {
            582: [['fx.bisha', false, 'face1']],
            612: [['fx.endBisha']],
            613: [['addAttacker', 'art1', { x: { moveToTarget: true, offset: -70 }, applyG: false }]],
            668: [['justHitToPlay', 'bs', '必杀2', false, false]],
            669: [['idle']],
          },
        },
        {
          label: '必杀2',
          from: 670,
          parts: [
            ...[682, 689, 696, 703].map((at) => box('bs2atm', at, at + 1, [-40, -110, 170, 110])),
            box('bs4atm', 710, 713, [-40, -110, 190, 110]),
          ],
          frames: {
            670: [['isApplyG', false]],
            678: [['fc.moveToTarget', 50, 0, true]],
            679: [['movePercent', 1, 0]],
            711: [['movePercent']],
            721: [['idle']],
          },
        },
        {
          label: '空中必杀',
          from: 722,
          parts: [box('sbsatm', 759, 760), box('bs4atm', 764, 765)],
          frames: {
            722: [['fx.bisha', false, 'face1']],
            754: [['fx.endBisha']],
            758: [['fx.shine', 0x93f6f6]],
            766: [['endAct']],
            796: [['idle']],
          },
        },
        {
          label: '上必杀',
          from: 802,
          parts: [box('sbsatm', 817, 818), check('sbs2atm', 817, 826)],
          frames: {
            804: [['fx.bisha', false, 'face1']],
            816: [['fx.endBisha']],
            817: [
              ['moveTarget', { followmc: 'sbs2atm', speed: { x: 35, y: 10 } }],
              ['setHitTarget', 'sbs2atm', '上必杀2'],
            ],
            822: [['fx.shine', 0x93f6f6]],
            827: [['endAct']],
            837: [['justHitToPlay', 'sbs', '上必杀2', true]],
          },
        },
        {
          label: '上必杀2',
          from: 838,
          parts: [box('sbs3atm', 862, 863), box('sbs4atm', 867, 870, [-40, -130, 330, 130])],
          frames: {
            860: [['fc.moveToTarget', -20, 0, false]],
            873: [['idle']],
          },
        },
        {
          label: '超必杀',
          from: 885,
          parts: [
            ...TOSSES.map((x, i) => box('cbsatm', 895 + i * 30, 909 + i * 30, [x, -95, 24, 95])),
            attack('art2', 1260, 'art2'),
          ],
          frames: {
            887: [['fx.bisha', true, 'face2']],
            895: [['moveTarget', { followmc: 'cbsatm', speed: { x: 13, y: 30 } }]],
            898: [['fx.endBisha']],
            1260: [
              ['addAttacker', 'art2', { x: { moveToTarget: true, offset: -70 }, applyG: false }],
              ['fx.shake', 0, 5],
            ],
            1273: [['fx.shake']],
            1313: [['endAct']],
            1314: [['idle']],
          },
        },
        { label: '防御', from: 1318 },
        { label: '防御恢复', from: 1324 },
        { label: '被打', from: 1338 },
        { label: '击飞', from: 1351 },
        { label: '击飞_落', from: 1356 },
        { label: '击飞_弹', from: 1366 },
        { label: '击飞_倒', from: 1375 },
        {
          label: '击飞_起',
          from: 1384,
          frames: {
            1392: [['idle']],
          },
        },
        {
          label: '起身',
          from: 1400,
          frames: {
            1411: [['fc.moveToTarget', -50, 0, false]],
            1412: [['idle']],
          },
        },
        {
          label: '开场',
          from: 1422,
          frames: {
            1482: [['idle']],
          },
        },
        {
          label: '胜利',
          from: 1502,
          frames: {
            1523: [['stop']],
          },
        },
        {
          label: '失败',
          from: 1531,
          frames: {
            1551: [['stop']],
          },
        },
        {
          label: '万解',
          from: 1559,
          frames: {
            1565: [['fx.startWanKai']],
            1630: [
              ['fx.shine', 0x93f6f6],
              ['fx.startShake', 0, 3],
            ],
            1651: [['fc.doWanKai']],
          },
        },
      ],
      clips: {
        art1: {
          length: 52,
          parts: [...[8, 22].map((at) => box('bs3atm', at, at + 1, BREAKER)), box('bsatm', 37, 38, BREAKER)],
        },
        art2: {
          length: 50,
          parts: [
            box('cbs2atm', 11, 12, [-60, -130, 260, 130]),
            box('cbs0atm', 17, 20, [-60, -130, 460, 130]),
          ],
        },
      },
    },
  ],
  gaps: ['sb'],
};
