import { box, hit } from '../fighter/script/FighterTable';
import type { AssistTable } from './AssistTable';

export const pozus: AssistTable = {
  id: 'pozus',
  hits: [hit('atm1', 10, 2, 1, 0, 300)],
  length: 102,
  frames: {
    14: [['fx.bisha', false]],
    29: [['fx.endBisha']],
    66: [['endAct']],
    68: [['drainTarget', 50]],
  },
  parts: [box('atm1', 40, 62)],
};
