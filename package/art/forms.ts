import { Dice } from './Dice';
import { Path, type Pt } from './Ink';

export const TURN = Math.PI * 2;

export const radians = (degrees: number): number => (degrees * Math.PI) / 180;

export const polar = (radius: number, angle: number, x = 0, y = 0): Pt => [
  x + Math.cos(angle) * radius,
  y + Math.sin(angle) * radius,
];

/** Returns the point at a share of the way between two points. */
export const lerp = ([ax, ay]: Pt, [bx, by]: Pt, share: number): Pt => [
  ax + (bx - ax) * share,
  ay + (by - ay) * share,
];

/**
 * Returns a function that gives the points of a turned object: how far ahead of its origin and how far aside, in
 * multiples of `scale`.
 */
export const along =
  (x: number, y: number, turn: number, scale: number) =>
  (ahead: number, aside: number): Pt =>
    polar(aside * scale, turn + Math.PI / 2, ...polar(ahead * scale, turn, x, y));

/** A thin spark, thickest near its head. */
export function needle(from: Pt, to: Pt, width: number): Path {
  const [dx, dy] = [to[0] - from[0], to[1] - from[1]];
  const length = Math.hypot(dx, dy) || 1;
  const [nx, ny] = [(-dy / length) * width, (dx / length) * width];
  const [mx, my] = [from[0] + dx * 0.7, from[1] + dy * 0.7];
  return Path.polygon([from, [mx + nx, my + ny], to, [mx - nx, my - ny]]);
}

/** A heap of smoke or leaves: round lumps that share one outline. */
export function cloud(x: number, y: number, radius: number, seed: number, flat = 0.75): Path[] {
  const dice = new Dice(seed);
  const lumps = Array.from({ length: 6 }, (_, i) => {
    const [px, py] = polar(radius * dice.between(0.42, 0.62), (i / 6) * TURN + dice.between(-0.3, 0.3));
    return Path.circle(x + px, y + py * flat, radius * dice.between(0.34, 0.5));
  });
  return [Path.circle(x, y, radius * 0.62, radius * 0.62 * flat), ...lumps];
}

/** Part of a ring that swells and tapers like a brush stroke. */
export function arc(radius: number, from: number, to: number, width: number, x = 0, y = 0, squash = 1): Path {
  const steps = Math.max(4, Math.ceil(Math.abs(to - from) * 3));
  const points: Pt[] = [];
  const widths: number[] = [];
  for (let i = 0; i <= steps; i++) {
    const [px, py] = polar(radius, from + ((to - from) * i) / steps);
    points.push([x + px, y + py * squash]);
    const share = (i + 0.08) / (steps + 0.16);
    widths.push((width / 2) * Math.sin(Math.PI * share ** 1.5) ** 0.8);
  }
  return Path.band(points, widths, false);
}

/** Points of one tooth and the gap after it: share of the way to the next tooth, and share of the radius. */
const COG_TOOTH = [
  [0, 0.78],
  [0.1, 1],
  [0.5, 1],
  [0.6, 0.78],
] as const;

/** A toothed wheel with a hole in the middle. */
export function cogWheel(x: number, y: number, radius: number, turn = 0, teeth = 9): Path {
  const rim = Array.from({ length: teeth * 4 }, (_, i): Pt => {
    const [share, far] = COG_TOOTH[i % 4];
    return polar(radius * far, turn + (((i >> 2) + share) / teeth) * TURN, x, y);
  });
  // The circle runs in the opposite direction to the rim, which leaves a hole.
  return new Path(Path.polygon(rim).d + Path.circle(x, y, radius * 0.34).d, rim);
}
