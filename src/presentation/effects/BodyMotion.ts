import { clamp } from '../../engine/clamp';

/** What a body goes through in a frame, as one sees it: facing right, up is negative, in stage pixels. */
export interface Stir {
  readonly dx: number;
  readonly dy: number;
  readonly inAir: boolean;
  /** He only stands there. */
  readonly rests: boolean;
  /** Behind his guard he only moves when a blow shoves him. */
  readonly guards: boolean;
  /** A blow makes him reel. */
  readonly reels: boolean;
  /** A blow has just met him, and the fight stands still for it. */
  readonly trembles: boolean;
}

/** Frames from one breath to the next. */
export const BREATH = 40;
/** A body of usual height, and its middle. */
const [TALL, MIDDLE] = [70, -35];
/** Behind this line hang hair, cloaks, coat-tails and what is carried on the back; weapons are held before it. */
const BACK = -5;
const TREMOR = 2.6;
/** As one sees somebody in the middle of a turn. */
const EDGE_ON = 0.45;
/** How deep a blow goes in, and how far up and down one sees it. */
const DENT = { deep: 9, tall: 0.34 };
/** Who is struck in the air has no ground that keeps his feet. */
const REELING = -22;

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
  /** Where in his breath he is, as an angle, and how much air there is in him, from -1 to 1. */
  private phase: number;
  private breath = 0;
  private depth = 1;
  private readonly length = new Spring(0.24, 0.72);
  private readonly behind = { x: new Spring(0.2, 0.76), y: new Spring(0.2, 0.76) };
  private facing = 0;
  /** How much of his breadth is seen. */
  private readonly breadth = new Spring(0.6, 0.5);
  /** How far he is bent from his feet to his head, or in the air about his middle. */
  private readonly lean = new Spring(0.3, 0.7);
  /** How far a blow has pushed him in, and how high: 1 is the head. */
  private readonly dent = new Spring(0.3, 0.66);
  private dentHeight = 0;
  private wasInAir = false;
  private fall = 0;
  /** The line that stays where it is when he grows longer: his feet, or in the air his middle. */
  private about = 0;
  private tremor = 0;

  /** Two who stand face to face don't breathe as one. */
  constructor(seed = 0) {
    this.phase = seed * 2.4;
    this.breadth.value = 1;
  }

  /** One frame on. */
  step({ dx, dy, inAir, rests, guards, reels, trembles }: Stir): void {
    this.tremor = trembles ? -(this.tremor || TREMOR) * 0.86 : 0;
    if (trembles) return;
    this.phase += (Math.PI * 2) / BREATH;
    this.depth += ((rests ? 1 : 0.35) - this.depth) * 0.15;
    this.breath = Math.sin(this.phase) * this.depth;
    if (this.wasInAir !== inAir) this.length.push(inAir ? 0.05 : -0.07 - Math.min(0.05, this.fall * 0.004));
    this.wasInAir = inAir;
    this.fall = Math.abs(dy);
    this.about += ((inAir ? MIDDLE : 0) - this.about) * 0.5;
    this.length.step(inAir ? Math.min(0.1, this.fall * 0.007) : 0);
    this.breadth.step(1);
    this.lean.step(guards ? clamp(dx * 1.2, -9, 9) : reels && inAir ? REELING : 0);
    this.dent.step();
    this.behind.x.step(clamp(-dx * 0.7, -7, 7));
    this.behind.y.step(clamp(-dy * 0.6, -8, 8));
  }

  /** Told before each picture: nobody is round in no time. */
  face(direct: number): void {
    if (this.facing && direct !== this.facing) this.breadth.value = EDGE_ON;
    this.facing = direct;
  }

  /** A blow has met him at this height, from the front with -1. */
  strike(y: number, direct: number): void {
    this.dentHeight = clamp(-y / TALL, 0.3, 1);
    this.dent.value = DENT.deep * direct;
  }

  /** Moves the points of his picture, x and y of each in turn, counted from his feet. */
  readonly bend = (points: Float32Array): void => {
    const { about, behind, breath, phase, tremor } = this;
    const longer = this.length.value;
    const broad = this.breadth.value;
    const lean = this.lean.value;
    const dent = this.dent.value;
    for (let i = 0; i < points.length; i += 2) {
      const x = points[i];
      const y = points[i + 1];
      const height = clamp(-y / TALL, 0, 1.3);
      const chest = Math.max(0, 1 - ((height - 0.62) / 0.3) ** 2);
      const struck = Math.max(0, 1 - ((height - this.dentHeight) / DENT.tall) ** 2);
      points[i] = x * broad * (1 + breath * chest * 0.032 - longer * 0.7) + tremor;
      points[i] += lean * (height + about / TALL) + dent * struck;
      points[i + 1] = about + (y - about) * (1 + longer) - height * breath * 1.9;
      if (x >= BACK || height === 0) continue;
      const loose = Math.min(1.3, ((BACK - x) / 24) ** 1.5);
      const wind = Math.sin(phase + x * 0.09 + y * 0.05 - 1.2);
      points[i] += (behind.x.value + wind * 1.7) * loose;
      points[i + 1] += (behind.y.value + wind * 0.9) * loose;
    }
  };
}
