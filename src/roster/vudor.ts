import { attack, box, type FighterTable, hit } from '../fighter/script/FighterTable';

export const vudor: FighterTable = {
  id: 'vudor',
  faces: { face1: 'bsface1', face2: 'bsface2', face3: 'bsface3' },
  forms: [
    {
      tuning: { speed: 8, jumpPower: 15, heavy: 3, defenseType: 0 },
      voices: { hurt: 'snd_hurt1', fly: 'snd_hurt1', die: 'snd_hurt1' },
      hits: [
        hit('tk', 40, 1, 2, 6, 300),
        hit('tz', 100, 6, 6, 6, 0, 1),
        hit('k1', 20, 1, 2, 0, 400),
        hit('k2', 30, 1, 5, 0, 400),
        hit('k3', 30, 1, 4, 0, 400),
        hit('kj1', 150, 5, 8, -2, 0, 1, true),
        hit('kj2', 50, 1, 0, -7, 450),
        hit('zh1', 80, 6, 2, 2, 400),
        hit('zh2', 110, 6, 4, -10, 800),
        hit('zh3', 20, 1, 2, 0, 300),
        hit('sh1', 0, 11, 0, 0, 1000, 0, true),
        hit('sh12', 50, 3, 7, 0, 1000),
        hit('sh2', 0, 11, 0, 0, 1000, 0, true),
        hit('sh22', 150, 6, 5, -8, 0, 1),
        hit('bs', 50, 1, 10, 0, 1000),
        hit('bs1', 100, 6, 10, 0, 0, 1),
        hit('bs2', 100, 6, -5, 0, 0, 1),
        hit('sbs1', 30, 1, 0, 0, 1000),
        hit('sbs', 100, 6, 3, -5, 0, 1),
        hit('cbs', 30, 1, 10, 0, 0),
        hit('cbs2', 300, 5, 30, 0, 0, 1, true),
      ],
      length: 1260,
      moves: [
        { label: '站立', from: 0, repeat: true },
        {
          label: '走',
          from: 7,
          frames: {
            11: [['fx.walk']],
            19: [['fx.walk']],
            26: [['loop', '走']],
          },
        },
        {
          label: '瞬步',
          from: 30,
          frames: {
            31: [
              ['dash', 2.3],
              ['setBisha'],
              ['setBishaUP'],
              ['setBishaSUPER'],
              ['fx.shadow', 0, 0, 255],
              ['fx.dash'],
            ],
            42: [['dashStop']],
            45: [['idle']],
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
          from: 83,
          parts: [box('tkatm', 87, 88)],
          frames: {
            84: [['setAirMove', true]],
            91: [['setSkillAIR']],
            95: [['idle']],
          },
        },
        {
          label: '跳招',
          from: 100,
          parts: [box('tzatm', 102, 112, [-10, -66, 100, 120])],
          frames: {
            101: [
              ['addQi', 5],
              ['move', -2, -4],
            ],
            106: [['damping', 0.2, 0.4]],
            118: [['idle']],
          },
        },
        {
          label: '砍1',
          from: 128,
          parts: [box('k1atm', 132, 133, [-80, -62, 160, 62])],
          frames: {
            130: [
              ['movePercent', 2, 0],
              ['dampingPercent', 0.2, 0],
            ],
            136: [['setAttack', '砍2'], ['setSkill2']],
            142: [['endAct']],
            146: [['idle']],
          },
        },
        {
          label: '砍2',
          from: 153,
          parts: [box('k2atm', 154, 155, [5, -58, 75, 40])],
          frames: {
            155: [
              ['setBishaSUPER'],
              ['setAttack', '砍3'],
              ['setSkill1'],
              ['setZhao1'],
              ['setZhao3'],
              ['setDash'],
              ['setJump'],
            ],
            161: [['endAct']],
            168: [['idle']],
          },
        },
        {
          label: '砍3',
          from: 172,
          parts: [box('k3atm', 176, 177, [5, -58, 95, 40])],
          frames: {
            174: [['movePercent', 1, 0]],
            184: [['setSkill2'], ['setSkill1'], ['setBisha'], ['setZhao2']],
            185: [['dampingPercent', 0.1, 0]],
            192: [['endAct']],
            198: [['idle']],
          },
        },
        {
          label: '砍技1',
          from: 202,
          parts: [box('kj1atm', 208, 209)],
          frames: {
            203: [['addQi', 10]],
            206: [['movePercent', 1.8, 0]],
            212: [['stopMove'], ['fx.shine', 0x80d8f8], ['fx.shine'], ['fx.shake', 0, 3]],
            220: [['endAct']],
            231: [['idle']],
          },
        },
        {
          label: '砍技2',
          from: 244,
          parts: [box('kj2atm', 248, 249)],
          frames: {
            245: [['addQi', 10]],
            255: [['fx.shine', 0xadadad]],
            263: [['setBishaUP'], ['setDash']],
            269: [['endAct']],
            279: [['idle']],
          },
        },
        {
          label: '招1',
          from: 290,
          parts: [box('zh1atm', 294, 295)],
          frames: {
            291: [['addQi', 5]],
            305: [['setZhao3']],
            310: [['endAct']],
            313: [['idle']],
          },
        },
        {
          label: '招2',
          from: 327,
          parts: [attack('zz1', 332, 'zz1')],
          frames: {
            328: [['addQi', 10]],
            332: [
              [
                'addAttacker',
                'zz1',
                {
                  x: { moveToTarget: true, offset: 0 },
                  y: { moveToTarget: false, offset: 0 },
                  applyG: false,
                },
              ],
            ],
            339: [['endAct']],
            351: [['setBishaUP']],
            360: [['idle']],
          },
        },
        {
          label: '招3',
          from: 376,
          parts: [
            box('zh3atm', 379, 380, [0, -66, 110, 66]),
            box('zh3atm', 385, 386, [0, -66, 110, 66]),
            box('zh3atm', 391, 392, [0, -66, 110, 66]),
          ],
          frames: {
            377: [['addQi', 5]],
            397: [['setBisha']],
            407: [['endAct']],
            409: [['setDash'], ['setJump']],
            415: [['idle']],
          },
        },
        {
          label: '摔1',
          from: 423,
          parts: [box('sh1atm', 424, 425), box('sh12atm', 428, 429)],
          frames: {
            424: [
              ['movePercent', 1, 0],
              ['dampingPercent', 0.2, 0],
            ],
            430: [['idle']],
          },
        },
        {
          label: '摔2',
          from: 435,
          parts: [box('sh2atm', 436, 437), box('sh22atm', 451, 452)],
          frames: {
            464: [['idle']],
          },
        },
        {
          label: '必杀',
          from: 471,
          parts: [
            box('bsatm', 508, 509, [0, -110, 180, 110]),
            box('bsatm', 517, 518, [0, -110, 180, 110]),
            box('bs1atm', 529, 530, [0, -110, 350, 110]),
          ],
          frames: {
            473: [['fx.bisha', false, 'face1']],
            507: [['fx.endBisha']],
            555: [['endAct']],
            571: [['idle']],
          },
        },
        {
          label: '上必杀',
          from: 601,
          parts: [attack('dao', 633, 'dao')],
          frames: {
            603: [['fx.bisha', false, 'face2']],
            632: [['fx.endBisha']],
            633: [
              [
                'addAttacker',
                'dao',
                {
                  x: { followTarget: true, offset: 0 },
                  y: { followTarget: true, offset: -30 },
                  applyG: false,
                },
              ],
            ],
            634: [['fx.shine', 0xf8b0f0]],
            661: [['endAct']],
            688: [['idle']],
          },
        },
        {
          label: '空中必杀',
          from: 707,
          parts: [
            box('bsatm', 744, 745, [-20, -90, 200, 190]),
            box('bs2atm', 759, 760, [-20, -90, 340, 200]),
          ],
          frames: {
            709: [['fx.bisha', false, 'face1']],
            719: [['fx.shine']],
            741: [['fx.endBisha']],
            743: [['fx.shine', 0x406030]],
            758: [['fx.shine']],
            760: [['endAct']],
            781: [['idle']],
          },
        },
        {
          label: '超必杀',
          from: 795,
          parts: [box('cbsatm', 964, 965), box('cbs2atm', 967, 968, [0, -110, 180, 110])],
          frames: {
            797: [['fx.bisha', true, 'face3']],
            850: [
              ['fx.shine', 0x80b0b0],
              ['fx.startShake', 0, 3],
            ],
            898: [['fx.shine']],
            902: [['fx.endShake']],
            951: [['fx.endBisha']],
            953: [['fx.shine', 0x406030]],
            954: [['fx.shine']],
            977: [['fx.shine', 0xc05808]],
            978: [['fx.shine']],
            981: [['endAct']],
            996: [['idle']],
          },
        },
        { label: '防御', from: 1005 },
        { label: '防御恢复', from: 1011 },
        { label: '被打', from: 1025 },
        { label: '击飞', from: 1038 },
        { label: '击飞_落', from: 1043 },
        { label: '击飞_弹', from: 1053 },
        { label: '击飞_倒', from: 1062 },
        {
          label: '击飞_起',
          from: 1071,
          frames: {
            1079: [['movePercent', 0.5, 0]],
            1083: [['stopMove']],
            1085: [['idle']],
          },
        },
        {
          label: '起身',
          from: 1101,
          frames: {
            1112: [['idle']],
          },
        },
        {
          label: '开场',
          from: 1122,
          frames: {
            1182: [['idle']],
          },
        },
        {
          label: '胜利',
          from: 1202,
          frames: {
            1223: [['stop']],
          },
        },
        {
          label: '失败',
          from: 1231,
          frames: {
            1251: [['stop']],
          },
        },
      ],
      clips: {
        zz1: { length: 24, parts: [box('zh2atm', 5, 6)] },
        dao: {
          length: 150,
          parts: [
            box('sbs1atm', 4, 5),
            box('sbs1atm', 22, 23),
            box('sbs1atm', 40, 41),
            box('sbs1atm', 58, 59),
            box('sbsatm', 77, 78),
          ],
        },
      },
    },
  ],
};
