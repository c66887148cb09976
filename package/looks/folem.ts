import { BUILDS } from '../figure/builds';
import type { Look } from '../figure/Look';
import { pose, strike } from '../figure/poses';
import { basket } from '../figure/wardrobe/baskets';
import { belt, scarf, skirt, vest, wraps } from '../figure/wardrobe/clothes';
import { bun, crop } from '../figure/wardrobe/hair';
import { twig } from '../figure/wardrobe/hats';
import { blade } from '../figure/wardrobe/tools';
import type { Voicing } from '../sounds/Voicing';

const LEAF = '#8fd12e';

/** Cuts upward with the hooked knife, as quickly as she picks leaves. */
const pluck = strike(
  'up',
  pose([-3, -28], 14, -8, [2, 12], [8, 8], [8, -9], [-5, 0], 80, 'calm'),
  pose([10, -29], 12, -12, [18, -8], [-14, -6], [13, 0], [-14, -16], -20, 'fierce'),
  pose([4, -30], -4, -4, [-8, -14], [14, 4], [10, -6], [-3, 0], -120, 'smile'),
);

/** Stands on one leg like a heron, and kicks forward with the other. */
const heron = strike(
  'thrust',
  pose([-2, -30], 2, -4, [-10, 2], [12, -2], [9, -20], [-3, 0], 120, 'calm'),
  pose([5, -30], -20, 12, [-17, -8], [16, -12], [32, -31], [0, 0], -170, 'shout', {
    hands: ['fist', 'open'],
  }),
  pose([4, -30], -4, 0, [-14, 0], [14, -4], [16, -12], [-2, 0], 150, 'calm'),
);

/** Turns round, and hits the opponent with the basket on her back. */
const hoard = strike(
  'burst',
  pose([-2, -29], 8, -4, [9, 10], [12, 4], [8, -4], [-4, 0], 60, 'calm'),
  pose([-12, -28], -8, 8, [10, 6], [14, -4], [2, 0], [-16, 0], 40, 'calm', { turned: true, bow: 6 }),
  pose([5, -30], 2, 0, [10, 9], [13, 2], [6, 0], [-7, -5], 60, 'smile'),
);

/** In the air, swings the knife from high above her down onto the opponent. */
const harvest = strike(
  'down',
  pose([-1, -38], -4, -4, [-6, -18], [14, -8], [8, -24], [-2, -16], -130),
  pose([3, -35], 34, -26, [14, 10], [-14, -9], [6, -22], [-12, -14], 52, 'shout'),
  pose([2, -35], 20, -16, [9, 12], [-13, -2], [7, -18], [-8, -13], 76, 'smile'),
);

/** Spins on one leg with the full basket, and swings the knife round. */
const basketful = strike(
  'round',
  pose([-1, -29], 8, -6, [-12, 2], [14, -2], [8, -6], [-4, 0], 170, 'calm'),
  pose([4, -29], -14, 6, [19, -4], [-17, -8], [18, -14], [-1, 0], 0, 'smile'),
  pose([2, -30], 2, -4, [12, 8], [-12, 4], [9, -6], [-3, 0], 60, 'smile'),
);

/** Leaps up at the opponent from a crouch, as if to the next terrace. */
const shoots = strike(
  'burst',
  pose([-3, -17], 30, -20, [6, 10], [11, 8], [7, 0], [-9, 0], 40, 'calm'),
  pose([9, -36], 6, -8, [-13, -12], [16, -11], [23, -16], [-8, -22], -150, 'smile'),
  pose([5, -28], 4, -6, [8, 8], [13, 2], [13, -6], [-4, 0], 60, 'smile'),
);

/** In the air, tips forward, and empties the basket onto the opponent. */
const spill = strike(
  'burst',
  pose([-1, -37], -12, 0, [-4, -14], [14, -6], [8, -20], [-2, -14], -130),
  pose([1, -36], 84, -30, [-2, 14], [10, 13], [-10, -22], [-18, -32], 150, 'smile', { bow: 20 }),
  pose([1, -36], 40, -18, [8, 12], [12, 8], [-2, -16], [-10, -19], 80, 'smile'),
);

/** The tea picker: a basket that doubles her outline, looped plaits, a hooked knife and one lifted foot. */
export const look: Look = {
  height: 66,
  build: BUILDS.slight,
  skin: '#dfa878',
  eyes: '#3f8f3a',
  brows: '#1d1620',
  features: { jaw: 'fine', nose: 'snub', freckles: true, lashes: true },
  top: '#f4e8cc',
  sleeves: { upper: '#f4e8cc', lower: '#dfa878', wide: 1.25 },
  trousers: { upper: '#3a2f3a', lower: '#dfa878' },
  shoes: '#c99a55',
  accent: LEAF,
  glow: ['#f4ffe0', '#7fd0b0'],
  element: 'leaf',
  parts: [
    basket('#c08a4a', LEAF),
    vest('#f4e8cc', { trim: LEAF, wide: 0.4 }),
    skirt('#24583c', 13, { split: true, trim: '#3f8a58' }),
    belt(LEAF),
    ...wraps('#f4e8cc', ['front', 'back']),
    ...scarf('#3f8a58'),
    bun('#221a26', -6.6, 1.4, 3.6, { loop: true, behind: true }),
    crop('#221a26', { front: -3.2, back: 1.4 }),
    bun('#221a26', -3.4, 1.6, 3.7, { loop: true }),
    twig(LEAF, -4, -6.4),
    blade(15, { curve: 2.6, width: 1.5 }),
  ],
  bearing: {
    stand: {
      hip: [-1, -30],
      lean: 2,
      head: -4,
      near: [9, 11],
      far: [12, 3],
      front: [8, -9],
      back: [-3, 0],
      bow: -6,
    },
    guard: 'back',
    flinch: 'reel',
    gait: 'bound',
    leisure: 'swing',
  },
  acts: { entrance: 'taste', victory: 'heron', defeat: 'sulk' },
  strikes: {
    砍1: pluck,
    砍2: heron,
    砍3: [hoard, pluck],
    砍技1: heron,
    砍技2: [heron, shoots],
    招1: shoots,
    招2: basketful,
    招3: [heron, shoots],
    跳砍: harvest,
    跳招: spill,
  },
  supers: {
    // Stands on one leg like a heron, the knife behind her neck.
    必杀: {
      form: 'tower',
      pose: {
        hip: [1, -30],
        lean: -8,
        near: [-8, -16],
        far: [19, -9],
        front: [10, -19],
        back: [0, 0],
        arm: -24,
      },
    },
    上必杀: { form: 'steps' },
    超必杀: { form: 'bloom' },
  },
};

export const voice: Voicing = {
  body: 'woman',
  age: 19,
  sound: ['strong'],
  temper: ['brisk', 'merry'],
  seeds: [810, 924415],
  // A call that carries from one terrace to the next.
  cries: { snd_call4: [{ vowels: 'iou', pitch: [1.3, 1.5, 2.2], length: 0.24 }] },
};
