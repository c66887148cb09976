import { type Box, box, type FighterTable, hit } from '../fighter/script/FighterTable';
import { zivex_sw } from './zivex_sw';

/** Also hits a target below the diving fighter. */
const DIVE: Box = [-20, -50, 80, 75];
const PROP: Box = [-40, -150, 240, 150];
/** Like `PROP`, from the air down to a target on the ground. */
const DROP: Box = [-40, -150, 220, 260];

export const zivex_yw: FighterTable = {
  id: 'zivex_yw',
  faces: {
    face1: 'bsface1',
    face2: 'bsface2',
    face3: 'bsface3',
    face4: 'bsface4',
    face5: 'bsface5',
    face6: 'bsface6',
  },
  forms: [
    {
      tuning: { speed: 10, jumpPower: 15, heavy: 4, defenseType: 1 },
      hits: [
        hit('tk', 60, 2, 3, 6, 300),
        hit('tz', 80, 3, 3, 5, 400),
        hit('k1', 20, 1, 2, 0, 300),
        hit('k2', 20, 1, 2, 0, 350),
        hit('k3', 60, 3, 3, 0, 400),
        hit('k4', 60, 6, 2, -7, 500),
        hit('kj1', 200, 3, 10, 0, 0, 1),
        hit('kj2', 10, 11, 0, 0, 800, 0, true),
        hit('kj21', 190, 3, 15, 0, 0, 1),
        hit('zh1', 20, 1, 2, 0, 500),
        hit('zh11', 20, 2, -4, 0, 500),
        hit('zh2', 60, 3, 10, 0, 0, 1),
        hit('sh1', 0, 11, 0, 0, 1000, 0, true),
        hit('sh12', 50, 6, 5, -3, 1000),
        hit('sh2', 0, 11, 0, 0, 1000, 0, true),
        hit('sh22', 150, 3, 10, 0, 1000, 1),
        hit('zh3', 20, 1, 0, -6, 500),
        hit('bs1', 30, 4, 6, 0, 800),
        hit('bs2', 130, 5, 10, 0, 0, 1),
        hit('sbs', 350, 3, 15, -15, 0, 1),
        hit('cbs', 500, 5, 50, 0, 0, 1),
      ],
      length: 1133,
      moves: [
        { label: '站立', from: 0, repeat: true },
        {
          label: '走',
          from: 9,
          frames: {
            17: [['fx.walk']],
            21: [['fx.walk']],
            25: [['loop', '走']],
          },
        },
        {
          label: '瞬步',
          from: 36,
          frames: {
            37: [
              ['dash', 2.5],
              ['setBisha'],
              ['setBishaUP'],
              ['setBishaSUPER'],
              ['fx.shadow', 255, 0, 0],
              ['fx.dash'],
            ],
            45: [['dashStop']],
            49: [['idle']],
          },
        },
        { label: '起跳', from: 55 },
        { label: '跳', from: 60 },
        { label: '跳中', from: 65 },
        { label: '落', from: 70 },
        {
          label: '落地',
          from: 75,
          frames: {
            80: [['idle']],
          },
        },
        {
          label: '跳砍',
          from: 89,
          parts: [box('tkatm', 93, 94)],
          frames: {
            89: [['setAirMove', true]],
            96: [['setSkillAIR', '跳招']],
            100: [['idle']],
          },
        },
        {
          label: '跳招',
          from: 105,
          frames: {
            105: [['move', -2, -2]],
            111: [
              ['movePercent', 2, 1],
              ['setTouchFloor', '落地', true],
              ['fx.shadow', 255, 0, 0],
            ],
            112: [['gotoAndPlay', '跳招loop']],
          },
        },
        {
          label: '跳招loop',
          from: 113,
          parts: [box('tzatm', 113, 123, DIVE)],
          frames: {
            124: [['loop', '跳招loop']],
          },
        },
        {
          label: '砍1',
          from: 131,
          parts: [box('k1atm', 135, 136)],
          frames: {
            133: [
              ['movePercent', 0.3, 0],
              ['dampingPercent', 0.03, 0],
            ],
            137: [['setAttack', '砍2'], ['setBisha']],
            145: [['idle']],
          },
        },
        {
          label: '砍2',
          from: 150,
          parts: [box('k2atm', 155, 156)],
          frames: {
            153: [
              ['movePercent', 0.5, 0],
              ['dampingPercent', 0.05, 0],
            ],
            158: [['setAttack', '砍3'], ['setBisha'], ['setSkill2']],
            166: [['endAct']],
            168: [['idle']],
          },
        },
        {
          label: '砍3',
          from: 170,
          parts: [box('k3atm', 176, 177)],
          frames: {
            174: [
              ['movePercent', 1.3, 0],
              ['dampingPercent', 0.1, 0],
            ],
            180: [['setAttack', '砍4'], ['setBishaSUPER'], ['setBisha'], ['setSkill1'], ['setZhao2']],
            190: [['endAct']],
            197: [['idle']],
          },
        },
        {
          label: '砍4',
          from: 199,
          parts: [box('k4atm', 203, 204)],
          frames: {
            201: [
              ['movePercent', 1, 0],
              ['dampingPercent', 0.05, 0],
            ],
            209: [['setBishaUP'], ['setZhao3'], ['setDash']],
            219: [['idle']],
          },
        },
        {
          label: '砍技1',
          from: 223,
          parts: [box('kj1atm', 229, 232, [5, -62, 105, 52])],
          frames: {
            224: [['addQi', 10]],
            228: [['movePercent', 1.5, 0]],
            234: [['dampingPercent', 0.1, 0]],
            245: [['idle']],
          },
        },
        {
          label: '砍技2',
          from: 253,
          parts: [box('kj2atm', 257, 258)],
          frames: {
            254: [['addQi', 10]],
            262: [['fx.shine', 0xf81020]],
            269: [['justHitToPlay', 'kj2', '砍技2HIT', false, false]],
            271: [['endAct']],
            285: [['idle']],
          },
        },
        {
          label: '砍技2HIT',
          from: 286,
          parts: [box('kj21atm', 290, 291)],
          frames: {
            288: [
              ['movePercent', 1.5, 0],
              ['dampingPercent', 0.15, 0],
            ],
            295: [['endAct']],
            308: [['idle']],
          },
        },
        {
          label: '招1',
          from: 337,
          parts: [box('zh1atm', 339, 340), box('zh11atm', 343, 344)],
          frames: {
            338: [['addQi', 5]],
            341: [['fx.shine', 0xf81020]],
            350: [['setAttack', '砍1']],
            357: [['endAct']],
            361: [['idle']],
          },
        },
        {
          label: '招2',
          from: 365,
          parts: [box('zh2atm', 369, 370)],
          frames: {
            366: [['addQi', 10]],
            372: [['fx.shine', 0xf81020]],
            379: [['endAct']],
            385: [['idle']],
          },
        },
        {
          label: '招3',
          from: 402,
          parts: [box('zh3atm', 406, 407)],
          frames: {
            403: [['addQi', 5]],
            411: [['fx.shine', 0xeed630]],
            431: [['idle']],
          },
        },
        {
          label: '摔1',
          from: 437,
          parts: [box('sh1atm', 438, 439), box('sh12atm', 446, 447)],
          frames: {
            438: [['addQi', 10]],
            452: [['idle']],
          },
        },
        {
          label: '摔2',
          from: 462,
          parts: [box('sh2atm', 463, 464), box('sh22atm', 473, 474)],
          frames: {
            463: [['addQi', 20]],
            481: [['idle']],
          },
        },
        {
          label: '必杀',
          from: 491,
          parts: [box('bs1atm', 529, 530, [-80, -62, 160, 62]), box('bs2atm', 549, 550, [-80, -62, 160, 62])],
          frames: {
            495: [['fx.bisha', false, 'face3']],
            522: [['movePercent', 2, 0], ['fx.endBisha']],
            527: [['movePercent', 0.5, 0]],
            557: [['fx.shine', 0x0098f8]],
            563: [['dampingPercent', 0.05, 0], ['fx.shine']],
            568: [['endAct']],
            582: [['idle']],
          },
        },
        {
          label: '上必杀',
          from: 589,
          frames: {
            589: [
              ['gotoAndPlay', '空中必杀'],
              ['fx.bisha', false, 'face5'],
            ],
          },
        },
        {
          label: '空中必杀',
          from: 590,
          parts: [box('sbsatm', 610, 611, DROP)],
          frames: {
            591: [['isApplyG', false]],
            592: [['fx.bisha', false, 'face5']],
            608: [['fx.endBisha']],
            612: [['fx.shake', 0, 5]],
            617: [['fx.shine']],
            618: [['fx.shine', 0x600018]],
            629: [['endAct']],
            638: [['idle']],
          },
        },
        {
          label: '超必杀',
          from: 655,
          parts: [box('cbsatm', 707, 708, PROP)],
          frames: {
            657: [['fx.bisha', true, 'face4']],
            661: [['fx.shine']],
            705: [['fx.endBisha']],
            709: [['fx.shine']],
            710: [['fx.shine', 0x650a0c]],
            746: [['endAct']],
            760: [['idle']],
          },
        },
        { label: '防御', from: 778 },
        { label: '防御恢复', from: 784 },
        { label: '被打', from: 798 },
        { label: '击飞', from: 811 },
        { label: '击飞_落', from: 816 },
        { label: '击飞_弹', from: 826 },
        { label: '击飞_倒', from: 835 },
        {
          label: '击飞_起',
          from: 844,
          frames: {
            846: [['movePercent', 0.5, 0]],
            850: [['idle']],
          },
        },
        {
          label: '起身',
          from: 875,
          frames: {
            888: [['idle']],
          },
        },
        {
          label: '开场',
          from: 901,
          frames: {
            901: [['fx.startShake', 0, 3]],
            955: [['fx.endShake']],
            1000: [['fx.endShake']],
            1006: [['fx.endWanKai']],
            1016: [['idle']],
          },
        },
        {
          label: '胜利',
          from: 1035,
          frames: {
            1057: [['stop']],
          },
        },
        {
          label: '失败',
          from: 1065,
          frames: {
            1085: [['stop']],
          },
        },
        {
          label: '万解',
          from: 1095,
          frames: {
            1095: [['fx.startWanKai', 'face4']],
            1117: [['fx.startShake', 0, 3]],
            1124: [['fc.doWanKai']],
          },
        },
      ],
    },
    zivex_sw.forms[0],
  ],
  waiKai: true,
};
