import { along, cloud, needle, polar } from '../../art/forms';
import { type Ink, mix, Path, tone } from '../../art/Ink';
import { bolt, crystal, splinter, star } from '../../effects/shapes';
import { CRAFTS, NEAR } from './crafts';
import type { Dyes } from './dyes';

/** Draws one loose piece of an element: `long` from end to end, pointing in the direction `turn`. */
export type Piece = (
  ink: Ink,
  x: number,
  y: number,
  long: number,
  turn: number,
  dyes: Dyes,
  seed: number,
) => void;

export const PIECES = {
  leaf: (ink, x, y, long, turn, { accent, core }, seed) => {
    const at = along(x, y, turn, long / 2);
    const green = mix(accent, ['#1c6a34', '#ffffff', '#0e4a30'][seed % 3], [0.35, 0.08, 0.5][seed % 3]);
    const wide = long > NEAR ? 0.34 : 0.46;
    const [above, below] = [
      [at(0.35, wide), at(-0.5, wide * 0.72)],
      [at(-0.5, -wide * 0.8), at(0.35, -wide)],
    ];
    ink.shape(Path.blob([at(1, 0), ...above, at(-1, 0), ...below], 0.15), tone(green), {
      line: long > NEAR ? 1.8 : 1.1,
      lit: [long * 0.02 + 1, -long * 0.05],
    });
    const stem = Path.stroke([at(0.86, 0), at(0, -0.05), at(-1.16, 0.05)]);
    ink.line(stem, core, Math.max(0.9, long * 0.02), 0.9);
    if (long <= NEAR) return;
    for (const share of [-0.5, -0.15, 0.2, 0.5])
      for (const side of [-1, 1]) {
        const vein = Path.stroke([at(share, 0), at(share + 0.2, side * wide * 0.62)]);
        ink.line(vein, core, Math.max(0.8, long * 0.012), 0.6);
      }
  },
  drop: (ink, x, y, long, turn, { edge, core }) => {
    const at = along(x, y, turn, long / 2);
    ink.shape(
      Path.blob([at(1, 0), at(0.5, 0.42), at(-0.2, 0.3), at(-1, 0), at(-0.2, -0.3), at(0.5, -0.42)], 0.16),
      tone(edge, 0.7),
      { line: long > NEAR ? 1.6 : 1 },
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
  shard: (ink, x, y, long, turn, { edge, core, deep }, seed) => {
    const [body, facet] = crystal(polar(-long / 2, turn, x, y), turn, long, long * 0.13 + 1);
    const ice = mix(edge, '#2a6ad0', 0.3);
    ink.shape(body, tone(ice), { line: 1.2 });
    ink.flat(facet, mix(edge, core, 0.6));
    if (long <= NEAR) return;
    // Natural ice: darker at the foot, with cracks, and light along one side only.
    const at = along(x, y, turn, long / 2);
    const crack = 0.1 + (seed % 3) * 0.16;
    ink.flat(
      Path.polygon([at(-1, 0.14), at(-0.3 + crack, 0.19), at(-0.62, 0.02), at(-1, -0.12)]),
      mix(ice, deep, 0.5),
    );
    ink.flat(
      Path.polygon([at(crack - 0.2, 0.01), at(crack + 0.02, 0.19), at(crack + 0.14, 0.18)]),
      mix(ice, deep, 0.32),
    );
    ink.stroke([at(-0.5, -0.14), at(0.1, -0.18), at(0.62, -0.13)], core, long * 0.035);
    ink.stroke([at(crack - 0.35, -0.05), at(crack - 0.2, -0.11), at(crack - 0.02, -0.2)], core, long * 0.022);
  },
  stone: (ink, x, y, long, turn, { edge, core, deep }, seed) => {
    const grey = tone(mix(edge, [core, deep, core][seed % 3], [0.1, 0.25, 0.5][seed % 3]));
    if (long < NEAR) {
      ink.shape(splinter(x, y, long * 0.55, turn), grey, { line: 1.2, lit: [2, -2] });
      return;
    }
    const at = along(x, y, turn, long / 2);
    const slab = [at(-1, -0.22), at(0.5, -0.26), at(1, -0.04), at(0.72, 0.2), at(-1, 0.24)];
    ink.shape(Path.polygon(slab), grey, { line: 1.8, lit: [5, -4] });
    // One broken side in the shadow, and cracks that fork.
    ink.flat(
      Path.polygon([at(-1, 0.24), at(0.7, 0.2), at(0.35, 0.07), at(0.05, 0.12), at(-0.4, 0.04), at(-1, 0.1)]),
      grey.shade,
    );
    const bend = ((seed % 4) - 1.5) * 0.08;
    ink.stroke([at(0.9, -0.03), at(0.4, -0.02 + bend), at(0.1, -0.1), at(-0.3, bend)], grey.line, 3.4, 0.75);
    ink.stroke([at(0.12, -0.1), at(-0.05, -0.17), at(-0.1, -0.24)], grey.line, 2.6, 0.7);
    ink.stroke([at(-0.75, -0.15), at(-0.2, -0.18), at(0.4, -0.19)], grey.light, 3.4, 0.9);
  },
  cane: (ink, x, y, long, turn, { edge, core }, seed) => {
    const at = along(x, y, turn, long / 2);
    const wide = long > NEAR ? 0.07 : 0.16;
    const green = mix(edge, ['#1c6a34', '#f0b93c', '#ffffff'][seed % 3], [0.45, 0.85, 0.1][seed % 3]);
    ink.shape(Path.polygon([at(-1, -wide), at(0.8, -wide), at(1, wide), at(-1, wide)]), tone(green), {
      line: long > NEAR ? 1.6 : 1.1,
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
    const wide = long > NEAR ? 1 : 1.7;
    ink.shape(Path.band([at(-1, 0), at(-0.4, 0)], [long * 0.05 * wide, long * 0.06 * wide]), tone(edge), {
      line: long > NEAR ? 1.5 : 0.8,
    });
    const [back, belly] = [
      [at(-0.42, -0.14 * wide), at(0.4, -0.16 * wide)],
      [at(0.3, 0.12 * wide), at(-0.42, 0.12 * wide)],
    ];
    ink.shape(Path.blob([...back, at(1, 0.04), ...belly], 0.1), tone('#dbe6f2'), {
      line: long > NEAR ? 1.6 : 0.8,
      gloss: long > NEAR,
    });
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
    // A bird this small is more outline than feathers: one thin line has to do.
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

/** Pieces that still look right when drawn as long as a house. */
export const SLENDER: ReadonlySet<keyof typeof PIECES> = new Set([
  'leaf',
  'shard',
  'stone',
  'knife',
  'cane',
  'sherd',
  'bone',
  'door',
]);
