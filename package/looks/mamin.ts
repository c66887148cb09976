import { BUILDS } from '../figure/builds';
import type { Look } from '../figure/Look';
import { pose } from '../figure/poses';
import { belt, vest, wraps } from '../figure/wardrobe/clothes';
import { crop, tail } from '../figure/wardrobe/hair';
import { kerchief } from '../figure/wardrobe/hats';
import { blade } from '../figure/wardrobe/tools';

const SUN = '#ffd52e';

/** The ferry girl: feet wide as on a rocking boat, a plait to the knees with a float at its end. */
export const look: Look = {
  height: 62,
  build: { ...BUILDS.slight, leg: 3.7, shoulders: 5.8, foot: 1.06 },
  skin: '#a5683e',
  eyes: '#1c1418',
  brows: '#1a1216',
  features: { nose: 'snub', lashes: true },
  top: SUN,
  sleeves: { upper: '#a5683e', lower: '#a5683e' },
  trousers: { upper: '#f7f4ec', lower: '#a5683e', wide: 1.65 },
  shoes: '#a5683e',
  accent: SUN,
  glow: ['#ffffff', '#4fb8f0'],
  element: 'water',
  parts: [
    tail('#17131a', {
      length: 30,
      width: 2.1,
      fall: [-0.42, 0.88],
      plait: true,
      tip: '#e8402a',
      root: [-7.4, -1],
    }),
    vest('#f7c81e', { trim: '#ffffff', wide: 0.4 }),
    belt('#b98a4c', { height: 4 }),
    ...wraps('#c98a4a', ['front', 'back'], { from: 0.84, to: 1 }),
    crop('#17131a', { front: -3, back: 2 }),
    kerchief(SUN),
    blade(13, { width: 1.3, back: true }),
  ],
  bearing: {
    stand: {
      hip: [1, -23.4],
      lean: 10,
      head: -8,
      near: [-8, 4],
      far: [16, 3],
      front: [14, 0],
      back: [-11, 0],
      arm: 30,
      bow: -4,
      face: 'smile',
      hands: 'open',
    },
    guard: 'slip',
    flinch: 'back',
    pain: 'laugh',
    gait: 'prowl',
    tempo: 1.3,
    restless: 3,
  },
  acts: {
    entrance: 'plunge',
    // The world is more fun upside down.
    victory: [
      pose([4, -21], 50, -20, [8, 16], [12, 15], [12, 0], [-12, -3], 100, 'smile', { hands: 'open' }),
      pose([0, -40], 176, 70, [-5, 24], [6, 24], [21, -62], [-17, -60], 180, 'laugh', {
        bow: 0,
        hands: 'open',
      }),
    ],
    defeat: 'bask',
  },
  strikes: {
    砍1: 'backFist',
    砍2: 'across',
    砍3: 'sweepKick',
    砍4: 'highKick',
    砍技1: ['across', 'rising', 'thrust', 'kick'],
    cumbo: 'upper',
    nan: 'thrust',
    woa: ['whirl', 'whirl', 'kick'],
    必杀: 'thrust',
    I2: 'across',
    上必杀: ['across', 'rising', 'kick'],
    超必杀: 'thrust',
    s: ['across', 'kick', 'rising', 'highKick', 'chop'],
    跳砍: 'diveKick',
    跳招: 'airSpin',
  },
};
