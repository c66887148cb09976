import {
  attack,
  box,
  check,
  during,
  type FighterTable,
  flight,
  hit,
  shot,
} from '../fighter/script/FighterTable';

export const dagux: FighterTable = {
  id: 'dagux',
  faces: { face1: 'bsface1', face2: 'bsface4', face3: 'bsface3', face4: 'bsface4', face5: 'bsface5' },
  forms: [
    {
      tuning: { speed: 12, jumpPower: 15, heavy: 6, defenseType: 1 },
      hits: [
        hit('tk', 60, 2, 3, 4, 300),
        hit('tz', 100, 3, 5, 3, 0, 1),
        hit('k1', 25, 2, 2, 0, 300),
        hit('k2', 25, 2, 3, 0, 600),
        hit('k3', 30, 2, 5, 0, 500),
        hit('k4', 45, 3, 7, 0, 800),
        hit('kj1', 35, 2, 1, 0, 500),
        hit('kj2', 40, 2, 4, -2, 650),
        hit('kj3', 50, 3, 6, 0, 800),
        hit('kj21', 130, 3, 15, -7, 0, 1, true),
        hit('zh1', 0, 10, 0, 0, 600, 0, true),
        hit('zh2', 150, 3, 3, 0, 0, 1, true),
        hit('zh3', 45, 2, 2, 0, 500),
        hit('zh32', 15, 11, 0, 0, 1000, 0, true),
        hit('zh33', 60, 3, 5, 0, 600),
        hit('sh1', 50, 11, 0, 0, 1000, 0, true),
        hit('sh2', 10, 11, 0, 0, 1000, 0, true),
        hit('sh3', 15, 2, 0, 0, 1000),
        hit('sh4', 30, 3, 5, -3, 0, 1),
        hit('bs1', 0, 10, 0, 0, 1000),
        hit('bs2', 0, 10, 0, 0, 500),
        hit('bs3', 80, 7, 3, 0, 800),
        hit('bs4', 120, 7, 10, -6, 0, 1, true),
        { ...hit('sbs2', 30, 3, 15, 0, 1000, 0, true), checkDirect: false },
        { ...hit('sbs3', 30, 2, 17, -10.5, 1000), checkDirect: false },
        { ...hit('sbs4', 40, 3, 15, 10.5, 1000), checkDirect: false },
        { ...hit('sbs5', 60, 3, 4, 0, 0, 1), checkDirect: false },
        hit('cbs1', 0, 10, 0, 0, 2000, 0, true),
        hit('cbs2', 35, 3, 8.5, 0, 2000),
        hit('cbs3', 45, 3, 10, 0, 1000),
        hit('cbs4', 30, 3, 17.5, 0, 1000),
        hit('cbs42', 35, 3, 6, 0, 2000),
        hit('cbs5', 80, 3, 15, 0, 2000, 0, true),
        hit('cbs6', 50, 7, 0, 0, 1000),
        hit('cbs7', 100, 7, 20, -15, 0, 1),
        hit('sp1', 50, 3, 15, 0, 10000, 0, true),
        hit('sp2', 380, 9, 8, -12, 0, 1),
      ],
      length: 1607,
      moves: [
        {
          label: '站立',
          from: 0,
          repeat: true,
          frames: {
            0: [['if', ['hpAbove', 450], [], [['setHurtAction', 'miss']]]],
          },
        },
        {
          label: '走',
          from: 12,
          frames: {
            12: [['if', ['hpAbove', 450], [['gotoAndPlay', '走1']], [['gotoAndPlay', '走2']]]],
          },
        },
        {
          label: '走1',
          from: 14,
          frames: {
            17: [['fx.walk']],
            24: [['fx.walk']],
            26: [['loop', '走1']],
          },
        },
        {
          label: '瞬步',
          from: 36,
          frames: {
            36: [['if', ['hpAbove', 450], [['gotoAndPlay', '瞬步1']], [['gotoAndPlay', '瞬步2']]]],
          },
        },
        {
          label: '瞬步1',
          from: 37,
          frames: {
            38: [
              ['dash', 2.5],
              ['setBisha'],
              ['setBishaUP'],
              ['setBishaSUPER'],
              ['fx.shadow', 255, 0, 0],
              ['fx.dash'],
            ],
            46: [['dashStop']],
            51: [['idle']],
          },
        },
        { label: 'attack', from: 60 },
        { label: '起跳', from: 61 },
        { label: '跳', from: 64 },
        { label: '跳中', from: 68 },
        { label: '落', from: 72 },
        {
          label: '落地',
          from: 76,
          frames: {
            81: [['idle']],
          },
        },
        {
          label: '跳砍',
          from: 87,
          parts: [box('tkatm', 91, 92)],
          frames: {
            87: [['setAirMove', false]],
            95: [['setSkillAIR', '跳招'], ['endAct']],
            99: [['idle']],
          },
        },
        {
          label: '跳招',
          from: 103,
          parts: [box('tzatm', 107, 115, [-10, -50, 100, 150])],
          frames: {
            103: [['isApplyG', false]],
            106: [
              ['addQi', 5],
              ['movePercent', 1.2, 0],
            ],
            116: [['dampingPercent', 0.1, 0]],
            120: [['stopMove']],
            125: [['endAct']],
            128: [['idle']],
          },
        },
        {
          label: '砍1',
          from: 130,
          parts: [box('k1atm', 137, 138)],
          frames: {
            133: [['movePercent', 0.6, 0]],
            138: [['stopMove']],
            140: [['setAttack', '砍2'], ['setZhao1'], ['setBisha']],
            143: [['idle']],
          },
        },
        {
          label: '砍2',
          from: 147,
          parts: [box('k2atm', 152, 153)],
          frames: {
            150: [['movePercent', 0.7, 0]],
            157: [['setAttack', '砍3'], ['setZhao1'], ['setBisha'], ['setSkill2'], ['stopMove']],
            163: [['idle']],
          },
        },
        {
          label: '砍3',
          from: 167,
          parts: [box('k3atm', 173, 174)],
          frames: {
            171: [['movePercent', 0.9, 0]],
            177: [['setBishaSUPER'], ['setZhao2', 'Z2'], ['setAttack', '砍4'], ['setBisha'], ['setSkill1']],
            183: [['endAct']],
            186: [['idle']],
          },
        },
        {
          label: '砍4',
          from: 188,
          parts: [box('k4atm', 193, 194)],
          frames: {
            192: [['movePercent', 1.5, 0]],
            200: [['stopMove']],
            202: [['setSkill2', 'WJ'], ['setBishaUP'], ['setDash'], ['setZhao3']],
            210: [['endAct']],
            213: [['idle']],
          },
        },
        {
          label: '砍技1',
          from: 215,
          parts: [check('kj10atm', 237, 244)],
          frames: {
            216: [['addQi', 10]],
            237: [['setHitTarget', 'kj10atm', '砍技12']],
            245: [['endAct']],
            248: [['idle']],
          },
        },
        {
          label: '砍技12',
          from: 251,
          parts: [box('kj1atm', 258, 259), box('kj3atm', 263, 264)],
          frames: {
            256: [
              ['addQi', 20],
              ['movePercent', 1, 0],
            ],
            264: [['stopMove']],
            267: [['setBishaUP'], ['setZhao1'], ['setSkill2']],
            274: [['endAct']],
            277: [['idle']],
          },
        },
        {
          label: '砍技2',
          from: 280,
          frames: {
            280: [['setSteelBody', true]],
            281: [['addQi', 10]],
            282: [['movePercent', 0.5, 0]],
            286: [['gotoAndPlay', 'WJ']],
          },
        },
        {
          label: 'WJ',
          from: 287,
          parts: [box('kj2atm', 289, 290), box('kj21atm', 298, 299)],
          frames: {
            287: [
              ['movePercent', 0.7, 0],
              ['setSteelBody', true],
            ],
            290: [['dampingPercent', 0.1, 0]],
            294: [['setSteelBody', false]],
            296: [['stopMove']],
            306: [['setZhao1', 'sleep']],
            319: [['endAct'], ['idle']],
          },
        },
        {
          label: '招1',
          from: 322,
          parts: [box('zh1atm', 345, 346)],
          frames: {
            323: [['fx.bisha', false, 'face4']],
            343: [['drainTarget', 80], ['fx.endBisha']],
            365: [['endAct']],
            369: [['idle']],
          },
        },
        {
          label: '招2',
          from: 373,
          frames: {
            374: [['addQi', 10]],
            377: [['gotoAndPlay', 'Z2']],
          },
        },
        {
          label: 'Z2',
          from: 378,
          parts: [box('zh2atm', 382, 383)],
          frames: {
            410: [['endAct']],
            415: [['idle']],
          },
        },
        {
          label: '招3',
          from: 422,
          parts: [box('zh3atm', 430, 431), box('zh32atm', 434, 435), box('zh33atm', 438, 439)],
          frames: {
            423: [['addQi', 15]],
            426: [['movePercent', 1, 0]],
            436: [['addQi', 10], ['stopMove']],
            441: [['movePercent', 0.3, 0]],
            445: [['setBisha'], ['setBishaUP', 'sp']],
            446: [['stopMove']],
            452: [['endAct'], ['idle']],
          },
        },
        {
          label: '摔1',
          from: 454,
          parts: [box('sh1atm', 455, 456)],
          frames: {
            455: [['addQi', 10]],
            468: [['idle']],
          },
        },
        {
          label: '摔2',
          from: 473,
          parts: [box('sh2atm', 474, 475), box('sh3atm', 494, 495), box('sh4atm', 513, 514)],
          frames: {
            474: [['addQi', 20]],
            488: [['fc.addHp', 15]],
            496: [['fc.addHp', 15]],
            503: [['fc.addHp', 15]],
            510: [['fc.addHp', 15]],
            531: [['idle']],
          },
        },
        {
          label: '必杀',
          from: 535,
          parts: [box('bs1atm', 547, 548), shot('bs2atm', 552, 'bs2')],
          frames: {
            537: [
              ['fx.shadow', 255, 0, 0],
              ['fx.bisha', false, 'face2'],
            ],
            551: [['fx.endBisha']],
            552: [
              ['justHitToPlay', 'bs2', '必杀1', false, true],
              ['fire', 'bs2atm', { x: { start: 15, hit: 5 }, y: 0, hold: 2, hits: 1, hp: 1000 }],
            ],
            ...during(553, 580, ['justHitToPlay', 'bs2', '必杀1', false, true]),
            581: [['endAct'], ['idle']],
          },
        },
        {
          label: '必杀1',
          from: 584,
          parts: [attack('effect', 584, 'effect')],
          frames: {
            584: [
              [
                'spawn',
                'effect',
                {
                  x: { moveToTarget: true, offset: 0 },
                  y: { moveToTarget: true, offset: -30 },
                  applyG: false,
                },
              ],
            ],
            613: [['endAct'], ['idle']],
          },
        },
        {
          label: '上必杀',
          from: 618,
          parts: [check('sb1atm', 637, 648, [-80, -62, 160, 62])],
          frames: {
            620: [['fx.bisha', false, 'face1']],
            636: [['fx.endBisha']],
            637: [
              ['setHitTarget', 'sb1atm', '上必杀1'],
              ['movePercent', 3, 0],
            ],
            644: [['dampingPercent', 0.3, 0]],
            647: [['stopMove']],
            649: [['idle']],
          },
        },
        {
          label: '上必杀1',
          from: 651,
          parts: [
            box('sbs2atm', 668, 669),
            box('sbs3atm', 672, 673, [-20, -130, 180, 130]),
            box('sbs4atm', 687, 688, [-40, -130, 260, 260]),
          ],
          frames: {
            667: [['fc.moveToTarget', 40, 0, true]],
            670: [
              ['isApplyG', false],
              ['movePercent', 1.5, -1],
            ],
            683: [['stopMove']],
            686: [
              ['setTouchFloor', 'sbs3', true],
              ['movePercent', 1.2, 1],
            ],
          },
        },
        {
          label: 'sbs3',
          from: 699,
          parts: [box('sbs5atm', 701, 704, [-60, -130, 300, 130])],
          frames: {
            699: [['stopMove']],
            725: [['endAct'], ['idle']],
          },
        },
        {
          label: '超必杀',
          from: 731,
          parts: [
            box('cbs1atm', 834, 835, [-20, -62, 130, 62]),
            box('cbs2atm', 838, 839, [-20, -62, 130, 62]),
            box('cbs3atm', 849, 850, [-20, -62, 130, 62]),
            box('cbs4atm', 871, 872, [-20, -62, 130, 62]),
            box('cbs42atm', 878, 879, [-20, -62, 130, 62]),
            box('cbs5atm', 885, 886, [-20, -62, 130, 62]),
            attack('cbs', 933, 'cbs'),
          ],
          frames: {
            733: [
              ['fx.bisha', true, 'face2'],
              ['fx.startShake', 10, 10],
              ['fx.slowDown', 5],
              ['fx.shine', 0xff0000],
              ['fx.shadow', 255, 0, 0],
            ],
            825: [['fx.endBisha'], ['fx.endShake']],
            832: [['fc.moveToTarget', 65, 0, true]],
            836: [['movePercent', 0.75, 0]],
            856: [['dampingPercent', 0.1, 0]],
            861: [['stopMove']],
            869: [['movePercent', 1.5, 0]],
            885: [['stopMove']],
            902: [
              ['fx.bisha', true, 'face3'],
              ['fx.slowDown', 1],
            ],
            932: [['fx.endBisha'], ['fx.endShadow']],
            933: [
              [
                'spawn',
                'cbs',
                {
                  x: { moveToTarget: true, offset: 0 },
                  y: { moveToTarget: true, offset: -10 },
                  applyG: false,
                },
              ],
            ],
            980: [['endAct'], ['idle']],
          },
        },
        { label: '防御', from: 981 },
        { label: '防御恢复', from: 987 },
        { label: '被打', from: 1001 },
        { label: '击飞', from: 1014 },
        { label: '击飞_落', from: 1019 },
        { label: '击飞_弹', from: 1029 },
        { label: '击飞_倒', from: 1038 },
        {
          label: '击飞_起',
          from: 1047,
          frames: {
            1049: [['movePercent', 0.5, 0]],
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
          from: 1086,
          frames: {
            1147: [['idle']],
          },
        },
        {
          label: '胜利',
          from: 1166,
          frames: {
            1238: [['stop']],
          },
        },
        {
          label: '失败',
          from: 1242,
          frames: {
            1262: [['stop']],
          },
        },
        {
          label: '走2',
          from: 1272,
          frames: {
            1272: [['fc.set', 'speed', 15]],
            1275: [['fx.walk']],
            1282: [['fx.walk']],
            1284: [['loop', '走2']],
          },
        },
        {
          label: 'miss',
          from: 1294,
          frames: {
            1294: [['if', ['chance', 0.8], [['gotoAndPlay', 'miss2']], [['gotoAndPlay', 'miss3']]]],
          },
        },
        {
          label: 'miss2',
          from: 1296,
          frames: {
            1304: [['dash', 1.5], ['fx.shadow', 255, 0, 0], ['fx.dash']],
            1312: [['setDash']],
            1314: [['dashStop']],
            1316: [['endAct']],
            1320: [['idle']],
          },
        },
        // Runs on into 瞬步2.
        { label: 'miss3', from: 1324 },
        {
          label: '瞬步2',
          from: 1329,
          frames: {
            1329: [['if', ['hpAbove', 450], [], [['setHurtAction', 'miss']]]],
            1330: [
              ['dash', 3],
              ['setBisha'],
              ['setBishaUP'],
              ['setBishaSUPER'],
              ['fx.shadow', 255, 0, 0],
              ['fx.dash'],
            ],
            1338: [['dashStop']],
            1343: [['idle']],
          },
        },
        {
          label: 'sleep',
          from: 1348,
          frames: {
            1349: [['setSkill1', 'sleep2']],
          },
        },
        {
          label: 'sleep2',
          from: 1351,
          frames: {
            1351: [['setMove'], ['setDefense'], ['setJump'], ['setDash'], ['fc.addHp', 15]],
            1362: [['fc.addHp', 15]],
            1373: [['fc.addHp', 15]],
            1384: [['loop', 'sleep2']],
          },
        },
        {
          label: 'sp',
          from: 1387,
          parts: [box('sp1atm', 1408, 1409), check('sp10atm', 1408, 1420, [-80, -62, 160, 62])],
          frames: {
            1388: [
              ['fx.bisha', false, 'face1'],
              ['fx.slowDown', 1.5],
            ],
            1406: [['fx.endBisha']],
            1408: [
              ['setHitTarget', 'sp10atm', 'sp2'],
              ['movePercent', 3, 0],
            ],
            1417: [['dampingPercent', 0.3, 0]],
            1420: [['stopMove']],
            1421: [['idle']],
          },
        },
        {
          label: 'sp2',
          from: 1422,
          parts: [attack('pazi', 1573, 'pazi')],
          frames: {
            1430: [['fx.bisha', true, 'face5']],
            1566: [['fx.endBisha']],
            1573: [
              [
                'spawn',
                'pazi',
                {
                  x: { moveToTarget: false, offset: 40 },
                  y: { moveToTarget: false, offset: 0 },
                  applyG: false,
                },
              ],
            ],
            1600: [['idle']],
          },
        },
      ],
      clips: {
        bs2: flight(),
        effect: {
          length: 48,
          frames: {
            45: [['endAct']],
          },
          parts: [box('bs3atm', 5, 6, [-60, -60, 120, 120]), box('bs4atm', 25, 26, [-80, -60, 160, 120])],
        },
        cbs: {
          length: 48,
          frames: {
            45: [['endAct']],
          },
          parts: [box('cbs6atm', 5, 6, [-80, -70, 160, 120]), box('cbs7atm', 35, 38, [-80, -70, 160, 120])],
        },
        pazi: {
          length: 114,
          moves: [{ label: 'attack', from: 60 }],
          frames: {
            8: [
              ['setHitTarget', 'sp20atm', 'attack'],
              ['move', 100, 0],
            ],
            60: [['moveToTarget', 100, 0]],
            108: [['endAct']],
          },
          parts: [check('sp20atm', 8, 59), box('sp2atm', 61, 62, [-140, -120, 170, 120])],
        },
      },
    },
  ],
};
