import { attack, type Box, box, check, type FighterTable, hit, shot } from '../fighter/script/FighterTable';

const FORK: Box = [-10, -62, 98, 50];
const STORM: Box = [-60, -150, 290, 150];

export const zivus: FighterTable = {
  id: 'zivus',
  faces: { face1: 'bsface1', face2: 'bsface2' },
  forms: [
    {
      tuning: { speed: 6, jumpPower: 15, heavy: 4, defenseType: 0 },
      voices: { hurt: 'snd_hurt1', fly: 'snd_hurt2', die: 'snd_hurt2' },
      hits: [
        hit('tk', 60, 6, 6, 6, 500),
        hit('tz1', 60, 3, 0, -6, 500),
        hit('tz', 120, 6, 10, -6, 0, 1),
        hit('k1', 20, 2, 3, 0, 300),
        hit('k2', 60, 3, 6, 0, 400),
        hit('k31', 30, 2, 4, 0, 400),
        hit('k3', 70, 3, 5, 0, 600),
        hit('kj1', 30, 2, 3, 0, 400),
        hit('kj12', 30, 2, -10, 0, 400),
        hit('kj2', 100, 6, 9, -8, 700),
        hit('zh1', 110, 9, 10, 0, 0, 1),
        hit('zh2', 150, 7, 10, -8, 0, 1, true),
        hit('zh31', 20, 2, 12, -8, 500),
        hit('zh3', 150, 3, 10, 0, 0, 1),
        hit('bs1', 20, 2, 5, 0, 1000),
        hit('bs2', 30, 3, 5, 0, 1000),
        hit('bs3', 50, 3, -10, 0, 1000),
        hit('bs4', 50, 6, 8, -8, 1000),
        hit('bs5', 50, 3, -8, 8, 1000),
        hit('bs', 100, 6, 15, 0, 0, 1),
        hit('sbs1', 100, 6, 5, -5, 500),
        hit('sbs', 150, 9, 10, -10, 0, 1),
        hit('cbs1', 40, 4, 10, 0, 1000),
        hit('cbs', 100, 5, 20, -15, 0, 1, true),
        hit('sh1', 0, 11, 0, 0, 1000, 0, true),
        hit('sh12', 50, 5, 5, 0, 1000),
        hit('sh2', 0, 11, 0, 0, 1000, 0, true),
        hit('sh22', 150, 6, 10, -10, 0, 1),
      ],
      length: 1217,
      moves: [
        { label: '站立', from: 0, repeat: true },
        {
          label: '走',
          from: 9,
          frames: {
            13: [['fx.walk']],
            21: [['fx.walk']],
            26: [['loop', '走']],
          },
        },
        {
          label: '瞬步',
          from: 32,
          frames: {
            33: [
              ['dash', 4],
              ['setBisha'],
              ['setBishaUP'],
              ['setBishaSUPER'],
              ['fx.shadow', 50, -255, 0],
              ['fx.dash'],
            ],
            42: [['dashStop']],
            44: [['idle']],
          },
        },
        { label: '起跳', from: 52 },
        { label: '跳', from: 57 },
        { label: '跳中', from: 62 },
        { label: '落', from: 67 },
        {
          label: '落地',
          from: 72,
          frames: {
            77: [['idle']],
          },
        },
        {
          label: '跳砍',
          from: 89,
          parts: [box('tkatm', 91, 92, [-40, -60, 120, 170])],
          frames: {
            89: [
              ['move', 20, -5],
              ['damping', 2, 0.5],
            ],
            97: [['setSkillAIR']],
            104: [['idle']],
          },
        },
        {
          label: '跳招',
          from: 108,
          parts: [check('tz0atm', 108, 112, [-80, -62, 160, 62])],
          frames: {
            108: [
              ['movePercent', 2, 2],
              ['setTouchFloor', '跳招21', true],
              ['setHitTarget', 'tz0atm', '跳招21'],
              ['fx.shadow', 50, -255, 0],
            ],
            109: [['addQi', 5]],
          },
        },
        {
          label: '跳招0',
          from: 113,
          parts: [check('tz0atm', 113, 119, [-80, -62, 160, 62])],
          frames: {
            118: [['loop', '跳招0']],
          },
        },
        {
          label: '跳招21',
          from: 120,
          parts: [box('tz1atm', 125, 126), box('tzatm', 129, 130)],
          frames: {
            121: [['addQi', 5]],
            123: [
              ['move', -5, -5],
              ['damping', 0.5, 0.5],
            ],
            132: [['idle']],
          },
        },
        {
          label: '砍1',
          from: 144,
          parts: [box('k1atm', 147, 148, FORK)],
          frames: {
            145: [
              ['movePercent', 1.5, 0],
              ['dampingPercent', 0.15, 0],
            ],
            150: [['setAttack', '砍2'], ['setSkill1']],
            156: [['endAct']],
            161: [['idle']],
          },
        },
        {
          label: '砍2',
          from: 165,
          parts: [box('k2atm', 169, 170, FORK)],
          frames: {
            168: [
              ['movePercent', 2, 0],
              ['dampingPercent', 0.4, 0],
            ],
            171: [['setBisha'], ['setSkill2'], ['setAttack', '砍3']],
            176: [['endAct']],
            181: [['idle']],
          },
        },
        {
          label: '砍3',
          from: 185,
          parts: [box('k31atm', 189, 190, [-10, -62, 143, 50]), box('k3atm', 199, 200, [-10, -62, 170, 50])],
          frames: {
            208: [['setBishaSUPER'], ['setBishaUP'], ['setZhao1'], ['setDash']],
            215: [['endAct']],
            223: [['idle']],
          },
        },
        {
          label: '砍技1',
          from: 232,
          parts: [box('kj1atm', 236, 237, FORK), box('kj12atm', 243, 244, [-10, -62, 118, 50])],
          frames: {
            233: [['addQi', 10]],
            249: [['endAct']],
            252: [['setAttack', '砍2'], ['setSkill2'], ['setBisha'], ['setDash']],
            258: [['endAct']],
            262: [['idle']],
          },
        },
        {
          label: '砍技2',
          from: 266,
          parts: [box('kj2atm', 271, 272, FORK)],
          frames: {
            266: [
              ['movePercent', 2, 0],
              ['dampingPercent', 0.2, 0],
            ],
            267: [['addQi', 10]],
            268: [['fx.shine']],
            274: [['setJump']],
            278: [['setBishaUP'], ['setZhao3', '招32']],
            284: [['endAct']],
            289: [['idle']],
          },
        },
        {
          label: '招1',
          from: 297,
          parts: [box('zh1atm', 301, 302)],
          frames: {
            298: [['addQi', 10]],
            300: [['fx.shine', 0xccfefe]],
            307: [['endAct']],
            328: [['idle']],
          },
        },
        {
          label: '招2',
          from: 338,
          parts: [shot('zh2atm', 346, 'zh2')],
          frames: {
            344: [['addQi', 10]],
            346: [['fire', 'zh2atm', { x: 15, y: { start: -8, add: 1, max: 10 }, hold: 2, hits: 1 }]],
            385: [['idle']],
          },
        },
        {
          label: '招3',
          from: 396,
          frames: {
            397: [['addQi', 10]],
            399: [['gotoAndPlay', '招32']],
          },
        },
        {
          label: '招32',
          from: 400,
          parts: [box('zh31atm', 404, 405, FORK), box('zh3atm', 411, 412, [0, -110, 240, 120])],
          frames: {
            400: [['fx.shadow', 50, -255, 0]],
            417: [['endAct'], ['fx.endShadow']],
            424: [['idle']],
          },
        },
        {
          label: '摔1',
          from: 435,
          parts: [box('sh1atm', 436, 437), box('sh12atm', 443, 444)],
          frames: {
            436: [['addQi', 10]],
            448: [['idle']],
          },
        },
        {
          label: '摔2',
          from: 463,
          parts: [box('sh2atm', 464, 465), box('sh22atm', 475, 476)],
          frames: {
            464: [['addQi', 20]],
            484: [['idle']],
          },
        },
        {
          label: '上必杀',
          from: 495,
          parts: [
            box('sbs1atm', 533, 534, [-20, -62, 85, 122]),
            box('sbsatm', 539, 540, [-20, -62, 85, 122]),
          ],
          frames: {
            497: [['fx.bisha', false, 'face1']],
            525: [['fx.endBisha']],
            528: [['fx.dash']],
            531: [
              ['fc.moveToTarget', 20, -60, true],
              ['move', -3, -3],
              ['damping', 0.05, 0.05],
              ['fx.slowDown', 1],
            ],
            535: [['fx.shine', 0xff4419]],
            540: [['fx.shine', 0xff4419]],
            545: [['endAct']],
            566: [['idle']],
          },
        },
        {
          label: '必杀',
          from: 579,
          parts: [box('bs2atm', 605, 606, STORM)],
          frames: {
            581: [['fx.bisha', false, 'face1']],
            603: [['fx.endBisha'], ['fx.shadow', 50, -255, 0]],
            626: [['justHitToPlay', 'bs2', '必杀2', false]],
            627: [['endAct'], ['fx.endShadow']],
            635: [['idle']],
          },
        },
        {
          label: '必杀2',
          from: 648,
          parts: [
            box('bs1atm', 652, 653, [-60, -150, 355, 150]),
            box('bs3atm', 662, 663, [-60, -150, 400, 150]),
            box('bs4atm', 672, 673, [-60, -150, 420, 150]),
            box('bs5atm', 682, 683, [-60, -150, 420, 150]),
            box('bsatm', 703, 704, [-60, -150, 420, 150]),
          ],
          frames: {
            648: [['fx.shadow', 50, -255, 0]],
            672: [['fx.shine'], ['fx.slowDown', 1]],
            702: [
              ['fx.shine', 0xf20000],
              ['fx.slowDown', 1],
            ],
            706: [['endAct'], ['fx.endShadow']],
            738: [['idle']],
          },
        },
        {
          label: '超必杀',
          from: 744,
          parts: [attack('wk', 874, 'wk')],
          frames: {
            746: [['fx.bisha', true, 'face2']],
            792: [['fx.shine', 0x6c5790]],
            813: [['fx.shine', 0x6c5790]],
            874: [['fx.endBisha'], ['spawn', 'wk', { applyG: true }]],
            964: [['endAct']],
            978: [['idle']],
          },
        },
        { label: '防御', from: 989 },
        { label: '防御恢复', from: 995 },
        { label: '被打', from: 1009 },
        { label: '击飞', from: 1022 },
        { label: '击飞_落', from: 1027 },
        { label: '击飞_弹', from: 1037 },
        { label: '击飞_倒', from: 1046 },
        {
          label: '击飞_起',
          from: 1055,
          frames: {
            1060: [['idle']],
          },
        },
        {
          label: '起身',
          from: 1077,
          frames: {
            1088: [['idle']],
          },
        },
        {
          label: '开场',
          from: 1100,
          frames: {
            1145: [['idle']],
          },
        },
        {
          label: '胜利',
          from: 1157,
          frames: {
            1175: [['stop']],
          },
        },
        {
          label: '失败',
          from: 1187,
          frames: {
            1201: [['stop']],
          },
        },
      ],
      clips: {
        zh2: {
          length: 44,
          moves: [
            { label: 'loop', from: 15 },
            { label: 'hit', from: 16 },
          ],
        },
        wk: {
          length: 91,
          frames: {
            1: [['move', 10, 0]],
            39: [['damping', 2, 0]],
            41: [['fx.shine', 0x45e344]],
            54: [['endAct']],
          },
          parts: [
            box('cbs1atm', 4, 20, [-60, -120, 260, 120]),
            box('cbsatm', 47, 48, [-200, -120, 400, 120]),
          ],
        },
      },
    },
  ],
};
