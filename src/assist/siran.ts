import { attack, box, hit } from '../fighter/script/FighterTable';
import type { AssistTable } from './AssistTable';

export const siran: AssistTable = {
  id: 'siran',
  hits: [hit('atm1', 50, 5, 0, 0, 2000)],
  length: 85,
  frames: {
    15: [['fx.bisha', false]],
    37: [['fx.endBisha']],
    43: [
      ['fx.shine', 0x906038],
      ['addAttacker', 'atmmc', { x: { moveToTarget: true, offset: 0 }, applyG: false }],
    ],
  },
  parts: [attack('atmmc', 43, 'mark')],
  clips: { mark: { length: 40, look: 'burst', parts: [box('atm1', 8, 12)] } },
};
