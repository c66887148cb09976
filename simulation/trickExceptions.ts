/**
 * Tricks that may win more than half of the matches against the upper levels of the computer opponent, by fighter. The
 * fighter's table leaves the opponent no answer to them.
 */
export const TRICK_EXCEPTIONS: Readonly<Record<string, readonly string[]>> = {
  // The move draws the opponent in from any distance, and mamin can be hit in only 4 of its 68 frames.
  mamin: ['down and technique'],
};
