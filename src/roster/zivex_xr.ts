import { attack, type Box, box, check, type FighterTable, hit } from '../fighter/script/FighterTable';
import { zivex_ckl } from './zivex_ckl';

const SPOUT: Box = [0, -62, 85, 52];
/** Hits all around the double that comes down. */
const AROUND: Box = [-100, -110, 200, 170];

export const zivex_xr: FighterTable = {
  id: 'zivex_xr',
  faces: { face1: 'bsface3', face2: 'bsface4', face3: 'bsface5', face4: 'bsface1', face5: 'bsface2' },
  forms: [
    {
      tuning: { speed: 9, jumpPower: 15, heavy: 3, defenseType: 1 },
      hits: [
        hit('tk', 40, 1, 2, 2, 300),
        hit('tz1', 20, 4, 5, 5, 500),
        hit('tz2', 30, 5, 0, 0, 500),
        hit('tz', 40, 5, 6, 6, 0, 1),
        hit('k1', 30, 2, 1, 0, 250),
        hit('k2', 20, 2, 4, 0, 400),
        hit('k3', 40, 3, 2, 0, 500),
        hit('k4', 60, 3, 5, -6, 700),
        hit('kj1', 20, 4, 0, 0, 500),
        hit('kj12', 30, 4, 5, 0, 500),
        hit('kj21', 40, 1, 2, 0, 500),
        hit('kj2', 40, 1, 3, -8, 600),
        hit('zh1', 90, 3, 5, -8, 500),
        hit('zh2', 60, 3, 10, 0, 700, 0, true),
        hit('zh21', 60, 3, 10, -3, 0, 1),
        hit('zh3', 15, 4, 5, -10, 500),
        hit('zh31', 15, 4, 3, -3, 800),
        hit('zh33', 15, 4, 3, -4, 800),
        hit('zh32', 80, 5, 10, -10, 0, 1),
        hit('bs', 30, 4, 0, 0, 500),
        hit('bs1', 60, 5, 15, 0, 0, 1),
        hit('sbs', 260, 5, 10, -10, 0, 1),
        hit('kbs1', 30, 1, 0, 0, 500),
        hit('kbs2', 50, 1, 0, 0, 500),
        hit('kbs', 100, 5, 10, 10, 0, 1, true),
        hit('cbs1', 70, 4, 0, 0, 500),
        hit('cbs', 100, 5, 20, -15, 0, 1, true),
        hit('sh1', 0, 11, 0, 0, 1000, 0, true),
        hit('sh12', 50, 3, 5, 0, 1000),
        hit('sh2', 0, 11, 0, 0, 1000, 0, true),
        hit('sh22', 150, 3, -10, -10, 0, 1),
      ],
      length: 1346,
      moves: [
        { label: '站立', from: 0, repeat: true },
        {
          label: '走',
          from: 9,
          frames: {
            13: [['fx.walk']],
            21: [['fx.walk']],
            24: [['loop', '走']],
          },
        },
        {
          label: '瞬步',
          from: 29,
          frames: {
            30: [['dash', 2.5], ['setBisha'], ['setBishaUP'], ['setBishaSUPER'], ['fx.dash']],
            37: [['dashStop']],
            41: [['idle']],
          },
        },
        {
          label: '收',
          from: 42,
          frames: {
            46: [['idle']],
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
          parts: [box('tkatm', 86, 87, [-5, -66, 90, 125])],
          frames: {
            84: [
              ['movePercent', 1, -0.1],
              ['dampingPercent', 0.1, 0.01],
            ],
            88: [['setSkillAIR'], ['setBishaAIR']],
            91: [['idle']],
          },
        },
        {
          label: '跳招',
          from: 95,
          frames: {
            96: [
              ['isApplyG', false],
              ['move', 0, -1],
            ],
            102: [
              ['isApplyG', true],
              ['move', 10, 10],
              ['setTouchFloor', '跳招3', true],
              ['fx.shadow', 255, 0, 0],
            ],
            103: [['gotoAndPlay', '跳招2']],
          },
        },
        {
          label: '跳招2',
          from: 104,
          parts: [box('tz1atm', 104, 109, [-15, -60, 90, 90])],
          frames: {
            109: [['loop', '跳招2']],
          },
        },
        {
          label: '跳招3',
          pose: '招3',
          from: 116,
          parts: [box('tz2atm', 117, 118, [-40, -62, 120, 62]), box('tzatm', 124, 125, [-40, -62, 130, 62])],
          frames: {
            117: [['fx.shake', 0, 3]],
            128: [['setAttack', '砍3']],
            133: [['endAct']],
            136: [['idle']],
          },
        },
        {
          label: '砍1',
          from: 144,
          parts: [box('k1atm', 147, 148, SPOUT)],
          frames: {
            146: [
              ['movePercent', 0.5, 0],
              ['dampingPercent', 0.05, 0],
            ],
            151: [['setAttack', '砍2']],
            155: [['endAct']],
            158: [['idle', '收']],
          },
        },
        {
          label: '砍2',
          from: 165,
          parts: [box('k2atm', 168, 169, SPOUT)],
          frames: {
            167: [
              ['movePercent', 0.5, 0],
              ['dampingPercent', 0.05, 0],
            ],
            173: [['setZhao2'], ['setAttack', '砍3'], ['setZhao1']],
            178: [['endAct']],
            183: [['idle', '收']],
          },
        },
        {
          label: '砍3',
          from: 188,
          parts: [box('k3atm', 191, 192, SPOUT)],
          frames: {
            190: [
              ['movePercent', 1, 0],
              ['dampingPercent', 0.1, 0],
            ],
            198: [['setBisha'], ['setSkill2'], ['setAttack', '砍4']],
            207: [['endAct']],
            213: [['idle', '收']],
          },
        },
        {
          label: '砍4',
          from: 222,
          parts: [box('k4atm', 226, 227, SPOUT)],
          frames: {
            224: [
              ['movePercent', 1, 0],
              ['dampingPercent', 0.1, 0],
              ['fx.shine', 0xf89800],
            ],
            230: [['setBishaSUPER'], ['setBishaUP'], ['setZhao3'], ['setDash']],
            253: [['idle', '收']],
          },
        },
        {
          label: '砍技1',
          from: 257,
          parts: [
            box('kj1atm', 260, 261, [-20, -62, 75, 122]),
            box('kj12atm', 276, 277, [-20, -62, 75, 122]),
          ],
          frames: {
            258: [['addQi', 10]],
            259: [
              ['fc.moveToTarget', -10, -60, false],
              ['isApplyG', false],
            ],
            262: [
              ['move', 0, 1],
              ['fx.slowDown', 0.5],
            ],
            265: [
              ['move', 0, 5],
              ['damping', 0, 0.2],
            ],
            266: [['fx.shine', 0x099ded]],
            269: [
              ['isApplyG', false],
              [
                'if',
                ['justHit', 'kj1'],
                [
                  ['move', 0, -1],
                  ['damping', 0, 0.02],
                ],
              ],
            ],
            288: [
              ['setSkillAIR'],
              ['setBishaAIR'],
              [
                'if',
                ['justHit', 'kj12'],
                [
                  ['move', -2, -2],
                  ['damping', 0.05, 0.05],
                ],
              ],
            ],
            294: [['endAct']],
            299: [['idle']],
          },
        },
        {
          label: '砍技2',
          from: 312,
          parts: [box('kj2atm', 315, 316, SPOUT), box('kj21atm', 319, 320, [0, -62, 105, 52])],
          frames: {
            313: [['fx.shine', 0x156a93]],
            314: [['addQi', 10]],
            322: [['endAct']],
            327: [['setBishaUP'], ['setZhao3'], ['setDash']],
            335: [['endAct']],
            343: [['idle', '收']],
          },
        },
        {
          label: '招1',
          from: 365,
          parts: [check('zh10atm', 366, 373, [-80, -62, 160, 62])],
          frames: {
            366: [
              ['setHitTarget', 'zh10atm', '招12'],
              ['movePercent', 3, 0],
            ],
            367: [['addQi', 5], ['fx.dash']],
            374: [['endAct'], ['dampingPercent', 0.3, 0]],
            383: [['idle']],
          },
        },
        {
          label: '招12',
          from: 388,
          parts: [box('zh1atm', 392, 393, [-15, -60, 100, 50])],
          frames: {
            389: [['addQi', 5]],
            392: [['setSkill2'], ['setZhao3'], ['setJump']],
            399: [['endAct']],
            403: [['idle', '收']],
          },
        },
        {
          label: '招2',
          from: 412,
          parts: [check('zh10atm', 413, 428)],
          frames: {
            413: [
              ['setHitTarget', 'zh10atm', '招12'],
              ['movePercent', 1, 0],
              ['dampingPercent', 0.05, 0],
            ],
            414: [['addQi', 10]],
            422: [['setBishaSUPER'], ['setBisha'], ['setZhao2', '招22'], ['setSkill2']],
            427: [['setZhao1']],
            429: [['endAct']],
            436: [['idle', '收']],
          },
        },
        {
          label: '招22',
          from: 437,
          parts: [box('zh2atm', 442, 443), box('zh21atm', 449, 450, [5, -62, 100, 62])],
          frames: {
            438: [['addQi', 10]],
            455: [['idle', '收']],
          },
        },
        {
          label: '摔1',
          from: 461,
          parts: [
            box('sh1atm', 462, 463),
            box('sh12atm', 465, 466),
            box('sh12atm', 469, 470, SPOUT),
            box('sh12atm', 473, 474, SPOUT),
          ],
          frames: {
            462: [['addQi', 10]],
            466: [
              ['move', 5, 0],
              ['damping', 0.5, 0],
            ],
            475: [['idle', '收']],
          },
        },
        {
          label: '摔2',
          from: 482,
          parts: [box('sh2atm', 483, 484), box('sh22atm', 511, 512)],
          frames: {
            483: [['addQi', 20]],
            538: [['idle', '收']],
          },
        },
        {
          label: '招3',
          from: 547,
          parts: [
            box('zh3atm', 553, 554, [5, -60, 70, 50]),
            box('zh33atm', 561, 562),
            box('zh32atm', 568, 569),
          ],
          frames: {
            548: [['addQi', 5]],
            551: [['fx.shine', 0x099ded]],
            552: [
              ['movePercent', 1, -1],
              ['dampingPercent', 0.01, 0.01],
            ],
            556: [
              ['movePercent', 0.5, -0.5],
              ['dampingPercent', 0.015, 0.015],
            ],
            574: [['setSkillAIR', '招31']],
            576: [['setBishaAIR', '空中必杀']],
            579: [['endAct']],
            583: [['idle']],
          },
        },
        {
          label: '招31',
          from: 584,
          parts: [box('zh31atm', 587, 588)],
          frames: {
            585: [['move', 0, -1]],
            586: [['addQi', 5]],
            595: [
              ['movePercent', 1, -1],
              ['dampingPercent', 0.03, 0.03],
              ['fx.shine', 0x099ded],
            ],
            612: [['idle']],
          },
        },
        {
          label: '必杀',
          from: 624,
          parts: [check('bs0atm', 647, 649, [-80, -62, 160, 62])],
          frames: {
            626: [['fx.bisha', false, 'face5']],
            647: [
              ['fx.endBisha'],
              ['move', 50, 0],
              ['fx.shine', 0x099ded],
              ['setHitTarget', 'bs0atm', '必杀1'],
            ],
            650: [['gotoAndPlay', '必杀1']],
          },
        },
        {
          label: '必杀1',
          from: 651,
          parts: [
            box('bsatm', 654, 655, [-35, -110, 155, 110]),
            box('bsatm', 659, 660, [-35, -110, 155, 110]),
            box('bsatm', 664, 665, [-35, -110, 155, 110]),
            box('bsatm', 669, 670, [-35, -110, 155, 110]),
            box('bs1atm', 676, 677, [-35, -110, 175, 110]),
          ],
          frames: {
            651: [['damping', 50, 0]],
            677: [['fx.shine']],
            681: [['endAct']],
            689: [['idle', '收']],
          },
        },
        {
          label: '上必杀',
          from: 728,
          parts: [box('sbsatm', 790, 791, [-80, -60, 160, 125])],
          frames: {
            730: [['fx.bisha', false, 'face4']],
            786: [['fx.endBisha'], ['fx.slowDown', 0.5]],
            788: [
              ['fc.moveToTarget', -10, null, false],
              ['fc.moveOnce', 0, -100],
              ['isApplyG', false],
            ],
            789: [['fx.shine', 0x099ded]],
            814: [['idle']],
          },
        },
        {
          label: '空中必杀',
          from: 821,
          parts: [attack('kbsmc', 885, 'kbsmc')],
          frames: {
            823: [['isApplyG', false]],
            825: [['fx.bisha', false, 'face5']],
            876: [['fx.endBisha']],
            879: [['move', -2, -2]],
            885: [
              ['move', -3, -3],
              ['damping', 0.05, 0.05],
              ['fx.shine', 0x099ded],
              ['fx.shine'],
              ['spawn', 'kbsmc', { applyG: false }],
            ],
            907: [['stopMove']],
            909: [['idle']],
          },
        },
        {
          label: '超必杀',
          from: 954,
          parts: [
            box('cbs1atm', 995, 996, [-20, -110, 260, 110]),
            box('cbs1atm', 1004, 1005, [-20, -110, 260, 110]),
            box('cbs1atm', 1013, 1014, [-20, -110, 260, 110]),
            box('cbs1atm', 1019, 1020, [-20, -110, 260, 110]),
            box('cbsatm', 1027, 1028, [-20, -110, 300, 110]),
          ],
          frames: {
            956: [['fx.bisha', true, 'face3']],
            994: [['fx.endBisha']],
            1048: [['idle', '收']],
          },
        },
        { label: '防御', from: 1065 },
        { label: '防御恢复', from: 1071 },
        { label: '被打', from: 1085 },
        { label: '击飞', from: 1098 },
        { label: '击飞_落', from: 1103 },
        { label: '击飞_弹', from: 1113 },
        { label: '击飞_倒', from: 1122 },
        {
          label: '击飞_起',
          from: 1131,
          frames: {
            1139: [
              ['movePercent', 1, 0],
              ['dampingPercent', 0.1, 0],
            ],
            1147: [['idle']],
          },
        },
        {
          label: '起身',
          from: 1159,
          frames: {
            1170: [['idle']],
          },
        },
        {
          label: '开场',
          from: 1171,
          frames: {
            1227: [['idle']],
          },
        },
        {
          label: '胜利',
          from: 1228,
          frames: {
            1240: [['fx.shine'], ['fx.shine', 0x049ff7]],
            1275: [['stop']],
          },
        },
        {
          label: '失败',
          from: 1283,
          frames: {
            1303: [['stop']],
          },
        },
        {
          label: '万解',
          from: 1318,
          frames: {
            1324: [['fx.startWanKai', 'face1']],
            1337: [['fc.doWanKai']],
          },
        },
      ],
      clips: {
        kbsmc: {
          length: 60,
          moves: [
            { label: 'hit', from: 4 },
            { label: 'hit_floor', from: 48 },
          ],
          frames: {
            1: [
              ['move', 20, 20],
              ['setHitTarget', 'main', 'hit'],
              ['setTouchFloor', 'hit_floor'],
            ],
            3: [['stop']],
            4: [
              ['move', 0, 0],
              ['setTouchFloor', null],
            ],
            44: [['removeSelf']],
            49: [
              ['move', 0, 0],
              ['fx.shake', 0, 3],
            ],
          },
          parts: [
            check('main', 1, 3, [-35, -60, 70, 60]),
            box('kbs1atm', 5, 6, AROUND),
            box('kbs1atm', 12, 13, AROUND),
            box('kbs2atm', 19, 20, AROUND),
            box('kbsatm', 27, 30, AROUND),
            box('kbsatm', 51, 52, AROUND),
          ],
        },
      },
    },
    zivex_ckl.forms[0],
  ],
  waiKai: true,
};
