import { clamp } from '../../../src/engine/clamp';
import type { HitBrief } from '../contract';
import { LARGEST } from './stills';

/** The usual distance to the opponent when a super move begins. */
const USUAL_DISTANCE = 90;
/** How far a hit moves the opponent for each unit of its push, in pixels. */
const PIXELS_PER_PUSH = 11;
/** Share of a hit's reach within which the opponent still is, however far earlier hits have pushed. */
const MAX_REACH_SHARE = 0.65;

/** Moves each hit that fills the street to where the opponent is on that frame, after the push of all earlier hits. */
export function driven(hits: readonly HitBrief[]): HitBrief[] {
  let far = USUAL_DISTANCE;
  return [...hits]
    .sort((a, b) => a.from - b.from)
    .map((hit) => {
      const { push = 0, reach } = hit;
      const x = Math.min(far, (reach ?? 0) * MAX_REACH_SHARE);
      far += push * PIXELS_PER_PUSH;
      if (!reach) return hit;
      return { ...hit, box: [x - LARGEST.width / 2, -LARGEST.height, LARGEST.width, LARGEST.height] };
    });
}

/** How far the target may be from the middle of a form, in widths of the form. */
const MAX_OFFSET = 0.2;

/** Returns where a form stands on a frame: no farther from its place than is needed to meet the target. */
export const following =
  (hits: readonly HitBrief[], x: number, width: number) =>
  (frame: number): number => {
    const { box } = hits.findLast(({ from }) => from <= frame) ?? hits[0];
    const middle = box[0] + box[2] / 2;
    return clamp(x, middle - MAX_OFFSET * width, middle + MAX_OFFSET * width);
  };
