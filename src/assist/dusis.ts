import { hit, shot } from '../fighter/script/FighterTable';
import type { AssistTable } from './AssistTable';

export const dusis: AssistTable = {
  id: 'dusis',
  hits: [hit('atm1', 10, 4, 0.5, -1, 300)],
  length: 80,
  frames: {
    19: [['fx.bisha', false]],
    35: [['fx.endBisha']],
    36: [
      ['move', 5, 0],
      ['damping', 1, 0],
    ],
    37: [['fire', 'atm1', { x: { start: 20, hit: 1 }, hold: 3, hits: -1 }]],
    38: [['fx.shine', 0x906068]],
    68: [['endAct']],
  },
  parts: [shot('atm1', 37, 'stream')],
  clips: {
    stream: {
      length: 16,
      look: 'bee',
      moves: [
        { label: 'loop', from: 5 },
        { label: 'hit', from: 6 },
      ],
    },
  },
};
