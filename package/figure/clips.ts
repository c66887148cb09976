import { type Drawing, shrunk } from '../art/Drawing';
import { Ink, mix, Path, type Pt, tone } from '../art/Ink';
import { drawBody } from './body';
import type { Cel, ClipBrief } from './contract';
import type { Look } from './Look';
import { STRIKES } from './poses';
import { solve } from './rig';

type Glow = readonly [core: string, edge: string];

/** Draws one moment of something loose, 50 to each side; `at` runs from 0 to 1 over its life. */
type Draw = (ink: Ink, at: number, glow: Glow, look: Look) => void;

const ring = (turn: number, r: number, flat = 1): Pt => {
  const angle = (turn * Math.PI) / 180;
  return [Math.cos(angle) * r, Math.sin(angle) * r * flat];
};
/** Scattered, but the same every time. */
const scatter = (i: number, range: number): number => (((i * 7919 + 13) % 97) / 97) * range;

const puffs = (ink: Ink, color: string, at: number, count: number, low = 0): void => {
  const dye = tone(color);
  for (let i = 0; i < count; i++) {
    const [x, y] = ring(scatter(i, 360), 12 + at * 30 + scatter(i + 3, 8), 0.62);
    const r = (17 - scatter(i + 5, 6)) * (1 - at * 0.45);
    ink.shape(Path.circle(x, y * 0.8 + low - at * 10, r, r * 0.92), dye, { line: 1.4 });
  }
};

const shards = (ink: Ink, color: string, at: number, count: number, size = 12): void => {
  for (let i = 0; i < count; i++) {
    const turn = scatter(i, 360);
    const [x, y] = ring(turn, 8 + at * 38 + scatter(i + 2, 8));
    const piece = size * (1.1 - at * 0.7) * (0.7 + scatter(i + 4, 0.6));
    const corner = (away: number, r: number): Pt => {
      const [dx, dy] = ring(turn + away, r);
      return [x + dx, y + dy];
    };
    ink.shape(
      Path.polygon([
        corner(0, piece * 1.5),
        corner(110, piece * 0.6),
        corner(200, piece * 0.8),
        corner(280, piece * 0.5),
      ]),
      tone(color),
      { line: 1.2, gloss: true },
    );
  }
};

const star = (ink: Ink, [core, edge]: Glow, at: number): void => {
  const size = 0.6 + at * 0.5;
  const shape = (share: number, inner: number) =>
    Path.polygon(
      Array.from({ length: 20 }, (_, i) =>
        ring(i * 18 + at * 20, (i % 2 ? inner : 46 - scatter(i, 10)) * share * size),
      ),
    );
  ink.flat(shape(1, 25), edge, 1 - at * 0.4);
  ink.flat(shape(0.66, 28), mix(edge, core, 0.7), 1 - at * 0.3);
  if (at < 0.7) ink.flat(shape(0.36, 32), core);
};

