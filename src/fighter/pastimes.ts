/**
 * Pictures that belong to no move: how somebody passes the time while he only stands there, and how he takes it when the
 * other one gathers his strength. They lie behind the last frame of his timeline, where no clip ever gets by itself, so
 * that a fight goes the same way with and without them.
 */
export const PASTIMES = {
  /** Goes round. */
  leisure: { from: 0, length: 20 },
  /** A small act of his own, for when he has to wait for long. */
  whim: { from: 20, length: 34 },
  /** Looks up at what is coming; the last ones are seen back and forth. */
  awe: { from: 54, length: 10 },
} as const;

export type Pastime = keyof typeof PASTIMES;
