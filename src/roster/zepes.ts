import { type Box, box, during, type FighterTable, flight, hit, shot } from '../fighter/script/FighterTable';

const LOTUS: Box = [-40, -140, 385, 140];

export const zepes: FighterTable = {
  id: 'zepes',
  faces: { face1: 'bsface1', face2: 'bsface2' },
  forms: [
    {
      tuning: { speed: 6.5, jumpPower: 16, heavy: 1, defenseType: 1 },
      voices: { hurt: 'snd_hurt1', fly: 'snd_hurt2', die: 'snd_die' },
      hits: [
        hit('tk', 40, 2, 3, 0, 400),
        hit('tz', 80, 5, 10, 0, 0, 1),
        hit('k1', 20, 2, 2, 0, 300),
        hit('k2', 40, 2, 4, 0, 500),
        hit('k3', 70, 5, 0, -5, 500),
        hit('kj1', 30, 2, 3, 0, 400),
        hit('kj12', 70, 3, 5, 0, 500),
        hit('kj2', 10, 2, 1, 0, 300),
        hit('zh1', 100, 5, 10, 0, 0, 1),
        hit('zh2', 100, 5, 10, 0, 300, 1, true),
        hit('zh22', 150, 5, 5, 0, 300, 1),
        hit('zh3', 80, 5, 7, -7, 0, 1),
        hit('sh1', 0, 11, 0, 0, 1000, 0, true),
        hit('sh12', 50, 3, 2, 0, 1000),
        hit('sh2', 0, 11, 0, 0, 1000, 0, true),
        hit('sh21', 150, 5, 0, -10, 0, 1),
        hit('bs', 270, 5, 15, 0, 0, 1),
        hit('sbs', 100, 5, 10, -5, 0, 1),
        hit('cbs1', 50, 3, 2, 0, 1000),
        hit('cbs2', 30, 4, 2, 0, 1000),
        hit('cbs3', 50, 5, 0, 0, 1000, 0, true),
        hit('cbs5', 15, 4, 0, 0, 1000),
        hit('cbs', 15, 4, 10, 0, 1000, 1),
      ],
      length: 1143,
      moves: [
        { label: '站立', from: 0, repeat: true },
        {
          label: '走',
          from: 9,
          frames: {
            12: [['fx.walk']],
            20: [['fx.walk']],
            25: [['loop', '走']],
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
              ['fx.shadow', 255, 0, 255],
              ['fx.dash'],
            ],
            43: [['dashStop']],
            48: [['idle']],
          },
        },
        { label: '起跳', from: 53 },
        { label: '跳', from: 58 },
        { label: '跳中', from: 63 },
        { label: '落', from: 68 },
        {
          label: '落地',
          from: 73,
          frames: {
            78: [['idle']],
          },
        },
        { label: '防御', from: 84 },
        { label: '防御恢复', from: 90 },
        { label: '被打', from: 102 },
        { label: '击飞', from: 115 },
        { label: '击飞_落', from: 120 },
        { label: '击飞_弹', from: 130 },
        { label: '击飞_倒', from: 139 },
        {
          label: '击飞_起',
          from: 148,
          frames: {
            150: [['movePercent', 0.5, 0]],
            155: [['idle']],
          },
        },
        {
          label: '起身',
          from: 164,
          frames: {
            175: [['idle']],
          },
        },
        {
          label: '开场',
          from: 187,
          frames: {
            248: [['idle']],
          },
        },
        {
          label: '胜利',
          from: 267,
          frames: {
            293: [['stop']],
          },
        },
        {
          label: '失败',
          from: 301,
          frames: {
            321: [['stop']],
          },
        },
        {
          label: '跳砍',
          from: 331,
          parts: [box('tkatm', 334, 335, [-10, -50, 80, 110])],
          frames: {
            331: [['setAirMove', true]],
            338: [['setSkillAIR', '跳招']],
            341: [['idle']],
          },
        },
        {
          label: '跳招',
          from: 343,
          parts: [shot('tzatm', 349, 'light')],
          frames: {
            343: [
              ['addQi', 5],
              ['move', 0, -1],
            ],
            349: [
              ['move', -5, -5],
              ['damping', 0.5, 0.5],
              [
                'fire',
                'tzatm',
                { x: { start: 15, add: 1, max: 20 }, y: { start: 0, add: 0.5, max: 8 }, hold: 5, hits: 1 },
              ],
            ],
            356: [['idle']],
          },
        },
        {
          label: '砍1',
          from: 366,
          parts: [box('k1atm', 370, 371)],
          frames: {
            366: [
              ['movePercent', 1.2, 0],
              ['dampingPercent', 0.06, 0],
            ],
            373: [['setAttack', '砍2'], ['setDash']],
            376: [['endAct']],
            386: [['idle']],
          },
        },
        {
          label: '砍2',
          from: 391,
          parts: [box('k2atm', 397, 398)],
          frames: {
            395: [
              ['movePercent', 1.5, 0],
              ['dampingPercent', 0.2, 0],
            ],
            403: [
              ['setBishaSUPER'],
              ['setZhao3', '招31'],
              ['setSkill1'],
              ['setSkill2'],
              ['setAttack', '砍3'],
            ],
            409: [['endAct']],
            415: [['idle']],
          },
        },
        {
          label: '砍3',
          from: 416,
          parts: [shot('k3atm', 422, 'light', 20, -36, 425)],
          frames: {
            420: [
              ['movePercent', 0.5, 0],
              ['dampingPercent', 0.05, 0],
            ],
            422: [['fire', 'k3atm', { x: 10, y: 6, hold: 2, hits: 1 }]],
            426: [['setZhao3'], ['setBishaUP'], ['setBisha']],
            434: [['endAct']],
            444: [['idle']],
          },
        },
        {
          label: '招1',
          from: 445,
          parts: [shot('zh1atm', 453, 'light', 20, -36, 456)],
          frames: {
            446: [['addQi', 10]],
            453: [
              ['move', -10, 0],
              ['damping', 0.5, 0],
              ['fire', 'zh1atm', { x: { start: 15, add: 1, max: 20, hit: 10 }, y: 0, hold: 5, hits: 1 }],
              ['movePercent', -1, 0],
              ['dampingPercent', 0.1, 0],
            ],
            464: [['endAct']],
            478: [['idle']],
          },
        },
        {
          label: '招2',
          from: 479,
          parts: [box('zh2atm', 489, 515)],
          frames: {
            480: [['addQi', 5]],
            485: [
              ['movePercent', 1.5, 0],
              ['dampingPercent', 0.1, 0],
              ['fx.shadow', 255, 0, 255],
            ],
            489: [['setHurtAction', '招22']],
            495: [['fx.endShadow']],
            504: [['setDash'], ['setZhao1'], ['setJump'], ['setBisha']],
            516: [['endAct']],
            524: [['idle']],
          },
        },
        {
          label: '招22',
          from: 531,
          parts: [shot('zh22atm', 532, 'light')],
          frames: {
            532: [
              ['fire', 'zh22atm', { x: 20, y: 0, hold: 5, hits: 1 }],
              ['movePercent', -1, 0],
              ['dampingPercent', 0.1, 0],
            ],
            550: [['idle']],
          },
        },
        {
          label: '招3',
          from: 559,
          parts: [shot('zh3atm', 564, 'light', 20, -36, 567)],
          frames: {
            564: [['fire', 'zh3atm', { x: 15, y: -7, hold: 2, hits: 1 }]],
            579: [['idle']],
          },
        },
        {
          label: '砍技1',
          from: 585,
          parts: [box('kj1atm', 593, 605)],
          frames: {
            586: [['addQi', 5], ['movePercent', 1, 0], ['fx.shadow', 255, 0, 255], ['fx.dash']],
            595: [['dampingPercent', 0.1, 0]],
            600: [['justHitToPlay', 'kj1', '砍技12', false, true]],
            605: [['idle']],
          },
        },
        {
          label: '砍技12',
          from: 606,
          parts: [box('kj12atm', 610, 612)],
          frames: {
            608: [
              ['movePercent', 1, 0],
              ['dampingPercent', 0.1, 0],
            ],
            613: [['setZhao1'], ['setBishaSUPER'], ['setBisha'], ['setAttack', '砍3']],
            620: [['endAct'], ['fx.endShadow']],
            625: [['idle']],
          },
        },
        {
          label: '砍技2',
          from: 650,
          parts: [shot('kj2atm', 658, 'light', 20, -36, 662)],
          frames: {
            651: [['addQi', 5]],
            658: [['fire', 'kj2atm', { x: { start: 5, hit: 2 }, y: 0, hold: 10, hits: 100 }]],
            690: [['setZhao1'], ['setBisha'], ['setBishaUP'], ['setDash']],
            696: [['endAct']],
            703: [['idle']],
          },
        },
        {
          label: '摔1',
          from: 713,
          parts: [box('sh1atm', 714, 715), box('sh12atm', 721, 722)],
          frames: {
            714: [['addQi', 10]],
            721: [
              ['movePercent', 1, 0],
              ['dampingPercent', 0.1, 0],
            ],
            734: [['idle']],
          },
        },
        {
          label: '摔2',
          from: 736,
          parts: [box('sh2atm', 737, 738), box('sh21atm', 750, 753)],
          frames: {
            737: [['addQi', 20]],
            769: [['idle']],
          },
        },
        {
          label: '必杀',
          from: 775,
          parts: [box('bsatm', 812, 819)],
          frames: {
            776: [['fx.bisha', false, 'face1']],
            803: [['fx.endBisha']],
            811: [
              ['movePercent', -1, 0],
              ['dampingPercent', 0.1, 0],
              ['fx.shine', 0x049ff7],
            ],
            814: [['fx.shine', 0x049ff7]],
            823: [['endAct']],
            836: [['idle']],
          },
        },
        {
          label: '上必杀',
          from: 850,
          parts: [box('sbsatm', 888, 890)],
          frames: {
            851: [['fx.bisha', false, 'face1']],
            884: [['fx.endBisha']],
            888: [
              ['fc.addHp', 3],
              ['fx.shine', 0x049ff7],
            ],
            ...during(889, 896, ['fc.addHp', 3]),
            897: [['fc.addHp', 3], ['endAct']],
            ...during(898, 915, ['fc.addHp', 3]),
            924: [['idle']],
          },
        },
        {
          label: '超必杀',
          from: 945,
          parts: [
            box('cbs5atm', 1057, 1103, LOTUS),
            box('cbsatm', 1104, 1113, LOTUS),
            shot('cbs1atm', 998, 'greatLight'),
            shot('cbs1atm', 1002, 'greatLight'),
            shot('cbs2atm', 1006, 'greatLight'),
            shot('cbs2atm', 1010, 'greatLight'),
            shot('cbs2atm', 1014, 'greatLight'),
            shot('cbs2atm', 1018, 'greatLight'),
            shot('cbs3atm', 1022, 'greatLight', -80),
          ],
          frames: {
            946: [['fx.bisha', true, 'face2']],
            993: [['fx.endBisha']],
            998: [['fire', 'cbs1atm', { x: 20, y: 0, hold: 3, hits: 1 }]],
            1002: [['fire', 'cbs1atm', { x: 20, y: 0, hold: 3, hits: 1 }]],
            1006: [['fire', 'cbs2atm', { x: 20, y: 0, hold: 2, hits: 1 }]],
            1010: [['fire', 'cbs2atm', { x: 20, hold: 2, hits: 1 }]],
            1014: [['fire', 'cbs2atm', { x: 20, y: 0, hold: 2, hits: 1 }]],
            1018: [['fire', 'cbs2atm', { x: 20, hold: 2, hits: 1 }]],
            1022: [['fire', 'cbs3atm', { x: 20, hold: 2, hits: 1 }]],
            1114: [['endAct']],
            1132: [['idle']],
          },
        },
      ],
      clips: { light: flight(), greatLight: flight() },
    },
  ],
  gaps: ['招31'],
};
