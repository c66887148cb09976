import { type Ink, type Pt, tone } from '../../../art/Ink';
import type { Part } from '../../Look';
import type { Space } from '../../Space';
import { inHand, onBack } from '../carrying';

const BRONZE = '#b98a3e';

/** A bell whose crown is at 0, 0. It is `high` from there down to its mouth. */
function bell(ink: Ink, at: Space, high: number, rust: string): void {
  const wide = high * 0.42;
  const mouth = (y: number, more = 0): Pt[] => [
    [-wide * (0.66 + y * 0.3) - more, high * y],
    [0, high * (y + 0.05)],
    [wide * (0.66 + y * 0.3) + more, high * y],
  ];
  ink.line(at.ellipse(0, -2, 2.6), tone(BRONZE).line, 2.6 * at.size);
  ink.line(at.ellipse(0, -2, 2.6), BRONZE, 1.3 * at.size);
  ink.shape(at.ellipse(0, high * 1.1, high * 0.12), tone('#6b4a22'));
  ink.shape(
    at.blob(
      [
        [0, -0.6],
        [wide * 0.6, high * 0.08],
        [wide * 0.74, high * 0.56],
        [wide * 0.92, high * 0.82],
        [wide * 1.4, high],
        [0, high * 1.08],
        [-wide * 1.4, high],
        [-wide * 0.92, high * 0.82],
        [-wide * 0.74, high * 0.56],
        [-wide * 0.6, high * 0.08],
      ],
      0.14,
    ),
    tone(BRONZE),
    { gloss: true },
  );
  for (const y of [0.3, 0.74]) ink.line(at.line(mouth(y)), rust, 1.5 * at.size);
  ink.shape(at.ellipse(0, high * 0.53, wide * 0.24), tone(rust), { line: ink.lineWidth * 0.6 });
}

/** A large bell on the back. */
export const bellOnBack = (rust: string, high = 30): Part => ({
  after: 'behind',
  draw: (ink, body) => bell(ink, onBack(body, 24).pin(-14, -7, 16), high, rust),
});

/** A ram of polished wood, with the rope that it swings from. */
export const ram = (wood: string, ring: string, length = 38): Part =>
  inHand((ink, hand) => {
    const [near, far] = [-length * 0.36, length * 0.64];
    ink.shape(
      hand.band(
        [
          [near, 0],
          [far, 0],
        ],
        [2.9, 3.5],
      ),
      tone(wood),
      { gloss: true },
    );
    for (const x of [near + 3, far - 4])
      ink.shape(
        hand.band(
          [
            [x, -3.4],
            [x, 3.4],
          ],
          [1.3, 1.3],
        ),
        tone(ring),
        { line: ink.lineWidth * 0.7 },
      );
  });

/** Cotton wool in the ears. */
export const cottonWool = (): Part => ({
  after: 'head',
  draw(ink, { head }) {
    ink.shape(head.ellipse(-1.6, 0.6, 2.1), tone('#fbf8ee'), { line: ink.lineWidth * 0.7 });
  },
});
