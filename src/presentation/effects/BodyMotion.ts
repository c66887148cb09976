import { clamp } from '../../engine/clamp';

/** Movement and state of a body in one frame. `dx` is positive forwards, `dy` downwards, both in stage pixels. */
export interface BodyState {
  readonly dx: number;
  readonly dy: number;
  readonly inAir: boolean;
  /** True while the fighter stands still and does nothing. */
  readonly rests: boolean;
  /** True while the fighter guards. Then `dx` can only come from a hit that pushes the fighter. */
  readonly guards: boolean;
  /** True while the fighter is stunned by a hit. */
  readonly reels: boolean;
  /** True while the fight is held and this fighter is being hurt, as in a hit stop. */
  readonly trembles: boolean;
}

/** Frames from one breath to the next. */
export const BREATH_FRAMES = 40;
/** Height of an average body, and the y of its middle, in stage pixels from the feet. */
const [BODY_HEIGHT, MIDDLE_Y] = [70, -35];
/** Hair, cloaks and luggage hang behind this x and swing after the body. Weapons are in front of it. */
const BACK_X = -5;
/** Horizontal scale of the body in each frame of a turn. The negative one mirrors it, so that it faces the old way. */
const TURN_SCALES = [-0.78, 0.8, 0.94];
/** How far the dent of a hit extends up and down, as a share of the body height. */
const DENT_REACH = 0.34;
/**
 * How light and heavy hits deform a body: depth of the dent in pixels, its growth factor per frame of hit stop, shake
 * in pixels, and the speed with which the body stretches afterwards.
 */
const LIGHT_HIT = { deep: 7, deeper: 1, tremor: 1.8, lengthens: 0 };
const HEAVY_HIT = { deep: 10, deeper: 1.035, tremor: 4.4, lengthens: 0.13 };
/** Lean of a body that is stunned in the air, in pixels from the feet to the head. */
const AIR_STUN_LEAN = -22;

/** Idle movement in stage pixels: bend of the knees, shift of the weight, rise of the hands, nod of the head. */
const IDLE_PX = { give: 2.6, over: 2.2, hands: 1.7, head: 1.1 };
/** Heights of the knees and the hips, as shares of the body height. Bent knees lower everything above the hips. */
const [KNEE, HIP] = [0.22, 0.42];

/** A damped spring: its value swings to the target and a little beyond. */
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
 * Bends the picture of a body: it breathes, stretches in a fall, flattens on landing, and loose hair and clothes
 * follow late. This changes only what is drawn, never the fight.
 */
export class BodyMotion {
  /** The breath: its phase in radians, its value from -1 (out) to 1 (in), and its depth. */
  private phase: number;
  private breath = 0;
  private depth = 1;
  /** Strength of the idle movement, from 0 to 1. It grows slowly at rest and ends quickly. */
  private ready = 0;
  private readonly length = new Spring(0.24, 0.72);
  private readonly behind = { x: new Spring(0.2, 0.76), y: new Spring(0.2, 0.76) };
  private facing = 0;
  /** Frames since the last turn began. */
  private turned = TURN_SCALES.length;
  /** Lean in pixels from the feet to the head. On the ground the feet stay in place, in the air the middle. */
  private readonly lean = new Spring(0.3, 0.7);
  /** How the last hit deforms the body. */
  private hit = LIGHT_HIT;
  /** The dent of the last hit: its depth in pixels, and its height as a share of the body height. */
  private readonly dent = new Spring(0.3, 0.66);
  private dentHeight = 0;
  private wasInAir = false;
  private fall = 0;
  /** The y that stays in place when the body stretches: the feet, or in the air the middle. */
  private about = 0;
  private tremor = 0;

  /** `seed` shifts the phase, so that two fighters do not breathe in step. */
  constructor(seed = 0) {
    this.phase = seed * 2.4;
  }

  /** True from the second frame of a turn to its last. */
  get isTurning(): boolean {
    return this.turned > 0 && this.turned < TURN_SCALES.length;
  }

