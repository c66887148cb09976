import { BUILDS } from '../figure/builds';
import type { Look } from '../figure/Look';
import { belt, scarf, vest } from '../figure/wardrobe/clothes';
import { beard, bun, crop } from '../figure/wardrobe/hair';
import { cap } from '../figure/wardrobe/hats';
import { spectacles, stove } from '../figure/wardrobe/loads';
import { poleWith } from '../figure/wardrobe/poles';
import type { Voicing } from '../sounds/Voicing';

/** The congee seller: bent and smiling under the steaming stove on his back. */
export const look: Look = {
  height: 66,
  build: { ...BUILDS.lean, waist: 5 },
  skin: '#d8a47c',
  eyes: '#4a3a2a',
  brows: '#e8e4dc',
  features: { jaw: 'long', nose: 'hooked', eyes: 'slits', gaunt: true, old: true },
  top: '#f2e6c8',
  sleeves: { upper: '#f2e6c8', lower: '#f08a3c', wide: 1.4 },
  trousers: { upper: '#7a6a8a', lower: '#7a6a8a', wide: 1.3 },
  shoes: '#4a3a34',
  accent: '#ffb46b',
  glow: ['#fffbe8', '#ffc27a'],
  element: 'smoke',
  parts: [
    stove('#a8482c', '#ffc23c'),
    vest('#f7ecd0', { trim: '#f08a3c', wide: 1.2 }),
    belt('#a8482c'),
    ...scarf('#fbfaf6', { ends: 9 }),
    beard('#ece8e0', { length: 6 }),
    crop('#d8d4cc', { front: -5, back: 1.4 }),
    cap('#f08a3c', { high: 11 }),
    bun('#fbf6ea', -0.6, -11.6, 2.2),
    spectacles('#5a4a44'),
    poleWith('ladle', '#8a8e9c', 34),
  ],
  bearing: { stand: { lean: 20, head: -12, face: 'smile' } },
  strikes: { 援护: ['across', 'chop'] },
};

export const voice: Voicing = {
  body: 'man',
  age: 63,
  sound: ['breathy'],
  temper: ['dramatic'],
  seeds: [367, 949249],
};
