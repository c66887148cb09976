import type { Pictures } from './contract';
import { lampLight } from './theatre';

const MOMENTS = 8;

/** The paper of the shadow theatre, and the lamp that burns behind it. */
export const pictures: Pictures = {
  density: 1.5,
  drawings: Object.fromEntries(
    Array.from({ length: MOMENTS }, (_, i) => [`gameLoadBg${i}`, lampLight(i / MOMENTS)]),
  ),
};
