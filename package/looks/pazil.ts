import { BUILDS } from '../figure/builds';
import type { Look } from '../figure/Look';
import { belt, scarf, vest } from '../figure/wardrobe/clothes';
import { moustache } from '../figure/wardrobe/hair';
import { twig } from '../figure/wardrobe/hats';
import { speakingCone } from '../figure/wardrobe/smallTools';
import type { Voicing } from '../sounds/Voicing';

/** The market crier: a huge chest on two legs, and a single word to shout. */
export const look: Look = {
  height: 64,
  build: { ...BUILDS.heavy, legs: 0.9, belly: 3, shoulders: 9.4, waist: 8.6, hips: 7.4 },
  skin: '#dc8a78',
  eyes: '#2a4a4a',
  brows: '#3a2a24',
  features: { jaw: 'heavy', nose: 'bulb', brow: 'thick', rosy: true, old: true },
  top: '#19a8b0',
  sleeves: { upper: '#19a8b0', lower: '#19a8b0', wide: 1.1 },
  trousers: { upper: '#fbf6ea', lower: '#fbf6ea' },
  shoes: '#3a2c34',
  accent: '#19c6cf',
  glow: ['#f0ffff', '#2ad6de'],
  element: 'wave',
  parts: [
    vest('#19b4bc', { open: 0.35, trim: '#f2c23c', wide: 0.6 }),
    belt('#f2c23c', { buckle: '#fff2c8' }),
    ...scarf('#e8486a'),
    moustache('#3a2a24', { curl: 0.4, long: 1 }),
    twig('#3a2a24', -2, -8, { leaves: 0, length: 3 }),
    speakingCone('#c8ccd8'),
  ],
  bearing: { stand: { lean: -6, head: 4, face: 'shout' } },
  strikes: { 援护: 'palms' },
};

export const voice: Voicing = {
  body: 'man',
  age: 58,
  sound: ['light', 'strong'],
  temper: [],
  seeds: [161, 561277],
};
