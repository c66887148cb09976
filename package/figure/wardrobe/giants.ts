import { type Pt, tone } from '../../art/Ink';
import type { Part } from '../Look';
import { inHand } from './carrying';

/* Things that nobody carries. Only super moves show them, as big as a house. */

/** A rocket that flies point first, with its stick behind it. */
export const rocket = (color: string, cone: string): Part =>
  inHand((ink, hand) => {
    ink.shape(
      hand.band(
        [
          [-22, 0],
          [4, 0],
        ],
        [0.7, 0.8],
        false,
      ),
      tone('#c99a55'),
    );
    ink.shape(
      hand.polygon([
        [0, -3.4],
        [17, -3.4],
        [17, 3.4],
        [0, 3.4],
      ]),
      tone(color),
      { gloss: true },
    );
    for (const x of [4, 10])
      ink.shape(
        hand.polygon([
          [x, -3.4],
          [x + 2.4, -3.4],
          [x + 2.4, 3.4],
          [x, 3.4],
        ]),
        tone(cone),
      );
    ink.shape(
      hand.polygon([
        [16.4, -4.8],
        [27, 0],
        [16.4, 4.8],
      ]),
      tone(cone),
    );
    ink.line(
      hand.line([
        [0, 0],
        [-3, 1.6],
        [-5, -0.6],
      ]),
      '#fff0a0',
      1.3,
    );
  });

/** An open travelling trunk. */
export const trunk = (color: string, metal: string, lining: string): Part => ({
  after: 'held',
  draw(ink, { hand }) {
    const box = (left: number, top: number, right: number, bottom: number): Pt[] => [
      [left, top],
      [right, top],
      [right, bottom],
      [left, bottom],
    ];
    ink.shape(
      hand.polygon([
        [-12, -7],
        [12, -7],
        [10, -11],
        [-10, -11],
      ]),
      tone(lining),
    );
    ink.shape(
      hand.blob(
        [
          [-13, -9],
          [-12, -16],
          [0, -19],
          [12, -16],
          [13, -9],
          [0, -11],
        ],
        0.1,
      ),
      tone(color),
      { gloss: true },
    );
    ink.shape(hand.polygon(box(-13, -7, 13, 11)), tone(color), { gloss: true });
    for (const x of [-8.6, 8.6])
      ink.shape(hand.polygon(box(x - 1.5, -7, x + 1.5, 11)), tone(metal), { line: 0.7 });
    for (const [x, y] of [
      [-11.6, 9.6],
      [11.6, 9.6],
      [-11.6, -5.6],
      [11.6, -5.6],
    ])
      ink.flat(hand.ellipse(x, y, 1.7), metal);
    ink.shape(hand.polygon(box(-2.4, -8.4, 2.4, -3)), tone(metal), { line: 0.8 });
    const star: Pt[] = Array.from({ length: 10 }, (_, i) => {
      const r = i % 2 ? 1.7 : 4;
      return [Math.sin((i / 10) * Math.PI * 2) * r, 3.6 - Math.cos((i / 10) * Math.PI * 2) * r];
    });
    ink.flat(hand.polygon(star), metal);
  },
});
