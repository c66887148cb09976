import { BUILDS } from '../figure/builds';
import type { Look } from '../figure/Look';
import { belt, vest, wraps } from '../figure/wardrobe/clothes';
import { crop } from '../figure/wardrobe/hair';
import { brim } from '../figure/wardrobe/hats';
import { oar } from '../figure/wardrobe/poles';
import type { Voicing } from '../sounds/Voicing';

/** The oarsman: two oars, one long swing after the other. */
export const look: Look = {
  height: 69,
  build: { ...BUILDS.broad, hips: 5.6, waist: 5 },
  skin: '#b07a4c',
  eyes: '#2a5a7a',
  brows: '#1c1418',
  features: { jaw: 'square', nose: 'broad', stubble: true },
  top: '#2a6a98',
  sleeves: { upper: '#b07a4c', lower: '#b07a4c' },
  trousers: { upper: '#f2ecd8', lower: '#b07a4c', wide: 1.4 },
  shoes: '#c9a05a',
  accent: '#2f9ad0',
  glow: ['#ffffff', '#4ab8f0'],
  element: 'water',
  parts: [
    vest('#2a6a98', { open: 0.4, trim: '#f2ecd8', wide: 0.6 }),
    belt('#d8a03c', { height: 3.4 }),
    ...wraps('#d8c48a', ['near', 'far']),
    crop('#1c1418', { front: -4, back: 2 }),
    brim('#d8b46a', { wide: 12, high: 4, band: '#2f9ad0' }),
    oar('#c8503c', 40, true),
    oar('#c8503c'),
  ],
  strikes: { 援护: ['across', 'whirl', 'slam'] },
};

export const voice: Voicing = {
  body: 'man',
  age: 35,
  sound: [],
  temper: [],
  seeds: [7, 16524],
};
