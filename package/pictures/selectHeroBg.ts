import type { Drawing } from '../art/Drawing';
import type { Pictures } from './contract';

/** Number of drawings that the game shows one after another. */
const DRAWINGS = 16;

/** The light of a lantern that swings above the stall. It falls in rings. */
function swing(share: number): Drawing {
  const x = 160 + Math.sin(share * Math.PI * 2) * 34;
  const ring = (radius: number, alpha: number) =>
    `<ellipse cx="${x}" cy="${70 - Math.abs(x - 160) * 0.2}" rx="${radius}" ry="${radius * 0.9}" fill="#ffb44c" opacity="${alpha}"/>`;
  return { svg: ring(178, 0.07) + ring(124, 0.09) + ring(72, 0.11), x: 0, y: 0, width: 320, height: 240 };
}

/** The light above the chest. Few pixels are enough, since it has no visible edges. */
export const pictures: Pictures = {
  density: 1,
  drawings: Object.fromEntries(
    Array.from({ length: DRAWINGS }, (_, i) => [`bg${String(i).padStart(2, '0')}`, swing(i / DRAWINGS)]),
  ),
};
