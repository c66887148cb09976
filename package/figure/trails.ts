import { clamp } from '../../src/engine/clamp';
import { shrunk } from '../art/Drawing';
import { needle } from '../art/forms';
import { Ink, mix, Path, type Pt } from '../art/Ink';
import type { Cel } from './contract';
import { type Look, sizeOf } from './Look';
import type { Trail } from './moveTimeline';
import { between } from './Pose';
import { type Joints, solve } from './rig';
import { Space } from './Space';

/** Scale of the drawings: trails are seen too briefly to need more pixels. */
const DRAWING_SCALE = 0.66;
/** Trails larger than this would show their pixels, so they are drawn at full size. */
const MAX_COARSE_SIZE = 155;
const FINE_SCALE = 1;
/** Distances to the hit box are rounded to this, so that similar strikes share their drawings. */
const BOX_STEP = 12;
/** Steps into which the path from winding up to the hit is divided. */
const PATH_STEPS = 8;
/** Points of an arc, before it is cut to the part that is seen. */
const ARC_POINTS = 32;
/** A hit box higher than this shows a flurry instead of a single thrust. */
const FLURRY_HEIGHT = 85;
/** A wider or higher hit box is too large for the swing of an arm: the trail is then stretched over the whole box. */
const MAX_SWING_BOX = [115, 100] as const;

type Glow = readonly [core: string, edge: string];
type Picture = Omit<Cel, 'from' | 'hold' | 'layer'>;

/** Returns the trails of all strikes: each is whole for two frames, then thin for another two. */
export function trailCels(trails: readonly Trail[], look: Look, length: number): Cel[] {
  const cels: Cel[] = [];
  let free = 0;
  for (const trail of [...trails].sort((a, b) => a.at - b.at)) {
    for (const late of [false, true]) {
      const from = Math.max(free, trail.at + (late ? 2 : 0));
      const end = Math.min(length, trail.at + (late ? 4 : 2));
      if (end <= from) continue;
      cels.push({ from, hold: end - from, layer: 'back', ...pictureOf(trail, look, late) });
      free = end;
    }
  }
  return cels;
}

function pictureOf(trail: Trail, look: Look, late: boolean): Picture {
  const glow = look.glow ?? [mix(look.accent, '#ffffff', 0.86), look.accent];
  const kind = trail.strike.trail;
  if (kind === 'round' || kind === 'burst') return overBox(trail, kind, glow, late);
  const [x0, , width, height] = trail.box;
  if (kind === 'thrust' && height > FLURRY_HEIGHT) return overBox(trail, 'flurry', glow, late);
  if (width > MAX_SWING_BOX[0] || height > MAX_SWING_BOX[1]) {
    return overBox(trail, x0 < -40 ? 'round' : 'burst', glow, late);
  }
  const ink = new Ink(0);
  const way = wayOf(trail, look);
  if (kind === 'thrust') lunge(ink, way, glow, late);
  else swing(ink, way, glow, late, trail);
  const [x, y] = way.end;
  return {
    drawing: shrunk(ink.drawing(), DRAWING_SCALE),
    x,
    y,
    stretchX: 1 / DRAWING_SCALE,
    stretchY: 1 / DRAWING_SCALE,
  };
}

/** The path of a blade, fist or foot from winding up to the hit. Everything but `end` is measured from `end`. */
interface Way {
  readonly points: readonly Pt[];
  /** The point about which it swings: shoulder or hip. */
  readonly root: Pt;
  /** The hit box, which the trail must cover. */
  readonly left: number;
  readonly top: number;
  readonly right: number;
  readonly bottom: number;
  readonly ground: number;
  readonly end: Pt;
}

