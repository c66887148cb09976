import { BUILDS } from '../figure/builds';
import type { Look } from '../figure/Look';
import { skirt, vest } from '../figure/wardrobe/clothes';
import { bun, crop } from '../figure/wardrobe/hair';
import { disc, mallet } from '../figure/wardrobe/tools';
import type { Voicing } from '../sounds/Voicing';

/** The gong bearer: a golden disc on two thin legs. */
export const look: Look = {
  height: 48,
  build: { ...BUILDS.slight, legs: 0.74, trunk: 0.86, arms: 0.86, head: 1.06 },
  skin: '#e8b48c',
  eyes: '#3a2418',
  brows: '#1c1418',
  features: { jaw: 'round', nose: 'flat', eyes: 'round', rosy: true, lashes: true },
  top: '#c8382c',
  sleeves: { upper: '#c8382c', lower: '#c8382c', wide: 1.7 },
  trousers: { upper: '#3a3a52', lower: '#e8b48c' },
  shoes: '#3a2c34',
  accent: '#f0b323',
  glow: ['#fff8d8', '#f7c22e'],
  element: 'burst',
  parts: [
    disc('#f0b323', 16, { x: -8, y: 1, hole: 4, rim: '#f7cf5a' }),
    vest('#c8382c', { trim: '#f2c23c', wide: 1.2 }),
    skirt('#c8382c', 11, { wide: 6.6, trim: '#f2c23c' }),
    crop('#1c1418', { front: -3.6, back: 1.4 }),
    bun('#1c1418', -3.4, -9.6, 2.4),
    bun('#1c1418', 3.4, -9.8, 2.2),
    mallet('#f4ead2', { length: 13, head: 4 }),
  ],
  bearing: { stand: { face: 'fierce' } },
  strikes: { 援护: ['whirl', 'slam'] },
};

export const voice: Voicing = {
  body: 'child',
  age: 9,
  sound: ['sweet', 'strong'],
  temper: [],
  seeds: [816, 760660],
};
