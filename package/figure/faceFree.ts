import type { Pt } from '../art/Ink';
import { type Look, sizeOf } from './Look';
import type { Pose } from './Pose';
import { stanceOf, stretchesHeld } from './stance';

/** A tool or forearm nearer than this to the middle of the face hides it, in pixels of a figure 68 high. */
const FACE_RADIUS = 6;
/** Turns of the tool in degrees and drops of the hand in pixels, tried in this order: the smallest change wins. */
const TURNS = [0, -15, 15, -30, 30, -45, 45, -60, 60];
const DROPS = [0, 5, 10, 15, 20];

/** Turns the held thing aside if it hides the face during a hit. */
export const faceFree = (hit: Pose, look: Look): Pose => aside(hit, look, [0], false);

/**
 * Does the same as `faceFree` for a recovery pose. That pose is seen longer, so the forearm mustn't hide the face
 * either. For this the hand may also be lowered.
 */
export const faceShown = (follow: Pose, look: Look): Pose => aside(follow, look, DROPS, true);

function aside(pose: Pose, look: Look, drops: readonly number[], armToo: boolean): Pose {
  for (const drop of drops) {
    for (const turn of TURNS) {
      const near: Pt = [pose.near[0], pose.near[1] + drop];
      const other = turn || drop ? { ...pose, near, arm: pose.arm + turn } : pose;
      if (!isHidden(other, look, armToo)) return other;
    }
  }
  return pose;
}

export function isHidden(pose: Pose, look: Look, armToo: boolean): boolean {
  const size = sizeOf(look);
  const { head, hand, near } = stanceOf({ ...pose, strikes: true }, look, size);
  const face = head.at(4, 2);
  const isBefore = (from: Pt, to: Pt) => distanceTo(face, from, to) < FACE_RADIUS * size;
  return (
    stretchesHeld(look).some(({ from, to }) => isBefore(hand.at(from, 0), hand.at(to, 0))) ||
    (armToo && isBefore(near.joint, near.end))
  );
}

/** Returns the distance from a point to a line segment. */
function distanceTo([x, y]: Pt, [ax, ay]: Pt, [bx, by]: Pt): number {
  const [dx, dy] = [bx - ax, by - ay];
  const share = Math.max(0, Math.min(1, ((x - ax) * dx + (y - ay) * dy) / (dx * dx + dy * dy || 1)));
  return Math.hypot(x - ax - share * dx, y - ay - share * dy);
}
