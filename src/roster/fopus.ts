import { isFighter } from '../fighter/isFighter';
import type { MoveScript } from '../fighter/script/commands';
import { attack, box, type FighterTable, hit } from '../fighter/script/FighterTable';

/** Takes all health from the target, so that the next hit knocks it out. */
const emptyTarget = ({ fc }: MoveScript) => {
  const target = fc.getTargetSP();
  if (isFighter(target)) target.hp = 0;
};

export const fopus: FighterTable = {
  id: 'fopus',
  faces: { face1: 'bsface1', face2: 'bsface2' },
  forms: [
    {
      tuning: { speed: 15, jumpPower: 16, heavy: 3, defenseType: 1 },
      hits: [
        hit('tk', 60, 3, 2, 3, 300),
        hit('tz', 80, 5, 0, -5, 0, 1),
        hit('tz2', 20, 4, 0, 15, 400),
        hit('k1', 45, 2, 2, 0, 300),
        hit('k2', 50, 2, 3, 0, 400),
        hit('k3', 60, 3, 10, 0, 300),
        hit('k4', 40, 2, 4, 0, 400),
        hit('kj1', 135, 5, 20, 0, 0, 1, true),
        hit('kj12', 10, 10, 10, 0, 200),
        hit('kj21', 70, 3, 0, -10, 500),
        hit('kj22', 80, 3, 0, 10, 0, 1),
        hit('zh1', 35, 4, 1, 0, 300),
        hit('zh12', 40, 7, 3, 0, 500),
        hit('zh2', 25, 2, 1, 0, 300),
        hit('zh21', 35, 3, 3, 0, 300),
        hit('zh3', 35, 2, 6, 0, 500),
        hit('zh31', 80, 3, 10, 7, 0, 1),
        hit('sh1', 0, 11, 0, 0, 1000, 0, true),
        hit('sh2', 100, 3, 3, 0, 1200),
        hit('sh3', 50, 3, 10, 0, 1200),
        hit('bs11', 275, 3, 5, 0, 500, 0, true),
        hit('bs12', 20, 1, 5, 0, 1000, 0, true),
        hit('bs13', 25, 5, 100, 0, 0, 1, true),
        hit('kzbs', 250, 3, 100, 0, 0, 1, true),
        hit('sbs', 40, 4, 0, 40, 800),
        hit('sbs2', 75, 5, 0, 0, 800),
        hit('sbs3', 175, 7, 0, 20, 0, 1, true),
        hit('cbs1', 15, 1, 0, 0, 1000),
        hit('cbs2', 20, 1, 0, -10, 2000),
        hit('cbs3', 30, 4, 0, 10, 1000),
        hit('cbs', 5000, 3, 0, -30, 1000),
      ],
      length: 1161,
      moves: [
        { label: '站立', from: 0, repeat: true },
        {
          label: '走',
          from: 16,
          frames: {
            20: [['fx.walk']],
            30: [['fx.walk']],
            32: [['loop', '走']],
          },
        },
        {
          label: '瞬步',
          from: 40,
          frames: {
            41: [
              ['dash', 2.75],
              ['setBisha'],
              ['setBishaUP'],
              ['setBishaSUPER'],
              ['fx.shadow', 255, 255, 0],
              ['fx.dash'],
            ],
            53: [['dashStop']],
            55: [['idle']],
          },
        },
        { label: '起跳', from: 60 },
        { label: '跳', from: 65 },
        { label: '跳中', from: 70 },
        { label: '落', from: 75 },
        {
          label: '落地',
          from: 80,
          frames: {
            85: [['idle']],
          },
        },
        {
          label: '跳砍',
          from: 93,
          parts: [box('tkatm', 96, 97, [-5, -50, 85, 130])],
          frames: {
            101: [['idle']],
          },
        },
        {
          label: '跳招',
          from: 106,
          frames: {
            107: [['setTouchFloor', '跳招3', true]],
            109: [
              ['move', 0, 20],
              ['fx.shadow', 255, 0, 0],
            ],
          },
        },
        {
          label: '跳招2',
          from: 110,
          parts: [box('tz2atm', 111, 124, [-45, -62, 110, 80])],
          frames: {
            124: [['loop', '跳招2']],
          },
        },
        {
          label: '跳招3',
          from: 125,
          parts: [box('tzatm', 128, 129, [-70, -62, 140, 62])],
          frames: {
            125: [['stopMove'], ['fx.endShadow']],
            145: [['idle']],
          },
        },
        {
          label: '砍1',
          from: 150,
          parts: [box('k1atm', 154, 155, [5, -60, 75, 40])],
          frames: {
            152: [['fc.moveOnce', 2.5, 0]],
            156: [['setAttack', '砍2']],
            159: [['idle']],
          },
        },
        {
          label: '砍2',
          from: 165,
          parts: [box('k2atm', 169, 170, [5, -60, 75, 40])],
          frames: {
            167: [['fc.moveOnce', 2.5, 0]],
            173: [['setAttack', '砍3'], ['setZhao2']],
            176: [['idle']],
          },
        },
        {
          label: '砍4',
          from: 178,
          parts: [box('k4atm', 182, 183, [5, -60, 130, 40])],
          frames: {
            180: [['fc.moveOnce', 5, 0]],
            187: [['setSkill1'], ['setZhao1']],
            190: [['idle']],
          },
        },
        {
          label: '砍3',
          from: 191,
          parts: [box('k3atm', 195, 196, [5, -58, 75, 40])],
          frames: {
            193: [['move', 10, 0]],
            196: [['stopMove']],
            198: [['setAttack', '砍4']],
            201: [['idle']],
          },
        },
        {
          label: '砍技1',
          from: 204,
          parts: [box('kj12atm', 212, 213), box('kj1atm', 217, 220, [5, -62, 170, 62])],
          frames: {
            205: [
              ['addQi', 10],
              ['fx.slowDown', 0.5],
            ],
            210: [['move', 15, 0]],
            212: [['fx.shake', 2, 2], ['stopMove']],
            214: [['fx.shake', 2, 2]],
            227: [['idle']],
          },
        },
        {
          label: '砍技2',
          from: 228,
          frames: {
            233: [['gotoAndPlay', '砍技22']],
          },
        },
        {
          label: '砍技22',
          from: 234,
          parts: [box('kj22atm', 240, 241, [-80, -62, 160, 62])],
          frames: {
            238: [['fc.moveToTarget', -5, 0, true]],
            249: [['setSkill2', '砍技21']],
            251: [['endAct']],
            253: [['fc.moveOnce', 5, 0]],
            255: [['idle']],
          },
        },
        {
          label: '砍技21',
          from: 256,
          parts: [box('kj21atm', 262, 263)],
          frames: {
            260: [
              ['fc.moveToTarget', 30, -5, true],
              ['isApplyG', false],
              ['fx.slowDown', 0.25],
            ],
            273: [['idle']],
          },
        },
        {
          label: '招1',
          from: 274,
          parts: [attack('Kamix', 277, 'Kamix')],
          frames: {
            275: [['if', ['attackOut', 'Kamix'], [['idle']]]],
            276: [['addQi', 5]],
            277: [
              [
                'spawn',
                'Kamix',
                {
                  x: { moveToTarget: false, offset: 0 },
                  y: { moveToTarget: false, offset: 0 },
                  applyG: false,
                },
              ],
            ],
            281: [['setZhao2'], ['setBishaUP']],
            286: [['endAct']],
            289: [['idle']],
          },
        },
        {
          label: '招2',
          from: 300,
          parts: [box('zh2atm', 305, 306), box('zh21atm', 316, 317)],
          frames: {
            301: [['addQi', 10]],
            303: [
              ['movePercent', 1, 0],
              ['dampingPercent', 0.1, 0],
              ['fx.shadow', 255, 255, 0],
              ['fx.startShake', 1, 1],
            ],
            322: [['fx.endShadow'], ['fx.endShake']],
            326: [['setSkill2', '砍技22'], ['setBisha']],
            335: [['idle']],
          },
        },
        {
          label: '招3',
          from: 337,
          parts: [box('zh3atm', 343, 344)],
          frames: {
            338: [['addQi', 5]],
            341: [
              ['movePercent', 1.5, 0],
              ['dampingPercent', 0.05, 0],
            ],
            350: [['stopMove'], ['setZhao3', '招31']],
            360: [['idle']],
          },
        },
        {
          label: '招31',
          from: 363,
          parts: [box('zh31atm', 366, 367, [-20, -62, 115, 67])],
          frames: {
            364: [
              ['fc.moveToTarget', 50, -5, true],
              ['isApplyG', false],
            ],
            371: [['fc.moveOnce', 5, 0]],
            376: [['idle']],
          },
        },
        {
          label: '摔1',
          from: 381,
          parts: [box('sh1atm', 382, 383), box('sh3atm', 392, 393)],
          frames: {
            382: [['addQi', 10]],
            400: [['idle']],
          },
        },
        {
          label: '摔2',
          from: 411,
          parts: [box('sh2atm', 412, 413), box('sh3atm', 421, 422)],
          frames: {
            412: [['addQi', 20]],
            429: [['gotoAndPlay', '招31']],
          },
        },
        {
          label: '必杀',
          from: 437,
          parts: [
            box('bs11atm', 470, 471, [-80, -62, 160, 62]),
            box('bs12atm', 483, 484, [-80, -62, 160, 62]),
            box('bs13atm', 496, 497, [-80, -90, 320, 90]),
          ],
          frames: {
            439: [
              ['fx.bisha', true, 'face1'],
              ['fx.startShake', 5, 5],
            ],
            467: [['fx.endBisha'], ['fx.endShake']],
            468: [['move', 30, 0]],
            470: [['stopMove']],
            508: [['idle']],
          },
        },
        {
          label: '空中必杀',
          from: 512,
          parts: [box('kzbsatm', 539, 540, [-80, -62, 160, 62])],
          frames: {
            514: [['fc.moveToTarget', -5, 0, true]],
            515: [['fx.bisha', false, 'face1']],
            536: [['fx.endBisha']],
            537: [
              ['isApplyG', false],
              ['move', 30, 0],
            ],
            539: [['stopMove']],
            558: [['idle']],
          },
        },
        {
          label: '上必杀',
          from: 572,
          frames: {
            574: [['fx.bisha', false, 'face2']],
            598: [
              ['fc.moveToTarget', 0, -600, true],
              ['isApplyG', false],
            ],
            601: [['fx.endBisha'], ['gotoAndPlay', '上必杀2']],
          },
        },
        {
          label: '上必杀2',
          from: 602,
          parts: [box('sbsatm', 604, 605, [-40, -62, 80, 130])],
          frames: {
            602: [
              ['move', 0, 40],
              ['isApplyG', true],
              ['setTouchFloor', '上必杀3', true],
              ['fx.startShake', 5, 5],
            ],
            606: [['loop', '上必杀2']],
          },
        },
        {
          label: '上必杀3',
          from: 622,
          parts: [
            box('sbs2atm', 624, 625, [-80, -62, 160, 62]),
            box('sbs3atm', 630, 631, [-80, -62, 160, 62]),
          ],
          frames: {
            624: [['fx.endShake']],
            645: [['idle']],
          },
        },
        {
          label: '超必杀',
          from: 687,
          parts: [
            box('cbs1atm', 809, 810, [-80, -62, 160, 62]),
            box('cbs2atm', 826, 827, [-80, -62, 160, 62]),
            box('cbs3atm', 843, 844, [-80, -62, 160, 62]),
            box('cbsatm', 860, 861, [-80, -62, 160, 62]),
          ],
          frames: {
            689: [['move', 0, -15], ['fx.jump']],
            700: [['stopMove'], ['isApplyG', false]],
            704: [['fc.moveToTarget', 0, 0, true]],
            705: [
              ['fx.bisha', true, 'face2'],
              ['fx.startShake', 3, 3],
            ],
            745: [['fx.startShake', 5, 5]],
            807: [['fx.endBisha']],
            809: [['fc.loseHpPercent', 0.5]],
            825: [['run', emptyTarget], ['fx.endShake']],
            879: [['idle']],
          },
        },
        { label: '防御', from: 880 },
        { label: '防御恢复', from: 886 },
        { label: '被打', from: 900 },
        { label: '击飞', from: 913 },
        { label: '击飞_落', from: 918 },
        { label: '击飞_弹', from: 928 },
        { label: '击飞_倒', from: 937 },
        {
          label: '击飞_起',
          from: 946,
          frames: {
            953: [['idle']],
          },
        },
        {
          label: '起身',
          from: 958,
          frames: {
            969: [['idle']],
          },
        },
        {
          label: '开场',
          from: 981,
          frames: {
            1019: [['idle']],
          },
        },
        {
          label: '胜利',
          from: 1043,
          frames: {
            1064: [['idle']],
          },
        },
        {
          label: '失败',
          from: 1065,
          frames: {
            1086: [['stop']],
          },
        },
        {
          label: '万解',
          from: 1088,
          frames: {
            1094: [['fx.startShake', 3, 3]],
            1139: [
              ['fc.addHpPercent', 0.9],
              ['addQi', 100],
            ],
            1146: [['fx.endShake']],
            1152: [['idle']],
          },
        },
      ],
      clips: {
        Kamix: {
          length: 49,
          frames: {
            43: [['removeSelf']],
          },
          parts: [box('zh1atm', 5, 6, [-30, -100, 135, 100]), box('zh12atm', 15, 16, [-30, -100, 135, 100])],
        },
      },
    },
  ],
};
