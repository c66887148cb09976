import { type Pt, tone } from '../../../art/Ink';
import type { Part } from '../../Look';
import type { Space } from '../../Space';
import { inHand, onBack } from '../carrying';
import { IRON, RED_WOOD, STEEL } from '../materials';
import { lath } from '../sticks';

/** Tools of all trades, spread out behind the back like a peacock's tail. */
export const allTools = (accent: string): Part => ({
  after: 'behind',
  draw(ink, body) {
    const back = onBack(body, 24);
    const ends: readonly ((at: Space) => void)[] = [
      (at) =>
        ink.shape(
          at.polygon([
            [20, -5],
            [25, -5],
            [25, 5],
            [20, 5],
          ]),
          tone(IRON),
          { gloss: true },
        ),
      (at) => ink.shape(at.ellipse(25, 0, 4.6), tone('#d98a4a'), { gloss: true }),
      (at) =>
        ink.shape(
          at.polygon([
            [20, -4.6],
            [31, 0],
            [20, 4.6],
          ]),
          tone(STEEL),
          { gloss: true },
        ),
      (at) =>
        ink.shape(
          at.blob(
            [
              [20, -2.6],
              [25, -4.4],
              [32, 0],
              [25, 4.4],
              [20, 2.6],
            ],
            0.14,
          ),
          tone(accent),
        ),
      (at) =>
        ink.shape(
          at.band(
            [
              [20, 0],
              [26, 0],
              [28, -4],
              [25, -7],
            ],
            [1.5, 1.5, 1.3, 0.4],
          ),
          tone(STEEL),
        ),
      (at) => ink.shape(at.ellipse(26, 0, 6.2, 6.2), tone('#aeb8c8'), { gloss: true }),
    ];
    ends.forEach((end, i) => {
      const at = back.pin(-3, 8, -206 + i * 25);
      lath(ink, at, [2, 0], [21, 0], i % 2 ? '#c08a4a' : RED_WOOD, 1.3);
      end(at);
    });
  },
});

/** A half-opened folding rule in the hand. */
export const foldingRule = (color: string): Part =>
  inHand((ink, hand) => {
    const bends: Pt[] = [
      [-6, 2.4],
      [9, -4],
      [20, 6],
      [35, -5],
    ];
    for (let i = 0; i < 3; i++) {
      ink.shape(hand.band([bends[i], bends[i + 1]], [1.9, 1.9], false), tone(color), { gloss: true });
      for (const share of [0.3, 0.5, 0.7]) {
        const [a, b] = [bends[i], bends[i + 1]];
        const [x, y] = [a[0] + (b[0] - a[0]) * share, a[1] + (b[1] - a[1]) * share];
        ink.line(
          hand.line([
            [x, y - 1.5],
            [x, y + 0.2],
          ]),
          '#4a2420',
          0.6 * hand.size,
        );
      }
    }
    for (const [x, y] of bends.slice(1, 3))
      ink.shape(hand.ellipse(x, y, 1.6), tone('#f2c23c'), { line: ink.lineWidth * 0.6 });
  });

/** Hair that is tied up high with a ribbon, except for one strand. */
export const combed = (color: string, ribbon: string): Part => ({
  after: 'head',
  draw(ink, { head }) {
    const hair = tone(color);
    const plume: Pt[] = [
      [-4, -10],
      [-7, -16],
      [-13, -18.6],
      [-18.6, -14.6],
      [-20, -8],
    ];
    ink.shape(head.band(plume, [2.4, 3.8, 4.2, 3, 0.4]), hair, { gloss: true });
    ink.shape(
      head.blob(
        [
          [7.8, -4.8],
          [6.8, -8.4],
          [1.6, -10.8],
          [-5, -10.4],
          [-9, -6.4],
          [-8.8, -0.4],
          [-6.4, 2.4],
          [-4.6, -1.6],
          [-1.6, -3.8],
          [3.4, -5.6],
        ],
        0.14,
      ),
      hair,
      { gloss: true },
    );
    const strand: Pt[] = [
      [5.4, -8.4],
      [9.6, -11.4],
      [12.4, -8.4],
      [10.4, -5.6],
    ];
    ink.shape(head.band(strand, [1.5, 1.5, 1.2, 0.3]), hair);
    ink.shape(head.pin(-4.6, -11, -112).ellipse(0, 0, 1.7, 3.4), tone(ribbon), { line: ink.lineWidth * 0.8 });
  },
});
