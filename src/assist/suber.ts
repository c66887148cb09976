import { box, hit } from '../fighter/script/FighterTable';
import type { AssistTable } from './AssistTable';

export const suber: AssistTable = {
  id: 'suber',
  hits: [hit('atm1', 20, 4, 5, 0, 1000, 0, true)],
  length: 66,
  frames: {
    12: [['fx.bisha', false]],
    27: [['fx.endBisha'], ['move', 5, 0], ['damping', 0.5, 0]],
    29: [['fx.shine']],
    48: [['endAct']],
  },
  parts: [box('atm1', 30, 33)],
};
