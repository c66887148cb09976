import type { Pt } from '../art/Ink';

export type Face = 'calm' | 'fierce' | 'shout' | 'hurt' | 'smile' | 'shut';

/** How a body stands, in pixels of a figure 68 high. Hands are told from the chest, feet from the ground below it. */
export interface Pose {
  readonly hip: Pt;
  /** Of the trunk, degrees forward from upright. */
  readonly lean: number;
  readonly head: number;
  /** The hand nearer to us holds what the fighter holds. */
  readonly near: Pt;
  readonly far: Pt;
  readonly front: Pt;
  readonly back: Pt;
  /** Where the held thing points: 0 forward, 90 down. */
  readonly arm: number;
  readonly face: Face;
  /** Hands that hold nothing are spread. */
  readonly open?: boolean;
}

const NUMBERS = ['lean', 'head', 'arm'] as const;
const POINTS = ['hip', 'near', 'far', 'front', 'back'] as const;

/** A pose on the way from one to the other. The face changes half-way. */
export function between(from: Pose, to: Pose, share: number): Pose {
  if (share <= 0) return from;
  if (share >= 1) return to;
  const { face, open } = share < 0.5 ? from : to;
  const mixed: Record<string, unknown> = { face, open };
  for (const key of NUMBERS) mixed[key] = from[key] + (to[key] - from[key]) * share;
  for (const key of POINTS) mixed[key] = from[key].map((value, i) => value + (to[key][i] - value) * share);
  return mixed as unknown as Pose;
}

/** How far two poses lie apart, in pixels that the eye would notice. */
export function distance(a: Pose, b: Pose): number {
  let most = Math.max(Math.abs(a.lean - b.lean) * 0.35, Math.abs(a.head - b.head) * 0.15);
  most = Math.max(most, Math.abs(a.arm - b.arm) * 0.35);
  for (const key of POINTS) {
    most = Math.max(most, Math.abs(a[key][0] - b[key][0]), Math.abs(a[key][1] - b[key][1]));
  }
  return most;
}
