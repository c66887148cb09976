import { BUILDS } from '../figure/builds';
import type { Look } from '../figure/Look';
import { pose, strike } from '../figure/poses';
import { belt, cloak, scarf, wraps } from '../figure/wardrobe/clothes';
import { beard, moustache, tail } from '../figure/wardrobe/hair';
import { brim } from '../figure/wardrobe/hats';
import { blade, disc } from '../figure/wardrobe/tools';
import type { Voicing } from '../sounds/Voicing';

const WINE = '#9c1c3c';

/** Draws the knife and slashes in one movement, his eyes hidden by the hat. */
const drawn = strike(
  'across',
  pose([-5, -20], 40, 16, [-4, 12], [2, 13], [10, 0], [-14, 0], 160, 'calm'),
  pose([10, -15], 44, 14, [21, -4], [-14, 4], [28, 0], [-20, 0], 0, 'calm'),
  pose([8, -17], 36, 16, [14, -8], [-12, 8], [25, 0], [-18, 0], -30, 'shut'),
);

/** Bows, and hits with the grindstone on his back. */
const stone = strike(
  'burst',
  pose([-6, -26], 8, 2, [4, 15], [8, 14], [7, 0], [-11, 0], 60, 'calm'),
  pose([12, -21], 72, 4, [-4, 14], [0, 15], [24, 0], [-17, 0], 150, 'fierce', { bow: 30 }),
  pose([7, -24], 46, 4, [2, 16], [8, 14], [18, 0], [-12, 0], 80, 'calm'),
);

/** Thrusts the knife forward and draws it back, as over a grindstone. */
const grind = strike(
  'thrust',
  pose([-5, -21], 22, 4, [-4, 8], [6, 12], [10, 0], [-14, 0], 0, 'calm'),
  pose([10, -21], 40, -10, [20, 1], [18, 5], [23, 0], [-16, 0], 4),
  pose([0, -23], 26, 4, [6, 8], [10, 12], [14, 0], [-12, 0], 8, 'calm'),
);

/** Cuts downwards with the knife while falling. */
const whetted = strike(
  'down',
  pose([-1, -37], 20, 10, [-4, -14], [10, 10], [9, -18], [-5, -16], -120, 'calm'),
  pose([3, -32], 46, 12, [13, 12], [-14, 4], [12, -12], [-14, -20], 56, 'calm'),
  pose([2, -33], 38, 10, [10, 14], [-10, 8], [9, -11], [-12, -16], 70, 'calm'),
);

/** Turns round like a grindstone, with the knife stretched out. */
const grindstone = strike(
  'round',
  pose([-3, -25], 26, 4, [-12, 8], [8, 12], [9, 0], [-8, 0], 160, 'calm'),
  pose([4, -22], 20, 8, [18, 2], [-16, 2], [19, 0], [-15, 0], 0, 'calm'),
  pose([1, -25], 28, 4, [8, 14], [6, 14], [11, 0], [-8, 0], 50, 'calm'),
);

/** Cuts upwards from a crouch, as if honing the knife along his own sleeve. */
const hone = strike(
  'up',
  pose([-4, -20], 44, 8, [4, 14], [10, 13], [10, 0], [-12, 0], 70, 'calm'),
  pose([8, -27], 10, -2, [17, -6], [-12, 8], [17, 0], [-13, -3], -20, 'fierce'),
  pose([3, -26], 24, 4, [9, 6], [8, 13], [12, 0], [-9, 0], -40, 'calm'),
);

/** Draws the knife silently in the air and slashes forward. */
const unsheathed = strike(
  'across',
  pose([-1, -36], 46, 8, [-16, 2], [10, 12], [10, -24], [-8, -18], 176, 'calm'),
  pose([2, -33], 50, 6, [19, 3], [-14, 4], [12, -16], [-14, -22], 20, 'calm'),
  pose([2, -33], 38, 10, [12, 12], [-10, 8], [10, -12], [-12, -17], 50, 'calm'),
);

/** The knife grinder: stooped, masked, the grindstone like a dark moon behind his head. */
export const look: Look = {
  height: 71,
  build: { ...BUILDS.tall, trunk: 0.98, shoulders: 6, waist: 4.1, arm: 2.2, leg: 2.8 },
  skin: '#c9ab84',
  eyes: '#e0d2b4',
  brows: '#6a6470',
  features: { jaw: 'long', nose: 'long', eyes: 'narrow', brow: 'bushy', scar: true, old: true },
  top: '#4a4652',
  sleeves: { upper: '#4a4652', lower: '#e4dccb', wide: 1.2 },
  trousers: { upper: '#3a3642', lower: '#c9ab84', wide: 1.15 },
  shoes: '#a88a5c',
  accent: WINE,
  glow: ['#fff4e4', '#e0304c'],
  element: 'wave',
  parts: [
    disc('#6e6a74', 13, { x: -9, y: -9, rim: '#8a8690' }),
    tail('#9a98a4', { length: 13, width: 1.8, fall: [-0.35, 0.9], root: [-5.6, 2] }),
    cloak('#38343f', 27, { wide: 6 }),
    belt(WINE, { height: 3.4 }),
    ...wraps('#e4dccb', ['near', 'far'], { from: 0.5, to: 0.84 }),
    ...scarf(WINE),
    beard('#9a98a4', { length: 6 }),
    moustache('#9a98a4', { curl: -1.6, long: 2 }),
    brim('#3f3a44', { wide: 13, high: 3.4, torn: true, band: WINE }),
    blade(19, { width: 1.2, steel: '#f0f4fa' }),
  ],
  bearing: {
    stand: {
      hip: [-3, -26.4],
      lean: 28,
      head: -2,
      near: [3, 16],
      far: [9, 14],
      front: [9, 0],
      back: [-7, 0],
      arm: 52,
      bow: 28,
      face: 'calm',
    },
    guard: 'blade',
    flinch: 'fold',
    gait: 'prowl',
    leisure: 'strop',
    tempo: 0.7,
  },
  acts: { entrance: 'whet', victory: 'wipe', defeat: 'yield' },
  strikes: {
    砍1: drawn,
    砍2: stone,
    砍3: [grind, drawn],
    砍技2: [drawn, grind, hone],
    招12: grind,
    招2: grindstone,
    招3: hone,
    跳招2: [drawn, stone],
    跳砍: whetted,
    跳招: unsheathed,
  },
  supers: {
    // Puts the knife away behind him, as if the cut were already made.
    必杀: {
      form: 'fan',
      pose: {
        hip: [-2, -22],
        lean: 34,
        head: 4,
        near: [-15, 5],
        far: [8, 13],
        front: [17, 0],
        back: [-15, 0],
        arm: 176,
        bow: 26,
        face: 'shut',
      },
    },
    上必杀: { form: 'hail' },
    超必杀: { form: 'wheel' },
  },
};

export const voice: Voicing = {
  body: 'man',
  age: 50,
  sound: ['breathy'],
  temper: ['slow', 'dry'],
  seeds: [250, 843436],
};
