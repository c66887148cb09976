import type { Command } from '../fighter/script/commands';
import {
  attack,
  box,
  check,
  type FighterTable,
  flight,
  hit,
  type Part,
  shot,
} from '../fighter/script/FighterTable';

/** Returns `count` shots between the fighter's head and feet. They arrive together, so that a volley hits only once. */
const volley = (name: string, first: number, clip: string, count: number, ahead = 25): Part[] =>
  Array.from({ length: count }, (_, i) => {
    const high = (i * 19) % count;
    return shot(name, first, clip, ahead + (i % 10), Math.round((high * 190) / count) - 198);
  });

const CHILLI = [box('main', 0, 13, [-8, -8, 16, 16])];

const release = (name: string, count: number, y: number): Command[] =>
  Array.from({ length: count }, () => ['fire', name, { x: { start: 20, hit: 1 }, y, hold: 1, hits: 1 }]);

export const rizu: FighterTable = {
  id: 'rizu',
  faces: { face1: 'bsface1', face2: 'bsface2', face3: 'bsface3', face4: 'bsface4' },
  forms: [
    {
      tuning: { speed: 9, jumpPower: 15, heavy: 3, defenseType: 1 },
      hits: [
        hit('tk', 30, 2, 3, 0, 400),
        hit('tz', 80, 7, 10, 10, 400, 1),
        hit('k1', 20, 2, 2, 0, 300),
        hit('k2', 30, 2, 3, 0, 600),
        hit('k3', 40, 2, 4, 0, 600),
        hit('k4', 50, 3, 3, 0, 500),
        hit('k5', 50, 7, 7, -4, 500, 1),
        hit('kj1', 5, 1, 0, 0, 300),
        hit('kj12', 80, 3, 8, -3, 0, 1, true),
        hit('kj2', 30, 6, 3, 0, 200),
        hit('kj22', 80, 7, 5, 0, 400, 1),
        hit('kj23', 20, 2, 3, 0, 300),
        hit('kj24', 40, 3, 5, 0, 400),
        hit('kj25', 40, 3, 4, -7, 500),
        hit('zh1', 20, 7, 3, 0, 300, 1),
        hit('zh13', 100, 7, 3, 0, 300, 1),
        hit('zh2', 0, 11, 0, 0, 300, 0, true),
        hit('zh21', 100, 7, 5, 0, 300, 1),
        hit('zh3', 30, 1, 10, -7, 500),
        hit('zh32', 60, 3, 8, 0, 0, 1),
        hit('sh1', 0, 11, 0, 0, 1000, 0, true),
        hit('sh12', 50, 3, 5, 0, 1000),
        hit('sh2', 0, 11, 0, 0, 1000, 0, true),
        hit('sh22', 20, 7, 10, -5, 1000, 1),
        hit('bs1', 10, 2, 1, 0, 1000),
        hit('bs2', 280, 7, 5, -7, 800, 1),
        { ...hit('sbs1', 0, 15, 0, 0, 9000), checkDirect: false },
        hit('cbs1', 350, 7, 2, -1, 0, 1),
        { ...hit('sbs2', 5, 0, 0, 0, 0), checkDirect: false },
        { ...hit('sbs3', 500, 0, 0, 0, 0, 1), checkDirect: false },
        hit('cbs', 100, 7, 2, -1, 0),
      ],
      length: 1275,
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
              ['fx.shadow', 0, 200, 0],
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
          parts: [box('tkatm', 87, 88)],
          frames: {
            84: [['setAirMove', true]],
            91: [['setSkillAIR', '跳招']],
            95: [['idle']],
          },
        },
        {
          label: '跳招',
          from: 99,
          parts: [shot('tzatm', 100, 'tz')],
          frames: {
            100: [
              ['movePercent', -1, -1],
              [
                'fire',
                'tzatm',
                { x: { start: 10, add: 2, max: 20 }, y: { start: 10, add: 2, max: 20 }, hold: 60, hits: 1 },
              ],
            ],
            101: [
              ['addQi', 5],
              ['isApplyG', false],
            ],
            107: [['stopMove']],
            111: [['idle']],
          },
        },
        {
          label: '砍1',
          from: 114,
          parts: [box('k1atm', 118, 119)],
          frames: {
            116: [['movePercent', 0.25, 0]],
            120: [['setAttack', '砍2'], ['stopMove']],
            126: [['idle']],
          },
        },
        {
          label: '砍2',
          from: 132,
          parts: [box('k2atm', 136, 137)],
          frames: {
            134: [['movePercent', 0.5, 0]],
            140: [['setSkill2'], ['setZhao1'], ['setAttack', '砍3']],
            141: [['stopMove']],
            149: [['idle']],
          },
        },
        {
          label: '砍3',
          from: 153,
          parts: [box('k3atm', 157, 158)],
          frames: {
            155: [
              ['movePercent', 1.3, 0],
              ['dampingPercent', 0.1, 0],
            ],
            160: [['setSkill1'], ['setZhao2'], ['setZhao3'], ['setAttack', '砍4']],
            164: [['endAct']],
            166: [['idle']],
          },
        },
        {
          label: '砍4',
          from: 168,
          parts: [box('k4atm', 172, 173)],
          frames: {
            170: [
              ['movePercent', 1, 0],
              ['fc.setCross', true],
            ],
            176: [['stopMove']],
            178: [['setBishaUP'], ['setSkill2'], ['setDash'], ['setAttack', '砍5'], ['setZhao1', '砍技23']],
            182: [['idle']],
          },
        },
        {
          label: '砍5',
          from: 188,
          parts: [box('k5atm', 192, 193, [-80, -62, 160, 62])],
          frames: {
            190: [['movePercent', 2, 0], ['fc.setDirectToTarget']],
            193: [['stopMove']],
            200: [['endAct']],
            202: [['idle']],
          },
        },
        {
          label: '砍技1',
          from: 206,
          parts: [box('kj1atm', 209, 222)],
          frames: {
            207: [['addQi', 10]],
            226: [['setSkill1', '砍技12'], ['setBishaUP'], ['setBisha']],
            236: [['idle']],
          },
        },
        {
          label: '砍技12',
          from: 242,
          parts: [box('kj12atm', 245, 246, [-80, -62, 160, 62])],
          frames: {
            243: [
              ['movePercent', 3, -0.5],
              ['fx.shadow', 0, 200, 0],
            ],
            248: [['endAct'], ['fx.endShadow'], ['stopMove'], ['setTouchFloor', '落地', true]],
            255: [['idle']],
          },
        },
        {
          label: '砍技2',
          from: 275,
          parts: [
            box('kj2atm', 278, 279, [-80, -62, 160, 62]),
            box('kj24atm', 281, 282, [-80, -62, 160, 62]),
            box('kj25atm', 285, 286, [-80, -62, 160, 62]),
          ],
          frames: {
            276: [['addQi', 5]],
            277: [['fc.moveToTarget', 10, 0, true]],
            284: [
              ['setSkill1', '砍技12'],
              ['setBisha'],
              ['setSkill2', '砍技22'],
              ['setZhao1', '砍技23'],
              ['setAttack', '砍5'],
              ['setBishaSUPER'],
            ],
            292: [['idle']],
          },
        },
        {
          label: '砍技22',
          from: 297,
          parts: [box('kj22atm', 301, 302)],
          frames: {
            319: [['idle']],
          },
        },
        {
          label: '砍技23',
          from: 322,
          parts: [box('kj23atm', 325, 326, [-20, -62, 65, 242]), shot('tzatm', 324, 'tz')],
          frames: {
            323: [['fc.moveToTarget', 0, -180, true]],
            324: [
              ['movePercent', 0, -1],
              [
                'fire',
                'tzatm',
                { x: { start: 0, add: 0, max: 0 }, y: { start: 10, add: 2, max: 20 }, hold: 60, hits: 1 },
              ],
            ],
            331: [['stopMove']],
            337: [['idle']],
          },
        },
        {
          label: '招1',
          from: 338,
          parts: [box('zh13atm', 346, 347, [0, -62, 70, 52]), shot('zh1atm', 345, 'zh1')],
          frames: {
            338: [['dampingPercent', 0.05, 0]],
            339: [['addQi', 5]],
            345: [['fire', 'zh1atm', { x: { start: 15, hit: 1 }, y: 0, hold: 1, hits: 1 }]],
            350: [['endAct']],
            356: [['idle']],
          },
        },
        {
          label: '招2',
          from: 360,
          parts: [shot('zh2atm', 375, 'zh2'), attack('a233', 375, 'a233')],
          frames: {
            361: [['addQi', 10]],
            375: [
              ['fire', 'zh2atm', { x: { start: 10, hit: 5 }, y: 0, hold: 1.5, hits: 5, hp: 200 }],
              [
                'addAttacker',
                'a233',
                { x: { moveToTarget: true, offset: 0 }, y: { moveToTarget: true, offset: 0 }, applyG: false },
              ],
            ],
            385: [['endAct']],
            391: [['idle']],
          },
        },
        {
          label: '招3',
          from: 420,
          parts: [
            box('zh3atm', 428, 429, [-80, -62, 160, 62]),
            box('zh32atm', 435, 436, [-80, -62, 160, 62]),
          ],
          frames: {
            421: [['addQi', 5]],
            426: [
              ['movePercent', 2, -2.4],
              ['dampingPercent', 0.05, 0.1],
            ],
            441: [['idle']],
          },
        },
        {
          label: '摔1',
          from: 450,
          parts: [box('sh1atm', 451, 452), box('sh12atm', 461, 462)],
          frames: {
            451: [['addQi', 10]],
            470: [['idle']],
          },
        },
        {
          label: '摔2',
          from: 480,
          parts: [box('sh2atm', 481, 482), box('sh22atm', 495, 496)],
          frames: {
            481: [['addQi', 20]],
            507: [['idle']],
          },
        },
        {
          label: '必杀',
          from: 516,
          parts: [box('bs1atm', 541, 552), box('bs2atm', 578, 579)],
          frames: {
            518: [['fx.bisha', false, 'face2']],
            540: [['fx.endBisha']],
            613: [['idle']],
          },
        },
        {
          label: '上必杀',
          from: 614,
          parts: [box('sbs1atm', 636, 637), check('sbs12atm', 640, 698)],
          frames: {
            615: [['dampingPercent', 0.2, 0], ['fx.shine']],
            617: [['fx.bisha', false, 'face1']],
            634: [['fx.endBisha']],
            640: [['setHitTarget', 'sbs12atm', '上必杀2']],
            699: [['if', ['justHit', 'sbs1'], [['gotoAndPlay', '上必杀2']], [['idle']]]],
          },
        },
        {
          label: '上必杀2',
          from: 700,
          parts: [
            box('sbs2atm', 866, 867, [-80, -62, 160, 62]),
            box('sbs3atm', 869, 870, [-80, -62, 160, 62]),
          ],
          frames: {
            724: [['fc.moveToTarget', 0, 0, true]],
            727: [['fx.bisha', false, '']],
            864: [['fx.endBisha']],
            900: [['idle']],
          },
        },
        {
          label: '超必杀',
          from: 903,
          parts: [
            ...volley('cbsatm', 982, 'cbs', 44, -155),
            ...volley('cbsatm', 989, 'cbs', 48, -75),
            ...volley('cbs1atm', 995, 'cbs1', 48, 10),
          ],
          frames: {
            905: [['fx.bisha', true, 'face2']],
            978: [['fx.endBisha']],
            982: [...release('cbsatm', 8, -3), ...release('cbsatm', 27, 0), ...release('cbsatm', 9, 3)],
            989: release('cbsatm', 48, 0),
            995: release('cbs1atm', 48, 0),
            1030: [['idle']],
          },
        },
        { label: '防御', from: 1031 },
        { label: '防御恢复', from: 1036 },
        { label: '被打', from: 1049 },
        { label: '击飞', from: 1061 },
        { label: '击飞_落', from: 1065 },
        { label: '击飞_弹', from: 1074 },
        { label: '击飞_倒', from: 1082 },
        {
          label: '击飞_起',
          from: 1091,
          frames: {
            1099: [['movePercent', 0.5, 0]],
            1104: [['idle']],
          },
        },
        {
          label: '起身',
          from: 1113,
          frames: {
            1124: [['idle']],
          },
        },
        {
          label: '开场',
          from: 1137,
          frames: {
            1197: [['idle']],
          },
        },
        {
          label: '胜利',
          from: 1217,
          frames: {
            1238: [['stop']],
          },
        },
        {
          label: '失败',
          from: 1246,
          frames: {
            1266: [['stop']],
          },
        },
      ],
      clips: {
        tz: flight('blade'),
        zh1: flight(),
        zh2: flight(),
        a233: { length: 42, parts: [box('zh21atm', 17, 34)] },
        cbs: {
          length: 14,
          look: 'blade',
          parts: CHILLI,
          moves: [
            { label: 'loop', from: 5 },
            { label: 'hit', from: 6 },
          ],
        },
        cbs1: {
          length: 14,
          look: 'blade',
          parts: CHILLI,
          moves: [
            { label: 'loop', from: 5 },
            { label: 'hit', from: 6 },
          ],
        },
      },
    },
  ],
  gaps: ['cbs1atm2'],
};
