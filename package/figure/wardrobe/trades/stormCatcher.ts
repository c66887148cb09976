import { type Ink, Path, type Pt, tone } from '../../../art/Ink';
import type { Part } from '../../Look';
import type { Space } from '../../Space';
import { above, onBack } from '../carrying';
import { SWING } from '../drape';
import { mantle } from '../mantle';
import { WOOD } from '../materials';

/** A jar with a piece of storm in it. Its middle is at 0, 0, and `r` is half its width. */
function jar(ink: Ink, at: Space, r: number, glow: string, lid: string): void {
  ink.shape(
    at.blob(
      [
        [-r * 0.7, -r * 1.2],
        [r * 0.7, -r * 1.2],
        [r, -r * 0.6],
        [r, r],
        [r * 0.6, r * 1.3],
        [-r * 0.6, r * 1.3],
        [-r, r],
        [-r, -r * 0.6],
      ],
      0.1,
    ),
    tone(glow, 0.5),
    { gloss: true },
  );
  ink.flat(at.ellipse(0, 0.4, r * 0.7, r * 0.9), '#d8a8ff', 0.6);
  ink.flat(
    at.polygon([
      [r * 0.5, -r],
      [-r * 0.7, r * 0.3],
      [-r * 0.06, r * 0.3],
      [-r * 0.4, r * 1.2],
      [r * 0.76, -r * 0.2],
      [r * 0.1, -r * 0.2],
    ]),
    '#fff04a',
  );
  ink.shape(
    at.polygon([
      [-r * 0.8, -r * 1.7],
      [r * 0.8, -r * 1.7],
      [r * 0.8, -r * 1.1],
      [-r * 0.8, -r * 1.1],
    ]),
    tone(lid),
    { line: ink.lineWidth * 0.8 },
  );
}

/** A fork to catch storms with: two prongs, and what jumps between them. */
export const stormFork = (metal: string, spark: string, length = 44): Part => ({
  after: 'held',
  draw(ink, { hand }) {
    const [from, to] = [-length * 0.5, length * 0.5];
    ink.shape(
      hand.band(
        [
          [from, 0],
          [to, 0],
        ],
        [1, 1.2],
      ),
      tone(WOOD),
    );
    ink.line(
      hand.line([
        [to + 14, -6],
        [to + 11.6, -1.6],
        [to + 15, 1],
        [to + 13, 6],
      ]),
      spark,
      1.6 * hand.size,
    );
    for (const side of [-1, 1])
      ink.shape(
        hand.band(
          [
            [to - 1, 0],
            [to + 1.4, side * 5.4],
            [to + 10, side * 6.2],
            [to + 21, side * 7.6],
          ],
          [1.6, 1.8, 1.6, 0.3],
        ),
        tone(metal),
        { gloss: true },
      );
  },
});

/** A rack of jars on the back, and a row of them round the belt. */
export const stormJars = (glow: string, lid: string): Part[] => [
  {
    after: 'behind',
    draw(ink, body) {
      const back = onBack(body, 24);
      for (const [x, y, r] of [
        [-12, 7, 6],
        [-14.6, -10, 6.6],
      ])
        jar(ink, back.pin(x, y, -12), r, glow, lid);
    },
  },
  {
    after: 'hips',
    draw(ink, { hips, size, drag }) {
      for (const [x, y] of [
        [-8.6, 4],
        [1, 6.4],
        [10.6, 3.6],
      ]) {
        const [px, py] = hips.at(x, y);
        jar(ink, above([px + drag[0] * 0.4, py], 6, size), 3.9, glow, lid);
      }
    },
  },
];

/** A single jar with a storm in it. */
export const stormJar = (glow: string, lid: string): Part => ({
  after: 'held',
  draw: (ink, { hand }) => jar(ink, hand.pin(0, 0), 12, glow, lid),
});

/** Hair that stands straight up, as if charged with electricity. */
export const charged = (color: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    ink.shape(
      head.polygon([
        [-8.4, 3],
        [-9.4, -5],
        [-10.4, -17],
        [-6.4, -11.4],
        [-5, -25],
        [-1.4, -13],
        [2, -28],
        [3.6, -13],
        [9, -22],
        [8.2, -6],
        [4.6, -4.6],
        [-1, -4.8],
        [-4.6, -0.6],
      ]),
      tone(color),
      { gloss: true },
    );
    for (const [x, y] of [
      [-5, -19],
      [1.2, -21],
      [6.6, -16],
    ])
      ink.line(
        head.line([
          [x * 0.7, -6.4],
          [x, y],
        ]),
        tone(color).shade,
        1 * head.size,
      );
  },
});

/** A short oilskin that stands out like a bell. */
export const oilskin = (color: string, trim: string): Part => ({
  after: 'hips',
  tail: SWING,
  draw(ink, body) {
    const { outline, hem } = mantle(body, 20, 10.4, 5);
    ink.shape(Path.blob(outline, 0.1), tone(color), { gloss: true });
    ink.line(Path.stroke(hem.map(([x, y]): Pt => [x, y - 1.6 * body.size])), trim, 1.3 * body.size);
    const s = body.look.build.shoulders;
    for (const y of [3, 8, 13]) {
      ink.shape(body.chest.ellipse(s * 0.7 + y * 0.12, y, 1.2, 0.9), tone('#d87a3a'), {
        line: ink.lineWidth * 0.6,
      });
    }
  },
});
