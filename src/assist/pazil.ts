import { box, hit } from '../fighter/script/FighterTable';
import type { AssistTable } from './AssistTable';

export const pazil: AssistTable = {
  id: 'pazil',
  hits: [hit('atm1', 100, 5, 15, 0, 0, 1, true)],
  length: 104,
  frames: {
    15: [['fx.bisha', false]],
    54: [['fx.endBisha']],
    64: [
      ['move', 10, 0],
      ['damping', 1, 0],
    ],
    80: [['endAct']],
  },
  parts: [box('atm1', 64, 70)],
};
