import { attack, type Box, box, check, type FighterTable, hit } from '../fighter/script/FighterTable';

/** Reach of the hooked knife and a step forward. */
const HARVEST: Box = [0, -66, 95, 60];
/** Reaches far back, as the fighter has run past the target that it holds. */
const PASSED: Box = [-170, -66, 230, 66];
/** Cut leaves fall around the target. */
const LEAVES: Box = [-55, -100, 110, 110];

export const folem: FighterTable = {
  id: 'folem',
  faces: { face1: 'bsface1', face2: 'bsface2', face3: 'bsface3' },
  forms: [
    {
      tuning: { speed: 10, jumpPower: 15, heavy: 3, defenseType: 1 },
      voices: { die: 'snd_hurt1' },
      hits: [
        hit('tk', 30, 1, 0, 0, 700),
        hit('tz', 70, 6, 5, 5, 0, 1),
        hit('k1', 30, 1, 3, 0, 200),
        hit('k2', 30, 1, 2, 0, 300),
        hit('k3', 50, 6, 7, -7, 600),
        hit('kj1', 60, 6, 8, 0, 300),
        hit('kj21', 30, 1, 1, 0, 100),
        hit('kj2', 50, 5, 5, -10, 600),
        hit('zh1', 40, 4, 8, 0, 300),
        hit('zh2', 100, 5, 12, 0, 0, 1, true),
        hit('zh3', 30, 1, 8, -6, 500),
        hit('zh32', 50, 1, 8, -6, 500, 1),
        hit('bs', 30, 1, 0, 0, 500),
        hit('bs1', 80, 6, 10, 0, 0, 1),
        hit('sbs1', 30, 1, 0, -1, 500),
        hit('sbs', 30, 1, 5, -10, 0, 1),
        hit('cbs', 450, 5, 5, -10, 0, 1, true),
        hit('sh1', 0, 11, 0, 0, 1000, 0, true),
        hit('sh12', 50, 3, 5, 0, 1000),
        hit('sh2', 0, 11, 0, 0, 1000, 0, true),
        hit('sh22', 150, 6, 0, -5, 0, 1),
      ],
      length: 1120,
      moves: [
        { label: '站立', from: 0, repeat: true },
        {
          label: '走',
          from: 9,
          frames: {
            11: [['fx.walk']],
            20: [['fx.walk']],
            26: [['loop', '走']],
          },
        },
        {
          label: '瞬步',
          from: 29,
          frames: {
            30: [['dash', 3], ['setBisha'], ['setBishaUP'], ['setBishaSUPER'], ['fx.dash']],
            37: [['dashStop']],
            40: [['idle']],
          },
        },
        { label: '起跳', from: 45 },
        { label: '跳', from: 50 },
        { label: '跳中', from: 55 },
        { label: '落', from: 60 },
        {
          label: '落地',
          from: 65,
          frames: {
            70: [['idle']],
          },
        },
        {
          label: '跳砍',
          from: 84,
          parts: [attack('leaf', 89, 'leafCut', 0, 0, 91)],
          frames: {
            89: [
              ['move', -4, -4],
              ['damping', 0.2, 0.2],
              [
                'addAttacker',
                'leaf',
                {
                  x: { moveToTarget: true, offset: 0, range: [0, 100] },
                  y: { moveToTarget: true, offset: -30, range: [-30, 200] },
                  applyG: false,
                },
              ],
            ],
            95: [['setSkillAIR']],
            99: [['idle']],
          },
        },
        {
          label: '跳招',
          from: 100,
          parts: [attack('leaf', 109, 'leafArt', 0, 0, 111)],
          frames: {
            100: [['isApplyG', false]],
            109: [
              [
                'addAttacker',
                'leaf',
                {
                  x: { moveToTarget: true, offset: 0, range: [0, 150] },
                  y: { moveToTarget: true, offset: -30, range: [0, 250] },
                  applyG: false,
                },
              ],
            ],
            129: [['idle']],
          },
        },
        {
          label: '砍1',
          from: 130,
          parts: [box('k1atm', 132, 133, [5, -60, 65, 44])],
          frames: {
            132: [
              ['movePercent', 0.3, 0],
              ['dampingPercent', 0.03, 0],
            ],
            136: [['setSkill2'], ['setAttack', '砍2'], ['setBisha']],
            144: [['idle']],
          },
        },
        {
          label: '砍2',
          from: 147,
          parts: [box('k2atm', 152, 153, [5, -60, 65, 44])],
          frames: {
            149: [
              ['movePercent', 0.4, 0],
              ['dampingPercent', 0.04, 0],
            ],
            155: [['setSkill1'], ['setAttack', '砍3'], ['setBishaSUPER']],
            161: [['endAct']],
            165: [['idle']],
          },
        },
        {
          label: '砍3',
          from: 167,
          parts: [box('k3atm', 170, 171, [5, -60, 80, 44])],
          frames: {
            170: [
              ['movePercent', 0.3, 0],
              ['dampingPercent', 0.03, 0],
            ],
            177: [['setBishaUP'], ['setZhao3'], ['setDash']],
            183: [['endAct']],
            188: [['idle']],
          },
        },
        {
          label: '砍技1',
          from: 190,
          parts: [box('kj1atm', 195, 196, HARVEST)],
          frames: {
            190: [['movePercent', 1.5, 0], ['fx.shadow', 0, 150, 150], ['fx.dash']],
            191: [['addQi', 10]],
            194: [['dampingPercent', 0.1, 0]],
            195: [['fx.shine', 0x7dd1ec]],
            199: [['setSkill2'], ['fx.endShadow']],
            206: [['endAct']],
            216: [['idle']],
          },
        },
        {
          label: '砍技2',
          from: 234,
          parts: [box('kj21atm', 239, 240, HARVEST), box('kj2atm', 246, 247, HARVEST)],
          frames: {
            234: [
              ['addQi', 15],
              ['fx.shadow', 0, 150, 150],
            ],
            236: [
              ['movePercent', 0.5, 0],
              ['dampingPercent', 0.05, 0],
            ],
            245: [
              ['movePercent', 0.3, 0],
              ['dampingPercent', 0.03, 0],
            ],
            246: [['endAct']],
            247: [['fx.shine', 0x7dd1ec]],
            251: [['fx.endShadow']],
            254: [['setBisha'], ['setZhao3']],
            261: [['endAct']],
            268: [['idle']],
          },
        },
        {
          label: '招1',
          from: 294,
          parts: [box('zh1atm', 298, 299, [0, -62, 90, 56])],
          frames: {
            295: [['addQi', 5]],
            297: [['fx.shine', 0x7dd1ec]],
            300: [['endAct']],
            302: [['setSkill1']],
            310: [['endAct']],
            316: [['idle']],
          },
        },
        {
          label: '招2',
          from: 337,
          parts: [box('zh2atm', 349, 354, [0, -75, 120, 75])],
          frames: {
            338: [['addQi', 10]],
            349: [
              ['move', -5, 0],
              ['damping', 0.5, 0],
              ['fx.shine', 0x7dd1ec],
            ],
            358: [['endAct']],
            367: [['idle']],
          },
        },
        {
          label: '招3',
          from: 382,
          noBody: [[386, 388]],
          parts: [box('zh3atm', 386, 396, HARVEST), box('zh32atm', 399, 400, [0, -66, 120, 60])],
          frames: {
            382: [
              ['movePercent', 1, -1],
              ['dampingPercent', 0.02, 0.02],
              ['fx.shadow', 200, 0, 200],
            ],
            383: [['addQi', 5]],
            386: [['fx.shine', 0xe78ce7]],
            399: [['endAct']],
            401: [['setBisha'], ['setAttackAIR', '跳砍'], ['setSkillAIR']],
            408: [['idle']],
          },
        },
        {
          label: '摔1',
          from: 414,
          parts: [box('sh1atm', 415, 416), box('sh12atm', 420, 421)],
          frames: {
            415: [['addQi', 10]],
            429: [['idle']],
          },
        },
        {
          label: '摔2',
          from: 437,
          noBody: [[442, 444]],
          parts: [box('sh2atm', 438, 439), box('sh22atm', 454, 455, PASSED)],
          frames: {
            438: [['addQi', 20]],
            442: [['movePercent', 3, 0], ['fx.shadow', 0, 0, 0], ['fx.dash']],
            445: [['dampingPercent', 0.6, 0], ['fx.endShadow']],
            454: [['fx.slowDown', 0.5]],
            462: [['idle']],
          },
        },
        {
          label: '必杀',
          from: 477,
          frames: {
            477: [['gotoAndPlay', '空中必杀']],
          },
        },
        {
          label: '空中必杀',
          from: 478,
          noBody: [[486, 525]],
          parts: [attack('chase', 520, 'leafChase', 0, 0, 523)],
          frames: {
            487: [['fx.bisha', false, 'face1']],
            519: [['fx.endBisha'], ['isApplyG', false], ['fx.slowDown', 0.5]],
            520: [
              [
                'addAttacker',
                'chase',
                { x: { followTarget: true, offset: 0 }, y: { followTarget: true, offset: 0 }, applyG: false },
              ],
            ],
            521: [['fx.shine', 0xe78ce7]],
            560: [['endAct']],
            563: [['idle']],
          },
        },
        {
          label: '上必杀',
          from: 599,
          noBody: [[601, 664]],
          parts: [
            box('sbs1atm', 663, 697, [0, -130, 160, 130]),
            box('sbsatm', 701, 702, [0, -150, 180, 150]),
          ],
          frames: {
            602: [['fx.bisha', false, 'face2']],
            661: [['fx.endBisha']],
            662: [['fx.shine', 0xe78ce7]],
            663: [['fx.shine']],
            703: [['endAct']],
            725: [['idle']],
          },
        },
        {
          label: '超必杀',
          from: 755,
          noBody: [[757, 800]],
          parts: [check('bs10atm', 786, 798, [-80, -62, 160, 62])],
          frames: {
            757: [['fx.bisha', true, 'face3']],
            786: [['fx.endBisha'], ['movePercent', 5, 0], ['setHitTarget', 'bs10atm', '超必杀1']],
            799: [['gotoAndPlay', '超必杀0']],
          },
        },
        {
          label: '超必杀1',
          from: 801,
          noBody: [[801, 824]],
          parts: [box('cbsatm', 801, 805, [-230, -100, 290, 100])],
          frames: {
            801: [
              ['fc.moveToTarget', 100, null, false],
              ['fx.shine'],
              ['movePercent', 3, 0],
              ['dampingPercent', 0.3, 0],
            ],
            803: [['fx.shine'], ['fx.slowDown', 1]],
            824: [['gotoAndPlay', '超必杀0']],
          },
        },
        {
          label: '超必杀0',
          from: 825,
          frames: {
            825: [['dampingPercent', 0.3, 0]],
            826: [['endAct']],
            842: [['idle']],
          },
        },
        { label: '防御', from: 853 },
        { label: '防御恢复', from: 859 },
        { label: '被打', from: 877 },
        { label: '击飞', from: 890 },
        { label: '击飞_落', from: 895 },
        { label: '击飞_弹', from: 905 },
        { label: '击飞_倒', from: 914 },
        {
          label: '击飞_起',
          from: 923,
          frames: {
            928: [['idle']],
          },
        },
        {
          label: '起身',
          from: 938,
          frames: {
            949: [['idle']],
          },
        },
        {
          label: '开场',
          from: 962,
          frames: {
            1000: [['idle']],
          },
        },
        {
          label: '胜利',
          from: 1039,
          frames: {
            1061: [['stop']],
          },
        },
        {
          label: '失败',
          from: 1079,
          frames: {
            1105: [['stop']],
          },
        },
        { label: '万解', from: 1109 },
      ],
      clips: {
        leafCut: { length: 12, parts: [box('tkatm', 3, 4, LEAVES)] },
        leafArt: { length: 15, parts: [box('tzatm', 8, 9, LEAVES)] },
        leafChase: { length: 40, parts: [box('bsatm', 6, 28), box('bs1atm', 29, 32)] },
      },
    },
  ],
};
