import { radians } from '../art/forms';
import { Path, type Pt } from '../art/Ink';

/** A coordinate system attached to a part of the body: what is drawn in it moves and turns with the part. */
export class Space {
  private readonly cos: number;
  private readonly sin: number;

  constructor(
    readonly x: number,
    readonly y: number,
    /** Degrees, clockwise. */
    readonly turn = 0,
    readonly size = 1,
  ) {
    const angle = radians(turn);
    this.cos = Math.cos(angle) * size;
    this.sin = Math.sin(angle) * size;
  }

  at(x: number, y: number): Pt {
    return [this.x + x * this.cos - y * this.sin, this.y + x * this.sin + y * this.cos];
  }

  /** Converts a point of the surrounding coordinate system into one of this space: the reverse of `at`. */
  from(x: number, y: number): Pt {
    const [dx, dy] = [(x - this.x) / this.size ** 2, (y - this.y) / this.size ** 2];
    return [dx * this.cos + dy * this.sin, dy * this.cos - dx * this.sin];
  }

  /** Returns a space attached to this one. */
  pin(x: number, y: number, turn = 0, size = 1): Space {
    const [px, py] = this.at(x, y);
    return new Space(px, py, this.turn + turn, this.size * size);
  }

  all(points: readonly Pt[]): Pt[] {
    return points.map(([x, y]) => this.at(x, y));
  }

  blob(points: readonly Pt[], tension?: number): Path {
    return Path.blob(this.all(points), tension);
  }
  polygon(points: readonly Pt[]): Path {
    return Path.polygon(this.all(points));
  }
  line(points: readonly Pt[]): Path {
    return Path.stroke(this.all(points));
  }
  band(points: readonly Pt[], halfWidths: readonly number[], round?: boolean): Path {
    return Path.band(
      this.all(points),
      halfWidths.map((width) => width * this.size),
      round,
    );
  }
  ellipse(x: number, y: number, rx: number, ry = rx): Path {
    const ring = (dx: number, dy: number): Pt => [x + dx * rx, y + dy * ry];
    const d = Math.SQRT1_2;
    return this.blob(
      [ring(1, 0), ring(d, d), ring(0, 1), ring(-d, d), ring(-1, 0), ring(-d, -d), ring(0, -1), ring(d, -d)],
      0.195,
    );
  }
}
