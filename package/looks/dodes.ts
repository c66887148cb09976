import { BUILDS } from '../figure/builds';
import type { Look } from '../figure/Look';
import { belt, skirt, vest, wraps } from '../figure/wardrobe/clothes';
import { crop } from '../figure/wardrobe/hair';
import { headband } from '../figure/wardrobe/hats';
import { carryingPole } from '../figure/wardrobe/poles';
import type { Voicing } from '../sounds/Voicing';

/** The porter: one wide T of shoulders, pole and baskets. */
export const look: Look = {
  height: 62,
  build: { ...BUILDS.broad, legs: 0.92 },
  skin: '#b87a50',
  eyes: '#3a2418',
  brows: '#2a1a16',
  features: { jaw: 'heavy', nose: 'broad', stubble: true, rosy: true },
  top: '#6f9c68',
  sleeves: { upper: '#b87a50', lower: '#b87a50' },
  trousers: { upper: '#5a6478', lower: '#b87a50', wide: 1.2 },
  shoes: '#c9a05a',
  accent: '#4fa845',
  glow: ['#fffbe8', '#7fd06a'],
  element: 'dust',
  parts: [
    vest('#6f9c68', { trim: '#e8e0c8', wide: 0.9 }),
    skirt('#c9b48a', 11),
    belt('#4fa845', { height: 3 }),
    ...wraps('#e8dcc0', ['front', 'back']),
    crop('#2a1c1a', { front: -4, back: 1 }),
    ...headband('#4fa845', { thick: 3.4 }),
    carryingPole('#8fd05a'),
  ],
  bearing: { stand: { near: [5, 2], arm: -4, face: 'smile' } },
  supers: {
    // Lifts the pole over her head with both hands.
    必杀: {
      room: { width: 172, height: 98 },
      pose: { lean: -4, near: [-3, -27], far: [12, -20], arm: 0, face: 'laugh' },
    },
  },
  strikes: { 援护: ['thrust', 'across', 'whirl'] },
};

export const voice: Voicing = {
  body: 'woman',
  age: 36,
  sound: ['strong'],
  temper: [],
  seeds: [748, 280729],
};
