import { BUILDS } from '../figure/builds';
import type { Look } from '../figure/Look';
import { pose, strike } from '../figure/poses';
import { satchel } from '../figure/wardrobe/baskets';
import { belt, cloak, vest } from '../figure/wardrobe/clothes';
import { trunk } from '../figure/wardrobe/giants';
import { crop, moustache } from '../figure/wardrobe/hair';
import { brim } from '../figure/wardrobe/hats';
import { staff } from '../figure/wardrobe/tools';
import type { Voicing } from '../sounds/Voicing';

const VIOLET = '#8d45d8';

/** Shows his empty hand and hits with it. */
const palm = strike(
  'thrust',
  pose([-3, -27], -12, 2, [-10, 4], [-4, 8], [7, 0], [-8, 0], -120, 'wink'),
  pose([10, -25], 14, -8, [-15, -4], [20, -3], [19, 0], [-12, 0], -150, 'laugh', { hands: ['fist', 'open'] }),
  pose([5, -28], -8, 2, [-11, 4], [15, 2], [13, 0], [-7, 0], -120, 'wink', { hands: ['fist', 'open'] }),
);

/** Ducks under his cloak, then springs up and strikes with the wand. */
const vanish = strike(
  'up',
  pose([-2, -15], 40, 10, [6, 12], [10, 12], [9, 0], [-10, 0], 30, 'shut'),
  pose([10, -28], -10, -6, [16, -6], [-16, -12], [18, 0], [-7, -3], -20, 'laugh'),
  pose([6, -28], -14, 0, [10, -16], [-14, -4], [14, 0], [-6, 0], -70, 'wink'),
);

/** Turns away, so that the trunk at his side hits the opponent. */
const luggage = strike(
  'burst',
  pose([-3, -27], -4, 2, [10, 4], [-5, 11], [7, 0], [-8, 0], -62, 'smile'),
  pose([-12, -25], 16, -4, [13, 2], [-10, 8], [3, 0], [-15, 0], -62, 'wink', { turned: true }),
  pose([7, -28], -8, 4, [12, 2], [-5, 11], [13, 0], [-3, 0], -62, 'wink'),
);

/** Curls up in the air and drops onto the opponent under his cloak. */
const cloakDrop = strike(
  'burst',
  pose([-1, -35], -8, 2, [8, -8], [-6, -8], [8, -14], [-5, -13], -70, 'wink'),
  pose([3, -29], 40, 10, [12, 12], [13, 8], [14, -18], [4, -15], 60, 'laugh', { bow: 34 }),
  pose([2, -31], 18, 8, [12, 6], [4, 8], [11, -13], [-1, -12], 0, 'wink'),
);

/** Turns round in his cloak with both arms spread. */
const abracadabra = strike(
  'round',
  pose([-1, -27], -4, 6, [4, 4], [-6, 8], [7, 0], [-6, 0], -60, 'wink'),
  pose([4, -28], -6, 8, [17, -6], [-17, -6], [13, -8], [-2, 0], -20, 'laugh', { hands: 'open' }),
  pose([4, -28], -10, 4, [13, 0], [-6, 11], [12, 0], [-4, 0], -62, 'wink'),
);

/** Springs out of a crouch with both arms spread, as if appearing from nowhere. */
const reveal = strike(
  'burst',
  pose([-2, -18], 40, 20, [8, 10], [6, 12], [8, 0], [-8, 0], 0, 'shut'),
  pose([11, -28], -16, -2, [15, -10], [-16, -9], [18, 0], [-5, 0], -70, 'laugh', { hands: 'open', bow: -14 }),
  pose([5, -28], -12, 4, [13, 0], [-6, 10], [12, 0], [-3, 0], -62, 'wink'),
);

