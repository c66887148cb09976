import { BUILDS } from '../figure/builds';
import type { Look } from '../figure/Look';
import { belt, skirt, wraps } from '../figure/wardrobe/clothes';
import { ramHead } from '../figure/wardrobe/loads';
import type { Voicing } from '../sounds/Voicing';

/** The festival drummer: horns wider than his shoulders, bells at his knees. */
export const look: Look = {
  height: 69,
  build: { ...BUILDS.lean, shoulders: 6.8 },
  skin: '#b4764a',
  eyes: '#2a1810',
  brows: '#1c1418',
  features: { nose: 'broad' },
  top: '#b4764a',
  sleeves: { upper: '#b4764a', lower: '#b4764a' },
  trousers: { upper: '#d8302a', lower: '#d8302a', wide: 1.4 },
  shoes: '#3a2424',
  accent: '#f03a2e',
  glow: ['#fff0d0', '#ff5a3a'],
  element: 'burst',
  parts: [
    skirt('#f2c23c', 7, { trim: '#d8302a' }),
    belt('#3a2424', { buckle: '#f2c23c', height: 3 }),
    ...wraps('#f2c23c', ['front', 'back'], { from: 0.34, to: 0.5 }),
    ...wraps('#fbf6ea', ['near', 'far']),
    ramHead('#e8342a'),
  ],
  strikes: { 援护: ['belly', 'belly', 'slam'] },
};

export const voice: Voicing = {
  body: 'man',
  age: 20,
  sound: ['light', 'strong', 'breathy'],
  temper: [],
  seeds: [933, 76771],
};
