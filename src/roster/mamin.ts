import type { AttackScript } from '../fighter/script/commands';
import { attack, type Box, box, check, type FighterTable, hit, point } from '../fighter/script/FighterTable';

/** Allows one double at a time: blocks `bisha` until the double is done, then allows it if the fighter can walk. */
const oneDouble = ({ attacker }: AttackScript) =>
  attacker.onEachFrame(() => {
    const owner = attacker.owner_mc_ctrler;
    const action = owner?.getAction();
    if (!owner || !action) return;
    if (attacker.frame < 48) action.bisha = null;
    else if (action.moveLeft !== null) owner.setBisha();
  });

/** Also hits a target that the fighter flies over. */
const DIVE: Box = [-25, -50, 70, 90];

export const mamin: FighterTable = {
  id: 'mamin',
  faces: { face1: 'mamin', face2: 'bsface2', face3: 'bsface3', face4: 'bsface4' },
  forms: [
    {
      tuning: { speed: 14, jumpPower: 17, heavy: 3, defenseType: 2 },
      hits: [
        hit('tk', 100, 6, 4, 0, 450),
        hit('tz', 150, 6, 5, 0, 400, 1, true),
        hit('k1', 50, 1, 4, 0, 450),
        hit('k2', 30, 2, 3, 0, 600),
        hit('WI1', 50, 6, 7, 0, 700, 0, true),
        hit('WI2', 20, 1, 0, 0, 700, 0, true),
        hit('WI3', 20, 6, 0, 0, 500, 1, true),
        hit('k3', 40, 2, 5, 0, 600),
        hit('k4', 50, 6, 7, -7, 500, 1, true),
        hit('rong', 25, 6, 0, 0, 50000, 0, true),
        hit('UI', 200, 6, 7, 0, 500, 1, true),
        hit('WU', 20, 1, 0, 0, 500),
        hit('I', 10, 1, 0, 0, 500),
        hit('WUI', 100, 6, 0, 0, 500, 1, true),
        hit('I2', 30, 6, 0, 0, 500, 1, true),
        hit('SJ', 15, 1, 28, 0, 200, 0, true),
        hit('SJ2', 150, 6, 28, 0, 200, 1, true),
        hit('WJ', 200, 6, 5, -12, 500, 1, true),
        hit('SU', 15, 4, 0, 0, 500),
        hit('SUend', 50, 5, 0, 0, 500, 1, true),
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
        hit('sh12', 50, 6, 5, 0, 1000),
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
      length: 1640,
      moves: [
        { label: '站立', from: 0, repeat: true },
        {
          label: '走',
          from: 13,
          frames: {
            15: [['fx.walk']],
            17: [['loop', '走']],
          },
        },
        {
          label: '瞬步',
          from: 37,
          noBody: [[37, 45]],
          frames: {
            37: [['dash', 2.5], ['setBisha'], ['setBishaUP'], ['setBishaSUPER']],
            45: [['dashStop']],
            49: [['idle']],
          },
        },
        { label: '起跳', from: 57 },
        { label: '跳', from: 62 },
        { label: '跳中', from: 67 },
        { label: '落', from: 72 },
        {
          label: '落地',
          from: 77,
          frames: {
            83: [['idle']],
          },
        },
        {
          label: '跳砍',
          from: 88,
          parts: [box('tkatm', 90, 93, [0, -48, 42, 56])],
          frames: {
            88: [
              ['setAirMove', true],
              ['isApplyG', false],
            ],
            94: [['setSkillAIR'], ['setSkill1']],
            96: [['idle']],
          },
        },
        {
          label: '跳招',
          from: 104,
          parts: [box('tz', 107, 108)],
          frames: {
            104: [
              ['isApplyG', false],
              ['setAirMove', true],
            ],
            113: [['idle']],
          },
        },
        {
          label: '砍1',
          from: 131,
          parts: [box('k1atm', 134, 135)],
          frames: {
            133: [['movePercent', 0.25, 0]],
            138: [
              ['setAttack', '砍2'],
              ['setSkill1'],
              ['setSkill2'],
              ['setZhao1'],
              ['setZhao2'],
              ['setZhao3'],
              ['setBisha'],
              ['setBishaUP'],
              ['setBishaSUPER'],
              ['stopMove'],
            ],
            149: [['idle']],
          },
        },
        {
          label: '砍2',
          from: 150,
          parts: [box('k1atm', 153, 154, [-5, -62, 95, 52])],
          frames: {
            152: [['movePercent', 0.5, 0]],
            157: [
              ['setAttack', '砍3'],
              ['setSkill1'],
              ['setSkill2'],
              ['setZhao1'],
              ['setZhao2'],
              ['setZhao3'],
              ['setBisha'],
              ['setBishaUP'],
              ['setBishaSUPER'],
              ['stopMove'],
            ],
            169: [['idle']],
          },
        },
        {
          label: '砍3',
          from: 172,
          parts: [box('k1atm', 175, 176)],
          frames: {
            174: [
              ['movePercent', 0.7, 0],
              ['damping', 0.2, 0],
            ],
            179: [
              ['setSkill1'],
              ['setSkill2'],
              ['setZhao1'],
              ['setZhao2'],
              ['setZhao3'],
              ['setBisha'],
              ['setBishaUP'],
              ['setBishaSUPER'],
              ['setAttack', '砍4'],
              ['stopMove'],
            ],
            186: [['endAct']],
            198: [['idle']],
          },
        },
        {
          label: '砍4',
          from: 201,
          parts: [box('k4', 204, 205)],
          frames: {
            203: [
              ['movePercent', 1, 0],
              ['damping', 0.5, 0],
            ],
            215: [['idle']],
          },
        },
        {
          label: '砍技1',
          from: 228,
          noBody: [[232, 251]],
          parts: [box('SJ', 232, 251, [0, -50, 45, 40]), box('SJ2', 253, 254)],
          frames: {
            228: [['isApplyG', false]],
            229: [['addQi', 10]],
            232: [['movePercent', 2, 0]],
            250: [['setSkill2', 'cumbo'], ['setZhao3'], ['setZhao2'], ['setZhao1', 'nan']],
            252: [['endAct'], ['dampingPercent', 0.2, 0]],
            258: [['idle']],
          },
        },
        {
          label: '砍技2',
          from: 281,
          frames: {
            282: [['gotoAndPlay', 'cumbo']],
          },
        },
        {
          label: 'cumbo',
          from: 283,
          noBody: [[283, 292]],
          parts: [attack('U', 283, 'palm', 0, 0, 285), box('WJ', 283, 291, [0, -48, 34, 40])],
          frames: {
            283: [
              ['movePercent', 2.25, 0],
              ['addAttacker', 'U', { applyG: false }],
            ],
            293: [['stopMove']],
            306: [['idle']],
          },
        },
        {
          label: '砍技2_old',
          from: 339,
          parts: [box('kj21atm', 350, 351), box('kj21atm', 357, 358), box('kj2atm', 364, 365)],
        },
        {
          label: '招1',
          from: 392,
          frames: {
            393: [['addQi', 5]],
            395: [['gotoAndPlay', 'nan']],
          },
        },
        {
          label: 'nan',
          from: 396,
          parts: [box('UI', 397, 400, [0, -55, 55, 45])],
          frames: {
            396: [['fc.setDirectToTarget'], ['movePercent', 1.75, 0], ['damping', 0.6, 0]],
            413: [['idle']],
          },
        },
        {
          label: '招2',
          from: 427,
          frames: {
            428: [['addQi', 10]],
            429: [['gotoAndPlay', 'woa']],
          },
        },
        {
          label: 'woa',
          from: 430,
          noBody: [[431, 494]],
          parts: [point('NO', 431, 486), box('SU', 431, 486), box('SUend', 487, 494)],
          frames: {
            431: [
              ['fx.startShake', 1, 1],
              ['moveTarget', { followmc: 'NO', speed: { x: 16 } }],
            ],
            484: [['setBishaSUPER'], ['setBisha'], ['setBishaUP'], ['setZhao1'], ['setZhao3'], ['setSkill2']],
            487: [['endAct'], ['fx.shake', 5, 5], ['fx.shine'], ['fx.endShake']],
            494: [['idle']],
          },
        },
        {
          label: '招3',
          from: 495,
          noBody: [[499, 499]],
          parts: [check('fu', 499, 499, DIVE)],
          frames: {
            496: [['addQi', 5]],
            497: [
              ['movePercent', 1.75, -1],
              ['dampingPercent', 0, 0.1],
            ],
            499: [
              ['setHitTarget', 'fu', 'hit'],
              ['setTouchFloor', 'mama', true],
            ],
          },
        },
        {
          label: 'oh',
          from: 500,
          pose: '跳招',
          noBody: [[500, 502]],
          parts: [check('fu', 500, 502, DIVE)],
          frames: {
            504: [['loop', 'oh']],
          },
        },
        {
          label: 'mama',
          from: 505,
          pose: '落地',
          frames: {
            509: [['idle']],
          },
        },
        {
          label: 'hit',
          from: 513,
          pose: '跳招',
          noBody: [[513, 515]],
          parts: [attack('CHEM', 513, 'storm', 0, 0, 515)],
          frames: {
            513: [
              ['movePercent', 1.75, 0],
              ['setTouchFloor', 'ei', true],
              [
                'addAttacker',
                'CHEM',
                {
                  x: { moveToTarget: true, offset: -136.25 },
                  y: { moveToTarget: true, offset: -104.6 },
                  applyG: false,
                },
              ],
            ],
          },
        },
        {
          label: 'hito',
          from: 516,
          pose: '跳中',
          noBody: [[516, 517]],
          frames: {
            517: [['loop', 'hito']],
          },
        },
        {
          label: 'ei',
          from: 518,
          pose: '落地',
          frames: {
            522: [['idle']],
          },
        },
        {
          label: '摔1',
          from: 527,
          parts: [box('sh1atm', 528, 529), box('sh12atm', 535, 536)],
          frames: {
            528: [['addQi', 10]],
            540: [['idle']],
          },
        },
        {
          label: '摔2',
          from: 557,
          parts: [box('sh2atm', 558, 559), box('UI', 562, 569)],
          frames: {
            558: [['addQi', 20]],
            570: [['idle']],
          },
        },
        {
          label: '必杀',
          from: 619,
          noBody: [[619, 679]],
          parts: [box('rong', 642, 643)],
          frames: {
            619: [['fx.bisha', false, 'face1']],
            640: [['fx.endBisha']],
            649: [['if', ['justHit', 'rong'], [['gotoAndPlay', 'I2']], [['idle']]]],
          },
        },
        {
          label: 'I2',
          from: 680,
          noBody: [[680, 723]],
          parts: [box('rong', 684, 685), attack('fensheng', 697, 'double', 0, 0, 699)],
          frames: {
            683: [['movePercent', 2, 0]],
            697: [
              [
                'spawn',
                'fensheng',
                {
                  x: { moveToTarget: true, offset: -185.2 },
                  y: { moveToTarget: true, offset: -155.15 },
                  applyG: false,
                },
              ],
            ],
            700: [['stopMove']],
            711: [['idle']],
          },
        },
        {
          label: '上必杀',
          from: 724,
          noBody: [[724, 844]],
          parts: [
            box('WI1', 775, 776),
            box('WI2', 783, 830, [-10, -110, 195, 110]),
            box('X', 783, 837),
            box('WI3', 831, 837, [-10, -110, 140, 110]),
          ],
          frames: {
            724: [['fx.bisha', false, 'face1']],
            771: [['fx.endBisha']],
            844: [['idle']],
          },
        },
        {
          label: '超必杀',
          from: 845,
          noBody: [[845, 930]],
          parts: [box('rong', 905, 906)],
          frames: {
            845: [['fx.bisha', true]],
            900: [['fx.endBisha']],
            912: [['if', ['justHit', 'rong'], [['gotoAndPlay', 's']], [['idle']]]],
          },
        },
        {
          label: 's',
          from: 931,
          noBody: [[931, 1180]],
          parts: [point('XY', 1001, 1180), box('I', 1016, 1109), box('SUend', 1110, 1144)],
          frames: {
            931: [['showHud']],
            1001: [['moveTarget', { followmc: 'XY' }]],
            1014: [['fx.endBisha']],
            1016: [['keepTargetOpen', true]],
            1110: [['keepTargetOpen', false]],
            1154: [['idle']],
          },
        },
        { label: '防御', from: 1181 },
        { label: '防御恢复', from: 1187 },
        { label: '被打', from: 1199 },
        { label: '击飞', from: 1212 },
        { label: '击飞_落', from: 1217 },
        { label: '击飞_弹', from: 1227 },
        { label: '击飞_倒', from: 1236 },
        {
          label: '击飞_起',
          from: 1245,
          frames: {
            1251: [['idle']],
            1272: [['idle']],
          },
        },
        {
          label: '开场',
          from: 1284,
          frames: {
            1352: [['idle']],
          },
        },
        {
          label: '胜利',
          from: 1364,
          frames: {
            1383: [['stop']],
          },
        },
        {
          label: '失败',
          from: 1412,
          frames: {
            1418: [['stop']],
          },
        },
      ],
      clips: {
        palm: { length: 35, look: 'dust' },
        storm: {
          length: 167,
          look: 'slashes',
          parts: [box('WU', 2, 21, [111, 5, 50, 100]), box('WUI', 22, 25, [96, 5, 80, 100])],
        },
        double: {
          length: 50,
          look: 'clone',
          frames: {
            1: [
              ['run', oneDouble],
              ['fx.startShake', 0, 5],
            ],
            42: [['fx.endShake']],
            49: [['endAct']],
          },
          parts: [box('WU', 1, 41, [135, 55, 100, 100]), box('WUI', 42, 48, [125, 45, 120, 110])],
        },
      },
    },
  ],
  gaps: [
    'kj21atm',
    'X',
    'k2',
    'k3',
    'I2',
    'kj22',
    'kj23',
    'kj24',
    'kj25',
    'zh1',
    'zh2',
    'zh3',
    'zh32',
    'sh21',
    'sh22',
    'bs1',
    'bs3',
    'bs',
    'sbs',
    'sbs2',
    'cbs1',
    'cbs2',
    'cbs3',
    'cbs',
  ],
};
