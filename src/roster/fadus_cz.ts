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

/** The clip follows the target from above and behind, so the box lies below and ahead of the clip. */
const SNUFFED: Box = [45, 40, 130, 110];
/** Reaches down to the ground from above the roofs, where the fighter has climbed. */
const FROM_ABOVE: Box = [-40, -110, 340, 440];

export const fadus_cz: FighterTable = {
  id: 'fadus_cz',
  faces: { face1: 'bsface1', face2: 'bsface2', face3: 'bsface3', face4: 'bsface4' },
  forms: [
    {
      tuning: { speed: 12, jumpPower: 15, heavy: 3, defenseType: 1 },
      hits: [
        hit('tk0', 65, 1, 3, 0, 350),
        hit('tk', 65, 1, 3, 0, 350),
        hit('tk2', 75, 1, 4, 0, 350),
        hit('tz', 170, 7, 10, 5, 700, 1),
        hit('k1', 55, 1, 3, 0, 300),
        hit('k2', 45, 3, 2, 0, 450),
        hit('k3', 75, 6, 5, 0, 500),
        hit('k4', 45, 3, 10, -10, 600),
        hit('kj1', 255, 7, 8, 0, 0, 1, true),
        hit('kj2', 65, 1, 1, -5, 500),
        hit('kj22', 65, 1, 2, -7, 500),
        hit('kj23', 70, 6, 9, -7, 500, 1),
        hit('zh2', 230, 6, 5, 0, 600, 1, true),
        hit('sh1', 20, 11, 0, 0, 1000, 0, true),
        hit('sh12', 40, 3, 5, 0, 1000),
        hit('zh3', 20, 11, 0, 0, 1000, 0, true),
        hit('zh32', 20, 2, 0, 0, 1000),
        hit('zh33', 20, 7, 10, 0, 1000, 1),
        hit('sh2', 20, 11, 0, 0, 1000, 0, true),
        hit('sh22', 30, 1, 3, 0, 1000),
        hit('sh23', 55, 6, 2, -15, 1000),
        hit('sh24', 45, 5, 0, 15, 1000, 1),
        hit('sh25', 120, 6, 7, 0, 1000, 1),
        hit('kbs', 20, 2, 1, 1, 1000, 0, true),
        hit('kbs2', 30, 7, 10, 10, 3000, 1, true),
        hit('bs', 30, 2, 0, 0, 1000),
        hit('bs2', 30, 7, 10, 0, 0, 1),
        hit('sbs', 0, 10, 0, 0, 10000, 0, true),
        hit('sbs2', 400, 10, 0, 0, 1000, 1, true),
        hit('sbsgf', 350, 7, 25, -10, 1000, 1, true),
        hit('cbs', 200, 5, 5, 0, 2000),
        hit('cbs2', 300, 5, 5, 0, 2000),
        hit('cbs3', 50, 2, 15, 0, 2000),
        hit('cbs4', 500, 7, 50, 0, 1000, 1),
      ],
      length: 1753,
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
          parts: [shot('tkatm', 89, 'soot'), shot('tk0atm', 98, 'soot'), shot('tk2atm', 106, 'soot')],
          frames: {
            89: [
              ['fire', 'tkatm', { x: { start: 5, add: 2, max: 25 }, y: 0.2, hold: 60, hits: 1, hp: 30 }],
              ['movePercent', -1, -0.7],
            ],
            91: [['movePercent', 0, 0]],
            92: [['setSkillAIR', '跳招']],
            98: [
              ['fire', 'tk0atm', { x: { start: 5, add: 2, max: 25 }, y: 0.2, hold: 60, hits: 1, hp: 30 }],
              ['movePercent', -1, -0.7],
            ],
            100: [['movePercent', 0, 0]],
            106: [
              ['fire', 'tk2atm', { x: { start: 5, add: 2, max: 25 }, y: 0.2, hold: 60, hits: 1, hp: 40 }],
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
            128: [['movePercent', -0.4, -0.6]],
            140: [['setBishaAIR'], ['movePercent', 0, 0]],
            150: [['idle']],
          },
        },
        {
          label: '空中必杀',
          from: 156,
          parts: [box('kbsatm', 233, 234, FROM_ABOVE), box('kbs2atm', 239, 240, FROM_ABOVE)],
          frames: {
            156: [['fx.bisha', true, 'face2']],
            166: [['fx.endBisha']],
            172: [
              ['movePercent', -0.1, -0.25],
              ['isApplyG', false],
            ],
            231: [['movePercent', 0, 0]],
            244: [['idle']],
          },
        },
        {
          label: '砍1',
          from: 307,
          parts: [box('k1atm', 311, 312)],
          frames: {
            309: [['movePercent', 0.25, 0]],
            313: [['setAttack', '砍2'], ['setSkill2']],
            315: [['stopMove']],
            322: [['idle']],
          },
        },
        {
          label: '砍2',
          from: 327,
          parts: [box('k2atm', 331, 332)],
          frames: {
            329: [['movePercent', 0.5, 0]],
            333: [['setSkill2'], ['setAttack', '砍3'], ['setBishaUP'], ['setZhao2']],
            335: [['stopMove']],
            342: [['endAct']],
            344: [['idle']],
          },
        },
        {
          label: '砍3',
          from: 346,
          parts: [box('k3atm', 350, 351)],
          frames: {
            348: [
              ['movePercent', 0.5, 0],
              ['dampingPercent', 0.05, 0],
            ],
            352: [['setSkill2'], ['setZhao3'], ['setBisha'], ['setAttack', '砍4'], ['setBishaSUPER']],
            366: [['idle']],
          },
        },
        {
          label: '砍4',
          from: 368,
          parts: [box('k4atm', 376, 377)],
          frames: {
            374: [
              ['movePercent', 1.5, 0],
              ['dampingPercent', 0.05, 0],
            ],
            380: [
              ['setBishaUP', '上必杀gf'],
              ['setZhao2', '招22'],
            ],
            396: [['idle']],
          },
        },
        {
          label: '上必杀gf',
          from: 397,
          parts: [box('sbsgfatm', 412, 413)],
          frames: {
            397: [['fx.bisha', true, 'face2']],
            411: [['fx.endBisha']],
            431: [['endAct']],
            451: [['idle']],
          },
        },
        {
          label: '砍技1',
          from: 453,
          parts: [shot('kj1atm', 461, 'soot')],
          frames: {
            454: [['addQi', 10]],
            461: [['fire', 'kj1atm', { x: { start: 0, add: 1, max: 5 }, y: 0, hold: 60, hits: 1, hp: 200 }]],
            468: [['endAct']],
            483: [['idle']],
          },
        },
        {
          label: '砍技2',
          from: 505,
          parts: [shot('kj2atm', 510, 'soot'), shot('kj22atm', 510, 'soot'), shot('kj23atm', 510, 'soot', 0)],
          frames: {
            506: [['addQi', 10]],
            510: [
              ['fire', 'kj2atm', { x: { start: 0, add: 3, max: 8 }, y: -15, hold: 60, hits: 3 }],
              ['fire', 'kj22atm', { x: { start: 0, add: 2, max: 7 }, y: -13, hold: 60, hits: 3 }],
              ['fire', 'kj23atm', { x: { start: 0, add: 1, max: 6 }, y: -11, hold: 60, hits: 3 }],
            ],
            511: [['setBishaUP', '上必杀gf']],
            527: [['endAct']],
            533: [['idle']],
          },
        },
        {
          label: '招1',
          from: 541,
          frames: {
            542: [['addQi', 5]],
            543: [['setZhao3', '招12'], ['setBisha']],
            549: [['fc.moveToTarget', 60, 0, true]],
            556: [['endAct']],
            559: [['idle']],
          },
        },
        {
          label: '招12',
          from: 564,
          frames: {
            564: [['movePercent', 0, -1]],
            568: [['movePercent', 0, 0]],
            573: [['idle']],
          },
        },
        {
          label: '招2',
          from: 589,
          pose: '防御',
          frames: {
            590: [['addQi', 10]],
            594: [['setHurtAction', '招22'], ['setBishaUP']],
            616: [['endAct']],
            622: [['gotoAndPlay', '招22']],
          },
        },
        {
          label: '招22',
          from: 625,
          parts: [box('zh2atm', 633, 634, [-80, -62, 160, 62])],
          frames: {
            625: [['fx.shadow', -200, -200, -200]],
            630: [
              ['fx.slowDown', 0.5],
              ['fx.shake', 0, 5],
            ],
            631: [['fc.moveToTarget', 0, 0, true]],
            634: [['fc.moveToTarget', 0, 0, true]],
            637: [['fc.moveToTarget', 0, 0, true]],
            641: [['fx.endShadow']],
            649: [['idle']],
          },
        },
        {
          label: '招3',
          from: 670,
          parts: [box('zh3atm', 682, 685)],
          frames: {
            671: [['addQi', 20]],
            685: [['justHitToPlay', 'zh3', '招32', false, false]],
            687: [['endAct']],
            702: [['idle']],
          },
        },
        {
          label: '招32',
          from: 704,
          parts: [box('zh32atm', 704, 738), point('wz', 704, 705), box('zh33atm', 739, 742)],
          frames: {
            704: [['moveTarget', { followmc: 'wz' }]],
            755: [['idle']],
          },
        },
        {
          label: '摔1',
          from: 757,
          parts: [box('sh1atm', 758, 759), box('sh12atm', 767, 768)],
          frames: {
            758: [['addQi', 20]],
            763: [
              ['movePercent', 1],
              ['dampingPercent', 0.2],
            ],
            775: [['idle']],
          },
        },
        {
          label: '摔2',
          from: 799,
          parts: [box('sh2atm', 800, 801), box('sh22atm', 804, 805), box('sh25atm', 807, 808)],
          frames: {
            800: [['addQi', 10]],
            805: [
              ['movePercent', 1],
              ['dampingPercent', 0.2],
            ],
            810: [['setZhao3', '摔22']],
            826: [['idle']],
          },
        },
        {
          label: '摔22',
          from: 830,
          parts: [box('sh23atm', 831, 832)],
          frames: {
            831: [['addQi', 10]],
            838: [['setZhao2', '摔23']],
            850: [['idle']],
          },
        },
        {
          label: '摔23',
          from: 853,
          parts: [box('sh24atm', 854, 855, [-20, -62, 65, 187])],
          frames: {
            853: [
              ['fc.moveToTarget', 0, -125, false],
              ['isApplyG', false],
            ],
            854: [['addQi', 10]],
            862: [['setSkillAIR']],
            863: [['isApplyG', true]],
            890: [['idle']],
          },
        },
        {
          label: '必杀',
          from: 896,
          parts: [attack('art', 935, 'blackout')],
          frames: {
            897: [['fx.bisha', true, 'face1']],
            930: [['fx.endBisha']],
            935: [
              [
                'addAttacker',
                'art',
                {
                  x: { followTarget: true, offset: -110 },
                  y: { followTarget: true, offset: -150 },
                  applyG: false,
                },
              ],
            ],
            1027: [['idle']],
          },
        },
        {
          label: '上必杀',
          from: 1063,
          parts: [box('sbsatm', 1079, 1080)],
          frames: {
            1063: [['fx.shine', 0x93f6f6]],
            1065: [['fx.bisha', false, 'face1']],
            1077: [['fx.endBisha']],
            1107: [['justHitToPlay', 'sbs', '上必杀2', false, false]],
            1114: [['endAct']],
            1117: [['idle']],
          },
        },
        {
          label: '上必杀2',
          from: 1118,
          parts: [box('sbs2atm', 1188, 1189)],
          frames: {
            1136: [['fx.bisha', true]],
            1186: [['fx.endBisha']],
            1216: [['idle']],
          },
        },
        {
          label: '超必杀',
          from: 1217,
          parts: [box('cbsatm', 1248, 1249, [0, -70, 55, 70]), shot('cbs2atm', 1287, 'lastLight')],
          frames: {
            1217: [['fx.bisha', true, 'face2']],
            1246: [['fx.endBisha']],
            1271: [['setBisha', '超必杀2', 0]],
            1278: [['endAct']],
            1287: [['fire', 'cbs2atm', { x: { start: 5, add: 1, max: 20 }, y: 0, hold: 60, hits: 1 }]],
            1318: [['gotoAndPlay', '超必杀2']],
          },
        },
        {
          label: '超必杀2',
          from: 1319,
          frames: {
            1319: [['fx.bisha', true, 'face2']],
            1329: [['gotoAndPlay', '超必杀3']],
          },
        },
        {
          label: '超必杀3',
          from: 1330,
          parts: [
            box('cbs3atm', 1339, 1340, [0, -110, 425, 110]),
            box('cbs4atm', 1355, 1356, [0, -110, 520, 110]),
          ],
          frames: {
            1337: [['fx.endBisha']],
            1370: [['gotoAndPlay', '233']],
            1371: [['idle']],
          },
        },
        { label: '防御', from: 1393 },
        { label: '防御恢复', from: 1399 },
        { label: '被打', from: 1417 },
        { label: '击飞', from: 1430 },
        { label: '击飞_落', from: 1435 },
        { label: '击飞_弹', from: 1445 },
        { label: '击飞_倒', from: 1454 },
        {
          label: '击飞_起',
          from: 1463,
          frames: {
            1472: [['idle']],
          },
        },
        {
          label: '起身',
          from: 1481,
          frames: {
            1492: [['idle']],
          },
        },
        {
          label: '开场',
          from: 1501,
          frames: {
            1562: [['idle']],
          },
        },
        {
          label: '胜利',
          from: 1581,
          frames: {
            1603: [['stop']],
          },
        },
        {
          label: '失败',
          from: 1611,
          frames: {
            1631: [['stop']],
          },
        },
        { label: '万解BF', from: 1641 },
      ],
      clips: {
        soot: flight(),
        blackout: {
          length: 68,
          parts: [box('bsatm', 4, 63, SNUFFED), box('bs2atm', 64, 67, SNUFFED)],
        },
        lastLight: flight(),
      },
    },
  ],
  gaps: ['233'],
};
