import { BUILDS } from '../figure/builds';
import type { Look } from '../figure/Look';
import { basket } from '../figure/wardrobe/baskets';
import { belt, scarf, skirt, vest, wraps } from '../figure/wardrobe/clothes';
import { bun, crop } from '../figure/wardrobe/hair';
import { twig } from '../figure/wardrobe/hats';
import { blade } from '../figure/wardrobe/tools';

const LEAF = '#8fd12e';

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
  },
  acts: { entrance: 'taste', victory: 'heron', defeat: 'sulk' },
  strikes: {
    砍1: 'across',
    砍2: 'rising',
    砍3: 'chop',
    砍技1: 'thrust',
    砍技2: ['kick', 'rising'],
    招1: 'palms',
    招2: 'whirl',
    招3: ['rising', 'upper'],
  },
  supers: {
    // On one leg like a heron, the knife behind her neck.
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
