import { BUILDS } from './builds';
import type { Look } from './Look';
import { belt } from './wardrobe/clothes';
import { crop } from './wardrobe/hair';

/** The look of a character that has none of its own yet. */
export const PLAIN: Look = {
  height: 68,
  build: BUILDS.lean,
  skin: '#e2b48c',
  eyes: '#3a5a7c',
  brows: '#2a1c28',
  top: '#3f7480',
  sleeves: { upper: '#3f7480', lower: '#e2b48c' },
  trousers: { upper: '#2c3c52', lower: '#2c3c52' },
  shoes: '#5a3a2c',
  accent: '#e2703a',
  element: 'burst',
  parts: [belt('#e2703a'), crop('#3a2c3c')],
};
