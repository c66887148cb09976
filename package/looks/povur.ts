import { BUILDS } from '../figure/builds';
import type { Look } from '../figure/Look';
import { pose, strike } from '../figure/poses';
import { belt, vest, wraps } from '../figure/wardrobe/clothes';
import { crop } from '../figure/wardrobe/hair';
import { bellOnBack, cottonWool, ram } from '../figure/wardrobe/trades/bellRinger';
import type { Voicing } from '../sounds/Voicing';

const VERDIGRIS = '#3fa58a';
const SKIN = '#8a5636';
const ROPE = '#d9bd84';

/** Thrusts the ram forward from the hips, as if striking a great bell. */
const toll = strike(
  'thrust',
  pose([-7, -26], -12, 6, [-8, 6], [4, 10], [8, 0], [-15, 0], 0, 'calm'),
  pose([9, -23], 22, -10, [6, 4], [16, 4], [24, 0], [-17, 0], 0, 'fierce'),
  pose([4, -26], 6, 0, [8, 7], [14, 6], [17, 0], [-13, 0], -10, 'calm'),
);

/** Turns her back to the opponent and hits with the bell on it. */
const chime = strike(
  'burst',
  pose([-4, -27], 10, 0, [10, 8], [14, 6], [9, 0], [-9, 0], -30, 'calm'),
  pose([-12, -26], -10, 10, [11, 6], [13, 4], [4, 0], [-17, 0], -40, 'calm', { turned: true }),
  pose([7, -28], 6, -2, [10, 9], [13, 5], [15, 0], [-7, 0], -40, 'calm'),
);

/** Drops to one knee and pulls the ram down with both hands, like a bell rope. */
const pull = strike(
  'down',
  pose([0, -31], -8, -8, [2, -19], [8, -18], [8, -3], [-6, -3], -90, 'calm'),
  pose([7, -17], 18, -6, [12, 3], [15, 7], [20, 0], [-12, 0], 20, 'fierce'),
  pose([4, -24], 14, -4, [10, 8], [14, 9], [15, 0], [-11, 0], -20, 'calm'),
);

/** Strikes down with the ram from the air, like the clapper of a bell. */
const clapper = strike(
  'down',
  pose([-1, -37], -4, 0, [4, -16], [9, -14], [10, -20], [-6, -18], -100, 'calm'),
  pose([3, -35], 30, -14, [8, 9], [14, 9], [14, -17], [-10, -20], 62, 'shout'),
  pose([2, -35], 20, -8, [8, 11], [13, 12], [11, -14], [-8, -16], 74, 'calm'),
);

/** Charges shoulder first, so hard that the bell on her back goes on ringing. */
const echo = strike(
  'burst',
  pose([-4, -27], -4, 2, [8, 6], [10, 8], [8, 0], [-11, 0], -50, 'calm'),
  pose([11, -25], 34, -14, [8, 8], [14, 8], [21, 0], [-16, 0], -60, 'fierce', { bow: 14 }),
  pose([6, -28], 10, -2, [10, 9], [13, 6], [15, 0], [-9, 0], -40, 'calm'),
);

/** The bell ringer: legs strong from ten thousand steps, a bell on her back, and a ram that needs only one stroke. */
export const look: Look = {
  height: 78,
  build: { ...BUILDS.tall, legs: 1.14, shoulders: 8.2, waist: 4.8, arm: 2.9, leg: 3.5, hand: 3 },
  skin: SKIN,
  eyes: '#3a2a1c',
  brows: '#f4f2ea',
  features: { jaw: 'square', nose: 'straight', eyes: 'narrow', brow: 'thick' },
  top: VERDIGRIS,
  sleeves: { upper: SKIN, lower: SKIN },
  trousers: { upper: '#2c5f58', lower: '#2c5f58', wide: 1.35 },
  shoes: SKIN,
  accent: VERDIGRIS,
  glow: ['#fff0c4', VERDIGRIS],
  element: 'ring',
  parts: [
    bellOnBack(VERDIGRIS),
    vest('#3a9680', { wide: 1 }),
    ...wraps(ROPE, ['near', 'far'], { from: 0.5 }),
    belt(ROPE, { height: 4 }),
    crop('#f4f2ea', { front: -4, back: 1.4, parting: false }),
    cottonWool(),
    ram('#8c4f2c', ROPE),
  ],
  bearing: { guard: 'bar', flinch: 'stand', gait: 'stride', tempo: 0.75, leisure: 'tick' },
  portrait: { pose: { lean: 0, head: 2, face: 'calm' }, near: 0.74, low: 0.02 },
  acts: {
    // Listens with a hand at her ear until the bell has died away.
    victory: [
      pose([0, -30], -6, 8, [-14, 12], [14, -6], [9, 0], [-8, 0], 100, 'calm', { hands: 'open' }),
      pose([0, -31], 0, 14, [-12, 14], [9, -13], [8, 0], [-7, 0], 90, 'shut', { hands: 'open' }),
    ],
    defeat: 'winded',
  },
  strikes: {
    砍1: toll,
    砍2: chime,
    砍4: echo,
    砍技1: [pull, toll],
    砍技2: [chime, echo],
    跳砍: clapper,
  },
  supers: {
    // Swings the ram back over her shoulder and takes a long breath.
    必杀: {
      form: 'bell',
      pose: {
        hip: [-5, -26],
        lean: -20,
        head: 8,
        near: [-13, -9],
        far: [-4, -13],
        front: [16, 0],
        back: [-13, 0],
        arm: -14,
        face: 'calm',
      },
    },
    上必杀: { form: 'steps' },
    超必杀: { form: 'toll' },
  },
  thing: bellOnBack(VERDIGRIS, 34),
};

export const voice: Voicing = {
  body: 'woman',
  age: 35,
  sound: ['deep'],
  temper: ['slow'],
  seeds: [788, 187931],
};
