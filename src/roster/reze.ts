import { type Box, box, type FighterTable, flight, hit, shot } from '../fighter/script/FighterTable';

/** The lines of the kite reach across half the stage. */
const LINES: Box = [0, -110, 340, 110];
/** The wind that carries the kite also lifts the target. */
const GUST: Box = [0, -130, 200, 130];
/** Hits while the fighter flies through the target. */
const SWOOP: Box = [-20, -62, 75, 112];

export const reze: FighterTable = {
  id: 'reze',
  faces: { face1: 'bsface1', face2: 'bsface2', face3: 'bsface3', face4: 'bsface4' },
  forms: [
    {
      tuning: { speed: 10, jumpPower: 17, heavy: 3, defenseType: 2 },
      voices: { hurt: 'snd_hurt1', fly: 'snd_hurt1', die: 'snd_hurt1' },
      hits: [
        hit('tk', 50, 1, 6, 8, 400),
        hit('tz', 5, 1, 2, 3, 400),
        hit('tz1', 70, 5, 10, 0, 500, 1),
        hit('k1', 40, 1, 3, 0, 300),
        hit('k2', 40, 1, 3, 0, 300),
        hit('k3', 50, 6, 6, 0, 600),
        hit('k4', 60, 6, 3, 0, 500),
        hit('k5', 5, 1, 0, 0, 400),
        hit('k52', 80, 5, 6, -8, 0, 1),
        hit('kj1', 10, 1, 1, 0, 2000),
        hit('kj12', 10, 1, 1, -1, 500),
        hit('kj2', 10, 1, 3, 0, 400),
        hit('kj21', 50, 6, 2, -5, 400),
        hit('kj22', 50, 6, 9, 0, 0, 1),
        hit('zh12', 50, 1, 3, -7, 500),
        hit('zh1', 70, 5, 6, 12, 0, 1),
        hit('zh2', 110, 5, 4, -6, 500),
        hit('zh3', 40, 6, 5, -7, 500),
        hit('zh32', 80, 5, 8, 10, 0, 1),
        hit('sh1', 15, 11, 0, 0, 1000, 0, true),
        hit('sh12', 60, 6, 6, 0, 1000),
        hit('sh2', 15, 11, 0, 0, 2000, 0, true),
        hit('sh21', 30, 6, 2, 0, 1000),
        hit('sh22', 60, 6, -10, 0, 1000, 1),
        hit('bs1', 50, 5, 5, 0, 1000),
        hit('bs3', 20, 4, 2, 0, 800),
        hit('bs', 30, 5, 10, -8, 0, 1, true),
        hit('sbs', 10, 4, 0, -0.5, 1000),
        hit('sbs2', 20, 1, 15, 3, 600),
        hit('sbs1', 40, 5, 12, 0, 0, 1),
        hit('cbs1', 20, 1, 5, 0, 2000),
        hit('cbs2', 50, 5, 8, -8, 2000),
        hit('cbs3', 40, 4, 0, -2, 1000),
        hit('cbs', 250, 5, 24, 0, 0, 1, true),
        hit('kbs', 10, 1, 0, -0.5, 500),
        hit('kbs1', 40, 6, 5, 10, 0, 1),
      ],
      length: 1571,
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
              ['dash', 3.8],
              ['setBisha'],
              ['setBishaUP'],
              ['setBishaSUPER'],
              ['fx.shadow', 255, 0, 0],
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
          parts: [box('tkatm', 87, 88)],
          frames: {
            84: [['setAirMove', true]],
            91: [['setSkillAIR', '跳招']],
            97: [['idle']],
          },
        },
        {
          label: '跳招',
          from: 99,
          parts: [box('tzatm', 105, 106)],
          frames: {
            100: [['isApplyG', false]],
            104: [
              ['addQi', 5],
              ['setTouchFloor', '跳招3', true],
              ['isApplyG', true],
              ['movePercent', -0.5, -0.5],
              ['fx.shadow', 255, 0, 0],
            ],
            106: [['movePercent', 2, 1.5]],
          },
        },
        {
          label: '跳招2',
          from: 107,
          parts: [box('tzatm', 107, 114)],
          frames: {
            114: [['loop', '跳招2']],
          },
        },
        {
          label: '跳招3',
          from: 115,
          parts: [box('tz1atm', 117, 118, [-60, -50, 140, 50])],
          frames: {
            116: [['fx.endShadow']],
            140: [['idle']],
          },
        },
        {
          label: '砍1',
          from: 142,
          parts: [box('k1atm', 145, 146)],
          frames: {
            144: [['movePercent', 0.25, 0]],
            148: [['stopMove']],
            149: [['setAttack', '砍2'], ['setZhao1'], ['setBisha'], ['setBishaSUPER']],
            157: [['idle']],
          },
        },
        {
          label: '砍2',
          from: 160,
          parts: [box('k2atm', 163, 164, [0, -62, 90, 46])],
          frames: {
            162: [['movePercent', 0.5, 0]],
            168: [['setAttack', '砍3'], ['setZhao1'], ['setBisha'], ['setSkill2']],
            169: [['stopMove']],
            174: [['idle']],
          },
        },
        {
          label: '砍3',
          from: 178,
          parts: [box('k3atm', 181, 182, [0, -62, 90, 46])],
          frames: {
            180: [
              ['movePercent', 0.5, 0],
              ['dampingPercent', 0.1, 0],
            ],
            185: [['setSkill1'], ['setZhao1'], ['setZhao2'], ['setAttack', '砍4'], ['setBisha']],
            188: [['endAct']],
            195: [['idle']],
          },
        },
        {
          label: '砍4',
          from: 197,
          parts: [box('k4atm', 201, 202, [0, -62, 90, 46])],
          frames: {
            198: [['addQi', 5], ['fx.dash']],
            199: [
              ['movePercent', 1.4, 0],
              ['dampingPercent', 0.1, 0],
            ],
            207: [['setBisha'], ['setZhao3'], ['setAttack', '砍5'], ['setSkill1'], ['setZhao1']],
            213: [['endAct']],
            219: [['idle']],
          },
        },
        {
          label: '砍技1',
          from: 222,
          parts: [box('kj1atm', 225, 226), box('kj12atm', 249, 261)],
          frames: {
            223: [['addQi', 10]],
            225: [['fx.shine', 0xff0000]],
            249: [['fx.shine', 0xff0000]],
            265: [['setBishaUP'], ['setZhao3'], ['setAttack', '砍技22']],
            270: [['endAct']],
            287: [['idle']],
          },
        },
        {
          label: '砍技2',
          from: 294,
          parts: [box('kj2atm', 300, 324), box('kj21atm', 328, 329, [5, -62, 95, 52])],
          frames: {
            295: [
              ['addQi', 10],
              ['dampingPercent', 0.1, 0],
            ],
            298: [['movePercent', 0.25, 0]],
            329: [['stopMove']],
            337: [['setBishaUP'], ['setSkill2'], ['setZhao3']],
            341: [['endAct']],
            352: [['idle']],
          },
        },
        {
          label: '招1',
          from: 363,
          parts: [box('zh12atm', 372, 373, [0, -70, 95, 70]), box('zh1atm', 385, 386, [-80, -62, 160, 62])],
          frames: {
            364: [['addQi', 10]],
            367: [['fx.slowDown', 0.5], ['fx.dash']],
            371: [['fc.moveToTarget', -30, 0, true]],
            378: [['movePercent', 2.2, -1.4], ['dampingPercent', 0.1, 0.05], ['fx.dash']],
            380: [['fx.shine', 0x009700]],
            390: [['fx.shine', 0x009700]],
            397: [['endAct']],
            413: [['idle']],
          },
        },
        {
          label: '招2',
          from: 416,
          parts: [box('zh2atm', 426, 427, [0, -70, 95, 70])],
          frames: {
            417: [['addQi', 10]],
            418: [['movePercent', 1.2, 0]],
            424: [['stopMove']],
            426: [['fx.shine', 0x80d8f8], ['fx.shine'], ['fx.shake', 0, 3]],
            430: [['setZhao3'], ['setZhao1']],
            434: [['endAct']],
            448: [['idle']],
          },
        },
        {
          label: '招3',
          from: 452,
          parts: [
            box('zh3atm', 455, 456, [-80, -62, 160, 62]),
            box('zh32atm', 466, 467, [-80, -62, 160, 62]),
          ],
          frames: {
            453: [['addQi', 5]],
            454: [['movePercent', 2.2, -1.4], ['dampingPercent', 0.1, 0.05], ['fx.dash']],
            476: [['endAct']],
            485: [['idle']],
          },
        },
        {
          label: '摔1',
          from: 491,
          parts: [box('sh1atm', 492, 493), box('sh12atm', 502, 503)],
          frames: {
            492: [['addQi', 10]],
            511: [['idle']],
          },
        },
        {
          label: '摔2',
          from: 521,
          parts: [box('sh2atm', 522, 523), box('sh21atm', 530, 531), box('sh22atm', 537, 538)],
          frames: {
            522: [['addQi', 20]],
            538: [
              ['move', 60, 0],
              ['damping', 3, 0],
              ['fx.shadow', 255, 0, 0],
            ],
            545: [['idle']],
          },
        },
        {
          label: '必杀',
          from: 553,
          parts: [
            shot('bs1atm', 584, 'bs1'),
            box('bs3atm', 633, 662, LINES),
            box('bsatm', 671, 672, [0, -110, 365, 110]),
          ],
          frames: {
            555: [['fx.bisha', false, 'face2']],
            579: [['fx.endBisha']],
            584: [
              ['fire', 'bs1atm', { x: { start: 15, add: 1, max: 30 }, y: 0, hold: 120, hits: 2 }],
              ['fx.shine', 0x0098f8],
            ],
            608: [['fx.bisha', true, 'face2']],
            632: [['fx.endBisha']],
            633: [['fx.shine']],
            670: [['fx.shine'], ['fx.shake', 0, 8]],
            675: [['endAct']],
            711: [['idle']],
          },
        },
        {
          label: '上必杀',
          from: 719,
          parts: [
            box('sbsatm', 755, 808, GUST),
            box('sbs2atm', 820, 821, GUST),
            box('sbs1atm', 825, 826, GUST),
          ],
          frames: {
            721: [['fx.bisha', false, 'face1']],
            753: [['fx.endBisha']],
            754: [
              ['fx.shine', 0xffff00],
              ['fx.startShake', 0, 3],
            ],
            812: [['damping', 0.5, 0]],
            824: [['fx.shine'], ['fx.shake', 0, 7]],
            830: [['endAct']],
            840: [['idle']],
          },
        },
        {
          label: '超必杀',
          from: 869,
          parts: [
            box('cbs1atm', 970, 976, SWOOP),
            box('cbs1atm', 988, 994, SWOOP),
            box('cbs1atm', 1006, 1012, SWOOP),
            box('cbs2atm', 1024, 1030, SWOOP),
            box('cbs3atm', 1045, 1052, [-40, -60, 180, 270]),
            box('cbsatm', 1069, 1072, [-40, -60, 240, 270]),
          ],
          frames: {
            871: [['fx.bisha', true, 'face4']],
            914: [['movePercent', 0.2, 0], ['fx.endBisha']],
            961: [['fc.moveToTarget', 0, null, false]],
            967: [
              ['fc.moveToTarget', 100, 0, true],
              ['isApplyG', false],
              ['move', 5, 0],
            ],
            969: [['fx.slowDown', 0.5]],
            970: [
              ['move', 55, 0],
              ['damping', 1, 0],
            ],
            985: [
              ['fc.moveToTarget', 100, 0, true],
              ['isApplyG', false],
              ['move', 5, 0],
            ],
            987: [['fx.slowDown', 0.5]],
            988: [
              ['move', 55, 0],
              ['damping', 1, 0],
            ],
            1003: [
              ['fc.moveToTarget', 100, 0, true],
              ['isApplyG', false],
              ['move', 5, 0],
            ],
            1005: [['fx.slowDown', 0.5]],
            1006: [
              ['move', 55, 0],
              ['damping', 1, 0],
            ],
            1021: [
              ['fc.moveToTarget', 100, 0, true],
              ['isApplyG', false],
              ['move', 5, 0],
            ],
            1023: [['fx.slowDown', 0.5]],
            1024: [
              ['move', 55, 0],
              ['damping', 1, 0],
            ],
            1039: [
              ['isApplyG', false],
              ['fc.moveToTarget', 10, -50, true],
              ['move', -3, -3],
              ['damping', 0.05, 0.05],
              ['fx.slowDown', 1],
            ],
            1067: [['fx.shine'], ['fx.shake', 0, 5]],
            1069: [['fx.shine'], ['fx.shine', 0x049ff7]],
            1082: [['endAct']],
            1103: [['idle']],
          },
        },
        { label: '防御', from: 1104 },
        { label: '防御恢复', from: 1109 },
        { label: '被打', from: 1123 },
        { label: '击飞', from: 1135 },
        { label: '击飞_落', from: 1140 },
        { label: '击飞_弹', from: 1150 },
        { label: '击飞_倒', from: 1159 },
        {
          label: '击飞_起',
          from: 1168,
          frames: {
            1176: [['movePercent', 0.5, 0]],
            1181: [['idle']],
          },
        },
        {
          label: '起身',
          from: 1190,
          frames: {
            1201: [['idle']],
          },
        },
        {
          label: '开场',
          from: 1202,
          frames: {
            1258: [['idle']],
          },
        },
        {
          label: '胜利',
          from: 1329,
          frames: {
            1350: [['stop']],
          },
        },
        {
          label: '失败',
          from: 1354,
          frames: {
            1374: [['stop']],
          },
        },
        {
          label: '砍5',
          from: 1384,
          parts: [box('k5atm', 1387, 1399)],
          frames: {
            1385: [['addQi', 5]],
            1387: [['fx.shine', 0xf81020]],
            1391: [['fx.shine', 0xf81020]],
            1395: [['fx.shine', 0xf81020]],
            1399: [['fx.shine', 0xf81020]],
            1402: [['setSkill1'], ['setSkill2'], ['setZhao3'], ['setAttack', '砍6'], ['fx.shine', 0xf81020]],
            1406: [['endAct']],
            1413: [['idle']],
          },
        },
        {
          label: '砍6',
          from: 1414,
          parts: [box('k52atm', 1424, 1427)],
          frames: {
            1422: [['addQi', 5]],
            1425: [
              ['movePercent', 0.5, -2],
              ['dampingPercent', 0.02, 0.1],
            ],
            1433: [['endAct']],
            1436: [['fx.endShadow']],
            1442: [['idle']],
          },
        },
        {
          label: '空中必杀',
          from: 1453,
          parts: [
            box('kbsatm', 1466, 1502, [-40, -70, 190, 160]),
            box('kbs1atm', 1508, 1512, [-40, -70, 190, 160]),
          ],
          frames: {
            1455: [['fx.bisha', false, 'face3']],
            1465: [['fx.endBisha'], ['move', 0, -1], ['fx.shine', 0xff0000]],
            1508: [
              ['move', 60, 0],
              ['damping', 3, 0],
              ['isApplyG', false],
            ],
            1515: [['endAct']],
            1527: [['idle']],
          },
        },
        {
          label: '砍技22',
          from: 1543,
          parts: [box('kj22atm', 1547, 1548)],
          frames: {
            1545: [['addQi', 5]],
            1556: [['endAct']],
            1562: [['idle']],
          },
        },
      ],
      clips: {
        bs1: flight(),
      },
    },
  ],
};