/** Bows to the audience in mid-air, and hits with the wand. */
const airBow = strike(
  'burst',
  pose([-1, -36], -16, 2, [12, -10], [-10, -10], [7, -15], [-4, -14], -70, 'wink'),
  pose([2, -35], 62, -22, [17, 7], [-17, -8], [-4, -13], [-14, -20], 40, 'laugh', { hands: 'open', bow: 14 }),
  pose([2, -34], 24, 0, [13, 4], [-6, 8], [4, -12], [-8, -14], -20, 'wink'),
);

/** Spreads both arms, as if pulling a long string of scarves out of his hand. */
const scarves = strike(
  'across',
  pose([-3, -27], 6, 4, [8, 0], [4, 8], [8, 0], [-7, 0], -60, 'wink'),
  pose([4, -27], -16, 4, [19, -5], [-16, -8], [14, 0], [-9, 0], 0, 'laugh', { hands: 'open' }),
  pose([4, -28], -10, 4, [13, 1], [-8, 4], [12, 0], [-5, 0], -62, 'wink'),
);

/** The conjurer: a bell-shaped cloak lined with gold, a trunk under the arm, and two full curls of moustache. */
export const look: Look = {
  height: 65,
  build: {
    ...BUILDS.heavy,
    legs: 0.86,
    shoulders: 8,
    waist: 8,
    hips: 7.6,
    belly: 3,
    arm: 3,
    leg: 4,
    hand: 3,
  },
  skin: '#f2dccb',
  eyes: '#5a2a8a',
  brows: '#3a2430',
  features: { jaw: 'soft', nose: 'bulb', old: true, rosy: true },
  top: '#c9303c',
  sleeves: { upper: '#7a3cc0', lower: '#f2c23c', wide: 1.2 },
  trousers: { upper: '#4a4458', lower: '#4a4458' },
  shoes: '#2a2230',
  accent: VIOLET,
  glow: ['#fff6ff', '#b06af0'],
  element: 'smoke',
  parts: [
    cloak('#6a30b0', 34, { lining: '#f2c23c', wide: 11 }),
    vest('#c43444', { trim: '#f2c23c', wide: 0.5 }),
    belt('#f2c23c', { height: 2 }),
    satchel('#8a5230', { width: 15, height: 11, corners: '#f2c23c', x: -9, y: 0, strap: '#4a2c1c' }),
    crop('#3a2430', { front: -5, back: 3 }),
    brim('#43246e', { wide: 10.5, high: 11, band: '#f2c23c' }),
    moustache('#3a2430', { curl: 1.5, long: 3.8 }),
    staff(17, { grip: 0.25, color: '#2a2230', width: 0.9, tip: '#fff4dc' }),
  ],
  bearing: {
    stand: {
      hip: [2, -28.4],
      lean: -12,
      head: 4,
      near: [13, 0],
      far: [-5, 11],
      front: [9, 0],
      back: [-5, 0],
      arm: -62,
      bow: -16,
      face: 'wink',
    },
    guard: 'cower',
    flinch: 'reel',
    gait: 'waddle',
    leisure: 'preen',
  },
  acts: { entrance: 'flourish', victory: 'applause', defeat: 'beg' },
  strikes: {
    砍1: palm,
    砍2: vanish,
    砍3: [luggage, palm],
    砍技1: [palm, luggage],
    砍技2: [vanish, reveal],
    招2: [abracadabra, scarves],
    跳砍: cloakDrop,
    跳招: airBow,
  },
  thing: trunk('#8a5230', '#f2c23c', '#c9303c'),
  supers: {
    // Raises the wand and spreads the cloak, to draw all eyes to the wrong hand.
    必杀: {
      form: 'bell',
      pose: {
        hip: [1, -27],
        lean: -18,
        head: 6,
        near: [18, -5],
        far: [-14, -9],
        front: [10, 0],
        back: [-9, 0],
        arm: -62,
        bow: -20,
        face: 'wink',
        hands: 'open',
      },
    },
    上必杀: { form: 'flock', element: 'bird' },
    超必杀: { form: 'lanterns' },
  },
};

export const voice: Voicing = {
  body: 'man',
  age: 55,
  sound: ['low'],
  temper: ['brisk'],
  seeds: [591, 568300],
};
