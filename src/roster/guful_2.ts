import { attack, box, check, type FighterTable, hit, point } from '../fighter/script/FighterTable';

export const guful_2: FighterTable = {
  id: 'guful_2',
  faces: { face1: 'bsface1', face2: 'bsface2' },
  forms: [
    {
      tuning: { speed: 10, jumpPower: 15, heavy: 3, defenseType: 1 },
      hits: [
        hit('tk', 30, 2, 1, 0, 500),
        hit('tk1', 40, 2, 0, 10, 600),
        hit('tz', 100, 5, 0, 10, 0, 1),
        hit('k1', 30, 2, 3, 0, 300),
        hit('k2', 40, 2, 3, 0, 500),
        hit('k3', 60, 3, 5, -7, 700),
        hit('k4', 80, 3, 10, 0, 0, 1),
        hit('kj1', 100, 6, 4, 0, 500),
        hit('kj12', 80, 6, 2, -5, 0, 1),
        hit('kj2', 60, 3, 8, -4, 600),
        hit('kj21', 20, 2, 5, 0, 600),
        hit('kj22', 30, 1, 3, 0, 600),
        hit('zh1', 100, 5, 15, 0, 0, 1),
        hit('zh3', 90, 5, 10, -3, 0, 1),
        hit('zh2', 150, 5, 20, -5, 0, 1, true),
        hit('bs1', 10, 11, 0, 0, 500, 0, true),
        hit('bs', 250, 5, 20, 0, 500, 1, true),
        hit('kbs', 250, 5, 0, 20, 500, 1),
        hit('sbs', 280, 5, 20, -10, 0, 1),
        hit('cbs1', 20, 2, 0, 0, 1000),
        hit('cbs', 100, 5, 30, 0, 0, 1),
        hit('sh1', 0, 11, 0, 0, 1000, 0, true),
        hit('sh12', 50, 6, 5, 0, 1000),
        hit('sh2', 0, 11, 0, 0, 1000, 0, true),
        hit('sh22', 150, 5, 20, 0, 0, 1),
      ],
      length: 1433,
      moves: [
        { label: '站立', from: 0, repeat: true },
        {
          label: '走',
          from: 7,
          frames: {
            11: [['fx.walk']],
            15: [['fx.walk']],
            18: [['loop', '走']],
          },
        },
        {
          label: '瞬步',
          from: 25,
          frames: {
            26: [['dash', 3], ['setBisha'], ['setBishaUP'], ['setBishaSUPER'], ['fx.dash']],
            33: [['dashStop']],
            38: [['idle']],
          },
        },
        { label: '起跳', from: 44 },
        { label: '跳', from: 49 },
        { label: '跳中', from: 54 },
        { label: '落', from: 59 },
        {
          label: '落地',
          from: 64,
          frames: {
            69: [['idle']],
          },
        },
        {
          label: '跳砍',
          from: 78,
          parts: [box('tkatm', 81, 82, [-5, -50, 85, 120]), box('tk1atm', 90, 91, [-5, -50, 85, 120])],
          frames: {
            79: [
              ['move', 4, -1],
              ['damping', 0.2, 0.1],
            ],
            88: [
              ['move', 0, -4],
              ['damping', 0, 0.2],
            ],
            98: [['setSkillAIR'], ['setBishaAIR']],
            106: [['idle']],
          },
        },
        {
          label: '跳招',
          from: 113,
          parts: [box('tzatm', 116, 117, [-5, -50, 95, 130])],
          frames: {
            114: [
              ['move', 0, -5],
              ['damping', 0, 0.2],
            ],
            129: [['idle']],
          },
        },
        {
          label: '砍1',
          from: 155,
          parts: [box('k1atm', 159, 160)],
          frames: {
            157: [
              ['movePercent', 0.5, 0],
              ['dampingPercent', 0.05, 0],
            ],
            163: [['setAttack', '砍2'], ['setZhao1']],
            169: [['endAct']],
            172: [['idle']],
          },
        },
        {
          label: '砍2',
          from: 179,
          parts: [box('k2atm', 183, 184)],
          frames: {
            181: [
              ['movePercent', 1, 0],
              ['dampingPercent', 0.1, 0],
            ],
            192: [['setSkill1'], ['setAttack', '砍3'], ['setSkill2']],
            198: [['endAct']],
            204: [['idle']],
          },
        },
        {
          label: '砍3',
          from: 214,
          parts: [box('k3atm', 218, 219)],
          frames: {
            216: [
              ['movePercent', 0.5, 0],
              ['dampingPercent', 0.05, 0],
            ],
            231: [
              ['setBishaSUPER'],
              ['setBishaUP'],
              ['setZhao3'],
              ['setZhao1'],
              ['setAttack', '砍4'],
              ['setSkill2', '砍技21'],
              ['setDash'],
              ['setJump'],
            ],
            237: [['endAct']],
            240: [['idle']],
          },
        },
        {
          label: '砍4',
          from: 253,
          parts: [box('k4atm', 257, 258, [5, -58, 100, 110])],
          frames: {
            255: [
              ['movePercent', 1.5, -1.5],
              ['dampingPercent', 0, 0.1],
            ],
            257: [['setTouchFloor', '砍42', true]],
            267: [['stop']],
          },
        },
        {
          label: '砍42',
          from: 268,
          frames: {
            278: [['idle']],
          },
        },
        {
          label: '砍技1',
          from: 302,
          parts: [box('kj1atm', 309, 310, [-20, -62, 165, 62])],
          frames: {
            303: [['addQi', 10]],
            307: [['fc.moveToTarget', 100, 0, true]],
            309: [
              ['movePercent', 2, 0],
              ['dampingPercent', 0.2, 0],
            ],
            316: [['setBisha'], ['setSkill2', '砍技22'], ['setAttack', '砍技12']],
            320: [['endAct'], ['setDash']],
            328: [['idle']],
          },
        },
        {
          label: '砍技12',
          from: 340,
          parts: [box('kj12atm', 343, 344, [-80, -62, 160, 62])],
          frames: {
            341: [
              ['movePercent', 4, 0],
              ['dampingPercent', 0.2, 0],
              ['fc.setCross', true],
            ],
            344: [['fc.setCross', false]],
            346: [['endAct']],
            360: [['idle']],
          },
        },
        {
          label: '砍技2',
          from: 384,
          parts: [attack('man1', 386, 'man1', 0, 0, 386)],
          frames: {
            385: [['addQi', 10]],
            386: [['spawn', 'man1']],
            414: [['setBishaSUPER'], ['setBishaUP'], ['setZhao1'], ['setZhao2'], ['setJump']],
            421: [['endAct']],
            427: [['idle']],
          },
        },
        {
          label: '招1',
          from: 446,
          parts: [box('zh1atm', 450, 451)],
          frames: {
            447: [['addQi', 5]],
            455: [['endAct']],
            473: [['idle']],
          },
        },
        {
          label: '招2',
          from: 480,
          parts: [box('zh2atm', 484, 485)],
          frames: {
            481: [['addQi', 10]],
            513: [['idle']],
          },
        },
        {
          label: '上必杀',
          from: 536,
          parts: [attack('jiachong', 565, 'jiachong', 0, 0, 565)],
          frames: {
            537: [['fx.bisha', false, 'face1']],
            564: [['fx.endBisha']],
            565: [['addAttacker', 'jiachong', { x: { moveToTarget: true, offset: 0 } }]],
            569: [['endAct']],
            615: [['idle']],
          },
        },
        {
          label: '摔1',
          from: 621,
          parts: [box('sh1atm', 622, 623), box('sh12atm', 630, 631)],
          frames: {
            622: [['addQi', 10]],
            636: [['idle']],
          },
        },
        {
          label: '摔2',
          from: 645,
          parts: [box('sh2atm', 646, 647), box('sh22atm', 659, 660)],
          frames: {
            646: [['addQi', 20]],
            670: [['idle']],
          },
        },
        {
          label: '必杀',
          from: 683,
          parts: [check('bs0atm', 726, 761), point('move_mc', 726, 761)],
          frames: {
            685: [['fx.bisha', false, 'face1']],
            722: [['fx.endBisha']],
            726: [
              ['setHitTarget', 'bs0atm', '必杀2'],
              ['moveTarget', { followmc: 'move_mc', speed: { x: 5 } }],
            ],
            762: [['idle']],
          },
        },
        {
          label: '必杀2',
          from: 763,
          parts: [box('bs1atm', 767, 768), box('bsatm', 773, 774)],
          frames: {
            763: [['moveTarget']],
            771: [['fx.shine']],
            778: [['endAct']],
            803: [['idle']],
          },
        },
        {
          label: '招3',
          from: 829,
          parts: [box('zh3atm', 833, 834)],
          frames: {
            830: [['addQi', 10]],
            893: [['idle']],
          },
        },
        {
          label: '空中必杀',
          from: 916,
          parts: [box('kbsatm', 938, 939)],
          frames: {
            918: [['isApplyG', false]],
            920: [['fx.bisha', false, 'face1']],
            932: [['fx.endBisha']],
            936: [['fx.shine'], ['move', 0, -5], ['damping', 0, 0.1]],
            945: [['endAct']],
            967: [['idle']],
          },
        },
        {
          label: '超必杀',
          from: 982,
          parts: [box('cbs1atm', 1019, 1020), point('move_mc', 1025, 1129), box('cbsatm', 1079, 1080)],
          frames: {
            984: [['fx.bisha', true, 'face2']],
            1017: [['fx.endBisha']],
            1018: [['fx.shine', 0xe39fe3]],
            1025: [['moveTarget', { followmc: 'move_mc', speed: { x: 30, y: 30 } }]],
            1130: [['moveTarget']],
            1139: [['endAct']],
            1159: [['idle']],
          },
        },
        { label: '防御', from: 1171 },
        { label: '防御恢复', from: 1177 },
        { label: '被打', from: 1191 },
        { label: '击飞', from: 1204 },
        { label: '击飞_落', from: 1209 },
        { label: '击飞_弹', from: 1219 },
        { label: '击飞_倒', from: 1228 },
        {
          label: '击飞_起',
          from: 1237,
          frames: {
            1245: [['idle']],
          },
        },
        {
          label: '起身',
          from: 1258,
          frames: {
            1269: [['idle']],
          },
        },
        {
          label: '开场',
          from: 1270,
          frames: {
            1330: [['idle']],
          },
        },
        {
          label: '胜利',
          from: 1375,
          frames: {
            1396: [['stop']],
          },
        },
        {
          label: '失败',
          from: 1404,
          frames: {
            1424: [['stop']],
          },
        },
      ],
      clips: {
        man1: {
          length: 30,
          look: 'thing',
          frames: {
            2: [['move', 5, 0]],
            14: [['damping', 1, 0]],
            24: [
              ['move', 8, 0],
              ['damping', 0.8, 0],
            ],
          },
          parts: [
            box('kj2atm', 5, 6, [-20, -70, 115, 70]),
            box('kj21atm', 13, 14, [-20, -70, 145, 70]),
            box('kj22atm', 21, 22, [-20, -70, 165, 70]),
          ],
        },
        jiachong: { length: 24, parts: [box('sbsatm', 5, 6)] },
      },
    },
  ],
  gaps: ['砍技21', '砍技22'],
};
