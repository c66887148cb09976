import { BUILDS } from '../figure/builds';
import type { Look } from '../figure/Look';
import { belt, skirt, vest } from '../figure/wardrobe/clothes';
import { crop } from '../figure/wardrobe/hair';
import { brim } from '../figure/wardrobe/hats';
import { smoker, veil } from '../figure/wardrobe/trades/beekeeper';
import type { Voicing } from '../sounds/Voicing';

/** The beekeeper: a lampshade on legs with her hat and veil, and ten thousand bees that obey her. */
export const look: Look = {
  height: 74,
  build: { ...BUILDS.tall, shoulders: 5.4, waist: 3.9, arm: 2 },
  skin: '#d8a068',
  eyes: '#7a8a98',
  brows: '#a8946c',
  features: { jaw: 'long', nose: 'hooked', eyes: 'droopy', brow: 'arched', lashes: true },
  top: '#f7f2e6',
  sleeves: { upper: '#f7f2e6', lower: '#f2a81e', wide: 1.3 },
  trousers: { upper: '#f7f2e6', lower: '#f7f2e6' },
  shoes: '#a8743c',
  accent: '#ffb000',
  glow: ['#fff6d0', '#ffb82a'],
  element: 'bee',
  parts: [
    vest('#fbf6ea', { trim: '#ffb000', wide: 0.5 }),
    skirt('#fbf6ea', 23, { split: true, trim: '#ffb000', wide: 6 }),
    belt('#ffb000', { height: 2 }),
    crop('#d0b884', { front: -4, back: 3 }),
    veil('#fff8e4'),
    brim('#e8cf94', { wide: 14, high: 4, band: '#ffb000' }),
    smoker('#a86a3a'),
  ],
  bearing: { stand: { lean: 2, face: 'calm' } },
  strikes: { 援护: 'toss' },
};

export const voice: Voicing = {
  body: 'woman',
  age: 44,
  sound: ['light', 'breathy'],
  temper: ['slow'],
  seeds: [300, 966791],
};
