import { box, check, hit } from '../fighter/script/FighterTable';
import type { AssistTable } from './AssistTable';

export const farax: AssistTable = {
  id: 'farax',
  hits: [hit('atm1', 20, 2, 3, 0, 500), hit('atm2', 40, 3, 10, 0, 500, 0, true)],
  length: 101,
  labels: { 攻击2: 49, attack2: 74 },
  frames: {
    14: [['fx.bisha', false]],
    30: [['fx.endBisha']],
    31: [
      ['move', 20, 0],
      ['setHitTarget', 'ckm', '攻击2'],
      ['fx.shadow', 100, -50, 100],
    ],
    50: [
      ['fx.shine', 0x906068],
      ['move', 5, 0],
      ['damping', 1, 0],
    ],
    56: [
      ['move', 5, 0],
      ['damping', 1, 0],
    ],
    64: [['justHit', 'atm1', 'attack2', false]],
    71: [['finish', true]],
    74: [
      ['move', 13, 0],
      ['damping', 0.5, 0],
    ],
    81: [['setDirectToTarget'], ['fx.endShadow']],
    92: [['endAct']],
  },
  parts: [check('ckm', 30, 46), box('atm1', 48, 49), box('atm1', 52, 53), box('atm2', 77, 78)],
};
