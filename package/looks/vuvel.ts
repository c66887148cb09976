import { BUILDS } from '../figure/builds';
import type { Look } from '../figure/Look';
import { pose, strike } from '../figure/poses';
import { belt, boots, scarf, vest } from '../figure/wardrobe/clothes';
import { crop } from '../figure/wardrobe/hair';
import { cap } from '../figure/wardrobe/hats';
import { staff } from '../figure/wardrobe/tools';
import { wipedEyes, wireBrush } from '../figure/wardrobe/trades/chimneySweep';
import type { Voicing } from '../sounds/Voicing';

/** Pushes her staff up, as if to sweep a chimney. */
const flue = strike(
  'up',
  pose([-3, -15], 26, -16, [8, 8], [10, 14], [12, 0], [-11, 0], -40),
  pose([8, -28], -8, -12, [16, -5], [11, 4], [17, 0], [-12, -3], -34, 'shout'),
  pose([6, -29], -12, -14, [8, -16], [6, -8], [14, 0], [-10, 0], -76, 'laugh'),
);

/** Turns her back, and hits the opponent with the wire brush on it. */
const bristles = strike(
  'burst',
  pose([-3, -24], 12, -4, [14, 4], [8, 10], [10, 0], [-10, 0], -80),
  pose([-13, -23], -12, 10, [14, 2], [12, 4], [6, 0], [-18, 0], -84, 'fierce', { turned: true, bow: 18 }),
  pose([6, -24], 6, 0, [15, 3], [8, 8], [12, 0], [-9, 0], -82, 'smile'),
);

/** Jumps up from a crouch, and kicks with both boots. */
const soles = strike(
  'burst',
  pose([-2, -17], 30, -18, [12, 4], [10, 8], [10, 0], [-11, 0], -84),
  pose([3, -35], -34, 18, [4, -14], [12, -10], [29, -30], [24, -21], -92, 'shout', { bow: 0 }),
  pose([8, -20], 12, -6, [13, 4], [10, 8], [17, 0], [-4, 0], -84),
);

/** In the air, drops as if down a chimney, and hits with staff and boots at once. */
const chute = strike(
  'down',
  pose([-1, -36], 4, -4, [10, -14], [6, -10], [10, -20], [0, -20], -90),
  pose([2, -32], 10, -4, [10, 8], [11, 0], [15, -12], [5, -11], 70, 'shout'),
  pose([2, -32], 12, -4, [9, 9], [9, 5], [13, -11], [1, -11], 80),
);

/** Swings the staff round, as if to sweep a bend in a chimney. */
const flueRound = strike(
  'round',
  pose([-2, -24], 10, -4, [-8, 6], [6, 8], [10, 0], [-10, 0], 150),
  pose([4, -22], -10, 8, [15, -2], [-16, 2], [17, 0], [-15, 0], 0, 'shout'),
  pose([3, -25], 2, 0, [16, 4], [-8, 10], [14, 0], [-9, 0], -70, 'laugh'),
);

/** Crouches, then throws her arms apart, and shakes soot over the opponent. */
const soot = strike(
  'burst',
  pose([-3, -21], 34, 4, [8, 6], [6, 12], [10, 0], [-11, 0], -82, 'shut'),
  pose([10, -26], -8, -12, [14, -8], [-15, -8], [19, 0], [-10, 0], -92, 'shout', { hands: 'open' }),
  pose([6, -25], 4, 0, [15, 3], [-9, 9], [15, 0], [-8, 0], -82, 'laugh'),
);

/** In the air, makes herself as thin as a chimney, and pushes the staff straight up. */
const narrow = strike(
  'up',
  pose([-1, -35], 20, -10, [10, 2], [8, 8], [12, -18], [-2, -16], -84),
  pose([1, -36], 0, -10, [6, -18], [11, -15], [6, -6], [2, -6], -86, 'laugh', { bow: 0 }),
  pose([1, -34], 6, -6, [9, -12], [11, -4], [9, -10], [1, -10], -84, 'laugh'),
);

/** Pushes a handful of soot into the opponent's face. */
const sackful = strike(
  'thrust',
  pose([-3, -24], -10, 0, [14, 2], [-11, -6], [10, 0], [-9, 0], -84),
  pose([6, -24], 24, -16, [11, 2], [20, -1], [18, 0], [-13, -3], -80, 'laugh', { hands: ['fist', 'open'] }),
  pose([3, -25], 4, -4, [16, 3], [8, 8], [14, 0], [-9, 0], -82, 'smile', { hands: ['fist', 'open'] }),
);

/** The chimney sweep: square and solid, a wire brush like a black sun behind her. */
export const look: Look = {
  height: 63,
  build: { ...BUILDS.broad, legs: 0.94 },
  skin: '#a47f74',
  eyes: '#8ac0d8',
  brows: '#a8502c',
  features: { jaw: 'square', nose: 'bulb', eyes: 'round', brow: 'thick', freckles: true, rosy: true },
  top: '#7d6f86',
  sleeves: { upper: '#7d6f86', lower: '#7d6f86', wide: 1.1 },
  trousers: { upper: '#575068', lower: '#575068' },
  shoes: '#4a2c28',
  accent: '#ff5a36',
  glow: ['#5a5068', '#ff6a3a'],
  element: 'smoke',
  parts: [
    wireBrush('#3b3346', 16),
    vest('#7d6f86', { trim: '#ff5a36', wide: 0.8 }),
    belt('#6a4630', { buckle: '#f2c23c' }),
    boots('#5a4a50', { trim: '#ff5a36' }),
    ...scarf('#ff5a36'),
    wipedEyes('#f0bd98'),
    crop('#c8602c', { front: -3.4, back: 2.4, full: 1.4 }),
    cap('#7d6f86', { high: 11, peak: 2 }),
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
    leisure: 'flex',
  },
  acts: {
    entrance: 'plunge',
    // Beats the soot out of her sleeves, and laughs.
    victory: [
      pose([0, -24], 22, -4, [-6, 10], [9, 4], [11, 0], [-11, 0], 130, 'shut', { bow: 18 }),
      pose([0, -26], -14, -6, [-12, -12], [17, 4], [14, -10], [-8, 0], -120, 'laugh', { hands: 'open' }),
    ],
    defeat: 'plump',
  },
  strikes: {
    援护: [bristles, flueRound, flue],
    砍1: flue,
    砍2: bristles,
    砍3: soles,
    砍4: [soot, flue],
    砍技1: sackful,
    砍技20: flue,
    砍技21: flueRound,
    招1: soot,
    招21: flue,
    招31: [flue, soles],
    跳砍: chute,
    跳招: narrow,
    跳招2: soles,
  },
  supers: {
    // Stands with feet wide, while soot whirls up as high as a house.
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

export const voice: Voicing = {
  body: 'woman',
  age: 24,
  sound: ['low', 'rough'],
  temper: ['merry'],
  seeds: [551, 132771],
};
