import {
  attack,
  type Box,
  box,
  check,
  during,
  type FighterTable,
  hit,
  point,
} from '../fighter/script/FighterTable';

const KNIFE: Box = [0, -58, 75, 45];
/** Hits on both sides, as the fighter may have swum past the target. */
const BOTH_SIDES: Box = [-95, -66, 190, 66];

export const mamin_3: FighterTable = {
  id: 'mamin_3',
  faces: { face1: 'bsface1', face2: 'bsface2' },
  forms: [
    {
      tuning: { speed: 9, jumpPower: 13, heavy: 3, defenseType: 0 },
      hits: [
        hit('tk', 30, 2, 3, 6, 300),
        hit('tz', 50, 3, 3, 5, 400),
        hit('k1', 20, 1, 2, 0, 400),
        hit('k2', 30, 4, 3, 0, 600),
        hit('k3', 40, 5, 5, 0, 600),
        hit('shui1', 10, 4, 0, -2, 600),
        hit('shui2', 40, 5, 5, 0, 600, 1),
        hit('k4', 50, 4, 5, -7, 500, 1),
        hit('kj1', 20, 1, 0, -1, 500),
        hit('kj2', 40, 5, 0, -1, 1000),
        hit('sj', 65, 4, 5, -2, 600, 1),
        hit('sj2', 50, 5, 3, 0, 700),
        hit('u', 80, 5, 4, 0, 1000, 1, true),
        hit('jida', 5, 4, 1, 0, 700),
        hit('ku', 120, 5, 10, -7, 500, 1, true),
        hit('wj', 100, 5, 3, 0, 800),
        hit('zh1', 20, 1, 3, 0, 300),
        hit('zh2', 20, 1, 5, 0, 300),
        hit('zh3', 30, 1, 10, -7, 500),
        hit('dao1', 8, 1, 0, 0, 700),
        hit('dao2', 30, 3, 10, -7, 1000, 1, true),
        hit('tou1', 5, 11, 0, 0, 1000, 0, true),
        hit('tou2', 50, 3, 5, 0, 1000),
        hit('tou3', 5, 11, 0, 0, 1000, 0, true),
        hit('tou4', 20, 3, 1, 0, 1000),
        hit('tou5', 10, 4, 0, 0, 1000),
        hit('tou6', 20, 5, 5, 0, 1000, 1),
        hit('bs1', 40, 4, 2, 0, 1000),
        hit('bs2', 30, 5, 2, 0, 1000),
        hit('bs3', 10, 1, 0, 0, 1000),
        hit('bs4', 100, 5, 8, -8, 1000, 1),
        hit('sbs1', 10, 4, 0, -2, 800, 0, true),
        hit('sbs2', 50, 5, 3, -4, 800, 0, true),
        hit('cbs1', 5, 0, 0, 0, 5000),
        hit('cbs2', 100, 5, 0, 0, 5000),
        hit('cbs3', 8, 1, 0, 0, 5000),
        hit('cbs4', 8, 4, 0, 0, 5000),
        hit('cbs5', 100, 5, 0, 0, 5000),
        hit('cbs6', 200, 5, 20, 0, 0, 1),
      ],
      length: 1754,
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
              ['dash', 1.5],
              ['setBisha'],
              ['setBishaUP'],
              ['setBishaSUPER'],
              ['fx.shadow', 255, 255, 255],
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
            76: [['idle']],
          },
        },
        {
          label: '跳砍',
          from: 84,
          parts: [box('tkatm', 88, 89)],
          frames: {
            84: [
              ['setAirMove', true],
              ['addQi', 5],
              ['isApplyG', false],
            ],
            96: [['setSkillAIR', '跳招']],
            99: [['idle']],
          },
        },
        {
          label: '跳招',
          from: 100,
          parts: [box('tzatm', 104, 105)],
          frames: {
            111: [['gotoAndPlay', '跳招2']],
          },
        },
        {
          label: '跳招2',
          from: 112,
          frames: {
            119: [['idle']],
          },
        },
        {
          label: '砍1',
          from: 127,
          parts: [box('k1atm', 129, 130, KNIFE)],
          frames: {
            128: [['movePercent', 0.25, 0]],
            131: [['setAttack', '砍2'], ['setZhao1'], ['stopMove']],
            142: [['idle']],
          },
        },
        {
          label: '砍2',
          from: 144,
          parts: [box('k2atm', 146, 147, KNIFE)],
          frames: {
            144: [['movePercent', 0.25, 0]],
            149: [['stopMove']],
            153: [['setAttack', '砍3'], ['setZhao1'], ['setZhao2'], ['setJump']],
            163: [['idle']],
          },
        },
        {
          label: '砍3',
          from: 164,
          parts: [box('k3atm', 166, 167, KNIFE)],
          frames: {
            164: [['movePercent', 0.25, 0]],
            168: [['stopMove']],
            173: [['setAttack', '砍4'], ['setJump'], ['setDash'], ['setSkill1'], ['setZhao1']],
            185: [['endAct']],
            192: [['idle']],
          },
        },
        {
          label: '砍4',
          from: 193,
          parts: [box('k4atm', 198, 199, [0, -80, 115, 80])],
          frames: {
            196: [['movePercent', 0, -1.5]],
            202: [['endAct'], ['stopMove']],
            209: [['idle']],
          },
        },
        { label: '砍技01', from: 220 },
        {
          label: '砍技2',
          from: 251,
          parts: [box('kj2atm', 255, 256, [5, -60, 70, 50])],
          frames: {
            251: [['setSteelBody', true]],
            258: [['setSteelBody', false]],
            261: [['setZhao1'], ['setZhao3'], ['setAttack', '砍3'], ['setBisha']],
            290: [['idle']],
          },
        },
        {
          label: '招1',
          from: 291,
          parts: [box('zh1atm', 295, 296)],
          frames: {
            291: [
              ['addQi', 5],
              ['setSteelBody', true],
            ],
            296: [['setSteelBody', false]],
            309: [['setSkill1']],
            316: [['endAct']],
            319: [['idle']],
          },
        },
        {
          label: '招2',
          from: 320,
          parts: [check('feimo', 325, 344)],
          frames: {
            320: [
              ['addQi', 10],
              ['fx.slowDown', 0.5],
            ],
            325: [['setHitTarget', 'feimo', '招21'], ['setSkill1', '招23'], ['setBisha'], ['setBishaUP']],
            326: [
              ['movePercent', 3, 0],
              ['dampingPercent', 0.2, 0],
            ],
            345: [['endAct'], ['stopMove']],
            352: [['idle']],
          },
        },
        { label: '招30', from: 353 },
        {
          label: '摔1',
          from: 383,
          parts: [box('tou1atm', 384, 385), box('tou2atm', 395, 396)],
          frames: {
            384: [['addQi', 10]],
            404: [['idle']],
          },
        },
        {
          label: '摔2',
          from: 413,
          parts: [
            box('tou3atm', 414, 415),
            box('tou4atm', 428, 429),
            box('tou5atm', 441, 442),
            box('tou6atm', 454, 455),
          ],
          frames: {
            414: [['addQi', 20]],
            467: [['idle']],
          },
        },
        {
          label: '必杀',
          from: 475,
          frames: {
            478: [['fx.bisha', false, 'face1']],
            507: [['gotoAndPlay', '必杀1'], ['fx.endBisha']],
          },
        },
        {
          label: '上必杀',
          from: 524,
          parts: [attack('水卷', 575, '水卷')],
          frames: {
            526: [['fx.bisha', false, '']],
            573: [['fx.endBisha']],
            575: [['spawn', '水卷', { applyG: false }]],
            578: [['endAct']],
            634: [['idle']],
          },
        },
        {
          label: '超必杀',
          from: 635,
          frames: {
            635: [['setHurtAction', '止']],
            675: [['gotoAndPlay', '止']],
          },
        },
        { label: '超必杀后摇', from: 676 },
        { label: '防御', from: 743 },
        { label: '防御恢复', from: 749 },
        { label: '被打', from: 761 },
        { label: '击飞', from: 774 },
        { label: '击飞_落', from: 779 },
        { label: '击飞_弹', from: 789 },
        { label: '击飞_倒', from: 798 },
        {
          label: '击飞_起',
          from: 807,
          frames: {
            813: [['idle']],
          },
        },
        {
          label: '起身',
          from: 823,
          frames: {
            833: [['idle']],
          },
        },
        {
          label: '开场',
          from: 846,
          frames: {
            925: [['idle']],
          },
        },
        {
          label: '胜利',
          from: 926,
          frames: {
            945: [['stop']],
          },
        },
        {
          label: '失败',
          from: 950,
          frames: {
            960: [['stop']],
          },
        },
        {
          label: '必杀1',
          from: 972,
          parts: [
            box('bs1atm', 974, 975, BOTH_SIDES),
            box('bs2atm', 986, 987, BOTH_SIDES),
            box('bs3atm', 998, 999, BOTH_SIDES),
            box('bs4atm', 1010, 1011, BOTH_SIDES),
          ],
          frames: {
            972: [['fc.moveToTarget', 0, null, false]],
            973: [['fc.setDirectToTarget']],
            974: [['movePercent', -0.25, 0]],
            979: [['stopMove']],
            988: [['fc.setDirectToTarget']],
            1006: [['fc.setDirectToTarget']],
            1008: [['stopMove']],
            1021: [['endAct']],
            1025: [
              ['fc.set', 'speed', 16],
              ['fc.set', 'jumpPower', 15],
            ],
            1034: [['idle']],
          },
        },
        {
          label: '砍技1',
          from: 1041,
          parts: [box('kj1atm', 1047, 1048, BOTH_SIDES)],
          frames: {
            1045: [
              ['movePercent', 4, 0],
              ['dampingPercent', 0.3, 0],
              ['fc.setCross', true],
            ],
            ...during(1046, 1053, ['fc.setCross', true]),
            1054: [['stopMove']],
            1064: [['idle']],
          },
        },
        {
          label: '止',
          from: 1080,
          noBody: [[1080, 1112]],
          pose: '超必杀',
          parts: [
            point('move_mc', 1109, 1202),
            box('cbs1atm', 1111, 1112),
            box('cbs2atm', 1126, 1127),
            box('cbs3atm', 1141, 1142),
            box('cbs4atm', 1156, 1157),
            box('cbs5atm', 1171, 1172),
            box('cbs6atm', 1186, 1187),
          ],
          frames: {
            1080: [['fx.bisha', false, 'face2']],
            1109: [['moveTarget', { followmc: 'move_mc' }], ['fx.endBisha']],
            1203: [['endAct']],
            1235: [['idle']],
          },
        },
        {
          label: '招3',
          from: 1237,
          parts: [box('zh3atm', 1241, 1242), attack('shuijuan', 1244, 'shuijuan')],
          frames: {
            1244: [['spawn', 'shuijuan', { applyG: false }]],
            1263: [['idle']],
          },
        },
        { label: '招22', from: 1264 },
        {
          label: '招23',
          from: 1286,
          parts: [box('uatm', 1287, 1298, BOTH_SIDES)],
          frames: {
            1286: [
              ['movePercent', 4, 0],
              ['dampingPercent', 0.3, 0],
            ],
            1299: [['stopMove']],
            1326: [['idle']],
          },
        },
        {
          label: '招21',
          from: 1327,
          parts: [
            box('dao1atm', 1331, 1332, BOTH_SIDES),
            box('zh2atm', 1338, 1339, BOTH_SIDES),
            box('dao2atm', 1345, 1346, BOTH_SIDES),
          ],
          frames: {
            1329: [['fc.moveToTarget', 50, null, false]],
            1353: [['idle']],
          },
        },
      ],
      clips: {
        水卷: {
          length: 57,
          parts: [
            box('sbs1atm', 1, 51, [-60, -120, 260, 120]),
            box('sbs2atm', 53, 55, [-60, -210, 260, 210]),
          ],
        },
        shuijuan: {
          length: 31,
          parts: [
            box('shui1atm', 1, 1, [-20, -90, 120, 90]),
            box('shui1atm', 3, 3, [-20, -90, 120, 90]),
            box('shui1atm', 5, 17, [-20, -90, 120, 90]),
            box('shui2atm', 19, 20, [-20, -170, 120, 170]),
          ],
        },
      },
    },
  ],
  gaps: ['jida', 'ku', 'sj', 'sj2', 'wj'],
};
