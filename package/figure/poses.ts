import type { Pt } from '../art/Ink';
import type { Face, Pose } from './Pose';

/**
 * Arguments in order: hips; lean of the trunk; head; near and far hand; front and back foot; direction of the held
 * thing; face.
 */
export const pose = (
  hip: Pt,
  lean: number,
  head: number,
  near: Pt,
  far: Pt,
  front: Pt,
  back: Pt,
  arm: number,
  face: Face = 'fierce',
  more: Partial<Pose> = {},
): Pose => ({ hip, lean, head, near, far, front, back, arm, face, ...more });

/** The same pose with open hands. */
const spread = (pose: Pose): Pose => ({ ...pose, hands: 'open' });

/** Poses that all fighters share. The bearing adapts them to each. */
export const POSES = {
  stand: pose([0, -28], 8, -4, [10, 10], [13, 4], [10, 0], [-10, 0], -58, 'calm'),

  dash: pose([4, -24], 44, -26, [-13, 7], [11, 7], [17, -2], [-21, -5], 150, 'fierce'),
  dashEnd: pose([-1, -22], -6, 4, [13, 4], [-9, 8], [15, 0], [-9, 0], -30, 'fierce'),

  crouch: pose([0, -20], 26, -14, [-6, 14], [4, 14], [9, 0], [-8, 0], 100, 'fierce', { squash: 0.06 }),
  land: pose([1, -17.5], 30, -18, [12, 13], [-11, 8], [13, 0], [-11, 0], 20, 'fierce', { squash: 0.1 }),

  /** Knocked off the feet: the belly leads; head, arms and legs follow. */
  flyUp: spread(pose([0, -30], -62, -28, [9, -15], [16, -8], [26, -22], [19, -9], -30, 'hurt', { bow: -36 })),
  /** Comes down head first. */
  flyDown: spread(
    pose([2, -27], -100, -26, [1, -18], [13, -13], [20, -40], [26, -25], -60, 'hurt', { bow: -28 }),
  ),
  /** The back hits the ground while arms and legs are still falling. */
  crash: spread(
    pose([0, -8], -96, -10, [-6, -16], [10, -15], [17, -34], [24, -23], -120, 'hurt', { squash: 0.1 }),
  ),
  bounce: spread(pose([0, -14], -88, -36, [-8, 9], [14, -6], [24, -17], [21, -8], 50, 'hurt', { bow: -24 })),
  kneelUp: pose([-2, -15], 34, -8, [12, 14], [8, 12], [10, 0], [-14, -1], 40, 'shut'),
  spring: pose([0, -24], 14, -14, [-10, 8], [12, 2], [10, -4], [-9, -6], 140, 'fierce'),

  gather: pose([0, -22], 12, -2, [11, 8], [9, 6], [13, 0], [-13, 0], -58, 'shut'),
  burst: spread(pose([0, -28], -10, -8, [-14, -13], [15, -12], [14, 0], [-14, 0], -140, 'shout')),
  grab: spread(pose([6, -26], 18, -10, [18, -3], [19, 2], [16, 0], [-13, 0], -50, 'fierce')),
  hurl: pose([-2, -26], -18, -8, [-11, -9], [-6, -14], [10, 0], [-12, 0], -140, 'shout'),
  call: spread(pose([1, -28], 4, -8, [-4, -18], [18, -4], [11, 0], [-11, 0], -80, 'shout')),
} as const satisfies Record<string, Pose>;

export type PoseName = keyof typeof POSES;

/** A pose without the armed hand, which is carried as in the stand. */
type Leap = Omit<Pose, 'near' | 'arm'>;

const leap = (
  hip: Pt,
  lean: number,
  head: number,
  far: Pt,
  front: Pt,
  back: Pt,
  face: Face = 'fierce',
  more: Partial<Leap> = {},
): Leap => ({ hip, lean, head, far, front, back, face, ...more });

/** On the way up, at the top, and before the landing. */
type Jump = Readonly<Record<'rise' | 'top' | 'fall', Leap>>;

