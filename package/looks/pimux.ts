import { BUILDS } from '../figure/builds';
import type { Look } from '../figure/Look';
import { steamers } from '../figure/wardrobe/baskets';
import { belt, skirt, vest } from '../figure/wardrobe/clothes';
import { beard } from '../figure/wardrobe/hair';
import { headband } from '../figure/wardrobe/hats';
import { flour } from '../figure/wardrobe/loads';

/** The bun man: a mountain with tiny feet and a leaning tower of steamers. */
export const look: Look = {
  height: 73,
  build: BUILDS.heavy,
  skin: '#eeb08a',
  eyes: '#3a2c28',
  brows: '#5a4a44',
  features: { jaw: 'soft', nose: 'broad', eyes: 'slits', rosy: true },
  top: '#eeb08a',
  sleeves: { upper: '#eeb08a', lower: '#eeb08a' },
  trousers: { upper: '#8d8fa0', lower: '#8d8fa0', wide: 1.1 },
  shoes: '#8a5a34',
  accent: '#e8402a',
  glow: ['#ffffff', '#f2b8a0'],
  element: 'bun',
  parts: [
    steamers('#d9a860', 4),
    vest('#f7f2e6', { open: 1, wide: 0.8 }),
    skirt('#e0402c', 15, { wide: 7.4, high: 0.6 }),
    belt('#f7f2e6', { height: 2 }),
    flour(),
    beard('#4a3c3c', { length: 6 }),
    ...headband('#f7f4ea', { thick: 2.8 }),
  ],
  bearing: {
    stand: {
      hip: [1, -27],
      lean: -8,
      head: 6,
      near: [10, 14],
      far: [13, 11],
      front: [9, 0],
      back: [-9, 0],
      bow: -14,
      face: 'smile',
      hands: 'rest',
    },
    guard: 'belly',
    flinch: 'fold',
    gait: 'waddle',
    tempo: 0.6,
  },
  acts: { entrance: 'welcome', victory: 'feast', defeat: 'plump' },
  strikes: {
    砍1: 'palms',
    砍2: 'belly',
    砍3: 'slam',
    砍4: 'belly',
    砍技1: 'belly',
    砍技2: 'upper',
    招1: 'palms',
    招2: 'slam',
    招3: 'whirl',
    跳砍: 'slam',
  },
  thing: steamers('#d9a860', 3),
  supers: {
    // Legs wide, both arms up: he carries what nobody could.
    必杀: {
      form: 'boar',
      pose: {
        hip: [0, -21],
        lean: -4,
        near: [-13, -19],
        far: [15, -19],
        front: [19, 0],
        back: [-19, 0],
        hands: 'open',
      },
    },
    上必杀: { form: 'stall' },
    超必杀: { form: 'bell' },
  },
};
