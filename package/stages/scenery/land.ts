import { Dice } from '../../art/Dice';
import type { Drawing } from '../../art/Drawing';
import { cloud, needle } from '../../art/forms';
import { mix, Path, type Pt } from '../../art/Ink';
import { STAGE } from '../Stage';
import { Brush } from './Brush';

/** Returns heights that vary around 0. The larger `rough`, the more jagged they are. */
export function heights(count: number, seed: number, rough = 0.5): number[] {
  const dice = new Dice(seed);
  const values = new Array<number>(count).fill(0);
  for (let step = 4, force = 1; step <= count; step *= 2, force *= rough) {
    const knots = Array.from({ length: step + 2 }, () => dice.between(-force, force));
    values.forEach((_, i) => {
      const at = (i / count) * step;
      const [k, f] = [Math.floor(at), at % 1];
      const soft = f * f * (3 - 2 * f);
      values[i] += knots[k] * (1 - soft) + knots[k + 1] * soft;
    });
  }
  return values;
}

export interface Ridge {
  /** The middle height, and how far the ridge goes above and below it. */
  readonly y: number;
  readonly tall: number;
  readonly foot: number;
  readonly seed: number;
  readonly rough?: number;
  readonly high: string;
  readonly low: string;
}

/** A chain of mountains across the stage, lit on the slopes that face right. */
export function ridge(brush: Brush, { y, tall, foot, seed, rough = 0.55, high, low }: Ridge): void {
  const count = 128;
  const step = STAGE.width / (count - 1);
  const line = heights(count, seed, rough).map((v, i): Pt => [i * step, y - v * tall]);
  brush.wash(Path.polygon([[0, foot], ...line, [STAGE.width, foot]]), high, low);
  const light = mix(high, '#fff3d8', 0.35);
  for (let i = 2; i < count - 2; i++) {
    const [[x, top], [right, below]] = [line[i], line[i + 1]];
    if (below - top < tall * 0.02) continue;
    const deep = Math.min(foot - below - 4, (below - top) * 4 + tall * 0.3);
    brush.flat(Path.polygon([line[i], line[i + 1], [right + (right - x) * 0.6, below + deep]]), light, 0.24);
  }
}

/** A rock that stands in the mist like a tower. */
export function pillar(
  brush: Brush,
  x: number,
  foot: number,
  top: number,
  width: number,
  colors: readonly [lit: string, base: string, dark: string, leaves: string],
): void {
  const { dice } = brush;
  const [lit, base, dark, leaves] = colors;
  const tall = foot - top;
  const side = (way: number): Pt[] =>
    Array.from({ length: 8 }, (_, i) => {
      const share = i / 7;
      const swell = 0.5 + 0.14 * Math.sin(share * 7 + x) + dice.between(-0.05, 0.05);
      const round = share < 0.08 ? 0.55 : 1;
      return [x + way * width * (swell * round + share * 0.1), top + tall * share];
    });
  const [left, right] = [side(-1), side(1)];
  const body = Path.blob([...left, ...right.reverse()], 0.1);
  brush.wash(body, base, mix(base, lit, 0.55));
  // The sunlit side, with a stepped edge.
  const face = Array.from({ length: 8 }, (_, i): Pt => {
    const share = i / 7;
    return [x + width * (0.12 + (i % 2 ? 0.1 : -0.03) + share * 0.08), top + tall * (0.02 + share * 0.96)];
  });
  const sunny = side(1).map(([px, py]): Pt => [px - width * 0.05, py]);
  brush.flat(Path.polygon([...face, ...sunny.reverse()]), lit, 0.4);
  for (let i = 0; i < 5; i++) {
    const y = top + tall * dice.between(0.1, 0.75);
    const from = x - width * dice.between(0.1, 0.48);
    brush.flat(needle([from, y], [from + width * dice.between(0.25, 0.5), y + 3], width * 0.018), dark, 0.4);
  }
  for (let i = 0; i < 9; i++) {
    const from = dice.between(-0.42, 0.42);
    const start = top + tall * dice.between(0.04, 0.5);
    const long = tall * dice.between(0.12, 0.4);
    const px = x + width * from;
    const crack = Path.band(
      [
        [px, start],
        [px + dice.between(-3, 3), start + long * 0.5],
        [px + dice.between(-4, 4), start + long],
      ],
      [0.4, width * 0.035, 0.2],
      false,
    );
    brush.flat(crack, from < 0.05 ? dark : lit, 0.5);
  }
  const bush = (px: number, py: number, size: number, seed: number) => {
    brush.flat(cloud(px, py + size * 0.16, size * 1.05, seed, 0.6), mix(leaves, dark, 0.65));
    brush.flat(cloud(px, py, size * 0.95, seed, 0.55), leaves);
    brush.flat(cloud(px + size * 0.25, py - size * 0.22, size * 0.5, seed + 1, 0.5), mix(leaves, lit, 0.45));
  };
  for (let i = 0; i < 5; i++) {
    bush(
      x + width * (i - 2) * 0.2,
      top + width * (0.03 + 0.035 * (i - 2) ** 2),
      width * dice.between(0.15, 0.22),
      i,
    );
  }
  for (let i = 0; i < 3; i++) {
    const y = top + tall * dice.between(0.15, 0.6);
    bush(x + width * (i % 2 ? 0.5 : -0.48), y, width * dice.between(0.08, 0.13), i + 7);
  }
}