function wayOf({ strike, hit, box }: Trail, look: Look): Way {
  const size = sizeOf(look);
  const held = heldReach(look, solve(strike.hit, look.build, size));
  const strikers: readonly (readonly [tip: (body: Joints) => Pt, root: (body: Joints) => Pt])[] = [
    [({ hand }) => hand.at(held, 0), ({ chest }) => chest.at(0, 0)],
    [({ far }) => far.end, ({ chest }) => chest.at(0, 0)],
    [({ front }) => [front.end[0] + 3 * size, front.end[1]], ({ hips }) => hips.at(0, 0)],
  ];
  const moments = Array.from({ length: PATH_STEPS + 1 }, (_, i) =>
    solve(between(strike.coil, strike.hit, i / PATH_STEPS), look.build, size),
  );
  const last = moments[PATH_STEPS];
  // The limb that strikes is the one that moves farthest and ends in front.
  const worth = ([tip]: (typeof strikers)[number]) => {
    const ends = moments.map(tip);
    const flown = ends
      .slice(1)
      .reduce((sum, [x, y], i) => sum + Math.hypot(x - ends[i][0], y - ends[i][1]), 0);
    return flown * Math.max(1, ends[PATH_STEPS][0] - last.hips.x);
  };
  const [tip, rootOf] = strikers.reduce((best, other) => (worth(other) > worth(best) ? other : best));
  const [ex, ey] = tip(last);
  const end = tip(solve(hit, look.build, size)).map(Math.round) as unknown as Pt;
  const stepped = (value: number) => Math.round(value / BOX_STEP) * BOX_STEP;
  const [rx, ry] = rootOf(last);
  return {
    points: moments.map(tip).map(([x, y]): Pt => [x - ex, y - ey]),
    root: [rx - ex, ry - ey],
    left: stepped(box[0] - end[0]),
    top: stepped(box[1] - end[1]),
    right: stepped(box[0] + box[2] - end[0]),
    bottom: stepped(box[1] + box[3] - end[1]),
    ground: Math.max(0, Math.floor((2 - end[1]) / BOX_STEP) * BOX_STEP),
    end,
  };
}

const reaches = new WeakMap<Look, number>();

/** Returns how far the weapon sticks out of the fist. */
function heldReach(look: Look, joints: Joints): number {
  let reach = reaches.get(look);
  if (reach === undefined) {
    const ink = new Ink(0);
    const body = {
      ...joints,
      hand: new Space(0, 0),
      look,
      size: 1,
      face: 'calm',
      hands: ['fist', 'fist'],
      drag: [0, 0],
      tails: {},
    } as const;
    for (const part of look.parts) if (part.after === 'held' && !part.tail) part.draw(ink, body);
    const { x, width } = ink.drawing(0);
    // Some fighters hold their blades along the forearm.
    reach = -x > x + width ? x : Math.max(3, x + width);
    reaches.set(look, reach);
  }
  return reach;
}

/** The shortest arc, in radians. A fist or foot that turns less gets an arc of this length, too. */
const MIN_ARC = 1.8;
/** How much farther than the weapon an arc may reach. From there to the edge of the hit box only a gust is drawn. */
const MAX_ARC_REACH = 1.4;
/** Distance from the arc to the edge of the hit box that needs a gust, in pixels. */
const MIN_GUST_LENGTH = 8;

/**
 * Draws the arc of a blade or foot: a bright rim where the tip was, thin air behind it, and its end on the tip itself.
 */
function swing(ink: Ink, way: Way, [core, edge]: Glow, late: boolean, { heavy, strike }: Trail): void {
  const { root, top, right, bottom, ground } = way;
  const [rx, ry] = root;
  const bow = strike.trail === 'across' ? levelBow(way) : bowOf(way);
  const needed = (right - rx) / Math.max(12, ...bow.map(([x]) => x));
  const wider = Math.max(1, Math.min(MAX_ARC_REACH, needed)) - 1;
  const out = bow.map(([x, y], i): Pt => {
    const free = 1 + wider * Math.sin((Math.PI * i) / ARC_POINTS);
    return [x * free, y * free];
  });
  // An arc that would begin below the ground begins where it comes out.
  const risen = out.findIndex(([, y]) => ry + y <= ground);
  const from = Math.max(late ? 0.45 : 0, risen / ARC_POINTS);
  const most = late ? 0.12 : Math.max(heavy ? 0.42 : 0.32, 17 / Math.hypot(rx, ry));
  const steps = Array.from({ length: PATH_STEPS + 1 }, (_, i) => i);
  const at = (i: number, depth: number): Pt => {
    const place = (from + ((1 - from) * i) / PATH_STEPS) * ARC_POINTS;
    const before = Math.min(ARC_POINTS - 1, Math.floor(place));
    const [x, y] = toward(out[before], out[before + 1], place - before);
    const left = 1 - (i / PATH_STEPS) ** 1.2 * most * depth;
    return [rx + x * left, Math.min(ground, ry + y * left)];
  };
  const band = (depth: number): Path =>
    Path.blob([...steps.map((i) => at(i, 0)), ...steps.toReversed().map((i) => at(i, depth))], 0.165);
  const rim = steps.map((i) => at(i, 0));
  const reach = Math.max(...rim.map(([x]) => x));
  const isShort = right - reach > MIN_GUST_LENGTH;
  const [highest, lowest] = [Math.min(...rim.map(([, y]) => y)), Math.max(...rim.map(([, y]) => y))];
  if (isShort || highest - top > 6 || bottom - lowest > 6)
    gust(ink, way, Math.min(reach, right), [core, edge], late);
  // Pale light needs a dark edge to be seen against a pale sky.
  ink.line(Path.stroke(rim), mix(edge, '#241a3c', 0.4), late ? 1 : 1.8, 0.75);
  ink.flat(band(1), edge, late ? 0.5 : 0.45);
  ink.flat(band(0.55), mix(edge, core, 0.4), late ? 0.6 : 0.75);
  ink.flat(band(0.24), core);
}

