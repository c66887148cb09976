import { box, type FighterTable, hit, shot } from '../fighter/script/FighterTable';

export const garis: FighterTable = {
  id: 'garis',
  faces: { face1: 'bsface1', face2: 'bsface2' },
  forms: [
    {
      tuning: { speed: 10, jumpPower: 16, heavy: 3, defenseType: 1 },
      voices: { hurt: 'snd_hurt1', fly: 'snd_hurt1', die: 'snd_hurt1' },
      hits: [
        hit('tk', 40, 2, 0, 12, 350),
        hit('tz', 160, 7, 6, 0, 0, 1),
        hit('k1', 20, 2, 4, 0, 300),
        hit('k2', 20, 2, 4, 0, 300),
        hit('k3', 50, 3, 5, 0, 400),
        hit('k4', 50, 3, 3, -7, 500),
        hit('kj1', 80, 3, 2, -8, 600),
        hit('kj2', 80, 6, 6, 0, 500),
        hit('kj21', 30, 1, -3, 0, 500),
        hit('zh1', 100, 7, 8, 0, 0, 1),
        hit('zh2', 150, 5, 10, -5, 0, 1, true),
        hit('zh21', 20, 2, 10, 0, 500),
        hit('zh3', 140, 7, 8, -8, 0, 1),
        hit('bs2', 100, 7, 12, 0, 0, 1),
        hit('bs', 20, 2, 12, 0, 500),
        hit('sbs1', 10, 2, 8, -3, 800),
        hit('sbs', 200, 7, 15, -15, 0, 1),
        hit('cbs1', 120, 7, 0, 0, 1000),
        hit('cbs', 140, 7, 20, -10, 0, 1),
        hit('sh1', 0, 11, 0, 0, 1000, 0, true),
        hit('sh12', 50, 3, 5, 0, 1000),
        hit('sh2', 0, 11, 0, 0, 1000, 0, true),
        hit('sh22', 150, 7, 10, -10, 0, 1),
      ],
      length: 1152,
      moves: [
        { label: '站立', from: 0, repeat: true },
        {
          label: '走',
          from: 9,
          frames: {
            13: [['fx.walk']],
            21: [['fx.walk']],
            26: [['loop', '走']],
          },
        },
        {
          label: '瞬步',
          from: 28,
          noBody: [[28, 37]],
          frames: {
            32: [['movePercent', 6, 0]],
            35: [['stopMove']],
            43: [['idle']],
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
          from: 79,
          parts: [box('tkatm', 82, 83)],
          frames: {
            79: [['setAirMove', true]],
            86: [['setSkillAIR'], ['setAttack', '跳砍2']],
            91: [['idle']],
          },
        },
        {
          label: '跳招',
          from: 96,
          parts: [shot('tzatm', 98, 'sinkingFire', 40, -20, 100)],
          frames: {
            96: [
              ['move', 0, -2],
              ['damping', 0, 0.08],
            ],
            98: [['fire', 'tzatm', { y: 15, x: 0, hold: 2, hits: 1 }]],
            115: [['idle']],
          },
        },
        {
          label: '砍1',
          from: 124,
          parts: [box('k1atm', 126, 127, [5, -58, 65, 40])],
          frames: {
            129: [['setAttack', '砍2'], ['setZhao1']],
            135: [['idle']],
          },
        },
        {
          label: '砍2',
          from: 140,
          parts: [box('k2atm', 145, 146, [5, -58, 85, 40])],
          frames: {
            142: [
              ['movePercent', 0.5, 0],
              ['dampingPercent', 0.05, 0],
            ],
            147: [['setSkill2'], ['setAttack', '砍3'], ['setZhao1'], ['setDash']],
            153: [['endAct']],
            158: [['idle']],
          },
        },
        {
          label: '砍3',
          from: 159,
          parts: [box('k3atm', 164, 165, [5, -62, 95, 52])],
          frames: {
            160: [
              ['movePercent', 1.3, 0],
              ['dampingPercent', 0.07, 0],
            ],
            167: [
              ['setBishaSUPER'],
              ['setBisha'],
              ['setSkill1'],
              ['setAttack', '砍4'],
              ['setZhao1'],
              ['setDash'],
            ],
            173: [['endAct']],
            179: [['idle']],
          },
        },
        {
          label: '砍4',
          from: 181,
          parts: [box('k4atm', 186, 187)],
          frames: {
            185: [
              ['movePercent', 1, 0],
              ['dampingPercent', 0.1, 0],
            ],
            194: [['setBishaUP'], ['setZhao3']],
            200: [['endAct']],
            209: [['idle']],
            213: [['idle']],
          },
        },
        {
          label: '砍技1',
          from: 214,
          parts: [box('kj1atm', 219, 220)],
          frames: {
            215: [['addQi', 10]],
            228: [['setBishaUP'], ['setZhao3'], ['setJump']],
            234: [['endAct']],
            245: [['idle']],
          },
        },
        {
          label: '砍技2',
          from: 249,
          parts: [box('kj2atm', 253, 254)],
          frames: {
            250: [['addQi', 10]],
            251: [
              ['movePercent', 2.5, 0],
              ['dampingPercent', 0.25, 0],
              ['fx.shadow', 200, 200, 200],
            ],
            257: [['fx.endShadow']],
            259: [['setBishaSUPER'], ['setBisha'], ['setSkill1'], ['setAttack', '砍技21'], ['setDash']],
            265: [['endAct']],
            269: [['idle']],
          },
        },
        {
          label: '砍技21',
          from: 270,
          parts: [box('kj21atm', 271, 272, [5, -62, 105, 52])],
          frames: {
            270: [['fx.shadow', 200, 200, 200]],
            275: [['fx.endShadow']],
            277: [['setAttack', '砍4']],
            283: [['endAct']],
            289: [['idle']],
          },
        },
        {
          label: '招1',
          from: 300,
          parts: [shot('zh1atm', 303, 'fireball', 26, -36, 305)],
          frames: {
            300: [['addQi', 5]],
            303: [['fire', 'zh1atm', { x: 20, y: { start: 0, max: 10, add: 0.1 }, hold: 2, hits: 1 }]],
            320: [['endAct']],
            325: [['idle']],
          },
        },
        {
          label: '招2',
          from: 333,
          parts: [box('zh21atm', 342, 353), box('zh2atm', 354, 358, [0, -70, 190, 70])],
          frames: {
            339: [['addQi', 10]],
            359: [['endAct']],
            367: [['endAct']],
            378: [['idle']],
          },
        },
        {
          label: '招3',
          from: 379,
          parts: [shot('zh3atm', 381, 'fireball', 26, -40, 383)],
          frames: {
            380: [['addQi', 5]],
            381: [['fire', 'zh3atm', { y: -15, x: 15, hold: 2, hits: 1 }]],
            395: [['endAct']],
            403: [['idle']],
          },
        },
        {
          label: '摔1',
          from: 410,
          parts: [box('sh1atm', 411, 412), box('sh12atm', 418, 419)],
          frames: {
            411: [['addQi', 10]],
            426: [['idle']],
          },
        },
        {
          label: '摔2',
          from: 432,
          noBody: [[432, 476]],
          parts: [box('sh2atm', 433, 434), box('sh22atm', 447, 448)],
          frames: {
            433: [['addQi', 20]],
            470: [['idle']],
          },
        },
        {
          label: '必杀',
          from: 477,
          noBody: [[480, 544]],
          parts: [box('bsatm', 500, 537), box('bs2atm', 538, 543, [-100, -110, 220, 110])],
          frames: {
            480: [['fx.bisha', false, 'face1']],
            499: [['fx.endBisha']],
            500: [
              ['movePercent', 1.4, 0],
              ['fx.shadow', 200, 200, 200],
            ],
            538: [['stopMove'], ['fx.endShadow']],
            545: [['endAct']],
            569: [['idle']],
          },
        },
        {
          label: '上必杀',
          from: 582,
          noBody: [[582, 620]],
          parts: [
            box('sbs1atm', 621, 627, [0, -140, 200, 140]),
            box('sbs1atm', 628, 634, [0, -140, 250, 140]),
            box('sbs1atm', 635, 641, [0, -140, 300, 140]),
            box('sbs1atm', 642, 648, [0, -140, 345, 140]),
            box('sbsatm', 654, 661, [0, -170, 420, 170]),
          ],
          frames: {
            582: [['fx.shine']],
            584: [['fx.bisha', false, 'face1']],
            620: [['fx.endBisha']],
            621: [['fx.shadow', 100, 100, 100]],
            653: [['fx.endShadow']],
            665: [['endAct']],
            679: [['idle']],
          },
        },
        {
          label: '超必杀',
          from: 708,
          noBody: [[708, 842]],
          parts: [
            box('cbs1atm', 778, 779),
            box('cbsatm', 808, 809),
            box('cbs1atm', 800, 801),
            box('cbs1atm', 804, 805),
          ],
          frames: {
            710: [['fx.bisha', true, 'face2']],
            772: [['fx.endBisha']],
            829: [['fc.moveOnce', 0, -250]],
            835: [['idle']],
          },
        },
        { label: '招换', from: 843 },
        { label: '防御', from: 882 },
        { label: '防御恢复', from: 889 },
        { label: '被打', from: 906 },
        { label: '击飞', from: 919 },
        { label: '击飞_落', from: 926 },
        { label: '击飞_弹', from: 935 },
        { label: '击飞_倒', from: 942 },
        {
          label: '击飞_起',
          from: 950,
          frames: {
            955: [['idle']],
          },
        },
        {
          label: '起身',
          from: 968,
          frames: {
            981: [['idle']],
          },
        },
        {
          label: '开场',
          from: 988,
          frames: {
            1073: [['idle']],
          },
        },
        {
          label: '胜利',
          from: 1089,
          frames: {
            1114: [['stop']],
          },
        },
        {
          label: '失败',
          from: 1119,
          frames: {
            1142: [['stop']],
          },
        },
      ],
      clips: {
        sinkingFire: {
          length: 19,
          look: 'flame',
          moves: [
            { label: 'loop', from: 3 },
            { label: 'hit', from: 4 },
          ],
        },
        fireball: {
          length: 17,
          look: 'flame',
          moves: [
            { label: 'loop', from: 3 },
            { label: 'hit', from: 4 },
          ],
        },
      },
    },
  ],
  gaps: ['跳砍2'],
};
