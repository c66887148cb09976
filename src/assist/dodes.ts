import { type Box, box, hit } from '../fighter/script/FighterTable';
import type { AssistTable } from './AssistTable';

/** Hit box along the path that the boar has run so far: its earlier hits push the target ahead of it. */
const run = (far: number): Box => [0, -110, far, 110];

export const dodes: AssistTable = {
  id: 'dodes',
  hits: [hit('atm1', 20, 2, 5, 0, 500), hit('atm2', 50, 1, 10, 0, 500), hit('atm3', 100, 3, 10, 0, 0, 1)],
  length: 66,
  frames: {
    15: [['fx.bisha', false]],
    29: [['fx.endBisha']],
    35: [['fx.shine', 0x906038]],
    61: [['endAct']],
  },
  parts: [box('atm1', 34, 35, run(180)), box('atm2', 43, 44, run(225)), box('atm3', 53, 54, run(310))],
};
