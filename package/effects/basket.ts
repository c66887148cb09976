import { polar } from '../art/forms';
import { type Ink, Path, tone } from '../art/Ink';
import type { Paint } from './flipbook';

const CANE = tone('#c8924a');
const LEAF = tone('#7fb04a');

function cabbage(ink: Ink, x: number, y: number, size: number, turn: number): void {
  ink.shape(Path.circle(x, y, size, size * 0.94), LEAF, { line: 1.1, lit: [1.4, -1.6] });
  for (const way of [-0.7, 0.2, 1]) {
    const [fx, fy] = polar(size * 0.85, turn + way, x, y);
    ink.line(
      Path.stroke([polar(size * 0.5, turn + 3.2 + way * 0.4, x, y), [x, y], [fx, fy]]),
      '#dcefb0',
      0.9,
    );
  }
}

/** A basket in place of a vanished fighter: it drops out of the smoke and bounces, and a cabbage rolls away. */
export const basket =
  (from: number, to: number): Paint =>
  (ink, frame) => {
    if (frame < from || frame >= to - 2) return;
    const age = frame - from;
    const high = age < 6 ? 46 * (1 - (age / 6) ** 2) : age < 12 ? 9 * Math.sin(((age - 6) / 6) * Math.PI) : 0;
    const squash = age === 6 || age === 12 ? 0.86 : 1;
    const tilt = age < 6 ? -16 + age * 3 : age < 12 ? 5 : 0;
    const roll = Math.max(0, age - 7);
    cabbage(
      ink,
      20 + roll * 2.3 * Math.max(0.5, 1 - roll / 50),
      -6 - Math.max(0, 8 - roll * 2),
      6,
      roll * 0.42,
    );
    ink.raw(`<g transform="translate(0 ${-high}) rotate(${tilt}) scale(1 ${squash})">`);
    cabbage(ink, -6, -27, 7, 1);
    cabbage(ink, 6, -28, 7.5, 2.4);
    ink.shape(
      Path.blob([
        [-17, -25],
        [-14, -4],
        [0, -1],
        [14, -4],
        [17, -25],
        [0, -21],
      ]),
      CANE,
      { line: 1.4, lit: [2, -2] },
    );
    for (const y of [-18, -11])
      ink.line(
        Path.stroke([
          [-15, y],
          [0, y + 4],
          [15, y],
        ]),
        CANE.line,
        0.9,
        0.7,
      );
    for (const x of [-9, 0, 9])
      ink.line(
        Path.open([
          [x * 1.15, -22],
          [x * 0.85, -3],
        ]),
        CANE.line,
        0.8,
        0.55,
      );
    ink.raw('</g>', [
      [-30, -84],
      [30, 2],
    ]);
  };
