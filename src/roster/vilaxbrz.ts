import {
  attack,
  type Box,
  box,
  type FighterTable,
  flight,
  hit,
  point,
  shot,
} from '../fighter/script/FighterTable';

/** Short, as the fighter doesn't step forward to hit. */
const ARMS: Box = [0, -58, 58, 46];
/** Reaches from a jumping fighter down to a standing target. */
const LANDING: Box = [-10, -45, 70, 95];

const PILE: Box = [-20, -110, 210, 110];

export const vilaxbrz: FighterTable = {
  id: 'vilaxbrz',
  faces: { face1: 'bsface1', face2: 'bsface2', face3: 'bsface3', face4: 'bsface4', face5: 'bsface5' },
  forms: [
    {
      tuning: { speed: 14, jumpPower: 16, heavy: 3, defenseType: 1 },
      hits: [
        hit('sb', 50, 1, 0, 0, 500),
        hit('tk', 50, 3, 0, 0, 500),
        hit('tkatm', 50, 2, 2, 0, 500),
        hit('tz', 100, 6, 2, 0, 540),
        hit('k1', 50, 3, 0, 0, 500),
        hit('k2', 50, 1, 0, 0, 600),
        hit('k2atm', 50, 9, 0, 0, 600, 0, true),
        hit('k3', 50, 1, 0, 0, 600),
        hit('k3atm', 50, 9, 0, 0, 600),
        hit('k4', 50, 1, 0, 0, 500),
        hit('k4atm', 50, 9, 2, 0, 500, 1, true),
        hit('kj1', 50, 2, 0, -2, 500),
        hit('kj1atm', 100, 9, 0, 0, 500, 1, true),
        hit('kj2', 50, 2, 8, 0, 500),
        hit('kj2atm', 100, 9, 0, 0, 500, 1, true),
        hit('zh1', 50, 2, 0, 0, 500),
        hit('zh1atm', 100, 9, 8, 0, 500, 1, true),
        hit('zh2', 150, 7, 0, 0, 500, 1),
        hit('zh3', 80, 7, 5, 0, 500),
        hit('zh3atm', 30, 7, 8, 0, 500, 1),
        hit('sh1', 0, 11, 0, 0, 1000, 0, true),
        hit('sh1atm', 50, 3, 5, 0, 1000),
        hit('sh2', 0, 11, 0, 0, 1000, 0, true),
        hit('sh2atm', 50, 3, 5, 0, 1000),
        hit('bs', 10, 2, 0, 0, 1000),
        hit('bs1', 40, 5, 30, 0, 500, 1, true),
        { ...hit('sbs', 100, 11, 0, 0, 1000, 0, true), checkDirect: false },
        { ...hit('sbs1', 150, 2, 30, -5, 0, 1), checkDirect: false },
        hit('cbs', 100, 7, 0, 0, 1000),
        hit('cbs1', 50, 2, 0, -3, 1000),
        hit('cbs2', 200, 2, 0, 0, 0, 1, true),
      ],
      length: 1190,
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
          parts: [box('tk', 86, 87, LANDING), box('tkatm', 89, 90, LANDING)],
          frames: {
            84: [['isApplyG', false]],
            91: [['setSkillAIR', '跳招'], ['setAllAct']],
            95: [['idle']],
          },
        },
        {
          label: '跳招',
          from: 99,
          frames: {
            100: [
              ['isApplyG', false],
              ['setAirMove', true],
            ],
            104: [['endAct'], ['gotoAndPlay', '跳招2']],
          },
        },
        {
          label: '跳招2',
          from: 105,
          parts: [box('tzatm', 109, 110, LANDING)],
          frames: {
            106: [['setAllAct']],
            112: [['gotoAndPlay', '跳招3']],
          },
        },
        {
          label: '跳招3',
          from: 113,
          frames: {
            113: [['idle']],
          },
        },
        {
          label: '砍1',
          from: 117,
          parts: [box('k1atm', 124, 125, ARMS)],
          frames: {
            124: [['setAttack', '砍2'], ['setZhao1'], ['setBisha']],
            132: [['idle']],
          },
        },
        {
          label: '砍2',
          from: 136,
          parts: [box('k2', 143, 144, ARMS), box('k2atm', 148, 149, ARMS)],
          frames: {
            143: [['setAttack', '砍3'], ['setZhao1'], ['setBisha'], ['setSkill2']],
            151: [['idle']],
          },
        },
        {
          label: '砍3',
          from: 156,
          parts: [box('k3', 163, 164, ARMS), box('k3atm', 169, 170, ARMS)],
          frames: {
            163: [['setBishaSUPER'], ['setSkill1'], ['setZhao2'], ['setAttack', '砍4']],
            172: [['idle']],
          },
        },
        {
          label: '砍4',
          from: 183,
          parts: [box('k4', 191, 192, ARMS), box('k4atm', 197, 198, ARMS)],
          frames: {
            191: [['setBishaUP'], ['setZhao3'], ['setDash']],
            201: [['idle']],
          },
        },
        {
          label: '砍技1',
          from: 212,
          parts: [box('kj1', 222, 223), box('kj1atm', 231, 232)],
          frames: {
            214: [['addQi', 10]],
            238: [['idle']],
          },
        },
        {
          label: '砍技2',
          from: 243,
          parts: [box('kj2', 252, 253), box('kj2atm', 258, 259, [0, -62, 140, 62])],
          frames: {
            273: [['idle']],
          },
        },
        {
          label: '招1',
          from: 302,
          parts: [box('zh1', 312, 313, [-80, -62, 160, 62]), box('zh1atm', 320, 321, [-80, -62, 160, 62])],
          frames: {
            303: [['addQi', 5]],
            310: [['movePercent', 2, 0]],
            320: [['dampingPercent', 10, 0]],
            327: [['idle']],
          },
        },
        {
          label: '招2',
          from: 330,
          parts: [attack('fensheng', 333, 'fensheng')],
          frames: {
            331: [['addQi', 10]],
            333: [
              [
                'addAttacker',
                'fensheng',
                {
                  x: { moveToTarget: true, offset: -35 },
                  y: { moveToTarget: false, offset: 0 },
                  applyG: true,
                },
              ],
            ],
            371: [['idle']],
          },
        },
        {
          label: '招3',
          from: 384,
          parts: [shot('zh3', 393, 'zh3'), shot('zh3', 397, 'zh3'), shot('zh3atm', 401, 'zh3_2')],
          frames: {
            392: [['addQi', 5]],
            393: [['fire', 'zh3', { x: { start: 14, add: 2, max: 25 }, y: 0, hold: 80, hits: 1 }]],
            397: [['fire', 'zh3', { x: { start: 14, add: 2, max: 25 }, y: 0, hold: 80, hits: 1 }]],
            401: [['fire', 'zh3atm', { x: { start: 14, add: 2, max: 25 }, y: 0, hold: 100, hits: 1 }]],
            412: [['idle']],
          },
        },
        {
          label: '摔1',
          from: 421,
          parts: [box('sh1', 422, 423), box('sh1atm', 432, 433)],
          frames: {
            422: [['addQi', 10]],
            429: [['setAllAct']],
            441: [['idle']],
          },
        },
        {
          label: '摔2',
          from: 451,
          parts: [box('sh2', 452, 453), box('sh2atm', 462, 463)],
          frames: {
            452: [['addQi', 20]],
            459: [['setAllAct']],
            470: [['idle']],
          },
        },
        {
          label: '必杀',
          from: 485,
          parts: [
            box('bsatm', 518, 519),
            point('mc1', 525, 629),
            box('bsatm', 530, 588),
            box('bs1atm', 631, 632),
          ],
          frames: {
            487: [['fx.bisha', false, 'face2']],
            516: [['fx.endBisha']],
            525: [['moveTarget', { followmc: 'mc1', speed: { x: 70, y: 15 } }]],
            630: [['moveTarget']],
            640: [['endAct']],
            652: [['idle']],
          },
        },
        {
          label: '上必杀',
          from: 687,
          parts: [
            box('sbsatm', 729, 730, [-80, -62, 160, 62]),
            box('sbs1atm', 744, 745, [-80, -62, 160, 62]),
          ],
          frames: {
            689: [['fx.bisha', false, 'face2']],
            726: [['fx.endBisha']],
            727: [['fc.moveToTarget', -10, null, false]],
            758: [['idle']],
          },
        },
        {
          label: '超必杀',
          from: 811,
          parts: [
            box('cbsatm', 840, 841, PILE),
            box('cbs1atm', 850, 858, PILE),
            box('cbs2atm', 867, 868, PILE),
          ],
          frames: {
            813: [['fx.bisha', true, 'face1']],
            838: [['fx.endBisha']],
            880: [['idle']],
          },
        },
        { label: '防御', from: 945 },
        { label: '防御恢复', from: 951 },
        { label: '被打', from: 965 },
        { label: '击飞', from: 978 },
        { label: '击飞_落', from: 983 },
        { label: '击飞_弹', from: 993 },
        { label: '击飞_倒', from: 1002 },
        {
          label: '击飞_起',
          from: 1011,
          frames: {
            1019: [['idle']],
          },
        },
        {
          label: '起身',
          from: 1028,
          frames: {
            1039: [['idle']],
          },
        },
        {
          label: '开场',
          from: 1052,
          frames: {
            1112: [['idle']],
          },
        },
        {
          label: '胜利',
          from: 1132,
          frames: {
            1153: [['stop']],
          },
        },
        {
          label: '失败',
          from: 1161,
          frames: {
            1181: [['stop']],
          },
        },
      ],
      clips: {
        fensheng: { length: 24, parts: [box('zh2atm', 10, 11)] },
        zh3: flight('blade'),
        zh3_2: flight('blade'),
      },
    },
  ],
  gaps: ['sb'],
};
