import { clamp } from '../../src/engine/clamp';
import type { Pt } from '../art/Ink';
import type { Tail } from './Look';
import type { Joints } from './rig';

/** Frames for which a body stands still before a move begins, so that everything hangs as it does at rest. */
const SETTLE = 24;

/** Hair, scarves and belts, frame by frame: each link follows the one before it, late. */
export class HangingTail {
  private points: Pt[];
  private before: Pt[];
  /** Rooted in the back and meant to hang there: no swing takes it through the body. */
  private readonly staysBehind: boolean;

  constructor(
    private readonly tail: Tail,
    private readonly size: number,
    body: Joints,
  ) {
    const root = tail.root(body);
    let [x, y] = root;
    this.points = [
      root,
      ...tail.links.map((link): Pt => {
        x += tail.fall[0] * link * size;
        y += tail.fall[1] * link * size;
        return [x, y];
      }),
    ];
    this.before = this.points;
    this.staysBehind = tail.fall[0] < 0.1 && root[0] <= frontOf(body, root, 0);
    for (let i = 0; i < SETTLE; i++) this.step(body, [0, 0], i);
  }

  /** `wind` blows against the way the body moves. */
  step(body: Joints, wind: Pt, frame: number): readonly Pt[] {
    const { fall, links, weight } = this.tail;
    const root = this.tail.root(body);
    const keep = 0.8 - weight * 0.12;
    const light = 1 - weight * 0.6;
    const moved = this.points.map(([x, y], i): Pt => {
      if (i === 0) return root;
      const [px, py] = this.before[i];
      // Silk never hangs quite still.
      const flutter = (FLUTTER[(frame + i * 3) % FLUTTER.length] * i * light) / links.length;
      // The body itself is in the way of a swing forward.
      const swing = this.staysBehind && x > px ? keep * 0.5 : keep;
      return [
        x + (x - px) * swing + (fall[0] * 0.9 + wind[0] * light) * this.size,
        y + (y - py) * keep + (fall[1] * 0.9 + wind[1] * light + flutter * 0.5) * this.size,
      ];
    });
    for (let round = 0; round < 3; round++) {
      for (let i = 1; i < moved.length; i++) {
        const [ax, ay] = moved[i - 1];
        const [bx, by] = moved[i];
        const length = Math.sqrt((bx - ax) ** 2 + (by - ay) ** 2) || 1;
        const share = (links[i - 1] * this.size) / length;
        const next: Pt = [ax + (bx - ax) * share, Math.min(ay + (by - ay) * share, -this.size)];
        moved[i] = this.staysBehind
          ? [Math.min(next[0], frontOf(body, next, i / links.length)), next[1]]
          : next;
      }
    }
    this.before = this.points;
    this.points = moved;
    return moved;
  }
}

/** A back this far from upright carries nothing: what hangs from it hangs free. */
const STEEP = 0.5;

/**
 * How far forward something behind the body may hang at this height: to the spine, and below the hips to where the seat
 * is. The lower end of cloth is broad, so it keeps more distance.
 */
function frontOf({ head, chest, hips }: Joints, [, y]: Pt, low: number): number {
  const long = Math.hypot(hips.x - chest.x, hips.y - chest.y) || 1;
  if ((hips.y - chest.y) / long < STEEP) return Number.POSITIVE_INFINITY;
  const [upper, lower] = y < chest.y ? [head, chest] : [chest, hips];
  const share = clamp((y - upper.y) / (lower.y - upper.y || 1), 0, 1);
  return upper.x + (lower.x - upper.x) * share - low * BREADTH * chest.size;
}

const BREADTH = 6;

const FLUTTER = [0, 0.5, 0.87, 1, 0.87, 0.5, 0, -0.5, -0.87, -1, -0.87, -0.5];
