import { BRIEF_POSES, type BriefPose } from '../../src/fighter/FighterLabel';
import type { Pt } from '../art/Ink';
import { borne, flinchOf, standOf } from './bearing';
import type { Look } from './Look';
import type { MoveTimeline } from './moveTimeline';
import type { Pose } from './Pose';
import { FLINCHES, pose } from './poses';

const STRUCK: Readonly<Record<Exclude<BriefPose, 'turning'>, Pose>> = {
  /** Folds over a hit to the belly. */
  low: FLINCHES.fold[0],
  /** Hit from behind: the chest goes first and the head follows. */
  behind: pose([7, -25], 16, -44, [-13, -9], [-11, -13], [17, 0], [-15, -4], 150, 'hurt', {
    bow: -34,
    hands: 'open',
  }),
  /** Bent by a hit in the air, arms and legs still stretched towards the attacker. */
  aloft: pose([-8, -30], 30, -10, [19, 5], [17, 10], [21, -22], [16, -13], 40, 'hurt', {
    bow: 42,
    hands: 'open',
  }),
  /** Knocked off the feet. */
  thrown: pose([-7, -29], -52, -34, [14, -12], [17, -4], [16, -14], [-6, -3], -60, 'hurt', {
    bow: -36,
    hands: 'open',
    squash: -0.05,
  }),
};

/** Returns the poses that the game shows only for a moment, such as a hit from behind. Each takes one frame. */
export const briefPoseTimeline = (look: Look): MoveTimeline => ({
  keys: BRIEF_POSES.map((which, at) => ({ at, pose: briefPoseOf(look, which), by: 'snap' })),
  trails: [],
  glow: [],
});

function briefPoseOf(look: Look, which: BriefPose): Pose {
  if (which === 'turning') return onOneHeel(standOf(look));
  // This fighter folds over at all hits, so a low hit bends the body back instead.
  const isUsual = which === 'low' && look.bearing?.flinch === 'fold';
  return { ...borne(isUsual ? FLINCHES.back[0] : STRUCK[which], look), face: flinchOf(look)[0].face };
}

/** In the middle of a turn: feet together, arms drawn in. */
const onOneHeel = (stand: Pose): Pose => ({
  ...stand,
  hip: [0, stand.hip[1] + 1.5],
  lean: stand.lean * 0.5 + 5,
  near: drawnIn(stand.near),
  far: drawnIn(stand.far),
  front: [3, 0],
  back: [-2, -3],
});

const drawnIn = ([x, y]: Pt): Pt => [x * 0.4, y + 1];
