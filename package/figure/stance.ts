import { clamp } from '../../src/engine/clamp';
import { radians } from '../art/forms';
import { Ink, type Path, type Pt } from '../art/Ink';
import type { Body, Look } from './Look';
import { gestureOf, type Pose } from './Pose';
import { POSES } from './poses';
import { type Joints, solve } from './rig';
import { Space } from './Space';
import { HangingTail } from './tails';

/** Where everything of somebody is in a pose. What he holds lies on the ground or stands on it, never in it. */
export function stanceOf(pose: Pose, look: Look, size: number): Joints {
  const joints = solve(pose, look.build, size);
  const { near, far } = toolsOf(look, !!pose.unfolded);
  const stands = pose.front[1] > -8 || pose.back[1] > -8;
  return {
    ...joints,
    hand: aboveGround(joints.hand, near, stands),
    farHand: aboveGround(joints.farHand, far, false),
  };
}

/** Somebody who has held still until everything on him hangs. */
export function bodyAtRest(pose: Pose, look: Look, size: number, wind: Pt = [0, 0]): Body {
  return dressed(stanceOf(pose, look, size), pose, look, size, wind);
}

function dressed(joints: Joints, pose: Pose, look: Look, size: number, wind: Pt): Body {
  const tails = Object.fromEntries(
    look.parts.flatMap(({ tail }) =>
      tail ? [[tail.name, new HangingTail(tail, size, joints).step(joints, wind, 5)]] : [],
    ),
  );
  return { ...joints, look, size, ...gestureOf(pose), drag: [0, 0], tails };
}

/** The outermost points of something held, told from the fist. */
type Tool = readonly Pt[];
type Tools = Readonly<Record<'near' | 'far', Tool>>;

const known = new WeakMap<Look, Map<boolean, Tools>>();

/** Nobody has to say how long his tools are: what moves with a hand is held by it. */
function toolsOf(look: Look, unfolded: boolean): Tools {
  const tools = known.get(look) ?? new Map<boolean, Tools>();
  known.set(look, tools);
  let found = tools.get(unfolded);
  if (!found) {
    found = { near: measure(look, unfolded, 'hand'), far: measure(look, unfolded, 'farHand') };
    tools.set(unfolded, found);
  }
  return found;
}

/** High above the ground, so that nothing gives way to it. */
const HIGH: Pose = { ...POSES.stand, hip: [0, -400], front: [10, -380], back: [-10, -380] };

function measure(look: Look, unfolded: boolean, side: 'hand' | 'farHand'): Tool {
  const pose = { ...HIGH, unfolded };
  const joints = solve(pose, look.build, 1);
  const here = joints[side];
  const [first, second] = [new Space(here.x, here.y, -20), new Space(here.x + 9, here.y - 7, 15)].map(
    (hand) => {
      const ink = new Outline();
      const body = dressed(joints, pose, look, 1, [0, 0]);
      for (const part of look.parts) part.draw(ink, { ...body, [side]: hand });
      return ink.points.map((point) => hand.from(...point));
    },
  );
  const held = first.filter(([x, y], i) => second[i] && Math.hypot(x - second[i][0], y - second[i][1]) < 0.2);
  return outermost(held);
}

/** Keeps only where shapes reach to. */
class Outline extends Ink {
  readonly points: Pt[] = [];

  protected override reach(path: Path): void {
    for (const point of path.hull) this.points.push(point);
  }
}

const WAYS = Array.from({ length: 24 }, (_, i): Pt => {
  const turn = (i / 24) * Math.PI * 2;
  return [Math.cos(turn), Math.sin(turn)];
});

const outermost = (points: readonly Pt[]): Tool =>
  points.length === 0
    ? []
    : [
        ...new Set(
          WAYS.map(([dx, dy]) =>
            points.reduce((best, point) =>
              point[0] * dx + point[1] * dy > best[0] * dx + best[1] * dy ? point : best,
            ),
          ),
        ),
      ];

/** What stands out this far on both sides of the fist is a pole: it can slide through. */
const POLE = 9;
/** An upright pole whose foot hangs no higher than this is put down. */
const NEARLY = 12;
const STEP = 3;

function aboveGround(hand: Space, tool: Tool, stands: boolean): Space {
  if (tool.length === 0) return hand;
  const floor = -0.8 * hand.size;
  const deep = (at: Space): number => Math.max(...tool.map(([x, y]) => at.at(x, y)[1])) - floor;
  const slope = Math.sin(radians(hand.turn));
  const steep = clamp((Math.abs(slope) - 0.75) / 0.2, 0, 1);
  const under = deep(hand);
  if (under <= 0 && !(stands && steep === 1 && under > -NEARLY * hand.size)) return hand;
  const xs = tool.map(([x]) => x);
  const low = slope > 0 ? Math.max(...xs) : -Math.min(...xs);
  const high = slope > 0 ? -Math.min(...xs) : Math.max(...xs);
  let held = hand;
  if (Math.min(low, high) > POLE) {
    const room = (under > 0 ? low : high) - POLE / 2;
    const slid = Math.sign(under) * Math.min(Math.abs(under / slope / hand.size), room) * steep;
    held = hand.pin(-slid * Math.sign(slope), 0);
  }
  if (deep(held) <= 0.1) return held;
  // The wrist gives way, forward or back, until there is room; what is too thick for that lifts the hand's hold.
  const away = Math.cos(radians(hand.turn)) < -0.2 ? 1 : -1;
  const up = slope > 0 ? away : -away;
  let best = held;
  for (let turn = STEP; turn <= 120 && deep(best) > 0; turn += STEP) {
    const other = new Space(held.x, held.y, held.turn + up * turn, held.size);
    if (deep(other) < deep(best)) best = other;
  }
  return new Space(best.x, best.y - Math.max(0, deep(best)), best.turn, best.size);
}
