import { FighterLabel, HELD_LABELS, WIN_LOOP_FRAMES } from '../../fighter/FighterLabel';
import { IDLE_POSES } from '../../fighter/idlePoses';

/** Fight frames for which each picture of a held move is shown. */
const PICTURE_FRAMES = 2;

/** The pictures that play back and forth while a move is held, counted from the frame on which it is held. */
const LOOPS: Readonly<Record<string, readonly [first: number, last: number]>> = {
  ...Object.fromEntries(HELD_LABELS.map((label) => [label, [0, Number.POSITIVE_INFINITY]])),
  // A fighter who is held in a throw keeps writhing. A winner keeps cheering.
  [FighterLabel.HURT]: [5, 10],
  [FighterLabel.WIN]: [-WIN_LOOP_FRAMES, 0],
};

/** Returns how many frames ahead of its clip a body is shown, after the move was held for `held` frames. */
export function framesAhead(label: string, held: number): number {
  const round = LOOPS[label];
  if (!round) return 0;
  const [first, last] = round;
  const pictures = Math.max(0, Math.floor(held / PICTURE_FRAMES));
  if (pictures <= last) return pictures;
  const way = last - first;
  return first + Math.abs(((pictures - last) % (2 * way)) - way);
}

/**
 * Pictures before a waiting fighter first plays the `whim`, a gesture, and loops of the idle animation `leisure`
 * between two gestures.
 */
const [WHIM_DELAY_PICTURES, LOOPS_BETWEEN] = [60, 9];

/**
 * Returns the picture of a fighter who has only stood there for `stood` frames. `temper`, from 0 to 1, changes the
 * timing, so that two waiting fighters are not in step.
 */
export function idlePictureAt(stood: number, temper = 0): number {
  const { leisure, whim } = IDLE_POSES;
  const picture = Math.floor(stood / (PICTURE_FRAMES + temper * 0.4));
  const patience = WHIM_DELAY_PICTURES + leisure.length * Math.round(temper);
  const waited = (picture - patience) % (whim.length + LOOPS_BETWEEN * leisure.length);
  if (waited >= 0 && waited < whim.length) return whim.from + waited;
  return leisure.from + ((waited < 0 ? picture : waited - whim.length) % leisure.length);
}

/** The fighter looks up (`awe`), then trembles: this many pictures at the end play back and forth. */
const TREMBLING_PICTURES = 3;

/** Returns the picture of a fighter who has watched the opponent's super move for `watched` frames. */
export function awePictureAt(watched: number): number {
  const { from, length } = IDLE_POSES.awe;
  const picture = Math.floor(watched / PICTURE_FRAMES);
  const last = length - 1;
  const back = Math.abs(((picture - last) % (2 * TREMBLING_PICTURES)) - TREMBLING_PICTURES);
  return from + (picture < last ? picture : last - TREMBLING_PICTURES + back);
}
