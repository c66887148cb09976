import { BUILDS } from '../figure/builds';
import type { Look } from '../figure/Look';
import { pose, strike } from '../figure/poses';
import { satchel } from '../figure/wardrobe/baskets';
import { vest, wraps } from '../figure/wardrobe/clothes';
import { crop, tail } from '../figure/wardrobe/hair';
import { cap } from '../figure/wardrobe/hats';
import { mallet } from '../figure/wardrobe/tools';
import type { Voicing } from '../sounds/Voicing';

const PINK = '#ff4f9a';

/** Brings her wooden postmark down on the opponent, as on a letter. */
const stamp = strike(
  'down',
  pose([-2, -29], -8, -6, [2, -18], [14, 6], [7, -3], [-7, -3], -100, 'smile'),
  pose([10, -26], 30, -20, [18, -1], [16, 6], [19, 0], [-12, -10], 50, 'shout'),
  pose([7, -28], 8, -8, [10, -14], [14, 8], [14, -3], [-8, -3], -60, 'laugh'),
);

/** Kicks forward, as at a door that nobody opens. */
const doorstep = strike(
  'thrust',
  pose([-3, -27], 14, -8, [-6, 6], [12, 2], [10, -21], [-6, -3], 40),
  pose([4, -29], -30, 20, [-14, 4], [-9, -8], [32, -29], [-2, -3], 150, 'shout'),
  pose([5, -27], 4, -2, [-6, 8], [12, 2], [19, -6], [-6, -3], 60, 'smile'),
);

/** Throws herself backwards and kicks upwards, as if getting over a fence heels first. */
const overhead = strike(
  'up',
  pose([-3, -18], 20, -14, [-8, 12], [12, 10], [9, 0], [-10, 0], 60),
  pose([8, -33], -74, 40, [-8, 12], [-2, 16], [29, -44], [18, -22], 120, 'laugh', { bow: 0, hands: 'open' }),
  pose([7, -22], -6, 4, [-10, 10], [14, 6], [17, -3], [-3, 0], 60, 'smile'),
);

/** Brings the postmark down on the opponent from the air. */
const postmark = strike(
  'down',
  pose([-2, -37], -8, -6, [-2, -19], [12, -8], [12, -20], [-8, -16], -100, 'smile'),
  pose([3, -33], 40, -26, [13, 13], [-14, -6], [10, -14], [-18, -19], 78, 'shout'),
  pose([2, -33], 28, -18, [9, 14], [-10, 0], [8, -12], [-14, -15], 84, 'smile'),
);

/** Jumps at the opponent with her knee up, bent over like a tied parcel. */
const parcel = strike(
  'burst',
  pose([-5, -20], 26, -18, [-8, 8], [10, 8], [8, 0], [-12, -3], 60),
  pose([10, -31], 44, -34, [6, 8], [9, 6], [21, -24], [-10, -22], 60, 'shout', { bow: 22 }),
  pose([6, -25], 14, -10, [-3, 9], [14, 3], [15, -3], [-9, -3], 40, 'smile'),
);

/** Leaps forward with both legs stretched out, as over a garden fence. */
const fences = strike(
  'thrust',
  pose([-2, -37], 24, -16, [-8, 6], [13, 2], [12, -24], [-10, -20], 50, 'smile'),
  pose([2, -37], 30, -24, [-13, -3], [19, 2], [30, -32], [-22, -33], 150, 'laugh'),
  pose([2, -36], 14, -10, [-6, 7], [14, 2], [16, -20], [-12, -20], 60, 'smile'),
);

/** Curls up in the air, as if to fit through a letter box, and rams the opponent. */
const letterBox = strike(
  'burst',
  pose([-2, -36], 0, -4, [-8, 4], [12, 0], [10, -22], [-6, -18], 40, 'smile'),
  pose([2, -33], 54, -28, [12, 9], [15, 5], [14, -26], [4, -24], 60, 'shout', { bow: 34 }),
  pose([2, -34], 22, -12, [2, 10], [13, 4], [12, -16], [-6, -17], 50, 'smile'),
);

