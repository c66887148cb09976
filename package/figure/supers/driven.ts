import { clamp } from '../../../src/engine/clamp';
import type { HitBrief } from '../contract';
import { LARGEST } from './stills';

/** How far from him a fighter usually begins a super move. */
const NEAR = 90;
/** Pixels for which a blow drives somebody on, for each of its own. */
const DRIFT = 11;
/** Whoever is driven on by many is caught well within the reach of the last. */
const CAUGHT = 0.65;

/** Blows that fill the street are drawn where the opponent is by then: those before have driven him along it. */
export function driven(hits: readonly HitBrief[]): HitBrief[] {
  let far = NEAR;
  return [...hits]
    .sort((a, b) => a.from - b.from)
    .map((hit) => {
      const { push = 0, reach } = hit;
      const x = Math.min(far, (reach ?? 0) * CAUGHT);
      far += push * DRIFT;
      if (!reach) return hit;
      return { ...hit, box: [x - LARGEST.width / 2, -LARGEST.height, LARGEST.width, LARGEST.height] };
    });
}

/** How far from the middle of a form its victim may be, in widths of it. */
const ASIDE = 0.2;

/** Where a form stands on a frame: no farther from its place than it takes to meet whom it strikes. */
export const following =
  (hits: readonly HitBrief[], x: number, width: number) =>
  (frame: number): number => {
    const { box } = hits.findLast(({ from }) => from <= frame) ?? hits[0];
    const middle = box[0] + box[2] / 2;
    return clamp(x, middle - ASIDE * width, middle + ASIDE * width);
  };
