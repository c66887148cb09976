import { Dice } from '../../art/Dice';
import { along, cloud, needle, polar } from '../../art/forms';
import { type Ink, mix, Path, type Pt, tone } from '../../art/Ink';
import { bolt, crystal, flame, splinter, star } from '../../effects/shapes';
import type { Element } from '../elements';
import type { Look } from '../Look';
import { CRAFTS } from './crafts';

/** A limb of something bigger than its maker: a line that swells and thins. */
export interface Limb {
  readonly spine: readonly Pt[];
  readonly widths: readonly number[];
  /** One blade, petal or jet rather than a mass. */
  readonly single?: boolean;
  /** Has a skin where its element has only crumbs: a wing is no wing when it is made of boxes. */
  readonly smooth?: boolean;
  /** Lies in the shadow of the others. */
  readonly far?: boolean;
}

/** Part of a ring that lies flat round something: 0 to half a turn is its near side. */
export function coil({ x = 0, y = 0, r = 0, start = 0, end = 0, tilt = 0, fat = 0, far = false }): Limb {
  const spine = Array.from({ length: 8 }, (_, k): Pt => {
    const turn = start + ((end - start) * k) / 7;
    const px = Math.cos(turn) * r;
    return [x + px, y + Math.sin(turn) * r * 0.24 + px * tilt];
  });
  return { spine, widths: spine.map((_, k) => fat * Math.sin((Math.PI * (k + 0.5)) / 8) ** 0.6), far };
}

export interface Dyes {
  readonly core: string;
  readonly edge: string;
  readonly accent: string;
  /** What lies in the shadow of all that light. */
  readonly deep: string;
}

export function dyesOf({ glow, accent }: Look): Dyes {
  const [core, edge] = glow ?? [mix(accent, '#ffffff', 0.86), accent];
  return { core, edge, accent, deep: mix(mix(accent, edge, 0.35), '#1c1440', 0.62) };
}

/** Stones stay grey, whoever throws them. */
const dyed = (dyes: Dyes, own?: string): Dyes =>
  own ? { core: mix(own, '#ffffff', 0.5), edge: own, accent: own, deep: mix(own, '#1c1440', 0.55) } : dyes;

/** One loose bit of an element: `long` from end to end, pointing where it is turned. */
export type Piece = (
  ink: Ink,
  x: number,
  y: number,
  long: number,
  turn: number,
  dyes: Dyes,
  seed: number,
) => void;

