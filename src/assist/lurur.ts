import { box, hit } from '../fighter/script/FighterTable';
import type { AssistTable } from './AssistTable';

export const lurur: AssistTable = {
  id: 'lurur',
  hits: [hit('atm1', 50, 5, 15, 0, 500, 1)],
  length: 79,
  frames: {
    16: [['healOwner', 20]],
    18: [['healOwner', 20]],
    20: [['healOwner', 20]],
    38: [['moveToTarget', -50, null, false]],
    44: [
      ['move', 10, 0],
      ['damping', 1, 0],
    ],
    59: [['endAct']],
  },
  parts: [box('atm1', 45, 48)],
};
