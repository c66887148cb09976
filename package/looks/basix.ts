import { BUILDS } from '../figure/builds';
import type { Look } from '../figure/Look';
import { belt, vest } from '../figure/wardrobe/clothes';
import { bun, crop } from '../figure/wardrobe/hair';
import { plate } from '../figure/wardrobe/smallTools';
import { blade } from '../figure/wardrobe/tools';
import type { Voicing } from '../sounds/Voicing';

/** The barber: a thin waist, a tall pompadour, a razor held high. */
export const look: Look = {
  height: 71,
  build: { ...BUILDS.tall, shoulders: 5.8, waist: 3.6, arm: 2, leg: 2.6 },
  skin: '#f0c8a4',
  eyes: '#2f7a5c',
  brows: '#3a5a4c',
  features: { jaw: 'pointed', nose: 'sharp', eyes: 'heavy', brow: 'arched', lashes: true, mole: true },
  top: '#fbfaf6',
  sleeves: { upper: '#fbfaf6', lower: '#7be0b0', wide: 1.15 },
  trousers: { upper: '#3c4456', lower: '#3c4456' },
  shoes: '#17141c',
  accent: '#7be0b0',
  glow: ['#ffffff', '#8af0c4'],
  element: 'slashes',
  parts: [
    vest('#fbfaf6', { trim: '#7be0b0', wide: 0.6 }),
    belt('#6a4630'),
    crop('#6fd8a6', { front: -5, back: 2, parting: false }),
    bun('#7be0b0', 3.4, -10, 5.2),
    bun('#7be0b0', -2.4, -9.6, 4.4),
    plate('#e8c25a', 6, '#d8f4ff'),
    blade(18, { width: 2.2, grip: '#2a4a40' }),
  ],
  bearing: { stand: { near: [13, 0], arm: -64, far: [13, 3], face: 'smile' } },
  strikes: { 援护: ['across', 'rising'] },
};

export const voice: Voicing = {
  body: 'man',
  age: 33,
  sound: ['light'],
  temper: ['dramatic'],
  seeds: [744, 31731],
};
