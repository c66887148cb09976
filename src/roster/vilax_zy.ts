import { attack, box, type FighterTable, flight, hit, shot } from '../fighter/script/FighterTable';

export const vilax_zy: FighterTable = {
  id: 'vilax_zy',
  faces: { face1: 'bsface1', face2: 'bsface2', face3: 'bsface3' },
  forms: [
    {
      tuning: { speed: 10, jumpPower: 15, heavy: 3, defenseType: 1 },
      hits: [
        hit('tk', 20, 1, 5, 3, 100),
        hit('tz', 140, 7, 10, 6, 0, 1),
        hit('k1', 30, 2, 4, 0, 300),
        hit('k2', 40, 2, 3, 0, 500),
        hit('k3', 70, 3, 8, -6, 600),
        hit('kj2', 100, 9, 10, -5, 0, 1),
        hit('kj1', 80, 5, -10, 0, 600),
        hit('zh1', 20, 1, 5, 0, 350),
        hit('zh2', 160, 9, 10, -5, 0, 1, true),
        hit('zh3', 100, 6, -8, -6, 600),
        hit('bs1', 60, 9, 10, 0, 1000),
        hit('bs', 30, 4, 10, 0, 1000),
        hit('bs2', 30, 4, 10, 0, 0, 1),
        hit('sbs', 280, 7, 10, -8, 0, 1),
        hit('cbs1', 200, 9, 0, 0, 500, 0, true),
        hit('cbs', 300, 5, 15, -10, 500, 1, true),
        hit('sh1', 0, 11, 0, 0, 1000, 0, true),
        hit('sh12', 50, 3, 5, -3, 1000),
        hit('sh2', 0, 11, 0, 0, 1000, 0, true),
        hit('sh22', 150, 9, 15, 0, 0, 1),
      ],
      length: 1015,
      moves: [
        { label: '站立', from: 0, repeat: true },
        {
          label: '走',
          from: 11,
          frames: {
            15: [['loop', '走']],
          },
        },
        {
          label: '瞬步',
          from: 20,
          frames: {
            21: [['movePercent', 8, 0]],
            24: [['stopMove']],
            29: [['idle']],
          },
        },
        { label: '起跳', from: 31 },
        { label: '跳', from: 36 },
        { label: '跳中', from: 41 },
        { label: '落', from: 46 },
        {
          label: '落地',
          from: 51,
          frames: {
            56: [['idle']],
          },
        },
        {
          label: '跳砍',
          from: 73,
          parts: [shot('tkatm', 74, 'tk')],
          frames: {
            74: [
              [
                'fire',
                'tkatm',
                {
                  x: { start: 15, add: -0.5, hit: 8 },
                  y: { start: 10, add: -0.3, hit: 6 },
                  hold: 3,
                  hits: 3,
                  hp: 200,
                },
              ],
            ],
            79: [['setSkillAIR']],
            83: [['idle']],
          },
        },
        {
          label: '跳招',
          from: 99,
          parts: [box('tzatm', 101, 104, [-10, -50, 100, 140])],
          frames: {
            100: [
              ['movePercent', -0.5, -0.5],
              ['fx.shine', 0xff3200],
            ],
            109: [['dampingPercent', 0.04, 0.04]],
            120: [['idle']],
          },
        },
        {
          label: '砍1',
          from: 131,
          parts: [box('k1atm', 135, 136)],
          frames: {
            133: [
              ['movePercent', 1, 0],
              ['dampingPercent', 0.2, 0],
            ],
            138: [['setAttack', '砍2'], ['setZhao1'], ['setBisha']],
            143: [['idle']],
          },
        },
        {
          label: '砍2',
          from: 147,
          parts: [box('k2atm', 151, 152, [-80, -62, 160, 62])],
          frames: {
            149: [
              ['movePercent', 2, 0],
              ['dampingPercent', 0.2, 0],
            ],
            159: [['setAttack', '砍3'], ['setZhao1'], ['setBisha'], ['setDash']],
            166: [['endAct']],
            171: [['idle']],
          },
        },
        {
          label: '砍3',
          from: 178,
          parts: [box('k3atm', 182, 183, [-80, -62, 160, 62])],
          frames: {
            180: [
              ['movePercent', 2, 0],
              ['dampingPercent', 0.2, 0],
            ],
            192: [['setBishaUP'], ['setBishaSUPER'], ['setSkill2'], ['setZhao3'], ['setDash'], ['setJump']],
            200: [['endAct']],
            207: [['idle']],
          },
        },
        {
          label: '砍技1',
          from: 211,
          parts: [box('kj1atm', 220, 221, [0, -62, 110, 52])],
          frames: {
            212: [['addQi', 10]],
            220: [['fx.shine', 0x9452fe]],
            229: [['setBishaUP'], ['setZhao3'], ['setDash']],
            238: [['endAct']],
            248: [['idle']],
          },
        },
        {
          label: '砍技2',
          from: 251,
          parts: [box('kj2atm', 256, 257)],
          frames: {
            252: [['addQi', 10]],
            255: [['move', -6, 0], ['damping', 1, 0], ['fx.shine']],
            265: [['setBishaUP'], ['setDash'], ['setBishaSUPER'], ['setAttack', '砍1']],
            270: [['endAct']],
            276: [['idle']],
            278: [['addQi', 10]],
            281: [['move', -6, 0], ['damping', 1, 0], ['fx.shine']],
            285: [['setBishaUP'], ['setDash'], ['setBishaSUPER'], ['setAttack', '砍1']],
            296: [['endAct']],
            304: [['idle']],
          },
        },
        {
          label: '招1',
          from: 313,
          parts: [shot('zh1atm', 315, 'zh1')],
          frames: {
            314: [['addQi', 5]],
            315: [
              [
                'fire',
                'zh1atm',
                { x: { start: 20, add: -0.5, hit: 8, min: 8 }, y: 0, hold: 3, hits: 4, hp: 200 },
              ],
            ],
            326: [['setBisha']],
            330: [['setDash']],
            342: [['idle']],
          },
        },
        {
          label: '招2',
          from: 355,
          parts: [box('zh2atm', 372, 373)],
          frames: {
            356: [['addQi', 10]],
            371: [['fx.shine', 0x9452fe]],
            374: [['setBishaSUPER'], ['setAttack', '砍1']],
            383: [['endAct']],
            392: [['idle']],
          },
        },
        {
          label: '招3',
          from: 423,
          parts: [attack('zz1', 429, 'zz1')],
          frames: {
            424: [['addQi', 5]],
            429: [
              [
                'addAttacker',
                'zz1',
                {
                  x: { moveToTarget: true, offset: 0 },
                  y: { moveToTarget: false, offset: 0 },
                  applyG: false,
                },
              ],
            ],
            438: [['setSkill2'], ['setBisha']],
            440: [['setJump']],
            442: [['setBishaUP']],
            454: [['idle']],
          },
        },
        {
          label: '摔1',
          from: 459,
          parts: [box('sh1atm', 460, 461), box('sh12atm', 466, 467)],
          frames: {
            470: [['idle']],
          },
        },
        {
          label: '摔2',
          from: 475,
          parts: [box('sh2atm', 476, 477), box('sh22atm', 485, 486)],
          frames: {
            493: [['idle']],
          },
        },
        {
          label: '必杀',
          from: 515,
          parts: [
            box('bs1atm', 548, 549, [-20, -62, 215, 62]),
            box('bsatm', 553, 570, [-20, -62, 215, 62]),
            box('bs2atm', 576, 577, [-20, -62, 215, 62]),
          ],
          frames: {
            517: [['fx.bisha', false, 'face3']],
            542: [
              ['fc.moveToTarget', -150, 0, true],
              ['isApplyG', false],
            ],
            546: [['fx.endBisha'], ['movePercent', 1, 0]],
            553: [['fx.shine', 0x000076]],
            585: [['endAct']],
            588: [['isApplyG', true]],
            591: [['dampingPercent', 0.1, 0]],
            604: [['idle']],
          },
        },
        {
          label: '上必杀',
          from: 614,
          parts: [box('sbsatm', 631, 632, [-10, -110, 170, 110])],
          frames: {
            616: [['fx.bisha', false, 'face3']],
            629: [['fx.endBisha']],
            630: [
              ['movePercent', -1, 0],
              ['dampingPercent', 0.1, 0],
            ],
            632: [['fx.shine', 0xff3200]],
            664: [['endAct']],
            677: [['idle']],
          },
        },
        {
          label: '超必杀',
          from: 691,
          parts: [attack('zz1', 728, 'zz1_2')],
          frames: {
            693: [['fx.bisha', true, 'face3']],
            724: [['fx.endBisha']],
            728: [
              [
                'addAttacker',
                'zz1',
                {
                  x: { moveToTarget: true, offset: 0 },
                  y: { moveToTarget: false, offset: 0 },
                  applyG: false,
                },
              ],
            ],
            734: [['fx.shine']],
            745: [['endAct']],
            759: [['idle']],
          },
        },
        { label: '防御', from: 786 },
        { label: '防御恢复', from: 792 },
        { label: '被打', from: 806 },
        { label: '击飞', from: 819 },
        { label: '击飞_落', from: 824 },
        { label: '击飞_弹', from: 834 },
        { label: '击飞_倒', from: 843 },
        {
          label: '击飞_起',
          from: 852,
          frames: {
            860: [['idle']],
          },
        },
        {
          label: '起身',
          from: 872,
          frames: {
            883: [['idle']],
          },
        },
        {
          label: '开场',
          from: 884,
          frames: {
            886: [['fx.startShake', 0, 3]],
            903: [['fx.endShake']],
            905: [['fx.shine']],
            921: [['fx.endWanKai']],
            937: [['idle']],
          },
        },
        {
          label: '胜利',
          from: 957,
          frames: {
            978: [['stop']],
          },
        },
        {
          label: '失败',
          from: 986,
          frames: {
            1006: [['stop']],
          },
        },
      ],
      clips: {
        tk: flight(),
        zh1: flight(),
        zz1: { length: 24, parts: [box('zh3atm', 4, 5)] },
        zz1_2: {
          length: 24,
          parts: [box('cbs1atm', 5, 6, [-80, -110, 180, 110]), box('cbsatm', 14, 15, [-80, -110, 180, 110])],
        },
      },
    },
  ],
};
