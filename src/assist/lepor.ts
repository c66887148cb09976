import { attack, box, hit } from '../fighter/script/FighterTable';
import type { AssistTable } from './AssistTable';

export const lepor: AssistTable = {
  id: 'lepor',
  hits: [hit('atm1', 10, 4, 0, -5, 800)],
  length: 71,
  frames: {
    14: [['fx.bisha', false]],
    29: [['fx.endBisha']],
    31: [['addAttacker', 'atmmc', { x: { moveToTarget: true, offset: 0 }, applyG: false }]],
    32: [['fx.shine', 0]],
    53: [['endAct']],
  },
  parts: [attack('atmmc', 31, 'geyser')],
  clips: { geyser: { length: 40, look: 'water', parts: [box('atm1', 6, 24)] } },
};
