import { box, hit } from '../fighter/script/FighterTable';
import type { AssistTable } from './AssistTable';

export const fadus: AssistTable = {
  id: 'fadus',
  hits: [hit('atm1', 0, 4, 0, 0, 2000), hit('atm2', 20, 1, 0, 0, 600), hit('atm3', 40, 1, -3, 0, 0, 1)],
  length: 199,
  labels: { 攻击2: 91 },
  frames: {
    23: [['fx.bisha', false]],
    41: [['fx.shine', 0]],
    46: [['fx.endBisha']],
    58: [['justHit', 'atm1', '攻击2', false]],
    60: [['endAct']],
    75: [['finish', true]],
    91: [['moveToTarget', 0, null, false]],
    124: [['fx.endBisha']],
    127: [['fx.shine', 0]],
    143: [['fx.shine', 0]],
    159: [['fx.shine', 0]],
    175: [['fx.shine', 0]],
    180: [['endAct']],
  },
  parts: [
    box('atm1', 54, 57),
    box('atm2', 127, 128),
    box('atm2', 143, 144),
    box('atm2', 159, 160),
    box('atm3', 176, 177),
  ],
};
