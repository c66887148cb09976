import { BUILDS } from '../figure/builds';
import type { Look } from '../figure/Look';
import { pose, strike } from '../figure/poses';
import { scarf, skirt, vest } from '../figure/wardrobe/clothes';
import { bun, crop } from '../figure/wardrobe/hair';
import { lotusLantern, wick } from '../figure/wardrobe/trades/lampKeeper';
import type { Voicing } from '../sounds/Voicing';

/** Holds the lantern into the opponent's face, as if to see who is there. */
const seek = strike(
  'thrust',
  pose([-3, -24], 26, -16, [6, 6], [8, 10], [6, 0], [-8, 0], -20, 'smile'),
  pose([9, -27], 20, -18, [19, -6], [-10, 6], [15, -3], [-3, -3], -6, 'laugh'),
  pose([4, -26], 16, -14, [14, 2], [4, 12], [10, 0], [-5, 0], -30, 'smile'),
);

/** Swings the lantern forward, as if to keep a moth away from the flame. */
const moth = strike(
  'across',
  pose([-3, -23], 18, -8, [-14, 0], [12, 2], [6, 0], [-8, 0], 170, 'hurt'),
  pose([10, -24], 26, -22, [18, -6], [17, -12], [17, -3], [-13, -14], -10, 'shout', { hands: 'open' }),
  pose([6, -24], 20, -14, [12, 6], [10, 10], [13, 0], [-7, 0], 0, 'smile'),
);

/** Rises like a lantern that floats away, and pushes the light upward. */
const drift = strike(
  'up',
  pose([-2, -16], 34, -18, [6, 10], [10, 10], [7, 0], [-8, 0], 10, 'smile'),
  pose([9, -36], -4, -8, [17, -3], [-14, -8], [11, -18], [3, -15], -20, 'laugh'),
  pose([6, -26], 14, -12, [12, 4], [8, 10], [12, 0], [-4, 0], -30, 'smile'),
);

/** In the air, sinks like a petal, and lowers the lantern onto the opponent. */
const petal = strike(
  'down',
  pose([-1, -32], 6, -12, [6, -12], [-8, 6], [8, -14], [-3, -13], -60, 'smile'),
  pose([3, -33], 30, -24, [14, 9], [-13, -4], [2, -14], [-10, -20], 40, 'laugh'),
  pose([2, -32], 16, -14, [12, 8], [-10, 4], [5, -12], [-6, -14], 10, 'smile'),
);

/** Throws herself between the wind and her flame, and bumps into the opponent. */
const gutter = strike(
  'burst',
  pose([-3, -22], 24, -14, [10, 8], [8, 10], [7, 0], [-7, 0], -30, 'hurt'),
  pose([10, -23], -6, 8, [8, 4], [-14, -10], [17, 0], [-8, 0], -50, 'shut', { hands: 'open' }),
  pose([5, -24], 20, -12, [12, 8], [8, 11], [12, 0], [-5, 0], -34, 'smile'),
);

/** In the air, floats a little higher, and lifts the lantern into the opponent. */
const lighter = strike(
  'up',
  pose([-1, -32], 28, -18, [10, 10], [8, 11], [8, -14], [-3, -13], -20, 'smile'),
  pose([1, -34], -8, -6, [15, -10], [-12, 4], [7, -22], [-3, -8], -50, 'laugh', { hands: 'open' }),
  pose([1, -33], 10, -12, [13, 0], [-6, 9], [6, -15], [-4, -11], -36, 'smile'),
);

/** The lamp keeper: light as paper, nearly hidden behind her lotus of light. */
export const look: Look = {
  height: 50,
  build: { ...BUILDS.slight, legs: 0.78, trunk: 0.9, waist: 5 },
  skin: '#e0a884',
  eyes: '#1c1418',
  brows: '#f4f2ee',
  features: { jaw: 'shy', nose: 'snub', eyes: 'droopy', old: true, rosy: true },
  top: '#b83a7c',
  sleeves: { upper: '#b83a7c', lower: '#d86aa0', wide: 1.8 },
  trousers: { upper: '#6a2a58', lower: '#6a2a58' },
  shoes: '#7a5a6c',
  accent: '#cd207b',
  glow: ['#fff4d8', '#f04a9c'],
  element: 'petal',
  parts: [
    vest('#c8488c', { wide: 1.4 }),
    skirt('#a82c70', 15, { wide: 7, trim: '#f2c23c' }),
    ...scarf('#e87ab0', { ends: 9, width: 2.6 }),
    crop('#f4f2ee', { front: -4.2, back: 1.6, parting: false }),
    bun('#f4f2ee', -0.6, -12, 4.4),
    wick('#ffb82a', [-0.6, -17]),
    lotusLantern('#f04a9c', '#fff0b8'),
  ],
  portrait: { pose: { lean: 14, head: -8, face: 'smile' }, near: 0.7, low: 0.1 },
  bearing: {
    stand: { lean: 22, head: -16, near: [13, 10], far: [9, 13], arm: -34, face: 'smile' },
    gait: 'float',
    leisure: 'float',
  },
  acts: {
    // Bows, then holds the lantern high for people who are still on their way.
    victory: [
      pose([-1, -22], 30, -10, [12, 10], [10, 12], [6, 0], [-6, 0], -30, 'shut'),
      pose([1, -26], 4, -12, [14, -8], [-8, 10], [6, 0], [-5, 0], -64, 'laugh', { hands: 'open' }),
    ],
    defeat: 'plump',
  },
  strikes: {
    援护: [drift, gutter],
    砍1: seek,
    砍2: moth,
    砍技1: [gutter, seek, drift],
    砍技12: drift,
    招2: [drift, seek],
    跳砍: petal,
    跳招: lighter,
  },
  supers: {
    // Lifts the lantern above her head.
    必杀: {
      form: 'bloom',
      pose: {
        hip: [0, -28],
        lean: 2,
        head: -10,
        near: [9, -20],
        far: [12, -6],
        front: [7, 0],
        back: [-6, 0],
        arm: -86,
        face: 'shut',
        hands: 'open',
      },
    },
    上必杀: { form: 'flock' },
    超必杀: { form: 'lanterns' },
  },
};

export const voice: Voicing = {
  body: 'woman',
  age: 78,
  sound: [],
  temper: [],
  seeds: [759, 817881],
};
