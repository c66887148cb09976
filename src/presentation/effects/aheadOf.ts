import { ENCORE, FighterLabel, HELD_LABELS } from '../../fighter/FighterLabel';

/** Frames for which each picture of a held move is seen. */
const ON_TWOS = 2;

/** Between which pictures a held move goes back and forth once it has come to the last. */
const ROUNDS: Readonly<Record<string, readonly [first: number, last: number]>> = {
  ...Object.fromEntries(HELD_LABELS.map((label) => [label, [0, Number.POSITIVE_INFINITY]])),
  // Who is held for long does not get over it: he writhes. A winner rejoices.
  [FighterLabel.HURT]: [5, 10],
  [FighterLabel.WIN]: [-ENCORE, 0],
};

/** How many frames ahead a body is to be seen when the fight has held its move for so long. */
export function aheadOf(label: string, held: number): number {
  const round = ROUNDS[label];
  if (!round) return 0;
  const [first, last] = round;
  const pictures = Math.max(0, Math.floor(held / ON_TWOS));
  if (pictures <= last) return pictures;
  const way = last - first;
  return first + Math.abs(((pictures - last) % (2 * way)) - way);
}
