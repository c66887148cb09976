import { WIN_LOOP_FRAMES } from '../../src/fighter/FighterLabel';
import { ACTS, type Moment } from './acts';
import { borne, flinchOf, standOf } from './bearing';
import type { Look } from './Look';
import type { Key } from './moveTimeline';
import { between, type Face, type Pose } from './Pose';

const USUAL_ACTS = { entrance: 'ponder', victory: 'heron', defeat: 'listen' } as const;

/** Returns the poses of a look's entrance, victory or defeat. */
export function actOf(look: Look, moment: Moment): readonly Pose[] {
  const chosen = look.acts?.[moment] ?? USUAL_ACTS[moment];
  return (typeof chosen === 'string' ? ACTS[chosen] : chosen).map((pose) => borne(pose, look, 0.3));
}

/** How a mood moves a held pose: how far the body leans and sinks, and how often. */
interface Sway {
  readonly lean: number;
  readonly sink: number;
  /** Movements from one end to the other during the last frames of a victory. */
  readonly beats: number;
}

/** Frames in which a sway goes from one end to the other. */
const BEAT_FRAMES = 12;

const SWAYS: Readonly<Record<Face, Sway>> = {
  calm: { lean: 11, sink: 0.03, beats: 1 },
  fierce: { lean: 13, sink: 0.06, beats: 1 },
  shout: { lean: -11, sink: -0.06, beats: 2 },
  hurt: { lean: 8, sink: 0.06, beats: 2 },
  smile: { lean: 13, sink: 0.05, beats: 1 },
  shut: { lean: 9, sink: 0.05, beats: 1 },
  laugh: { lean: -12, sink: 0.1, beats: 2 },
  proud: { lean: -13, sink: -0.05, beats: 1 },
  sad: { lean: 6, sink: 0.07, beats: 2 },
  wink: { lean: -13, sink: 0.07, beats: 1 },
};

export const pressed = (pose: Pose, by: number): Pose => ({ ...pose, squash: (pose.squash ?? 0) + by });

/** Sways a held pose from one end to the other and back, so little that the same drawing only has to be bent. */
function swaying(pose: Pose, from: number, to: number, beats: number): Key[] {
  const { lean, sink } = SWAYS[pose.face];
  const lies = Math.abs(pose.lean) > 50;
  const swayed = pressed({ ...pose, lean: pose.lean + (lies ? 0 : lean) }, sink);
  return Array.from({ length: beats + 1 }, (_, i) => ({
    at: Math.round(from + (i * (to - from)) / beats),
    pose: i % 2 ? swayed : pose,
    // The first key is reached quickly, so that the pose is seen at once.
    by: i ? 'even' : 'out',
  }));
}

/** Sways a held pose as often as there is time for. The last key is the pose itself. */
function holding(pose: Pose, from: number, to: number): Key[] {
  const times = Math.max(1, Math.round(((to - from) * SWAYS[pose.face].beats) / BEAT_FRAMES / 2));
  return to - from < BEAT_FRAMES / 2 ? [] : swaying(pose, from, to, times * 2);
}

/** Frames from one held pose to the next, and until the body has come to rest. */
const LEAP_FRAMES = 4;
const REST_FRAMES = 3;
/**
 * Most frames for one pose of a victory or defeat. The camera shows the loser first, and the winner has to reach the
 * last pose before the camera turns to the winner.
 */
const MAX_POSE_FRAMES = 16;

/** Returns the pose without its movement along the stage: a run becomes a run on the spot. */
const onSpot = (pose: Pose): Pose => (pose.at ? { ...pose, at: [0, pose.at[1]] } : pose);

/**
 * Returns the keys of an entrance, victory or defeat. Before it leaves a pose, the body ducks away from the next one,
 * and then goes a little too far before it rests: this gives it weight. A held pose always moves a little.
 */
export function actKeys(length: number, look: Look, moment: Moment, isOnSpot = false): Key[] {
  const act = actOf(look, moment);
  const own = isOnSpot ? act.map(onSpot) : act;
  const isEntrance = moment === 'entrance';
  const stand = standOf(look);
  const poses = [moment === 'defeat' ? flinchOf(look)[0] : stand, ...own, ...(isEntrance ? [stand] : [])];
  const end = length - 1;
  const leap = Math.round(LEAP_FRAMES / (look.bearing?.tempo ?? 1));
  // The first pose, a stand or a stagger, is left almost at once.
  const first = Math.min(3, length / 6);
  const step = isEntrance
    ? (end - leap - REST_FRAMES - first) / own.length
    : Math.min(
        MAX_POSE_FRAMES,
        (end - first) / own.length,
        (end - WIN_LOOP_FRAMES - leap - first) / Math.max(1, own.length - 1),
      );
  // Two more frames to prepare a leap, if there is time.
  const [hasTime, windUp] = step > leap + REST_FRAMES ? [true, 2] : [false, 0];
  const keys: Key[] = [{ at: 0, pose: poses[0], by: 'snap' }];
  let rested = 0;
  for (let i = 1; i < poses.length; i++) {
    const [from, to] = [poses[i - 1], poses[i]];
    const start = Math.round(first + (i - 1) * step);
    if (from.at !== to.at && from.lean === to.lean) {
      // A pose in the air or on the way isn't held.
      rested = Math.round(first + i * step) - windUp;
      keys.push({ at: rested, pose: to, by: 'along' });
      continue;
    }
    if (i > 1) keys.push(...holding(from, rested, start - windUp));
    keys.push({ at: start - windUp, pose: from, by: 'even' });
    if (hasTime) {
      keys.push(
        { at: start, pose: pressed(between(from, to, -0.1), 0.07), by: 'out' },
        { at: start + leap, pose: pressed(between(from, to, 1.08), -0.05), by: 'even' },
      );
    }
    rested = Math.min(end, start + leap + (hasTime && !to.at ? REST_FRAMES : 0));
    keys.push({ at: rested, pose: to, by: 'even' });
  }
  if (isEntrance) return keys;
  const last = poses[poses.length - 1];
  // The fight repeats these last frames at half speed.
  return [
    ...keys.filter(({ at }) => at < end - WIN_LOOP_FRAMES),
    ...holding(last, rested, end - WIN_LOOP_FRAMES - 1),
    ...swaying(last, end - WIN_LOOP_FRAMES, end, SWAYS[last.face].beats),
  ];
}
