import { BUILDS } from '../figure/builds';
import type { Look } from '../figure/Look';
import { belt, skirt, vest } from '../figure/wardrobe/clothes';
import { curtain } from '../figure/wardrobe/hair';
import { fan, scissors } from '../figure/wardrobe/smallTools';
import type { Voicing } from '../sounds/Voicing';

/** The paper cutter: white and still as a sheet of paper, with edges of red. */
export const look: Look = {
  height: 66,
  build: { ...BUILDS.slight, waist: 3.7 },
  skin: '#faeee4',
  eyes: '#8a1c28',
  brows: '#17141c',
  features: { jaw: 'shy', nose: 'snub', eyes: 'heavy', brow: 'thin', lips: '#b8303c', lashes: true },
  top: '#fbfaf6',
  sleeves: { upper: '#fbfaf6', lower: '#fbfaf6', wide: 1.8 },
  trousers: { upper: '#fbfaf6', lower: '#fbfaf6' },
  shoes: '#e0303a',
  accent: '#ef2b3a',
  glow: ['#ffffff', '#ff4a56'],
  element: 'blade',
  thrown: 'bird',
  parts: [
    skirt('#e0303a', 23, { wide: 5.8 }),
    vest('#fbfaf6', { trim: '#ef2b3a', wide: 0.4 }),
    skirt('#fbfaf6', 20, { split: true, wide: 6.2, trim: '#ef2b3a' }),
    belt('#ef2b3a', { height: 2 }),
    ...curtain('#17141c', { length: 8 }),
    fan('#ef2b3a', '#fbfaf6', true),
    scissors('#f2c23c'),
  ],
  bearing: { stand: { lean: 2, face: 'calm' } },
  strikes: { 援护: 'toss' },
};

export const voice: Voicing = {
  body: 'woman',
  age: 31,
  sound: ['sweet', 'strong'],
  temper: ['dramatic'],
  seeds: [734, 496277],
};
