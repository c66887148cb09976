import { clamp } from '../../src/engine/clamp';
import { BRIEF_POSES_LABEL } from '../../src/fighter/FighterLabel';
import type { Drawing } from '../art/Drawing';
import type { Pt } from '../art/Ink';
import { Album, type Page } from './Album';
import { auraCels } from './aura';
import { drawBody } from './body';
import { briefPoseTimeline } from './briefPoses';
import type { Cel, MoveBrief } from './contract';
import { type Look, sizeOf } from './Look';
import { poseAt, timelineOf } from './moveTimeline';
import { gestureOf, type Pose } from './Pose';
import { farFrom, type Reshape, reshapeOf, type Stance } from './reshape';
import type { Joints } from './rig';
import { drawnOut, smearCels, smeared } from './smears';
import { stanceOf } from './stance';
import { kindOf } from './supers/kinds';
import { superCels } from './supers/superMoves';
import { flightOf, HangingTail } from './tails';
import { trailCels } from './trails';

/** How far the body, or its tails, must have moved before a new drawing is needed, in pixels. */
const MIN_BODY_MOVE = 2.4;
const MIN_TAIL_MOVE = 9;
/** Factor for moves that loop: they are seen longer, so a smaller difference counts. */
const LOOP_FACTOR = 0.6;
/** Factors for moves that play once, and for brief poses, which are seen only for a moment. */
const SINGLE_PLAY_FACTOR = 1.08;
const BRIEF_POSE_FACTOR = 2.4;
/** Frames from one wave in flying cloth to the next. */
const WAVE_FRAMES = 8;

/** Returns all cels of a move. Drawings of the body come from the album, and new ones are added to it. */
export function moveCels(brief: MoveBrief, look: Look, album = new Album()): Cel[] {
  const { length, repeat } = brief;
  const timeline = brief.label === BRIEF_POSES_LABEL ? briefPoseTimeline(look) : timelineOf(brief, look);
  const size = sizeOf(look);
  const pose = (frame: number): Pose =>
    poseAt(timeline.keys, ((frame % length) + length) % length, length, repeat);
  const speed = flightOf(brief.label) ?? speeds(brief);
  const tails = tailsOf(look, size, pose(0));
  // Waves run along flying cloth. In a loop a whole number of them must fit.
  const beat = repeat
    ? (Math.max(1, Math.round(length / WAVE_FRAMES)) / length) * 2 * Math.PI
    : (2 * Math.PI) / WAVE_FRAMES;
  // The tails of a loop must end as they began, and a falling fighter has been falling for a while: both need some time
  // before the first frame.
  if (repeat || brief.label === '落') {
    const wind: Pt = [-speed(0)[0] * 0.5 - 0.4, -speed(0)[1] * 0.4];
    for (let i = 0; i < length * 3; i++) step(tails, stanceOf(pose(i), look, size), wind, i, i * beat);
  }

  const isSuper = kindOf(brief) !== null;
  /** Strikes whose pose is already shown on the frame before the hit, stretched as if by speed. */
  const blurred = isSuper ? [] : smeared(timeline.trails);
  const smears = new Map(blurred.map((trail) => [trail.at - 1, trail]));
  const tolerance = repeat
    ? LOOP_FACTOR
    : brief.label === BRIEF_POSES_LABEL
      ? BRIEF_POSE_FACTOR
      : SINGLE_PLAY_FACTOR;
  const cels: Cel[] = [];
  let drawn: Drawn | null = null;
  for (let frame = 0; frame < length; frame++) {
    const smear = smears.get(frame);
    const seen = smear?.hit ?? pose(frame);
    const now = { pose: seen, joints: stanceOf(seen, look, size) };
    const [vx, vy] = speed(frame);
    const hung = step(tails, now.joints, [-vx * 0.5, -vy * 0.4], frame, frame * beat);
    const ends = Object.values(hung).map((points) => points[points.length - 1]);
    if (!drawn || smear || needsDrawing(drawn, now, ends, frame, timeline.keys, MIN_BODY_MOVE * tolerance)) {
      const drag: Pt = [clamp(-vx * 0.35, -5, 5) * size, clamp(-vy * 0.3, -4, 3) * size];
      const draw = () => drawBody({ ...now.joints, look, size, ...gestureOf(now.pose), drag, tails: hung });
      // A strike is drawn one frame early. Its age counts from the hit, so that it is kept as long as other drawings.
      drawn = {
        at: smear ? frame + 1 : frame,
        ends,
        page: album.find({ ...now, ends, drag }, draw, tolerance),
      };
    }
    // Until a new drawing is needed, the last one is moved and bent.
    const { drawing, moment } = drawn.page;
    const place = smear
      ? { drawing, ...drawnOut(smear) }
      : { drawing, ...placeOf(now, drawing, reshapeOf(moment, now)) };
    const last = cels.at(-1);
    if (last && PLACE_KEYS.every((key) => last[key] === place[key])) {
      cels[cels.length - 1] = { ...last, hold: last.hold + 1 };
    } else {
      cels.push({ from: frame, hold: 1, ...place });
    }
  }
  const trails = isSuper ? superCels(brief, look) : trailCels(timeline.trails, look, length);
  return [...smearCels(blurred, look), ...trails, ...auraCels(timeline.glow, look), ...cels];
}

