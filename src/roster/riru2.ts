import { box, type FighterTable, hit, shot } from '../fighter/script/FighterTable';

export const riru2: FighterTable = {
  id: 'riru2',
  faces: { face1: 'bsface1', face2: 'bsface2', face3: 'bsface3', face4: 'bsface4' },
  forms: [
    {
      tuning: { speed: 10, jumpPower: 15, heavy: 3, defenseType: 1 },
      hits: [
        hit('tk', 40, 1, 2, 6, 300),
        hit('tz', 110, 5, 10, 0, 0, 1),
        hit('k1', 30, 1, 2, 0, 300),
        hit('k2', 30, 1, 2, 0, 400),
        hit('k3', 150, 5, 5, -7, 400, 1, true),
        hit('kj1', 120, 5, -2, 0, 500, 0, true),
        hit('kj21', 30, 4, 8, 0, 300, 1),
        hit('kj2', 40, 1, 1, 0, 550),
        hit('zh1', 150, 6, 2, 0, 500, 1),
        hit('zh2', 200, 6, 5, 0, 0, 1),
        hit('zh3', 140, 6, 4, -4, 0, 1),
        hit('sh1', 0, 11, 0, 0, 1000, 0, true),
        hit('sh12', 50, 3, 5, 0, 1000),
        hit('sh2', 0, 11, 0, 0, 1000, 0, true),
        hit('sh22', 150, 6, 3, 0, 0, 1),
        hit('bs', 999, 5, 25, 0, 0, 1),
        hit('sbs', 20, 1, 0, -0.5, 300),
        hit('sbs2', 20, 1, 0, -5, 0, 1),
        hit('cbs', 999, 5, 30, 0, 0, 1),
      ],
      length: 1075,
      moves: [
        { label: '站立', from: 0, repeat: true },
        {
          label: '走',
          from: 9,
          frames: {
            10: [['fx.walk']],
            14: [['fx.walk']],
            17: [['loop', '走']],
          },
        },
        {
          label: '瞬步',
          from: 34,
          noBody: [[34, 43]],
          frames: {
            35: [
              ['dash', 2.3],
              ['setBisha'],
              ['setBishaUP'],
              ['setBishaSUPER'],
              ['fx.shadow', -200, -200, -200],
              ['fx.dash'],
            ],
            44: [['dashStop']],
            49: [['idle']],
          },
        },
        { label: '起跳', from: 54 },
        { label: '跳', from: 61 },
        { label: '跳中', from: 69 },
        { label: '落', from: 75 },
        {
          label: '落地',
          from: 81,
          frames: {
            85: [['idle']],
          },
        },
        {
          label: '跳砍',
          from: 93,
          parts: [box('tkatm', 98, 99)],
          frames: {
            100: [['endAct'], ['setSkillAIR', '跳招']],
            104: [['idle']],
          },
        },
        {
          label: '跳招',
          from: 109,
          noBody: [[110, 113]],
          frames: {
            110: [
              ['addQi', 5],
              ['move', 10, 5],
              ['setTouchFloor', '跳招2', true],
              ['fx.shadow', -200, -200, -200],
            ],
            113: [['gotoAndPlay', '跳招loop']],
          },
        },
        {
          label: '跳招loop',
          from: 114,
          noBody: [[114, 121]],
          frames: {
            120: [['loop', '跳招loop']],
          },
        },
        {
          label: '跳招2',
          from: 122,
          pose: '招3',
          noBody: [[122, 122]],
          parts: [box('tzatm', 127, 128, [-60, -62, 130, 62])],
          frames: {
            124: [['fx.endShadow']],
            129: [['endAct']],
            138: [['idle']],
          },
        },
        {
          label: '砍1',
          from: 144,
          parts: [box('k1atm', 147, 148)],
          frames: {
            145: [['movePercent', 0.25, 0]],
            150: [['setAttack', '砍2'], ['setBisha'], ['stopMove']],
            158: [['idle']],
          },
        },
        {
          label: '砍2',
          from: 163,
          parts: [box('k2atm', 167, 170)],
          frames: {
            164: [['movePercent', 0.3, 0]],
            169: [['dampingPercent', 0.03, 0]],
            171: [['setSkill2'], ['setAttack', '砍3'], ['setBishaSUPER']],
            178: [['endAct']],
            181: [['idle']],
          },
        },
        {
          label: '砍3',
          from: 183,
          parts: [box('k3atm', 185, 190)],
          frames: {
            185: [
              ['movePercent', 0.25, 0],
              ['dampingPercent', 0.02, 0],
              ['fx.shine', 0x000000],
            ],
            192: [['setBishaUP'], ['setZhao3'], ['setDash']],
            203: [['idle']],
          },
        },
        {
          label: '砍技1',
          from: 205,
          parts: [shot('kj1atm', 215, 'wave', 26, -34, 216)],
          frames: {
            206: [['addQi', 10]],
            215: [['fire', 'kj1atm', { x: { start: 15, hit: 1 }, y: 0, hold: 1, hits: 1 }]],
            216: [['fx.shine', 0x120d26]],
            220: [['endAct']],
            233: [['idle']],
          },
        },
        {
          label: '砍技2',
          from: 239,
          parts: [box('kj2atm', 242, 257), box('kj21atm', 258, 274)],
          frames: {
            240: [['addQi', 10]],
            261: [['idle']],
          },
        },
        {
          label: '招1',
          from: 275,
          frames: {
            276: [['addQi', 5]],
            277: [
              ['fc.setCross', true],
              ['fx.shadow', -200, -200, -200],
            ],
            284: [['gotoAndPlay', '招12']],
          },
        },
        {
          label: '招12',
          from: 285,
          parts: [box('zh1atm', 289, 294)],
          frames: {
            286: [['fc.setDirectToTarget'], ['fc.setCross', false], ['fc.moveToTarget', 10, 0, true]],
            288: [['fx.endShadow']],
            295: [['setAttack', '砍1']],
            306: [['idle']],
          },
        },
        {
          label: '招2',
          from: 313,
          noBody: [[319, 320]],
          parts: [box('zh2atm', 328, 338)],
          frames: {
            314: [['addQi', 10]],
            319: [['fx.shine', 0x120d26], ['fx.shadow', -200, -200, -200], ['fx.dash']],
            322: [['endAct']],
            327: [['fx.endShadow']],
            339: [['idle']],
          },
        },
        {
          label: '招3',
          from: 393,
          noBody: [[398, 408]],
          parts: [box('zh3atm', 407, 408)],
          frames: {
            394: [['addQi', 5]],
            410: [['endAct']],
            411: [['setAttackAIR']],
            419: [['idle']],
          },
        },
        {
          label: '摔1',
          from: 426,
          parts: [box('sh1atm', 427, 428), box('sh12atm', 432, 433)],
          frames: {
            427: [['addQi', 10]],
            431: [
              ['movePercent', 1],
              ['dampingPercent', 0.2],
            ],
            442: [['idle']],
          },
        },
        {
          label: '摔2',
          from: 455,
          parts: [box('sh2atm', 456, 457), box('sh22atm', 463, 464)],
          frames: {
            456: [['addQi', 20]],
            472: [['fx.endShadow']],
            481: [['idle']],
          },
        },
        {
          label: '超必杀',
          from: 498,
          noBody: [[500, 539]],
          parts: [box('bsatm', 540, 546)],
          frames: {
            501: [['fx.bisha', false, 'face1']],
            537: [['fx.endBisha']],
            540: [['fc.loseHp', 400]],
            541: [['fx.shine', 0x120d26], ['fx.shine']],
            547: [['fx.endShadow']],
            558: [['endAct']],
            570: [['idle']],
          },
        },
        {
          label: '1231313',
          from: 590,
          noBody: [
            [591, 684],
            [687, 709],
          ],
          parts: [box('sbsatm', 611, 655), box('sbs2atm', 656, 660), box('cbsatm', 711, 741)],
        },
        { label: '防御', from: 791 },
        { label: '防御恢复', from: 798 },
        {
          label: '被打',
          from: 815,
          frames: {
            825: [['idle']],
          },
        },
        { label: '击飞', from: 828 },
        { label: '击飞_落', from: 835 },
        { label: '击飞_弹', from: 844 },
        { label: '击飞_倒', from: 851 },
        {
          label: '击飞_起',
          from: 859,
          frames: {
            867: [['idle']],
          },
        },
        {
          label: '起身',
          from: 877,
          frames: {
            888: [['idle']],
          },
        },
        {
          label: '开场',
          from: 901,
          frames: {
            901: [['fx.startShake', 0, 3]],
            927: [['fx.endShake']],
            948: [['fx.endWanKai']],
            959: [['idle']],
          },
        },
        {
          label: '胜利',
          from: 978,
          frames: {
            1000: [['stop']],
          },
        },
        {
          label: '失败',
          from: 1018,
          frames: {
            1044: [['stop']],
          },
        },
        { label: '1231223', from: 1049, noBody: [[1049, 1072]] },
        {
          label: '必杀',
          from: 1073,
          frames: {
            1073: [['gotoAndPlay', '超必杀']],
          },
        },
        {
          label: '上必杀',
          from: 1074,
          frames: {
            1074: [['gotoAndPlay', '超必杀']],
          },
        },
      ],
      clips: {
        wave: {
          length: 16,
          look: 'wave',
          moves: [
            { label: 'loop_start', from: 2 },
            { label: 'loop', from: 8 },
            { label: 'hit', from: 9 },
          ],
        },
      },
    },
  ],
};
