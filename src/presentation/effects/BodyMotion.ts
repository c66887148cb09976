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
/** How much of his breadth is seen of somebody who turns round, frame by frame: at first still of his old side. */
const TURN = [-0.78, 0.8, 0.94];
/** How far up and down one sees the dent of a blow. */
const DENT = 0.34;
/** How deep a blow goes in, how much deeper with every frame for which it holds the fight, and how it shakes him. */
const JAB = { deep: 7, deeper: 1, tremor: 1.8, lengthens: 0 };
const HEAVY = { deep: 10, deeper: 1.035, tremor: 4.4, lengthens: 0.13 };
/** Who is struck in the air has no ground that keeps his feet. */
const REELING = -22;

/** How somebody stands who waits for his moment, in stage pixels: how deep his knees give, how far his weight goes over. */
const READY = { give: 2.6, over: 2.2, hands: 1.7, head: 1.1 };
/** Where the knees are, and from where on up all that is above them sinks with them. */
const [KNEE, HIP] = [0.22, 0.42];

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
  /** Only who stands there free shifts his weight: it takes him a moment to begin, and none to stop. */
  private ready = 0;
  private readonly length = new Spring(0.24, 0.72);
  private readonly behind = { x: new Spring(0.2, 0.76), y: new Spring(0.2, 0.76) };
  private facing = 0;
  /** How many frames ago he began to turn round. */
  private turned = TURN.length;
  /** How far he is bent from his feet to his head, or in the air about his middle. */
  private readonly lean = new Spring(0.3, 0.7);
  private blow = JAB;
  /** How far it has pushed him in, and how high: 1 is the head. */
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
  }

  /** He stands on one heel, between both sides. */
  get isTurning(): boolean {
    return this.turned > 0 && this.turned < TURN.length;
  }

  /** One frame on. */
  step({ dx, dy, inAir, rests, guards, reels, trembles }: Stir): void {
    this.turned++;
    this.tremor = trembles ? -(this.tremor || this.blow.tremor) * 0.88 : 0;
    if (trembles) {
      this.dent.value *= this.blow.deeper;
      return;
    }
    this.phase += (Math.PI * 2) / BREATH;
    this.depth += ((rests ? 1 : 0.35) - this.depth) * 0.15;
    this.breath = Math.sin(this.phase) * this.depth;
    this.ready += ((rests ? 1 : 0) - this.ready) * (rests ? 0.06 : 0.6);
    if (this.wasInAir !== inAir) this.length.push(inAir ? 0.05 : -0.07 - Math.min(0.05, this.fall * 0.004));
    this.wasInAir = inAir;
    this.fall = Math.abs(dy);
    this.about += ((inAir ? MIDDLE : 0) - this.about) * 0.5;
    this.length.step(inAir ? Math.min(0.1, this.fall * 0.007) : 0);
    this.lean.step(guards ? clamp(dx * 1.2, -9, 9) : reels && inAir ? REELING : 0);
    this.dent.step();
    this.behind.x.step(clamp(-dx * 0.7, -7, 7));
    this.behind.y.step(clamp(-dy * 0.6, -8, 8));
  }

  /** Told before each picture: nobody is round in no time, but who already does something else is sooner. */
  face(direct: number, isFree: boolean): void {
    if (this.facing && direct !== this.facing) this.turned = isFree ? 0 : 1;
    this.facing = direct;
  }

  /** A blow has met him at this height, from the front with -1. */
  strike(y: number, direct: number, isHeavy = false): void {
    this.blow = isHeavy ? HEAVY : JAB;
    this.tremor = 0;
    this.dentHeight = clamp(-y / TALL, 0.3, 1);
    this.dent.value = this.blow.deep * direct;
    // It comes out when the fight goes on.
    this.length.push(this.blow.lengthens);
  }

  /** Moves the points of his picture, x and y of each in turn, counted from his feet. */
  readonly bend = (points: Float32Array): void => {
    const { about, behind, breath, phase, tremor } = this;
    const longer = this.length.value;
    const broad = TURN[this.turned] ?? 1;
    const lean = this.lean.value;
    const dent = this.dent.value;
    const ready = this.ready;
    const sunk = (0.5 - 0.5 * Math.cos(phase)) * READY.give * ready;
    const over = Math.sin(phase / 2) * READY.over * ready;
    const hands = Math.sin(phase - 1) * READY.hands * ready;
    const nod = Math.sin(phase - 1.4) * READY.head * ready;
    let row = Number.NaN;
    let [height, scale, shift, rise, reach] = [0, 1, 0, 0, 0];
    for (let i = 0; i < points.length; i += 2) {
      const x = points[i];
      const y = points[i + 1];
      // Ten points after one another lie equally high: what follows from their height is the same for all.
      if (y !== row) {
        row = y;
        height = clamp(-y / TALL, 0, 1.3);
        const chest = Math.max(0, 1 - ((height - 0.62) / 0.3) ** 2);
        const struck = Math.max(0, 1 - ((height - this.dentHeight) / DENT) ** 2);
        const low = Math.min(1, height / HIP);
        const knee = height > 0 ? Math.max(0, 1 - ((height - KNEE) / 0.2) ** 2) : 0;
        scale = broad * (1 + breath * chest * 0.032 - longer * 0.7);
        shift = tremor + lean * (height + about / TALL) + dent * struck;
        shift += over * low + sunk * knee * 0.7 + nod * clamp((height - 0.8) * 6, 0, 1);
        rise = about + (y - about) * (1 + longer) - height * breath * 1.9 + sunk * low * low;
        reach = hands * clamp((height - 0.35) * 4, 0, 1);
      }
      points[i] = x * scale + shift;
      points[i + 1] = rise + reach * clamp((x - 8) / 10, 0, 1);
      if (x >= BACK || height === 0) continue;
      const loose = Math.min(1.3, ((BACK - x) / 24) ** 1.5);
      const wind = Math.sin(phase + x * 0.09 + y * 0.05 - 1.2);
      points[i] += (behind.x.value + wind * 1.7) * loose;
      points[i + 1] += (behind.y.value + wind * 0.9) * loose;
    }
  };
}
