import { type Box, box, type FighterTable, flight, hit, shot } from '../fighter/script/FighterTable';

/** Reach of the key. It hits late in the move: a target that is hit faster than this never gets away. */
const KEY: Box = [5, -58, 75, 40];

export const zivex_ldx: FighterTable = {
  id: 'zivex_ldx',
  faces: { face1: 'bsface1', face2: 'bsface2', face3: 'bsface3', face4: 'bsface4' },
  forms: [
    {
      tuning: { speed: 12, jumpPower: 16, heavy: 3, defenseType: 1 },
      voices: { hurt: 'snd_hurt2', fly: 'snd_hurt1', die: 'snd_die' },
      hits: [
        // Holds the target for 超必杀, which goes on only after this hit.
        { ...hit('zivex', 150, 2, 0, -5, 1000000000), holds: true },
        hit('tk', 30, 2, 2, 6, 300),
        hit('tz', 80, 5, 5, 8, 300, 1),
        hit('k1', 40, 2, 0, 0, 300),
        hit('k2', 50, 11, 2, 0, 400),
        hit('k3', 70, 3, 7, -7, 600, 1),
        hit('j233', 90, 5, 10, 0, 600, 1),
        hit('kj1', 80, 3, 8, 0, 0, 1, true),
        hit('kj21', 20, 1, 1, 0, 100),
        hit('kj2', 70, 3, 7, -7, 600, 1),
        hit('zh1', 80, 5, 3, 0, 300, 1),
        hit('zh2', 40, 2, 3, 0, 300),
        hit('zh3', 80, 5, 5, -5, 300, 1),
        hit('sh1', 0, 11, 0, 0, 1000, 0, true),
        hit('sh12', 50, 3, 5, 0, 1000),
        hit('sh2', 0, 11, 0, 0, 1000, 0, true),
        hit('sh22', 150, 3, 10, -10, 0, 1),
        hit('bs1', 80, 5, 5, 0, 1000),
        hit('bs', 240, 5, 10, 0, 0, 1),
        hit('sbs', 250, 5, 3, -8, 0, 1),
        hit('cbs', 450, 5, 40, 0, 0, 1),
      ],
      length: 986,
      moves: [
        { label: '站立', from: 0, repeat: true },
        {
          label: '走',
          from: 9,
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
            34: [['dash', 3.1]],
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
          from: 86,
          parts: [box('tkatm', 90, 91, [-5, -50, 65, 90])],
          frames: {
            86: [['setAirMove', true]],
            93: [['setSkillAIR', '跳招']],
            97: [['idle']],
          },
        },
        {
          label: '跳招',
          from: 102,
          parts: [box('tzatm', 103, 106, [0, -50, 80, 130])],
          frames: {
            102: [
              ['addQi', 5],
              ['move', 0, -5],
              ['damping', 0, 0.5],
            ],
            109: [['idle'], ['fc.moveToTarget', 0, 0, true], ['fx.shine', 0x93f6f6]],
          },
        },
        {
          label: '砍1',
          from: 126,
          parts: [box('k1atm', 134, 135, KEY)],
          frames: {
            128: [['movePercent', 0.25, 0]],
            134: [['setAttack', '砍2'], ['setZhao1'], ['setBisha'], ['stopMove']],
            139: [['idle']],
          },
        },
        {
          label: '砍2',
          from: 144,
          parts: [box('k2atm', 146, 147, [5, -58, 75, 40])],
          frames: {
            146: [['movePercent', 0.5, 0]],
            150: [['setSkill2'], ['setAttack', '砍3'], ['setBishaSUPER'], ['setZhao2']],
            151: [['idle']],
          },
        },
        {
          label: '砍3',
          from: 161,
          parts: [box('k3atm', 165, 166)],
          frames: {
            163: [
              ['movePercent', 0.5, 0],
              ['dampingPercent', 0.05, 0],
            ],
            168: [['setSkill1'], ['setZhao3'], ['setZhao2'], ['setDash']],
            171: [['idle']],
          },
        },
        {
          label: '砍技1',
          from: 183,
          parts: [box('kj1atm', 187, 188)],
          frames: {
            184: [['addQi', 10]],
            197: [['fx.shake', 0, 2]],
            209: [['endAct']],
            210: [['idle']],
          },
        },
        {
          label: '砍技2',
          from: 235,
          parts: [
            box('kj21atm', 243, 244, [-80, -62, 160, 62]),
            box('kj2atm', 247, 248, [-80, -62, 160, 62]),
          ],
          frames: {
            236: [['addQi', 10]],
            241: [['fc.moveToTarget', 2, 1, true]],
            247: [['fx.shine', 0x93f6f6]],
            251: [['endAct'], ['setBishaUP'], ['setJump']],
            254: [['idle']],
          },
        },
        {
          label: '招1',
          from: 271,
          parts: [shot('zh1atm', 278, 'zh1')],
          frames: {
            272: [['addQi', 5]],
            277: [['fx.shine', 0x93f6f6]],
            278: [['fire', 'zh1atm', { x: { start: 10, add: 1, max: 20 }, y: 0, hold: 60, hits: 1 }]],
            281: [['endAct']],
            296: [['idle']],
          },
        },
        {
          label: '招2',
          from: 303,
          parts: [box('zh2atm', 309, 310, [-80, -62, 160, 62])],
          frames: {
            304: [['addQi', 10]],
            307: [['fc.moveToTarget', 3, 0, true]],
            317: [['dampingPercent', 0.6]],
            320: [['fx.endShadow']],
            321: [['setBishaSUPER'], ['setBisha'], ['setZhao3'], ['setZhao1']],
            327: [['idle']],
          },
        },
        {
          label: '招3',
          from: 360,
          parts: [box('zh3atm', 364, 365)],
          frames: {
            361: [['addQi', 5]],
            365: [['fx.shine', 0x93f6f6]],
            366: [['endAct'], ['setDash'], ['setJump']],
            368: [['stopMove']],
            375: [['idle']],
          },
        },
        {
          label: '摔1',
          from: 397,
          parts: [box('sh1atm', 398, 399), box('sh12atm', 407, 408)],
          frames: {
            398: [['addQi', 10]],
            403: [
              ['movePercent', 1],
              ['dampingPercent', 0.2],
            ],
            415: [['idle']],
          },
        },
        {
          label: '摔2',
          from: 439,
          parts: [box('sh2atm', 440, 441), box('sh22atm', 450, 451)],
          frames: {
            440: [['addQi', 20]],
            445: [
              ['movePercent', 1],
              ['dampingPercent', 0.2],
            ],
            458: [['idle']],
          },
        },
        {
          label: '必杀',
          from: 478,
          parts: [box('bs1atm', 492, 493), box('bsatm', 503, 504)],
          frames: {
            479: [['fx.bisha', false, 'face1']],
            490: [['fc.moveToTarget', 15, 0, true], ['fx.endBisha']],
            513: [['stopMove']],
            514: [['endAct']],
            518: [['idle']],
          },
        },
        {
          label: '上必杀',
          from: 601,
          parts: [
            box('sbsatm', 616, 617, [-30, -50, 60, 90]),
            box('zivexatm', 620, 621, [-50, -60, 100, 90]),
          ],
          frames: {
            603: [['fx.bisha', false, 'face1']],
            605: [
              ['fc.moveToTarget', 0, -150, true],
              ['movePercent', 0, 1],
            ],
            615: [['fx.endBisha']],
            621: [['fx.shine', 0x93f6f6]],
            635: [['endAct']],
            645: [['idle']],
          },
        },
        {
          label: '超必杀',
          from: 655,

          frames: {
            661: [['fc.moveToTarget', 2, 4, true]],
            668: [['justHitToPlay', 'zivex', '超必杀2', false, false]],
            670: [['idle']],
          },
        },
        {
          label: '超必杀2',
          from: 671,
          parts: [box('cbsatm', 675, 676, [-35, -110, 155, 110])],
          frames: {
            674: [['fx.endBisha']],
            679: [['fx.shine', 0x93f6f6], ['fx.shine']],
            704: [['endAct']],
            737: [['idle']],
          },
        },
        { label: '防御', from: 742 },
        { label: '防御恢复', from: 748 },
        { label: '被打', from: 762 },
        { label: '击飞', from: 775 },
        { label: '击飞_落', from: 780 },
        { label: '击飞_弹', from: 790 },
        { label: '击飞_倒', from: 799 },
        {
          label: '击飞_起',
          from: 808,
          frames: {
            817: [['idle']],
          },
        },
        {
          label: '起身',
          from: 826,
          frames: {
            837: [['idle']],
          },
        },
        {
          label: '开场',
          from: 846,
          frames: {
            907: [['idle']],
          },
        },
        {
          label: '胜利',
          from: 926,
          frames: {
            948: [['stop']],
          },
        },
        {
          label: '失败',
          from: 956,
          frames: {
            976: [['stop']],
          },
        },
      ],
      clips: {
        zh1: flight('ware'),
      },
    },
  ],
  gaps: ['j233'],
};
