import { hit, shot } from '../fighter/script/FighterTable';
import type { AssistTable } from './AssistTable';

export const zepon: AssistTable = {
  id: 'zepon',
  hits: [hit('atm1', 150, 7, 15, -8, 0, 1, true)],
  length: 90,
  frames: {
    15: [['fx.bisha', false]],
    44: [['fx.endBisha']],
    48: [['fx.shine'], ['fire', 'atm1', { x: { start: 0, add: 2, max: 50 }, hits: 1, hold: 5, hp: 300 }]],
    75: [['endAct']],
  },
  parts: [shot('atm1', 48, 'wheel')],
  clips: {
    wheel: {
      length: 16,
      look: 'flame',
      moves: [
        { label: 'loop', from: 7 },
        { label: 'hit', from: 8 },
      ],
    },
  },
};
