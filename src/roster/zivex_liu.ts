import { attack, box, type FighterTable, flight, hit, shot } from '../fighter/script/FighterTable';

export const zivex_liu: FighterTable = {
  id: 'zivex_liu',
  faces: { face1: 'bsface1', face2: 'bsface2', face3: 'bsface3', face4: 'bsface4' },
  forms: [
    {
      tuning: { speed: 16, jumpPower: 15, heavy: 4, defenseType: 1 },
      voices: { hurt: 'snd_hurt1', fly: 'snd_hurt1', die: 'snd_hurt1' },
      hits: [
        hit('tk', 30, 3, 3, 6, 300),
        hit('tz', 50, 3, 3, 5, 400),
        hit('k1', 20, 2, 2, 0, 300),
        hit('k2', 30, 2, 3, 0, 600),
        hit('k3', 40, 5, 5, 0, 600),
        hit('k31', 40, 4, 5, 0, 600),
        hit('k4', 50, 4, 5, -1, 500),
        hit('k41', 70, 5, 10, 1, 800),
        hit('k5', 20, 2, 3, 0, 300),
        hit('k51', 70, 2, 5, 0, 300, 1),
        hit('kj1', 20, 1, 60, 0, 600),
        hit('kj12', 10, 4, 3, 0, 1000, 0, true),
        hit('kj122', 70, 6, -1, 0, 400, 0, true),
        hit('kj21', 10, 4, 0, 0, 200),
        hit('kj2', 10, 5, 3, 0, 200, 1),
        hit('zh1', 20, 6, 10, 0, 500, 0, true),
        hit('zh11', 70, 3, 15, 0, 500),
        hit('zh12', 50, 5, 15, -3, 1000, 1, true),
        hit('zh2', 300, 7, 5, 0, 300, 1, true),
        hit('zh3', 30, 1, 17, 0, 500),
        hit('zh31', 10, 1, 0, 0, 1000, 1),
        hit('zh32', 10, 1, 0, 0, 1000),
        hit('sh1', 0, 11, 0, 0, 1000, 0, true),
        hit('sh12', 50, 3, 5, 0, 1000),
        hit('sh2', 0, 11, 0, 0, 1000, 0, true),
        hit('sh21', 20, 4, 0, 0, 1000),
        hit('bs', 10, 4, 10, 0, 1000, 0, true),
        hit('bs1', 20, 1, 15, 0, 200, 0, true),
        hit('bs11', 20, 1, 0, 0, 200, 0, true),
        hit('bs12', 20, 5, 5, -5, 200, 1, true),
        hit('bs32', 100, 7, 10, -5, 0, 1, true),
        hit('bs31', 50, 4, 0, 0, 0, 0, true),
        hit('sbs', 200, 3, 10, 0, 800, 1, true),
        hit('sbs1', 50, 3, 3, 0, 800),
        hit('sbs2', 50, 3, 5, 0, 800),
        hit('sbs3', 20, 5, 5, -1, 800),
        hit('tbs', 30, 1, 0, 15, 1000, 0, true),
        hit('tbs1', 150, 5, 0, 0, 1000, 1, true),
        hit('cbs1', 15, 3, 15, -27, 5000),
        hit('cbs2', 20, 1, 10, -3, 1200),
        hit('cbs3', 70, 1, 0, -1, 1000),
        hit('cbs', 250, 7, 10, -5, 0, 1),
      ],
      length: 1415,
      moves: [
        { label: '站立', from: 0, repeat: true },
        {
          label: '走',
          from: 9,
          frames: {
            23: [['loop', '走']],
          },
        },
        {
          label: '瞬步',
          from: 33,
          frames: {
            34: [['dash', 2.5], ['setBisha'], ['setBishaUP'], ['setBishaSUPER'], ['fx.shadow', 255, 0, 0]],
            42: [['dashStop']],
            43: [['idle']],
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
          from: 84,
          parts: [box('tkatm', 88, 89)],
          frames: {
            84: [['setAirMove', true]],
            91: [['setSkillAIR', '跳招']],
            95: [['idle']],
          },
        },
        {
          label: '跳招',
          from: 100,
          parts: [box('tzatm', 104, 105, [-10, -66, 115, 160])],
          frames: {
            100: [['isApplyG', false]],
            125: [['idle']],
          },
        },
        {
          label: '砍1',
          from: 127,
          parts: [box('k1atm', 131, 132, [0, -62, 88, 56])],
          frames: {
            133: [['setAttack', '砍2']],
            141: [['idle']],
          },
        },
        {
          label: '砍2',
          from: 144,
          parts: [box('k2atm', 147, 148, [0, -62, 88, 56])],
          frames: {
            149: [['setAttack', '砍3']],
            162: [['idle']],
          },
        },
        {
          label: '砍3',
          from: 164,
          parts: [box('k3atm', 169, 170), box('k31atm', 172, 173, [5, -58, 65, 40])],
          frames: {
            167: [['movePercent', 1, 0]],
            170: [['stopMove']],
            175: [['setAttack', '砍4']],
            179: [['endAct']],
            189: [['idle']],
          },
        },
        {
          label: '砍4',
          from: 193,
          parts: [box('k4atm', 197, 198), box('k41atm', 200, 201, [5, -58, 65, 40])],
          frames: {
            195: [['movePercent', 1, 0]],
            198: [['stopMove']],
            202: [['setAttack', '砍5']],
            205: [['endAct'], ['setSkill2']],
            207: [['setZhao1', 'art1']],
            214: [['idle']],
          },
        },
        {
          label: '砍5',
          from: 218,
          parts: [box('k5atm', 222, 223, [5, -58, 80, 40]), box('k51atm', 228, 229, [5, -58, 80, 40])],
          frames: {
            220: [['movePercent', 1, 0]],
            223: [['stopMove']],
            234: [['setZhao1', '正义の拳']],
            243: [['idle']],
          },
        },
        {
          label: '砍技1',
          from: 261,
          parts: [
            box('kj1atm', 272, 273, [-80, -62, 160, 62]),
            box('kj12atm', 275, 276, [-80, -62, 210, 62]),
            box('kj122atm', 278, 279, [-240, -62, 320, 62]),
          ],
          frames: {
            266: [['addQi', 10]],
            271: [['movePercent', 4, 0]],
            293: [['stopMove']],
            294: [['endAct']],
            300: [['fc.setDirectToTarget']],
            301: [['idle']],
          },
        },
        {
          label: '砍技2',
          from: 330,
          parts: [box('kj21atm', 335, 336), box('kj21atm', 343, 344)],
          frames: {
            330: [['setSteelBody', true]],
            333: [['movePercent', 1, 0]],
            336: [['stopMove']],
            339: [['movePercent', 1, 0]],
            342: [['stopMove']],
            346: [['setSteelBody', false]],
            347: [
              ['setSkill2', '砍技21'],
              ['setZhao1', '丢哦'],
            ],
            359: [['idle']],
          },
        },
        {
          label: '砍技21',
          from: 363,
          parts: [box('kj2atm', 364, 367, [0, -62, 110, 62])],
          frames: {
            363: [['movePercent', 1, 0]],
            372: [['stopMove']],
            398: [['idle']],
          },
        },
        {
          label: '招1',
          from: 400,
          frames: {
            400: [['addQi', 5]],
            404: [['setAttack', '瞬移']],
            405: [['setZhao1', '给你ma一拳']],
            408: [['gotoAndPlay', '丢哦']],
          },
        },
        {
          label: '丢哦',
          from: 409,
          parts: [shot('zh1atm', 409, 'zh1')],
          frames: {
            409: [
              ['fire', 'zh1atm', { x: { start: 20, add: 1, max: 30 }, y: 0, hold: 60, hits: 1 }],
              ['setAttack', 'art1'],
              ['setAttack', '招1结束'],
            ],
            412: [['endAct'], ['setAttack', '瞬移']],
            415: [['idle']],
          },
        },
        {
          label: '给你ma一拳',
          from: 421,
          frames: {
            421: [['fc.moveToTarget', -5, null, true]],
          },
        },
        {
          label: '正义の拳',
          from: 427,
          parts: [box('zh11atm', 431, 432)],
          frames: {
            427: [['movePercent', 1, 0]],
            435: [['stopMove']],
            441: [['setAttack', '瞬移']],
            447: [['idle']],
          },
        },
        {
          label: 'art1',
          from: 448,
          parts: [shot('zh12atm', 453, 'zh12')],
          frames: {
            453: [['fire', 'zh12atm', { x: { start: 30, add: 1, max: 40 }, y: 0, hold: 70, hits: 1 }]],
            460: [['setAttack', '瞬移']],
            466: [['idle']],
          },
        },
        {
          label: '瞬移',
          from: 470,
          frames: {
            473: [['fc.moveToTarget', -3, 0, true]],
            476: [['idle']],
          },
        },
        {
          label: '招2',
          from: 497,
          frames: {
            498: [['addQi', 10]],
            513: [['gotoAndPlay', '炸']],
          },
        },
        {
          label: '炸',
          from: 514,
          parts: [box('zh2atm', 518, 519, [-100, -110, 200, 110])],
          frames: {
            514: [['fc.moveToTarget', 7, 0, true]],
            522: [['endAct']],
            542: [['idle']],
          },
        },
        {
          label: '招3',
          from: 548,
          parts: [attack('slj', 564, 'slj')],
          frames: {
            549: [['addQi', 5]],
            564: [
              [
                'addAttacker',
                'slj',
                {
                  x: { moveToTarget: false, offset: 0 },
                  y: { moveToTarget: false, offset: 0 },
                  applyG: false,
                },
              ],
            ],
            573: [['endAct']],
            576: [['idle']],
          },
        },
        {
          label: '摔1',
          from: 579,
          parts: [box('sh1atm', 580, 581), box('sh12atm', 590, 591)],
          frames: {
            579: [['addQi', 10]],
            598: [['idle']],
          },
        },
        {
          label: '摔2',
          from: 608,
          parts: [box('sh2atm', 609, 610), box('sh21atm', 624, 625)],
          frames: {
            609: [['addQi', 20]],
            638: [['idle']],
          },
        },
        {
          label: '必杀',
          from: 670,
          frames: {
            671: [['fx.bisha', false, 'face1']],
            683: [['setAttack', 'art2']],
            692: [['fx.endBisha'], ['gotoAndPlay', '扔出去']],
          },
        },
        {
          label: '扔出去',
          from: 693,
          parts: [box('bsatm', 694, 695), attack('shouligay1', 693, 'shouligay1')],
          frames: {
            693: [
              [
                'addAttacker',
                'shouligay1',
                {
                  x: { moveToTarget: false, offset: 0 },
                  y: { moveToTarget: false, offset: 0 },
                  applyG: false,
                },
              ],
            ],
            697: [['setSteelBody', false]],
            702: [['endAct']],
            716: [['idle']],
          },
        },
        {
          label: 'art2',
          from: 719,
          parts: [shot('cbsatm', 733, 'cbs')],
          frames: {
            719: [['fx.bisha', false, '']],
            726: [['setAttack', 'art3']],
            732: [['fx.endBisha']],
            733: [['fire', 'cbsatm', { x: { start: 30, add: 1, max: 40 }, y: 0, hold: 70, hits: 1 }]],
            748: [['idle']],
          },
        },
        {
          label: 'art3',
          from: 756,
          parts: [attack('shouligay3', 770, 'shouligay3')],
          frames: {
            756: [['fx.bisha', false, '']],
            769: [['fx.endBisha']],
            770: [
              [
                'addAttacker',
                'shouligay3',
                {
                  x: { moveToTarget: false, offset: 0 },
                  y: { moveToTarget: false, offset: 0 },
                  applyG: false,
                },
              ],
            ],
            786: [['idle']],
          },
        },
        {
          label: '上必杀',
          from: 800,
          parts: [box('sbs1atm', 813, 814), box('sbs2atm', 821, 822), box('sbs3atm', 829, 830)],
          frames: {
            802: [['fx.bisha', false, 'face2']],
            811: [['fc.moveToTarget', 13, 0, true], ['fx.endBisha']],
            837: [['gotoAndPlay', '上必杀2']],
          },
        },
        {
          label: '上必杀2',
          from: 838,
          parts: [box('sbs3atm', 842, 843), box('sbs3atm', 856, 857), box('sbsatm', 874, 877)],
          frames: {
            838: [['movePercent', 1, 0]],
            842: [['stopMove']],
            873: [['movePercent', 1, 0]],
            878: [['stopMove']],
            901: [['idle']],
          },
        },
        {
          label: '空中必杀',
          from: 905,
          frames: {
            905: [['fx.bisha', false, 'face3']],
            919: [['fx.endBisha']],
            921: [
              ['addQi', 5],
              ['move', 0, 15],
              ['setTouchFloor', '空中必杀爆炸', true],
              ['fx.shadow', -200, -200, -200],
              ['gotoAndPlay', '空中必杀loop'],
            ],
          },
        },
        {
          label: '空中必杀loop',
          from: 922,
          parts: [box('tbsatm', 922, 937)],
          frames: {
            938: [['loop', '空中必杀loop']],
          },
        },
        {
          label: '空中必杀爆炸',
          pose: '必杀',
          from: 940,
          parts: [box('tbs1atm', 944, 945)],
          frames: {
            972: [['idle']],
          },
        },
        {
          label: '超必杀',
          from: 977,
          parts: [
            box('cbs1atm', 1025, 1026, [-330, -60, 410, 60]),
            box('cbs3atm', 1031, 1032, [-330, -240, 475, 240]),
          ],
          frames: {
            979: [
              ['isApplyG', false],
              ['fx.bisha', true, ''],
            ],
            987: [['movePercent', 2, 0], ['fx.endBisha']],
            998: [['stopMove']],
            1005: [['fx.bisha', true, 'face4']],
            1023: [['fx.endBisha']],
            1034: [['movePercent', -2, -5]],
            1036: [['gotoAndPlay', '超必杀2']],
          },
        },
        {
          label: '超必杀2',
          from: 1037,
          parts: [
            box('cbs3atm', 1039, 1040, [-265, -280, 560, 400]),
            box('cbs3atm', 1046, 1047, [-265, -280, 560, 400]),
            box('cbs2atm', 1053, 1054, [-265, -280, 560, 400]),
            box('cbs2atm', 1060, 1061, [-365, -280, 760, 400]),
            box('cbs2atm', 1067, 1068, [-365, -280, 760, 400]),
            box('cbs2atm', 1074, 1075, [-365, -280, 760, 400]),
            box('cbs3atm', 1082, 1083, [-365, -280, 1000, 400]),
          ],
          frames: {
            1037: [['stopMove']],
            1131: [['isApplyG', true]],
            1137: [['idle']],
          },
        },
        { label: '防御', from: 1147 },
        { label: '防御恢复', from: 1153 },
        { label: '被打', from: 1167 },
        { label: '击飞', from: 1180 },
        { label: '击飞_落', from: 1185 },
        { label: '击飞_弹', from: 1195 },
        { label: '击飞_倒', from: 1204 },
        {
          label: '击飞_起',
          from: 1213,
          frames: {
            1220: [['idle']],
          },
        },
        {
          label: '起身',
          from: 1229,
          frames: {
            1240: [['idle']],
          },
        },
        {
          label: '开场',
          from: 1252,
          frames: {
            1294: [['idle']],
          },
        },
        {
          label: '胜利',
          from: 1336,
          frames: {
            1367: [['stop']],
          },
        },
        {
          label: '失败',
          from: 1369,
          frames: {
            1389: [['stop']],
          },
        },
      ],
      clips: {
        zh1: flight(),
        zh12: flight(),
        slj: {
          length: 39,
          parts: [
            box('zh3atm', 5, 6, [-10, -145, 150, 145]),
            box('k5atm', 11, 12, [-10, -145, 265, 145]),
            box('zh32atm', 18, 19, [-10, -145, 215, 145]),
            box('zh31atm', 27, 28, [-10, -145, 215, 145]),
          ],
        },
        shouligay1: {
          length: 64,
          parts: [
            box('bs1atm', 5, 6, [-30, -100, 135, 100]),
            box('bs11atm', 13, 14, [-30, -110, 280, 110]),
            box('bs12atm', 20, 21, [-30, -110, 280, 110]),
          ],
        },
        cbs: flight(),
        shouligay3: {
          length: 38,
          parts: [
            box('bs1atm', 5, 6, [-30, -100, 135, 100]),
            box('bs31atm', 13, 14, [-30, -110, 280, 110]),
            box('bs32atm', 21, 22, [-30, -110, 280, 110]),
          ],
        },
      },
    },
  ],
  gaps: ['招1结束'],
};
