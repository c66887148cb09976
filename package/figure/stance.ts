import { clamp } from '../../src/engine/clamp';
import { radians } from '../art/forms';
import { Ink, type Path, type Pt, type ShapeOptions, type Tone } from '../art/Ink';
import type { Body, Look } from './Look';
import { gestureOf, type Pose } from './Pose';
import { POSES } from './poses';
import { type Joints, solve } from './rig';
import { Space } from './Space';
import { HangingTail } from './tails';

/** Returns the joints of a character in a pose. Held tools are moved so that they never reach into the ground. */
export function stanceOf(pose: Pose, look: Look, size: number): Joints {
  const joints = solve(pose, look.build, size);
  const { near, far, hat, shaft } = toolsOf(look, !!pose.unfolded);
  const stands = pose.front[1] > -8 || pose.back[1] > -8;
  const hand = aboveGround(joints.hand, near, stands);
  const head = propped(joints.head, hat);
  const alone = { ...joints, head, hand, farHand: aboveGround(joints.farHand, far, false) };
  return (pose.strikes && shaft.length > 0 && withBothHands(alone, pose, look, shaft)) || alone;
}

/**
 * Where both fists can hold a shaft, best choice first: pixels along the shaft from the place where the near hand holds
 * it in the pose.
 */
const GRIPS: readonly (readonly [near: number, far: number])[] = [
  [-5, 6],
  [-7, 4],
  [-9, 1],
  [0, -10],
  [0, -8],
  [0, 10],
  [0, 14],
];
/** A fist at most this far from a shaft still seems to hold it. */
const MAX_GRIP_GAP = 1.2;
/** How far the face reaches from the middle of the skull. */
const FACE_RADIUS = 9;

/** Puts both hands on the shaft, or returns null if they don't reach it together. The tool stays in place. */
function withBothHands(alone: Joints, pose: Pose, { build }: Look, shaft: readonly number[]): Joints | null {
  const { chest, hand, head } = alone;
  const { size } = hand;
  const told = ([x, y]: Pt): Pt => [(x - chest.x) / build.arms / size, (y - chest.y) / build.arms / size];
  const isApart = ([ax, ay]: Pt, [bx, by]: Pt, least: number) => Math.hypot(ax - bx, ay - by) > least * size;
  const fist = Math.round(hand.from(...alone.near.end)[0]);
  for (const grip of GRIPS) {
    if (grip.some((at) => at !== 0 && !shaft.includes(fist + at))) continue;
    const [near, far] = grip.map((at) => hand.at(fist + at, 0));
    if (grip[0] !== 0 && !isApart(near, head.at(4, 2), FACE_RADIUS)) continue;
    const joints = solve({ ...pose, near: told(near), far: told(far) }, build, size);
    if (isApart(joints.near.end, near, MAX_GRIP_GAP) || isApart(joints.far.end, far, MAX_GRIP_GAP)) continue;
    const helps = far[0] > head.x + FACE_RADIUS * size ? 'before' : 'behind';
    return { ...joints, hand, farHand: new Space(far[0], far[1], hand.turn, size), helps };
  }
  return null;
}

/** Returns a body in a pose, with its hair and ribbons hanging at rest. */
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

/** The outermost points of a held tool, measured from the fist. */
type Tool = readonly Pt[];
interface Tools {
  readonly near: Tool;
  readonly far: Tool;
  /** What is worn on the head, measured from the middle of the skull. */
  readonly hat: Tool;
  readonly stretches: readonly Stretch[];
  /** Where a second hand can hold a two-handed tool, in whole pixels from the fist. Empty for other tools. */
  readonly shaft: readonly number[];
}

/** A part of a tool's length, measured from the fist, and its main colour. */
export interface Stretch {
  readonly from: number;
  readonly to: number;
  readonly color: string;
}

const known = new WeakMap<Look, Map<boolean, Tools>>();

/** Measures the tools and the hat of a look. Shapes that move with a hand count as its tool. */
function toolsOf(look: Look, unfolded: boolean): Tools {
  const tools = known.get(look) ?? new Map<boolean, Tools>();
  known.set(look, tools);
  let found = tools.get(unfolded);
  if (!found) {
    const near = measure(look, unfolded, 'hand');
    const far = measure(look, unfolded, 'farHand');
    found = {
      near: outermost(near),
      far: outermost(far),
      hat: outermost(measure(look, unfolded, 'head')),
      stretches: stretchesOf(near),
      shaft: far.length > 0 ? [] : shaftOf(near),
    };
    tools.set(unfolded, found);
  }
  return found;
}

