import { attack, type Box, box, type FighterTable, hit } from '../fighter/script/FighterTable';

/** Reaches down to a target below the diving fighter. */
const STOOP: Box = [-30, -50, 100, 130];

export const falol: FighterTable = {
  id: 'falol',
  faces: { face1: 'bsface1', face2: 'bsface2' },
  forms: [
    {
      tuning: { speed: 10, jumpPower: 16, heavy: 1, defenseType: 1 },
      voices: { hurt: 'snd_hurt1', fly: 'snd_hurt1', die: 'snd_hurt1' },
      hits: [
        hit('tk1', 20, 2, 2, 0, 300),
        hit('tk', 40, 1, 4, 8, 500),
        hit('tz', 80, 6, -10, -5, 0, 1),
        hit('tz2', 80, 6, 10, -5, 0, 1),
        hit('tz3', 80, 6, -10, 5, 0, 1),
        hit('tz4', 80, 6, 10, 5, 0, 1),
        hit('k1', 20, 2, 2, 0, 300),
        hit('k2', 40, 1, 3, 0, 500),
        hit('k3', 60, 6, 4, 0, 600),
        hit('kj1', 70, 6, 3, 0, 350),
        hit('kj12', 50, 1, 5, -5, 0, 1),
        hit('kj2', 20, 4, 5, -7, 600),
        hit('zh1', 80, 5, 4, -6, 400, 1),
        hit('zh2', 70, 6, 0, -8, 600),
        hit('zh31', 20, 11, 0, 0, 400, 0, true),
        hit('zh3', 80, 7, 10, 0, 0, 1),
        hit('bs', 300, 5, 15, -8, 0, 1),
        hit('sbs', 10, 2, 0, 0, 1000),
        hit('sbs1', 150, 6, 0, 0, 0, 1),
        hit('cbs1', 20, 1, 0, 0, 1000),
        hit('cbs', 250, 5, 10, 10, 0, 1),
        hit('sh1', 0, 11, 0, 0, 1000, 0, true),
        hit('sh12', 50, 6, 5, 0, 1000),
        hit('sh2', 0, 11, 0, 0, 1000, 0, true),
        hit('sh22', 150, 6, 10, -10, 0, 1),
      ],
      length: 1235,
      moves: [
        { label: '站立', from: 0, repeat: true },
        {
          label: '走',
          from: 9,
          frames: {
            22: [['loop', '走']],
          },
        },
        {
          label: '瞬步',
          from: 25,
          frames: {
            29: [['dash', 3], ['setBisha'], ['setBishaUP'], ['setBishaSUPER']],
            35: [['dashStop']],
            39: [['idle']],
          },
        },
        { label: '起跳', from: 52 },
        { label: '跳', from: 57 },
        { label: '跳中', from: 62 },
        { label: '落', from: 67 },
        {
          label: '落地',
          from: 72,
          frames: {
            77: [['idle']],
          },
        },
        {
          label: '跳砍',
          from: 89,
          parts: [box('tk1atm', 93, 94, STOOP), box('tkatm', 97, 98, STOOP)],
          frames: {
            89: [['setAirMove', true]],
            101: [['setBishaAIR'], ['setSkillAIR']],
            107: [['endAct']],
            109: [['idle']],
          },
        },
        {
          label: '跳招',
          from: 121,
          parts: [
            // The wings hit all around, and each box knocks the target away to its own side.
            box('tzatm', 126, 146, [-70, -100, 70, 60]),
            box('tz2atm', 126, 146, [0, -100, 70, 60]),
            box('tz3atm', 126, 146, [-70, -40, 70, 130]),
            box('tz4atm', 126, 146, [0, -40, 70, 130]),
          ],
          frames: {
            125: [
              ['move', -1, -2],
              ['damping', 0.05, 0.05],
            ],
            150: [['idle']],
          },
        },
        {
          label: '砍1',
          from: 160,
          parts: [box('k1atm', 164, 165, [5, -60, 55, 40])],
          frames: {
            168: [['setAttack', '砍2'], ['setDash']],
            174: [['endAct']],
            177: [['idle']],
          },
        },
        {
          label: '砍2',
          from: 186,
          parts: [box('k2atm', 190, 191, [5, -60, 75, 45])],
          frames: {
            198: [['setBishaSUPER'], ['setSkill1'], ['setAttack', '砍3']],
            206: [['endAct']],
            209: [['idle']],
          },
        },
        {
          label: '砍3',
          from: 224,
          parts: [box('k3atm', 228, 229, [5, -60, 75, 40])],
          frames: {
            226: [
              ['movePercent', 0.5, 0],
              ['dampingPercent', 0.05, 0],
            ],
            238: [['setBisha'], ['setZhao2'], ['setZhao1']],
            246: [['endAct']],
            255: [['idle']],
          },
        },
        {
          label: '砍技1',
          from: 268,
          parts: [box('kj1atm', 271, 272)],
          frames: {
            269: [
              ['addQi', 10],
              ['movePercent', 1.5, 0],
              ['dampingPercent', 0.15, 0],
            ],
            276: [['setBishaSUPER'], ['setSkill2'], ['setAttack', '砍技12'], ['setZhao1']],
            281: [['endAct']],
            284: [['idle']],
          },
        },
        {
          label: '砍技12',
          from: 290,
          parts: [box('kj12atm', 293, 294, [5, -62, 85, 52])],
          frames: {
            291: [
              ['movePercent', 1, 0],
              ['dampingPercent', 0.2, 0],
            ],
            296: [['endAct']],
            304: [['idle']],
          },
        },
        {
          label: '砍技2',
          from: 328,
          parts: [box('kj2atm', 332, 333)],
          frames: {
            329: [['addQi', 10]],
            354: [['setBisha'], ['setJump'], ['setZhao1']],
            363: [['endAct']],
            372: [['idle']],
          },
        },
        {
          label: '招1',
          from: 389,
          parts: [box('zh1atm', 393, 394)],
          frames: {
            390: [['addQi', 5]],
            427: [['idle']],
          },
        },
        {
          label: '招2',
          from: 441,
          parts: [attack('zh2mc', 449, 'zh2mc')],
          frames: {
            442: [['addQi', 10]],
            449: [
              ['fx.shine'],
              ['addAttacker', 'zh2mc', { x: { moveToTarget: true, offset: 0 }, applyG: false }],
            ],
            456: [['setBishaUP'], ['setSkill2'], ['setZhao1']],
            465: [['endAct']],
            473: [['idle']],
          },
        },
        {
          label: '招3',
          from: 496,
          parts: [attack('aabb', 500, 'aabb')],
          frames: {
            497: [['addQi', 10]],
            500: [
              [
                'addAttacker',
                'aabb',
                {
                  x: { moveToTarget: true, offset: 0 },
                  y: { moveToTarget: true, offset: -20 },
                  applyG: false,
                },
              ],
            ],
            547: [['idle']],
          },
        },
        {
          label: '摔1',
          from: 555,
          parts: [box('sh1atm', 556, 557), box('sh12atm', 563, 564)],
          frames: {
            556: [['addQi', 10]],
            569: [['idle']],
          },
        },
        {
          label: '摔2',
          from: 574,
          parts: [box('sh2atm', 575, 576), box('sh22atm', 583, 584)],
          frames: {
            575: [['addQi', 10]],
            590: [['idle']],
          },
        },
        {
          label: '必杀',
          from: 598,
          parts: [box('bsatm', 616, 617)],
          frames: {
            600: [['fx.bisha', false, 'face1']],
            614: [['fx.endBisha']],
            626: [['endAct']],
            649: [['idle']],
          },
        },
        {
          label: '上必杀',
          from: 664,
          parts: [attack('sbsmc', 683, 'sbsmc')],
          frames: {
            667: [['fx.bisha', false, 'face1']],
            680: [['fx.endBisha']],
            683: [
              [
                'addAttacker',
                'sbsmc',
                { x: { followTarget: true, offset: 0 }, y: { followTarget: true, offset: 0 }, applyG: false },
              ],
            ],
            728: [['endAct']],
            743: [['idle']],
          },
        },
        {
          label: '空中必杀',
          from: 749,
          frames: {
            749: [['fx.shine', 0xfa6503]],
            751: [
              ['fx.bisha', false, 'face2'],
              ['isApplyG', false],
            ],
            766: [['fx.endBisha']],
            769: [
              ['gotoAndPlay', '超必杀2'],
              ['isApplyG', true],
              ['move', 15, 25],
              ['setTouchFloor', '超必杀3', true],
            ],
          },
        },
        {
          label: '超必杀',
          from: 786,
          frames: {
            788: [['fx.bisha', true, 'face2']],
            822: [['fx.endBisha']],
            823: [['fx.shine'], ['move', 0, -20], ['damping', 0, 0.8], ['isApplyG', false]],
            886: [
              ['gotoAndPlay', '超必杀2'],
              ['move', 15, 25],
              ['setTouchFloor', '超必杀3', true],
            ],
          },
        },
        {
          label: '超必杀2',
          from: 887,
          parts: [box('cbs1atm', 887, 895, STOOP)],
          frames: {
            894: [['stop']],
          },
        },
        {
          label: '超必杀3',
          from: 896,
          parts: [box('cbsatm', 896, 899, [-190, -140, 380, 150])],
          frames: {
            903: [['endAct']],
            913: [['idle']],
          },
        },
        { label: '防御', from: 927 },
        { label: '防御恢复', from: 933 },
        { label: '被打', from: 945 },
        { label: '击飞', from: 958 },
        { label: '击飞_落', from: 963 },
        { label: '击飞_弹', from: 973 },
        { label: '击飞_倒', from: 982 },
        {
          label: '击飞_起',
          from: 991,
          frames: {
            998: [['idle']],
          },
        },
        {
          label: '起身',
          from: 1011,
          frames: {
            1018: [['idle']],
          },
        },
        {
          label: '开场',
          from: 1036,
          frames: {
            1081: [['idle']],
          },
        },
        {
          label: '胜利',
          from: 1116,
          frames: {
            1185: [['stop']],
          },
        },
        {
          label: '失败',
          from: 1193,
          frames: {
            1217: [['stop']],
          },
        },
      ],
      clips: {
        zh2mc: { length: 31, parts: [box('zh2atm', 5, 6)] },
        aabb: { length: 46, parts: [box('zh31atm', 5, 6), box('zh3atm', 18, 19)] },
        sbsmc: { length: 43, parts: [box('sbsatm', 2, 41, [-60, -110, 120, 120])] },
      },
    },
  ],
  gaps: ['sbs1'],
};
