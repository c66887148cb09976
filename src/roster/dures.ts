import { type Box, box, type FighterTable, flight, hit, shot } from '../fighter/script/FighterTable';

/** Reaches from a jumping fighter down to a standing target. */
const FROM_ABOVE: Box = [-5, -50, 70, 95];

const HAMMER: Box = [-30, -140, 200, 140];
/** The sparks fly farther than the hammer reaches. */
const SPARKS: Box = [-30, -140, 380, 140];

/** Only ahead of the fighter: a target that guarded the charge is nearer, and is not hit again. */
const AHEAD: Box = [96, -62, 22, 62];

export const dures: FighterTable = {
  id: 'dures',
  faces: { face1: 'bsface1', face2: 'bsface2' },
  forms: [
    {
      tuning: { speed: 6, jumpPower: 15, heavy: 3, defenseType: 1 },
      voices: { hurt: 'snd_hurt1', fly: 'snd_hurt2', die: 'snd_die' },
      hits: [
        hit('tk', 60, 3, 0, 6, 500),
        hit('tz', 100, 7, 10, -2, 0, 1),
        hit('tz1', 10, 2, 0, 10, 500),
        hit('k1', 30, 2, 2, 0, 400),
        hit('k2', 20, 2, 2, 0, 400),
        hit('k3', 30, 3, 3, 0, 500),
        hit('k4', 50, 3, 7, -5, 700),
        hit('kj11', 50, 3, 0, 0, 600),
        hit('kj1', 70, 7, 10, -5, 600),
        hit('kj2', 80, 5, 0, -8, 500),
        hit('zh1', 80, 7, 5, 0, 400),
        hit('zh2', 160, 5, 15, 0, 0, 1, true),
        hit('zh3', 120, 7, 10, -5, 0, 1),
        hit('sh1', 0, 11, 0, 0, 1000, 0, true),
        hit('sh12', 50, 3, 5, 0, 1000),
        hit('sh2', 0, 11, 0, 0, 1000, 0, true),
        hit('sh21', 20, 4, 0, 0, 1000),
        hit('sh22', 20, 7, 10, 0, 1000, 1),
        hit('bs1', 30, 4, 10, 0, 1000),
        hit('bs2', 30, 4, 10, 0, 0, 1),
        hit('bs', 40, 7, 10, 0, 1000),
        hit('sbs', 100, 7, 5, -10, 0, 1),
        hit('sbs1', 30, 4, 0, -9, 1000),
        hit('cbs1', 50, 3, 4, 0, 1000),
        hit('cbs2', 50, 7, 0, -8, 1000),
      ],
      length: 1216,
      moves: [
        { label: '站立', from: 0, repeat: true },
        {
          label: '走',
          from: 9,
          frames: {
            9: [['fx.walk']],
            18: [['fx.walk']],
            27: [['loop', '走']],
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
              ['fx.shadow', 255, 0, 0],
              ['fx.dash'],
            ],
            43: [['dashStop']],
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
        { label: '防御', from: 84 },
        { label: '防御恢复', from: 90 },
        { label: '被打', from: 102 },
        { label: '击飞', from: 115 },
        { label: '击飞_落', from: 120 },
        { label: '击飞_弹', from: 130 },
        { label: '击飞_倒', from: 139 },
        {
          label: '击飞_起',
          from: 148,
          frames: {
            150: [['movePercent', 0.5, 0]],
            155: [['idle']],
          },
        },
        {
          label: '起身',
          from: 164,
          frames: {
            175: [['idle']],
          },
        },
        {
          label: '开场',
          from: 187,
          frames: {
            248: [['idle']],
          },
        },
        {
          label: '胜利',
          from: 267,
          frames: {
            289: [['stop']],
          },
        },
        {
          label: '失败',
          from: 297,
          frames: {
            317: [['stop']],
          },
        },
        {
          label: '跳砍',
          from: 327,
          parts: [box('tkatm', 329, 330, FROM_ABOVE)],
          frames: {
            327: [['setAirMove', true]],
            333: [['setSkillAIR']],
            339: [['idle']],
          },
        },
        {
          label: '跳招',
          from: 360,
          frames: {
            360: [
              ['addQi', 5],
              ['isApplyG', true],
              ['setTouchFloor', '跳招3', true],
            ],
          },
        },
        {
          label: '跳招2',
          from: 368,
          parts: [box('tz1atm', 368, 375)],
          frames: {
            368: [
              ['movePercent', 0, 1.5],
              ['fx.shadow', 255, 0, 0],
            ],
            375: [['loop', '跳招2']],
          },
        },
        {
          label: '跳招3',
          from: 376,
          parts: [box('tzatm', 376, 379)],
          frames: {
            376: [['fx.endShadow']],
            394: [['idle']],
          },
        },
        {
          label: '砍1',
          from: 402,
          parts: [box('k1atm', 404, 405, [5, -58, 70, 40])],
          frames: {
            403: [['movePercent', 1, 0]],
            407: [['stopMove']],
            409: [['setAttack', '砍2'], ['setZhao3']],
            418: [['idle']],
          },
        },
        {
          label: '砍2',
          from: 430,
          parts: [box('k2atm', 432, 433, [5, -58, 75, 40])],
          frames: {
            432: [['movePercent', 0.5, 0]],
            436: [['stopMove']],
            438: [
              ['setSkill1', '砍技11'],
              ['setAttack', '砍3'],
            ],
            445: [['idle']],
          },
        },
        {
          label: '砍3',
          from: 455,
          parts: [box('k3atm', 457, 458)],
          frames: {
            455: [['movePercent', 1, 0]],
            463: [['setBishaSUPER'], ['setSkill2', '砍技2'], ['setAttack', '砍4'], ['stopMove']],
            474: [['idle']],
          },
        },
        {
          label: '砍4',
          from: 480,
          parts: [box('k4atm', 484, 485)],
          frames: {
            484: [['movePercent', 1.2, 0]],
            488: [['stopMove']],
            491: [['setBisha'], ['setZhao3'], ['setSkill2', '砍技2']],
            504: [['idle']],
          },
        },
        {
          label: '招2',
          from: 519,
          parts: [box('zh2atm', 538, 541, [-80, -62, 176, 62]), box('zh2atm', 542, 544, AHEAD)],
          frames: {
            520: [['addQi', 10]],
            536: [['movePercent', 3.3, 0]],
            537: [['fx.shadow', 255, 0, 0]],
            545: [['stopMove'], ['fx.endShadow']],
            558: [['idle']],
          },
        },
        {
          label: '砍技1',
          from: 567,
          frames: {
            572: [['gotoAndPlay', '砍技11']],
          },
        },
        {
          label: '砍技11',
          from: 573,
          parts: [box('kj11atm', 577, 578, [-80, -62, 160, 62])],
          frames: {
            573: [
              ['movePercent', 2, 0],
              ['fx.shadow', 255, 0, 0],
            ],
            574: [['addQi', 10]],
            577: [['movePercent', 1, 0], ['fx.endShadow']],
            581: [
              ['setBishaSUPER'],
              ['setSkill2', '砍技12'],
              ['setAttack', '砍技12'],
              ['setZhao3', '招31'],
              ['stopMove'],
            ],
            596: [['idle']],
          },
        },
        {
          label: '砍技12',
          from: 602,
          parts: [box('kj1atm', 608, 609)],
          frames: {
            603: [['addQi', 10]],
            616: [['setBisha']],
            625: [['idle']],
          },
        },
        {
          label: '砍技2',
          from: 635,
          parts: [box('kj2atm', 642, 643)],
          frames: {
            636: [['addQi', 10]],
            649: [['setBishaUP'], ['setJump']],
            660: [['idle']],
          },
        },
        {
          label: '招1',
          from: 670,
          parts: [shot('zh1atm', 679, 'zh1')],
          frames: {
            671: [['addQi', 5]],
            679: [['fire', 'zh1atm', { x: { start: 15, hit: 3 }, y: 0, hold: 1, hits: 1 }]],
            706: [['idle']],
          },
        },
        { label: '招244', from: 726 },
        {
          label: '招3',
          from: 761,
          frames: {
            762: [['gotoAndPlay', '招31']],
          },
        },
        {
          label: '招31',
          from: 763,
          frames: {
            764: [
              ['addQi', 5],
              ['move', 8, -10],
              ['damping', 0, 1],
              ['fx.shadow', 255, 0, 0],
            ],
            769: [['setTouchFloor', '招32', true]],
            773: [['stop']],
          },
        },
        {
          label: '招32',
          from: 774,
          parts: [box('zh3atm', 776, 778)],
          frames: {
            774: [['stopMove']],
            795: [['idle']],
          },
        },
        {
          label: '必杀',
          from: 823,
          parts: [
            box('bsatm', 855, 857, HAMMER),
            box('bs1atm', 858, 863, [-30, -140, 270, 140]),
            box('bs1atm', 864, 869, [-30, -140, 340, 140]),
            box('bs2atm', 870, 874, SPARKS),
          ],
          noBody: [[824, 852]],
          frames: {
            824: [['fx.bisha', false, 'face1']],
            853: [['fx.endBisha']],
            906: [['idle']],
          },
        },
        {
          label: '上必杀',
          from: 915,
          parts: [box('sbs1atm', 946, 963, HAMMER), box('sbsatm', 964, 969, HAMMER)],
          noBody: [[916, 945]],
          frames: {
            916: [['fx.bisha', false, 'face1']],
            946: [['fx.endBisha']],
            948: [['move', 0, -10]],
            972: [['stopMove']],
            988: [['idle']],
          },
        },
        {
          label: '超必杀',
          from: 1006,
          noBody: [[1007, 1067]],
          parts: [
            box('cbs1atm', 1076, 1077, [-80, -62, 160, 62]),
            box('cbs1atm', 1087, 1088, [-80, -62, 160, 62]),
            box('cbs1atm', 1096, 1097, [-80, -62, 160, 62]),
            box('cbs1atm', 1107, 1108, [-80, -62, 160, 62]),
            box('cbs2atm', 1118, 1119, [-80, -62, 160, 62]),
            box('sbs1atm', 1134, 1151, [-80, -62, 160, 62]),
            box('sbsatm', 1152, 1157, [-80, -62, 160, 62]),
          ],
          frames: {
            1007: [['fx.bisha', true, 'face2']],
            1068: [['fx.endBisha'], ['movePercent', 2, 0], ['fx.shadow', 255, 0, 0]],
            1073: [['movePercent', 0.8, 0]],
            1112: [['movePercent', 1, 0]],
            1118: [['stopMove'], ['fx.endShadow']],
            1134: [['move', 0, -10]],
            1158: [['stopMove']],
            1170: [['idle']],
          },
        },
      ],
      clips: {
        zh1: flight(),
      },
    },
  ],
  gaps: ['sh1', 'sh12', 'sh2', 'sh21', 'sh22'],
};
