import { BUILDS } from '../figure/builds';
import type { Look } from '../figure/Look';
import { belt, vest } from '../figure/wardrobe/clothes';
import { crop } from '../figure/wardrobe/hair';
import { cap, twig } from '../figure/wardrobe/hats';
import { ladder } from '../figure/wardrobe/loads';
import { poleWith } from '../figure/wardrobe/poles';
import type { Voicing } from '../sounds/Voicing';

/** The well digger: a thin boy under a tall ladder, listening for water under the ground. */
export const look: Look = {
  height: 59,
  build: { ...BUILDS.slight, foot: 1.2, hand: 2.9 },
  skin: '#c48a5c',
  eyes: '#2f5a8a',
  brows: '#3a2a20',
  features: { jaw: 'shy', nose: 'snub', eyes: 'round', freckles: true },
  top: '#e8dcc0',
  sleeves: { upper: '#e8dcc0', lower: '#c48a5c' },
  trousers: { upper: '#3f6fb0', lower: '#3f6fb0', wide: 1.3 },
  shoes: '#c48a5c',
  accent: '#2f8fe8',
  glow: ['#ffffff', '#3fa0f0'],
  element: 'water',
  parts: [
    ladder('#b98a54'),
    vest('#3f6fb0', { open: 0.3, wide: 0.5 }),
    belt('#c9a46a'),
    crop('#4a3222', { front: -3.2, back: 2 }),
    cap('#7a5234', { high: 10 }),
    twig('#ffd95a', 6, -6, { leaves: 1, length: 3 }),
    poleWith('hook', '#dbe6f2', 24),
  ],
  strikes: { 援护: ['chop', 'slam'] },
};

export const voice: Voicing = {
  body: 'man',
  age: 14,
  sound: ['boyish'],
  temper: [],
  seeds: [140, 832379],
};