/** Jumps, by the gait that they belong to. */
export const JUMPS = {
  run: {
    rise: leap([0, -31], 4, -10, [12, -11], [5, -7], [-3, 0], 'fierce', { squash: -0.06 }),
    top: leap([0, -33], 12, -6, [-11, 2], [13, -20], [-12, -10]),
    fall: leap([0, -32], 4, 4, [14, -13], [10, -6], [-11, -15], 'calm', { hands: 'open' }),
  },
  /** Knees first, arms flying. */
  bound: {
    rise: leap([0, -32], -8, -8, [14, -16], [13, -21], [-6, -3], 'smile', { squash: -0.08 }),
    top: leap([0, -32], 16, -10, [15, -6], [13, -27], [3, -23], 'smile', { hands: 'open' }),
    fall: leap([0, -32], -6, 4, [14, -15], [13, -10], [-12, -15], 'smile', { hands: 'open' }),
  },
  /** As if climbing stairs. */
  stride: {
    rise: leap([0, -32], -2, -4, [10, 9], [9, -15], [-4, -1], 'calm', { squash: -0.04 }),
    top: leap([0, -33], 2, 0, [9, 8], [12, -21], [-3, -9], 'calm'),
    fall: leap([0, -32], -6, 4, [13, 3], [9, -5], [-6, -12], 'calm'),
  },
  /** Calm and upright, as if floating. */
  float: {
    rise: leap([0, -33], -8, -4, [13, 9], [2, -4], [-8, -5], 'calm', { squash: -0.05 }),
    top: leap([0, -33], 4, 0, [16, -3], [9, -19], [-9, -6], 'calm'),
    fall: leap([0, -33], -6, 6, [16, -10], [4, -5], [-13, -17], 'calm', { hands: 'open' }),
  },
  /** Low and short. */
  waddle: {
    rise: leap([0, -29], 14, -8, [13, 10], [10, -8], [-8, -4], 'fierce', { squash: -0.03 }),
    top: leap([0, -30], 2, 0, [14, 4], [14, -15], [-13, -14]),
    fall: leap([0, -30], -12, 6, [16, 7], [13, -8], [-11, -7], 'hurt', { hands: 'open' }),
  },
  /** Long and flat, the eyes on the landing place. */
  prowl: {
    rise: leap([0, -29], 46, -30, [14, 8], [-3, -9], [-12, -6], 'fierce', { squash: -0.05 }),
    top: leap([0, -30], 42, -28, [15, 10], [12, -23], [-3, -21]),
    fall: leap([0, -30], 22, -14, [16, 6], [15, -11], [-8, -13]),
  },
  /** Pushes off as on skates. */
  skate: {
    rise: leap([0, -30], 32, -22, [14, -4], [17, -16], [-15, -5], 'smile', { squash: -0.05 }),
    top: leap([0, -32], 24, -18, [17, -6], [21, -20], [-18, -23], 'smile', { hands: 'open' }),
    fall: leap([0, -31], 10, -6, [16, -10], [16, -8], [-10, -20], 'smile', { hands: 'open' }),
  },
} as const satisfies Record<string, Jump>;

/** Guards. A guard must not be mistaken for the stand. */
export const GUARDS = {
  /** Chin down, both forearms before the face. */
  forearms: pose([-4, -22], 4, 14, [10, -6], [13, -3], [10, 0], [-14, 0], -80, 'fierce', { bow: 26 }),
  /** The held thing slants in front of the body, the other hand behind it. */
  blade: pose([-6, -22], -8, 12, [15, -4], [12, 3], [9, 0], [-16, 0], -108, 'fierce', { bow: 12 }),
  /** A pole upright in both hands. */
  pole: pose([-7, -21], -14, 16, [14, 5], [14, -7], [10, 0], [-17, 0], -88, 'fierce', { bow: 14 }),
  /** Something thick, held like a bar. */
  bar: pose([-4, -20], 14, 2, [10, -3], [17, -4], [12, 0], [-14, 0], 0, 'fierce', { bow: 24 }),
  /** Behind an open umbrella or fan. */
  shelter: pose([-6, -20], 10, 8, [11, 2], [6, 7], [9, 0], [-15, 0], -14, 'proud', { unfolded: true }),
  /** Belly out, hands on the back. */
  belly: pose([6, -26], -27, 12, [-10, 10], [-6, 11], [9, 0], [-10, 0], 90, 'proud', { bow: -22 }),
  /** One flat hand, the arm straight. */
  palm: pose([-1, -22], 12, -2, [-9, 11], [21, -5], [14, 0], [-15, 0], 90, 'calm', {
    bow: -4,
    hands: ['fist', 'open'],
  }),
  /** Crouches, arms over the head. */
  cower: pose([-3, -15], 30, 16, [3, -13], [10, -10], [7, 0], [-9, -2], -170, 'hurt', {
    bow: 34,
    hands: 'open',
  }),
  /** A raised shin and crossed hands, on one leg. */
  shin: pose([-5, -28], -2, 10, [11, -4], [9, -1], [8, -15], [-7, 0], -100, 'fierce', { bow: 22 }),
  /** Bends back under the attack. */
  slip: pose([2, -17], -44, 26, [-9, 8], [-2, 13], [15, 0], [-11, 0], 150, 'smile', { bow: -20 }),
  /** Bows, so that the load on the back takes the hit. The eyes stay on the opponent. */
  back: pose([-5, -17], 54, -26, [9, 5], [13, 0], [12, 0], [-14, 0], -40, 'fierce', { bow: 36 }),
} as const satisfies Record<string, Pose>;

