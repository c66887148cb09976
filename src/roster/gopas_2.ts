import { box, check, type FighterTable, hit } from '../fighter/script/FighterTable';

export const gopas_2: FighterTable = {
  id: 'gopas_2',
  faces: { face1: 'bsface1', face2: 'bsface2' },
  forms: [
    {
      tuning: { speed: 12, jumpPower: 15, heavy: 3, defenseType: 1 },
      voices: { hurt: 'snd_hurt1', fly: 'snd_hurt1', die: 'snd_hurt1' },
      hits: [
        hit('tk', 30, 2, 3, 8, 300),
        hit('tz', 80, 3, 10, 10, 400, 1),
        hit('k1', 20, 2, 1, 0, 300),
        hit('k2', 20, 2, 2, 0, 200),
        hit('k3', 30, 2, 4, 0, 300),
        hit('k4', 20, 2, 4, 0, 300),
        hit('k5', 40, 3, 5, 0, 400),
        hit('k6', 50, 5, 15, 0, 0, 1),
        hit('kj1', 40, 3, 3, 0, 500),
        hit('kj12', 40, 3, 3, 0, 500),
        hit('kj13', 40, 5, 5, -7, 600),
        hit('kj2', 30, 2, 0, -10, 500),
        hit('kj21', 80, 3, 5, -7, 500),
        hit('zh1', 80, 5, 5, 0, 500),
        hit('zh2', 140, 5, 15, 0, 0, 1, true),
        hit('zh3', 110, 5, 10, -10, 0, 1),
        hit('sh1', 0, 11, 0, 0, 1000, 0, true),
        hit('sh12', 50, 3, 5, 0, 1000),
        hit('sh2', 0, 11, 0, 0, 1000, 0, true),
        hit('sh22', 160, 0, -10, -5, 0, 1),
        hit('bs1', 50, 3, 0, -10, 1000),
        hit('bs2', 10, 2, 0, 0, 1000),
        hit('bs3', 0, 0, 0, 0, 1000),
        hit('bs4', 0, 0, 0, -10, 1000),
        hit('bs', 140, 5, 0, 20, 1000, 1),
        hit('sbs1', 100, 5, 10, -10, 1000),
        hit('sbs', 150, 7, 3, -8, 1000, 1),
        hit('kbs1', 10, 4, 5, 2, 1000),
        hit('kbs2', 10, 4, 3, 0, 1000),
        hit('kbs', 150, 7, 10, -8, 0, 1),
        hit('cbs1', 50, 5, 3, 0, 1000),
        hit('cbs2', 20, 2, 4, 0, 1000),
        hit('cbs3', 20, 2, 5, 0, 1000),
        hit('cbs', 50, 7, 20, 0, 1000, 1, true),
      ],
      length: 1492,
      moves: [
        { label: '站立', from: 0, repeat: true },
        {
          label: '走',
          from: 5,
          frames: {
            9: [['fx.shadow', 0, 255, 0]],
            11: [['fx.walk']],
            14: [['fx.walk']],
            16: [['loop', '走']],
          },
        },
        {
          label: '瞬步',
          from: 26,
          frames: {
            27: [
              ['dash', 2.5],
              ['setBisha'],
              ['setBishaUP'],
              ['setBishaSUPER'],
              ['fx.shadow', 0, 255, 0],
              ['fx.dash'],
            ],
            33: [['dashStop']],
            34: [['idle']],
          },
        },
        { label: '起跳', from: 39 },
        { label: '跳', from: 44 },
        { label: '跳中', from: 49 },
        { label: '落', from: 54 },
        {
          label: '落地',
          from: 59,
          frames: {
            64: [['idle']],
          },
        },
        {
          label: '跳砍',
          from: 69,
          parts: [box('tkatm', 72, 73)],
          frames: {
            70: [['setAirMove', true]],
            71: [['movePercent', 1, 0]],
            73: [['stopMove']],
            74: [['setSkillAIR', '跳招']],
            76: [['idle']],
          },
        },
        {
          label: '跳招',
          from: 84,
          parts: [check('tz0atm', 85, 85)],
          frames: {
            85: [
              ['setHitTarget', 'tz0atm', '跳招3'],
              ['movePercent', 1, -1],
              ['dampingPercent', 0, 0.1],
              ['setTouchFloor', '跳招2', true],
              ['fx.shadow', 0, 200, 0],
              ['gotoAndPlay', '跳招1'],
            ],
          },
        },
        {
          label: '跳招1',
          from: 86,
          parts: [box('tzatm', 86, 102, [-15, -55, 85, 95]), check('tz0atm', 86, 102, [-15, -50, 73, 85])],
          frames: {
            98: [['loop', '跳招1']],
          },
        },
        {
          label: '跳招2',
          from: 103,
          frames: {
            106: [['idle']],
          },
        },
        {
          label: '跳招3',
          from: 110,
          frames: {
            111: [['idle']],
          },
        },
        {
          label: '砍1',
          from: 121,
          parts: [box('k1atm', 128, 129)],
          frames: {
            123: [['movePercent', 1, 0]],
            125: [['dampingPercent', 0.1, 0]],
            129: [['setAttack', '砍2']],
            134: [['idle']],
          },
        },
        {
          label: '砍2',
          from: 137,
          parts: [box('k2atm', 144, 145)],
          frames: {
            139: [
              ['movePercent', 0.5, 0],
              ['dampingPercent', 0.05, 0],
            ],
            146: [['setAttack', '砍3'], ['setZhao1', '招12'], ['setBisha']],
            152: [['idle']],
          },
        },
        {
          label: '砍3',
          from: 155,
          parts: [box('k3atm', 158, 159)],
          frames: {
            157: [
              ['movePercent', 1, 0],
              ['dampingPercent', 0.1, 0],
            ],
            162: [['setBishaSUPER'], ['setSkill1'], ['setZhao2'], ['setAttack', '砍4']],
            169: [['endAct']],
            176: [['idle']],
          },
        },
        {
          label: '砍4',
          from: 177,
          parts: [box('k4atm', 180, 181)],
          frames: {
            178: [['movePercent', 0.8, 0]],
            182: [['dampingPercent', 0.2, 0]],
            184: [['setSkill1'], ['setZhao3'], ['setDash'], ['setAttack', '砍5']],
            191: [['endAct']],
            196: [['idle']],
          },
        },
        {
          label: '砍5',
          from: 199,
          parts: [box('k5atm', 203, 204)],
          frames: {
            201: [
              ['movePercent', 1, 0],
              ['dampingPercent', 0.05, 0],
            ],
            209: [
              ['setBisha'],
              ['setBishaUP'],
              ['setBishaSUPER'],
              ['setZhao3'],
              ['setDash'],
              ['setAttack', '砍6'],
            ],
            215: [['endAct']],
            219: [['idle']],
          },
        },
        {
          label: '砍6',
          from: 225,
          parts: [box('k6atm', 229, 230)],
          frames: {
            227: [['movePercent', 1.5, 0]],
            229: [['dampingPercent', 0.1, 0]],
            234: [['endAct']],
            245: [['idle']],
          },
        },
        {
          label: '砍技1',
          from: 257,
          parts: [box('kj1atm', 260, 261), box('kj12atm', 271, 272), box('kj13atm', 282, 283)],
          frames: {
            258: [
              ['movePercent', 1, 0],
              ['fx.shadow', 0, 255, 0],
            ],
            259: [['addQi', 10]],
            266: [['dampingPercent', 0.1, 0]],
            269: [['movePercent', 1, 0]],
            273: [['dampingPercent', 0.1, 0]],
            279: [['movePercent', 1, 0]],
            283: [['dampingPercent', 0.1, 0]],
            287: [['fx.endShadow']],
            292: [['setSkill2', '砍技21'], ['setZhao3'], ['setBishaUP']],
            298: [['endAct']],
            305: [['idle']],
          },
        },
        {
          label: '砍技2',
          from: 319,
          parts: [box('kj2atm', 326, 327, [-80, -62, 160, 62])],
          frames: {
            320: [['fx.dash']],
            324: [
              [
                'if',
                ['targetInRange', [0, 300]],
                [['fc.moveToTarget', -20, null, false]],
                [['fc.moveOnce', 300, 0]],
              ],
            ],
            336: [['justHitToPlay', 'kj2', '砍技21', false, false]],
            343: [['idle']],
          },
        },
        {
          label: '砍技21',
          from: 351,
          parts: [box('kj21atm', 355, 356, [-80, -62, 160, 62])],
          frames: {
            353: [
              ['fc.moveToTarget', -10, 10, false],
              ['move', 2, -5],
              ['damping', 0.2, 0.2],
            ],
            365: [['setSkillAIR', '跳招'], ['setBishaAIR']],
            371: [['idle']],
            384: [
              ['addQi', 10],
              ['move', 10, -15],
              ['damping', 0.5, 1],
              ['fx.shadow', 0, 200, 0],
            ],
            392: [
              ['addQi', 10],
              ['move', 10, -15],
              ['damping', 0.5, 1],
              ['fx.shadow', 0, 200, 0],
            ],
            399: [['fx.endShadow']],
            407: [['idle']],
          },
        },
        {
          label: '招1',
          from: 434,
          frames: {
            435: [['addQi', 5]],
            437: [['fx.dash']],
            442: [
              ['fc.moveToTarget', 80, 0, true],
              ['movePercent', 1, 0],
              ['dampingPercent', 0.05, 0],
              ['fx.slowDown', 0.5],
              ['gotoAndPlay', '招12'],
            ],
          },
        },
        {
          label: '招12',
          from: 443,
          parts: [box('zh1atm', 446, 447)],
          frames: {
            454: [['setSkill1'], ['setZhao2'], ['setBisha'], ['setBishaSUPER'], ['setAttack', '砍5']],
            459: [['endAct']],
            464: [['idle']],
          },
        },
        {
          label: '招2',
          from: 490,
          parts: [box('zh2atm', 492, 495, [-80, -62, 195, 62])],
          frames: {
            491: [['movePercent', 2, 0], ['fx.dash']],
            496: [['dampingPercent', 0.2, 0]],
            516: [['idle']],
          },
        },
        {
          label: '招3',
          from: 525,
          parts: [box('zh3atm', 528, 529)],
          frames: {
            526: [
              ['movePercent', 1.5, -1.5],
              ['dampingPercent', 0.05, 0.05],
              ['fx.shadow', 0, 255, 0],
            ],
            547: [['idle']],
          },
        },
        {
          label: '摔1',
          from: 561,
          parts: [box('sh1atm', 562, 563), box('sh12atm', 593, 594)],
          frames: {
            562: [
              ['addQi', 10],
              ['move', 10, -10],
              ['damping', 0, 1],
              ['fx.shadow', 0, 200, 0],
            ],
            662: [['idle']],
          },
        },
        {
          label: '摔2',
          from: 672,
          parts: [box('sh2atm', 673, 674), box('sh22atm', 686, 687)],
          frames: {
            673: [['addQi', 20]],
            685: [
              ['move', 0, -8],
              ['damping', 0, 0.8],
            ],
            697: [['idle']],
          },
        },
        {
          label: '必杀',
          from: 705,
          parts: [box('bs1atm', 740, 741)],
          frames: {
            707: [['fx.bisha', false, 'face1']],
            738: [['fx.dash'], ['fx.endBisha']],
            741: [
              ['fc.moveToTarget', -50, null, false],
              ['move', 5, 0],
              ['damping', 0.5, 0],
            ],
            755: [['justHitToPlay', 'bs1', '必杀2', false, false]],
            765: [['idle']],
          },
        },
        {
          label: '必杀2',
          from: 778,
          parts: [
            box('bs3atm', 782, 783, [-80, -62, 160, 62]),
            box('bs2atm', 786, 820, [-70, -62, 140, 90]),
            box('bs4atm', 824, 825, [-70, -62, 140, 90]),
            box('bsatm', 829, 832, [-70, -30, 140, 150]),
          ],
          frames: {
            780: [
              ['fc.moveToTarget', 0, 0, false],
              ['isApplyG', false],
            ],
            782: [['fx.shadow', 0, 255, 0]],
            785: [['move', 0, -1]],
            826: [['fc.moveToTarget', 0, -100, false], ['isApplyG', false], ['move', 0, 0], ['fx.endShadow']],
            829: [['fx.slowDown', 0.5]],
            865: [['idle']],
          },
        },
        {
          label: '上必杀',
          from: 876,
          parts: [
            box('sbs1atm', 900, 901, [0, -110, 170, 110]),
            box('sbsatm', 919, 920, [0, -110, 150, 110]),
          ],
          frames: {
            878: [['fx.bisha', false, 'face1']],
            895: [['fx.endBisha']],
            898: [['move', 15, -15], ['fx.dash'], ['fx.shake', 0, 3], ['fx.shine', 0x20ff00]],
            903: [['damping', 0.5, 0.5]],
            910: [['fx.slowDown', 0.5]],
            938: [['idle']],
          },
        },
        {
          label: '空中必杀',
          from: 953,
          frames: {
            955: [
              ['fx.bisha', false, 'face1'],
              ['isApplyG', false],
            ],
            969: [['move', 10, -15], ['fx.endBisha'], ['gotoAndPlay', '空中必杀1'], ['isApplyG', true]],
          },
        },
        {
          label: '空中必杀1',
          from: 970,
          frames: {
            972: [
              ['damping', 0, 1],
              ['setTouchFloor', '空中必杀2', true],
            ],
            976: [['gotoAndPlay', '空中必杀loop']],
          },
        },
        {
          label: '空中必杀loop',
          from: 977,
          parts: [box('kbs1atm', 981, 982, [-50, -110, 170, 260])],
          frames: {
            989: [['loop', '空中必杀loop']],
          },
        },
        {
          label: '空中必杀2',
          from: 990,
          parts: [
            box('kbs2atm', 992, 993, [-180, -110, 300, 220]),
            box('kbsatm', 999, 1000, [-180, -110, 300, 220]),
          ],
          frames: {
            990: [['fx.shake', 0, 3]],
            1001: [['endAct']],
            1016: [['idle']],
          },
        },
        {
          label: '超必杀',
          from: 1030,
          parts: [box('cbs1atm', 1057, 1064, [-80, -62, 160, 62])],
          frames: {
            1032: [['fx.bisha', true, 'face1']],
            1056: [['fx.endBisha']],
            1057: [['move', 30, 0], ['fx.shake', 0, 3], ['fx.dash']],
            1064: [
              ['damping', 6, 0],
              ['if', ['justHit', 'cbs1', false], [['fc.moveToTarget', -10, 0, false]]],
            ],
            1068: [['justHitToPlay', 'cbs1', '超必杀2', false, true]],
            1069: [['endAct']],
            1078: [['idle']],
          },
        },
        {
          label: '超必杀2',
          from: 1079,
          parts: [
            box('cbs2atm', 1082, 1118, [-20, -62, 100, 62]),
            box('cbs3atm', 1119, 1154, [-20, -62, 100, 62]),
            box('cbsatm', 1171, 1175, [-80, -62, 200, 62]),
          ],
          frames: {
            1080: [['move', 6, 0]],
            1155: [
              ['damping', 1, 0],
              ['fx.slowDown', 0.5],
            ],
            1171: [['move', 40, 0], ['fx.dash']],
            1173: [
              ['damping', 8, 0],
              ['fx.shake', 0, 3],
            ],
            1208: [['idle']],
          },
        },
        { label: '防御', from: 1236 },
        { label: '防御恢复', from: 1242 },
        { label: '被打', from: 1256 },
        { label: '击飞', from: 1269 },
        { label: '击飞_落', from: 1274 },
        { label: '击飞_弹', from: 1284 },
        { label: '击飞_倒', from: 1293 },
        {
          label: '击飞_起',
          from: 1302,
          frames: {
            1310: [['idle']],
          },
        },
        {
          label: '起身',
          from: 1319,
          frames: {
            1330: [['idle']],
          },
        },
        {
          label: '开场',
          from: 1331,
          frames: {
            1343: [['ClearState']],
            1356: [['fx.startShake', 0, 3]],
            1378: [['fx.endWanKai'], ['fx.endShake']],
            1413: [['idle']],
          },
        },
        {
          label: '胜利',
          from: 1433,
          frames: {
            1454: [['stop']],
          },
        },
        {
          label: '失败',
          from: 1462,
          frames: {
            1482: [['stop']],
          },
        },
      ],
    },
  ],
};
