export type Quarter = 'up' | 'right' | 'down' | 'left';

/** The turn of an arrow that points there. */
export const TURNS: Readonly<Record<Quarter, number>> = { up: 0, right: 90, down: 180, left: -90 };

/**
 * Which way a finger points from the middle of a pad. Each way owns the quarter around it; a diagonal belongs to the
 * quarter that follows it clockwise, and the middle itself points right.
 */
export function quarterOf(x: number, y: number): Quarter {
  if (-y > x && -y >= -x) return 'up';
  if (y >= x && y > -x) return 'down';
  return x < 0 ? 'left' : 'right';
}
