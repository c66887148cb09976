import { BUILDS } from '../figure/builds';
import type { Look } from '../figure/Look';
import { belt, collar, ribbon, skirt, vest } from '../figure/wardrobe/clothes';
import { curtain, moustache } from '../figure/wardrobe/hair';
import { umbrella } from '../figure/wardrobe/umbrella';

const TEAL = '#12b5a5';

/** The umbrella maker: one long elegant line from heel to ferrule. */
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
    tempo: 0.8,
  },
  acts: { entrance: 'courtesy', victory: 'shelter', defeat: 'puddle' },
  strikes: {
    砍1: 'thrust',
    砍2: 'across',
    砍3: ['rising', 'thrust'],
    kan4: 'chop',
    砍技1: ['across', 'rising'],
    砍技2: ['thrust', 'whirl'],
    yc: 'chop',
    ycdz: 'thrust',
    招1: 'rising',
    招2: ['thrust', 'across'],
    招3: ['rising', 'chop'],
    shan: 'thrust',
    shan2: 'across',
    必杀: ['across', 'rising', 'chop'],
    上必杀: ['thrust', 'rising'],
    超必杀: ['across', 'whirl', 'chop'],
  },
  supers: {
    // Upright, one hand behind him, and the rain does the rest.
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
    上必杀: { form: 'tower' },
    超必杀: { form: 'canopy' },
  },
};
