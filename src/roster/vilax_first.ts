import { attack, box, type FighterTable, flight, hit, point, shot } from '../fighter/script/FighterTable';

export const vilax_first: FighterTable = {
  id: 'vilax_first',
  faces: { face1: 'bsface1', face2: 'bsface2', face3: 'bsface3' },
  forms: [
    {
      tuning: { speed: 7, jumpPower: 15, heavy: 3, defenseType: 1 },
      hits: [
        hit('tk', 45, 1, 2, 6, 300),
        hit('tz', 75, 3, 5, 8, 0, 1),
        hit('k1', 50, 1, 3, 0, 300),
        hit('k2', 35, 2, 2, 0, 400),
        hit('k3', 45, 3, 5, -5, 500),
        hit('kj1', 50, 3, 2, -7, 500),
        hit('kj2', 45, 3, 5, -5, 500),
        hit('kj22', 55, 3, 10, 0, 0, 1),
        hit('zh1', 60, 6, 2, 0, 600),
        hit('zh12', 50, 11, -5, -15, 0, 1, true),
        hit('zh2', 120, 7, 8, 8, 0, 1, true),
        hit('zh3', 90, 6, 6, 6, 0, 1),
        hit('sh1', 0, 11, 0, 0, 1000, 0, true),
        hit('sh12', 50, 3, 5, 0, 1000),
        hit('sh2', 0, 11, 0, 0, 1000, 0, true),
        hit('sh22', 150, 6, 10, -10, 0, 1),
        hit('bs', 240, 7, 10, 0, 0, 1),
        hit('bs2', 240, 7, 10, -7, 0, 1),
        hit('bs3', 240, 7, 10, 7, 0, 1),
        hit('sbs', 60, 3, 0, -30, 500),
        hit('sbs2', 50, 2, 0, 7, 500),
        hit('sbs3', 50, 2, 2, 7, 500),
        hit('sbs4', 60, 3, 0, 7, 500),
        hit('sbs5', 80, 3, 0, 15, 0, 1),
        hit('cbs', 30, 4, 13, 0, 1000),
        hit('cbs1', 50, 4, 9, 0, 1000),
        hit('cbs2', 250, 9, 15, -5, 0, 1, true),
      ],
      length: 1129,
      moves: [
        { label: '站立', from: 0, repeat: true },
        {
          label: '走',
          from: 7,
          frames: {
            11: [['fx.walk']],
            19: [['fx.walk']],
            25: [['loop', '走']],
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
              ['fx.shadow', 0, 191, 255],
              ['fx.dash'],
            ],
            45: [['dashStop']],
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
          from: 85,
          parts: [box('tkatm', 89, 90)],
          frames: {
            86: [['setAirMove', true]],
            93: [['setSkillAIR', '跳招']],
            97: [['idle']],
          },
        },
        {
          label: '跳招',
          from: 101,
          parts: [box('tzatm', 104, 105)],
          frames: {
            102: [
              ['move', 0, 5],
              ['damping', 0, 0.5],
            ],
            103: [['addQi', 10]],
            116: [['idle']],
          },
        },
        {
          label: '砍1',
          from: 120,
          parts: [box('k1atm', 128, 129)],
          frames: {
            122: [['fx.shine', 0x93f6f6]],
            126: [['movePercent', 0.25, 0]],
            130: [['stopMove']],
            131: [['setAttack', '砍2'], ['setZhao1'], ['setBisha'], ['setBishaUP']],
            136: [['idle']],
          },
        },
        {
          label: '砍2',
          from: 144,
          parts: [box('k2atm', 148, 149, [5, -58, 70, 40])],
          frames: {
            146: [['movePercent', 0.5, 0]],
            150: [['stopMove']],
            151: [
              ['setAttack', '砍3'],
              ['setZhao1'],
              ['setZhao2'],
              ['setSkill2'],
              ['setBishaUP'],
              ['setDash'],
              ['setBishaSUPER'],
            ],
            157: [['endAct']],
            159: [['idle']],
          },
        },
        {
          label: '砍3',
          from: 163,
          parts: [box('k3atm', 167, 168, [5, -62, 80, 52])],
          frames: {
            165: [
              ['movePercent', 0.5, 0],
              ['dampingPercent', 0.05, 0],
            ],
            170: [['stopMove']],
            171: [['setZhao3'], ['setBisha'], ['setJump'], ['setSkill1']],
            180: [['idle']],
          },
        },
        {
          label: '砍技1',
          from: 184,
          parts: [box('kj1atm', 189, 190, [-80, -62, 160, 62])],
          frames: {
            185: [['addQi', 5], ['fx.dash']],
            187: [['fc.moveToTarget', -5, 0, false]],
            197: [['setBishaUP'], ['setJump'], ['setZhao3'], ['setBisha']],
            204: [['endAct']],
            210: [['idle']],
          },
        },
        {
          label: '砍技2',
          from: 216,
          parts: [box('kj2atm', 231, 232), box('kj22atm', 238, 239)],
          frames: {
            217: [
              ['addQi', 15],
              ['isApplyG', false],
              ['fx.shadow', 0, 191, 255],
            ],
            229: [['movePercent', 0.7, -1.2]],
            238: [['movePercent', 0, 0]],
            241: [['isApplyG', true], ['fx.endShadow']],
            245: [['endAct']],
            250: [['idle']],
          },
        },
        {
          label: '招1',
          from: 252,
          parts: [attack('slj', 260, 'slj')],
          frames: {
            253: [['addQi', 5]],
            260: [
              [
                'addAttacker',
                'slj',
                {
                  x: { followTarget: false, offset: 20 },
                  y: { followTarget: false, offset: 57 },
                  applyG: false,
                },
              ],
            ],
            265: [['endAct']],
            277: [['idle']],
          },
        },
        {
          label: '招2',
          from: 284,
          parts: [box('zh2atm', 290, 291)],
          frames: {
            285: [
              ['addQi', 10],
              ['isApplyG', false],
            ],
            288: [['movePercent', -0.7, -1.1]],
            296: [['movePercent', 0, 0]],
            300: [['setBishaSUPER'], ['isApplyG', true]],
            305: [['endAct']],
            310: [['idle']],
          },
        },
        {
          label: '招3',
          from: 325,
          parts: [box('zh3atm', 330, 331, [-10, -60, 85, 50])],
          frames: {
            326: [['addQi', 5], ['fx.dash'], ['isApplyG', false]],
            328: [['fc.moveToTarget', 20, -10, true]],
            333: [['movePercent', -0.7, -1.1]],
            340: [['movePercent', 0, 0]],
            341: [['endAct'], ['isApplyG', true]],
            348: [['idle']],
          },
        },
        {
          label: '摔1',
          from: 357,
          parts: [box('sh1atm', 358, 359), box('sh12atm', 367, 368)],
          frames: {
            358: [['addQi', 10]],
            363: [
              ['movePercent', 1],
              ['dampingPercent', 0.2],
            ],
            375: [['idle']],
          },
        },
        {
          label: '摔2',
          from: 399,
          parts: [box('sh2atm', 400, 401), box('sh22atm', 410, 411)],
          frames: {
            400: [['addQi', 20]],
            405: [
              ['movePercent', 1],
              ['dampingPercent', 0.2],
            ],
            418: [['idle']],
          },
        },
        {
          label: '必杀',
          from: 469,
          parts: [shot('bsatm', 503, 'bs'), shot('bs2atm', 503, 'bs2'), shot('bs3atm', 503, 'bs3')],
          frames: {
            471: [['fx.bisha', false, 'face1']],
            497: [['fx.endBisha']],
            503: [
              ['fire', 'bsatm', { x: { start: 10, add: 1, max: 20 }, y: 0, hold: 60, hits: 1, hp: 300 }],
              [
                'fire',
                'bs2atm',
                {
                  x: { start: 5, add: 1, max: 16 },
                  y: { start: -3, add: -0.5, max: -5 },
                  hold: 5,
                  hits: 1,
                  hp: 300,
                },
              ],
              [
                'fire',
                'bs3atm',
                {
                  x: { start: 5, add: 1, max: 16 },
                  y: { start: 6, add: 1, max: 10 },
                  hold: 5,
                  hits: 1,
                  hp: 300,
                },
              ],
              ['fx.shine', 0x93f6f6],
            ],
            518: [['endAct']],
            530: [['idle']],
          },
        },
        {
          label: '空中必杀',
          from: 559,
          parts: [box('bsatm', 579, 580)],
          frames: {
            561: [['fx.bisha', false, 'face1']],
            574: [['fx.endBisha']],
            578: [['fx.shine', 0x93f6f6]],
            602: [['endAct']],
            632: [['idle']],
          },
        },
        {
          label: '上必杀',
          from: 637,
          parts: [box('sbsatm', 661, 662, [-40, -90, 140, 90])],
          frames: {
            639: [['fx.bisha', false, 'face2']],
            653: [['fx.endBisha']],
            659: [['fc.moveToTarget', 20, 0, true]],
            665: [['justHitToPlay', 'sbs', '上必杀2', false, false]],
            669: [['endAct']],
            677: [['idle']],
          },
        },
        {
          label: '上必杀2',
          from: 686,
          parts: [
            point('wz', 688, 713),
            box('sbs3atm', 690, 691, [-40, -90, 140, 90]),
            box('sbs2atm', 694, 695, [-40, -90, 140, 90]),
            box('sbs4atm', 698, 699, [-40, -90, 140, 90]),
            box('sbs5atm', 706, 707, [-40, -90, 140, 90]),
          ],
          frames: {
            688: [
              ['fc.moveToTarget', 20, 0, true],
              ['moveTarget', { followmc: 'wz' }],
            ],
            714: [['idle']],
          },
        },
        {
          label: '超必杀',
          from: 720,
          parts: [
            box('cbsatm', 740, 757, [0, -62, 80, 62]),
            box('cbs1atm', 762, 763, [0, -62, 90, 62]),
            box('cbs2atm', 769, 770, [-30, -90, 220, 90]),
          ],
          frames: {
            722: [['fx.bisha', true, 'face3']],
            734: [['fx.endBisha']],
            738: [
              ['movePercent', 2, 0],
              ['fx.shine', 0x93f6f6],
            ],
            761: [['movePercent', 0, 0]],
            768: [['fx.shine', 0x93f6f6], ['fx.shine']],
            778: [['endAct']],
            796: [['idle']],
          },
        },
        { label: '防御', from: 809 },
        { label: '防御恢复', from: 815 },
        { label: '被打', from: 829 },
        { label: '击飞', from: 842 },
        { label: '击飞_落', from: 847 },
        { label: '击飞_弹', from: 857 },
        { label: '击飞_倒', from: 866 },
        {
          label: '击飞_起',
          from: 875,
          frames: {
            883: [['idle']],
          },
        },
        {
          label: '起身',
          from: 892,
          frames: {
            903: [['idle']],
          },
        },
        {
          label: '开场',
          from: 904,
          frames: {
            963: [['idle']],
          },
        },
        {
          label: '胜利',
          from: 971,
          frames: {
            992: [['stop']],
          },
        },
        {
          label: '失败',
          from: 1000,
          frames: {
            1020: [['stop']],
          },
        },
        {
          label: '万解',
          from: 1029,
          frames: {
            1035: [['fx.startWanKai', '']],
            1100: [
              ['fx.shine', 0x93f6f6],
              ['fx.startShake', 0, 3],
            ],
            1120: [['fc.doWanKai']],
          },
        },
      ],
      clips: {
        slj: {
          length: 24,
          parts: [box('zh1atm', 5, 6, [-30, -100, 135, 100]), box('zh12atm', 14, 15, [-30, -100, 155, 100])],
        },
        bs: flight(),
        bs2: flight(),
        bs3: flight(),
      },
    },
  ],
};
