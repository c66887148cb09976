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

const BRAND: Box = [0, -62, 75, 52];
/** Fire around the fighter, as high as a house. */
const PILLAR: Box = [-50, -170, 210, 170];
/** Where the burning sky cloth comes down. */
const SKY: Box = [-130, -160, 260, 160];

export const vilax_yhwht: FighterTable = {
  id: 'vilax_yhwht',
  faces: { face1: 'bsface1', face2: 'bsface2', face3: 'bsface3', face4: 'bsface4' },
  forms: [
    {
      tuning: { speed: 10, jumpPower: 16, heavy: 3.5, defenseType: 1 },
      hits: [
        hit('tk', 30, 1, 2, 0, 400),
        hit('tk2', 30, 6, 3, 0, 400),
        hit('tz', 20, 2, 1, 1, 500),
        hit('tz', 20, 7, 5, 7, 500, 1),
        hit('k1', 30, 1, 3, 0, 300),
        hit('k2', 30, 1, 5, 0, 600),
        hit('k3', 40, 6, 6, 0, 600),
        hit('k4', 50, 9, 7, -6, 500),
        hit('k52', 20, 4, 1, -1, 500),
        hit('k5', 20, 9, 5, -2, 500, 1),
        hit('kj1', 40, 9, 0, 0, 600),
        hit('kj12', 20, 4, 5, 0, 500),
        hit('kj13', 40, 9, 6, 0, 0, 1),
        hit('kj2', 10, 4, 0, 0, 500),
        hit('kj22', 20, 9, 0, -9, 500),
        hit('kj23', 80, 7, 6, -7, 300, 1),
        hit('kj24', 40, 3, 5, 0, 400),
        hit('kj25', 40, 3, 4, -7, 500),
        hit('zh1', 100, 7, 6, 0, 0, 1),
        hit('zh2', 50, 5, 5, 0, 500, 0, true),
        hit('zh21', 50, 5, 5, -2, 500, 0, true),
        hit('zh22', 60, 7, 8, 0, 500, 1, true),
        hit('zh3', 40, 3, 5, -7, 500),
        hit('zh32', 40, 3, 2, -2, 500),
        hit('sh1', 10, 11, 0, 0, 1000, 0, true),
        hit('sh12', 60, 7, 5, 0, 1000),
        hit('sh2', 10, 11, 0, 0, 1000, 0, true),
        hit('sh21', 20, 4, 0, 0, 1000),
        hit('sh22', 20, 7, 7, 0, 1000, 1),
        hit('bs', 20, 2, 1, 0, 500),
        hit('bs2', 30, 7, 10, 0, 0, 1),
        hit('bs3', 100, 5, 10, 0, 0, 1, true),
        hit('sbs1', 60, 6, 0, -4, 800),
        hit('sbs2', 60, 6, 0, 1, 800),
        hit('sbs3', 20, 7, 0, -0.5, 500),
        hit('sbs4', 20, 4, 0, -0.5, 500),
        hit('sbs', 20, 4, 11, -2, 0, 1),
        hit('cbs', 100, 7, 0, -4, 3000),
        hit('cbs1', 10, 1, 0, 0, 1000),
        hit('cbs2', 20, 4, 0.5, -0.5, 1000, 0, true),
        hit('cbs3', 30, 7, 20, -8, 0, 1),
        hit('kbs', 250, 7, 12, 8, 0, 1),
      ],
      length: 1907,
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
          from: 33,
          frames: {
            34: [
              ['dash', 3.5],
              ['setBisha'],
              ['setBishaUP'],
              ['setBishaSUPER'],
              ['fx.shadow', 100, 0, 255],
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
        {
          label: '跳砍',
          from: 83,
          parts: [box('tkatm', 87, 88, [0, -50, 65, 95]), box('tk2atm', 93, 94, [0, -70, 85, 125])],
          frames: {
            84: [['setAirMove', true]],
            93: [['setSkillAIR', '跳招']],
            100: [['idle']],
          },
        },
        {
          label: '跳招',
          from: 104,
          parts: [box('tzatm', 109, 112, [-10, -50, 100, 130])],
          frames: {
            105: [['isApplyG', false]],
            108: [
              ['move', -10, -10],
              ['damping', 0.5, 0.5],
            ],
            116: [['isApplyG', false]],
            126: [['idle']],
          },
        },
        {
          label: '砍1',
          from: 132,
          parts: [box('k1atm', 136, 137, BRAND)],
          frames: {
            134: [['movePercent', 0.25, 0]],
            138: [['setAttack', '砍2'], ['setSkill1'], ['setBishaUP'], ['stopMove']],
            144: [['idle']],
          },
        },
        {
          label: '砍2',
          from: 150,
          parts: [box('k2atm', 154, 155, BRAND)],
          frames: {
            152: [['movePercent', 0.5, 0]],
            158: [['setAttack', '砍3'], ['setZhao1'], ['setBisha'], ['setSkill2'], ['setBishaSUPER']],
            159: [['stopMove']],
            167: [['idle']],
          },
        },
        {
          label: '砍3',
          from: 171,
          parts: [box('k3atm', 175, 176, BRAND)],
          frames: {
            173: [
              ['movePercent', 1.3, 0],
              ['dampingPercent', 0.1, 0],
            ],
            182: [['setBisha'], ['setSkill2'], ['setZhao1'], ['setZhao2'], ['setAttack', '砍4']],
            189: [['endAct']],
            196: [['idle']],
          },
        },
        {
          label: '砍4',
          from: 197,
          parts: [box('k4atm', 201, 202, [0, -62, 100, 52])],
          frames: {
            199: [['movePercent', 0.5, 0]],
            207: [['stopMove']],
            208: [['setBishaUP'], ['setZhao3'], ['setDash'], ['setAttack', '砍5']],
            216: [['endAct']],
            221: [['idle']],
          },
        },
        {
          label: '砍5',
          from: 225,
          parts: [box('k52atm', 229, 230, [0, -120, 152, 110]), box('k5atm', 237, 238, [0, -90, 157, 80])],
          frames: {
            226: [['addQi', 5]],
            229: [['fx.shine', 0xff0000]],
            245: [['endAct']],
            260: [['idle']],
          },
        },
        {
          label: '砍技1',
          from: 265,
          parts: [check('kj10atm', 266, 289, [-80, -62, 160, 62])],
          frames: {
            266: [
              ['setHitTarget', 'kj10atm', '砍技12'],
              ['movePercent', 2, 0],
              ['fx.shadow', 110, -50, 255],
            ],
            267: [['addQi', 10], ['fx.dash']],
            279: [['dampingPercent', 0.2, 0]],
            282: [['stopMove'], ['fx.endShadow']],
            290: [['idle']],
          },
        },
        {
          label: '砍技12',
          from: 294,
          parts: [
            box('kj1atm', 297, 298, [-80, -62, 160, 62]),
            box('kj12atm', 299, 300, [-80, -62, 160, 62]),
          ],
          frames: {
            295: [['fc.moveOnce', 100, 0]],
            296: [['fx.shine']],
            302: [
              ['setSkill1', '砍技13'],
              ['setAttack', '砍技13'],
              ['setZhao1'],
              ['setZhao2'],
              ['setBisha'],
              ['fc.setDirectToTarget'],
            ],
            309: [['endAct']],
            317: [['idle']],
          },
        },
        {
          label: '砍技13',
          from: 322,
          parts: [box('kj13atm', 326, 327)],
          frames: {
            323: [['addQi', 10]],
            325: [['fx.shine']],
            348: [['endAct']],
            361: [['idle']],
          },
        },
        {
          label: '砍技2',
          from: 371,
          parts: [
            box('kj2atm', 375, 376, BRAND),
            box('kj24atm', 382, 383),
            box('kj25atm', 389, 390, [0, -62, 115, 52]),
          ],
          frames: {
            372: [['addQi', 10]],
            376: [['fx.shine', 0x049ff7]],
            397: [['setSkill2', '砍技22'], ['setBishaUP'], ['setZhao3'], ['setDash']],
            400: [['endAct']],
            413: [['idle']],
          },
        },
        {
          label: '砍技22',
          from: 419,
          parts: [box('kj22atm', 424, 425, [0, -165, 135, 175]), shot('kj23atm', 425, 'kj23', -15)],
          frames: {
            420: [['addQi', 10]],
            422: [
              ['movePercent', 1, 0],
              ['dampingPercent', 0.05, 0],
            ],
            425: [
              [
                'fire',
                'kj23atm',
                { x: { start: 7, add: 2, max: 20 }, y: { start: -3, add: -1.5, max: -10 }, hold: 5, hits: 1 },
              ],
              ['stopMove'],
            ],
            445: [['endAct']],
            454: [['idle']],
          },
        },
        {
          label: '招1',
          from: 461,
          parts: [shot('zh1atm', 466, 'zh1')],
          frames: {
            462: [['addQi', 5]],
            466: [['fire', 'zh1atm', { x: { start: 14, add: 2, max: 25 }, y: 0, hold: 120, hits: 1 }]],
            478: [['endAct']],
            490: [['idle']],
          },
        },
        {
          label: '招2',
          from: 497,
          parts: [
            box('zh2atm', 501, 502, [0, -82, 95, 92]),
            box('zh21atm', 512, 513, [0, -82, 150, 92]),
            box('zh22atm', 522, 525, [0, -82, 200, 92]),
          ],
          frames: {
            498: [['addQi', 10]],
            522: [['fx.shine'], ['fx.shake', 0, 5]],
            548: [['endAct']],
            563: [['idle']],
          },
        },
        {
          label: '招3',
          from: 571,
          parts: [box('zh3atm', 580, 581)],
          frames: {
            572: [['addQi', 5]],
            573: [['fx.dash']],
            578: [['fc.moveToTarget', 40, 0, true]],
            579: [
              ['movePercent', 1.3, 0],
              ['dampingPercent', 0.1, 0],
            ],
            583: [['stopMove']],
            588: [['setZhao3', '招32']],
            602: [['idle']],
          },
        },
        {
          label: '招32',
          from: 612,
          pose: '跳招',
          parts: [check('zh30atm', 613, 636, [-80, -62, 160, 62])],
          frames: {
            613: [
              ['addQi', 10],
              ['setHitTarget', 'zh30atm', '招33'],
              ['fx.shadow', 110, -50, 255],
              ['movePercent', 2, -4],
              ['dampingPercent', 0.1, 0],
            ],
            619: [['stopMove']],
            621: [['isApplyG', false]],
            622: [
              ['setBisha', '空中必杀'],
              ['setBishaUP', '空中必杀'],
            ],
            637: [['idle']],
          },
        },
        {
          label: '招33',
          from: 638,
          pose: '跳招',
          parts: [box('zh32atm', 641, 642, [-10, -130, 90, 130])],
          frames: {
            646: [['idle']],
          },
        },
        {
          label: '摔1',
          from: 648,
          parts: [box('sh1atm', 649, 650), box('sh12atm', 659, 660)],
          frames: {
            649: [['addQi', 10]],
            668: [['idle']],
          },
        },
        {
          label: '摔2',
          from: 678,
          parts: [box('sh2atm', 679, 680), box('sh21atm', 693, 694), box('sh22atm', 706, 707)],
          frames: {
            679: [['addQi', 20]],
            718: [['idle']],
          },
        },
        {
          label: '必杀',
          from: 726,
          parts: [attack('bsmc', 755, 'bsmc')],
          frames: {
            728: [['fx.bisha', false, 'face1']],
            752: [['fx.endBisha']],
            755: [
              ['addAttacker', 'bsmc', { x: { moveToTarget: true, offset: -75 }, applyG: false }],
              ['fx.shine'],
            ],
            817: [['idle']],
          },
        },
        {
          label: '上必杀',
          from: 831,
          parts: [
            box('sbs1atm', 877, 878, PILLAR),
            box('sbs2atm', 885, 886, PILLAR),
            ...[893, 899, 905].map((at) => box('sbs3atm', at, at + 1, PILLAR)),
            ...[911, 917, 923].map((at) => box('sbs4atm', at, at + 1, PILLAR)),
            box('sbsatm', 930, 933, PILLAR),
          ],
          frames: {
            833: [['fx.bisha', false, 'face3']],
            876: [['fx.endBisha']],
            917: [['fx.shine']],
            960: [['endAct']],
            985: [['idle']],
          },
        },
        {
          label: '超必杀',
          from: 990,
          parts: [attack('cbsmc', 1037, 'cbsmc')],
          frames: {
            992: [['fx.bisha', true, 'face2']],
            1035: [['fx.endBisha']],
            1037: [
              [
                'addAttacker',
                'cbsmc',
                { x: { moveToTarget: true, offset: 0, range: [50, 300] }, applyG: false },
              ],
            ],
            1039: [['fx.shine', 0]],
            1230: [['fx.shine'], ['fx.shine', 0x049ff7]],
            1241: [['fx.shine'], ['fx.shake', 0, 5]],
            1300: [['endAct']],
            1339: [['idle']],
          },
        },
        { label: '防御', from: 1340 },
        { label: '防御恢复', from: 1346 },
        { label: '被打', from: 1360 },
        { label: '击飞', from: 1373 },
        { label: '击飞_落', from: 1378 },
        { label: '击飞_弹', from: 1388 },
        { label: '击飞_倒', from: 1397 },
        {
          label: '击飞_起',
          from: 1406,
          frames: {
            1414: [['movePercent', 0.5, 0]],
            1419: [['idle']],
          },
        },
        {
          label: '起身',
          from: 1428,
          frames: {
            1439: [['idle']],
          },
        },
        {
          label: '开场',
          from: 1701,
          frames: {
            1761: [['idle']],
          },
        },
        {
          label: '胜利',
          from: 1785,
          frames: {
            1806: [['stop']],
          },
        },
        {
          label: '失败',
          from: 1814,
          frames: {
            1834: [['stop']],
          },
        },
        {
          label: '空中必杀',
          from: 1842,
          parts: [shot('kbsatm', 1862, 'kbs')],
          frames: {
            1844: [['isApplyG', false]],
            1846: [['fx.bisha', false, 'face4']],
            1861: [['fx.endBisha']],
            1862: [
              [
                'fire',
                'kbsatm',
                { x: { start: 6, add: 2, max: 15 }, y: { start: 6, add: 2, max: 15 }, hold: 150, hits: 2 },
              ],
              ['move', -13, -15],
              ['damping', 0.5, 0.5],
              ['isApplyG', false],
            ],
            1886: [['endAct']],
            1898: [['idle']],
          },
        },
      ],
      clips: {
        kj23: { ...flight(), parts: [box('main', 0, 13, [-22, -60, 44, 76])] },
        zh1: flight(),
        bsmc: {
          length: 54,
          parts: [
            ...[4, 10, 16, 22, 28, 34].map((at) => box('bsatm', at, at + 1, [0, -95, 150, 95])),
            box('bs3atm', 42, 43, [0, -95, 160, 95]),
            box('bs2atm', 48, 49, [0, -95, 160, 95]),
          ],
        },
        cbsmc: {
          length: 216,
          parts: [
            box('cbs1atm', 5, 6, SKY),
            ...Array.from({ length: 13 }, (_, i) => box('cbs2atm', 16 + i * 13, 17 + i * 13, SKY)),
            box('cbsatm', 194, 195, SKY),
            box('cbs3atm', 204, 207, SKY),
          ],
        },
        kbs: flight(),
      },
    },
  ],
};