/** Swings the postmark sideways, as if stamping the back of a letter, too. */
const otherStamp = strike(
  'across',
  pose([-3, -27], 20, -12, [-13, -4], [14, 2], [9, -2], [-10, -3], 170, 'smile'),
  pose([9, -26], 14, -12, [20, -4], [-12, 6], [19, 0], [-13, -9], 0, 'laugh'),
  pose([5, -27], 16, -12, [4, 9], [14, 2], [13, -2], [-9, -3], 50, 'smile'),
);

/** The express courier: always on her toes, a swinging mailbag and hair like a swallow's tail. */
export const look: Look = {
  height: 63,
  build: { ...BUILDS.slight, leg: 3.9, foot: 1.02 },
  skin: '#a86f48',
  eyes: '#3a2620',
  brows: '#1a1218',
  features: { jaw: 'pointed', nose: 'snub', eyes: 'round', lashes: true },
  top: '#ffffff',
  sleeves: { upper: '#a86f48', lower: '#a86f48' },
  trousers: { upper: '#22202c', lower: '#5a5670' },
  shoes: '#e0303a',
  accent: PINK,
  glow: ['#ffffff', '#ff6aa8'],
  element: 'blade',
  thrown: 'parcel',
  parts: [
    tail('#1c161e', { name: 'tailA', length: 19, width: 2, fall: [-0.75, 0.5], root: [-7.4, -4] }),
    tail('#2a2230', { name: 'tailB', length: 17, width: 1.8, fall: [-0.5, 0.85], root: [-7, -3], tie: PINK }),
    vest('#fbfaf6', { trim: PINK, wide: 0.3 }),
    satchel('#b5762e', { width: 12, height: 10, strap: '#7a4a24', x: -7 }),
    ...wraps(PINK, ['near', 'far'], { from: 0.66, to: 0.84 }),
    ...wraps(PINK, ['front', 'back'], { from: 0.34, to: 0.5 }),
    crop('#1c161e', { front: -3, back: 1.4, parting: false }),
    cap(PINK, { peak: 4.4, up: true }),
    mallet('#c98a4a', { length: 5.4, head: 3, flat: true }),
  ],
  bearing: {
    stand: {
      hip: [2, -26],
      lean: 18,
      head: -14,
      near: [-2, 9],
      far: [14, 1],
      front: [8, -2],
      back: [-11, -3],
      arm: 40,
      face: 'smile',
      hands: 'fist',
    },
    guard: 'forearms',
    flinch: 'back',
    gait: 'bound',
    leisure: 'hop',
    tempo: 1.4,
  },
  acts: { entrance: 'skid', victory: 'finish', defeat: 'winded' },
  strikes: {
    砍1: stamp,
    砍2: doorstep,
    砍4: [parcel, stamp],
    砍5: [overhead, doorstep],
    砍技1: [overhead, doorstep],
    砍技2: [stamp, doorstep, parcel],
    招2: [stamp, otherStamp],
    招21: [stamp, doorstep],
    跳砍: postmark,
    跳砍2: letterBox,
    跳招: [fences, letterBox],
  },
  thing: satchel('#b5762e', { width: 13, height: 11, strap: '#7a4a24', corners: PINK }),
  supers: {
    // Lifts one knee and raises the postmark over her head.
    必杀: {
      form: 'stamp',
      element: 'parcel',
      pose: {
        hip: [2, -30],
        lean: -14,
        near: [-6, -19],
        far: [18, -8],
        front: [13, -17],
        back: [0, -2],
        arm: -130,
      },
    },
    上必杀: { form: 'hail', element: 'parcel' },
    超必杀: { form: 'flock', element: 'bird' },
  },
};

export const voice: Voicing = {
  body: 'woman',
  age: 23,
  sound: ['light', 'strong', 'breathy'],
  temper: ['brisk', 'slow'],
  seeds: [867, 581002],
};
