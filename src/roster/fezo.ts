import { type Box, box, type FighterTable, hit } from '../fighter/script/FighterTable';

/** Reaches below the fighter, who glides down. */
const GLIDE: Box = [-40, -50, 90, 70];
const SCOOP: Box = [0, -66, 100, 66];
const FLURRY: Box = [-60, -150, 360, 150];

export const fezo: FighterTable = {
  id: 'fezo',
  faces: { face1: 'bsface1', face2: 'bsface2' },
  forms: [
    {
      tuning: { speed: 6, jumpPower: 15, heavy: 1, defenseType: 1 },
      voices: { hurt: 'snd_hurt1', fly: 'snd_hurt1', die: 'snd_hurt1' },
      hits: [
        hit('tk', 40, 4, 3, 6, 400),
        hit('tz', 120, 5, 6, 6, 0, 1),
        hit('k1', 30, 2, 3, 0, 300),
        hit('k2', 30, 2, 3, 0, 400),
        hit('k3', 80, 3, 8, 0, 600),
        hit('kj1', 60, 5, 4, -5, 500),
        hit('kj2', 60, 4, 9, -5, 400),
        hit('zh1', 100, 5, 10, 0, 0, 1),
        hit('zh2', 30, 11, 0, 0, 1000, 0, true),
        hit('zh3', 130, 5, 6, -6, 300, 1),
        hit('sh1', 0, 11, 0, 0, 1000, 0, true),
        hit('sh12', 50, 3, 5, -5, 1000),
        hit('sh2', 0, 11, 0, 0, 1000, 0, true),
        hit('sh22', 150, 5, 15, 0, 1000, 1),
        hit('bs', 280, 5, 20, 0, 0, 1),
        hit('sbs', 240, 5, 15, 10, 0, 1),
        hit('cbs1', 20, 4, 1, 0, 0),
        hit('cbs', 450, 8, 3, -15, 0, 1),
      ],
      length: 1105,
      moves: [
        { label: '站立', from: 0, repeat: true },
        {
          label: '走',
          from: 9,
          frames: {
            13: [['fx.walk']],
            21: [['fx.walk']],
            24: [['loop', '走']],
          },
        },
        {
          label: '瞬步',
          from: 27,
          frames: {
            28: [
              ['dash', 3],
              ['setBisha'],
              ['setBishaUP'],
              ['setBishaSUPER'],
              ['fx.shadow', 0, 100, 255],
              ['fx.dash'],
            ],
            37: [['dashStop']],
            42: [['idle']],
          },
        },
        { label: '起跳', from: 50 },
        { label: '跳', from: 55 },
        { label: '跳中', from: 60 },
        { label: '落', from: 65 },
        {
          label: '落地',
          from: 70,
          frames: {
            75: [['idle']],
          },
        },
        {
          label: '跳砍',
          from: 84,
          parts: [box('tkatm', 87, 90, GLIDE)],
          frames: {
            85: [['setTouchFloor', '落地', true]],
            86: [
              ['movePercent', 1, 2],
              ['fx.shadow', 0, 100, 255],
            ],
            90: [['gotoAndPlay', '跳砍loop']],
          },
        },
        {
          label: '跳砍loop',
          from: 91,
          parts: [box('tkatm', 91, 99, GLIDE)],
          frames: {
            99: [['loop', '跳砍loop']],
          },
        },
        {
          label: '跳招',
          from: 110,
          parts: [box('tzatm', 117, 118)],
          frames: {
            111: [['addQi', 5]],
            115: [
              ['move', -5, -7],
              ['damping', 0.5, 0.5],
              ['fx.shine', 0x28e0f8],
            ],
            132: [['idle']],
          },
        },
        {
          label: '砍1',
          from: 148,
          parts: [box('k1atm', 152, 153)],
          frames: {
            150: [
              ['movePercent', 0.8, 0],
              ['dampingPercent', 0.08, 0],
            ],
            156: [['setAttack', '砍2'], ['setZhao1']],
            162: [['endAct']],
            168: [['idle']],
          },
        },
        {
          label: '砍2',
          from: 177,
          parts: [box('k2atm', 181, 182)],
          frames: {
            179: [
              ['movePercent', 1.5, 0],
              ['dampingPercent', 0.2, 0],
            ],
            183: [['setAttack', '砍3'], ['setSkill2']],
            193: [['endAct']],
            199: [['idle']],
          },
        },
        {
          label: '砍3',
          from: 208,
          parts: [box('k3atm', 212, 213, [-80, -62, 160, 62])],
          frames: {
            210: [
              ['movePercent', 2, 0],
              ['dampingPercent', 0.2, 0],
            ],
            215: [['setSkill1']],
            219: [['setBishaSUPER'], ['setBisha']],
            222: [['setZhao1']],
            235: [['endAct']],
            239: [['idle']],
          },
        },
        {
          label: '砍技1',
          from: 250,
          parts: [box('kj1atm', 261, 262)],
          frames: {
            251: [['addQi', 10]],
            256: [['fx.dash'], ['fx.slowDown', 0.5]],
            260: [['fc.moveToTarget', 30, 0, true]],
            261: [['fx.shine', 0x28e0f8]],
            269: [['setZhao3'], ['setBisha']],
            275: [['endAct']],
            280: [['idle']],
          },
        },
        {
          label: '砍技2',
          from: 301,
          parts: [box('kj2atm', 307, 308)],
          frames: {
            302: [['addQi', 10]],
            305: [
              ['movePercent', 1.5, -2],
              ['fx.shadow', 0, 100, 255],
            ],
            316: [['setSkillAIR'], ['setBishaAIR'], ['dampingPercent', 0.2, 0.2], ['fx.endShadow']],
            323: [['endAct']],
            328: [['idle']],
          },
        },
        {
          label: '招1',
          from: 336,
          parts: [box('zh1atm', 340, 341, SCOOP)],
          frames: {
            337: [['addQi', 5]],
            340: [['fx.shine', 0x2ab3fb]],
            348: [['endAct']],
            367: [['idle']],
          },
        },
        {
          label: '招2',
          from: 384,
          parts: [box('zh2atm', 403, 404, SCOOP)],
          frames: {
            385: [['addQi', 10]],
            402: [['fx.shine']],
            403: [['fx.shine', 0xe0c8f8]],
            407: [['endAct']],
            416: [['idle']],
          },
        },
        {
          label: '招3',
          from: 439,
          parts: [box('zh3atm', 444, 445, [0, -110, 100, 110])],
          frames: {
            440: [['addQi', 5]],
            444: [['fx.shine', 0x28e0f8]],
            469: [['idle']],
          },
        },
        {
          label: '摔1',
          from: 479,
          parts: [box('sh1atm', 480, 481), box('sh12atm', 488, 489)],
          frames: {
            480: [['addQi', 10]],
            494: [['idle']],
          },
        },
        {
          label: '摔2',
          from: 509,
          parts: [box('sh2atm', 510, 511), box('sh22atm', 523, 524, [-80, -62, 160, 62])],
          frames: {
            510: [['addQi', 20]],
            514: [
              ['movePercent', -1, 0],
              ['dampingPercent', 0.2, 0],
              ['fx.shadow', 0, 100, 255],
            ],
            521: [
              ['movePercent', 2, 0],
              ['dampingPercent', 0.2, 0],
            ],
            529: [['fx.endShadow']],
            534: [['idle']],
          },
        },
        {
          label: '必杀',
          from: 544,
          parts: [box('bsatm', 594, 595)],
          frames: {
            546: [['fx.bisha', false, 'face1']],
            591: [['fx.endBisha']],
            592: [
              ['move', -10, 0],
              ['damping', 2, 0],
              ['fx.shine', 0x28e0f8],
            ],
            598: [['endAct']],
            625: [['idle']],
          },
        },
        {
          label: '上必杀',
          from: 634,
          parts: [box('sbsatm', 679, 680)],
          frames: {
            636: [
              ['fx.bisha', false, 'face1'],
              ['isApplyG', false],
            ],
            677: [['move', -12, -14], ['damping', 0.5, 0.5], ['fx.endBisha']],
            684: [['fx.shine', 0x28e0f8]],
            690: [['endAct'], ['isApplyG', true]],
            699: [['idle']],
          },
        },
        {
          label: '超必杀',
          from: 726,
          parts: [box('cbs1atm', 768, 786, FLURRY), box('cbsatm', 789, 790, FLURRY)],
          frames: {
            728: [['fx.bisha', true, 'face2']],
            766: [['fx.endBisha']],
            789: [['fx.shine']],
            790: [['fx.shine', 0xb0f8f8]],
            800: [['endAct']],
            805: [['fx.shine']],
            822: [['idle']],
          },
        },
        { label: '防御', from: 831 },
        { label: '防御恢复', from: 837 },
        { label: '被打', from: 851 },
        { label: '击飞', from: 864 },
        { label: '击飞_落', from: 869 },
        { label: '击飞_弹', from: 879 },
        { label: '击飞_倒', from: 888 },
        {
          label: '击飞_起',
          from: 897,
          frames: {
            905: [['idle']],
          },
        },
        {
          label: '起身',
          from: 910,
          frames: {
            921: [['idle']],
          },
        },
        {
          label: '开场',
          from: 936,
          frames: {
            996: [['idle']],
          },
        },
        {
          label: '胜利',
          from: 1016,
          frames: {
            1037: [['stop']],
          },
        },
        {
          label: '失败',
          from: 1045,
          frames: {
            1065: [['stop']],
          },
        },
        {
          label: '万解',
          from: 1073,
          frames: {
            1079: [['fx.startWanKai', 'face2']],
            1096: [['fc.doWanKai']],
          },
        },
      ],
    },
  ],
};
