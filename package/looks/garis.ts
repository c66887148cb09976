import { BUILDS } from '../figure/builds';
import type { Look } from '../figure/Look';
import { pose, strike } from '../figure/poses';
import { belt, scarf, skirt, vest, wraps } from '../figure/wardrobe/clothes';
import { rocket } from '../figure/wardrobe/giants';
import { spikes } from '../figure/wardrobe/hair';
import { goggles } from '../figure/wardrobe/hats';
import { mallet, quiver } from '../figure/wardrobe/tools';
import type { Voicing } from '../sounds/Voicing';

const FIRE = '#ff8a1c';

/** Holds the tube out at the opponent, looks away, and puts a finger in her ear. */
const ignite = strike(
  'thrust',
  pose([-3, -26], 4, 0, [2, 8], [10, 2], [8, 0], [-11, 0], -20, 'smile'),
  pose([7, -24], -16, -22, [20, -2], [-3, -8], [21, 0], [-14, 0], 0, 'shut', { hands: ['fist', 'point'] }),
  pose([1, -26], -18, -10, [12, 4], [-4, -9], [13, 0], [-12, 0], -40, 'laugh'),
);

/** Beats the opponent with the tube, as if to make a firework go off. */
const dud = strike(
  'down',
  pose([-1, -31], -12, 0, [2, -19], [6, -17], [10, -6], [-7, -3], -110),
  pose([8, -31], 38, -24, [18, 3], [15, 7], [14, -9], [-4, -15], 40, 'shout'),
  pose([3, -23], 14, -4, [12, 6], [-8, -8], [14, 0], [-12, 0], 20, 'hurt'),
);

/** Spins on one leg with the tube held out, like a pinwheel. */
const pinwheel = strike(
  'round',
  pose([-2, -25], 10, -4, [-12, 2], [12, 0], [9, 0], [-10, 0], 170, 'smile'),
  pose([5, -29], -14, 6, [18, -5], [-17, -4], [19, -14], [0, 0], 0, 'laugh'),
  pose([3, -27], 0, 0, [10, -12], [-12, 4], [14, 0], [-8, 0], -90, 'laugh'),
);

/** In the air, swings the tube down, and throws herself after it. */
const crater = strike(
  'down',
  pose([-1, -36], -8, 0, [2, -18], [12, -10], [13, -18], [-8, -16], -100, 'smile'),
  pose([3, -32], 42, -24, [12, 13], [-13, -9], [9, -11], [-16, -23], 64, 'shout'),
  pose([2, -32], 28, -14, [8, 14], [-10, 0], [9, -11], [-13, -16], 80, 'laugh'),
);

/** Shoots up from a crouch like a rocket, the tube in front. */
const stick = strike(
  'up',
  pose([-2, -17], 34, -16, [-6, 12], [12, 10], [11, 0], [-11, 0], 110),
  pose([10, -35], -4, -6, [18, 2], [-10, 10], [13, -10], [5, -13], -30, 'shout'),
  pose([6, -27], 0, -2, [8, 0], [14, 6], [15, 0], [-9, 0], -40, 'laugh'),
);

/** In the air, holds the tube in front of her, as if to ride on a rocket. */
const rider = strike(
  'thrust',
  pose([-2, -36], 16, -8, [8, 6], [12, 2], [12, -20], [-6, -18], -60, 'smile'),
  pose([-2, -32], 30, -24, [15, 10], [17, 5], [15, -14], [-18, -16], 6, 'laugh'),
  pose([0, -33], 14, -10, [11, 8], [14, 4], [14, -14], [-10, -15], 0, 'laugh'),
);

/** Swings the tube up like a signal rocket, and puts a finger in her ear. */
const flare = strike(
  'up',
  pose([-3, -17], 30, -10, [4, 13], [10, 11], [11, 0], [-11, 0], 50, 'smile'),
  pose([5, -28], -12, -14, [15, -9], [-4, -9], [16, 0], [-10, 0], -60, 'laugh', { hands: ['fist', 'point'] }),
  pose([3, -26], -4, -12, [10, -1], [-3, -8], [13, 0], [-11, 0], -40, 'smile', { hands: ['fist', 'point'] }),
);

/** The firework maker: rockets like a peacock's tail, singed hair, and a tube for a club. */
export const look: Look = {
  height: 67,
  build: { ...BUILDS.broad, shoulders: 7, waist: 5.6, hips: 7, arm: 3 },
  skin: '#c27848',
  eyes: '#7a3a12',
  brows: '#c27848',
  features: { jaw: 'square', nose: 'broad', brow: 'thin', lashes: true },
  top: '#e0ab2c',
  sleeves: { upper: '#e0ab2c', lower: '#c27848', wide: 1.25 },
  trousers: { upper: '#3f62a8', lower: '#3f62a8', wide: 1.1 },
  shoes: '#5a3826',
  accent: FIRE,
  glow: ['#fff6d0', '#ff7a1c'],
  element: 'flame',
  parts: [
    quiver(['#e0402c', '#f2b82c', '#3f9ad8', '#8d45d8', '#4fa845']),
    vest('#7a4a2e', { wide: 0.4 }),
    skirt('#7a4a2e', 12, { wide: 6.4, trim: '#4a2a1c' }),
    belt('#3a2420', { buckle: '#f2b82c' }),
    ...wraps('#7a5240', ['near'], { from: 0.66, to: 0.86 }),
    ...scarf(FIRE, { ends: 11, width: 2.2 }),
    spikes('#f0701c', { count: 9, length: 4.6, from: -215, to: 0, tips: '#3a2018' }),
    goggles('#4a3424', '#ffd95a'),
    mallet('#d8402c', { length: 9, head: 3.4, handle: '#6b4a2c' }),
  ],
  bearing: {
    stand: {
      hip: [0, -26.6],
      lean: 2,
      head: -4,
      near: [5, 11],
      far: [14, 7],
      front: [12, 0],
      back: [-11, 0],
      arm: -24,
      face: 'smile',
    },
    guard: 'bar',
    flinch: 'back',
    gait: 'run',
    leisure: 'hum',
  },
  acts: { entrance: 'countdown', victory: 'salute', defeat: 'dazed' },
  strikes: {
    砍1: ignite,
    砍2: dud,
    砍3: [pinwheel, ignite],
    砍4: stick,
    砍技1: flare,
    砍技2: [ignite, stick],
    砍技21: dud,
    招2: [pinwheel, ignite],
    跳砍: crater,
    跳招: rider,
  },
  thing: rocket('#e0402c', '#f2b82c'),
  supers: {
    // Crouches to light the fuse, and waves everybody away with the other hand.
    必杀: {
      form: 'hail',
      pose: {
        hip: [-2, -18],
        lean: 36,
        head: -22,
        near: [13, 13],
        far: [-14, -9],
        front: [15, 0],
        back: [-13, 0],
        arm: 64,
        face: 'laugh',
        hands: 'open',
      },
    },
    上必杀: { form: 'wheel' },
    超必杀: { form: 'fireworks' },
  },
};

export const voice: Voicing = {
  body: 'woman',
  age: 34,
  sound: ['strong', 'rough'],
  temper: ['merry', 'dramatic'],
  seeds: [270, 163009],
};
