import { clamp } from '../../src/engine/clamp';
import type { Pt } from '../art/Ink';

export type Face =
  'calm' | 'fierce' | 'shout' | 'hurt' | 'smile' | 'shut' | 'laugh' | 'proud' | 'sad' | 'wink';

/** What an empty hand does. */
export type Hand = 'fist' | 'rest' | 'open' | 'point';

/**
 * How a body stands, in pixels of a figure 68 high. Hands are measured from the chest, feet from the ground below it.
 */
export interface Pose {
  readonly hip: Pt;
  /** Degrees by which the trunk leans forward. */
  readonly lean: number;
  /** Degrees by which the head nods; below 0 it looks up. */
  readonly head: number;
  /** The hand nearer to the viewer. It holds the weapon or tool. */
  readonly near: Pt;
  readonly far: Pt;
  /** A foot up to 4 above the ground stands on its toes. */
  readonly front: Pt;
  readonly back: Pt;
  /** Direction of the held thing: 0 is forward, 90 down. */
  readonly arm: number;
  readonly face: Face;
  /** Bend of the spine in degrees: a round back, or below 0 a hollow one. Follows from `lean` when left out. */
  readonly bow?: number;
  readonly hands?: Hand | readonly [near: Hand, far: Hand];
  /** Turns the back to the opponent. */
  readonly turned?: boolean;
  /** The held thing is open: an umbrella, a fan. */
  readonly unfolded?: boolean;
  /** Puts weight into a strike: the other hand helps to hold something heavy. */
  readonly strikes?: boolean;
  /** How far the drawing is pressed together: 0.1 is a hard landing, below 0 a leap. */
  readonly squash?: number;
  /** Offset from the fighter's place, while on the way in or in the air. */
  readonly at?: Pt;
}

/** What a body shows besides its joints. */
export interface Gesture {
  readonly face: Face;
  readonly hands: readonly [near: Hand, far: Hand];
  /** The held thing is open. */
  readonly unfolded?: boolean;
}

/** Where the pose doesn't set the hands, a calm fighter lets them hang and all others make fists. */
export function gestureOf({ face, hands, unfolded }: Pose): Gesture {
  const usual: Hand = face === 'calm' || face === 'smile' || face === 'proud' ? 'rest' : 'fist';
  return { face, unfolded, hands: typeof hands === 'object' ? hands : [hands ?? usual, hands ?? usual] };
}

const NUMBERS = ['lean', 'head'] as const;
const POINTS = ['hip', 'near', 'far', 'front', 'back'] as const;
const FEET = ['front', 'back'] as const;
const NO_OFFSET: Pt = [0, 0];

/** A foot up to this height above the ground stands on its toes. */
export const TIPTOE = 4;

export const bowOf = ({ bow, lean }: Pose): number =>
  bow ?? (Math.abs(lean) > 60 ? Math.sign(lean) * 8 : clamp(lean * 0.5, -18, 18));

const mix = (a: number, b: number, share: number): number => a + (b - a) * share;

/** A held thing turns the given way for at most this many degrees, otherwise the other way round. */
const MAX_SWING_DEGREES = 200;
const swing = (from: number, to: number): number => {
  const way = (to - from) % 360;
  return Math.abs(way) > MAX_SWING_DEGREES ? way - Math.sign(way) * 360 : way;
};

/** Returns the pose at a share of the way between two. The face changes half-way, and feet step instead of sliding. */
export function between(from: Pose, to: Pose, share: number): Pose {
  if (share === 0) return from;
  if (share === 1) return to;
  const mixed: Record<string, unknown> = { ...(share < 0.5 ? from : to) };
  for (const key of NUMBERS) mixed[key] = mix(from[key], to[key], share);
  mixed.arm = from.arm + swing(from.arm, to.arm) * share;
  for (const key of POINTS) mixed[key] = from[key].map((value, i) => mix(value, to[key][i], share));
  for (const key of FEET) {
    const [px, py] = mixed[key] as Pt;
    mixed[key] = [px, Math.min(0, py)];
    const [way, high] = [Math.abs(to[key][0] - from[key][0]), Math.min(from[key][1], to[key][1])];
    if (way < 3 || high < -TIPTOE || share < 0 || share > 1) continue;
    mixed[key] = [px, py - Math.sin(Math.PI * share) * Math.min(6, way * 0.5)];
  }
  mixed.bow = mix(bowOf(from), bowOf(to), share);
  if (from.squash || to.squash) mixed.squash = mix(from.squash ?? 0, to.squash ?? 0, share);
  if (from.at || to.at) {
    const [[ax, ay], [bx, by]] = [from.at ?? NO_OFFSET, to.at ?? NO_OFFSET];
    mixed.at = [mix(ax, bx, share), mix(ay, by, share)];
  }
  return mixed as unknown as Pose;
}

/** How different two poses look, in pixels. */
export function distance(a: Pose, b: Pose): number {
  if (a.unfolded !== b.unfolded || String(a.hands) !== String(b.hands)) return Number.POSITIVE_INFINITY;
  let most = Math.max(Math.abs(a.lean - b.lean) * 0.35, Math.abs(a.head - b.head) * 0.15);
  const turned = Math.abs(a.arm - b.arm) % 360;
  most = Math.max(most, Math.min(turned, 360 - turned) * 0.35, Math.abs(bowOf(a) - bowOf(b)) * 0.2);
  for (const key of POINTS) {
    most = Math.max(most, Math.abs(a[key][0] - b[key][0]), Math.abs(a[key][1] - b[key][1]));
  }
  return most;
}
