import { radians } from '../../art/forms';
import type { FormName } from './forms';

/** How a drawing is moved and stretched, in shares of the form. None of this needs a new drawing. */
export interface Place {
  readonly size?: number;
  readonly wide?: number;
  readonly high?: number;
  /** Forwards, in widths. */
  readonly ahead?: number;
  /** Off the ground, in heights. */
  readonly lift?: number;
  /** In degrees, about its upper end. */
  readonly swing?: number;
  /** 0 at the fighter, 1 at the target. */
  readonly near?: number;
}

/** How a form appears, reacts to its hits, and disappears. */
export interface Motion {
  /** The form is complete from its first frame on, so that no extra drawings are needed while it appears. */
  readonly isWhole?: true;
  /** The form appears at most this many frames before its first hit. */
  readonly notice?: number;
  /** Returns the place `left` frames before the first hit. `room` is the time in which the form appears, in frames. */
  comes(left: number, room: number): Place;
  /** Returns the place `since` frames after the last hit and `until` frames before the next. */
  strikes(since: number, until: number): Place;
  /** Returns the place at a share of the end, for a form that leaves in one piece instead of falling apart. */
  leaves?(share: number): Place;
}

/** Forms that stand on the ground shoot up with every hit. */
const shootUp = (since: number): Place => ({ high: [1.12, 1.05, 0.97][since] ?? 1 });

/** If there is much time before the hit, the form starts small beside the fighter. */
const GROWS: Motion = {
  isWhole: true,
  comes: (left, room) => {
    if (left <= 2) return {};
    const share = room > 8 ? 0.3 + 0.5 * (1 - left / room) : 0.7;
    return { size: share, near: room > 8 ? share : 1 };
  },
  strikes: shootUp,
};

/** Comes from behind the fighter, gallops on the spot where it hits, and runs off on the other side. */
const RUNS: Motion = {
  notice: 10,
  comes: (left) => ({ ahead: -0.11 * left, lift: left % 4 < 2 ? 0.04 : 0 }),
  strikes: (since) => ({ ahead: since === 0 ? 0.03 : 0, lift: since % 6 < 3 ? 0 : 0.035 }),
  leaves: (share) => ({ ahead: 0.1 + share * share * 1.7, lift: (share * 9) % 2 < 1 ? 0.04 : 0 }),
};

/** Rolls in, rears up before each hit, and comes down with it. */
const SURGES: Motion = {
  notice: 12,
  comes: (left) => ({ ahead: -0.035 * left, high: Math.max(0.3, 1 - left * 0.07) }),
  strikes: (since, until) => {
    const rears = until < 5 ? (5 - until) * 0.03 : 0;
    return since < 4
      ? { ahead: [0.05, 0.06, 0.045, 0.02][since], high: [0.93, 0.9, 0.94, 0.98][since] }
      : { ahead: -rears * 0.4, high: 1 + rears };
  },
};

const SWINGS: Motion = {
  notice: 12,
  comes: (left) => ({ lift: (left / 12) ** 2 * 1.1 }),
  strikes: (since) => ({ swing: Math.sin(since * 0.55) * 11 * 0.93 ** since }),
  leaves: (share) => ({ lift: share * share * 1.5, swing: Math.sin(share * 7) * 5 }),
};

/** Comes down again for every hit. */
const STAMPS: Motion = {
  notice: 10,
  comes: (left) => ({ lift: left <= 2 ? left * 0.22 : 0.5 + left * 0.05 }),
  strikes: (since, until) => {
    if (since < 2) return { high: since === 0 ? 0.92 : 1 };
    return { lift: until > 40 ? 0 : Math.min((since - 1) * 0.11, until * 0.14, 0.42) };
  },
};

/** Flat like a folded map at first, then wide open. */
const UNFOLDS: Motion = {
  notice: 12,
  comes: (left) => ({ wide: left > 5 ? 0.12 : 1.05 - left * 0.16, high: left > 5 ? 1.1 - left * 0.07 : 1 }),
  strikes: (since) => ({ size: since === 0 ? 1.06 : 1 }),
  leaves: (share) => ({ wide: Math.max(0.05, 1 - share * 1.4), high: share > 0.6 ? 1.9 - share * 1.8 : 1 }),
};

/** Pushes up out of the ground. */
const RISES: Motion = {
  notice: 16,
  comes: (left) => ({ high: Math.max(0.08, 1 - left / 15) }),
  strikes: shootUp,
};

/** Sweeps from the fighter to the target. */
const SWEEPS: Motion = {
  notice: 7,
  comes: (left) => ({ wide: Math.max(0.25, 1 - left * 0.12), ahead: -Math.min(0.37, left * 0.06) }),
  strikes: (since) => ({ size: [1.12, 1.06][since] ?? 1, swing: since === 0 ? -3 : 0 }),
};

/** Tips over about its foot, slowly at first, and bounces where it lies. */
const FELLS: Motion = {
  notice: 18,
  comes: (left) => {
    const turn = 62 * (1 - left / 18) ** 2;
    const angle = radians(turn);
    // `swing` turns about the upper end, so the foot has to be moved back to its place.
    return { swing: turn, ahead: Math.sin(angle) * 0.46 - 0.44, lift: Math.cos(angle) - 1 };
  },
  strikes: (since) => ({ lift: [0, 0.05, 0.08, 0.06, 0.02][since] ?? 0 }),
  // The tree rolls away, because the street is steep.
  leaves: (share) => ({ ahead: share * share * 1.6 }),
};

const MOTIONS: Readonly<Partial<Record<FormName, Motion>>> = {
  bell: STAMPS,
  signs: STAMPS,
  stamp: STAMPS,
  lanterns: SWINGS,
  drying: SWINGS,
  toll: SWINGS,
  timber: FELLS,
  wave: SURGES,
  stall: UNFOLDS,
  pagoda: RISES,
  kiln: RISES,
  steps: RISES,
  geyser: RISES,
  stroke: SWEEPS,
  hand: RISES,
  dragon: RUNS,
  flock: RUNS,
  boar: RUNS,
  hound: RUNS,
  horses: RUNS,
  ox: RUNS,
  wheel: RUNS,
};

/** Forms that need no ground: they go up with a fighter who rises. All others stay on the street. */
const FLYING: readonly FormName[] = ['flock', 'stroke', 'fireworks', 'fan', 'canopy'];

export const isFlying = (form: FormName): boolean => FLYING.includes(form);

export const motionOf = (form: FormName): Motion => MOTIONS[form] ?? GROWS;
