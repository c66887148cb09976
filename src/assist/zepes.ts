import { hit } from '../fighter/script/FighterTable';
import type { AssistTable } from './AssistTable';

export const zepes: AssistTable = {
  id: 'zepes',
  hits: [hit('atm1', 0, 0, 0, 0, 0)],
  length: 91,
  frames: {
    15: [['fx.bisha', false]],
    30: [['fx.endBisha']],
    34: [['fx.shine', 0xcd207b]],
    40: [['healOwner', 20]],
    45: [['healOwner', 20]],
    50: [['healOwner', 20]],
    55: [['healOwner', 20]],
    60: [['healOwner', 20]],
    83: [['endAct']],
  },
  parts: [],
};
