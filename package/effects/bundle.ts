import { TURN } from '../art/forms';
import { Path, type Pt, tone } from '../art/Ink';
import type { Paint } from './flipbook';

const CLOTH = tone('#f4eef8');
const DARK_CLOTH = tone('#c8bccf');

/** Angles at which an elbow and a knee press against the cloth from within, one pair for each picture. */
const PUSHES = [
  [-0.5, 2.5],
  [0.25, -2.5],
  [-0.9, 3.3],
  [0.6, -2.9],
];

/** Height of the middle of the bundle. The ground is at 0, and up is negative. */
const MIDDLE_Y = -26;

/** A fighter tied up in a cloth with a knot over the head, struggling to get out. */
export const bundle: Paint = (ink, frame) => {
  const pushes = PUSHES[frame % PUSHES.length];
  const side = frame % 2 ? 1 : -1;
  const belly = Array.from({ length: 16 }, (_, i): Pt => {
    const turn = (i / 16) * TURN;
    const bulge = pushes.reduce((far, push) => far + 8 * Math.max(0, Math.cos(turn - push)) ** 14, 0);
    const [x, y] = [Math.cos(turn) * (21 + bulge), Math.sin(turn) * (24 + bulge)];
    // The bundle narrows towards the knot and lies flat on the ground.
    return [x * (y < 0 ? 1 + y * 0.016 : 1) + side, Math.min(MIDDLE_Y + y, -1)];
  });
  const sack = Path.blob(belly);
  const knot: Pt = [side * 2, -52];
  /** An end of the cloth that sticks out of the knot. */
  const clothEnd = (direction: number, up: number) =>
    Path.band(
      [knot, [direction * 10, -56 - up], [direction * 20, -55 - up * 2], [direction * 25, -48 - up * 2.4]],
      [2.4, 6, 5, 1],
    );
  ink
    .shape(clothEnd(-1, side * 2), DARK_CLOTH)
    .shape(clothEnd(1, side * -2), CLOTH)
    .shape(sack, CLOTH, { lit: [4, -3] });
  for (const [foot, bend] of [
    [-13, -9],
    [-4, -3],
    [6, 4],
    [14, 10],
  ]) {
    const fold: Pt[] = [
      knot,
      [knot[0] + bend * 0.7, -42],
      [bend + side, -32],
      [foot, -18 + Math.abs(foot) * 0.3],
    ];
    ink.stroke(fold, DARK_CLOTH.shade, 3, 0.8);
  }
  ink.shape(Path.circle(...knot, 6, 4.6), CLOTH);
};
