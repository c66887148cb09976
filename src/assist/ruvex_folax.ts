import { box, hit } from '../fighter/script/FighterTable';
import type { AssistTable } from './AssistTable';

export const ruvex_folax: AssistTable = {
  id: 'ruvex_folax',
  hits: [hit('atm1', 150, 5, 5, 0, 500, 1, true)],
  length: 68,
  frames: {
    14: [['fx.bisha', false]],
    28: [['fx.endBisha']],
    59: [['endAct']],
  },
  parts: [box('atm1', 34, 37, [-20, -100, 170, 100])],
};