const PIECES = {
  leaf: (ink, x, y, long, turn, { accent, core }, seed) => {
    const at = along(x, y, turn, long / 2);
    const green = mix(accent, ['#1c6a34', '#ffffff', '#0e4a30'][seed % 3], [0.35, 0.08, 0.5][seed % 3]);
    const width = long > 40 ? 0.34 : 0.46;
    ink.shape(
      Path.blob(
        [
          at(1, 0),
          at(0.35, width),
          at(-0.5, width * 0.72),
          at(-1, 0),
          at(-0.5, -width * 0.8),
          at(0.35, -width),
        ],
        0.15,
      ),
      tone(green),
      { line: long > 40 ? 1.8 : 1.1, lit: [long * 0.02 + 1, -long * 0.05] },
    );
    ink.line(
      Path.stroke([at(0.86, 0), at(0, -0.05), at(-1.16, 0.05)]),
      core,
      Math.max(0.9, long * 0.02),
      0.9,
    );
    if (long > 40)
      for (const share of [-0.5, -0.15, 0.2, 0.5])
        for (const side of [-1, 1])
          ink.line(
            Path.stroke([at(share, 0), at(share + 0.2, side * width * 0.62)]),
            core,
            Math.max(0.8, long * 0.012),
            0.6,
          );
  },
  drop: (ink, x, y, long, turn, { edge, core }) => {
    const at = along(x, y, turn, long / 2);
    ink.shape(
      Path.blob([at(1, 0), at(0.5, 0.42), at(-0.2, 0.3), at(-1, 0), at(-0.2, -0.3), at(0.5, -0.42)], 0.16),
      tone(edge, 0.7),
      { line: long > 40 ? 1.6 : 1 },
    );
    ink.flat(needle(at(-0.6, -0.06), at(0.7, -0.12), long * 0.05), core);
  },
  puff: (ink, x, y, long, _turn, { edge, core }, seed) => {
    ink.shape(cloud(x, y, long * 0.5, seed + 3, 0.84), tone(mix(core, edge, 0.22), 0.7), {
      line: 1.2,
      lit: [long * 0.08, -long * 0.1],
    });
  },
  ember: (ink, x, y, long, turn, { edge, core }) => {
    const at = along(x, y, turn, long / 2);
    for (const [share, color] of [
      [1, mix(edge, '#a81400', 0.5)],
      [0.66, edge],
      [0.34, core],
    ] as const)
      ink.flat(
        Path.blob([at(share, 0), at(0.1, 0.3 * share), at(-0.8 * share, 0.12), at(0.1, -0.3 * share)], 0.16),
        color,
      );
  },
  shard: (ink, x, y, long, turn, { edge, core }) => {
    const [body, facet] = crystal(polar(-long / 2, turn, x, y), turn, long, long * 0.13 + 1);
    ink.shape(body, tone(mix(edge, '#2a6ad0', 0.3)), { line: 1.2 });
    ink.flat(facet, mix(edge, core, 0.6));
  },
  stone: (ink, x, y, long, turn, { edge, core, deep }, seed) => {
    const grey = tone(mix(edge, [core, deep, core][seed % 3], [0.1, 0.25, 0.5][seed % 3]));
    if (long < 40) {
      ink.shape(splinter(x, y, long * 0.55, turn), grey, { line: 1.2, lit: [2, -2] });
      return;
    }
    const at = along(x, y, turn, long / 2);
    const slab = [at(-1, -0.22), at(0.5, -0.26), at(1, -0.04), at(0.72, 0.2), at(-1, 0.24)];
    ink.shape(Path.polygon(slab), grey, { line: 1.8, lit: [5, -4] });
    ink.line(Path.open([at(0.7, -0.02), at(0.35, 0.06), at(0.1, -0.06), at(-0.3, 0.03)]), grey.shade, 1.6);
  },
  cane: (ink, x, y, long, turn, { edge, core }, seed) => {
    const at = along(x, y, turn, long / 2);
    const wide = long > 40 ? 0.07 : 0.16;
    const green = mix(edge, ['#1c6a34', '#f0b93c', '#ffffff'][seed % 3], [0.45, 0.85, 0.1][seed % 3]);
    ink.shape(Path.polygon([at(-1, -wide), at(0.8, -wide), at(1, wide), at(-1, wide)]), tone(green), {
      line: long > 40 ? 1.6 : 1.1,
    });
    for (const share of [-0.5, 0, 0.5])
      ink.line(Path.open([at(share, -wide), at(share, wide)]), core, Math.max(1, long * 0.02));
  },
  brick: (ink, x, y, long, turn, { edge }, seed) => {
    const at = along(x, y, turn, Math.min(long, 34) / 2);
    const clay = tone(mix(edge, ['#ffd0a0', '#7a1c1c', '#e08a5c'][seed % 3], 0.2));
    ink.shape(Path.polygon([at(-1, -0.5), at(1, -0.5), at(1, 0.5), at(-1, 0.5)]), clay, {
      line: 1.3,
      lit: [2, -2],
    });
  },
  knife: (ink, x, y, long, turn, { edge }) => {
    const at = along(x, y, turn, long / 2);
    const wide = long > 40 ? 1 : 1.7;
    ink.shape(Path.band([at(-1, 0), at(-0.4, 0)], [long * 0.05 * wide, long * 0.06 * wide]), tone(edge), {
      line: long > 40 ? 1.5 : 0.8,
    });
    ink.shape(
      Path.blob(
        [
          at(-0.42, -0.14 * wide),
          at(0.4, -0.16 * wide),
          at(1, 0.04),
          at(0.3, 0.12 * wide),
          at(-0.42, 0.12 * wide),
        ],
        0.1,
      ),
      tone('#dbe6f2'),
      {
        line: long > 40 ? 1.6 : 0.8,
        gloss: long > 40,
      },
    );
  },
  parcel: (ink, x, y, long, turn, { edge }) => {
    const at = along(x, y, turn, long / 2);
    ink.shape(Path.polygon([at(-0.8, -0.6), at(0.8, -0.6), at(0.8, 0.6), at(-0.8, 0.6)]), tone('#c8935a'), {
      line: 1.2,
    });
    ink
      .line(Path.open([at(0, -0.6), at(0, 0.6)]), edge, long * 0.09)
      .line(Path.open([at(-0.8, 0), at(0.8, 0)]), edge, long * 0.09);
  },
  bird: (ink, x, y, long, turn, { edge, core }, seed) => {
    const at = along(x, y, turn, long / 2);
    const flap = [1, 0.7, -0.8][seed % 3];
    // So small, a bird is more outline than feathers: one thin line has to do.
    const line = { line: Math.min(1.1, long * 0.045) };
    ink.shape(
      Path.blob([at(1, 0), at(0.2, -0.36), at(-1, -0.3), at(-0.7, 0), at(-1, 0.3), at(0.2, 0.36)]),
      tone(mix(edge, core, 0.45), 0.6),
      line,
    );
    ink.shape(Path.polygon([at(0.4, 0), at(-0.5, flap), at(-0.4, 0.05)]), tone(core, 0.6), line);
  },
  bolt: (ink, x, y, long, turn, { edge, core }, seed) => {
    const [from, to] = [polar(-long / 2, turn, x, y), polar(long / 2, turn, x, y)];
    ink.flat(bolt(from, to, long * 0.13 + 1.4, seed + 2, 0.3), edge);
    ink.flat(bolt(from, to, long * 0.06 + 0.6, seed + 2, 0.3), core);
  },
  spark: (ink, x, y, long, turn, { edge, core }, seed) => {
    ink.flat(needle(polar(-long / 2, turn, x, y), polar(long / 2, turn, x, y), long * 0.1 + 0.8), edge);
    if (seed % 2) ink.flat(star({ x, y, count: 4, length: long * 0.36, heart: 0.2, seed }), core);
  },
  ...CRAFTS,
} as const satisfies Record<string, Piece>;

