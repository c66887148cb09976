import { box, check, type FighterTable, hit } from '../fighter/script/FighterTable';

export const gopas_jm: FighterTable = {
  id: 'gopas_jm',
  faces: { face1: 'bsface1' },
  forms: [
    {
      tuning: { speed: 23, jumpPower: 15, heavy: 2, defenseType: 1 },
      hits: [
        hit('tk', 30, 2, 3, 8, 400),
        hit('tz', 80, 3, 10, 10, 400, 1),
        hit('k1', 20, 2, 2, 0, 300),
        hit('k2', 30, 2, 3, 0, 600),
        hit('k3', 40, 2, 5, 0, 600),
        hit('k4', 50, 3, 5, -7, 500),
        hit('kj1', 100, 5, 8, -1, 0, 1),
        hit('kj2', 10, 3, 3, -5, 200),
        hit('kj22', 20, 5, 2, -5, 400, 1),
        hit('kj23', 20, 5, 3, 0, 300),
        hit('kj24', 40, 3, 5, 0, 400),
        hit('kj25', 40, 3, 4, -7, 500),
        hit('zh1', 20, 5, 3, -10, 300),
        hit('zh2', 20, 5, 6, -3, 300, 1, true),
        hit('zh3', 30, 3, 4, 0, 500),
        hit('zh32', 60, 5, 8, -7, 300),
        hit('sh1', 0, 11, 0, 0, 1000),
        hit('sh12', 50, 3, 5, 0, 1000),
        hit('sh2', 0, 11, 0, 0, 1000),
        hit('sh21', 20, 4, 0, 0, 1000),
        hit('sh22', 20, 4, 10, 0, 1000, 1),
        hit('bs1', 100, 5, 5, 0, 1000),
        hit('bs2', 100, 5, -5, -7, 800),
        hit('bs3', 200, 5, 0, 20, 0, 1, true),
        { ...hit('kzbs1', 10, 2, 0, 5, 800), checkDirect: false },
        { ...hit('kzbs2', 450, 5, 10, -8, 0, 1), checkDirect: false },
        hit('cbs', 0, 0, 0, 0, 300),
        hit('cbs1', 80, 5, 3, -50, 2000),
        hit('cbs2', 150, 5, -8, -10, 1000),
        hit('cbs3', 150, 5, 8, -4, 1000),
        hit('cbs4', 150, 5, 8, -10, 2000),
        hit('cbs5', 150, 5, -8, -4, 1000),
        hit('cbs6', 150, 5, -8, -10, 1000),
        hit('cbs7', 150, 5, 8, -4, 2000),
        hit('cbs8', 150, 5, -16, -4, 1000),
        hit('cbs9', 250, 5, 0, 30, 1000, 0, true),
        hit('cbs10', 500, 5, 0, -20, 0, 1, true),
      ],
      length: 1027,
      moves: [
        { label: '站立', from: 0, repeat: true },
        {
          label: '走',
          from: 9,
          frames: {
            9: [['fx.shadow', 0, 255, 0]],
            13: [['fx.walk']],
            21: [['fx.walk']],
            23: [['loop', '走']],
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
              ['fx.shadow', 0, 255, 0],
              ['fx.dash'],
            ],
            40: [['dashStop']],
            41: [['idle']],
          },
        },
        { label: '起跳', from: 46 },
        { label: '跳', from: 51 },
        { label: '跳中', from: 56 },
        { label: '落', from: 61 },
        {
          label: '落地',
          from: 66,
          frames: {
            71: [['idle']],
          },
        },
        {
          label: '跳砍',
          from: 77,
          parts: [box('tkatm', 79, 80, [-5, -50, 75, 120])],
          frames: {
            77: [['setAirMove', true]],
            78: [['movePercent', 1, 0]],
            80: [['stopMove']],
            81: [['setSkillAIR', '跳招']],
            83: [['idle']],
          },
        },
        {
          label: '跳招',
          from: 84,
          parts: [check('tz0atm', 84, 84)],
          frames: {
            84: [
              ['setHitTarget', 'tz0atm', '跳招3'],
              ['movePercent', 1, -1],
              ['dampingPercent', 0, 0.1],
              ['setTouchFloor', '跳招2', true],
              ['fx.shadow', 0, 200, 0],
              ['gotoAndPlay', '跳招1'],
            ],
          },
        },
        {
          label: '跳招1',
          from: 85,
          parts: [box('tzatm', 85, 97, [-15, -55, 85, 95]), check('tz0atm', 85, 97, [-15, -50, 62, 85])],
          frames: {
            97: [
              ['loop', '跳招1'],
              ['gotoAndPlay', '跳招2'],
            ],
          },
        },
        {
          label: '跳招2',
          from: 98,
          frames: {
            105: [['idle'], ['gotoAndPlay', '跳招3']],
          },
        },
        {
          label: '跳招3',
          from: 106,
          frames: {
            110: [['idle']],
          },
        },
        {
          label: '砍1',
          from: 111,
          parts: [box('k1atm', 115, 116)],
          frames: {
            111: [['fx.endShadow']],
            113: [['movePercent', 0.25, 0]],
            117: [['setAttack', '砍2'], ['setZhao1'], ['setBisha'], ['stopMove']],
            123: [['idle']],
          },
        },
        {
          label: '砍2',
          from: 128,
          parts: [box('k2atm', 133, 134)],
          frames: {
            131: [['movePercent', 0.5, 0]],
            137: [['setAttack', '砍3'], ['setZhao1'], ['setBisha'], ['setSkill2']],
            138: [['stopMove']],
            143: [['idle']],
          },
        },
        {
          label: '砍3',
          from: 145,
          parts: [box('k3atm', 151, 152)],
          frames: {
            149: [
              ['movePercent', 1.3, 0],
              ['dampingPercent', 0.1, 0],
            ],
            158: [['setBishaSUPER'], ['setSkill1'], ['setZhao2'], ['setAttack', '砍4']],
            162: [['endAct']],
            166: [['idle']],
          },
        },
        {
          label: '砍4',
          from: 168,
          parts: [box('k4atm', 172, 173)],
          frames: {
            170: [['movePercent', 1, 0]],
            178: [['setBishaUP'], ['setZhao3'], ['setDash'], ['stopMove']],
            183: [['endAct']],
            188: [['idle']],
          },
        },
        {
          label: '砍技1',
          from: 192,
          parts: [check('kj10atm', 192, 221)],
          frames: {
            192: [
              ['setHitTarget', 'kj10atm', '砍技12'],
              ['movePercent', 1, 0],
              ['fx.shadow', 0, 255, 0],
              ['fx.dash'],
            ],
            193: [['addQi', 10]],
            222: [['gotoAndPlay', '砍技12']],
          },
        },
        {
          label: '砍技12',
          from: 223,
          parts: [box('kj1atm', 226, 227, [-15, -60, 90, 50])],
          frames: {
            223: [['dampingPercent', 1.2, 0], ['fx.endShadow']],
            227: [['idle']],
          },
        },
        {
          label: '砍技2',
          from: 230,
          parts: [
            box('kj2atm', 232, 233),
            box('kj23atm', 236, 237),
            box('kj24atm', 240, 241),
            box('kj25atm', 244, 245, [-5, -62, 85, 162]),
            box('kj22atm', 248, 249, [-5, -62, 85, 162]),
          ],
          frames: {
            230: [
              ['addQi', 10],
              ['move', 10, -15],
              ['damping', 0.5, 1],
              ['fx.shadow', 0, 200, 0],
            ],
            238: [
              ['addQi', 10],
              ['move', 10, -15],
              ['damping', 0.5, 1],
              ['fx.shadow', 0, 200, 0],
            ],
            245: [['fx.endShadow']],
            253: [['idle']],
          },
        },
        {
          label: '招1',
          from: 257,
          parts: [box('zh1atm', 263, 264, [-10, -60, 85, 50])],
          frames: {
            257: [['addQi', 5]],
            261: [
              ['fc.moveToTarget', 20, 0, true],
              ['isApplyG', false],
            ],
            266: [['setZhao2'], ['setBisha']],
            275: [['endAct']],
            281: [['idle']],
          },
        },
        {
          label: '招2',
          from: 286,
          parts: [box('zh2atm', 288, 289)],
          frames: {
            286: [
              ['addQi', 10],
              ['move', 10, -10],
              ['damping', 0, 1],
              ['fx.shadow', 0, 200, 0],
            ],
            287: [['setTouchFloor', '招21', true]],
            306: [
              ['loop', '招2'],
              ['gotoAndPlay', '招21'],
            ],
          },
        },
        {
          label: '招21',
          from: 307,
          frames: {
            307: [['endAct']],
            308: [['fx.shake', 0, 3]],
            314: [['endAct']],
            322: [['idle']],
          },
        },
        {
          label: '招3',
          from: 337,
          parts: [box('zh3atm', 341, 342), box('zh32atm', 352, 353)],
          frames: {
            337: [['addQi', 5]],
            339: [
              ['move', 10, 0],
              ['fx.shadow', 0, 200, 0],
            ],
            346: [['damping', 1, 0]],
            348: [['fx.endShadow']],
            362: [['idle']],
          },
        },
        {
          label: '摔1',
          from: 367,
          parts: [box('sh1atm', 368, 369), box('sh12atm', 378, 379)],
          frames: {
            367: [['addQi', 10]],
            386: [['idle']],
          },
        },
        {
          label: '摔2',
          from: 397,
          parts: [box('sh2atm', 398, 399), box('sh21atm', 408, 409), box('sh22atm', 417, 418)],
          frames: {
            397: [['addQi', 20]],
            426: [['idle']],
          },
        },
        {
          label: '必杀',
          from: 435,
          parts: [
            box('bs1atm', 483, 484),
            box('bs2atm', 493, 494, [-80, -62, 160, 62]),
            box('bs3atm', 503, 504, [-80, -62, 160, 62]),
          ],
          frames: {
            438: [['fx.bisha', false, 'face1']],
            481: [['fx.endBisha']],
            483: [
              ['fc.moveToTarget', 0, 0, false],
              ['move', 15, -0.1],
            ],
            493: [
              ['fc.moveToTarget', 0, 0, false],
              ['move', -15, -15],
            ],
            503: [
              ['fc.moveToTarget', 0, 0, false],
              ['move', 0, 20],
            ],
            512: [['idle']],
          },
        },
        {
          label: '空中必杀',
          from: 513,
          frames: {
            513: [['isApplyG', false]],
            516: [['fx.bisha', false, 'face1']],
            528: [['fx.endBisha']],
            530: [['gotoAndPlay', '空中必杀1']],
          },
        },
        {
          label: '空中必杀1',
          from: 531,
          parts: [box('kzbs1atm', 533, 534)],
          frames: {
            531: [
              ['move', 0, 10],
              ['setTouchFloor', '空中必杀2', true],
            ],
            548: [
              ['loop', '空中必杀1'],
              ['gotoAndPlay', '空中必杀2'],
            ],
          },
        },
        {
          label: '空中必杀2',
          from: 549,
          parts: [box('kzbs2atm', 553, 554)],
          frames: {
            575: [['idle']],
          },
        },
        {
          label: '超必杀',
          from: 590,
          parts: [box('cbsatm', 633, 634), box('cbs1atm', 638, 639)],
          frames: {
            593: [['fx.bisha', false, 'face1']],
            613: [['fx.endBisha']],
            620: [
              [
                'if',
                ['targetInRange', [0, 500]],
                [['fc.moveToTarget', -20, null, false]],
                [['fc.moveOnce', 500, 0]],
              ],
            ],
            635: [['justHitToPlay', 'cbs', '超必杀1', false]],
            641: [['gotoAndPlay', '超必杀1']],
          },
        },
        {
          label: '超必杀1',
          from: 642,
          parts: [
            box('cbs2atm', 643, 644, [-80, -62, 160, 62]),
            box('cbs3atm', 653, 654, [-80, -62, 160, 62]),
            box('cbs4atm', 663, 664, [-80, -62, 160, 62]),
            box('cbs5atm', 673, 674, [-80, -62, 160, 62]),
            box('cbs6atm', 683, 684, [-80, -62, 160, 62]),
            box('cbs7atm', 693, 694, [-80, -62, 160, 62]),
            box('cbs8atm', 703, 704, [-80, -62, 160, 62]),
            box('cbs9atm', 713, 714, [-80, -62, 160, 62]),
          ],
          frames: {
            642: [
              ['fc.moveToTarget', 0, 0, false],
              ['move', -15, -15],
            ],
            652: [
              ['fc.moveToTarget', 0, 0, false],
              ['move', 15, -0.1],
            ],
            662: [
              ['fc.moveToTarget', 0, 0, false],
              ['move', 15, -15],
            ],
            672: [
              ['fc.moveToTarget', 0, 0, false],
              ['move', -15, -0.1],
            ],
            682: [
              ['fc.moveToTarget', 0, 0, false],
              ['move', -15, -15],
            ],
            692: [
              ['fc.moveToTarget', 0, 0, false],
              ['move', 15, -0.1],
            ],
            702: [
              ['fc.moveToTarget', 0, 0, false],
              ['move', -15, -0.1],
            ],
            712: [
              ['fc.moveToTarget', 0, 0, false],
              ['move', 0, 20],
            ],
            724: [['gotoAndPlay', '超必杀3']],
          },
        },
        {
          label: '超必杀3',
          from: 737,
          parts: [box('cbs10atm', 737, 740, [-80, -62, 160, 62])],
          frames: {
            769: [['idle']],
          },
        },
        { label: '防御', from: 782 },
        { label: '防御恢复', from: 788 },
        { label: '被打', from: 802 },
        { label: '击飞', from: 815 },
        { label: '击飞_落', from: 820 },
        { label: '击飞_弹', from: 830 },
        { label: '击飞_倒', from: 839 },
        {
          label: '击飞_起',
          from: 848,
          frames: {
            850: [['movePercent', 0.5, 0]],
            855: [['idle']],
          },
        },
        {
          label: '起身',
          from: 864,
          frames: {
            875: [['idle']],
          },
        },
        {
          label: '开场',
          from: 887,
          frames: {
            948: [['idle']],
          },
        },
        {
          label: '胜利',
          from: 967,
          frames: {
            989: [['stop']],
          },
        },
        {
          label: '失败',
          from: 997,
          frames: {
            1017: [['stop']],
          },
        },
      ],
    },
  ],
};