export interface Paving {
  readonly top: number;
  readonly stone: string;
  readonly joint: string;
  /** Colour of the light on the middle, where the fight takes place. */
  readonly light: string;
  readonly seed: number;
  /** Long planks with few joints, instead of slabs. */
  readonly planks?: boolean;
  readonly wet?: string;
  /** Colours of small things that lie on the ground. */
  readonly litter?: readonly string[];
}

/** The ground under the fighters: rows that grow towards the viewer, with a different tone for each slab. */
export function paving(paved: Paving): Drawing {
  const { top, stone, joint, light, seed, planks, wet, litter = [] } = paved;
  const brush = new Brush(seed);
  brush.flat(box(0, top, STAGE.width, LOWEST - top), mix(joint, stone, 0.35));
  laySlabs(brush, paved);
  brush.strokes(
    90,
    [0, top + 8, STAGE.width, LOWEST - 4],
    [mix(stone, joint, 0.45), mix(stone, light, 0.4)],
    {
      length: planks ? 90 : 34,
      width: 0.9,
      alpha: 0.3,
    },
  );
  if (wet) pourPuddles(brush, top, wet);
  if (litter.length > 0) strew(brush, top, litter, joint);
  // The fighters stand in a band of light, with shade behind it and in front of it.
  shade(brush, top, top + 12, mix(joint, stone, 0.4), [0.3, 0]);
  shade(brush, STAGE.ground - 26, STAGE.ground + 22, light, [0.25, 0.55, 0.7, 0.5, 0]);
  shade(brush, STAGE.ground + 14, LOWEST, joint, [0, 0.3, 0.75]);
  return brush.strip(top, LOWEST);
}

/** A little below the visible part, since the screen shakes. */
const LOWEST = STAGE.height + 12;

function laySlabs(brush: Brush, { top, stone, joint, light, planks }: Paving): void {
  const { dice } = brush;
  const { width } = STAGE;
  const rows = planks ? [0, 7, 16, 27, 40, 55, 72, 91] : [0, 9, 22, 39, 61, 88];
  for (let i = 0; i + 1 < rows.length && top + rows[i] < LOWEST; i++) {
    const [y, next] = [top + rows[i], top + rows[i + 1]];
    const gap = 0.7 + i * 0.28;
    const long = (planks ? 190 : 62) + i * (planks ? 22 : 17);
    for (let x = -dice.between(0, long); x < width; ) {
      const end = x + long * dice.between(0.75, 1.3);
      // Joints lean away from the middle, but only a little, since the stage is far wider than the view.
      const lean = (at: number) => ((at - width / 2) / width) * (next - y) * 0.9;
      const tone = mix(mix(stone, joint, dice.between(0, 0.2)), light, dice.between(0, 0.16));
      const slab = Path.polygon([
        [x + gap, y + gap * 0.6],
        [end, y + gap * 0.6],
        [end + lean(end), next],
        [x + gap + lean(x), next],
      ]);
      brush.flat(slab, tone);
      brush.line(
        Path.open([
          [x + gap * 2, y + gap],
          [end - gap, y + gap],
        ]),
        mix(stone, light, 0.6),
        0.6 + i * 0.12,
        0.5,
      );
      x = end;
    }
  }
}