/** What flies, flows and bursts, by the word that tables use for it. */
const ELEMENTS = {
  leaf: (ink, at, [core, edge]) => {
    for (let i = 0; i < 9; i++) {
      const [x, y] = ring(i * 40 + at * 260, 14 + scatter(i, 26), 0.8);
      const turn = i * 53 + at * 300;
      const point = (away: number, r: number): Pt => {
        const [dx, dy] = ring(turn + away, r);
        return [x + dx, y + dy];
      };
      const leaf = Path.blob([point(0, 13), point(70, 5), point(180, 10), point(290, 5)], 0.14);
      ink.shape(leaf, tone(edge), { line: 1.2, gloss: true });
      ink.line(Path.stroke([point(0, 10), point(180, 8)]), core, 1.1, 0.9);
    }
  },
  flame: (ink, at, [core, edge]) => {
    const tongue = (share: number, color: string) => {
      const points: Pt[] = [];
      for (let i = 0; i < 12; i++) {
        const spike = i % 2 ? 0.66 : 1;
        points.push(ring(i * 30 + at * 70, (34 + scatter(i + Math.floor(at * 6), 14)) * spike * share));
      }
      ink.flat(Path.blob(points, 0.16), color);
    };
    tongue(1.12, mix(edge, '#7a1408', 0.5));
    tongue(0.95, edge);
    tongue(0.66, mix(edge, '#ffe27a', 0.6));
    tongue(0.38, core);
  },
  ice: (ink, at, [core, edge]) => {
    const facet = (turn: number, long: number, wide: number) => {
      const tip = ring(turn, long);
      const [a, b] = [ring(turn + 90, wide), ring(turn - 90, wide)];
      ink.shape(
        Path.polygon([
          tip,
          [a[0] + tip[0] * 0.3, a[1] + tip[1] * 0.3],
          a,
          b,
          [b[0] + tip[0] * 0.3, b[1] + tip[1] * 0.3],
        ]),
        tone(edge),
        { line: 1.5, gloss: true },
      );
    };
    const grown = Math.min(1, 0.6 + at);
    for (const [turn, long] of [
      [-92, 44],
      [-50, 38],
      [-134, 36],
      [-8, 40],
      [176, 38],
      [40, 26],
      [140, 26],
    ])
      facet(turn, long * grown, 10);
    ink.flat(
      Path.polygon([
        [-5, -20],
        [4, -26],
        [9, -6],
        [0, 4],
        [-8, -4],
      ]),
      core,
      0.9,
    );
  },
  wave: (ink, at, [core, edge]) => {
    const moon = (thick: number, r: number) => {
      const points: Pt[] = [];
      for (let i = 0; i <= 8; i++) points.push(ring(-88 + i * 22, r));
      for (let i = 8; i >= 0; i--) points.push(ring(-88 + i * 22, r - thick * Math.sin((Math.PI * i) / 8)));
      return Path.blob(points, 0.12);
    };
    const pulse = 1 + (Math.round(at * 8) % 2) * 0.06;
    ink.flat(moon(44, 50 * pulse), edge, 0.9);
    ink.flat(moon(28, 49 * pulse), mix(edge, core, 0.65));
    ink.flat(moon(12, 48 * pulse), core);
    for (const y of [-22, 0, 20])
      ink.line(
        Path.stroke([
          [-44 - (y % 3) * 4, y],
          [2, y * 0.9],
        ]),
        edge,
        3,
        0.6,
      );
  },
  blade: (ink, at, [core, edge]) => {
    const turn = at * 720;
    const point = (away: number, r: number) => ring(turn + away, r);
    ink.line(Path.circle(0, 0, 40), edge, 4, 0.35);
    ink.shape(
      Path.blob([point(0, 46), point(14, 22), point(180, 14), point(346, 22)], 0.12),
      tone('#dbe6f2'),
      { line: 1.6, gloss: true },
    );
    ink.shape(Path.band([point(180, 10), point(180, 34)], [6, 5]), tone(edge), { line: 1.6 });
    ink.line(Path.stroke([point(0, 38), point(0, 12)]), core, 1.6);
  },
  slashes: (ink, at, [core, edge]) => {
    const count = 1 + Math.floor(at * 4);
    for (let i = Math.max(0, count - 3); i < count; i++) {
      const turn = -38 + i * 71;
      const [dx, dy] = ring(turn, 52);
      const [nx, ny] = ring(turn + 90, i === count - 1 ? 9 : 4);
      const cut = (share: number) =>
        Path.blob(
          [
            [-dx, -dy],
            [nx * share, ny * share],
            [dx, dy],
            [-nx * share, -ny * share],
          ],
          0.1,
        );
      ink.flat(cut(1.3), edge, i === count - 1 ? 1 : 0.6);
      ink.flat(cut(0.6), core);
    }
  },
  burst: (ink, at, glow) => star(ink, glow, at),
  smoke: (ink, at, [, edge]) => puffs(ink, mix(edge, '#5a4a78', 0.45), at, 11),
  dust: (ink, at) => puffs(ink, '#d8c6a4', at, 7, 22),
  gust: (ink, at, [core, edge]) => {
    for (let i = 0; i < 5; i++) {
      const y = -34 + i * 17;
      const from = -46 + at * 30 + scatter(i, 14);
      ink.line(
        Path.stroke([
          [from, y + 5],
          [from + 34, y - 5],
          [46, y + 2],
        ]),
        i % 2 ? core : mix(edge, '#ffffff', 0.5),
        5 - i * 0.5,
        1 - at * 0.7,
      );
    }
  },
  rock: (ink, at) => shards(ink, '#a89a8c', at, 8, 15),
  crack: (ink, at, [core]) => {
    for (let i = 0; i < 7; i++) {
      const x = -44 + i * 14;
      const rise = 10 + scatter(i, 20) * (1 - Math.abs(at - 0.4));
      ink.shape(
        Path.polygon([
          [x - 6, 46],
          [x - 3, 44 - rise],
          [x + 5, 40 - rise * 0.7],
          [x + 10, 47],
        ]),
        tone('#9b8f86'),
        { line: 1.5, gloss: true },
      );
    }
    ink.line(
      Path.stroke([
        [-46, 44],
        [-16, 40],
        [10, 45],
        [46, 42],
      ]),
      core,
      1.8,
      0.7 - at * 0.5,
    );
  },
  water: (ink, at, [core, edge]) => {
    const column = (share: number, color: string) => {
      const top = -46 * Math.min(1, at * 2 + 0.4) * (at > 0.7 ? 1 - (at - 0.7) * 2 : 1);
      ink.flat(
        Path.blob(
          [
            [-30 * share, 48],
            [-15 * share, 10],
            [-22 * share, top * 0.8],
            [-6 * share, top * 0.7],
            [2, top],
            [10 * share, top * 0.72],
            [24 * share, top * 0.6],
            [15 * share, 12],
            [32 * share, 48],
          ],
          0.15,
        ),
        color,
      );
    };
    column(1.25, mix(edge, '#103a6a', 0.4));
    column(1.05, edge);
    column(0.55, core);
    for (let i = 0; i < 8; i++)
      ink.flat(Path.circle(-40 + i * 11, -30 - scatter(i, 18) + at * 34, 3.2), i % 2 ? core : edge, 0.95);
  },
  bun: (ink, at) => {
    const spin = at * 360;
    ink.shape(Path.circle(0, 0, 46, 43), tone('#fff4e2'), { line: 2, gloss: true, lit: [5, -5] });
    for (let i = 0; i < 7; i++) {
      const [x, y] = ring(spin + i * 51, 30);
      ink.line(Path.stroke([ring(spin + i * 51 + 20, 8), [x * 0.8, y * 0.8], [x, y]]), '#d9b894', 2.4);
    }
    ink.shape(Path.circle(...ring(spin, 6), 7), tone('#e8402a'), { line: 1.4 });
  },
  clone: (ink, at, [, edge], look) => {
    const strike = Object.values(STRIKES)[Math.floor(at * 6) % 6];
    const pose = strike.hit;
    const size = look.height / 68;
    const joints = solve(pose, look.build, size);
    const still = Object.fromEntries(
      look.parts.flatMap(({ tail }) => {
        if (!tail) return [];
        const [x, y] = tail.root(joints);
        return [
          [tail.name, [x, ...tail.links.map((link) => x - link)].map((px, i): Pt => [px - i * 3, y + i * 2])],
        ];
      }),
    );
    const body = drawBody({ ...joints, look, size, face: pose.face, drag: [0, 0], tails: still });
    const [sx, sy] = [100 / 90, 100 / 76];
    ink.raw(
      `<g opacity="${(0.85 - at * 0.3).toFixed(2)}" transform="translate(-8 50) scale(${sx.toFixed(2)} ${sy.toFixed(2)})">${body.svg}</g>`,
      [
        [-64, -60],
        [64, 56],
      ],
    );
    ink.flat(Path.circle(0, 44, 40, 5), edge, 0.35);
  },
} as const satisfies Record<string, Draw>;