/** Returns the parts of the weapon from the fist to its end. Their places are negative if it lies along the forearm. */
export const stretchesHeld = (look: Look): readonly Stretch[] => toolsOf(look, false).stretches;

/** A pose high above the ground, so that no part is moved to stay out of it. */
const HIGH: Pose = { ...POSES.stand, hip: [0, -400], front: [10, -380], back: [-10, -380] };

/**
 * Returns the shapes that move with a hand or with the head. For this the look is drawn twice, with that part of the
 * body in two different places: points that keep their place relative to it belong to it.
 */
function measure(look: Look, unfolded: boolean, side: 'hand' | 'farHand' | 'head'): Patch[] {
  const pose = { ...HIGH, unfolded };
  const joints = solve(pose, look.build, 1);
  const here = joints[side];
  const [first, second] = [new Space(here.x, here.y, -20), new Space(here.x + 9, here.y - 7, 15)].map(
    (hand) => {
      const ink = new Outline();
      const body = dressed(joints, pose, look, 1, [0, 0]);
      for (const part of look.parts) part.draw(ink, { ...body, [side]: hand });
      return ink.patches.map(({ points, color }) => ({
        points: points.map((point) => hand.from(...point)),
        color,
      }));
    },
  );
  return first.flatMap(({ points, color }, i) => {
    const others = second[i]?.points ?? [];
    const held = points.filter(
      ([x, y], k) => others[k] && Math.hypot(x - others[k][0], y - others[k][1]) < 0.2,
    );
    return held.length > 0 ? [{ points: held, color }] : [];
  });
}

/** The points of a shape, and its colour if it is solid. */
interface Patch {
  readonly points: readonly Pt[];
  readonly color: string | null;
}

/** Records the patches of all shapes that are drawn. */
class Outline extends Ink {
  readonly patches: Patch[] = [];
  private color: string | null = null;

  override shape(shapes: Path | readonly Path[], color: Tone, options?: ShapeOptions): this {
    this.color = color.base;
    super.shape(shapes, color, options);
    this.color = null;
    return this;
  }

  protected override reach(path: Path): void {
    this.patches.push({ points: path.hull, color: this.color });
  }
}

/** A tool at least this long is swung with both hands, if the second hand finds a thin enough part. */
const TWO_HANDED_LENGTH = 45;
/** A second hand fits round a part that is thinner than this. */
const MAX_SHAFT_WIDTH = 6.5;

function shaftOf(patches: readonly Patch[]): number[] {
  const shapes = patches.flatMap(({ points, color }) => (color ? [spanOf(points)] : []));
  const [back, ahead] = [
    Math.ceil(Math.min(...shapes.map(({ left }) => left))),
    Math.floor(Math.max(...shapes.map(({ right }) => right))),
  ];
  if (ahead - back < TWO_HANDED_LENGTH) return [];
  return Array.from({ length: ahead - back }, (_, i) => back + i).filter((at) => {
    const here = shapes.filter(({ left, right }) => left < at - 1 && right > at + 1);
    const broad = Math.max(...here.map(({ bottom }) => bottom)) - Math.min(...here.map(({ top }) => top));
    return here.length > 0 && broad < MAX_SHAFT_WIDTH;
  });
}

const spanOf = (points: readonly Pt[]) => {
  const [xs, ys] = [points.map(([x]) => x), points.map(([, y]) => y)];
  return { left: Math.min(...xs), right: Math.max(...xs), top: Math.min(...ys), bottom: Math.max(...ys) };
};

/** Number of equal parts into which a tool is divided to find its colours. */
const TOOL_PARTS = 6;
/** Shapes that extend less than this from the fist are not a tool. */
const MIN_TOOL_LENGTH = 4;

/** A part of a tool has the colour of its topmost shape that is wider than this share of the widest one. */
const MIN_WIDTH_SHARE = 0.45;

