import { isFighter } from '../fighter/isFighter';
import type { AttackScript, MoveScript } from '../fighter/script/commands';
import {
  attack,
  box,
  check,
  type FighterTable,
  flight,
  hit,
  point,
  shot,
} from '../fighter/script/FighterTable';

/** Pixels a frame at which the clone leaves the body. `dist` counts the frames down from -1. */
const STEP = 20 / 3;
/** Check boxes that move along with the clone and find the target that it hits. */
const BESIDE_CLONE = Array.from({ length: 34 }, (_, i) =>
  check('fakem', 261 + i, 261 + i, [5 + Math.min(i, 21) * STEP, -62, 45, 52]),
);
/** Moves the fighter to the place of the clone. */
const stepToClone = ({ fc, vars }: MoveScript) => fc.moveOnce(-(vars.dist ?? -1) * STEP);
/** Moves a fighter that was hit to where its real body is. */
const stepBack = ({ fc, vars }: MoveScript) => fc.moveOnce((vars.dist ?? -1) * STEP);

/** Keeps the target at its height until frame 54, where the attack shows it again. */
const lift = ({ fc, attacker }: AttackScript) => {
  const target = fc.getTargetSP();
  if (!isFighter(target)) return;
  const height = target.y;
  attacker.onEachFrame(() => {
    if (attacker.frame >= 54) return;
    target.y = height;
    target.setVecY(0);
  });
};

