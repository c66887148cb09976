import type { Command } from '../fighter/script/commands';
import {
  attack,
  type Box,
  box,
  during,
  type FighterTable,
  hit,
  type LooseClip,
  point,
} from '../fighter/script/FighterTable';

const OAR: Box = [0, -62, 90, 50];
/** The bow of the boat, which pushes the target along. */
const PROW: Box = [-10, -66, 85, 66];
const SURGE: Box = [-60, -110, 220, 110];
const BREAKER: Box = [-60, -110, 330, 110];
const FOUNTAIN: Box = [-60, -190, 220, 190];
const DIVE: Box = [-20, -60, 110, 130];
const DAM: Box = [-60, -115, 250, 115];
const AROUND: Box = [-70, -130, 140, 150];
const EVERYWHERE: Box = [-900, -400, 1800, 500];

/** Strokes of the oar, by turns a long one and a short one. */
const PULLS = Array.from({ length: 7 }, (_, i) => 1042 + i * 16).flatMap((from) => [
  box('sbs2atm', from, from + 3, SURGE),
  box('sbsatm', from + 8, from + 9, SURGE),
]);

/** Returns a clip without hits, `length` frames long. It counts as an attack until frame `end`. */
const shown = (look: string, length: number, end: number): LooseClip => ({
  length,
  look,
  frames: { [end]: [['endAct']] },
});
/** Like `shown`, but drawn behind the fighters. */
const behind = (look: string, length: number, end: number): LooseClip => ({
  length,
  look,
  frames: { 1: [['toBack']], [end]: [['endAct']] },
});

/** Carries the target along once `tk` has hit it. */
const CARRY: Command = ['if', ['justHit', 'tk', false], [['moveTarget', { followmc: 'XOXO' }]]];

