import { Dice } from './Dice';
import { Path, type Pt } from './Ink';

export const polar = (radius: number, angle: number, x = 0, y = 0): Pt => [
  x + Math.cos(angle) * radius,
  y + Math.sin(angle) * radius,
];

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
    const [px, py] = polar(
      radius * dice.between(0.42, 0.62),
      (i / 6) * Math.PI * 2 + dice.between(-0.3, 0.3),
    );
    return Path.circle(x + px, y + py * flat, radius * dice.between(0.34, 0.5));
  });
  return [Path.circle(x, y, radius * 0.62, radius * 0.62 * flat), ...lumps];
}
