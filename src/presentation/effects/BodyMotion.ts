/** What a body goes through in a frame, as one sees it: facing right, up is negative, in stage pixels. */
export interface Stir {
  readonly dx: number;
  readonly dy: number;
  readonly inAir: boolean;
  /** He only stands there. */
  readonly rests: boolean;
  /** A blow has just met him, and the fight holds its breath. */
  readonly trembles: boolean;
}

/** Frames from one breath to the next. */
const BREATH = 40;
/** A body of usual height, and its middle. */
const [TALL, MIDDLE] = [70, -35];
/** Behind this line hang hair, cloaks, coat-tails and what is carried on the back; weapons are held before it. */
const BACK = -5;
const TURN = Math.PI * 2;

const clamp = (value: number, limit: number) => Math.max(-limit, Math.min(limit, value));

/** A value that swings back to where it is drawn, and a little beyond. */
class Spring {
  value = 0;
  private speed = 0;

  constructor(
    private readonly pull: number,
    private readonly keep: number,
  ) {}

  push(by: number): void {
    this.speed += by;
  }

  step(aim = 0): void {
    this.speed = (this.speed + (aim - this.value) * this.pull) * this.keep;
    this.value += this.speed;
  }
}

/**
 * How a drawn body gives: it breathes, grows long with its speed in the air, goes flat as it lands, and what hangs from
 * it comes after. It is a matter of the picture alone.
 */
export class BodyMotion {
  private time: number;
  private depth = 1;
  private readonly length = new Spring(0.24, 0.72);
  private readonly behind = { x: new Spring(0.2, 0.76), y: new Spring(0.2, 0.76) };
  private lift = 0;
  private wasInAir = false;
  private shiver = 0;
  private side = 1;

  /** Two who stand face to face don't breathe as one. */
  constructor(seed = 0) {
    this.time = (seed * 17) % BREATH;
  }

  /** One frame on. */
  step({ dx, dy, inAir, rests, trembles }: Stir): void {
    this.side = -this.side;
    this.shiver = trembles ? (this.shiver || 2.6) * 0.86 : 0;
    if (trembles) return;
    this.time++;
    this.depth += ((rests ? 1 : 0.35) - this.depth) * 0.15;
    if (this.wasInAir && !inAir) this.length.push(-0.07 - Math.min(0.05, Math.abs(this.fall) * 0.004));
    if (!this.wasInAir && inAir) this.length.push(0.05);
    this.wasInAir = inAir;
    this.fall = dy;
    this.lift += ((inAir ? 1 : 0) - this.lift) * 0.5;
    this.length.step(inAir ? Math.min(0.1, Math.abs(dy) * 0.007) : 0);
    this.behind.x.step(clamp(-dx * 0.7, 7));
    this.behind.y.step(clamp(-dy * 0.6, 8));
  }
  private fall = 0;

  /** Moves a point of the picture, given from the feet. */
  bend(at: { x: number; y: number }): void {
    const { x, y } = at;
    const height = Math.min(1.3, -y / TALL);
    const breath = Math.sin((this.time / BREATH) * TURN) * this.depth;
    const chest = Math.max(0, 1 - ((height - 0.62) / 0.3) ** 2);
    const long = 1 + this.length.value;
    const about = MIDDLE * this.lift;
    at.x = x * (1 + breath * chest * 0.032 - this.length.value * 0.7) + this.shiver * this.side;
    at.y = about + (y - about) * long - Math.max(0, height) * breath * 1.9;
    if (x >= BACK || height <= 0) return;
    const loose = Math.min(1.2, (BACK - x) / 24) ** 1.5;
    const wind = Math.sin((this.time / BREATH) * TURN + x * 0.09 + y * 0.05 - 1.2);
    at.x += (this.behind.x.value + wind * 1.7) * loose;
    at.y += (this.behind.y.value + wind * 0.9) * loose;
  }
}
