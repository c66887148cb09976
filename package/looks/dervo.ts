import { BUILDS } from '../figure/builds';
import type { Look } from '../figure/Look';
import { collar, scarf, vest } from '../figure/wardrobe/clothes';
import { spikes } from '../figure/wardrobe/hair';
import { goggles } from '../figure/wardrobe/hats';
import { skates, staff } from '../figure/wardrobe/tools';

const ICE = '#5cc4ff';

/** The ice cutter: all knees and elbows, frozen hair, skates, and a scarf longer than he is. */
export const look: Look = {
  height: 70,
  build: { ...BUILDS.lean, legs: 1.04, arms: 1.06, shoulders: 5.8, waist: 4.1, arm: 2.1, leg: 3 },
  skin: '#f4cdb4',
  eyes: '#3f7fc4',
  brows: '#b9a878',
  features: { jaw: 'pointed', nose: 'sharp', eyes: 'round', rosy: true },
  top: '#7fcdf2',
  sleeves: { upper: '#7fcdf2', lower: '#f4cdb4', wide: 1.35 },
  trousers: { upper: '#2c3454', lower: '#2c3454' },
  shoes: '#e9eef6',
  accent: ICE,
  glow: ['#ffffff', '#7ad0ff'],
  element: 'ice',
  parts: [
    ...scarf('#2f8be0', { ends: 32, width: 2.3 }),
    vest('#6dc0ea', { trim: '#ffffff', wide: 1 }),
    skates('#c9f0ff'),
    collar('#f4f8fc', { fur: true }),
    spikes('#f2e9c4', { count: 7, length: 6.4, from: -205, to: -22 }),
    goggles('#2c2a3a', '#58b8e8'),
    staff(30, { grip: 0.3, hook: true }),
  ],
  bearing: {
    stand: {
      hip: [-1, -25],
      lean: 28,
      head: -24,
      near: [-9, 7],
      far: [15, 8],
      front: [13, 0],
      back: [-13, 0],
      arm: -160,
      bow: 14,
      face: 'smile',
    },
    guard: 'pole',
    flinch: 'reel',
    gait: 'skate',
    tempo: 1.3,
    restless: 3,
  },
  acts: { entrance: 'glide', victory: 'arabesque', defeat: 'slip' },
  strikes: {
    砍1: 'kick',
    砍2: 'across',
    砍3: 'highKick',
    砍4: 'rising',
    砍技1: 'highKick',
    砍技12: 'rising',
    砍技13: 'kick',
    砍技14: 'chop',
    招2: 'sweepKick',
    跳砍: 'diveKick',
    超必杀: 'thrust',
    超必杀2: ['kick', 'across', 'highKick', 'chop'],
    超必杀3: ['whirl', 'slam'],
    空中必杀: 'dive',
  },
  supers: {
    // On one skate, the other as high as his head.
    必杀: {
      form: 'bloom',
      pose: {
        hip: [4, -30],
        lean: 54,
        head: -34,
        near: [17, -6],
        far: [-10, -14],
        front: [3, 0],
        back: [-27, -27],
        arm: -28,
        face: 'smile',
      },
    },
    上必杀: { form: 'steps' },
    超必杀: { form: 'wave' },
  },
};
