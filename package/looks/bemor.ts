import { BUILDS } from '../figure/builds';
import type { Look } from '../figure/Look';
import { belt, wraps } from '../figure/wardrobe/clothes';
import { crop, spikes } from '../figure/wardrobe/hair';
import { quiver, staff } from '../figure/wardrobe/tools';
import type { Voicing } from '../sounds/Voicing';

/** The scaffolder: long arms, bent knees, poles fanned out behind her. */
export const look: Look = {
  height: 69,
  build: { ...BUILDS.lean, arms: 1.1, shoulders: 6, waist: 4.2 },
  skin: '#7a4a32',
  eyes: '#2f8a5a',
  brows: '#1c1418',
  features: { jaw: 'fine', nose: 'flat', lips: '#7c3230', lashes: true },
  top: '#2fae6c',
  sleeves: { upper: '#7a4a32', lower: '#7a4a32' },
  trousers: { upper: '#8a7a5c', lower: '#7a4a32', wide: 1.3 },
  shoes: '#3a3a44',
  accent: '#35c27a',
  glow: ['#f4ffe8', '#46d88c'],
  element: 'slashes',
  parts: [
    quiver(['#b8c46a', '#a4b45a', '#c4cc7a', '#9aac54'], { length: 22 }),
    belt('#d8c48a', { height: 4 }),
    ...wraps('#d8c48a', ['near', 'far']),
    crop('#1c1418', { front: -5, back: 0 }),
    spikes('#35c27a', { count: 5, length: 5, from: -170, to: -50 }),
    staff(46, { grip: 0.42, color: '#b8c46a', width: 1.2 }),
  ],
  bearing: { stand: { hip: [0, -25], lean: 16, head: -10, face: 'smile' } },
  strikes: { 援护: ['dive', 'kick', 'across'] },
};

export const voice: Voicing = {
  body: 'woman',
  age: 28,
  sound: [],
  temper: [],
  seeds: [569, 247014],
};
