import {
  attack,
  type Box,
  box,
  during,
  type FighterTable,
  flight,
  hit,
  shot,
} from '../fighter/script/FighterTable';

/** The clip follows the target from above, so the box lies below the clip. */
const DOUSED: Box = [-30, 20, 130, 110];
const LANCE: Box = [5, -58, 70, 40];

export const fadus_ckl: FighterTable = {
  id: 'fadus_ckl',
  faces: { face1: 'bsface1', face2: 'bsface2', face3: 'bsface3', face4: 'bsface4' },
  forms: [
    {
      tuning: { speed: 12, jumpPower: 15, heavy: 3, defenseType: 1 },
      hits: [
        hit('tk0', 60, 1, 3, 0, 350),
        hit('tk', 60, 1, 3, 0, 350),
        hit('tk2', 70, 6, 3, 0, 350, 1),
        hit('tz', 160, 7, 10, 5, 700, 1),
        hit('k1', 55, 1, 3, 0, 300),
        hit('k2', 45, 3, 2, 0, 400),
        hit('k3', 75, 6, 5, 0, 500),
        hit('k4', 45, 3, 10, -10, 600),
        hit('kj1', 250, 7, 8, 0, 0, 1, true),
        hit('kj2', 60, 1, 1, -5, 500),
        hit('kj22', 60, 1, 2, -7, 500),
        hit('kj23', 60, 6, 9, -7, 500, 1),
        hit('zh2', 230, 6, 5, 0, 600, 1, true),
        hit('sh1', 30, 11, 0, 0, 1000, 0, true),
        hit('sh12', 30, 3, 5, 0, 1000),
        hit('sh2', 30, 11, 0, 0, 1000, 0, true),
        hit('sh22', 40, 1, 3, 0, 1000),
        hit('sh23', 60, 6, 2, -15, 1000),
        hit('sh24', 50, 3, 3, 10, 1000),
        hit('kbs', 280, 7, 2, 10, 2000, 1, true),
        hit('kbs2', 280, 7, 2, 10, 3000, 1, true),
        hit('bs2', 35, 2, 0, 0, 1000),
        hit('bs3', 35, 7, 10, 0, 0, 1),
        hit('sbs', 0, 10, 0, 0, 10000, 0, true),
        hit('sbs2', 450, 10, 0, 0, 1000, 1, true),
        hit('sbsgf', 380, 7, 25, -10, 1000, 1, true),
        hit('cbs', 30, 2, 5, 0, 1000),
        hit('cbs0', 90, 7, 5, 0, 2000),
        hit('cbs2', 100, 2, 2, 0, 1000),
        hit('cbs3', 150, 6, 2, 0, 1000),
        hit('cbs32', 200, 7, 2, 0, 1000, 1, true),
        hit('cbs4', 350, 7, 2, 0, 1000, 1, true),
      ],
      length: 1637,
      moves: [
        { label: '站立', from: 0, repeat: true },
        {
          label: '走',
          from: 9,
          frames: {
            11: [['fx.walk']],
            19: [['fx.walk']],
            20: [['loop', '走']],
          },
        },
        {
          label: '瞬步',
          from: 33,
          frames: {
            34: [['dash', 2.5], ['setBisha'], ['setBishaUP'], ['setBishaSUPER'], ['fx.dash']],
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
          parts: [shot('tkatm', 89, 'drop'), shot('tk0atm', 98, 'drop'), shot('tk2atm', 106, 'drop')],
          frames: {
            89: [
              ['fire', 'tkatm', { x: { start: 5, add: 2, max: 25 }, y: 0, hold: 60, hits: 1, hp: 30 }],
              ['movePercent', -1, -0.7],
            ],
            91: [['movePercent', 0, 0]],
            92: [['setSkillAIR', '跳招']],
            98: [
              ['fire', 'tk0atm', { x: { start: 5, add: 2, max: 25 }, y: 0, hold: 60, hits: 1, hp: 30 }],
              ['movePercent', -1, -0.7],
            ],
            100: [['movePercent', 0, 0]],
            106: [
              ['fire', 'tk2atm', { x: { start: 5, add: 2, max: 25 }, y: 0, hold: 60, hits: 1, hp: 40 }],
              ['movePercent', -1, -0.7],
            ],
            108: [['movePercent', 0, 0]],
            115: [['idle']],
          },
        },
        {
          label: '跳招',
          from: 120,
          parts: [box('tzatm', 129, 134, [-20, -50, 150, 230])],
          frames: {
            120: [['addQi', 10]],
            121: [['fx.shine', 0x93f6f6]],
            128: [['movePercent', -0.6, -0.8]],
            140: [['setBishaAIR'], ['movePercent', 0, 0]],
            150: [['idle']],
          },
        },
        {
          label: '空中必杀',
          from: 156,
          parts: [box('kbs2atm', 168, 169), box('kbsatm', 191, 192)],
          frames: {
            156: [['fx.bisha', true, 'face2']],
            166: [['fx.endBisha']],
            172: [
              ['movePercent', -0.15, -0.1],
              ['isApplyG', false],
            ],
            205: [['movePercent', 0, 0]],
            214: [['idle']],
          },
        },
        {
          label: '砍1',
          from: 277,
          parts: [box('k1atm', 281, 282, LANCE)],
          frames: {
            279: [['movePercent', 0.25, 0]],
            283: [['setAttack', '砍2'], ['setSkill2']],
            285: [['stopMove']],
            292: [['idle']],
          },
        },
        {
          label: '砍2',
          from: 297,
          parts: [box('k2atm', 301, 302, LANCE)],
          frames: {
            299: [['movePercent', 0.5, 0]],
            303: [['setSkill2'], ['setAttack', '砍3'], ['setBishaUP'], ['setZhao2']],
            305: [['stopMove']],
            312: [['endAct']],
            314: [['idle']],
          },
        },
        {
          label: '砍3',
          from: 316,
          parts: [box('k3atm', 320, 321, LANCE)],
          frames: {
            318: [
              ['movePercent', 0.5, 0],
              ['dampingPercent', 0.05, 0],
            ],
            322: [['setSkill2'], ['setZhao3'], ['setBisha'], ['setAttack', '砍4']],
            336: [['idle']],
          },
        },
        {
          label: '砍4',
          from: 338,
          parts: [box('k4atm', 346, 347, LANCE)],
          frames: {
            344: [
              ['movePercent', 1.5, 0],
              ['dampingPercent', 0.05, 0],
            ],
            350: [['setSkill2'], ['setBishaUP', '上必杀gf'], ['setBishaSUPER']],
            366: [['idle']],
          },
        },
        {
          label: '上必杀gf',
          from: 367,
          parts: [box('sbsgfatm', 382, 383)],
          frames: {
            367: [['fx.bisha', true, 'face2']],
            381: [['fx.endBisha']],
            401: [['endAct']],
            421: [['idle']],
          },
        },
        {
          label: '砍技1',
          from: 423,
          parts: [shot('kj1atm', 439, 'drop')],
          frames: {
            424: [['addQi', 10]],
            439: [['fire', 'kj1atm', { x: { start: 0, add: 1, max: 5 }, y: 0, hold: 60, hits: 1, hp: 200 }]],
            445: [['setBishaUP']],
            454: [['endAct']],
            474: [['idle']],
          },
        },
        {
          label: '砍技2',
          from: 475,
          parts: [shot('kj2atm', 480, 'drop'), shot('kj22atm', 480, 'drop'), shot('kj23atm', 480, 'drop')],
          frames: {
            476: [['addQi', 10]],
            480: [
              ['fire', 'kj2atm', { x: { start: 0, add: 3, max: 8 }, y: -15, hold: 60, hits: 3 }],
              ['fire', 'kj22atm', { x: { start: 0, add: 2, max: 7 }, y: -13, hold: 60, hits: 3 }],
              ['fire', 'kj23atm', { x: { start: 0, add: 1, max: 6 }, y: -11, hold: 60, hits: 3 }],
            ],
            481: [['setBishaUP', '上必杀gf']],
            487: [['fx.shine', 0x93f6f6]],
            497: [['endAct']],
            503: [['idle']],
          },
        },
        {
          label: '招1',
          from: 511,
          frames: {
            512: [['addQi', 5]],
            513: [['setZhao3', '招12'], ['setBisha']],
            519: [['fc.moveToTarget', 60, 0, true]],
            526: [['endAct']],
            529: [['idle']],
          },
        },
        {
          label: '招12',
          from: 534,
          frames: {
            534: [['movePercent', 0, -1]],
            538: [['movePercent', 0, 0]],
            543: [['idle']],
          },
        },
        {
          label: '招2',
          from: 559,
          pose: '防御',
          frames: {
            560: [['addQi', 10]],
            564: [['setHurtAction', '招22'], ['setBishaUP']],
            586: [['endAct']],
            592: [['gotoAndPlay', '招22']],
          },
        },
        {
          label: '招22',
          from: 595,
          parts: [box('zh2atm', 603, 604, [-80, -62, 160, 62])],
          frames: {
            595: [['fx.shadow', -200, -200, -200]],
            600: [
              ['fx.slowDown', 0.5],
              ['fx.shake', 0, 5],
            ],
            601: [['fc.moveToTarget', 0, 0, true]],
            611: [['fx.endShadow']],
            619: [['idle']],
          },
        },
        {
          label: '招3',
          from: 640,
          frames: {
            645: [['fx.shine', 0x93f6f6]],
            647: [['gotoAndPlay', '气']],
          },
        },
        {
          label: '气',
          from: 648,
          frames: {
            648: [['endAct'], ['setZhao3', '僵持'], ['setZhao2', '僵持'], ['setZhao1', '僵持'], ['addQi', 5]],
            ...during(649, 666, ['addQi', 1]),
            667: [['addQi', 5]],
            668: [['addQi', 1]],
            671: [['gotoAndPlay', '僵持']],
          },
        },
        {
          label: '僵持',
          from: 672,
          frames: {
            684: [['idle']],
          },
        },
        {
          label: '摔1',
          from: 685,
          parts: [box('sh1atm', 686, 687), box('sh12atm', 695, 696)],
          frames: {
            686: [['addQi', 20]],
            691: [
              ['movePercent', 1],
              ['dampingPercent', 0.2],
            ],
            703: [['idle']],
          },
        },
        {
          label: '摔2',
          from: 727,
          parts: [box('sh2atm', 728, 729), box('sh22atm', 734, 735)],
          frames: {
            728: [['addQi', 10]],
            733: [
              ['movePercent', 1],
              ['dampingPercent', 0.2],
            ],
            738: [['setZhao3', '摔22']],
            746: [['idle']],
          },
        },
        {
          label: '摔22',
          from: 758,
          parts: [box('sh23atm', 759, 760)],
          frames: {
            759: [['addQi', 10]],
            766: [['setZhao2', '摔23']],
            778: [['idle']],
          },
        },
        {
          label: '摔23',
          from: 781,
          parts: [box('sh24atm', 782, 783, [-20, -62, 90, 177])],
          frames: {
            781: [
              ['fc.moveToTarget', -25, -115, false],
              ['isApplyG', false],
            ],
            782: [['addQi', 10]],
            790: [['setSkillAIR']],
            791: [['isApplyG', true]],
            818: [['idle']],
          },
        },
        {
          label: '必杀',
          from: 824,
          parts: [attack('art', 864, 'downpour')],
          frames: {
            826: [['fx.bisha', false, 'face1']],
            858: [['fx.endBisha']],
            864: [
              [
                'addAttacker',
                'art',
                {
                  x: { followTarget: true, offset: -35 },
                  y: { followTarget: true, offset: -130 },
                  applyG: false,
                },
              ],
            ],
            912: [['idle']],
          },
        },
        {
          label: '上必杀',
          from: 940,
          parts: [box('sbsatm', 956, 957)],
          frames: {
            940: [['fx.shine', 0x93f6f6]],
            942: [['fx.bisha', false, 'face1']],
            954: [['fx.endBisha']],
            984: [['justHitToPlay', 'sbs', '上必杀2', false, false]],
            991: [['endAct']],
            994: [['idle']],
          },
        },
        {
          label: '上必杀2',
          from: 996,
          parts: [box('sbs2atm', 1000, 1001)],
          frames: {
            1054: [['idle']],
          },
        },
        {
          label: '超必杀',
          from: 1055,
          parts: [box('cbs0atm', 1071, 1072), box('cbsatm', 1114, 1115, [0, -110, 205, 110])],
          frames: {
            1055: [['fx.bisha', true, 'face2']],
            1069: [['fx.endBisha']],
            1109: [['setBisha', '超必杀2', 0]],
            1116: [['endAct']],
            1133: [
              ['addQi', 10],
              ['gotoAndPlay', '必杀'],
            ],
          },
        },
        {
          label: '超必杀2',
          from: 1134,
          parts: [box('cbs2atm', 1163, 1164, [0, -110, 180, 110])],
          frames: {
            1134: [['fx.bisha', false, 'face1']],
            1151: [['fx.endBisha']],
            1192: [['fx.bisha', true, 'face2']],
          },
        },
        {
          label: '超必杀3',
          from: 1203,
          parts: [
            box('cbs3atm', 1212, 1213, [0, -110, 200, 110]),
            box('cbs32atm', 1217, 1218, [0, -110, 200, 110]),
          ],
          frames: {
            1210: [['fx.endBisha']],
            1222: [['setBishaUP', '超必杀4', 0]],
            1228: [['endAct'], ['addQi', 100]],
            1241: [['idle']],
          },
        },
        {
          label: '超必杀4',
          from: 1242,
          parts: [box('cbs4atm', 1246, 1247, [0, -110, 200, 110])],
          frames: {
            1274: [['idle']],
          },
        },
        { label: '防御', from: 1277 },
        { label: '防御恢复', from: 1283 },
        { label: '被打', from: 1301 },
        { label: '击飞', from: 1314 },
        { label: '击飞_落', from: 1319 },
        { label: '击飞_弹', from: 1329 },
        { label: '击飞_倒', from: 1338 },
        {
          label: '击飞_起',
          from: 1347,
          frames: {
            1356: [['idle']],
          },
        },
        {
          label: '起身',
          from: 1365,
          frames: {
            1376: [['idle']],
          },
        },
        {
          label: '开场',
          from: 1385,
          frames: {
            1446: [['idle']],
          },
        },
        {
          label: '胜利',
          from: 1465,
          frames: {
            1487: [['stop']],
          },
        },
        {
          label: '失败',
          from: 1495,
          frames: {
            1515: [['stop']],
          },
        },
        { label: '万解BF', from: 1525 },
      ],
      clips: {
        drop: flight(),
        downpour: {
          length: 44,
          parts: [box('bs2atm', 4, 39, DOUSED), box('bs3atm', 40, 43, DOUSED)],
        },
      },
    },
  ],
};
