import { along, cogWheel, polar } from '../../art/forms';
import { mix, Path, type Pt, tone } from '../../art/Ink';
import { HORSE } from '../wardrobe/trades/revolvingLantern';
import type { Piece } from './pieces';

/** Pieces longer than this are drawn with a stronger line, and slimmer. */
export const NEAR = 40;

const BLACK = '#2a1c1c';

/** Things from workshops: a single one shows what the character makes. */
export const CRAFTS = {
  cog: (ink, x, y, long, turn, { edge, core, deep }, seed) => {
    const color = mix(edge, [core, deep, core][seed % 3], [0.1, 0.4, 0.5][seed % 3]);
    const line = long > NEAR ? 1.7 : 1.2;
    ink.shape(cogWheel(x, y, long * 0.56, turn, long > NEAR ? 10 : 7), tone(color), {
      line,
      lit: [line, -line],
    });
  },
  /** Every other link of a chain is seen from its edge. */
  link: (ink, x, y, long, turn, { edge, deep }, seed) => {
    const at = along(x, y, turn, long * 0.6);
    const iron = tone(mix(edge, ['#b5532a', deep][seed % 2], 0.3));
    if (seed % 2) {
      ink.shape(Path.band([at(-1, 0), at(1, 0)], [long * 0.09, long * 0.09]), iron, { line: 1.2 });
      return;
    }
    const ring = Path.blob([
      at(1, 0),
      at(0.6, 0.46),
      at(-0.6, 0.46),
      at(-1, 0),
      at(-0.6, -0.46),
      at(0.6, -0.46),
    ]);
    ink
      .line(ring, iron.line, long * 0.15 + 2.4)
      .line(ring, iron.base, long * 0.15)
      .line(ring, iron.light, long * 0.04);
  },
  /** A ball with another colour rolled in. */
  dough: (ink, x, y, long, turn, { edge, core }, seed) => {
    const at = along(x, y, turn, long / 2);
    const colors = [edge, '#ffd23c', edge, core, '#4fc0e8'];
    const line = long > NEAR ? 1.8 : 1.2;
    ink.shape(Path.circle(x, y, long * 0.5, long * 0.46), tone(colors[seed % 5], 0.7), {
      line,
      lit: [line, -line],
    });
    const swirl = Path.stroke([at(0.66, 0.1), at(0.1, 0.6), at(-0.5, 0.1), at(-0.06, -0.34), at(0.2, 0.08)]);
    ink.line(swirl, colors[(seed + 1) % 5], long * 0.12);
  },
  /** A piece of a jar that broke in the fire and was mended with gold. */
  sherd: (ink, x, y, long, turn, { accent, core, deep }, seed) => {
    const at = along(x, y, turn, long / 2);
    const half = long > NEAR ? 0.24 : 0.5;
    const clay = mix(accent, ['#8c3a1c', '#2f6f78', deep][seed % 3], [0.3, 0.9, 0.4][seed % 3]);
    const rim = [
      at(-1, -half * 0.8),
      at(0.1, -half * 1.1),
      at(1, -half * 0.2),
      at(0.5, half),
      at(-0.8, half * 0.9),
    ];
    ink.shape(Path.polygon(rim), tone(clay), { line: long > NEAR ? 1.8 : 1.1, lit: [2, -2] });
    const seam = Path.open([at(-0.9, 0), at(-0.3, half * 0.4), at(0.1, -half * 0.4), at(0.8, 0)]);
    ink.line(seam, mix('#ffc83c', core, 0.3), Math.max(1.1, long * 0.035));
  },
  bee: (ink, x, y, long, turn, { edge }, seed) => {
    const at = along(x, y, turn, long / 2);
    const line = long > NEAR ? 1.6 : 1;
    const beat = [0.9, 0.6, 1.1][seed % 3];
    const wings = [0.3, -0.2].map((root) =>
      Path.blob([
        at(root, -0.3),
        at(root - 0.1, -0.5 - beat * 0.6),
        at(root - 0.6, -0.5 - beat * 0.5),
        at(root - 0.3, -0.3),
      ]),
    );
    ink.shape(wings, tone('#eef6ff', 0.5), { line });
    ink.shape(
      Path.blob([at(0.8, 0), at(0.3, 0.44), at(-0.5, 0.4), at(-1.1, 0.1), at(-0.5, -0.4), at(0.3, -0.44)]),
      tone(edge),
      { line, lit: [line, -line] },
    );
    for (const ahead of [0.2, -0.4])
      ink.line(Path.stroke([at(ahead, -0.36), at(ahead - 0.08, 0), at(ahead, 0.36)]), BLACK, long * 0.12);
    if (long < 30) {
      ink.flat(Path.circle(...at(0.6, -0.08), long * 0.06), BLACK);
      return;
    }
    // A large bee also has a sting, feet and a face.
    ink.shape(Path.polygon([at(-1, -0.04), at(-1.16, 0.16), at(-1, 0.2)]), tone(BLACK), { line: 0.8 });
    for (const ahead of [-0.1, 0.2, 0.45])
      ink.line(Path.stroke([at(ahead, 0.38), at(ahead + 0.12, 0.54), at(ahead, 0.76)]), BLACK, long * 0.045);
    ink.shape(Path.circle(...at(0.74, 0), long * 0.2, long * 0.19), tone(mix(edge, '#fff0b0', 0.45)), {
      line,
    });
    for (const lean of [0, 0.16]) {
      const feeler = [at(0.84, -0.34), at(0.86 + lean, -0.66), at(0.98 + lean, -0.78)];
      ink.line(Path.stroke(feeler), BLACK, long * 0.04).flat(Path.circle(...feeler[2], long * 0.035), BLACK);
    }
    ink
      .flat(Path.circle(...at(0.88, -0.04), long * 0.055, long * 0.075), BLACK)
      .flat(Path.circle(...at(0.91, -0.09), long * 0.02), '#ffffff')
      .line(Path.stroke([at(0.72, -0.2), at(0.86, -0.24), at(0.98, -0.16)]), BLACK, long * 0.035);
  },
  /** A ticket torn off a roll. */
  ticket: (ink, x, y, long, turn, { edge, core }, seed) => {
    const at = along(x, y, turn, long / 2);
    const paper = tone([edge, core, '#e0322c'][seed % 3], 0.7);
    const ends = [
      at(-1, -0.5),
      at(1, -0.5),
      at(0.84, -0.16),
      at(1, 0.16),
      at(0.84, 0.5),
      at(-1, 0.5),
      at(-0.84, 0.1),
    ];
    ink.shape(Path.polygon(ends), paper, { line: long > NEAR ? 1.8 : 1.1, lit: [1.4, -1.4] });
    ink.line(Path.open([at(-0.5, -0.44), at(-0.5, 0.44)]), paper.line, Math.max(0.7, long * 0.02), 0.8);
    ink.flat(Path.circle(...at(0.2, 0), long * 0.13), paper.line);
  },
  /** A petal of light, as from a lamp. */
  petal: (ink, x, y, long, turn, { edge, core }) => {
    const at = along(x, y, turn, long / 2);
    const outline = [at(1, 0), at(0.3, 0.5), at(-0.6, 0.34), at(-1, 0), at(-0.6, -0.34), at(0.3, -0.5)];
    ink.shape(Path.blob(outline, 0.15), tone(edge, 0.6), { line: long > NEAR ? 1.6 : 1 });
    ink.flat(Path.blob([at(0.7, 0), at(0.1, 0.24), at(-0.7, 0), at(0.1, -0.24)], 0.15), core);
  },
  /** A soap bubble with rainbow colours. */
  bubble: (ink, x, y, long, turn, { edge, core }, seed) => {
    const r = long * (seed % 3 ? 0.46 : 0.58);
    const line = long > NEAR ? 1.6 : 1;
    ink.flat(Path.circle(x, y, r), mix(edge, core, 0.5), 0.6);
    ink.flat(
      Path.circle(...polar(r * 0.34, turn, x, y), r * 0.6, r * 0.52),
      ['#ffb8ec', '#fff3a0', '#b8ffd8'][seed % 3],
      0.6,
    );
    ink
      .line(Path.circle(x, y, r), mix(edge, '#1c3a8a', 0.5), line + 0.6)
      .line(Path.circle(x, y, r * 0.9), core, line);
    ink.flat(Path.circle(x - r * 0.4, y - r * 0.44, r * 0.2, r * 0.14), '#ffffff');
  },
  bone: (ink, x, y, long, turn, { edge }) => {
    const at = along(x, y, turn, long / 2);
    const half = long > NEAR ? 0.075 : 0.17;
    const end = (side: number): Pt[] => [
      at(side * 0.82, side * half),
      at(side * 0.9, side * half * 2.5),
      at(side, side * half * 1.5),
      at(side * 0.95, 0),
      at(side, -side * half * 1.5),
      at(side * 0.9, -side * half * 2.5),
      at(side * 0.82, -side * half),
    ];
    const line = long > NEAR ? 1.8 : 1.1;
    ink.shape(Path.blob([...end(1), ...end(-1)], 0.13), tone(mix('#fffaf0', edge, 0.06)), {
      line,
      lit: [line, -line],
    });
  },
  /** A lacquered door with a ring to knock with. */
  door: (ink, x, y, long, turn, { accent, core }, seed) => {
    const at = along(x, y, turn, long / 2);
    const half = long > NEAR ? 0.15 : 0.36;
    const line = long > NEAR ? 1.8 : 1.1;
    const leaf = (share: number) =>
      Path.polygon([
        at(-share, -half * share),
        at(share, -half * share),
        at(share, half * share),
        at(-share, half * share),
      ]);
    const brass = mix('#e8b53c', core, 0.2);
    ink.shape(leaf(1), tone(mix(accent, ['#5a0c1c', '#ff6a4a'][seed % 2], 0.18)), {
      line,
      lit: [line, -line],
    });
    ink.line(leaf(0.8), brass, Math.max(0.9, long * 0.016));
    ink.shape(Path.circle(...at(0.06, half * 0.1), long * (long > NEAR ? 0.035 : 0.1)), tone(brass), {
      line: line * 0.7,
    });
  },
  /** A paper horse from a lantern. It stays upright, whichever way it flies. */
  horse: (ink, x, y, long, turn, { edge, core }) => {
    const lean = Math.sin(turn * 2.7) * 0.3;
    const outline = HORSE.map(([px, py]) =>
      polar((Math.hypot(px, py) * long) / 13, Math.atan2(py, px) + lean, x, y),
    );
    ink
      .line(Path.polygon(outline), long > 26 ? edge : core, Math.max(1.8, long * 0.09))
      .flat(Path.polygon(outline), '#2a1420');
  },
} as const satisfies Record<string, Piece>;
