import { box, hit } from '../fighter/script/FighterTable';
import type { AssistTable } from './AssistTable';

export const vuvel: AssistTable = {
  id: 'vuvel',
  hits: [hit('atm1', 50, 4, 3, 0, 800), hit('atm2', 50, 5, 15, 0, 0, 1)],
  length: 86,
  frames: {
    9: [['fx.bisha', false]],
    29: [['fx.endBisha']],
    30: [['fx.dash'], ['move', 10, 0], ['damping', 1, 0]],
    35: [
      ['moveToTarget', -100, 0, false],
      ['move', 10, 0],
      ['damping', 0.5, 0],
    ],
    47: [['fx.shine']],
    73: [['endAct']],
  },
  parts: [box('atm1', 36, 40), box('atm2', 47, 50)],
};