export type Element = keyof typeof ELEMENTS;

const isElement = (word: string | undefined): word is Element => word !== undefined && word in ELEMENTS;

/** Drawn at this share of 100, then stretched over the box. */
const SHARE = 0.6;
const SIZE = 92 * SHARE;

/** How many different moments of a clip are drawn. */
const MOMENTS = 6;

export function clipCels(brief: ClipBrief, look: Look): Cel[] {
  const element = isElement(brief.look) ? brief.look : look.element;
  return brief.kind === 'shot' ? shotCels(brief, look, element) : attackCels(brief, look, element);
}

/** Flies round and round until it strikes, then bursts. */
function shotCels(brief: ClipBrief, look: Look, element: Element): Cel[] {
  const burst = brief.labels.find(({ name }) => name === 'hit')?.from ?? brief.length;
  const [x, y, width, height] = brief.hits[0]?.box ?? [-22, -16, 44, 32];
  const place = { x: x + width / 2, y: y + height / 2, stretchX: width / SIZE, stretchY: height / SIZE };
  const cels: Cel[] = [];
  for (let at = 0; at < burst; at += 2) {
    const drawing = moment(element, look, (at / Math.max(2, burst)) * 0.5);
    cels.push({ from: at, hold: Math.min(2, burst - at), drawing, ...place });
  }
  const rest = brief.length - burst;
  for (let at = 0; at < rest; at += 2) {
    const life = at / rest;
    const drawing = moment('burst', look, life);
    const [stretchX, stretchY] = [place.stretchX * 1.5, place.stretchY * 1.5];
    cels.push({
      from: burst + at,
      hold: Math.min(2, rest - at),
      drawing,
      ...place,
      stretchX,
      stretchY,
      alpha: 1 - life * 0.6,
    });
  }
  return cels;
}

