import { type Box, box, check, type FighterTable, hit, point } from '../fighter/script/FighterTable';

/** Hits on both sides, as the fighter runs through the target. */
const CHARGE: Box = [-60, -130, 270, 130];

export const vilax_xx: FighterTable = {
  id: 'vilax_xx',
  faces: { face1: 'bsface1', face2: 'bsface2', face3: 'bsface3', face4: 'bsface4' },
  forms: [
    {
      tuning: { speed: 14, jumpPower: 15, heavy: 3, defenseType: 0 },
      voices: { hurt: 'snd_hurt1', fly: 'snd_hurt1', die: 'snd_hurt1' },
      hits: [
        hit('tk', 30, 1, 3, 6, 300),
        hit('tz', 20, 1, 3, 10, 400),
        hit('tz1', 50, 9, 3, 5, 400, 1, true),
        hit('k1', 20, 2, 2, 0, 300),
        hit('k2', 20, 1, 3, 0, 450),
        hit('k3', 30, 1, 3, -4, 400),
        hit('k4', 50, 2, -10, 0, 500),
        hit('k42', 10, 1, 0, 0, 500),
        hit('kj1', 80, 6, 0, 0, 400),
        hit('art1', 20, 4, 25, 0, 300),
        hit('art2', 30, 9, 3, 0, 500, 1, true),
        hit('lk1', 20, 1, 0, 0, 600),
        hit('lk2', 50, 1, 8, 0, 600, 1),
        hit('kj2', 20, 1, 0, -3, 1000),
        hit('kj21', 20, 2, 3, -10, 1000),
        hit('kj22', 50, 7, 3, -5, 200, 1),
        hit('zh1', 10, 2, 0, 0, 300),
        hit('zh11', 20, 9, 3, 0, 300, 1),
        hit('zh2', 40, 9, 10, 0, 500),
        hit('zh21', 40, 9, 5, 0, 400),
        hit('zh22', 80, 9, 20, -5, 500, 0, true),
        hit('zh31', 5, 2, 0, 0, 500),
        hit('zh32', 40, 3, 10, -7, 500),
        hit('sh1', 0, 11, 0, 0, 1000, 0, true),
        hit('sh12', 50, 3, 5, 0, 1000),
        hit('sh1', 0, 11, 0, 0, 1000, 0, true),
        hit('sh21', 20, 4, 0, 0, 1000),
        hit('bs', 325, 9, 10, 0, 1000, 1, true),
        hit('sbs', 100, 6, 6, 0, 800),
        hit('sbs1', 50, 1, 0, -3, 800),
        hit('sbs2', 70, 3, 10, -10, 800),
        hit('cbs1', 15, 11, 0, 0, 10000, 0, true),
        hit('cbs2', 50, 4, 0, 0, 500),
        hit('cbs3', 200, 7, 20, -10, 500, 1),
        hit('tbs', 250, 7, 20, 10, 10000, 1),
      ],
      length: 1476,
      moves: [
        { label: '站立', from: 0, repeat: true },
        {
          label: '走',
          from: 19,
          frames: {
            23: [['loop', '走']],
          },
        },
        {
          label: '瞬步',
          from: 33,
          frames: {
            34: [
              ['dash', 3.5],
              ['setBisha'],
              ['setBishaUP'],
              ['setBishaSUPER'],
              ['fx.shadow', 255, 0, 0],
              ['fx.dash'],
            ],
            41: [['dashStop']],
            45: [['idle']],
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
          parts: [box('tkatm', 87, 88, [0, -50, 85, 105])],
          frames: {
            84: [['setAirMove', true]],
            90: [
              ['setSkillAIR', '跳招'],
              ['setBishaAIR', '空中必杀'],
            ],
            93: [['idle']],
          },
        },
        {
          label: '跳招',
          from: 106,
          parts: [box('tzatm', 108, 109, [-20, -50, 90, 100])],
          frames: {
            107: [
              ['addQi', 5],
              ['move', 0, 10],
              ['setTouchFloor', '跳招2', true],
              ['fx.shadow', -200, -200, -200],
            ],
          },
        },
        {
          label: '跳招loop',
          from: 112,
          parts: [box('tz1atm', 112, 129, [-20, -50, 100, 100])],
          frames: {
            129: [['loop', '跳招loop']],
          },
        },
        {
          label: '跳招2',
          from: 130,
          pose: '砍技1',
          parts: [box('tz1atm', 132, 133, [-40, -62, 130, 62])],
          frames: {
            158: [['idle']],
          },
        },
        {
          label: '砍1',
          from: 183,
          parts: [box('k1atm', 187, 188, [5, -60, 70, 44])],
          frames: {
            185: [['setAttack', '砍2']],
            193: [['idle']],
          },
        },
        {
          label: '砍2',
          from: 201,
          parts: [box('k2atm', 205, 206, [5, -60, 95, 44])],
          frames: {
            203: [['setAttack', '砍3']],
            215: [['idle']],
          },
        },
        {
          label: '砍3',
          from: 222,
          parts: [box('k3atm', 226, 227, [5, -60, 125, 44])],
          frames: {
            224: [['setAttack', '砍4']],
            234: [['idle']],
          },
        },
        {
          label: '砍4',
          from: 235,
          parts: [box('k4atm', 239, 240, [-20, -60, 110, 52]), box('k42atm', 249, 250, [-190, -60, 250, 52])],
          frames: {
            237: [
              ['fc.setCross', true],
              ['move', 15, 0],
            ],
            243: [['stopMove']],
            257: [['fc.setDirectToTarget']],
            258: [['idle']],
          },
        },
        {
          label: '砍技1',
          from: 268,
          parts: [check('kj12atm', 269, 304, [-80, -62, 160, 62])],
          frames: {
            269: [
              ['setHitTarget', 'kj12atm', '砍技12'],
              ['fc.setCross', true],
              ['setSteelBody', true],
              ['movePercent', 5, 0],
              ['fx.shadow', -150, -150, -150],
            ],
            292: [['setSteelBody', true], ['stopMove']],
            303: [['fc.setDirectToTarget'], ['setSkill1', '连砍']],
            305: [['idle']],
          },
        },
        {
          label: '连砍',
          from: 306,
          parts: [box('lk1atm', 310, 311), box('lk2atm', 327, 328)],
          frames: {
            343: [['idle']],
          },
        },
        {
          label: '砍技12',
          from: 354,
          parts: [box('kj1atm', 356, 357, [-80, -62, 160, 62])],
          frames: {
            355: [
              ['movePercent', 2, 0],
              ['fx.shadow', -50, -50, -50],
            ],
            377: [['stopMove']],
            387: [['fc.setDirectToTarget']],
            388: [['idle']],
          },
        },
        {
          label: '砍技2',
          from: 393,
          parts: [box('kj2atm', 396, 397, [0, -80, 90, 80]), box('kj21atm', 402, 403, [0, -90, 100, 90])],
          frames: {
            404: [['gotoAndPlay', '砍技2_1']],
          },
        },
        {
          label: '砍技2_1',
          from: 405,
          parts: [box('kj22atm', 411, 414, [-20, -190, 150, 190])],
          frames: {
            454: [['idle']],
          },
        },
        {
          label: '招1',
          from: 456,
          parts: [
            ...[459, 465, 471].map((at) => box('zh1atm', at, at + 1, [0, -62, 105, 52])),
            box('zh11atm', 478, 479, [0, -62, 125, 52]),
          ],
          frames: {
            457: [['addQi', 5]],
            464: [['setSkill1', 'art1'], ['setBisha']],
            473: [['endAct']],
            475: [['setSkill1', 'art1'], ['setBisha']],
            494: [['idle']],
          },
        },
        {
          label: '招3',
          from: 499,
          parts: [503, 513, 523, 533, 543].map((at) => box('zh31atm', at + 1, at + 2, [-80, -62, 160, 62])),
          frames: {
            500: [['addQi', 10]],
            502: [
              ['fc.moveToTarget', 11, 0, true],
              ['isApplyG', false],
            ],
            514: [['setZhao3', '招3快']],
            524: [['endAct']],
            533: [['setZhao3', '招3快']],
            552: [['gotoAndPlay', '招3快']],
          },
        },
        {
          label: '招3快',
          from: 553,
          parts: [box('zh32atm', 555, 556, [-80, -62, 160, 62])],
          frames: {
            561: [['idle']],
          },
        },
        {
          label: '招2',
          from: 567,
          parts: [check('zh00atm', 571, 588, [-80, -62, 160, 62])],
          frames: {
            568: [
              ['addQi', 5],
              ['setSteelBody', true],
            ],
            571: [
              ['movePercent', 2, 0],
              ['setHitTarget', 'zh00atm', '招21'],
            ],
            577: [['stopMove']],
            584: [
              ['setZhao2', '招22'],
              ['setSkill1', 'art1'],
            ],
            589: [['idle']],
          },
        },
        {
          label: '招22',
          from: 590,
          parts: [check('zh00atm', 591, 595, [-80, -62, 160, 62])],
          frames: {
            591: [
              ['setHitTarget', 'zh00atm', '招221'],
              ['setSteelBody', true],
              ['movePercent', 2, 0],
            ],
            596: [['endAct']],
            598: [['stopMove']],
            604: [
              ['setZhao2', '招23'],
              ['setSkill1', 'art1'],
            ],
            609: [['idle']],
          },
        },
        {
          label: '招23',
          from: 610,
          parts: [check('zh00atm', 611, 624, [-80, -62, 160, 62])],
          frames: {
            611: [
              ['setHitTarget', 'zh00atm', '招21'],
              ['setSteelBody', true],
              ['movePercent', 2, 0],
            ],
            615: [['stopMove']],
            625: [['idle']],
          },
        },
        {
          label: '摔1',
          from: 631,
          parts: [box('sh1atm', 632, 633), box('sh12atm', 639, 640)],
          frames: {
            632: [['addQi', 10]],
            645: [['idle']],
          },
        },
        {
          label: '摔2',
          from: 661,
          parts: [
            box('sh1atm', 662, 663),
            ...[670, 677, 684, 691, 698].map((at) => box('sh21atm', at, at + 1, [0, -70, 80, 70])),
          ],
          frames: {
            662: [['addQi', 20]],
            717: [['idle']],
          },
        },
        {
          label: '必杀',
          from: 740,
          parts: [check('bs10atm', 754, 803, [-80, -62, 160, 62])],
          frames: {
            742: [['fx.bisha', false, 'face1']],
            754: [
              ['endAct'],
              ['setHitTarget', 'bs10atm', '必杀1'],
              ['fc.setCross', true],
              ['movePercent', 2, 0],
              ['fx.endBisha'],
            ],
          },
        },
        {
          label: '必杀1',
          from: 804,
          parts: [box('bsatm', 807, 808, [-80, -62, 160, 62])],
          frames: {
            805: [['movePercent', 2, 0]],
            816: [['stopMove']],
            824: [['idle']],
          },
        },
        {
          label: '上必杀',
          from: 842,
          parts: [box('sbsatm', 860, 869, [-80, -62, 160, 62])],
          frames: {
            844: [['fx.bisha', false, 'face2']],
            858: [['fx.endBisha']],
            859: [
              ['setHitTarget', 'sbsatm', '上必杀中'],
              ['fc.moveToTarget', 0, 0, false],
            ],
            871: [['idle']],
          },
        },
        {
          label: '上必杀中',
          from: 891,
          parts: [
            box('sbs1atm', 903, 904, [-80, -90, 160, 90]),
            box('sbs2atm', 915, 916, [-80, -110, 160, 110]),
          ],
          frames: {
            892: [['fx.bisha', false, '']],
            899: [['fx.endBisha']],
            944: [['idle']],
          },
        },
        {
          label: '超必杀',
          from: 969,
          parts: [
            point('move_mc', 995, 1114),
            box('cbs1atm', 1058, 1059, CHARGE),
            ...[1066, 1073, 1080, 1087].map((at) => box('cbs2atm', at, at + 1, CHARGE)),
            box('cbs3atm', 1096, 1099, CHARGE),
          ],
          frames: {
            971: [['fx.bisha', true, 'face3']],
            991: [['fx.endBisha']],
            995: [
              ['setSteelBody', true, true],
              ['moveTarget', { followmc: 'move_mc', speed: { x: 50, y: 50 } }],
            ],
            1007: [['showTarget', true]],
            1010: [['moveTarget', { followmc: 'move_mc', speed: { x: 60, y: 60 } }]],
            1034: [['setSteelBody', false]],
            1035: [['fx.bisha', true, 'face4']],
            1057: [['fx.endBisha']],
            1115: [['idle']],
          },
        },
        {
          label: '空中必杀',
          from: 1137,
          parts: [box('tbsatm', 1155, 1156)],
          frames: {
            1138: [['fx.bisha', true, 'face1']],
            1153: [
              ['isApplyG', false],
              ['movePercent', -0.5, -1],
              ['dampingPercent', 0.02, 0.02],
              ['fx.endBisha'],
            ],
            1183: [['idle']],
          },
        },
        { label: '防御', from: 1194 },
        { label: '防御恢复', from: 1200 },
        { label: '被打', from: 1214 },
        { label: '击飞', from: 1227 },
        { label: '击飞_落', from: 1232 },
        { label: '击飞_弹', from: 1242 },
        { label: '击飞_倒', from: 1251 },
        {
          label: '击飞_起',
          from: 1260,
          frames: {
            1268: [['idle']],
          },
        },
        {
          label: '起身',
          from: 1277,
          frames: {
            1288: [['idle']],
          },
        },
        {
          label: '开场',
          from: 1301,
          frames: {
            1361: [['idle']],
          },
        },
        {
          label: '胜利',
          from: 1381,
          frames: {
            1402: [['stop']],
          },
        },
        {
          label: '失败',
          from: 1404,
          frames: {
            1424: [['stop']],
          },
        },
        {
          label: 'art1',
          from: 1425,
          parts: [
            box('art1atm', 1428, 1429, [5, -62, 125, 52]),
            box('art2atm', 1433, 1434, [5, -62, 275, 52]),
          ],
          frames: {
            1437: [['idle']],
          },
        },
        {
          label: '招21',
          from: 1440,
          parts: [
            box('zh2atm', 1443, 1444, [-80, -62, 190, 56]),
            box('zh21atm', 1450, 1451, [-80, -62, 260, 56]),
          ],
          frames: {
            1452: [['idle']],
          },
        },
        {
          label: '招221',
          from: 1455,
          parts: [box('zh22atm', 1459, 1460)],
          frames: {
            1467: [['idle']],
          },
        },
      ],
    },
  ],
};
