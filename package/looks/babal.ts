import { BUILDS } from '../figure/builds';
import type { Look } from '../figure/Look';
import { belt, ribbon, scarf, vest } from '../figure/wardrobe/clothes';
import { beard, crop } from '../figure/wardrobe/hair';
import { cap } from '../figure/wardrobe/hats';
import { popper } from '../figure/wardrobe/poles';
import type { Voicing } from '../sounds/Voicing';

/** The popcorn man: bow legs, ear flaps, and a popcorn cooker that is about to go bang. */
export const look: Look = {
  height: 60,
  build: { ...BUILDS.lean, legs: 0.88, waist: 5.4 },
  skin: '#c08a60',
  eyes: '#4a3a2a',
  brows: '#e8e4dc',
  features: { jaw: 'heavy', nose: 'bulb', eyes: 'small', brow: 'bushy', old: true },
  top: '#2f3f6e',
  sleeves: { upper: '#2f3f6e', lower: '#2f3f6e', wide: 1.5 },
  trousers: { upper: '#5a5a6c', lower: '#5a5a6c', wide: 1.2 },
  shoes: '#2a2430',
  accent: '#ffe08a',
  glow: ['#fffbe8', '#ffc84a'],
  element: 'flame',
  parts: [
    vest('#2f3f6e', { trim: '#8a9ac8', wide: 1.4 }),
    belt('#8a6a44'),
    ...scarf('#f2e6c4', { ends: 10 }),
    beard('#e8e4dc', { length: 0.6, full: true }),
    crop('#d8d4cc', { front: -5, back: 2 }),
    cap('#7a5234', { high: 10.6 }),
    ribbon('flap', '#8a6240', {
      length: 9,
      width: 2,
      root: [-7, -3],
      fall: [-0.9, 0.2],
      weight: 0.3,
      from: 'head',
      after: 'hat',
    }),
    popper(),
  ],
  bearing: { stand: { lean: 16, head: -10, face: 'smile' } },
  strikes: { 援护: ['toss', 'slam'] },
};

export const voice: Voicing = {
  body: 'man',
  age: 66,
  sound: ['rough'],
  temper: ['slow'],
  seeds: [354, 83298],
};
