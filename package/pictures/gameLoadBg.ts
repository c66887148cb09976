import type { Pictures } from './contract';
import { lampLight } from './theatre';

/** Number of drawings that the game shows one after another. */
const DRAWINGS = 8;

/** The paper of the shadow theatre, with the lamp that flickers behind it. */
export const pictures: Pictures = {
  density: 1.5,
  drawings: Object.fromEntries(
    Array.from({ length: DRAWINGS }, (_, i) => [`gameLoadBg${i}`, lampLight(i / DRAWINGS)]),
  ),
};
