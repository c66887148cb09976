import { radians } from '../../art/forms';
import type { FormName } from './forms';

/** How a picture is put down, in shares of the form: all of it costs no new one. */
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
  /** 0 at the fighter, 1 where it strikes. */
  readonly near?: number;
}

export interface Motion {
  /** It is whole from its first moment on, only smaller: that costs no picture of its own. */
  readonly isWhole?: true;
  /** So many frames before its first blow it is seen at the earliest. */
  readonly notice?: number;
  /** `left` frames before the first blow, `room` of them in all. */
  comes(left: number, room: number): Place;
  /** `since` the last blow, and how many frames `until` the next. */
  strikes(since: number, until: number): Place;
  /** Goes whole, from 0 to 1, instead of falling apart. */
  leaves?(share: number): Place;
}

/** What stands on the ground shoots up with every blow. */
const shootUp = (since: number): Place => ({ high: [1.12, 1.05, 0.97][since] ?? 1 });

/** What brews for long begins small beside him. */
const GROWS: Motion = {
  isWhole: true,
  comes: (left, room) => {
    if (left <= 2) return {};
    const share = room > 8 ? 0.3 + 0.5 * (1 - left / room) : 0.7;
    return { size: share, near: room > 8 ? share : 1 };
  },
  strikes: shootUp,
};

/** Comes from behind him, gallops on the spot where it hurts, and is off on the other side. */
const RUNS: Motion = {
  notice: 10,
  comes: (left) => ({ ahead: -0.11 * left, lift: left % 4 < 2 ? 0.04 : 0 }),
  strikes: (since) => ({ ahead: since === 0 ? 0.03 : 0, lift: since % 6 < 3 ? 0 : 0.035 }),
  leaves: (share) => ({ ahead: 0.1 + share * share * 1.7, lift: (share * 9) % 2 < 1 ? 0.04 : 0 }),
};

/** Rolls in, rears up before each blow, and comes down with it. */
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

/** Comes down anew for every blow. */
const STAMPS: Motion = {
  notice: 10,
  comes: (left) => ({ lift: left <= 2 ? left * 0.22 : 0.5 + left * 0.05 }),
  strikes: (since, until) => {
    if (since < 2) return { high: since === 0 ? 0.92 : 1 };
    return { lift: until > 40 ? 0 : Math.min((since - 1) * 0.11, until * 0.14, 0.42) };
  },
};

/** Flat as a folded map, then wide open. */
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

/** Swept from where he stands to where it strikes. */
const SWEEPS: Motion = {
  notice: 7,
  comes: (left) => ({ wide: Math.max(0.25, 1 - left * 0.12), ahead: -Math.min(0.37, left * 0.06) }),
  strikes: (since) => ({ size: [1.12, 1.06][since] ?? 1, swing: since === 0 ? -3 : 0 }),
};

/** Tips over about its foot, slowly and then no longer slowly; where it lies it bounces. */
const FELLS: Motion = {
  notice: 18,
  comes: (left) => {
    const turn = 62 * (1 - left / 18) ** 2;
    const angle = radians(turn);
    // A swing is told about the upper end.
    return { swing: turn, ahead: Math.sin(angle) * 0.46 - 0.44, lift: Math.cos(angle) - 1 };
  },
  strikes: (since) => ({ lift: [0, 0.05, 0.08, 0.06, 0.02][since] ?? 0 }),
  // The street is steep.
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

/** These need no ground: they go along with a fighter who rises. All others stay on the street. */
const FLYING: readonly FormName[] = ['flock', 'stroke', 'fireworks', 'fan', 'canopy'];

export const isFlying = (form: FormName): boolean => FLYING.includes(form);

export const motionOf = (form: FormName): Motion => MOTIONS[form] ?? GROWS;
