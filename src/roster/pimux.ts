import { box, check, type FighterTable, flight, hit, shot } from '../fighter/script/FighterTable';

export const pimux: FighterTable = {
  id: 'pimux',
  faces: { face1: 'bsface1' },
  forms: [
    {
      tuning: { speed: 6, jumpPower: 15, heavy: 5, defenseType: 1 },
      voices: { hurt: 'snd_hurt1', fly: 'snd_hurt1', die: 'snd_hurt1' },
      hits: [
        hit('tk', 70, 3, 3, 3, 800),
        hit('tz1', 20, 4, 10, 10, 400),
        hit('tz', 80, 5, 10, -5, 0, 1),
        hit('k1', 20, 2, 2, 0, 300),
        hit('k2', 40, 2, 3, 0, 400),
        hit('k3', 20, 2, 5, 0, 400),
        hit('k4', 60, 3, 10, 0, 500),
        hit('kj1', 100, 3, 1, 0, 500),
        hit('kj2', 80, 5, 5, -7, 800),
        hit('zh1', 130, 5, 20, 0, 400, 1),
        hit('zh2', 80, 3, 5, -7, 600, 0, true),
        hit('zh3', 150, 5, 10, -10, 0, 1),
        hit('bs', 290, 5, 10, 0, 0, 1),
        hit('sbs1', 100, 5, 10, -10, 1000),
        hit('sbs', 120, 5, 10, -10, 0, 1),
        hit('cbs', 200, 3, 0, 0, 1000, 0, true),
        hit('cbs1', 350, 5, 20, 0, 0, 1, true),
        hit('sh1', 0, 11, 0, 0, 1000, 0, true),
        hit('sh12', 50, 3, 5, 0, 1000),
        hit('sh2', 0, 11, 0, 0, 1000, 0, true),
        hit('sh22', 150, 0, -5, -10, 0, 1),
      ],
      length: 1182,
      moves: [
        { label: '站立', from: 0, repeat: true },
        {
          label: '走',
          from: 9,
          frames: {
            15: [['fx.walk']],
            23: [['fx.walk']],
            26: [['loop', '走']],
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
              ['fx.shadow', 100, 0, -100],
              ['fx.dash'],
            ],
            43: [['dashStop']],
            46: [['idle']],
          },
        },
        { label: '起跳', from: 51 },
        { label: '跳', from: 56 },
        { label: '跳中', from: 61 },
        { label: '落', from: 66 },
        {
          label: '落地',
          from: 71,
          frames: {
            76: [['idle']],
          },
        },
        {
          label: '跳砍',
          from: 79,
          parts: [box('tkatm', 85, 86, [0, -45, 90, 65])],
          frames: {
            80: [['addQi', 5]],
            83: [
              ['movePercent', -1, -1],
              ['dampingPercent', 0.05, 0.05],
            ],
            89: [['setSkillAIR', '跳招']],
            97: [['idle']],
          },
        },
        {
          label: '跳招',
          from: 107,
          parts: [box('tz1atm', 112, 119)],
          frames: {
            107: [['move', 0, -2]],
            108: [['addQi', 5]],
            112: [['fx.shadow', 100, 0, -100]],
            113: [
              ['movePercent', 2, 2],
              ['setTouchFloor', '跳招2', true],
            ],
            118: [['stop']],
          },
        },
        {
          label: '跳招2',
          from: 120,
          pose: '招2',
          parts: [box('tzatm', 123, 124, [-60, -50, 180, 55])],
          frames: {
            120: [['fx.endShadow'], ['fx.shake', 0, 5]],
            128: [['endAct']],
            146: [['idle']],
          },
        },
        {
          label: '砍1',
          from: 161,
          parts: [box('k1atm', 164, 165)],
          frames: {
            163: [
              ['movePercent', 1, 0],
              ['dampingPercent', 0.1, 0],
            ],
            168: [['setAttack', '砍2'], ['setZhao1']],
            173: [['endAct']],
            175: [['idle']],
          },
        },
        {
          label: '砍2',
          from: 178,
          parts: [box('k2atm', 180, 181)],
          frames: {
            180: [
              ['movePercent', 1.5, 0],
              ['dampingPercent', 0.15, 0],
            ],
            186: [['setAttack', '砍3'], ['setBisha']],
            190: [['endAct']],
            194: [['idle']],
          },
        },
        {
          label: '砍3',
          from: 198,
          parts: [box('k3atm', 200, 201)],
          frames: {
            200: [
              ['movePercent', 1, 0],
              ['dampingPercent', 0.1, 0],
            ],
            204: [['setSkill2'], ['setAttack', '砍4'], ['setZhao1']],
            208: [['endAct']],
            213: [['idle']],
          },
        },
        {
          label: '砍4',
          from: 218,
          parts: [box('k4atm', 225, 226, [5, -62, 95, 52])],
          frames: {
            224: [
              ['movePercent', 2.5, 0],
              ['dampingPercent', 0.2, 0],
            ],
            230: [['setBishaSUPER'], ['setBisha'], ['setDash'], ['setZhao2'], ['setZhao1']],
            235: [['endAct']],
            241: [['idle']],
          },
        },
        {
          label: '砍技1',
          from: 243,
          noBody: [[245, 247]],
          parts: [check('kj10atm', 245, 253)],
          frames: {
            244: [['addQi', 10]],
            245: [['fx.shadow', 100, 0, -100], ['fx.dash']],
            246: [
              ['setHitTarget', 'kj10atm', '砍技11'],
              ['movePercent', 3, 0],
            ],
            254: [['endAct'], ['dampingPercent', 0.3, 0], ['fx.endShadow']],
            261: [['idle']],
          },
        },
        {
          label: '砍技11',
          from: 267,
          parts: [box('kj1atm', 270, 271)],
          frames: {
            267: [
              ['movePercent', 2, 0],
              ['dampingPercent', 0.2, 0],
            ],
            279: [
              ['setAttack', '砍1'],
              ['setZhao1'],
              ['setSkill2'],
              ['setBishaSUPER'],
              ['setBisha'],
              ['fx.endShadow'],
            ],
            283: [['endAct']],
            287: [['idle']],
          },
        },
        {
          label: '招1',
          from: 313,
          parts: [box('zh1atm', 320, 325), box('zh1atm', 326, 327, [5, -62, 110, 52])],
          frames: {
            314: [['addQi', 10]],
            320: [['move', 25, 0], ['fx.shadow', 100, 0, -100], ['fx.dash']],
            327: [['damping', 2, 0]],
            329: [['fx.endShadow']],
            333: [['endAct']],
            337: [['idle']],
          },
        },
        {
          label: '招2',
          from: 359,
          frames: {
            359: [
              ['move', 10, -10],
              ['damping', 0, 1],
              ['fx.shadow', 100, 0, -100],
            ],
            360: [['addQi', 15]],
            363: [['setTouchFloor', '招21', true]],
            368: [['stop']],
          },
        },
        {
          label: '招21',
          from: 371,
          parts: [box('zh2atm', 371, 372)],
          frames: {
            371: [['stopMove'], ['fx.shake', 0, 3], ['fx.shine', 0xf1e4b7]],
            384: [['setBishaUP'], ['setSkill2'], ['setZhao3']],
            391: [['endAct']],
            398: [['idle']],
          },
        },
        {
          label: '砍技2',
          from: 401,
          parts: [box('kj2atm', 405, 406)],
          frames: {
            402: [['addQi', 10]],
            403: [['fx.shadow', 100, 0, -100]],
            405: [
              ['move', 8, -15],
              ['damping', 0.5, 0.5],
            ],
            409: [['endAct']],
            413: [['fx.endShadow']],
            419: [['idle']],
          },
        },
        {
          label: '招3',
          from: 428,
          parts: [box('zh3atm', 433, 439)],
          frames: {
            429: [['addQi', 10]],
            433: [['move', 20, -15], ['damping', 0.5, 0.5], ['fx.shadow', 100, 0, -100], ['fx.dash']],
            440: [['damping', 1, 1], ['fx.endShadow']],
            448: [['idle']],
          },
        },
        {
          label: '招3_nouse',
          from: 465,
          parts: [box('zh3atm', 474, 475)],
        },
        {
          label: '摔1',
          from: 504,
          parts: [box('sh1atm', 505, 506), box('sh12atm', 513, 514)],
          frames: {
            505: [['addQi', 10]],
            519: [['idle']],
          },
        },
        {
          label: '摔2',
          from: 529,
          parts: [box('sh2atm', 530, 531), box('sh22atm', 535, 536)],
          frames: {
            530: [['addQi', 20]],
            547: [['idle']],
          },
        },
        {
          label: '必杀',
          from: 558,
          parts: [shot('bsatm', 577, 'bsatm', 20, -36, 579)],
          frames: {
            561: [['fx.bisha', false, 'face1']],
            574: [['fx.endBisha']],
            577: [
              ['fire', 'bsatm', { x: { start: 30, add: -0.3, min: 15 }, y: 0, hold: 3, hits: 1, hp: 500 }],
              ['fx.shine', 0x1bc0fc],
              ['fx.shine'],
            ],
            593: [['endAct']],
            602: [['idle']],
          },
        },
        {
          label: '上必杀',
          from: 627,
          noBody: [[629, 644]],
          parts: [
            box('sbs1atm', 648, 649),
            box('sbs1atm', 652, 653, [0, -110, 170, 110]),
            box('sbsatm', 656, 657, [0, -150, 205, 150]),
          ],
          frames: {
            629: [['fx.bisha', false, 'face1']],
            645: [['fx.endBisha']],
            648: [['fx.shine', 0x1bc0fc]],
            665: [['endAct']],
            691: [['idle']],
          },
        },
        {
          label: '超必杀',
          from: 722,
          noBody: [[724, 740]],
          parts: [check('cbs0atm', 741, 765)],
          frames: {
            725: [['fx.bisha', true, 'face1']],
            740: [['fx.endBisha']],
            741: [
              ['movePercent', 2, 0],
              ['setHitTarget', 'cbs0atm', '超必杀1'],
              ['fx.shadow', 100, 0, -100],
              ['fx.dash'],
            ],
            765: [
              ['dampingPercent', 0.5, 0],
              ['gotoAndPlay', '超必杀0'],
            ],
          },
        },
        {
          label: '超必杀1',
          from: 767,
          parts: [box('cbsatm', 771, 772), box('cbs1atm', 782, 783)],
          frames: {
            769: [['fx.shine', 0x1bc0fc], ['fx.shine']],
            771: [['fx.shake', 10, 0]],
            794: [['endAct']],
            816: [['gotoAndPlay', '超必杀0']],
          },
        },
        {
          label: '超必杀0',
          from: 818,
          frames: {
            825: [['idle']],
          },
        },
        { label: '防御', from: 834 },
        { label: '防御恢复', from: 840 },
        { label: '被打', from: 858 },
        { label: '击飞', from: 871 },
        { label: '击飞_落', from: 876 },
        { label: '击飞_弹', from: 886 },
        { label: '击飞_倒', from: 895 },
        {
          label: '击飞_起',
          from: 904,
          frames: {
            913: [['idle']],
          },
        },
        {
          label: '起身',
          from: 921,
          frames: {
            931: [['idle']],
          },
        },
        {
          label: '开场',
          from: 943,
          frames: {
            967: [['idle']],
          },
        },
        { label: '胜利', from: 1020 },
        {
          label: '失败',
          from: 1140,
          frames: {
            1166: [['stop']],
          },
        },
      ],
      clips: {
        bsatm: flight(),
      },
    },
  ],
};
