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

const HAMMER: Box = [0, -62, 80, 52];

export const zivex_qd: FighterTable = {
  id: 'zivex_qd',
  faces: { face1: 'bsface1', face2: 'bsface2', face3: 'bsface3', face4: 'bsface4' },
  forms: [
    {
      tuning: { speed: 10, jumpPower: 16, heavy: 3, defenseType: 1 },
      hits: [
        hit('tk', 30, 2, 3, 8, 400),
        hit('tz', 80, 3, 10, 10, 400, 1),
        hit('k1', 20, 2, 2, 0, 300),
        hit('k2', 30, 2, 3, 0, 600),
        hit('k3', 40, 2, 5, 0, 600),
        hit('k4', 50, 3, 5, -7, 500),
        hit('kj1', 100, 5, 8, -1, 0, 1, true),
        hit('kj2', 10, 2, 3, 0, 200),
        hit('kj22', 20, 3, 5, 0, 400, 1),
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
        hit('cbs1', 15, 1, 0, 0, 1000),
        hit('cbs2', 20, 1, 0, -10, 2000),
        hit('cbs3', 30, 4, 0, 10, 1000, 0, true),
        hit('cbs', 200, 5, 20, 0, 0, 1),
      ],
      length: 1444,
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
              ['movePercent', -0.5, -0.5],
              ['fx.shadow', 255, 0, 0],
            ],
            110: [['movePercent', 2, 1.5]],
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
          from: 120,
          frames: {
            120: [['fx.endShadow']],
            125: [['idle']],
          },
        },
        {
          label: '砍1',
          from: 127,
          parts: [box('k1atm', 131, 132, HAMMER)],
          frames: {
            129: [['movePercent', 0.25, 0]],
            133: [['setAttack', '砍2'], ['setZhao1'], ['setBisha'], ['stopMove']],
            139: [['idle']],
          },
        },
        {
          label: '砍2',
          from: 144,
          parts: [box('k2atm', 149, 150, HAMMER)],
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
          parts: [box('k3atm', 170, 171, HAMMER)],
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
          parts: [box('k4atm', 197, 198, HAMMER)],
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
          parts: [check('kj10atm', 233, 250)],
          frames: {
            221: [['addQi', 10]],
            233: [
              ['setHitTarget', 'kj10atm', '砍技12'],
              ['movePercent', 1.5, 0],
              ['fx.shadow', 255, 0, 0],
              ['fx.dash'],
            ],
          },
        },
        {
          label: '砍技12',
          from: 251,
          parts: [box('kj1atm', 255, 256, HAMMER)],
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
            // Each side of the fighter has its own hit, since the move is too short for five in a row.
            box('kj2atm', 294, 294, [-80, -62, 80, 62]),
            box('kj23atm', 294, 294, [0, -62, 80, 62]),
            box('kj24atm', 298, 299, [-80, -62, 80, 62]),
            box('kj25atm', 298, 299, [0, -62, 80, 62]),
            box('kj22atm', 302, 302, [-80, -130, 200, 130]),
          ],
          frames: {
            289: [['fc.moveToTarget', 0, 0, true]],
            293: [['movePercent', 0.5, 0]],
            301: [['dampingPercent', 0.1, 0]],
            303: [['idle']],
          },
        },
        {
          label: '招1',
          from: 359,
          parts: [shot('zh1atm', 366, 'zh1')],
          frames: {
            360: [['addQi', 5]],
            366: [['fire', 'zh1atm', { x: { start: 15, hit: 3 }, y: 0, hold: 1, hits: 3 }]],
            369: [['setZhao2'], ['setBisha']],
            378: [['endAct']],
            384: [['idle']],
          },
        },
        {
          label: '招2',
          from: 388,
          parts: [shot('zh2atm', 403, 'zh2')],
          frames: {
            389: [['addQi', 10]],
            403: [['fire', 'zh2atm', { x: { start: 10, hit: 5 }, y: 0, hold: 1.5, hits: 5, hp: 200 }]],
            413: [['endAct']],
            419: [['idle']],
          },
        },
        {
          label: '招3',
          from: 448,
          parts: [
            box('zh3atm', 456, 457, [-80, -62, 160, 62]),
            box('zh32atm', 462, 466, [-80, -82, 160, 92]),
          ],
          frames: {
            449: [['addQi', 5]],
            454: [
              ['movePercent', 2, -2.4],
              ['dampingPercent', 0.05, 0.1],
            ],
            469: [['idle']],
          },
        },
        {
          label: '摔1',
          from: 478,
          parts: [
            box('sh1atm', 479, 480),
            box('sh12atm', 483, 484),
            box('sh12atm', 488, 489, HAMMER),
            box('sh12atm', 493, 494, HAMMER),
          ],
          frames: {
            479: [['addQi', 10]],
            498: [['idle']],
          },
        },
        {
          label: '摔2',
          from: 508,
          parts: [
            box('sh2atm', 509, 510),
            box('sh21atm', 516, 517),
            box('sh21atm', 521, 522),
            box('sh21atm', 526, 527),
            box('sh21atm', 531, 532),
            box('sh22atm', 544, 545),
          ],
          frames: {
            509: [['addQi', 20]],
            562: [['idle']],
          },
        },
        {
          label: '必杀',
          from: 570,
          parts: [box('bs1atm', 596, 599)],
          frames: {
            573: [['fx.bisha', false, 'face2']],
            596: [['movePercent', 1, 0], ['fx.endBisha']],
            607: [['if', ['justHit', 'bs1'], [['gotoAndPlay', '必杀1']], [['gotoAndPlay', '必杀0']]]],
          },
        },
        {
          label: '必杀1',
          from: 609,
          parts: [
            box('bs3atm', 612, 613),
            box('bs3atm', 616, 617, [-10, -110, 130, 110]),
            box('bs3atm', 620, 621, [-20, -110, 140, 110]),
            box('bs3atm', 624, 625, [-20, -110, 140, 110]),
            box('bs3atm', 628, 629, [-20, -110, 140, 110]),
            box('bs3atm', 632, 633, [-20, -110, 140, 110]),
            box('bsatm', 639, 640, [-35, -110, 185, 110]),
          ],
          frames: {
            609: [['dampingPercent', 0.2, 0]],
            611: [['fx.shine', 0x049ff7]],
            638: [['fx.shine']],
            648: [['endAct']],
            651: [['gotoAndPlay', '必杀0']],
          },
        },
        {
          label: '必杀0',
          from: 652,
          frames: {
            652: [['dampingPercent', 0.2, 0]],
            663: [['idle']],
          },
        },
        {
          label: '上必杀',
          from: 675,
          parts: [attack('fensheng', 749, 'fensheng')],
          frames: {
            677: [['fx.bisha', false, 'face1']],
            746: [['fx.endBisha']],
            749: [
              [
                'addAttacker',
                'fensheng',
                { x: { moveToTarget: true, offset: 0 }, y: { moveToTarget: false, offset: 0 }, applyG: true },
              ],
              ['fx.shine'],
            ],
            784: [['idle']],
          },
        },
        {
          label: '超必杀',
          from: 799,
          parts: [
            box('cbs1atm', 882, 883, [-80, -62, 160, 62]),
            box('cbs1atm', 890, 891, [-80, -62, 160, 62]),
            box('cbs1atm', 898, 899, [-80, -62, 160, 62]),
            box('cbs1atm', 906, 907, [-80, -62, 160, 62]),
            box('cbs2atm', 921, 922, [-80, -62, 160, 62]),
          ],
          frames: {
            801: [['fx.bisha', false, 'face2']],
            878: [['fx.endBisha']],
            881: [['fc.moveToTarget', 0, null, false]],
            930: [['fx.shine'], ['fx.shine', 0x049ff7]],
            933: [
              ['movePercent', 0, 1],
              ['setTouchFloor', '超必杀2', true],
              ['fc.moveOnce', 0, -150],
              ['gotoAndPlay', 'art1'],
            ],
          },
        },
        {
          label: 'art1',
          from: 934,
          parts: [box('cbs3atm', 934, 950, [-70, -70, 140, 170])],
          frames: {
            950: [['loop', 'art1']],
          },
        },
        {
          label: '超必杀2',
          from: 952,
          parts: [
            box('cbs3atm', 953, 954, [-90, -62, 180, 62]),
            box('cbsatm', 973, 974, [-120, -110, 240, 110]),
          ],
          frames: {
            952: [['fx.shine'], ['fx.shake', 0, 5]],
            990: [['hurtFly', -15, -5]],
          },
        },
        { label: '防御', from: 1001 },
        { label: '防御恢复', from: 1007 },
        { label: '被打', from: 1021 },
        { label: '击飞', from: 1034 },
        { label: '击飞_落', from: 1039 },
        { label: '击飞_弹', from: 1049 },
        { label: '击飞_倒', from: 1058 },
        {
          label: '击飞_起',
          from: 1067,
          frames: {
            1069: [['movePercent', 0.5, 0]],
            1074: [['idle']],
          },
        },
        {
          label: '起身',
          from: 1083,
          frames: {
            1094: [['idle']],
          },
        },
        {
          label: '开场',
          from: 1106,
          frames: {
            1167: [['idle']],
          },
        },
        {
          label: '胜利',
          from: 1186,
          frames: {
            1208: [['stop']],
          },
        },
        {
          label: '失败',
          from: 1216,
          frames: {
            1236: [['stop']],
          },
        },
      ],
      clips: {
        zh1: flight(),
        zh2: flight(),
        fensheng: {
          length: 73,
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
  ],
};
