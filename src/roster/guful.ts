import {
  attack,
  box,
  check,
  type FighterTable,
  flight,
  hit,
  point,
  shot,
} from '../fighter/script/FighterTable';

export const guful: FighterTable = {
  id: 'guful',
  faces: { face1: 'bsface1', face2: 'bsface2', face3: 'bsface3' },
  forms: [
    {
      tuning: { speed: 10, jumpPower: 15, heavy: 3, defenseType: 1 },
      hits: [
        hit('tz', 90, 5, 7, 7, 0, 1),
        hit('tk', 30, 2, 3, -2, 400),
        hit('tk2', 30, 6, 3, 0, 500),
        hit('k1', 30, 1, 4, 0, 300),
        hit('k2', 30, 2, 4, 0, 400),
        hit('k3', 40, 2, 4, -4, 500),
        hit('k4', 60, 5, 6, 0, 700),
        hit('kj1', 90, 6, 6, 0, 600),
        hit('kj2', 70, 5, 0, 0, 600, 0, true),
        hit('zh1', 30, 2, 3, 0, 500),
        hit('zh12', 30, 2, 3, 0, 500),
        hit('zh13', 40, 7, 5, 0, 0, 1),
        hit('zh2', 100, 3, 5, 0, 600),
        hit('zh3', 90, 3, 10, -10, 0, 1),
        hit('bs', 260, 5, 18, 0, 0, 1),
        hit('sbs', 50, 5, 20, 0, 0, 1),
        hit('sbs1', 30, 3, 0, 0, 1000),
        hit('sbs2', 30, 6, 5, 0, 1000),
        hit('sbs3', 50, 5, 4, 0, 1000),
        hit('sbs4', 40, 7, 5, 0, 1000),
        hit('sbs5', 30, 4, 0, 0, 1000),
        hit('cbs1', 20, 2, 0, 0, 1000, 0, true),
        hit('cbs', 250, 7, 20, 10, 0, 1),
        hit('sh1', 0, 11, 0, 0, 1000, 0, true),
        hit('sh12', 50, 6, 5, 0, 1000),
        hit('sh2', 0, 11, 0, 0, 1000, 0, true),
        hit('sh22', 100, 5, 10, 0, 0, 1),
      ],
      length: 1384,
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
            25: [['dash', 0]],
            26: [
              ['dash', 3.5],
              ['setBisha'],
              ['setBishaUP'],
              ['setBishaSUPER'],
              ['fx.dash'],
              ['fx.shadow', -50, -50, -50],
            ],
            33: [['dashStop'], ['stopMove']],
            35: [['idle']],
          },
        },
        { label: '起跳', from: 40 },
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
          from: 78,
          parts: [box('tkatm', 83, 84, [-5, -50, 85, 130])],
          frames: {
            79: [['isApplyG', false]],
            82: [
              ['movePercent', 1, -1],
              ['dampingPercent', 0.1, 0.2],
            ],
            85: [['setAttackAIR', '跳砍2'], ['setSkillAIR'], ['setBishaAIR']],
            89: [['idle']],
          },
        },
        {
          label: '跳砍2',
          from: 97,
          parts: [attack('tk2', 99, 'tk2')],
          frames: {
            98: [
              ['isApplyG', false],
              ['setAirMove', true],
            ],
            99: [['spawn', 'tk2']],
            102: [['setSkillAIR'], ['setBishaAIR']],
            110: [['idle']],
          },
        },
        {
          label: '跳招',
          from: 135,
          parts: [box('tzatm', 140, 141, [-80, -62, 160, 125])],
          frames: {
            136: [['isApplyG', false]],
            138: [
              ['movePercent', 2, 0],
              ['dampingPercent', 0.3, 0],
            ],
            140: [['fx.shine', 0xfa6503]],
            159: [['idle']],
          },
        },
        {
          label: '砍1',
          from: 169,
          parts: [box('k1atm', 173, 174)],
          frames: {
            171: [
              ['movePercent', 1.2, 0],
              ['dampingPercent', 0.4, 0],
            ],
            176: [['setAttack', '砍2'], ['setZhao1'], ['setBisha']],
            180: [['endAct']],
            184: [['idle']],
          },
        },
        {
          label: '砍2',
          from: 187,
          parts: [box('k2atm', 191, 192)],
          frames: {
            189: [
              ['movePercent', 1.3, 0],
              ['dampingPercent', 0.1, 0],
            ],
            196: [['setAttack', '砍3'], ['setSkill1']],
            200: [['endAct']],
            203: [['idle']],
          },
        },
        {
          label: '砍3',
          from: 209,
          parts: [box('k3atm', 213, 214)],
          frames: {
            211: [
              ['movePercent', 1, 0],
              ['dampingPercent', 0.1, 0],
            ],
            216: [['setAttack', '砍4'], ['setZhao3'], ['setBishaSUPER']],
            221: [['endAct']],
            226: [['idle']],
          },
        },
        {
          label: '砍4',
          from: 232,
          parts: [box('k4atm', 236, 237, [5, -62, 85, 52])],
          frames: {
            234: [
              ['movePercent', 1, 0],
              ['dampingPercent', 0.4, 0],
            ],
            237: [['fx.shine', 0xfa6503]],
            247: [['setZhao2'], ['setBishaUP']],
            254: [['endAct']],
            260: [['idle']],
          },
        },
        {
          label: '砍技1',
          from: 262,
          parts: [box('kj1atm', 269, 270, [-80, -62, 160, 62])],
          frames: {
            263: [['addQi', 10]],
            267: [['movePercent', 3.5, 0], ['fx.shadow', -50, -50, -50], ['fx.dash']],
            270: [
              ['movePercent', 0.8, 0],
              ['dampingPercent', 0.03, 0],
            ],
            272: [['setBishaUP'], ['setZhao3'], ['setJump']],
            276: [['endAct'], ['fx.endShadow']],
            289: [['idle']],
          },
        },
        {
          label: '砍技2',
          from: 314,
          parts: [check('kj20atm', 315, 321)],
          frames: {
            315: [['setHitTarget', 'kj20atm', '砍技21']],
            322: [['idle']],
          },
        },
        {
          label: '砍技21',
          from: 342,
          parts: [point('move_mc', 343, 348), attack('kj2', 344, 'kj2')],
          frames: {
            343: [
              ['addQi', 10],
              ['moveTarget', { followmc: 'move_mc', speed: 35 }],
            ],
            344: [['spawn', 'kj2', { applyG: false }]],
            349: [['moveTarget']],
            353: [['setZhao2'], ['setBishaUP']],
            358: [['endAct']],
            368: [['idle']],
          },
        },
        {
          label: '招1',
          from: 404,
          parts: [attack('zh1', 406, 'zh1')],
          frames: {
            405: [['addQi', 10]],
            406: [['spawn', 'zh1', { applyG: false }]],
            438: [['idle']],
          },
        },
        {
          label: '招12',
          from: 439,
          parts: [attack('zh1', 441, 'zh1_3')],
          frames: {
            440: [['addQi', 10]],
            441: [['spawn', 'zh1', { applyG: false }]],
            452: [['endAct']],
            462: [['idle']],
          },
        },
        {
          label: '招2',
          from: 476,
          parts: [attack('zh20', 478, 'zh20'), attack('zh2', 478, 'zh2')],
          frames: {
            477: [['addQi', 5]],
            478: [
              ['addAttacker', 'zh20', { applyG: false }],
              ['spawn', 'zh2'],
            ],
            492: [['setBishaSUPER'], ['setBishaUP'], ['setZhao1', '招12'], ['setSkill1']],
            503: [['endAct']],
            514: [['idle']],
          },
        },
        {
          label: '招3',
          from: 543,
          parts: [attack('zh3', 544, 'zh3'), attack('zh20', 544, 'zh20')],
          frames: {
            544: [
              ['addQi', 5],
              ['spawn', 'zh3'],
              ['addAttacker', 'zh20', { applyG: false }],
            ],
            570: [['endAct']],
            577: [['idle']],
          },
        },
        {
          label: '摔1',
          from: 621,
          parts: [box('sh1atm', 622, 623), box('sh12atm', 630, 631)],
          frames: {
            622: [['addQi', 10]],
            637: [['idle']],
          },
        },
        {
          label: '摔2',
          from: 640,
          parts: [box('sh2atm', 641, 642), box('sh22atm', 658, 659)],
          frames: {
            641: [['addQi', 20]],
            649: [['fx.shine', 0xfa6503]],
            673: [['idle']],
          },
        },
        {
          label: '上必杀',
          from: 692,
          parts: [attack('zh20', 721, 'zh20'), attack('sbs1', 722, 'sbs1')],
          frames: {
            694: [['fx.bisha', false, 'face3']],
            721: [['fx.endBisha'], ['addAttacker', 'zh20', { applyG: false }]],
            722: [['addAttacker', 'sbs1', { x: { moveToTarget: true, offset: -5 }, applyG: false }]],
            733: [['justHitToPlay', 'sbs1', '上必杀1', false, false]],
            741: [['idle']],
          },
        },
        {
          label: '上必杀1',
          from: 742,
          parts: [
            point('move_mc', 833, 843),
            box('sbs5atm', 844, 845),
            attack('qev', 746, 'qev'),
            attack('wup', 774, 'wup'),
            attack('wup', 792, 'wup_2'),
            attack('kj2', 866, 'kj2_2'),
          ],
          frames: {
            746: [['spawn', 'qev', { x: { moveToTarget: true }, applyG: false }]],
            756: [['fc.moveToTarget', -20, null, true]],
            774: [['spawn', 'wup', { x: { moveToTarget: true, offset: -10 }, applyG: false }]],
            792: [['spawn', 'wup', { x: { moveToTarget: true, offset: -10 }, applyG: false }]],
            815: [['fc.moveToTarget', -180, null, true]],
            833: [['moveTarget', { followmc: 'move_mc', speed: 50 }]],
            844: [['moveTarget']],
            866: [['addAttacker', 'kj2', { applyG: false }]],
            875: [['idle']],
          },
        },
        {
          label: '必杀',
          from: 880,
          frames: {
            893: [['gotoAndPlay', '空中必杀']],
          },
        },
        {
          label: '空中必杀',
          from: 894,
          parts: [box('bsatm', 918, 919)],
          frames: {
            895: [
              ['fx.bisha', false, 'face1'],
              ['isApplyG', false],
            ],
            915: [['fx.endBisha']],
            917: [['fx.shine', 0xfa6503]],
            942: [['endAct']],
            947: [['idle']],
          },
        },
        {
          label: '超必杀',
          from: 983,
          parts: [point('move_mc', 1027, 1083), box('cbs1atm', 1029, 1030), box('cbsatm', 1059, 1060)],
          frames: {
            985: [['fx.bisha', true, 'face2']],
            1027: [['fx.endBisha'], ['moveTarget', { followmc: 'move_mc', speed: 10 }]],
            1084: [['moveTarget']],
            1088: [['endAct']],
            1105: [['idle']],
          },
        },
        { label: '防御', from: 1130 },
        { label: '防御恢复', from: 1136 },
        { label: '被打', from: 1150 },
        { label: '击飞', from: 1163 },
        { label: '击飞_落', from: 1168 },
        { label: '击飞_弹', from: 1178 },
        { label: '击飞_倒', from: 1187 },
        {
          label: '击飞_起',
          from: 1196,
          frames: {
            1204: [['idle']],
          },
        },
        {
          label: '起身',
          from: 1220,
          frames: {
            1231: [['idle']],
          },
        },
        {
          label: '开场',
          from: 1238,
          frames: {
            1298: [['idle']],
          },
        },
        {
          label: '胜利',
          from: 1326,
          frames: {
            1347: [['stop']],
          },
        },
        {
          label: '失败',
          from: 1355,
          frames: {
            1375: [['stop']],
          },
        },
      ],
      clips: {
        tk2: {
          length: 24,
          frames: {
            0: [
              ['move', 2, 0],
              ['damping', 0.3, 0],
            ],
            4: [['move', 20, 0]],
            7: [
              ['move', 6, 0],
              ['damping', 0.5, 0],
            ],
          },
          parts: [box('tk2atm', 5, 6, [0, -70, 100, 70])],
        },
        kj2: { length: 24, parts: [box('kj2atm', 5, 6, [0, -70, 100, 70])] },
        zh1: {
          length: 41,
          frames: {
            1: [
              ['move', -10, 0],
              ['damping', 1, 0],
            ],
            12: [['fire', 'zh1atm', { x: 18, y: 0, hold: 1, hits: 1 }]],
            16: [['fire', 'zh1atm', { x: 18, y: 0, hold: 1, hits: 1 }]],
            20: [['fire', 'zh13atm', { x: 18, y: 0, hold: 1, hits: 1 }]],
            33: [['move', 10, 0]],
            35: [['endAct']],
          },
          parts: [
            shot('zh1atm', 12, 'zh1_2', 32),
            shot('zh1atm', 16, 'zh1_2', 32),
            shot('zh13atm', 20, 'zh13', 32),
          ],
        },
        zh1_2: flight(),
        zh13: flight(),
        zh1_3: {
          length: 48,
          frames: {
            42: [['endAct']],
          },
          parts: [box('zh12atm', 5, 6, [0, -70, 130, 70])],
        },
        zh20: { length: 24 },
        zh2: {
          length: 47,
          look: 'thing',
          moves: [{ label: 'hit', from: 38 }],
          frames: {
            11: [
              ['move', 15, 0],
              ['setHitTarget', 'zh20atm', 'hit'],
            ],
            24: [['damping', 15]],
            37: [['removeSelf']],
            38: [
              ['move', 20, 0],
              ['damping', 5, 0],
            ],
            41: [['damping', 20], ['endAct']],
          },
          parts: [box('zh2atm', 40, 41, [0, -70, 100, 70]), check('zh20atm', 11, 37)],
        },
        zh3: {
          length: 51,
          look: 'thing',
          moves: [{ label: 'hit', from: 42 }],
          frames: {
            10: [
              ['move', 15, -10],
              ['setHitTarget', 'zh30atm', 'hit'],
            ],
            26: [['damping', 15, 15]],
            41: [['removeSelf']],
            42: [
              ['move', 20, -20],
              ['damping', 5, 5],
            ],
            45: [['damping', 20], ['endAct']],
          },
          parts: [box('zh3atm', 44, 45, [-30, -70, 130, 70]), check('zh30atm', 10, 41)],
        },
        sbs1: { length: 24, parts: [box('sbs1atm', 5, 6)] },
        qev: {
          length: 24,
          frames: {
            0: [
              ['move', 2, 0],
              ['damping', 0.3, 0],
            ],
            4: [['move', 20, 0]],
            7: [
              ['move', 6, 0],
              ['damping', 0.5, 0],
            ],
          },
          parts: [box('sbs2atm', 4, 5, [-60, -70, 160, 70])],
        },
        wup: {
          length: 44,
          frames: {
            38: [['endAct']],
          },
          parts: [box('sbs3atm', 5, 6)],
        },
        wup_2: { length: 44, parts: [box('sbs4atm', 5, 6), box('sbs4atm', 25, 26, [-45, -100, 220, 100])] },
        kj2_2: { length: 24, parts: [box('sbsatm', 3, 6, [-80, -100, 240, 100])] },
      },
    },
  ],
};
