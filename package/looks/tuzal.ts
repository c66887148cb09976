import { BUILDS } from '../figure/builds';
import type { Look } from '../figure/Look';
import { pose, strike } from '../figure/poses';
import { belt, boots, collar, ribbon, skirt, vest, wraps } from '../figure/wardrobe/clothes';
import { crop } from '../figure/wardrobe/hair';
import type { Voicing } from '../sounds/Voicing';

const INDIGO = '#3b45d6';

/** Kicks with both hands behind her back, as straight as a plumb line. */
const plumb = strike(
  'thrust',
  pose([-2, -29], 2, 2, [-8, 12], [-5, 13], [9, -20], [-3, 0], 0, 'calm'),
  pose([5, -30], -10, 8, [-8, 12], [-6, 13], [32, -28], [-1, 0], 0, 'calm', { bow: -2 }),
  pose([4, -30], -3, 3, [-8, 12], [-5, 13], [16, -8], [-2, 0], 0, 'calm'),
);

/** Stabs with one finger, as if pointing at a fault in a wall. */
const there = strike(
  'thrust',
  pose([-3, -30], -5, 4, [-8, 12], [4, 6], [4, 0], [-6, 0], 0, 'calm', { hands: ['rest', 'point'] }),
  pose([11, -29], 6, 0, [-8, 12], [21, -3], [18, 0], [-4, 0], 0, 'fierce', { hands: ['rest', 'point'] }),
  pose([7, -30], -2, 3, [-8, 12], [16, 1], [12, 0], [-4, 0], 0, 'calm', { hands: ['rest', 'point'] }),
);

/** Wipes the opponent away with her open hand, like dust. */
const dust = strike(
  'across',
  pose([-3, -29], 8, 2, [2, 3], [-6, 13], [6, 0], [-7, 0], 0, 'calm', { hands: ['open', 'rest'] }),
  pose([10, -28], -2, 4, [21, -3], [-8, 12], [19, 0], [-7, 0], 0, 'proud', { hands: ['open', 'rest'] }),
  pose([7, -30], -4, 4, [13, -6], [-7, 12], [13, 0], [-5, 0], 0, 'calm', { hands: ['open', 'rest'] }),
);

/** Sinks onto the opponent feet first, upright as a building that settles. */
const settle = strike(
  'burst',
  pose([0, -37], 0, 2, [-8, 12], [-5, 13], [6, -18], [-3, -17], 0, 'calm'),
  pose([1, -36], -3, 4, [-8, 12], [-5, 13], [11, -8], [5, -8], 0, 'calm'),
  pose([1, -36], -2, 3, [-8, 12], [-5, 13], [9, -9], [2, -10], 0, 'calm'),
);

/** Lifts one open hand from the ground, as if raising a foundation stone. */
const groundwork = strike(
  'up',
  pose([-2, -16], 26, 4, [4, 14], [-6, 13], [10, 0], [-10, 0], 0, 'calm', { hands: ['open', 'rest'] }),
  pose([9, -30], -10, 2, [18, -6], [-8, 12], [15, 0], [-7, 0], 0, 'fierce', { hands: ['open', 'rest'] }),
  pose([5, -30], -5, 4, [12, 2], [-7, 12], [11, 0], [-4, 0], 0, 'calm', { hands: ['open', 'rest'] }),
);

/** Steps down through the air, as on a staircase. */
const nextStep = strike(
  'thrust',
  pose([0, -37], -2, 3, [-8, 12], [-5, 13], [10, -26], [-2, -14], 0, 'calm'),
  pose([2, -36], 6, 2, [-8, 12], [18, 7], [17, -9], [-9, -19], 0, 'calm', { hands: ['rest', 'point'] }),
  pose([1, -36], -2, 3, [-8, 12], [10, 10], [11, -10], [-4, -14], 0, 'calm', { hands: ['rest', 'point'] }),
);

/** Pushes one palm forward slowly, as if setting a keystone. */
const keystone = strike(
  'thrust',
  pose([-3, -29], -3, 3, [-8, 12], [2, 2], [6, 0], [-7, 0], 0, 'calm', { hands: ['rest', 'open'] }),
  pose([9, -26], 6, 0, [-8, 12], [21, -1], [21, 0], [-11, 0], 0, 'fierce', { hands: ['rest', 'open'] }),
  pose([5, -29], -2, 3, [-8, 12], [14, 4], [13, 0], [-6, 0], 0, 'calm', { hands: ['rest', 'open'] }),
);

