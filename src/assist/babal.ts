import { attack, box, hit } from '../fighter/script/FighterTable';
import type { AssistTable } from './AssistTable';

export const babal: AssistTable = {
  id: 'babal',
  hits: [
    hit('atm1', 20, 3, 0, 0, 1000, 0, true),
    hit('atm2', 10, 4, 0, 0, 1000),
    hit('atm3', 100, 7, 10, 0, 0, 1),
  ],
  length: 79,
  frames: {
    14: [['fx.bisha', false]],
    30: [['fx.endBisha']],
    35: [['spawn', 'smc', { x: { moveToTarget: true, offset: -20 }, applyG: false }]],
    36: [['fx.shine', 0x906068]],
    65: [['endAct']],
  },
  parts: [attack('smc', 35, 'ambush')],
  clips: {
    ambush: {
      length: 52,
      look: 'slashes',
      moves: [
        {
          label: 'strike',
          from: 0,
          frames: { 11: [['if', ['justHit', 'atm1'], [], [['gotoAndPlay', 'miss']]]] },
          parts: [box('atm1', 6, 10), box('atm2', 14, 30), box('atm3', 33, 36)],
        },
        { label: 'miss', from: 38 },
      ],
    },
  },
};
