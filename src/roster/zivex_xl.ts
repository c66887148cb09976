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

/** Reach of the rolling pin. */
const PIN: Box = [0, -62, 80, 52];
/** Also hits a target below the diving fighter. */
const DIVE: Box = [-20, -50, 80, 75];
/** A double that runs past the target and also hits behind itself. */
const HELPER: Box = [-100, -70, 160, 70];
/** Reaches from the fighter to a target in front. */
const LOAD: Box = [-40, -150, 240, 150];
/** Like `LOAD`, from the air down to a target on the ground. */
const DROP: Box = [-40, -150, 220, 260];
/** Wide enough for a target that the first hit has pushed away. */
const AFTER: Box = [-20, -140, 380, 140];

export const zivex_xl: FighterTable = {
  id: 'zivex_xl',
  faces: { face1: 'bsface1', face2: 'bsface2', face3: 'bsface3', face4: 'bsface4' },
  forms: [
    {
      tuning: { speed: 8, jumpPower: 15, heavy: 3, defenseType: 1 },
      hits: [
        hit('tk', 30, 2, 3, 6, 300),
        hit('tz', 50, 3, 3, 5, 400),
        hit('k1', 20, 2, 2, 0, 300),
        hit('k2', 30, 2, 3, 0, 600),
        hit('k3', 40, 2, 5, 0, 600),
        hit('k4', 50, 3, 5, -7, 500),
        hit('kj1', 100, 5, 8, -1, 0, 1, true),
        hit('kj2', 10, 2, 3, 0, 200),
        hit('kj22', 20, 2, 5, 0, 400),
        hit('kj23', 20, 2, 3, 0, 300),
        hit('kj24', 40, 3, 5, 0, 400),
        hit('kj25', 40, 3, 4, -7, 400),
        hit('zh1', 20, 1, 3, 0, 300),
        hit('zh2', 20, 1, 5, 0, 300),
        hit('zh3', 30, 1, 10, -7, 500),
        hit('zh32', 60, 3, 8, 0, 0, 1),
        hit('sh1', 0, 11, 0, 0, 1000, 0, true),
        hit('sh12', 50, 3, 5, 0, 1000),
        hit('sh2', 0, 11, 0, 0, 1000, 0, true),
        hit('sh21', 20, 4, 0, 0, 1000),
        hit('sh22', 20, 4, -10, 0, 1000, 1),
        hit('bs1', 10, 4, 10, 0, 1000),
        hit('bs3', 30, 4, 0, 0, 800),
        hit('bs', 100, 5, 10, 0, 0, 1, true),
        { ...hit('sbs', 30, 2, 0, 2, 800), checkDirect: false },
        { ...hit('sbs2', 30, 1, 10, 0, 0, 1), checkDirect: false },
        hit('cbs1', 15, 1, 0, 0, 1000),
        hit('cbs2', 20, 1, 0, -10, 2000),
        hit('cbs3', 30, 4, 0, 10, 1000, 0, true),
        hit('cbs', 200, 5, 20, 0, 0, 1),
      ],
      length: 1486,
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
          from: 84,
          parts: [box('tkatm', 88, 89)],
          frames: {
            84: [['setAirMove', false]],
            91: [['setSkillAIR', '跳招'], ['endAct']],
            95: [['idle']],
          },
        },
        {
          label: '跳招',
          from: 100,
          parts: [box('tzatm', 109, 110)],
          frames: {
            100: [['isApplyG', false]],
            108: [
              ['addQi', 5],
              ['setTouchFloor', '跳招3', false],
              ['isApplyG', true],
              ['movePercent', 1.5, 1],
            ],
            111: [
              ['fx.shadow', 255, 0, 0],
              ['gotoAndPlay', '跳招2'],
            ],
          },
        },
        {
          label: '跳招2',
          from: 112,
          parts: [box('tzatm', 113, 114, [-20, -50, 140, 75])],
          frames: {
            119: [['gotoAndPlay', '跳招3']],
          },
        },
        {
          label: '跳招3',
          from: 120,
          frames: {
            120: [['fx.endShadow']],
            125: [['idle']],
          },
        },
        {
          label: '砍1',
          from: 127,
          parts: [box('k1atm', 131, 132, PIN)],
          frames: {
            129: [['movePercent', 0.25, 0]],
            133: [['setAttack', '砍2'], ['setZhao1'], ['setBisha'], ['stopMove']],
            139: [['idle']],
          },
        },
        {
          label: '砍2',
          from: 144,
          parts: [box('k2atm', 149, 150, PIN)],
          frames: {
            147: [['movePercent', 0.5, 0]],
            153: [['setAttack', '砍3'], ['setZhao1'], ['setBisha'], ['setSkill2']],
            154: [['stopMove']],
            162: [['idle']],
          },
        },
        {
          label: '砍3',
          from: 164,
          parts: [box('k3atm', 170, 171, PIN)],
          frames: {
            168: [
              ['movePercent', 1.3, 0],
              ['dampingPercent', 0.1, 0],
            ],
            177: [['setBishaSUPER'], ['setSkill1'], ['setZhao2'], ['setAttack', '砍4']],
            184: [['endAct']],
            191: [['idle']],
          },
        },
        {
          label: '砍4',
          from: 193,
          parts: [box('k4atm', 197, 198, PIN)],
          frames: {
            195: [['movePercent', 1, 0]],
            203: [['setBishaUP'], ['setZhao3'], ['setDash'], ['stopMove']],
            211: [['endAct']],
            216: [['idle']],
          },
        },
        {
          label: '砍技1',
          from: 220,
          frames: {
            221: [['addQi', 10]],
            226: [['remember', 'useQi', 0]],
            227: [['gotoAndPlay', 'loop']],
          },
        },
        {
          label: 'loop',
          from: 228,
          frames: {
            230: [
              ['gotoAndPlay', 'loop'],
              ['addQi', -10],
              ['count', 'useQi', 10],
              ['setAttack', 'out'],
              ['setDash'],
              ['if', ['recallAbove', 'useQi', 300], [['gotoAndPlay', 'out']]],
            ],
          },
        },
        {
          label: 'out',
          from: 231,
          parts: [check('kj10atm', 233, 239)],
          frames: {
            233: [
              ['setHitTarget', 'kj10atm', '砍技12'],
              ['movePercent', 1.5, 0],
              ['fx.shadow', 255, 0, 0],
              ['fx.dash'],
            ],
            240: [['idle']],
          },
        },
        {
          label: '砍技12',
          from: 251,
          parts: [box('kj1atm', 255, 256, PIN)],
          frames: {
            251: [['dampingPercent', 0.2, 0], ['fx.endShadow']],
            262: [['if', ['recallAbove', 'useQi', 150], [['fx.shine', 0x049ff7], ['setAllAct']]]],
            273: [['idle']],
          },
        },
        {
          label: '砍技2',
          from: 289,
          parts: [
            box('kj2atm', 298, 299, PIN),
            box('kj22atm', 305, 306, PIN),
            attack('fenshen', 307, 'fenshen'),
            attack('fenshen2', 312, 'fenshen2'),
          ],
          frames: {
            296: [['movePercent', 0.5, 0]],
            302: [['dampingPercent', 0.1, 0]],
            307: [['spawn', 'fenshen']],
            312: [['spawn', 'fenshen2']],
            327: [['idle']],
          },
        },
        {
          label: '招1',
          from: 400,
          parts: [shot('zh1atm', 407, 'zh1')],
          frames: {
            401: [['addQi', 5]],
            407: [['fire', 'zh1atm', { x: { start: 15, hit: 3 }, y: 0, hold: 2, hits: 3 }]],
            410: [['setZhao2'], ['setBisha']],
            419: [['endAct']],
            425: [['idle']],
          },
        },
        {
          label: '招2',
          from: 429,
          parts: [point('zh2atm', 445, 459, 55), shot('zh2atm', 444, 'zh2')],
          frames: {
            430: [['addQi', 10]],
            444: [['fire', 'zh2atm', { x: { start: 10, hit: 5 }, y: 0, hold: 2, hits: 5, hp: 200 }]],
            445: [['moveTarget', { followmc: 'zh2atm' }]],
            460: [['idle']],
          },
        },
        {
          label: '招3',
          from: 489,
          parts: [
            box('zh3atm', 497, 498, [-80, -62, 160, 62]),
            box('zh32atm', 504, 505, [-80, -62, 160, 62]),
          ],
          frames: {
            490: [['addQi', 5]],
            495: [
              ['movePercent', 2, -2.4],
              ['dampingPercent', 0.05, 0.1],
            ],
            510: [['idle']],
          },
        },
        {
          label: '摔1',
          from: 519,
          parts: [
            box('sh1atm', 520, 521),
            box('sh12atm', 524, 525),
            box('sh12atm', 529, 530, PIN),
            box('sh12atm', 534, 535, PIN),
          ],
          frames: {
            520: [['addQi', 10]],
            539: [['idle']],
          },
        },
        {
          label: '摔2',
          from: 549,
          parts: [
            box('sh2atm', 550, 551),
            box('sh21atm', 557, 558),
            box('sh21atm', 562, 563),
            box('sh21atm', 567, 568),
            box('sh21atm', 572, 573),
            box('sh22atm', 585, 586),
          ],
          frames: {
            550: [['addQi', 20]],
            603: [['idle']],
          },
        },
        {
          label: '必杀',
          from: 611,
          parts: [box('bs1atm', 637, 640)],
          frames: {
            614: [['fx.bisha', false, 'face2']],
            637: [['movePercent', 1, 0], ['fx.endBisha']],
            648: [['if', ['justHit', 'bs1'], [['gotoAndPlay', '必杀1']], [['gotoAndPlay', '必杀0']]]],
          },
        },
        {
          label: '必杀1',
          from: 650,
          parts: [
            box('bs3atm', 651, 652, [0, -110, 145, 110]),
            box('bs3atm', 655, 656, [0, -110, 170, 110]),
            box('bs3atm', 659, 660, [0, -110, 130, 110]),
            box('bsatm', 666, 667, [-35, -110, 165, 110]),
          ],
          frames: {
            650: [['dampingPercent', 0.2, 0]],
            652: [['fx.shine', 0x049ff7]],
            679: [['fx.shine']],
            689: [['endAct']],
            692: [['gotoAndPlay', '必杀0']],
          },
        },
        {
          label: '必杀0',
          from: 693,
          frames: {
            693: [['dampingPercent', 0.2, 0]],
            704: [['idle']],
          },
        },
        {
          label: '上必杀',
          from: 716,
          parts: [attack('fensheng', 790, 'fensheng')],
          frames: {
            718: [['fx.bisha', false, 'face1']],
            787: [['fx.endBisha']],
            790: [
              [
                'spawn',
                'fensheng',
                { x: { moveToTarget: true, offset: 0 }, y: { moveToTarget: false, offset: 0 }, applyG: true },
              ],
              ['fx.shine'],
            ],
            825: [['idle']],
          },
        },
        {
          label: '超必杀',
          from: 840,
          parts: [
            box('cbs1atm', 924, 925, [-80, -62, 160, 62]),
            box('cbs2atm', 941, 942, [-80, -62, 160, 62]),
          ],
          frames: {
            842: [['fx.bisha', true, 'face2']],
            919: [['fx.endBisha']],
            922: [['fc.moveToTarget', 0, null, false]],
            971: [['fx.shine'], ['fx.shine', 0x049ff7]],
            974: [
              ['movePercent', 0, 1],
              ['setTouchFloor', '超必杀2', true],
              ['fc.moveOnce', 0, -200],
              ['gotoAndPlay', 'art1'],
            ],
          },
        },
        {
          label: 'art1',
          from: 975,
          parts: [box('cbs3atm', 976, 990, [-50, -60, 100, 100])],
          frames: {
            991: [['loop', 'art1']],
          },
        },
        {
          label: '超必杀2',
          from: 993,
          parts: [box('cbsatm', 994, 997, [-110, -150, 220, 150])],
          frames: {
            993: [['fx.shine'], ['fx.shake', 0, 5]],
            1031: [['hurtFly', -15, -5]],
          },
        },
        { label: '防御', from: 1042 },
        { label: '防御恢复', from: 1048 },
        { label: '被打', from: 1062 },
        { label: '击飞', from: 1075 },
        { label: '击飞_落', from: 1080 },
        { label: '击飞_弹', from: 1090 },
        { label: '击飞_倒', from: 1099 },
        {
          label: '击飞_起',
          from: 1108,
          frames: {
            1110: [['movePercent', 0.5, 0]],
            1115: [['idle']],
          },
        },
        {
          label: '起身',
          from: 1124,
          frames: {
            1135: [['idle']],
          },
        },
        {
          label: '开场',
          from: 1147,
          frames: {
            1208: [['idle']],
          },
        },
        {
          label: '胜利',
          from: 1227,
          frames: {
            1249: [['stop']],
          },
        },
        {
          label: '失败',
          from: 1257,
          frames: {
            1277: [['stop']],
          },
        },
        {
          label: '万解',
          from: 1287,
          frames: {
            1293: [['fx.startWanKai', 'face3']],
            1315: [
              ['fx.shine', 0xffff00],
              ['fx.startShake', 0, 3],
            ],
            1430: [['fc.doWanKai']],
          },
        },
      ],
      clips: {
        fenshen: {
          length: 36,
          parts: [box('kj23atm', 6, 7, HELPER), box('kj24atm', 13, 14, HELPER)],
          frames: {
            1: [['move', 15]],
            6: [['damping', 2]],
            19: [['endAct']],
          },
        },
        fenshen2: {
          length: 42,
          frames: {
            1: [['move', 15]],
            14: [['damping', 4]],
            21: [['endAct']],
          },
          parts: [box('kj25atm', 14, 16, HELPER)],
        },
        zh1: flight(),
        zh2: {
          length: 20,
          moves: [
            { label: 'loop', from: 3 },
            { label: 'timeout', from: 8 },
            { label: 'hit', from: 9 },
          ],
        },
        fensheng: {
          length: 73,
          frames: {
            50: [['endAct']],
          },
          parts: [
            box('sbsatm', 4, 5),
            box('sbsatm', 10, 11),
            box('sbsatm', 16, 17),
            box('sbsatm', 22, 23),
            box('sbsatm', 28, 29),
            box('sbs2atm', 38, 39),
          ],
        },
      },
    },
    {
      tuning: { speed: 12, jumpPower: 15, heavy: 4, defenseType: 1 },
      hits: [
        hit('tk', 60, 2, 3, 6, 300),
        hit('tz', 80, 3, 3, 5, 400),
        hit('k1', 20, 1, 2, 0, 300),
        hit('k2', 60, 3, 3, 0, 300),
        hit('k3', 60, 6, 2, -7, 500),
        hit('kj1', 200, 3, 10, 0, 0, 1),
        hit('kj2', 10, 11, 0, 0, 800, 0, true),
        hit('kj21', 190, 3, 15, 0, 0, 1),
        hit('zh1', 20, 1, 2, 0, 500),
        hit('zh11', 20, 2, -4, 0, 500),
        hit('zh2', 60, 3, 10, 0, 0, 1),
        hit('sh1', 0, 11, 0, 0, 1000, 0, true),
        hit('sh12', 50, 6, 5, -3, 1000),
        hit('sh2', 0, 11, 0, 0, 1000, 0, true),
        hit('sh22', 150, 3, 10, 0, 1000, 1),
        hit('zh3', 20, 1, 0, -5, 500),
        hit('bs1', 30, 4, 6, 0, 800),
        hit('bs2', 130, 5, 10, 0, 0, 1),
        hit('sbs', 350, 3, 15, -15, 0, 1),
        hit('cbs', 500, 5, 50, 0, 0, 1),
      ],
      length: 1149,
      moves: [
        { label: '站立', from: 0, repeat: true },
        {
          label: '走',
          from: 13,
          frames: {
            17: [['fx.walk']],
            21: [['fx.walk']],
            25: [['loop', '走']],
          },
        },
        {
          label: '瞬步',
          from: 36,
          frames: {
            37: [
              ['dash', 2.5],
              ['setBisha'],
              ['setBishaUP'],
              ['setBishaSUPER'],
              ['fx.shadow', 255, 0, 0],
              ['fx.dash'],
            ],
            45: [['dashStop']],
            49: [['idle']],
          },
        },
        { label: '起跳', from: 55 },
        { label: '跳', from: 60 },
        { label: '跳中', from: 65 },
        { label: '落', from: 70 },
        {
          label: '落地',
          from: 75,
          frames: {
            80: [['idle']],
          },
        },
        {
          label: '跳砍',
          from: 88,
          parts: [box('tkatm', 92, 93)],
          frames: {
            89: [['setAirMove', true]],
            96: [['setSkillAIR', '跳招']],
            100: [['idle']],
          },
        },
        {
          label: '跳招',
          from: 104,
          frames: {
            105: [['move', -2, -2]],
            111: [
              ['movePercent', 2, 1],
              ['setTouchFloor', '落地', true],
              ['fx.shadow', 255, 0, 0],
            ],
            112: [['gotoAndPlay', '跳招loop']],
          },
        },
        {
          label: '跳招loop',
          from: 113,
          parts: [box('tzatm', 113, 123, DIVE)],
          frames: {
            124: [['loop', '跳招loop']],
          },
        },
        {
          label: '砍1',
          from: 131,
          parts: [box('k1atm', 135, 136)],
          frames: {
            133: [
              ['movePercent', 0.3, 0],
              ['dampingPercent', 0.03, 0],
            ],
            137: [['setAttack', '砍2'], ['setBisha']],
            145: [['idle']],
          },
        },
        {
          label: '砍2',
          from: 151,
          parts: [box('k1atm', 155, 156)],
          frames: {
            153: [
              ['movePercent', 0.5, 0],
              ['dampingPercent', 0.05, 0],
            ],
            158: [['setAttack', '砍3'], ['setBisha']],
            166: [['endAct']],
            168: [['idle']],
          },
        },
        {
          label: '砍3',
          from: 172,
          parts: [box('k2atm', 176, 177)],
          frames: {
            174: [
              ['movePercent', 1.3, 0],
              ['dampingPercent', 0.1, 0],
            ],
            180: [['setAttack', '砍4'], ['setBishaSUPER'], ['setSkill1'], ['setSkill2'], ['setZhao2']],
            190: [['endAct']],
            197: [['idle']],
          },
        },
        {
          label: '砍4',
          from: 199,
          parts: [box('k3atm', 203, 204, [5, -80, 70, 70])],
          frames: {
            201: [
              ['movePercent', 1, 0],
              ['dampingPercent', 0.05, 0],
            ],
            209: [['setBishaUP'], ['setZhao3'], ['setDash']],
            219: [['idle']],
          },
        },
        {
          label: '砍技1',
          from: 223,
          parts: [box('kj1atm', 229, 232, [5, -62, 105, 52])],
          frames: {
            224: [['addQi', 10]],
            228: [['movePercent', 1.5, 0]],
            234: [['dampingPercent', 0.1, 0]],
            241: [['idle']],
          },
        },
        {
          label: '砍技2',
          from: 253,
          parts: [box('kj2atm', 280, 281), box('kj21atm', 283, 284)],
          frames: {
            254: [['addQi', 10]],
            262: [['fx.shine', 0xf81020]],
            278: [
              ['movePercent', 1.5, 0],
              ['dampingPercent', 0.15, 0],
            ],
            285: [['endAct']],
            298: [['idle']],
          },
        },
        {
          label: '招1',
          from: 310,
          parts: [box('zh1atm', 312, 313), box('zh11atm', 316, 317)],
          frames: {
            311: [['addQi', 5]],
            314: [['fx.shine', 0xf81020]],
            323: [['setAttack', '砍1']],
            330: [['endAct']],
            334: [['idle']],
          },
        },
        {
          label: '招2',
          from: 338,
          parts: [box('zh2atm', 342, 343)],
          frames: {
            339: [['addQi', 10]],
            345: [['fx.shine', 0xf81020]],
            352: [['endAct']],
            358: [['idle']],
          },
        },
        {
          label: '招3',
          from: 375,
          parts: [box('zh3atm', 379, 380)],
          frames: {
            376: [['addQi', 5]],
            384: [['fx.shine', 0xeed630]],
            404: [['idle']],
          },
        },
        {
          label: '摔1',
          from: 410,
          parts: [box('sh1atm', 411, 412), box('sh12atm', 419, 420)],
          frames: {
            411: [['addQi', 10]],
            425: [['idle']],
          },
        },
        {
          label: '摔2',
          from: 435,
          parts: [box('sh2atm', 436, 437), box('sh22atm', 446, 447)],
          frames: {
            436: [['addQi', 20]],
            454: [['idle']],
          },
        },
        {
          label: '必杀',
          from: 466,
          parts: [box('bs1atm', 502, 503, [-80, -62, 160, 62]), box('bs2atm', 522, 523, [-80, -62, 160, 62])],
          frames: {
            468: [['fx.bisha', false, 'face3']],
            490: [['fx.endBisha']],
            495: [['movePercent', 2, 0]],
            500: [['movePercent', 0.5, 0]],
            530: [['fx.shine', 0x0098f8]],
            536: [['dampingPercent', 0.05, 0], ['fx.shine']],
            541: [['endAct']],
            555: [['idle']],
          },
        },
        {
          label: '上必杀',
          from: 562,
          frames: {
            562: [['gotoAndPlay', '空中必杀']],
          },
        },
        {
          label: '空中必杀',
          from: 563,
          parts: [box('sbsatm', 583, 584, DROP)],
          frames: {
            563: [['isApplyG', false]],
            565: [['fx.bisha', false, 'face4']],
            581: [['fx.endBisha']],
            585: [['fx.shake', 0, 5]],
            590: [['fx.shine']],
            591: [['fx.shine', 0x600018]],
            602: [['endAct']],
            611: [['idle']],
          },
        },
        {
          label: '超必杀',
          from: 628,
          parts: [box('cbsatm', 680, 681, LOAD)],
          frames: {
            630: [['fx.bisha', true, 'face4']],
            634: [['fx.shine']],
            678: [['fx.endBisha']],
            682: [['fx.shine']],
            683: [['fx.shine', 0x650a0c]],
            719: [['endAct']],
            733: [['idle']],
          },
        },
        { label: '防御', from: 749 },
        { label: '防御恢复', from: 755 },
        { label: '被打', from: 771 },
        { label: '击飞', from: 784 },
        { label: '击飞_落', from: 789 },
        { label: '击飞_弹', from: 799 },
        { label: '击飞_倒', from: 808 },
        {
          label: '击飞_起',
          from: 817,
          frames: {
            819: [['movePercent', 0.5, 0]],
            823: [['idle']],
          },
        },
        {
          label: '起身',
          from: 848,
          frames: {
            861: [['idle']],
          },
        },
        {
          label: '开场',
          from: 874,
          frames: {
            874: [['fx.startShake', 0, 3]],
            928: [['fx.endShake']],
            973: [['fx.endShake']],
            979: [['fx.endWanKai']],
            989: [['idle']],
          },
        },
        {
          label: '胜利',
          from: 1008,
          frames: {
            1030: [['stop']],
          },
        },
        {
          label: '失败',
          from: 1038,
          frames: {
            1058: [['stop']],
          },
        },
        {
          label: '万解',
          from: 1068,
          frames: {
            1068: [['fx.startWanKai', 'face4']],
            1090: [['fx.startShake', 0, 3]],
            1140: [['fc.doWanKai']],
          },
        },
      ],
    },
    {
      tuning: { speed: 10, jumpPower: 15, heavy: 5, defenseType: 1 },
      hits: [
        hit('tk', 40, 3, 3, 6, 300),
        hit('tz', 80, 3, 3, 5, 400),
        hit('k1', 25, 1, 2, 0, 400),
        hit('k2', 50, 3, 10, 0, 600),
        hit('k3', 80, 6, -7, -7, 600),
        hit('kj1', 120, 5, 8, -5, 0, 1, true),
        hit('kj2', 100, 5, 8, -5, 300, 1),
        hit('zh1', 60, 3, 7, -3, 0, 1),
        hit('zh2', 110, 5, 10, 0, 0, 1),
        hit('zh3', 20, 1, 2, -5, 500),
        hit('zh32', 30, 1, 0, -6, 500),
        hit('zh33', 30, 1, 5, -8, 500, 1),
        hit('sh1', 0, 11, 0, 0, 1000, 0, true),
        hit('sh12', 50, 6, 5, -3, 1000),
        hit('sh2', 0, 11, 0, 0, 1000, 0, true),
        hit('sh22', 150, 3, 10, 0, 1000, 1),
        hit('bs', 50, 3, 5, 0, 500),
        hit('bs1', 100, 5, 20, 0, 0, 1, true),
        hit('sbs', 350, 3, 10, -15, 0, 1),
        hit('cbs', 350, 5, 20, 0, 0, 1),
        hit('cbs2', 100, 5, 20, 0, 1000),
        hit('cbs3', 300, 5, 20, -20, 1000, 1),
      ],
      length: 1120,
      moves: [
        { label: '站立', from: 0, repeat: true },
        {
          label: '走',
          from: 13,
          frames: {
            17: [['fx.walk']],
            23: [['fx.walk']],
            25: [['loop', '走']],
          },
        },
        {
          label: '瞬步',
          from: 31,
          frames: {
            32: [
              ['dash', 3],
              ['setBisha'],
              ['setBishaUP'],
              ['setBishaSUPER'],
              ['fx.shadow', 255],
              ['fx.dash'],
            ],
            39: [['fx.endShadow']],
            40: [['dashStop']],
            42: [['idle']],
          },
        },
        { label: '起跳', from: 54 },
        { label: '跳', from: 59 },
        { label: '跳中', from: 64 },
        { label: '落', from: 69 },
        {
          label: '落地',
          from: 74,
          frames: {
            79: [['idle']],
          },
        },
        {
          label: '跳砍',
          from: 88,
          parts: [box('tkatm', 92, 93)],
          frames: {
            89: [['setAirMove', true]],
            96: [['setSkillAIR', '跳招']],
            100: [['idle']],
          },
        },
        {
          label: '跳招',
          from: 104,
          frames: {
            105: [
              ['move', 0, -12],
              ['fx.shadow', 255, 0, 0],
            ],
            109: [
              ['movePercent', 2, 1],
              ['setTouchFloor', '落地', true],
            ],
            110: [['gotoAndPlay', '跳招loop']],
          },
        },
        {
          label: '跳招loop',
          from: 111,
          parts: [box('tzatm', 111, 119, DIVE)],
          frames: {
            120: [['loop', '跳招loop']],
          },
        },
        {
          label: '砍1',
          from: 129,
          parts: [box('k1atm', 133, 134)],
          frames: {
            131: [
              ['movePercent', 0.3, 0],
              ['dampingPercent', 0.03, 0],
            ],
            135: [['setAttack', '砍2'], ['setBisha'], ['setZhao1']],
            143: [['idle']],
          },
        },
        {
          label: '砍2',
          from: 149,
          parts: [box('k1atm', 153, 154)],
          frames: {
            151: [
              ['movePercent', 0.5, 0],
              ['dampingPercent', 0.05, 0],
            ],
            160: [['setAttack', '砍3'], ['setBisha'], ['setZhao1']],
            163: [['endAct']],
            166: [['idle']],
          },
        },
        {
          label: '砍3',
          from: 170,
          parts: [box('k2atm', 174, 175)],
          frames: {
            172: [
              ['movePercent', 1.3, 0],
              ['dampingPercent', 0.1, 0],
            ],
            178: [['setBishaSUPER'], ['setSkill1'], ['setSkill2'], ['setZhao2'], ['setAttack', '砍4']],
            184: [['endAct']],
            191: [['idle']],
          },
        },
        {
          label: '砍4',
          from: 197,
          parts: [attack('shou', 207, 'shou')],
          frames: {
            199: [
              ['movePercent', 0.5, 0],
              ['dampingPercent', 0.05, 0],
            ],
            207: [
              [
                'addAttacker',
                'shou',
                {
                  x: { moveToTarget: true, offset: 0 },
                  y: { moveToTarget: false, offset: 0 },
                  applyG: false,
                },
              ],
            ],
            221: [['setBishaUP'], ['setZhao3'], ['setDash']],
            228: [['endAct']],
            233: [['idle']],
          },
        },
        {
          label: '砍技1',
          from: 239,
          parts: [box('kj1atm', 243, 244)],
          frames: {
            240: [['addQi', 10]],
            246: [['fx.shake', 0, 3]],
            260: [['endAct']],
            271: [['idle']],
          },
        },
        {
          label: '砍技2',
          from: 309,
          parts: [box('kj2atm', 325, 331)],
          frames: {
            310: [['addQi', 10]],
            311: [['movePercent', -3, 0], ['fx.dash'], ['fx.shadow']],
            317: [['stopMove']],
            323: [['fc.moveToTarget', -150, 0, true]],
            324: [
              ['movePercent', 3, 0],
              ['fx.slowDown', 0.5],
            ],
            332: [['dampingPercent', 0.2, 0], ['fx.endShadow']],
            337: [['endAct']],
            344: [['idle']],
          },
        },
        {
          label: '招1',
          from: 383,
          parts: [shot('zh1atm', 388, 'zh1_2', 20, -36, 388)],
          frames: {
            384: [['addQi', 10]],
            388: [['fire', 'zh1atm', { x: { start: 35, add: -0.5, min: 10 }, y: 0, hold: 60, hits: 1 }]],
            400: [['idle']],
          },
        },
        {
          label: '招2',
          from: 402,
          parts: [box('zh2atm', 406, 407)],
          frames: {
            403: [['addQi', 10]],
            409: [['fx.shine', 0xf81020]],
            420: [['endAct'], ['setDash']],
            425: [['idle']],
          },
        },
        {
          label: '招3',
          from: 439,
          parts: [
            box('zh3atm', 443, 444),
            box('zh32atm', 448, 449),
            box('zh33atm', 453, 454, [0, -170, 110, 160]),
          ],
          frames: {
            440: [['addQi', 10]],
            459: [['setZhao2'], ['setDash']],
            474: [['endAct']],
            480: [['idle']],
          },
        },
        {
          label: '摔1',
          from: 487,
          parts: [box('sh1atm', 488, 489), box('sh12atm', 495, 496)],
          frames: {
            488: [['addQi', 10]],
            501: [['idle']],
          },
        },
        {
          label: '摔2',
          from: 510,
          parts: [box('sh2atm', 511, 512), box('sh22atm', 521, 522)],
          frames: {
            511: [['addQi', 20]],
            529: [['idle']],
          },
        },
        {
          label: '必杀',
          from: 547,
          parts: [
            shot('bsatm', 576, 'bs'),
            shot('bsatm', 582, 'bs'),
            shot('bsatm', 588, 'bs'),
            shot('bsatm', 594, 'bs'),
            shot('bsatm', 600, 'bs'),
            shot('bs1atm', 606, 'bs1', 20, -36, 606),
          ],
          frames: {
            549: [['fx.bisha', false, 'face4']],
            575: [['fx.endBisha']],
            576: [
              ['movePercent', -0.5, 0],
              ['dampingPercent', 0.1, 0],
              ['fx.shine', 0x650a0c],
              ['fire', 'bsatm', { x: { start: 30, add: -1, min: 15 }, y: 0, hold: 60, hits: 1 }],
            ],
            582: [
              ['movePercent', -0.5, 0],
              ['dampingPercent', 0.1, 0],
              ['fx.shine', 0x650a0c],
              ['fire', 'bsatm', { x: { start: 30, add: -1, min: 15 }, y: 0, hold: 60, hits: 1 }],
            ],
            588: [
              ['movePercent', -0.5, 0],
              ['dampingPercent', 0.1, 0],
              ['fx.shine', 0x650a0c],
              ['fire', 'bsatm', { x: { start: 30, add: -1, min: 15 }, y: 0, hold: 60, hits: 1 }],
            ],
            594: [
              ['movePercent', -0.5, 0],
              ['dampingPercent', 0.1, 0],
              ['fx.shine', 0x650a0c],
              ['fire', 'bsatm', { x: { start: 30, add: -1, min: 15 }, y: 0, hold: 60, hits: 1 }],
            ],
            600: [
              ['movePercent', -0.5, 0],
              ['dampingPercent', 0.1, 0],
              ['fx.shine', 0x650a0c],
              ['fire', 'bsatm', { x: { start: 30, add: -1, min: 15 }, y: 0, hold: 60, hits: 1 }],
            ],
            606: [
              ['movePercent', -0.5, 0],
              ['dampingPercent', 0.1, 0],
              ['fx.shine', 0x650a0c],
              ['fire', 'bs1atm', { x: { start: 30, add: -1, min: 15 }, y: 0, hold: 60, hits: 1 }],
            ],
            619: [['endAct']],
            635: [['idle']],
          },
        },
        {
          label: '上必杀',
          from: 664,
          parts: [box('sbsatm', 689, 690, LOAD)],
          frames: {
            666: [['fx.bisha', false, 'face4']],
            687: [['fx.endBisha'], ['fx.shake', 0, 5]],
            692: [['fx.shine']],
            693: [['fx.shine', 0x600018]],
            707: [['endAct']],
            717: [['idle']],
          },
        },
        {
          label: '超必杀',
          from: 730,
          parts: [
            box('cbs2atm', 802, 803, LOAD),
            box('cbsatm', 812, 813, [-20, -140, 430, 140]),
            box('cbs3atm', 822, 823, AFTER),
          ],
          frames: {
            732: [['fx.bisha', false, 'face4']],
            800: [['fx.endBisha']],
            804: [['fx.shine']],
            805: [['fx.shine', 0x650a0c]],
            831: [['endAct']],
            846: [['idle']],
          },
        },
        { label: '防御', from: 861 },
        { label: '防御恢复', from: 867 },
        { label: '被打', from: 885 },
        { label: '击飞', from: 898 },
        { label: '击飞_落', from: 903 },
        { label: '击飞_弹', from: 913 },
        { label: '击飞_倒', from: 922 },
        {
          label: '击飞_起',
          from: 931,
          frames: {
            933: [['movePercent', 0.5, 0]],
            940: [['idle']],
          },
        },
        {
          label: '起身',
          from: 944,
          frames: {
            955: [['idle']],
          },
        },
        {
          label: '开场',
          from: 970,
          frames: {
            970: [['fx.startShake', 0, 3]],
            1024: [['fx.endShake']],
            1032: [['fx.endWanKai']],
            1042: [['idle']],
          },
        },
        {
          label: '胜利',
          from: 1061,
          frames: {
            1083: [['stop']],
          },
        },
        {
          label: '失败',
          from: 1091,
          frames: {
            1111: [['stop']],
          },
        },
      ],
      clips: {
        shou: { length: 24, look: 'ware', parts: [box('k3atm', 5, 6)] },
        zh1_2: flight('ware'),
        bs: flight(),
        bs1: flight(),
      },
    },
  ],
  waiKai: true,
};
