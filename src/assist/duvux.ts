import { flight, hit, shot } from '../fighter/script/FighterTable';
import type { AssistTable } from './AssistTable';

export const duvux: AssistTable = {
  id: 'duvux',
  hits: [hit('atm1', 10, 1, 2, 0, 800), hit('atm2', 50, 6, 10, 0, 0, 1)],
  length: 118,
  frames: {
    15: [['fx.bisha', false]],
    37: [['fx.endBisha']],
    39: [['fire', 'atm1', { x: 20, hits: 1 }]],
    45: [['fire', 'atm1', { x: 20, hits: 1 }]],
    51: [['fire', 'atm1', { x: 20, hits: 1 }]],
    57: [['fire', 'atm1', { x: 20, hits: 1 }]],
    63: [['fire', 'atm1', { x: 20, hits: 1 }]],
    77: [['fire', 'atm2', { x: 30, hits: 1 }]],
    113: [['endAct']],
  },
  parts: [
    shot('atm1', 39, 'dart'),
    shot('atm1', 45, 'dart'),
    shot('atm1', 51, 'dart'),
    shot('atm1', 57, 'dart'),
    shot('atm1', 63, 'dart'),
    shot('atm2', 77, 'lance'),
  ],
  clips: {
    dart: flight('blade'),
    lance: flight('blade'),
  },
};
