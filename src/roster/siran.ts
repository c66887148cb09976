import { attack, type Box, box, type FighterTable, hit, point, shot } from '../fighter/script/FighterTable';

/** Longer than the wand: the magic reaches farther. */
const WAND: Box = [5, -60, 75, 45];
const FLOURISH: Box = [0, -80, 110, 80];

export const siran: FighterTable = {
  id: 'siran',
  faces: { face1: 'bsface1', face2: 'bsface2' },
  forms: [
    {
      tuning: { speed: 8, jumpPower: 15, heavy: 4, defenseType: 1 },
      hits: [
        hit('tk', 40, 2, 3, 3, 400),
        hit('tz', 100, 5, 2, 6, 0, 1),
        hit('k1', 30, 2, 1, 0, 300),
        hit('k2', 40, 2, 1, -2, 400),
        hit('k3', 80, 3, 10, 0, 600),
        hit('kj1', 150, 5, 15, 0, 500, 1),
        hit('kj2', 150, 5, 8, -7, 500, 1, true),
        hit('zh1', 100, 6, 10, 0, 0, 1),
        hit('zh2', 20, 2, 5, 0, 500),
        hit('zh3', 80, 3, 0, -6, 700),
        hit('bs1', 10, 2, 0, 0, 800),
        hit('bs', 330, 5, 10, -5, 0, 1),
        hit('sbs1', 10, 2, 0, 0, 800),
        hit('sbs2', 50, 3, 0, 3, 800),
        hit('sbs3', 10, 2, 0, 0, 800),
        hit('sbs', 250, 5, 0, 10, 0, 1),
        hit('cbs', 200, 5, 5, -5, 0, 1),
        hit('cbs3', 150, 5, 10, 0, 0, 1, true),
        hit('cbs2', 30, 2, 0, -1, 1000),
        hit('cbs1', 50, 3, 0, 0, 1000, 0, true),
        hit('sh1', 0, 11, 0, 0, 1000, 0, true),
        hit('sh12', 50, 3, 5, 0, 1000),
        hit('sh2', 0, 11, 0, 0, 1000, 0, true),
        hit('sh22', 150, 3, 15, -6, 0, 1),
      ],
      length: 1251,
      moves: [
        { label: '站立', from: 0, repeat: true },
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
          from: 24,
          frames: {
            25: [['fx.dash']],
            27: [['dash', 3], ['setBisha'], ['setBishaUP'], ['setBishaSUPER']],
            34: [['dashStop']],
            39: [['idle']],
          },
        },
        { label: '起跳', from: 44 },
        { label: '跳', from: 49 },
        { label: '跳中', from: 54 },
        { label: '落', from: 59 },
        {
          label: '落地',
          from: 64,
          frames: {
            69: [['idle']],
          },
        },
        {
          label: '跳砍',
          from: 79,
          parts: [box('tkatm', 83, 84)],
          frames: {
            81: [
              ['move', 0, -2],
              ['damping', 0, 0.2],
            ],
            86: [['setSkillAIR']],
            90: [['idle']],
          },
        },
        {
          label: '跳招',
          from: 95,
          parts: [box('tzatm', 100, 101)],
          frames: {
            95: [
              ['move', 0, -2],
              ['damping', 0, 0.05],
            ],
            96: [['addQi', 5]],
            104: [['endAct']],
            112: [['idle']],
          },
        },
        {
          label: '砍1',
          from: 125,
          parts: [box('k1atm', 127, 128, WAND)],
          frames: {
            131: [['setAttack', '砍2']],
            136: [['endAct']],
            140: [['idle']],
          },
        },
        {
          label: '砍2',
          from: 143,
          parts: [box('k2atm', 147, 148, WAND)],
          frames: {
            152: [['setBishaSUPER'], ['setAttack', '砍3'], ['setSkill1'], ['setSkill2']],
            159: [['endAct']],
            169: [['idle']],
          },
        },
        {
          label: '砍3',
          from: 173,
          parts: [box('k3atm', 181, 182, WAND)],
          frames: {
            173: [
              ['movePercent', 1, 0],
              ['dampingPercent', 0.1, 0],
            ],
            187: [
              ['setBishaUP'],
              ['setBisha'],
              ['setZhao2'],
              ['setZhao3'],
              ['setZhao1', '招11'],
              ['setDash'],
            ],
            193: [['endAct']],
            209: [['idle']],
          },
        },
        {
          label: '砍技1',
          from: 224,
          parts: [box('kj1atm', 228, 229, WAND), box('kj1atm', 232, 233, WAND)],
          frames: {
            224: [
              ['movePercent', 1.5, 0],
              ['dampingPercent', 0.15, 0],
            ],
            225: [['addQi', 10]],
            245: [['endAct']],
            260: [['idle']],
          },
        },
        {
          label: '招3',
          from: 267,
          parts: [attack('zzz1', 269, 'snare', 0, 0, 271)],
          frames: {
            268: [['addQi', 10]],
            269: [
              ['fx.slowDown', 0.5],
              ['spawn', 'zzz1', { x: { followTarget: true, offset: 0, range: [0, 250] } }],
            ],
            274: [['setJump']],
            280: [['setSkill1'], ['setSkill2'], ['setBishaUP'], ['setBishaSUPER']],
            286: [['endAct']],
            299: [['idle']],
          },
        },
        {
          label: '招1',
          from: 320,
          frames: {
            321: [['addQi', 5]],
            323: [['gotoAndPlay', '招11']],
          },
        },
        {
          label: '招11',
          from: 324,
          parts: [shot('zh1atm', 328, 'orb', 26, -36, 331)],
          frames: {
            328: [['fire', 'zh1atm', { x: { start: 5, max: 30, add: 0.5 }, y: 0, hold: 3, hits: -1 }]],
            338: [['setBisha']],
            345: [['endAct']],
            357: [['idle']],
          },
        },
        {
          label: '招2',
          from: 364,
          parts: [
            box('zh2atm', 373, 377, [0, -80, 110, 80]),
            box('zh2atm', 378, 382, [0, -80, 140, 80]),
            box('zh2atm', 383, 387, [0, -80, 170, 80]),
            box('zh2atm', 388, 392, [0, -80, 200, 80]),
          ],
          frames: {
            365: [['addQi', 10]],
            393: [['setBishaUP'], ['setBisha']],
            401: [['endAct']],
            405: [['idle']],
          },
        },
        {
          label: '砍技2',
          from: 420,
          parts: [box('kj2atm', 432, 433, FLOURISH)],
          frames: {
            421: [['addQi', 5]],
            431: [['fx.shine', 0x8a7556]],
            436: [['endAct']],
            451: [['idle']],
          },
        },
        {
          label: '摔1',
          from: 458,
          parts: [box('sh1atm', 459, 460), box('sh12atm', 465, 466)],
          frames: {
            459: [['addQi', 10]],
            470: [['idle']],
          },
        },
        {
          label: '摔2',
          from: 476,
          parts: [box('sh2atm', 477, 478), box('sh22atm', 486, 487)],
          frames: {
            477: [['addQi', 20]],
            504: [['idle']],
          },
        },
        {
          label: '必杀',
          from: 515,
          noBody: [[518, 532]],
          parts: [attack('zzzz', 534, 'vanish', 0, 0, 536)],
          frames: {
            519: [['fx.bisha', false, 'face1']],
            531: [['fx.endBisha']],
            532: [['fx.slowDown', 0.5]],
            534: [['spawn', 'zzzz', { x: { followTarget: true, offset: 0, range: [0, 400] } }]],
            552: [['if', ['justHit', 'bs1'], [], [['gotoAndPlay', '必杀1']]]],
            553: [
              ['showTarget', false],
              ['steer', 'zzzz', 'fly'],
            ],
            572: [['steer', 'zzzz', 'boom'], ['fx.shine']],
            597: [['idle']],
          },
        },
        {
          label: '必杀1',
          from: 602,
          frames: {
            603: [['endAct'], ['steer', 'zzzz', 'miss']],
            623: [['idle']],
          },
        },
        {
          label: '上必杀',
          from: 642,
          noBody: [[642, 659]],
          parts: [
            box('sbs1atm', 666, 677),
            box('sbs3atm', 678, 684),
            box('sbs2atm', 693, 694),
            point('move_mc', 692, 708, 34, -30),
            box('sbsatm', 710, 711),
          ],
          frames: {
            644: [['fx.bisha', false, 'face1']],
            659: [['fx.endBisha']],
            679: [['fx.shine', 0x8a7556]],
            692: [
              ['remember', 'caught', 0],
              [
                'if',
                ['justHit', 'sbs3'],
                [
                  ['remember', 'caught', 1],
                  ['moveTarget', { followmc: 'move_mc' }],
                  ['showTarget', false],
                ],
              ],
            ],
            708: [['if', ['recall', 'caught', 0], [['gotoAndPlay', '上必杀2']]]],
            711: [['fx.shine']],
            712: [['showTarget', true]],
            721: [['endAct']],
            741: [['idle']],
          },
        },
        {
          label: '上必杀2',
          from: 745,
          frames: {
            746: [['endAct']],
            767: [['idle']],
          },
        },
        {
          label: '超必杀',
          from: 783,
          noBody: [[783, 833]],
          parts: [attack('bsmc', 826, 'uproar', 0, 0, 828)],
          frames: {
            786: [['fx.bisha', true, 'face2']],
            824: [['fx.endBisha'], ['fx.slowDown', 1]],
            826: [
              [
                'spawn',
                'bsmc',
                {
                  x: { followTarget: true, offset: 10, range: [0, 500] },
                  y: { followTarget: true, offset: -15, range: [-250, 250] },
                  applyG: false,
                },
              ],
            ],
            833: [['justHitToPlay', 'cbs1', '超必杀HIT', false, false]],
          },
        },
        {
          label: '超必杀MISS',
          from: 835,
          frames: {
            836: [['steer', 'bsmc', 'miss']],
            865: [['idle']],
          },
        },
        {
          label: '超必杀HIT',
          from: 867,
          frames: {
            867: [['fc.setTargetVelocity', 0, -3]],
            886: [['steer', 'bsmc', 'start']],
            936: [
              ['steer', 'bsmc', 'big'],
              ['fx.slowDown', 0.5],
            ],
            966: [['idle']],
          },
        },
        { label: '防御', from: 980 },
        { label: '防御恢复', from: 987 },
        { label: '被打', from: 1004 },
        { label: '击飞', from: 1017 },
        { label: '击飞_落', from: 1024 },
        { label: '击飞_弹', from: 1033 },
        { label: '击飞_倒', from: 1040 },
        {
          label: '击飞_起',
          from: 1048,
          frames: {
            1054: [['idle']],
          },
        },
        {
          label: '起身',
          from: 1063,
          frames: {
            1074: [['idle']],
          },
        },
        {
          label: '开场',
          from: 1083,
          frames: {
            1172: [['idle']],
          },
        },
        {
          label: '胜利',
          from: 1191,
          frames: {
            1213: [['stop']],
          },
        },
        {
          label: '失败',
          from: 1221,
          frames: {
            1241: [['stop']],
          },
        },
      ],
      clips: {
        snare: {
          length: 24,
          look: 'burst',
          frames: { 3: [['stopFollowTarget']] },
          parts: [box('zh3atm', 6, 7)],
        },
        vanish: {
          length: 99,
          look: 'smoke',
          moves: [
            { label: 'grab', from: 0, parts: [box('bs1atm', 3, 15)] },
            { label: 'miss', from: 49, frames: { 61: [['removeSelf']] } },
            { label: 'fly', from: 64, frames: { 80: [['stop']] } },
            {
              label: 'boom',
              from: 81,
              frames: { 85: [['showTarget', true]] },
              parts: [box('bsatm', 84, 85)],
            },
          ],
        },
        uproar: {
          length: 145,
          look: 'burst',
          moves: [
            { label: 'grab', from: 0, frames: { 9: [['stop']] }, parts: [box('cbs1atm', 4, 5)] },
            {
              label: 'start',
              from: 14,
              frames: {
                61: [
                  ['ownerfc.setTargetVelocity', 0, -0.1],
                  ['ownerfc.setTargetDamping', 0, 0],
                ],
              },
              parts: [
                box('cbs2atm', 24, 25),
                box('cbs2atm', 31, 32),
                box('cbs2atm', 36, 37),
                box('cbs2atm', 41, 60),
              ],
            },
            {
              label: 'big',
              from: 79,
              frames: { 108: [['gotoAndPlay', 'end']] },
              parts: [box('cbsatm', 98, 99)],
            },
            { label: 'miss', from: 127, parts: [box('cbs3atm', 129, 130)] },
            { label: 'end', from: 140 },
          ],
        },
        orb: {
          length: 20,
          look: 'wave',
          moves: [
            { label: 'loop', from: 8 },
            { label: 'hit', from: 9 },
          ],
        },
      },
    },
  ],
};