/** What one can draw as long as a house. */
const SLENDER: ReadonlySet<keyof typeof PIECES> = new Set([
  'leaf',
  'shard',
  'stone',
  'knife',
  'cane',
  'sherd',
  'bone',
  'door',
]);

type Body = 'scales' | 'beads' | 'lumps' | 'flow' | 'light' | 'forks';

/** What each element is when there is much of it: how it holds together, what comes off it, and a colour of its own. */
const MATTER: Readonly<Record<Element, readonly [body: Body, piece: keyof typeof PIECES, own?: string]>> = {
  leaf: ['scales', 'leaf'],
  ice: ['scales', 'shard'],
  rock: ['scales', 'stone', '#8a7f7c'],
  glass: ['flow', 'shard'],
  brick: ['scales', 'brick'],
  cane: ['scales', 'cane'],
  crack: ['scales', 'stone', '#9a8c82'],
  blade: ['scales', 'knife'],
  ware: ['light', 'spark'],
  parcel: ['scales', 'parcel', '#c8935a'],
  cog: ['beads', 'cog', '#e0a83a'],
  chain: ['beads', 'link', '#8f98a6'],
  dough: ['beads', 'dough'],
  sherd: ['scales', 'sherd'],
  bee: ['beads', 'bee'],
  ticket: ['scales', 'ticket'],
  petal: ['light', 'petal'],
  bubble: ['beads', 'bubble'],
  bone: ['scales', 'bone', '#fff0e4'],
  door: ['scales', 'door'],
  horse: ['light', 'horse'],
  bird: ['scales', 'bird'],
  bun: ['lumps', 'puff'],
  smoke: ['lumps', 'puff'],
  cotton: ['lumps', 'puff'],
  dust: ['lumps', 'stone', '#d9c8a6'],
  water: ['flow', 'drop'],
  gust: ['flow', 'spark'],
  flame: ['light', 'ember'],
  lightning: ['forks', 'bolt'],
  wave: ['light', 'spark'],
  slashes: ['light', 'spark'],
  burst: ['light', 'spark'],
  ring: ['light', 'spark'],
  clone: ['light', 'spark'],
};