/** Reactions to a hit: the pose at the hit, and the one that follows. */
export const FLINCHES = {
  /** The head flies back and the body follows. */
  back: [
    spread(pose([-3, -27], -24, -24, [-7, 7], [14, 9], [11, -3], [-9, 0], 60, 'hurt', { bow: -22 })),
    spread(pose([-6, -25], -32, -8, [-3, 12], [13, 2], [12, 0], [-12, 0], 70, 'hurt', { bow: -12 })),
  ],
  /** Folds over the hit. */
  fold: [
    pose([-9, -25], 42, 12, [9, 12], [12, 10], [8, 0], [-14, 0], 80, 'hurt', { bow: 34 }),
    pose([-8, -23], 34, 18, [7, 12], [9, 11], [9, 0], [-14, 0], 84, 'hurt', { bow: 30 }),
  ],
  /** Thrown off one leg, arms flying. */
  reel: [
    spread(pose([-6, -28], -30, -14, [-10, -12], [14, -10], [12, -12], [-10, 0], -150, 'hurt', { bow: -20 })),
    spread(pose([-7, -26], -22, 10, [-14, -2], [15, -5], [10, -5], [-12, 0], 170, 'hurt', { bow: -6 })),
  ],
  /** Stays upright; only the head turns away. */
  stand: [
    pose([-5, -27], -20, -26, [3, 12], [15, 6], [9, -3], [-12, 0], 46, 'hurt', { bow: -18, hands: 'open' }),
    pose([-5, -26], -8, 10, [6, 12], [11, 9], [9, 0], [-12, 0], 56, 'fierce', { bow: 6 }),
  ],
} as const satisfies Record<string, readonly [Pose, Pose]>;

/** How a fighter lies after a knock-down. It depends on the reaction to hits. */
export const LIES = {
  /** One knee up, an arm over the head. */
  back: spread(pose([0, -5], -90, -34, [-18, 4], [8, -3], [17, 0], [28, -4], 178, 'shut', { bow: 0 })),
  /** Holds the belly. */
  fold: pose([0, -5], -86, -18, [12, 0], [14, -1], [19, -1], [16, 0], 172, 'shut', { bow: 12 }),
  /** Arms and legs spread out. */
  reel: spread(pose([0, -5], -92, -40, [-18, 2], [-10, -9], [22, -13], [28, -4], -168, 'shut', { bow: -8 })),
  /** Stiff as a felled tree, toes up. */
  stand: spread(pose([0, -5], -90, -40, [20, 2], [16, 0], [29, -4], [27, -5], 8, 'shut', { bow: 0 })),
} as const satisfies Record<keyof typeof FLINCHES, Pose>;

/** How an attack is drawn: wound up, at its farthest, and in recovery. */
export interface Strike {
  readonly coil: Pose;
  readonly hit: Pose;
  readonly follow: Pose;
  /** Shape of the trail that is drawn between winding up and hitting. */
  readonly trail: 'down' | 'up' | 'across' | 'thrust' | 'round' | 'burst';
}

export const strike = (trail: Strike['trail'], coil: Pose, hit: Pose, follow: Pose): Strike => ({
  trail,
  coil,
  hit,
  follow,
});

