import { box, hit } from '../fighter/script/FighterTable';
import type { AssistTable } from './AssistTable';

export const ruvex_white2: AssistTable = {
  id: 'ruvex_white2',
  hits: [
    hit('atm1', 30, 1, 10, -10, 500),
    hit('atm2', 10, 1, 5, -5, 500),
    hit('atm3', 50, 5, 10, 10, 0, 1, true),
  ],
  length: 97,
  labels: { act1: 68 },
  frames: {
    14: [['fx.bisha', false]],
    28: [['fx.endBisha']],
    31: [
      ['moveToTarget', 50, 0, true],
      ['fx.slowDown', 0.5],
    ],
    43: [['justHit', 'atm1', 'act1', false]],
    54: [['finish', true]],
    61: [['moveToTarget', 10, 0, true]],
    62: [['fx.shine']],
    69: [
      ['moveToTarget', -30, -50, false],
      ['move', 1, -1],
    ],
    89: [['move', 0, 0]],
    92: [['endAct']],
  },
  parts: [box('atm1', 39, 40), box('atm2', 70, 86), box('atm3', 90, 91)],
};
