import { attack, type Box, box, check, type FighterTable, hit, shot } from '../fighter/script/FighterTable';

/** Reaches far back, as the embers have run past the target. */
const KILN: Box = [-245, -120, 350, 120];
const RAKE: Box = [0, -62, 95, 52];
/** Also hits a target that the fighter has run past. */
const RAKE_ROUND: Box = [-50, -62, 145, 52];

export const zivexjwwqt: FighterTable = {
  id: 'zivexjwwqt',
  faces: { face1: 'bsface1', face2: 'bsface2', face3: 'bsface3', face4: 'bsface4' },
  forms: [
    {
      tuning: { speed: 12, jumpPower: 16, heavy: 4, defenseType: 1 },
      hits: [
        hit('tk', 40, 2, 3, 1, 400),
        hit('tz', 10, 1, 0, 20, 400),
        hit('tz1', 10, 4, 2, 2, 400),
        hit('tz2', 20, 5, 8, 8, 400, 1),
        hit('k1', 30, 2, 3, 0, 300),
        hit('k2', 40, 2, 3, 0, 600),
        hit('k3', 40, 3, 7, 0, 500),
        hit('k4', 50, 3, 7, -7, 700),
        hit('k5', 10, 4, 0, 0, 500),
        hit('k52', 20, 5, 6, -7, 500, 1),
        hit('kj1', 40, 2, 4, 0, 500),
        hit('kj12', 100, 3, 9, 0, 0, 1),
        hit('kj2', 60, 3, -3, -6, 600),
        hit('kj21', 60, 3, 6, 8, 400, 1),
        hit('kj23', 20, 2, 3, 0, 300),
        hit('kj24', 40, 3, 5, 0, 400),
        hit('kj25', 40, 3, 4, -7, 500),
        hit('zh1', 20, 4, 0, 0, 500),
        hit('zh12', 20, 5, 10, 0, 500, 1),
        hit('zh2', 60, 11, 0, 0, 500, 0, true),
        hit('zh22', 60, 3, 9, 0, 500, 1),
        hit('zh3', 20, 1, 5, 4, 500),
        hit('zh32', 20, 4, 3, -1, 500),
        hit('zh33', 30, 5, 9, -6, 500, 1),
        hit('sh1', 10, 11, 0, 0, 1000, 0, true),
        hit('sh12', 60, 3, 5, 0, 1000),
        hit('sh2', 10, 11, 0, 0, 0, 0, true),
        hit('sh21', 120, 3, 11, 0, 0, 1),
        hit('bs1', 30, 2, 3, 0, 5000),
        hit('bs2', 40, 3, 5, 0, 500),
        hit('bs3', 10, 4, 2, 0, 500),
        hit('bs4', 20, 4, 1, 0, 500),
        hit('bs', 30, 5, 10, -9, 0, 1),
        hit('sbs1', 30, 2, 6, -3, 800),
        hit('sbs', 80, 7, 15, -12, 0, 1),
        hit('cbs1', 15, 1, 1, 0, 2000),
        hit('cbs2', 80, 7, 0, 0, 2000),
        hit('cbs3', 30, 4, 1, -1, 2000),
        hit('cbs', 100, 5, 25, -13, 0, 1, true),
        hit('kbs1', 20, 2, 0, 20, 500),
        hit('kbs2', 60, 3, 5, 0, 500),
        hit('kbs', 150, 6, 12, 0, 500, 1),
      ],
      length: 1720,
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
              ['dash', 3.3],
              ['setBisha'],
              ['setBishaUP'],
              ['setBishaSUPER'],
              ['fx.shadow', 255, 50, 0],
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
          parts: [box('tkatm', 88, 89)],
          frames: {
            84: [['setAirMove', true]],
            93: [['setSkillAIR', '跳招']],
            99: [['idle']],
          },
        },
        {
          label: '跳招',
          from: 103,
          frames: {
            104: [['move', 0, -1]],
            111: [['gotoAndPlay', '跳招2']],
          },
        },
        {
          label: '跳招2',
          from: 112,
          parts: [box('tzatm', 112, 126, [-40, -60, 100, 90])],
          frames: {
            112: [
              ['move', 0, 20],
              ['setTouchFloor', '跳招3', true],
            ],
            126: [['loop', '跳招2']],
          },
        },
        {
          label: '跳招3',
          pose: '招3',
          from: 131,
          parts: [box('tz1atm', 132, 146, [-60, -62, 130, 62]), box('tz2atm', 154, 155, [-80, -70, 170, 70])],
          frames: {
            153: [['fx.shine']],
            156: [['endAct']],
            177: [['idle']],
          },
        },
        {
          label: '砍1',
          from: 181,
          parts: [box('k1atm', 184, 185, RAKE)],
          frames: {
            183: [['movePercent', 0.25, 0]],
            187: [['setAttack', '砍2'], ['setSkill1'], ['setZhao1'], ['setBisha'], ['stopMove']],
            193: [['idle']],
          },
        },
        {
          label: '砍2',
          from: 198,
          parts: [box('k2atm', 202, 203, [5, -60, 95, 40])],
          frames: {
            201: [['movePercent', 0.5, 0]],
            207: [['setAttack', '砍3'], ['setZhao1'], ['setBisha'], ['setSkill1']],
            208: [['stopMove']],
            216: [['idle']],
          },
        },
        {
          label: '砍3',
          from: 218,
          parts: [box('k3atm', 223, 224, RAKE)],
          frames: {
            222: [
              ['movePercent', 1, 0],
              ['dampingPercent', 0.1, 0],
            ],
            231: [['setBisha'], ['setSkill1'], ['setZhao1'], ['setAttack', '砍4']],
            238: [['endAct']],
            245: [['idle']],
          },
        },
        {
          label: '砍4',
          from: 247,
          parts: [box('k4atm', 251, 252, [0, -62, 112, 52])],
          frames: {
            249: [['movePercent', 0.75, 0]],
            257: [['setBishaUP'], ['setZhao3'], ['setDash'], ['setAttack', '砍5'], ['stopMove']],
            265: [['endAct']],
            270: [['idle']],
          },
        },
        {
          label: '砍5',
          from: 274,
          parts: [box('k5atm', 278, 279, [0, -120, 132, 110]), box('k52atm', 289, 290, [5, -60, 122, 40])],
          frames: {
            276: [['movePercent', 0.25, 0]],
            280: [['stopMove'], ['fx.shine', 0xffff00]],
            300: [['endAct']],
            311: [['idle']],
          },
        },
        {
          label: '砍技1',
          from: 317,
          parts: [attack('fenshen', 322, 'fenshen')],
          frames: {
            318: [['addQi', 10]],
            322: [['spawn', 'fenshen']],
            324: [['justHitToPlay', 'kj1', '砍技12', false]],
            339: [['endAct']],
            347: [['idle']],
          },
        },
        {
          label: '砍技12',
          from: 351,
          parts: [check('k10atm', 351, 360, [-80, -62, 160, 62])],
          frames: {
            351: [['setHitTarget', 'k10atm', '砍技13'], ['movePercent', 2.5, 0], ['fx.dash']],
            361: [['gotoAndPlay', '砍技13']],
          },
        },
        {
          label: '砍技13',
          from: 362,
          parts: [box('kj12atm', 366, 367, RAKE)],
          frames: {
            362: [['stopMove']],
            381: [['idle']],
          },
        },
        { label: '砍技2——new', from: 389 },
        {
          label: '砍技2',
          from: 447,
          parts: [box('kj2atm', 452, 453, RAKE)],
          frames: {
            448: [['addQi', 10]],
            451: [['movePercent', 0.25, 0]],
            455: [['stopMove']],
            458: [['setSkill2', '砍技21'], ['setBishaUP'], ['setZhao3'], ['setDash']],
            462: [['endAct']],
            471: [['idle']],
          },
        },
        {
          label: '砍技21',
          from: 476,
          parts: [box('kj21atm', 480, 481, [5, -110, 70, 100])],
          frames: {
            477: [['addQi', 10]],
            496: [['endAct']],
            503: [['idle']],
          },
        },
        {
          label: '招1',
          from: 509,
          parts: [check('zh10atm', 517, 519, [-80, -62, 160, 62])],
          frames: {
            510: [['addQi', 5]],
            517: [
              ['move', 50, 0],
              ['fx.shine', 0x099ded],
              ['setHitTarget', 'zh10atm', '招12'],
            ],
            520: [['gotoAndPlay', '招12']],
          },
        },
        {
          label: '招12',
          from: 521,
          parts: [
            box('zh1atm', 524, 525, RAKE_ROUND),
            box('zh1atm', 528, 529, RAKE_ROUND),
            box('zh1atm', 532, 533, RAKE_ROUND),
            box('zh12atm', 537, 538, RAKE_ROUND),
          ],
          frames: {
            522: [['damping', 50, 0]],
            541: [['fx.shine']],
            548: [['endAct']],
            560: [['idle']],
          },
        },
        {
          label: '招2',
          from: 565,
          parts: [box('zh2atm', 568, 569, RAKE)],
          frames: {
            566: [['addQi', 10]],
            575: [['justHitToPlay', 'zh2', '招22', false]],
            580: [['endAct']],
            589: [['idle']],
          },
        },
        {
          label: '招22',
          from: 593,
          parts: [box('zh22atm', 597, 598, RAKE)],
          frames: {
            594: [['addQi', 10]],
            596: [['fx.shine', 0xffff00]],
            610: [['endAct']],
            619: [['idle']],
          },
        },
        {
          label: '招3',
          from: 625,
          parts: [box('zh3atm', 639, 640, [-20, -62, 110, 102])],
          frames: {
            626: [['addQi', 5]],
            638: [['fx.shine'], ['fc.moveToTarget', 45, -40, true]],
            639: [['isApplyG', true]],
            642: [['gotoAndPlay', '招32']],
          },
        },
        {
          label: '招32',
          from: 643,
          parts: [box('zh32atm', 644, 647, [-60, -62, 130, 100])],
          frames: {
            644: [
              ['setTouchFloor', '招34', true],
              ['isApplyG', true],
              ['movePercent', -0.5, -0.5],
              ['fx.shadow', 255, 50, 0],
            ],
            646: [['movePercent', 2, 1.5]],
            647: [['gotoAndPlay', '招33']],
          },
        },
        {
          label: '招33',
          from: 648,
          parts: [box('zh32atm', 651, 652), box('zh33atm', 653, 654)],
          frames: {
            654: [['loop', '招33']],
          },
        },
        {
          label: '招34',
          from: 656,
          parts: [
            box('zh32atm', 657, 658, [-60, -62, 130, 62]),
            box('zh33atm', 665, 666, [-70, -62, 150, 62]),
          ],
          frames: {
            656: [['fx.endShadow']],
            664: [['fx.shake', 0, 3]],
            673: [['endAct']],
            685: [['idle']],
          },
        },
        {
          label: '摔1',
          from: 688,
          parts: [
            box('sh1atm', 689, 690),
            box('sh12atm', 693, 694),
            box('sh12atm', 698, 699, RAKE),
            box('sh12atm', 703, 704, RAKE),
          ],
          frames: {
            689: [['addQi', 10]],
            708: [['idle']],
          },
        },
        {
          label: '摔2',
          from: 718,
          parts: [box('sh2atm', 719, 720), box('sh21atm', 722, 723)],
          frames: {
            719: [['addQi', 20]],
            772: [['idle']],
          },
        },
        {
          label: '必杀',
          from: 780,
          parts: [attack('fenshen', 809, 'fenshen_2'), attack('fenshen2', 819, 'fenshen2')],
          frames: {
            782: [['fx.bisha', false, 'face1']],
            807: [['fx.endBisha']],
            809: [['spawn', 'fenshen']],
            819: [['spawn', 'fenshen2']],
            836: [['idle']],
          },
        },
        {
          label: '必杀2',
          from: 842,
          parts: [box('bsatm', 870, 871)],
          frames: {
            843: [['fx.bisha', false, 'face1']],
            861: [['fx.endBisha'], ['fx.shine']],
            867: [['fc.moveToTarget', 100, 0, true]],
            868: [['fx.slowDown', 0.5]],
            900: [['fx.shine']],
            906: [['endAct']],
            930: [['idle']],
          },
        },
        {
          label: '上必杀',
          from: 935,
          parts: [
            box('sbs1atm', 980, 981),
            box('sbs1atm', 986, 987),
            box('sbs1atm', 992, 993),
            box('sbs1atm', 1001, 1002, [-40, -60, 170, 190]),
            shot('sbsatm', 1017, 'sbs', 0, 0),
          ],
          frames: {
            937: [['fx.bisha', false, 'face1']],
            979: [['fx.endBisha']],
            982: [
              ['move', 5, -8],
              ['damping', 0, 0.1],
            ],
            1017: [
              [
                'fire',
                'sbsatm',
                { x: { start: 5, add: 2, max: 25 }, y: { start: 5, add: 2, max: 25 }, hold: 150, hits: 2 },
              ],
              ['move', -10, -10],
              ['dampingPercent', 0.05, 0.1],
              ['isApplyG', false],
              ['fx.shine'],
            ],
            1019: [['isApplyG', false]],
            1051: [['idle']],
          },
        },
        {
          label: '超必杀',
          from: 1069,
          parts: [attack('shoulijian', 1174, 'shoulijian')],
          frames: {
            1071: [['fx.bisha', true, 'face2']],
            1173: [['fx.endBisha']],
            1174: [['spawn', 'shoulijian']],
            1342: [['idle']],
          },
        },
        { label: '防御', from: 1366 },
        { label: '防御恢复', from: 1372 },
        { label: '被打', from: 1384 },
        { label: '击飞', from: 1397 },
        { label: '击飞_落', from: 1402 },
        { label: '击飞_弹', from: 1412 },
        { label: '击飞_倒', from: 1421 },
        {
          label: '击飞_起',
          from: 1430,
          frames: {
            1432: [['movePercent', 0.5, 0]],
            1437: [['idle']],
          },
        },
        {
          label: '起身',
          from: 1446,
          frames: {
            1457: [['idle']],
          },
        },
        {
          label: '开场',
          from: 1469,
          frames: {
            1530: [['idle']],
          },
        },
        {
          label: '胜利',
          from: 1549,
          frames: {
            1571: [['stop']],
          },
        },
        {
          label: '失败',
          from: 1579,
          frames: {
            1599: [['stop']],
          },
        },
        {
          label: '空中必杀',
          from: 1609,
          frames: {
            1609: [['isApplyG', false]],
            1611: [['fx.bisha', false, 'face1']],
            1636: [['fx.endBisha'], ['gotoAndPlay', '空中必杀2']],
          },
        },
        {
          label: '空中必杀2',
          from: 1637,
          parts: [box('kbs1atm', 1637, 1657)],
          frames: {
            1637: [
              ['move', 0, 30],
              ['setTouchFloor', '空中必杀3', true],
            ],
            1658: [['loop', '空中必杀2']],
          },
        },
        {
          label: '空中必杀3',
          pose: '必杀',
          from: 1662,
          parts: [box('kbs2atm', 1664, 1665), box('kbsatm', 1673, 1674, [-30, -110, 195, 220])],
          frames: {
            1663: [['fx.shine'], ['fx.shake', 0, 5]],
            1690: [['endAct']],
            1713: [['idle']],
          },
        },
      ],
      clips: {
        fenshen: {
          length: 50,
          moves: [{ label: 'hit', from: 22 }],
          frames: {
            1: [
              ['move', 20, 0],
              ['setHitTarget', 'kj10atm', 'hit'],
            ],
            21: [['removeSelf']],
            22: [['damping', 5, 0]],
            24: [['owner.gotoAndPlay', '砍技12']],
            44: [['endAct']],
          },
          parts: [box('kj1atm', 24, 25, [-35, -71, 82, 71]), check('kj10atm', 1, 21, [-35, -71, 82, 71])],
          look: 'clone',
        },
        fenshen_2: {
          length: 45,
          moves: [{ label: 'hit', from: 15 }],
          frames: {
            1: [
              ['move', 15, 0],
              ['setHitTarget', 'bs0atm', 'hit'],
            ],
            15: [['damping', 5, 0]],
            33: [['endAct']],
          },
          parts: [
            box('bs1atm', 16, 17, [-60, -120, 260, 120]),
            box('bs1atm', 20, 21, [-60, -120, 260, 120]),
            box('bs1atm', 24, 25, [-60, -120, 260, 120]),
            box('bs2atm', 30, 31, [-60, -120, 260, 120]),
            check('bs0atm', 1, 12),
          ],
        },
        fenshen2: {
          length: 40,
          moves: [{ label: 'hit', from: 17 }],
          frames: {
            1: [
              ['move', 15, 0],
              ['setHitTarget', 'bs0atm', 'hit'],
            ],
            17: [['damping', 5, 0]],
            34: [['owner.gotoAndPlay', '必杀2']],
          },
          parts: [
            box('bs3atm', 18, 19, [-60, -120, 260, 120]),
            box('bs3atm', 22, 23, [-60, -120, 260, 120]),
            box('bs3atm', 26, 27, [-60, -120, 260, 120]),
            box('bs4atm', 31, 32, [-60, -120, 260, 120]),
            check('bs0atm', 1, 16),
          ],
        },
        sbs: {
          length: 14,
          parts: [box('main', 0, 13, [-60, -60, 120, 120])],
          moves: [
            { label: 'loop', from: 5 },
            { label: 'hit', from: 6 },
          ],
        },
        shoulijian: {
          length: 161,
          moves: [{ label: 'hit', from: 26 }],
          frames: {
            1: [
              ['move', 37, 0],
              ['setHitTarget', 'cbs10atm', 'hit'],
            ],
            26: [['damping', 5, 0]],
            89: [['fx.shine']],
            150: [['fx.shine'], ['fx.shake', 0, 5]],
            155: [['fx.endShake']],
          },
          parts: [
            box('cbs1atm', 27, 43, KILN),
            box('cbs2atm', 61, 62, KILN),
            box('cbs3atm', 93, 105, KILN),
            box('cbsatm', 151, 152, KILN),
            check('cbs10atm', 1, 25),
          ],
        },
      },
    },
  ],
  gaps: ['kj23', 'kj24', 'kj25'],
};
