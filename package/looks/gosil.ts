import { BUILDS } from '../figure/builds';
import type { Look } from '../figure/Look';
import { pose, strike } from '../figure/poses';
import { belt, collar, ribbon, skirt, vest } from '../figure/wardrobe/clothes';
import { curtain, moustache } from '../figure/wardrobe/hair';
import { umbrella } from '../figure/wardrobe/umbrella';
import type { Voicing } from '../sounds/Voicing';

const TEAL = '#12b5a5';

/** Lunges, and thrusts the closed umbrella forward like a sword. */
const ferrule = strike(
  'thrust',
  pose([-6, -28], -8, 8, [-8, 2], [-8, 12], [7, 0], [-11, 0], 10, 'proud'),
  pose([13, -19], 24, -10, [21, -4], [-16, 5], [28, 0], [-20, 0], 0, 'proud', { bow: -4 }),
  pose([6, -27], 0, 4, [14, 6], [-10, 11], [17, 0], [-9, 0], 30, 'proud'),
);

/** Opens the umbrella in the opponent's face. */
const open = strike(
  'burst',
  pose([-4, -29], -4, 4, [4, 6], [-6, 12], [8, 0], [-8, 0], -10, 'proud'),
  pose([8, -27], 10, 0, [15, 0], [-14, 8], [20, 0], [-11, 0], -2, 'proud', { unfolded: true }),
  pose([5, -29], 0, 4, [12, 3], [-9, 12], [14, 0], [-7, 0], -14, 'proud', { unfolded: true }),
);

/** Leans on the umbrella like a walking stick, and kicks forward. */
const stroll = strike(
  'thrust',
  pose([-2, -29], 0, 4, [8, 13], [-8, 12], [10, -20], [-5, 0], 88, 'proud'),
  pose([5, -29], -20, 14, [6, 13], [-15, -4], [32, -30], [-3, 0], 96, 'proud'),
  pose([3, -30], -4, 5, [9, 13], [-9, 11], [16, -8], [-4, 0], 90, 'proud'),
);

/** In the air, hangs from the open umbrella, and kicks forward. */
const drizzle = strike(
  'thrust',
  pose([-1, -37], -4, 4, [8, 4], [-8, 10], [8, -16], [-2, -14], 20, 'proud'),
  pose([1, -36], -12, 8, [5, -19], [-12, 6], [26, -24], [2, -18], -88, 'proud', { unfolded: true }),
  pose([1, -36], -4, 4, [5, -17], [-10, 8], [12, -11], [0, -13], -88, 'proud', { unfolded: true }),
);

/** Spins on one leg with the open umbrella, as if to shake the rain off it. */
const twirl = strike(
  'round',
  pose([-3, -29], -2, 6, [4, 8], [-8, 12], [7, 0], [-5, 0], 40, 'proud'),
  pose([4, -30], -6, 8, [14, -5], [-16, -5], [12, -12], [0, 0], -6, 'proud', { unfolded: true }),
  pose([3, -30], -3, 5, [11, 8], [-9, 12], [11, 0], [-3, 0], 50, 'proud'),
);

/** Leans on the umbrella, and hits the opponent with the elbow of the other arm. */
const elbow = strike(
  'thrust',
  pose([-3, -29], -6, 6, [9, 12], [-4, 6], [7, 0], [-7, 0], 80, 'proud'),
  pose([11, -27], 16, -4, [6, 13], [16, -8], [19, 0], [-12, 0], 90, 'proud'),
  pose([6, -29], -2, 5, [10, 12], [-6, 10], [13, 0], [-6, 0], 70, 'proud'),
);

/** In the air, opens the umbrella downward, and lets the rain run off it. */
const gutterEdge = strike(
  'burst',
  pose([-1, -37], -6, 4, [6, -2], [-8, 11], [6, -16], [-2, -13], -20, 'proud'),
  pose([-2, -36], 14, 2, [14, 8], [-14, -4], [-2, -12], [4, -9], 46, 'proud', { unfolded: true }),
  pose([0, -36], 4, 4, [12, 7], [-10, 8], [2, -12], [1, -11], 40, 'proud'),
);

/** The umbrella maker: one long elegant line from his heel to the tip of the umbrella. */
export const look: Look = {
  height: 74,
  build: { ...BUILDS.tall, shoulders: 5.8, waist: 4, hips: 4.6, arm: 2.2, leg: 2.9 },
  skin: '#cfa676',
  eyes: '#2c5a54',
  brows: '#1c1a24',
  features: { jaw: 'long', nose: 'long', eyes: 'narrow', brow: 'arched' },
  top: '#128a80',
  sleeves: { upper: '#128a80', lower: '#128a80', wide: 1.5 },
  trousers: { upper: '#22202e', lower: '#22202e' },
  shoes: '#9aa2ac',
  accent: TEAL,
  glow: ['#ffffff', '#3fe0d0'],
  element: 'water',
  parts: [
    ribbon('coatTail', '#0e6f68', {
      length: 24,
      width: 4.2,
      root: [-4, -1],
      fall: [-0.35, 0.94],
      weight: 0.4,
      from: 'hips',
    }),
    vest('#149a8e', { trim: '#c9f2ea', wide: 0.6 }),
    skirt('#149a8e', 17, { split: true, wide: 5.4, trim: '#0e6f68' }),
    belt('#22202e', { buckle: '#d9c27a', height: 2 }),
    collar('#0e6f68', { high: 4.4 }),
    ...curtain('#1f1c28', { length: 6.4, streak: '#d9dde6' }),
    moustache('#1f1c28', { curl: 0.6, long: 2.2 }),
    umbrella('#1fa79a', 33),
  ],
  bearing: {
    stand: {
      hip: [-2, -30],
      lean: -3,
      head: 5,
      near: [11, 12],
      far: [-8, 12],
      front: [8, 0],
      back: [-2, 0],
      arm: 68,
      bow: -6,
      face: 'proud',
    },
    guard: 'shelter',
    flinch: 'stand',
    gait: 'stride',
    leisure: 'beat',
    tempo: 0.8,
  },
  acts: { entrance: 'courtesy', victory: 'shelter', defeat: 'puddle' },
  strikes: {
    砍1: ferrule,
    砍2: open,
    砍3: [stroll, ferrule],
    kan4: open,
    砍技1: [ferrule, open],
    砍技2: [ferrule, elbow],
    yc: open,
    ycdz: ferrule,
    招1: elbow,
    招2: [ferrule, open],
    招3: [twirl, stroll, elbow],
    shan: ferrule,
    shan2: open,
    跳砍: drizzle,
    跳招: gutterEdge,
  },
  supers: {
    // Points the closed umbrella at the sky, to call the rain.
    必杀: {
      form: 'wave',
      pose: {
        hip: [0, -30],
        lean: -3,
        near: [3, -21],
        far: [-9, 11],
        front: [5, 0],
        back: [-5, 0],
        arm: -88,
        face: 'shut',
      },
    },
    上必杀: { form: 'stroke' },
    超必杀: { form: 'canopy' },
  },
};

export const voice: Voicing = {
  body: 'man',
  age: 38,
  sound: ['low', 'breathy'],
  temper: ['slow'],
  seeds: [766, 794156],
};
