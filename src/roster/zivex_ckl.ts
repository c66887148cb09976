import { box, type FighterTable, hit } from '../fighter/script/FighterTable';

export const zivex_ckl: FighterTable = {
  id: 'zivex_ckl',
  faces: { face1: 'bsface3', face2: 'bsface4' },
  forms: [
    {
      tuning: { speed: 12, jumpPower: 16, heavy: 3, defenseType: 1 },
      hits: [
        hit('tk', 50, 2, 2, 2, 500),
        hit('tk2', 40, 2, 0, 8, 500),
        hit('tz1', 10, 1, 1, 20, 300),
        hit('tz', 80, 5, 10, -5, 0, 1),
        hit('k1', 30, 2, 3, 0, 300),
        hit('k2', 30, 2, 3, 0, 300),
        hit('k3', 50, 3, 2, 0, 500),
        hit('k4', 30, 2, 5, 0, 600),
        hit('k5', 60, 3, 8, -10, 0, 1),
        hit('kj1', 100, 3, 8, -10, 700),
        hit('kj12', 30, 2, 5, -3, 500),
        hit('kj13', 50, 3, 10, -5, 0, 1),
        hit('kj2', 20, 2, 2, -1, 700),
        hit('kj21', 20, 2, 4, -6, 700),
        hit('kj23', 30, 4, 2, 0, 500),
        hit('kj22', 50, 5, 15, 0, 0, 1),
        hit('zh11', 10, 1, 10, 0, 600),
        hit('zh1', 20, 4, 0, 0, 500),
        hit('zh12', 30, 5, 10, -5, 0, 1),
        hit('zh2', 100, 3, 5, 0, 0, 1),
        hit('zh21', 50, 11, 0, 0, 1000, 0, true),
        hit('zh22', 50, 11, 0, 0, 1000, 0, true),
        hit('zh3', 100, 3, 15, 0, 0, 1),
        hit('zh31', 20, 4, 3, 0, 500),
        hit('bs', 10, 1, 10, 0, 500),
        hit('bs1', 15, 4, 0, 0, 500),
        hit('bs2', 20, 5, 20, -15, 0, 1),
        hit('sbs', 300, 5, 15, -10, 0, 1),
        hit('kbs1', 10, 2, 0, 20, 0),
        hit('kbs', 280, 3, 0, 10, 0, 1),
        hit('cbs1', 150, 5, 20, 0, 1000),
        hit('cbs', 200, 5, 30, -20, 0, 1, true),
        hit('sh1', 0, 11, 0, 0, 1000, 0, true),
        hit('sh12', 50, 0, -7, 0, 1000),
        hit('sh2', 0, 11, 0, 0, 1000, 0, true),
        hit('sh22', 150, 6, 10, -10, 0, 1),
      ],
      length: 1596,
      moves: [
        {
          label: '站立',
          from: 0,
          repeat: true,
          frames: {
            7: [['idle']],
          },
        },
        {
          label: '走',
          from: 9,
          frames: {
            9: [['fx.shadow', 0, 150, 100]],
            14: [['stop']],
          },
        },
        {
          label: '瞬步',
          from: 19,
          frames: {
            20: [['dash', 3.8], ['setBisha'], ['setBishaUP'], ['setBishaSUPER'], ['fx.shine', 0xffff00]],
            24: [['dashStop']],
            27: [['idle']],
          },
        },
        { label: '起跳', from: 35 },
        { label: '跳', from: 40 },
        { label: '跳中', from: 45 },
        { label: '落', from: 50 },
        {
          label: '落地',
          from: 55,
          frames: {
            60: [['idle']],
          },
        },
        {
          label: '跳砍',
          from: 69,
          parts: [box('tkatm', 71, 72), box('tk2atm', 74, 75)],
          frames: {
            69: [['movePercent', 0.5, 0]],
            77: [['setSkillAIR'], ['dampingPercent', 0.05, 0]],
            82: [['idle']],
          },
        },
        {
          label: '跳招',
          from: 98,
          parts: [box('tz1atm', 100, 101), box('tzatm', 104, 105)],
          frames: {
            98: [['move', 0, -1]],
            107: [
              ['move', 0, 0],
              ['gotoAndPlay', '跳招2'],
            ],
          },
        },
        {
          label: '跳招2',
          from: 108,
          parts: [box('tz1atm', 108, 113, [-30, -60, 90, 90])],
          frames: {
            108: [
              ['move', 0, 20],
              ['setTouchFloor', '跳招3', true],
            ],
            114: [['loop', '跳招2']],
          },
        },
        {
          label: '跳招3',
          pose: '招3',
          from: 122,
          parts: [box('tzatm', 124, 125, [-85, -62, 170, 62])],
          frames: {
            122: [['fx.shine']],
            135: [['endAct']],
            149: [['idle']],
          },
        },
        {
          label: '砍1',
          from: 160,
          parts: [box('k1atm', 162, 163)],
          frames: {
            160: [
              ['movePercent', 0.5, 0],
              ['dampingPercent', 0.05, 0],
            ],
            165: [['setAttack', '砍2']],
            170: [['endAct']],
            174: [['idle']],
          },
        },
        {
          label: '砍2',
          from: 179,
          parts: [box('k2atm', 181, 182)],
          frames: {
            179: [
              ['movePercent', 1, 0],
              ['dampingPercent', 0.1, 0],
            ],
            188: [['setSkill2'], ['setAttack', '砍3']],
            193: [['endAct']],
            196: [['idle']],
          },
        },
        {
          label: '砍3',
          from: 200,
          parts: [box('k3atm', 201, 202)],
          frames: {
            200: [
              ['movePercent', 1, 0],
              ['dampingPercent', 0.1, 0],
            ],
            210: [['setBisha'], ['setSkill1'], ['setZhao1'], ['setAttack', '砍4'], ['setDash']],
            216: [['endAct']],
            225: [['idle']],
          },
        },
        {
          label: '砍4',
          from: 227,
          parts: [box('k4atm', 229, 230)],
          frames: {
            227: [
              ['movePercent', 1, 0],
              ['dampingPercent', 0.1, 0],
            ],
            242: [['setBishaSUPER'], ['setZhao1'], ['setAttack', '砍5'], ['setBishaUP'], ['setDash']],
            249: [['endAct']],
            255: [['idle']],
          },
        },
        {
          label: '砍5',
          from: 260,
          parts: [box('k5atm', 262, 263)],
          frames: {
            260: [
              ['movePercent', 1.5, 0],
              ['dampingPercent', 0.15, 0],
            ],
            262: [['fx.dash']],
            271: [['endAct']],
            282: [['idle']],
          },
        },
        {
          label: '砍技1',
          from: 300,
          parts: [box('kj1atm', 302, 303)],
          frames: {
            300: [['movePercent', 1, 0]],
            301: [
              ['addQi', 10],
              ['fx.shadow', 0, 150, 100],
            ],
            307: [['dampingPercent', 0.1, 0]],
            308: [['fx.shine', 0xffff00], ['fx.endShadow']],
            318: [
              [
                'if',
                ['justHit', 'kj1', false],
                [
                  ['setAttack', '砍技12'],
                  ['setSkill1', '砍技12'],
                ],
              ],
              ['setBishaUP'],
              ['setZhao3', '招31'],
              ['setDash'],
            ],
            324: [['endAct']],
            329: [['idle']],
          },
        },
        {
          label: '砍技12',
          from: 333,
          parts: [box('kj12atm', 337, 338), box('kj13atm', 346, 349, [0, -110, 120, 130])],
          frames: {
            334: [['fx.shine', 0xffff00]],
            335: [['fx.dash']],
            336: [
              ['fc.moveToTarget', -20, 20, true],
              ['movePercent', 0.5, -0.2],
              ['fx.slowDown', 0.5],
              ['fx.shadow', 0, 150, 100],
            ],
            352: [['dampingPercent', 0.05, 0.05], ['fx.endShadow']],
            362: [['idle']],
          },
        },
        {
          label: '砍技2',
          from: 370,
          parts: [
            box('kj2atm', 379, 380),
            box('kj21atm', 389, 390),
            box('kj23atm', 399, 400),
            box('kj22atm', 409, 410, [0, -130, 130, 150]),
          ],
          frames: {
            370: [['fx.shine', 0x156a93]],
            371: [
              ['addQi', 10],
              ['isApplyG', false],
            ],
            377: [
              ['movePercent', 0.5, 0],
              ['dampingPercent', 0.05, 0],
            ],
            385: [
              ['movePercent', 0.5, -0.5],
              ['dampingPercent', 0.05, 0.01],
            ],
            394: [['isApplyG', true]],
            395: [['fx.shine']],
            419: [['endAct']],
            435: [['idle']],
          },
        },
        {
          label: '招1',
          from: 449,
          parts: [
            box('zh1atm', 453, 454),
            box('zh11atm', 468, 469),
            box('zh12atm', 483, 484, [0, -62, 210, 62]),
          ],
          frames: {
            450: [['addQi', 10]],
            459: [['fx.shine', 0xffff00]],
            497: [['endAct']],
            506: [['idle']],
          },
        },
        {
          label: '招2',
          from: 519,
          parts: [box('zh21atm', 523, 524), box('zh22atm', 526, 527)],
          frames: {
            520: [['addQi', 10]],
            531: [
              ['justHitToPlay', 'zh21', '招21', false, false],
              ['justHitToPlay', 'zh22', '招21', false, false],
            ],
            538: [['idle']],
          },
        },
        {
          label: '招21',
          from: 539,
          parts: [box('zh2atm', 549, 550)],
          frames: {
            547: [['fx.shine', 0xffff00]],
            560: [['idle']],
          },
        },
        {
          label: '招3',
          from: 581,
          frames: {
            582: [['addQi', 5]],
            585: [['gotoAndPlay', '招31']],
          },
        },
        {
          label: '招31',
          from: 586,
          parts: [
            box('zh31atm', 590, 591, [-20, -62, 115, 62]),
            box('zh31atm', 607, 608, [-20, -62, 115, 130]),
          ],
          frames: {
            587: [['fx.dash']],
            588: [['fx.shine', 0xffff00]],
            589: [
              ['fc.moveToTarget', 50, 0, true],
              ['isApplyG', false],
            ],
            590: [['fx.slowDown', 0.5]],
            592: [['movePercent', 0.25, 0]],
            622: [
              ['setBisha'],
              ['setSkill2'],
              ['setZhao3', '招32'],
              ['setZhao1', '招32'],
              ['setSkillAIR'],
              ['setBishaAIR'],
              ['dampingPercent', 0.025, 0.1],
            ],
            629: [['endAct']],
            637: [['idle']],
          },
        },
        {
          label: '招32',
          from: 639,
          parts: [box('zh3atm', 650, 651)],
          frames: {
            639: [
              ['movePercent', 0.25, 0],
              ['dampingPercent', 0.025, 0],
            ],
            648: [['fx.shine', 0xffff00]],
            653: [['endAct']],
            675: [['idle']],
          },
        },
        {
          label: '摔1',
          from: 683,
          parts: [box('sh1atm', 684, 685), box('sh12atm', 691, 692)],
          frames: {
            684: [['addQi', 5]],
            688: [['fc.setCross', true]],
            696: [['idle']],
          },
        },
        {
          label: '摔2',
          from: 700,
          parts: [box('sh2atm', 701, 702), box('sh22atm', 715, 716)],
          frames: {
            701: [['addQi', 10]],
            728: [['idle']],
          },
        },
        {
          label: '必杀',
          from: 735,
          parts: [
            box('bs1atm', 773, 786, [-30, -62, 130, 62]),
            box('bsatm', 791, 792, [-60, -80, 290, 80]),
            box('bsatm', 793, 826, [-60, -80, 430, 80]),
            box('bs2atm', 835, 836, [-80, -110, 580, 110]),
          ],
          frames: {
            738: [['fx.bisha', false, 'face1']],
            770: [['fx.endBisha']],
            772: [['movePercent', 2, 0], ['dampingPercent', 0.1, 0], ['fx.dash']],
            787: [['fx.shine']],
            851: [['endAct']],
            869: [['idle']],
          },
        },
        {
          label: '上必杀',
          from: 926,
          parts: [box('sbsatm', 972, 973)],
          frames: {
            928: [['fx.bisha', false, 'face1']],
            970: [['fx.endBisha']],
            975: [['fx.shine', 0xffff00]],
            989: [['endAct']],
            1027: [['idle']],
          },
        },
        {
          label: '空中必杀',
          from: 1036,
          frames: {
            1036: [['isApplyG', false]],
            1038: [['fx.bisha', false, 'face1']],
            1100: [['fx.endBisha'], ['gotoAndPlay', '空中必杀1']],
          },
        },
        {
          label: '空中必杀1',
          from: 1101,
          parts: [box('kbs1atm', 1103, 1104)],
          frames: {
            1101: [
              ['move', 0, 30],
              ['setTouchFloor', '空中必杀2', true],
            ],
            1120: [['gotoAndPlay', '空中必杀1']],
          },
        },
        {
          label: '空中必杀2',
          pose: '必杀',
          from: 1121,
          parts: [box('kbsatm', 1123, 1124)],
          frames: {
            1122: [['fx.shine'], ['fx.shake', 0, 5]],
            1154: [['endAct']],
            1164: [['idle']],
          },
        },
        {
          label: '超必杀',
          from: 1175,
          parts: [box('cbs1atm', 1250, 1251), box('cbsatm', 1275, 1276, [0, -110, 575, 110])],
          frames: {
            1176: [['fx.bisha', true, 'face2']],
            1248: [['fx.endBisha']],
            1249: [['fx.shine', 0xffff00]],
            1264: [['fx.shine', 0xffff00]],
            1300: [['idle']],
          },
        },
        { label: '防御', from: 1307 },
        { label: '防御恢复', from: 1313 },
        { label: '被打', from: 1327 },
        { label: '击飞', from: 1340 },
        { label: '击飞_落', from: 1345 },
        { label: '击飞_弹', from: 1355 },
        { label: '击飞_倒', from: 1364 },
        {
          label: '击飞_起',
          from: 1373,
          frames: {
            1376: [
              ['movePercent', 1, 0],
              ['dampingPercent', 0.1, 0],
            ],
            1382: [['idle']],
          },
        },
        {
          label: '起身',
          from: 1395,
          frames: {
            1407: [['idle']],
          },
        },
        {
          label: '开场',
          from: 1418,
          frames: {
            1492: [['fx.endWanKai']],
            1504: [['idle']],
          },
        },
        {
          label: '胜利',
          from: 1510,
          frames: {
            1510: [['fx.shine'], ['fx.shine', 0x049ff7]],
            1558: [['stop']],
          },
        },
        {
          label: '失败',
          from: 1566,
          frames: {
            1586: [['stop']],
          },
        },
      ],
    },
  ],
};
