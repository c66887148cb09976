import { clamp } from '../../../src/engine/clamp';
import type { Ink, Path, Pt } from '../../art/Ink';
import type { Body, Part } from '../Look';
import { Space } from '../Space';
import { DARK } from './materials';

/** A load on the back leans less than the body, unless the fighter lies down. */
const upright = (turn: number): number =>
  turn - clamp(turn, -50, 50) * 0.6 * clamp((85 - Math.abs(turn)) / 30, 0, 1);

/** Returns the space of a load that stands out `deep` behind the back: nearly upright, and never in the ground. */
export function onBack({ chest, size }: Body, deep: number): Space {
  const load = new Space(chest.x, chest.y, upright(chest.turn), size);
  return aboveGround(load, [
    [-deep, -8],
    [-deep, 8],
  ]);
}

/** Returns the space, raised if needed until none of the points is in the ground. */
export function aboveGround(place: Space, points: readonly Pt[]): Space {
  const low = Math.max(...points.map(([x, y]) => place.at(x, y)[1]));
  return low > 0 ? new Space(place.x, place.y - low, place.turn, place.size) : place;
}

/**
 * A thing drawn along the hand that holds it: 0, 0 is the fist, x points away from it. It is already above the ground.
 */
export const inHand = (draw: (ink: Ink, hand: Space, body: Body) => void, far = false): Part => ({
  after: far ? 'farArm' : 'held',
  inFarHand: far,
  draw: (ink, body) => draw(ink, far ? body.farHand : body.hand, body),
});

/** The broad part of a held thing, measured from the fist: the head of a spoon, a tray, a pan. */
interface Broad {
  readonly at: Pt;
  readonly radius: number;
}

/** Like `inHand`, for a thing that could hide the face: it turns aside. */
export const broadInHand = (
  { far = false, ...broad }: Broad & { readonly far?: boolean },
  draw: (ink: Ink, hand: Space, body: Body) => void,
): Part => inHand((ink, hand, body) => draw(ink, far ? hand : besideFace(hand, body.head, broad), body), far);

/** The part of a head that the face takes up. */
const FACE = { at: [3, 0.6] as Pt, radius: 5 };
/** Degrees by which the wrist turns at each try. */
const WRIST_STEP = 6;
/** The most that a wrist turns, in degrees. */
const MAX_WRIST_TURN = 84;

/** Turns the wrist until the held thing no longer hides the face, or as far as it can. */
export function besideFace(hand: Space, head: Space, { at, radius }: Broad): Space {
  const [fx, fy] = head.at(...FACE.at);
  const enough = radius * hand.size + FACE.radius * head.size;
  const away = (held: Space): number => {
    const [x, y] = held.at(...at);
    return Math.hypot(x - fx, y - fy);
  };
  let best = hand;
  for (let turn = WRIST_STEP; turn <= MAX_WRIST_TURN && away(best) < enough; turn += WRIST_STEP)
    for (const way of [1, -1]) {
      const other = new Space(hand.x, hand.y, hand.turn + way * turn, hand.size);
      const isInGround = other.at(...at)[1] > -radius * hand.size;
      if (!isInGround && away(other) > away(best)) best = other;
    }
  return best;
}

/** Moves a point of hanging cloth beside the face if it would hide it. `half` is half the cloth's thickness. */
export function pastFace([x, y]: Pt, head: Space, half: number): Pt {
  const [fx, fy] = head.at(...FACE.at);
  const room = FACE.radius * head.size + half;
  const aside = Math.sqrt(Math.max(0, room * room - (y - fy) ** 2));
  return Math.abs(x - fx) < aside ? [fx + (x < fx ? -aside : aside), y] : [x, y];
}

/** Returns a space for something round, kept above the ground. */
export const above = ([x, y]: Pt, deep: number, size: number): Space =>
  new Space(x, Math.min(y, -deep * size), 0, size);

/** Draws wire, string or hose: too thin for a shape, but with an outline. */
export function wire(ink: Ink, path: Path, color: string, width: number): void {
  ink.line(path, DARK, width + ink.lineWidth * 1.8);
  ink.line(path, color, width);
}
