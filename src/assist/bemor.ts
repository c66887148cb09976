import { box, hit } from '../fighter/script/FighterTable';
import type { AssistTable } from './AssistTable';

export const bemor: AssistTable = {
  id: 'bemor',
  hits: [hit('atm1', 20, 2, 4, 0, 500), hit('atm2', 20, 1, 2, 0, 500), hit('atm3', 100, 5, 10, 0, 800, 1)],
  length: 84,
  frames: {
    9: [['fx.bisha', false]],
    20: [['fx.endBisha']],
    26: [['moveToTarget', -50, 0, false]],
    33: [
      ['move', 10, 0],
      ['damping', 1, 0],
    ],
    42: [
      ['move', 10, 0],
      ['damping', 1, 0],
    ],
    73: [['endAct']],
  },
  parts: [box('atm1', 34, 35), box('atm2', 43, 44), box('atm3', 57, 58)],
};
