import { BUILDS } from '../figure/builds';
import type { Look } from '../figure/Look';
import { pose, strike } from '../figure/poses';
import { belt, skirt, vest } from '../figure/wardrobe/clothes';
import { crop, tail } from '../figure/wardrobe/hair';
import { cap } from '../figure/wardrobe/hats';
import { cleaver } from '../figure/wardrobe/poles';
import type { Voicing } from '../sounds/Voicing';

/** Chops with both cleavers, one for the bone and one for the meat. */
const bone = strike(
  'down',
  pose([-3, -28], -8, 4, [2, -18], [-10, -14], [8, -3], [-6, 0], -110, 'smile'),
  pose([10, -24], 30, -12, [17, 5], [18, -9], [22, 0], [-15, 0], 40, 'smile'),
  pose([8, -26], 20, -6, [14, 10], [16, 6], [18, 0], [-12, 0], 60, 'smile'),
);

/** Stretches forward on tiptoe and cuts a very thin slice. */
const slice = strike(
  'thrust',
  pose([-3, -29], 6, 0, [-4, 0], [-14, 4], [6, -3], [-6, -3], -60, 'smile'),
  pose([10, -30], 14, 0, [18, -2], [-18, -6], [15, -3], [-2, -12], 20, 'shut'),
  pose([5, -30], 0, 4, [13, -4], [-16, -3], [10, 0], [-4, 0], -50, 'smile'),
);

/** Spreads both cleavers like wings and slashes forward. */
const carve = strike(
  'across',
  pose([-3, -28], 14, -4, [8, 8], [10, 6], [6, 0], [-8, 0], 140, 'smile'),
  pose([9, -27], 22, -14, [19, -2], [-19, -6], [14, 0], [-17, -18], 0, 'smile'),
  pose([6, -29], 8, 0, [15, 4], [-17, -2], [13, 0], [-8, 0], 30, 'smile'),
);

/** Chops down with both cleavers from the air, as if cutting two portions. */
const portion = strike(
  'down',
  pose([-1, -37], -4, 2, [-13, -15], [14, -16], [8, -20], [-4, -16], -110, 'smile'),
  pose([3, -34], 30, -14, [9, 13], [17, 6], [10, -13], [-12, -22], 60, 'smile'),
  pose([2, -34], 20, -8, [9, 14], [15, 10], [9, -12], [-10, -17], 72, 'smile'),
);

/** Turns round with both cleavers stretched out, as if serving customers on all sides. */
const rotation = strike(
  'round',
  pose([-1, -29], 10, 4, [12, 4], [-10, 6], [7, 0], [-6, 0], 20, 'smile'),
  pose([4, -30], -4, 6, [19, -2], [-19, -2], [11, -3], [-8, -14], 0, 'smile'),
  pose([3, -30], 8, 2, [16, -3], [-16, -2], [11, -3], [-2, 0], -50, 'smile'),
);

/** Cuts upwards from a crouch, as if picking up a scrap of meat. */
const offcut = strike(
  'up',
  pose([-2, -19], 36, -8, [6, 13], [-12, 8], [10, 0], [-10, 0], 90, 'smile'),
  pose([9, -30], -6, 0, [17, -5], [-17, -6], [14, -3], [-6, -3], -34, 'smile'),
  pose([5, -30], 4, 2, [14, -5], [-16, -3], [12, 0], [-5, 0], -66, 'smile'),
);

/** Brings both cleavers down crossed from the air, as through a large piece of meat. */
const crossed = strike(
  'burst',
  pose([-1, -37], -10, 6, [-15, -12], [17, -13], [6, -16], [-2, -14], -130, 'smile'),
  pose([3, -35], 48, -28, [17, -4], [16, 8], [-8, -16], [-12, -19], 44, 'smile', { bow: 4 }),
  pose([2, -35], 30, -14, [13, 6], [16, 6], [-1, -13], [-7, -15], 50, 'smile'),
);

/** Bows, then lifts one cleaver, as if presenting a fine rib. */
const introduces = strike(
  'up',
  pose([-2, -25], 34, 4, [13, 6], [-12, 4], [8, 0], [-8, 0], 0, 'smile'),
  pose([5, -31], -8, 4, [17, -11], [-17, 2], [12, -3], [-4, 0], -70, 'smile'),
  pose([3, -30], 6, 2, [16, -4], [-16, -2], [11, -3], [-3, 0], -66, 'smile'),
);

/** Cuts sideways with one cleaver, as if trimming the fat off the meat. */
const trims = strike(
  'across',
  pose([-3, -29], -6, 6, [-15, -5], [14, 6], [7, 0], [-8, 0], 170, 'smile'),
  pose([8, -28], 10, -4, [20, 1], [16, -9], [16, -3], [-9, -3], 10, 'smile'),
  pose([5, -30], 6, 2, [16, -3], [-15, -2], [12, -3], [-3, 0], -50, 'smile'),
);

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
    leisure: 'scales',
  },
  acts: {
    entrance: 'courtesy',
    // Bows, then spreads the cleavers to invite the next customer.
    victory: [
      pose([0, -28], 30, 4, [11, 8], [-12, 8], [8, 0], [-8, 0], 20, 'smile', { bow: 20 }),
      pose([1, -30], -8, 6, [18, -8], [-18, -8], [5, 0], [-4, 0], -80, 'smile', { bow: -12 }),
    ],
    defeat: 'yield',
  },
  strikes: {
    援护: [carve, bone, offcut],
    砍1: bone,
    砍2: slice,
    砍3: [carve, bone],
    砍4: offcut,
    砍42: rotation,
    砍技1: [bone, slice],
    砍技2: [slice, carve, offcut],
    招1: introduces,
    招21: offcut,
    招3: [trims, offcut],
    反: rotation,
    跳砍: portion,
    跳招: crossed,
    跳招3: carve,
    跳招4: [crossed, portion],
  },
  supers: {
    // Bows and points the way with one cleaver, as if letting the opponent go first.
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
    // Bones shoot up out of the ground.
    上必杀: { form: 'bloom', element: 'bone' },
    超必杀: { form: 'stall' },
  },
};

export const voice: Voicing = {
  body: 'man',
  age: 26,
  sound: ['light', 'strong'],
  temper: ['dramatic'],
  seeds: [327, 49816],
};
