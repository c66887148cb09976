import { box, check, hit } from '../fighter/script/FighterTable';
import type { AssistTable } from './AssistTable';

export const pefal: AssistTable = {
  id: 'pefal',
  hits: [hit('atm1', 15, 1, 0, 0, 400)],
  length: 130,
  labels: { 动作2: 69 },
  frames: {
    15: [['fx.bisha', false]],
    29: [['fx.endBisha']],
    33: [['move', 20, 0], ['setHitTarget', 'atm0', '动作2'], ['fx.dash']],
    49: [['endAct'], ['damping', 2, 0]],
    64: [['finish', true]],
    69: [['damping', 4, 0]],
    100: [['endAct']],
  },
  parts: [check('atm0', 32, 46), box('atm1', 66, 95)],
};
