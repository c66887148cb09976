import { BUILDS } from '../figure/builds';
import type { Look } from '../figure/Look';
import { belt, skirt, vest } from '../figure/wardrobe/clothes';
import { beard, bun, crop } from '../figure/wardrobe/hair';
import { ladder, pins, wallBrush } from '../figure/wardrobe/trades';

/** The sign painter on whitewash day: bone-white, planks on the back, quick for once. */
export const look: Look = {
  height: 75,
  build: { ...BUILDS.tall, shoulders: 7.4, waist: 6.2, hips: 6.6, arm: 3, hand: 3.2 },
  skin: '#a87448',
  eyes: '#3a2418',
  brows: '#2a1c1a',
  features: { jaw: 'long', nose: 'long', eyes: 'narrow', old: true },
  top: '#f2ece0',
  sleeves: { upper: '#f2ece0', lower: '#c9c2b2', wide: 1.7 },
  trousers: { upper: '#f2ece0', lower: '#a87448' },
  shoes: '#a87448',
  accent: '#f4f0e4',
  glow: ['#ffffff', '#cfe0ee'],
  element: 'slashes',
  parts: [
    ladder('#c49a5c', 50),
    vest('#f2ece0', { trim: '#c9c2b2', wide: 1.4 }),
    skirt('#f2ece0', 24, { wide: 7.4, split: true, trim: '#c9c2b2' }),
    belt('#c9c2b2', { height: 3 }),
    beard('#2a1f20', { length: 9, full: true }),
    beard('#f4f0e4', { length: 11 }),
    crop('#2a1f20', { front: -4.4, back: 4 }),
    bun('#2a1f20', -3, -10.4, 3.6),
    pins(['#e8402a', '#3f9ad8'], 4),
    wallBrush('#ffffff'),
  ],
  poses: { stand: { lean: 14, head: -6 }, breath: { lean: 15, head: -6 } },
  strikes: { 援护: ['chop', 'slam'] },
};
