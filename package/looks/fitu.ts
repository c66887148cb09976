import { BUILDS } from '../figure/builds';
import type { Look } from '../figure/Look';
import { belt, ribbon, skirt, vest } from '../figure/wardrobe/clothes';
import { crop } from '../figure/wardrobe/hair';
import { cap } from '../figure/wardrobe/hats';
import { poleWith } from '../figure/wardrobe/poles';
import { plate } from '../figure/wardrobe/smallTools';
import type { Voicing } from '../sounds/Voicing';

/** The waiter: never spills, never waits, and is gone again with the tray. */
export const look: Look = {
  height: 67,
  build: { ...BUILDS.lean, shoulders: 5.8, waist: 4.2 },
  skin: '#e8bc94',
  eyes: '#2a3a4a',
  brows: '#2a1c1a',
  features: { jaw: 'shy', nose: 'sharp', brow: 'arched', mole: true },
  top: '#fbfaf6',
  sleeves: { upper: '#fbfaf6', lower: '#e8bc94', wide: 1.25 },
  trousers: { upper: '#26303c', lower: '#26303c' },
  shoes: '#17141c',
  accent: '#2fa8a0',
  glow: ['#ffffff', '#4ad0c6'],
  element: 'gust',
  parts: [
    vest('#2f6a78', { trim: '#f2c23c', wide: 0.5 }),
    skirt('#fbfaf6', 13, { wide: 5.8 }),
    belt('#2fa8a0', { height: 2 }),
    ribbon('towel', '#fbfaf6', {
      length: 13,
      width: 2.3,
      root: [-2, -2],
      fall: [-0.4, 0.9],
      weight: 0.3,
      after: 'neck',
    }),
    crop('#2a1c1a', { front: -4, back: 2 }),
    cap('#2f6a78', { high: 10.4 }),
    plate('#d8dee8', 9, '#f4f8fc'),
    poleWith('ladle', '#c8ccd8', 16),
  ],
  bearing: { stand: { far: [11, -7], near: [7, 11], face: 'smile' } },
  strikes: { 援护: ['fist', 'across'] },
};

export const voice: Voicing = {
  body: 'man',
  age: 35,
  sound: [],
  temper: [],
  seeds: [7, 845498],
};
