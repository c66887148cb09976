import { box, hit } from '../fighter/script/FighterTable';
import type { AssistTable } from './AssistTable';

export const gotis: AssistTable = {
  id: 'gotis',
  hits: [hit('atm1', 80, 5, 5, 0, 0, 1, true)],
  length: 66,
  frames: {
    12: [['fx.bisha', false]],
    41: [['fx.endBisha']],
    46: [['fx.shine'], ['fx.shine', 0x1050c0]],
    57: [['endAct']],
  },
  parts: [box('atm1', 46, 50)],
};
