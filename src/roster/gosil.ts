import { type Box, box, type FighterTable, hit } from '../fighter/script/FighterTable';

const UMBRELLA: Box = [5, -60, 75, 45];
/** Reaches down from a leap to a standing target. */
const DOWNPOUR: Box = [0, -60, 90, 130];
const SWEEP: Box = [0, -75, 105, 75];
/** Very wide, because the target has two seconds to walk away before the storm hits. */
const STORM: Box = [-170, -190, 350, 190];

export const gosil: FighterTable = {
  id: 'gosil',
  faces: { face1: 'bsface1', face2: 'bsface2', face3: 'bsface3', face4: 'bsface4' },
  forms: [
    {
      tuning: { speed: 10, jumpPower: 15, heavy: 3 },
      voices: { hurt: 'snd_hurt2', fly: 'snd_hurt1', die: 'snd_die' },
      hits: [
        hit('yc1', 100, 3, 5, -3, 0, 1, true),
        hit('shan1', 30, 3, 0, 0, 500),
        hit('tz', 80, 5, 5, 8, 300, 1),
        hit('k4', 40, 3, 5, -3, 0, 1, true),
        hit('k1', 33, 2, 3, 0, 400),
        hit('sm1', 320, 3, 7, -3, 0, 1, true),
        hit('k3', 35, 3, 3, 0, 400),
        hit('shan2', 30, 2, 0, 0, 500),
        hit('kj1', 14, 2, 2, 0, 600),
        hit('u1', 45, 3, -3, 0, 450),
        hit('sj1', 18, 2, 1, 0, 400),
        hit('sj2', 100, 8, 6, -3, 0, 1, true),
        hit('wu1', 16, 2, 3, 0, 300),
        hit('si2', 600, 5, 10, -7, 0, 1, true),
        hit('wu2', 20, 3, 5, -3, 0, 1, true),
        hit('si1', 30, 3, 0, 0, 600),
        hit('su1', 15, 2, 0, 0, 350),
        hit('wi2', 70, 7, 7, -4, 0, 1),
        hit('su2', 50, 3, 5, -3, 0),
        hit('wi1', 47, 2, 1, 0, 400),
        hit('i1', 35, 2, 1, 0, 400),
        hit('i2', 135, 6, 7, -5, 0, 1, true),
        hit('sh1', 0, 11, 0, 0, 1000, 0, true),
        hit('sh12', 50, 3, 5, 0, 1000),
        hit('sh2', 0, 11, 0, 0, 1000, 0, true),
        hit('sh22', 150, 6, 10, -10, 0, 1),
        hit('bs1', 10, 4, 1, 0, 200),
        hit('bs11', 10, 4, 3, 0, 200, 1),
        hit('bs', 240, 5, 10, 0, 0, 1),
        hit('sbs', 450, 5, 3, -8, 0, 1),
        hit('cbs', 100, 5, 2, 0, 0, 0, true),
        hit('cbs1', 120, 5, 2, 0, 0, 1, true),
      ],
      length: 1336,
      moves: [
        { label: '站立', from: 0, repeat: true },
        {
          label: '走',
          from: 9,
          frames: {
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
              ['dash', 2.5],
              ['setBisha'],
              ['setBishaUP'],
              ['setBishaSUPER'],
              ['fx.shadow', -200, -200, -200],
              ['fx.dash'],
            ],
            45: [['dashStop']],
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
          from: 86,
          parts: [box('k1atm', 93, 100, UMBRELLA)],
          frames: {
            86: [['setAirMove', true]],
            93: [['setSkillAIR', '跳招']],
            97: [['idle']],
          },
        },
        {
          label: '跳招',
          from: 102,
          parts: [box('k1atm', 108, 110, DOWNPOUR), box('k11atm', 111, 112, UMBRELLA)],
          frames: {
            102: [
              ['addQi', 5],
              ['move', 0, -5],
              ['damping', 0, 0.5],
            ],
            109: [
              [
                'fire',
                'tzatm',
                { x: { start: 5, add: 1, max: 15 }, y: { start: 5, add: 1, max: 15 }, hold: 60, hits: 1 },
              ],
              ['fx.shine', 0x93f6f6],
            ],
            118: [['idle']],
          },
        },
        {
          label: '砍1',
          from: 126,
          parts: [box('k1atm', 131, 132, UMBRELLA)],
          frames: {
            128: [['movePercent', 0.25, 0]],
            131: [
              ['setAttack', '砍2'],
              ['setZhao1', '招1'],
              ['setBisha', '必杀'],
              ['setBishaUP', '上必杀'],
            ],
            134: [['setAttack', '砍2'], ['setZhao1'], ['setBisha'], ['stopMove']],
            136: [['idle']],
          },
        },
        {
          label: '砍2',
          from: 144,
          parts: [box('k1atm', 148, 149, UMBRELLA)],
          frames: {
            146: [['movePercent', 0.5, 0]],
            149: [
              ['setSkill2', '砍技2'],
              ['setAttack', '砍3'],
              ['setBishaSUPER', '超必杀'],
              ['setZhao2'],
              ['setBisha', '必杀'],
              ['setDash', 'shan2'],
            ],
            152: [['idle'], ['stopMove']],
          },
        },
        {
          label: '砍3',
          from: 164,
          parts: [box('k1atm', 168, 169, UMBRELLA), box('k3atm', 173, 174, [5, -60, 90, 45])],
          frames: {
            166: [
              ['movePercent', 0.5, 0],
              ['dampingPercent', 0.05, 0],
            ],
            172: [
              ['setSkill1', '砍技1'],
              ['setZhao3', '招3'],
              ['setZhao2', '招2'],
              ['setDash', 'shan'],
              ['setBisha', '必杀'],
              ['setAttack', 'kan4'],
            ],
            175: [['idle'], ['stopMove']],
          },
        },
        {
          label: 'kan4',
          from: 186,
          parts: [box('k4atm', 191, 192, UMBRELLA)],
          frames: {
            188: [['movePercent', 0.5, 0]],
            193: [['stopMove']],
            196: [['idle']],
          },
        },
        {
          label: '砍技1',
          from: 216,
          parts: [box('kj1atm', 225, 228, UMBRELLA), box('kj1atm', 231, 234, UMBRELLA)],
          frames: {
            217: [['addQi', 10]],
            226: [
              ['setZhao1', 'yc'],
              ['setZhao2', '招2'],
              ['setZhao3', '招3'],
              ['setBisha', 'ycdz'],
            ],
            230: [['fx.shake', 0, 2]],
            238: [['idle']],
          },
        },
        {
          label: 'yc',
          from: 239,
          parts: [box('yc1atm', 255, 267, [5, -62, 90, 52])],
          frames: {
            246: [['endAct']],
            274: [['idle']],
          },
        },
        {
          label: '砍技2',
          from: 280,
          parts: [box('sj1atm', 291, 300, SWEEP), box('sj2atm', 301, 309, SWEEP)],
          frames: {
            281: [['addQi', 10]],
            292: [['fx.shine', 0x93f6f6]],
            296: [['endAct']],
            301: [['setBishaUP'], ['setJump']],
            322: [['idle']],
          },
        },
        {
          label: '招1',
          from: 324,
          parts: [box('u1atm', 336, 340, SWEEP)],
          frames: {
            325: [['addQi', 5]],
            330: [['fx.shine', 0x93f6f6]],
            334: [['endAct']],
            342: [
              ['setBishaSUPER', '超必杀'],
              ['setBisha', '必杀'],
              ['setZhao3', '招3'],
              ['setZhao2', '招2'],
              ['setSkill1', '砍技1'],
              ['setSkill2', '砍技2'],
            ],
            346: [['idle']],
          },
        },
        {
          label: '招2',
          from: 356,
          parts: [
            box('wu1atm', 382, 386, [0, -75, 105, 75]),
            box('wu1atm', 387, 391, [0, -75, 125, 75]),
            box('wu1atm', 392, 396, [0, -75, 145, 75]),
            box('wu2atm', 397, 400, [0, -70, 155, 70]),
          ],
          frames: {
            357: [['addQi', 10]],
            358: [['fx.dash'], ['fx.shadow', -200, -200, -200]],
            370: [['dampingPercent', 0.6]],
            389: [['setBishaSUPER'], ['setBisha'], ['setZhao3'], ['setZhao1']],
            402: [['idle']],
          },
        },
        {
          label: 'shan2',
          from: 404,
          noBody: [[404, 443]],
          parts: [box('shan2atm', 407, 414)],
          frames: {
            406: [['movePercent', 1.3, 0]],
            415: [['stopMove']],
            421: [['idle']],
          },
        },
        {
          label: '招3',
          from: 445,
          parts: [box('su1atm', 463, 470, SWEEP), box('su2atm', 471, 477, SWEEP)],
          frames: {
            446: [['addQi', 5]],
            450: [['fx.shine', 0x93f6f6]],
            452: [
              [
                'fire',
                'zh3atm',
                { x: { start: 5, add: 1, max: 15 }, y: { start: -2, add: -0.5, max: -8 }, hold: 5, hits: 1 },
              ],
            ],
            460: [['endAct'], ['setDash'], ['setJump']],
            486: [['idle']],
          },
        },
        {
          label: '摔1',
          from: 488,
          parts: [box('sh1atm', 489, 490), box('sh12atm', 494, 495)],
          frames: {
            489: [['addQi', 10]],
            494: [
              ['movePercent', 1],
              ['dampingPercent', 0.2],
            ],
            506: [['idle']],
          },
        },
        {
          label: '摔2',
          from: 530,
          parts: [box('sh2atm', 531, 532), box('sh22atm', 536, 537)],
          frames: {
            531: [['addQi', 20]],
            536: [
              ['movePercent', 1],
              ['dampingPercent', 0.2],
            ],
            549: [['idle']],
          },
        },
        {
          label: '必杀',
          from: 569,
          parts: [box('i1atm', 606, 622, [0, -110, 160, 110]), box('i2atm', 627, 637, [0, -110, 170, 110])],
          frames: {
            571: [['fx.bisha', false, 'face1']],
            599: [['fx.endBisha']],
            602: [['fx.shine', 0x93f6f6]],
            613: [['fx.shine', 0x93f6f6]],
            634: [['fx.shine', 0x93f6f6]],
            643: [['idle']],
          },
        },
        {
          label: 'ycdz',
          from: 700,
          parts: [box('sm1atm', 724, 748)],
          frames: {
            704: [['fx.bisha', false, 'face1']],
            717: [['fx.endBisha']],
            721: [['fx.shine', 0x93f6f6]],
            745: [['endAct']],
            762: [['idle']],
          },
        },
        {
          label: 'shan',
          from: 763,
          noBody: [[763, 819]],
          parts: [box('shan1atm', 766, 778)],
          frames: {
            766: [['movePercent', 1.7, 0]],
            780: [['stopMove']],
            784: [['idle']],
          },
        },
        {
          label: '上必杀',
          from: 820,
          parts: [box('wi1atm', 903, 926, STORM), box('wi2atm', 927, 931, [-170, -190, 360, 190])],
          frames: {
            822: [['fx.bisha', false, 'face1']],
            834: [['fx.endBisha']],
            840: [['fx.shine', 0x93f6f6]],
            854: [['endAct']],
            959: [['idle']],
          },
        },
        {
          label: '超必杀',
          from: 960,
          noBody: [[962, 1087]],
          parts: [
            box('si1atm', 1049, 1053, STORM),
            box('si1atm', 1058, 1071, STORM),
            box('si2atm', 1072, 1073, STORM),
          ],
          frames: {
            963: [['fx.bisha', true, 'face2']],
            979: [['fx.endBisha']],
            984: [['fx.shine', 0x93f6f6], ['fx.shine']],
            1086: [['idle']],
          },
        },
        { label: '防御', from: 1088 },
        { label: '防御恢复', from: 1094 },
        { label: '被打', from: 1112 },
        { label: '击飞', from: 1125 },
        { label: '击飞_落', from: 1130 },
        { label: '击飞_弹', from: 1140 },
        { label: '击飞_倒', from: 1149 },
        {
          label: '击飞_起',
          from: 1158,
          frames: {
            1167: [['idle']],
          },
        },
        {
          label: '起身',
          from: 1176,
          frames: {
            1187: [['idle']],
          },
        },
        {
          label: '开场',
          from: 1196,
          frames: {
            1257: [['idle']],
          },
        },
        {
          label: '胜利',
          from: 1276,
          frames: {
            1298: [['stop']],
          },
        },
        {
          label: '失败',
          from: 1306,
          frames: {
            1326: [['stop']],
          },
        },
      ],
    },
  ],
  gaps: ['k11atm', 'tzatm', 'zh3atm', 'tz', 'bs1', 'bs11', 'bs', 'sbs', 'cbs', 'cbs1'],
};
