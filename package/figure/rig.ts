import { clamp } from '../../src/engine/clamp';
import { radians } from '../art/forms';
import type { Pt } from '../art/Ink';
import { bowOf, type Pose, TIPTOE } from './Pose';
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
  readonly kind: 'arm' | 'leg';
  /** To which side the joint gives. */
  readonly side: 1 | -1;
  /** Of a foot that stands: how far its heel has come up, in degrees. */
  readonly heel?: number;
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
  /** The far hand helps to hold what the near one swings, behind the body or where one sees its fingers. */
  readonly helps?: 'behind' | 'before';
}

export function solve(pose: Pose, build: Build, size: number): Joints {
  // Who lies rests on his back, however broad it is.
  const back = Math.abs(Math.sin(radians(pose.lean))) * (build.waist + 0.8);
  const longest = 28.3 * build.legs;
  const wished = Math.max(Math.min(pose.hip[1] * build.legs, -back), highest(pose, longest));
  const hip: Pt = [pose.hip[0] * size, Math.min(wished, lowest(pose, build)) * size];
  const bow = bowOf(pose);
  // Bent over, one keeps the hips under oneself; whoever falls back takes them along.
  const falls = clamp((-pose.lean - 50) / 30, 0, 1);
  const hips = new Space(hip[0], hip[1], pose.lean * (0.55 + 0.4 * falls) - bow * 0.5, size);
  // The spine is a bow, not a stick: its lower half follows the hips, its upper half the shoulders.
  const waist = new Space(hip[0], hip[1], pose.lean - bow * 0.7, size).at(0, -7.5 * build.trunk);
  const shoulder = new Space(waist[0], waist[1], pose.lean + bow * 0.6, size).at(0, -9 * build.trunk);
  const chest = new Space(shoulder[0], shoulder[1], pose.lean + bow * 0.6, size);
  const neck = chest.at(0.8, -3.2);
  // The head keeps its balance: it takes part in only half of what the trunk does.
  const headTurn = pose.lean * 0.5 + pose.head;
  const skull = new Space(neck[0], neck[1], headTurn, size);
  const [hx, hy] = skull.at(1.6, -6.2 * build.head);
  const reach = (hand: Pt): Pt => [
    shoulder[0] + hand[0] * build.arms * size,
    Math.min(shoulder[1] + hand[1] * build.arms * size, -build.hand * size),
  ];
  // Shoulders turn with what the hands do: forward into a blow, back for a swing.
  const arm = (x: number, hand: Pt) => {
    const root = chest.at(x + clamp(hand[0] * 0.24, -3.4, 3.4), 0.8);
    const target = reach(hand);
    // Raised behind the head, an elbow points back and leaves the face free.
    const isBack = target[1] < root[1] && target[0] < root[0] + 2 * size;
    const side = isBack ? -1 : 1;
    return bend('arm', root, target, 10.4 * build.arms * size, 10.2 * build.arms * size, side);
  };
  const leg = (root: Pt, [x, y]: Pt): Limb => {
    const to = ([ax, ay]: Pt) =>
      bend('leg', root, [ax * size, ay * size], 14.6 * build.legs * size, 14 * build.legs * size, -1);
    if (y <= -TIPTOE) return to([x, y - 2.6]);
    const flat = to(ankleOf(x, 0, build));
    // An ankle bends only so far; then the heel comes up.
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

/** Hips come down until both feet that stand reach the ground where the pose has put them: nothing floats or slides. */
function highest({ hip: [x], front, back }: Pose, longest: number): number {
  const heights = [front, back]
    .filter(([, y]) => y > -TIPTOE)
    .map(([foot]) => {
      // A heel that comes up lends the leg behind some length.
      const aside = Math.max(0, foot > x ? foot - x : x - foot - 5);
      return -2.4 - Math.sqrt(Math.max(25, longest * longest - aside * aside));
    });
  return Math.max(Number.NEGATIVE_INFINITY, ...heights);
}

/** Who kneels stands on his knees and who sits on his seat, not in the ground. */
function lowest({ hip: [x], front, back }: Pose, { legs, leg }: Build): number {
  const kneels = [front, back].some(([foot, y]) => y > -TIPTOE && x - foot > 8);
  return kneels ? -14.8 * legs - leg * 0.9 : -leg * 1.1 - 0.5;
}

/** Where the foot bends, from the ankle. */
export const BALL: Pt = [4.4, 2.7];

const tiptoe = (y: number): number => (Math.asin(Math.min(1, -y / 5.4)) * 180) / Math.PI;

function ankleOf(x: number, heel: number, { foot }: Build): Pt {
  const [bx, by] = [BALL[0] * foot, BALL[1] * foot];
  return new Space(x + bx, 0.1, heel).at(-bx, -by);
}

/** Two bones between a root and as near to a target as they reach; `side` says to which side the joint gives. */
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
