/**
 * Animations that belong to no move: a fighter who only stands, and one who watches the opponent's cut-in. Their frames
 * are behind the last frame of the timeline, which no clip reaches by itself, so they never influence a fight.
 */
export const IDLE_POSES = {
  /** Loops. */
  leisure: { from: 0, length: 20 },
  /** A gesture of the fighter's own, shown after a long wait. */
  whim: { from: 20, length: 34 },
  /** Looks up at the attack to come. The last frames play back and forth. */
  awe: { from: 54, length: 10 },
} as const;

export type IdlePose = keyof typeof IDLE_POSES;
