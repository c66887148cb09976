import { attack, box, check, type FighterTable, hit } from '../fighter/script/FighterTable';

export const vilax: FighterTable = {
  id: 'vilax',
  faces: { face1: 'bsface1', face2: 'bsface2', face3: 'bsface3' },
  forms: [
    {
      tuning: { speed: 8, jumpPower: 15, heavy: 3, defenseType: 0 },
      hits: [
        hit('tk', 40, 2, 3, 3, 500),
        hit('tz', 50, 1, 1, 10, 600),
        hit('k1', 20, 2, 4, 0, 300),
        hit('k2', 30, 2, 6, 0, 500),
        hit('k3', 80, 6, 8, 0, 500),
        hit('kj1', 110, 9, 6, 0, 0, 1),
        hit('kj21', 30, 1, 1, 0, 400),
        hit('kj2', 80, 9, 10, 0, 0, 1),
        hit('zh1', 40, 2, 3, -3, 400),
        hit('zh12', 70, 3, 5, -5, 0, 1),
        hit('zh2', 70, 9, 7, -7, 500, 0, true),
        hit('zh3', 50, 3, 7, -7, 700),
        hit('zh31', 60, 3, 10, -5, 0, 1),
        hit('bs', 300, 9, 15, 0, 0, 1),
        hit('sbs', 250, 9, 10, -10, 0, 1),
        hit('sbs2', 250, 9, 10, -10, 0, 1, true),
        hit('cbs1', 100, 9, 10, -9, 800, 0, true),
        hit('cbs2', 30, 1, 1, -4, 1000),
        hit('cbs3', 55, 6, 3, 0, 1000),
        hit('cbs', 280, 7, 30, 20, 0, 1),
        hit('sh1', 0, 11, 0, 0, 1000, 0, true),
        hit('sh12', 50, 6, 5, 0, 1000),
        hit('sh2', 0, 11, 0, 0, 1000, 0, true),
        hit('sh22', 150, 9, 0, -5, 0, 1),
      ],
      length: 1179,
      moves: [
        { label: '站立', from: 0, repeat: true },
        {
          label: '走',
          from: 9,
          frames: {
            13: [['fx.walk']],
            19: [['fx.walk']],
            22: [['loop', '走']],
          },
        },
        {
          label: '瞬步',
          from: 31,
          frames: {
            32: [
              ['dash', 2.3],
              ['setBisha'],
              ['setBishaUP'],
              ['setBishaSUPER'],
              ['fx.shadow', 28, 99, 207],
              ['fx.dash'],
            ],
            43: [['dashStop']],
            46: [['idle']],
          },
        },
        { label: '起跳', from: 52 },
        { label: '跳', from: 57 },
        { label: '跳中', from: 62 },
        { label: '落', from: 67 },
        {
          label: '落地',
          from: 72,
          frames: {
            77: [['idle']],
          },
        },
        {
          label: '跳砍',
          from: 83,
          parts: [box('tkatm', 87, 88)],
          frames: {
            84: [['setAirMove', true]],
            92: [['setSkillAIR', '跳招']],
            96: [['idle']],
          },
        },
        {
          label: '跳招',
          from: 111,
          parts: [box('tzatm', 113, 114)],
          frames: {
            112: [
              ['movePercent', 0, 1.5],
              ['setTouchFloor', '跳招3', true],
              ['fx.shadow', 28, 99, 207],
            ],
          },
        },
        {
          label: '跳招2',
          from: 115,
          parts: [box('tzatm', 116, 117)],
          frames: {
            124: [
              ['gotoAndPlay', '跳招2'],
              ['loop', '跳招2'],
            ],
          },
        },
        {
          label: '跳招3',
          from: 125,
          frames: {
            125: [['fx.shake', 0, 3], ['fx.endShadow']],
            132: [['setAttack', '砍1']],
            139: [['endAct']],
            146: [['idle']],
          },
        },
        {
          label: '砍1',
          from: 162,
          parts: [box('k1atm', 166, 167)],
          frames: {
            164: [
              ['movePercent', 1.2, 0],
              ['dampingPercent', 0.12, 0],
            ],
            168: [['setAttack', '砍2'], ['setBisha']],
            174: [['endAct']],
            177: [['idle']],
          },
        },
        {
          label: '砍2',
          from: 187,
          parts: [box('k2atm', 191, 192, [0, -62, 90, 50])],
          frames: {
            189: [['movePercent', 1, 0]],
            198: [['dampingPercent', 0.1, 0]],
            202: [['setBishaSUPER'], ['setSkill2'], ['setZhao1'], ['setAttack', '砍3']],
            209: [['endAct']],
            212: [['idle']],
          },
        },
        {
          label: '砍3',
          from: 224,
          parts: [box('k3atm', 227, 228, [-80, -62, 160, 62])],
          frames: {
            226: [
              ['movePercent', 2, 0],
              ['dampingPercent', 0.2, 0],
            ],
            232: [['setBisha'], ['setSkill1']],
            239: [['endAct']],
            246: [['idle']],
          },
        },
        {
          label: '砍技1',
          from: 268,
          parts: [box('kj1atm', 278, 279, [-80, -62, 160, 62])],
          frames: {
            269: [['addQi', 10]],
            276: [
              ['movePercent', 2.5, 0],
              ['dampingPercent', 0.1, 0],
              ['fx.shadow', 28, 99, 207],
            ],
            278: [['fx.shine', 0x09e3e3]],
            286: [['endAct']],
            288: [['fx.endShadow']],
            299: [['idle']],
          },
        },
        {
          label: '砍技2',
          from: 305,
          parts: [
            box('kj21atm', 310, 311),
            box('kj21atm', 321, 322),
            box('kj21atm', 332, 333, [5, -62, 95, 52]),
            box('kj2atm', 340, 341),
          ],
          frames: {
            306: [['addQi', 10]],
            308: [
              ['movePercent', 1.7, 0],
              ['dampingPercent', 0.3, 0],
            ],
            318: [
              ['movePercent', 1.7, 0],
              ['dampingPercent', 0.3, 0],
            ],
            326: [
              ['movePercent', -1.7, 0],
              ['dampingPercent', 0.5, 0],
            ],
            339: [
              ['movePercent', 1.7, 0],
              ['dampingPercent', 0.2, 0],
              ['fx.shine', 0x09e3e3],
            ],
            355: [['idle']],
          },
        },
        {
          label: '招1',
          from: 359,
          parts: [box('zh1atm', 367, 368), box('zh12atm', 379, 380)],
          frames: {
            360: [['addQi', 5]],
            365: [['fc.moveToTarget', -30, 0, true]],
            377: [['movePercent', 0.7, -0.7]],
            383: [['setZhao3'], ['dampingPercent', 0.05, 0.05]],
            388: [['idle']],
          },
        },
        {
          label: '招2',
          from: 415,
          parts: [box('zh2atm', 431, 432)],
          frames: {
            416: [['addQi', 10]],
            427: [
              ['movePercent', 2, 0],
              ['dampingPercent', 0.2, 0],
            ],
            431: [['fx.shine', 0x09e3e3]],
            441: [['idle']],
          },
        },
        {
          label: '招3',
          from: 453,
          parts: [box('zh3atm', 457, 458), box('zh31atm', 467, 468)],
          frames: {
            454: [['addQi', 5]],
            455: [
              ['movePercent', 1.7, -1],
              ['fx.shadow', 28, 99, 207],
            ],
            464: [['dampingPercent', 0.05, 0.05]],
            472: [['fx.endShadow']],
            476: [['idle']],
          },
        },
        {
          label: '摔1',
          from: 486,
          parts: [box('sh1atm', 487, 488), box('sh12atm', 495, 496, [-80, -62, 160, 62])],
          frames: {
            487: [['addQi', 10]],
            491: [
              ['movePercent', 2, 0],
              ['dampingPercent', 0.2, 0],
            ],
            501: [['idle']],
          },
        },
        {
          label: '摔2',
          from: 506,
          parts: [box('sh2atm', 507, 508), box('sh22atm', 521, 522, [-80, -62, 160, 62])],
          frames: {
            507: [['addQi', 20]],
            511: [['fx.shadow', 110, -50, 255]],
            513: [
              ['movePercent', 3.2, 0],
              ['dampingPercent', 0.1, 0],
            ],
            529: [['fx.endShadow']],
            533: [['idle']],
          },
        },
        {
          label: '必杀',
          from: 538,
          parts: [check('bs10atm', 557, 572, [-80, -62, 160, 62])],
          frames: {
            540: [['fx.bisha', false, 'face2']],
            557: [
              ['fx.endBisha'],
              ['setHitTarget', 'bs10atm', '必杀2'],
              ['movePercent', 3, 0],
              ['fx.shadow', 28, 99, 207],
            ],
            573: [['idle']],
          },
        },
        {
          label: '必杀2',
          from: 574,
          parts: [box('bsatm', 578, 579, [-10, -110, 170, 110])],
          frames: {
            574: [['dampingPercent', 0.3, 0]],
            576: [['fx.shine', 0x09e3e3], ['fx.endShadow']],
            588: [['endAct']],
            599: [['idle']],
          },
        },
        {
          label: '上必杀',
          from: 610,
          parts: [
            box('sbs2atm', 627, 628, [0, -110, 170, 110]),
            box('sbsatm', 634, 637, [0, -130, 230, 130]),
          ],
          frames: {
            612: [['fx.bisha', false, 'face1']],
            624: [['fx.endBisha']],
            626: [['fx.shine']],
            627: [['fx.shine', 0x09e3e3]],
            642: [['endAct']],
            650: [['idle']],
          },
        },
        {
          label: '超必杀',
          from: 651,
          parts: [box('cbs1atm', 668, 669, [-20, -90, 170, 90])],
          frames: {
            652: [['fx.shine', 0x09e3e3]],
            653: [['fx.bisha', true, 'face1']],
            665: [['fx.endBisha'], ['movePercent', 2, 0], ['dampingPercent', 0.2, 0]],
            668: [['fx.shine', 0x09e3e3]],
            675: [['justHitToPlay', 'cbs1', '超必杀1', false]],
            682: [['idle']],
          },
        },
        {
          label: '超必杀1',
          from: 683,
          parts: [
            box('cbs2atm', 691, 692, [-20, -90, 170, 90]),
            box('cbs2atm', 700, 701, [-20, -90, 170, 90]),
            box('cbs3atm', 709, 710),
            attack('huo', 738, 'huo'),
          ],
          frames: {
            683: [['isApplyG', false]],
            687: [
              ['fc.moveToTarget', -30, 30, true],
              ['movePercent', 0.5, -0.7],
              ['dampingPercent', 0.01, 0.01],
              ['fx.shadow', 28, 99, 207],
            ],
            690: [['fx.shine', 0x09e3e3]],
            699: [['fx.shine', 0x09e3e3]],
            708: [['fx.shine', 0x09e3e3]],
            731: [['fx.endShadow']],
            738: [
              ['movePercent', -2, -2.5],
              ['dampingPercent', 0.5, 0.5],
              ['fx.shine', 0xff0000],
              ['addAttacker', 'huo', { applyG: false }],
            ],
            752: [['idle']],
          },
        },
        { label: '防御', from: 775 },
        { label: '防御恢复', from: 781 },
        { label: '被打', from: 795 },
        { label: '击飞', from: 808 },
        { label: '击飞_落', from: 813 },
        { label: '击飞_弹', from: 823 },
        { label: '击飞_倒', from: 832 },
        {
          label: '击飞_起',
          from: 841,
          frames: {
            849: [['idle']],
          },
        },
        {
          label: '起身',
          from: 863,
          frames: {
            874: [['idle']],
          },
        },
        {
          label: '开场',
          from: 889,
          frames: {
            949: [['idle']],
          },
        },
        {
          label: '胜利',
          from: 969,
          frames: {
            990: [['stop']],
          },
        },
        {
          label: '失败',
          from: 998,
          frames: {
            1018: [['stop']],
          },
        },
        {
          label: '万解',
          from: 1027,
          frames: {
            1033: [['fx.startWanKai', 'face2']],
            1059: [['fx.shine', 0x7818e0]],
            1061: [['fx.startShake', 0, 3]],
            1118: [['fx.shine']],
            1132: [['fx.shine', 0x7818e0]],
            1170: [['fc.doWanKai']],
          },
        },
      ],
      clips: {
        huo: { length: 24, parts: [box('cbsatm', 3, 6, [-90, -60, 260, 260])] },
      },
    },
  ],
};
