import { attack, box, check, type FighterTable, flight, hit, shot } from '../fighter/script/FighterTable';

export const didos: FighterTable = {
  id: 'didos',
  faces: { face1: 'bsface1', face2: 'bsface2' },
  forms: [
    {
      tuning: { speed: 10, jumpPower: 15, heavy: 3, defenseType: 1 },
      hits: [
        hit('tk', 20, 2, 1, 0, 400),
        hit('tz', 120, 6, 5, 5, 0, 1),
        hit('tz2', 80, 6, 10, -5, 0, 1),
        hit('tz3', 80, 6, -10, 5, 0, 1),
        hit('tz4', 80, 6, 10, 5, 0, 1),
        hit('k1', 20, 2, 4, 0, 300),
        hit('k2', 30, 2, 4, 0, 400),
        hit('k3', 70, 3, 5, 0, 600),
        hit('k4', 90, 3, 10, 0, 600, 1),
        hit('kj1', 20, 4, 3, 0, 500),
        hit('kj21', 30, 1, 4, 0, 600),
        hit('kj22', 30, 2, 4, 0, 600),
        hit('kj2', 100, 6, 6, -8, 600),
        hit('zh1', 50, 4, 8, 0, 500),
        hit('zh11', 50, 7, 8, 0, 500, 1),
        hit('zh2', 80, 5, 6, -10, 800, 0, true),
        hit('zh3', 160, 6, 5, -5, 0, 1),
        hit('bs', 230, 5, 5, -3, 0, 1),
        hit('sbs', 100, 5, 15, -5, 0, 1),
        hit('cbs1', 50, 5, 0, 0, 2000),
        hit('cbs2', 50, 6, 0, 0, 2000),
        hit('cbs', 350, 7, 20, -10, 0, 1, true),
        hit('sh1', 0, 11, 0, 0, 1000, 0, true),
        hit('sh12', 50, 3, 5, 0, 1000),
        hit('sh2', 0, 11, 0, 0, 1000, 0, true),
        hit('sh22', 150, 6, 10, -10, 0, 1),
      ],
      length: 1283,
      moves: [
        { label: '站立', from: 0, repeat: true },
        { label: 'hit', from: 4 },
        {
          label: '走',
          from: 9,
          frames: {
            11: [['fx.walk']],
            18: [['loop', '走']],
          },
        },
        {
          label: '瞬步',
          from: 21,
          frames: {
            24: [['dash', 3], ['setBisha'], ['setBishaUP'], ['setBishaSUPER'], ['fx.dash']],
            31: [['dashStop'], ['move', 0, 0]],
            35: [['idle']],
          },
        },
        { label: '起跳', from: 48 },
        { label: '跳', from: 53 },
        { label: '跳中', from: 58 },
        { label: '落', from: 63 },
        {
          label: '落地',
          from: 68,
          frames: {
            73: [['idle']],
          },
        },
        {
          label: '跳砍',
          from: 89,
          parts: [box('tkatm', 92, 93, [-5, -50, 85, 140])],
          frames: {
            89: [
              ['move', 7, -1],
              ['damping', 0.3, 0.05],
            ],
            107: [['setBishaAIR'], ['setSkillAIR']],
            113: [['idle']],
          },
        },
        {
          label: '跳招',
          from: 123,
          parts: [
            box('tz2atm', 125, 126),
            box('tz3atm', 133, 134),
            box('tz4atm', 141, 142),
            shot('tzatm', 131, 'tz'),
          ],
          frames: {
            123: [['move', 0, -4]],
            129: [
              ['move', -10, -10],
              ['damping', 1, 1],
            ],
            131: [['fire', 'tzatm', { x: 12, y: 12, hold: 3, hits: 3 }]],
            150: [['idle']],
          },
        },
        {
          label: '砍1',
          from: 164,
          parts: [box('k1atm', 167, 168)],
          frames: {
            164: [
              ['movePercent', 1, 0],
              ['dampingPercent', 0.1, 0],
            ],
            170: [['setAttack', '砍2'], ['setDash']],
            175: [['endAct']],
            178: [['idle']],
          },
        },
        {
          label: '砍2',
          from: 187,
          parts: [box('k2atm', 188, 189)],
          frames: {
            187: [
              ['movePercent', 1, 0],
              ['dampingPercent', 0.1, 0],
            ],
            195: [['setBishaSUPER'], ['setSkill2'], ['setAttack', '砍3']],
            200: [['endAct']],
            206: [['idle']],
          },
        },
        {
          label: '砍3',
          from: 214,
          parts: [box('k3atm', 215, 216)],
          frames: {
            214: [
              ['movePercent', 1, 0],
              ['dampingPercent', 0.05, 0],
            ],
            225: [
              ['setBishaSUPER'],
              ['setBishaUP'],
              ['setBisha'],
              ['setZhao2'],
              ['setSkill2', '砍技21'],
              ['setAttack', '砍4'],
              ['setZhao1'],
              ['setDash'],
            ],
            233: [['endAct']],
            242: [['idle']],
          },
        },
        {
          label: '砍4',
          from: 245,
          parts: [box('k4atm', 246, 247)],
          frames: {
            245: [
              ['movePercent', 1, 0],
              ['dampingPercent', 0.1, 0],
            ],
            256: [['setBishaSUPER'], ['setBisha'], ['setZhao1']],
            262: [['endAct']],
            270: [['idle']],
          },
        },
        {
          label: '砍技1',
          from: 286,
          parts: [box('kj1atm', 302, 303)],
          frames: {
            287: [['addQi', 10]],
            297: [['fx.dash']],
            301: [
              ['fc.moveToTarget', 30, 0, true],
              ['fx.slowDown', 0.5],
            ],
            317: [['gotoAndPlay', '砍2']],
          },
        },
        {
          label: '砍技2',
          from: 341,
          parts: [box('kj21atm', 343, 344), box('kj22atm', 350, 351)],
          frames: {
            342: [
              ['addQi', 5],
              ['movePercent', 1, 0],
              ['dampingPercent', 0.1, 0],
            ],
            349: [
              ['movePercent', 1, 0],
              ['dampingPercent', 0.1, 0],
            ],
            356: [['gotoAndPlay', '砍技21']],
          },
        },
        {
          label: '砍技21',
          from: 357,
          parts: [box('kj2atm', 358, 359)],
          frames: {
            357: [
              ['movePercent', 1, 0],
              ['dampingPercent', 0.1, 0],
            ],
            358: [['addQi', 5]],
            367: [['setBisha'], ['setZhao3'], ['setJump']],
            374: [['endAct']],
            382: [['idle']],
          },
        },
        {
          label: '招1',
          from: 399,
          parts: [shot('zh1atm', 403, 'zh1'), shot('zh1atm', 406, 'zh1'), shot('zh11atm', 409, 'zh11')],
          frames: {
            400: [['addQi', 5]],
            403: [['fire', 'zh1atm', { x: { start: 20 }, y: 0, hold: 2, hits: 1 }]],
            406: [['fire', 'zh1atm', { x: { start: 20 }, y: 0, hold: 2, hits: 1 }]],
            409: [['fire', 'zh11atm', { x: { start: 20 }, y: 0, hold: 2, hits: 1 }]],
            429: [['idle']],
          },
        },
        {
          label: '招2',
          from: 443,
          parts: [box('zh2atm', 446, 447)],
          frames: {
            444: [['addQi', 10]],
            453: [['fx.shine']],
            464: [['setBisha'], ['setZhao3']],
            470: [['endAct']],
            477: [['idle']],
          },
        },
        {
          label: '招3',
          from: 493,
          parts: [shot('zh3atm', 498, 'zh3')],
          frames: {
            494: [['addQi', 10]],
            498: [['fire', 'zh3atm', { x: 10, y: { start: 0, min: -12, add: -0.5 }, hold: 2, hits: 3 }]],
            521: [['idle']],
          },
        },
        {
          label: '摔1',
          from: 529,
          parts: [box('sh1atm', 530, 531), box('sh12atm', 537, 538)],
          frames: {
            530: [['addQi', 10]],
            543: [['idle']],
          },
        },
        {
          label: '摔2',
          from: 549,
          parts: [box('sh2atm', 550, 551), box('sh22atm', 560, 561)],
          frames: {
            550: [['addQi', 20]],
            568: [['idle']],
          },
        },
        {
          label: '必杀',
          from: 577,
          parts: [attack('zzz', 626, 'zzz')],
          frames: {
            579: [['fx.bisha', false, 'face1']],
            622: [['fx.endBisha']],
            626: [
              ['fx.shine'],
              [
                'addAttacker',
                'zzz',
                { x: { moveToTarget: true, offset: 0 }, y: { moveToTarget: false }, applyG: false },
              ],
            ],
            634: [['endAct']],
            652: [['idle']],
          },
        },
        {
          label: '上必杀',
          from: 667,
          parts: [box('sbsatm', 719, 720)],
          frames: {
            669: [['fx.bisha', false, 'face1']],
            717: [['fx.endBisha']],
            727: [['gotoAndPlay', '上必杀2']],
          },
        },
        {
          label: '上必杀2',
          from: 728,
          frames: {
            734: [['fx.shine', 0xadfafd]],
            735: [['fc.addHpPercent', 0.03]],
            743: [['setAllAct']],
            752: [['loop', '上必杀2']],
          },
        },
        {
          label: '超必杀',
          from: 818,
          parts: [attack('zzz', 880, 'zzz_2')],
          frames: {
            820: [['fx.bisha', true, 'face2']],
            878: [['fx.endBisha']],
            880: [
              ['fx.shine'],
              [
                'addAttacker',
                'zzz',
                { x: { moveToTarget: true, offset: 0 }, y: { moveToTarget: false }, applyG: false },
              ],
            ],
            887: [['justHitToPlay', 'cbs1', '超必杀2', false]],
            896: [['idle']],
          },
        },
        {
          label: '超必杀2',
          from: 898,
          parts: [attack('zzz2', 911, 'zzz2')],
          frames: {
            911: [['spawn', 'zzz2', { applyG: false }]],
            963: [['idle']],
          },
        },
        { label: '防御', from: 981 },
        { label: '防御恢复', from: 987 },
        { label: '被打', from: 1001 },
        { label: '击飞', from: 1014 },
        { label: '击飞_落', from: 1019 },
        { label: '击飞_弹', from: 1029 },
        { label: '击飞_倒', from: 1038 },
        {
          label: '击飞_起',
          from: 1047,
          frames: {
            1053: [['idle']],
          },
        },
        {
          label: '起身',
          from: 1065,
          frames: {
            1072: [['idle']],
          },
        },
        {
          label: '开场',
          from: 1090,
          frames: {
            1099: [['fx.shine', 0xadfafd]],
            1149: [['idle']],
          },
        },
        {
          label: '胜利',
          from: 1164,
          frames: {
            1233: [['stop']],
          },
        },
        {
          label: '失败',
          from: 1241,
          frames: {
            1265: [['stop']],
          },
        },
      ],
      clips: {
        tz: flight(),
        zh1: flight(),
        zh11: flight(),
        zh3: flight(),
        zzz: { length: 24, parts: [box('bsatm', 5, 6)] },
        zzz_2: { length: 24, parts: [box('cbs1atm', 5, 6)] },
        zzz2: {
          length: 51,
          moves: [{ label: 'hit', from: 4 }],
          frames: {
            1: [
              ['move', 25, 0],
              ['setHitTarget', 'hitmc', 'hit'],
              ['setCrossMap', true],
            ],
            3: [['stop']],
            4: [
              ['move', 0, 0],
              ['moveToTarget', 0],
            ],
            5: [
              ['move', 0, 0],
              ['moveToTarget', 0],
            ],
            23: [['sound', 'snd_cast']],
          },
          parts: [
            check('hitmc', 1, 3),
            box('cbs2atm', 7, 8, [-60, -120, 180, 120]),
            box('cbsatm', 23, 26, [-80, -140, 220, 140]),
          ],
        },
      },
    },
  ],
};
