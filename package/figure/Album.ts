import type { Drawing } from '../art/Drawing';
import type { Pt } from '../art/Ink';
import { farFrom, type Stance } from './give';
import { distance } from './Pose';

/** A moment of a body: how it stands, where its loose ends are, and how far its hems are left behind. */
export interface Moment extends Stance {
  readonly ends: readonly Pt[];
  readonly drag: Pt;
}

/** From here on two moments look different, in pixels of a usual figure. */
const APART = { pose: 5.4, ends: 16, drag: 5.5 };

export interface Page {
  readonly moment: Moment;
  readonly drawing: Drawing;
}

/** Everything drawn of one body. What nobody could tell apart is drawn once, whichever move it belongs to. */
export class Album {
  private readonly pages: Page[] = [];

  /** The page that comes nearest, or a new one; `least` is how much it may differ, 1 as a rule. */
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

/** 1 where it begins to be seen. */
function difference(a: Moment, b: Moment): number {
  if (a.pose.face !== b.pose.face) return Number.POSITIVE_INFINITY;
  return Math.max(
    Math.min(farFrom(a, b), distance(a.pose, b.pose)) / APART.pose,
    farthest([a.drag], [b.drag]) / APART.drag,
    farthest(a.ends, b.ends) / APART.ends,
  );
}

const farthest = (a: readonly Pt[], b: readonly Pt[]): number =>
  Math.max(0, ...a.map(([x, y], i) => Math.hypot(x - b[i][0], y - b[i][1])));
