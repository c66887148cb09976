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

/** From one side of the target to the other. The clip starts 180 pixels in front of the target. */
const BANGS: Box = [100, -60, 160, 130];

export const vilax_xiao: FighterTable = {
  id: 'vilax_xiao',
  faces: { face1: 'bsface1', face2: 'bsface2', face3: 'bsface3', face4: 'bsface4' },
  forms: [
    {
      tuning: { speed: 10, jumpPower: 15, heavy: 3, defenseType: 1 },
      hits: [
        hit('tk', 30, 1, 3, 0, 400),
        hit('tz', 80, 7, 10, 10, 400, 1),
        hit('k1', 20, 1, 2, 0, 300),
        hit('k2', 30, 1, 3, 0, 600),
        hit('k3', 50, 6, 5, 0, 600),
        hit('k4', 80, 7, 8, -10, 0, 1),
        hit('kj1', 10, 4, 0, 0, 500, 0, true),
        hit('kj1', 30, 9, 8, 0, 0, 1, true),
        hit('kj2', 40, 2, 5, 0, 500),
        hit('kj21', 50, 2, 6, 0, 500),
        hit('kj22', 80, 9, 6, -12, 500),
        hit('zh1', 100, 7, 8, 0, 300, 1),
        hit('zh2', 20, 4, 0, 0, 500),
        hit('zh22', 30, 9, 9, 0, 700),
        hit('zh3', 100, 7, 7, -7, 500, 1),
        hit('sh1', 10, 11, 0, 0, 1000, 0, true),
        hit('sh12', 50, 6, 5, 0, 1000),
        hit('sh2', 10, 11, 0, 0, 1000, 0, true),
        hit('sh21', 30, 4, 3, 0, 1000),
        hit('sh22', 30, 9, 12, 0, 1000, 1),
        hit('bs1', 50, 11, 0, 0, 5000, 0, true),
        hit('bs2', 20, 6, 0, 0, 500),
        hit('bs', 200, 0, 12, 0, 0, 1, true),
        hit('sbs', 80, 9, 4, -5, 800),
        hit('sbs1', 80, 4, 4, -5, 800),
        hit('sbs2', 80, 9, 8, -6, 0, 1),
        hit('cbs', 100, 7, 0, 0, 1000),
        hit('cbs1', 30, 2, 1, -0.2, 1000),
        hit('cbs2', 30, 7, 15, 0, 1000, 1),
        hit('kbs', 80, 4, 2, 10, 1000),
        hit('kbs1', 80, 7, 6, 10, 0, 1),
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
              ['dash', 2.7],
              ['setBisha'],
              ['setBishaUP'],
              ['setBishaSUPER'],
              ['fx.shadow', 0, 0, 0],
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
          from: 85,
          parts: [shot('tkatm', 88, 'tk')],
          frames: {
            86: [['isApplyG', false]],
            88: [
              [
                'fire',
                'tkatm',
                { x: { start: 6, add: 2, max: 15 }, y: { start: 6, add: 2, max: 15 }, hold: 60, hits: 1 },
              ],
            ],
            95: [['setSkillAIR', '跳招']],
            98: [['idle']],
          },
        },
        {
          label: '跳招',
          from: 106,
          parts: [box('tzatm', 110, 111)],
          frames: {
            107: [['isApplyG', true]],
            128: [['idle']],
          },
        },
        {
          label: '砍1',
          from: 130,
          parts: [box('k1atm', 133, 134)],
          frames: {
            132: [['movePercent', 0.25, 0]],
            136: [['setAttack', '砍2'], ['setZhao1'], ['setBisha'], ['stopMove']],
            142: [['idle']],
          },
        },
        {
          label: '砍2',
          from: 148,
          parts: [box('k2atm', 151, 152, [0, -62, 85, 46])],
          frames: {
            150: [['movePercent', 0.5, 0]],
            156: [['setAttack', '砍3'], ['setZhao2'], ['setBisha'], ['setSkill1'], ['setSkill2']],
            157: [['stopMove']],
            165: [['idle']],
          },
        },
        {
          label: '砍3',
          from: 169,
          parts: [box('k3atm', 172, 173, [0, -62, 85, 46])],
          frames: {
            171: [
              ['movePercent', 1, 0],
              ['dampingPercent', 0.1, 0],
            ],
            176: [['setBishaUP'], ['setSkill2'], ['setZhao2'], ['setZhao3'], ['setAttack', '砍4']],
            184: [['endAct']],
            191: [['idle']],
          },
        },
        {
          label: '砍4',
          from: 196,
          parts: [box('k4atm', 200, 201, [5, -58, 62, 40])],
          frames: {
            198: [['fx.shine']],
            211: [['endAct']],
            216: [['idle']],
          },
        },
        {
          label: '砍技1',
          from: 220,
          parts: [check('kj10atm', 228, 245, [-80, -62, 160, 62])],
          frames: {
            221: [['addQi', 10]],
            228: [['setHitTarget', 'kj10atm', '砍技12'], ['movePercent', 2.3, 0], ['fx.dash']],
          },
        },
        {
          label: '砍技12',
          from: 246,
          parts: [box('kj1atm', 248, 249, [5, -62, 80, 52])],
          frames: {
            251: [['dampingPercent', 0.2, 0], ['fx.endShadow']],
            267: [['endAct']],
            283: [['idle']],
          },
        },
        {
          label: '砍技2',
          from: 299,
          parts: [
            box('kj2atm', 302, 303),
            box('kj21atm', 309, 310, [5, -62, 85, 52]),
            box('kj22atm', 316, 317, [5, -62, 140, 52]),
          ],
          frames: {
            300: [
              ['movePercent', 1.3, 0],
              ['dampingPercent', 0.3, 0],
            ],
            308: [
              ['movePercent', 1.6, 0],
              ['dampingPercent', 0.3, 0],
            ],
            317: [
              ['movePercent', 2.2, 0],
              ['dampingPercent', 0.3, 0],
            ],
            323: [['setZhao3'], ['setBishaUP']],
            342: [['idle']],
          },
        },
        {
          label: '招1',
          from: 347,
          parts: [shot('zh1atm', 353, 'zh1')],
          frames: {
            348: [['addQi', 5]],
            353: [
              ['fire', 'zh1atm', { x: { start: 14, add: 2, max: 25 }, y: 0, hold: 80, hits: 1 }],
              ['fx.shine'],
            ],
            377: [['endAct']],
            385: [['idle']],
          },
        },
        {
          label: '招2',
          from: 389,
          parts: [box('zh2atm', 392, 393), box('zh22atm', 398, 399)],
          frames: {
            390: [['addQi', 10]],
            397: [['fx.shine', 0x049ff7]],
            403: [['setSkill1'], ['setZhao1'], ['setBishaUP']],
            415: [['endAct']],
            426: [['idle']],
          },
        },
        {
          label: '招3',
          from: 430,
          parts: [shot('zh3atm', 434, 'zh3')],
          frames: {
            431: [['addQi', 5]],
            434: [
              [
                'fire',
                'zh3atm',
                { x: { start: 7, add: 2, max: 20 }, y: { start: -3, add: -1.5, max: -10 }, hold: 5, hits: 1 },
              ],
              ['fx.shine', 0x009700],
            ],
            457: [['endAct']],
            463: [['idle']],
          },
        },
        {
          label: '摔1',
          from: 466,
          parts: [box('sh1atm', 467, 468), box('sh12atm', 477, 478)],
          frames: {
            467: [['addQi', 10]],
            486: [['idle']],
          },
        },
        {
          label: '摔2',
          from: 496,
          parts: [
            box('sh2atm', 497, 498),
            box('sh21atm', 512, 513),
            box('sh22atm', 526, 527, [0, -60, 80, 50]),
          ],
          frames: {
            497: [['addQi', 20]],
            540: [['idle']],
          },
        },
        {
          label: '必杀',
          from: 548,
          parts: [box('bs1atm', 574, 583, [-20, -90, 150, 90])],
          frames: {
            550: [['fx.bisha', false, 'face2']],
            573: [['fx.endBisha']],
            574: [['justHitToPlay', 'bs1', '必杀2', false]],
            576: [['justHitToPlay', 'bs1', '必杀2', false]],
            578: [['justHitToPlay', 'bs1', '必杀2', false]],
            580: [['justHitToPlay', 'bs1', '必杀2', false]],
            582: [['justHitToPlay', 'bs1', '必杀2', false]],
            593: [['idle']],
          },
        },
        {
          label: '必杀2',
          from: 598,
          parts: [
            box('bs2atm', 625, 626, [-20, -90, 150, 90]),
            box('bs2atm', 637, 638, [-20, -90, 150, 90]),
            box('bs2atm', 649, 650, [-20, -90, 150, 90]),
            box('bs2atm', 661, 662, [-20, -90, 150, 90]),
            box('bsatm', 674, 675, [-20, -90, 150, 90]),
          ],
          frames: {
            690: [['endAct']],
            715: [['idle']],
          },
        },
        {
          label: '上必杀',
          from: 723,
          parts: [
            box('sbs1atm', 743, 744, [-10, -110, 150, 110]),
            box('sbsatm', 752, 753, [-10, -110, 185, 110]),
            box('sbs2atm', 761, 762, [-10, -110, 195, 110]),
          ],
          frames: {
            725: [['fx.bisha', false, 'face1']],
            741: [['fx.endBisha']],
            743: [['fx.shine']],
            770: [['endAct']],
            783: [['idle']],
          },
        },
        {
          label: '超必杀',
          from: 787,
          parts: [attack('art1', 813, 'art1')],
          frames: {
            789: [['fx.bisha', true, 'face3']],
            811: [['fx.endBisha']],
            813: [
              [
                'addAttacker',
                'art1',
                {
                  x: { moveToTarget: true, offset: -180 },
                  y: { moveToTarget: true, offset: -40 },
                  applyG: false,
                },
              ],
            ],
            853: [['fx.startShake', 0, 2]],
            903: [['fx.endShake']],
            914: [['endAct']],
            943: [['idle']],
          },
        },
        { label: '防御', from: 944 },
        { label: '防御恢复', from: 949 },
        { label: '被打', from: 963 },
        { label: '击飞', from: 976 },
        { label: '击飞_落', from: 981 },
        { label: '击飞_弹', from: 991 },
        { label: '击飞_倒', from: 1000 },
        {
          label: '击飞_起',
          from: 1009,
          frames: {
            1017: [['movePercent', 0.5, 0]],
            1022: [['idle']],
          },
        },
        {
          label: '起身',
          from: 1031,
          frames: {
            1042: [['idle']],
          },
        },
        {
          label: '开场',
          from: 1055,
          frames: {
            1115: [['idle']],
          },
        },
        {
          label: '胜利',
          from: 1135,
          frames: {
            1156: [['stop']],
          },
        },
        {
          label: '失败',
          from: 1164,
          frames: {
            1184: [['stop']],
          },
        },
        {
          label: '空中必杀',
          from: 1192,
          parts: [shot('kbsatm', 1210, 'kbs'), shot('kbsatm', 1218, 'kbs'), shot('kbs1atm', 1226, 'kbs1')],
          frames: {
            1194: [['isApplyG', false]],
            1196: [['fx.bisha', false, 'face4']],
            1209: [['fx.endBisha']],
            1210: [
              [
                'fire',
                'kbsatm',
                { x: { start: 6, add: 2, max: 15 }, y: { start: 6, add: 2, max: 15 }, hold: 80, hits: 2 },
              ],
              ['move', -10, -10],
              ['damping', 0.5, 0.5],
              ['isApplyG', false],
            ],
            1218: [
              [
                'fire',
                'kbsatm',
                { x: { start: 6, add: 2, max: 15 }, y: { start: 6, add: 2, max: 15 }, hold: 80, hits: 2 },
              ],
            ],
            1226: [
              [
                'fire',
                'kbs1atm',
                { x: { start: 6, add: 2, max: 15 }, y: { start: 6, add: 2, max: 15 }, hold: 80, hits: 2 },
              ],
            ],
            1239: [['endAct']],
            1250: [['idle']],
          },
        },
      ],
      clips: {
        tk: flight('blade'),
        zh1: flight('blade'),
        zh3: flight('blade'),
        art1: {
          length: 100,
          parts: [
            box('cbsatm', 7, 8, BANGS),
            box('cbs1atm', 25, 26, BANGS),
            box('cbs1atm', 40, 66, BANGS),
            box('cbs2atm', 87, 88, BANGS),
          ],
        },
        kbs: flight('blade'),
        kbs1: flight('blade'),
      },
    },
  ],
};
