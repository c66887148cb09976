import { radians } from '../../../art/forms';
import { type Ink, mix, Path, type Pt, tone } from '../../../art/Ink';
import type { Part } from '../../Look';
import { drawHair } from '../../near/locks';
import { inHand, onBack } from '../carrying';
import { drape, piece, SWING } from '../drape';

/** Long splinters that stand out from her shoulders, the same to both sides. */
export const glassWings = (glass: string, edge: string): Part => ({
  after: 'behind',
  draw(ink, body) {
    const back = onBack(body, 22);
    for (const [turn, long] of [
      [12, 20],
      [-20, 27],
      [-52, 33],
    ])
      for (const side of [-1, 1]) {
        const angle = radians(turn);
        const at = (far: number, aside: number): Pt => [
          side * (3 + Math.cos(angle) * far - Math.sin(angle) * aside),
          2 + Math.sin(angle) * far + Math.cos(angle) * aside,
        ];
        ink.shape(
          back.polygon([at(2, -1.6), at(long * 0.62, -3.8), at(long, 0.6), at(long * 0.5, 3.2), at(2, 1.6)]),
          tone(edge),
        );
        ink.flat(
          back.polygon([at(5, -0.6), at(long * 0.62, -2.6), at(long * 0.86, 0.2), at(long * 0.5, 1.2)]),
          glass,
        );
        ink.flat(back.polygon([at(6, -0.4), at(long * 0.62, -2.4), at(long * 0.66, -1)]), '#ffffff');
      }
  },
});

/** One splinter as long as an arm. */
export const shard = (glass: string, edge: string, length = 26, far = false): Part =>
  inHand((ink, hand) => {
    ink.shape(
      hand.polygon([
        [-7, 0],
        [-2, -2],
        [length * 0.5, -3.4],
        [length, 0.6],
        [length * 0.36, 3],
        [-2, 1.8],
      ]),
      tone(edge),
    );
    ink.flat(
      hand.polygon([
        [-3, -0.6],
        [length * 0.5, -2],
        [length * 0.84, 0.4],
        [length * 0.36, 1.4],
      ]),
      glass,
    );
    ink.flat(
      hand.polygon([
        [2, -0.6],
        [length * 0.5, -1.9],
        [length * 0.56, -0.6],
      ]),
      '#ffffff',
    );
  }, far);

/** Round mirrors on shoulders and knees. */
export const roundMirrors = (frame: string, glass: string): Part[] => {
  const mirror = (ink: Ink, [x, y]: Pt, r: number, dark = 0) => {
    ink.shape(Path.circle(x, y, r), tone(mix(frame, '#231a44', dark)));
    ink.flat(Path.circle(x, y, r * 0.66), mix(glass, '#231a44', dark));
    ink.line(
      Path.stroke([
        [x - r * 0.36, y + r * 0.2],
        [x + r * 0.2, y - r * 0.4],
      ]),
      '#ffffff',
      r * 0.24,
    );
  };
  return [
    { after: 'farArm', draw: (ink, { far, size }) => mirror(ink, far.root, 5 * size, 0.2) },
    {
      after: 'legs',
      draw(ink, { front, back, size }) {
        mirror(ink, back.joint, 3.7 * size, 0.2);
        mirror(ink, front.joint, 3.7 * size);
      },
    },
    { after: 'nearArm', draw: (ink, { near, size }) => mirror(ink, near.root, 5.2 * size) },
  ];
};

/** A short dress of square mirrors in different colours. */
export const mirrorDress = (
  dark: string,
  tiles: readonly string[],
  { length = 11, wide = 11 } = {},
): Part => ({
  after: 'hips',
  tail: SWING,
  draw(ink, body) {
    const at = drape(body, 0.8, wide, length);
    ink.shape(piece(at, 0, 2), tone(dark));
    const [rows, columns] = [7, 5];
    for (let row = 0; row < rows; row++)
      for (let column = 0; column < columns; column++) {
        const cell = ([x, y]: Pt): Pt =>
          at(-0.94 + (1.88 * (column + x)) / columns, 0.1 + (1.92 * (row + y)) / rows);
        const corners: Pt[] = [
          [0.08, 0.08],
          [0.92, 0.08],
          [0.92, 0.92],
          [0.08, 0.92],
        ];
        ink.flat(
          Path.polygon(corners.map(cell)),
          tiles[(row * 3 + column * 2 + ((row * column) % 2)) % tiles.length],
        );
      }
  },
});

/** Straight hair with a fringe and two points beside the chin. */
export const bob = (color: string, streak: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    drawHair(
      ink,
      head,
      head.blob(
        [
          [8.4, -3.2],
          [7.4, -8],
          [0.4, -11],
          [-7.4, -8.6],
          [-10.4, -1],
          [-13.4, 8.6],
          [-2, 7],
          [-2.4, -0.6],
          [-1.4, -3.4],
          [3, -3.8],
        ],
        0.07,
      ),
      color,
    );
    ink.shape(
      head.polygon([
        [7.4, -4],
        [9, -3.4],
        [11, 6.6],
        [7.8, 4.6],
      ]),
      tone(color),
      { line: ink.lineWidth * 0.8 },
    );
    ink.flat(
      head.polygon([
        [-8.6, -3.4],
        [-5, -7.6],
        [2, -9.2],
        [6, -7.4],
        [1, -7.4],
        [-4, -5.4],
        [-7.4, -1],
      ]),
      streak,
      0.85,
    );
  },
});
