import { attack, box, check, type FighterTable, hit, shot } from '../fighter/script/FighterTable';

export const zivex1: FighterTable = {
  id: 'zivex1',
  faces: { face1: 'bsface1', face2: 'bsface2', face3: 'bsface3', face4: 'bsface4' },
  forms: [
    {
      tuning: { speed: 12, jumpPower: 16, heavy: 3, defenseType: 1, hp: 1250 },
      hits: [
        hit('tk', 30, 2, 3, 6, 300),
        hit('tz', 50, 3, 3, 5, 400),
        hit('k1', 20, 2, 2, 0, 300),
        hit('k2', 30, 2, 3, 0, 600),
        hit('k3', 40, 2, 5, 0, 600),
        hit('k4', 50, 3, 5, -7, 500),
        hit('kj0', 10, 4, 0, 0, 300, 0, true),
        hit('kj01', 0, 10, -10, 0, 500),
        hit('kj1', 100, 5, 8, -1, 0, 1, true),
        hit('kj2', 10, 2, 3, 0, 200),
        hit('kj22', 20, 2, 5, 0, 400),
        hit('kj23', 40, 3, 3, 0, 300, 1),
        hit('kj24', 40, 3, 5, 0, 400),
        hit('kj25', 40, 3, 4, -7, 400),
        hit('zh1', 20, 1, 3, 0, 300),
        hit('zh2', 20, 1, 5, 0, 300),
        hit('zh3', 100, 3, 5, 5, 500, 1),
        hit('zh32', 60, 3, 8, 0, 0, 1),
        hit('sh1', 0, 11, 0, 0, 1000, 0, true),
        hit('sh13', 50, 3, 5, 0, 1000),
        hit('sh12', 25, 3, 0, 0, 1000),
        hit('sh2', 0, 11, 0, 0, 1000, 0, true),
        hit('sh21', 20, 4, 0, 0, 1000),
        hit('sh22', 20, 4, -10, 0, 1000, 1),
        hit('bs1', 10, 4, 10, 0, 1000),
        hit('bs3', 30, 4, 0, 0, 800),
        hit('bs', 100, 5, 10, 0, 0, 1, true),
        hit('sbs', 30, 4, 0, 0, 800),
        hit('sbs2', 40, 5, 10, 0, 0, 1),
        hit('cbs1', 15, 1, 0, 0, 1000),
        hit('cbs2', 20, 1, 0, -10, 2000),
        hit('cbs24', 20, 1, 0, 0, 2000),
        hit('cbs3', 30, 4, 0, 10, 1000, 0, true),
        hit('cbs4', 35, 4, 0, 0, 1000, 0, true),
        hit('cbs', 200, 5, 20, 0, 0, 1),
      ],
      length: 1466,
      moves: [
        {
          label: '站立',
          from: 0,
          repeat: true,
          frames: {
            0: [['fx.shadow', 255, 0, 0]],
          },
        },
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
              ['dash', 3],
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
          parts: [box('tkatm', 86, 88)],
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
            108: [
              ['addQi', 5],
              ['setTouchFloor', '跳招3', true],
              ['isApplyG', true],
              ['movePercent', 1.5, 1],
            ],
            111: [['fx.shadow', 255, 0, 0]],
          },
        },
        {
          label: '跳招2',
          from: 112,
          parts: [box('tzatm', 112, 118, [-40, -70, 110, 90])],
          frames: {
            118: [['loop', '跳招2']],
          },
        },
        {
          label: '跳招3',
          pose: '落地',
          from: 119,
          frames: {
            120: [['fx.endShadow']],
            125: [['idle']],
          },
        },
        {
          label: '砍1',
          from: 127,
          parts: [box('k1atm', 130, 132)],
          frames: {
            129: [['movePercent', 0.25, 0]],
            133: [['setAttack', '砍2'], ['setZhao1'], ['setBisha'], ['stopMove']],
            139: [['idle']],
          },
        },
        {
          label: '砍2',
          from: 145,
          parts: [box('k2atm', 148, 150)],
          frames: {
            147: [['movePercent', 0.5, 0]],
            153: [['setAttack', '砍3'], ['setZhao1'], ['setBisha'], ['setSkill2']],
            154: [['stopMove']],
            162: [['idle']],
          },
        },
        {
          label: '砍3',
          from: 166,
          parts: [box('k3atm', 169, 171)],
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
          parts: [box('k4atm', 196, 198)],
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
          parts: [
            box('kj0atm', 223, 224),
            box('kj01atm', 225, 226),
            check('kj10atm', 238, 254, [-80, -62, 160, 62]),
          ],
          frames: {
            221: [['addQi', 20]],
            227: [['setBishaSUPER', '超必杀12345']],
            237: [['endAct']],
            238: [
              ['setHitTarget', 'kj10atm', '砍技12'],
              ['movePercent', 3, 0],
              ['fx.shadow', 255, 0, 0],
              ['fx.dash'],
            ],
            255: [['gotoAndPlay', '砍技12']],
          },
        },
        {
          label: '砍技12',
          from: 256,
          parts: [box('kj1atm', 259, 261)],
          frames: {
            256: [['dampingPercent', 0.5, 0], ['fx.endShadow']],
            264: [['endAct']],
            278: [['idle']],
          },
        },
        {
          label: '砍技2',
          from: 300,
          parts: [
            box('kj2atm', 302, 304),
            box('kj22atm', 308, 310),
            attack('fenshen', 312, 'fenshen', 45),
            attack('fenshen2', 317, 'fenshen2', 60),
          ],
          frames: {
            301: [['movePercent', 0.5, 0]],
            307: [['dampingPercent', 0.1, 0]],
            312: [['addAttacker', 'fenshen']],
            317: [['addAttacker', 'fenshen2']],
            332: [['idle']],
            353: [['addQi', 10]],
            357: [['movePercent', 1, 0]],
            363: [['dampingPercent', 0.05, 0]],
            380: [['setBishaUP'], ['setZhao3'], ['setDash']],
            388: [['endAct']],
            394: [['idle']],
          },
        },
        {
          label: '招1',
          from: 405,
          parts: [shot('zh1atm', 412, 'zh1')],
          frames: {
            406: [['addQi', 10]],
            412: [['fire', 'zh1atm', { x: { start: 20, hit: 3 }, y: 0, hold: 2, hits: 3 }]],
            415: [['setZhao2'], ['setBisha']],
            424: [['endAct']],
            430: [['idle']],
          },
        },
        {
          label: '招2',
          from: 434,
          parts: [shot('zh2atm', 449, 'zh2')],
          frames: {
            435: [['addQi', 50]],
            449: [['fire', 'zh2atm', { x: { start: 10, hit: 9 }, y: 0, hold: 2, hits: 10, hp: 5000 }]],
            459: [['endAct']],
            465: [['idle']],
          },
        },
        {
          label: '招3',
          from: 495,
          parts: [
            box('zh3atm', 497, 499, [-80, -62, 160, 62]),
            box('zh32atm', 504, 506, [-80, -62, 160, 62]),
          ],
          frames: {
            496: [
              ['addQi', 5],
              ['movePercent', 2, -2],
              ['dampingPercent', -0.1, 0.1],
            ],
            512: [['idle']],
          },
        },
        {
          label: '摔1',
          from: 524,
          parts: [box('sh1atm', 525, 526), box('sh12atm', 531, 533), box('sh13atm', 537, 539)],
          frames: {
            525: [['addQi', 10]],
            544: [['idle']],
          },
        },
        {
          label: '摔2',
          from: 554,
          parts: [box('sh2atm', 555, 556), box('sh21atm', 572, 574), box('sh22atm', 589, 591)],
          frames: {
            555: [['addQi', 20]],
            608: [['idle']],
          },
        },
        {
          label: '必杀',
          from: 617,
          parts: [box('bs1atm', 643, 645, [-80, -62, 160, 62])],
          frames: {
            619: [['fx.bisha', false, 'face2']],
            642: [['movePercent', 2, 0], ['fx.endBisha']],
            653: [['if', ['justHit', 'bs1'], [['gotoAndPlay', '必杀1']], [['gotoAndPlay', '必杀0']]]],
          },
        },
        {
          label: '必杀1',
          from: 654,
          parts: [
            box('bs3atm', 657, 658),
            box('bs3atm', 665, 666),
            box('bs3atm', 673, 674),
            box('bsatm', 683, 685, [-35, -110, 185, 110]),
          ],
          frames: {
            655: [['dampingPercent', 0.2, 0]],
            657: [['fx.shine', 303095]],
            684: [['fx.shine']],
            694: [['endAct']],
            697: [['gotoAndPlay', '必杀0']],
          },
        },
        {
          label: '必杀0',
          from: 698,
          frames: {
            698: [['dampingPercent', 0.2, 0]],
            709: [['idle']],
          },
        },
        {
          label: '上必杀',
          from: 721,
          parts: [attack('fensheng', 795, 'fensheng')],
          frames: {
            723: [['fx.bisha', false, 'face1']],
            792: [['fx.endBisha']],
            795: [
              [
                'addAttacker',
                'fensheng',
                { x: { moveToTarget: true, offset: 0 }, y: { moveToTarget: true, offset: 0 }, applyG: true },
              ],
              ['fx.shine'],
            ],
            799: [['fc.addHp', 200], ['fx.shine']],
            803: [['fx.shine']],
            807: [['fx.shine']],
            811: [['fx.shine']],
            815: [['fx.shine']],
            819: [['fx.shine']],
            830: [['idle']],
          },
        },
        {
          label: '超必杀12345',
          from: 845,
          parts: [
            box('cbs24atm', 895, 896, [-80, -62, 160, 62]),
            box('cbs24atm', 907, 908, [-80, -62, 160, 62]),
            box('cbs24atm', 919, 920, [-80, -62, 160, 62]),
            box('cbs24atm', 931, 932, [-80, -62, 160, 62]),
            box('cbs4atm', 945, 946, [-80, -62, 160, 62]),
            box('cbs4atm', 955, 956, [-80, -62, 160, 62]),
            box('cbs4atm', 965, 966, [-80, -62, 160, 62]),
            box('cbsatm', 980, 982, [-120, -110, 240, 110]),
          ],
          frames: {
            847: [['fx.bisha', true, 'face2']],
            890: [['fx.endBisha']],
            893: [['fc.moveToTarget', 0, 0, false]],
            1006: [['idle']],
          },
        },
        {
          label: '超必杀',
          from: 1019,
          parts: [
            box('cbs1atm', 1102, 1103, [-80, -62, 160, 62]),
            box('cbs1atm', 1110, 1111, [-80, -62, 160, 62]),
            box('cbs1atm', 1118, 1119, [-80, -62, 160, 62]),
            box('cbs1atm', 1126, 1127, [-80, -62, 160, 62]),
            box('cbs2atm', 1140, 1142, [-80, -62, 160, 62]),
          ],
          frames: {
            1021: [['fx.bisha', true, 'face2']],
            1098: [['fx.endBisha']],
            1101: [['fc.moveToTarget', 0, null, false]],
            1150: [['fx.shine'], ['fx.shine', 303095]],
            1153: [
              ['movePercent', 0, 1],
              ['setTouchFloor', '超必杀2', true],
              ['fc.moveOnce', 0, -200],
              ['gotoAndPlay', 'art1'],
            ],
          },
        },
        {
          label: 'art1',
          from: 1154,
          parts: [box('cbs3atm', 1154, 1170, [-70, -70, 140, 170])],
          frames: {
            1170: [['loop', 'art1']],
          },
        },
        {
          label: '超必杀2',
          from: 1171,
          parts: [
            box('cbs3atm', 1173, 1174, [-90, -62, 180, 62]),
            box('cbsatm', 1192, 1194, [-120, -110, 240, 110]),
          ],
          frames: {
            1172: [['fx.shine'], ['fx.shake', 0, 5]],
            1210: [['hurtFly', -15, -5]],
          },
        },
        { label: '防御', from: 1220 },
        { label: '防御恢复', from: 1226 },
        { label: '被打', from: 1240 },
        { label: '击飞', from: 1253 },
        { label: '击飞_落', from: 1258 },
        { label: '击飞_弹', from: 1268 },
        { label: '击飞_倒', from: 1277 },
        {
          label: '击飞_起',
          from: 1286,
          frames: {
            1289: [['movePercent', 0.5, 0]],
            1294: [['idle']],
          },
        },
        {
          label: '起身',
          from: 1303,
          frames: {
            1314: [['idle']],
          },
        },
        {
          label: '开场',
          from: 1327,
          frames: {
            1387: [['idle']],
          },
        },
        {
          label: '胜利',
          from: 1407,
          frames: {
            1428: [['stop']],
          },
        },
        {
          label: '失败',
          from: 1436,
          frames: {
            1456: [['stop']],
          },
        },
      ],
      clips: {
        fenshen: { length: 24, parts: [box('kj24atm', 3, 5, [-35, -71, 82, 71])], look: 'clone' },
        fenshen2: {
          length: 24,
          parts: [box('kj25atm', 4, 6, [-35, -71, 82, 71]), box('kj23atm', 14, 16, [-35, -71, 82, 71])],
          look: 'clone',
        },
        zh1: {
          length: 14,
          moves: [
            { label: 'loop', from: 5 },
            { label: 'hit', from: 6 },
          ],
        },
        zh2: {
          length: 14,
          moves: [
            { label: 'loop', from: 5 },
            { label: 'hit', from: 6 },
          ],
        },
        fensheng: {
          length: 36,
          parts: [box('sbsatm', 4, 5), box('sbsatm', 10, 11), box('sbsatm', 16, 17), box('sbs2atm', 24, 26)],
        },
      },
    },
  ],
};
