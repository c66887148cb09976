import { attack, box, type FighterTable, hit, shot } from '../fighter/script/FighterTable';

export const fadusx: FighterTable = {
  id: 'fadusx',
  faces: { face1: 'bsface1', face2: 'bsface2' },
  forms: [
    {
      tuning: { speed: 10, jumpPower: 16, heavy: 4, defenseType: 1 },
      hits: [
        hit('tk', 20, 2, 3, 0, 300),
        hit('tk2', 20, 2, 4, 6, 300),
        hit('tz', 40, 1, 3, 0, 500),
        hit('tz2', 40, 1, 3, 0, 500),
        hit('tz3', 40, 6, 5, 0, 0, 1),
        hit('k1', 30, 1, 3, 0, 300),
        hit('k2', 80, 3, 4, 0, 600),
        hit('k3', 100, 6, -1, -7, 500),
        hit('kj1', 150, 3, 10, 0, 0, 1),
        hit('kj2', 50, 1, 5, -5, 500),
        hit('kj21', 80, 6, 10, -4, 0, 1),
        hit('zh1', 70, 5, -10, 0, 600, 0, true),
        hit('zh2', 200, 6, 15, -5, 0, 1, true),
        hit('zh3', 40, 1, 2, 0, 500),
        hit('zh31', 40, 1, 2, 0, 500),
        hit('zh32', 40, 6, 8, -6, 0, 1),
        hit('bs1', 30, 2, 0, 0, 500),
        hit('bs', 70, 7, 10, -10, 0, 1),
        hit('sbs', 330, 7, 20, -10, 0, 1),
        hit('cbs1', 150, 5, 10, 0, 1000),
        hit('cbs2', 60, 4, 10, -5, 1000),
        hit('cbs', 200, 5, 30, -10, 0, 1, true),
        hit('sh1', 20, 11, 0, 0, 1000, 0, true),
        hit('sh12', 50, 6, 5, 0, 1000),
        hit('sh2', 20, 11, 0, 0, 1000, 0, true),
        hit('sh22', 150, 0, -10, 0, 0, 1),
      ],
      length: 1154,
      moves: [
        { label: '站立', from: 0, repeat: true },
        {
          label: '走',
          from: 9,
          frames: {
            13: [['fx.walk']],
            19: [['fx.walk']],
            22: [['loop', '走']],
          },
        },
        {
          label: '瞬步',
          from: 24,
          frames: {
            26: [['dash', 3], ['setBisha'], ['setBishaUP'], ['setBishaSUPER'], ['fx.dash']],
            33: [['dashStop'], ['stopMove']],
            35: [['idle']],
          },
        },
        {
          label: '起跳',
          from: 40,
        },
        { label: '跳', from: 45 },
        { label: '跳中', from: 50 },
        { label: '落', from: 55 },
        {
          label: '落地',
          from: 60,
          frames: {
            65: [['idle']],
          },
        },
        {
          label: '跳砍',
          from: 79,
          parts: [box('tkatm', 79, 80), box('tkatm', 83, 84), box('tkatm', 87, 88), box('tk2atm', 91, 92)],
          frames: {
            79: [
              ['move', 7, -2],
              ['damping', 0.1, 0.1],
            ],
            93: [['setSkillAIR']],
            99: [['idle']],
          },
        },
        {
          label: '跳招',
          from: 106,
          parts: [
            shot('tzatm', 111, 'paper', 20, -36, 112),
            shot('tz2atm', 114, 'paper', 20, -36, 115),
            shot('tz3atm', 117, 'paper'),
          ],
          frames: {
            110: [
              ['move', -5, -5],
              ['damping', 0.2, 0.2],
            ],
            111: [
              [
                'fire',
                'tzatm',
                { x: { start: 1, add: 0.5, max: 20 }, y: { start: 1, add: 0.5, max: 10 }, hold: 5, hits: 1 },
              ],
            ],
            114: [
              [
                'fire',
                'tz2atm',
                { x: { start: 1, add: 0.5, max: 20 }, y: { start: 1, add: 0.5, max: 10 }, hold: 5, hits: 1 },
              ],
            ],
            117: [
              [
                'fire',
                'tz3atm',
                { x: { start: 1, add: 0.5, max: 20 }, y: { start: 1, add: 0.5, max: 10 }, hold: 5, hits: 1 },
              ],
            ],
            125: [['idle']],
          },
        },
        {
          label: '砍1',
          from: 135,
          parts: [box('k1atm', 137, 138), box('k1atm', 142, 143)],
          frames: {
            138: [
              ['movePercent', 0.7, 0],
              ['dampingPercent', 0.4, 0],
            ],
            145: [['setAttack', '砍2'], ['setSkill1'], ['setZhao2']],
            151: [['endAct']],
            154: [['idle']],
          },
        },
        {
          label: '砍2',
          from: 163,
          parts: [box('k2atm', 167, 169, [5, -60, 60, 40])],
          frames: {
            166: [
              ['movePercent', 1, 0],
              ['dampingPercent', 0.1, 0],
            ],
            172: [['setBishaSUPER'], ['setBisha'], ['setSkill1'], ['setAttack', '砍3'], ['setDash']],
            179: [['endAct']],
            187: [['idle']],
          },
        },
        {
          label: '砍3',
          from: 202,
          parts: [box('k3atm', 209, 211, [5, -60, 80, 40])],
          frames: {
            216: [['setBishaUP'], ['setSkill2'], ['setZhao3'], ['setJump']],
            224: [['endAct']],
            233: [['idle']],
          },
        },
        {
          label: '砍技1',
          from: 246,
          parts: [attack('zzzz', 251, 'horses')],
          frames: {
            247: [['addQi', 10]],
            251: [
              ['fx.slowDown', 0.5],
              [
                'addAttacker',
                'zzzz',
                {
                  x: { moveToTarget: true, offset: -10 },
                  y: { moveToTarget: true, offset: 0 },
                  applyG: true,
                },
              ],
            ],
            253: [['fx.shine', 0x000000]],
            263: [['endAct']],
            276: [['idle']],
          },
        },
        {
          label: '砍技2',
          from: 299,
          parts: [
            box('kj2atm', 303, 304),
            box('kj2atm', 312, 313),
            box('kj21atm', 320, 321, [5, -62, 95, 52]),
          ],
          frames: {
            300: [['addQi', 10]],
            302: [
              ['move', 5, -8],
              ['damping', 0.1, 0.2],
            ],
            323: [['endAct']],
            331: [['idle']],
          },
        },
        {
          label: '招1',
          from: 346,
          parts: [attack('zzzz', 348, 'hoofs', 0, 0, 351)],
          frames: {
            347: [['addQi', 5]],
            348: [['addAttacker', 'zzzz', { x: { moveToTarget: true, offset: 0 }, applyG: false }]],
            372: [['idle']],
          },
        },
        {
          label: '招2',
          from: 386,
          pose: '防御',
          frames: {
            387: [['addQi', 10]],
            391: [['setHurtAction', '招21']],
            411: [['endAct']],
            424: [['gotoAndPlay', '招21']],
          },
        },
        {
          label: '招21',
          from: 425,
          parts: [box('zh2atm', 445, 447, [-80, -62, 160, 62])],
          frames: {
            425: [['fx.slowDown', 1]],
            437: [['fc.moveToTarget', 0, 0, false]],
            438: [['fc.moveToTarget', 0, 0, false]],
            439: [['fc.moveToTarget', 0, 0, false]],
            440: [['fc.moveToTarget', 0, 0, false]],
            441: [['fc.moveToTarget', 0, 0, false]],
            442: [['fc.moveToTarget', 0, 0, false]],
            443: [['fc.moveToTarget', 0, 0, false]],
            444: [['fc.moveToTarget', 0, 0, false]],
            453: [['idle']],
          },
        },
        {
          label: '招3',
          from: 465,
          parts: [
            shot('zh3atm', 469, 'paper', 20, -36, 470),
            shot('zh31atm', 472, 'paper', 20, -36, 473),
            shot('zh32atm', 475, 'paper', 20, -36, 476),
          ],
          frames: {
            466: [['addQi', 10]],
            469: [
              [
                'fire',
                'zh3atm',
                {
                  x: { start: 1, add: 0.5, max: 20 },
                  y: { start: -1, add: -0.5, min: -10 },
                  hold: 5,
                  hits: 1,
                },
              ],
            ],
            472: [
              [
                'fire',
                'zh31atm',
                {
                  x: { start: 1, add: 0.5, max: 20 },
                  y: { start: -1, add: -0.5, min: -10 },
                  hold: 5,
                  hits: 1,
                },
              ],
            ],
            475: [
              [
                'fire',
                'zh32atm',
                {
                  x: { start: 1, add: 0.5, max: 20 },
                  y: { start: -1, add: -0.5, min: -10 },
                  hold: 5,
                  hits: 1,
                },
              ],
            ],
            493: [['idle']],
          },
        },
        {
          label: '摔1',
          from: 504,
          parts: [box('sh1atm', 505, 506), box('sh12atm', 510, 511)],
          frames: {
            505: [['addQi', 10]],
            517: [['idle']],
          },
        },
        {
          label: '摔2',
          from: 523,
          parts: [box('sh2atm', 524, 525), box('sh22atm', 529, 530)],
          frames: {
            524: [['addQi', 20]],
            538: [['idle']],
          },
        },
        {
          label: '上必杀',
          from: 548,
          parts: [box('sbsatm', 573, 579)],
          frames: {
            550: [['fx.bisha', false, 'face1']],
            569: [['fx.endBisha']],
            570: [['fx.shine', 0xfa6503]],
            581: [['endAct']],
            604: [['idle']],
          },
        },
        {
          label: '必杀',
          from: 619,
          parts: [attack('art', 651, 'stampede')],
          frames: {
            625: [['fx.bisha', false, 'face2']],
            645: [['fx.endBisha']],
            651: [['spawn', 'art', { x: { moveToTarget: true, offset: 0 }, applyG: false }]],
            697: [['endAct']],
            706: [['idle']],
          },
        },
        {
          label: '超必杀',
          from: 726,
          parts: [
            box('cbs1atm', 816, 818),
            box('cbs2atm', 823, 835),
            box('cbsatm', 839, 843, [0, -110, 305, 110]),
          ],
          frames: {
            728: [['fx.bisha', true, 'face2']],
            804: [['fx.endBisha']],
            819: [['fx.shine', 0xef5231]],
            820: [['fx.shine']],
            845: [['endAct']],
            871: [['idle']],
          },
        },
        { label: '防御', from: 876 },
        { label: '防御恢复', from: 882 },
        { label: '被打', from: 896 },
        { label: '击飞', from: 909 },
        { label: '击飞_落', from: 914 },
        { label: '击飞_弹', from: 924 },
        { label: '击飞_倒', from: 933 },
        {
          label: '击飞_起',
          from: 942,
          frames: {
            947: [['idle']],
          },
        },
        {
          label: '起身',
          from: 965,
          frames: {
            974: [['idle']],
          },
        },
        {
          label: '开场',
          from: 990,
          frames: {
            1033: [['idle']],
          },
        },
        {
          label: '胜利',
          from: 1070,
          frames: {
            1090: [['stop']],
          },
        },
        {
          label: '失败',
          from: 1100,
          frames: {
            1118: [['stop']],
          },
        },
      ],
      clips: {
        paper: {
          length: 19,
          moves: [
            { label: 'loop', from: 6 },
            { label: 'hit', from: 7 },
          ],
        },
        horses: { length: 28, parts: [box('kj1atm', 9, 11)] },
        hoofs: { length: 19, parts: [box('zh1atm', 10, 11)] },
        stampede: {
          length: 58,
          parts: [box('bs1atm', 2, 39, [-80, -105, 160, 105]), box('bsatm', 42, 44, [-80, -105, 160, 105])],
        },
      },
    },
  ],
};
