import { BUILDS } from '../figure/builds';
import type { Look } from '../figure/Look';
import { belt, scarf, skirt, vest, wraps } from '../figure/wardrobe/clothes';
import { rocket } from '../figure/wardrobe/giants';
import { spikes } from '../figure/wardrobe/hair';
import { goggles } from '../figure/wardrobe/hats';
import { mallet, quiver } from '../figure/wardrobe/tools';

const FIRE = '#ff8a1c';

/** The firework maker: rockets like a peacock's tail, singed hair, and a tube for a club. */
export const look: Look = {
  height: 67,
  build: { ...BUILDS.broad, shoulders: 7, waist: 5.6, hips: 7, arm: 3 },
  skin: '#c27848',
  eyes: '#7a3a12',
  brows: '#c27848',
  features: { jaw: 'square', nose: 'broad', brow: 'thin', lashes: true },
  top: '#e0ab2c',
  sleeves: { upper: '#e0ab2c', lower: '#c27848', wide: 1.25 },
  trousers: { upper: '#3f62a8', lower: '#3f62a8', wide: 1.1 },
  shoes: '#5a3826',
  accent: FIRE,
  glow: ['#fff6d0', '#ff7a1c'],
  element: 'flame',
  parts: [
    quiver(['#e0402c', '#f2b82c', '#3f9ad8', '#8d45d8', '#4fa845']),
    vest('#7a4a2e', { wide: 0.4 }),
    skirt('#7a4a2e', 12, { wide: 6.4, trim: '#4a2a1c' }),
    belt('#3a2420', { buckle: '#f2b82c' }),
    ...wraps('#7a5240', ['near'], { from: 0.66, to: 0.86 }),
    ...scarf(FIRE, { ends: 11, width: 2.2 }),
    spikes('#f0701c', { count: 9, length: 4.6, from: -215, to: 0, tips: '#3a2018' }),
    goggles('#4a3424', '#ffd95a'),
    mallet('#d8402c', { length: 9, head: 3.4, handle: '#6b4a2c' }),
  ],
  bearing: {
    stand: {
      hip: [0, -26.6],
      lean: 2,
      head: -4,
      near: [5, 11],
      far: [14, 7],
      front: [12, 0],
      back: [-11, 0],
      arm: -24,
      face: 'smile',
    },
    guard: 'bar',
    flinch: 'back',
    gait: 'run',
  },
  acts: { entrance: 'countdown', victory: 'salute', defeat: 'dazed' },
  strikes: {
    砍1: 'backFist',
    砍2: 'across',
    砍3: 'chop',
    砍4: 'upper',
    砍技1: 'rising',
    砍技2: 'thrust',
    砍技21: 'across',
    招2: ['whirl', 'chop'],
    必杀: ['thrust', 'across', 'chop'],
    上必杀: ['whirl', 'rising'],
    超必杀: ['slam', 'chop', 'slam'],
  },
  thing: rocket('#e0402c', '#f2b82c'),
  supers: {
    // Down at the fuse; the other hand sends everybody away.
    必杀: {
      form: 'hail',
      pose: {
        hip: [-2, -18],
        lean: 36,
        head: -22,
        near: [13, 13],
        far: [-14, -9],
        front: [15, 0],
        back: [-13, 0],
        arm: 64,
        face: 'laugh',
        hands: 'open',
      },
    },
    上必杀: { form: 'wheel' },
    超必杀: { form: 'fireworks' },
  },
};
