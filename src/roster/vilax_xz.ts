import { attack, type Box, box, check, type FighterTable, hit } from '../fighter/script/FighterTable';

const SWORD: Box = [0, -62, 75, 52];
/** Reaches down to a target below the fighter. */
const STOMP: Box = [-60, -45, 125, 75];
/** The fire reaches farther than the wheel. */
const BLAZE: Box = [-60, -125, 300, 125];

export const vilax_xz: FighterTable = {
  id: 'vilax_xz',
  faces: { face1: 'bsface1', face2: 'bsface2' },
  forms: [
    {
      tuning: { speed: 12, jumpPower: 15, heavy: 3, defenseType: 1 },
      voices: { hurt: 'snd_hurt1', fly: 'snd_hurt1', die: 'snd_hurt1' },
      hits: [
        hit('tk', 30, 9, 2, 0, 500),
        hit('tz', 130, 7, 5, 10, 0, 1),
        hit('k1', 20, 1, 4, 0, 300),
        hit('k2', 20, 1, 4, 0, 400),
        hit('k3', 40, 1, 6, 0, 500),
        hit('k4', 60, 6, 8, -7, 500),
        hit('k5', 80, 7, 8, -8, 0, 1),
        hit('kj1', 30, 1, 2, 0, 700),
        hit('kj11', 40, 9, 0, 0, 600),
        hit('kj12', 80, 7, 5, -4, 0, 1),
        hit('kj21', 30, 2, 3, 0, 600),
        hit('kj2', 30, 7, 10, 5, 0, 1),
        hit('zh1', 100, 7, 7, 0, 0, 1),
        hit('zh11', 10, 2, 1, 0, 400),
        hit('zh2', 50, 5, 4, 0, 800),
        hit('zh21', 50, 5, 4, -7, 800),
        hit('zh22', 50, 5, 7, 9, 0, 1, true),
        hit('zh3', 60, 3, 5, -8, 600),
        hit('zh31', 30, 2, 3, -3, 400),
        hit('bs', 280, 7, 10, -10, 0, 1),
        hit('sbs', 260, 7, 12, -8, 0, 1),
        hit('kbs', 260, 7, 10, 10, 0, 1),
        hit('cbs1', 150, 5, 0, 0, 1000),
        hit('cbs2', 150, 7, 0, -3, 1000, 0, true),
        hit('cbs3', 20, 4, 0, -2, 1000),
        hit('cbs', 20, 4, 5, -10, 0, 1),
        hit('sh1', 0, 11, 0, 0, 1000, 0, true),
        hit('sh12', 50, 9, 3, -2, 1000),
        hit('sh2', 0, 11, 0, 0, 1000, 0, true),
        hit('sh22', 150, 7, 0, -8, 0, 1),
      ],
      length: 1579,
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
            22: [['dash', 3.5], ['fx.dash']],
            27: [['dashStop']],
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
          parts: [box('tkatm', 72, 73, [0, -50, 70, 105])],
          frames: {
            69: [
              ['setAirMove', true],
              ['isApplyG', false],
            ],
            77: [['endAct']],
            81: [['setSkillAIR'], ['setBishaAIR'], ['isApplyG', true]],
            85: [['idle']],
          },
        },
        {
          label: '跳招',
          from: 96,
          parts: [box('tzatm', 105, 109, STOMP)],
          frames: {
            97: [
              ['move', 0, -5],
              ['damping', 0, 0.5],
            ],
            105: [
              ['movePercent', 0, 1],
              ['fx.shadow', 0, 0, 0],
            ],
            109: [
              ['setTouchFloor', '跳招2', true],
              ['loop', '跳招loop'],
              ['fx.shine', 0x52bdf7],
            ],
          },
        },
        {
          label: '跳招loop',
          from: 110,
          parts: [box('tzatm', 110, 127, STOMP)],
          frames: {
            127: [['loop', '跳招loop']],
          },
        },
        {
          label: '跳招2',
          from: 128,
          pose: '落地',
          frames: {
            134: [['idle']],
          },
        },
        {
          label: '招30',
          from: 139,
          parts: [box('zh31atm', 143, 144, [-170, -75, 250, 75])],
          frames: {
            146: [['endAct']],
            158: [['idle']],
          },
        },
        {
          label: '砍1',
          from: 177,
          parts: [box('k1atm', 181, 182, SWORD)],
          frames: {
            179: [
              ['move', 4, 0],
              ['damping', 0.4, 0],
            ],
            184: [['setAttack', '砍2']],
            187: [['endAct']],
            191: [['idle']],
          },
        },
        {
          label: '砍2',
          from: 202,
          parts: [box('k2atm', 206, 207, SWORD)],
          frames: {
            204: [
              ['move', 7, 0],
              ['damping', 0.7, 0],
            ],
            212: [
              ['setAttack', '砍3'],
              ['setSkill1', '砍技1'],
            ],
            215: [['endAct']],
            225: [['idle']],
          },
        },
        {
          label: '砍3',
          from: 234,
          parts: [box('k3atm', 238, 239, [0, -62, 95, 52])],
          frames: {
            236: [
              ['move', 6, 0],
              ['damping', 0.4, 0],
            ],
            246: [['setAttack', '砍4'], ['setBisha']],
            251: [['endAct']],
            258: [['idle']],
          },
        },
        {
          label: '砍4',
          from: 271,
          parts: [box('k4atm', 278, 279, [0, -62, 105, 52])],
          frames: {
            273: [['move', 10, 0]],
            279: [['damping', 2, 0]],
            282: [
              ['setBishaSUPER'],
              ['setZhao3', '招3'],
              ['setSkill2', '砍技2'],
              ['setBishaUP'],
              ['setAttack', '砍5'],
            ],
            292: [['endAct']],
            300: [['idle']],
          },
        },
        {
          label: '砍5',
          from: 313,
          parts: [box('k5atm', 325, 326, [-40, -90, 185, 90]), attack('huo', 319, 'huo')],
          frames: {
            315: [['fc.moveOnce', 35, 0]],
            319: [['addAttacker', 'huo', { applyG: false }]],
            327: [
              ['move', 8, 0],
              ['damping', 4, 0],
            ],
            331: [['setBishaUP'], ['setBisha'], ['setDash']],
            334: [['endAct']],
            339: [['idle']],
          },
        },
        {
          label: '砍技1',
          from: 357,
          parts: [check('kj10atm', 358, 379, [-80, -62, 160, 62])],
          frames: {
            358: [
              ['setHitTarget', 'kj10atm', '砍技11'],
              ['movePercent', 2, 0],
              ['fx.shadow', 110, -50, 255],
            ],
            359: [['addQi', 10], ['fx.dash']],
            368: [['dampingPercent', 0.2, 0]],
            375: [['fx.endShadow']],
            380: [['idle']],
          },
        },
        {
          label: '砍技11',
          from: 386,
          parts: [
            box('kj1atm', 389, 390, [-80, -62, 160, 62]),
            box('kj11atm', 391, 392, [-80, -62, 160, 62]),
          ],
          frames: {
            387: [['fc.moveOnce', 100, 0]],
            388: [['fx.shine']],
            393: [
              ['setSkill1', '砍技12'],
              ['setAttack', '砍技12'],
              ['setZhao3', '招30'],
              ['setZhao1'],
              ['setBisha'],
            ],
            401: [['endAct']],
            410: [['idle']],
          },
        },
        {
          label: '砍技12',
          from: 415,
          parts: [attack('art1', 421, 'art1')],
          frames: {
            416: [['fc.setDirectToTarget']],
            421: [['addAttacker', 'art1', { x: { moveToTarget: true, offset: 0 }, applyG: false }]],
            433: [['endAct']],
            440: [['idle']],
          },
        },
        {
          label: '砍技2',
          from: 473,
          pose: '跳招',
          parts: [
            box('kj21atm', 479, 480, [-20, -62, 115, 92]),
            box('kj2atm', 485, 486, [-20, -62, 115, 92]),
            attack('huo', 484, 'huo_2'),
          ],
          frames: {
            474: [
              ['addQi', 10],
              ['isApplyG', false],
            ],
            476: [['fx.dash']],
            478: [
              ['fc.moveToTarget', 50, -30, true],
              ['fx.slowDown', 0.5],
            ],
            481: [
              ['move', -3, -3],
              ['damping', 0.3, 0.3],
            ],
            484: [
              ['move', -7, -7],
              ['damping', 0.3, 0.3],
              ['addAttacker', 'huo', { applyG: false }],
            ],
            492: [['endAct']],
            496: [['isApplyG', true]],
            510: [['idle']],
          },
        },
        {
          label: '招1',
          from: 537,
          parts: [attack('fenshen', 543, 'fenshen')],
          frames: {
            538: [['fc.setDirectToTarget']],
            539: [['addQi', 5]],
            543: [['spawn', 'fenshen']],
            564: [['idle']],
          },
        },
        {
          label: '招2',
          from: 595,
          frames: {
            596: [['addQi', 10]],
            599: [['gotoAndPlay', '招20']],
          },
        },
        {
          label: '招20',
          from: 600,
          parts: [box('zh2atm', 604, 605, [0, -70, 90, 64])],
          frames: {
            609: [['fx.shine', 0x6a538b]],
            618: [['justHitToPlay', 'zh2', '招21', false, true]],
            626: [['idle']],
          },
        },
        {
          label: '招21',
          from: 629,
          parts: [box('zh21atm', 633, 634, [0, -90, 160, 90]), box('zh22atm', 645, 648, [0, -150, 210, 150])],
          frames: {
            630: [['fx.shine', 0x6a538b]],
            668: [['idle']],
          },
        },
        {
          label: '招3',
          from: 698,
          parts: [attack('huo', 706, 'huo_3')],
          frames: {
            699: [['fc.setDirectToTarget']],
            700: [['addQi', 5]],
            706: [
              ['fx.shine', 0x52bdf7],
              ['addAttacker', 'huo', { applyG: false }],
            ],
            718: [['setZhao2', '招22'], ['setBishaUP', '上必杀1'], ['setSkill2']],
            723: [['endAct']],
            732: [['idle']],
          },
        },
        {
          label: '摔1',
          from: 748,
          parts: [box('sh1atm', 749, 750), box('sh12atm', 757, 758)],
          frames: {
            749: [['addQi', 20]],
            764: [['idle']],
          },
        },
        {
          label: '摔2',
          from: 777,
          parts: [box('sh2atm', 778, 779), box('sh22atm', 796, 797)],
          frames: {
            778: [['addQi', 20]],
            813: [['idle']],
          },
        },
        {
          label: '必杀',
          from: 832,
          parts: [attack('fenshen', 864, 'fenshen_2')],
          frames: {
            834: [['fx.bisha', false, 'face1']],
            863: [['fx.endBisha'], ['move', 6, 0], ['damping', 0.4, 0]],
            864: [
              ['fx.shine', 0],
              ['spawn', 'fenshen', { applyG: false }],
            ],
            890: [['idle']],
          },
        },
        {
          label: '上必杀',
          from: 942,
          frames: {
            944: [['gotoAndPlay', '上必杀1']],
          },
        },
        {
          label: '上必杀1',
          from: 945,
          parts: [attack('sbsmc', 977, 'sbsmc')],
          frames: {
            948: [['fx.bisha', false, 'face2']],
            977: [
              ['fx.endBisha'],
              [
                'addAttacker',
                'sbsmc',
                { x: { moveToTarget: true, offset: 0, range: [50, 300] }, applyG: false },
              ],
            ],
            980: [['fx.shine', 0]],
            1015: [['idle']],
            1019: [['endAct']],
          },
        },
        {
          label: '空中必杀',
          from: 1064,
          parts: [box('kbsatm', 1090, 1091)],
          frames: {
            1066: [
              ['fx.bisha', false, ''],
              ['isApplyG', false],
            ],
            1086: [['fx.endBisha']],
            1088: [
              ['move', -5, -10],
              ['damping', 0.3, 0.3],
              ['fx.shine', 0xef0000],
            ],
            1120: [['isApplyG', true], ['idle']],
          },
        },
        {
          label: '超必杀',
          from: 1152,
          parts: [
            box('cbs1atm', 1216, 1217, BLAZE),
            box('cbs2atm', 1233, 1234, BLAZE),
            box('cbs3atm', 1250, 1251, BLAZE),
            box('cbsatm', 1267, 1268, BLAZE),
          ],
          frames: {
            1154: [['fx.shine', 0x09e3e3]],
            1157: [['fx.bisha', true, 'face2']],
            1192: [['fx.slowDown', 1]],
            1214: [['fx.endBisha']],
            1218: [['fx.shine', 0x52bdf7]],
            1284: [['idle']],
          },
        },
        { label: '防御', from: 1291 },
        { label: '防御恢复', from: 1297 },
        { label: '被打', from: 1311 },
        { label: '击飞', from: 1324 },
        { label: '击飞_落', from: 1329 },
        { label: '击飞_弹', from: 1339 },
        { label: '击飞_倒', from: 1348 },
        {
          label: '击飞_起',
          from: 1357,
          frames: {
            1361: [['move', 5, 0]],
            1363: [['stopMove']],
            1365: [['idle']],
          },
        },
        {
          label: '起身',
          from: 1377,
          frames: {
            1388: [['idle']],
          },
        },
        {
          label: '开场',
          from: 1389,
          frames: {
            1445: [['idle']],
          },
        },
        {
          label: '胜利',
          from: 1521,
          frames: {
            1542: [['stop']],
          },
        },
        {
          label: '失败',
          from: 1550,
          frames: {
            1570: [['stop']],
          },
        },
      ],
      clips: {
        huo: { length: 24 },
        art1: { length: 24, parts: [box('kj12atm', 4, 5)] },
        huo_2: { length: 24 },
        fenshen: {
          length: 48,
          moves: [{ label: 'hit', from: 36 }],
          frames: {
            1: [
              ['move', 8, 0],
              ['setHitTarget', 'zh10atm', 'hit'],
            ],
            35: [['removeSelf']],
            37: [['damping', 10, 0]],
            47: [['endAct']],
          },
          parts: [
            box('zh11atm', 38, 39, [-30, -100, 96, 100]),
            box('zh1atm', 42, 43, [-30, -100, 96, 100]),
            check('zh10atm', 1, 35),
          ],
        },
        huo_3: {
          length: 24,
          parts: [box('zh3atm', 5, 6, [-30, -100, 135, 100]), box('zh31atm', 14, 15, [-30, -100, 135, 100])],
        },
        fenshen_2: {
          length: 28,
          moves: [{ label: 'hit', from: 23 }],
          frames: {
            1: [
              ['move', 13, 0],
              ['setHitTarget', 'mian', 'hit'],
            ],
            22: [['removeSelf']],
            24: [
              ['move', 5, 0],
              ['damping', 0.1, 0],
            ],
            27: [['endAct']],
          },
          parts: [check('mian', 1, 22), box('bsatm', 23, 26, [-50, -110, 140, 110])],
        },
        sbsmc: { length: 24, parts: [box('sbsatm', 4, 5, [-60, -120, 120, 120])] },
      },
    },
  ],
  gaps: ['招22'],
};