export const pieceOf = (look: Look, element = look.element) => {
  const [, name, own] = MATTER[element];
  return (ink: Ink, x: number, y: number, long: number, turn: number, seed: number): void =>
    PIECES[name](ink, x, y, long, turn, dyed(dyesOf(look), own), seed);
};

/** A point of a line, told by its share of the way, and where the line leads there. */
export function alongSpine({ spine, widths }: Limb, share: number): { at: Pt; turn: number; wide: number } {
  const last = spine.length - 1;
  const i = Math.min(last - 1, Math.floor(share * last));
  const rest = share * last - i;
  const [[ax, ay], [bx, by]] = [spine[i], spine[i + 1]];
  return {
    at: [ax + (bx - ax) * rest, ay + (by - ay) * rest],
    turn: Math.atan2(by - ay, bx - ax),
    wide: widths[i] + (widths[i + 1] - widths[i]) * rest,
  };
}

export const lengthOf = ({ spine }: Limb): number =>
  spine.slice(1).reduce((sum, [x, y], i) => sum + Math.hypot(x - spine[i][0], y - spine[i][1]), 0);

const widest = (limbs: readonly Limb[]): number => Math.max(...limbs.flatMap(({ widths }) => widths));

const thinner = (limb: Limb, share: number): Path =>
  Path.band(
    limb.spine,
    limb.widths.map((width) => Math.max(0.3, width * share)),
    true,
  );

/** Paints limbs out of what the fighter's element is made of. What lies far is in the shadow of the rest. */
export function paint(ink: Ink, look: Look, limbs: readonly Limb[], step: number): void {
  const [body, name, own] = MATTER[look.element];
  const dyes = dyed(dyesOf(look), own);
  for (const far of [true, false]) {
    const group = limbs.filter((limb) => !!limb.far === far);
    if (group.length > 0)
      BODIES[body](ink, group, { dyes, far, step, piece: PIECES[name], whole: SLENDER.has(name) });
  }
}

interface Brush {
  readonly dyes: Dyes;
  readonly far: boolean;
  readonly step: number;
  readonly piece: Piece;
  /** A single limb is one piece; otherwise a row of them. */
  readonly whole: boolean;
}

