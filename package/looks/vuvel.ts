import { BUILDS } from '../figure/builds';
import type { Look } from '../figure/Look';
import { belt, boots, scarf, vest } from '../figure/wardrobe/clothes';
import { crop } from '../figure/wardrobe/hair';
import { cap } from '../figure/wardrobe/hats';
import { staff } from '../figure/wardrobe/tools';
import { wireBrush } from '../figure/wardrobe/trades';

/** The chimney sweep: square and solid, a wire brush like a black sun behind her. */
export const look: Look = {
  height: 63,
  build: { ...BUILDS.broad, legs: 0.94 },
  skin: '#d8a07c',
  eyes: '#8ac0d8',
  brows: '#a8502c',
  features: { jaw: 'square', nose: 'bulb', eyes: 'round', brow: 'thick', freckles: true, rosy: true },
  top: '#34303c',
  sleeves: { upper: '#34303c', lower: '#34303c', wide: 1.1 },
  trousers: { upper: '#2c2834', lower: '#2c2834' },
  shoes: '#4a2c28',
  accent: '#ff5a36',
  glow: ['#fff0c8', '#ff6a3a'],
  element: 'smoke',
  parts: [
    wireBrush('#2a2630'),
    vest('#34303c', { trim: '#f2c23c', wide: 0.8 }),
    belt('#6a4630', { buckle: '#f2c23c' }),
    boots('#3c343c', { trim: '#ff5a36' }),
    ...scarf('#ff5a36'),
    crop('#c8602c', { front: -3.4, back: 2.4, full: 1.4 }),
    cap('#34303c', { high: 11, peak: 2 }),
    staff(34, { grip: 0.4, tip: '#3a3640' }),
  ],
  bearing: { stand: { face: 'smile' } },
  strikes: { 援护: ['slam', 'across', 'slam'] },
  supers: {
    // Both feet in it, and the whole flue comes down.
    必杀: {
      form: 'boar',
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
    上必杀: { form: 'tower' },
    超必杀: { form: 'kiln' },
  },
};
