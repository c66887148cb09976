import { box, check, type FighterTable, hit, shot } from '../fighter/script/FighterTable';

export const zidin: FighterTable = {
  id: 'zidin',
  faces: { face1: 'bsface1', face2: 'bsface2' },
  forms: [
    {
      tuning: { speed: 11, jumpPower: 16, heavy: 5, defenseType: 1 },
      hits: [
        hit('tk', 40, 3, 4, 10, 400),
        hit('tz', 30, 1, 3, 0, 400),
        hit('tz1', 30, 1, 8, 0, 0, 1),
        hit('k1', 20, 2, 3, 0, 200),
        hit('k2', 30, 2, 3, 0, 300),
        hit('k3', 40, 1, 4, 0, 500),
        hit('k4', 80, 6, 1, -6, 600, 1),
        hit('kj1', 30, 1, 5, 0, 500),
        hit('kj21', 60, 1, 3, 0, 500),
        hit('kj22', 60, 1, 10, -8, 500),
        hit('kj2', 80, 6, 15, -7, 0, 1),
        hit('zh1', 40, 4, 5, 0, 700),
        hit('zh2', 180, 9, 10, 0, 0, 1, true),
        hit('zh3', 140, 6, 6, -6, 0, 1),
        hit('bs1', 80, 3, 5, 0, 1000),
        hit('bs2', 30, 2, 3, 0, 1000),
        hit('bs3', 80, 3, 4, 0, 1000),
        hit('bs', 80, 3, 3, 10, 0, 1),
        hit('sbs', 280, 5, 10, -10, 0, 1),
        hit('cbs1', 35, 4, 5, -0.2, 1000),
        hit('cbs', 100, 5, 10, 0, 0, 1, true),
        hit('sh1', 0, 11, 0, 0, 1000, 0, true),
        hit('sh12', 50, 3, 5, 0, 1000),
        hit('sh2', 0, 11, 0, 0, 1000, 0, true),
        hit('sh22', 150, 6, 20, 0, 0, 1),
      ],
      length: 1279,
      moves: [
        { label: '站立', from: 0, repeat: true },
        {
          label: '走',
          from: 9,
          frames: {
            12: [['fx.walk']],
            16: [['loop', '走']],
          },
        },
        {
          label: '瞬步',
          from: 19,
          frames: {
            23: [['dash', 6], ['setBisha'], ['setBishaUP'], ['setBishaSUPER'], ['fx.dash']],
            26: [['dashStop']],
            34: [['idle']],
          },
        },
        { label: '起跳', from: 39 },
        { label: '跳', from: 44 },
        { label: '跳中', from: 49 },
        { label: '落', from: 54 },
        {
          label: '落地',
          from: 59,
          frames: {
            65: [['idle']],
          },
        },
        {
          label: '跳砍',
          from: 79,
          parts: [box('tkatm', 82, 83)],
          frames: {
            79: [['setAirMove', true]],
            84: [['setAirMove', false], ['setSkillAIR']],
            88: [['idle']],
          },
        },
        {
          label: '跳招',
          from: 93,
          parts: [check('tz0atm', 96, 97)],
          frames: {
            96: [
              ['move', 10, 10],
              ['setTouchFloor', '跳招4', true],
              ['setHitTarget', 'tz0atm', '跳招3'],
              ['fx.shadow', 255, 0, 0],
            ],
          },
        },
        {
          label: '跳招2',
          from: 98,
          parts: [check('tz0atm', 98, 109)],
          frames: {
            99: [['gotoAndPlay', '跳招2']],
          },
        },
        {
          label: '跳招3',
          from: 110,
          parts: [box('tzatm', 112, 113), box('tz1atm', 122, 123)],
          frames: {
            110: [
              ['move', 3, 0],
              ['fx.shadow', 255, 0, 0],
            ],
            131: [['gotoAndPlay', '跳招4']],
          },
        },
        {
          label: '跳招4',
          from: 132,
          frames: {
            132: [['damping', 0.3, 0]],
            137: [['endAct']],
            143: [['idle']],
          },
        },
        {
          label: '砍1',
          from: 145,
          parts: [box('k1atm', 147, 148)],
          frames: {
            146: [
              ['movePercent', 0.5, 0],
              ['dampingPercent', 0.05, 0],
            ],
            149: [['setAttack', '砍2'], ['setBisha'], ['setZhao1']],
            155: [['idle']],
          },
        },
        {
          label: '砍2',
          from: 160,
          parts: [box('k2atm', 162, 163)],
          frames: {
            160: [
              ['movePercent', 0.5, 0],
              ['dampingPercent', 0.05, 0],
            ],
            168: [['setAttack', '砍3'], ['setBisha'], ['setSkill1'], ['setZhao1']],
            173: [['endAct']],
            178: [['idle']],
          },
        },
        {
          label: '砍3',
          from: 180,
          parts: [box('k3atm', 182, 183, [5, -58, 60, 40])],
          frames: {
            182: [
              ['movePercent', 1, 0],
              ['dampingPercent', 0.1, 0],
            ],
            188: [
              ['movePercent', 0.7, 0],
              ['dampingPercent', 0.05, 0],
            ],
            197: [['setBishaSUPER'], ['setSkill2'], ['setBisha'], ['setAttack', '砍4']],
            202: [['endAct']],
            212: [['idle']],
          },
        },
        {
          label: '砍4',
          from: 214,
          parts: [box('k4atm', 219, 220, [-80, -62, 160, 62])],
          frames: {
            217: [
              ['fc.setCross', true],
              ['movePercent', 3, 0],
              ['dampingPercent', 0.2, 0],
            ],
            221: [['fc.setCross', false]],
            227: [['setBishaUP'], ['setZhao3'], ['setDash']],
            234: [['endAct']],
            238: [['idle']],
          },
        },
        {
          label: '砍技1',
          from: 242,
          parts: [box('kj1atm', 248, 249)],
          frames: {
            243: [['addQi', 10]],
            246: [
              ['move', 15, 0],
              ['damping', 0.5, 0],
            ],
            273: [['setBisha'], ['setSkill2'], ['setAttack', '砍4']],
            279: [['endAct']],
            285: [['idle']],
          },
        },
        {
          label: '砍技2',
          from: 296,
          parts: [box('kj22atm', 301, 302, [5, -70, 70, 60]), box('kj2atm', 308, 309, [5, -140, 125, 140])],
          frames: {
            297: [['addQi', 10]],
            299: [
              ['movePercent', 1, 0],
              ['dampingPercent', 0.1, 0],
              ['fx.shadow', 255, 0, 0],
            ],
            307: [
              ['movePercent', 1, 0],
              ['dampingPercent', 0.1, 0],
            ],
            310: [['fx.endShadow']],
            314: [
              ['setBishaUP'],
              ['setZhao3'],
              ['setSkill2', '砍技21'],
              ['setAttack', '砍技21'],
              ['setJump'],
            ],
            320: [['endAct']],
            328: [['idle']],
          },
        },
        {
          label: '砍技21',
          from: 329,
          parts: [box('kj21atm', 332, 333, [-40, -120, 190, 130])],
          frames: {
            330: [['endAct']],
            331: [
              ['move', 20, -15],
              ['damping', 1, 0.5],
            ],
            332: [['fx.shadow', 255, 0, 0]],
            337: [['endAct']],
            344: [['idle']],
          },
        },
        {
          label: '招1',
          from: 355,
          parts: [box('zh1atm', 359, 360)],
          frames: {
            356: [['addQi', 5]],
            358: [['fx.shine', 0]],
            373: [['setBishaSUPER'], ['setBisha'], ['setZhao2'], ['setDash']],
            380: [['endAct']],
            387: [['idle']],
          },
        },
        {
          label: '招2',
          from: 391,
          parts: [check('zh20atm', 402, 414, [-80, -62, 160, 62])],
          frames: {
            392: [['addQi', 10]],
            402: [
              ['setHitTarget', 'zh20atm', '招21'],
              ['movePercent', 2, 0],
              ['fx.dash'],
              ['fx.shadow', 255, 0, 0],
            ],
            415: [['gotoAndPlay', '招21']],
          },
        },
        {
          label: '招21',
          from: 416,
          parts: [box('zh2atm', 418, 419)],
          frames: {
            416: [
              ['movePercent', 1, 0],
              ['dampingPercent', 0.2, 0],
            ],
            417: [['fx.shine']],
            420: [['endAct']],
            433: [['idle']],
          },
        },
        {
          label: '招3',
          from: 447,
          parts: [shot('zh3atm', 450, 'zh3')],
          frames: {
            448: [['addQi', 5]],
            450: [
              ['fx.shine', 0x37bef7],
              ['fire', 'zh3atm', { x: 18, y: -13, hold: 2, hits: 1 }],
            ],
            465: [['endAct']],
            472: [['idle']],
          },
        },
        {
          label: '摔1',
          from: 477,
          parts: [box('sh1atm', 478, 479), box('sh12atm', 485, 486)],
          frames: {
            478: [['addQi', 10]],
            491: [['idle']],
          },
        },
        {
          label: '摔2',
          from: 500,
          parts: [box('sh2atm', 501, 502), box('sh22atm', 515, 516, [-80, -62, 160, 62])],
          frames: {
            501: [['addQi', 20]],
            508: [
              ['movePercent', 2, 0],
              ['dampingPercent', 0.2, 0],
            ],
            527: [['idle']],
          },
        },
        {
          label: '必杀',
          from: 536,
          parts: [
            box('bs1atm', 567, 568),
            box('bs2atm', 581, 592, [-20, -62, 145, 62]),
            box('bs3atm', 597, 598, [-20, -62, 145, 62]),
            box('bsatm', 612, 613, [-20, -62, 145, 62]),
          ],
          frames: {
            539: [['fx.bisha', false, 'face1']],
            564: [['movePercent', 1, 0]],
            565: [['fx.endBisha']],
            568: [['fc.moveToTarget', 80, 0, true], ['fx.shine']],
            571: [
              ['movePercent', 1.5, 0],
              ['dampingPercent', 0.05, 0],
              ['fx.slowDown', 0.5],
            ],
            585: [
              ['movePercent', 1, 0],
              ['dampingPercent', 0.05, 0],
            ],
            605: [
              ['movePercent', 0.5, 0],
              ['dampingPercent', 0.05, 0],
            ],
            616: [
              ['movePercent', 1, 0],
              ['dampingPercent', 0.1, 0],
            ],
            626: [['endAct']],
            643: [['idle']],
          },
        },
        {
          label: '上必杀',
          from: 655,
          parts: [box('sbsatm', 705, 709, [-20, -140, 215, 140])],
          frames: {
            657: [['fx.bisha', false, 'face1']],
            704: [['fx.endBisha']],
            715: [['fx.shine']],
            746: [['endAct']],
            758: [['idle']],
          },
        },
        {
          label: '超必杀',
          from: 766,
          parts: [
            box('cbs1atm', 901, 909, [-40, -140, 340, 140]),
            box('cbs1atm', 910, 918, [-40, -140, 390, 140]),
            box('cbs1atm', 919, 927, [-40, -140, 440, 140]),
            box('cbs1atm', 928, 936, [-40, -140, 490, 140]),
            box('cbsatm', 938, 942, [-60, -160, 540, 160]),
          ],
          frames: {
            768: [['fx.bisha', true, 'face2']],
            793: [['fx.shine']],
            819: [['fx.endBisha']],
            825: [['fx.bisha', false, 'face1']],
            900: [['fx.endBisha']],
            901: [['fx.shine'], ['fx.shine', 0xff9c00]],
            950: [['fx.shine']],
            975: [['endAct']],
            989: [['idle']],
          },
        },
        { label: '防御', from: 997 },
        { label: '防御恢复', from: 1003 },
        { label: '被打', from: 1017 },
        { label: '击飞', from: 1030 },
        { label: '击飞_落', from: 1035 },
        { label: '击飞_弹', from: 1045 },
        { label: '击飞_倒', from: 1054 },
        {
          label: '击飞_起',
          from: 1063,
          frames: {
            1067: [['idle']],
          },
        },
        {
          label: '起身',
          from: 1085,
          frames: {
            1096: [['idle']],
          },
        },
        {
          label: '开场',
          from: 1108,
          frames: {
            1162: [['idle']],
          },
        },
        {
          label: '胜利',
          from: 1181,
          frames: {
            1203: [['stop']],
          },
        },
        {
          label: '失败',
          from: 1211,
          frames: {
            1231: [['stop']],
          },
        },
      ],
      clips: {
        zh3: {
          length: 21,
          moves: [
            { label: 'loop', from: 8 },
            { label: 'hit', from: 9 },
          ],
        },
      },
    },
  ],
};
