import { attack, box, check, type FighterTable, flight, hit, shot } from '../fighter/script/FighterTable';

export const govun: FighterTable = {
  id: 'govun',
  faces: { face1: 'bsface1', face2: 'bsface2', face3: 'bsface3' },
  forms: [
    {
      tuning: { speed: 14, jumpPower: 16, heavy: 4, defenseType: 1 },
      hits: [
        hit('tk', 20, 2, 0, 0, 200),
        hit('tkatm', 20, 2, 0, 0, 400, 1),
        hit('tz', 20, 2, 0, 0, 200),
        hit('tzatm', 20, 2, 0, 0, 400, 1),
        hit('k1', 20, 2, 0, 0, 300),
        hit('k1atm', 20, 2, 2, 0, 300),
        hit('k2', 30, 4, 0, 0, 600),
        hit('k3', 40, 2, 0, 0, 300),
        hit('k3atm', 40, 3, 0, 0, 400, 0, true),
        hit('kj1', 40, 4, 0, -8, 400),
        hit('kj2', 50, 2, 0, 0, 1000, 0, true),
        hit('kj2atm', 20, 2, 3, 0, 400),
        hit('kj23', 20, 2, 3, 0, 300),
        hit('kj24', 40, 3, 5, 0, 400),
        hit('kj25', 40, 3, 4, -7, 500),
        hit('zh1', 20, 4, 0, 0, 200),
        hit('zh1atm', 20, 8, 0, 0, 200, 1),
        hit('zh2', 60, 2, 3, 0, 400, 0, true),
        hit('zh3', 50, 2, 0, -3, 200, 0, true),
        hit('zh3atm', 50, 2, 0, 3, 300, 1, true),
        hit('zh32', 60, 3, 8, 0, 0, 1),
        hit('sh1', 0, 11, 0, 0, 999, 0, true),
        hit('sh1atm', 50, 4, 0, 0, 1000),
        hit('sh2', 0, 11, 0, 0, 999, 0, true),
        hit('sh2atm', 20, 4, 0, 0, 1000),
        hit('bs', 100, 4, 0, 0, 0, 0, true),
        hit('bs1', 100, 5, 3, 0, 0, 1, true),
        { ...hit('sbs', 90, 1, 0, 0, 1000, 0, true), checkDirect: false },
        { ...hit('sbs1', 90, 1, 4, -2, 500), checkDirect: false },
        { ...hit('sbs2', 90, 1, 0, 2, 500), checkDirect: false },
        { ...hit('sbs3', 90, 6, 0, 0, 500, 1), checkDirect: false },
        hit('cbs1', 100, 11, 0, 0, 1000, 0, true),
        hit('cbs2', 100, 1, 0, 0, 600),
        hit('cbs3', 100, 1, 0, 0, 500),
        hit('cbs3atm', 100, 1, 0, 0, 500),
        hit('cbs4', 100, 3, 0, 0, 500, 1),
        hit('wj', 100, 11, -5, 0, 1000, 0, true),
        hit('wj1', 400, 6, 0, 0, 500, 0, true),
        hit('wj1atm', 200, 1, 0, 0, 500, 1, true),
      ],
      length: 1259,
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
              ['dash', 2.5],
              ['setBisha'],
              ['setBishaUP'],
              ['setBishaSUPER'],
              ['fx.shadow', 255, 0, 0],
              ['fx.dash'],
            ],
            43: [['dashStop']],
            46: [['idle']],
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
          parts: [box('tk', 87, 88, [-10, -50, 80, 80]), box('tkatm', 91, 92, [-10, -50, 80, 80])],
          frames: {
            84: [['setAirMove', true]],
            86: [['move', 4, -4]],
            91: [['setSkillAIR', '跳招']],
            94: [['stopMove']],
            95: [['idle']],
          },
        },
        {
          label: '跳招',
          from: 99,
          frames: {
            100: [['setAirMove', true]],
            102: [['move', 4, -4]],
            104: [['gotoAndPlay', '跳招2']],
          },
        },
        {
          label: '跳招2',
          from: 105,
          parts: [box('tz', 107, 108, [-10, -50, 80, 80]), box('tzatm', 110, 111, [-10, -50, 80, 80])],
          frames: {
            112: [['gotoAndPlay', '跳招3']],
          },
        },
        {
          label: '跳招3',
          from: 113,
          frames: {
            114: [['stopMove']],
            115: [['idle']],
          },
        },
        {
          label: '砍1',
          from: 120,
          parts: [box('k1', 124, 125), box('k1atm', 126, 126)],
          frames: {
            122: [['movePercent', 0.25, 0]],
            126: [['stopMove']],
            130: [['setAttack', '砍2'], ['setZhao1'], ['setBisha']],
            132: [['idle']],
          },
        },
        {
          label: '砍2',
          from: 146,
          parts: [box('k2atm', 149, 150)],
          frames: {
            148: [['setAttack', '砍3'], ['setZhao1'], ['setBisha']],
            150: [['idle']],
          },
        },
        {
          label: '砍3',
          from: 159,
          parts: [box('k3', 162, 163), box('k3atm', 167, 168)],
          frames: {
            161: [
              ['movePercent', 1.3, 0],
              ['dampingPercent', 0.1, 0],
            ],
            163: [['setSkill2'], ['setZhao2']],
            185: [['idle']],
          },
        },
        {
          label: '砍技1',
          from: 186,
          parts: [attack('fensheng', 189, 'fensheng', 0, 0, 189)],
          frames: {
            186: [['stopMove']],
            187: [['addQi', 10]],
            189: [
              [
                'addAttacker',
                'fensheng',
                {
                  x: { moveToTarget: true, offset: -37 },
                  y: { moveToTarget: false, offset: 0 },
                  applyG: false,
                },
              ],
            ],
            200: [['setBishaUP']],
            214: [['idle']],
          },
        },
        {
          label: '砍技2',
          from: 219,
          parts: [attack('fensheng', 220, 'fensheng_2', 0, 0, 220)],
          frames: {
            220: [
              [
                'addAttacker',
                'fensheng',
                {
                  x: { moveToTarget: true, offset: -50 },
                  y: { moveToTarget: false, offset: 0 },
                  applyG: false,
                },
              ],
            ],
            222: [['setBisha'], ['setBishaUP'], ['setBishaSUPER'], ['setWankai']],
            227: [['setZhao3']],
            265: [['idle']],
          },
        },
        {
          label: '招1',
          from: 274,
          parts: [box('zh1', 278, 279), box('zh1atm', 282, 283)],
          frames: {
            275: [['dampingPercent', 0.05, 0]],
            276: [['addQi', 5]],
            285: [['setZhao2'], ['setBisha']],
            294: [['endAct']],
            301: [['idle']],
          },
        },
        {
          label: '招2',
          from: 304,
          parts: [shot('zh2atm', 309, 'zh2', 20, -36, 309)],
          frames: {
            305: [['addQi', 10]],
            309: [['fire', 'zh2atm', { x: { start: 20, hit: 3 }, y: 0, hold: 1, hits: 3 }]],
            332: [['idle']],
          },
        },
        {
          label: '招3',
          from: 364,
          parts: [
            box('zh3', 382, 383, [-40, -62, 95, 62]),
            box('zh3atm', 386, 387, [-40, -90, 95, 90]),
            box('zh32atm', 390, 391, [-40, -90, 95, 90]),
          ],
          frames: {
            365: [['addQi', 5]],
            380: [['fc.moveToTarget', -5, null, false]],
            393: [['setSkill1']],
            397: [['idle']],
          },
        },
        {
          label: '摔1',
          from: 399,
          parts: [box('sh1', 400, 401), box('sh1atm', 413, 414)],
          frames: {
            400: [['addQi', 10]],
            425: [['idle']],
          },
        },
        {
          label: '摔2',
          from: 429,
          parts: [box('sh2', 430, 431), ...[436, 441, 446].map((at) => box('sh2atm', at + 1, at + 2))],
          frames: {
            430: [['addQi', 20]],
            462: [['idle']],
          },
        },
        {
          label: '必杀',
          from: 495,
          parts: [attack('fensheng', 535, 'fensheng_3', 0, 0, 535)],
          frames: {
            497: [['fx.bisha', false, 'face1']],
            517: [['fx.endBisha']],
            535: [
              [
                'addAttacker',
                'fensheng',
                {
                  x: { moveToTarget: true, offset: -100 },
                  y: { moveToTarget: false, offset: 0 },
                  applyG: false,
                },
              ],
            ],
            547: [['idle']],
          },
        },
        {
          label: '上必杀',
          from: 554,
          parts: [attack('fensheng', 578, 'fensheng_4', 0, 0, 578)],
          frames: {
            556: [['fx.bisha', false, 'face1']],
            577: [['fx.endBisha']],
            578: [
              [
                'addAttacker',
                'fensheng',
                {
                  x: { moveToTarget: true, offset: -40 },
                  y: { moveToTarget: false, offset: 0 },
                  applyG: false,
                },
              ],
            ],
            606: [['idle']],
          },
        },
        {
          label: '超必杀',
          from: 680,
          parts: [
            attack('fensheng', 711, 'fensheng_5', 0, 0, 711),
            attack('fensheng1', 718, 'fensheng1', 0, 0, 718),
            attack('fensheng2', 735, 'fensheng2', 0, 0, 735),
          ],
          frames: {
            682: [['fx.bisha', true, 'face3']],
            710: [['fx.endBisha']],
            711: [
              [
                'addAttacker',
                'fensheng',
                {
                  x: { moveToTarget: true, offset: -40 },
                  y: { moveToTarget: false, offset: 0 },
                  applyG: true,
                },
              ],
            ],
            718: [
              [
                'addAttacker',
                'fensheng1',
                {
                  x: { moveToTarget: true, offset: -37 },
                  y: { moveToTarget: false, offset: 0 },
                  applyG: true,
                },
              ],
            ],
            735: [
              [
                'addAttacker',
                'fensheng2',
                {
                  x: { moveToTarget: true, offset: -67 },
                  y: { moveToTarget: false, offset: 0 },
                  applyG: false,
                },
              ],
            ],
            752: [['fc.moveToTarget', 60, null, false]],
            777: [['idle']],
          },
        },
        { label: '防御', from: 791 },
        { label: '防御恢复', from: 797 },
        { label: '被打', from: 811 },
        { label: '击飞', from: 824 },
        { label: '击飞_落', from: 829 },
        { label: '击飞_弹', from: 839 },
        { label: '击飞_倒', from: 848 },
        {
          label: '击飞_起',
          from: 857,
          frames: {
            865: [['idle']],
          },
        },
        {
          label: '起身',
          from: 869,
          frames: {
            880: [['idle']],
          },
        },
        {
          label: '开场',
          from: 893,
          frames: {
            953: [['idle']],
          },
        },
        {
          label: '胜利',
          from: 954,
          frames: {
            972: [['fx.startShake', 0, 1.5]],
            1044: [['fx.endShake']],
          },
        },
        {
          label: '失败',
          from: 1105,
          frames: {
            1125: [['stop']],
          },
        },
        {
          label: '万解',
          from: 1133,
          parts: [check('wj', 1193, 1205)],
          frames: {
            1135: [['fx.bisha', false, 'face1']],
            1160: [['fx.endBisha']],
            1193: [['setHitTarget', 'wj', 'melvash']],
            1206: [['idle']],
          },
        },
        {
          label: 'melvash',
          from: 1208,
          parts: [attack('fensheng', 1209, 'fensheng_6', 0, 0, 1209)],
          frames: {
            1209: [
              [
                'addAttacker',
                'fensheng',
                {
                  x: { moveToTarget: true, offset: -110 },
                  y: { moveToTarget: false, offset: 0 },
                  applyG: false,
                },
              ],
            ],
            1250: [['idle']],
          },
        },
      ],
      clips: {
        fensheng: { length: 24, parts: [box('kj1atm', 7, 8)] },
        fensheng_2: {
          length: 24,
          parts: [
            box('kj2', 7, 8, [20, -70, 60, 70]),
            box('kj23atm', 10, 11, [20, -70, 65, 70]),
            box('kj24atm', 13, 14, [20, -70, 70, 70]),
            box('kj25atm', 16, 17, [20, -100, 75, 100]),
            box('kj2atm', 19, 20, [20, -100, 85, 100]),
          ],
        },
        zh2: flight(),
        fensheng_3: {
          length: 24,
          parts: [box('bsatm', 5, 6, [-45, -100, 190, 100]), box('bs1atm', 8, 9, [-45, -100, 190, 100])],
        },
        fensheng_4: {
          length: 24,
          parts: [
            box('sbs1atm', 7, 8, [-45, -100, 130, 100]),
            box('sbs2atm', 11, 12, [-45, -100, 130, 100]),
            box('sbsatm', 15, 16, [-45, -100, 130, 100]),
            box('sbs3atm', 19, 20, [-45, -100, 130, 100]),
          ],
        },
        fensheng_5: {
          length: 24,
          parts: [box('cbs1atm', 5, 6, [-45, -100, 130, 100]), box('cbs2atm', 11, 12, [-45, -100, 130, 100])],
        },
        fensheng1: {
          length: 24,
          parts: [box('cbs3', 10, 11, [-45, -100, 130, 100]), box('cbs3atm', 16, 17, [-45, -100, 130, 100])],
        },
        fensheng2: { length: 24, parts: [box('cbs4atm', 5, 8, [-45, -100, 160, 100])] },
        fensheng_6: { length: 24 },
      },
    },
  ],
  gaps: ['wj', 'wj1', 'wj1atm'],
};
