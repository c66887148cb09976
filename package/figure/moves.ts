import type { Drawing } from '../art/Drawing';
import type { Pt } from '../art/Ink';
import { Album } from './Album';
import { auraCels } from './aura';
import { drawBody } from './body';
import type { Cel, MoveBrief } from './contract';
import type { Look } from './Look';
import { distance, gestureOf, type Pose } from './Pose';
import { poseAt, scoreOf } from './score';
import { stanceOf } from './stance';
import { superCels } from './supers/arc';
import { kindOf } from './supers/kinds';
import { HangingTail } from './tails';
import { trailCels } from './trails';

/** A figure of this height has the measures of its build as they stand. */
const USUAL_HEIGHT = 68;

/** How far the body or its hair must have moved before it is drawn anew, in pixels; what goes round is looked at longer. */
const SEEN = 2.4;
const SEEN_OF_TAILS = 9;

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
  if (repeat) {
    const wind: Pt = [-speed(0)[0] * 0.5 - 0.4, 0];
    for (let i = 0; i < length * 3; i++) step(tails, pose(i), look, size, wind, i);
  }

  const album = Album.of(look);
  const cels: Cel[] = [];
  let drawn: { at: number; pose: Pose; ends: Pt[] } | null = null;
  for (let frame = 0; frame < length; frame++) {
    const now = pose(frame);
    const [vx, vy] = speed(frame);
    const hung = step(tails, now, look, size, [-vx * 0.5, -vy * 0.4], frame);
    const ends = Object.values(hung).map((points) => points[points.length - 1]);
    const last = cels.at(-1);
    if (last && drawn && !isNews(drawn, now, ends, frame, score.keys, repeat ? SEEN * 0.6 : SEEN)) {
      const place = placeOf(now, last.drawing);
      if (KEPT.every((key) => last[key] === place[key])) continue;
      // The same picture somewhere else costs nothing.
      cels[cels.length - 1] = { ...last, hold: frame - last.from };
      cels.push({ from: frame, hold: length - frame, drawing: last.drawing, ...place });
      continue;
    }
    const joints = stanceOf(now, look, size);
    const drag: Pt = [
      Math.max(-5, Math.min(5, -vx * 0.35)) * size,
      Math.max(-4, Math.min(3, -vy * 0.3)) * size,
    ];
    const draw = () => drawBody({ ...joints, look, size, ...gestureOf(now), drag, tails: hung });
    if (last) cels[cels.length - 1] = { ...last, hold: frame - last.from };
    const drawing = album.find({ pose: now, ends, drag }, draw);
    cels.push({ from: frame, hold: length - frame, drawing, ...placeOf(now, drawing) });
    drawn = { at: frame, pose: now, ends };
  }
  const trails = kindOf(brief) ? superCels(brief, look) : trailCels(score.trails, look, length);
  return [...trails, ...auraCels(score.glow, look), ...cels];
}

/** A picture reaches this far below what stands on the ground. */
const OUTLINE = 3;
/** Who lies on a basket lies this much higher at most. */
const THICKEST = 11;

/** Where the picture is put down, which way round, and how it gives: all that costs no new one. */
function placeOf(pose: Pose, drawing: Drawing): Omit<Cel, 'from' | 'hold' | 'drawing'> {
  const { at = [0, 0], turned, squash = 0, hip, lean } = pose;
  const lies = Math.abs(lean) > 60 && hip[1] > -10;
  const under = lies ? Math.max(0, Math.min(THICKEST, drawing.y + drawing.height - OUTLINE)) : 0;
  const [x, y] = [at[0], at[1] - under];
  const press = Math.round(squash * 50) / 50;
  const place: Mutable<Cel> = {};
  if (x !== 0) place.x = Math.round(x);
  if (y !== 0) place.y = Math.round(y);
  if (turned || press !== 0) place.stretchX = (turned ? -1 : 1) * (1 + press * 0.7);
  if (press !== 0) place.stretchY = 1 - press;
  return place;
}

const KEPT = ['x', 'y', 'stretchX', 'stretchY'] as const;

type Mutable<T> = { -readonly [K in keyof T]?: T[K] };

type Hung = Record<string, readonly Pt[]>;

function tailsOf(look: Look, size: number, pose: Pose): Map<string, HangingTail> {
  const joints = stanceOf(pose, look, size);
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
  const joints = stanceOf(pose, look, size);
  return Object.fromEntries([...tails].map(([name, tail]) => [name, tail.step(joints, wind, frame)]));
}

/** A new picture comes with every key pose, and otherwise at least two frames after the last. */
function isNews(
  drawn: { at: number; pose: Pose; ends: Pt[] },
  pose: Pose,
  ends: readonly Pt[],
  frame: number,
  keys: readonly { at: number; by: string }[],
  seen: number,
): boolean {
  const moved = distance(drawn.pose, pose);
  if (moved > seen && keys.some(({ at, by }) => by !== 'even' && Math.round(at) === frame)) return true;
  const wait = frame - drawn.at;
  if (wait < 2) return false;
  if (moved > (wait === 2 ? seen * 2.2 : seen)) return true;
  const flown = Math.max(
    0,
    ...ends.map(([x, y], i) => Math.hypot(x - drawn.ends[i][0], y - drawn.ends[i][1])),
  );
  return wait >= 3 && flown > SEEN_OF_TAILS;
}

/** How fast the move carries the fighter along, as far as its cues tell. */
function speeds({ cues, label, pace = 0 }: MoveBrief): (frame: number) => Pt {
  if (label === '走') return () => [pace * 0.5, 0];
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
