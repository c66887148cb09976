import { clamp } from '../../../src/engine/clamp';
import { lerp } from '../../art/forms';
import { Path, type Pt } from '../../art/Ink';
import type { Body, Tail } from '../Look';

/** How cloth at the hips swings. All parts that hang there use this tail, so that they move as one. */
export const SWING: Tail = {
  name: 'swing',
  links: [6, 6, 6],
  fall: [0.1, 0.99],
  weight: 0.7,
  close: true,
  root: ({ hips }) => [hips.x, hips.y],
};
const SWING_LENGTH = SWING.links.reduce((sum, link) => sum + link, 0);
/** The farthest that cloth swings, in pixels: it is wide, so it moves less than a rope. */
const MAX_SWING = { aside: 8, up: 5 };

/** Returns how far a hem at this length lags behind, and how far the air lifts it. */
export function swung({ hips, tails, drag, size }: Body, length: number): Pt {
  const share = Math.min(1.25, (length / SWING_LENGTH) ** 1.5);
  const hung = tails[SWING.name];
  if (!hung) return [drag[0] * share, drag[1] * share];
  const [x, y] = hung[SWING.links.length];
  // Near the ground nothing swings.
  const room = clamp(-hips.y / size - 1, 0, SWING_LENGTH);
  const free = (room / SWING_LENGTH) ** 2 * share;
  return [
    clamp((x - hips.x) / size - SWING_LENGTH * SWING.fall[0], -MAX_SWING.aside, MAX_SWING.aside) *
      free *
      size,
    clamp(((y - hips.y) / size - room) * 0.4, -MAX_SWING.up, 0) * free * size,
  ];
}

/**
 * Converts a place on cloth to a point: across from -1 to 1, down from the shoulders at 0 over the belt at 1 to the hem
 * at 2.
 */
type Drape = (across: number, down: number) => Pt;

/**
 * Returns cloth that hangs from the shoulders. `more` is its distance from the body, `wide` half the width of its hem.
 * Patterns that are drawn on it move with it.
 */
export function drape(body: Body, more: number, wide: number, length: number, train = 0): Drape {
  const { chest, hips, front, back, look, size } = body;
  const { shoulders, waist, hips: seat, belly } = look.build;
  const knees = [front.joint, back.joint].map(([x, y]): Pt => [x - hips.x, y - hips.y]);
  const [fx, fy] = [0, 1].map((i) => (knees[0][i] + knees[1][i]) / 2);
  // It falls in the direction of the legs, but its weight pulls it down.
  const [dx, dy] = [fx * 0.7, fy + 8 * size];
  const long = Math.hypot(dx, dy) || 1;
  const [ux, uy] = [dx / long, dy / long];
  const aside = knees.map(([x, y]) => x * uy - y * ux).sort((a, b) => a - b);
  const sides = [
    Math.min(-wide * size, aside[0] - 4 * size) - train * size,
    Math.max(wide * size, aside[1] + 4 * size),
  ];
  const [late, lift] = swung(body, length);
  const round = (across: number) => (across > 0 ? belly * across : 0);
  const high = (across: number, y: number, half: number) => chest.at(across * (half + more), y);
  return (across, down) => {
    const belt = hips.at(across * (seat + more) + round(across) * 0.6, -3);
    const middle = chest.at(across * (waist + more) + round(across), 9);
    let [x, y] = belt;
    if (down < 0.6) [x, y] = lerp(high(across, -2 + Math.abs(across) * 1.6, shoulders), middle, down / 0.6);
    else if (down < 1) [x, y] = lerp(middle, belt, (down - 0.6) / 0.4);
    else if (down > 1) {
      const out = Math.abs(across) * sides[across < 0 ? 0 : 1];
      const far = length * size;
      [x, y] = lerp(belt, [hips.x + ux * far + uy * out, hips.y + uy * far - ux * out], down - 1);
      // The lower parts lag more: cloth bends.
      const loose = (down - 1) ** 2 * (across * late < 0 ? 1 : 0.5);
      [x, y] = [x + late * loose, y + lift * loose];
    }
    return [x, Math.min(y, -0.8 * size)];
  };
}

/** Returns the outline of a piece of cloth, whose lower edge goes up and down `puffs` times. */
export function piece(
  at: Drape,
  from: number,
  to: number,
  { left = -1, right = 1, puffs = 0, deep = 0.06 } = {},
): Path {
  const steps = Math.max(2, puffs * 2);
  const low = Array.from(
    { length: steps + 1 },
    (_, i): Pt => at(right + ((left - right) * i) / steps, to + (i % 2 ? deep : 0)),
  );
  const side = (across: number): Pt[] => [0.33, 0.66].map((share) => at(across, from + (to - from) * share));
  return Path.blob(
    [
      at(left, from),
      at((left + right) / 2, from),
      at(right, from),
      ...side(right),
      ...low,
      ...side(left).reverse(),
    ],
    puffs ? 0.16 : 0.1,
  );
}
