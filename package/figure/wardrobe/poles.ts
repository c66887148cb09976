import { type Ink, tone } from '../../art/Ink';
import type { Part } from '../Look';
import type { Space } from '../Space';
import { inHand } from './carrying';
import { BRASS, STEEL, WOOD } from './materials';

const shaft = (ink: Ink, hand: Space, from: number, to: number, color: string, width = 1): void => {
  ink.shape(
    hand.band(
      [
        [from, 0],
        [to, 0],
      ],
      [width, width],
    ),
    tone(color),
  );
};

/** A springy pole with a full basket at each end. */
export const carryingPole = (load: string, length = 46): Part =>
  inHand((ink, hand) => {
    const half = length / 2;
    ink.shape(
      hand.band(
        [
          [-half, 1.6],
          [0, -0.6],
          [half, 1.6],
        ],
        [0.8, 1.2, 0.8],
      ),
      tone(WOOD),
    );
    for (const side of [-1, 1]) {
      const x = side * (half - 1);
      for (const [dx, dy] of [
        [-2.6, 0.6],
        [2.4, 0.4],
        [0, -0.8],
      ])
        ink.shape(hand.ellipse(x + dx, 4 + dy, 2.5), tone(load), { line: ink.lineWidth * 0.7 });
      ink.shape(
        hand.blob(
          [
            [x - 5.4, 4.4],
            [x + 5.4, 4.4],
            [x + 4, 10],
            [x - 4, 10],
          ],
          0.1,
        ),
        tone('#c9964e'),
      );
      ink.line(
        hand.line([
          [x - 4.8, 7],
          [x + 4.8, 7],
        ]),
        tone('#c9964e').shade,
        0.7 * hand.size,
      );
    }
  });

/** A brush as tall as its painter: `paint` drips from its hair. */
export const bigBrush = (paint: string, length = 40): Part =>
  inHand((ink, hand) => {
    shaft(ink, hand, -length * 0.45, length * 0.5, '#9a6a3a', 1.1);
    const x = length * 0.5;
    ink.shape(
      hand.band(
        [
          [x - 2, 0],
          [x + 2, 0],
        ],
        [1.9, 2.2],
        false,
      ),
      tone(BRASS),
    );
    ink.shape(
      hand.blob(
        [
          [x + 2, -2.4],
          [x + 6, -4],
          [x + 11, -2.6],
          [x + 16, 1.6],
          [x + 10, 3.4],
          [x + 5, 3.8],
          [x + 2, 2.4],
        ],
        0.15,
      ),
      tone(paint),
      { gloss: true },
    );
  });

/** A flat brush for whole walls. */
export const wallBrush = (paint: string, length = 30): Part =>
  inHand((ink, hand) => {
    shaft(ink, hand, -length * 0.4, length * 0.55, '#b98a54');
    const x = length * 0.55;
    ink.shape(
      hand.polygon([
        [x, -6],
        [x + 3, -6.4],
        [x + 3, 6.4],
        [x, 6],
      ]),
      tone('#8a5a34'),
    );
    ink.shape(
      hand.blob(
        [
          [x + 3, -6],
          [x + 9, -6.6],
          [x + 10, -2],
          [x + 8.6, 1],
          [x + 10.4, 6],
          [x + 3, 6],
        ],
        0.08,
      ),
      tone(paint),
    );
  });

/** An oar: a shaft that ends in a flat blade. */
export const oar = (color: string, length = 44, far = false): Part =>
  inHand((ink, hand) => {
    shaft(ink, hand, -length * 0.35, length * 0.5, WOOD, 1.1);
    const x = length * 0.46;
    ink.shape(
      hand.blob(
        [
          [x, -1.2],
          [x + 4, -3.4],
          [x + 13, -3.2],
          [x + 15, 0],
          [x + 13, 3.2],
          [x + 4, 3.4],
          [x, 1.2],
        ],
        0.12,
      ),
      tone(color),
      { gloss: true },
    );
    ink.line(
      hand.line([
        [x + 4, 0],
        [x + 13, 0],
      ]),
      tone(color).shade,
      0.8 * hand.size,
    );
  }, far);

/** A pole with something at its end: a ladle's bowl, a snuffer's bell, a hook. */
export const poleWith = (end: 'ladle' | 'bell' | 'hook', color: string, length = 32): Part =>
  inHand((ink, hand) => {
    shaft(ink, hand, -length * 0.35, length * 0.65, end === 'ladle' ? '#6a6a76' : WOOD, 0.9);
    const x = length * 0.65;
    if (end === 'ladle') {
      ink.shape(
        hand.blob(
          [
            [x - 0.5, -4],
            [x + 7.5, -4],
            [x + 6.4, 2.4],
            [x + 3.4, 3.8],
            [x + 0.6, 2.4],
          ],
          0.14,
        ),
        tone(color),
        { gloss: true },
      );
    } else if (end === 'bell') {
      ink.shape(
        hand.blob(
          [
            [x - 1, -1.4],
            [x + 3, -2.4],
            [x + 7.4, -4.8],
            [x + 7.4, 4.8],
            [x + 3, 2.4],
            [x - 1, 1.4],
          ],
          0.12,
        ),
        tone(color),
        { gloss: true },
      );
      ink.shape(
        hand.band(
          [
            [-length * 0.34, 0],
            [-length * 0.34 - 5, -1.4],
            [-length * 0.34 - 6.4, -6],
          ],
          [1.1, 1, 0.2],
        ),
        tone(STEEL),
      );
    } else {
      ink.shape(
        hand.band(
          [
            [x, 0],
            [x + 4, -0.6],
            [x + 5.4, -4.6],
            [x + 1.4, -7],
          ],
          [1.2, 1.2, 1, 0.2],
        ),
        tone(STEEL),
      );
    }
  });

/** A square blade, for either hand. */
export const cleaver = (far = false): Part =>
  inHand((ink, hand) => {
    shaft(ink, hand, -3, 4, '#4a2c24', 1.1);
    ink.shape(
      hand.polygon([
        [4, -2],
        [17, -2.4],
        [17.4, 6],
        [4, 6],
      ]),
      tone(STEEL),
      { gloss: true },
    );
    ink.flat(hand.ellipse(15, -0.4, 0.8), '#3a3440');
  }, far);

/** A fat iron barrel that pops corn, and other things. */
export const popper = (): Part =>
  inHand((ink, hand) => {
    shaft(ink, hand, -6, 2, BRASS, 0.8);
    ink.shape(
      hand.blob(
        [
          [1, -4],
          [7, -7.6],
          [15, -7],
          [20, -3.4],
          [20, 3.4],
          [15, 7],
          [7, 7.6],
          [1, 4],
        ],
        0.15,
      ),
      tone('#3c3a48'),
      { gloss: true },
    );
    ink.shape(
      hand.polygon([
        [19.4, -3.6],
        [22.6, -4.4],
        [22.6, 4.4],
        [19.4, 3.6],
      ]),
      tone(BRASS),
    );
  });