/**
 * Draws the gust that a strike sends ahead, to the edge of its hit box: a thin crescent, and streaks that lead to it.
 */
function gust(ink: Ink, { top, right, bottom }: Way, reach: number, [core, edge]: Glow, late: boolean): void {
  const [middle, half] = [(top + bottom) / 2, (bottom - top) / 2 - 1];
  const bent = Math.min(30, half * 0.7);
  const far = Math.max(0, right - reach);
  const thick = late ? 1.4 : Math.min(7, 2.6 + far * 0.07);
  const bow = (inner: number): Pt[] =>
    [-1, -0.7, -0.35, 0, 0.35, 0.7, 1].map((at) => [
      right - bent * at * at - inner * (1 - at * at),
      middle + at * half,
    ]);
  const crescent = (share: number) => Path.blob([...bow(0), ...bow(thick * share).reverse()], 0.14);
  if (far > 16)
    for (const at of [-0.62, 0.04, 0.55]) {
      const end: Pt = [right - bent * at * at - thick * 0.5, middle + at * half];
      ink.flat(needle(toward([0, 0], end, late ? 0.7 : 0.3), end, late ? 0.5 : 1.1), edge, 0.6);
    }
  ink.flat(crescent(1), edge, 0.8);
  if (!late) ink.flat(crescent(0.4), core, 0.9);
}

/** Returns the path as an arc about its root. Its radius changes evenly, even if the arm stretches only at the end. */
function bowOf({ points, root: [rx, ry] }: Way): Pt[] {
  const turns: number[] = [];
  for (const [x, y] of points) {
    const turn = Math.atan2(y - ry, x - rx);
    const last = turns.at(-1) ?? turn;
    turns.push(last + Math.atan2(Math.sin(turn - last), Math.cos(turn - last)));
  }
  const last = turns[PATH_STEPS];
  const flown = last - turns[0];
  const way = Math.sign(flown) * Math.max(MIN_ARC, Math.abs(flown));
  const end = Math.hypot(rx, ry);
  const start = Math.max(end * 0.8, Math.hypot(points[0][0] - rx, points[0][1] - ry));
  return Array.from({ length: ARC_POINTS + 1 }, (_, i): Pt => {
    const [turn, radius] = [last - way * (1 - i / ARC_POINTS), start + ((end - start) * i) / ARC_POINTS];
    return [Math.cos(turn) * radius, Math.sin(turn) * radius];
  });
}

/** Returns the arc of a level swing, which passes behind the body and is seen from the side. */
function levelBow({ points, root: [rx, ry] }: Way): Pt[] {
  const radius = Math.max(12, -rx);
  const start = Math.max(MIN_ARC, Math.acos(clamp((points[0][0] - rx) / radius, -1, 1)));
  return Array.from({ length: ARC_POINTS + 1 }, (_, i): Pt => {
    const turn = -start * (1 - i / ARC_POINTS);
    return [Math.cos(turn) * radius, Math.sin(turn) * radius * 0.3 - ry];
  });
}

const toward = ([ax, ay]: Pt, [bx, by]: Pt, share: number): Pt => [
  ax + (bx - ax) * share,
  ay + (by - ay) * share,
];

/** Draws the trail of a straight strike: one long needle along its path, and wind on both sides. */
function lunge(ink: Ink, { points, left, top, right, bottom }: Way, [core, edge]: Glow, late: boolean): void {
  const [sx, sy] = points[0];
  const flown = Math.hypot(sx, sy) || 1;
  const [ux, uy] = [-sx / flown, -sy / flown];
  const far = Math.max(4, right / Math.max(0.4, ux));
  const near = Math.min(0, left) * 0.6;
  for (const [aside, share] of [
    [top * 0.8, 0.5],
    [bottom * 0.8, 0.42],
    [0, 1],
  ]) {
    const [from, to] = late
      ? [far * 0.3, far]
      : [near * share - (share < 1 ? 0 : 8), far * (share < 1 ? 0.75 : 1)];
    const wide = (late ? 1.6 : 5) * share ** 1.6;
    const lens = (thick: number): Path => {
      const along = (way: number, off: number): Pt => [ux * way - uy * off, uy * way + ux * off + aside];
      const middle = from + (to - from) * 0.66;
      return Path.blob(
        [along(from, 0), along(middle, -wide * thick), along(to, 0), along(middle, wide * thick)],
        0.1,
      );
    };
    ink.flat(lens(1.5), edge, late ? 0.5 : 0.7);
    ink.flat(lens(0.7), core, late ? 0.8 : 1);
  }
}

