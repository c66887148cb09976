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

/** Reach of the bag on its strap. */
const SWUNG: Box = [0, -62, 85, 52];

export const zivex: FighterTable = {
  id: 'zivex',
  faces: {
    face1: 'bsface1',
    face2: 'bsface2',
    face3: 'bsface3',
    face4: 'bsface4',
    face5: 'bsface5',
    face6: 'bsface6',
  },
  forms: [
    {
      tuning: { speed: 8, jumpPower: 15, heavy: 3, defenseType: 1 },
      voices: { hurt: 'snd_hurt1', fly: 'snd_hurt1', die: 'snd_hurt1' },
      hits: [
        hit('tk', 30, 2, 3, 8, 400),
        hit('tz', 80, 3, 10, 10, 400, 1),
        hit('k1', 20, 2, 2, 0, 300),
        hit('k2', 30, 2, 3, 0, 600),
        hit('k3', 40, 2, 5, 0, 600),
        hit('k4', 50, 3, 5, -7, 500),
        hit('kj1', 100, 5, 8, -1, 0, 1, true),
        hit('kj2', 10, 2, 3, 0, 200),
        hit('kj22', 20, 2, 5, 0, 400),
        hit('kj23', 20, 2, 3, 0, 300),
        hit('kj24', 40, 3, 5, 0, 400),
        hit('kj25', 40, 3, 4, -7, 500),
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
        hit('cbs1', 10, 1, 0, 0, 1000),
        hit('cbs2', 10, 6, 0, -6, 1000),
        hit('cbs3', 30, 4, 0, 10, 1000, 0, true),
        hit('cbs4', 50, 4, 0, 0, 800),
        hit('cbs', 100, 5, 20, 0, 0, 1),
      ],
      length: 1455,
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
        {
          label: '跳招',
          from: 107,

          frames: {
            108: [
              ['addQi', 5],
              ['setTouchFloor', '跳招3', true],
              ['isApplyG', true],
              ['movePercent', -0.5, 0],
              ['fx.shadow', 255, 0, 0],
            ],
            110: [
              ['movePercent', 2, 1.5],
              ['loop', '跳招2'],
            ],
          },
        },
        { label: '跳招2', from: 112, parts: [box('tzatm', 112, 119, [-40, -70, 110, 90])] },
        {
          label: '跳招3',
          pose: '落地',
          from: 120,
          frames: {
            120: [['fx.endShadow']],
            125: [['idle']],
          },
        },
        {
          label: '砍1',
          from: 127,
          parts: [box('k1atm', 130, 131, SWUNG)],
          frames: {
            129: [['movePercent', 0.25, 0]],
            133: [['setAttack', '砍2'], ['setZhao1'], ['setBisha'], ['stopMove']],
            139: [['idle']],
          },
        },
        {
          label: '砍2',
          from: 144,
          parts: [box('k2atm', 148, 149, SWUNG)],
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
          parts: [box('k3atm', 169, 170, SWUNG)],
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
          parts: [box('k4atm', 197, 198, SWUNG)],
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
          parts: [check('kj10atm', 233, 248)],
          frames: {
            221: [['addQi', 10]],
            233: [
              ['setHitTarget', 'kj10atm', '砍技12'],
              ['movePercent', 1.5, 0],
              ['fx.shadow', 255, 0, 0],
              ['fx.dash'],
            ],
            249: [['gotoAndPlay', '砍技12']],
          },
        },
        {
          label: '砍技12',
          from: 251,
          parts: [box('kj1atm', 255, 256, SWUNG)],
          frames: {
            251: [['dampingPercent', 0.2, 0], ['fx.endShadow']],
            259: [['endAct']],
            273: [['idle']],
          },
        },
        {
          label: '砍技2',
          from: 289,
          parts: [
            box('kj2atm', 294, 295, SWUNG),
            box('kj22atm', 302, 303, SWUNG),
            attack('fenshen', 307, 'fenshen', -110),
            attack('fenshen2', 312, 'fenshen2', -260),
          ],
          frames: {
            293: [['movePercent', 0.5, 0]],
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
            407: [['fire', 'zh1atm', { x: { start: 15, hit: 3 }, y: 0, hold: 1, hits: 3 }]],
            410: [['setZhao2'], ['setBisha']],
            419: [['endAct']],
            425: [['idle']],
          },
        },
        {
          label: '招2',
          from: 429,
          parts: [shot('zh2atm', 444, 'zh2')],
          frames: {
            430: [['addQi', 10]],
            444: [['fire', 'zh2atm', { x: { start: 15, hit: 5 }, y: 0, hold: 1.5, hits: 5, hp: 200 }]],
            454: [['endAct']],
            460: [['idle']],
          },
        },
        {
          label: '招3',
          from: 489,
          parts: [
            box('zh3atm', 495, 496, [-80, -62, 160, 62]),
            box('zh3atm', 499, 500, [-80, -62, 160, 62]),
            box('zh32atm', 504, 505, [-80, -62, 160, 62]),
          ],
          frames: {
            490: [['addQi', 5]],
            495: [
              ['movePercent', 2, -1.4],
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
            box('sh12atm', 529, 530, SWUNG),
            box('sh12atm', 534, 535, SWUNG),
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
          parts: [box('bs1atm', 637, 645, [0, -62, 95, 62])],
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
            box('bs3atm', 653, 654),
            box('bs3atm', 657, 658),
            box('bs3atm', 661, 662),
            box('bs3atm', 665, 666),
            box('bs3atm', 669, 670),
            box('bs3atm', 673, 674),
            box('bsatm', 680, 681, [-35, -110, 185, 110]),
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
            box('cbs1atm', 918, 919, [-80, -62, 160, 62]),
            box('cbs1atm', 925, 926, [-80, -62, 160, 62]),
            box('cbs1atm', 932, 933, [-80, -62, 160, 62]),
            box('cbs1atm', 939, 940, [-80, -62, 160, 62]),
            box('cbs2atm', 951, 952, [-80, -62, 160, 62]),
          ],
          frames: {
            842: [['fx.bisha', true, 'face2']],
            910: [['fx.endBisha']],
            911: [['fx.dash']],
            917: [['fc.moveToTarget', 0, null, false]],
            961: [
              ['movePercent', 0, 1],
              ['setTouchFloor', '超必杀1', true],
              ['fc.moveOnce', 0, -150],
              ['fx.shine'],
              ['fx.shine', 0x049ff7],
              ['gotoAndPlay', '超必杀2'],
            ],
          },
        },
        {
          label: '超必杀2',
          from: 962,
          parts: [box('cbs3atm', 962, 974, [-70, -70, 140, 170])],
          frames: {
            974: [['loop', '超必杀2']],
          },
        },
        {
          label: '超必杀1',
          from: 988,
          parts: [attack('lxw', 990, 'lxw')],
          frames: {
            990: [['fx.shine'], ['fx.shake', 0, 5], ['spawn', 'lxw', { applyG: false }]],
            1007: [['hurtFly', -15, -5]],
          },
        },
        { label: '防御', from: 1012 },
        { label: '防御恢复', from: 1018 },
        { label: '被打', from: 1032 },
        { label: '击飞', from: 1045 },
        { label: '击飞_落', from: 1050 },
        { label: '击飞_弹', from: 1060 },
        { label: '击飞_倒', from: 1069 },
        {
          label: '击飞_起',
          from: 1078,
          frames: {
            1080: [['movePercent', 0.5, 0]],
            1085: [['idle']],
          },
        },
        {
          label: '起身',
          from: 1094,
          frames: {
            1105: [['idle']],
          },
        },
        {
          label: '开场',
          from: 1117,
          frames: {
            1178: [['idle']],
          },
        },
        {
          label: '胜利',
          from: 1197,
          frames: {
            1219: [['stop']],
          },
        },
        {
          label: '失败',
          from: 1227,
          frames: {
            1247: [['stop']],
          },
        },
      ],
      clips: {
        fenshen: {
          length: 36,
          frames: {
            1: [['move', 20]],
            6: [['damping', 2]],
            19: [['endAct']],
          },
          parts: [
            box('kj23atm', 7, 8, [-35, -71, 145, 71]),
            box('kj23atm', 12, 13, [-35, -71, 125, 71]),
            box('kj24atm', 20, 21, [-35, -71, 82, 71]),
          ],
          look: 'clone',
        },
        fenshen2: {
          length: 42,
          frames: {
            1: [['move', 25]],
            14: [['damping', 4]],
            21: [['endAct']],
          },
          parts: [box('kj25atm', 13, 18, [-35, -71, 97, 71])],
          look: 'clone',
        },
        zh1: {
          length: 17,
          look: 'parcel',
          moves: [
            { label: 'loop_start', from: 2 },
            { label: 'loop', from: 8 },
            { label: 'hit', from: 9 },
          ],
        },
        zh2: flight('parcel'),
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
        lxw: {
          length: 45,
          frames: {
            39: [['removeSelf']],
          },
          parts: [
            box('cbs4atm', 2, 3, [-130, -130, 260, 130]),
            box('cbs4atm', 7, 8, [-130, -130, 260, 130]),
            box('cbs4atm', 12, 13, [-130, -130, 260, 130]),
            box('cbsatm', 17, 18, [-150, -130, 300, 130]),
          ],
        },
      },
    },
  ],
};
