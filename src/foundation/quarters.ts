export type Quarter = 'up' | 'right' | 'down' | 'left';

/** Rotation of an arrow that points in each direction, in degrees. */
export const TURNS: Readonly<Record<Quarter, number>> = { up: 0, right: 90, down: 180, left: -90 };

/**
 * Returns the direction of a finger from the middle of a pad. Each direction covers a quarter of the circle. A diagonal
 * belongs to the next direction clockwise, and the middle itself to 'right'.
 */
export function quarterOf(x: number, y: number): Quarter {
  if (-y > x && -y >= -x) return 'up';
  if (y >= x && y > -x) return 'down';
  return x < 0 ? 'left' : 'right';
}
