import type { Pose } from './Pose';

/** Changes to a pose, relative to the look's own stand. */
export type Turn = Partial<
  Pick<Pose, 'hip' | 'lean' | 'head' | 'near' | 'far' | 'front' | 'back' | 'arm' | 'bow' | 'at'>
>;

/** A change at a share of the animation. After the last stop the body returns to the stand. */
export type Stop = readonly [share: number, turn: Turn];

/** Waiting animations, which are played in a loop. A look chooses one that suits the character. */
export const LEISURES = {
  /** Shifts from one foot to the other, the free hand beating time. */
  hum: [
    [0.25, { hip: [2.4, 1.2], lean: 5, head: -9, far: [3, -8], near: [3, -5], arm: 14 }],
    [0.5, {}],
    [0.75, { hip: [-3, 1.4], lean: -5, head: 6, far: [-1, 1], near: [1, -1.5], arm: 4 }],
  ],
  /** Lets a load slip down, then heaves it up again. */
  heave: [
    [0.35, { hip: [-1, 3.4], lean: 7, head: -5, near: [-1, 4], far: [-1, 4], bow: 6 }],
    [0.55, { hip: [1, -1], lean: -5, head: 3, near: [2, -5], far: [2, -6], bow: -6 }],
    [0.75, { hip: [0, 0.6] }],
  ],
  /** Weighs the held thing in the hand. */
  weigh: [
    [0.3, { hip: [-1.6, 0.8], lean: -3, head: 4, near: [1, 4], arm: 16 }],
    [0.6, { hip: [1.8, 0], lean: 3, head: -3, near: [-1, -5], far: [1, 3], arm: -20 }],
  ],
  /** Breathes deeply, from the chest to the fingers. */
  breathe: [
    [0.35, { hip: [0.8, -0.6], lean: -6, head: -4, near: [0, -4], far: [3, -8], bow: -6 }],
    [0.8, { hip: [-1.4, 1.8], lean: 5, head: 3, near: [0, 1], far: [0, 1], bow: 2 }],
  ],
  /** Crouches low, the hands always moving, the eyes on the opponent. */
  stalk: [
    [0.25, { hip: [3, 1], lean: 4, head: -4, near: [3, -4], far: [-3, 4] }],
    [0.5, { hip: [0.6, 2.2], lean: 3, head: -2, near: [1, 3], far: [-1, -1] }],
    [0.75, { hip: [-2.6, 0.6], lean: -3, head: 3, near: [-3, 3], far: [3, -4], arm: -10 }],
  ],
  /** Hops on the toes, twice in a loop. */
  hop: [
    [0.15, { hip: [0, 3], lean: 3, near: [0, 2], far: [0, 2], arm: 6 }],
    [0.3, { at: [0, -5], near: [1, -3], far: [1, -3] }],
    [0.45, { hip: [0, 3.4], lean: 3, near: [0, 2], far: [0, 2], arm: 6 }],
    [0.5, {}],
    [0.65, { hip: [0, 3], lean: 3, near: [0, 2], far: [0, 2], arm: 6 }],
    [0.8, { at: [0, -5], near: [1, -3], far: [1, -3] }],
    [0.95, { hip: [0, 3.4], lean: 3, near: [0, 2], far: [0, 2], arm: 6 }],
  ],
  /** Taps with one foot. */
  tap: [
    [0.15, { front: [3, -7], hip: [-1, 0], head: 6 }],
    [0.3, { hip: [-0.6, 0.6] }],
    [0.45, { front: [3, -7], hip: [-1, 0], head: 6 }],
    [0.6, { hip: [-1.4, 0.6], lean: -4, head: -6, far: [2, -4], bow: -4 }],
    [0.85, { hip: [-1.4, 0.6], lean: -4, head: -3, far: [2, -3], bow: -4 }],
  ],
  /** Sways from hip to hip. */
  sway: [
    [0.25, { hip: [4, 0.8], lean: -7, head: 6, near: [-1, 2], far: [3, -2], bow: -6 }],
    [0.75, { hip: [-4, 0.8], lean: 7, head: -6, near: [2, -2], far: [-2, 2], bow: 6 }],
  ],
  /** Keeps the balance with both arms, as on a boat or on ice. */
  rock: [
    [0.25, { hip: [3.4, 2], lean: -8, head: 7, near: [-4, -4], far: [2, 5] }],
    [0.75, { hip: [-3.4, 2], lean: 8, head: -7, near: [3, 4], far: [1, -6] }],
  ],
  /** Lifts one hand and lowers the other, like a pair of scales. */
  scales: [
    [0.25, { hip: [0.8, 0.6], lean: -3, head: 5, near: [1, -7], far: [0, 5] }],
    [0.75, { hip: [-0.8, 0.6], lean: 3, head: -5, near: [0, 5], far: [1, -7] }],
  ],
  /** Shivers, arms drawn in. */
  shiver: [
    [0.12, { hip: [1.8, 0.6], near: [-1, 1], far: [-1, 1], head: 3 }],
    [0.25, { hip: [-0.8, 1.2], near: [1, -1], far: [1, -1], head: -2 }],
    [0.38, { hip: [1.8, 0.6], near: [-1, 1], far: [-1, 1], head: 3 }],
    [0.55, { hip: [-2, 2.4], lean: 5, head: 6, near: [-2, -2], far: [-2, -2], bow: 8 }],
    [0.8, { hip: [-1.6, 2], lean: 4, head: -8, near: [-2, -2], far: [-2, -2], bow: 6 }],
  ],
  /** Tilts stiffly from side to side, like a metronome. */
  tick: [
    [0.1, { lean: 9, hip: [2.2, 0], near: [1, 0], far: [1, 0], arm: 8 }],
    [0.5, { lean: 9, hip: [2.2, 0], near: [1, 0], far: [1, 0], arm: 8 }],
    [0.6, { lean: -9, hip: [-2.2, 0], near: [-1, 0], far: [-1, 0], arm: -8 }],
    [0.97, { lean: -9, hip: [-2.2, 0], near: [-1, 0], far: [-1, 0], arm: -8 }],
  ],
  /** Turns the held thing in the wrist. */
  twirl: [
    [0.2, { arm: -42, near: [-1, -3], hip: [0.8, 0], head: 3 }],
    [0.45, { arm: 34, near: [2, 1], hip: [-0.6, 0.6], head: -3 }],
    [0.7, { arm: -12, near: [0, -1], lean: -3, far: [1, -3] }],
  ],
  /** Stirs in a pot. */
  stir: [
    [0.2, { near: [4, 0], hip: [1.6, 0.4], lean: 4, arm: 8 }],
    [0.45, { near: [1, 5], hip: [0.6, 1.6], lean: 6, head: -3, arm: 16 }],
    [0.7, { near: [-4, 1], hip: [-1.8, 0.8], lean: -1, head: 3, arm: 4 }],
    [0.85, { near: [-1, -4], hip: [-0.4, 0], lean: -2, arm: -6 }],
  ],
  /** Moves the held thing back and forth, as if to sharpen it. */
  strop: [
    [0.25, { near: [8, -2], far: [-3, 2], hip: [2, 0.8], lean: 6 }],
    [0.5, { near: [-5, 3], far: [3, -1], hip: [-1.4, 0.4], lean: -2, head: -3 }],
    [0.75, { near: [8, -2], far: [-3, 2], hip: [2, 0.8], lean: 6 }],
  ],
  /** Shows one side, then the other. */
  preen: [
    [0.3, { hip: [1.4, -0.4], lean: -6, head: -9, near: [1, -3], far: [3, -5], bow: -10 }],
    [0.55, { hip: [1.2, -0.2], lean: -5, head: 5, near: [1, -3], far: [3, -4], bow: -9 }],
    [0.85, { hip: [-0.6, 0.6], lean: 2, head: 2 }],
  ],
  /** Sinks into sleep, then starts up. */
  nod: [
    [0.65, { hip: [0.6, 3], lean: 10, head: 14, near: [0, 2], far: [0, 3], bow: 12 }],
    [0.8, { hip: [-0.6, -0.8], lean: -5, head: -12, near: [0, -3], far: [1, -4], bow: -6 }],
  ],
  /** Pants, as after a run. */
  pant: [
    [0.17, { hip: [0.4, 1.8], lean: 5, head: -5, near: [0, 2], far: [0, 2], bow: 8 }],
    [0.33, { lean: -3, head: 3, near: [0, -2], far: [0, -2], bow: -4 }],
    [0.5, { hip: [0.4, 1.8], lean: 5, head: -5, near: [0, 2], far: [0, 2], bow: 8 }],
    [0.67, { lean: -3, head: 3, near: [0, -2], far: [0, -2], bow: -4 }],
    [0.83, { hip: [0.4, 1.8], lean: 5, head: -5, near: [0, 2], far: [0, 2], bow: 8 }],
  ],
  /** Lifts both arms like wings. */
  wings: [
    [0.3, { hip: [0, -1], lean: -3, head: -5, near: [-3, -9], far: [3, -9], arm: -14, bow: -8 }],
    [0.6, { hip: [0, 2.2], lean: 4, head: 3, near: [0, 3], far: [0, 3], bow: 4 }],
  ],
  /** Explains something with the free hand. */
  conduct: [
    [0.2, { far: [3, 9], hip: [0, 1], lean: 4, head: 5 }],
    [0.4, { far: [-8, 1], hip: [-1.6, 0.4], head: -4 }],
    [0.6, { far: [4, -1], hip: [1.6, 0.4], lean: 2 }],
    [0.8, { far: [1, -13], lean: -6, head: -8, bow: -5 }],
  ],
  /** Swings one lifted foot. */
  swing: [
    [0.3, { front: [6, -4], hip: [-1.2, 0], lean: -5, head: 4, far: [-2, -2] }],
    [0.7, { front: [-6, 1], hip: [1, 0.6], lean: 5, head: -5, near: [-2, 1], far: [3, -3] }],
  ],
  /** Stamps with one foot, then with the other. */
  stamp: [
    [0.2, { front: [1, -9], hip: [-2.4, 0], lean: -6, head: 4, near: [-1, -2], far: [1, -3] }],
    [0.32, { hip: [0.6, 2.4], lean: 4, near: [0, 2], far: [0, 2] }],
    [0.5, {}],
    [0.7, { back: [-1, -9], hip: [2.4, 0], lean: 6, head: -4, near: [1, -3], far: [-1, -2] }],
    [0.82, { hip: [-0.6, 2.4], lean: 2, near: [0, 2], far: [0, 2] }],
  ],
  /** Rises a little off the ground and sinks again. */
  float: [
    [0.4, { hip: [0, -1], head: -4, near: [-2, -3], far: [2, -5], at: [0, -2], bow: -5 }],
    [0.9, { hip: [0, 1.4], head: 3, near: [1, 2], far: [0, 2], bow: 3 }],
  ],
  /** Rubs the hands. */
  rub: [
    [0.2, { near: [4, -3], far: [-4, 2], hip: [0.8, 0.6], lean: 3 }],
    [0.4, { near: [-2, 2], far: [1, -4], hip: [-0.6, 0.6], lean: 2, head: -3 }],
    [0.6, { near: [4, -3], far: [-4, 2], hip: [0.8, 0.6], lean: 3 }],
    [0.8, { near: [0, 0], far: [0, -2], lean: -4, head: 5, bow: -5 }],
  ],
  /** Jerks the head forward and back, like a hen. */
  peck: [
    [0.12, { lean: 9, head: -12, hip: [1, 0] }],
    [0.35, { lean: 9, head: -12, hip: [1, 0] }],
    [0.47, { lean: -2, head: 10 }],
    [0.7, { lean: -2, head: 10 }],
    [0.82, { lean: 6, head: 2, hip: [0.6, 0.8] }],
  ],
  /** Crouches, looks up, and rises again. */
  lurk: [
    [0.35, { hip: [-2, 4.4], lean: 8, head: 2, near: [-1, 2], far: [-3, 3], bow: 12 }],
    [0.6, { hip: [-1.6, 4], lean: 7, head: -10, near: [-1, 2], far: [-2, 2], bow: 10 }],
    [0.9, { hip: [0.4, -0.4], lean: -2, head: -2 }],
  ],
  /** A wave runs through the body from the knees to the neck. */
  ripple: [
    [0.25, { hip: [4, 0.6], lean: -4, head: -4, bow: -16, near: [-2, -2], far: [2, -2] }],
    [0.5, { hip: [1, 0.6], lean: 8, head: -8, bow: -4, near: [3, -4], far: [-2, 3] }],
    [0.75, { hip: [-3.4, 0.8], lean: 4, head: 8, bow: 14, near: [2, 3], far: [-1, -4] }],
  ],
  /** Rolls one shoulder, then the other. */
  flex: [
    [0.25, { hip: [1, 0.8], lean: -4, head: 7, near: [-3, -5], far: [2, 3], bow: -8 }],
    [0.5, { hip: [0, 1.8], lean: 4, near: [1, 2], far: [1, 2], bow: 6 }],
    [0.75, { hip: [-1, 0.8], lean: -4, head: -7, near: [2, 3], far: [-2, -6], bow: -8 }],
  ],
  /** Knocks twice with the held thing. */
  beat: [
    [0.12, { near: [0, -5], arm: -22, head: 3 }],
    [0.24, { near: [2, 3], arm: 12, hip: [0.4, 1], lean: 3 }],
    [0.4, { near: [0, -5], arm: -22, head: 3 }],
    [0.52, { near: [2, 3], arm: 12, hip: [0.4, 1], lean: 3 }],
    [0.8, { far: [2, -6], lean: -3, head: -5, hip: [-0.8, 0.4] }],
  ],
} as const satisfies Record<string, readonly Stop[]>;

export type Leisure = keyof typeof LEISURES;
