import { attack, box, check, type FighterTable, hit, shot } from '../fighter/script/FighterTable';

export const dorux: FighterTable = {
  id: 'dorux',
  faces: { face1: 'bsface1', face2: 'bsface1' },
  forms: [
    {
      tuning: { speed: 14, jumpPower: 15, heavy: 3, defenseType: 1 },
      hits: [
        hit('tk', 30, 5, 0, -2, 1000),
        hit('tz', 20, 3, 2, -4, 300),
        hit('tz2', 40, 3, 5, 7, 1200),
        hit('tz3', 50, 7, 3, 1, 300, 1),
        hit('k1', 40, 1, 2, 0, 800),
        hit('k3', 50, 7, 2, 0, 400),
        hit('k31', 50, 7, 8, -10, 400, 1),
        hit('k4', 5, 10, -3, 0, 1000),
        hit('k41', 5, 5, 3, -8, 1000, 1),
        hit('k6', 5, 1, 0, -1, 1000),
        hit('k7', 30, 5, 3, -8, 1000, 1),
        hit('k8', 0, 10, 0, 0, 1000),
        hit('k2', 70, 6, 0, 0, 600),
        hit('k21', 20, 1, -2, 0, 300),
        hit('zh1', 10, 10, -12, 0, 300),
        hit('zh12', 20, 7, 7, -3, 300, 1),
        hit('kj21', 40, 3, 2, 0, 300),
        hit('kj22', 40, 6, 3, 0, 300),
        hit('kj23', 60, 5, 7, -8, 100, 1, true),
        hit('kj2', 20, 6, 1, 3, 300),
        hit('kj1', 40, 10, -5, 0, 1000, 0, true),
        hit('kj12', 0, 11, 0, 0, 1000, 0, true),
        hit('zh2', 0, 10, -7, 0, 1000),
        hit('zh3', 60, 6, 4, -7, 600),
        hit('zh21', 60, 5, 9, -8, 300, 1),
        hit('sh1', 0, 11, 0, 0, 1000, 0, true),
        hit('sh12', 50, 3, 5, 0, 1000),
        hit('sh2', 0, 11, 0, 0, 1000, 0, true),
        hit('sh22', 150, 6, 10, -10, 0, 1),
        hit('kbs', 650, 7, 10, -5, 0, 1, true),
        hit('kzbs', 250, 5, 8, -5, 0, 1, true),
        hit('sbs', 40, 5, 3, 3, 5000),
        hit('cbss', 200, 5, 8, -10, 0, 1),
        hit('sbs3', 0, 3, 2, 0, 5000),
        hit('sbs2', 650, 7, 8, -10, 0, 1, true),
        hit('bs2', 100, 7, 10, -8, 1000, 1, true),
        hit('bs', 70, 3, 2, 0, 5000),
        hit('cbs1', 505, 6, 3, -8, 0, 1, true),
        hit('cbs', 10, 4, 0, -8, 1000),
        hit('cbs2', 300, 5, 10, -5, 0, 0, true),
      ],
      length: 1472,
      moves: [
        { label: '站立', from: 0, repeat: true },
        {
          label: '走',
          from: 7,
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
          from: 85,
          parts: [box('tkatm', 88, 90)],
          frames: {
            86: [
              ['setAirMove', false],
              ['isApplyG', false],
            ],
            93: [
              ['setBishaAIR', '空中必杀'],
              ['setSkillAIR', '跳招'],
            ],
            109: [['idle']],
          },
        },
        {
          label: '跳招',
          from: 116,
          parts: [
            box('tzatm', 118, 120, [-80, -62, 160, 62]),
            box('tz2atm', 127, 129, [-80, -62, 160, 62]),
            shot('tz3atm', 133, 'tz3'),
          ],
          frames: {
            117: [
              ['addQi', 5],
              ['fc.moveToTarget', 0, 0, true],
              ['isApplyG', false],
            ],
            120: [['movePercent', 4, -2]],
            121: [['stopMove']],
            124: [['fx.shine', 9697014]],
            133: [
              [
                'fire',
                'tz3atm',
                { x: { start: 5, add: 1, max: 15 }, y: { start: 5, add: 1, max: 15 }, hold: 60, hits: 1 },
              ],
            ],
            137: [['idle']],
          },
        },
        {
          label: '砍1',
          from: 141,
          parts: [box('k1atm', 144, 146)],
          frames: {
            143: [['movePercent', 0.25, 0]],
            149: [['setAttack', '砍2'], ['setZhao1'], ['setBisha'], ['stopMove']],
            154: [['idle']],
          },
        },
        {
          label: '砍2',
          from: 159,
          parts: [box('k2atm', 162, 163), box('k21atm', 164, 165)],
          frames: {
            161: [['movePercent', 0.5, 0]],
            167: [['setSkill2'], ['setAttack', '砍3'], ['setBishaSUPER'], ['setZhao2'], ['stopMove']],
            175: [['endAct']],
            177: [['idle']],
          },
        },
        {
          label: '砍3',
          from: 179,
          parts: [shot('k3atm', 181, 'k3')],
          frames: {
            181: [['fire', 'k3atm', { x: { start: 10, add: 1, max: 20 }, y: 0, hold: 60, hits: 1 }]],
            188: [['setZhao3'], ['setZhao2'], ['setAttack', '砍4'], ['setBishaSUPER']],
            199: [['idle']],
            200: [['gotoAndPlay', '招12']],
          },
        },
        {
          label: '砍技1',
          from: 201,
          parts: [box('kj1atm', 204, 206), box('kj12atm', 211, 213), shot('zh1atm', 208, 'zh1')],
          frames: {
            202: [['addQi', 10]],
            208: [['fire', 'zh1atm', { x: { start: 10, add: 1, max: 20 }, y: 0, hold: 60, hits: 1 }]],
            219: [['idle']],
          },
        },
        {
          label: '砍技2',
          from: 228,
          parts: [
            box('kj2atm', 231, 233),
            box('kj21atm', 241, 243),
            box('kj22atm', 251, 253),
            box('kj23atm', 261, 263),
          ],
          frames: {
            229: [['addQi', 10]],
            230: [['movePercent', 0.25, 0]],
            236: [['stopMove']],
            240: [
              ['movePercent', 1, 0],
              ['fx.shine', 9697014],
            ],
            243: [['stopMove']],
            272: [['endAct']],
            275: [['idle']],
          },
        },
        {
          label: '招1',
          from: 280,
          frames: {
            281: [['fx.shine', 9697014]],
            282: [['addQi', 5]],
            288: [['fc.moveToTarget', 0, 0, true]],
            298: [['fx.shine', 9697014]],
            310: [
              ['setAttack', '招12'],
              ['setSkill1', '招12'],
            ],
            312: [['idle']],
          },
        },
        {
          label: '招2',
          from: 313,
          parts: [box('zh2atm', 316, 318)],
          frames: {
            314: [['addQi', 10]],
            315: [['fx.shadow', -200, -200, -200]],
            329: [['justHitToPlay', 'sh1', '招21', false, false]],
            358: [['idle']],
          },
        },
        {
          label: '招21',
          from: 365,
          parts: [box('zh21atm', 368, 369)],
          frames: {
            366: [['fc.setCross', true]],
            370: [['setBishaSUPER'], ['setBisha'], ['setZhao3'], ['setZhao1']],
            372: [['showTarget', false]],
            375: [['showTarget', true]],
            381: [['idle']],
          },
        },
        {
          label: '招3',
          from: 405,
          frames: {
            406: [['addQi', 5]],
            410: [['fx.shine', 9697014]],
            415: [
              ['setZhao3', '招31'],
              ['setZhao1', '招31'],
              ['setBishaUP', '上必杀'],
            ],
            416: [['idle']],
          },
        },
        {
          label: '招31',
          from: 422,
          parts: [shot('k31atm', 423, 'k31')],
          frames: {
            423: [
              [
                'fire',
                'k31atm',
                { x: { start: 5, add: 1, max: 15 }, y: { start: -2, add: -0.5, max: -8 }, hold: 5, hits: 1 },
              ],
            ],
            436: [['endAct'], ['setDash'], ['setJump']],
            440: [['idle']],
          },
        },
        {
          label: '摔1',
          from: 442,
          parts: [box('sh12atm', 443, 444)],
          frames: {
            443: [['addQi', 10]],
            448: [
              ['movePercent', 1],
              ['dampingPercent', 0.2],
            ],
            460: [['idle']],
          },
        },
        {
          label: '摔2',
          from: 484,
          parts: [box('sh2atm', 485, 486), box('sh22atm', 494, 496)],
          frames: {
            485: [['addQi', 20]],
            490: [
              ['movePercent', 1],
              ['dampingPercent', 0.2],
            ],
            503: [['idle']],
          },
        },
        {
          label: '必杀',
          from: 522,
          parts: [box('sh1atm', 571, 573), box('bsatm', 578, 580)],
          frames: {
            524: [['fx.bisha', false, 'face1']],
            570: [['fx.endBisha']],
            585: [['justHitToPlay', 'sh1', '必杀2', true, false]],
          },
        },
        {
          label: '必杀2',
          from: 590,
          parts: [box('bs2atm', 631, 633, [-80, -62, 160, 62])],
          frames: {
            592: [['fc.moveToTarget', 0, 0, true]],
            598: [['movePercent', 0.25, 0]],
            601: [['stopMove']],
            608: [['fc.moveToTarget', 0, 0, true]],
            619: [['fx.shine', 9697014]],
            630: [['fc.moveToTarget', 5, 0, true]],
            637: [['fx.shine', 9697014]],
            643: [['endAct']],
            646: [['idle']],
          },
        },
        {
          label: '砍4',
          from: 673,
          parts: [box('k4atm', 676, 678), box('k41atm', 681, 683)],
          frames: {
            675: [
              ['setSkill2', '砍技2'],
              ['setBisha', '必杀'],
              ['setAttack', '砍5'],
            ],
            686: [['idle']],
          },
        },
        {
          label: '空中必杀',
          from: 688,
          parts: [box('kbsatm', 693, 695), box('kzbsatm', 696, 698), shot('zh3atm', 697, 'zh3')],
          frames: {
            690: [
              ['setAirMove', false],
              ['fx.shadow', -200, -200, -200],
              ['fx.dash'],
              ['isApplyG', false],
              ['fx.bisha', false, 'face1'],
            ],
            691: [['addQi', 5]],
            692: [['fx.endBisha']],
            697: [['fire', 'zh3atm', { x: { start: 10, add: 1, max: 20 }, y: 0, hold: 60, hits: 1 }]],
            700: [['endAct']],
            715: [['idle']],
          },
        },
        {
          label: '上必杀',
          from: 722,
          parts: [box('sbs3atm', 737, 739), box('sbsatm', 754, 756)],
          frames: {
            724: [['fx.bisha', false, 'face1']],
            736: [['fx.endBisha']],
            742: [['fx.shine', 9697014]],
            772: [['justHitToPlay', 'sbs', '上必杀2', true, false]],
          },
        },
        {
          label: '上必杀2',
          from: 851,
          parts: [box('sbs2atm', 863, 865)],
          frames: {
            853: [['fx.bisha', false, 'face2']],
            862: [['fx.endBisha']],
            895: [['endAct']],
            903: [['idle']],
          },
        },
        {
          label: '超必杀',
          from: 944,
          parts: [
            box('cbs2atm', 969, 971),
            box('cbsatm', 980, 982),
            box('cbs1atm', 991, 993),
            box('cbssatm', 1002, 1004),
          ],
          frames: {
            946: [['fx.shine', 9697014]],
            949: [['fx.bisha', true, 'face1']],
            968: [['fx.endBisha']],
            1014: [['endAct']],
            1027: [['idle']],
          },
        },
        { label: '防御', from: 1033 },
        { label: '防御恢复', from: 1039 },
        { label: '被打', from: 1053 },
        { label: '击飞', from: 1066 },
        { label: '击飞_落', from: 1071 },
        { label: '击飞_弹', from: 1081 },
        { label: '击飞_倒', from: 1090 },
        {
          label: '击飞_起',
          from: 1099,
          frames: {
            1107: [['idle']],
          },
        },
        {
          label: '起身',
          from: 1116,
          frames: {
            1127: [['idle']],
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
          from: 1206,
          parts: [attack('特技', 1227, '特技')],
          frames: {
            1227: [
              [
                'addAttacker',
                '特技',
                { x: { moveToTarget: true }, y: { moveToTarget: true }, applyG: false },
              ],
              ['showTarget', false],
            ],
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
        {
          label: '万解',
          from: 1270,
          frames: {
            1276: [['fx.shine', 9697014]],
            1279: [['gotoAndPlay', ' 招11']],
          },
        },
        {
          label: ' 招11',
          from: 1280,
          parts: [check('atm1', 1290, 1291)],
          frames: {
            1290: [['setHitTarget', 'atm1', '招12']],
            1292: [['idle']],
          },
        },
        {
          label: '招12',
          from: 1302,
          parts: [shot('zh12atm', 1310, 'zh12'), shot('k3atm', 1360, 'k3')],
          frames: {
            1303: [['fx.shine', 9697014]],
            1310: [['fire', 'zh12atm', { x: { start: 10, add: 1, max: 20 }, y: 0, hold: 60, hits: 1 }]],
            1319: [['idle']],
            1332: [['addQi', 10]],
            1336: [['fx.shine', 9697014]],
            1349: [['endAct']],
            1352: [['idle']],
            1360: [
              ['fire', 'k3atm', { x: { start: 10, add: 1, max: 20 }, y: 0, hold: 60, hits: 1 }],
              ['fx.shine', 9697014],
            ],
            1367: [['setSkill1'], ['setZhao3'], ['setZhao2'], ['setDash'], ['setAttack', '砍4']],
            1378: [['idle']],
          },
        },
        {
          label: '砍5',
          from: 1379,
          parts: [box('k8atm', 1382, 1383)],
          frames: {
            1380: [['addQi', 10]],
            1383: [['justHitToPlay', 'k8', '砍6', true, false]],
          },
        },
        {
          label: '砍6',
          from: 1414,
          parts: [box('k6atm', 1417, 1419), box('k7atm', 1438, 1440)],
          frames: {
            1415: [
              ['fx.shine', 9697014],
              ['showTarget', false],
            ],
            1455: [['showTarget', true]],
            1460: [['endAct']],
            1463: [['idle']],
          },
        },
      ],
      clips: {
        tz3: {
          length: 14,
          moves: [
            { label: 'loop', from: 5 },
            { label: 'hit', from: 6 },
          ],
        },
        k3: {
          length: 14,
          moves: [
            { label: 'loop', from: 5 },
            { label: 'hit', from: 6 },
          ],
        },
        zh1: {
          length: 14,
          moves: [
            { label: 'loop', from: 5 },
            { label: 'hit', from: 6 },
          ],
        },
        k31: {
          length: 14,
          moves: [
            { label: 'loop', from: 5 },
            { label: 'hit', from: 6 },
          ],
        },
        zh3: {
          length: 14,
          moves: [
            { label: 'loop', from: 5 },
            { label: 'hit', from: 6 },
          ],
        },
        特技: { length: 24 },
        zh12: {
          length: 14,
          moves: [
            { label: 'loop', from: 5 },
            { label: 'hit', from: 6 },
          ],
        },
      },
    },
  ],
};