type Wide = 'round' | 'burst' | 'flurry';

/** A whirl reaches at least this far behind the fighter, in pixels. */
const WHIRL_BACK = 30;

/** Fills the hit box of a strike that has no single path. The drawing reaches 50 to each side and is stretched. */
function overBox({ box, heavy }: Trail, kind: Wide, glow: Glow, late: boolean): Picture {
  // A whirl goes round the body, even if it hits only on one side.
  const x = kind === 'round' ? Math.min(box[0], -WHIRL_BACK) : box[0];
  const [, y, , height] = box;
  const width = box[0] + box[2] - x;
  const ink = new Ink(0);
  WIDE[kind](ink, late, glow);
  const grow = heavy ? 1.2 : 1.08;
  const share = Math.max(width, height) > MAX_COARSE_SIZE ? FINE_SCALE : DRAWING_SCALE;
  const stretch = (length: number) => Math.round((length / (100 * share)) * grow * 50) / 50;
  return {
    drawing: shrunk(ink.drawing(), share),
    // The drawing is larger than the hit box only at the back, so that the strike never seems to reach farther than it
    // hits.
    x: Math.round(x + width / 2 - (grow - 1) * (width / 2)),
    y: Math.round(y + height / 2),
    stretchX: stretch(Math.max(44, width)),
    stretchY: stretch(Math.max(36, height)),
  };
}

const WIDE: Readonly<Record<Wide, (ink: Ink, late: boolean, glow: Glow) => void>> = {
  // A hoop round the body: the near side is lower than the far one.
  round: (ink, late, [core, edge]) => {
    const hoop = (wide: number): Path => {
      const points = Array.from({ length: 13 }, (_, i) => i);
      const [from, to] = late ? [0.2, 2.2] : [-2.6, 2.7];
      const at = (i: number, r: number): Pt => {
        const turn = from + ((to - from) * i) / 12;
        return [Math.cos(turn) * r, Math.sin(turn) * r * 0.62];
      };
      const thick = (i: number) => wide * Math.sin((Math.PI * (i + 0.3)) / 12.6);
      return Path.blob(
        [...points.map((i) => at(i, 50)), ...points.reverse().map((i) => at(i, 50 - thick(i)))],
        0.13,
      );
    };
    ink.flat(hoop(late ? 5 : 17), edge, 0.5);
    ink.flat(hoop(late ? 3 : 9), mix(edge, core, 0.4), 0.8);
    ink.flat(hoop(late ? 1.4 : 3.6), core);
    if (!late)
      for (const side of [-1, 1])
        ink.line(
          Path.open([
            [-20, side * 49],
            [20, side * 49],
          ]),
          edge,
          1.4,
          0.5,
        );
  },
  flurry: (ink, late, [core, edge]) => {
    for (let i = 0; i < 9; i++) {
      if (late && i % 2) continue;
      const y = -46 + ((i * 5) % 9) * 11.5;
      const far = 50 - ((i * 7) % 4) * 5;
      const near = late ? far - 34 : -34 + ((i * 3) % 5) * 8;
      const needle = (thick: number): Path =>
        Path.blob(
          [
            [near, 14 + (y - 14) * 0.45],
            [far - 16, y * 0.92 - thick],
            [far, y],
            [far - 16, y * 0.92 + thick],
          ],
          0.08,
        );
      ink.flat(needle(late ? 1.2 : 2.2), edge, 0.8);
      ink.flat(needle(late ? 0.5 : 1.1), core);
    }
  },
  // Arcs of air ahead of palms or belly, with nothing in the middle.
  burst: (ink, late, [core, edge]) => {
    const bow = (r: number, wide: number, open: number): Path => {
      const steps = Array.from({ length: 9 }, (_, i) => i);
      const at = (i: number, radius: number): Pt => {
        const turn = -open + (i * open) / 4;
        return [-30 + Math.cos(turn) * radius * 1.6, Math.sin(turn) * radius];
      };
      const thick = (i: number) => wide * Math.sin((Math.PI * (i + 0.2)) / 8.4);
      return Path.blob(
        [...steps.map((i) => at(i, r)), ...steps.reverse().map((i) => at(i, r - thick(i)))],
        0.13,
      );
    };
    const bows: readonly (readonly [r: number, wide: number])[] = late
      ? [[50, 3]]
      : [
          [50, 7],
          [36, 4],
          [25, 2.2],
        ];
    for (const [r, wide] of bows) {
      ink.flat(bow(r, wide, 1.35), edge, 0.7);
      ink.flat(bow(r, wide * 0.45, 1.2), core);
    }
  },
};
