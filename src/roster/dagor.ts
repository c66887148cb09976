import { attack, box, check, type FighterTable, hit, point, shot } from '../fighter/script/FighterTable';

export const dagor: FighterTable = {
  id: 'dagor',
  faces: { face1: 'bsface1', face2: 'bsface2' },
  forms: [
    {
      tuning: { speed: 7, jumpPower: 14, heavy: 5, defenseType: 1 },
      voices: { hurt: 'snd_hurt1', fly: 'snd_hurt1', die: 'snd_hurt1' },
      hits: [
        hit('tk', 30, 2, 2, 0, 400),
        hit('tz', 100, 3, 5, 15, 0, 1),
        hit('k1', 40, 2, 2, 0, 300),
        hit('k2', 40, 2, 6, 0, 300),
        hit('k3', 80, 3, 3, -8, 400),
        hit('kj1', 100, 3, 10, 0, 600),
        hit('kj2', 20, 11, 0, 0, 500, 0, true),
        hit('kj21', 50, 0, -15, 0, 0, 1),
        hit('zh1', 50, 4, 8, 0, 500),
        hit('zh11', 50, 7, 8, 0, 500, 1),
        hit('zh21', 10, 2, 0, 0, 300),
        hit('zh2', 50, 3, 0, 0, 600, 0, true),
        hit('zh22', 120, 7, 20, 0, 0, 1, true),
        hit('zh3', 100, 3, 10, -10, 500),
        hit('zh32', 80, 0, -15, 10, 0, 1),
        hit('bs1', 50, 4, 5, 0, 2000),
        hit('bs', 150, 5, 20, 0, 0, 1),
        hit('sbs1', 100, 3, 2, -2, 2000),
        hit('sbs', 200, 5, 20, -2, 0, 1),
        hit('cbs1', 50, 11, 0, 0, 3000, 0, true),
        hit('cbs2', 50, 0, 0, 0, 3000),
        hit('cbs', 150, 3, 10, -5, 0, 1, true),
        hit('sh1', 0, 11, 0, 0, 1000, 0, true),
        hit('sh12', 50, 3, 5, 0, 1000),
        hit('sh2', 0, 11, 0, 0, 1000, 0, true),
        hit('sh22', 160, 3, 15, 0, 0, 1),
      ],
      length: 1321,
      moves: [
        { label: '站立', from: 0, repeat: true },
        {
          label: '走',
          from: 9,
          frames: {
            14: [['fx.walk']],
            19: [['fx.walk']],
            22: [['loop', '走']],
          },
        },
        {
          label: '瞬步',
          from: 25,
          frames: {
            26: [
              ['dash', 2.5],
              ['setBisha'],
              ['setBishaUP'],
              ['setBishaSUPER'],
              ['fx.shadow', 100, 40, 0],
              ['fx.dash'],
            ],
            35: [['dashStop']],
            39: [['idle']],
          },
        },
        { label: '起跳', from: 43 },
        { label: '跳', from: 48 },
        { label: '跳中', from: 53 },
        { label: '落', from: 58 },
        {
          label: '落地',
          from: 63,
          frames: {
            70: [['idle']],
          },
        },
        {
          label: '跳砍',
          from: 78,
          parts: [box('tkatm', 79, 84)],
          frames: {
            78: [['setAirMove', true]],
            86: [['setSkillAIR']],
            91: [['idle']],
          },
        },
        {
          label: '跳招',
          from: 96,
          parts: [box('tzatm', 100, 102)],
          frames: {
            96: [['move', 2, -2]],
            99: [
              ['move', 6, 4],
              ['damping', 0.3, 0.2],
            ],
            110: [['idle']],
          },
        },
        {
          label: '砍1',
          from: 119,
          parts: [box('k1atm', 120, 121)],
          frames: {
            119: [
              ['movePercent', 1, 0],
              ['dampingPercent', 0.1, 0],
            ],
            125: [['setAttack', '砍2'], ['setSkill2']],
            130: [['endAct']],
            133: [['idle']],
          },
        },
        {
          label: '砍2',
          from: 137,
          parts: [box('k2atm', 139, 140)],
          frames: {
            137: [
              ['movePercent', 0.5, 0],
              ['dampingPercent', 0.05, 0],
            ],
            146: [
              ['setBishaSUPER'],
              ['setBisha'],
              ['setSkill1'],
              ['setAttack', '砍3'],
              ['setZhao1'],
              ['setDash'],
            ],
            151: [['endAct']],
            155: [['endAct']],
            160: [['idle']],
          },
        },
        {
          label: '砍3',
          from: 161,
          parts: [box('k3atm', 166, 168)],
          frames: {
            161: [
              ['movePercent', 1.5, 0],
              ['dampingPercent', 0.1, 0],
            ],
            173: [['setBishaUP'], ['setZhao3'], ['setDash']],
            178: [['endAct']],
            185: [['idle']],
            193: [['idle']],
          },
        },
        {
          label: '砍技1',
          from: 194,
          parts: [check('kj10atm', 194, 207, [-80, -62, 160, 62])],
          frames: {
            194: [
              ['setHitTarget', 'kj10atm', '砍技12'],
              ['movePercent', 2, 0],
              ['fx.shadow', 100, 40, 0],
            ],
            195: [['addQi', 5], ['fx.dash']],
            208: [['idle']],
          },
        },
        {
          label: '砍技12',
          from: 220,
          parts: [box('kj1atm', 223, 225, [-80, -62, 160, 62])],
          frames: {
            220: [
              ['movePercent', 3, 0],
              ['dampingPercent', 0.6, 0],
            ],
            221: [['addQi', 5], ['fx.endShadow']],
            231: [['setBishaSUPER'], ['setBisha'], ['setZhao1'], ['setDash']],
            236: [['endAct']],
            241: [['idle']],
          },
        },
        {
          label: '砍技2',
          from: 257,
          parts: [check('kj20', 263, 266, [-80, -62, 160, 62])],
          frames: {
            257: [
              ['movePercent', 2, 0],
              ['dampingPercent', 0.2, 0],
              ['fx.shadow', 100, 40, 0],
            ],
            258: [['addQi', 10]],
            263: [['setHitTarget', 'kj20', '砍技21'], ['fx.endShadow']],
            267: [['endAct']],
            275: [['idle']],
          },
        },
        {
          label: '砍技21',
          from: 276,
          parts: [box('kj2atm', 276, 277), box('kj21atm', 284, 286)],
          frames: {
            289: [['endAct']],
            300: [['idle']],
          },
        },
        {
          label: '招1',
          from: 311,
          parts: [shot('zh1atm', 313, 'zh1'), shot('zh11atm', 321, 'zh11')],
          frames: {
            311: [['addQi', 5]],
            313: [['fire', 'zh1atm', { x: { start: 20 }, y: 0, hold: 2, hits: 1 }]],
            321: [['fire', 'zh11atm', { x: { start: 20 }, y: 0, hold: 2, hits: 1 }]],
            341: [['idle']],
          },
        },
        {
          label: '招2',
          from: 354,
          parts: [attack('tu', 377, 'tu', 0, 0, 380)],
          frames: {
            360: [['addQi', 10]],
            377: [['spawn', 'tu', { x: { moveToTarget: true, offset: 0, range: [50, 500] } }]],
            394: [['endAct']],
            406: [['idle']],
          },
        },
        {
          label: '招22',
          from: 414,
          parts: [attack('kuwu', 424, 'kuwu', 0, 0, 427)],
          frames: {
            424: [['spawn', 'kuwu', { applyG: false }]],
            452: [['endAct']],
            463: [['idle']],
          },
        },
        {
          label: '招3',
          from: 464,
          parts: [box('zh3atm', 469, 471), box('zh32atm', 474, 476)],
          frames: {
            465: [['addQi', 5]],
            466: [
              ['move', 10, -13],
              ['damping', 0.5, 0.5],
              ['fx.shadow', 100, 40, 0],
            ],
            479: [['endAct'], ['fx.endShadow']],
            486: [['idle']],
          },
        },
        {
          label: '摔1',
          from: 494,
          parts: [box('sh1atm', 495, 496), box('sh12atm', 500, 501)],
          frames: {
            495: [['addQi', 10]],
            499: [
              ['movePercent', 1, 0],
              ['dampingPercent', 0.2, 0],
            ],
            507: [['idle']],
          },
        },
        {
          label: '摔2',
          from: 520,
          parts: [box('sh2atm', 521, 522), box('sh22atm', 527, 528)],
          frames: {
            521: [['addQi', 20]],
            539: [['idle']],
          },
        },
        {
          label: '必杀',
          from: 547,
          parts: [
            shot('bs1atm', 593, 'bs1', 20, -36, 593),
            shot('bs1atm', 602, 'bs1', 20, -36, 602),
            shot('bs1atm', 610, 'bs1', 20, -36, 610),
            shot('bsatm', 636, 'bs', 20, -36, 636),
          ],
          frames: {
            550: [['fx.bisha', false, 'face1']],
            588: [['fx.endBisha']],
            593: [
              ['move', -7, 0],
              ['damping', 0.7, 0],
              ['fx.shine'],
              ['fire', 'bs1atm', { x: { start: 30 }, y: 0, hold: 3, hits: 1, hp: 200 }],
            ],
            602: [
              ['move', -7, 0],
              ['damping', 0.7, 0],
              ['fx.shine'],
              ['fire', 'bs1atm', { x: { start: 30 }, y: 0, hold: 3, hits: 1, hp: 200 }],
            ],
            610: [
              ['move', -7, 0],
              ['damping', 0.7, 0],
              ['fx.shine'],
              ['fire', 'bs1atm', { x: { start: 30 }, y: 0, hold: 3, hits: 1, hp: 200 }],
            ],
            624: [['fx.slowDown', 0.5]],
            636: [
              ['move', -12, 0],
              ['damping', 1.2, 0],
              ['fx.shine'],
              ['fire', 'bsatm', { x: { start: 30 }, y: 0, hold: 3, hits: 1, hp: 300 }],
            ],
            664: [['endAct']],
            676: [['idle']],
          },
        },
        {
          label: '上必杀',
          from: 699,
          parts: [
            box('sbs1atm', 748, 750, [-20, -62, 215, 62]),
            box('sbsatm', 755, 757, [-20, -62, 215, 62]),
          ],
          frames: {
            699: [['fx.shine']],
            701: [['fx.bisha', false, 'face1']],
            737: [['fx.endBisha']],
            738: [['move', 20, 0]],
            743: [
              ['fc.moveToTarget', -150, 0, false],
              ['move', 20, 0],
              ['damping', 1, 0],
              ['isApplyG', false],
            ],
            744: [
              ['fx.slowDown', 0.5],
              ['fx.shadow', 100, 40, 0],
            ],
            748: [['fx.shine'], ['fx.endShadow']],
            755: [['move', 10, 0], ['damping', 1, 0], ['fx.shine']],
            758: [['isApplyG', true]],
            761: [['endAct']],
            780: [['idle']],
          },
        },
        {
          label: '超必杀',
          from: 810,
          parts: [check('cbs0atm', 859, 866, [-80, -62, 160, 62])],
          frames: {
            812: [['fx.bisha', true, 'face2']],
            858: [['fx.endBisha']],
            859: [
              ['movePercent', 3, 0],
              ['setHitTarget', 'cbs0atm', '超必杀2'],
              ['fx.shadow', 100, 40, 0],
            ],
            867: [['idle']],
            870: [['gotoAndPlay', '超必杀2']],
          },
        },
        {
          label: '超必杀2',
          from: 871,
          parts: [
            point('move_mc', 872, 1016),
            box('cbs1atm', 873, 875),
            box('cbs2atm', 927, 929),
            box('cbs2atm', 940, 942),
            box('cbs2atm', 953, 955),
            box('cbs2atm', 966, 968),
            box('cbs2atm', 979, 981),
          ],
          frames: {
            872: [['moveTarget', { followmc: 'move_mc' }]],
            927: [['fx.shine', 0x990000], ['fx.shine'], ['fx.shake', 0, 5]],
            940: [['fx.shine', 0x990000], ['fx.shine'], ['fx.shake', 0, 5]],
            953: [['fx.shine', 0x990000], ['fx.shine'], ['fx.shake', 0, 5]],
            966: [['fx.shine', 0x990000], ['fx.shine'], ['fx.shake', 0, 5]],
            979: [['fx.shine', 0x990000], ['fx.shine'], ['fx.shake', 0, 5]],
            1001: [['fx.shadow', 100, 40, 0]],
            1005: [
              ['movePercent', 1, -2],
              ['dampingPercent', 0, 0.1],
            ],
            1016: [['gotoAndPlay', '超必杀3']],
          },
        },
        {
          label: '超必杀3',
          from: 1017,
          parts: [point('move_mc', 1017, 1023)],
          frames: {
            1017: [['setTouchFloor', '超必杀4', true]],
            1023: [['stop']],
          },
        },
        {
          label: '超必杀4',
          from: 1024,
          parts: [point('move_mc', 1024, 1026), box('cbsatm', 1026, 1029)],
          frames: {
            1024: [['fx.endShadow']],
            1026: [['fx.shine', 0x990000], ['fx.shine'], ['fx.shake', 0, 10]],
            1027: [['moveTarget']],
            1052: [['idle']],
          },
        },
        { label: '防御', from: 1064 },
        { label: '防御恢复', from: 1071 },
        { label: '被打', from: 1088 },
        { label: '击飞', from: 1101 },
        { label: '击飞_落', from: 1108 },
        { label: '击飞_弹', from: 1117 },
        { label: '击飞_倒', from: 1124 },
        {
          label: '击飞_起',
          from: 1132,
          frames: {
            1140: [['idle']],
          },
        },
        {
          label: '起身',
          from: 1150,
          frames: {
            1161: [['idle']],
          },
        },
        {
          label: '开场',
          from: 1173,
          frames: {
            1242: [['idle']],
          },
        },
        {
          label: '胜利',
          from: 1261,
          frames: {
            1283: [['stop']],
          },
        },
        {
          label: '失败',
          from: 1291,
          frames: {
            1311: [['stop']],
          },
        },
      ],
      clips: {
        zh1: {
          length: 14,
          moves: [
            { label: 'loop', from: 5 },
            { label: 'hit', from: 6 },
          ],
        },
        zh11: {
          length: 14,
          moves: [
            { label: 'loop', from: 5 },
            { label: 'hit', from: 6 },
          ],
        },
        tu: {
          length: 79,
          moves: [
            { label: 'miss', from: 48 },
            { label: 'bow', from: 69 },
          ],
          frames: {
            15: [['if', ['justHit', 'zh2'], [['owner.gotoAndPlay', '招22']], [['gotoAndPlay', 'miss']]]],
            55: [['removeSelf']],
          },
          parts: [box('zh21atm', 0, 8), box('zh2atm', 12, 14)],
        },
        kuwu: {
          length: 19,
          moves: [{ label: 'hit', from: 5 }],
          frames: {
            1: [
              ['move', 30, 0],
              ['setHitTarget', 'hitmc', 'hit'],
              ['setCrossMap', true],
            ],
            4: [['stop']],
            5: [
              ['steer', 'tu', 'bow'],
              ['move', 0, 0],
            ],
          },
          parts: [box('zh22atm', 5, 7, [-30, -100, 135, 100]), check('hitmc', 1, 4)],
        },
        bs1: {
          length: 14,
          moves: [
            { label: 'loop', from: 5 },
            { label: 'hit', from: 6 },
          ],
        },
        bs: {
          length: 14,
          moves: [
            { label: 'loop', from: 5 },
            { label: 'hit', from: 6 },
          ],
        },
      },
    },
  ],
};
