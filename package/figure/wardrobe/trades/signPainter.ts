import { radians } from '../../../art/forms';
import { Path, type Pt, tone } from '../../../art/Ink';
import type { Part } from '../../Look';
import { Space } from '../../Space';
import { COIN_GOLD } from '../materials';

/** A beam over both shoulders, with a pot of paint at each end and more on top. */
export const yoke = (wood: string, pot: string, paints: readonly string[]): Part => ({
  after: 'neck',
  draw(ink, { chest, size }) {
    // The pots keep the beam level, as far as the back allows.
    const beam = new Space(
      chest.x,
      Math.min(chest.y, -6 * size),
      chest.turn * 0.55 * Math.max(0, Math.cos(radians(chest.turn))),
      size,
    );
    const bucket = (x: number, y: number, r: number, paint: string) => {
      const at = new Space(x, Math.min(y, -r * 2.1 * size), 0, size);
      ink.shape(
        at.blob(
          [
            [-r, 0],
            [r, 0],
            [r * 0.8, r * 1.9],
            [-r * 0.8, r * 1.9],
          ],
          0.08,
        ),
        tone(pot),
        { gloss: true },
      );
      ink.shape(at.ellipse(0, 0, r, r * 0.36), tone(paint), { line: ink.lineWidth * 0.8 });
      ink.flat(
        at.blob(
          [
            [-r * 0.5, 0],
            [r * 0.2, 0.2],
            [r * 0.1, r],
            [-r * 0.14, r * 1.3],
            [-r * 0.4, r * 0.8],
          ],
          0.14,
        ),
        paint,
      );
    };
    const ends = [beam.at(-27, -5), beam.at(23, -3)];
    ends.forEach(([x, y], i) => {
      for (const side of [-1, 1])
        ink.line(
          Path.stroke([
            [x, y],
            [x + side * 4 * size, y + 11 * size],
          ]),
          '#e9e4d8',
          0.9 * size,
        );
      bucket(x, y + 11 * size, 4.8, paints[i]);
    });
    ink.shape(
      beam.band(
        [
          [-29, -4.4],
          [-15, -5.6],
          [0, -2],
          [12, -5],
          [25, -2.6],
        ],
        [1.2, 2.1, 2.8, 2.1, 1.2],
      ),
      tone(wood),
      { gloss: true },
    );
    const [x, y] = beam.at(-15, -12);
    bucket(x, y, 3.2, paints[2]);
  },
});

/** A brush with the tail of a horse: its hair swings after every stroke. */
export const horseBrush = (paint: string, sheen: string, length = 52): Part => ({
  after: 'held',
  tail: {
    name: 'brush',
    links: Array.from({ length: 4 }, () => 6),
    fall: [0.82, 0.56],
    weight: 0.3,
    root: ({ hand }) => hand.at(length * 0.62, 0),
  },
  draw(ink, { hand, tails, size }) {
    ink.shape(
      hand.band(
        [
          [-length * 0.38, 0],
          [length * 0.6, 0],
        ],
        [1.3, 1.3],
      ),
      tone('#a8743c'),
    );
    const hair = tails.brush.map(([x, y], i): Pt => [x, Math.min(y, [-3, -5, -5, -3, -1][i] * size)]);
    ink.shape(
      Path.band(
        hair,
        [2.6, 4.8, 5, 3.4, 0.4].map((w) => w * size),
      ),
      tone(paint),
      { gloss: true },
    );
    ink.line(Path.stroke(hair.slice(0, 4)), sheen, 1.1 * size);
    ink.shape(
      hand.band(
        [
          [length * 0.56, 0],
          [length * 0.64, 0],
        ],
        [2.4, 2.8],
        false,
      ),
      tone(COIN_GOLD),
    );
  },
});
