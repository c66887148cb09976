import type { IdlePose } from '../../src/fighter/idlePoses';
import type { Pt } from '../art/Ink';
import { actOf, pressed } from './acting';
import { standOf } from './bearing';
import type { Look } from './Look';
import { LEISURES, type Stop, type Turn } from './leisures';
import type { Key } from './moveTimeline';
import { bowOf, type Pose, TIPTOE } from './Pose';

const plus = ([x, y]: Pt, [dx, dy]: Pt = [0, 0]): Pt => [x + dx, y + dy];
/** Keeps a foot above the ground. */
const step = (foot: Pt, by?: Pt): Pt => {
  const [x, y] = plus(foot, by);
  return [x, Math.min(0, y)];
};

const turned = (stand: Pose, turn: Turn): Pose => {
  const { hip, lean = 0, head = 0, near, far, front, back, arm = 0, bow = 0, at = stand.at } = turn;
  return {
    ...stand,
    at,
    hip: plus(stand.hip, hip),
    near: plus(stand.near, near),
    far: plus(stand.far, far),
    front: step(stand.front, front),
    back: step(stand.back, back),
    lean: stand.lean + lean,
    head: stand.head + head,
    arm: stand.arm + arm,
    bow: bowOf(stand) + bow,
  };
};

/** True if the fighter leans on a pole or the like, which must stay in place. */
const leansOn = ({ arm }: Pose): boolean => Math.abs(arm + 90) < 12;

/** How far the chest moves forward with each degree of lean, in pixels. */
const CHEST_PER_DEGREE = 0.4;
const leaning = (turn: Turn): Turn => {
  const { hip: [x, y] = [0, 0], lean = 0 } = turn;
  return { ...turn, near: [-x - lean * CHEST_PER_DEGREE, -y], arm: 0 };
};

function leisure(look: Look, length: number): Key[] {
  const stand = standOf(look);
  const stops: readonly Stop[] = LEISURES[look.bearing?.leisure ?? 'breathe'];
  return [
    { at: 0, pose: stand, by: 'snap' },
    ...stops.map(([share, turn]): Key => {
      const pose = turned(stand, leansOn(stand) ? leaning(turn) : turn);
      // A body that sinks gets a little broader.
      return { at: Math.round(share * length), pose: pressed(pose, (turn.hip?.[1] ?? 0) * 0.02), by: 'even' };
    }),
  ];
}

/** True for a pose on the spot: no running, flying or lying. */
const isSmall = ({ at, lean, front, back }: Pose): boolean =>
  !at && Math.abs(lean) < 50 && Math.max(front[1], back[1]) > -TIPTOE;

/** Frames from one pose to the next. */
const LEAP_FRAMES = 2;

/**
 * A small act during a long wait: those poses of the entrance, and if needed of the victory, that work on the spot. The
 * fighter keeps facing the opponent.
 */
function whim(look: Look, length: number): Key[] {
  const stand = standOf(look);
  const [come, won] = [actOf(look, 'entrance'), actOf(look, 'victory')].map((poses) => poses.filter(isSmall));
  const act = come.length > 1 ? come : [...come, ...won];
  const step = (length - 1 - LEAP_FRAMES) / act.length;
  return [
    { at: 0, pose: stand, by: 'snap' },
    ...act.flatMap((own, i): Key[] => {
      const pose = { ...own, turned: false };
      return [
        { at: Math.round(i * step) + LEAP_FRAMES, pose, by: 'out' },
        { at: Math.round((i + 1) * step), pose: pressed(pose, 0.04), by: 'even' },
      ];
    }),
    { at: length - 1, pose: stand, by: 'out' },
  ];
}

/** Looks up at a super move and trembles. Fighters who stand firm when hit shade their eyes, all others shrink back. */
function awe(look: Look, length: number): Key[] {
  const stand = standOf(look);
  const isBrave = look.bearing?.flinch === 'stand';
  const up = turned(
    { ...stand, far: isBrave ? [13, -13] : [15, -8], hands: 'open', face: isBrave ? 'fierce' : 'hurt' },
    isBrave
      ? { hip: [-2, 2], lean: -2, head: -18 }
      : { hip: [-3, 1], lean: -14, head: -16, near: [1, -5], bow: -8 },
  );
  return [
    { at: 0, pose: stand, by: 'snap' },
    { at: 3, pose: up, by: 'out' },
    { at: length - 4, pose: up, by: 'even' },
    { at: length - 1, pose: turned(pressed(up, 0.06), { hip: [-0.5, 1], lean: 4 }), by: 'even' },
  ];
}

const KEYS = { leisure, whim, awe } as const;

export const pastimeKeys = (pastime: IdlePose, length: number, look: Look): Key[] =>
  KEYS[pastime](look, length);