  /** Moves the body on by one frame. */
  step({ dx, dy, inAir, rests, guards, reels, trembles }: BodyState): void {
    this.turned++;
    this.tremor = trembles ? -(this.tremor || this.hit.tremor) * 0.88 : 0;
    if (trembles) {
      this.dent.value *= this.hit.deeper;
      return;
    }
    this.phase += (Math.PI * 2) / BREATH_FRAMES;
    this.depth += ((rests ? 1 : 0.35) - this.depth) * 0.15;
    this.breath = Math.sin(this.phase) * this.depth;
    this.ready += ((rests ? 1 : 0) - this.ready) * (rests ? 0.06 : 0.6);
    if (this.wasInAir !== inAir) this.length.push(inAir ? 0.05 : -0.07 - Math.min(0.05, this.fall * 0.004));
    this.wasInAir = inAir;
    this.fall = Math.abs(dy);
    this.about += ((inAir ? MIDDLE_Y : 0) - this.about) * 0.5;
    this.length.step(inAir ? Math.min(0.1, this.fall * 0.007) : 0);
    this.lean.step(guards ? clamp(dx * 1.2, -9, 9) : reels && inAir ? AIR_STUN_LEAN : 0);
    this.dent.step();
    this.behind.x.step(clamp(-dx * 0.7, -7, 7));
    this.behind.y.step(clamp(-dy * 0.6, -8, 8));
  }

  /** Called before each drawing. A new `direct` starts a turn; it is one frame shorter for a busy fighter. */
  face(direct: number, isFree: boolean): void {
    if (this.facing && direct !== this.facing) this.turned = isFree ? 0 : 1;
    this.facing = direct;
  }

  /** Dents the body where it was hit. `y` counts from the feet; `direct` is -1 for a hit from the front. */
  reactToHit(y: number, direct: number, isHeavy = false): void {
    this.hit = isHeavy ? HEAVY_HIT : LIGHT_HIT;
    this.tremor = 0;
    this.dentHeight = clamp(-y / BODY_HEIGHT, 0.3, 1);
    this.dent.value = this.hit.deep * direct;
    // The body stretches only after the hit stop.
    this.length.push(this.hit.lengthens);
  }

  /** Moves the points of the picture: x and y of each in turn, measured from the feet. */
  readonly bend = (points: Float32Array): void => {
    const { about, behind, breath, phase, tremor } = this;
    const longer = this.length.value;
    const broad = TURN_SCALES[this.turned] ?? 1;
    const lean = this.lean.value;
    const dent = this.dent.value;
    const ready = this.ready;
    const sunk = (0.5 - 0.5 * Math.cos(phase)) * IDLE_PX.give * ready;
    const over = Math.sin(phase / 2) * IDLE_PX.over * ready;
    const hands = Math.sin(phase - 1) * IDLE_PX.hands * ready;
    const nod = Math.sin(phase - 1.4) * IDLE_PX.head * ready;
    let row = Number.NaN;
    let [height, scale, shift, rise, reach] = [0, 1, 0, 0, 0];
    for (let i = 0; i < points.length; i += 2) {
      const x = points[i];
      const y = points[i + 1];
      // Ten points in a row have the same y: all values that depend on it are calculated once per row.
      if (y !== row) {
        row = y;
        height = clamp(-y / BODY_HEIGHT, 0, 1.3);
        const chest = Math.max(0, 1 - ((height - 0.62) / 0.3) ** 2);
        const struck = Math.max(0, 1 - ((height - this.dentHeight) / DENT_REACH) ** 2);
        const low = Math.min(1, height / HIP);
        const knee = height > 0 ? Math.max(0, 1 - ((height - KNEE) / 0.2) ** 2) : 0;
        scale = broad * (1 + breath * chest * 0.032 - longer * 0.7);
        shift = tremor + lean * (height + about / BODY_HEIGHT) + dent * struck;
        shift += over * low + sunk * knee * 0.7 + nod * clamp((height - 0.8) * 6, 0, 1);
        rise = about + (y - about) * (1 + longer) - height * breath * 1.9 + sunk * low * low;
        reach = hands * clamp((height - 0.35) * 4, 0, 1);
      }
      points[i] = x * scale + shift;
      points[i + 1] = rise + reach * clamp((x - 8) / 10, 0, 1);
      if (x >= BACK_X || height === 0) continue;
      const loose = Math.min(1.3, ((BACK_X - x) / 24) ** 1.5);
      const wind = Math.sin(phase + x * 0.09 + y * 0.05 - 1.2);
      points[i] += (behind.x.value + wind * 1.7) * loose;
      points[i + 1] += (behind.y.value + wind * 0.9) * loose;
    }
  };
}
