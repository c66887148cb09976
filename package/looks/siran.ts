import { BUILDS } from '../figure/builds';
import type { Look } from '../figure/Look';
import { satchel } from '../figure/wardrobe/baskets';
import { belt, cloak, ribbon, vest } from '../figure/wardrobe/clothes';
import { trunk } from '../figure/wardrobe/giants';
import { crop, moustache } from '../figure/wardrobe/hair';
import { cap } from '../figure/wardrobe/hats';
import { staff } from '../figure/wardrobe/tools';

const VIOLET = '#8d45d8';

/** The conjurer: a bell of a cloak lined with gold, a trunk under the arm, and two full curls of moustache. */
export const look: Look = {
  height: 65,
  build: {
    ...BUILDS.heavy,
    legs: 0.86,
    shoulders: 8,
    waist: 8,
    hips: 7.6,
    belly: 3,
    arm: 3,
    leg: 4,
    hand: 3,
  },
  skin: '#f2dccb',
  eyes: '#5a2a8a',
  brows: '#3a2430',
  features: { jaw: 'soft', nose: 'bulb', old: true, rosy: true },
  top: '#c9303c',
  sleeves: { upper: '#7a3cc0', lower: '#f2c23c', wide: 1.2 },
  trousers: { upper: '#4a4458', lower: '#4a4458' },
  shoes: '#2a2230',
  accent: VIOLET,
  glow: ['#fff6ff', '#b06af0'],
  element: 'smoke',
  parts: [
    cloak('#6a30b0', 34, { lining: '#f2c23c', wide: 11 }),
    vest('#c43444', { trim: '#f2c23c', wide: 0.5 }),
    belt('#f2c23c', { height: 2 }),
    satchel('#8a5230', { width: 15, height: 11, corners: '#f2c23c', x: -9, y: 0, strap: '#4a2c1c' }),
    crop('#3a2430', { front: -5, back: 3 }),
    cap(VIOLET, { high: 12 }),
    ribbon('tassel', '#f2c23c', {
      length: 8,
      width: 0.9,
      root: [-6, -8],
      fall: [-0.4, 0.9],
      weight: 0.5,
      from: 'head',
      after: 'hat',
      tip: '#f2c23c',
    }),
    moustache('#3a2430', { curl: 1.5, long: 3.8 }),
    staff(17, { grip: 0.25, color: '#2a2230', width: 0.9, tip: '#fff4dc' }),
  ],
  bearing: {
    stand: {
      hip: [2, -28.4],
      lean: -12,
      head: 4,
      near: [13, 0],
      far: [-5, 11],
      front: [9, 0],
      back: [-5, 0],
      arm: -62,
      bow: -16,
      face: 'wink',
    },
    guard: 'cower',
    flinch: 'reel',
    gait: 'waddle',
  },
  acts: { entrance: 'flourish', victory: 'applause', defeat: 'beg' },
  strikes: {
    砍1: 'thrust',
    砍2: 'rising',
    砍3: 'belly',
    砍技1: ['palms', 'belly'],
    砍技2: 'upper',
    招2: ['whirl', 'across'],
    上必杀: ['across', 'palms', 'upper'],
  },
  thing: trunk('#8a5230', '#f2c23c', '#c9303c'),
  supers: {
    // Wand up, cloak wide, and everybody looks at the wrong hand.
    必杀: {
      form: 'bell',
      pose: {
        hip: [1, -27],
        lean: -18,
        head: 6,
        near: [15, -13],
        far: [-14, -9],
        front: [10, 0],
        back: [-9, 0],
        arm: -62,
        bow: -20,
        face: 'wink',
        hands: 'open',
      },
    },
    上必杀: { form: 'flock', element: 'bird' },
    超必杀: { form: 'lanterns' },
  },
};