/** Flicks a chip of stone at the opponent with one finger. */
const chip = strike(
  'across',
  pose([-1, -30], -2, 6, [4, -2], [-5, 13], [5, 0], [-5, 0], 0, 'calm', { hands: ['point', 'rest'] }),
  pose([3, -30], -6, 2, [20, -6], [-6, 12], [8, 0], [-5, 0], 0, 'proud', { hands: ['point', 'rest'] }),
  pose([2, -30], -4, 3, [13, 3], [-5, 13], [7, 0], [-4, 0], 0, 'calm', { hands: ['open', 'rest'] }),
);

/** Strikes the ground with one hand, so that a slab of stone rises. */
const slab = strike(
  'down',
  pose([-1, -30], -6, 0, [10, -17], [-6, 13], [6, 0], [-6, 0], 0, 'calm', { hands: ['open', 'rest'] }),
  pose([5, -14], 24, -10, [17, 14], [-10, 9], [18, 0], [-11, 0], 0, 'fierce', { hands: ['open', 'rest'] }),
  pose([3, -25], 6, 0, [14, 7], [-7, 12], [12, 0], [-7, 0], 0, 'calm', { hands: ['open', 'rest'] }),
);

/** The master mason: straight as a plumb line, a long split coat, arms white with chalk. */
export const look: Look = {
  height: 76,
  build: { ...BUILDS.tall, shoulders: 7.6, arm: 2.9, hand: 3.3, waist: 4.9 },
  skin: '#8f5c40',
  eyes: '#c9d6de',
  brows: '#9aa0a8',
  features: { jaw: 'square', eyes: 'narrow', old: true },
  top: '#2f379e',
  sleeves: { upper: '#8f5c40', lower: '#d9cfc2' },
  trousers: { upper: '#2a2a44', lower: '#2a2a44' },
  shoes: '#4a3a34',
  accent: INDIGO,
  glow: ['#ffffff', '#9db4ff'],
  element: 'rock',
  parts: [
    ribbon('coatTail', '#2b3290', {
      length: 26,
      width: 4.6,
      root: [-4, 0],
      fall: [-0.2, 0.98],
      weight: 0.5,
      from: 'hips',
    }),
    vest('#3740bc', { trim: '#e8e4da', wide: 0.7 }),
    boots('#4a3a34'),
    skirt('#3740bc', 22, { split: true, trim: '#dcd6ca', wide: 6.2 }),
    belt('#c9a46a', { height: 2 }),
    ribbon('plumb', '#c9a46a', {
      length: 9,
      width: 0.5,
      root: [4.4, -2],
      fall: [0, 1],
      weight: 0.8,
      from: 'hips',
      after: 'hips',
      tip: '#e8b93c',
    }),
    collar('#2f379e', { high: 2.6 }),
    crop('#8d939c', { front: -4.6, back: 0.6, parting: false }),
    ...wraps('#ece6da', ['near', 'far'], { from: 0.66, to: 0.84 }),
  ],
  bearing: {
    stand: {
      hip: [0, -30.4],
      lean: -3,
      head: 3,
      near: [-8, 12],
      far: [-5, 13],
      front: [5, 0],
      back: [-4, 0],
      bow: -6,
      face: 'calm',
      hands: 'rest',
    },
    guard: 'palm',
    flinch: 'stand',
    gait: 'float',
    leisure: 'breathe',
    tempo: 0.6,
  },
  acts: { entrance: 'ponder', victory: 'correct', defeat: 'listen' },
  strikes: {
    砍1: plumb,
    砍2: there,
    砍3: [dust, plumb, there],
    砍4: groundwork,
    砍技1: there,
    砍技2: [keystone, groundwork],
    x1: [there, dust],
    x2: keystone,
    rise: dust,
    rise2: [dust, plumb],
    juke2: there,
    juke3: slab,
    juke4: [keystone, plumb],
    招1: chip,
    招2: slab,
    招3: groundwork,
    ascend: [plumb, dust, keystone],
    zoom: [keystone, slab],
    跳砍: settle,
    跳招: nextStep,
  },
  supers: {
    // Lifts one foot to stamp on the ground.
    必杀: {
      form: 'pagoda',
      pose: {
        hip: [0, -31],
        lean: -4,
        head: 6,
        near: [-8, 12],
        far: [18, 4],
        front: [10, -13],
        back: [-2, 0],
        face: 'calm',
        hands: 'open',
      },
    },
    上必杀: { form: 'hand' },
    超必杀: { form: 'steps' },
  },
};

export const voice: Voicing = {
  body: 'woman',
  age: 61,
  sound: ['low', 'rough'],
  temper: ['slow', 'dry'],
  seeds: [132, 706299],
};
