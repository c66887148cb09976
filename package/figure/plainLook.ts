import type { Look } from './contract';

/** Whoever has no look of his own yet. */
export const PLAIN: Look = {
  height: 68,
  build: 'lean',
  skin: '#e2b48c',
  hair: '#3a2c3c',
  cloth: '#3f7480',
  accent: '#e2703a',
  blade: 42,
};
