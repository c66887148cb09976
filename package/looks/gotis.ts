import { BUILDS } from '../figure/builds';
import type { Look } from '../figure/Look';
import { belt, skirt, vest } from '../figure/wardrobe/clothes';
import { beard, crop } from '../figure/wardrobe/hair';
import { headband } from '../figure/wardrobe/hats';
import { kettle } from '../figure/wardrobe/smallTools';
import type { Voicing } from '../sounds/Voicing';

/** The tea-house master: a copper kettle with a spout longer than an arm. */
export const look: Look = {
  height: 66,
  build: { ...BUILDS.lean, waist: 5.4 },
  skin: '#d09a6c',
  eyes: '#4a2c1c',
  brows: '#2a1c1a',
  features: { jaw: 'soft', nose: 'bulb', eyes: 'small', rosy: true },
  top: '#f2e6c8',
  sleeves: { upper: '#f2e6c8', lower: '#d09a6c', wide: 1.3 },
  trousers: { upper: '#3c4a5c', lower: '#3c4a5c', wide: 1.2 },
  shoes: '#3a2c28',
  accent: '#e08a3c',
  glow: ['#fff8e0', '#f0a04a'],
  element: 'water',
  parts: [
    vest('#b8602c', { open: 0.3, trim: '#f2c23c', wide: 0.8 }),
    skirt('#8a4424', 13),
    belt('#f2c23c'),
    crop('#2a1c1a', { front: -4, back: 2 }),
    ...headband('#fbf6ea'),
    beard('#2a1c1a', { length: 3 }),
    kettle('#d8803c'),
  ],
  bearing: { stand: { face: 'smile' } },
  strikes: { 援护: ['rising', 'chop'] },
};

export const voice: Voicing = {
  body: 'man',
  age: 35,
  sound: [],
  temper: [],
  seeds: [7, 371608],
};
