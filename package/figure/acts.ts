import type { Pose } from './Pose';
import { GUARDS, POSES, pose } from './poses';

/** The occasions on which a fighter plays an act. */
export type Moment = 'entrance' | 'victory' | 'defeat';

/**
 * Poses one after another, each held and then left quickly. An entrance ends in the stand, a victory in its last pose.
 */
export type Act = readonly Pose[];

/** The same pose in another place: `x` behind the fighter's own, `y` above it. */
const off = (x: number, y: number, pose: Pose): Pose => ({ ...pose, at: [-x, -y] });

const run = pose([4, -26], 32, -20, [-9, 8], [14, -1], [17, -8], [-17, -13], 60, 'smile');
/** The same run with arms and legs swapped. */
const runOn: Pose = { ...run, near: run.far, far: run.near, front: run.back, back: run.front };
const duck = pose([-2, -13], 14, -14, [13, 2], [17, 1], [25, -7], [0, 0], -20, 'smile', { bow: 20 });
const whet = pose([0, -13], 24, 10, [13, 11], [9, 13], [10, 0], [-7, -2], 6, 'calm', { bow: 26 });
const stroke: Pose = { ...whet, hip: [2, -13], near: [19, 9], lean: 34 };
const tuck = pose([0, -30], 30, -10, [8, 8], [10, 10], [7, -16], [1, -14], 20, 'smile', { bow: 30 });

