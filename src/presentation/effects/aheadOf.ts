import { ENCORE, FighterLabel, HELD_LABELS } from '../../fighter/FighterLabel';

/** Frames for which each picture of a held move is seen. */
const ON_TWOS = 2;

/** Who is held for long does not get over it: between these pictures he writhes. A winner rejoices. */
const ROUNDS: Readonly<Record<string, readonly [first: number, last: number]>> = {
  [FighterLabel.HURT]: [5, 10],
  [FighterLabel.WIN]: [-ENCORE, 0],
};

/** How many frames ahead a body is to be seen when the fight has held its move for so long. */
export function aheadOf(label: string, held: number): number {
  const pictures = Math.max(0, Math.floor(held / ON_TWOS));
  const [first, last] = ROUNDS[label] ?? [0, HELD_LABELS.includes(label) ? Number.POSITIVE_INFINITY : 0];
  if (pictures <= last) return pictures;
  const way = last - first;
  return way === 0 ? last : first + Math.abs(((pictures - last) % (2 * way)) - way);
}
