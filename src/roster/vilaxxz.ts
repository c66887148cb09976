import { attack, type Box, box, check, type FighterTable, hit, point } from '../fighter/script/FighterTable';

/** Reaches far back, as the fighter has run past the target. */
const THROUGH: Box = [-130, -62, 230, 62];

export const vilaxxz: FighterTable = {
  id: 'vilaxxz',
  faces: { face1: 'bsface1', face2: 'bsface2' },
  forms: [
    {
      tuning: { speed: 12, jumpPower: 17, heavy: 3, defenseType: 1 },
      hits: [
        hit('tk', 30, 2, 8, -5, 400),
        hit('tk2', 40, 3, 4, 10, 500),
        hit('tk1', 100, 3, 10, -3, 0, 1),
        hit('tz', 150, 9, 5, 0, 0, 1),
        hit('k1', 20, 1, 4, 0, 400),
        hit('k2', 20, 1, 4, 0, 400),
        hit('k3', 50, 9, 6, -2, 500),
        hit('k4', 60, 9, 4, 2, 400),
        hit('k5', 80, 9, 8, -4, 700, 1),
        hit('kj1', 70, 3, 10, 0, 700),
        hit('kj12', 30, 1, 5, 0, 400),
        hit('kj13', 100, 9, 10, 0, 0, 1),
        hit('kj21', 30, 2, 3, -1, 400),
        hit('kj22', 30, 2, 4, -1, 400),
        hit('kj2', 50, 3, 8, -10, 800),
        hit('zh1', 150, 9, 15, 0, 0, 1),
        hit('zh2', 10, 11, 0, 0, 1000, 0, true),
        hit('zh21', 60, -1, 0, 0, 1000),
        hit('zh22', 10, -1, 10, -10, 0, 1),
        hit('zh3', 150, 9, 10, -10, 0, 1),
        hit('bs2', 25, 2, 0, 0, 500),
        hit('bs', 50, 7, 10, -10, 0, 1),
        hit('sbs', 300, 7, 20, 0, 0, 1),
        hit('kbs', 50, 4, 8, 4, 600),
        hit('kbs2', 150, 7, 15, 0, 0, 1),
        hit('cbs3', 30, 6, 60, 0, 1000),
        hit('cbs1', 30, 1, 60, 0, 1000),
        hit('cbs2', 50, 4, 0, 0, 1000),
        hit('cbs', 100, 7, 30, -20, 0, 1, true),
        hit('sh1', 0, 11, 0, 0, 1000, 0, true),
        hit('sh12', 50, 3, 5, -5, 1000),
        hit('sh2', 0, 11, 0, 0, 1000, 0, true),
        hit('sh22', 150, 9, 10, -10, 0, 1),
      ],
      length: 1583,
      moves: [
        { label: '站立', from: 0, repeat: true },
        {
          label: '走',
          from: 7,
          frames: {
            11: [['fx.walk']],
            13: [['loop', '走']],
          },
        },
        {
          label: '瞬步',
          from: 21,
          frames: {
            22: [['dash', 5], ['fx.dash']],
            26: [['dashStop']],
            29: [['idle']],
          },
        },
        { label: '起跳', from: 34 },
        { label: '跳', from: 39 },
        { label: '跳中', from: 44 },
        { label: '落', from: 49 },
        {
          label: '落地',
          from: 54,
          frames: {
            59: [['idle']],
          },
        },
        {
          label: '跳砍',
          from: 68,
          parts: [box('tkatm', 71, 72, [0, -50, 65, 100]), box('tk2atm', 77, 78, [0, -75, 115, 125])],
          frames: {
            69: [['setAirMove', true]],
            78: [
              ['setSkillAIR'],
              ['setBishaAIR'],
              ['if', ['justHit', 'tk2'], [['setAttackAIR', '跳砍0']], [['setAttackAIR', '跳砍1']]],
            ],
            82: [['setTouchFloor', '落地', true]],
            86: [['idle']],
          },
        },
        {
          label: '跳砍0',
          from: 94,
          frames: {
            95: [['fc.moveToTarget', -30, 0, true]],
            96: [['gotoAndPlay', '跳砍1']],
          },
        },
        {
          label: '跳砍1',
          from: 97,
          parts: [box('tk1atm', 98, 108, [0, -70, 80, 95])],
          frames: {
            97: [
              ['move', 14, -4],
              ['damping', 0.3, 0.1],
            ],
            112: [['endAct']],
            124: [['idle']],
          },
        },
        {
          label: '跳招',
          from: 140,
          parts: [box('tzatm', 151, 167, [-10, -60, 75, 80])],
          frames: {
            141: [
              ['isApplyG', false],
              ['fx.slowDown', 0.5],
            ],
            150: [
              ['isApplyG', true],
              ['setTouchFloor', '跳招2', true],
              ['movePercent', 1.5, 1],
              ['fx.shine', 0x52bdf7],
              ['fx.shadow', 110, -50, 255],
            ],
            168: [['endAct'], ['dampingPercent', 0.1, 0.1]],
            178: [['idle']],
          },
        },
        {
          label: '跳招2',
          from: 181,
          pose: '落地',
          frames: {
            182: [['fx.shake', 0, 3], ['fx.endShadow']],
            190: [['endAct']],
            202: [['idle']],
          },
        },
        {
          label: '砍1',
          from: 221,
          parts: [box('k1atm', 225, 226, [5, -60, 55, 40])],
          frames: {
            223: [
              ['move', 4, 0],
              ['damping', 0.4, 0],
            ],
            227: [['setAttack', '砍2']],
            233: [['endAct']],
            239: [['idle']],
          },
        },
        {
          label: '砍2',
          from: 246,
          parts: [box('k2atm', 250, 251, [5, -58, 65, 40])],
          frames: {
            248: [
              ['move', 7, 0],
              ['damping', 0.7, 0],
            ],
            259: [['setAttack', '砍3']],
            265: [['endAct']],
            268: [['idle']],
          },
        },
        {
          label: '砍3',
          from: 279,
          parts: [box('k3atm', 281, 282, [5, -60, 92, 44])],
          frames: {
            280: [
              ['move', 6, 0],
              ['damping', 0.4, 0],
            ],
            292: [['setBishaUP'], ['setZhao1'], ['setAttack', '砍4']],
            299: [['endAct']],
            306: [['idle']],
          },
        },
        {
          label: '砍4',
          from: 316,
          parts: [box('k4atm', 319, 320, [5, -60, 130, 40])],
          frames: {
            317: [['move', 10, 0]],
            323: [['damping', 2, 0]],
            329: [['setBishaSUPER'], ['setBisha'], ['setSkill1'], ['setAttack', '砍5']],
            336: [['endAct']],
            344: [['idle']],
          },
        },
        {
          label: '砍5',
          from: 358,
          parts: [box('k5atm', 359, 360, [5, -60, 104, 50])],
          frames: {
            359: [
              ['move', 8, 0],
              ['damping', 0.4, 0],
            ],
            373: [['setDash']],
            381: [['endAct']],
            389: [['idle']],
          },
        },
        {
          label: '砍技1',
          from: 401,
          parts: [check('kj10atm', 402, 419, [-80, -62, 160, 62])],
          frames: {
            402: [
              ['setHitTarget', 'kj10atm', '砍技11'],
              ['movePercent', 2, 0],
              ['fx.shadow', 110, -50, 255],
            ],
            403: [['addQi', 10], ['fx.dash']],
            412: [['dampingPercent', 0.2, 0]],
            415: [['fx.endShadow']],
            420: [['idle']],
          },
        },
        {
          label: '砍技11',
          from: 421,
          parts: [box('kj1atm', 425, 426, [-30, -60, 110, 55])],
          frames: {
            422: [['fx.shine']],
            428: [
              ['setBisha'],
              ['setSkill2'],
              ['setZhao1'],
              ['setSkill1', '砍技12'],
              ['setAttack', '砍技12'],
            ],
            435: [['endAct']],
            441: [['idle']],
          },
        },
        {
          label: '砍技12',
          from: 449,
          parts: [box('kj12atm', 458, 459, THROUGH), box('kj13atm', 470, 473, THROUGH)],
          frames: {
            450: [['fx.dash']],
            453: [
              ['move', 100, 0],
              ['damping', 50, 0],
            ],
            454: [['move', 7, 0]],
            455: [['endAct']],
            472: [
              ['damping', 0.5, 0],
              ['fx.shine', 0x52bdf7],
            ],
            480: [['endAct']],
            501: [['idle']],
          },
        },
        {
          label: '砍技2',
          from: 507,
          parts: [
            box('kj21atm', 512, 513, [-20, -70, 115, 70]),
            box('kj22atm', 520, 521, [-20, -80, 125, 80]),
            box('kj2atm', 528, 529, [-20, -90, 135, 90]),
          ],
          frames: {
            508: [['addQi', 10], ['fx.dash']],
            510: [['fc.moveToTarget', 50, 0, true]],
            511: [['fx.slowDown', 0.5]],
            514: [['move', 4, 0]],
            529: [['damping', 0.4, 0]],
            537: [['setBishaUP'], ['setZhao3'], ['setJump']],
            544: [['endAct']],
            550: [['idle']],
          },
        },
        {
          label: '招1',
          from: 571,
          parts: [box('zh1atm', 583, 586, [0, -80, 110, 80])],
          frames: {
            572: [['addQi', 5]],
            585: [['fx.shine', 0x52bdf7]],
            603: [['idle']],
          },
        },
        {
          label: '招2',
          from: 628,
          parts: [box('zh2atm', 632, 633, [0, -62, 85, 56])],
          frames: {
            629: [['addQi', 10]],
            642: [['fx.shine', 0x6a538b]],
            645: [['justHitToPlay', 'zh2', '招21', false]],
            656: [['idle']],
          },
        },
        {
          label: '招21',
          from: 657,
          parts: [
            point('move_mc', 658, 698, 45, -25),
            ...[667, 679, 690].map((at) => box('zh21atm', at, at + 1, [0, -110, 100, 110])),
            box('zh22atm', 702, 703, [0, -110, 110, 110]),
          ],
          frames: {
            658: [['moveTarget', { followmc: 'move_mc' }]],
            667: [
              ['fx.shine', 0x6a538b],
              ['fx.shake', 0, 4],
            ],
            679: [
              ['fx.shine', 0x6a538b],
              ['fx.shake', 0, 4],
            ],
            690: [
              ['fx.shine', 0x6a538b],
              ['fx.shake', 0, 4],
            ],
            699: [['moveTarget']],
            700: [['showTarget', true]],
            716: [['idle']],
          },
        },
        {
          label: '招3',
          from: 744,
          parts: [box('zh3atm', 748, 749)],
          frames: {
            745: [['addQi', 5]],
            750: [['fx.shine', 0x52bdf7]],
            766: [['endAct']],
            783: [['idle']],
          },
        },
        {
          label: '摔1',
          from: 793,
          parts: [box('sh1atm', 794, 795), box('sh12atm', 801, 802)],
          frames: {
            794: [['addQi', 10]],
            807: [['idle']],
          },
        },
        {
          label: '摔2',
          from: 816,
          parts: [box('sh2atm', 817, 818), box('sh22atm', 828, 829)],
          frames: {
            817: [['addQi', 20]],
            837: [['idle']],
          },
        },
        {
          label: '必杀',
          from: 848,
          parts: [attack('art1', 878, 'art1')],
          frames: {
            850: [['fx.bisha', false, 'face1']],
            875: [['fx.endBisha']],
            878: [
              ['fx.shine', 0],
              ['addAttacker', 'art1', { x: { moveToTarget: true, offset: 0 }, applyG: false }],
            ],
            941: [['idle']],
          },
        },
        {
          label: '上必杀',
          from: 955,
          parts: [box('sbsatm', 996, 997)],
          frames: {
            957: [['fx.bisha', false, 'face2']],
            994: [['fx.endBisha']],
            1001: [['fx.shine', 0]],
            1045: [['idle']],
          },
        },
        {
          label: '空中必杀',
          from: 1062,
          parts: [
            box('kbsatm', 1100, 1101, [-30, -110, 130, 250]),
            box('kbs2atm', 1115, 1116, [-50, -110, 270, 320]),
          ],
          frames: {
            1064: [['endAct']],
            1068: [['isApplyG', false]],
            1070: [['fx.bisha', false, '']],
            1095: [['fx.endBisha']],
            1098: [
              ['move', -5, -12],
              ['damping', 0.3, 0.3],
            ],
            1099: [['fx.shine', 0xef0000]],
            1130: [['idle']],
          },
        },
        {
          label: '超必杀',
          from: 1156,
          parts: [
            ...[1206, 1213, 1220, 1227, 1234, 1241].map((at) =>
              box('cbs2atm', at, at + 1, [-50, -125, 240, 125]),
            ),
            box('cbs1atm', 1248, 1249, [0, -125, 95, 125]),
            box('cbs3atm', 1248, 1249, [95, -125, 95, 125]),
            box('cbsatm', 1253, 1256, [-60, -140, 620, 140]),
          ],
          frames: {
            1158: [['fx.shine', 0x09e3e3]],
            1161: [['fx.bisha', true, 'face2']],
            1205: [['fx.endBisha']],
            1212: [['fx.shine', 0x52bdf7]],
            1288: [['idle']],
          },
        },
        { label: '防御', from: 1295 },
        { label: '防御恢复', from: 1301 },
        { label: '被打', from: 1315 },
        { label: '击飞', from: 1328 },
        { label: '击飞_落', from: 1333 },
        { label: '击飞_弹', from: 1343 },
        { label: '击飞_倒', from: 1352 },
        {
          label: '击飞_起',
          from: 1361,
          frames: {
            1365: [['move', 5, 0]],
            1367: [['stopMove']],
            1369: [['idle']],
          },
        },
        {
          label: '起身',
          from: 1381,
          frames: {
            1392: [['idle']],
          },
        },
        {
          label: '开场',
          from: 1426,
          frames: {
            1486: [['idle']],
          },
        },
        {
          label: '胜利',
          from: 1525,
          frames: {
            1546: [['stop']],
          },
        },
        {
          label: '失败',
          from: 1554,
          frames: {
            1574: [['stop']],
          },
        },
      ],
      clips: {
        art1: {
          length: 58,
          parts: [
            ...[4, 10, 16, 22, 28, 34, 40].map((at) => box('bs2atm', at, at + 1, [-60, -110, 120, 110])),
            box('bsatm', 47, 48, [-70, -120, 140, 120]),
          ],
        },
      },
    },
  ],
};
