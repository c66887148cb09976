import { shrunk } from '../art/Drawing';
import { Ink, mix, Path, type Pt } from '../art/Ink';
import type { Cel } from './contract';
import type { Look } from './Look';
import { between } from './Pose';
import { type Joints, solve } from './rig';
import { Space } from './Space';
import type { Trail } from './score';

/** What is gone in a blink needs few pixels. */
const SHARE = 0.8;
const USUAL_HEIGHT = 68;
/** A blow reaches its box in steps as wide as this, so that blows that look alike share their pictures. */
const STEP = 12;
const MOMENTS = 8;
/** One thrust does not fill a box as high as this; many do. */
const TALL = 85;
/** No arm reaches as far as this: what strikes there is the air itself. */
const BEYOND_ARMS = [115, 100] as const;

type Glow = readonly [core: string, edge: string];
type Picture = Omit<Cel, 'from' | 'hold' | 'layer'>;

/** The way of a blow through the air: whole for as long as two frames can be, then a thin rest of it for two. */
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
  if (kind === 'thrust' && height > TALL) return overBox(trail, 'flurry', glow, late);
  if (width > BEYOND_ARMS[0] || height > BEYOND_ARMS[1]) {
    return overBox(trail, x0 < -40 ? 'round' : 'burst', glow, late);
  }
  const ink = new Ink(0);
  const way = wayOf(trail, look);
  if (kind === 'thrust') lunge(ink, way, glow, late);
  else swing(ink, way, glow, late, trail);
  const [x, y] = way.end;
  return { drawing: shrunk(ink.drawing(), SHARE), x, y, stretchX: 1 / SHARE, stretchY: 1 / SHARE };
}

/** How blade, fist or foot flies from the wind-up into the blow. All but its end is told from that end. */
interface Way {
  readonly points: readonly Pt[];
  /** About which it swings: shoulder or hip. */
  readonly root: Pt;
  /** How far the blow must be seen. */
  readonly left: number;
  readonly top: number;
  readonly right: number;
  readonly bottom: number;
  readonly ground: number;
  readonly end: Pt;
}

function wayOf({ strike, hit, box }: Trail, look: Look): Way {
  const size = look.height / USUAL_HEIGHT;
  const held = heldReach(look, solve(strike.hit, look.build, size));
  const strikers: readonly (readonly [tip: (body: Joints) => Pt, root: (body: Joints) => Pt])[] = [
    [({ hand }) => hand.at(held, 0), ({ chest }) => chest.at(0, 0)],
    [({ far }) => far.end, ({ chest }) => chest.at(0, 0)],
    [({ front }) => [front.end[0] + 3 * size, front.end[1]], ({ hips }) => hips.at(0, 0)],
  ];
  const moments = Array.from({ length: MOMENTS + 1 }, (_, i) =>
    solve(between(strike.coil, strike.hit, i / MOMENTS), look.build, size),
  );
  const last = moments[MOMENTS];
  // What strikes is what flies farthest and ends in front.
  const worth = ([tip]: (typeof strikers)[number]) => {
    const ends = moments.map(tip);
    const flown = ends
      .slice(1)
      .reduce((sum, [x, y], i) => sum + Math.hypot(x - ends[i][0], y - ends[i][1]), 0);
    return flown * Math.max(1, ends[MOMENTS][0] - last.hips.x);
  };
  const [tip, rootOf] = strikers.reduce((best, other) => (worth(other) > worth(best) ? other : best));
  const [ex, ey] = tip(last);
  const end = tip(solve(hit, look.build, size)).map(Math.round) as unknown as Pt;
  const stepped = (value: number) => Math.round(value / STEP) * STEP;
  const [rx, ry] = rootOf(last);
  return {
    points: moments.map(tip).map(([x, y]): Pt => [x - ex, y - ey]),
    root: [rx - ex, ry - ey],
    left: stepped(box[0] - end[0]),
    top: stepped(box[1] - end[1]),
    right: stepped(box[0] + box[2] - end[0]),
    bottom: stepped(box[1] + box[3] - end[1]),
    ground: Math.max(0, stepped(2 - end[1])),
    end,
  };
}

const reaches = new WeakMap<Look, number>();

/** How far what he holds stands out of his fist. */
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
    // Some hold their blades along the forearm.
    reach = -x > x + width ? x : Math.max(3, x + width);
    reaches.set(look, reach);
  }
  return reach;
}

/** Even a short way of fist or foot is seen as a bow of this many radians. */
const SHORTEST = 1.8;
/** A bow leaves the blade behind it no farther than this; up to the edge of the box goes only its wind. */
const LONGEST = 1.8;

