import { attack, type Box, box, type FighterTable, flight, hit, shot } from '../fighter/script/FighterTable';

/** Also hits a target below the diving fighter. */
const DIVE: Box = [-20, -50, 80, 75];

/** A flying tile, seen from its narrow side. A target could never get away from a wider box. */
const EDGE: Box = [-1, -12, 2, 24];

export const zivex_ww: FighterTable = {
  id: 'zivex_ww',
  faces: { face1: 'bsface1', face2: 'bsface2', face3: 'bsface3', face4: 'bsface4' },
  forms: [
    {
      tuning: { speed: 12, jumpPower: 15, heavy: 4, defenseType: 1 },
      hits: [
        hit('tk', 60, 2, 3, 6, 300),
        hit('tz', 80, 5, 3, 8, 800, 0, true),
        hit('k1', 20, 1, 2, 0, 300),
        hit('k2', 60, 3, 7, 0, 400),
        hit('k3', 60, 6, 2, -5, 500),
        hit('k4', 80, 5, 0, 7, 500, 1),
        hit('kj1', 100, 5, 5, 0, 0, 1),
        hit('kj2', 10, 11, 0, 0, 800, 0, true),
        hit('kj21', 120, 3, 15, 0, 0, 1),
        hit('zh1', 20, 1, 2, 0, 500),
        hit('zh11', 20, 2, -4, 0, 500),
        hit('zh2', 100, 5, 5, -15, 1200, 0, true),
        hit('sh1', 0, 11, 0, 0, 1000, 0, true),
        hit('sh12', 50, 6, 5, -3, 1000),
        hit('sh2', 0, 11, 0, 0, 1000, 0, true),
        hit('sh22', 150, 3, 10, 0, 1000, 1),
        hit('zh3', 12, 4, 2, 0, 1000),
        hit('bs1', 30, 4, 6, 0, 800),
        hit('bs2', 130, 5, 10, 0, 0, 1),
        hit('bs123', 50, 1, 0, 20, 2000),
        hit('bs233', 300, 5, 0, -10, 0, 1, true),
        hit('sbs0', 10, 4, 17, 0, 1000),
        hit('sbs1', 40, 4, 0, 0, 1000),
        hit('sbs2', 80, 5, 15, -15, 0, 1, true),
        hit('cbs', 30, 4, 0, -3, 0, 0, true),
      ],
      length: 1282,
      moves: [
        { label: '站立', from: 0, repeat: true },
        {
          label: '走',
          from: 9,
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
            37: [['dash', 2.5], ['setBisha'], ['setBishaUP'], ['setBishaSUPER']],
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
          parts: [box('k1atm', 135, 136, [5, -60, 50, 40])],
          frames: {
            133: [
              ['movePercent', 0.3, 0],
              ['dampingPercent', 0.03, 0],
            ],
            137: [['setAttack', '砍2']],
            145: [['idle']],
          },
        },
        {
          label: '砍2',
          from: 150,
          parts: [box('k1atm', 155, 156)],
          frames: {
            153: [
              ['movePercent', 0.5, 0],
              ['dampingPercent', 0.05, 0],
            ],
            158: [['setAttack', '砍3'], ['setBisha'], ['setSkill2']],
            166: [['endAct']],
            168: [['idle']],
          },
        },
        {
          label: '砍3',
          from: 170,
          parts: [box('k2atm', 174, 175, [5, -60, 85, 40])],
          frames: {
            180: [['setAttack', '砍4'], ['setBisha'], ['setSkill1']],
            190: [['endAct']],
            197: [['idle']],
          },
        },
        {
          label: '砍4',
          from: 199,
          parts: [box('k3atm', 203, 204, [5, -80, 95, 70])],
          frames: {
            201: [
              ['movePercent', 1, 0],
              ['dampingPercent', 0.05, 0],
            ],
            209: [['setBisha'], ['setZhao3'], ['setDash'], ['setAttack', '砍5']],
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
          parts: [box('kj2atm', 257, 258)],
          frames: {
            254: [['addQi', 10]],
            262: [['fx.shine', 0xf81020]],
            269: [['justHitToPlay', 'kj2', '砍技2HIT', false, false]],
            271: [['endAct']],
            285: [['idle']],
          },
        },
        {
          label: '砍技2HIT',
          from: 286,
          parts: [box('kj21atm', 290, 291)],
          frames: {
            295: [['endAct']],
            308: [['idle']],
          },
        },
        {
          label: '招1',
          from: 337,
          parts: [shot('zh1atm', 338, 'zh1', 0)],
          frames: {
            338: [
              ['addQi', 5],
              ['fire', 'zh1atm', { x: { start: 20, hit: 5 }, y: 0, hold: 1, hits: 5 }],
            ],
            341: [['fx.shine', 0xf81020]],
            350: [['setZhao3'], ['setBishaUP']],
            357: [['endAct']],
            361: [['idle']],
          },
        },
        {
          label: '招2',
          from: 365,
          parts: [box('zh2atm', 376, 377, [-80, -62, 160, 62])],
          frames: {
            366: [['addQi', 10]],
            369: [['fc.moveToTarget', 0, 0, true]],
            372: [['fx.shine', 0xf81020]],
            379: [['endAct'], ['setZhao3']],
            385: [['idle']],
          },
        },
        {
          label: '招3',
          from: 402,
          frames: {
            403: [['addQi', 5]],
            411: [
              ['fx.shine', 0xeed630],
              ['fc.moveToTarget', 50, 0, true],
              ['isApplyG', false],
            ],
            435: [['idle']],
          },
        },
        {
          label: '摔1',
          from: 450,
          parts: [box('sh1atm', 451, 452), box('sh12atm', 459, 460)],
          frames: {
            451: [['addQi', 10]],
            465: [['idle']],
          },
        },
        {
          label: '摔2',
          from: 475,
          parts: [box('sh2atm', 476, 477), box('sh22atm', 486, 487)],
          frames: {
            476: [['addQi', 20]],
            494: [['idle']],
          },
        },
        {
          label: '必杀',
          from: 504,
          parts: [box('bs1atm', 546, 547, [-80, -62, 160, 62]), box('bs2atm', 572, 573, [-80, -62, 160, 62])],
          frames: {
            508: [['fx.bisha', false, 'face3']],
            535: [['movePercent', 2, 0], ['fx.endBisha']],
            540: [['movePercent', 0.5, 0]],
            570: [['fx.shine', 0x0098f8]],
            576: [['dampingPercent', 0.05, 0], ['fx.shine']],
            581: [['endAct']],
            595: [['idle']],
          },
        },
        {
          label: '上必杀',
          from: 602,
          parts: [attack('fensheng', 625, 'fensheng')],
          frames: {
            605: [['fx.bisha', false, 'face4']],
            621: [['fx.endBisha']],
            625: [
              [
                'spawn',
                'fensheng',
                {
                  x: { moveToTarget: false, offset: 0 },
                  y: { moveToTarget: false, offset: 0 },
                  applyG: false,
                },
              ],
            ],
            630: [['fx.shine']],
            631: [['fx.shine', 0x600018]],
            642: [['endAct']],
            643: [['idle']],
          },
        },
        {
          label: '超必杀',
          from: 668,
          parts: [attack('fensheng', 718, 'fensheng_2')],
          frames: {
            670: [['fx.bisha', true, 'face4']],
            674: [['fx.shine']],
            718: [
              ['fx.endBisha'],
              [
                'spawn',
                'fensheng',
                {
                  x: { moveToTarget: false, offset: 0 },
                  y: { moveToTarget: false, offset: 0 },
                  applyG: false,
                },
              ],
            ],
            722: [['fx.shine']],
            723: [['fx.shine', 0x650a0c]],
            759: [['endAct'], ['idle']],
          },
        },
        { label: '防御', from: 791 },
        { label: '防御恢复', from: 797 },
        { label: '被打', from: 811 },
        { label: '击飞', from: 824 },
        { label: '击飞_落', from: 829 },
        { label: '击飞_弹', from: 839 },
        { label: '击飞_倒', from: 848 },
        {
          label: '击飞_起',
          from: 857,
          frames: {
            859: [['movePercent', 0.5, 0]],
            863: [['idle']],
          },
        },
        {
          label: '起身',
          from: 888,
          frames: {
            901: [['idle']],
          },
        },
        {
          label: '开场',
          from: 914,
          frames: {
            914: [['fx.startShake', 0, 3]],
            968: [['fx.endShake']],
            1013: [['fx.endShake']],
            1019: [['fx.endWanKai']],
            1029: [['idle']],
          },
        },
        {
          label: '胜利',
          from: 1048,
          frames: {
            1070: [['stop']],
          },
        },
        {
          label: '失败',
          from: 1078,
          frames: {
            1098: [['stop']],
          },
        },
        {
          label: '砍5',
          from: 1192,
          parts: [box('k4atm', 1196, 1199, [-10, -130, 110, 130])],
          frames: {
            1192: [['fx.shadow', 255, 0, 0]],
            1212: [['idle']],
          },
        },
        {
          label: '空中必杀',
          from: 1216,
          frames: {
            1216: [['isApplyG', false]],
            1218: [
              ['isApplyG', false],
              ['fx.bisha', false, 'face4'],
            ],
            1231: [
              ['fx.shine', 0x650a0c],
              ['move', 0, 30],
              ['gotoAndPlay', '233'],
            ],
          },
        },
        {
          label: '233',
          pose: '空中必杀',
          from: 1232,
          parts: [
            box('bs123atm', 1240, 1241, [-60, -80, 120, 130]),
            box('bs233atm', 1245, 1246, [-110, -110, 220, 110]),
          ],
          frames: {
            1239: [['fx.endBisha'], ['fx.shake', 0, 5]],
            1244: [['fx.shine']],
            1245: [['fx.shine', 0x600018]],
            1247: [['gotoAndPlay', '哈哈哈']],
          },
        },
        {
          label: '哈哈哈',
          from: 1248,
          frames: {
            1259: [['endAct']],
            1269: [['idle']],
          },
        },
      ],
      clips: {
        zh1: { ...flight('ware'), parts: [box('main', 0, 13, EDGE)] },
        fensheng: {
          length: 56,
          frames: {
            50: [['endAct']],
          },
          parts: [
            box('sbs0atm', 5, 6, [-60, -120, 260, 120]),
            box('sbs1atm', 8, 9, [-60, -120, 325, 120]),
            box('sbs2atm', 13, 14, [-60, -120, 325, 120]),
          ],
        },
        fensheng_2: {
          length: 56,
          frames: {
            50: [['endAct']],
          },
          parts: [
            box('cbsatm', 4, 5, [-60, -200, 260, 200]),
            box('cbsatm', 7, 8, [-60, -200, 260, 200]),
            box('cbsatm', 10, 11, [-60, -200, 260, 200]),
            box('cbsatm', 13, 14, [-60, -200, 260, 200]),
            box('cbsatm', 16, 17, [-60, -200, 260, 200]),
            box('cbsatm', 19, 20, [-60, -200, 260, 200]),
            box('cbsatm', 22, 23, [-60, -200, 260, 200]),
            box('cbsatm', 25, 26, [-60, -200, 260, 200]),
            box('sbs0atm', 29, 30, [-60, -200, 260, 200]),
          ],
        },
      },
    },
  ],
  gaps: ['zh11', 'zh3'],
};