/** Acts that a look can choose. Several characters can share one: bearing and clothes make it look different. */
export const ACTS = {
  /** Takes something from the back, smells it and throws it away. */
  taste: [
    pose([-1, -29], -6, -12, [6, 14], [-11, -7], [6, 0], [-6, 0], 70, 'calm', { hands: 'rest' }),
    pose([0, -29.5], -8, -12, [4, 15], [10, -6], [5, 0], [-5, 0], 80, 'shut', { bow: -14, hands: 'rest' }),
    pose([2, -28], 10, -6, [-2, 14], [19, -5], [10, 0], [-8, 0], 90, 'proud', { hands: 'open' }),
  ],
  /** Opens both arms wide. */
  welcome: [pose([1, -28], -10, -4, [-15, -1], [19, -3], [9, 0], [-9, 0], 160, 'laugh', { hands: 'open' })],
  /** Bows down to the ground, then asks for applause. */
  flourish: [
    pose([-7, -23], 56, -4, [-17, -5], [8, 13], [13, 0], [-8, 0], -160, 'shut', { bow: 24 }),
    pose([1, -29], -12, -8, [-12, -13], [17, -12], [9, 0], [-6, -3], -100, 'laugh', {
      bow: -20,
      hands: 'open',
    }),
    pose([0, -28], 4, 2, [12, -8], [-7, 10], [9, 0], [-8, 0], -100, 'wink'),
  ],
  /** Runs once round the stage and brakes with the heels. */
  skid: [
    { ...run, turned: true },
    off(110, 0, { ...runOn, turned: true }),
    off(220, 0, { ...run, turned: true }),
    off(220, 0, run),
    off(120, 0, runOn),
    off(20, 0, run),
    pose([-8, -20], -26, 18, [12, -4], [-8, 4], [14, 0], [2, 0], -40, 'shout'),
  ],
  /** Counts down on the fingers, ducks, and cheers. */
  countdown: [
    pose([0, -28], -4, -6, [-3, 13], [14, -12], [9, 0], [-9, 0], 70, 'shout', { hands: 'open' }),
    pose([0, -28], 2, 2, [-3, 13], [16, -9], [9, 0], [-9, 0], 70, 'smile', { hands: 'point' }),
    GUARDS.cower,
    pose([0, -28], -14, -14, [-12, -14], [15, -14], [13, 0], [-13, 0], -120, 'laugh', { hands: 'open' }),
  ],
  /** Bows with a hand on the heart, then looks at the sky from under the open umbrella. */
  courtesy: [
    pose([-5, -28.5], 40, 2, [-8, 12], [7, 6], [7, 0], [-7, 0], 120, 'shut', { bow: 18, hands: 'open' }),
    pose([-1, -29.5], -6, -8, [14, 2], [-8, 11], [6, 0], [-6, 0], -100, 'proud', {
      unfolded: true,
      hands: 'open',
    }),
  ],
  /** Glides a lap on one foot, sitting on the heel. */
  glide: [
    { ...duck, turned: true },
    off(240, 0, { ...duck, turned: true }),
    off(150, 0, duck),
    off(0, 0, duck),
    pose([-1, -28], 6, -10, [9, 12], [10, -6], [9, 0], [-8, 0], -70, 'smile', { hands: 'rest' }),
  ],
  /** Jumps up out of sight, and lands again. */
  plunge: [
    POSES.crouch,
    off(0, 24, tuck),
    off(0, 240, tuck),
    off(0, 20, tuck),
    pose([0, -12], 34, -26, [-12, 6], [13, 14], [15, 0], [-15, 0], 150, 'fierce', { bow: 20, hands: 'open' }),
    pose([0, -24], -12, -10, [-9, 9], [15, -6], [13, 0], [-13, 0], 150, 'laugh', { hands: 'point' }),
  ],
  /** Sharpens a blade with three last strokes over the stone. */
  whet: [whet, stroke, whet, stroke, whet, stroke, whet],
  /** Stands with the back to the opponent, then turns round slowly. */
  ponder: [
    pose([0, -30], -2, 4, [-8, 12], [-6, 12], [5, 0], [-5, 0], 90, 'calm', { turned: true, bow: -6 }),
    pose([0, -30], -3, -2, [-8, 12], [17, 1], [6, 0], [-6, 0], 90, 'calm', {
      bow: -6,
      hands: ['fist', 'open'],
    }),
  ],

  /** Stands on one leg, like a heron. */
  heron: [
    POSES.gather,
    pose([1, -30.4], -6, 0, [-10, -15], [19, -3], [6, -17], [1, 0], -38, 'proud', {
      bow: -12,
      hands: 'open',
    }),
  ],
  /** Laughs until the belly shakes, then holds out some food. */
  feast: [
    pose([2, -27], -22, -10, [8, 12], [13, 9], [9, 0], [-9, 0], 60, 'laugh', { bow: -20, hands: 'open' }),
    pose([-2, -25], 16, 0, [9, 12], [13, 10], [9, 0], [-9, 0], 60, 'laugh', { bow: 16, hands: 'open' }),
    pose([4, -27], -14, 2, [-10, 9], [21, -5], [10, 0], [-9, 0], 90, 'smile', {
      bow: -18,
      hands: ['fist', 'open'],
    }),
  ],
  /** Bows, then spreads both arms for applause. */
  applause: [
    pose([-4, -25], 34, -6, [5, 12], [8, 11], [9, 0], [-9, 0], 30, 'shut', { bow: 24 }),
    pose([4, -30], -22, -4, [-20, -3], [21, -5], [9, 0], [-5, -3], -110, 'wink', {
      bow: -26,
      hands: 'open',
    }),
  ],
  /** Runs through a finishing tape: chest first, arms behind. */
  finish: [
    run,
    pose([5, -30], 8, -18, [-10, -15], [5, -19], [5, -2], [-17, -14], -130, 'laugh', {
      bow: -34,
      hands: 'open',
    }),
  ],
  /** Fires one last shot into the sky, a hand over the ear. */
  salute: [
    pose([0, -20], 26, -18, [-6, 14], [10, 6], [13, 0], [-13, 0], 110, 'smile', { bow: 20 }),
    pose([2, -29], -14, -2, [-5, -20], [9, -8], [12, 0], [-11, 0], -80, 'laugh', { bow: -22, hands: 'open' }),
  ],
  /** Crosses the legs under the open umbrella and feels for rain. */
  shelter: [
    pose([0, -29], 24, 0, [-6, 12], [8, 6], [6, 0], [-6, 0], 110, 'shut', { hands: 'open' }),
    pose([-1, -30.2], -8, 4, [13, 0], [19, 8], [-4, -3], [3, 0], -100, 'proud', {
      unfolded: true,
      hands: 'open',
    }),
  ],
  /** Stands on one leg, in one long line from the hand in front to the foot behind. */
  arabesque: [
    pose([0, -22], 10, -8, [-8, 9], [-6, 10], [8, 0], [-8, 0], 100, 'smile'),
    pose([1, -29], 48, -44, [-13, -7], [19, -9], [4, 0], [-27, -33], -165, 'smile', {
      bow: -22,
      hands: 'open',
    }),
  ],
  /** Cleans the blade with the back to the opponent. */
  wipe: [
    pose([0, -27], 10, 8, [16, 4], [4, 10], [9, 0], [-9, 0], 40, 'calm'),
    pose([0, -29], 16, 18, [8, 9], [14, 7], [6, 0], [-6, 0], 14, 'shut', { bow: 20, turned: true }),
  ],
  /** Raises a finger, then points it at the opponent. */
  correct: [
    pose([0, -30], -2, 0, [-8, 12], [13, -12], [5, 0], [-5, 0], 90, 'calm', {
      bow: -8,
      hands: ['fist', 'point'],
    }),
    pose([0, -30], -4, 4, [-8, 12], [20, 1], [5, 0], [-6, 0], 90, 'proud', {
      bow: -8,
      hands: ['fist', 'point'],
    }),
  ],

  /** Sits with the back to the opponent, nose up. */
  sulk: [
    POSES.kneelUp,
    pose([-4, -7], -4, -20, [9, 7], [12, 6], [14, 0], [10, 0], 60, 'shut', { turned: true, bow: 8 }),
  ],
  /** Sits down heavily, legs straight out. */
  plump: [
    pose([-6, -17], 6, 14, [12, 2], [15, 3], [12, 0], [-4, 0], 40, 'hurt', { hands: 'open' }),
    pose([-8, -9], 0, 20, [-6, 16], [12, 12], [18, 0], [13, 0], 90, 'sad', { bow: 20, hands: 'rest' }),
  ],
  /** Kneels on both knees, hands together. */
  beg: [
    pose([-6, -17], 10, -8, [-6, -8], [12, -8], [8, 0], [-14, 0], -120, 'hurt', { hands: 'open' }),
    pose([-7, -14], 22, -22, [15, -2], [17, -3], [-19, 0], [-21, 0], -50, 'sad', { bow: 14 }),
  ],
  /** Hands on the knees, out of breath. */
  winded: [
    pose([-6, -24], 30, 4, [6, 14], [8, 14], [10, 0], [-8, 0], 90, 'hurt'),
    pose([-8, -25], 62, 2, [0, 17], [5, 17], [10, 0], [-7, 0], 100, 'hurt', { bow: 24 }),
  ],
  /** Falls on the seat and scratches the head. */
  dazed: [
    pose([-4, -15], -20, -10, [-12, -8], [14, -8], [13, 0], [-6, 0], -130, 'hurt', { hands: 'open' }),
    { ...pose([-4, -7], -12, 8, [-9, 14], [6, -12], [21, 0], [13, 0], 130, 'smile'), hands: 'open' },
  ],
  /** Crouches under the open umbrella. */
  puddle: [
    POSES.kneelUp,
    pose([-3, -11], 18, 6, [15, 1], [9, 12], [8, 0], [-5, -3], -98, 'sad', { bow: 28, unfolded: true }),
  ],
  /** Slips and lands on the seat, both feet in the air. */
  slip: [
    pose([-4, -20], -50, 10, [-8, -15], [14, -12], [22, -24], [12, -8], -120, 'hurt', { hands: 'open' }),
    pose([-4, -7], -36, 24, [-11, 12], [-4, 14], [21, -20], [25, -8], 170, 'hurt', { hands: 'open' }),
  ],
  /** Lies down as if in the sun. */
  bask: [
    pose([0, -7], -74, 30, [-9, -4], [-3, -9], [15, 0], [19, -17], 178, 'laugh', { bow: 0, hands: 'open' }),
  ],
  /** Kneels and holds out the blade on both hands. */
  yield: [
    POSES.kneelUp,
    pose([-6, -10], 26, 26, [13, 8], [17, 7], [-19, 0], [-21, 0], 0, 'shut', { bow: 26, hands: 'open' }),
  ],
  /** Puts one knee and one palm on the ground and listens to it. */
  listen: [
    POSES.kneelUp,
    pose([-8, -15], 62, 20, [2, 14], [12, 19], [8, 0], [-19, 0], 90, 'shut', { bow: 16, hands: 'open' }),
  ],
} as const satisfies Record<string, Act>;

export type ActName = keyof typeof ACTS;
