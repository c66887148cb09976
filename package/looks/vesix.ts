import { BUILDS } from '../figure/builds';
import type { Look } from '../figure/Look';
import { belt, boots, vest } from '../figure/wardrobe/clothes';
import { beard, crop, moustache } from '../figure/wardrobe/hair';
import { squareCap } from '../figure/wardrobe/hats';
import { stove } from '../figure/wardrobe/loads';
import { poleWith } from '../figure/wardrobe/poles';
import type { Voicing } from '../sounds/Voicing';

/** The flatbread baker: barrel chest, glowing oven, one padded glove. */
export const look: Look = {
  height: 70,
  build: { ...BUILDS.broad, shoulders: 8.8 },
  skin: '#cf9058',
  eyes: '#4a2c18',
  brows: '#1c1418',
  features: { jaw: 'heavy', nose: 'hooked', brow: 'thick', rosy: true },
  top: '#fbf6ea',
  sleeves: { upper: '#fbf6ea', lower: '#cf9058', wide: 1.3 },
  trousers: { upper: '#5a4a6e', lower: '#5a4a6e', wide: 1.35 },
  shoes: '#8a4a2c',
  accent: '#d9542b',
  glow: ['#fff2c8', '#ff7a2a'],
  element: 'flame',
  parts: [
    stove('#b8774a', '#ff8a2a'),
    vest('#b8402c', { open: 0.5, trim: '#f2c23c', wide: 0.8 }),
    belt('#f2c23c', { height: 3 }),
    boots('#8a4a2c'),
    crop('#1c1418', { front: -4, back: 2.4 }),
    squareCap('#1f4a44', '#fbf6ea'),
    beard('#1c1418', { length: 1.4, full: true }),
    moustache('#1c1418', { curl: 1.8, long: 4 }),
    poleWith('hook', '#8a8e9c', 26),
  ],
  bearing: { stand: { face: 'smile' } },
  strikes: { 援护: ['fist', 'slam'] },
};

export const voice: Voicing = {
  body: 'man',
  age: 41,
  sound: ['light', 'strong'],
  temper: ['dramatic'],
  seeds: [164, 276683],
};