/** How far a drawing reaches below the ground line. */
const OUTLINE = 3;
/** How far a lying body is lifted at most, by a basket or the like on its back. */
const MAX_LIFT = 16;

/** Returns how the drawing is placed, turned and bent on this frame. None of this needs a new drawing. */
function placeOf(
  { pose }: Stance,
  drawing: Drawing,
  reshape: Reshape,
): Omit<Cel, 'from' | 'hold' | 'drawing'> {
  const { at = [0, 0], turned, squash = 0, hip, lean } = pose;
  const lies = Math.abs(lean) > 60 && hip[1] > -10;
  const under = lies ? Math.max(0, Math.min(MAX_LIFT, drawing.y + drawing.height - OUTLINE)) : 0;
  const side = turned ? -1 : 1;
  const [x, y] = [at[0] + reshape.x * side, at[1] - under + reshape.y];
  const press = Math.round(squash * 50) / 50;
  const stretchY = (1 - press) * reshape.taller;
  const place: Mutable<Cel> = {};
  if (x !== 0) place.x = Math.round(x);
  if (y !== 0) place.y = Math.round(y);
  if (turned || press !== 0) place.stretchX = side * (1 + press * 0.7);
  if (stretchY !== 1) place.stretchY = stretchY;
  if (reshape.turn !== 0) place.turn = reshape.turn * side;
  if (reshape.slant !== 0) place.slant = reshape.slant;
  return place;
}

/** Neighbouring cels that agree in all of these are stored as one. */
const PLACE_KEYS = ['drawing', 'x', 'y', 'stretchX', 'stretchY', 'turn', 'slant'] as const;

type Mutable<T> = { -readonly [K in keyof T]?: T[K] };

type Hung = Record<string, readonly Pt[]>;

function tailsOf(look: Look, size: number, pose: Pose): Map<string, HangingTail> {
  const joints = stanceOf(pose, look, size);
  return new Map(
    look.parts.flatMap(({ tail }) => (tail ? [[tail.name, new HangingTail(tail, size, joints)]] : [])),
  );
}

function step(tails: Map<string, HangingTail>, joints: Joints, wind: Pt, frame: number, phase: number): Hung {
  return Object.fromEntries([...tails].map(([name, tail]) => [name, tail.step(joints, wind, frame, phase)]));
}

/** What was drawn last, on which frame, and where the ends of its tails were. */
interface Drawn {
  readonly at: number;
  readonly page: Page;
  readonly ends: readonly Pt[];
}

/** True if a new drawing is needed: at a key pose, otherwise at least two frames after the last one. */
function needsDrawing(
  { at, page, ends: hung }: Drawn,
  now: Stance,
  ends: readonly Pt[],
  frame: number,
  keys: readonly { at: number; by: string }[],
  seen: number,
): boolean {
  const moved = farFrom(page.moment, now);
  if (moved > seen && keys.some((key) => key.by !== 'even' && Math.round(key.at) === frame)) return true;
  const wait = frame - at;
  if (wait < 2) return false;
  if (moved > (wait === 2 ? seen * 2.2 : seen)) return true;
  const flown = Math.max(0, ...ends.map(([x, y], i) => Math.hypot(x - hung[i][0], y - hung[i][1])));
  return wait >= 3 && flown > MIN_TAIL_MOVE;
}

/** A light wind that keeps cloth from hanging stiffly. */
const BREEZE: Pt = [1, 0];

/** Returns a function that gives the fighter's speed on a frame, which follows from the cues. */
function speeds({ cues, label, pace = 0 }: MoveBrief): (frame: number) => Pt {
  if (label === '走') return () => [pace * 0.5, 0];
  if (label === 'leisure') return () => BREEZE;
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