/** A blade's or a foot's bow: a bright rim where its tip flew, and thin air up to what follows the tip. */
function swing(ink: Ink, way: Way, [core, edge]: Glow, late: boolean, { heavy, strike }: Trail): void {
  const { root, top, right, bottom, ground } = way;
  const [rx, ry] = root;
  const bow = strike.trail === 'across' ? levelBow(way) : bowOf(way);
  const farther = (need: number, has: number) => Math.max(1, Math.min(LONGEST, need / Math.max(12, has)));
  const ahead = farther(right - rx, Math.max(...bow.map(([x]) => x)));
  const up = farther(ry - top, Math.max(...bow.map(([, y]) => -y)));
  const down = farther(bottom - ry, Math.max(...bow.map(([, y]) => y)));
  const from = late ? 0.45 : 0;
  const most = late ? 0.12 : Math.max(heavy ? 0.42 : 0.32, 17 / Math.hypot(rx, ry));
  const steps = bow.map((_, i) => i);
  const at = (i: number, depth: number): Pt => {
    const place = (from + ((1 - from) * i) / MOMENTS) * MOMENTS;
    const before = Math.min(MOMENTS - 1, Math.floor(place));
    const [x, y] = toward(bow[before], bow[before + 1], place - before);
    const left = 1 - (i / MOMENTS) ** 1.2 * most * depth;
    return [rx + x * (x > 0 ? ahead : 1) * left, Math.min(ground, ry + y * (y < 0 ? up : down) * left)];
  };
  const band = (depth: number): Path =>
    Path.blob([...steps.map((i) => at(i, 0)), ...steps.toReversed().map((i) => at(i, depth))], 0.13);
  const rim = steps.map((i) => at(i, 0));
  const short = right - Math.max(...rim.map(([x]) => x)) > 8;
  if (short || Math.min(...rim.map(([, y]) => y)) - top > 6) wind(ink, way, top + 3, edge, late);
  if (short || bottom - Math.max(...rim.map(([, y]) => y)) > 6) wind(ink, way, bottom - 3, edge, late);
  // Pale light needs an edge to be seen before a pale sky.
  ink.line(Path.stroke(rim), mix(edge, '#241a3c', 0.4), late ? 1 : 1.8, 0.75);
  ink.flat(band(1), edge, late ? 0.5 : 0.45);
  ink.flat(band(0.55), mix(edge, core, 0.4), late ? 0.6 : 0.75);
  ink.flat(band(0.24), core);
}

/** A thin line in front of the body: so far the blow is felt. */
function wind(ink: Ink, { left, right }: Way, y: number, color: string, late: boolean): void {
  const from = left + (right - left) * (late ? 0.6 : 0.35);
  const needle: Pt[] = [
    [from, y],
    [right - 14, y - 0.9],
    [right, y],
    [right - 14, y + 0.9],
  ];
  ink.flat(Path.blob(needle, 0.1), color, 0.6);
}

/** The way as it turns about its root: an arm that is stretched only at its end draws a bow all the same. */
function bowOf({ points, root: [rx, ry] }: Way): Pt[] {
  const radii = points.map(([x, y]) => Math.hypot(x - rx, y - ry));
  const turns: number[] = [];
  for (const [x, y] of points) {
    const turn = Math.atan2(y - ry, x - rx);
    const last = turns.at(-1) ?? turn;
    turns.push(last + Math.atan2(Math.sin(turn - last), Math.cos(turn - last)));
  }
  const [first, last] = [turns[0], turns[MOMENTS]];
  const longer = Math.max(1, SHORTEST / Math.max(0.3, Math.abs(last - first)));
  return points.map((_, i): Pt => {
    const turn = last + (turns[i] - last) * longer;
    const radius = Math.max(radii[i], radii[0] + ((radii[MOMENTS] - radii[0]) * i) / MOMENTS);
    return [Math.cos(turn) * radius, Math.sin(turn) * radius];
  });
}

/** What swings level goes round the far side of the body, and is seen from its edge. */
function levelBow({ points, root: [rx, ry] }: Way): Pt[] {
  const radius = Math.max(12, -rx);
  const start = Math.max(SHORTEST, Math.acos(Math.max(-1, Math.min(1, (points[0][0] - rx) / radius))));
  return points.map((_, i): Pt => {
    const turn = -start * (1 - i / MOMENTS);
    return [Math.cos(turn) * radius, Math.sin(turn) * radius * 0.42 - ry];
  });
}

const toward = ([ax, ay]: Pt, [bx, by]: Pt, share: number): Pt => [
  ax + (bx - ax) * share,
  ay + (by - ay) * share,
];

/** A straight blow: one long needle along its way, and the wind of it on both sides. */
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

/** Blows without a single way fill their box: drawn once, 50 to each side, and stretched over it. */
function overBox({ box, heavy }: Trail, kind: Wide, glow: Glow, late: boolean): Picture {
  const [x, y, width, height] = box;
  const ink = new Ink(0);
  WIDE[kind](ink, late, glow);
  const grow = heavy ? 1.2 : 1.08;
  const stretch = (length: number) => Math.round((length / (100 * SHARE)) * grow * 50) / 50;
  return {
    drawing: shrunk(ink.drawing(), SHARE),
    x: Math.round(x + width / 2),
    y: Math.round(y + height / 2),
    stretchX: stretch(Math.max(44, width)),
    stretchY: stretch(Math.max(36, height)),
  };
}

const WIDE: Readonly<Record<Wide, (ink: Ink, late: boolean, glow: Glow) => void>> = {
  // Round the body like a hoop: the near side lies lower than the far one.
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
  // The air gives way in front of palms and belly: bows that run ahead, and nothing in the middle.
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
          [50, 11],
          [34, 7],
          [20, 4],
        ];
    for (const [r, wide] of bows) {
      ink.flat(bow(r, wide, 1.35), edge, 0.7);
      ink.flat(bow(r, wide * 0.45, 1.2), core);
    }
  },
};
