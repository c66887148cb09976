import { BUILDS } from '../figure/builds';
import type { Look } from '../figure/Look';
import { pose, strike } from '../figure/poses';
import { collar, scarf, vest } from '../figure/wardrobe/clothes';
import { spikes } from '../figure/wardrobe/hair';
import { goggles } from '../figure/wardrobe/hats';
import { skates, staff } from '../figure/wardrobe/tools';
import type { Voicing } from '../sounds/Voicing';

const ICE = '#5cc4ff';

/** Hooks the opponent with the staff, and slides back with the catch. */
const gaffed = strike(
  'across',
  pose([-5, -23], 24, -18, [-12, 4], [12, 6], [10, 0], [-16, -2], 170),
  pose([11, -19], 50, -38, [21, -4], [-13, -8], [26, 0], [-20, -8], 0, 'shout'),
  pose([0, -22], -12, 4, [2, 4], [12, 6], [16, 0], [-12, 0], 10, 'smile'),
);

/** Kicks high with the edge of his skate. */
const edge = strike(
  'thrust',
  pose([-3, -25], 22, -14, [-12, 4], [14, 0], [10, -20], [-8, 0], 150),
  pose([4, -28], -40, 26, [-16, -4], [14, -12], [32, -34], [-3, 0], -170, 'laugh'),
  pose([3, -25], 0, 0, [-12, 4], [14, 2], [20, -10], [-7, 0], -160, 'smile'),
);

/** Kneels, and pushes the staff forward like an ice saw. */
const saw = strike(
  'thrust',
  pose([-4, -16], -4, 4, [0, 8], [4, 10], [12, 0], [-13, 0], 10),
  pose([7, -15], 40, -28, [15, 2], [18, 4], [21, 0], [-12, 0], 4, 'shout'),
  pose([1, -15], 4, 0, [8, 8], [10, 10], [16, 0], [-14, 0], 10),
);

/** In the air, comes down on the opponent with the edge of one skate. */
const figureEight = strike(
  'thrust',
  pose([-2, -36], 10, -10, [-12, -6], [14, -6], [10, -24], [-6, -20], -160),
  pose([0, -36], -12, 4, [-16, -8], [16, -12], [16, -8], [-14, -26], -170, 'laugh'),
  pose([1, -36], -2, 0, [-14, -2], [14, -4], [13, -10], [-11, -20], -165, 'smile'),
);

/** Jumps with a turn like a figure skater, and swings the staff. */
const axel = strike(
  'round',
  pose([-3, -21], 24, -16, [-10, 6], [12, 4], [10, 0], [-14, -2], 170),
  pose([6, -35], 4, 0, [16, -7], [-15, -4], [22, -20], [-6, -10], -10, 'laugh'),
  pose([6, -23], 22, -18, [-10, 4], [14, 6], [17, 0], [-13, -2], -160, 'smile'),
);

/** In the air, kicks one skate up high, as if to shake the ice off it. */
const offTheSkate = strike(
  'up',
  pose([-2, -36], 26, -18, [-12, 4], [14, 4], [4, -14], [-14, -20], 170),
  pose([1, -35], -34, 22, [-16, -6], [12, -14], [26, -45], [-6, -14], -170, 'laugh'),
  pose([1, -36], -4, 2, [-14, 0], [14, -4], [18, -20], [-8, -16], -165, 'smile'),
);

/** Brings the staff down with both hands, as if to split a block of ice. */
const block = strike(
  'down',
  pose([-2, -30], -16, 4, [0, -18], [10, -14], [9, -6], [-6, -3], -120),
  pose([8, -18], 40, -28, [15, 4], [17, 1], [24, 0], [-16, 0], 40, 'shout'),
  pose([6, -20], 34, -26, [8, 12], [14, 10], [20, 0], [-14, 0], 80, 'smile'),
);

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
    leisure: 'rock',
    tempo: 1.3,
  },
  acts: { entrance: 'glide', victory: 'arabesque', defeat: 'slip' },
  strikes: {
    砍1: gaffed,
    砍2: edge,
    砍3: [saw, edge],
    砍4: axel,
    砍技1: saw,
    砍技12: edge,
    砍技13: gaffed,
    砍技14: block,
    招2: gaffed,
    跳砍: figureEight,
    跳招: offTheSkate,
  },
  supers: {
    // Glides on one skate, the other leg stretched out behind him.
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

export const voice: Voicing = {
  body: 'man',
  age: 17,
  sound: ['light', 'rough'],
  temper: ['brisk', 'merry'],
  seeds: [412, 279484],
};