export const zaro: FighterTable = {
  id: 'zaro',
  faces: { face1: 'bsface1', face2: 'bsface2', face3: 'bsface3', face4: 'bsface1', face5: 'bsface2' },
  forms: [
    {
      tuning: { speed: 10, jumpPower: 16, heavy: 3, defenseType: 1 },
      hits: [
        hit('tk', 30, 1, 5, 4, 500),
        hit('tz', 50, 6, 4, 4, 0, 1),
        hit('k1', 30, 2, 3, 0, 300),
        hit('k2', 20, 1, 4, 0, 400),
        hit('k21', 20, 2, 4, -3, 400),
        hit('k3', 60, 3, 7, -7, 500),
        hit('zh2', 80, 6, 0, 0, 800, 0, true),
        hit('kj1', 80, 6, 3, 0, 500),
        hit('kj2', 40, 2, 5, 0, 500),
        hit('kj22', 80, 3, 10, 0, 500, 1),
        hit('zh1', 30, 1, 4, 0, 400),
        hit('zh12', 30, 1, 4, 0, 400),
        hit('zh13', 30, 1, 4, 0, 400, 1),
        hit('zh14', 30, 1, 4, 0, 400),
        hit('zh31', 40, 1, 4, -2, 700),
        hit('zh32', 40, 3, 10, -10, 700),
        hit('zh3', 60, 3, 8, -5, 0, 1),
        hit('sbs', 30, 4, 8, 0, 500),
        hit('sbs2', 30, 4, 8, 0, 500, 1),
        hit('bs', 180, 9, 10, -5, 500, 1),
        hit('bs1', 50, 4, 0, 0, 500),
        hit('cbs1', 10, 4, 0, 0, 1000),
        hit('cbs', 400, 5, 10, -5, 0, 1),
        hit('sh1', 0, 11, 0, 0, 1000, 0, true),
        hit('sh12', 50, 3, 5, 0, 1000),
        hit('sh2', 0, 11, 0, 0, 1000, 0, true),
        hit('sh22', 150, 6, -10, -10, 0, 1),
      ],
      length: 1470,
      moves: [
        { label: '站立', from: 0, repeat: true },
        {
          label: '走',
          from: 7,
          frames: {
            11: [['fx.walk']],
            20: [['fx.walk']],
            23: [['loop', '走']],
          },
        },
        {
          label: '瞬步',
          from: 27,
          frames: {
            28: [
              ['dash', 3],
              ['setBisha'],
              ['setBishaUP'],
              ['setBishaSUPER'],
              ['fx.shadow', 50, 50, 255],
              ['fx.dash'],
            ],
            35: [['dashStop']],
            38: [['idle']],
          },
        },
        { label: '起跳', from: 43 },
        { label: '跳', from: 48 },
        { label: '跳中', from: 53 },
        { label: '落', from: 58 },
        {
          label: '落地',
          from: 63,
          frames: {
            68: [['idle']],
          },
        },
        {
          label: '跳砍',
          from: 79,
          parts: [box('tkatm', 83, 84)],
          frames: {
            80: [['setAirMove', true]],
            88: [['setSkillAIR']],
            92: [['idle']],
          },
        },
        {
          label: '跳招',
          from: 106,
          parts: [shot('tzatm', 113, 'tz')],
          frames: {
            107: [['move', 0, -1]],
            111: [
              ['move', -5, -5],
              ['damping', 0.5, 0.5],
            ],
            113: [['fire', 'tzatm', { x: 15, y: 15, hold: 2, hits: 1 }]],
            126: [['idle']],
          },
        },
        {
          label: '砍1',
          from: 140,
          parts: [box('k1atm', 146, 147)],
          frames: {
            142: [
              ['movePercent', 1.7, 0],
              ['dampingPercent', 0.7, 0],
            ],
            147: [['setAttack', '砍2'], ['setZhao1'], ['setBisha']],
            152: [['endAct']],
            156: [['idle']],
          },
        },
        {
          label: '砍2',
          from: 167,
          parts: [box('k2atm', 171, 172), box('k21atm', 175, 176)],
          frames: {
            169: [
              ['movePercent', 1, 0],
              ['dampingPercent', 0.05, 0],
            ],
            179: [
              ['setBishaSUPER'],
              ['setAttack', '砍3'],
              ['setSkill2'],
              ['setSkill1'],
              ['setZhao2'],
              ['setBisha'],
              ['setDash'],
              ['setJump'],
            ],
            185: [['endAct']],
            190: [['idle']],
          },
        },
        {
          label: '砍3',
          from: 214,
          parts: [box('k3atm', 216, 217)],
          frames: {
            216: [['setSkill1'], ['setZhao3', '招32'], ['setBishaUP'], ['setDash']],
            223: [['endAct']],
            228: [['idle']],
          },
        },
        {
          label: '招2',
          from: 233,
          parts: [attack('dog1', 255, 'dog1')],
          frames: {
            246: [['if', ['attackOut', 'dog1'], [['idle']]]],
            251: [['addQi', 10]],
            255: [['spawn', 'dog1']],
            272: [['idle']],
          },
        },
        {
          label: '砍技1',
          from: 281,
          parts: [check('kj10atm', 283, 289, [-80, -62, 160, 62])],
          frames: {
            283: [
              ['movePercent', 3, 0],
              ['setHitTarget', 'kj10atm', '砍技12'],
              ['fx.shadow', 50, 50, 255],
              ['fx.dash'],
            ],
            290: [['gotoAndPlay', '砍技1_miss']],
          },
        },
        {
          label: '砍技12',
          from: 291,
          parts: [box('kj1atm', 293, 294, [-80, -62, 160, 62])],
          frames: {
            291: [
              ['movePercent', 2, 0],
              ['fc.setCross', true],
              ['fx.shadow', 50, 50, 255],
            ],
            296: [['fc.setDirectToTarget'], ['gotoAndPlay', '砍技1_miss']],
          },
        },
        {
          label: '砍技1_miss',
          from: 297,
          frames: {
            297: [
              ['dampingPercent', 0.2, 0],
              ['fc.setCross', false],
            ],
            304: [['setZhao1', '招12'], ['setBisha'], ['fx.endShadow']],
            315: [['idle']],
          },
        },
        {
          label: '砍技2',
          from: 325,
          parts: [check('kj20atm', 327, 333, [-80, -62, 160, 62])],
          frames: {
            326: [['addQi', 10]],
            327: [
              ['movePercent', 2, 0],
              ['setHitTarget', 'kj20atm', '砍技21'],
            ],
            334: [['gotoAndPlay', '砍技21']],
          },
        },
        {
          label: '砍技21',
          from: 335,
          parts: [box('kj2atm', 339, 340, [5, -62, 105, 52]), box('kj22atm', 346, 347, [5, -62, 135, 52])],
          frames: {
            335: [['dampingPercent', 0.3, 0]],
            353: [['endAct']],
            371: [['idle']],
          },
        },
        {
          label: '招1',
          from: 392,
          parts: [shot('zh1atm', 398, 'zh1'), shot('zh12atm', 402, 'zh12')],
          frames: {
            393: [['addQi', 5]],
            398: [['fire', 'zh1atm', { x: 20, y: 0, hold: 2, hits: 1 }]],
            402: [['fire', 'zh12atm', { x: 20, y: 0, hold: 2, hits: 1 }]],
            404: [['gotoAndPlay', '招12']],
          },
        },
        {
          label: '招12',
          from: 405,
          parts: [shot('zh14atm', 406, 'zh14'), shot('zh13atm', 410, 'zh13')],
          frames: {
            406: [['fire', 'zh14atm', { x: 20, y: 0, hold: 2, hits: 1 }]],
            410: [['fire', 'zh13atm', { x: 20, y: 0, hold: 2, hits: 1 }]],
            419: [['endAct']],
            422: [['idle']],
          },
        },
        {
          label: '招2_old',
          from: 448,
          parts: [check('zh20atm', 450, 465, [-80, -62, 160, 62])],
          frames: {
            449: [['addQi', 10]],
            450: [['movePercent', 4, 0], ['setHitTarget', 'zh20atm', '招21'], ['fx.dash']],
            466: [['endAct']],
            468: [['dampingPercent', 0.4, 0]],
            480: [['idle']],
          },
        },
        {
          label: '招21',
          from: 525,
          frames: {
            526: [['fx.shine'], ['fx.shine', 0x000000]],
            530: [['endAct']],
            543: [['setZhao3', '招32'], ['setBishaUP'], ['setDash']],
            554: [['idle']],
          },
        },
        {
          label: '招3',
          from: 572,
          parts: [box('zh31atm', 576, 577)],
          frames: {
            573: [['addQi', 5]],
            582: [['fx.dash']],
            583: [['gotoAndPlay', '招32']],
          },
        },
        {
          label: '招32',
          from: 584,
          parts: [
            box('zh32atm', 589, 590, [-10, -110, 100, 120]),
            box('zh3atm', 598, 599, [-10, -140, 120, 160]),
          ],
          frames: {
            585: [['addQi', 5]],
            587: [
              ['fx.shine'],
              ['movePercent', 0.5, -0.5],
              ['dampingPercent', 0.01, 0.01],
              ['fx.slowDown', 0.5],
            ],
            591: [
              ['movePercent', 1, -1],
              ['dampingPercent', 0.02, 0.03],
            ],
            616: [['idle']],
          },
        },
        {
          label: '摔1',
          from: 629,
          parts: [box('sh1atm', 630, 631), box('sh12atm', 636, 637)],
          frames: {
            630: [['addQi', 10]],
            641: [['idle']],
          },
        },
        {
          label: '摔2',
          from: 657,
          parts: [box('sh2atm', 658, 659), box('sh22atm', 681, 682)],
          frames: {
            658: [['addQi', 20]],
            703: [['idle']],
          },
        },
        {
          label: '上必杀',
          from: 715,
          parts: [attack('shuilong', 733, 'shuilong')],
          frames: {
            717: [['fx.bisha', false, 'face1']],
            733: [['fx.endBisha'], ['spawn', 'shuilong', { applyG: false }]],
            735: [['fx.shine', 0x28d8f8]],
            746: [['fx.shine']],
            756: [['endAct']],
            770: [['idle']],
          },
        },
        {
          label: '必杀',
          from: 780,
          parts: [check('bs0atm', 819, 843, [-80, -62, 160, 62])],
          frames: {
            782: [['fx.bisha', false, 'face2']],
            818: [['fx.endBisha']],
            819: [
              ['movePercent', 3, 0],
              ['setHitTarget', 'bs0atm', '必杀2'],
              ['fx.shadow', 50, 50, 255],
              ['fx.dash'],
            ],
            833: [['dampingPercent', 0.3, 0]],
            844: [['idle']],
          },
        },
        {
          label: '必杀2',
          from: 864,
          parts: [box('bs1atm', 868, 869, [-80, -80, 180, 80]), box('bsatm', 873, 874, [-100, -80, 240, 80])],
          frames: {
            866: [['fx.shine', 0xffffff]],
            876: [['endAct']],
            890: [['idle']],
          },
        },
        {
          label: '超必杀',
          from: 910,
          parts: [attack('art', 933, 'art')],
          frames: {
            912: [['fx.bisha', true, 'face3']],
            932: [['fx.endBisha'], ['fx.slowDown', 0.5]],
            933: [
              [
                'spawn',
                'art',
                {
                  x: { followTarget: true, offset: 0 },
                  y: { followTarget: true, offset: -20 },
                  applyG: false,
                },
              ],
            ],
            998: [['idle']],
          },
        },
        { label: '防御', from: 1135 },
        { label: '防御恢复', from: 1141 },
        { label: '被打', from: 1155 },
        { label: '击飞', from: 1168 },
        { label: '击飞_落', from: 1173 },
        { label: '击飞_弹', from: 1183 },
        { label: '击飞_倒', from: 1192 },
        {
          label: '击飞_起',
          from: 1201,
          frames: {
            1209: [['movePercent', 0.8, 0]],
            1213: [['stopMove']],
            1214: [['idle']],
          },
        },
        {
          label: '起身',
          from: 1223,
          frames: {
            1234: [['idle']],
          },
        },
        {
          label: '开场',
          from: 1249,
          frames: {
            1309: [['idle']],
          },
        },
        {
          label: '胜利',
          from: 1329,
          frames: {
            1350: [['stop']],
          },
        },
        {
          label: '失败',
          from: 1358,
          frames: {
            1378: [['stop']],
          },
        },
        {
          label: '万解',
          from: 1386,
          frames: {
            1392: [['fx.startWanKai', 'face3']],
            1421: [['fx.shine', 0xffff00]],
            1461: [['fc.doWanKai']],
          },
        },
      ],
      clips: {
        tz: flight(),
        dog1: {
          length: 68,
          look: 'thing',
          moves: [{ label: 'hit', from: 62 }],
          frames: {
            9: [
              ['move', 20, 0],
              ['setHitTarget', 'zh20atm', 'hit'],
            ],
            16: [['damping', 5, 0]],
            29: [['move', 15, 0]],
            39: [['damping', 5, 0]],
            61: [['removeSelf']],
            62: [['damping', 5, 0]],
          },
          parts: [box('zh2atm', 64, 65, [-30, -100, 135, 100]), check('zh20atm', 9, 61)],
        },
        zh1: flight(),
        zh12: flight(),
        zh14: flight(),
        zh13: flight(),
        shuilong: {
          length: 40,
          frames: {
            1: [['move', 12, 0]],
          },
          parts: [
            box('sbsatm', 4, 29, [-60, -120, 260, 120]),
            box('sbs2atm', 32, 33, [-160, -120, 260, 120]),
          ],
        },
        art: {
          length: 60,
          frames: {
            0: [['remember', 'isHit', 0]],
            36: [
              [
                'if',
                ['justHit', 'cbs1'],
                [
                  ['remember', 'isHit', 1],
                  ['showTarget', false],
                  ['run', lift],
                ],
              ],
            ],
            40: [['if', ['recall', 'isHit', 1], [], [['removeSelf']]]],
            54: [['if', ['recall', 'isHit', 1], [['showTarget', true]]]],
          },
          parts: [box('cbs1atm', 4, 35), box('cbsatm', 56, 57, [-90, -130, 180, 160])],
        },
      },
    },
    {
      tuning: { speed: 12, jumpPower: 16, heavy: 3, defenseType: 1 },
      hits: [
        hit('tk', 20, 1, 1, 0, 400),
        hit('tk2', 30, 3, -4, -7, 400),
        hit('tk3', 60, 3, 5, -9, 400, 1),
        hit('tz', 40, 1, 2, 2, 400),
        hit('tz2', 40, 6, 4, 4, 300, 1),
        hit('k1', 40, 2, 3, 0, 300),
        hit('k2', 40, 1, 2, 0, 400),
        hit('k22', 40, 2, 2, -1, 400),
        hit('k3', 40, 2, 3, 0, 500),
        hit('k4', 50, 3, 3, -3, 400),
        hit('k5', 50, 3, 5, -15, 900, 0, true),
        hit('kj9', 80, 4, 8, 0, 0, 0, true),
        hit('kj99', 80, 5, 8, 0, 0, 1, true),
        hit('fake', 60, 9, 0, 0, 600),
        hit('kj12', 40, 3, 7, -7, 500),
        hit('kj6', 20, 8, 1, 0, 100, 1),
        hit('kj2', 50, 6, 2, -5, 800),
        hit('kj26', 70, 5, 5, -5, 500, 1),
        hit('kj27', 0, 0, 0, 0, 500),
        hit('zh1', 40, 1, 3, 0, 400),
        hit('zh12', 40, 6, 3, 0, 300, 1),
        hit('zh2', 50, 11, 0, 0, 900, 0, true),
        hit('zh3', 40, 3, 3, 0, 400),
        hit('sh1', 0, 11, 0, 0, 1000, 0, true),
        hit('sh12', 50, 3, 5, 0, 1000),
        hit('sh2', 0, 11, 0, 0, 1000, 0, true),
        hit('sh22', 150, 6, -1, -8, 0, 1),
        hit('bs', 250, 9, 0, -10, 300, 1),
        hit('sbs', 250, 5, 10, -10, 0, 1),
        hit('sbs0', 10, 11, 0, 0, 2000, 0, true),
        hit('sbsshui', 250, 8, 5, -5, 0, 1),
        hit('sbstu', 180, 5, 5, -10, 0, 1),
        hit('sbshuo', 300, 7, 5, 5, 0, 1),
        hit('cbs1', 100, 6, 0, 0, 1000),
        hit('cbs2', 10, 1, 3, 0, 1000, 0, true),
        hit('cbs3', 10, 1, -3, 0, 1000, 0, true),
        hit('cbs4', 300, 9, 10, 0, 1000, 1, true),
        hit('art', 300, 9, 0, 0, 5, 1, true),
      ],
      length: 1618,
      moves: [
        { label: '站立', from: 0, repeat: true },
        {
          label: '走',
          from: 9,
          frames: {
            9: [
              ['if', ['recall', 'element', 1], [['fx.shadow', -200, -200, -200]]],
              ['if', ['recall', 'element', 2], [['fx.shadow', 50, 0, -200]]],
              ['if', ['recall', 'element', 3], [['fx.shadow', 0, 50, 200]]],
              ['if', ['recall', 'element', 4], [['fx.shadow', 250, 0, 0]]],
            ],
            11: [['fx.walk']],
            19: [['fx.walk']],
            25: [['loop', '走']],
          },
        },
        {
          label: '瞬步',
          from: 33,
          frames: {
            34: [
              ['dash', 2.7],
              ['setBisha'],
              ['setBishaUP'],
              ['setBishaSUPER'],
              ['fx.shadow', -200, -200, -200],
              ['fx.dash'],
              ['if', ['recall', 'element', 1], [['fx.shadow', -200, -200, -200]]],
              ['if', ['recall', 'element', 2], [['fx.shadow', 50, 0, -200]]],
              ['if', ['recall', 'element', 3], [['fx.shadow', 0, 50, 200]]],
              ['if', ['recall', 'element', 4], [['fx.shadow', 250, 0, 0]]],
            ],
            41: [['dashStop']],
            44: [['idle']],
          },
        },
        { label: '起跳', from: 49 },
        { label: '跳', from: 54 },
        { label: '跳中', from: 59 },
        { label: '落', from: 64 },
        {
          label: '落地',
          from: 69,
          frames: {
            75: [['idle']],
          },
        },
        {
          label: '跳砍',
          from: 82,
          parts: [box('tkatm', 86, 87)],
          frames: {
            82: [['setAirMove', true]],
            89: [
              ['setSkillAIR', '跳招'],
              ['setAttackAIR', '跳砍2'],
              ['setBishaAIR', '火'],
            ],
            94: [['idle']],
          },
        },
        {
          label: '跳招',
          from: 98,
          parts: [shot('tzatm', 102, 'tz_2'), shot('tz2atm', 104, 'tz2')],
          frames: {
            98: [
              ['addQi', 5],
              ['move', -10, -10],
              ['damping', 0.5, 0.5],
              ['fx.shadow', -200, -200, -200],
            ],
            102: [
              [
                'fire',
                'tzatm',
                { x: { start: 5, add: 1, max: 15 }, y: { start: 5, add: 1, max: 15 }, hold: 60, hits: 1 },
              ],
            ],
            104: [
              [
                'fire',
                'tz2atm',
                { x: { start: 5, add: 1, max: 15 }, y: { start: 5, add: 1, max: 15 }, hold: 60, hits: 1 },
              ],
            ],
            115: [['idle']],
          },
        },
        {
          label: '跳砍2',
          from: 116,
          parts: [box('tk2atm', 119, 120)],
          frames: {
            116: [['fx.slowDown', 0.6]],
            117: [
              ['movePercent', -0.5, -1],
              ['dampingPercent', 0.05, 0.05],
            ],
            126: [
              ['setAttackAIR', '跳砍3'],
              ['setSkillAIR', '跳招'],
            ],
            134: [['idle']],
          },
        },
        {
          label: '跳砍3',
          from: 135,
          parts: [box('tk3atm', 138, 139)],
          frames: {
            135: [['fc.setDirectToTarget'], ['fx.slowDown', 0.6]],
            136: [
              ['movePercent', 0.7, -1.3],
              ['dampingPercent', 0.05, 0.05],
              ['fx.shadow', -200, -200, -200],
            ],
            144: [['idle']],
          },
        },
        {
          label: '砍1',
          from: 148,
          parts: [box('k1atm', 152, 153)],
          frames: {
            148: [
              ['remember', 'element', 1],
              ['fx.shadow', -200, -200, -200],
            ],
            150: [['movePercent', 0.25, 0]],
            156: [['setAttack', '砍2'], ['setZhao1'], ['setBishaUP'], ['stopMove']],
            161: [['idle']],
          },
        },
        {
          label: '砍2',
          from: 166,
          parts: [box('k2atm', 170, 171), box('k22atm', 174, 175)],
          frames: {
            166: [
              ['remember', 'element', 2],
              ['fx.shadow', 50, 0, -200],
            ],
            168: [['movePercent', 0.8, 0]],
            178: [
              ['stopMove'],
              ['setSkill2'],
              ['setAttack', '砍3'],
              ['setBishaSUPER'],
              ['setZhao2'],
              ['setBishaUP'],
              ['setDash'],
            ],
            187: [['idle']],
          },
        },
        {
          label: '砍4',
          from: 189,
          parts: [box('k4atm', 193, 194)],
          frames: {
            189: [
              ['remember', 'element', 4],
              ['fx.shadow', 250, 0, 0],
            ],
            191: [
              ['movePercent', 1],
              ['dampingPercent', 0.03, 0],
            ],
            199: [
              ['setAttack', '砍5'],
              ['setZhao2'],
              ['setZhao1'],
              ['setBishaUP'],
              ['setSkill2'],
              ['setJump'],
            ],
            204: [['endAct']],
            207: [['idle']],
          },
        },
        {
          label: '砍3',
          from: 212,
          parts: [box('k3atm', 216, 217)],
          frames: {
            212: [
              ['remember', 'element', 3],
              ['fx.shadow', 0, 50, 200],
            ],
            214: [
              ['movePercent', 1, 0],
              ['dampingPercent', 0.04, 0],
            ],
            221: [['setBishaUP'], ['setBishaSUPER']],
            223: [['setSkill2'], ['setAttack', '砍4'], ['setZhao2']],
            228: [['idle']],
          },
        },
        {
          label: '砍5',
          from: 231,
          parts: [box('k5atm', 235, 236)],
          frames: {
            231: [
              ['remember', 'element', 1],
              ['fx.shadow', -200, -200, -200],
            ],
            237: [['if', ['justHit', 'k5'], [['setAttack', '飞']]]],
            240: [['setBishaUP']],
            245: [['setSkill2']],
            249: [['idle']],
          },
        },
        {
          label: '砍技1',
          from: 253,
          parts: [...BESIDE_CLONE, shot('fake', 262, 'fake')],
          frames: {
            253: [['addQi', 10]],
            261: [['if', ['targetState', 21], [['setHitTarget', 'fakem', 'fenshen']]]],
            262: [
              ['fire', 'fake', { x: { start: 5.5, add: 0, max: 5 }, y: 0, hold: 0.7, hits: 1 }],
              ['setHurtAction', 'zhenshen'],
              ['remember', 'dist', -1],
              ['if', ['targetState', 21], [['setHitTarget', 'fakem', 'fenshen']]],
            ],
            263: [
              ['count', 'dist', -1],
              ['if', ['targetState', 21], [['setHitTarget', 'fakem', 'fenshen']]],
            ],
            264: [
              ['count', 'dist', -1],
              ['if', ['targetState', 21], [['setHitTarget', 'fakem', 'fenshen']]],
            ],
            265: [
              ['count', 'dist', -1],
              ['if', ['targetState', 21], [['setHitTarget', 'fakem', 'fenshen']]],
            ],
            266: [
              ['count', 'dist', -1],
              ['if', ['targetState', 21], [['setHitTarget', 'fakem', 'fenshen']]],
            ],
            267: [
              ['count', 'dist', -1],
              ['if', ['targetState', 21], [['setHitTarget', 'fakem', 'fenshen']]],
            ],
            268: [
              ['count', 'dist', -1],
              ['if', ['targetState', 21], [['setHitTarget', 'fakem', 'fenshen']]],
            ],
            269: [
              ['count', 'dist', -1],
              ['if', ['targetState', 21], [['setHitTarget', 'fakem', 'fenshen']]],
            ],
            270: [
              ['count', 'dist', -1],
              ['if', ['targetState', 21], [['setHitTarget', 'fakem', 'fenshen']]],
            ],
            271: [
              ['count', 'dist', -1],
              ['if', ['targetState', 21], [['setHitTarget', 'fakem', 'fenshen']]],
            ],
            272: [
              ['count', 'dist', -1],
              ['if', ['targetState', 21], [['setHitTarget', 'fakem', 'fenshen']]],
            ],
            273: [
              ['count', 'dist', -1],
              ['if', ['targetState', 21], [['setHitTarget', 'fakem', 'fenshen']]],
            ],
            274: [
              ['count', 'dist', -1],
              ['if', ['targetState', 21], [['setHitTarget', 'fakem', 'fenshen']]],
            ],
            275: [
              ['count', 'dist', -1],
              ['if', ['targetState', 21], [['setHitTarget', 'fakem', 'fenshen']]],
            ],
            276: [
              ['count', 'dist', -1],
              ['if', ['targetState', 21], [['setHitTarget', 'fakem', 'fenshen']]],
            ],
            277: [
              ['count', 'dist', -1],
              ['if', ['targetState', 21], [['setHitTarget', 'fakem', 'fenshen']]],
            ],
            278: [
              ['count', 'dist', -1],
              ['if', ['targetState', 21], [['setHitTarget', 'fakem', 'fenshen']]],
            ],
            279: [
              ['count', 'dist', -1],
              ['if', ['targetState', 21], [['setHitTarget', 'fakem', 'fenshen']]],
            ],
            280: [
              ['count', 'dist', -1],
              ['if', ['targetState', 21], [['setHitTarget', 'fakem', 'fenshen']]],
            ],
            281: [
              ['count', 'dist', -1],
              ['if', ['targetState', 21], [['setHitTarget', 'fakem', 'fenshen']]],
            ],
            282: [
              ['count', 'dist', -1],
              ['if', ['targetState', 21], [['setHitTarget', 'fakem', 'fenshen']]],
            ],
            283: [['if', ['targetState', 21], [['setHitTarget', 'fakem', 'fenshen']]]],
            284: [['if', ['targetState', 21], [['setHitTarget', 'fakem', 'fenshen']]]],
            285: [['if', ['targetState', 21], [['setHitTarget', 'fakem', 'fenshen']]]],
            286: [['if', ['targetState', 21], [['setHitTarget', 'fakem', 'fenshen']]]],
            287: [['if', ['targetState', 21], [['setHitTarget', 'fakem', 'fenshen']]]],
            288: [['if', ['targetState', 21], [['setHitTarget', 'fakem', 'fenshen']]]],
            289: [['if', ['targetState', 21], [['setHitTarget', 'fakem', 'fenshen']]]],
            290: [['if', ['targetState', 21], [['setHitTarget', 'fakem', 'fenshen']]]],
            291: [['if', ['targetState', 21], [['setHitTarget', 'fakem', 'fenshen']]]],
            292: [['if', ['targetState', 21], [['setHitTarget', 'fakem', 'fenshen']]]],
            293: [['if', ['targetState', 21], [['setHitTarget', 'fakem', 'fenshen']]]],
            294: [['if', ['targetState', 21], [['setHitTarget', 'fakem', 'fenshen']]]],
            295: [['fc.moveOnce', -140, 0], ['fc.setDirectToTarget'], ['endAct']],
            296: [['idle']],
          },
        },
        {
          label: 'fenshen',
          from: 313,
          parts: [box('kj12atm', 316, 317, [-80, -62, 160, 62]), attack('wei', 315, 'wei')],
          frames: {
            313: [['addQi', 10], ['run', stepToClone], ['fc.setDirectToTarget']],
            314: [['fc.moveToTarget', -10, null, true]],
            315: [['addAttacker', 'wei', { applyG: false }]],
            321: [['fc.setDirectToTarget'], ['fx.slowDown', 0.6], ['setSteelBody', true, false]],
            322: [
              ['movePercent', 0.7, -1.5],
              ['dampingPercent', 0.05, 0.05],
              ['fx.shadow', -200, -200, -200],
            ],
            327: [['setSteelBody', false, false]],
            328: [
              ['setSkillAIR', '跳招'],
              ['setBishaAIR', '火'],
            ],
            338: [['idle']],
          },
        },
        {
          label: 'zhenshen',
          from: 342,
          // The clone that was hit bursts.
          parts: [box('artatm', 345, 346, [-10, -110, 230, 120])],
          frames: {
            342: [['run', stepBack], ['fc.setDirectToTarget']],
            364: [['idle']],
          },
        },
        {
          label: '砍技2',
          from: 366,
          parts: [
            box('kj2atm', 370, 371, [-80, -62, 160, 62]),
            box('kj27atm', 374, 375, [-80, -62, 160, 62]),
            box('kj26atm', 378, 379, [-80, -62, 160, 62]),
          ],
          frames: {
            367: [['addQi', 10], ['fx.dash'], ['fx.shadow', -200, -200, -200]],
            368: [
              [
                'if',
                ['targetInRange', [0, 600]],
                [['fc.moveToTarget', -10, 0, false]],
                [['fc.moveOnce', 300, 0]],
              ],
              ['isApplyG', false],
            ],
            377: [
              ['isApplyG', true],
              ['move', -8, -8],
              ['damping', 0.3, 0.3],
            ],
            382: [
              ['setSkillAIR', '跳招'],
              ['setBishaAIR', '火'],
            ],
            387: [['endAct']],
            392: [['idle']],
          },
        },
        {
          label: '飞',
          from: 423,
          parts: [point('move_mc', 431, 436)],
          frames: {
            423: [['fx.slowDown', 0.5]],
            425: [['fx.dash']],
            427: [['fc.moveToTarget', -5, -5, false]],
            428: [['fc.moveToTarget', -5, -5, false]],
            429: [['fc.moveToTarget', -5, -5, false]],
            430: [['fc.moveToTarget', -5, -5, false]],
            431: [
              ['fc.moveOnce', 0, -20],
              ['showTarget', false],
              ['moveTarget', { followmc: 'move_mc' }],
              ['setTouchFloor', '飞2', true],
              ['fx.shadow', -200, -200, -200],
            ],
            435: [['stop']],
          },
        },
        {
          label: '飞2',
          from: 437,
          parts: [attack('xg1', 437, 'xg1')],
          frames: {
            437: [
              ['showTarget', true],
              ['addAttacker', 'xg1', { applyG: false }],
            ],
            443: [
              ['movePercent', -0.5, -1],
              ['dampingPercent', 0, 0.05],
            ],
            464: [['idle']],
          },
        },
        {
          label: '招1',
          from: 469,
          parts: [shot('zh1atm', 473, 'zh1_2'), shot('zh1atm', 475, 'zh1_2'), shot('zh12atm', 478, 'zh12_2')],
          frames: {
            469: [['addQi', 5]],
            473: [['fire', 'zh1atm', { x: 20, y: 0, hold: 2, hits: 1 }]],
            475: [['fire', 'zh1atm', { x: 20, y: 0, hold: 2, hits: 1 }]],
            478: [['fire', 'zh12atm', { x: 20, y: 0, hold: 2, hits: 1 }]],
            498: [['idle']],
          },
        },
        {
          label: '招2',
          from: 504,
          parts: [attack('gou', 520, 'gou')],
          frames: {
            505: [['addQi', 10]],
            520: [
              [
                'addAttacker',
                'gou',
                {
                  x: { moveToTarget: true, offset: 0, range: [0, 800] },
                  y: { moveToTarget: false, offset: -30 },
                  applyG: false,
                },
              ],
            ],
            534: [['setBishaSUPER'], ['setBisha'], ['setZhao3'], ['setZhao1']],
            547: [['endAct']],
            554: [['idle']],
          },
        },
        {
          label: '招3',
          from: 561,
          parts: [box('zh3atm', 575, 576)],
          frames: {
            562: [['addQi', 5]],
            573: [
              ['fc.moveToTarget', 40, null, true],
              ['fx.slowDown', 0.5],
            ],
            577: [
              ['movePercent', 0.5, 0],
              ['dampingPercent', 0.05, 0],
            ],
            587: [
              ['movePercent', 0.5, 0],
              ['dampingPercent', 0.05, 0],
            ],
            595: [['setAttack', '砍4'], ['setZhao1']],
            601: [['endAct']],
            615: [['idle']],
          },
        },
        {
          label: '摔1',
          from: 617,
          parts: [box('sh1atm', 618, 619), box('sh12atm', 626, 627)],
          frames: {
            618: [['addQi', 10]],
            623: [
              ['movePercent', 1],
              ['dampingPercent', 0.2],
            ],
            633: [['idle']],
          },
        },
        {
          label: '摔2',
          from: 659,
          frames: {
            660: [['addQi', 20]],
            663: [['gotoAndPlay', '摔20']],
          },
        },
        {
          label: '摔20',
          from: 664,
          parts: [box('sh2atm', 665, 666), box('sh22atm', 672, 673)],
          frames: {
            664: [['movePercent', 1]],
            670: [['dampingPercent', 0.1]],
            678: [['idle']],
          },
        },
        {
          label: '必杀',
          from: 698,
          parts: [box('bsatm', 737, 743, [-80, -62, 160, 62])],
          frames: {
            700: [['fx.bisha', false, 'face1']],
            728: [['fx.endBisha']],
            736: [['movePercent', 4, 0], ['fx.dash']],
            742: [['dampingPercent', 0.4, 0]],
            746: [['fc.setCross', true]],
            771: [['idle']],
          },
        },
        {
          label: '上必杀2',
          from: 829,
          parts: [
            box('sbs0atm', 833, 834, [-80, -110, 200, 120]),
            box('sbsatm', 858, 859, [-120, -110, 280, 120]),
          ],
          frames: {
            832: [['showTarget', false]],
            856: [['showTarget', true]],
            871: [['idle']],
          },
        },
        {
          label: '上必杀',
          from: 917,
          parts: [check('sbs0ckm', 939, 997), point('move_mc', 939, 997)],
          frames: {
            917: [
              ['if', ['recall', 'element', 2], [['gotoAndPlay', '土']]],
              ['if', ['recall', 'element', 3], [['gotoAndPlay', '水']]],
              ['if', ['recall', 'element', 4], [['gotoAndPlay', '火']]],
            ],
            919: [['fx.bisha', false, 'face2']],
            937: [['fx.endBisha']],
            939: [
              ['setHitTarget', 'sbs0ckm', '上必杀2'],
              ['moveTarget', { followmc: 'move_mc', speed: 13 }],
            ],
            998: [['idle']],
          },
        },
        {
          label: '超必杀',
          from: 999,
          parts: [box('cbs1atm', 1019, 1020, [-20, -110, 220, 110])],
          frames: {
            999: [['fx.bisha', true, 'face1']],
            1017: [['fx.endBisha']],
            1023: [['fx.shadow', -200, -200, -200]],
            1033: [['fx.endShadow']],
            1034: [['justHitToPlay', 'cbs1', '超必杀HIT', false, true]],
            1035: [['gotoAndPlay', '超必杀MISS']],
          },
        },
        {
          label: '超必杀MISS',
          from: 1036,
          frames: {
            1067: [['idle']],
          },
        },
        {
          label: '超必杀HIT',
          from: 1081,
          parts: [
            box('cbs2atm', 1084, 1109, [-60, -110, 280, 110]),
            box('cbs3atm', 1112, 1137, [-60, -110, 350, 110]),
            box('cbs4atm', 1145, 1146, [-60, -120, 180, 130]),
          ],
          frames: {
            1142: [['fx.dash']],
            1143: [['fc.moveToTarget', -10, 0, true]],
            1163: [['idle']],
          },
        },
        { label: '防御', from: 1186 },
        { label: '防御恢复', from: 1192 },
        { label: '被打', from: 1206 },
        { label: '击飞', from: 1219 },
        { label: '击飞_落', from: 1224 },
        { label: '击飞_弹', from: 1234 },
        { label: '击飞_倒', from: 1243 },
        {
          label: '击飞_起',
          from: 1252,
          frames: {
            1254: [['movePercent', 0.5, 0]],
            1259: [['idle']],
          },
        },
        {
          label: '起身',
          from: 1270,
          frames: {
            1273: [['idle']],
          },
        },
        {
          label: '开场',
          from: 1290,
          frames: {
            1315: [['fx.endWanKai']],
            1324: [['idle']],
          },
        },
        {
          label: '胜利',
          from: 1362,
          frames: {
            1386: [['stop']],
          },
        },
        {
          label: '失败',
          from: 1392,
          frames: {
            1420: [['stop']],
          },
        },
        {
          label: '水',
          from: 1422,
          parts: [box('sbsshuiatm', 1457, 1458, [-60, -120, 260, 120])],
          frames: {
            1422: [
              ['addQi', 30],
              ['fx.bisha', false, 'face2'],
            ],
            1454: [['fx.endBisha']],
            1483: [['idle']],
          },
        },
        {
          label: '土',
          from: 1484,
          parts: [attack('xf', 1504, 'xf')],
          frames: {
            1484: [['fx.bisha', false, 'face2']],
            1504: [['fx.endBisha'], ['addAttacker', 'xf', { applyG: false }]],
            1516: [['idle']],
          },
        },
        {
          label: '火',
          from: 1517,
          parts: [box('sbshuoatm', 1536, 1537, [-40, -110, 220, 130])],
          frames: {
            1517: [['fx.bisha', false, 'face2']],
            1534: [['fx.endBisha']],
            1535: [
              ['movePercent', -0.6, -1],
              ['dampingPercent', 0.02, 0.02],
            ],
            1573: [['idle']],
          },
        },
      ],
      clips: {
        tz_2: flight(),
        tz2: flight(),
        fake: flight(),
        wei: { length: 24 },
        xg1: {
          length: 24,
          parts: [box('kj9atm', 5, 6, [-80, -80, 180, 80]), box('kj99atm', 11, 12, [-80, -80, 220, 80])],
        },
        zh1_2: flight(),
        zh12_2: flight(),
        gou: { length: 24, look: 'thing', parts: [box('zh2atm', 5, 6)] },
        xf: { length: 24, parts: [box('sbstuatm', 5, 6, [-40, -120, 260, 120])] },
      },
    },
  ],
  waiKai: true,
  gaps: ['kj6'],
};
