import type { Drawing } from '../art/Drawing';
import type { Pt } from '../art/Ink';
import { distance } from './Pose';
import { farFrom, type Stance } from './reshape';

/** A body on one frame: its pose, the ends of its tails, and how far its hems lag behind. */
export interface Moment extends Stance {
  readonly ends: readonly Pt[];
  readonly drag: Pt;
}

/** Differences from which two moments need separate drawings, in pixels of a figure 68 high. */
const VISIBLE_DIFFERENCE = { pose: 5.4, ends: 16, drag: 5.5 };

/** A drawing, and the moment for which it was made. */
export interface Page {
  readonly moment: Moment;
  readonly drawing: Drawing;
}

/** All drawings of one body. Moments that look the same share a drawing, across all moves. */
export class Album {
  private readonly pages: Page[] = [];

  /** Returns the page closest to a moment, or a new one if none differs by less than `least`. */
  find(moment: Moment, draw: () => Drawing, least = 1): Page {
    let found: Page | null = null;
    for (const page of this.pages) {
      const apart = difference(page.moment, moment);
      if (apart < least) [found, least] = [page, apart];
    }
    if (found) return found;
    const page = { moment, drawing: draw() };
    this.pages.push(page);
    return page;
  }
}

/** How different two moments are. From 1 on the difference is visible. */
function difference(a: Moment, b: Moment): number {
  if (a.pose.face !== b.pose.face) return Number.POSITIVE_INFINITY;
  return Math.max(
    Math.min(farFrom(a, b), distance(a.pose, b.pose)) / VISIBLE_DIFFERENCE.pose,
    farthest([a.drag], [b.drag]) / VISIBLE_DIFFERENCE.drag,
    farthest(a.ends, b.ends) / VISIBLE_DIFFERENCE.ends,
  );
}

const farthest = (a: readonly Pt[], b: readonly Pt[]): number =>
  Math.max(0, ...a.map(([x, y], i) => Math.hypot(x - b[i][0], y - b[i][1])));
