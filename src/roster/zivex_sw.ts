import { attack, type Box, box, type FighterTable, flight, hit, shot } from '../fighter/script/FighterTable';

/** Also hits a target below the diving fighter. */
const DIVE: Box = [-20, -50, 80, 75];
/** The hand of a giant puppet. */
const GIANT: Box = [-40, -150, 240, 150];
/** Wide enough for a target that the first hit has pushed away. */
const AFTER: Box = [-20, -140, 380, 140];

export const zivex_sw: FighterTable = {
  id: 'zivex_sw',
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
      tuning: { speed: 10, jumpPower: 15, heavy: 5, defenseType: 1 },
      hits: [
        hit('tk', 40, 3, 3, 6, 300),
        hit('tz', 80, 3, 3, 5, 400),
        hit('k1', 25, 1, 2, 0, 400),
        hit('k2', 50, 3, 10, 0, 600),
        hit('k3', 80, 6, -7, -7, 600),
        hit('kj1', 120, 3, 0, -10, 0, 1),
        hit('kj12', 120, 3, 0, -10, 0, 1),
        hit('kj2', 100, 5, 8, -5, 300, 1),
        hit('zh1', 60, 3, 7, -3, 0, 1),
        hit('zh2', 110, 5, 10, 0, 0, 1),
        hit('zh3', 20, 1, -2, -5, 500),
        hit('zh32', 30, 1, 2, -6, 500),
        hit('zh33', 30, 1, 5, -8, 500, 1),
        hit('sh1', 0, 11, 0, 0, 1000, 0, true),
        hit('sh12', 50, 6, 5, -3, 1000),
        hit('sh2', 0, 11, 0, 0, 1000, 0, true),
        hit('sh22', 150, 3, 10, 0, 1000, 1),
        hit('bs', 60, 3, 5, 0, 500),
        hit('bs1', 230, 5, 20, 0, 0, 1, true),
        hit('sbs', 350, 3, 10, -15, 0, 1),
        hit('cbs', 350, 5, 20, 0, 0, 1),
        hit('cbs2', 100, 5, 20, 0, 1000),
        hit('cbs3', 300, 5, 20, -20, 1000, 1),
      ],
      length: 1175,
      moves: [
        { label: '站立', from: 0, repeat: true },
        {
          label: '走',
          from: 9,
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
          from: 89,
          parts: [box('tkatm', 93, 94)],
          frames: {
            89: [['setAirMove', true]],
            96: [['setSkillAIR', '跳招']],
            100: [['idle']],
          },
        },
        {
          label: '跳招',
          from: 105,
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
          from: 148,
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
          from: 168,
          parts: [box('k2atm', 174, 175)],
          frames: {
            172: [
              ['movePercent', 1.3, 0],
              ['dampingPercent', 0.1, 0],
            ],
            178: [['setBishaSUPER'], ['setSkill2'], ['setZhao2'], ['setAttack', '砍4']],
            184: [['endAct']],
            191: [['idle']],
          },
        },
        {
          label: '砍4',
          from: 199,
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
          parts: [shot('zh1atm', 388, 'zh1')],
          frames: {
            384: [['addQi', 10]],
            388: [['fire', 'zh1atm', { x: { start: 30, add: -1, min: 10 }, y: 0, hold: 0.7, hits: 1 }]],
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
            459: [['setSkill2'], ['setDash']],
            474: [['endAct']],
            480: [['idle']],
          },
        },
        {
          label: '砍技2',
          from: 486,
          parts: [attack('zhua', 496, 'zhua')],
          frames: {
            496: [['addAttacker', 'zhua', { x: { moveToTarget: true, offset: 0 }, applyG: false }]],
            518: [['endAct']],
            528: [['idle']],
          },
        },
        {
          label: '摔1',
          from: 541,
          parts: [box('sh1atm', 542, 543), box('sh12atm', 549, 550)],
          frames: {
            542: [['addQi', 10]],
            555: [['idle']],
          },
        },
        {
          label: '摔2',
          from: 564,
          parts: [box('sh2atm', 565, 566), box('sh22atm', 575, 576)],
          frames: {
            565: [['addQi', 20]],
            583: [['idle']],
          },
        },
        {
          label: '必杀',
          from: 600,
          parts: [shot('bsatm', 630, 'bs'), shot('bsatm', 636, 'bs'), shot('bs1atm', 642, 'bs1')],
          frames: {
            603: [['fx.bisha', false, 'face4']],
            629: [['fx.endBisha']],
            630: [
              ['movePercent', -0.5, 0],
              ['dampingPercent', 0.1, 0],
              ['fx.shine', 0x650a0c],
              ['fire', 'bsatm', { x: { start: 30, add: -1, min: 15 }, y: 0, hold: 60, hits: 1 }],
            ],
            636: [
              ['movePercent', -0.5, 0],
              ['dampingPercent', 0.1, 0],
              ['fx.shine', 0x650a0c],
              ['fire', 'bsatm', { x: { start: 30, add: -1, min: 15 }, y: 0, hold: 60, hits: 1 }],
            ],
            642: [
              ['movePercent', -0.5, 0],
              ['dampingPercent', 0.1, 0],
              ['fx.shine', 0x650a0c],
              ['fire', 'bs1atm', { x: { start: 30, add: -1, min: 15 }, y: 0, hold: 60, hits: 1 }],
            ],
            647: [['endAct']],
            663: [['idle']],
          },
        },
        {
          label: '上必杀',
          from: 718,
          parts: [box('sbsatm', 743, 744, GIANT)],
          frames: {
            720: [['fx.bisha', false, 'face6']],
            741: [['fx.endBisha'], ['fx.shake', 0, 5]],
            746: [['fx.shine']],
            747: [['fx.shine', 0x600018]],
            761: [['endAct']],
            771: [['idle']],
          },
        },
        {
          label: '超必杀',
          from: 784,
          parts: [
            box('cbs2atm', 856, 857, GIANT),
            box('cbsatm', 866, 867, [-20, -140, 430, 140]),
            box('cbs3atm', 876, 877, AFTER),
          ],
          frames: {
            786: [['fx.bisha', true, 'face6']],
            854: [['fx.endBisha']],
            858: [['fx.shine']],
            859: [['fx.shine', 0x650a0c]],
            885: [['endAct']],
            900: [['idle']],
          },
        },
        { label: '防御', from: 919 },
        { label: '防御恢复', from: 925 },
        { label: '被打', from: 939 },
        { label: '击飞', from: 952 },
        { label: '击飞_落', from: 957 },
        { label: '击飞_弹', from: 967 },
        { label: '击飞_倒', from: 976 },
        {
          label: '击飞_起',
          from: 985,
          frames: {
            987: [['movePercent', 0.5, 0]],
            994: [['idle']],
          },
        },
        {
          label: '起身',
          from: 998,
          frames: {
            1009: [['idle']],
          },
        },
        {
          label: '开场',
          from: 1024,
          frames: {
            1024: [['fx.startShake', 0, 3]],
            1062: [['fx.endShake']],
            1074: [['fx.endWanKai']],
            1085: [['idle']],
          },
        },
        {
          label: '胜利',
          from: 1115,
          frames: {
            1137: [['stop']],
          },
        },
        {
          label: '失败',
          from: 1145,
          frames: {
            1165: [['stop']],
          },
        },
      ],
      clips: {
        shou: { length: 17, look: 'ware', parts: [box('k3atm', 5, 6)] },
        zh1: flight('ware'),
        zhua: { length: 25, look: 'ware', parts: [box('kj12atm', 5, 6), box('kj1atm', 14, 15)] },
        bs: flight(),
        bs1: flight(),
      },
    },
  ],
};
