import { BUILDS } from '../figure/builds';
import type { Look } from '../figure/Look';
import { pose, strike } from '../figure/poses';
import { steamers } from '../figure/wardrobe/baskets';
import { belt, skirt, vest } from '../figure/wardrobe/clothes';
import { beard } from '../figure/wardrobe/hair';
import { headband } from '../figure/wardrobe/hats';
import { flour } from '../figure/wardrobe/loads';
import type { Voicing } from '../sounds/Voicing';

/** Pushes with both palms, as into dough, and leans on them with his whole weight. */
const dough = strike(
  'burst',
  pose([-5, -26], -18, 4, [6, -4], [8, -6], [8, 0], [-12, 0], 0, 'smile'),
  pose([10, -22], 30, -16, [17, 3], [18, 6], [20, 0], [-13, -3], 0, 'shout', { hands: 'open' }),
  pose([7, -24], 18, -6, [13, 10], [14, 11], [16, 0], [-11, 0], 0, 'smile', { hands: 'open' }),
);

/** Bows so deeply that the steamers on his back hit the opponent. */
const tower = strike(
  'burst',
  pose([-4, -27], -16, 2, [-8, 12], [10, 13], [7, 0], [-10, 0], 0, 'smile'),
  pose([9, -23], 68, -20, [-12, 2], [-8, 6], [21, 0], [-14, 0], 0, 'laugh', { bow: 22 }),
  pose([6, -25], 34, -8, [-6, 12], [10, 12], [16, 0], [-11, 0], 0, 'smile'),
);

/** Jumps at the opponent and sits down in the air, as on a bench. */
const bench = strike(
  'burst',
  pose([-3, -17], 20, -10, [-8, 10], [12, 10], [10, 0], [-10, 0], 0, 'smile'),
  pose([13, -30], -32, 18, [-14, -6], [4, -14], [31, -19], [25, -11], 0, 'laugh', {
    bow: -10,
    hands: 'open',
  }),
  pose([10, -20], -12, 8, [-10, 8], [14, 8], [20, 0], [5, 0], 0, 'smile'),
);

/** Drops onto the opponent belly first, like a huge dumpling. */
const dumpling = strike(
  'burst',
  pose([-2, -33], -8, 2, [-12, -12], [14, -13], [10, -14], [-7, -13], 0, 'smile'),
  pose([3, -26], 78, -46, [15, 0], [8, -8], [-12, -16], [-17, -22], 0, 'laugh', { bow: -10, hands: 'open' }),
  pose([2, -29], 46, -24, [13, 6], [10, 4], [-4, -11], [-13, -15], 0, 'smile', { hands: 'open' }),
);

/** Turns round with both arms spread, as if lifting the lids off two steamers. */
const lids = strike(
  'round',
  pose([-2, -26], 4, 2, [-12, 4], [15, 2], [9, 0], [-9, 0], 0, 'smile'),
  pose([4, -27], -12, 8, [18, -3], [-17, -5], [16, -10], [-3, 0], 0, 'laugh', { hands: 'open' }),
  pose([3, -27], -8, 6, [12, 12], [-8, 10], [12, 0], [-8, 0], 0, 'smile'),
);

/** Throws both hands up, as if lifting a lid, and lets the steam out. */
const steam = strike(
  'up',
  pose([-3, -22], 24, 0, [8, 12], [12, 12], [10, 0], [-11, 0], 0, 'smile'),
  pose([8, -27], -22, -6, [17, -5], [18, -2], [18, 0], [-8, 0], 0, 'laugh', { hands: 'open', bow: -16 }),
  pose([5, -26], -10, 4, [10, 8], [13, 8], [14, 0], [-9, 0], 0, 'smile', { hands: 'open' }),
);

/** Rolls through the air curled up, like a bun that fell off its tray. */
const offTheTray = strike(
  'round',
  pose([-1, -35], 20, 4, [10, 10], [12, 10], [12, -20], [4, -18], 0, 'shut', { bow: 20 }),
  pose([2, -42], 142, 24, [2, -12], [6, -14], [20, -52], [15, -58], 0, 'shut', { bow: 36 }),
  pose([2, -34], 60, 0, [10, 8], [12, 8], [8, -22], [0, -22], 0, 'smile', { bow: 34 }),
);

/** Pushes both hands up under the opponent's chin, as if lifting eighteen trays at once. */
const liftTrays = strike(
  'up',
  pose([-3, -17], 30, -8, [6, 14], [11, 14], [13, 0], [-13, 0], 0, 'smile'),
  pose([8, -28], -10, -8, [14, -15], [19, -11], [18, 0], [-9, 0], 0, 'shout', { hands: 'open' }),
  pose([5, -26], -10, 2, [11, 4], [14, 2], [14, 0], [-9, 0], 0, 'laugh', { hands: 'open' }),
);

/** The bun man: a mountain with tiny feet and a leaning tower of steamers. */
export const look: Look = {
  height: 73,
  build: BUILDS.heavy,
  skin: '#eeb08a',
  eyes: '#3a2c28',
  brows: '#5a4a44',
  features: { jaw: 'soft', nose: 'broad', eyes: 'slits', rosy: true },
  top: '#eeb08a',
  sleeves: { upper: '#eeb08a', lower: '#eeb08a' },
  trousers: { upper: '#8d8fa0', lower: '#8d8fa0', wide: 1.1 },
  shoes: '#8a5a34',
  accent: '#e8402a',
  glow: ['#ffffff', '#f2b8a0'],
  element: 'bun',
  parts: [
    steamers('#d9a860', 4),
    vest('#f7f2e6', { open: 1, wide: 0.8 }),
    skirt('#e0402c', 15, { wide: 7.4, high: 0.6 }),
    belt('#f7f2e6', { height: 2 }),
    flour(),
    beard('#4a3c3c', { length: 6 }),
    ...headband('#f7f4ea', { thick: 2.8 }),
  ],
  bearing: {
    stand: {
      hip: [1, -27],
      lean: -8,
      head: 6,
      near: [10, 14],
      far: [13, 11],
      front: [9, 0],
      back: [-9, 0],
      bow: -14,
      face: 'smile',
      hands: 'rest',
    },
    guard: 'belly',
    flinch: 'fold',
    gait: 'waddle',
    leisure: 'rub',
    tempo: 0.6,
  },
  acts: { entrance: 'welcome', victory: 'feast', defeat: 'plump' },
  strikes: {
    砍1: dough,
    砍2: tower,
    砍3: bench,
    砍4: [steam, dough],
    砍技1: dough,
    砍技2: [liftTrays, steam],
    招1: steam,
    招2: bench,
    招3: [lids, steam],
    跳砍: dumpling,
    跳招: offTheTray,
  },
  thing: steamers('#d9a860', 3),
  supers: {
    // Stands with his legs wide apart and lifts an enormous load over his head.
    必杀: {
      form: 'boar',
      pose: {
        hip: [0, -21],
        lean: -4,
        near: [-13, -19],
        far: [15, -19],
        front: [19, 0],
        back: [-19, 0],
        hands: 'open',
      },
    },
    上必杀: { form: 'stall' },
    超必杀: { form: 'bell' },
  },
};

export const voice: Voicing = {
  body: 'man',
  age: 52,
  sound: ['deep'],
  temper: [],
  seeds: [664, 800828],
};
