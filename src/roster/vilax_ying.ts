import { attack, box, check, type FighterTable, hit, point } from '../fighter/script/FighterTable';

/** The clip stops counting as an attack shortly before its end. */
const PACKS_UP = { 45: [['endAct']] } as const;

export const vilax_ying: FighterTable = {
  id: 'vilax_ying',
  faces: { face1: 'bsface5', face2: 'bsface6', face3: 'bsface7' },
  forms: [
    {
      tuning: { speed: 10, jumpPower: 15, heavy: 3, defenseType: 1 },
      hits: [
        hit('tk', 30, 9, 3, 0, 300),
        hit('mmp', 80, 5, 0, 0, 300, 1),
        hit('tz', 100, 7, 5, 8, 300, 1),
        hit('k1', 40, 2, 3, 0, 300),
        hit('k2', 50, 2, 2, 0, 400),
        hit('k3', 70, 3, 3, -3, 700),
        hit('k4', 70, 9, 5, 0, 600, 1),
        hit('kj1', 100, 9, 8, 0, 0, 1, true),
        hit('kj21', 60, 3, 0, -5, 800, 1),
        hit('kj2', 20, 2, 0, 0, 500),
        hit('kj22', 50, 5, 3, 5, 500, 1),
        hit('zh1', 100, 9, -3, 0, 300),
        hit('zh2', 120, 9, 8, -3, 600, 0, true),
        hit('zh3', 100, 9, 0, -8, 300),
        hit('sh1', 0, 11, 0, 0, 1000, 0, true),
        hit('sh12', 50, 3, 5, 0, 1000),
        hit('sh2', 0, 11, 0, 0, 1000, 0, true),
        hit('sh22', 150, 9, 0, 0, 500, 1, true),
        hit('bs2', 20, 2, 0, 0, 1000),
        hit('bs', 150, 7, 5, -8, 0, 1, true),
        hit('sbs', 350, 9, 10, -8, 0, 1, true),
        hit('cbs', 450, 5, 40, 0, 0, 1),
        hit('sh22', 150, 9, 15, 0, 0, 1),
      ],
      length: 1274,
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
            34: [['dash', 2.5], ['fx.shadow', 255, 0, 255], ['fx.dash']],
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
          parts: [box('tkatm', 88, 89)],
          frames: {
            86: [
              ['movePercent', 1, 0],
              ['isApplyG', true],
            ],
            93: [['stopMove'], ['setSkillAIR', '跳招']],
            97: [['idle']],
          },
        },
        {
          label: '跳招',
          from: 101,
          parts: [box('tzatm', 109, 112, [-10, -45, 100, 135])],
          frames: {
            102: [
              ['addQi', 5],
              ['move', 0, -5],
              ['damping', 0, 0.5],
            ],
            109: [
              ['movePercent', -0.25, -0.25],
              ['fx.shine', 0x93f6f6],
            ],
            121: [['idle'], ['stopMove']],
          },
        },
        {
          label: '砍1',
          from: 126,
          parts: [box('k1atm', 132, 133)],
          frames: {
            128: [['movePercent', 0.25, 0]],
            134: [['setAttack', '砍2'], ['setBishaSUPER'], ['stopMove']],
            139: [['idle']],
          },
        },
        {
          label: '砍2',
          from: 144,
          parts: [box('k2atm', 150, 151)],
          frames: {
            146: [['movePercent', 0.5, 0]],
            152: [['stopMove']],
            158: [['setSkill2'], ['setAttack', '砍3']],
            163: [['endAct']],
            165: [['idle']],
          },
        },
        {
          label: '砍3',
          from: 167,
          parts: [box('k3atm', 170, 171)],
          frames: {
            169: [
              ['movePercent', 0.5, 0],
              ['dampingPercent', 0.05, 0],
            ],
            176: [['setSkill1'], ['setSkill2'], ['setAttack', '砍4'], ['setZhao3'], ['setZhao1']],
            187: [['idle']],
          },
        },
        {
          label: '砍技1',
          from: 190,
          parts: [check('mmp2atm', 196, 210)],
          frames: {
            190: [['addQi', 10]],
            196: [
              ['movePercent', 1.5, 0],
              ['fx.shadow', 255, 0, 255],
              ['setHitTarget', 'mmp2atm', 'art1'],
            ],
            209: [['stopMove']],
            211: [['gotoAndPlay', 'art1']],
          },
        },
        {
          label: 'art1',
          from: 212,
          parts: [box('kj1atm', 216, 217, [5, -62, 90, 52])],
          frames: {
            212: [['fx.endShadow']],
            220: [['endAct']],
            224: [['idle']],
          },
        },
        {
          label: '砍技2',
          from: 241,
          parts: [
            box('kj2atm', 249, 254, [-50, -62, 100, 62]),
            box('kj21atm', 259, 260, [-80, -62, 160, 62]),
          ],
          frames: {
            242: [['addQi', 10]],
            245: [['fc.moveToTarget', -10, 0, true]],
            266: [
              ['setJump'],
              ['if', ['justHit', 'kj21'], [['setZhao1', '233']]],
              ['if', ['justHit', 'kj2'], [['setZhao1', '233']]],
            ],
            272: [['endAct']],
            273: [['idle']],
          },
        },
        {
          label: '招1',
          from: 276,
          frames: {
            276: [['gotoAndPlay', '233']],
            277: [['fc.moveToTarget', 0, 0, true]],
            278: [['addQi', 5]],
            287: [['endAct']],
            288: [['idle']],
          },
        },
        {
          label: '招2',
          from: 309,
          frames: {
            310: [['addQi', 10]],
            315: [['setHurtAction', '招233']],
            319: [['endAct']],
            336: [['idle']],
          },
        },
        {
          label: '招233',
          from: 337,
          parts: [box('zh2atm', 338, 339, [-60, -62, 160, 62])],
          frames: {
            337: [
              ['dampingPercent', 0.6],
              ['fc.moveToTarget', 100, 0, true],
              ['movePercent', 3, 0],
            ],
            340: [['fx.endShadow'], ['stopMove']],
            343: [['setZhao1', '电疗'], ['setBishaSUPER'], ['setBisha']],
            347: [['idle']],
          },
        },
        {
          label: '招3',
          from: 380,
          parts: [box('zh3atm', 393, 394)],
          frames: {
            381: [['addQi', 5]],
            385: [['fx.shine', 0x93f6f6]],
            395: [['endAct'], ['if', ['justHit', 'zh3'], [['setZhao1', '电疗']]], ['setBishaUP']],
            404: [['idle']],
          },
        },
        {
          label: '摔1',
          from: 417,
          parts: [box('sh1atm', 418, 419), box('sh12atm', 425, 426)],
          frames: {
            418: [['addQi', 10]],
            435: [['idle']],
          },
        },
        {
          label: '摔2',
          from: 459,
          parts: [box('sh2atm', 460, 461), box('sh22atm', 475, 476)],
          frames: {
            460: [['addQi', 20]],
            489: [['idle']],
          },
        },
        {
          label: '必杀',
          from: 498,
          parts: [attack('artmc', 525, 'lamps')],
          frames: {
            500: [['fx.bisha', false, 'face1']],
            524: [['fx.endBisha']],
            525: [
              [
                'spawn',
                'artmc',
                {
                  x: { moveToTarget: true, offset: 0 },
                  y: { moveToTarget: false, offset: 0 },
                  applyG: false,
                },
              ],
            ],
            577: [['endAct']],
            578: [['idle']],
          },
        },
        {
          label: '上必杀',
          from: 627,
          parts: [attack('artmc', 645, 'storm')],
          frames: {
            629: [['fx.shine', 0x93f6f6]],
            631: [['fx.bisha', false, 'face2']],
            644: [['fx.endBisha']],
            645: [
              [
                'spawn',
                'artmc',
                { x: { moveToTarget: true, offset: 0 }, y: { moveToTarget: true, offset: 0 }, applyG: false },
              ],
            ],
            649: [['fx.shine', 0x93f6f6]],
            663: [['endAct']],
            666: [['idle']],
          },
        },
        {
          label: '超必杀',
          from: 684,
          parts: [box('bs2atm', 708, 709, [0, -110, 210, 110]), check('sh1atm', 718, 721, [0, -90, 210, 90])],
          frames: {
            686: [['fx.bisha', false, 'face3']],
            702: [['fx.endBisha']],
            707: [['fx.shine', 0x93f6f6], ['fx.shine']],
            718: [['setHitTarget', 'sh1atm', 'mmp233']],
            721: [['if', ['justHit', 'sh1'], [['setZhao1', '电疗']]]],
            722: [['endAct']],
            727: [['idle']],
          },
        },
        { label: '防御', from: 770 },
        { label: '防御恢复', from: 776 },
        { label: '被打', from: 790 },
        { label: '击飞', from: 803 },
        { label: '击飞_落', from: 808 },
        { label: '击飞_弹', from: 818 },
        { label: '击飞_倒', from: 827 },
        {
          label: '击飞_起',
          from: 836,
          frames: {
            844: [['idle']],
          },
        },
        {
          label: '起身',
          from: 853,
          frames: {
            864: [['idle']],
          },
        },
        {
          label: '开场',
          from: 874,
          frames: {
            934: [['idle']],
          },
        },
        {
          label: '胜利',
          from: 954,
          frames: {
            975: [['stop']],
          },
        },
        {
          label: '失败',
          from: 983,
          frames: {
            1003: [['stop']],
          },
        },
        {
          label: '砍4',
          from: 1012,
          parts: [box('k4atm', 1017, 1018)],
          frames: {
            1013: [['stopMove'], ['fx.shine', 0x93f6f6]],
            1015: [
              ['movePercent', 0.5, 0],
              ['dampingPercent', 0.05, 0],
            ],
            1022: [['setSkill1'], ['setZhao3'], ['setZhao2'], ['setDash']],
            1033: [['idle']],
          },
        },
        {
          label: '233',
          from: 1034,
          parts: [
            box('zh1atm', 1039, 1040, [0, -62, 100, 52]),
            box('kj22atm', 1046, 1047, [0, -62, 100, 62]),
          ],
          frames: {
            1035: [['dampingPercent', 0.6], ['fx.endShadow']],
            1036: [['addQi', 5]],
            1050: [['endAct'], ['setDash'], ['setJump']],
            1059: [['idle']],
          },
        },
        {
          label: '电疗',
          from: 1060,
          parts: [box('zh1atm', 1068, 1069, [-20, -170, 130, 170])],
          frames: {
            1060: [['dampingPercent', 0.6], ['fx.endShadow']],
            1061: [['addQi', 5]],
            1065: [['fx.shine', 0x93f6f6]],
            1073: [['setZhao2', '招233'], ['setBisha']],
            1078: [['endAct'], ['if', ['justHit', 'zh1'], [['setZhao1', '电疗']]]],
            1084: [['idle']],
          },
        },
        {
          label: 'mmp233',
          from: 1096,
          parts: [
            point('move_mc', 1112, 1175),
            ...[1114, 1142, 1168].map((at) => box('bs2atm', at, at + 1, [-60, -130, 200, 130])),
          ],
          frames: {
            1097: [['showTarget', false]],
            1099: [['fx.bisha', false, 'face3']],
            1111: [['fx.endBisha']],
            1112: [['moveTarget', { followmc: 'move_mc' }]],
            1171: [['gotoAndPlay', 'art2']],
            1176: [['endAct']],
            1177: [['idle']],
          },
        },
        {
          label: 'art2',
          from: 1226,
          parts: [attack('artmc', 1244, 'curtain')],
          frames: {
            1228: [['fx.shine', 0x93f6f6]],
            1230: [['fx.bisha', false, 'face2']],
            1243: [['fx.endBisha']],
            1244: [
              [
                'spawn',
                'artmc',
                { x: { moveToTarget: true, offset: 0 }, y: { moveToTarget: true, offset: 0 }, applyG: false },
              ],
            ],
            1248: [
              ['showTarget', true],
              ['fx.shine', 0x93f6f6],
            ],
            1262: [['endAct']],
            1265: [['idle']],
          },
        },
      ],
      clips: {
        lamps: { length: 50, frames: PACKS_UP, parts: [box('bs2atm', 8, 28), box('bsatm', 35, 36)] },
        storm: { length: 50, frames: PACKS_UP, parts: [box('sbsatm', 6, 10)] },
        curtain: { length: 50, frames: PACKS_UP, parts: [box('cbsatm', 8, 12, [-90, -130, 180, 130])] },
      },
    },
  ],
  gaps: ['mmp'],
};
