import { type Box, box, type FighterTable, hit } from '../fighter/script/FighterTable';

/** Reaches ahead and down while the fighter falls with the axe. */
const FALLING: Box = [-15, -50, 80, 75];
/** The whole length of a felled tree. */
const FELLED: Box = [-40, -130, 290, 130];

/** Only ahead of the fighter: a target that guarded the charge is nearer, and is not hit again. */
const AHEAD: Box = [70, -62, 28, 62];

export const zemux: FighterTable = {
  id: 'zemux',
  faces: { face1: 'bsface1', face2: 'bsface2' },
  forms: [
    {
      tuning: { speed: 11, jumpPower: 15, heavy: 3, defenseType: 0 },
      voices: { hurt: 'snd_hurt1', fly: 'snd_hurt1', die: 'snd_hurt1' },
      hits: [
        hit('tk', 50, 6, 5, 5, 400),
        hit('tz', 80, 3, 10, -10, 0, 1),
        hit('tz1', 10, 1, 10, 10, 500),
        hit('k1', 50, 1, 2, 0, 300),
        hit('k2', 50, 2, 6, 0, 500),
        hit('k3', 80, 6, 6, 0, 500),
        hit('kj1', 15, 1, 0, 0, 500),
        hit('kj12', 15, 1, 5, 0, 500),
        hit('kj13', 80, 6, 10, 0, 500),
        hit('kj21', 20, 2, 2, 0, 200),
        hit('kj2', 80, 6, 3, 0, 500),
        hit('kj22', 80, 6, -2, -7, 500),
        hit('zh1', 120, 5, 10, 0, 0, 1),
        hit('zh2', 140, 3, 10, -5, 0, 1, true),
        hit('zh3', 100, 6, -10, -10, 0, 1),
        hit('zh31', 100, 6, 1, -2, 500),
        hit('bs', 250, 5, 15, 0, 0, 1),
        hit('sbs', 300, 5, 5, -10, 0, 1),
        hit('cbs1', 100, 6, 5, 0, 1000),
        hit('cbs', 100, 7, 15, -5, 0, 1, true),
        hit('sh1', 0, 11, 0, 0, 1000, 0, true),
        hit('sh12', 50, 3, 5, 0, 1000),
        hit('sh2', 0, 11, 0, 0, 1000, 0, true),
        hit('sh22', 150, 6, 10, -10, 0, 1),
      ],
      length: 1064,
      moves: [
        { label: '站立', from: 0, repeat: true },
        {
          label: '走',
          from: 9,
          frames: {
            11: [['fx.walk']],
            17: [['fx.walk']],
            21: [['loop', '走']],
          },
        },
        {
          label: '瞬步',
          from: 26,
          frames: {
            27: [
              ['dash', 2.5],
              ['setBisha'],
              ['setBishaUP'],
              ['setBishaSUPER'],
              ['fx.dash'],
              ['fx.shadow', 255, 0, -255],
            ],
            37: [['dashStop']],
            40: [['idle']],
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
          from: 88,
          parts: [box('tkatm', 94, 95, [0, -50, 75, 105])],
          frames: {
            88: [['setAirMove', true]],
            92: [
              ['move', -5, -5],
              ['damping', 0.5, 0.5],
            ],
            97: [['setSkillAIR']],
            101: [['idle']],
          },
        },
        {
          label: '跳招',
          from: 106,
          parts: [box('tz1atm', 107, 117, FALLING)],
          frames: {
            106: [
              ['move', 0, -5],
              ['fx.shadow', 255, 0, -255],
            ],
            112: [
              ['move', 10, 10],
              ['setTouchFloor', '跳招1', true],
            ],
          },
        },
        {
          label: '跳招0',
          from: 118,
          parts: [box('tz1atm', 118, 126, FALLING)],
          frames: {
            125: [['loop', '跳招0']],
          },
        },
        {
          label: '跳招1',
          from: 127,
          pose: '砍4',
          parts: [box('tzatm', 129, 132, [-60, -62, 180, 62])],
          frames: {
            127: [['fx.shake', 0, 3], ['fx.endShadow']],
            147: [['idle']],
          },
        },
        {
          label: '砍1',
          from: 152,
          parts: [box('k1atm', 156, 157, [5, -60, 73, 46])],
          frames: {
            154: [
              ['movePercent', 0.5, 0],
              ['dampingPercent', 0.05, 0],
            ],
            160: [['setSkill1'], ['setAttack', '砍2']],
            164: [['endAct']],
            167: [['idle']],
          },
        },
        {
          label: '砍2',
          from: 170,
          parts: [box('k2atm', 173, 174, [5, -60, 75, 46])],
          frames: {
            170: [
              ['movePercent', 1, 0],
              ['dampingPercent', 0.1, 0],
            ],
            181: [['setBishaSUPER'], ['setSkill2'], ['setAttack', '砍3']],
            186: [['endAct']],
            189: [['idle']],
          },
        },
        {
          label: '砍3',
          from: 191,
          parts: [box('k3atm', 193, 194, [-80, -62, 160, 62])],
          frames: {
            191: [
              ['movePercent', 2, 0],
              ['dampingPercent', 0.2, 0],
            ],
            204: [['setBisha'], ['setZhao1'], ['setZhao3'], ['setSkill2', '砍技22'], ['setDash']],
            209: [['endAct']],
            219: [['idle']],
          },
        },
        {
          label: '砍技2',
          from: 234,
          frames: {
            234: [
              ['movePercent', 1, -1],
              ['dampingPercent', 0, 0.2],
              ['fx.shadow', 255, 0, -255],
            ],
            235: [['addQi', 10]],
            238: [['setTouchFloor', '砍技21', true]],
            241: [['stop']],
          },
        },
        {
          label: '砍技21',
          from: 247,
          parts: [box('kj2atm', 251, 252)],
          frames: {
            247: [['dampingPercent', 0.1, 0]],
            256: [
              ['setBishaSUPER'],
              ['setBisha'],
              ['setSkill2', '砍技22'],
              ['setAttack', '砍技22'],
              ['setZhao3'],
              ['setZhao1'],
              ['setDash'],
            ],
            260: [['endAct']],
            263: [['idle']],
          },
        },
        {
          label: '砍技22',
          from: 267,
          parts: [box('kj22atm', 269, 270)],
          frames: {
            267: [
              ['movePercent', 1, 0],
              ['dampingPercent', 0.1, 0],
            ],
            268: [['addQi', 10]],
            277: [['setBishaUP'], ['setZhao3'], ['setJump']],
            282: [['endAct']],
            287: [['idle']],
          },
        },
        {
          label: '砍技1',
          from: 297,
          parts: [box('kj1atm', 300, 317, [0, -62, 80, 56]), box('kj12atm', 322, 338, [0, -62, 110, 56])],
          frames: {
            298: [['addQi', 10]],
            342: [['setBisha'], ['setZhao1'], ['setDash']],
            348: [['endAct']],
            357: [['idle']],
          },
        },
        {
          label: '招1',
          from: 361,
          parts: [box('zh1atm', 363, 364)],
          frames: {
            361: [
              ['movePercent', 1, 0],
              ['dampingPercent', 0.05, 0],
            ],
            362: [['addQi', 10]],
            367: [['fx.shine', 0xffff00]],
            371: [['endAct']],
            385: [['idle']],
          },
        },
        {
          label: '招2',
          from: 403,
          parts: [box('zh2atm', 414, 417, [-80, -62, 160, 62]), box('zh2atm', 418, 420, AHEAD)],
          frames: {
            404: [['addQi', 10]],
            412: [['fx.shadow', 255, 0, -255]],
            413: [['movePercent', 2, 0]],
            421: [['dampingPercent', 0.2, 0]],
            422: [['endAct']],
            424: [['fx.endShadow']],
            433: [['idle']],
          },
        },
        {
          label: '招0',
          from: 437,
          frames: {
            438: [['addQi', 5]],
            472: [['idle']],
          },
        },
        {
          label: '招3',
          from: 473,
          parts: [box('zh31atm', 479, 480, [5, -62, 76, 52]), box('zh3atm', 486, 487, [5, -62, 76, 52])],
          frames: {
            474: [['addQi', 5]],
            476: [['fx.shadow', 255, 0, -255]],
            477: [['move', 10, 0]],
            480: [['move', 10, -15]],
            482: [['fx.shine']],
            485: [['damping', 1, 2]],
            493: [['idle']],
          },
        },
        {
          label: '摔1',
          from: 507,
          parts: [box('sh1atm', 508, 509), box('sh12atm', 516, 517)],
          frames: {
            522: [['idle']],
          },
        },
        {
          label: '摔2',
          from: 532,
          parts: [box('sh2atm', 533, 534), box('sh22atm', 544, 545)],
          frames: {
            553: [['idle']],
          },
        },
        {
          label: '必杀',
          from: 566,
          parts: [box('bsatm', 595, 596, [-125, -60, 235, 60])],
          frames: {
            569: [['fx.bisha', false, 'face1']],
            592: [['fx.endBisha'], ['fx.shine']],
            593: [['fx.dash']],
            594: [
              ['move', 150, 0],
              ['damping', 15, 0],
            ],
            605: [['endAct']],
            616: [['idle']],
          },
        },
        {
          label: '上必杀',
          from: 626,
          parts: [box('sbsatm', 655, 656)],
          frames: {
            626: [['fx.shine']],
            628: [['fx.bisha', false, 'face1']],
            653: [['fx.endBisha']],
            656: [['fx.shine']],
            671: [['endAct']],
            690: [['idle']],
          },
        },
        {
          label: '超必杀',
          from: 722,
          parts: [
            ...[767, 774].map((at) => box('cbs1atm', at, at + 1, FELLED)),
            box('cbsatm', 784, 787, [-40, -130, 350, 130]),
          ],
          frames: {
            724: [['fx.bisha', true, 'face2']],
            766: [['fx.endBisha']],
            802: [['endAct']],
            817: [['idle']],
          },
        },
        { label: '防御', from: 830 },
        { label: '防御恢复', from: 837 },
        { label: '被打', from: 854 },
        { label: '击飞', from: 867 },
        { label: '击飞_落', from: 874 },
        { label: '击飞_弹', from: 883 },
        { label: '击飞_倒', from: 890 },
        {
          label: '击飞_起',
          from: 898,
          frames: {
            905: [['idle']],
          },
        },
        {
          label: '起身',
          from: 916,
          frames: {
            927: [['idle']],
          },
        },
        {
          label: '开场',
          from: 939,
          frames: {
            985: [['idle']],
          },
        },
        {
          label: '胜利',
          from: 1004,
          frames: {
            1026: [['stop']],
          },
        },
        {
          label: '失败',
          from: 1034,
          frames: {
            1054: [['stop']],
          },
        },
      ],
    },
  ],
  gaps: ['kj13', 'kj21'],
};
