import { BUILDS } from '../figure/builds';
import type { Look } from '../figure/Look';
import { pose } from '../figure/poses';
import { belt, boots, scarf, vest } from '../figure/wardrobe/clothes';
import { crop } from '../figure/wardrobe/hair';
import { cap } from '../figure/wardrobe/hats';
import { staff } from '../figure/wardrobe/tools';
import { wipedEyes, wireBrush } from '../figure/wardrobe/trades/chimneySweep';

/** The chimney sweep: square and solid, a wire brush like a black sun behind her. */
export const look: Look = {
  height: 63,
  build: { ...BUILDS.broad, legs: 0.94 },
  skin: '#a47f74',
  eyes: '#8ac0d8',
  brows: '#a8502c',
  features: { jaw: 'square', nose: 'bulb', eyes: 'round', brow: 'thick', freckles: true, rosy: true },
  top: '#4c4454',
  sleeves: { upper: '#4c4454', lower: '#4c4454', wide: 1.1 },
  trousers: { upper: '#2c2834', lower: '#2c2834' },
  shoes: '#4a2c28',
  accent: '#ff5a36',
  glow: ['#5a5068', '#ff6a3a'],
  element: 'smoke',
  parts: [
    wireBrush('#1c1822', 16),
    vest('#4c4454', { trim: '#ff5a36', wide: 0.8 }),
    belt('#6a4630', { buckle: '#f2c23c' }),
    boots('#3c343c', { trim: '#ff5a36' }),
    ...scarf('#ff5a36'),
    wipedEyes('#f0bd98'),
    crop('#c8602c', { front: -3.4, back: 2.4, full: 1.4 }),
    cap('#4c4454', { high: 11, peak: 2 }),
    staff(34, { grip: 0.4, tip: '#3a3640' }),
  ],
  portrait: { pose: { lean: 8, head: -6, face: 'laugh' }, near: 0.66, low: 0.06 },
  bearing: {
    stand: {
      hip: [0, -25],
      lean: 4,
      head: 0,
      near: [17, 3],
      far: [-9, 11],
      front: [12, 0],
      back: [-10, 0],
      arm: -82,
      bow: -4,
      face: 'smile',
    },
    guard: 'back',
    flinch: 'fold',
    gait: 'bound',
  },
  acts: {
    entrance: 'plunge',
    // Beats the soot out of her sleeves: it was a clean carpet.
    victory: [
      pose([0, -24], 22, -4, [-6, 10], [9, 4], [11, 0], [-11, 0], 130, 'shut', { bow: 18 }),
      pose([0, -26], -14, -6, [-12, -12], [17, 4], [14, -10], [-8, 0], -120, 'laugh', { hands: 'open' }),
    ],
    defeat: 'plump',
  },
  strikes: {
    援护: ['slam', 'across', 'slam'],
    砍1: 'thrust',
    砍2: 'across',
    砍3: 'rising',
    砍4: 'slam',
    砍技1: 'toss',
    砍技20: 'thrust',
    砍技21: 'whirl',
    招1: 'slam',
    招21: 'upper',
    招31: ['upper', 'rising', 'dive'],
    跳砍: 'airSpin',
    跳招: 'dive',
  },
  supers: {
    // Both feet in it, and the whole flue comes down.
    必杀: {
      form: 'tower',
      pose: {
        hip: [0, -20],
        lean: 14,
        head: -12,
        near: [13, -10],
        far: [15, -2],
        front: [16, 0],
        back: [-16, 0],
        arm: -90,
        face: 'laugh',
      },
    },
    上必杀: { form: 'boar' },
    超必杀: { form: 'kiln' },
  },
};
