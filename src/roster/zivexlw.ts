import { attack, type Box, box, type FighterTable, hit } from '../fighter/script/FighterTable';

/** Reaches down to a target below the fighter, who is in the air. */
const BELOW: Box = [-10, -50, 90, 150];
const DRAGON: Box = [-40, -150, 240, 150];
/** The tail sweeps the ground in front of the fighter. */
const TAIL: Box = [-30, -100, 135, 100];

export const zivexlw: FighterTable = {
  id: 'zivexlw',
  faces: { face1: 'bsface1', face2: 'bsface2', face3: 'bsface3', face4: 'bsface4' },
  forms: [
    {
      tuning: { speed: 12, jumpPower: 15, heavy: 5, defenseType: 1 },
      hits: [
        hit('tk', 40, 3, 3, 6, 300),
        hit('mmp', 80, 5, 0, 0, 8000),
        hit('tz', 80, 5, 3, 5, 400, 1),
        hit('k1', 25, 1, -5, 0, 400),
        hit('k4', 25, 3, 2, 0, 400),
        hit('k2', 50, 3, 12, 0, 600),
        hit('k3', 80, 6, 0, -15, 600),
        hit('kj1', 120, 5, 8, 3, 1000, 1, true),
        hit('kj2', 100, 5, 8, -5, 300, 1),
        hit('zh1', 60, 5, 7, -3, 0, 1),
        hit('zh2', 110, 5, 10, 0, 0, 1, true),
        hit('zh3', 150, 5, 5, -8, 500, 1, true),
        hit('zh32', 30, 1, 0, -6, 500),
        hit('zh33', 30, 1, 5, -8, 500, 1),
        hit('sh1', 0, 11, 0, 0, 1000, 0, true),
        hit('sh12', 50, 3, 5, -3, 1000),
        hit('sh2', 0, 11, 0, 0, 1000, 0, true),
        hit('sh22', 150, 5, 10, 0, 1000, 1),
        hit('bs', 50, 3, 5, 0, 500),
        hit('bs1', 100, 5, 20, 0, 0, 1, true),
        hit('sbs', 350, 3, 10, -15, 0, 1),
        hit('cbs', 350, 5, 20, 0, 0, 1),
        hit('cbs2', 15, 5, 20, 0, 1000),
        hit('cbs3', 350, 5, 20, -20, 1000, 1),
      ],
      length: 1400,
      moves: [
        { label: '站立', from: 0, repeat: true },
        {
          label: '走',
          from: 9,
          frames: {
            9: [['fx.shadow', 255]],
            17: [['fx.walk']],
            23: [['fx.walk']],
            25: [['loop', '走']],
          },
        },
        {
          label: '瞬步',
          from: 31,
          frames: {
            32: [
              ['dash', 3],
              ['setBisha'],
              ['setBishaUP'],
              ['setBishaSUPER'],
              ['fx.shadow', 255],
              ['fx.dash'],
            ],
            39: [['fx.endShadow']],
            40: [['dashStop']],
            42: [['idle']],
          },
        },
        { label: '起跳', from: 47 },
        { label: '跳', from: 54 },
        { label: '跳中', from: 62 },
        { label: '落', from: 68 },
        {
          label: '落地',
          from: 74,
          frames: {
            79: [['idle']],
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
          parts: [box('tzatm', 109, 110, BELOW)],
          frames: {
            107: [['isApplyG', false]],
            120: [['idle']],
          },
        },
        {
          label: '砍1',
          from: 129,
          parts: [box('k1atm', 133, 134)],
          frames: {
            131: [
              ['movePercent', 0.3, 0],
              ['dampingPercent', 0.03, 0],
            ],
            135: [['setAttack', '砍2'], ['setBisha'], ['setZhao1']],
            143: [['idle']],
          },
        },
        {
          label: '砍2',
          from: 148,
          parts: [box('k4atm', 153, 154)],
          frames: {
            151: [
              ['movePercent', 0.5, 0],
              ['dampingPercent', 0.05, 0],
            ],
            160: [['setAttack', '砍3'], ['setBisha'], ['setZhao1']],
            163: [['endAct']],
            166: [['idle']],
          },
        },
        {
          label: '砍3',
          from: 168,
          parts: [box('k2atm', 174, 175)],
          frames: {
            178: [
              ['setBishaSUPER'],
              ['setSkill1'],
              ['setBisha'],
              ['setSkill2'],
              ['setZhao1'],
              ['setAttack', '砍4'],
            ],
            184: [['endAct']],
            191: [['idle']],
          },
        },
        {
          label: '砍4',
          from: 199,
          parts: [attack('shou', 207, 'hand')],
          frames: {
            199: [
              ['movePercent', 0.5, 0],
              ['dampingPercent', 0.05, 0],
            ],
            207: [
              [
                'addAttacker',
                'shou',
                {
                  x: { moveToTarget: true, offset: 0 },
                  y: { moveToTarget: false, offset: 0 },
                  applyG: false,
                },
              ],
            ],
            221: [['setBishaUP'], ['setZhao3'], ['setDash']],
            228: [['endAct']],
            233: [['idle']],
          },
        },
        {
          label: '砍技1',
          from: 239,
          parts: [attack('shou', 246, 'grab')],
          frames: {
            240: [['addQi', 10]],
            246: [
              ['fx.shake', 0, 3],
              [
                'addAttacker',
                'shou',
                {
                  x: { moveToTarget: true, offset: 0 },
                  y: { moveToTarget: false, offset: 0 },
                  applyG: false,
                },
              ],
            ],
            260: [['if', ['justHit', 'sh1'], [['setZhao1'], ['gotoAndPlay', '来了']]], ['endAct']],
            271: [['idle']],
          },
        },
        {
          label: '砍技2',
          from: 309,
          parts: [box('kj2atm', 325, 331, [5, -60, 100, 50])],
          frames: {
            310: [['addQi', 10]],
            311: [['movePercent', -3, 0], ['fx.dash'], ['fx.shadow']],
            317: [['stopMove']],
            323: [['fc.moveToTarget', -150, 0, true]],
            324: [
              ['movePercent', 3, 0],
              ['fx.slowDown', 0.5],
            ],
            332: [['dampingPercent', 0.2, 0], ['fx.endShadow']],
            337: [['endAct']],
            344: [['idle']],
          },
        },
        {
          label: '招1',
          from: 383,
          parts: [attack('wei', 388, 'tail')],
          frames: {
            384: [['addQi', 10]],
            388: [
              [
                'addAttacker',
                'wei',
                {
                  x: { moveToTarget: false, offset: 0 },
                  y: { moveToTarget: false, offset: 0 },
                  applyG: false,
                },
              ],
            ],
            405: [['idle']],
          },
        },
        {
          label: '招2',
          from: 407,
          parts: [box('zh2atm', 411, 412)],
          frames: {
            408: [['addQi', 10]],
            414: [['fx.shine', 0xf81020]],
            425: [['endAct'], ['setDash']],
            430: [['idle']],
          },
        },
        {
          label: '招3',
          from: 444,
          parts: [box('zh32atm', 448, 449), attack('wei', 450, 'lash'), box('zh33atm', 477, 478)],
          frames: {
            445: [['addQi', 10]],
            450: [
              [
                'addAttacker',
                'wei',
                {
                  x: { moveToTarget: false, offset: 0 },
                  y: { moveToTarget: false, offset: 0 },
                  applyG: false,
                },
              ],
            ],
            464: [['setZhao2'], ['setDash']],
            470: [
              ['disarm', 'zhao2'],
              ['disarm', 'dash'],
            ],
            479: [['endAct']],
            485: [['idle']],
          },
        },
        {
          label: '摔1',
          from: 492,
          parts: [attack('shou', 493, 'grab'), box('sh12atm', 501, 502, [0, -62, 80, 62])],
          frames: {
            493: [
              ['addQi', 10],
              [
                'addAttacker',
                'shou',
                {
                  x: { moveToTarget: true, offset: 0 },
                  y: { moveToTarget: false, offset: 0 },
                  applyG: false,
                },
              ],
            ],
            506: [['idle']],
          },
        },
        {
          label: '摔2',
          from: 515,
          parts: [attack('shou', 516, 'grab'), attack('sh22atm', 523, 'blast')],
          frames: {
            516: [
              ['addQi', 20],
              [
                'addAttacker',
                'shou',
                {
                  x: { moveToTarget: true, offset: 0 },
                  y: { moveToTarget: false, offset: 0 },
                  applyG: false,
                },
              ],
            ],
            523: [
              [
                'addAttacker',
                'sh22atm',
                {
                  x: { moveToTarget: true, offset: 0 },
                  y: { moveToTarget: false, offset: 0 },
                  applyG: false,
                },
              ],
            ],
            534: [['idle']],
          },
        },
        {
          label: '超必杀',
          from: 551,
          parts: [
            box('cbs2atm', 614, 615, [-80, -62, 160, 62]),
            box('cbs3atm', 645, 646, [-80, -60, 645, 60]),
            box('cbsatm', 726, 727, [-80, -60, 215, 60]),
          ],
          frames: {
            554: [['fx.bisha', true, 'face4']],
            569: [['fx.endBisha']],
            581: [
              ['fc.moveToTarget', 0, 0, true],
              ['fx.bisha', false, 'face4'],
            ],
            612: [['fx.endBisha']],
            781: [['endAct']],
            782: [['idle']],
          },
        },
        { label: '上必杀233', from: 783 },
        {
          label: '必杀',
          from: 849,
          parts: [box('bsatm', 921, 922, DRAGON), box('bs1atm', 936, 937, [-40, -150, 300, 150])],
          frames: {
            851: [['fx.bisha', false, 'face4']],
            919: [['fx.endBisha']],
            923: [['fx.shine']],
            924: [['fx.shine', 0x650a0c]],
            950: [['endAct']],
            965: [['idle']],
          },
        },
        { label: '防御', from: 980 },
        { label: '防御恢复', from: 986 },
        { label: '被打', from: 1004 },
        { label: '击飞', from: 1017 },
        { label: '击飞_落', from: 1022 },
        { label: '击飞_弹', from: 1032 },
        { label: '击飞_倒', from: 1041 },
        {
          label: '击飞_起',
          from: 1050,
          frames: {
            1052: [['movePercent', 0.5, 0]],
            1059: [['idle']],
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
          from: 1089,
          frames: {
            1089: [['fx.startShake', 0, 3]],
            1143: [['fx.endShake']],
            1151: [['fx.endWanKai']],
            1161: [['idle']],
          },
        },
        {
          label: '胜利',
          from: 1180,
          frames: {
            1202: [['stop']],
          },
        },
        {
          label: '失败',
          from: 1210,
          frames: {
            1230: [['stop']],
          },
        },
        {
          label: '来了',
          from: 1240,
          parts: [attack('zha', 1244, 'zha')],
          frames: {
            1244: [
              [
                'addAttacker',
                'zha',
                {
                  x: { moveToTarget: true, offset: 0 },
                  y: { moveToTarget: false, offset: 0 },
                  applyG: false,
                },
              ],
            ],
            1262: [['endAct']],
            1263: [['idle']],
          },
        },
        {
          label: '上必杀',
          from: 1280,
          parts: [box('sbsatm', 1305, 1306, DRAGON)],
          frames: {
            1280: [
              ['movePercent', -0.5, 0],
              ['dampingPercent', 0.1, 0],
              ['fx.shine', 0x650a0c],
            ],
            1282: [['fx.bisha', false, 'face4']],
            1303: [['fx.endBisha'], ['fx.shake', 0, 5]],
            1308: [['fx.shine']],
            1309: [['fx.shine', 0x600018]],
            1323: [['endAct']],
            1344: [['idle']],
          },
        },
      ],
      clips: {
        hand: { length: 17, look: 'ware', parts: [box('k3atm', 0, 2)] },
        grab: { length: 17, look: 'ware', parts: [box('sh1atm', 0, 2)] },
        tail: {
          length: 51,
          look: 'slashes',
          parts: [
            box('k2atm', 0, 3, TAIL),
            box('k2atm', 4, 5, [-30, -100, 180, 100]),
            box('k2atm', 6, 9, [-30, -100, 225, 100]),
            box('zh1atm', 9, 47, [20, -60, 220, 60]),
          ],
        },
        lash: { length: 30, look: 'slashes', parts: [box('zh3atm', 3, 25, TAIL)] },
        blast: { length: 32, parts: [box('sh22atm', 0, 31)] },
        zha: { length: 10, parts: [box('kj1atm', 2, 3)] },
      },
    },
  ],
  gaps: ['mmp', 'sh2'],
};
