import { BUILDS } from '../figure/builds';
import type { Look } from '../figure/Look';
import { crop } from '../figure/wardrobe/hair';
import { barrel } from '../figure/wardrobe/loads';
import type { Voicing } from '../sounds/Voicing';

/** The soy brewer: a barrel with a man in it. */
export const look: Look = {
  height: 60,
  build: { ...BUILDS.heavy, legs: 0.78, belly: 2, waist: 8.6 },
  skin: '#8a5638',
  eyes: '#2a1810',
  brows: '#1a1216',
  features: { jaw: 'soft', nose: 'broad', eyes: 'slits', stubble: true },
  top: '#8a5638',
  sleeves: { upper: '#8a5638', lower: '#5a3422' },
  trousers: { upper: '#e8dcc0', lower: '#c8483a' },
  shoes: '#4a2c1c',
  accent: '#a65a1f',
  glow: ['#fff0d0', '#c8742a'],
  element: 'water',
  parts: [barrel('#b07a40'), crop('#17121a', { front: -3, back: 3, full: 0.6, parting: false })],
  bearing: { stand: { face: 'smile' } },
  strikes: { 援护: ['belly', 'whirl', 'slam'] },
};

export const voice: Voicing = {
  body: 'man',
  age: 29,
  sound: ['deep'],
  temper: ['slow', 'dry'],
  seeds: [621, 703643],
};
