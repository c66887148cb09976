import { ENCORE, FighterLabel, HELD_LABELS } from '../../fighter/FighterLabel';
import { PASTIMES } from '../../fighter/pastimes';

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

/** Pictures after which somebody who waits does something of his own, and how many rounds later he does it again. */
const [PATIENCE, ROUNDS_BETWEEN] = [60, 9];

/**
 * Which of his pastimes somebody is seen at who has only stood there for so many frames. By `temper`, from 0 to 1, two who
 * wait for each other are never in step.
 */
export function pastimeAt(stood: number, temper = 0): number {
  const { leisure, whim } = PASTIMES;
  const picture = Math.floor(stood / (ON_TWOS + temper * 0.4));
  const patience = PATIENCE + leisure.length * Math.round(temper);
  const waited = (picture - patience) % (whim.length + ROUNDS_BETWEEN * leisure.length);
  if (waited >= 0 && waited < whim.length) return whim.from + waited;
  return leisure.from + ((waited < 0 ? picture : waited - whim.length) % leisure.length);
}

/** Of the pictures on which he looks up so many are enough to tremble. */
const TREMBLING = 3;

/** The same for somebody who has to watch the other one gather his strength. */
export function aweAt(watched: number): number {
  const { from, length } = PASTIMES.awe;
  const picture = Math.floor(watched / ON_TWOS);
  const last = length - 1;
  const back = Math.abs(((picture - last) % (2 * TREMBLING)) - TREMBLING);
  return from + (picture < last ? picture : last - TREMBLING + back);
}
