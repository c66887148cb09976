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

/** Also hits a target that the fighter has run past. */
const WHIRL: Box = [-50, -62, 125, 52];

export const betux: FighterTable = {
  id: 'betux',
  faces: { face1: 'bsface1', face2: 'bsface2', face3: 'bsface3', face4: 'bsface4' },
  forms: [
    {
      tuning: { speed: 14, jumpPower: 16, heavy: 4, defenseType: 1 },
      hits: [
        hit('tk', 30, 2, 0, 0, 400),
        hit('tk2', 30, 2, 3, 0, 400),
        hit('tz', 30, 2, 0, 0, 400),
        hit('k1', 20, 2, 0, 0, 300),
        hit('k2', 30, 2, 0, 0, 300),
        hit('k3', 40, 2, 5, 0, 500),
        hit('k4', 50, 3, 5, -7, 500),
        hit('kj1', 30, 6, 0, 0, 200, 1, true),
        hit('kj12atm', 30, 1, 0, 0, 500),
        hit('kj13atm', 30, 1, 6, 0, 500),
        hit('kj13', 30, 3, 0, 0, 500, 0, true),
        hit('kj14', 30, 3, 0, 0, 300),
        hit('kj15', 30, 3, 0, 0, 300, 1),
        hit('kj2', 10, 2, 3, 0, 300),
        hit('kj22', 20, 2, 5, 0, 400),
        hit('kj23', 20, 2, 3, 0, 300),
        hit('kj24', 40, 3, 5, 0, 400),
        hit('kj25', 40, 3, 4, -7, 500),
        hit('zh1', 20, 1, 3, 0, 300),
        hit('zhao1', 20, 1, 4, 0, 300),
        hit('zh2', 20, 1, 5, 0, 300),
        hit('zh3', 30, 1, 10, -7, 500),
        hit('zh32', 60, 3, 8, 0, 0, 1),
        hit('zhao3', 40, 2, 0, 0, 300),
        hit('shuai1', 20, 11, 0, 0, 1000),
        hit('shuai12', 20, 3, 4, 0, 1000),
        hit('shuai2', 20, 1, 0, 0, 1000),
        hit('shuai22', 20, 1, 5, 0, 1000),
        hit('shuai3', 20, 11, 0, 0, 1000),
        hit('sh1', 0, 11, 0, 0, 1000, 0, true),
        hit('sh12', 50, 3, 5, 0, 1000),
        hit('sh2', 0, 11, 0, 0, 1000, 0, true),
        hit('sh21', 20, 4, 0, 0, 1000),
        hit('sh22', 20, 4, -10, 0, 1000, 1),
        hit('bs1', 10, 4, 10, 0, 1000),
        hit('bs3', 30, 4, 0, 0, 800),
        hit('bs', 100, 5, 0, 0, 0, 1, true),
        hit('bisha', 200, 5, 0, -13, 0, 1),
        hit('bisha2', 300, 5, 0, 0, 0, 1),
        hit('bisha3', 400, 5, 0, 0, 0, 1),
        hit('bisha4', 400, 5, 0, 0, 0, 1),
        { ...hit('sbs', 30, 2, 0, 2, 800), checkDirect: false },
        { ...hit('sbs2', 30, 1, 10, 0, 0, 1), checkDirect: false },
        hit('cbs1', 15, 1, 0, 0, 1000),
        hit('cbs2', 20, 1, 0, -10, 2000),
        hit('cbs3', 30, 4, 0, 10, 1000, 0, true),
        hit('cbs', 200, 5, 20, 0, 0, 1),
      ],
      length: 1448,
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
              ['dash', 2.5],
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
          parts: [box('tkatm', 86, 87), box('tk2atm', 88, 89)],
          frames: {
            84: [['setAirMove', true]],
            91: [['setSkillAIR', '跳招']],
            95: [['idle']],
          },
        },
        {
          label: '跳招',
          from: 99,
          frames: {
            100: [['isApplyG', false]],
            101: [['isApplyG', false]],
            105: [['gotoAndPlay', '跳招2']],
          },
        },
        {
          label: '跳招2',
          from: 106,
          parts: [box('tzatm', 108, 109, [-10, -50, 95, 150])],
          frames: {
            113: [['gotoAndPlay', '跳招3']],
          },
        },
        {
          label: '跳招3',
          from: 114,
          frames: {
            120: [['idle']],
          },
        },
        {
          label: '砍1',
          from: 125,
          parts: [box('k1atm', 134, 135, [5, -58, 75, 40])],
          frames: {
            127: [['fx.endShadow']],
            137: [['stopMove']],
            140: [['setAttack', '砍2'], ['setZhao1'], ['setBisha']],
            144: [['idle']],
          },
        },
        {
          label: '砍2',
          from: 156,
          parts: [box('k2atm', 158, 159, [5, -58, 75, 40])],
          frames: {
            158: [['stopMove']],
            160: [['setAttack', '砍3'], ['setZhao1'], ['setBisha'], ['setSkill2']],
            164: [['idle']],
          },
        },
        {
          label: '砍3',
          from: 182,
          parts: [box('k3atm', 183, 184, [5, -58, 75, 40])],
          frames: {
            184: [['setBishaSUPER'], ['setSkill1'], ['setZhao2'], ['setAttack', '砍4']],
            187: [['idle']],
          },
        },
        {
          label: '砍4',
          from: 189,
          parts: [attack('fensheng', 207, 'fensheng')],
          frames: {
            191: [['endAct']],
            207: [
              [
                'addAttacker',
                'fensheng',
                {
                  x: { moveToTarget: true, offset: 0 },
                  y: { moveToTarget: false, offset: 0 },
                  applyG: false,
                },
              ],
              ['stopMove'],
            ],
            210: [['setBishaUP'], ['setZhao3'], ['setDash']],
            218: [['endAct']],
            224: [['idle']],
          },
        },
        {
          label: '砍技1',
          from: 225,
          parts: [check('砍技22', 225, 242, [-80, -62, 160, 62])],
          frames: {
            225: [
              ['setHitTarget', '砍技22', '砍技32'],
              ['move', 30, 0],
              ['fx.shadow', 255, 0, 0],
              ['fx.dash'],
            ],
            228: [['addQi', 10]],
            243: [['gotoAndPlay', '砍技32']],
          },
        },
        {
          label: '砍技32',
          from: 244,
          parts: [
            box('kj12atm', 248, 249, WHIRL),
            box('kj13', 253, 254, WHIRL),
            box('kj13atm', 258, 259, WHIRL),
            box('kj14atm', 263, 264, WHIRL),
            box('kj1atm', 268, 269, WHIRL),
            box('kj15atm', 273, 274, WHIRL),
          ],
          frames: {
            244: [['dampingPercent', 1, 0]],
            277: [['idle']],
          },
        },
        {
          label: '招1',
          from: 292,
          parts: [shot('zh1atm', 293, 'zh1'), attack('fenshen', 314, 'fenshen')],
          frames: {
            293: [['fire', 'zh1atm', { x: { start: 15, hit: 3 }, y: 0, hold: 1, hits: 3 }]],
            306: [['dampingPercent', 0.1, 0]],
            314: [['addAttacker', 'fenshen']],
            315: [['idle']],
          },
        },
        {
          label: '砍技2',
          from: 318,
          parts: [attack('fenshen2', 319, 'fenshen2')],
          frames: {
            319: [['addAttacker', 'fenshen2']],
            330: [['setSkill1', 'kanji24']],
            341: [['idle']],
          },
        },
        {
          label: '招2',
          from: 354,
          parts: [box('zh2atm', 358, 359)],
          frames: {
            355: [['addQi', 10]],
            362: [['dampingPercent', 0.05, 0]],
            370: [['idle']],
          },
        },
        {
          label: '招3',
          from: 391,
          parts: [attack('fensheng', 392, 'fensheng_2')],
          frames: {
            392: [
              [
                'addAttacker',
                'fensheng',
                {
                  x: { moveToTarget: true, offset: 5 },
                  y: { moveToTarget: false, offset: 0 },
                  applyG: false,
                },
              ],
            ],
            408: [['addQi', 5]],
            409: [['idle']],
          },
        },
        {
          label: '摔1',
          from: 414,
          parts: [box('sh1atm', 415, 416), box('shuai1atm', 418, 419), box('shuai12atm', 422, 423)],
          frames: {
            428: [['endAct']],
            434: [['idle']],
          },
        },
        {
          label: '摔2',
          from: 438,
          parts: [
            box('sh2atm', 439, 440),
            box('sh21atm', 442, 443),
            box('shuai2atm', 448, 449),
            box('shuai22atm', 456, 457),
            box('shuai3atm', 464, 465, [0, -60, 90, 50]),
          ],
          frames: {
            439: [['addQi', 10]],
            472: [['idle']],
          },
        },
        {
          label: '必杀',
          from: 498,
          parts: [attack('fensheng', 533, 'fensheng_3')],
          frames: {
            499: [['addQi', 5]],
            515: [['fx.bisha', false, 'face2']],
            532: [['fx.endBisha']],
            533: [
              [
                'addAttacker',
                'fensheng',
                {
                  x: { moveToTarget: true, offset: -55 },
                  y: { moveToTarget: false, offset: 0 },
                  applyG: false,
                },
              ],
            ],
            544: [['addQi', 10]],
            549: [['idle']],
          },
        },
        {
          label: '上必杀',
          from: 553,
          parts: [attack('fensheng', 571, 'fensheng_4')],
          frames: {
            555: [['fx.bisha', false, 'face1']],
            570: [['fx.endBisha']],
            571: [
              [
                'addAttacker',
                'fensheng',
                {
                  x: { moveToTarget: true, offset: -90 },
                  y: { moveToTarget: false, offset: 0 },
                  applyG: false,
                },
              ],
            ],
            577: [['fx.endBisha']],
            583: [['addQi', 10]],
            586: [['idle']],
          },
        },
        {
          label: '超必杀',
          from: 601,
          parts: [box('bisha3atm', 623, 624, [-40, -130, 240, 130])],
          frames: {
            603: [['fx.bisha', false, 'face3']],
            620: [['fx.endBisha']],
            649: [['idle']],
          },
        },
        { label: '防御', from: 656 },
        { label: '防御恢复', from: 662 },
        { label: '被打', from: 676 },
        { label: '击飞', from: 689 },
        { label: '击飞_落', from: 694 },
        { label: '击飞_弹', from: 704 },
        { label: '击飞_倒', from: 713 },
        {
          label: '击飞_起',
          from: 722,
          frames: {
            730: [['idle']],
          },
        },
        {
          label: '开场',
          from: 761,
          frames: {
            821: [['idle']],
          },
        },
        {
          label: '胜利',
          from: 846,
          frames: {
            867: [['stop']],
          },
        },
        {
          label: '失败',
          from: 878,
          frames: {
            898: [['stop']],
          },
        },
        {
          label: '万解',
          from: 1438,
          frames: {
            1439: [['fc.doWanKai']],
          },
        },
      ],
      clips: {
        fensheng: { length: 24, look: 'clone', parts: [box('k4atm', 5, 6, [-45, -78, 90, 78])] },
        zh1: flight(),
        fenshen: { length: 24, look: 'clone', parts: [box('zhao1atm', 8, 9, [15, -78, 60, 78])] },
        fenshen2: {
          length: 24,
          look: 'clone',
          parts: [
            box('kj2atm', 10, 11, [15, -78, 60, 78]),
            box('kj22atm', 13, 14, [15, -78, 90, 78]),
            box('kj23atm', 16, 17, [15, -78, 115, 78]),
            box('kj24atm', 19, 20, [15, -78, 125, 78]),
            box('kj25atm', 22, 23, [15, -78, 135, 78]),
          ],
        },
        fensheng_2: {
          length: 24,
          look: 'clone',
          parts: [
            box('zh3atm', 12, 13, [-20, -78, 40, 78]),
            box('zhao3atm', 17, 18, [-45, -78, 90, 78]),
            box('zh32atm', 22, 23, [-45, -78, 90, 78]),
          ],
        },
        fensheng_3: {
          length: 24,
          parts: [box('bishaatm', 5, 6, [-45, -100, 145, 100]), box('bsatm', 14, 17, [-45, -160, 190, 160])],
        },
        fensheng_4: {
          length: 24,
          parts: [
            box('bisha2atm', 8, 9, [-45, -100, 180, 100]),
            box('sbs2atm', 15, 18, [-45, -130, 220, 130]),
          ],
        },
      },
    },
  ],
  gaps: ['kanji24', 'bisha4', 'bs1', 'bs3', 'cbs', 'cbs1', 'cbs2', 'cbs3', 'sbs', 'sh12', 'sh22'],
};
