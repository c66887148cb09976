import { clamp } from '../../src/engine/clamp';
import type { Pt } from '../art/Ink';
import type { Tail } from './Look';
import type { Joints } from './rig';

/** Speed on each frame of a jump. It pulls hair and cloth long on the way up and lifts them on the way down. */
const FLIGHT: Readonly<Record<string, readonly Pt[]>> = {
  跳: [[1, -4]],
  跳中: [
    [1, -2],
    [1, 0],
    [1.2, 1],
    [1.2, 2],
    [1.2, 2.2],
  ],
  落: [[1.2, 2.2]],
};

export function flightOf(label: string): ((frame: number) => Pt) | undefined {
  const speeds = FLIGHT[label];
  return speeds && ((frame) => speeds[Math.min(frame, speeds.length - 1)]);
}

/** Frames for which a body stands still before a move begins, so that everything on it hangs at rest. */
const SETTLE_FRAMES = 24;

/** Moves hair, scarves and belts frame by frame: each link follows the one before it with a delay. */
export class HangingTail {
  private points: Pt[];
  private before: Pt[];
  /** True for a tail that hangs down the back: it never swings through the body. */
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
    for (let i = 0; i < SETTLE_FRAMES; i++) this.step(body, [0, 0], i);
  }

  /**
   * Moves the tail by one frame and returns its points. `wind` blows against the movement of the body; `phase` is how
   * far the waves have run along the cloth.
   */
  step(body: Joints, wind: Pt, frame: number, phase = 0): readonly Pt[] {
    const { fall, links, weight } = this.tail;
    const root = this.tail.root(body);
    const keep = 0.8 - weight * 0.12;
    const light = 1 - weight * 0.6;
    const moved = this.points.map(([x, y], i): Pt => {
      if (i === 0) return root;
      const [px, py] = this.before[i];
      // Silk never hangs quite still.
      const flutter = (FLUTTER[(frame + i * 3) % FLUTTER.length] * i * light) / links.length;
      // A tail on the back swings forward more slowly, because the body is in its way.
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
    const hung = this.waving(moved, wind, phase);
    return this.tail.close ? [...hung, NOWHERE] : hung;
  }

  /** Bends flying cloth into waves that run from its root to its end and grow on the way. */
  private waving(points: readonly Pt[], wind: Pt, phase: number): readonly Pt[] {
    const { links, weight } = this.tail;
    const blown = clamp(Math.hypot(...wind) / FULL_WIND, 0, 1);
    const long = links.reduce((sum, link) => sum + link, 0) * this.size;
    const high = Math.min(WAVE.most * this.size, long * WAVE.share) * blown * (1 - weight * 0.6);
    if (high < 0.3) return points;
    return points.map(([x, y], i): Pt => {
      const [px, py] = points[Math.max(0, i - 1)];
      const [qx, qy] = points[Math.min(points.length - 1, i + 1)];
      const far = Math.hypot(qx - px, qy - py) || 1;
      const out = Math.sin(phase - (i / links.length) * WAVE.turns) * high * (i / links.length) ** 0.8;
      return [x - ((qy - py) / far) * out, Math.min(y + ((qx - px) / far) * out, -this.size)];
    });
  }
}

/**
 * Added as the last point of a tail that is `close`. A tail needs a new drawing when its last point has moved, and this
 * one never moves.
 */
const NOWHERE: Pt = [0, 0];

/** Wind from which on cloth stands out as far as it can. */
const FULL_WIND = 2.4;
/**
 * Greatest height of a wave, in pixels and as a share of the tail's length, and its angle from root to end, in radians.
 */
const WAVE = { most: 4.4, share: 0.17, turns: 5 };

/** Cloth lies on a back only if that is more upright than this, from 0 to 1. From any other back it hangs freely. */
const MIN_UPRIGHT = 0.5;

/**
 * Returns how far forward a tail on the back may hang at this height: to the spine, or below the hips to the seat. The
 * lower end of cloth is broad, so it keeps more distance.
 */
function frontOf({ head, chest, hips }: Joints, [, y]: Pt, low: number): number {
  const long = Math.hypot(hips.x - chest.x, hips.y - chest.y) || 1;
  if ((hips.y - chest.y) / long < MIN_UPRIGHT) return Number.POSITIVE_INFINITY;
  const [upper, lower] = y < chest.y ? [head, chest] : [chest, hips];
  const share = clamp((y - upper.y) / (lower.y - upper.y || 1), 0, 1);
  return upper.x + (lower.x - upper.x) * share - low * HEM_DISTANCE * chest.size;
}

/** Distance from the body to the lower end of a tail, in pixels. */
const HEM_DISTANCE = 6;

/** How light cloth moves up and down in calm air, frame by frame. */
const FLUTTER = [0, 0.5, 0.87, 1, 0.87, 0.5, 0, -0.5, -0.87, -1, -0.87, -0.5];
