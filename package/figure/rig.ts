import type { Pt } from '../art/Ink';
import type { Pose } from './Pose';
import { Space } from './Space';

/** Measures of a body, in pixels of a figure 68 high; half of what one sees across. */
export interface Build {
  readonly legs: number;
  readonly trunk: number;
  readonly arms: number;
  readonly head: number;
  readonly shoulders: number;
  readonly waist: number;
  readonly hips: number;
  readonly arm: number;
  readonly leg: number;
  readonly hand: number;
  readonly foot: number;
  /** How far the belly stands out. */
  readonly belly: number;
}

export interface Limb {
  readonly root: Pt;
  readonly joint: Pt;
  readonly end: Pt;
}

/** Where everything is. */
export interface Joints {
  readonly near: Limb;
  readonly far: Limb;
  readonly front: Limb;
  readonly back: Limb;
  readonly neck: Pt;
  /** Its 0, 0 is the middle of the skull. */
  readonly head: Space;
  /** 0, 0 between the shoulders, y down the spine. */
  readonly chest: Space;
  readonly hips: Space;
  /** 0, 0 in the fist, x along what it holds. */
  readonly hand: Space;
  readonly farHand: Space;
}

export function solve(pose: Pose, build: Build, size: number): Joints {
  // Who lies rests on his back, however broad it is.
  const back = Math.abs(Math.sin((pose.lean * Math.PI) / 180)) * (build.waist + 0.8);
  const hip: Pt = [pose.hip[0] * size, Math.min(pose.hip[1] * build.legs, -back) * size];
  const hips = new Space(hip[0], hip[1], pose.lean * 0.55, size);
  const trunk = new Space(hip[0], hip[1], pose.lean, size);
  const shoulder = trunk.at(0, -16.5 * build.trunk);
  const chest = new Space(shoulder[0], shoulder[1], pose.lean, size);
  const neck = chest.at(0.8, -3.2);
  // The head keeps its balance: it takes part in only half of what the trunk does.
  const headTurn = pose.lean * 0.5 + pose.head;
  const skull = new Space(neck[0], neck[1], headTurn, size);
  const [hx, hy] = skull.at(1.6, -6.2 * build.head);
  const reach = (hand: Pt): Pt => [
    shoulder[0] + hand[0] * build.arms * size,
    shoulder[1] + hand[1] * build.arms * size,
  ];
  // Shoulders turn with what the hands do: forward into a blow, back for a swing.
  const arm = (x: number, hand: Pt) => {
    const root = chest.at(x + Math.max(-3.4, Math.min(3.4, hand[0] * 0.24)), 0.8);
    const target = reach(hand);
    // Raised behind the head, an elbow points back and leaves the face free.
    const isBack = target[1] < root[1] && target[0] < root[0] + 2 * size;
    return bend(root, target, 10.4 * build.arms * size, 10.2 * build.arms * size, isBack ? -1 : 1);
  };
  const longest = 28.4 * build.legs * size;
  const leg = (root: Pt, [x, y]: Pt) => {
    const ankle = (y - 2.6) * size;
    // A foot on the ground stays there, and comes as near as it must.
    const down = ankle - root[1];
    const most = y > -3 && down < longest ? Math.sqrt(longest * longest - down * down) : longest;
    const aside = Math.max(-most, Math.min(most, x * size - root[0]));
    return bend(root, [root[0] + aside, ankle], 14.6 * build.legs * size, 14 * build.legs * size, -1);
  };
  const near = arm(-2, pose.near);
  const far = arm(2.4, pose.far);
  return {
    near,
    far,
    front: leg(hips.at(1.4, 0.4), pose.front),
    back: leg(hips.at(-1.4, 0.4), pose.back),
    neck,
    head: new Space(hx, hy, headTurn, size * build.head),
    chest,
    hips,
    hand: new Space(near.end[0], near.end[1], pose.arm, size),
    farHand: new Space(far.end[0], far.end[1], turnOf(far.joint, far.end), size),
  };
}

/** Two bones between a root and as near to a target as they reach; `side` says to which side the joint gives. */
function bend(root: Pt, target: Pt, upper: number, lower: number, side: 1 | -1): Limb {
  const [dx, dy] = [target[0] - root[0], target[1] - root[1]];
  const way = Math.hypot(dx, dy) || 0.01;
  const length = Math.max(Math.abs(upper - lower) + 0.5, Math.min(way, upper + lower - 0.15));
  const [ux, uy] = [dx / way, dy / way];
  const along = (upper * upper - lower * lower + length * length) / (2 * length);
  const aside = Math.sqrt(Math.max(0, upper * upper - along * along)) * side;
  return {
    root,
    joint: [root[0] + ux * along - uy * aside, root[1] + uy * along + ux * aside],
    end: [root[0] + ux * length, root[1] + uy * length],
  };
}

export const turnOf = (from: Pt, to: Pt): number =>
  (Math.atan2(to[1] - from[1], to[0] - from[0]) * 180) / Math.PI;
