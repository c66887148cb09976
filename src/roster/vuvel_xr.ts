import { type Box, box, check, type FighterTable, flight, hit, shot } from '../fighter/script/FighterTable';

/** The raised foot hits only targets in the air, so that a standing one that guarded the kick is not hit again. */
const RAISED: Box = [5, -112, 65, 42];

export const vuvel_xr: FighterTable = {
  id: 'vuvel_xr',
  faces: { face1: 'bsface1', face2: 'bsface2', face3: 'bsface3', face4: 'bsface4' },
  forms: [
    {
      tuning: { speed: 7, jumpPower: 15, heavy: 3, defenseType: 1 },
      hits: [
        hit('tk', 30, 1, 2, 6, 300),
        hit('tz', 80, 5, 5, 8, 300, 1),
        hit('k1', 40, 2, 3, 0, 300),
        hit('k2', 50, 2, 2, 0, 400),
        hit('k3', 20, 2, 3, 0, 600),
        hit('k4', 40, 1, 4, 0, 600),
        hit('k42', 40, 1, -7, 0, 600),
        hit('k5', 50, 2, 0, -7, 600, 1),
        hit('kj1', 80, 3, 8, 0, 0, 1, true),
        hit('hama', 80, 5, 3, 0, 300, 1),
        hit('sj', 80, 1, 7, 0, 600, 1),
        hit('kj21', 20, 1, 1, 0, 100),
        hit('k10', 50, 2, 0, -7, 600),
        hit('kj2', 60, 4, 1, -10, 500),
        hit('zh1', 80, 5, 3, 0, 300, 1),
        hit('art', 80, 7, 3, 0, 300, 1),
        hit('zh2', 20, 4, 0, 0, 600),
        hit('zh21', 40, 5, 10, 0, 600, 1),
        hit('zh3', 80, 5, 5, -5, 300, 1),
        hit('sh1', 0, 11, 0, 0, 1000, 0, true),
        hit('sh12', 50, 3, 5, 0, 1000),
        hit('sh2', 0, 11, 0, 0, 1000, 0, true),
        hit('sh22', 150, 6, 10, -10, 0, 1),
        hit('bs1', 140, 7, 10, 0, 1000, 1),
        hit('bs', 10, 4, 0, 0, 0),
        hit('sbs1', 10, 4, 0, 0, 0),
        hit('sbs', 150, 5, 10, 0, 0, 1),
        hit('cbs', 40, 4, 0, 0, 0),
        hit('cbs2', 350, 5, 0, 6, 20, 1),
        hit('cbs1', 10, 2, 10, -5, 10000000),
      ],
      length: 1302,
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
          parts: [box('tzatm', 105, 105), box('tzatm', 106, 106), shot('tzatm', 109, 'tz')],
          frames: {
            102: [
              ['addQi', 5],
              ['move', 0, -5],
              ['damping', 0, 0.5],
            ],
            109: [
              [
                'fire',
                'tzatm',
                { x: { start: 5, add: 1, max: 15 }, y: { start: 5, add: 1, max: 15 }, hold: 60, hits: 1 },
              ],
              ['fx.shine', 0x93f6f6],
            ],
            118: [['idle']],
          },
        },
        {
          label: '砍1',
          from: 126,
          parts: [box('k1atm', 130, 131, [5, -58, 62, 40])],
          frames: {
            128: [['movePercent', 0.25, 0]],
            134: [['setAttack', '砍2'], ['setZhao1'], ['setBisha'], ['stopMove']],
            139: [['idle']],
          },
        },
        {
          label: '砍2',
          from: 144,
          parts: [box('k2atm', 148, 149, [5, -58, 68, 40])],
          frames: {
            146: [['movePercent', 0.5, 0]],
            152: [['setSkill2'], ['setAttack', '砍3'], ['setBishaSUPER'], ['setZhao2'], ['stopMove']],
            160: [['endAct']],
            162: [['idle']],
          },
        },
        {
          label: '砍3',
          from: 164,
          parts: [box('k3atm', 168, 169, [5, -60, 62, 40])],
          frames: {
            166: [
              ['movePercent', 0.5, 0],
              ['dampingPercent', 0.05, 0],
            ],
            173: [['setSkill1'], ['setZhao3'], ['setZhao2'], ['setDash'], ['setAttack', '砍4']],
            179: [['idle']],
          },
        },
        {
          label: '砍4',
          from: 185,
          parts: [box('k4atm', 189, 190, [5, -58, 80, 40]), box('k42atm', 195, 196, [5, -58, 110, 40])],
          frames: {
            201: [['setSkill1'], ['setZhao3'], ['setZhao2'], ['setDash'], ['setAttack', '砍5']],
            203: [['idle']],
          },
        },
        {
          label: '砍5',
          from: 207,
          parts: [box('k5atm', 211, 212, [5, -60, 100, 40])],
          frames: {
            217: [['setSkill1'], ['setZhao3'], ['setZhao2'], ['setDash']],
            220: [['idle']],
          },
        },
        {
          label: '砍技1',
          from: 226,
          parts: [box('sjatm', 230, 231)],
          frames: {
            227: [['addQi', 10]],
            234: [['fire', 'hamaatm', { x: { start: 10, add: 1, max: 20 }, y: 0, hold: 60, hits: 1 }]],
            240: [['fx.shake', 0, 2]],
            252: [['endAct']],
            272: [['idle']],
          },
        },
        {
          label: '砍技2',
          from: 278,
          parts: [
            box('k10atm', 291, 292, [-80, -62, 160, 62]),
            box('tzatm', 293, 293, [-80, -62, 160, 62]),
            box('tzatm', 294, 294, [-80, -62, 160, 62]),
          ],
          frames: {
            279: [['addQi', 10]],
            289: [
              ['fc.moveToTarget', 0, 0, true],
              ['isApplyG', false],
            ],
            290: [['fx.shine', 0x93f6f6]],
            294: [['endAct']],
            299: [['setBishaUP'], ['setJump']],
            306: [['idle']],
          },
        },
        {
          label: '招1',
          from: 314,
          parts: [box('artatm', 320, 323), box('artatm', 324, 346, RAISED)],
          frames: {
            315: [['addQi', 5]],
            320: [['fx.shine', 0x93f6f6]],
            324: [['endAct']],
            349: [['idle']],
          },
        },
        {
          label: '招2',
          from: 358,
          parts: [
            check('zh20atm', 360, 370, [-80, -62, 160, 62]),
            box('zh2atm', 371, 371, [-80, -62, 160, 62]),
          ],
          frames: {
            359: [['addQi', 10]],
            360: [
              ['movePercent', 3],
              ['setHitTarget', 'zh20atm', '招21'],
              ['fx.dash'],
              ['fx.shadow', -200, -200, -200],
            ],
            371: [['gotoAndPlay', '招21']],
          },
        },
        {
          label: '招21',
          from: 372,
          parts: [box('zh2atm', 372, 373, [-80, -62, 160, 62]), box('zh21atm', 377, 378, [0, -62, 110, 62])],
          frames: {
            372: [['dampingPercent', 0.6]],
            375: [['fx.endShadow']],
            380: [['setBishaSUPER'], ['setBisha'], ['setZhao3'], ['setZhao1']],
            391: [['idle']],
          },
        },
        {
          label: '招3',
          from: 415,
          parts: [shot('zh3atm', 422, 'zh3')],
          frames: {
            416: [['addQi', 5]],
            420: [['fx.shine', 0x93f6f6]],
            422: [
              [
                'fire',
                'zh3atm',
                { x: { start: 5, add: 1, max: 15 }, y: { start: -2, add: -0.5, max: -8 }, hold: 5, hits: 1 },
              ],
            ],
            430: [['endAct'], ['setDash'], ['setJump']],
            438: [['idle']],
          },
        },
        {
          label: '摔1',
          from: 452,
          parts: [box('sh1atm', 453, 454), box('sh12atm', 462, 463)],
          frames: {
            453: [['addQi', 10]],
            458: [
              ['movePercent', 1],
              ['dampingPercent', 0.2],
            ],
            470: [['idle']],
          },
        },
        {
          label: '摔2',
          from: 494,
          parts: [box('sh2atm', 495, 496), box('sh22atm', 506, 507)],
          frames: {
            495: [['addQi', 20]],
            500: [
              ['movePercent', 1],
              ['dampingPercent', 0.2],
            ],
            515: [['idle']],
          },
        },
        {
          label: '必杀',
          from: 664,
          parts: [
            box('bsatm', 673, 688, [-20, -120, 195, 120]),
            box('bs1atm', 691, 694, [-40, -120, 230, 120]),
          ],
          frames: {
            664: [['fx.bisha', false, 'face1']],
            672: [['fx.endBisha']],
            685: [['fx.shine', 0x93f6f6]],
            709: [['endAct']],
            739: [['idle']],
          },
        },
        {
          label: '上必杀',
          from: 750,
          parts: [
            box('sbs1atm', 762, 762, [-20, -62, 165, 62]),
            box('sbsatm', 765, 766, [-20, -62, 165, 62]),
          ],
          frames: {
            750: [['fx.bisha', false, 'face1']],
            761: [['fx.endBisha']],
            762: [['fc.moveToTarget', 100, 0, true]],
            764: [['endAct']],
            770: [['fx.shine', 0x93f6f6]],
            780: [['idle']],
          },
        },
        {
          label: '超必杀',
          from: 814,
          parts: [box('cbs1atm', 820, 846, [-40, -140, 220, 140])],
          frames: {
            814: [['fx.bisha', true, 'face2']],
            817: [['fx.endBisha']],
            846: [['justHitToPlay', 'cbs1', '超必杀2', false, false]],
            861: [['idle']],
          },
        },
        {
          label: '超必杀2',
          from: 863,
          parts: [
            box('cbsatm', 864, 878, [-80, -90, 160, 110]),
            box('cbs2atm', 879, 883, [-110, -130, 220, 150]),
          ],
          frames: {
            863: [
              ['fc.moveToTarget', 0, -20, false],
              ['isApplyG', false],
            ],
            900: [['endAct']],
            912: [['idle']],
          },
        },
        { label: '防御', from: 933 },
        { label: '防御恢复', from: 939 },
        { label: '被打', from: 957 },
        { label: '击飞', from: 970 },
        { label: '击飞_落', from: 975 },
        { label: '击飞_弹', from: 985 },
        { label: '击飞_倒', from: 994 },
        {
          label: '击飞_起',
          from: 1003,
          frames: {
            1012: [['idle']],
          },
        },
        {
          label: '起身',
          from: 1021,
          frames: {
            1032: [['idle']],
          },
        },
        {
          label: '开场',
          from: 1041,
          frames: {
            1102: [['idle']],
          },
        },
        {
          label: '胜利',
          from: 1121,
          frames: {
            1143: [['stop']],
          },
        },
        {
          label: '失败',
          from: 1151,
          frames: {
            1171: [['stop']],
          },
        },
      ],
      clips: {
        tz: flight(),
        zh3: flight(),
      },
    },
  ],
  gaps: ['hamaatm', 'hama', 'kj1', 'kj2', 'kj21', 'zh1'],
};
