import { box, check, hit } from '../fighter/script/FighterTable';
import type { AssistTable } from './AssistTable';

export const vesix: AssistTable = {
  id: 'vesix',
  hits: [
    hit('atm1', 10, 11, 0, 0, 500, 0, true),
    hit('atm3', 50, 1, 0, 0, 500),
    hit('atm2', 50, 7, 15, 0, 0, 1),
  ],
  length: 117,
  labels: { 攻击2: 64 },
  frames: {
    15: [['fx.bisha', false]],
    34: [['fx.endBisha']],
    35: [['fx.dash'], ['move', 15, 0], ['setHitTarget', 'ckmc', '攻击2'], ['fx.shadow', 0, 0, 200]],
    54: [['fx.endShadow']],
    56: [['endAct']],
    59: [['finish', true]],
    65: [['fx.shine', 0x906068], ['move', 0, 0], ['fx.endShadow']],
    80: [['fx.shine', 0xf87000]],
    95: [['endAct']],
  },
  parts: [check('ckmc', 35, 63), box('atm1', 64, 65), box('atm3', 73, 74), box('atm2', 80, 83)],
};