const BODIES: Readonly<Record<Body, (ink: Ink, limbs: readonly Limb[], brush: Brush) => void>> = {
  /** Leaves, stones, birds: every one of them is seen, and all go the same way. */
  scales: (ink, limbs, { dyes, far, step, piece, whole }) => {
    const ground = far ? dyes.deep : mix(dyes.deep, dyes.accent, 0.3);
    const own = far
      ? { ...dyes, accent: mix(dyes.accent, dyes.deep, 0.5), edge: mix(dyes.edge, dyes.deep, 0.5) }
      : dyes;
    const skinned = whole ? [] : limbs.filter(({ smooth }) => smooth);
    if (skinned.length > 0)
      ink.shape(
        skinned.map((limb) => thinner(limb, 1)),
        tone(mix(dyes.core, dyes.edge, far ? 0.7 : 0.25), 0.7),
        { line: 1.5, lit: [1.5, -2.5] },
      );
    const masses = limbs.filter((limb) => !skinned.includes(limb) && (!limb.single || !whole));
    if (masses.length > 0)
      ink.shape(
        masses.map((limb) => thinner(limb, 0.86)),
        tone(ground, 0.6),
        { line: 1.4, lit: [2, -4] },
      );
    limbs.forEach((limb, seed) => {
      if (skinned.includes(limb)) return;
      const long = lengthOf(limb);
      if (limb.single && whole) {
        const { at, turn } = alongSpine(limb, 0.5);
        piece(ink, ...at, long, turn, own, seed);
        return;
      }
      const dice = new Dice(seed * 17 + 5);
      const wide = Math.max(...limb.widths);
      const size = Math.max(13, Math.min(40, wide * 2));
      const count = Math.ceil((long / (size * 0.42)) * Math.max(1, Math.min(1.7, (wide * 1.7) / size)));
      for (let i = 0; i <= count; i++) {
        const here = alongSpine(limb, (i + (step % 3) / 3) / (count + 1));
        const aside = here.wide * [-0.7, 0.62, -0.1, 0.3, -0.4][i % 5] * dice.between(0.8, 1.25);
        const each =
          size * dice.between(0.7, 1.1) * (i % 5 === 2 ? 1.4 : 1) * Math.min(1, 0.45 + here.wide / wide);
        const spot = polar(aside, here.turn + Math.PI / 2, ...here.at);
        piece(ink, ...spot, each, here.turn + dice.between(-0.45, 0.45), own, i + seed);
      }
    });
  },
  /** One after the other on a string, each as big as there is room for. */
  beads: (ink, limbs, { dyes, far, step, piece }) => {
    const own = far
      ? { ...dyes, core: mix(dyes.core, dyes.deep, 0.5), edge: mix(dyes.edge, dyes.deep, 0.5) }
      : dyes;
    for (const limb of limbs) {
      const long = lengthOf(limb);
      let seed = 0;
      for (let gone = (step % 3) * 3; gone < long; seed++) {
        const { at, turn, wide } = alongSpine(limb, gone / long);
        const size = Math.max(10, wide * 1.9);
        piece(ink, ...at, size, turn, own, seed);
        gone += size * 0.78;
      }
    }
  },
  /** Steam and dust: heaps that share one outline. */
  lumps: (ink, limbs, { dyes, far, step }) => {
    const white = mix(dyes.core, dyes.edge, far ? 0.75 : 0.1);
    const wide = widest(limbs);
    const heaps = limbs.flatMap((limb, i) => lumps(limb, step + i));
    ink.shape(heaps, tone(white, far ? 0.8 : 0.62), { line: 1.7, lit: [wide * 0.2, -wide * 0.3] });
  },
  /** Water and wind: one skin, and streaks that run along below it. */
  flow: (ink, limbs, { dyes, far, step }) => {
    // Water stays one colour, whatever its maker wears.
    const depth = mix(dyes.edge, '#10285a', 0.62);
    const color = mix(dyes.edge, depth, far ? 0.85 : 0.3);
    const wide = widest(limbs);
    ink.shape(
      limbs.map((limb) => thinner(limb, 1)),
      tone(color, 0.7),
      { line: 1.7, lit: [wide * 0.12, -wide * 0.24] },
    );
    if (far) return;
    for (const limb of limbs) {
      if (Math.max(...limb.widths) < 4) continue;
      for (const [side, from, to, thick] of [
        [-0.66, 0.06, 0.97, 0.13],
        [-0.28, 0.2, 1, 0.1],
        [0.12, 0.1, 0.9, 0.15],
        [0.5, 0.24, 0.98, 0.08],
      ]) {
        const points: Pt[] = [];
        const widths: number[] = [];
        for (let i = 0; i <= 8; i++) {
          const here = alongSpine(limb, Math.min(1, from + ((to - from) * i) / 8));
          const sway = side + Math.sin(i * 0.9 + step * 2.1) * 0.06;
          points.push(polar(here.wide * sway, here.turn + Math.PI / 2, ...here.at));
          widths.push(Math.max(0.2, here.wide * thick * Math.sin((Math.PI * (i + 0.3)) / 8.6)));
        }
        ink.flat(Path.band(points, widths, false), side > 0 ? mix(dyes.edge, depth, 0.75) : dyes.core, 0.9);
      }
    }
  },
  /** A storm cloud that only its own lightning shows. */
  forks: (ink, limbs, { dyes, far, step }) => {
    const masses = limbs.filter(({ single }) => !single);
    if (masses.length > 0)
      ink.shape(
        masses.map((limb) => thinner(limb, 0.92)),
        tone(mix(dyes.deep, dyes.edge, far ? 0.12 : 0.3), 0.6),
        { line: 1.4, lit: [2, -4] },
      );
    const jagged = (limb: Limb, side: number, seed: number): Path => {
      const dice = new Dice(seed);
      const count = Math.max(3, Math.round(lengthOf(limb) / 11));
      return Path.open(
        Array.from({ length: count + 1 }, (_, i): Pt => {
          const here = alongSpine(limb, i / count);
          const off = here.wide * side + dice.between(-0.4, 0.4) * Math.max(4, here.wide * 0.9);
          return polar(off, here.turn + Math.PI / 2, ...here.at);
        }),
      );
    };
    const forks = limbs.flatMap((limb, i) =>
      (limb.single ? [0] : far ? [-0.8] : [-0.95, 0.1, 0.95]).map((side) => ({
        path: jagged(limb, side, Math.round(i * 31 + step * 7 + side * 5 + 11)),
        wide: Math.max(2.6, Math.min(8, Math.max(...limb.widths) * (limb.single ? 1.2 : 0.3))),
      })),
    );
    for (const { path, wide } of forks) ink.line(path, dyes.deep, wide + 3);
    for (const { path, wide } of forks) ink.line(path, dyes.edge, wide);
    for (const { path, wide } of forks) ink.line(path, dyes.core, wide * (far ? 0.25 : 0.46));
  },
  /** Fire and force: no outline, the hottest in the middle, tongues on the rim. */
  light: (ink, limbs, { dyes, far, step }) => {
    const colors = [mix(dyes.edge, dyes.deep, 0.5), dyes.edge, mix(dyes.edge, dyes.core, 0.6), dyes.core];
    for (const [layer, color] of colors.slice(0, far ? 2 : 4).entries()) {
      const share = [1, 0.78, 0.5, 0.24][layer];
      for (const limb of limbs) {
        ink.flat(thinner(limb, share), color);
        if (limb.single || layer === 3) continue;
        const count = Math.max(3, Math.ceil(lengthOf(limb) / (Math.max(...limb.widths) * 0.8 + 3)));
        for (let i = 0; i <= count; i++) {
          const { at, wide } = alongSpine(limb, i / count);
          const [fat, sway] = [wide * share, step * 2.1 + i * 1.9];
          ink.flat(
            flame(
              at[0],
              at[1],
              fat * 0.5,
              fat * (1.5 + Math.sin(sway) * 0.5),
              Math.sin(sway * 0.7) * wide * 0.5,
            ),
            color,
          );
        }
      }
    }
  },
};

function lumps(limb: Limb, step: number): Path[] {
  if (limb.smooth) return [thinner(limb, 1)];
  // A drop of steam is a ball with a small one behind it.
  if (limb.single && Math.max(...limb.widths) < 6) {
    const [[tx, ty], [hx, hy]] = [alongSpine(limb, 0.5).at, alongSpine(limb, 0.9).at];
    return [Path.circle(hx, hy, 6.4), Path.circle(tx, ty, 3.6)];
  }
  const dice = new Dice(Math.round(limb.spine[0][0] * 7 + limb.widths[1] * 3));
  const wide = Math.max(...limb.widths);
  const count = Math.max(3, Math.ceil(lengthOf(limb) / (wide * 0.55 + 2)));
  return Array.from({ length: count + 1 }, (_, i) => {
    const here = alongSpine(limb, i / count);
    const [x, y] = polar(dice.between(-0.3, 0.3) * here.wide, here.turn + Math.PI / 2, ...here.at);
    const r = Math.max(1, here.wide * dice.between(0.82, 1.16) * (1 + (((step + i) % 3) - 1) * 0.05));
    return Path.circle(x, y, r, r * 0.94);
  });
}
