import { BUILDS } from '../figure/builds';
import type { Look } from '../figure/Look';
import { belt, skirt, vest, wraps } from '../figure/wardrobe/clothes';
import { beard, crop } from '../figure/wardrobe/hair';
import { headband } from '../figure/wardrobe/hats';
import { bellows } from '../figure/wardrobe/smallTools';
import type { Voicing } from '../sounds/Voicing';

/** The worker at the forge: big bellows, and with one puff the fire flares up. */
export const look: Look = {
  height: 71,
  build: { ...BUILDS.broad, arm: 3.6, hand: 3.6 },
  skin: '#a8683e',
  eyes: '#2a1810',
  brows: '#1c1418',
  features: { jaw: 'square', nose: 'flat', brow: 'thick', rosy: true },
  top: '#a8683e',
  sleeves: { upper: '#a8683e', lower: '#a8683e' },
  trousers: { upper: '#4a4658', lower: '#4a4658', wide: 1.2 },
  shoes: '#3a2c28',
  accent: '#ff7a2a',
  glow: ['#fff2b8', '#ff7a2a'],
  element: 'flame',
  parts: [
    vest('#6a4630', { open: 0.5, wide: 0.4 }),
    skirt('#6a4630', 14, { trim: '#ff7a2a' }),
    belt('#2a2430', { buckle: '#c8ccd8', height: 3 }),
    ...wraps('#5a3a28', ['near', 'far']),
    crop('#1c1418', { front: -4.6, back: 1, parting: false }),
    beard('#1c1418', { length: 3, full: true }),
    ...headband('#ff7a2a'),
    bellows('#a8502c'),
  ],
  strikes: { 援护: ['palms', 'slam'] },
};

export const voice: Voicing = {
  body: 'man',
  age: 35,
  sound: [],
  temper: [],
  seeds: [7, 975112],
};
