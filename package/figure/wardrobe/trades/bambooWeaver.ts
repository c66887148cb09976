import { mix, type Pt, tone } from '../../../art/Ink';
import type { Part } from '../../Look';
import { onBack } from '../carrying';

/** Strips of split cane, bent at the knee like the legs of a cricket. */
export const caneLegs = (color: string): Part => ({
  after: 'behind',
  draw(ink, body) {
    const back = onBack(body, 30);
    const legs: readonly (readonly Pt[])[] = [
      [
        [-2, 2],
        [-9, -15],
        [-14, -29],
        [-20, -22],
        [-25, -10],
        [-22, -6],
        [-20, -9],
      ],
      [
        [-3, 4],
        [-13, -8],
        [-23, -20],
        [-29, -8],
        [-32, 6],
        [-28, 9],
        [-27, 5],
      ],
      [
        [-3, 7],
        [-14, 3],
        [-25, -4],
        [-30, 8],
        [-31, 21],
        [-27, 22],
        [-26, 18],
      ],
      [
        [0, 0],
        [1, -17],
        [-1, -33],
        [-7, -31],
        [-12, -23],
      ],
    ];
    legs.forEach((leg, i) => {
      const widths = leg.map((_, at) => [1.5, 1.7, 1.9, 1.5, 1.1, 0.9, 0.5][at]);
      ink.shape(back.band(leg, widths), tone(mix(color, i % 2 ? '#fff0b0' : '#a86a1c', 0.16)), {
        gloss: true,
      });
    });
  },
});

/** A cape plaited from the same cane, stiff as a beetle's wings. */
export const wovenCape = (color: string, dark: string): Part => ({
  after: 'neck',
  draw(ink, { chest }) {
    ink.shape(
      chest.blob(
        [
          [-3, -4],
          [3.4, -3.6],
          [8.4, 0],
          [10.6, 6.4],
          [4, 5.4],
          [-2, 7.4],
          [-12, 10],
          [-10.6, 2],
          [-7, -2.4],
        ],
        0.1,
      ),
      tone(color),
      { gloss: true },
    );
    for (let i = 0; i < 5; i++) {
      const x = -8.6 + i * 3.8;
      ink.line(
        chest.line([
          [x * 0.6, -2.6],
          [x, 6.6 - i * 0.5],
        ]),
        dark,
        0.8 * chest.size,
      );
    }
    for (const y of [0, 3.6])
      ink.line(
        chest.line([
          [-8.6 - y * 0.4, y + 2],
          [0, y],
          [8 + y * 0.3, y + 0.6],
        ]),
        dark,
        0.8 * chest.size,
      );
  },
});
