import { type Ink, Path, type Pt, type ShapeOptions, tone } from '../../art/Ink';
import { CLOSE } from '../mien';
import type { Space } from '../Space';

/** Where hair grows from, and where its locks end. */
interface Growth {
  readonly root: Pt;
  readonly ends: readonly Pt[];
}

/** From the crown to the neck, round the ear and to the brow. */
export const HAIR: Growth = {
  root: [-2.6, -8.4],
  ends: [
    [-7.4, 6],
    [-8.6, 2],
    [-5.2, 3],
    [-4.2, -0.6],
    [-2.4, -2],
    [0.4, -2.8],
    [3.4, -3],
    [5.4, -3.8],
    [7.4, -4.6],
  ],
};

export const BEARD: Growth = {
  root: [2.4, -2],
  ends: [
    [-5, 7],
    [-3, 11],
    [-0.6, 14],
    [2, 15.6],
    [4.4, 15],
    [6.6, 13],
    [8.6, 9],
    [9.4, 6],
  ],
};

/**
 * Draws hair in one piece. In close-ups it lies in locks: each has a dark side, and some also a light one or a line.
 */
export function drawHair(
  ink: Ink,
  head: Space,
  hair: Path | readonly Path[],
  color: string,
  { root, ends }: Growth = HAIR,
  options?: ShapeOptions,
): void {
  const dye = tone(color);
  ink.shape(hair, dye, options);
  if (head.size < CLOSE) return;
  const { shade, light, line } = dye;
  const pieces = [hair].flat();
  const whole = new Path(
    pieces.map(({ d }) => d).join(''),
    pieces.flatMap(({ hull }) => hull),
  );
  ends.forEach(([x, y], i) => {
    // The skull pushes each lock outwards on its way down.
    const way = (aside: number): Pt[] => [
      [root[0] + aside * 0.3, root[1]],
      [((root[0] + x) / 2) * 1.18 + aside, ((root[1] + y) / 2 - 1.6) * 1.18],
      [x * 0.92 + aside, y * 0.72 - 1.2],
      [x + aside * 0.4, y + 0.6],
    ];
    ink.within(whole, head.band(way(0), [0.1, 0.62, 0.5, 0.06], false), shade, 0.62);
    if (i % 2) ink.within(whole, head.band(way(0.95), [0.04, 0.34, 0.2, 0.02], false), light, 0.55);
    if (i % 3 === 1) ink.within(whole, head.band(way(-0.5), [0.02, 0.13, 0.17, 0.03], false), line, 0.85);
  });
}
