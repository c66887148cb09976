import { box, check, type FighterTable, hit, shot } from '../fighter/script/FighterTable';

export const zivex_ld: FighterTable = {
  id: 'zivex_ld',
  faces: { face1: 'bsface1', face2: 'bsface2', face3: 'bsface3', face4: 'bsface4' },
  forms: [
    {
      tuning: { speed: 13, jumpPower: 16, heavy: 3, defenseType: 1 },
      hits: [
        hit('tk', 50, 6, 4, 8, 400),
        hit('tz', 80, 5, 6, 8, 400, 1),
        hit('k1', 20, 2, 2, 0, 300),
        hit('k2', 30, 3, 4, 0, 400),
        hit('k3', 40, 2, 4, 0, 500),
        hit('k4', 50, 3, 10, -3, 500),
        hit('k5', 70, 5, 8, -1, 0, 1),
        hit('kj1', 20, 2, 4, 0, 500),
        hit('kj12', 100, 3, 12, 0, 600),
        hit('kj2', 100, 3, 8, -11, 700),
        hit('kj22', 20, 2, 0.5, 0, 400),
        hit('kj23', 60, 3, 5, 8, 300, 1),
        hit('kj24', 40, 3, 5, 0, 400),
        hit('kj25', 40, 3, 4, -7, 500),
        hit('zh1', 120, 7, 6, -4, 300, 1),
        hit('zh2', 100, 3, 5, 0, 500, 0, true),
        hit('zh22', 100, 3, -4, -3, 800, 0, true),
        hit('zh3', 40, 5, 9, 0, 500, 1),
        hit('zh32', 10, 4, 0, 0, 500),
        hit('sh1', 10, 11, 0, 0, 1000, 0, true),
        hit('sh12', 60, 3, 6, 0, 1000),
        hit('sh2', 40, 3, 3, -8, 1000),
        hit('sh21', 20, 4, 0, 8, 1000),
        hit('sh22', 30, 4, 10, 0, 1000, 1),
        hit('bs', 420, 7, 8, -10, 500, 1),
        { ...hit('sbs', 60, 7, 12, -6, 800, 1), checkDirect: false },
        hit('sbs1', 20, 4, 0.1, 0, 500),
        hit('sbs2', 30, 5, 10, 0, 1000),
        hit('sbs3', 10, 1, 0, 6, 500),
        hit('sbs4', 20, 4, 0, 0, 1000),
        hit('cbs2', 20, 4, 0, 0, 2000),
        hit('cbs3', 20, 4, 0, -0.3, 2000),
        hit('cbs', 250, 5, 20, -20, 0, 1, true),
        hit('kj13', 10, 1, 0, 12, 500),
        hit('kbs1', 20, 4, 0, 0, 500),
        hit('kbs', 30, 5, 8, -8, 300, 1),
        hit('cbs1', 40, 1, 14, -4, 2000),
        hit('cbs4', 40, 4, 0, -0.2, 2000, 0, true),
        hit('cbs5', 80, 7, 15, -15, 1000, 1, true),
      ],
      length: 2130,
      moves: [
        { label: '站立', from: 0, repeat: true },
        {
          label: '走',
          from: 9,
          frames: {
            13: [['fx.walk']],
            18: [['fx.walk']],
            22: [['loop', '走']],
          },
        },
        {
          label: '瞬步',
          from: 29,
          frames: {
            30: [['dash', 3.2], ['setBisha'], ['setBishaUP'], ['setBishaSUPER'], ['fx.shadow', 255, 60, 0]],
            39: [['dashStop']],
            44: [['idle']],
          },
        },
        { label: '起跳', from: 49 },
        { label: '跳', from: 54 },
        { label: '跳中', from: 59 },
        { label: '落', from: 64 },
        {
          label: '落地',
          from: 69,
          frames: {
            74: [['idle']],
          },
        },
        {
          label: '跳砍',
          from: 80,
          parts: [box('tkatm', 83, 85)],
          frames: {
            80: [['setAirMove', true]],
            87: [['setSkillAIR', '跳招']],
            91: [['idle']],
          },
        },
        {
          label: '跳招',
          from: 96,
          parts: [shot('tzatm', 100, 'tz')],
          frames: {
            97: [['addQi', 5]],
            100: [
              [
                'fire',
                'tzatm',
                { x: { start: 6, add: 2, max: 18 }, y: { start: 6, add: 2, max: 20 }, hold: 100, hits: 2 },
              ],
              ['move', -6, -6],
              ['damping', 0.5, 0.5],
              ['fx.shine', 9697014],
            ],
            116: [['endAct']],
            127: [['idle']],
          },
        },
        {
          label: '砍1',
          from: 136,
          parts: [box('k1atm', 139, 141, [5, -60, 50, 40])],
          frames: {
            138: [['movePercent', 0.25, 0]],
            142: [['stopMove']],
            148: [['setAttack', '砍2'], ['setZhao1'], ['setBisha']],
            152: [['idle']],
          },
        },
        {
          label: '砍2',
          from: 157,
          parts: [box('k2atm', 161, 163)],
          frames: {
            160: [['movePercent', 0.5, 0]],
            166: [['setAttack', '砍3'], ['setZhao1'], ['setBisha'], ['setSkill2']],
            167: [['stopMove']],
            175: [['idle']],
          },
        },
        {
          label: '砍3',
          from: 177,
          parts: [box('k3atm', 182, 184)],
          frames: {
            181: [
              ['movePercent', 0.7, 0],
              ['dampingPercent', 0.1, 0],
            ],
            185: [['stopMove']],
            188: [['setBishaSUPER'], ['setSkill1'], ['setZhao2'], ['setAttack', '砍4']],
            194: [['endAct']],
            200: [['idle']],
          },
        },
        {
          label: '砍4',
          from: 203,
          parts: [box('k4atm', 206, 208)],
          frames: {
            205: [['movePercent', 0.7, 0]],
            213: [
              ['setBishaUP'],
              ['setZhao3'],
              ['setDash'],
              ['setAttack', '砍5'],
              ['setSkill1'],
              ['setSkill2'],
              ['stopMove'],
            ],
            221: [['endAct']],
            226: [['idle']],
          },
        },
        {
          label: '砍5',
          from: 230,
          parts: [box('k4atm', 235, 237, [5, -60, 80, 40])],
          frames: {
            234: [['movePercent', 0.7, 0]],
            238: [['stopMove']],
            241: [['setAttack', '砍6'], ['setSkill1'], ['setSkill2'], ['setZhao3']],
            247: [['endAct']],
            254: [['idle']],
          },
        },
        {
          label: '砍6',
          from: 260,
          parts: [check('k60atm', 265, 278)],
          frames: {
            261: [['addQi', 10]],
            265: [['setHitTarget', 'k60atm', '砍62'], ['movePercent', 1.5, 0], ['fx.dash']],
            279: [['gotoAndPlay', '砍62']],
          },
        },
        {
          label: '砍62',
          from: 280,
          parts: [box('k5atm', 283, 285)],
          frames: {
            289: [['endAct']],
            302: [['idle']],
          },
        },
        {
          label: '砍技1',
          from: 309,
          parts: [box('kj1atm', 314, 316), box('kj13atm', 319, 321)],
          frames: {
            310: [['addQi', 10]],
            313: [
              ['movePercent', 1, 0],
              ['dampingPercent', 0.05, 0],
            ],
            325: [['setZhao1'], ['setZhao2'], ['setSkill1', '砍技12']],
            329: [['stopMove']],
            330: [['endAct']],
            341: [['idle']],
          },
        },
        {
          label: '砍技12',
          from: 343,
          parts: [box('kj12atm', 347, 349)],
          frames: {
            344: [['addQi', 10]],
            346: [['movePercent', 1.8, 0]],
            349: [['stopMove']],
            353: [['setBisha'], ['setBishaUP'], ['setZhao1'], ['setZhao3']],
            359: [['endAct']],
            371: [['idle']],
          },
        },
        {
          label: '砍技2',
          from: 420,
          parts: [box('kj2atm', 427, 429, [0, -70, 95, 70])],
          frames: {
            421: [
              ['addQi', 10],
              ['fx.shadow', 255, 60, 0],
            ],
            424: [['dampingPercent', 0.1, 0]],
            425: [['fx.shine', 16776960], ['fx.endShadow']],
            431: [['justHitToPlay', 'kj2', '砍技22', false]],
            438: [['endAct']],
            443: [['idle']],
          },
        },
        {
          label: '砍技22',
          from: 448,
          parts: [
            box('kj22atm', 457, 459, [-10, -80, 90, 140]),
            box('kj24atm', 463, 465, [-10, -80, 90, 140]),
            box('kj25atm', 470, 472, [-10, -80, 100, 140]),
          ],
          frames: {
            449: [['addQi', 5]],
            450: [['fx.dash']],
            451: [['fx.shine', 16776960]],
            456: [
              ['fc.moveToTarget', -30, 0, true],
              ['isApplyG', false],
            ],
            476: [
              ['setSkill2', '砍技23'],
              ['setBishaUP', '空中必杀'],
              ['setBisha', '空中必杀'],
            ],
            482: [['endAct']],
            489: [['idle']],
          },
        },
        {
          label: '砍技23',
          from: 495,
          parts: [box('kj23atm', 498, 500, [-40, -100, 170, 190])],
          frames: {
            496: [
              ['addQi', 10],
              ['isApplyG', false],
            ],
            507: [['idle']],
          },
        },
        {
          label: '招1',
          from: 518,
          parts: [shot('zh1atm', 528, 'zh1')],
          frames: {
            519: [['addQi', 10]],
            528: [
              ['fire', 'zh1atm', { x: { start: 15, add: 2, max: 30 }, y: 0, hold: 120, hits: 2 }],
              ['fx.shine'],
            ],
            548: [['endAct']],
            564: [['idle']],
          },
        },
        {
          label: '招2',
          from: 568,
          parts: [box('zh2atm', 571, 573)],
          frames: {
            569: [['addQi', 10]],
            577: [['setZhao1'], ['setZhao2', '招22'], ['setBisha'], ['setBishaSUPER', 'art2']],
            584: [['endAct']],
            594: [['idle']],
          },
        },
        {
          label: '招22',
          from: 599,
          parts: [box('zh22atm', 602, 604)],
          frames: {
            600: [['addQi', 10]],
            601: [
              ['movePercent', 1.5, 0],
              ['dampingPercent', 0.1, 0],
            ],
            607: [['stopMove']],
            608: [['setSkill2'], ['setSkill1'], ['setBishaUP', 'art1']],
            616: [['endAct']],
            624: [['idle']],
          },
        },
        {
          label: '摔1',
          from: 628,
          parts: [box('sh1atm', 629, 630), box('sh12atm', 638, 640)],
          frames: {
            629: [['addQi', 10]],
            648: [['idle']],
          },
        },
        {
          label: '摔2',
          from: 658,
          parts: [box('sh2atm', 659, 660), box('sh21atm', 679, 681), box('sh22atm', 699, 701)],
          frames: {
            659: [['addQi', 20]],
            720: [['idle']],
          },
        },
        {
          label: '必杀',
          from: 728,
          parts: [shot('bsatm', 778, 'bs')],
          frames: {
            731: [['fx.bisha', false, 'face2']],
            775: [['fx.endBisha']],
            778: [
              ['fire', 'bsatm', { x: { start: 20, add: 2, max: 30 }, y: 0, hold: 150, hits: 1, hp: 500 }],
              ['fx.shine', 303095],
            ],
            813: [['endAct']],
            826: [['idle']],
          },
        },
        {
          label: '上必杀',
          from: 833,
          parts: [box('sbs1atm', 874, 876), box('sbs1atm', 883, 885), box('sbs2atm', 895, 897)],
          frames: {
            835: [['fx.bisha', false, 'face1']],
            870: [['fx.endBisha']],
            873: [['fc.moveToTarget', -45, 0, true]],
            874: [
              ['fx.slowDown', 0.2],
              ['isApplyG', false],
            ],
            877: [['fx.shine']],
            904: [['justHitToPlay', 'sbs2', 'art1', false]],
            914: [['endAct']],
            931: [['idle']],
          },
        },
        {
          label: 'art1',
          from: 934,
          parts: [box('sbs3atm', 990, 1000, [-80, -60, 160, 130])],
          frames: {
            936: [['fx.bisha', false, 'face1']],
            980: [['fx.endBisha']],
            985: [['fc.moveToTarget', 0, -40, true]],
            986: [
              ['movePercent', 0, 1],
              ['setTouchFloor', '上必杀3', true],
              ['fc.moveOnce', 0, -150],
            ],
          },
        },
        {
          label: '上必杀3',
          from: 1001,
          parts: [
            box('sbs4atm', 1004, 1006, [-140, -110, 280, 110]),
            box('sbs4atm', 1020, 1022, [-140, -110, 280, 110]),
            box('sbsatm', 1042, 1044, [-160, -110, 320, 110]),
          ],
          frames: {
            1001: [['fx.shine'], ['fx.shake', 0, 5]],
            1042: [['fx.shine'], ['fx.shake', 0, 5]],
            1043: [['fx.endShake']],
            1077: [['idle']],
          },
        },
        {
          label: '超必杀',
          from: 1081,
          parts: [
            box('cbs2atm', 1147, 1149),
            box('cbs2atm', 1166, 1168),
            box('cbs3atm', 1187, 1189),
            box('cbs3atm', 1208, 1210),
            box('cbsatm', 1250, 1252, [0, -110, 320, 110]),
          ],
          frames: {
            1084: [['fx.bisha', true, 'face3']],
            1144: [['fx.endBisha']],
            1146: [
              ['fx.shine', 9697014],
              ['fx.startShake', 0, 1],
            ],
            1250: [['fx.shine'], ['fx.shake', 0, 8]],
            1271: [['endAct']],
            1301: [['idle']],
          },
        },
        { label: '防御', from: 1304 },
        { label: '防御恢复', from: 1310 },
        { label: '被打', from: 1324 },
        { label: '击飞', from: 1337 },
        { label: '击飞_落', from: 1342 },
        { label: '击飞_弹', from: 1352 },
        { label: '击飞_倒', from: 1361 },
        {
          label: '击飞_起',
          from: 1370,
          frames: {
            1372: [['movePercent', 0.5, 0]],
            1377: [['idle']],
          },
        },
        {
          label: '起身',
          from: 1386,
          frames: {
            1397: [['idle']],
          },
        },
        {
          label: '开场',
          from: 1409,
          frames: {
            1450: [['idle']],
          },
        },
        {
          label: '胜利',
          from: 1469,
          frames: {
            1501: [['stop']],
          },
        },
        {
          label: '失败',
          from: 1509,
          frames: {
            1541: [['stop']],
          },
        },
        {
          label: '招3',
          from: 1749,
          frames: {
            1750: [['addQi', 10]],
            1751: [['setAttack', '招34']],
            1757: [['gotoAndPlay', '招32']],
          },
        },
        {
          label: '招32',
          from: 1758,
          parts: [check('zh30atm', 1758, 1769, [-80, -62, 160, 62])],
          frames: {
            1758: [
              ['movePercent', 3.2, 0],
              ['setHitTarget', 'zh30atm', '招33'],
            ],
            1770: [['endAct'], ['stopMove']],
            1780: [['idle']],
          },
        },
        {
          label: '招33',
          from: 1781,
          parts: [
            box('zh32atm', 1784, 1786, [-35, -60, 110, 50]),
            box('zh3atm', 1791, 1793, [-35, -60, 110, 50]),
          ],
          frames: {
            1781: [['fx.shine']],
            1804: [['endAct']],
            1811: [['idle']],
          },
        },
        {
          label: '招34',
          from: 1816,
          frames: {
            1817: [['addQi', 10]],
          },
        },
        {
          label: '招35',
          from: 1823,
          frames: {
            1823: [['fx.dash']],
            1828: [['fc.moveToTarget', -35, 0, true]],
          },
        },
        {
          label: '招36',
          from: 1831,
          parts: [box('zh32atm', 1833, 1835), box('zh32atm', 1840, 1842), box('zh3atm', 1848, 1850)],
          frames: {
            1831: [['fx.shine', 648163]],
            1858: [['endAct']],
            1867: [['idle']],
          },
        },
        {
          label: '空中必杀',
          from: 1877,
          frames: {
            1879: [['fx.bisha', false, 'face4']],
            1895: [['fx.endBisha']],
            1896: [['gotoAndPlay', '空中必杀2']],
          },
        },
        {
          label: '空中必杀2',
          from: 1897,
          parts: [box('kbs1atm', 1897, 1901)],
          frames: {
            1897: [
              ['addQi', 5],
              ['setTouchFloor', '空中必杀3', true],
              ['isApplyG', true],
              ['move', 0, 30],
            ],
            1899: [['movePercent', 0, 2]],
            1901: [['gotoAndPlay', '空中必杀3']],
          },
        },
        {
          label: '空中必杀3',
          pose: '必杀',
          from: 1902,
          frames: {
            1909: [['gotoAndPlay', '空中必杀4']],
          },
        },
        {
          label: '空中必杀4',
          pose: '必杀',
          from: 1910,
          parts: [
            box('kbs1atm', 1915, 1917),
            box('kbs1atm', 1927, 1929),
            box('kbs1atm', 1939, 1941),
            box('kbs1atm', 1951, 1953),
            box('kbsatm', 1963, 1965),
          ],
          frames: {
            1965: [['fx.shine'], ['fx.shake', 0, 5]],
            1974: [['endAct']],
            1987: [['idle']],
          },
        },
        {
          label: 'art2',
          from: 1993,
          parts: [
            box('cbs1atm', 2052, 2054),
            box('cbs4atm', 2062, 2064, [0, -110, 220, 110]),
            box('cbs4atm', 2073, 2075, [0, -110, 220, 110]),
            box('cbs4atm', 2084, 2086, [0, -110, 220, 110]),
            box('cbs5atm', 2094, 2096, [0, -110, 320, 110]),
          ],
          frames: {
            1995: [['fx.bisha', true, 'face3']],
            2051: [['fx.endBisha']],
            2052: [['fx.shine', 9697014]],
            2094: [['fx.shine'], ['fx.shine', 303095]],
            2097: [['endAct']],
            2129: [['idle']],
          },
        },
      ],
      clips: {
        tz: {
          length: 14,
          moves: [
            { label: 'loop', from: 5 },
            { label: 'hit', from: 6 },
          ],
        },
        zh1: {
          length: 14,
          moves: [
            { label: 'loop', from: 5 },
            { label: 'hit', from: 6 },
          ],
        },
        bs: {
          length: 14,
          moves: [
            { label: 'loop', from: 3 },
            { label: 'hit', from: 4 },
          ],
        },
      },
    },
  ],
};
