import { type Ink, type Path, type Pt, tone } from '../../art/Ink';
import type { Space } from '../Space';

/** A straight stick, sawn off at both ends. */
export const stick = (ink: Ink, at: Space, [ax, ay]: Pt, [bx, by]: Pt, half: number, color: string): void => {
  const long = Math.hypot(bx - ax, by - ay) || 1;
  const [nx, ny] = [(-(by - ay) / long) * half, ((bx - ax) / long) * half];
  ink.shape(
    at.polygon([
      [ax + nx, ay + ny],
      [bx + nx, by + ny],
      [bx - nx, by - ny],
      [ax - nx, ay - ny],
    ]),
    tone(color),
  );
};

/** A stick with rounded ends. */
export const lath = (ink: Ink, at: Space, from: Pt, to: Pt, color: string, width = 1): void => {
  ink.shape(at.band([from, to], [width, width], false), tone(color));
};

/** The outline of a stick that lies along the hand. */
export const rod = (at: Space, from: number, to: number, width: number): Path =>
  at.polygon([
    [from, -width],
    [to, -width],
    [to, width],
    [from, width],
  ]);