/** Strikes that all fighters share. The bearing adapts them to each. */
export const STRIKES = {
  chop: strike(
    'down',
    pose([-6, -26], -22, 6, [-8, -16], [15, -3], [10, -3], [-12, 0], -150),
    pose([9, -19], 42, -30, [19, 8], [-16, -4], [25, 0], [-19, 0], 24, 'shout'),
    pose([9, -18], 50, -30, [10, 16], [-15, 2], [25, 0], [-19, 0], 74),
  ),
  rising: strike(
    'up',
    pose([-4, -18], 34, -20, [-12, 11], [11, 8], [10, 0], [-13, 0], 136),
    pose([7, -29.5], -14, -10, [15, -15], [-15, 6], [11, 0], [-13, -3], -54, 'shout'),
    pose([6, -30], -22, -4, [-5, -20], [-13, 8], [11, 0], [-13, -3], -126),
  ),
  across: strike(
    'across',
    pose([-6, -24], -10, 0, [-15, -3], [14, 0], [9, -3], [-14, 0], -172),
    pose([9, -21], 26, -18, [20, -2], [-18, -3], [23, 0], [-18, 0], 2, 'shout'),
    pose([7, -25], 26, -12, [9, 9], [-12, 6], [17, 0], [-15, 0], 118),
  ),
  thrust: strike(
    'thrust',
    pose([-7, -23], -14, 6, [-13, 4], [15, -1], [8, -3], [-15, 0], 2),
    pose([11, -18], 40, -30, [21, -3], [-18, 5], [28, 0], [-19, 0], 0, 'shout'),
    pose([7, -24], 18, -10, [14, 3], [-10, 5], [19, 0], [-15, 0], -12),
  ),
  fist: strike(
    'thrust',
    pose([-6, -24], -16, 4, [-13, 3], [14, -2], [9, -3], [-13, 0], 0),
    pose([10, -20], 34, -24, [21, -4], [-13, 2], [24, 0], [-18, 0], 0, 'shout'),
    pose([6, -25], 18, -10, [13, 3], [-5, 4], [16, 0], [-13, 0], 30),
  ),
  palms: strike(
    'burst',
    pose([-7, -19], 6, 2, [-9, 6], [-4, 8], [11, -2], [-15, 0], -40),
    spread(pose([9, -20], 34, -24, [19, -3], [20, 3], [23, 0], [-19, 0], -80, 'shout')),
    spread(pose([6, -24], 20, -12, [14, 3], [15, 6], [18, 0], [-15, 0], -60)),
  ),
  kick: strike(
    'thrust',
    pose([-2, -28], -4, 2, [8, 4], [-6, 6], [8, -14], [-5, 0], -40),
    pose([3, -29], -28, 8, [6, 8], [-11, 2], [31, -28], [-3, 0], -20, 'shout'),
    pose([2, -28], -12, 2, [9, 6], [-8, 4], [15, -14], [-5, 0], -30),
  ),
  slam: strike(
    'burst',
    pose([-3, -30], -26, -2, [-9, -18], [6, -19], [9, -3], [-9, 0], -130),
    pose([7, -16], 60, -42, [16, 14], [18, 12], [20, 0], [-18, 0], 78, 'shout'),
    pose([5, -19], 48, -30, [13, 15], [14, 14], [16, 0], [-13, 0], 82),
  ),
  belly: strike(
    'burst',
    pose([-6, -25], 20, -10, [8, 8], [11, 6], [8, 0], [-14, 0], -20),
    spread(pose([11, -27], -22, 6, [-9, 2], [-3, -8], [15, 0], [-9, 0], -150, 'shout')),
    spread(pose([7, -27], -10, 2, [-6, 6], [3, 0], [14, 0], [-10, 0], -120)),
  ),
  whirl: strike(
    'round',
    pose([0, -25], 12, -4, [-12, -3], [12, 2], [10, 0], [-10, 0], -172),
    pose([3, -26], 14, -10, [18, -5], [-16, -2], [14, 0], [-14, 0], -8, 'shout'),
    pose([3, -26], 4, -4, [-16, -2], [17, -4], [10, 0], [-14, 0], 122, 'shout'),
  ),
  toss: strike(
    'thrust',
    pose([-3, -26], -16, 0, [-10, -12], [13, -2], [9, 0], [-12, 0], -150),
    spread(pose([6, -25], 26, -16, [19, -3], [-10, 5], [16, 0], [-14, 0], 10, 'shout')),
    spread(pose([5, -25], 26, -14, [13, 8], [-8, 6], [15, 0], [-13, 0], 50)),
  ),
  dive: strike(
    'down',
    pose([0, -36], -12, 2, [-6, -16], [10, -6], [9, -18], [-6, -14], -140),
    pose([2, -32], 34, -22, [16, 8], [-12, 0], [7, -12], [-15, -20], 30, 'shout'),
    pose([2, -32], 36, -22, [11, 14], [-12, 2], [8, -10], [-13, -18], 74),
  ),
} as const satisfies Record<string, Strike>;

export type StrikeName = keyof typeof STRIKES;

/** A shared strike by its name, or one of the look's own. */
export type StrikeOrName = StrikeName | Strike;
