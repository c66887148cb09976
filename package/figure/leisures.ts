import type { Pose } from './Pose';

/** What changes in somebody's stand, told from it: so each does it in his own way. */
export type Turn = Partial<
  Pick<Pose, 'hip' | 'lean' | 'head' | 'near' | 'far' | 'front' | 'back' | 'arm' | 'bow' | 'at'>
>;

/** A stop on the way, at a share of it. From the last one he comes back to how he stands. */
export type Stop = readonly [share: number, turn: Turn];

/** How somebody stands who has nothing to do, round and round. A look chooses what fits a life. */
export const LEISURES = {
  /** From one foot to the other; the free hand beats time. */
  hum: [
    [0.25, { hip: [2.4, 1.2], lean: 5, head: -9, far: [3, -8], near: [3, -5], arm: 14 }],
    [0.5, {}],
    [0.75, { hip: [-3, 1.4], lean: -5, head: 6, far: [-1, 1], near: [1, -1.5], arm: 4 }],
  ],
  /** What he carries has slipped again: down with it, and up with a jerk. */
  heave: [
    [0.35, { hip: [-1, 3.4], lean: 7, head: -5, near: [-1, 4], far: [-1, 4], bow: 6 }],
    [0.55, { hip: [1, -1], lean: -5, head: 3, near: [2, -5], far: [2, -6], bow: -6 }],
    [0.75, { hip: [0, 0.6] }],
  ],
  /** Feels how heavy it is today. */
  weigh: [
    [0.3, { hip: [-1.6, 0.8], lean: -3, head: 4, near: [1, 4], arm: 16 }],
    [0.6, { hip: [1.8, 0], lean: 3, head: -3, near: [-1, -5], far: [1, 3], arm: -20 }],
  ],
  /** Deep breaths, from the chest to the fingers. */
  breathe: [
    [0.35, { hip: [0.8, -0.6], lean: -6, head: -4, near: [0, -4], far: [3, -8], bow: -6 }],
    [0.8, { hip: [-1.4, 1.8], lean: 5, head: 3, near: [0, 1], far: [0, 1], bow: 2 }],
  ],
  /** Low, hands always on their way to somewhere, eyes never off the other one. */
  stalk: [
    [0.25, { hip: [3, 1], lean: 4, head: -4, near: [3, -4], far: [-3, 4] }],
    [0.5, { hip: [0.6, 2.2], lean: 3, head: -2, near: [1, 3], far: [-1, -1] }],
    [0.75, { hip: [-2.6, 0.6], lean: -3, head: 3, near: [-3, 3], far: [3, -4], arm: -10 }],
  ],
  /** Cannot stand still: on his toes, twice a round, and each time a little off the ground. */
  hop: [
    [0.15, { hip: [0, 3], lean: 3, near: [0, 2], far: [0, 2], arm: 6 }],
    [0.3, { at: [0, -5], near: [1, -3], far: [1, -3] }],
    [0.45, { hip: [0, 3.4], lean: 3, near: [0, 2], far: [0, 2], arm: 6 }],
    [0.5, {}],
    [0.65, { hip: [0, 3], lean: 3, near: [0, 2], far: [0, 2], arm: 6 }],
    [0.8, { at: [0, -5], near: [1, -3], far: [1, -3] }],
    [0.95, { hip: [0, 3.4], lean: 3, near: [0, 2], far: [0, 2], arm: 6 }],
  ],
  /** One foot has an opinion on how long this takes. */
  tap: [
    [0.15, { front: [3, -7], hip: [-1, 0], head: 6 }],
    [0.3, { hip: [-0.6, 0.6] }],
    [0.45, { front: [3, -7], hip: [-1, 0], head: 6 }],
    [0.6, { hip: [-1.4, 0.6], lean: -4, head: -6, far: [2, -4], bow: -4 }],
    [0.85, { hip: [-1.4, 0.6], lean: -4, head: -3, far: [2, -3], bow: -4 }],
  ],
  /** From hip to hip. What hangs on them follows later. */
  sway: [
    [0.25, { hip: [4, 0.8], lean: -7, head: 6, near: [-1, 2], far: [3, -2], bow: -6 }],
    [0.75, { hip: [-4, 0.8], lean: 7, head: -6, near: [2, -2], far: [-2, 2], bow: 6 }],
  ],
  /** The ground is a boat, or ice: the arms keep the balance. */
  rock: [
    [0.25, { hip: [3.4, 2], lean: -8, head: 7, near: [-4, -4], far: [2, 5] }],
    [0.75, { hip: [-3.4, 2], lean: 8, head: -7, near: [3, 4], far: [1, -6] }],
  ],
  /** One hand up, one hand down: they are of equal weight, nearly. */
  scales: [
    [0.25, { hip: [0.8, 0.6], lean: -3, head: 5, near: [1, -7], far: [0, 5] }],
    [0.75, { hip: [-0.8, 0.6], lean: 3, head: -5, near: [0, 5], far: [1, -7] }],
  ],
  /** Is not afraid. It is only cold. */
  shiver: [
    [0.12, { hip: [1.8, 0.6], near: [-1, 1], far: [-1, 1], head: 3 }],
    [0.25, { hip: [-0.8, 1.2], near: [1, -1], far: [1, -1], head: -2 }],
    [0.38, { hip: [1.8, 0.6], near: [-1, 1], far: [-1, 1], head: 3 }],
    [0.55, { hip: [-2, 2.4], lean: 5, head: 6, near: [-2, -2], far: [-2, -2], bow: 8 }],
    [0.8, { hip: [-1.6, 2], lean: 4, head: -8, near: [-2, -2], far: [-2, -2], bow: 6 }],
  ],
  /** Stiff from the heels to the crown, and exactly as far to the left as to the right. */
  tick: [
    [0.1, { lean: 9, hip: [2.2, 0], near: [1, 0], far: [1, 0], arm: 8 }],
    [0.5, { lean: 9, hip: [2.2, 0], near: [1, 0], far: [1, 0], arm: 8 }],
    [0.6, { lean: -9, hip: [-2.2, 0], near: [-1, 0], far: [-1, 0], arm: -8 }],
    [0.97, { lean: -9, hip: [-2.2, 0], near: [-1, 0], far: [-1, 0], arm: -8 }],
  ],
  /** Turns it in his wrist. He could do it asleep. */
  twirl: [
    [0.2, { arm: -42, near: [-1, -3], hip: [0.8, 0], head: 3 }],
    [0.45, { arm: 34, near: [2, 1], hip: [-0.6, 0.6], head: -3 }],
    [0.7, { arm: -12, near: [0, -1], lean: -3, far: [1, -3] }],
  ],
  /** There is always something that burns if nobody stirs. */
  stir: [
    [0.2, { near: [4, 0], hip: [1.6, 0.4], lean: 4, arm: 8 }],
    [0.45, { near: [1, 5], hip: [0.6, 1.6], lean: 6, head: -3, arm: 16 }],
    [0.7, { near: [-4, 1], hip: [-1.8, 0.8], lean: -1, head: 3, arm: 4 }],
    [0.85, { near: [-1, -4], hip: [-0.4, 0], lean: -2, arm: -6 }],
  ],
  /** There and back along an edge that only he sees. */
  strop: [
    [0.25, { near: [8, -2], far: [-3, 2], hip: [2, 0.8], lean: 6 }],
    [0.5, { near: [-5, 3], far: [3, -1], hip: [-1.4, 0.4], lean: -2, head: -3 }],
    [0.75, { near: [8, -2], far: [-3, 2], hip: [2, 0.8], lean: 6 }],
  ],
  /** Shows one side, and then the other. Both are the better one. */
  preen: [
    [0.3, { hip: [1.4, -0.4], lean: -6, head: -9, near: [1, -3], far: [3, -5], bow: -10 }],
    [0.55, { hip: [1.2, -0.2], lean: -5, head: 5, near: [1, -3], far: [3, -4], bow: -9 }],
    [0.85, { hip: [-0.6, 0.6], lean: 2, head: 2 }],
  ],
  /** Sinks, and sinks, and has not been asleep at all. */
  nod: [
    [0.65, { hip: [0.6, 3], lean: 10, head: 14, near: [0, 2], far: [0, 3], bow: 12 }],
    [0.8, { hip: [-0.6, -0.8], lean: -5, head: -12, near: [0, -3], far: [1, -4], bow: -6 }],
  ],
  /** Has been running, or is about to. */
  pant: [
    [0.17, { hip: [0.4, 1.8], lean: 5, head: -5, near: [0, 2], far: [0, 2], bow: 8 }],
    [0.33, { lean: -3, head: 3, near: [0, -2], far: [0, -2], bow: -4 }],
    [0.5, { hip: [0.4, 1.8], lean: 5, head: -5, near: [0, 2], far: [0, 2], bow: 8 }],
    [0.67, { lean: -3, head: 3, near: [0, -2], far: [0, -2], bow: -4 }],
    [0.83, { hip: [0.4, 1.8], lean: 5, head: -5, near: [0, 2], far: [0, 2], bow: 8 }],
  ],
  /** Both arms lift as if that were enough. */
  wings: [
    [0.3, { hip: [0, -1], lean: -3, head: -5, near: [-3, -9], far: [3, -9], arm: -14, bow: -8 }],
    [0.6, { hip: [0, 2.2], lean: 4, head: 3, near: [0, 3], far: [0, 3], bow: 4 }],
  ],
  /** The free hand explains something to somebody who is not there. */
  conduct: [
    [0.2, { far: [3, 9], hip: [0, 1], lean: 4, head: 5 }],
    [0.4, { far: [-8, 1], hip: [-1.6, 0.4], head: -4 }],
    [0.6, { far: [4, -1], hip: [1.6, 0.4], lean: 2 }],
    [0.8, { far: [1, -13], lean: -6, head: -8, bow: -5 }],
  ],
  /** The lifted foot would like to go on. */
  swing: [
    [0.3, { front: [6, -4], hip: [-1.2, 0], lean: -5, head: 4, far: [-2, -2] }],
    [0.7, { front: [-6, 1], hip: [1, 0.6], lean: 5, head: -5, near: [-2, 1], far: [3, -3] }],
  ],
  /** First one foot, then the other, and the neighbours below know it. */
  stamp: [
    [0.2, { front: [1, -9], hip: [-2.4, 0], lean: -6, head: 4, near: [-1, -2], far: [1, -3] }],
    [0.32, { hip: [0.6, 2.4], lean: 4, near: [0, 2], far: [0, 2] }],
    [0.5, {}],
    [0.7, { back: [-1, -9], hip: [2.4, 0], lean: 6, head: -4, near: [1, -3], far: [-1, -2] }],
    [0.82, { hip: [-0.6, 2.4], lean: 2, near: [0, 2], far: [0, 2] }],
  ],
  /** Rises by as much as a thought weighs, and comes down again. */
  float: [
    [0.4, { hip: [0, -1], head: -4, near: [-2, -3], far: [2, -5], at: [0, -2], bow: -5 }],
    [0.9, { hip: [0, 1.4], head: 3, near: [1, 2], far: [0, 2], bow: 3 }],
  ],
  /** Hands that do not know each other yet, and will not stop before they do. */
  rub: [
    [0.2, { near: [4, -3], far: [-4, 2], hip: [0.8, 0.6], lean: 3 }],
    [0.4, { near: [-2, 2], far: [1, -4], hip: [-0.6, 0.6], lean: 2, head: -3 }],
    [0.6, { near: [4, -3], far: [-4, 2], hip: [0.8, 0.6], lean: 3 }],
    [0.8, { near: [0, 0], far: [0, -2], lean: -4, head: 5, bow: -5 }],
  ],
  /** The head goes first, and only the head. */
  peck: [
    [0.12, { lean: 9, head: -12, hip: [1, 0] }],
    [0.35, { lean: 9, head: -12, hip: [1, 0] }],
    [0.47, { lean: -2, head: 10 }],
    [0.7, { lean: -2, head: 10 }],
    [0.82, { lean: 6, head: 2, hip: [0.6, 0.8] }],
  ],
  /** Makes himself smaller, and looks whether it has helped. */
  lurk: [
    [0.35, { hip: [-2, 4.4], lean: 8, head: 2, near: [-1, 2], far: [-3, 3], bow: 12 }],
    [0.6, { hip: [-1.6, 4], lean: 7, head: -10, near: [-1, 2], far: [-2, 2], bow: 10 }],
    [0.9, { hip: [0.4, -0.4], lean: -2, head: -2 }],
  ],
  /** Runs through him from the knees to the neck, and begins again. */
  ripple: [
    [0.25, { hip: [4, 0.6], lean: -4, head: -4, bow: -16, near: [-2, -2], far: [2, -2] }],
    [0.5, { hip: [1, 0.6], lean: 8, head: -8, bow: -4, near: [3, -4], far: [-2, 3] }],
    [0.75, { hip: [-3.4, 0.8], lean: 4, head: 8, bow: 14, near: [2, 3], far: [-1, -4] }],
  ],
  /** Rolls one shoulder, and the other: they have work to do. */
  flex: [
    [0.25, { hip: [1, 0.8], lean: -4, head: 7, near: [-3, -5], far: [2, 3], bow: -8 }],
    [0.5, { hip: [0, 1.8], lean: 4, near: [1, 2], far: [1, 2], bow: 6 }],
    [0.75, { hip: [-1, 0.8], lean: -4, head: -7, near: [2, 3], far: [-2, -6], bow: -8 }],
  ],
  /** Knocks with what he holds: come in, if you must. */
  beat: [
    [0.12, { near: [0, -5], arm: -22, head: 3 }],
    [0.24, { near: [2, 3], arm: 12, hip: [0.4, 1], lean: 3 }],
    [0.4, { near: [0, -5], arm: -22, head: 3 }],
    [0.52, { near: [2, 3], arm: 12, hip: [0.4, 1], lean: 3 }],
    [0.8, { far: [2, -6], lean: -3, head: -5, hip: [-0.8, 0.4] }],
  ],
} as const satisfies Record<string, readonly Stop[]>;

export type Leisure = keyof typeof LEISURES;
