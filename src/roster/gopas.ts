import { box, check, type FighterTable, hit, point } from '../fighter/script/FighterTable';

export const gopas: FighterTable = {
  id: 'gopas',
  faces: { face1: 'bsface1', face2: 'bsface2' },
  forms: [
    {
      tuning: { speed: 10, jumpPower: 15, heavy: 3, defenseType: 1 },
      voices: { hurt: 'snd_hurt1', fly: 'snd_hurt1', die: 'snd_hurt1' },
      hits: [
        hit('tk', 30, 2, 3, 5, 600),
        hit('tz', 70, 3, 10, 10, 0, 1),
        hit('k1', 20, 2, 3, 0, 400),
        hit('k2', 20, 2, 5, 0, 400),
        hit('k3', 30, 2, 6, 0, 800),
        hit('k4', 50, 3, 5, -7, 600),
        hit('kj1', 50, 3, 10, 0, 400),
        hit('kj11', 50, 3, 15, 0, 0, 1),
        hit('kj2', 80, 3, 7, -8, 0, 1),
        hit('zh1', 70, 5, 3, -8, 800),
        hit('zh11', 80, 3, 15, 0, 0, 1),
        hit('zh2', 100, 3, 0, 10, 0, 1),
        hit('zh21', 20, 2, 8, 3, 800),
        hit('zh3', 80, 5, 7, -7, 800, 0, true),
        hit('bs', 80, 3, 3, -20, 3000),
        hit('bs1', 300, 5, 5, -5, 0, 1, true),
        hit('kbs1', 20, 2, 0, 20, 500),
        hit('kbs', 200, 5, 10, -5, 0, 1),
        hit('cbs', 150, 3, 15, 10, 0, 1, true),
        hit('cbs1', 40, 3, 10, 0, 1000),
        hit('cbs2', 40, 3, 10, -10, 1000),
        hit('cbs3', 40, 3, -10, 0, 1000),
        hit('cbs4', 40, 3, -10, -10, 1000, 0, true),
        hit('sh1', 0, 11, 0, 0, 1000, 0, true),
        hit('sh12', 50, 3, 5, 0, 1000),
        hit('sh2', 0, 11, 0, 0, 1000, 0, true),
        hit('sh22', 160, 3, 15, 0, 0, 1),
      ],
      length: 1244,
      moves: [
        {
          label: '站立',
          from: 0,
          repeat: true,
          frames: {
            7: [['idle']],
          },
        },
        {
          label: '走',
          from: 9,
          frames: {
            11: [['fx.walk']],
            17: [['fx.walk']],
            22: [['loop', '走']],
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
              ['fx.shadow', 0, 200, 0],
              ['fx.dash'],
            ],
            34: [['dashStop']],
            37: [['idle']],
          },
        },
        { label: '起跳', from: 42 },
        { label: '跳', from: 47 },
        { label: '跳中', from: 52 },
        { label: '落', from: 57 },
        {
          label: '落地',
          from: 62,
          frames: {
            67: [['idle']],
          },
        },
        {
          label: '跳砍',
          from: 79,
          parts: [box('tkatm', 80, 81, [-5, -50, 85, 120])],
          frames: {
            79: [
              ['move', 10, 0],
              ['damping', 1, 0],
            ],
            82: [['setSkillAIR']],
            86: [['idle']],
          },
        },
        {
          label: '跳招',
          from: 93,
          parts: [check('tz0atm', 96, 96)],
          frames: {
            96: [
              ['setHitTarget', 'tz0atm', '跳招3'],
              ['movePercent', 1, -1],
              ['dampingPercent', 0, 0.1],
              ['setTouchFloor', '跳招2', true],
              ['fx.shadow', 0, 200, 0],
              ['gotoAndPlay', '跳招loop'],
            ],
          },
        },
        {
          label: '跳招loop',
          from: 97,
          parts: [check('tz0atm', 97, 112, [-20, -50, 80, 90])],
          frames: {
            106: [['loop', '跳招loop']],
          },
        },
        {
          label: '跳招2',
          from: 113,
          frames: {
            124: [['idle']],
          },
        },
        {
          label: '跳招3',
          from: 128,
          parts: [box('tzatm', 130, 131, [-30, -60, 110, 130])],
          frames: {
            128: [
              ['movePercent', -0.5, -1],
              ['dampingPercent', 0.05, 0.05],
              ['fx.shadow', 0, 200, 0],
            ],
            137: [['idle']],
          },
        },
        {
          label: '砍1',
          from: 147,
          parts: [box('k1atm', 151, 152)],
          frames: {
            149: [
              ['move', 5, 0],
              ['damping', 0.5, 0],
            ],
            153: [['setAttack', '砍2']],
            159: [['endAct']],
            162: [['idle']],
          },
        },
        {
          label: '砍2',
          from: 171,
          parts: [box('k2atm', 174, 175)],
          frames: {
            172: [
              ['move', 10, 0],
              ['damping', 1, 0],
            ],
            177: [['setAttack', '砍3'], ['setSkill1']],
            183: [['endAct']],
            187: [['idle']],
          },
        },
        {
          label: '砍3',
          from: 199,
          parts: [box('k3atm', 203, 204, [5, -62, 85, 52])],
          frames: {
            201: [
              ['move', 10, 0],
              ['damping', 1, 0],
            ],
            207: [
              ['setBishaSUPER'],
              ['setBisha'],
              ['setZhao2'],
              ['setZhao1'],
              ['setSkill1'],
              ['setDash'],
              ['setAttack', '砍4'],
            ],
            214: [['endAct']],
            224: [['idle']],
          },
        },
        {
          label: '砍4',
          from: 229,
          parts: [box('k4atm', 233, 234, [5, -62, 95, 52])],
          frames: {
            231: [
              ['move', 15, 0],
              ['damping', 1.5, 0],
            ],
            238: [['setBisha'], ['setSkill2']],
            246: [['endAct']],
            252: [['idle']],
          },
        },
        {
          label: '招1',
          from: 262,
          parts: [box('zh1atm', 270, 271, [-80, -62, 160, 62])],
          frames: {
            266: [['addQi', 10]],
            268: [
              [
                'if',
                ['targetInRange', [0, 300]],
                [['fc.moveToTarget', -30, 0, false]],
                [['fc.moveOnce', 300, 0]],
              ],
              ['move', 10, 0],
              ['damping', 1, 0],
            ],
            279: [['setBishaSUPER'], ['setBisha'], ['setZhao2'], ['setSkill2'], ['setDash'], ['setJump']],
            289: [['endAct']],
            302: [['idle']],
          },
        },
        {
          label: '砍技2',
          from: 339,
          parts: [box('kj2atm', 342, 343)],
          frames: {
            340: [
              ['addQi', 10],
              ['move', 10, -15],
              ['damping', 0.5, 1],
              ['fx.shadow', 0, 200, 0],
            ],
            350: [['fx.endShadow']],
            352: [['idle']],
          },
        },
        {
          label: '砍技1',
          from: 386,
          parts: [
            box('kj1atm', 390, 391, [-80, -62, 160, 62]),
            box('kj11atm', 397, 398, [-80, -62, 160, 62]),
          ],
          frames: {
            387: [
              ['addQi', 5],
              ['fx.shadow', 0, 200, 0],
            ],
            388: [
              ['move', 20, 0],
              ['damping', 0.5, 0],
            ],
            401: [['fx.endShadow']],
            403: [['endAct']],
            411: [['idle']],
          },
        },
        {
          label: '招2',
          from: 417,
          frames: {
            417: [['fx.shadow', 0, 200, 0]],
            418: [['addQi', 10]],
            419: [
              ['move', 10, -10],
              ['damping', 0, 1],
            ],
            422: [
              ['setTouchFloor', '招23', true],
              ['gotoAndPlay', '招2_loop'],
            ],
          },
        },
        {
          label: '招2_loop',
          from: 423,
          parts: [box('zh21atm', 426, 427)],
        },
        {
          label: '招23',
          from: 429,
          parts: [box('zh2atm', 431, 432, [-40, -62, 130, 62])],
          frames: {
            429: [['fx.shake', 0, 3]],
            436: [['endAct']],
            447: [['idle']],
          },
        },
        {
          label: '招3',
          from: 463,
          parts: [box('zh3atm', 465, 466)],
          frames: {
            463: [
              ['move', 10, 0],
              ['fx.shadow', 0, 200, 0],
            ],
            464: [['addQi', 5]],
            470: [['damping', 1, 0]],
            471: [['fx.endShadow']],
            476: [['setBishaSUPER'], ['setBisha'], ['setSkill1'], ['setSkill2'], ['setZhao2'], ['setZhao1']],
            485: [['endAct']],
            496: [['idle']],
          },
        },
        {
          label: '摔1',
          from: 507,
          parts: [box('sh1atm', 508, 509), box('sh12atm', 516, 517)],
          frames: {
            508: [['addQi', 15]],
            512: [
              ['movePercent', 0.3, 0],
              ['dampingPercent', 0.03, 0],
            ],
            523: [['idle']],
          },
        },
        {
          label: '摔2',
          from: 533,
          parts: [box('sh2atm', 534, 535), box('sh22atm', 546, 547)],
          frames: {
            534: [['addQi', 30]],
            538: [
              ['movePercent', 0.5, 0],
              ['dampingPercent', 0.05, 0],
            ],
            557: [['idle']],
          },
        },
        {
          label: '必杀',
          from: 574,
          parts: [box('bsatm', 606, 607, [-80, -62, 160, 62])],
          frames: {
            578: [['fx.bisha', false, 'face1']],
            601: [['fx.endBisha']],
            604: [
              [
                'if',
                ['targetInRange', [0, 500]],
                [['fc.moveToTarget', -20, null, false]],
                [['fc.moveOnce', 500, 0]],
              ],
            ],
            607: [['fx.shine', 0xe39fe3]],
            625: [['justHitToPlay', 'bs', '必杀1', false]],
            634: [['idle']],
          },
        },
        {
          label: '必杀1',
          from: 635,
          parts: [point('move_mc', 643, 652)],
          frames: {
            638: [['fx.slowDown', 1]],
            639: [
              ['fc.moveToTarget', 0, 0, false],
              ['fx.shadow', 0, 200, 0],
            ],
            640: [['fc.moveToTarget', 0, 0, false]],
            641: [['fc.moveToTarget', 0, 0, false]],
            642: [['fc.moveToTarget', 0, 0, false]],
            643: [
              ['showTarget', false],
              ['moveTarget', { followmc: 'move_mc' }],
              ['move', 0, 10],
            ],
            652: [
              ['setTouchFloor', '必杀2', true],
              ['gotoAndPlay', '必杀LOOP'],
            ],
          },
        },
        {
          label: '必杀LOOP',
          from: 653,
          parts: [point('move_mc', 653, 671)],
          frames: {
            653: [['fx.shadow', 0, 200, 0]],
          },
        },
        {
          label: '必杀2',
          from: 672,
          parts: [box('bs1atm', 674, 675, [-80, -90, 160, 110])],
          frames: {
            672: [['fx.shine'], ['moveTarget'], ['fx.endShadow'], ['fx.shake', 0, 5], ['fx.shine', 0xffffff]],
            673: [['showTarget', true]],
            674: [
              ['if', ['hpAbove', 300], [['fc.loseHp', 100]]],
              ['fx.shine', 0xff1b40],
            ],
            695: [['idle']],
          },
        },
        {
          label: '空中必杀',
          from: 701,
          frames: {
            704: [
              ['fx.bisha', false, 'face1'],
              ['isApplyG', false],
            ],
            720: [['fx.endBisha']],
            722: [
              ['move', 0, 20],
              ['setTouchFloor', '空中必杀2', true],
              ['gotoAndPlay', '空中必杀1'],
            ],
          },
        },
        {
          label: '空中必杀1',
          from: 723,
          parts: [box('kbs1atm', 723, 739, [-40, -62, 100, 82])],
        },
        {
          label: '空中必杀2',
          from: 740,
          parts: [box('kbsatm', 743, 744, [-60, -62, 140, 62])],
          frames: {
            751: [['endAct']],
            771: [['idle']],
          },
        },
        {
          label: '超必杀',
          from: 795,
          parts: [
            box('cbs1atm', 853, 854, [-80, -80, 160, 200]),
            box('cbs2atm', 863, 864, [-80, -80, 160, 200]),
            box('cbs3atm', 872, 873, [-80, -80, 160, 200]),
            box('cbs4atm', 880, 881, [-80, -80, 160, 200]),
            box('cbs1atm', 891, 892, [-80, -80, 160, 200]),
            box('cbs2atm', 901, 902, [-80, -80, 160, 200]),
            box('cbs3atm', 910, 911, [-80, -80, 160, 200]),
            box('cbs4atm', 918, 919, [-80, -80, 160, 200]),
            box('cbsatm', 935, 936, [-80, -80, 160, 200]),
          ],
          frames: {
            798: [
              ['fx.bisha', true, 'face2'],
              ['fx.startShake', 0, 3],
            ],
            806: [['if', ['hpAbove', 300], [['fc.loseHp', 200]]]],
            837: [['fx.shine', 0xe39fe3]],
            839: [['fx.endShake']],
            849: [['fx.endBisha']],
            852: [
              ['fc.moveToTarget', 0, 0, false],
              ['move', 15, -0.1],
            ],
            862: [
              ['fc.moveToTarget', 0, 0, false],
              ['move', 15, -15],
            ],
            871: [
              ['fc.moveToTarget', 0, 0, false],
              ['move', -15, -0.1],
            ],
            879: [
              ['fc.moveToTarget', 0, 0, false],
              ['move', -15, -15],
            ],
            890: [
              ['fc.moveToTarget', 0, 0, false],
              ['move', 15, -0.1],
            ],
            900: [
              ['fc.moveToTarget', 0, 0, false],
              ['move', 15, -15],
            ],
            909: [
              ['fc.moveToTarget', 0, 0, false],
              ['move', -15, -0.1],
            ],
            917: [
              ['fc.moveToTarget', 0, 0, false],
              ['move', -15, -15],
            ],
            933: [
              ['fc.moveToTarget', 0, 0, false],
              ['move', 0, 20],
            ],
            934: [['fc.moveToTarget', 0, 0, false]],
            939: [['endAct']],
            953: [['idle']],
          },
        },
        { label: '防御', from: 968 },
        { label: '防御恢复', from: 974 },
        { label: '被打', from: 986 },
        { label: '击飞', from: 999 },
        { label: '击飞_落', from: 1004 },
        { label: '击飞_弹', from: 1014 },
        { label: '击飞_倒', from: 1023 },
        {
          label: '击飞_起',
          from: 1032,
          frames: {
            1037: [['idle']],
          },
        },
        {
          label: '起身',
          from: 1052,
          frames: {
            1063: [['idle']],
          },
        },
        {
          label: '开场',
          from: 1077,
          frames: {
            1138: [['idle']],
          },
        },
        {
          label: '胜利',
          from: 1157,
          frames: {
            1179: [['stop']],
          },
        },
        {
          label: '失败',
          from: 1187,
          frames: {
            1207: [['stop']],
          },
        },
      ],
    },
  ],
  gaps: ['zh11'],
};