/** Grows towards its first blow, stands while it strikes, and fades. */
function attackCels(brief: ClipBrief, look: Look, element: Element): Cel[] {
  const boxes = brief.hits.map((hit) => hit.box);
  const left = Math.min(...boxes.map(([x]) => x), boxes.length ? 999 : -26);
  const top = Math.min(...boxes.map(([, y]) => y), boxes.length ? 999 : -46);
  const right = Math.max(...boxes.map(([x, , w]) => x + w), boxes.length ? -999 : 26);
  const bottom = Math.max(...boxes.map(([, y, , h]) => y + h), boxes.length ? -999 : 4);
  const place = {
    x: (left + right) / 2,
    y: (top + bottom) / 2,
    stretchX: (right - left) / SIZE,
    stretchY: (bottom - top) / SIZE,
  };
  const first = Math.min(...brief.hits.map((hit) => hit.from), 4);
  const last = Math.max(...brief.hits.map((hit) => hit.to), Math.min(brief.length, 14));
  const cels: Cel[] = [];
  for (let at = 0; at < brief.length; at += 3) {
    const hold = Math.min(3, brief.length - at);
    const done = at > last ? Math.min(1, (at - last) / Math.max(4, Math.min(12, brief.length - last))) : 0;
    const grown = at < first ? 0.4 + (0.6 * at) / Math.max(1, first) : 1;
    if (done >= 1) break;
    const life =
      element === 'slashes' || element === 'clone'
        ? (at % 18) / 18
        : at < first
          ? 0.1
          : done > 0
            ? 0.55 + done * 0.4
            : 0.2 + ((at / 3) % 3) * 0.12;
    cels.push({
      from: at,
      hold,
      drawing: moment(element, look, life),
      ...place,
      stretchX: place.stretchX * grown,
      stretchY: place.stretchY * grown,
      alpha: 1 - done * 0.85,
    });
  }
  const end = cels.at(-1);
  if (end && end.from + end.hold < brief.length)
    cels.push({ from: end.from + end.hold, hold: brief.length - end.from - end.hold, drawing: NOTHING });
  return cels;
}

const NOTHING: Drawing = { svg: '', x: 0, y: 0, width: 1, height: 1 };

const drawn = new WeakMap<Look, Map<string, Drawing>>();

function moment(element: Element, look: Look, life: number): Drawing {
  const step = Math.max(0, Math.min(MOMENTS - 1, Math.floor(life * MOMENTS)));
  const drawings = drawn.get(look) ?? new Map<string, Drawing>();
  drawn.set(look, drawings);
  let drawing = drawings.get(`${element}${step}`);
  if (!drawing) {
    const ink = new Ink(1.4, [3, -2.4]);
    ELEMENTS[element](
      ink,
      step / MOMENTS,
      look.glow ?? [mix(look.accent, '#ffffff', 0.86), look.accent],
      look,
    );
    drawing = shrunk(ink.drawing(), SHARE);
    drawings.set(`${element}${step}`, drawing);
  }
  return drawing;
}
