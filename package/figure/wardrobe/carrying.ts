import { clamp } from '../../../src/engine/clamp';
import type { Ink, Path, Pt } from '../../art/Ink';
import type { Body, Part } from '../Look';
import { Space } from '../Space';
import { DARK } from './materials';

/** How much of a stoop a load on the back takes part in; who lies lies with it. */
const upright = (turn: number): number =>
  turn - clamp(turn, -50, 50) * 0.6 * clamp((85 - Math.abs(turn)) / 30, 0, 1);

/** Where something hangs on the back that stands out `deep` behind it: nearly plumb, and never in the ground. */
export function onBack({ chest, size }: Body, deep: number): Space {
  const load = new Space(chest.x, chest.y, upright(chest.turn), size);
  return aboveGround(load, [
    [-deep, -8],
    [-deep, 8],
  ]);
}

/** The same place, or one so high that none of these points of it lies in the ground. */
export function aboveGround(place: Space, points: readonly Pt[]): Space {
  const low = Math.max(...points.map(([x, y]) => place.at(x, y)[1]));
  return low > 0 ? new Space(place.x, place.y - low, place.turn, place.size) : place;
}

/** Anything drawn along the hand that holds it: 0, 0 is the fist, x leads away from it. The ground is heeded already. */
export const inHand = (draw: (ink: Ink, hand: Space, body: Body) => void, far = false): Part => ({
  after: far ? 'farArm' : 'held',
  inFarHand: far,
  draw: (ink, body) => draw(ink, far ? body.farHand : body.hand, body),
});

/** Something round that hangs in the air or from a hand stays above the ground. */
export const above = ([x, y]: Pt, deep: number, size: number): Space =>
  new Space(x, Math.min(y, -deep * size), 0, size);

/** Wire, string, hose: too thin for a shape, but with an outline. */
export function wire(ink: Ink, path: Path, color: string, width: number): void {
  ink.line(path, DARK, width + ink.lineWidth * 1.8);
  ink.line(path, color, width);
}
