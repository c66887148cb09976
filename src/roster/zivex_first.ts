import { box, type FighterTable, flight, hit, shot } from '../fighter/script/FighterTable';

export const zivex_first: FighterTable = {
  id: 'zivex_first',
  faces: { face1: 'bsface1', face2: 'bsface2', face3: 'bsface3', face4: 'bsface4' },
  forms: [
    {
      tuning: { speed: 8, jumpPower: 15, heavy: 3, defenseType: 1 },
      hits: [
        hit('tk', 30, 2, 3, 8, 400),
        hit('tz', 80, 1, 5, 8, 300, 1),
        hit('k1', 20, 2, 2, 0, 300),
        hit('k2', 30, 2, 3, 0, 600),
        hit('k3', 40, 2, 5, 0, 600),
        hit('k4', 50, 3, 5, -7, 500),
        hit('kj1', 100, 6, 0, 0, 0, 1, true),
        hit('kj2', 20, 10, 0, 0, 1000, 0, true),
        hit('kj22', 20, 10, 0, 0, 1000, 0, true),
        hit('kj23', 0, 10, 0, 0, 1000, 0, true),
        hit('kj24', 0, 10, 0, 0, 1000, 0, true),
        hit('kj25', 0, 10, 0, 0, 1000, 0, true),
        hit('zh1', 20, 1, 3, 0, 300),
        hit('zh2', 20, 1, 5, 0, 300),
        hit('zh3', 30, 1, 10, -7, 500),
        hit('zh32', 60, 3, 8, 0, 0, 1),
        hit('sh1', 0, 11, 0, 0, 1000, 0, true),
        hit('sh12', 50, 3, 5, 0, 1000),
        hit('sh2', 0, 10, 0, 0, 5000, 0, true),
        hit('sh21', 0, 10, 0, 0, 5000, 0, true),
        hit('sh22', 0, 10, 0, 0, 5000, 0, true),
        hit('bs1', 50, 4, 10, 0, 1000, 0, true),
        hit('bs3', 30, 4, 0, 0, 800),
        hit('bs', 100, 5, 40, 0, 0, 1, true),
        hit('sbs', 250, 5, 0, 0, 500),
        hit('sbs2', 130, 5, 0, 0, 500),
        hit('cbs1', 15, 1, 0, 0, 1000),
        hit('cbs2', 20, 1, 0, -10, 2000),
        hit('cbs3', 30, 4, 0, 10, 1000, 0, true),
        hit('cbs', 200, 5, 20, 0, 0, 1),
      ],
      length: 1265,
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
            84: [['setAirMove', true]],
            91: [['setSkillAIR', '跳招']],
            95: [['idle']],
          },
        },
        { label: '跳招OLD', from: 100 },
        {
          label: '跳招',
          from: 107,
          parts: [shot('tzatm', 111, 'tz', 20, -36, 111)],
          frames: {
            111: [
              [
                'fire',
                'tzatm',
                { x: { start: 5, add: 1, max: 15 }, y: { start: 5, add: 1, max: 15 }, hold: 60, hits: 1 },
              ],
              ['fx.shine', 0x93f6f6],
              ['gotoAndPlay', '跳招2'],
            ],
          },
        },
        {
          label: '跳招2',
          from: 112,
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
          parts: [box('k1atm', 131, 132)],
          frames: {
            129: [['movePercent', 0.25, 0]],
            133: [['setAttack', '砍2'], ['setZhao1'], ['setBisha'], ['stopMove']],
            139: [['idle']],
          },
        },
        {
          label: '砍2',
          from: 144,
          parts: [box('k2atm', 149, 150)],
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
          parts: [box('k3atm', 170, 171)],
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
          parts: [box('k4atm', 197, 198)],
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
            224: [['setHitTarget', 'kj10atm', '砍技12'], ['fx.shadow', 255, 0, 0], ['fx.dash']],
            226: [
              ['fc.moveToTarget', 10, 0, true],
              ['gotoAndPlay', '砍技12'],
            ],
          },
        },
        {
          label: '砍技12',
          from: 227,
          parts: [box('kj1atm', 231, 232)],
          frames: {
            227: [['fx.endShadow']],
            235: [['endAct']],
            249: [['idle']],
          },
        },
        {
          label: '砍技2',
          from: 265,
          parts: [
            box('kj2atm', 271, 272),
            box('kj22atm', 277, 278),
            box('kj23atm', 283, 284),
            box('kj24atm', 289, 290),
            box('kj25atm', 295, 296),
          ],
          frames: {
            269: [['movePercent', 0.5, 0]],
            278: [['dampingPercent', 0.1, 0]],
            303: [['idle']],
          },
        },
        { label: '砍技2_old', from: 323 },
        {
          label: '招1',
          from: 376,
          parts: [shot('zh1atm', 383, 'zh1')],
          frames: {
            377: [['addQi', 5]],
            383: [['fire', 'zh1atm', { x: { start: 15, hit: 3 }, y: 0, hold: 1, hits: 3 }]],
            386: [['setZhao2'], ['setBisha']],
            395: [['endAct']],
            401: [['idle']],
          },
        },
        {
          label: '招2',
          from: 405,
          parts: [shot('zh2atm', 420, 'zh2')],
          frames: {
            406: [['addQi', 10]],
            420: [['fire', 'zh2atm', { x: { start: 10, hit: 5 }, y: 0, hold: 1.5, hits: 5, hp: 200 }]],
            430: [['endAct']],
            436: [['idle']],
          },
        },
        {
          label: '招3',
          from: 465,
          parts: [
            box('zh3atm', 467, 468, [-80, -62, 160, 62]),
            box('zh32atm', 477, 478, [-80, -62, 160, 62]),
          ],
          frames: {
            465: [['fc.moveToTarget', 0, 0, true]],
            466: [['addQi', 5]],
            471: [
              ['movePercent', 2, -2.4],
              ['dampingPercent', 0.05, 0.1],
            ],
            486: [['idle']],
          },
        },
        {
          label: '摔1',
          from: 495,
          parts: [box('sh1atm', 496, 497), box('sh12atm', 506, 507)],
          frames: {
            496: [['addQi', 10]],
            515: [['idle']],
          },
        },
        {
          label: '摔2',
          from: 525,
          parts: [box('sh2atm', 526, 527), box('sh21atm', 544, 545), box('sh22atm', 561, 562)],
          frames: {
            526: [['addQi', 20]],
            579: [['idle']],
          },
        },
        {
          label: '必杀',
          from: 587,
          parts: [box('bs1atm', 615, 616)],
          frames: {
            590: [['fx.bisha', false, 'face2']],
            613: [['movePercent', 1, 0], ['fx.endBisha']],
            624: [['if', ['justHit', 'bs1'], [['gotoAndPlay', '必杀1']], [['gotoAndPlay', '必杀0']]]],
          },
        },
        {
          label: '必杀1',
          from: 626,
          parts: [
            box('bs3atm', 629, 630, [0, -110, 155, 110]),
            box('bs3atm', 637, 638),
            box('bs3atm', 645, 646),
            box('bsatm', 655, 656, [-35, -110, 185, 110]),
          ],
          frames: {
            626: [['dampingPercent', 0.2, 0]],
            628: [['fx.shine', 0x049ff7]],
            655: [['fx.shine']],
            665: [['endAct']],
            668: [['gotoAndPlay', '必杀0']],
          },
        },
        {
          label: '必杀0',
          from: 669,
          frames: {
            669: [['dampingPercent', 0.2, 0]],
            680: [['idle']],
          },
        },
        {
          label: '上必杀',
          from: 692,
          parts: [
            box('sbs2atm', 765, 766, [-80, -62, 160, 62]),
            box('sbsatm', 780, 781, [-160, -60, 240, 60]),
          ],
          frames: {
            694: [['fx.bisha', false, 'face1']],
            739: [['fc.moveToTarget', 10, 0, true]],
            748: [['movePercent', 1, 0]],
            763: [['fx.endBisha']],
            772: [['fx.shine']],
            801: [['idle']],
          },
        },
        {
          label: '超必杀',
          from: 816,
          parts: [
            box('cbs1atm', 899, 900, [-80, -62, 160, 62]),
            box('cbs1atm', 907, 908, [-80, -62, 160, 62]),
            box('cbs1atm', 915, 916, [-80, -62, 160, 62]),
            box('cbs1atm', 923, 924, [-80, -62, 160, 62]),
            box('cbs2atm', 938, 939, [-80, -62, 160, 62]),
          ],
          frames: {
            818: [['fx.bisha', true, 'face2']],
            895: [['fx.endBisha']],
            898: [['fc.moveToTarget', 0, null, false]],
            947: [['fx.shine'], ['fx.shine', 0x049ff7]],
            950: [
              ['movePercent', 0, 1],
              ['setTouchFloor', '超必杀2', true],
              ['fc.moveOnce', 0, -150],
              ['gotoAndPlay', 'art1'],
            ],
          },
        },
        {
          label: 'art1',
          from: 951,
          parts: [box('cbs3atm', 951, 967, [-70, -70, 140, 170])],
          frames: {
            967: [['loop', 'art1']],
          },
        },
        {
          label: '超必杀2',
          from: 969,
          parts: [
            box('cbs3atm', 970, 971, [-90, -62, 180, 62]),
            box('cbsatm', 990, 991, [-120, -110, 240, 110]),
          ],
          frames: {
            969: [['fx.shine'], ['fx.shake', 0, 5]],
            1007: [['hurtFly', -15, -5]],
          },
        },
        { label: '防御', from: 1018 },
        { label: '防御恢复', from: 1024 },
        { label: '被打', from: 1038 },
        { label: '击飞', from: 1051 },
        { label: '击飞_落', from: 1056 },
        { label: '击飞_弹', from: 1066 },
        { label: '击飞_倒', from: 1075 },
        {
          label: '击飞_起',
          from: 1084,
          frames: {
            1086: [['movePercent', 0.5, 0]],
            1091: [['idle']],
          },
        },
        {
          label: '起身',
          from: 1100,
          frames: {
            1111: [['idle']],
          },
        },
        {
          label: '开场',
          from: 1123,
          frames: {
            1184: [['idle']],
          },
        },
        {
          label: '胜利',
          from: 1203,
          frames: {
            1225: [['stop']],
          },
        },
        {
          label: '失败',
          from: 1233,
          frames: {
            1253: [['stop']],
          },
        },
      ],
      clips: {
        tz: flight(),
        zh1: flight(),
        zh2: flight(),
      },
    },
  ],
  gaps: ['kj10atm'],
};
