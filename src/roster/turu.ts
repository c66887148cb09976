import {
  attack,
  type Box,
  box,
  check,
  type FighterTable,
  flight,
  hit,
  shot,
} from '../fighter/script/FighterTable';

/** Reaches from a jumping fighter down to a standing target. */
const FROM_ABOVE: Box = [-5, -50, 70, 95];

export const turu: FighterTable = {
  id: 'turu',
  faces: { face1: 'bsface1', face2: 'bsface2' },
  forms: [
    {
      tuning: { speed: 6, jumpPower: 15, heavy: 2, defenseType: 1 },
      hits: [
        hit('tk', 40, 2, 4, 8, 500),
        hit('tz1', 10, 2, 6, 8, 500),
        hit('tz', 100, 3, 10, -5, 500, 1),
        hit('k1', 30, 2, 3, 0, 300),
        hit('k2', 40, 2, 5, 0, 400),
        hit('k3', 60, 3, 5, 0, 600),
        hit('kj1', 30, 2, 10, 0, 500, 0, true),
        hit('kj11', 80, 3, 9, -3, 0, 1),
        hit('kj21', 30, 2, 6, -1, 400),
        hit('kj2', 60, 3, 4, -5, 500),
        hit('zh1', 30, 1, 3, 0, 500),
        hit('zh12', 30, 6, 3, 0, 500),
        hit('zh2', 60, 3, 7, -8, 700),
        hit('zh3', 130, 6, 5, -5, 500, 1),
        hit('zh31', 130, 6, 5, -5, 500, 1),
        hit('zh32', 130, 6, 5, -5, 500, 1),
        hit('bs', 200, 5, 10, -4, 0, 1, true),
        hit('bs1', 30, 4, 0, 0, 500),
        hit('sbs2', 10, 2, 0, 10, 500),
        hit('sbs', 200, 3, 10, 0, 0, 1),
        hit('kbs2', 10, 2, 0, 10, 500),
        hit('kbs', 250, 3, 10, 0, 0, 1),
        hit('cbs1', 30, 2, 0, -0.1, 1000),
        hit('cbs2', 50, 3, 0, 0, 1000, 0, true),
        hit('cbs', 100, 3, 20, -2, 0, 1),
        hit('sh1', 0, 11, 0, 0, 1000, 0, true),
        hit('sh12', 50, 3, 5, 0, 1000),
        hit('sh2', 0, 11, 0, 0, 1000, 0, true),
        hit('sh22', 150, 3, 10, 10, 0, 1),
      ],
      length: 1155,
      moves: [
        { label: '站立', from: 0, repeat: true },
        {
          label: '走',
          from: 9,
          frames: {
            13: [['fx.walk']],
            21: [['fx.walk']],
            23: [['loop', '走']],
          },
        },
        {
          label: '瞬步',
          from: 27,
          frames: {
            28: [
              ['dash', 3],
              ['setBisha'],
              ['setBishaUP'],
              ['setBishaSUPER'],
              ['fx.shadow', 150, 0, 150],
              ['fx.dash'],
            ],
            39: [['dashStop']],
            42: [['idle']],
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
          from: 78,
          parts: [box('tkatm', 82, 83, FROM_ABOVE)],
          frames: {
            79: [['setAirMove', true]],
            86: [['setSkillAIR'], ['setBishaAIR']],
            91: [['idle']],
          },
        },
        {
          label: '跳招',
          from: 113,
          frames: {
            114: [
              ['movePercent', 0, -1],
              ['fx.shadow', 150, 0, 150],
            ],
            119: [
              ['movePercent', 1.5, 2],
              ['setTouchFloor', '跳招3', true],
              ['gotoAndPlay', '跳招2'],
            ],
          },
        },
        {
          label: '跳招2',
          from: 120,
          parts: [box('tz1atm', 120, 126)],
          frames: {
            127: [['loop', '跳招2']],
          },
        },
        {
          label: '跳招3',
          from: 128,
          parts: [box('tzatm', 130, 131, [-70, -62, 140, 62])],
          frames: {
            129: [['fx.shake', 0, 3], ['fx.endShadow']],
            147: [['idle']],
          },
        },
        {
          label: '砍1',
          from: 157,
          parts: [box('k1atm', 160, 161)],
          frames: {
            159: [
              ['movePercent', 0.8, 0],
              ['dampingPercent', 0.08, 0],
            ],
            163: [['setAttack', '砍2'], ['setZhao1']],
            169: [['endAct']],
            172: [['idle']],
          },
        },
        {
          label: '砍2',
          from: 179,
          parts: [box('k2atm', 183, 184)],
          frames: {
            181: [
              ['movePercent', 1.2, 0],
              ['dampingPercent', 0.1, 0],
            ],
            187: [['setSkill2'], ['setAttack', '砍3']],
            193: [['endAct']],
            197: [['idle']],
          },
        },
        {
          label: '砍3',
          from: 213,
          parts: [box('k3atm', 217, 218, [-80, -62, 160, 62])],
          frames: {
            215: [
              ['movePercent', 2, 0],
              ['dampingPercent', 0.1, 0],
            ],
            224: [['setBishaSUPER'], ['setBisha'], ['setSkill1'], ['setZhao2'], ['setZhao1'], ['setDash']],
            235: [['endAct']],
            242: [['idle']],
          },
        },
        {
          label: '砍技1',
          from: 261,
          parts: [attack('stone', 271, 'stone')],
          frames: {
            262: [['addQi', 10]],
            271: [['spawn', 'stone']],
            283: [['endAct']],
            291: [['idle']],
          },
        },
        {
          label: '砍技2',
          from: 308,
          parts: [box('kj2atm', 313, 314), box('kj21atm', 324, 325)],
          frames: {
            309: [['addQi', 10]],
            312: [
              ['movePercent', 1, 0],
              ['fx.shadow', 150, 0, 150],
            ],
            328: [
              ['movePercent', 1.5, -2],
              ['dampingPercent', 0.1, 0.1],
            ],
            335: [['setBishaAIR'], ['setSkillAIR']],
            341: [['fx.endShadow']],
            346: [['idle']],
          },
        },
        {
          label: '招1',
          from: 357,
          parts: [box('zh12atm', 360, 361), shot('zh1atm', 366, 'zh1'), shot('zh1atm', 376, 'zh1')],
          frames: {
            358: [['addQi', 5]],
            359: [
              ['movePercent', -2, 0],
              ['dampingPercent', 0.1, 0],
              ['fx.shadow', 150, 0, 150],
            ],
            366: [['fire', 'zh1atm', { x: { start: 15, hit: 3 }, y: 0, hold: 2, hits: 1, hp: 30 }]],
            376: [['fire', 'zh1atm', { x: { start: 15, hit: 3 }, y: 0, hold: 2, hits: 3, hp: 70 }]],
            379: [['setSkill1'], ['fx.endShadow']],
            390: [['endAct']],
            395: [['idle']],
          },
        },
        {
          label: '招2',
          from: 410,
          parts: [box('zh2atm', 422, 423, [-80, -62, 160, 62])],
          frames: {
            411: [['addQi', 10]],
            420: [
              ['movePercent', 2, 0],
              ['dampingPercent', 0.3, 0],
            ],
            422: [['fx.shake', 0, 5]],
            428: [['setBishaSUPER'], ['setBishaUP'], ['setZhao3'], ['setDash']],
            435: [['idle']],
          },
        },
        {
          label: '招3',
          from: 464,
          parts: [shot('zh3atm', 474, 'zh3'), shot('zh31atm', 474, 'zh31'), shot('zh32atm', 474, 'zh32')],
          frames: {
            465: [['addQi', 5]],
            474: [
              ['fire', 'zh3atm', { x: 20, y: -20, hold: 2, hits: 1 }],
              ['fire', 'zh31atm', { x: 15, y: -25, hold: 2, hits: 1 }],
              ['fire', 'zh32atm', { x: 25, y: -15, hold: 2, hits: 1 }],
            ],
            491: [['idle']],
          },
        },
        {
          label: '摔1',
          from: 497,
          parts: [box('sh1atm', 498, 499), box('sh12atm', 505, 506)],
          frames: {
            498: [['addQi', 10]],
            511: [['idle']],
          },
        },
        {
          label: '摔2',
          from: 525,
          parts: [box('sh2atm', 526, 527), box('sh22atm', 536, 537)],
          frames: {
            526: [['addQi', 20]],
            544: [['idle']],
          },
        },
        {
          label: '必杀',
          from: 557,
          parts: [check('bs10atm', 587, 591, [-80, -62, 160, 62])],
          frames: {
            559: [['fx.bisha', false, 'face1']],
            582: [['fx.endBisha']],
            587: [
              ['setHitTarget', 'bs10atm', '必杀2'],
              ['movePercent', 3, 0],
              ['dampingPercent', 0.1, 0],
            ],
            592: [['endAct']],
            599: [['idle']],
          },
        },
        {
          label: '必杀2',
          from: 600,
          parts: [box('bs1atm', 617, 618), box('bsatm', 624, 625, [0, -110, 145, 110])],
          frames: {
            602: [['fx.shine']],
            604: [['fx.shine', 0xff1b40]],
            615: [
              ['movePercent', -2, 0],
              ['dampingPercent', 0.1, 0],
            ],
            631: [['idle']],
          },
        },
        {
          label: '上必杀',
          from: 637,
          parts: [box('sbs2atm', 669, 675, [-80, -70, 160, 140])],
          frames: {
            639: [['fx.bisha', false, 'face1']],
            658: [['fx.endBisha'], ['movePercent', 5, 0], ['fx.shadow', 150, 0, 150], ['fx.dash']],
            662: [['move', 0, 0]],
            663: [['fc.moveToTarget', 0, -80, false]],
            664: [['fc.moveToTarget', 0, -80, false]],
            665: [['fc.moveToTarget', 0, -80, false]],
            666: [['fc.moveToTarget', 0, -80, false]],
            668: [
              ['movePercent', 0, 1.5],
              ['setTouchFloor', '上必杀2', true],
            ],
            675: [['stop']],
          },
        },
        {
          label: '上必杀2',
          from: 676,
          parts: [box('sbsatm', 677, 678, [-80, -110, 160, 110])],
          frames: {
            676: [['fx.shake', 0, 5], ['fx.endShadow']],
            677: [['fx.shine', 0xc02000]],
            678: [['fx.shine']],
            693: [['idle']],
          },
        },
        {
          label: '空中必杀',
          from: 710,
          parts: [box('kbs2atm', 726, 732)],
          frames: {
            712: [['fx.bisha', false, 'face1']],
            724: [['fx.endBisha']],
            725: [
              ['movePercent', 0, 1.5],
              ['setTouchFloor', '空中必杀2', true],
              ['fx.shadow', 150, 0, 150],
            ],
            732: [['stop']],
          },
        },
        {
          label: '空中必杀2',
          from: 733,
          parts: [box('kbsatm', 734, 735, [-80, -110, 200, 110])],
          frames: {
            733: [['fx.shake', 0, 5], ['fx.endShadow']],
            734: [['fx.shine', 0xc02000]],
            735: [['fx.shine']],
            741: [['endAct']],
            750: [['idle']],
          },
        },
        {
          label: '超必杀',
          from: 764,
          parts: [check('cbs0atm', 788, 800, [-80, -62, 160, 62])],
          frames: {
            766: [['fx.bisha', true, 'face2']],
            787: [['fx.endBisha']],
            788: [
              ['setHitTarget', 'cbs0atm', '超必杀1'],
              ['movePercent', 5, 0],
              ['fx.shadow', 150, 0, 150],
              ['fx.dash'],
            ],
            801: [['idle']],
          },
        },
        {
          label: '超必杀1',
          from: 802,
          parts: [
            box('cbs1atm', 806, 807, [-20, -110, 140, 110]),
            box('cbs2atm', 829, 830, [-35, -110, 155, 110]),
            box('cbsatm', 852, 853, [-35, -110, 155, 110]),
          ],
          frames: {
            802: [['fx.shadow', 150, 0, 150]],
            820: [['fx.shine', 0xe39fe3]],
            865: [['fx.endShadow']],
            874: [['endAct']],
            894: [['idle']],
          },
        },
        { label: '防御', from: 907 },
        { label: '防御恢复', from: 913 },
        { label: '被打', from: 927 },
        { label: '击飞', from: 940 },
        { label: '击飞_落', from: 945 },
        { label: '击飞_弹', from: 955 },
        { label: '击飞_倒', from: 964 },
        {
          label: '击飞_起',
          from: 973,
          frames: {
            981: [['idle']],
          },
        },
        {
          label: '起身',
          from: 991,
          frames: {
            1002: [['idle']],
          },
        },
        {
          label: '开场',
          from: 1017,
          frames: {
            1077: [['idle']],
          },
        },
        {
          label: '胜利',
          from: 1097,
          frames: {
            1118: [['stop']],
          },
        },
        {
          label: '失败',
          from: 1126,
          frames: {
            1146: [['stop']],
          },
        },
      ],
      clips: {
        stone: {
          length: 30,
          moves: [{ label: 'touchfloor', from: 10 }],
          frames: {
            1: [
              ['move', 12, -7],
              ['damping', 0, 1],
            ],
            5: [['setTouchFloor', 'touchfloor']],
            9: [['stop']],
            14: [
              ['move', 0, 0],
              ['fx.shake', 0, 3],
            ],
            24: [['endAct']],
          },
          parts: [box('kj1atm', 4, 5, [-30, -100, 135, 100]), box('kj11atm', 16, 17, [-30, -100, 135, 100])],
        },
        zh1: flight('ware'),
        zh3: flight('ware'),
        zh31: flight('ware'),
        zh32: flight('ware'),
      },
    },
  ],
};
