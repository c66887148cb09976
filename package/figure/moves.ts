import type { Pt } from '../art/Ink';
import { Album } from './Album';
import { auraCels } from './aura';
import { drawBody } from './body';
import type { Cel, MoveBrief } from './contract';
import type { Look } from './Look';
import { distance, type Pose } from './Pose';
import { solve } from './rig';
import { poseAt, scoreOf } from './score';
import { HangingTail } from './tails';
import { trailCels } from './trails';

/** A figure of this height has the measures of its build as they stand. */
const USUAL_HEIGHT = 68;

/** How far the body or its hair must have moved before it is drawn anew, in pixels. */
const SEEN = 1.6;
const SEEN_OF_TAILS = 5;

/** All pictures of a move. */
export function moveCels(brief: MoveBrief, look: Look): Cel[] {
  const { length, repeat } = brief;
  const score = scoreOf(brief, look);
  const size = look.height / USUAL_HEIGHT;
  const pose = (frame: number): Pose =>
    poseAt(score.keys, ((frame % length) + length) % length, length, repeat);
  const speed = speeds(brief);
  const tails = tailsOf(look, size, pose(0));
  // What goes round must come back to how it began.
  if (repeat) for (let i = 0; i < length * 2; i++) step(tails, pose(i), look, size, [-0.4, 0], i);

  const album = Album.of(look);
  const cels: Cel[] = [];
  let drawn: { at: number; pose: Pose; ends: Pt[] } | null = null;
  for (let frame = 0; frame < length; frame++) {
    const now = pose(frame);
    const [vx, vy] = speed(frame);
    const hung = step(tails, now, look, size, [-vx * 0.5, -vy * 0.4], frame);
    const ends = Object.values(hung).map((points) => points[points.length - 1]);
    if (drawn && !isNews(drawn, now, ends, frame, score.keys)) continue;
    const joints = solve(now, look.build, size);
    const drag: Pt = [
      Math.max(-5, Math.min(5, -vx * 0.35)) * size,
      Math.max(-4, Math.min(3, -vy * 0.3)) * size,
    ];
    const draw = () => drawBody({ ...joints, look, size, face: now.face, open: now.open, drag, tails: hung });
    const last = cels.at(-1);
    if (last) cels[cels.length - 1] = { ...last, hold: frame - last.from };
    cels.push({ from: frame, hold: length - frame, drawing: album.find({ pose: now, ends, drag }, draw) });
    drawn = { at: frame, pose: now, ends };
  }
  return [...trailCels(score.trails, look, length), ...auraCels(score.glow, look), ...cels];
}

type Hung = Record<string, readonly Pt[]>;

function tailsOf(look: Look, size: number, pose: Pose): Map<string, HangingTail> {
  const joints = solve(pose, look.build, size);
  return new Map(
    look.parts.flatMap(({ tail }) => (tail ? [[tail.name, new HangingTail(tail, size, joints)]] : [])),
  );
}

function step(
  tails: Map<string, HangingTail>,
  pose: Pose,
  look: Look,
  size: number,
  wind: Pt,
  frame: number,
): Hung {
  const joints = solve(pose, look.build, size);
  return Object.fromEntries([...tails].map(([name, tail]) => [name, tail.step(joints, wind, frame)]));
}

/** A new picture comes with every snap, and otherwise at least two frames after the last. */
function isNews(
  drawn: { at: number; pose: Pose; ends: Pt[] },
  pose: Pose,
  ends: readonly Pt[],
  frame: number,
  keys: readonly { at: number; by: string }[],
): boolean {
  const moved = distance(drawn.pose, pose);
  if (moved > SEEN && keys.some((key) => key.at === frame && key.by === 'snap')) return true;
  const wait = frame - drawn.at;
  if (wait < 2) return false;
  if (moved > (wait === 2 ? SEEN * 2.2 : SEEN)) return true;
  const flown = Math.max(
    0,
    ...ends.map(([x, y], i) => Math.hypot(x - drawn.ends[i][0], y - drawn.ends[i][1])),
  );
  return wait >= 3 && flown > SEEN_OF_TAILS;
}

/** How fast the move carries the fighter along, as far as its cues tell. */
function speeds({ cues }: MoveBrief): (frame: number) => Pt {
  return (frame) => {
    let [vx, vy] = [0, 0];
    for (const { at, what, x = 0, y = 0 } of cues) {
      if (at > frame) break;
      if (what === 'push' || what === 'dash') [vx, vy] = [what === 'dash' ? Math.max(x, 14) : x, y];
      if (what === 'brake' || what === 'dashEnd') [vx, vy] = [vx * 0.3, vy * 0.3];
    }
    return [vx, vy];
  };
}
