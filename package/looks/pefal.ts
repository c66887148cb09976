import { BUILDS } from '../figure/builds';
import type { Look } from '../figure/Look';
import { pose } from '../figure/poses';
import { belt, skirt, vest } from '../figure/wardrobe/clothes';
import { crop, tail } from '../figure/wardrobe/hair';
import { cap } from '../figure/wardrobe/hats';
import { cleaver } from '../figure/wardrobe/poles';

/** The butcher: white gloves, closed smiling eyes, two cleavers like wings. */
export const look: Look = {
  height: 70,
  build: { ...BUILDS.slight, shoulders: 5.2, legs: 1.04 },
  skin: '#faece2',
  eyes: '#8a3a30',
  brows: '#c8503c',
  features: { jaw: 'fine', eyes: 'slits', lashes: true },
  top: '#fbfaf6',
  sleeves: { upper: '#fbfaf6', lower: '#ff6f61', wide: 1.15 },
  trousers: { upper: '#22202c', lower: '#22202c' },
  shoes: '#17141c',
  accent: '#ff6f61',
  glow: ['#ffffff', '#ff8a7c'],
  element: 'slashes',
  parts: [
    tail('#e8604c', { length: 9, width: 1.8 }),
    vest('#fbfaf6', { trim: '#ff6f61', wide: 0.5 }),
    skirt('#fbfaf6', 18, { split: true, wide: 5.8 }),
    belt('#ff6f61', { height: 2 }),
    crop('#e8604c', { front: -4, back: 2, parting: false }),
    cap('#fbfaf6', { high: 11.6 }),
    cleaver(true),
    cleaver(),
  ],
  portrait: { pose: { lean: 4, head: 6, face: 'smile' }, near: 0.82, low: 0.04 },
  bearing: {
    stand: {
      hip: [1, -30],
      lean: 10,
      head: 2,
      near: [16, -5],
      far: [-16, -3],
      front: [9, -3],
      back: [-3, 0],
      arm: -66,
      bow: 4,
      face: 'smile',
    },
    guard: 'slip',
    flinch: 'reel',
    pain: 'smile',
    gait: 'stride',
  },
  acts: {
    entrance: 'courtesy',
    // Next, please.
    victory: [
      pose([0, -28], 30, 4, [11, 8], [-12, 8], [8, 0], [-8, 0], 20, 'smile', { bow: 20 }),
      pose([1, -30], -8, 6, [18, -8], [-18, -8], [5, 0], [-4, 0], -80, 'smile', { bow: -12 }),
    ],
    defeat: 'yield',
  },
  strikes: {
    援护: ['across', 'chop', 'rising'],
    砍1: 'across',
    砍2: 'backFist',
    砍3: ['chop', 'rising'],
    砍4: 'thrust',
    砍42: 'whirl',
    砍技1: ['chop', 'thrust'],
    砍技2: ['across', 'backFist', 'rising'],
    招1: 'toss',
    招21: 'rising',
    招3: ['palms', 'whirl'],
    反: 'whirl',
    跳砍: 'airSpin',
    跳招: 'dive',
  },
  supers: {
    // After you. No, I insist.
    必杀: {
      form: 'hail',
      pose: {
        hip: [0, -29],
        lean: 22,
        head: 8,
        near: [15, 6],
        far: [-13, -5],
        front: [12, 0],
        back: [-9, 0],
        arm: -20,
        face: 'smile',
      },
    },
    // They come when he calls them.
    上必杀: { form: 'bloom', element: 'bone' },
    超必杀: { form: 'stall' },
  },
};
