import { box, hit } from '../fighter/script/FighterTable';
import type { AssistTable } from './AssistTable';

export const fosox: AssistTable = {
  id: 'fosox',
  hits: [hit('atm1', 20, 5, 0, 0, 2000)],
  length: 73,
  frames: {
    19: [['fx.bisha', false]],
    35: [['fx.endBisha']],
    40: [['fx.shine']],
    44: [['fx.shine', 0x906038]],
    55: [['endAct']],
  },
  parts: [box('atm1', 43, 43, [-598, -900, 1196, 1014])],
};
