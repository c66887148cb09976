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

/** Hits on both sides of the fighter. */
const CROWD: Box = [-90, -150, 180, 150];

export const sagal: FighterTable = {
  id: 'sagal',
  faces: { face1: 'bsface1', face2: 'bsface2', face3: 'bsface3', face4: 'bsface4' },
  forms: [
    {
      tuning: { speed: 10, jumpPower: 13, heavy: 4, defenseType: 0 },
      hits: [
        hit('zl', 40, 7, 10, -2, 0, 1),
        hit('tk', 30, 2, 2, 0, 450),
        hit('tz', 80, 6, 3, 0, 400, 1),
        hit('k1', 20, 2, 2, 0, 300),
        hit('k2', 15, 2, 4, 0, 400),
        hit('k3', 40, 1, 4, 0, 500),
        hit('k4', 50, 3, 5, 0, 500),
        hit('k5', 50, 3, -5, 0, 500),
        hit('k6', 25, 11, 3, 0, 500, 0, true),
        hit('k16', 25, 6, -2, 0, 400, 1, true),
        hit('kj1', 50, 6, 6, -2, 400),
        hit('kj12', 50, 6, 2, 6, 400, 1),
        hit('kj2', 20, 2, 25, 0, 500),
        hit('kj21', 25, 2, 5, -2, 500, 1),
        hit('zh1', 20, 6, 8, 0, 500),
        hit('zh12', 20, 2, 5, 0, 600),
        hit('zh21', 20, 2, 0, 0, 500),
        hit('zh20', 110, 6, 6, 0, 500),
        hit('zh3', 70, 4, 0, 0, 40),
        hit('zh30', 80, 5, 8, -3, 900),
        hit('sh1', 0, 11, 0, 0, 1000, 0, true),
        hit('sh12', 50, 1, 3, 0, 1000),
        hit('sh2', 0, 11, 0, 0, 1000, 0, true),
        hit('sh20', 50, 6, 3, 0, 1000),
        hit('bs', 100, 5, 1, 0, 500),
        hit('bs2', 90, 5, 3, 0, 0, 1),
        { ...hit('sbs', 80, 3, 3, 0, 800), checkDirect: false },
        { ...hit('sbs12', 30, 4, 1, 0, 800), checkDirect: false },
        { ...hit('sbs20', 160, 5, 5, -3, 0, 1), checkDirect: false },
        hit('cbs', 50, 6, 2, 0, 2000, 0, true),
        hit('cbs2', 25, 3, 0, 0, 3000, 0, true),
        hit('cbs20', 25, 3, 2, 0, 3000, 0, true),
        hit('cbs3', 50, 3, 0, -8, 3000, 0, true),
        hit('cbs4', 50, 7, 0, 8, 3000, 0, true),
        hit('cbs5', 25, 2, 0, 0, 3000, 0, true),
        hit('cbs50', 50, 7, 0, 0, 3000, 0, true),
        hit('cbs6', 16, 7, 0, 0, 3000, 0, true),
        hit('cbs7', 16, 2, 0, 0, 3000, 0, true),
        hit('cbs8', 40, 6, 0, 0, 3000, 0, true),
        hit('cbs9', 30, 1, 0, 0, 3000, 0, true),
        hit('cbs10', 30, 2, 0, 0, 3000, 0, true),
        hit('cbs11', 50, 3, 10, -6, 0, 1, true),
      ],
      length: 1389,
      moves: [
        { label: '站立', from: 0, repeat: true },
        {
          label: '走',
          from: 9,
          frames: {
            9: [['fx.shadow', 0, 191, 255]],
            13: [['fx.walk']],
            21: [['fx.walk']],
            23: [['loop', '走']],
            32: [['fx.endShadow']],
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
              ['fx.shadow', 0, 191, 255],
              ['fx.dash'],
            ],
            43: [['dashStop']],
            48: [['idle']],
          },
        },
        {
          label: '起跳',
          from: 53,
          frames: {
            53: [['fx.shadow', 0, 191, 255]],
          },
        },
        { label: '跳', from: 58 },
        { label: '跳中', from: 63 },
        {
          label: '落',
          from: 68,
          frames: {
            72: [['fx.endShadow']],
          },
        },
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
          parts: [box('tkatm', 87, 88, [-5, -50, 85, 100])],
          frames: {
            84: [
              ['setAirMove', false],
              ['isApplyG', false],
            ],
            88: [['setSkillAIR', '跳招']],
            95: [['idle']],
          },
        },
        {
          label: '跳招',
          from: 100,
          parts: [box('tzatm', 103, 104, [-5, -50, 85, 100])],
          frames: {
            100: [['addQi', 5]],
            104: [['gotoAndPlay', '跳招2']],
          },
        },
        {
          label: '跳招2',
          from: 105,
          frames: {
            110: [['idle']],
            112: [['gotoAndPlay', '跳招3']],
          },
        },
        { label: '跳招3', from: 113 },
        {
          label: '砍1',
          from: 120,
          parts: [box('k1atm', 124, 125)],
          frames: {
            122: [['movePercent', 0.25, 0]],
            126: [['setAttack', '砍2'], ['setZhao1'], ['setBisha'], ['stopMove']],
            135: [['idle']],
          },
        },
        {
          label: '砍2',
          from: 137,
          parts: [box('k2atm', 139, 140)],
          frames: {
            137: [['movePercent', 1, 0]],
            146: [['setAttack', '砍3'], ['setZhao1'], ['setBisha'], ['setSkill2']],
            147: [['stopMove']],
            155: [['idle']],
          },
        },
        {
          label: '砍3',
          from: 157,
          parts: [box('k3atm', 158, 159)],
          frames: {
            157: [
              ['movePercent', 1.3, 0],
              ['dampingPercent', 0.1, 0],
            ],
            160: [['setBishaSUPER'], ['setSkill1'], ['setZhao2'], ['setAttack', '砍4']],
            181: [['idle']],
          },
        },
        {
          label: '砍4',
          from: 186,
          parts: [box('k4atm', 188, 189)],
          frames: {
            186: [['movePercent', 1, 0]],
            192: [['setBishaUP'], ['setZhao3'], ['setDash'], ['setAttack', '砍5']],
            193: [['stopMove']],
            207: [['idle']],
          },
        },
        {
          label: '砍5',
          from: 217,
          parts: [box('k5atm', 218, 219)],
          frames: {
            217: [['movePercent', -1, 0]],
            220: [
              ['setAttack', '砍6'],
              ['setZhao1'],
              ['setBishaUP'],
              ['setAttackAIR'],
              ['setSkill1'],
              ['stopMove'],
            ],
            240: [['idle']],
          },
        },
        {
          label: '砍6',
          from: 261,
          parts: [box('k6atm', 263, 264), box('k16atm', 272, 273, [5, -58, 80, 40])],
          frames: {
            261: [['movePercent', -1, 0]],
            263: [['stopMove']],
            281: [['idle']],
          },
        },
        {
          label: '砍技1',
          from: 309,
          parts: [box('kj1atm', 313, 314, [-80, -62, 160, 62])],
          frames: {
            310: [['addQi', 8]],
            312: [['fc.moveToTarget', -5, null, false]],
            315: [['setSkill1', '砍技12'], ['setAttack'], ['setZhao1'], ['setBishaUP'], ['setBishaSUPER']],
            339: [['idle']],
          },
        },
        {
          label: '砍技12',
          from: 340,
          parts: [box('kj12atm', 344, 345)],
          frames: {
            368: [['idle']],
          },
        },
        {
          label: '砍技2',
          from: 378,
          parts: [box('kj2atm', 390, 391), box('kj21atm', 426, 427, [0, -62, 130, 62])],
          frames: {
            388: [['movePercent', 1, 0]],
            428: [['stopMove']],
            435: [['idle']],
          },
        },
        {
          label: '招1',
          from: 436,
          parts: [check('zh1', 439, 442), box('zh1atm', 440, 441)],
          frames: {
            437: [
              ['addQi', 5],
              ['setHitTarget', 'zh1', '水'],
            ],
            443: [['idle']],
          },
        },
        {
          label: '水',
          from: 444,
          parts: [box('zh12atm', 448, 449, [0, -62, 130, 62]), box('zh21atm', 456, 457, [0, -62, 140, 62])],
          frames: {
            464: [['setZhao3'], ['setAllAct']],
            467: [['idle']],
          },
        },
        {
          label: '招2',
          from: 468,
          pose: '防御',
          frames: {
            468: [['setHurtAction', '招20']],
            469: [['addQi', 5]],
            483: [['endAct']],
            498: [['idle']],
          },
        },
        {
          label: '招20',
          from: 499,
          parts: [box('zh20atm', 501, 502, [-20, -62, 125, 62])],
          frames: {
            499: [['fc.moveToTarget', 60, 0, true]],
            501: [['setZhao1'], ['setZhao3'], ['setBisha'], ['setBishaUP'], ['setSkill1']],
            503: [['endAct']],
            508: [['idle']],
          },
        },
        {
          label: '招3',
          from: 528,
          parts: [check('zh3', 531, 546), box('zh3atm', 532, 533)],
          frames: {
            529: [
              ['addQi', 5],
              ['setHitTarget', 'zh3', '水炮'],
            ],
            547: [['idle']],
          },
        },
        {
          label: '水炮',
          from: 548,
          parts: [shot('zh30atm', 548, 'zh30')],
          frames: {
            548: [['fire', 'zh30atm', { x: { start: 10, hit: 2 }, y: 0, hold: 2, hits: 1 }]],
            557: [['setBisha'], ['setBishaUP'], ['setBishaSUPER'], ['setAllAct']],
            564: [['idle']],
          },
        },
        {
          label: '摔1',
          from: 565,
          parts: [box('sh1atm', 566, 567), box('sh12atm', 576, 577)],
          frames: {
            566: [['addQi', 5]],
            574: [['setAllAct']],
            585: [['idle']],
          },
        },
        {
          label: '摔2',
          from: 595,
          parts: [box('sh2atm', 596, 597), box('sh20atm', 611, 612)],
          frames: {
            596: [['addQi', 20]],
            606: [['setAllAct']],
            625: [['idle']],
          },
        },
        {
          label: '必杀',
          from: 657,
          parts: [
            box('bsatm', 697, 698, [-20, -130, 200, 130]),
            box('bs2atm', 712, 716, [-40, -130, 240, 130]),
          ],
          frames: {
            657: [['fx.bisha', false, 'face2']],
            695: [['fx.endBisha']],
            729: [['idle']],
          },
        },
        {
          label: '上必杀',
          from: 780,
          parts: [check('sbs', 817, 827, [0, -110, 170, 110]), box('sbsatm', 817, 820, [0, -110, 170, 110])],
          frames: {
            780: [['fx.bisha', false, 'face2']],
            817: [['setHitTarget', 'sbs', '水瀑'], ['fx.endBisha']],
            828: [['idle']],
          },
        },
        {
          label: '水瀑',
          from: 829,
          parts: [attack('fensheng', 829, 'fensheng')],
          frames: {
            829: [
              [
                'addAttacker',
                'fensheng',
                {
                  x: { moveToTarget: true, offset: -100 },
                  y: { moveToTarget: false, offset: 0 },
                  applyG: false,
                },
              ],
            ],
            882: [['idle']],
          },
        },
        {
          label: '超必杀',
          from: 904,
          parts: [box('cbsatm', 954, 955), check('cbs', 958, 961)],
          frames: {
            904: [['fx.bisha', false, 'face1']],
            952: [['fx.endBisha']],
            958: [
              ['fc.moveToTarget', -15, null, false],
              ['setHitTarget', 'cbs', '超必杀2'],
            ],
            962: [['idle']],
          },
        },
        {
          label: '超必杀2',
          from: 963,
          parts: [
            box('cbs2atm', 965, 966, CROWD),
            box('cbs20atm', 970, 971, CROWD),
            box('cbs3atm', 975, 976, CROWD),
            attack('fensheng', 977, 'slate'),
            shot('cbs4atm', 997, 'cbs4'),
            box('cbs5atm', 1009, 1010, CROWD),
            box('cbs50atm', 1019, 1020, CROWD),
            attack('fensheng', 1030, 'shutter'),
            attack('fensheng', 1042, 'gate'),
            box('cbs8atm', 1067, 1068, CROWD),
            box('cbs9atm', 1078, 1079, CROWD),
            box('cbs10atm', 1089, 1090, CROWD),
            box('cbs11atm', 1102, 1106, CROWD),
          ],
          frames: {
            977: [
              [
                'addAttacker',
                'fensheng',
                {
                  x: { moveToTarget: true, offset: -10 },
                  y: { moveToTarget: false, offset: 0 },
                  applyG: false,
                },
              ],
            ],
            997: [
              [
                'fire',
                'cbs4atm',
                { x: { start: 5, add: 1, max: 15 }, y: { start: -5, add: -1, max: -15 }, hold: 1, hits: 1 },
              ],
            ],
            1030: [
              [
                'addAttacker',
                'fensheng',
                {
                  x: { moveToTarget: true, offset: -35 },
                  y: { moveToTarget: false, offset: 0 },
                  applyG: false,
                },
              ],
            ],
            1042: [
              [
                'addAttacker',
                'fensheng',
                {
                  x: { moveToTarget: true, offset: -118 },
                  y: { moveToTarget: false, offset: 0 },
                  applyG: false,
                },
              ],
            ],
            1135: [['idle']],
          },
        },
        {
          label: '防御',
          from: 1136,
          frames: {
            1136: [
              ['addQi', 0.3],
              ['fc.addHp', 0.3],
            ],
          },
        },
        { label: '防御恢复', from: 1142 },
        { label: '被打', from: 1154 },
        { label: '击飞', from: 1167 },
        { label: '击飞_落', from: 1172 },
        { label: '击飞_弹', from: 1182 },
        { label: '击飞_倒', from: 1191 },
        {
          label: '击飞_起',
          from: 1200,
          frames: {
            1212: [['idle']],
          },
        },
        {
          label: '起身',
          from: 1216,
          frames: {
            1227: [['idle']],
          },
        },
        {
          label: '开场',
          from: 1239,
          frames: {
            1296: [['idle']],
          },
        },
        {
          label: '胜利',
          from: 1319,
          frames: {
            1358: [['stop']],
          },
        },
        {
          label: '失败',
          from: 1359,
          frames: {
            1379: [['stop']],
          },
        },
      ],
      clips: {
        zh30: flight(),
        fensheng: {
          length: 24,
          parts: [
            box('sbs12atm', 3, 11, [-45, -100, 190, 100]),
            box('sbs20atm', 13, 16, [-45, -100, 190, 100]),
          ],
        },
        slate: { length: 24 },
        shutter: { length: 24, parts: [box('cbs6atm', 3, 11, [-70, -110, 160, 110])] },
        gate: { length: 24, parts: [box('cbs7atm', 3, 14, [-20, -110, 220, 110])] },
        cbs4: flight(),
      },
    },
  ],
  gaps: ['zl'],
};