function pourPuddles(brush: Brush, top: number, color: string): void {
  const { dice } = brush;
  for (let i = 0; i < 11; i++) {
    const [x, y] = [dice.between(40, STAGE.width - 40), dice.between(top + 16, LOWEST - 12)];
    const size = dice.between(26, 70);
    brush.flat(Path.circle(x, y, size, size * 0.085), color, 0.5);
    brush.flat(Path.circle(x + size * 0.2, y - 0.8, size * 0.5, size * 0.03), '#ffffff', 0.5);
  }
}

/** Scatters leaves, threads or shavings, each with its shadow. The nearer they are, the larger. */
function strew(brush: Brush, top: number, colors: readonly string[], shadow: string): void {
  const { dice } = brush;
  for (let i = 0; i < 150; i++) {
    const [x, y] = [dice.between(6, STAGE.width - 6), dice.between(top + 3, LOWEST - 8)];
    const size = 1 + ((y - top) / (LOWEST - top)) * 3.2;
    const turn = dice.between(-0.7, 0.7);
    brush.flat(Path.circle(x + 0.5, y + size * 0.34, size, size * 0.24), shadow, 0.3);
    const [from, to]: Pt[] = [
      [x - size, y - turn * size * 0.4],
      [x + size, y + turn * size * 0.4],
    ];
    brush.flat(needle(from, to, size * 0.42), colors[i % colors.length], 0.9);
  }
}

/** A band of one colour across the ground. `shares` gives its strength from top to bottom. */
function shade(brush: Brush, from: number, to: number, color: string, shares: readonly number[]): void {
  const stops = shares.map(
    (share, i) => `<stop offset="${i / (shares.length - 1)}" stop-color="${color}" stop-opacity="${share}"/>`,
  );
  brush.raw(
    `<linearGradient id="band${from}" x2="0" y2="1">${stops.join('')}</linearGradient>` +
      `<rect y="${from}" width="${STAGE.width}" height="${to - from}" fill="url(#band${from})"/>`,
  );
}

export const box = (x: number, y: number, width: number, height: number): Path =>
  Path.polygon([
    [x, y],
    [x + width, y],
    [x + width, y + height],
    [x, y + height],
  ]);

/** A boulder with a flat, lit top. */
export function boulder(brush: Brush, x: number, foot: number, size: number, stone: string, moss = ''): void {
  const { dice } = brush;
  const form = (s: number, dy: number) =>
    Path.blob(
      [
        [x - s, foot + dy],
        [x - s * 0.86, foot - s * 0.5 + dy],
        [x - s * 0.3, foot - s * dice.between(0.78, 0.9) + dy],
        [x + s * 0.45, foot - s * 0.74 + dy],
        [x + s * 0.95, foot - s * 0.32 + dy],
        [x + s, foot + dy],
      ],
      0.13,
    );
  brush.wash(form(size, 0), mix(stone, '#2a2440', 0.12), mix(stone, '#2a2440', 0.5));
  brush.flat(
    Path.blob(
      [
        [x - size * 0.4, foot - size * 0.62],
        [x + size * 0.1, foot - size * 0.76],
        [x + size * 0.62, foot - size * 0.52],
        [x + size * 0.3, foot - size * 0.34],
        [x - size * 0.2, foot - size * 0.42],
      ],
      0.15,
    ),
    mix(stone, '#fff2d0', 0.35),
    0.75,
  );
  if (moss) brush.flat(Path.circle(x - size * 0.1, foot - size * 0.76, size * 0.42, size * 0.1), moss, 0.85);
}
