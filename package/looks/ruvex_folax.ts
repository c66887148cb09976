import { BUILDS } from '../figure/builds';
import type { Look } from '../figure/Look';
import { belt, skirt, vest } from '../figure/wardrobe/clothes';
import { beard, bun, crop } from '../figure/wardrobe/hair';
import { bigBrush, pins } from '../figure/wardrobe/trades';

/** The sign painter at new year: vermilion, gold to the elbows, and one single stroke. */
export const look: Look = {
  height: 75,
  build: { ...BUILDS.tall, shoulders: 7.4, waist: 6.2, hips: 6.6, arm: 3, hand: 3.2 },
  skin: '#a87448',
  eyes: '#3a2418',
  brows: '#2a1c1a',
  features: { jaw: 'long', nose: 'long', eyes: 'narrow', old: true },
  top: '#d8321f',
  sleeves: { upper: '#d8321f', lower: '#f2c23c', wide: 1.7 },
  trousers: { upper: '#d8321f', lower: '#a87448' },
  shoes: '#a87448',
  accent: '#e0301e',
  glow: ['#fff2d0', '#f0402a'],
  element: 'slashes',
  parts: [
    vest('#d8321f', { trim: '#f2c23c', wide: 1.4 }),
    skirt('#d8321f', 24, { wide: 7.4, split: true, trim: '#f2c23c' }),
    belt('#f2c23c', { height: 3 }),
    beard('#2a1f20', { length: 9, full: true }),
    beard('#e0301e', { length: 11 }),
    crop('#2a1f20', { front: -4.4, back: 4 }),
    bun('#2a1f20', -3, -10.4, 3.6),
    pins(['#e8402a', '#3f9ad8'], 4),
    bigBrush('#e0301e'),
  ],
  poses: { stand: { lean: 14, head: -6 }, breath: { lean: 15, head: -6 } },
  strikes: { 援护: ['chop', 'slam'] },
};
