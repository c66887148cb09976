import { BUILDS } from '../figure/builds';
import type { Look } from '../figure/Look';
import { belt, cloak, wraps } from '../figure/wardrobe/clothes';
import { tail } from '../figure/wardrobe/hair';
import { brim, mask } from '../figure/wardrobe/hats';
import { blade, disc } from '../figure/wardrobe/tools';

const WINE = '#9c1c3c';

/** The knife grinder: stooped, masked, the grindstone like a dark moon behind his head. */
export const look: Look = {
  height: 71,
  build: { ...BUILDS.tall, trunk: 0.98, shoulders: 6, waist: 4.1, arm: 2.2, leg: 2.8 },
  skin: '#c9ab84',
  eyes: '#e0d2b4',
  brows: '#6a6470',
  features: { jaw: 'long', nose: 'long', eyes: 'narrow', brow: 'bushy', scar: true, old: true },
  top: '#4a4652',
  sleeves: { upper: '#4a4652', lower: '#e4dccb', wide: 1.2 },
  trousers: { upper: '#3a3642', lower: '#c9ab84', wide: 1.15 },
  shoes: '#a88a5c',
  accent: WINE,
  glow: ['#fff4e4', '#e0304c'],
  element: 'wave',
  parts: [
    disc('#6e6a74', 13, { x: -9, y: -9, rim: '#8a8690' }),
    tail('#9a98a4', { length: 13, width: 1.8, fall: [-0.35, 0.9], root: [-5.6, 2] }),
    cloak('#38343f', 27, { wide: 6 }),
    belt(WINE, { height: 3.4 }),
    ...wraps('#e4dccb', ['near', 'far'], { from: 0.5, to: 0.84 }),
    mask(WINE),
    brim('#3f3a44', { wide: 13, high: 3.4, torn: true, band: WINE }),
    blade(19, { width: 1.2, steel: '#f0f4fa' }),
  ],
  bearing: {
    stand: {
      hip: [-3, -26.4],
      lean: 28,
      head: -2,
      near: [3, 16],
      far: [9, 14],
      front: [9, 0],
      back: [-7, 0],
      arm: 52,
      bow: 28,
      face: 'calm',
    },
    guard: 'blade',
    flinch: 'fold',
    gait: 'prowl',
    tempo: 0.7,
  },
  acts: { entrance: 'whet', victory: 'wipe', defeat: 'yield' },
  strikes: {
    砍1: 'across',
    砍2: 'rising',
    砍3: 'chop',
    砍技2: ['across', 'rising', 'thrust'],
    招12: 'thrust',
    招2: 'whirl',
    招3: 'rising',
    超必杀: 'across',
    跳招2: 'chop',
  },
  supers: {
    // It is over: the blade is on its way home already.
    必杀: {
      form: 'fan',
      pose: {
        hip: [-2, -22],
        lean: 34,
        head: 4,
        near: [-15, 5],
        far: [8, 13],
        front: [17, 0],
        back: [-15, 0],
        arm: 176,
        bow: 26,
        face: 'shut',
      },
    },
    上必杀: { form: 'hail' },
    超必杀: { form: 'wheel' },
  },
};