/** Divides the length of a tool into parts of one colour. */
function stretchesOf(patches: readonly Patch[]): Stretch[] {
  const shapes = patches.flatMap(({ points, color }) => (color ? [{ ...spanOf(points), color }] : []));
  const [back, ahead] = [
    Math.min(0, ...shapes.map(({ left }) => left)),
    Math.max(0, ...shapes.map(({ right }) => right)),
  ];
  const end = -back > ahead ? back : ahead;
  const found: Stretch[] = [];
  for (let i = 0; i < TOOL_PARTS && Math.abs(end) > MIN_TOOL_LENGTH; i++) {
    const [from, to] = [(end * i) / TOOL_PARTS, (end * (i + 1)) / TOOL_PARTS];
    const here = shapes.filter(({ left, right }) => left <= (from + to) / 2 && right >= (from + to) / 2);
    if (here.length === 0) continue;
    const broadest = Math.max(...here.map(({ top, bottom }) => bottom - top));
    const { color = '' } =
      here.findLast(({ top, bottom }) => bottom - top > broadest * MIN_WIDTH_SHARE) ?? {};
    const last = found.at(-1);
    if (last?.color === color) found[found.length - 1] = { ...last, to };
    else found.push({ from, to, color });
  }
  return found;
}

const DIRECTIONS = Array.from({ length: 24 }, (_, i): Pt => {
  const turn = (i / 24) * Math.PI * 2;
  return [Math.cos(turn), Math.sin(turn)];
});

function outermost(patches: readonly Patch[]): Tool {
  const points = patches.flatMap((patch) => patch.points);
  if (points.length === 0) return [];
  const farthest = DIRECTIONS.map(([dx, dy]) =>
    points.reduce((best, point) =>
      point[0] * dx + point[1] * dy > best[0] * dx + best[1] * dy ? point : best,
    ),
  );
  return [...new Set(farthest)];
}

/** A tool that sticks out this far on both sides of the fist is a pole: it can slide through the hand. */
const MIN_POLE_END = 9;
/** An upright pole is put down if its foot is at most this far above the ground. */
const MAX_POLE_GAP = 12;
const STEP_DEGREES = 3;

/** Raises the head of a lying body until its hat is out of the ground, or as far out as it gets. */
function propped(head: Space, hat: Tool): Space {
  const { x, y, turn, size } = head;
  if (hat.length === 0 || turn > LAID.from || turn < LAID.to) return head;
  const turns = Array.from({ length: LAID.steps }, (_, i) => new Space(x, y, turn + i * STEP_DEGREES, size));
  const depths = turns.map((at) => Math.max(0, ...hat.map(([px, py]) => at.at(px, py)[1])));
  return turns[depths.indexOf(Math.min(...depths))];
}
/** The turns between which a head counts as lying, in degrees, and the number of steps by which it can be raised. */
const LAID = { from: -55, to: -130, steps: 16 };

function aboveGround(hand: Space, tool: Tool, stands: boolean): Space {
  if (tool.length === 0) return hand;
  const floor = -0.8 * hand.size;
  const deep = (at: Space): number => Math.max(...tool.map(([x, y]) => at.at(x, y)[1])) - floor;
  const slope = Math.sin(radians(hand.turn));
  const steep = clamp((Math.abs(slope) - 0.75) / 0.2, 0, 1);
  const under = deep(hand);
  if (under <= 0 && !(stands && steep === 1 && under > -MAX_POLE_GAP * hand.size)) return hand;
  const xs = tool.map(([x]) => x);
  const low = slope > 0 ? Math.max(...xs) : -Math.min(...xs);
  const high = slope > 0 ? -Math.min(...xs) : Math.max(...xs);
  let held = hand;
  if (Math.min(low, high) > MIN_POLE_END) {
    const room = (under > 0 ? low : high) - MIN_POLE_END / 2;
    const slid = Math.sign(under) * Math.min(Math.abs(under / slope / hand.size), room) * steep;
    held = hand.pin(-slid * Math.sign(slope), 0);
  }
  if (deep(held) <= 0.1) return held;
  // The wrist turns forward or back until the tool is above the ground. If that isn't enough, the tool goes up.
  const away = Math.cos(radians(hand.turn)) < -0.2 ? 1 : -1;
  const up = slope > 0 ? away : -away;
  let best = held;
  for (let turn = STEP_DEGREES; turn <= 120 && deep(best) > 0; turn += STEP_DEGREES) {
    const other = new Space(held.x, held.y, held.turn + up * turn, held.size);
    if (deep(other) < deep(best)) best = other;
  }
  return new Space(best.x, best.y - Math.max(0, deep(best)), best.turn, best.size);
}
