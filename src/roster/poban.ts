import { type Box, box, type FighterTable, hit } from '../fighter/script/FighterTable';

const STREET: Box = [0, -120, 440, 120];

export const poban: FighterTable = {
  id: 'poban',
  faces: { face1: 'bsface1', face2: 'bsface2' },
  forms: [
    {
      tuning: { speed: 10, jumpPower: 16, heavy: 2, defenseType: 0 },
      voices: { hurt: 'snd_hurt1', fly: 'snd_hurt2', die: 'snd_die' },
      hits: [
        hit('tk', 40, 4, 4, 8, 600),
        hit('tz', 100, 6, 10, 10, 0, 1),
        hit('k1', 20, 2, 5, 0, 300),
        hit('k2', 20, 2, 3, 0, 400),
        hit('k3', 50, 1, 5, 0, 500),
        hit('k4', 50, 1, 5, -5, 700),
        hit('k5', 80, 6, 10, 0, 0, 1),
        hit('kj1', 20, 1, 2, 0, 500),
        hit('kj2', 80, 6, 3, 0, 500),
        hit('kj21', 40, 1, 10, -6, 0, 1),
        hit('zh1', 30, 4, 3, 0, 400),
        hit('zh12', 30, 4, -8, 0, 400),
        hit('zh2', 130, 5, 15, 0, 0, 1, true),
        hit('zh3', 40, 4, 2, -2, 400),
        hit('zh31', 40, 4, -8, 8, 400),
        hit('bs', 300, 5, 20, 0, 0, 1),
        hit('sbs', 30, 1, 0, -1, 500),
        hit('sbs1', 50, 1, 8, -8, 0, 1),
        hit('cbs1', 20, 4, 5, 0, 500),
        hit('cbs', 300, 5, 20, 0, 0, 1, true),
        hit('sh1', 0, 11, 0, 0, 1000, 0, true),
        hit('sh12', 50, 3, 5, 0, 1000),
        hit('sh2', 0, 11, 0, 0, 1000, 0, true),
        hit('sh22', 30, 1, 0, 0, 300),
        hit('sh23', 30, 1, 10, 0, 0, 1),
      ],
      length: 1164,
      moves: [
        { label: '站立', from: 0, repeat: true },
        {
          label: '走',
          from: 9,
          frames: {
            13: [['fx.walk']],
            18: [['fx.walk']],
            22: [['loop', '走']],
          },
        },
        {
          label: '瞬步',
          from: 29,
          frames: {
            30: [
              ['dash', 2],
              ['setBisha'],
              ['setBishaUP'],
              ['setBishaSUPER'],
              ['fx.shadow', 150, 150, 150],
              ['fx.dash'],
            ],
            41: [['dashStop']],
            44: [['idle']],
          },
        },
        { label: '起跳', from: 49 },
        { label: '跳', from: 54 },
        { label: '跳中', from: 59 },
        { label: '落', from: 64 },
        {
          label: '落地',
          from: 69,
          frames: {
            74: [['idle']],
          },
        },
        {
          label: '跳砍',
          from: 83,
          parts: [box('tkatm', 86, 87)],
          frames: {
            84: [['setAirMove', true]],
            92: [['setSkillAIR']],
            95: [['idle']],
          },
        },
        {
          label: '跳招',
          from: 103,
          parts: [box('tzatm', 106, 109, [-10, -45, 95, 130])],
          frames: {
            104: [['move', 0, -2]],
            105: [['addQi', 5]],
            108: [
              ['move', -10, -10],
              ['damping', 0.5, 0.5],
            ],
            115: [['endAct']],
            127: [['idle']],
          },
        },
        {
          label: '砍1',
          from: 150,
          parts: [box('k1atm', 153, 154)],
          frames: {
            152: [
              ['movePercent', 1, 0],
              ['dampingPercent', 0.1, 0],
            ],
            155: [['setAttack', '砍2']],
            161: [['endAct']],
            164: [['endAct']],
            170: [['idle']],
          },
        },
        {
          label: '砍2',
          from: 179,
          parts: [box('k2atm', 183, 184, [5, -62, 85, 52])],
          frames: {
            181: [
              ['movePercent', 0.5, 0],
              ['dampingPercent', 0.05, 0],
            ],
            187: [['setAttack', '砍3']],
            192: [['endAct']],
            198: [['idle']],
          },
        },
        {
          label: '砍3',
          from: 205,
          parts: [box('k3atm', 209, 210)],
          frames: {
            207: [
              ['movePercent', 1, 0],
              ['dampingPercent', 0.1, 0],
            ],
            213: [['setAttack', '砍4'], ['setSkill1'], ['setSkill2']],
            219: [['endAct']],
            226: [['idle']],
          },
        },
        {
          label: '砍4',
          from: 232,
          parts: [box('k4atm', 236, 237, [5, -62, 90, 52])],
          frames: {
            234: [
              ['movePercent', 1, 0],
              ['dampingPercent', 0.1, 0],
            ],
            244: [
              ['setBishaSUPER'],
              ['setBishaUP'],
              ['setBisha'],
              ['setSkill1'],
              ['setSkill2'],
              ['setAttack', '砍5'],
              ['setJump'],
              ['setDash'],
            ],
            251: [['endAct']],
            257: [['idle']],
          },
        },
        {
          label: '砍5',
          from: 267,
          parts: [box('k5atm', 271, 272, [-80, -82, 160, 82])],
          frames: {
            269: [
              ['movePercent', 2, 0],
              ['dampingPercent', 0.2, 0],
            ],
            275: [['endAct']],
            288: [['idle']],
          },
        },
        {
          label: '砍技1',
          from: 299,
          parts: [box('kj1atm', 305, 319)],
          frames: {
            300: [['addQi', 10]],
            304: [
              ['movePercent', 1, 0],
              ['dampingPercent', 0.05, 0],
            ],
            332: [['setBisha'], ['setZhao2']],
            338: [['endAct']],
            346: [['idle']],
          },
        },
        {
          label: '砍技2',
          from: 352,
          parts: [
            box('kj2atm', 361, 362, [-20, -62, 115, 62]),
            box('kj21atm', 377, 378, [-20, -62, 115, 62]),
          ],
          frames: {
            353: [['addQi', 10]],
            358: [['fx.slowDown', 0.5], ['fx.dash']],
            360: [['fc.moveToTarget', 50, 0, true]],
            362: [['fx.shadow', 150, 150, 150]],
            364: [
              ['movePercent', 1, 0],
              ['dampingPercent', 0.1, 0],
            ],
            374: [
              ['movePercent', -1, 0],
              ['dampingPercent', 0.05, 0],
            ],
            380: [['fx.endShadow']],
            394: [['idle']],
          },
        },
        {
          label: '招1',
          from: 401,
          parts: [box('zh1atm', 405, 406), box('zh12atm', 413, 414)],
          frames: {
            402: [['addQi', 5]],
            420: [['setAttack', '砍1']],
            424: [['endAct']],
            430: [['idle']],
          },
        },
        {
          label: '招2',
          from: 448,
          parts: [box('zh2atm', 464, 465, [0, -62, 90, 52])],
          frames: {
            449: [['addQi', 10]],
            450: [
              ['movePercent', 0.5, 0],
              ['fx.shadow', 150, 150, 150],
            ],
            463: [['dampingPercent', 0.05, 0]],
            464: [['fx.endShadow'], ['fx.shine']],
            467: [['endAct']],
            481: [['idle']],
          },
        },
        {
          label: '招3',
          from: 499,
          parts: [box('zh3atm', 502, 503), box('zh31atm', 508, 509)],
          frames: {
            500: [['addQi', 5]],
            515: [['setAttack', '砍1']],
            520: [['endAct']],
            526: [['idle']],
          },
        },
        {
          label: '摔1',
          from: 534,
          parts: [box('sh1atm', 535, 536), box('sh12atm', 541, 542)],
          frames: {
            535: [['addQi', 10]],
            545: [['idle']],
          },
        },
        {
          label: '摔2',
          from: 552,
          parts: [box('sh2atm', 553, 554), box('sh22atm', 564, 565), box('sh23atm', 574, 575)],
          frames: {
            553: [['addQi', 10]],
            585: [['idle']],
          },
        },
        {
          label: '必杀',
          from: 597,
          parts: [box('bsatm', 623, 624)],
          frames: {
            599: [['fx.bisha', false, 'face1']],
            622: [['fx.endBisha']],
            625: [['fx.shine']],
            633: [['endAct']],
            661: [['idle']],
          },
        },
        {
          label: '上必杀',
          from: 670,
          parts: [box('sbsatm', 695, 714), box('sbs1atm', 720, 721)],
          frames: {
            672: [['fx.bisha', false, 'face1']],
            694: [['fx.endBisha']],
            741: [['endAct']],
            762: [['idle']],
          },
        },
        {
          label: '超必杀',
          from: 786,
          parts: [
            box('cbs1atm', 822, 823, STREET),
            box('cbs1atm', 838, 839, STREET),
            box('cbs1atm', 854, 855, STREET),
            box('cbs1atm', 868, 876, [0, -120, 460, 120]),
            box('cbsatm', 884, 887, [0, -120, 505, 120]),
          ],
          frames: {
            788: [['fx.bisha', true, 'face2']],
            820: [['fx.endBisha']],
            822: [['fx.shine']],
            884: [['fx.shine']],
            889: [['endAct']],
            915: [['idle']],
          },
        },
        { label: '防御', from: 916 },
        { label: '防御恢复', from: 921 },
        { label: '被打', from: 935 },
        { label: '击飞', from: 947 },
        { label: '击飞_落', from: 952 },
        { label: '击飞_弹', from: 961 },
        { label: '击飞_倒', from: 970 },
        {
          label: '击飞_起',
          from: 979,
          frames: {
            987: [['idle']],
          },
        },
        {
          label: '起身',
          from: 1000,
          frames: {
            1011: [['idle']],
          },
        },
        {
          label: '开场',
          from: 1012,
          frames: {
            1072: [['idle']],
          },
        },
        {
          label: '胜利',
          from: 1106,
          frames: {
            1127: [['stop']],
          },
        },
        {
          label: '失败',
          from: 1135,
          frames: {
            1155: [['stop']],
          },
        },
      ],
    },
  ],
};
