import { clamp } from '../../src/engine/clamp';
import { radians } from '../art/forms';
import type { Pt } from '../art/Ink';
import { type Pose, TIPTOE } from './Pose';
import type { Joints } from './rig';

/** How a drawing is moved, turned and bent to follow the body without a new drawing. */
export interface Reshape {
  readonly x: number;
  readonly y: number;
  /** Degrees, about the point between the feet. */
  readonly turn: number;
  /** How far it leans forward for each pixel of height, and how much taller it gets. The ground line stays in place. */
  readonly slant: number;
  readonly taller: number;
}

const UNCHANGED: Reshape = { x: 0, y: 0, turn: 0, slant: 0, taller: 1 };
/** Limits beyond which a body looks like rubber. */
const MAX_BEND = { slant: 0.16, taller: 0.08, turn: 16 };

/** A pose and the joints that follow from it. */
export interface Stance {
  readonly pose: Pose;
  readonly joints: Joints;
}

const stands = ({ pose }: Stance): boolean =>
  Math.abs(pose.lean) < 60 && Math.max(pose.front[1], pose.back[1]) > -TIPTOE;
const flies = ({ pose }: Stance): boolean => Math.max(pose.front[1], pose.back[1]) < -TIPTOE;

export function reshapeOf(drawn: Stance, now: Stance): Reshape {
  if (drawn.pose === now.pose) return UNCHANGED;
  if (stands(drawn) && stands(now)) return leaning(spineOf(drawn.joints), spineOf(now.joints));
  return flies(drawn) && flies(now) ? turning(drawn.joints, now.joints) : UNCHANGED;
}

const spineOf = ({ head, chest, hips }: Joints): Pt[] => [
  [head.x, head.y],
  [chest.x, chest.y],
  [hips.x, hips.y],
];

function leaning(drawn: readonly Pt[], now: readonly Pt[]): Reshape {
  let [aside, up, squares] = [0, 0, 0];
  drawn.forEach(([x, y], i) => {
    aside += (x - now[i][0]) * y;
    up += now[i][1] * y;
    squares += y * y;
  });
  const slant = clamp(aside / squares, -MAX_BEND.slant, MAX_BEND.slant);
  return {
    ...UNCHANGED,
    slant: round(slant, 60),
    taller: 1 + round(clamp(up / squares - 1, -MAX_BEND.taller, MAX_BEND.taller), 60),
  };
}

function turning({ neck, hips }: Joints, now: Joints): Reshape {
  const angle = (a: Pt, { x, y }: { x: number; y: number }) => Math.atan2(a[1] - y, a[0] - x);
  const wished = ((angle(now.neck, now.hips) - angle(neck, hips)) * 180) / Math.PI;
  const turn = Math.round(clamp(((wished + 540) % 360) - 180, -MAX_BEND.turn, MAX_BEND.turn));
  const [x, y] = turned([hips.x, hips.y], turn);
  return { ...UNCHANGED, turn, x: Math.round(now.hips.x - x), y: Math.round(now.hips.y - y) };
}

const round = (value: number, parts: number): number => Math.round(value * parts) / parts;

function turned([x, y]: Pt, turn: number): Pt {
  const [sin, cos] = [Math.sin(radians(turn)), Math.cos(radians(turn))];
  return [x * cos - y * sin, x * sin + y * cos];
}

/**
 * Returns how far head, hands, feet and tool are from their places after the drawing was bent: the largest distance, in
 * pixels of a figure 68 high.
 */
export function farFrom(drawn: Stance, now: Stance): number {
  if (drawn.pose.unfolded !== now.pose.unfolded || String(drawn.pose.hands) !== String(now.pose.hands))
    return Number.POSITIVE_INFINITY;
  const { x, y, turn, slant, taller } = reshapeOf(drawn, now);
  const wanted = marksOf(now.joints);
  const far = Math.max(
    ...marksOf(drawn.joints).map(([px, py], i) => {
      const [tx, ty] = turned([px - py * slant, py * taller], turn);
      return Math.hypot(tx + x - wanted[i][0], ty + y - wanted[i][1]);
    }),
  );
  return far / now.joints.chest.size;
}

/** Assumed length of a held tool: a turn of the wrist shows at its end. */
const TOOL_LENGTH = 18;

const marksOf = ({ head, hand, farHand, front, back }: Joints): Pt[] => [
  head.at(0, -5),
  hand.at(TOOL_LENGTH, 0),
  [hand.x, hand.y],
  [farHand.x, farHand.y],
  front.end,
  back.end,
];
