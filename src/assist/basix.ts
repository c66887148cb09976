import { box, hit } from '../fighter/script/FighterTable';
import type { AssistTable } from './AssistTable';

export const basix: AssistTable = {
  id: 'basix',
  hits: [hit('atm1', 20, 1, 3, 0, 500), hit('atm2', 50, 6, 5, -5, 600)],
  length: 76,
  frames: {
    12: [['fx.bisha', false]],
    27: [['fx.endBisha']],
    34: [
      ['moveToTarget', 80, null, true],
      ['fx.slowDown', 0.5],
    ],
    43: [
      ['move', 10, 0],
      ['damping', 1, 0],
    ],
    52: [
      ['move', 10, 0],
      ['damping', 1, 0],
    ],
    63: [['endAct']],
  },
  parts: [box('atm1', 44, 45), box('atm2', 53, 54)],
};
