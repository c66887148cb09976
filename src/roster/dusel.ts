import { attack, box, check, type FighterTable, hit, point } from '../fighter/script/FighterTable';
import { duselpm } from './duselpm';

export const dusel: FighterTable = {
  id: 'dusel',
  faces: { face1: 'bsface1', face2: 'bsface2', face3: 'bsface3' },
  forms: [
    {
      tuning: { speed: 12, jumpPower: 16, heavy: 3, defenseType: 1 },
      hits: [
        hit('tk', 50, 1, -1, -2, 500),
        hit('tk1', 50, 6, 5, 10, 600, 1),
        hit('k1', 20, 2, 1, 0, 300),
        hit('k2', 30, 2, 2, 0, 300),
        hit('k3', 40, 3, 2, 0, 300),
        hit('k4', 40, 6, 4, 0, 400),
        hit('k5', 60, 3, 10, 0, 0, 1),
        hit('kj1', 50, 1, 3, 0, 600),
        hit('kj12', 60, 6, 15, 0, 0, 1),
        hit('kj2', 30, 1, 3, 0, 500),
        hit('zh1', 30, 1, 0, -3, 500),
        hit('zh2', 130, 5, 15, -3, 0, 1),
        hit('zh3', 5, 11, 0, -1, 1000, 0, true),
        hit('zh31', 13, 1, 0, -1, 1000, 0, true),
        hit('zh32', 13, 1, 5, -1, 1000, 1, true),
        hit('bs', 20, 4, 2, 0, 800),
        hit('bs1', 30, 7, 5, 0, 0, 1),
        hit('sbs', 0, 10, 0, 0, 1000, 0, true),
        hit('sbs1', 30, 6, 0, -1, 1000, 0, true),
        hit('sbs2', 10, 2, 0, -1, 1000, 0, true),
        hit('sbs3', 90, 7, 18, -2, 0, 1, true),
        hit('sbs4', 0, 11, 0, 0, 1000, 0, true),
        hit('cbs1', 100, 5, 20, 0, 1000),
        hit('cbs', 150, 5, 20, -10, 0, 1, true),
        hit('sh1', 0, 11, 0, 0, 1000, 0, true),
        hit('sh12', 50, 0, -7, 2, 1000),
        hit('sh2', 0, 11, 0, 0, 1000, 0, true),
        hit('sh22', 50, 6, 0, 0, 500),
        hit('sh23', 50, 3, 15, -5, 0, 1),
      ],
      length: 1310,
      moves: [
        { label: '站立', from: 0, repeat: true },
        {
          label: '走',
          from: 9,
          frames: {
            12: [['fx.walk']],
            21: [['fx.walk']],
            29: [['loop', '走']],
          },
        },
        {
          label: '瞬步',
          from: 36,
          frames: {
            37: [['fx.dash']],
            40: [['movePercent', 4.5, 0]],
            44: [['stopMove']],
            52: [['idle']],
          },
        },
        {
          label: '起跳',
          from: 55,
        },
        {
          label: '跳',
          from: 60,
        },
        {
          label: '跳中',
          from: 65,
        },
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
          parts: [box('tkatm', 89, 94, [-10, -50, 70, 95]), box('tk1atm', 95, 96, [-10, -50, 75, 95])],
          frames: {
            103: [['idle']],
          },
        },
        {
          label: '跳招',
          from: 104,
          frames: {
            104: [['gotoAndPlay', '招1']],
          },
        },
        {
          label: '招1',
          from: 105,
          frames: {
            113: [['fc.moveToTarget', 40, 0, true]],
            124: [['idle']],
          },
        },
        {
          label: '砍1',
          from: 133,
          parts: [box('k1atm', 134, 135, [5, -58, 64, 40])],
          frames: {
            133: [
              ['movePercent', 0.5, 0],
              ['dampingPercent', 0.1, 0],
            ],
            139: [['setAttack', '砍2']],
            144: [['endAct']],
            147: [['idle']],
          },
        },
        {
          label: '砍2',
          from: 152,
          parts: [box('k2atm', 154, 155, [5, -58, 72, 40])],
          frames: {
            160: [
              ['setAttack', '砍3'],
              ['setSkill2', '砍技21'],
            ],
            165: [['endAct']],
            170: [['idle']],
          },
        },
        {
          label: '砍3',
          from: 171,
          parts: [box('k3atm', 177, 178, [5, -58, 75, 40])],
          frames: {
            174: [
              ['movePercent', 1, 0],
              ['dampingPercent', 0.1, 0],
            ],
            182: [['setAttack', '砍4'], ['setSkill1'], ['setZhao2']],
            186: [['endAct']],
            191: [['idle']],
          },
        },
        {
          label: '砍4',
          from: 194,
          parts: [box('k4atm', 195, 196)],
          frames: {
            195: [
              ['movePercent', 0.5, 0],
              ['dampingPercent', 0.05, 0],
            ],
            201: [
              ['setBishaSUPER'],
              ['setBisha'],
              ['setBishaUP'],
              ['setZhao2'],
              ['setAttack', '砍5'],
              ['setDash'],
            ],
            206: [['endAct']],
            210: [['idle']],
          },
        },
        {
          label: '砍5',
          from: 212,
          parts: [box('k5atm', 216, 218, [5, -58, 60, 40])],
          frames: {
            216: [
              ['movePercent', 1, 0],
              ['dampingPercent', 0.1, 0],
            ],
            220: [['endAct']],
            227: [['idle']],
          },
        },
        {
          label: '砍技1',
          from: 231,
          parts: [box('kj1atm', 234, 236), box('kj1atm', 239, 241), box('kj12atm', 248, 250)],
          frames: {
            231: [
              ['movePercent', 1, 0],
              ['dampingPercent', 0.1, 0],
              ['fx.shadow', -100, -100, -100],
            ],
            232: [['addQi', 10]],
            238: [
              ['movePercent', 1, 0],
              ['dampingPercent', 0.1, 0],
            ],
            248: [
              ['movePercent', 1, 0],
              ['dampingPercent', 0.1, 0],
            ],
            251: [['fx.endShadow']],
            253: [['endAct']],
            266: [['idle']],
            272: [['idle']],
          },
        },
        {
          label: '招3',
          from: 273,
          parts: [box('zh3atm', 276, 278)],
          frames: {
            282: [['justHitToPlay', 'zh3', '招32', false, false]],
            284: [['endAct']],
            290: [['idle']],
          },
        },
        {
          label: '招32',
          from: 295,
          parts: [attack('zh3mc', 310, 'zh3mc')],
          frames: {
            296: [['showTarget', false]],
            310: [['spawn', 'zh3mc', { applyG: false }]],
            335: [['idle']],
          },
        },
        {
          label: '招2',
          from: 347,
          parts: [box('zh2atm', 351, 365)],
          frames: {
            348: [['addQi', 5]],
            367: [['endAct']],
            373: [['idle']],
            381: [['idle']],
          },
        },
        {
          label: '砍技2',
          from: 382,
          parts: [check('kj20atm', 384, 400, [-10, -62, 75, 62])],
          frames: {
            382: [
              ['addQi', 10],
              ['movePercent', 2, 0],
              ['setHitTarget', 'kj20atm', '砍技21'],
              ['fx.shadow', -100, -100, -100],
            ],
            400: [['idle']],
          },
        },
        {
          label: '砍技21',
          from: 401,
          parts: [box('kj2atm', 403, 406, [5, -62, 70, 52]), box('kj2atm', 407, 413, [5, -62, 105, 52])],
          frames: {
            401: [
              ['movePercent', 1, 0],
              ['dampingPercent', 0.1, 0],
            ],
            414: [['setAttack', '砍3'], ['setZhao2'], ['setDash']],
            420: [['endAct']],
            432: [['idle']],
          },
        },
        {
          label: '摔1',
          from: 440,
          parts: [point('move_mc', 440, 445), box('sh1atm', 442, 443), box('sh12atm', 447, 448)],
          frames: {
            440: [['moveTarget', { followmc: 'move_mc' }]],
            441: [['addQi', 10]],
            446: [['moveTarget']],
            453: [['idle']],
          },
        },
        {
          label: '摔2',
          from: 459,
          parts: [
            point('move_mc', 459, 463),
            box('sh2atm', 461, 462),
            box('sh22atm', 466, 467),
            box('sh22atm', 472, 473),
            box('sh23atm', 483, 484),
          ],
          frames: {
            459: [['moveTarget', { followmc: 'move_mc' }]],
            460: [['addQi', 10]],
            464: [['moveTarget']],
            481: [
              ['movePercent', 1, 0],
              ['dampingPercent', 0.1, 0],
            ],
            491: [['idle']],
          },
        },
        {
          label: '必杀',
          from: 499,
          parts: [
            box('bsatm', 518, 530, [-30, -110, 210, 110]),
            box('bsatm', 531, 543, [-30, -110, 240, 110]),
            box('bsatm', 544, 556, [-30, -110, 270, 110]),
            box('bsatm', 557, 570, [-30, -110, 300, 110]),
            box('bs1atm', 574, 578, [-40, -110, 330, 110]),
          ],
          frames: {
            500: [['fx.bisha', false, 'face1']],
            515: [['fx.endBisha']],
            579: [['endAct']],
            594: [['idle']],
          },
        },
        {
          label: '上必杀',
          from: 599,
          parts: [point('move_mc', 619, 667), check('sbs0ckm', 619, 667)],
          frames: {
            600: [['fx.bisha', false, 'face1']],
            617: [['fx.endBisha']],
            619: [
              ['setHitTarget', 'sbs0ckm', '上必杀2'],
              ['moveTarget', { followmc: 'move_mc', speed: 8 }],
            ],
            668: [['moveTarget'], ['moveTarget']],
            677: [['idle']],
          },
        },
        {
          label: '上必杀2',
          from: 680,
          parts: [
            box('sbs4atm', 682, 683),
            box('sbs1atm', 696, 705),
            box('sbs2atm', 706, 737),
            box('sbs3atm', 738, 742, [0, -140, 120, 140]),
          ],
          frames: {
            685: [['showTarget', false]],
            743: [['showTarget', true]],
            759: [['idle']],
          },
        },
        {
          label: '超必杀',
          from: 770,
          parts: [
            box('cbs1atm', 890, 894, [-20, -110, 340, 110]),
            box('cbs1atm', 895, 899, [-20, -110, 440, 110]),
            box('cbs1atm', 900, 904, [-20, -110, 540, 110]),
            box('cbsatm', 905, 926, [0, -110, 640, 110]),
          ],
          frames: {
            772: [['fx.bisha', true, 'face2']],
            886: [['fx.endBisha']],
            887: [
              ['move', -10, 0],
              ['damping', 2, 0],
            ],
            958: [['endAct']],
            971: [['idle']],
          },
        },
        { label: '防御', from: 1009 },
        { label: '防御恢复', from: 1018 },
        { label: '被打', from: 1041 },
        { label: '击飞', from: 1054 },
        { label: '击飞_落', from: 1059 },
        {
          label: '击飞_弹',
          from: 1069,
          frames: {
            1072: [['stop']],
          },
        },
        { label: '击飞_倒', from: 1078 },
        {
          label: '击飞_起',
          from: 1087,
          frames: {
            1094: [['idle']],
          },
        },
        {
          label: '起身',
          from: 1105,
          frames: {
            1116: [['idle']],
          },
        },
        {
          label: '开场',
          from: 1130,
          frames: {
            1163: [['idle']],
          },
        },
        {
          label: '胜利',
          from: 1191,
          frames: {
            1221: [['stop']],
          },
        },
        {
          label: '失败',
          from: 1251,
          frames: {
            1266: [['stop']],
          },
        },
        {
          label: '万解',
          from: 1282,
          frames: {
            1285: [['fx.startWanKai']],
            1289: [['fc.doWanKai']],
          },
        },
      ],
      clips: {
        zh3mc: {
          length: 67,
          look: 'slashes',
          frames: {
            58: [['showTarget', true]],
          },
          parts: [
            box('zh31atm', 0, 57, [-30, -100, 135, 100]),
            box('zh32atm', 58, 65, [-30, -100, 135, 100]),
          ],
        },
      },
    },
    duselpm.forms[0],
  ],
  waiKai: true,
  gaps: [
    'bsface1',
    'kj13',
    'kj14',
    'sbs',
    'tarnokJB',
    'tk3',
    'tk4',
    'zh1',
    'zh11',
    'zh12',
    'zh13',
    'zh14',
    'zh21',
    'zh22',
    'zh23',
  ],
};
