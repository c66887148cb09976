import { clamp } from '../../src/engine/clamp';
import { radians } from '../art/forms';
import type { Pt } from '../art/Ink';
import { bowOf, type Pose, TIPTOE } from './Pose';
import { Space } from './Space';

/** Measures of a body. Lengths are factors (1 is average); widths are half widths in pixels, for a figure 68 pixels high. */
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
  readonly kind: 'arm' | 'leg';
  /** The side to which the joint bends. */
  readonly side: 1 | -1;
  /** How far the heel of a standing foot is raised, in degrees. */
  readonly heel?: number;
}

/** Where the parts of a body are. */
export interface Joints {
  readonly near: Limb;
  readonly far: Limb;
  readonly front: Limb;
  readonly back: Limb;
  readonly neck: Pt;
  /** 0, 0 is the middle of the skull. */
  readonly head: Space;
  /** 0, 0 is between the shoulders, y runs down the spine. */
  readonly chest: Space;
  readonly hips: Space;
  /** 0, 0 is in the fist, x runs along the held thing. */
  readonly hand: Space;
  readonly farHand: Space;
  /** Set if both hands hold the tool: whether the far hand is drawn behind the body or in front of it. */
  readonly helps?: 'behind' | 'before';
}

/** Returns where the parts of a body are in a pose. */
export function solve(pose: Pose, build: Build, size: number): Joints {
  // A lying body rests on its back, however broad that is.
  const back = Math.abs(Math.sin(radians(pose.lean))) * (build.waist + 0.8);
  const longest = 28.3 * build.legs;
  const wished = Math.max(Math.min(pose.hip[1] * build.legs, -back), highest(pose, longest));
  const hip: Pt = [pose.hip[0] * size, Math.min(wished, lowest(pose, build)) * size];
  const bow = bowOf(pose);
  // The hips turn only partly with a body that leans forward, but almost fully with one that falls back.
  const falls = clamp((-pose.lean - 50) / 30, 0, 1);
  const hips = new Space(hip[0], hip[1], pose.lean * (0.55 + 0.4 * falls) - bow * 0.5, size);
  // The spine is curved: its lower half follows the hips, its upper half the shoulders.
  const waist = new Space(hip[0], hip[1], pose.lean - bow * 0.7, size).at(0, -7.5 * build.trunk);
  const shoulder = new Space(waist[0], waist[1], pose.lean + bow * 0.6, size).at(0, -9 * build.trunk);
  const chest = new Space(shoulder[0], shoulder[1], pose.lean + bow * 0.6, size);
  const neck = chest.at(0.8, -3.2);
  // The head keeps its balance: it takes over only half of the trunk's lean.
  const headTurn = pose.lean * 0.5 + pose.head;
  const skull = new Space(neck[0], neck[1], headTurn, size);
  const [hx, hy] = skull.at(1.6, -6.2 * build.head);
  const reach = (hand: Pt): Pt => [
    shoulder[0] + hand[0] * build.arms * size,
    Math.min(shoulder[1] + hand[1] * build.arms * size, -build.hand * size),
  ];
  // Each shoulder moves forward or back with its hand.
  const arm = (x: number, hand: Pt) => {
    const root = chest.at(x + clamp(hand[0] * 0.24, -3.4, 3.4), 0.8);
    const target = reach(hand);
    // When the hand is raised behind the head, the elbow points back and leaves the face free.
    const isBack = target[1] < root[1] && target[0] < root[0] + 2 * size;
    const side = isBack ? -1 : 1;
    return bend('arm', root, target, 10.4 * build.arms * size, 10.2 * build.arms * size, side);
  };
  const leg = (root: Pt, [x, y]: Pt): Limb => {
    const to = ([ax, ay]: Pt) =>
      bend('leg', root, [ax * size, ay * size], 14.6 * build.legs * size, 14 * build.legs * size, -1);
    if (y <= -TIPTOE) return to([x, y - 2.6]);
    const flat = to(ankleOf(x, 0, build));
    // The heel rises when the ankle can't bend any further.
    const heel = Math.max(turnOf(flat.end, flat.joint) + 90 - 36, tiptoe(y));
    return { ...to(ankleOf(x, heel, build)), heel };
  };
  const near = arm(-0.36 * build.shoulders, pose.near);
  const far = arm(0.42 * build.shoulders, pose.far);
  return {
    near,
    far,
    front: leg(hips.at(0.34 * build.hips, 0.4), pose.front),
    back: leg(hips.at(-0.34 * build.hips, 0.4), pose.back),
    neck,
    head: new Space(hx, hy, headTurn, size * build.head),
    chest,
    hips,
    hand: new Space(near.end[0], near.end[1], pose.arm, size),
    farHand: new Space(far.end[0], far.end[1], turnOf(far.joint, far.end), size),
  };
}

/**
 * Returns how high the hips can be so that both standing feet reach the ground where the pose puts them. Above that,
 * feet would float or slide.
 */
function highest({ hip: [x], front, back }: Pose, longest: number): number {
  const heights = [front, back]
    .filter(([, y]) => y > -TIPTOE)
    .map(([foot]) => {
      // A raised heel makes the leg behind a little longer.
      const aside = Math.max(0, foot > x ? foot - x : x - foot - 5);
      return -2.4 - Math.sqrt(Math.max(25, longest * longest - aside * aside));
    });
  return Math.max(Number.NEGATIVE_INFINITY, ...heights);
}

/**
 * Returns how low the hips can be: a kneeling body rests on its knees, a sitting one on its seat, never in the ground.
 */
function lowest({ hip: [x], front, back }: Pose, { legs, leg }: Build): number {
  const kneels = [front, back].some(([foot, y]) => y > -TIPTOE && x - foot > 8);
  return kneels ? -14.8 * legs - leg * 0.9 : -leg * 1.1 - 0.5;
}

/** The ball of the foot, where it bends, measured from the ankle. */
export const BALL: Pt = [4.4, 2.7];

const tiptoe = (y: number): number => (Math.asin(Math.min(1, -y / 5.4)) * 180) / Math.PI;

function ankleOf(x: number, heel: number, { foot }: Build): Pt {
  const [bx, by] = [BALL[0] * foot, BALL[1] * foot];
  return new Space(x + bx, 0.1, heel).at(-bx, -by);
}

/**
 * Bends a limb of two bones from its root towards a target, as far as it reaches. `side` is the side to which the joint
 * bends.
 */
function bend(
  kind: Limb['kind'],
  root: Pt,
  target: Pt,
  upper: number,
  lower: number,
  side: Limb['side'],
): Limb {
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
    kind,
    side,
  };
}

export const turnOf = (from: Pt, to: Pt): number =>
  (Math.atan2(to[1] - from[1], to[0] - from[0]) * 180) / Math.PI;
