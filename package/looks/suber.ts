import { BUILDS } from '../figure/builds';
import type { Look } from '../figure/Look';
import { cloak, collar, vest } from '../figure/wardrobe/clothes';
import { crop, moustache } from '../figure/wardrobe/hair';
import { brim } from '../figure/wardrobe/hats';
import { fan } from '../figure/wardrobe/smallTools';
import type { Voicing } from '../sounds/Voicing';

/** The conjurer's twin: a broomstick in his brother's cloak. */
export const look: Look = {
  height: 76,
  build: { ...BUILDS.tall, shoulders: 5, waist: 3.4, hips: 4, arm: 1.7, leg: 2.2 },
  skin: '#f2dccb',
  eyes: '#5a2a8a',
  brows: '#3a2430',
  features: { jaw: 'long', nose: 'long', eyes: 'narrow', gaunt: true, old: true },
  top: '#f7f2ea',
  sleeves: { upper: '#f7f2ea', lower: '#f7f2ea', wide: 1.3 },
  trousers: { upper: '#4a4458', lower: '#f2dccb' },
  shoes: '#2a2230',
  accent: '#b07cf0',
  glow: ['#fff6ff', '#b07cf0'],
  element: 'smoke',
  parts: [
    cloak('#6a30b0', 40, { lining: '#f2c23c', wide: 10 }),
    vest('#c43444', { trim: '#f2c23c', wide: 1.4 }),
    collar('#6a30b0', { high: 4 }),
    crop('#3a2430', { front: -5, back: 3 }),
    brim('#43246e', { wide: 11, high: 13, band: '#f2c23c' }),
    moustache('#3a2430', { curl: -1.4, long: 3 }),
    fan('#fbfaf6', '#8d45d8'),
  ],
  bearing: { stand: { lean: 10, head: 6, near: [8, 10] } },
  strikes: { 援护: ['toss', 'palms'] },
};

export const voice: Voicing = {
  body: 'man',
  age: 55,
  sound: ['breathy'],
  temper: ['dry'],
  seeds: [763, 175199],
};
