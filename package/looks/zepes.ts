import { BUILDS } from '../figure/builds';
import type { Look } from '../figure/Look';
import { pose } from '../figure/poses';
import { scarf, skirt, vest } from '../figure/wardrobe/clothes';
import { bun, crop } from '../figure/wardrobe/hair';
import { lotusLantern, wick } from '../figure/wardrobe/trades/lampKeeper';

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
  },
  acts: {
    // Somebody is still out there: she holds the light a little higher.
    victory: [
      pose([-1, -22], 30, -10, [12, 10], [10, 12], [6, 0], [-6, 0], -30, 'shut'),
      pose([1, -26], 4, -12, [14, -8], [-8, 10], [6, 0], [-5, 0], -64, 'laugh', { hands: 'open' }),
    ],
    defeat: 'plump',
  },
  strikes: { 援护: ['toss', 'palms'] },
  supers: {
    // Lifts her light a little higher.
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
