import { Path, tone } from '../../../art/Ink';
import type { Part } from '../../Look';
import { inHand } from '../carrying';

/** The paint of another play on the farther half of the face. */
export const halfPaint = (color: string): Part => ({
  after: 'head',
  draw(ink, { head }) {
    ink.flat(
      head.blob(
        [
          [5.6, -6],
          [7.2, -3],
          [7, -0.8],
          [8.7, 2],
          [7.4, 3],
          [7.4, 4.4],
          [5.8, 4],
          [5.8, 0],
        ],
        0.1,
      ),
      color,
      0.6,
    );
  },
});

/** Half an official's hat and half a warrior's crown: one stiff wing behind, one long feather before. */
export const halfHat = (black: string, crown: string, feather: string): Part[] => [
  {
    after: 'behind',
    tail: {
      name: 'feather',
      links: Array.from({ length: 5 }, () => 5.4),
      fall: [-0.1, -0.95],
      weight: 0.2,
      root: ({ head }) => head.at(3, -12),
    },
    draw(ink, { tails, size }) {
      const widths = [0.7, 1.2, 1.6, 1.7, 1.5, 0.5].map((width) => width * size);
      ink.shape(Path.band(tails.feather, widths), tone(feather), { gloss: true });
    },
  },
  {
    after: 'hat',
    draw(ink, { head }) {
      ink.shape(
        head.blob(
          [
            [-7, -7],
            [-17, -9.6],
            [-27, -8],
            [-27, -4.6],
            [-17, -4.4],
            [-7, -4.4],
          ],
          0.13,
        ),
        tone(black),
        { gloss: true },
      );
      ink.line(
        head.line([
          [-12, -7],
          [-19, -7.6],
          [-25.4, -6.4],
          [-19, -5.6],
        ]),
        crown,
        0.9 * head.size,
      );
      ink.shape(
        head.blob(
          [
            [1.4, -4],
            [1.4, -15],
            [-6, -14.4],
            [-8.8, -8],
            [-9, -2.4],
          ],
          0.1,
        ),
        tone(black),
        { gloss: true },
      );
      ink.shape(
        head.polygon([
          [1, -4],
          [1, -12],
          [3, -17],
          [5, -12],
          [8.4, -14.6],
          [8.6, -4.8],
        ]),
        tone(crown),
        { gloss: true },
      );
      ink.shape(head.ellipse(4.8, -8, 1.8), tone('#e83a4a'), { line: ink.lineWidth * 0.7 });
    },
  },
];

/** A stage goose of papier mâché, held by the neck. */
export const stageGoose = (): Part =>
  inHand((ink, hand) => {
    for (const y of [2.4, 5.6])
      ink.shape(
        hand.polygon([
          [23, y - 1],
          [32, y],
          [36, y - 2.6],
          [36.4, y + 3],
          [32, y + 1.8],
          [23, y + 1],
        ]),
        tone('#ff9a2e'),
      );
    ink.shape(
      hand.blob(
        [
          [7, -1],
          [13, -7],
          [23, -7.2],
          [33, -5.6],
          [27, 0.6],
          [23, 6],
          [13, 6],
        ],
        0.14,
      ),
      tone('#fff8ea'),
      { gloss: true },
    );
    ink.shape(
      hand.blob(
        [
          [13, -2.6],
          [23, -4.4],
          [28, -1.6],
          [18, 2.8],
        ],
        0.14,
      ),
      tone('#d6cdbf'),
      { line: ink.lineWidth * 0.7 },
    );
    ink.shape(
      hand.band(
        [
          [10, 0],
          [0, 0],
          [-6, 1.6],
          [-8.4, 7],
          [-7, 10.6],
        ],
        [2.6, 1.8, 1.9, 2.2, 3.4],
      ),
      tone('#fff8ea'),
    );
    ink.shape(
      hand.polygon([
        [-9, 11],
        [-4.4, 11.8],
        [-4.4, 19.4],
      ]),
      tone('#ff9a2e'),
    );
    ink.flat(hand.ellipse(-5.6, 9.8, 1), '#14101c');
  });
