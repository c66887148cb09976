import type { Pt } from '../art/Ink';
import { type Look, sizeOf } from './Look';
import type { Leisure } from './leisures';
import { bowOf, type Face, type Pose } from './Pose';
import { FLINCHES, GUARDS, JUMPS, LIES, POSES } from './poses';

/** How a character moves. All poses are adapted to `stand`, so it matters most. */
export interface Bearing {
  /**
   * What differs from the usual stand: `hip` sets how heavily the body stands and on which leg, `lean` and `bow` how
   * stooped it is, the feet how wide it stands, the hands how the arms are carried.
   */
  readonly stand?: Partial<Pose>;
  readonly guard?: keyof typeof GUARDS;
  readonly flinch?: keyof typeof FLINCHES;
  /** The face when hit. */
  readonly pain?: Face;
  readonly gait?: keyof typeof GAITS;
  /** How quickly one pose follows another in entrance, victory and defeat: 1 is usual. */
  readonly tempo?: number;
  /** The waiting animation. */
  readonly leisure?: Leisure;
}

export const standOf = ({ bearing }: Look): Pose => ({ ...POSES.stand, ...bearing?.stand });

/** Adapts a shared pose to a look: a stooped fighter attacks stooped, and one with a wide stand lands wide. */
export function borne(pose: Pose, look: Look, share = 0.4): Pose {
  const [own, usual] = [standOf(look), POSES.stand];
  const more = (key: 'lean' | 'head') => pose[key] + (own[key] - usual[key]) * share;
  const broad =
    1 + (Math.max(0.8, (own.front[0] - own.back[0]) / (usual.front[0] - usual.back[0])) - 1) * share;
  const step = ([x, y]: Pt): Pt => [x * broad, y];
  const isUp = pose.front[1] < -8 && pose.back[1] < -8;
  return {
    ...pose,
    hip: [pose.hip[0], pose.hip[1] + (isUp ? 0 : (own.hip[1] - usual.hip[1]) * share)],
    lean: more('lean'),
    head: more('head'),
    bow: bowOf(pose) + (bowOf(own) - bowOf(usual)) * share,
    front: step(pose.front),
    back: step(pose.back),
  };
}

export const guardOf = (look: Look): Pose => borne(GUARDS[look.bearing?.guard ?? 'forearms'], look);

export function flinchOf(look: Look): readonly [Pose, Pose] {
  const { flinch = 'back', pain = 'hurt' } = look.bearing ?? {};
  const [struck, after] = FLINCHES[flinch];
  return [
    { ...borne(struck, look), face: pain, squash: 0.06 },
    { ...borne(after, look), face: pain },
  ];
}

export const lieOf = (look: Look): Pose => borne(LIES[look.bearing?.flinch ?? 'back'], look);

/** How far the armed hand lags behind in a jump: lower on the way up, higher on the way down. */
const HAND_LAG = { rise: 4, top: 0, fall: -5 } as const;

export type Aloft = keyof typeof HAND_LAG;

/** Returns the pose in a jump. The armed hand is carried as in the stand, and only the free arm keeps the balance. */
export function aloft(look: Look, moment: Aloft): Pose {
  const { near, arm } = standOf(look);
  const leap = JUMPS[look.bearing?.gait ?? 'run'][moment];
  return borne({ ...leap, near: [near[0], near[1] + HAND_LAG[moment]], arm }, look);
}

/** How a character runs. */
interface Gait {
  /** Lean of the trunk, added to that of the stand. */
  readonly lean: number;
  /** Steps of each foot in one loop of the move. */
  readonly steps: number;
  /** How far a foot reaches, how high it is lifted, and how far the body bounces. */
  readonly reach: number;
  readonly lift: number;
  readonly bounce: number;
  /** How far the hands swing; with 0 they stay as in the stand. */
  readonly swing: number;
  /** Feet on the ground slide along it. */
  readonly glides?: boolean;
}

const GAITS = {
  run: { lean: 12, steps: 1, reach: 17, lift: 13, bounce: 2.4, swing: 10 },
  /** Runs in leaps. */
  bound: { lean: 16, steps: 1, reach: 20, lift: 17, bounce: 4.4, swing: 13 },
  /** Upright, from the hip, without haste. */
  stride: { lean: 2, steps: 1, reach: 19, lift: 7, bounce: 1.2, swing: 4 },
  /** Small, flat steps that a long hem hides. */
  float: { lean: 5, steps: 2, reach: 9, lift: 4, bounce: 0.3, swing: 0 },
  /** Rocks from one short leg to the other. */
  waddle: { lean: -3, steps: 1, reach: 11, lift: 8, bounce: 2.6, swing: 6 },
  /** Low, knees bent, the head always at one height. */
  prowl: { lean: 12, steps: 1, reach: 20, lift: 9, bounce: 0.4, swing: 3 },
  /** One long push after the other. */
  skate: { lean: 18, steps: 1, reach: 18, lift: 9, bounce: 1.6, swing: 14, glides: true },
} as const satisfies Record<keyof typeof JUMPS, Gait>;

/** The largest share of its cycle for which a foot is on the ground. */
const MAX_GROUND_SHARE = 0.55;

/**
 * Returns the pose at a share of the running cycle. A foot on the ground moves back as fast as the fighter moves
 * forward, `pace` pixels a frame, so that it stays in place.
 */
export function strideOf(look: Look, share: number, length: number, pace: number): Pose {
  const stand = standOf(look);
  const gait: Gait = GAITS[look.bearing?.gait ?? 'run'];
  const { lift, bounce, swing, steps, glides } = gait;
  /** How far the fighter gets between two steps of the same foot, in pixels of a figure 68 high. */
  const way = (pace * length) / steps / sizeOf(look);
  const reach = glides ? gait.reach : Math.min(gait.reach, (MAX_GROUND_SHARE * way) / 1.9);
  const down = glides ? MAX_GROUND_SHARE : (reach * 1.9) / way;
  const foot = (turn: number): Pt => {
    const at = ((turn % 1) + 1) % 1;
    if (at < down) return [reach * (1 - 1.9 * (at / down)), 0];
    const up = (at - down) / (1 - down);
    // The heel comes up first, then the knee.
    const x = reach * (-0.9 + 1.9 * (0.5 - 0.5 * Math.cos(Math.PI * Math.min(1, up * 1.06))));
    return [
      x,
      -Math.sin(Math.PI * up ** 0.8) * lift - (up < 0.5 ? lift * 0.3 * Math.sin(Math.PI * up * 2) : 0),
    ];
  };
  const turn = share * steps - 0.1;
  const arm = Math.cos((turn - down / 2) * Math.PI * 2) * swing;
  const rise = Math.cos((turn - down / 2) * Math.PI * 4) * bounce;
  const hand = ([x, y]: Pt, side: number): Pt => [
    x + arm * side - (swing > 6 ? 3 : 0),
    y - Math.abs(arm) * 0.25,
  ];
  const [front, back] = [foot(turn), foot(turn + 0.5)];
  return {
    ...stand,
    hip: [1, stand.hip[1] + rise + (glides ? 2 : 0)],
    lean: stand.lean + gait.lean,
    head: stand.head - gait.lean * 0.6,
    near: hand(stand.near, -1),
    far: hand(stand.far, 1),
    front,
    back,
  };
}
