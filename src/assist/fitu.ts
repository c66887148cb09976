import { box, check, hit } from '../fighter/script/FighterTable';
import type { AssistTable } from './AssistTable';

export const fitu: AssistTable = {
  id: 'fitu',
  hits: [hit('atm1', 50, 3, 5, -2, 700)],
  length: 82,
  labels: { 攻击2: 58 },
  frames: {
    19: [['fx.bisha', false]],
    35: [['fx.endBisha']],
    36: [
      ['move', 20, 0],
      ['setHitTarget', 'atmck', '攻击2'],
      ['fx.shadow', 200, -50, 100],
    ],
    51: [['damping', 2, 0]],
    57: [['finish', true]],
    62: [['fx.shine', 0x906068], ['setDirectToTarget'], ['move', -10, 0], ['damping', 2, 0]],
    73: [['endAct'], ['fx.endShadow']],
  },
  parts: [check('atmck', 36, 50), box('atm1', 62, 66)],
};