export const mamin_2: FighterTable = {
  id: 'mamin_2',
  faces: { face1: 'bsface1', face2: 'bsface2' },
  forms: [
    {
      tuning: { speed: 9.5, jumpPower: 15, heavy: 3, defenseType: 1 },
      voices: { hurt: 'snd_hurt1', fly: 'snd_hurt1', die: 'snd_hurt1' },
      hits: [
        hit('tk', 6, 1, 4, 0, 700),
        hit('tk1', 30, 6, 9, 0, 700, 1),
        hit('tz', 22, 1, 3, 0, 800),
        hit('k1', 7, 2, 0, 0, 700),
        hit('k11', 25, 8, 0, 0, 700, 1, true),
        hit('k12', 100, 6, 14, 0, 700, 1, true),
        hit('k2', 30, 2, 5, 0, 600),
        hit('k3', 15, 1, 3.3, 0, 500),
        hit('k4', 15, 1, 1.5, 0, 500),
        hit('kj10', 20, 1, 3.3, 0, 500),
        hit('kj11', 25, 1, 3.3, 0, 500),
        hit('kj1', 30, 6, 0, 0, 800),
        hit('kj12', 30, 6, 3.5, 0, 800, 0, true),
        hit('kj211', 25, 10, 0, 0, 900),
        hit('kj21', 1.8, 1, 0, 0, 700),
        hit('kj2', 6, 2, 0, 0, 400),
        hit('kj3', 30, 8, 0, 0, 700, 1, true),
        hit('kj22', 40, 6, 0, -8, 800),
        hit('kj23', 20, 2, 3, 0, 300),
        hit('kj24', 95, 6, 0, -6, 700, 1, true),
        hit('kj25', 40, 3, 4, -7, 400),
        hit('zh1', 4, 2, 0, -1, 600),
        hit('zh2', 60, 5, 7, -2, 700, 1),
        hit('zh22', 30, 10, 0, 0, 1100),
        hit('zh3', 50, 6, 10, 6, 600, 1),
        hit('zh33', 40, 1, 0, 0, 1500),
        hit('zh32', 20, 1, 3, -2, 700),
        hit('zh34', 20, 1, 3.5, -1, 750),
        hit('zh35', 25, 1, 8, 0, 750, 1),
        hit('sh1', 0, 11, 0, 0, 1000, 0, true),
        hit('sh12', 50, 6, 8, 0, 1000, 1),
        hit('sh122', 20, 10, 0, 0, 1000),
        hit('sh2', 0, 11, 0, 0, 1000, 0, true),
        hit('sh21', 65, 6, 0, 6, 7000, 1),
        hit('sh22', 25, 11, 0, 0, 6000),
        hit('bs1', 20, 1, 4.5, 0, 800),
        hit('bs11', 5, 1, 0.5, 0, 800),
        hit('bs12', 15, 10, 0, 0, 2100, 0, true),
        hit('bs13', 35, 8, 6, 8, 800, 1),
        hit('bs3', 30, 8, 10, -7, 800, 1, true),
        hit('bs', 100, 5, 10, 0, 0, 1, true),
        { ...hit('sbs', 3, 1, 0, 0, 800), checkDirect: false },
        { ...hit('sbs2', 6, 1, 0, 0, 700), checkDirect: false },
        { ...hit('sbs22', 25, 6, 0, -7, 0, 1, true), checkDirect: false },
        hit('cbs1', 5, 1, 0, 0, 850),
        hit('cbs11', 5, 2, 0, 0, 850),
        hit('cbs2', 20, 1, 0, -10, 2000),
        hit('cbs3', 30, 4, 0, 10, 1000, 0, true),
        hit('cbs', 320, 8, 0, -10, 600, 1),
      ],
      length: 2196,
      moves: [
        { label: '站立', from: 0, repeat: true },
        {
          label: '走',
          from: 40,
          frames: {
            40: [['fx.shadow', 70, 70, 70]],
            46: [['fx.walk']],
            61: [['fx.walk']],
            63: [['loop', '走']],
          },
        },
        {
          label: '瞬步',
          from: 70,
          parts: [attack('dust', 71, 'dust')],
          frames: {
            71: [
              ['dash', 2.9],
              ['setBisha'],
              ['setBishaUP'],
              ['setBishaSUPER'],
              ['fx.shadow', 0, 0, 0],
              ['fx.shake', 3, 3],
              ['spawn', 'dust', { applyG: false }],
            ],
            79: [['dashStop'], ['fx.endShadow']],
            84: [['idle']],
          },
        },
        { label: '起跳', from: 91 },
        { label: '跳', from: 96 },
        { label: '跳中', from: 101 },
        { label: '落', from: 108 },
        {
          label: '落地',
          from: 115,
          parts: [attack('lan', 115, 'drops')],
          frames: {
            115: [['spawn', 'lan', { applyG: false }]],
            121: [['idle']],
          },
        },
        {
          label: '招3',
          from: 127,
          parts: [
            box('tkatm', 130, 175, PROW),
            point('XOXO', 133, 177),
            attack('dust', 133, 'wake'),
            attack('fx', 178, 'spout'),
            box('zh3atm', 179, 180, PROW),
          ],
          frames: {
            127: [['addQi', 10]],
            ...during(134, 175, CARRY),
            133: [
              ['fx.startShake', 1, 1],
              ['spawn', 'dust', { applyG: false }],
              ['movePercent', 2.5, -0.5],
              CARRY,
            ],
            176: [['fx.endShake'], ['stopMove']],
            178: [['spawn', 'fx', { applyG: false }]],
            186: [['idle']],
          },
        },
        {
          label: '砍技2',
          from: 190,
          parts: [
            box('kj21atm', 194, 195, OAR),
            box('kj22atm', 199, 200, OAR),
            box('kj25atm', 205, 206, [0, -120, 90, 120]),
            attack('water1', 198, 'spout'),
            attack('water2', 203, 'spout'),
          ],
          frames: {
            191: [['addQi', 8]],
            193: [
              ['movePercent', 1.6, 0],
              ['dampingPercent', 0.13, 0],
            ],
            198: [['spawn', 'water1', { applyG: false }]],
            203: [['spawn', 'water2', { applyG: false }]],
            205: [['setSkill2', 'poun']],
            223: [['idle']],
          },
        },
        {
          label: 'poun',
          from: 226,
          parts: [
            box('kj23atm', 231, 232, FOUNTAIN),
            box('kj24atm', 238, 239, FOUNTAIN),
            attack('fire', 229, 'flood'),
          ],
          frames: {
            226: [['addQi', 8]],
            229: [
              ['fx.shake', 3, 3],
              ['spawn', 'fire', { applyG: false }],
            ],
            300: [['idle']],
          },
        },
        {
          label: '招1',
          from: 304,
          parts: [box('zh1atm', 307, 320, PROW), attack('lan1', 306, 'bowWave')],
          frames: {
            304: [
              ['addQi', 15],
              ['fx.shadow', 70, 70, 70],
            ],
            306: [
              ['move', 22, -22],
              ['damping', 0, 5],
              ['fx.shadow', 0, 0, 0],
              ['spawn', 'lan1', { applyG: false }],
              ['fx.shake', 1, 1],
            ],
            313: [['setTouchFloor', 'down', true]],
            321: [['stop']],
          },
        },
        {
          label: 'down',
          from: 322,
          parts: [
            box('zh32atm', 325, 326, SURGE),
            box('zh34atm', 330, 331, [-60, -110, 235, 110]),
            box('zh35atm', 337, 338, [-60, -110, 245, 110]),
            attack('fenshen2', 322, 'ebb'),
          ],
          frames: {
            322: [['spawn', 'fenshen2', { applyG: false }]],
            323: [['fx.shake', 3, 3]],
            324: [['stopMove']],
            355: [['idle']],
          },
        },
        {
          label: '胜利',
          from: 360,
          frames: {
            434: [['stop']],
          },
        },
        {
          label: '失败',
          from: 450,
          frames: {
            516: [['stop']],
          },
        },
        {
          label: '开场',
          from: 529,
          frames: {
            535: [['fx.shake', 3, 3]],
            636: [['idle']],
          },
        },
        { label: '防御', from: 643 },
        { label: '防御恢复', from: 649 },
        { label: '被打', from: 661 },
        { label: '击飞', from: 675 },
        { label: '击飞_落', from: 680 },
        { label: '击飞_弹', from: 690 },
        { label: '击飞_倒', from: 699 },
        {
          label: '击飞_起',
          from: 708,
          frames: {
            721: [['idle']],
          },
        },
        {
          label: '起身',
          from: 727,
          frames: {
            741: [['idle']],
          },
        },
        {
          label: '砍1',
          from: 752,
          parts: [box('k1atm', 756, 757, OAR)],
          frames: {
            754: [
              ['movePercent', 0.8, 0],
              ['dampingPercent', 0.12, 0],
            ],
            758: [['stopMove']],
            760: [['setAttack', '砍2'], ['setZhao1'], ['setBisha']],
            770: [['idle']],
          },
        },
        {
          label: '砍2',
          from: 772,
          parts: [box('k2atm', 774, 775, OAR)],
          frames: {
            772: [
              ['movePercent', 0.8, 0],
              ['dampingPercent', 0.12, 0],
            ],
            776: [['stopMove']],
            782: [
              ['setAttack', '砍3'],
              ['setZhao1', 'fin'],
              ['setZhao2', '招2'],
              ['setZhao3', '招3'],
              ['setBisha'],
              ['setSkill2', '砍技2'],
            ],
            787: [['idle']],
          },
        },
        {
          label: '砍3',
          from: 793,
          parts: [box('k3atm', 799, 800, [0, -62, 120, 50])],
          frames: {
            793: [['addQi', 5]],
            797: [
              ['movePercent', 0.8, 0],
              ['dampingPercent', 0.12, 0],
            ],
            806: [
              ['setAttack', '砍4'],
              ['setZhao1', 'poun'],
              ['setBisha'],
              ['setSkill1', '砍技11'],
              ['setSkill2', 'dk'],
            ],
            810: [['idle']],
          },
        },
        {
          label: '砍4',
          from: 816,
          parts: [box('k4atm', 819, 820, [0, -62, 125, 50]), attack('dust1', 822, 'splash')],
          frames: {
            816: [['addQi', 5]],
            817: [
              ['movePercent', 0.9, 0],
              ['dampingPercent', 0.12, 0],
            ],
            822: [
              ['setAttack', '砍5'],
              ['setZhao1', 'down'],
              ['setBisha'],
              ['setSkill1', '砍技2'],
              ['setSkill2', 'poun'],
              ['spawn', 'dust1', { applyG: false }],
            ],
            834: [['idle']],
          },
        },
        {
          label: '砍5',
          from: 836,
          parts: [
            box('k4atm', 843, 844, [0, -62, 110, 50]),
            box('k4atm', 852, 853, [0, -62, 115, 50]),
            attack('wate', 842, 'spurt'),
            attack('wate1', 851, 'jet'),
          ],
          frames: {
            837: [
              ['movePercent', 0.9, 0],
              ['dampingPercent', 0.1, 0],
            ],
            842: [['spawn', 'wate', { applyG: false }]],
            851: [['spawn', 'wate1', { applyG: false }]],
            857: [
              ['setBishaSUPER'],
              ['setSkill1', '招3'],
              ['setSkill2', '砍技2'],
              ['setZhao1', 'dk'],
              ['setZhao2', '招2'],
              ['setAttack', '砍6'],
            ],
            868: [['idle']],
          },
        },
        {
          label: '砍6',
          from: 874,
          parts: [
            attack('wate4', 878, 'ripples'),
            attack('wate3', 878, 'breaker'),
            attack('wate5', 878, 'spray'),
          ],
          frames: {
            874: [
              ['addQi', 10],
              ['movePercent', 0.8, 0],
              ['dampingPercent', 0.9, 0],
            ],
            878: [
              ['spawn', 'wate4', { applyG: false }],
              ['spawn', 'wate3', { applyG: false }],
              ['spawn', 'wate5', { applyG: false }],
              ['fx.shake', 3, 3],
            ],
            905: [['setBishaUP'], ['setZhao1', 'fin'], ['setDash']],
            928: [['idle']],
          },
        },
        {
          label: 'fin',
          from: 932,
          parts: [
            box('kj25atm', 938, 939, [0, -130, 135, 130]),
            attack('dashup', 936, 'draught'),
            attack('jump', 936, 'flick'),
            attack('wate2', 939, 'gush'),
          ],
          frames: {
            932: [['addQi', 10]],
            936: [
              ['movePercent', 0, -1],
              ['spawn', 'dashup', { applyG: false }],
              ['spawn', 'jump', { applyG: false }],
              ['fx.shake', 2, 2],
            ],
            939: [['spawn', 'wate2', { applyG: false }]],
            941: [['setBishaUP'], ['setZhao3'], ['setDash']],
            944: [['setAirAllAct']],
            950: [['stopMove']],
            957: [['endAct']],
            960: [['idle']],
          },
        },
        {
          label: 'dk',
          from: 966,
          parts: [
            box('kj211atm', 972, 973, [0, -62, 115, 50]),
            attack('dust1', 970, 'splash'),
            attack('fxa', 972, 'draught'),
          ],
          frames: {
            966: [['addQi', 5]],
            970: [
              ['movePercent', 1.2, 0],
              ['dampingPercent', 0.9, 0],
              ['spawn', 'dust1', { applyG: false }],
            ],
            972: [
              ['dash', 2],
              ['spawn', 'fxa', { applyG: false }],
            ],
            976: [['setBishaUP'], ['setZhao3'], ['setDash']],
            978: [['dashStop']],
            980: [['if', ['justHit', 'kj211'], [['gotoAndPlay', 'dk1']], [['idle']]]],
          },
        },
        {
          label: 'dk1',
          from: 981,
          parts: [attack('fen', 982, 'double')],
          frames: {
            981: [['addQi', 10]],
            982: [
              [
                'spawn',
                'fen',
                {
                  x: { moveToTarget: true, offset: 0 },
                  y: { moveToTarget: false, offset: 0 },
                  applyG: false,
                },
              ],
            ],
            1004: [['endAct']],
            1006: [['idle']],
          },
        },
        {
          label: '上必杀',
          from: 1008,
          parts: [
            ...PULLS,
            box('k12atm', 1172, 1175, [-60, -120, 220, 120]),
            attack('dust1', 1170, 'splash'),
          ],
          frames: {
            1009: [['fx.bisha', false, 'face1']],
            1037: [['fx.endBisha']],
            1038: [['fx.startShake', 4, 4]],
            1040: [['keepTargetOpen', true]],
            1157: [['keepTargetOpen', false]],
            1168: [['fx.endShake']],
            1170: [
              ['fx.shake', 2, 2],
              ['spawn', 'dust1', { applyG: false }],
              ['dash', 2.5],
            ],
            1176: [['dashStop']],
            1186: [['idle']],
          },
        },
        {
          label: '必杀',
          from: 1191,
          parts: [attack('rock', 1228, 'dam')],
          frames: {
            1192: [['fx.bisha', false, 'face2']],
            1224: [['fx.endBisha']],
            1228: [
              ['fx.shake', 2, 2],
              ['spawn', 'rock', { applyG: false }],
            ],
            1229: [['fx.startShake', 3, 3]],
            1343: [['fx.endShake']],
            1346: [['fx.shake', 3, 3]],
            1359: [['idle']],
          },
        },
        {
          label: '招2',
          from: 1363,
          parts: [
            box('zh22atm', 1369, 1375, PROW),
            point('zh2atm', 1379, 1391, 30, 0),
            box('zh2atm', 1394, 1395, [-40, -62, 130, 50]),
            attack('dust', 1366, 'wash'),
            attack('dust', 1371, 'dust'),
          ],
          frames: {
            1363: [['addQi', 12]],
            1366: [['spawn', 'dust', { applyG: false }]],
            1369: [['dash', 2.1]],
            1371: [
              [
                'spawn',
                'dust',
                {
                  x: { moveToTarget: true, offset: 0 },
                  y: { moveToTarget: false, offset: 0 },
                  applyG: false,
                },
              ],
            ],
            1375: [['dashStop']],
            1379: [['moveTarget', { followmc: 'zh2atm' }]],
            1388: [['setBisha', 'hidden']],
            1392: [['moveTarget']],
            1397: [['idle']],
          },
        },
        {
          label: 'hidden',
          from: 1400,
          parts: [
            attack('dust', 1430, 'undertow'),
            attack('lan', 1430, 'splash'),
            attack('wheel', 1438, 'whirlpool'),
          ],
          frames: {
            1400: [['addQi', 10]],
            1401: [['fx.bisha', false, 'face1']],
            1429: [['fx.endBisha']],
            1430: [
              ['spawn', 'dust', { applyG: false }],
              ['spawn', 'lan', { applyG: false }],
            ],
            1433: [
              ['movePercent', -2.5, -2.5],
              ['isApplyG', false],
            ],
            1438: [
              ['stopMove'],
              [
                'spawn',
                'wheel',
                {
                  x: { moveToTarget: true, offset: 0 },
                  y: { moveToTarget: true, offset: -2 },
                  applyG: false,
                },
              ],
            ],
            1453: [['idle']],
          },
        },
        {
          label: '摔1',
          from: 1456,
          parts: [
            box('sh1atm', 1457, 1458),
            box('sh122atm', 1466, 1467),
            box('sh12atm', 1474, 1475, OAR),
            attack('dust1', 1465, 'splash'),
          ],
          frames: {
            1456: [['addQi', 10]],
            1465: [['spawn', 'dust1', { applyG: false }]],
            1481: [['idle']],
          },
        },
        {
          label: '摔2',
          from: 1486,
          parts: [box('sh2atm', 1487, 1488), box('sh21atm', 1495, 1496)],
          frames: {
            1486: [['addQi', 20]],
            1502: [['idle']],
          },
        },
        {
          label: '超必杀',
          from: 1509,
          parts: [box('sh22atm', 1571, 1572, [0, -120, 260, 120]), attack('iso', 1571, 'drops')],
          frames: {
            1510: [['fx.bisha', true, '']],
            1569: [['fx.endBisha']],
            1571: [
              ['spawn', 'iso', { applyG: false }],
              ['fx.shake', 3, 3],
            ],
            1584: [['if', ['justHit', 'sh22'], [['gotoAndPlay', 'tenth']], [['idle']]]],
          },
        },
        {
          label: 'tenth',
          from: 1587,
          pose: '超必杀',
          parts: [box('cbs1atm', 1592, 1626, EVERYWHERE)],
          frames: {
            1588: [['showHud'], ['showTarget', false]],
            1631: [['gotoAndPlay', '超必杀1']],
          },
        },
        {
          label: '超必杀1',
          from: 1632,
          parts: [box('cbs1atm', 1646, 1647, EVERYWHERE)],
          frames: {
            1649: [['gotoAndPlay', '超必杀2']],
          },
        },
        {
          label: '超必杀2',
          from: 1650,
          parts: [
            box('cbs1atm', 1668, 1669, EVERYWHERE),
            attack('butterfly', 1662, 'gulls'),
            attack('shot', 1681, 'river'),
          ],
          frames: {
            1662: [['spawn', 'butterfly', { applyG: false }], ['showHud'], ['showTarget', true]],
            1680: [['dash', 2.5]],
            1681: [
              [
                'spawn',
                'shot',
                {
                  x: { moveToTarget: true, offset: 0 },
                  y: { moveToTarget: true, offset: -1 },
                  applyG: false,
                },
              ],
            ],
            1682: [['dashStop']],
            1683: [['fc.moveOnce', 200, 0], ['showHud'], ['showTarget', false]],
            1705: [['showHud'], ['showTarget', true]],
            1875: [['fx.endBisha']],
            1938: [['idle']],
          },
        },
        {
          label: '跳招',
          from: 1945,
          parts: [
            box('tzatm', 1948, 1949, DIVE),
            box('tk1atm', 1957, 1958, [-20, -60, 135, 130]),
            attack('wate', 1947, 'plume'),
            attack('dust', 1949, 'slipstream'),
          ],
          frames: {
            1945: [['isApplyG', false]],
            1946: [
              ['movePercent', 0.5, 0],
              ['dampingPercent', 0.1, 0],
            ],
            1947: [['spawn', 'wate', { applyG: false }]],
            1949: [
              ['fx.shake', 2, 2],
              ['spawn', 'dust', { applyG: false }],
            ],
            1966: [['idle']],
          },
        },
        {
          label: '跳砍',
          from: 1969,
          parts: [box('tkatm', 1973, 1974, DIVE)],
          frames: {
            1969: [['isApplyG', false]],
            1971: [
              ['movePercent', 1, 0],
              ['dampingPercent', 0.1, 0],
            ],
            1977: [['setAttackAIR', '跳砍1']],
            1978: [['stopMove']],
            1983: [['idle']],
          },
        },
        {
          label: '跳砍1',
          from: 1986,
          parts: [box('tzatm', 1989, 1990, DIVE)],
          frames: {
            1987: [
              ['isApplyG', false],
              ['movePercent', 1, 0],
              ['dampingPercent', 0.1, 0],
            ],
            1994: [
              ['setAttackAIR', '跳砍2'],
              ['setSkillAIR', '跳招'],
            ],
            1998: [['idle']],
          },
        },
        {
          label: '跳砍2',
          from: 2002,
          parts: [box('tk1atm', 2007, 2008, DIVE)],
          frames: {
            2002: [
              ['isApplyG', false],
              ['movePercent', 1, 0],
              ['dampingPercent', 0.1, 0],
            ],
            2025: [['idle']],
          },
        },
        {
          label: '砍技1',
          from: 2029,
          parts: [
            box('kj1atm', 2033, 2034, OAR),
            box('kj10atm', 2039, 2040, OAR),
            attack('lan', 2036, 'splash'),
          ],
          frames: {
            2031: [
              ['movePercent', 0.9, 0],
              ['dampingPercent', 0.1, 0],
            ],
            2036: [['spawn', 'lan', { applyG: false }]],
            2044: [['setAttack', '砍2'], ['setZhao1'], ['setBisha'], ['setSkill1', '砍技11'], ['stopMove']],
            2049: [['idle']],
          },
        },
        {
          label: '砍技11',
          from: 2051,
          parts: [
            box('kj11atm', 2054, 2055, OAR),
            box('kj10atm', 2069, 2070, [0, -62, 125, 50]),
            box('kj10atm', 2085, 2086, [0, -62, 160, 50]),
            attack('lan', 2054, 'splash'),
          ],
          frames: {
            2051: [['addQi', 10]],
            2052: [
              ['movePercent', 1, 0],
              ['dampingPercent', 0.12, 0],
            ],
            2054: [
              ['spawn', 'lan', { applyG: false }],
              ['fx.startShake', 1, 1],
            ],
            2055: [['stopMove']],
            2092: [['setSkill1', '砍技12'], ['setZhao1', 'fin'], ['setBisha'], ['setSkill2', 'poun']],
            2103: [['fx.endShake']],
            2108: [['idle']],
          },
        },
        {
          label: '砍技12',
          from: 2111,
          parts: [
            box('kj12atm', 2116, 2117, [-60, -110, 290, 110]),
            box('kj11atm', 2137, 2138, BREAKER),
            box('kj11atm', 2153, 2154, [-60, -110, 360, 110]),
            box('k12atm', 2170, 2171, [-60, -110, 390, 110]),
            attack('iso', 2114, 'drops'),
            attack('lan', 2170, 'breakwater'),
          ],
          frames: {
            2111: [['addQi', 10]],
            2114: [
              ['fx.shake', 3, 3],
              ['spawn', 'iso', { applyG: false }],
            ],
            2170: [
              ['spawn', 'lan', { applyG: false }],
              ['fx.shake', 5, 5],
            ],
            2188: [['idle']],
          },
        },
      ],
      clips: {
        dust: shown('dust', 16, 12),
        wake: shown('gust', 24, 13),
        bowWave: shown('gust', 24, 8),
        draught: shown('gust', 9, 5),
        slipstream: shown('gust', 16, 4),
        drops: shown('water', 8, 3),
        flick: shown('water', 6, 2),
        gush: shown('water', 12, 8),
        jet: shown('water', 15, 12),
        plume: shown('water', 14, 7),
        splash: shown('water', 16, 8),
        spout: shown('water', 17, 13),
        spray: shown('water', 14, 8),
        spurt: shown('water', 14, 11),
        ripples: shown('ring', 66, 62),
        breakwater: shown('water', 64, 58),
        ebb: behind('water', 97, 78),
        flood: behind('water', 97, 89),
        undertow: behind('gust', 24, 11),
        wash: behind('gust', 24, 9),
        gulls: behind('bird', 214, 210),
        breaker: {
          length: 42,
          look: 'water',
          frames: { 38: [['endAct']] },
          parts: [box('kj2atm', 2, 36, SURGE), box('kj3atm', 38, 40, SURGE)],
        },
        double: {
          length: 56,
          look: 'clone',
          frames: { 50: [['endAct']] },
          parts: [box('zh33atm', 7, 8, AROUND), box('k11atm', 31, 32, AROUND)],
        },
        dam: {
          length: 182,
          frames: { 1: [['toBack']], 148: [['endAct']] },
          parts: [
            box('bs1atm', 5, 6, DAM),
            box('bs11atm', 12, 35, [-60, -115, 285, 115]),
            box('bs11atm', 36, 60, [-60, -115, 310, 115]),
            box('bs11atm', 61, 84, [-60, -115, 335, 115]),
            box('bs12atm', 91, 92, [-60, -115, 345, 115]),
            box('bsatm', 119, 120, [-60, -115, 345, 115]),
          ],
        },
        whirlpool: {
          length: 73,
          look: 'water',
          frames: { 50: [['endAct']] },
          parts: [box('sbs2atm', 0, 66, AROUND), box('sbs22atm', 68, 70, AROUND)],
        },
        river: {
          length: 182,
          frames: { 176: [['endAct']] },
          parts: [
            box('cbs11atm', 4, 100, AROUND),
            box('cbs2atm', 109, 110, AROUND),
            box('cbs3atm', 141, 142, AROUND),
            box('cbsatm', 173, 174, AROUND),
          ],
        },
      },
    },
  ],
  gaps: ['bs13', 'bs3'],
};
