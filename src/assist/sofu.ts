import { box, hit } from '../fighter/script/FighterTable';
import type { AssistTable } from './AssistTable';

export const sofu: AssistTable = {
  id: 'sofu',
  hits: [
    hit('atm1', 20, 5, 0, 20, 0, 1),
    hit('atm3', 20, 3, 5, -10, 1000),
    hit('atm5', 5, 4, 0, 20, 300),
    hit('atm2', 20, 3, 5, 0, 1000),
    hit('atm4', 20, 6, -4, 0, 1000, 0, true),
  ],
  length: 175,
  labels: { attack2: 60, atm: 91 },
  frames: {
    2: [['fx.bisha', false]],
    24: [['fx.endBisha']],
    30: [
      ['moveToTarget', -100, 0, false],
      ['move', 15, 0],
      ['damping', 0.5, 0],
      ['fx.shadow', 200, 200, 0],
    ],
    34: [['fx.shine'], ['fx.shine', 0x1050c0]],
    39: [['fx.endShadow']],
    49: [['justHit', 'atm2', 'attack2', false]],
    59: [['gotoAndPlay', 'atm']],
    69: [['moveToTarget', 10, 0, false]],
    84: [['endAct']],
    90: [['finish', false]],
    91: [['fx.shine'], ['fx.shine', 0x1050c0]],
    98: [['moveToTarget', 40, 0, true]],
    133: [
      ['moveToTarget', -20, -200, false],
      ['move', 0, 20],
      ['fx.shadow', 200, 200, 0],
    ],
    138: [['fx.endShadow']],
    163: [['endAct']],
    169: [['finish', false]],
  },
  parts: [
    box('atm1', 33, 34),
    box('atm2', 44, 47),
    box('atm3', 72, 75),
    box('atm4', 98, 101),
    box('atm5', 133, 150),
  ],
};
