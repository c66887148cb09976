import { BUILDS } from '../figure/builds';
import type { Look } from '../figure/Look';
import { belt, ribbon, skirt, vest } from '../figure/wardrobe/clothes';
import { crop } from '../figure/wardrobe/hair';
import { pins, spectacles } from '../figure/wardrobe/loads';
import { blade } from '../figure/wardrobe/tools';
import type { Voicing } from '../sounds/Voicing';

/** The embroiderer: small as a wren, on thin legs, with a needle like a spear. */
export const look: Look = {
  height: 54,
  build: { ...BUILDS.slight, legs: 0.82, waist: 6, hips: 6.4, belly: 1 },
  skin: '#e8bc98',
  eyes: '#3a4a6a',
  brows: '#d8d8e0',
  features: { jaw: 'shy', nose: 'snub', eyes: 'small', old: true, rosy: true },
  top: '#c86a8a',
  sleeves: { upper: '#7a5aa8', lower: '#d8a03c', wide: 1.5 },
  trousers: { upper: '#4a4058', lower: '#4a4058' },
  shoes: '#d81e4a',
  accent: '#d81e4a',
  glow: ['#fff0f4', '#f03a68'],
  element: 'slashes',
  parts: [
    vest('#7fa0c8', { wide: 1.2 }),
    skirt('#c8586a', 13, { wide: 7, trim: '#f2c23c' }),
    belt('#f2c23c', { height: 2 }),
    crop('#d4d6e0', { front: -4.4, back: 2, full: 1.2, parting: false }),
    pins(['#e8402a', '#f2c23c', '#4fa845', '#3f9ad8', '#d81e4a'], 3),
    spectacles('#8a5a34', 3.1),
    blade(34, { width: 0.8, steel: '#f0f4fa', grip: '#c8ccd8' }),
    ribbon('thread', '#f03a68', { length: 26, width: 0.5, root: [6, 4], fall: [-0.7, 0.5], weight: 0 }),
  ],
  bearing: { stand: { lean: 14, head: -8 } },
  strikes: { 援护: 'thrust' },
};

export const voice: Voicing = {
  body: 'woman',
  age: 70,
  sound: ['sweet', 'rough'],
  temper: ['brisk'],
  seeds: [266, 923027],
};
