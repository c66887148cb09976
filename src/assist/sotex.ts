import { box, hit } from '../fighter/script/FighterTable';
import type { AssistTable } from './AssistTable';

export const sotex: AssistTable = {
  id: 'sotex',
  hits: [hit('atm1', 110, 5, 10, 0, 500, 1)],
  length: 61,
  frames: {
    15: [['fx.bisha', false]],
    29: [['fx.endBisha']],
    31: [['move', 30, 0]],
    32: [['fx.shine', 0x906068]],
    42: [['damping', 3, 0]],
    54: [['endAct']],
  },
  parts: [box('atm1', 33, 42)],
};
