import { box, type FighterTable, hit, shot } from '../fighter/script/FighterTable';

export const dervo: FighterTable = {
  id: 'dervo',
  faces: { face1: 'bsface1', face2: 'bsface2', face3: 'bsface3', face4: 'bsface4' },
  forms: [
    {
      tuning: { speed: 12, jumpPower: 17, heavy: 3, defenseType: 1 },
      voices: { hurt: 'snd_hurt1', fly: 'snd_hurt1', die: 'snd_hurt1' },
      hits: [
        hit('tk', 30, 1, 3, 8, 400),
        hit('tz', 80, 1, 10, 10, 400, 1),
        hit('k1', 20, 1, 2, 0, 300),
        hit('k2', 30, 1, 3, 0, 600),
        hit('k3', 40, 1, 5, 0, 600),
        hit('k4', 50, 3, 5, -7, 500),
        hit('kj1', 35, 6, 5, -8, 500),
        hit('kj12', 35, 6, 5, -8, 500),
        hit('kj13', 35, 6, 8, -12, 700),
        hit('kj14', 35, 3, 5, 25, 0, 1),
        hit('zh1', 20, 1, 3, 0, 200),
        hit('zh2', 50, 8, 5, 0, 1000),
        hit('zh21', 50, 8, 15, 0, 1000, 1, true),
        hit('zh3', 10, 11, 0, 0, 500, 0, true),
        hit('zh31', 10, 8, 0, 0, 500, 0, true),
        hit('sh1', 0, 11, 0, 0, 1000, 0, true),
        hit('sh12', 50, 8, 5, 0, 1000),
        hit('sh2', 0, 11, 0, 0, 1000, 0, true),
        hit('sh21', 20, 4, 0, 0, 1000),
        hit('sh22', 20, 8, 0, 0, 1000, 1),
        hit('bs1', 10, 4, 10, 0, 1000),
        hit('bs3', 30, 4, 0, 0, 800),
        hit('bs', 100, 5, 10, 0, 0, 1, true),
        { ...hit('sbs', 30, 2, 0, 2, 800), checkDirect: false },
        { ...hit('sbs2', 30, 1, 10, 0, 0, 1), checkDirect: false },
        { ...hit('kzbs', 300, 8, 0, 10, 0, 1), checkDirect: false },
        hit('cbs1', 15, 8, 0, 0, 10000),
        hit('cbs2', 20, 1, 0, 0, 2000),
        hit('cbs3', 30, 4, 0, 0, 1000, 0, true),
        hit('cbs', 200, 8, 0, 5, 0, 1),
      ],
      length: 827,
      moves: [
        {
          label: '站立',
          from: 0,
          repeat: true,
          frames: {
            0: [
              ['fx.shadow', 0, 0, 255],
              ['fx.shadow', 0, 0, 255],
            ],
          },
        },
        {
          label: '走',
          from: 9,
          frames: {
            9: [['fx.shadow', 0, 0, 255]],
            13: [['fx.walk']],
            21: [['fx.walk']],
            23: [['loop', '走']],
          },
        },
        {
          label: '瞬步',
          from: 33,
          frames: {
            33: [
              ['dash', 8],
              ['setBisha'],
              ['setBishaUP'],
              ['setBishaSUPER'],
              ['fx.shadow', 0, 0, 255],
              ['fx.dash'],
            ],
            36: [['dashStop']],
            41: [['idle']],
          },
        },
        {
          label: '起跳',
          from: 46,
          frames: {
            46: [['fx.shadow', 0, 0, 255]],
          },
        },
        {
          label: '跳',
          from: 51,
          frames: {
            51: [['fx.shadow', 0, 0, 255]],
          },
        },
        {
          label: '跳中',
          from: 56,
          frames: {
            56: [['fx.shadow', 0, 0, 255]],
          },
        },
        {
          label: '落',
          from: 61,
          frames: {
            61: [['fx.shadow', 0, 0, 255]],
          },
        },
        {
          label: '落地',
          from: 66,
          frames: {
            66: [['fx.shadow', 0, 0, 255]],
            71: [['idle']],
          },
        },
        {
          label: '跳砍',
          from: 77,
          parts: [box('tkatm', 79, 82)],
          frames: {
            77: [['setAirMove', true], ['fx.dash'], ['fx.walk']],
            84: [['setSkillAIR', '跳招']],
            87: [['idle']],
          },
        },
        {
          label: '跳招',
          from: 88,
          parts: [shot('zh1atm', 90, 'iceBolt', 20, -36, 92)],
          frames: {
            88: [['fx.shadow', 0, 0, 255]],
            89: [
              ['addQi', 5],
              ['setTouchFloor', '跳招3', true],
              ['isApplyG', true],
              ['fx.shadow', 0, 0, 255],
            ],
            90: [
              ['fire', 'zh1atm', { x: { start: 30, hit: 3 }, y: { start: 30, hit: 3 }, hold: 2, hits: 3 }],
            ],
            92: [['idle']],
          },
        },
        {
          label: '砍1',
          from: 93,
          parts: [box('k1atm', 93, 94, [5, -58, 65, 40])],
          frames: {
            93: [
              ['fx.shadow', 0, 0, 255],
              ['movePercent', 0.25, 0],
            ],
            95: [['stopMove']],
            98: [['setAttack', '砍2'], ['setZhao1'], ['setBisha'], ['setZhao2']],
            104: [['idle']],
          },
        },
        {
          label: '砍2',
          from: 105,
          parts: [box('k1atm', 107, 108, [5, -58, 65, 40])],
          frames: {
            105: [['fx.shadow', 0, 0, 255]],
            108: [['movePercent', 0.5, 0]],
            114: [['setAttack', '砍3'], ['setZhao1'], ['setBisha'], ['setSkill2']],
            115: [['stopMove']],
            123: [['idle']],
          },
        },
        {
          label: '砍3',
          from: 124,
          parts: [box('k3atm', 126, 129)],
          frames: {
            124: [['fx.shadow', 0, 0, 255]],
            128: [
              ['movePercent', 1.3, 0],
              ['dampingPercent', 0.1, 0],
            ],
            137: [['setBishaSUPER'], ['setSkill1'], ['setZhao2'], ['setAttack', '砍4']],
            144: [['endAct']],
            151: [['idle']],
          },
        },
        {
          label: '砍4',
          from: 152,
          parts: [box('k4atm', 156, 157)],
          frames: {
            152: [['fx.shadow', 0, 0, 255]],
            154: [['movePercent', 1, 0]],
            160: [['setBishaUP'], ['setZhao2'], ['setDash'], ['setSkill1'], ['stopMove']],
            170: [['endAct']],
            175: [['idle']],
          },
        },
        {
          label: '砍技1',
          from: 176,
          parts: [box('kj1atm', 188, 189)],
          frames: {
            176: [
              ['addQi', 10],
              ['isApplyG', false],
              ['fx.shadow', 0, 0, 255],
            ],
            185: [
              ['fc.moveToTarget', 10, 0, true],
              ['fx.slowDown', 1],
            ],
            188: [['movePercent', 1.5, -1.5]],
            189: [['fx.shadow', 0, 0, 255]],
            192: [['setAttack', '砍技12']],
            193: [['stopMove'], ['setBishaAIR']],
            194: [['idle']],
          },
        },
        {
          label: '砍技12',
          from: 195,
          parts: [box('kj12atm', 199, 200)],
          frames: {
            195: [
              ['isApplyG', false],
              ['fx.shadow', 0, 0, 255],
            ],
            196: [
              ['fc.moveToTarget', 10, 0, true],
              ['fx.slowDown', 1],
            ],
            198: [['movePercent', 1.5, -1.5]],
            203: [['setAttack', '砍技13']],
            204: [['stopMove'], ['setBishaAIR']],
            205: [['idle']],
          },
        },
        {
          label: '砍技13',
          from: 206,
          noBody: [[206, 218]],
          parts: [box('kj13atm', 208, 213)],
          frames: {
            206: [
              ['isApplyG', false],
              ['fx.shadow', 0, 0, 255],
            ],
            207: [
              ['fc.moveToTarget', -10, 0, true],
              ['fx.slowDown', 1],
            ],
            208: [['movePercent', 1.5, -1.5]],
            211: [['dampingPercent', 0.2, 0]],
            216: [['setAttack', '砍技14']],
            217: [['stopMove'], ['setBishaAIR']],
            218: [['idle']],
          },
        },
        {
          label: '砍技14',
          from: 219,
          parts: [box('kj14atm', 221, 222)],
          frames: {
            219: [
              ['isApplyG', false],
              ['fx.shadow', 0, 0, 255],
            ],
            220: [['fc.moveToTarget', 10, 0, true]],
            222: [['endAct']],
            236: [['idle']],
          },
        },
        {
          label: '砍技2',
          from: 237,
          frames: {
            237: [
              ['addQi', 2],
              ['fx.shadow', 0, 0, 255],
            ],
            238: [['setSkill2']],
            239: [['idle']],
          },
        },
        {
          label: '招1',
          from: 242,
          parts: [shot('zh1atm', 244, 'iceBolt', 20, -36, 246)],
          frames: {
            242: [
              ['addQi', 5],
              ['dampingPercent', 0.05, 0],
              ['fx.shadow', 0, 0, 255],
            ],
            244: [['fire', 'zh1atm', { x: { start: 30, hit: 3 }, y: 0, hold: 2, hits: 1 }]],
            247: [['setZhao2'], ['setBisha']],
            254: [['endAct']],
            255: [['idle']],
          },
        },
        {
          label: '招2',
          from: 256,
          noBody: [[256, 266]],
          parts: [box('zh21atm', 256, 263, [5, -62, 35, 52]), shot('zh2atm', 264, 'iceBlock', 46, -24, 266)],
          frames: {
            256: [
              ['addQi', 10],
              ['fx.shadow', 0, 0, 255],
            ],
            264: [['fire', 'zh2atm', { x: { start: 0, hit: 0 }, y: 0, hold: 10, hits: 1, hp: 500 }]],
            282: [['endAct']],
            283: [['idle']],
          },
        },
        {
          label: '招3',
          from: 284,
          parts: [
            shot('zh31atm', 286, 'iceTrap', 20, -36, 288),
            shot('zh3atm', 286, 'iceTrap', 20, -36, 288),
          ],
          frames: {
            284: [
              ['addQi', 5],
              ['fx.shadow', 0, 0, 255],
            ],
            286: [
              ['fire', 'zh3atm', { x: { start: 5, hit: 1 }, y: 0, hold: 7, hits: 1 }],
              ['fire', 'zh31atm', { x: { start: 5, hit: 1 }, y: 0, hold: 7, hits: 1 }],
            ],
            305: [['idle']],
          },
        },
        {
          label: '摔1',
          from: 306,
          parts: [box('sh1atm', 306, 307), box('sh12atm', 311, 312)],
          frames: {
            306: [
              ['addQi', 10],
              ['fx.shadow', 0, 0, 255],
            ],
            316: [['idle']],
          },
        },
        {
          label: '摔2',
          from: 317,
          parts: [box('sh2atm', 317, 318), box('sh21atm', 332, 351), box('sh22atm', 353, 354)],
          frames: {
            317: [
              ['addQi', 20],
              ['fx.shadow', 0, 0, 255],
            ],
            371: [['idle']],
          },
        },
        {
          label: '必杀',
          from: 372,
          noBody: [[372, 376]],
          frames: {
            372: [
              ['fx.shadow', 0, 0, 255],
              ['fx.bisha', false, 'face2'],
            ],
            375: [['fx.endBisha']],
            376: [
              ['fc.moveToTarget', 50, 0, true],
              ['gotoAndPlay', '空中必杀'],
            ],
          },
        },
        {
          label: '空中必杀',
          from: 377,
          noBody: [[377, 408]],
          parts: [box('kzbsatm', 398, 400)],
          frames: {
            377: [
              ['fx.shadow', 0, 0, 255],
              ['isApplyG', false],
              ['fx.bisha', false, 'face2'],
            ],
            391: [['fx.endBisha']],
            406: [['stopMove']],
            407: [['endAct']],
            408: [['idle']],
          },
        },
        {
          label: '上必杀',
          from: 409,
          noBody: [[409, 444]],
          frames: {
            409: [
              ['fx.shadow', 0, 0, 255],
              ['fx.bisha', false, 'face1'],
            ],
            444: [['fx.endBisha'], ['fc.moveToTarget', 200, -200, true]],
            445: [['idle']],
          },
        },
        {
          label: '超必杀',
          from: 446,
          noBody: [[448, 481]],
          parts: [box('cbs1atm', 474, 478)],
          frames: {
            446: [
              ['fx.shadow', 0, 0, 255],
              ['fx.bisha', true, 'face2'],
            ],
            463: [['fx.endBisha']],
            472: [['justHitToPlay', 'cbs1', '超必杀2', false, true]],
            474: [['fc.moveToTarget', 0, 0, false]],
            480: [['justHitToPlay', 'cbs1', '超必杀2', false, true]],
            481: [['idle']],
          },
        },
        {
          label: '超必杀2',
          from: 482,
          noBody: [[482, 622]],
          parts: [
            box('cbs2atm', 527, 528),
            box('cbs2atm', 539, 540),
            box('cbs2atm', 551, 552),
            box('cbs2atm', 561, 562),
            box('cbs2atm', 569, 570),
            box('cbs2atm', 575, 576),
            box('cbs2atm', 581, 582),
            box('cbs2atm', 587, 588),
            box('cbs2atm', 591, 592),
            box('cbs2atm', 595, 596),
            box('cbs2atm', 599, 622),
          ],
          frames: {
            482: [['fx.shadow', 0, 0, 255]],
            622: [['gotoAndPlay', '超必杀3']],
          },
        },
        {
          label: '超必杀3',
          from: 623,
          noBody: [[623, 648]],
          parts: [box('cbs3atm', 623, 638), box('cbsatm', 639, 642)],
          frames: {
            623: [['fx.shadow', 0, 0, 255]],
            648: [['idle']],
          },
        },
        {
          label: '防御',
          from: 649,
          frames: {
            649: [['fx.shadow', 0, 0, 255]],
          },
        },
        {
          label: '防御恢复',
          from: 654,
          frames: {
            654: [['fx.shadow', 0, 0, 255]],
          },
        },
        {
          label: '被打',
          from: 661,
          frames: {
            661: [['fx.shadow', 0, 0, 255]],
          },
        },
        {
          label: '击飞',
          from: 678,
          frames: {
            678: [['fx.shadow', 0, 0, 255]],
          },
        },
        {
          label: '击飞_落',
          from: 682,
          frames: {
            682: [['fx.shadow', 0, 0, 255]],
          },
        },
        {
          label: '击飞_弹',
          from: 689,
          frames: {
            689: [['fx.shadow', 0, 0, 255]],
          },
        },
        {
          label: '击飞_倒',
          from: 696,
          frames: {
            696: [['fx.shadow', 0, 0, 255]],
          },
        },
        {
          label: '击飞_起',
          from: 703,
          frames: {
            703: [['fx.shadow', 0, 0, 255]],
            705: [['movePercent', 0.5, 0]],
            710: [['idle']],
          },
        },
        {
          label: '起身',
          from: 711,
          frames: {
            711: [['fx.shadow', 0, 0, 255]],
            714: [['idle']],
          },
        },
        {
          label: '开场',
          from: 715,
          frames: {
            715: [['fx.shadow', 0, 0, 255]],
            776: [['idle']],
          },
        },
        {
          label: '胜利',
          from: 777,
          frames: {
            777: [['fx.shadow', 0, 0, 255]],
            805: [['stop']],
          },
        },
        {
          label: '失败',
          from: 806,
          frames: {
            806: [['fx.shadow', 0, 0, 255]],
            826: [['stop']],
          },
        },
      ],
      clips: {
        iceBolt: {
          length: 16,
          look: 'ice',
          moves: [
            { label: 'loop_start', from: 2 },
            { label: 'loop', from: 8 },
            { label: 'hit', from: 9 },
          ],
        },
        iceBlock: {
          length: 20,
          look: 'ice',
          moves: [
            { label: 'loop', from: 3 },
            { label: 'timeout', from: 8 },
            { label: 'hit', from: 9 },
          ],
        },
        iceTrap: {
          length: 27,
          look: 'ice',
          moves: [
            { label: 'loop', from: 3 },
            { label: 'timeout', from: 7 },
            { label: 'hit', from: 8 },
          ],
        },
      },
    },
  ],
  gaps: ['跳招3', 'tz', 'k2', 'bs1', 'bs3', 'bs', 'sbs', 'sbs2'],
};
