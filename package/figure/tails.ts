import type { Pt } from '../art/Ink';
import type { Tail } from './Look';
import type { Joints } from './rig';

/** Frames for which a body stands still before a move begins, so that everything hangs as it does at rest. */
const SETTLE = 24;

/** Hair, scarves and belts, frame by frame: each link follows the one before it, late. */
export class HangingTail {
  private points: Pt[];
  private before: Pt[];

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
      return [
        x + (x - px) * keep + (fall[0] * 0.9 + wind[0] * light) * this.size,
        y + (y - py) * keep + (fall[1] * 0.9 + wind[1] * light + flutter * 0.5) * this.size,
      ];
    });
    for (let round = 0; round < 3; round++) {
      for (let i = 1; i < moved.length; i++) {
        const [ax, ay] = moved[i - 1];
        const [bx, by] = moved[i];
        const length = Math.sqrt((bx - ax) ** 2 + (by - ay) ** 2) || 1;
        const share = (links[i - 1] * this.size) / length;
        moved[i] = [ax + (bx - ax) * share, Math.min(ay + (by - ay) * share, -this.size)];
      }
    }
    this.before = this.points;
    this.points = moved;
    return moved;
  }
}

const FLUTTER = [0, 0.5, 0.87, 1, 0.87, 0.5, 0, -0.5, -0.87, -1, -0.87, -0.5];
