import { BUILDS } from '../figure/builds';
import type { Look } from '../figure/Look';
import { belt, skirt, vest } from '../figure/wardrobe/clothes';
import { crop } from '../figure/wardrobe/hair';
import { cap } from '../figure/wardrobe/hats';
import { pins } from '../figure/wardrobe/loads';
import { abacus } from '../figure/wardrobe/smallTools';
import type { Voicing } from '../sounds/Voicing';

/** The fee collector: sharp elbows, green eyeshade, and an abacus like a washboard. */
export const look: Look = {
  height: 63,
  build: { ...BUILDS.lean, shoulders: 5, waist: 6.4, hips: 6.2, belly: 2.4, arm: 2, legs: 0.92 },
  skin: '#c9bca4',
  eyes: '#5a6a2a',
  brows: '#4a4438',
  features: { jaw: 'pointed', nose: 'hooked', eyes: 'small', gaunt: true, old: true },
  top: '#7a8444',
  sleeves: { upper: '#7a8444', lower: '#2f3430', wide: 1.3 },
  trousers: { upper: '#4c5038', lower: '#4c5038' },
  shoes: '#2a2420',
  accent: '#9aa83a',
  glow: ['#f8ffd8', '#b8d04a'],
  element: 'burst',
  parts: [
    vest('#7a8444', { trim: '#d8cf9a', wide: 1 }),
    skirt('#7a8444', 10, { split: true }),
    belt('#4a3a24', { buckle: '#f2c23c' }),
    crop('#4a4438', { front: -7, back: 2, parting: false }),
    cap('#4fae5a', { peak: 6, high: 7.6 }),
    pins(['#f2a23c', '#e8486a'], 1),
    abacus('#e8b83c'),
  ],
  bearing: { stand: { lean: 18, head: -4 } },
  strikes: { 援护: ['toss', 'thrust', 'chop'] },
};

export const voice: Voicing = {
  body: 'man',
  age: 40,
  sound: [],
  temper: ['brisk', 'dry'],
  seeds: [746, 305120],
};
