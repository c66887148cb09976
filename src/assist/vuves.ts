import { box, hit } from '../fighter/script/FighterTable';
import type { AssistTable } from './AssistTable';

export const vuves: AssistTable = {
  id: 'vuves',
  hits: [hit('atm1', 20, 2, 3, 0, 500), hit('atm2', 5, 1, 0, 0, 500), hit('atm3', 50, 6, 5, 0, 0, 1)],
  length: 118,
  frames: {
    19: [['fx.bisha', false]],
    35: [['fx.endBisha']],
    36: [
      ['move', 10, 0],
      ['damping', 0.5, 0],
    ],
    40: [['moveToTarget', -50, 0, false]],
    44: [
      ['fx.shine', 0x906068],
      ['move', 10, 0],
      ['damping', 1, 0],
    ],
    107: [['endAct']],
  },
  parts: [box('atm1', 45, 46), box('atm2', 52, 84), box('atm3', 97, 98)],
};
