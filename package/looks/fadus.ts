import { BUILDS } from '../figure/builds';
import type { Look } from '../figure/Look';
import { belt, cloak, collar, vest } from '../figure/wardrobe/clothes';
import { crop } from '../figure/wardrobe/hair';
import { cap, twig } from '../figure/wardrobe/hats';
import { poleWith } from '../figure/wardrobe/poles';
import type { Voicing } from '../sounds/Voicing';

/** The lamplighter: slim, upright, a hooked pole as long as himself, and no light on his cap. */
export const look: Look = {
  height: 73,
  build: { ...BUILDS.tall, shoulders: 5.8, waist: 3.8, arm: 2 },
  skin: '#f2e2d4',
  eyes: '#f2c23c',
  brows: '#17141c',
  features: { jaw: 'pointed', nose: 'sharp', eyes: 'heavy', gaunt: true },
  top: '#26222e',
  sleeves: { upper: '#26222e', lower: '#26222e', wide: 1.1 },
  trousers: { upper: '#1c1a24', lower: '#1c1a24' },
  shoes: '#3a3640',
  accent: '#f2a63b',
  glow: ['#fff4d0', '#f2a63b'],
  element: 'smoke',
  parts: [
    cloak('#1f1c28', 27, { wide: 4.6 }),
    vest('#2c2836', { trim: '#f2a63b', wide: 0.4 }),
    belt('#4a4454', { buckle: '#f2a63b', height: 2 }),
    collar('#26222e', { high: 3.6 }),
    crop('#17141c', { front: -2.2, back: 3 }),
    cap('#3c3648', { high: 10, peak: 2 }),
    twig('#ffe08a', 0, -9.6, { leaves: 1, length: 2.4 }),
    poleWith('bell', '#d8a03c', 46),
  ],
  bearing: { stand: { lean: 0, far: [-2, 15], arm: -72, face: 'calm' } },
  strikes: { 援护: ['across', 'thrust', 'rising'] },
};

export const voice: Voicing = {
  body: 'man',
  age: 21,
  sound: ['low', 'light', 'breathy'],
  temper: ['slow', 'dry'],
  seeds: [686, 442438],
};
