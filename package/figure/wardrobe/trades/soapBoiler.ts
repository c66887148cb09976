import { type Ink, tone } from '../../../art/Ink';
import type { Part } from '../../Look';
import type { Space } from '../../Space';
import { above, wire } from '../carrying';

/** A quiff of foam. */
export const foam = (color: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    const lumps = [
      [-9.6, -1.4, 3],
      [-8.6, -7, 4.2],
      [-3.4, -12, 5.2],
      [3.6, -14.6, 6],
      [10, -14, 5],
      [13.4, -18.4, 3.2],
      [8, -9, 3.6],
      [-3, -7, 4.6],
      [3, -7.6, 4],
    ];
    ink.shape(
      lumps.map(([x, y, r]) => head.ellipse(x, y, r)),
      tone(color, 0.6),
      { gloss: true },
    );
    for (const [x, y, r] of lumps.slice(1, 5))
      ink.line(
        head.line([
          [x - r * 0.5, y - r * 0.1],
          [x - r * 0.1, y + r * 0.5],
          [x + r * 0.5, y + r * 0.3],
        ]),
        '#a8d4ea',
        0.9 * head.size,
      );
  },
});

/** A wire ring with a skin of soap in it, as tall as the fighter. It swings behind the body. */
export const soapRing = (color: string, radius = 25): Part => ({
  after: 'behind',
  draw(ink, { hand, size }) {
    const at = above(hand.at(radius + 9, 0), radius + 2, size);
    ink.flat(at.ellipse(0, 0, radius * 0.86, radius), '#b8f0ff', 0.42);
    ink.flat(at.ellipse(-radius * 0.2, radius * 0.2, radius * 0.5, radius * 0.62), '#ffc8f0', 0.4);
    ink.flat(at.ellipse(radius * 0.2, -radius * 0.3, radius * 0.34, radius * 0.4), '#fff6b8', 0.42);
    wire(ink, at.ellipse(0, 0, radius * 0.86, radius), color, 2.6 * size);
  },
});

export const ringHandle = (color: string): Part => ({
  after: 'held',
  draw(ink, { hand }) {
    ink.shape(
      hand.band(
        [
          [-5, 0],
          [9, 0],
        ],
        [1.4, 1.2],
      ),
      tone(color),
    );
  },
});

function bubble(ink: Ink, at: Space, r: number): void {
  ink.flat(at.ellipse(0, 0, r), '#c8f4ff', 0.5);
  ink.line(at.ellipse(0, 0, r), '#2a7a9a', 1.9 * at.size);
  ink.line(at.ellipse(0, 0, r * 0.97), '#e8b8ff', 0.9 * at.size);
  ink.line(
    at.line([
      [-r * 0.6, r * 0.1],
      [-r * 0.4, -r * 0.46],
      [r * 0.1, -r * 0.64],
    ]),
    '#ffffff',
    1.2 * at.size,
  );
}

/** Soap bubbles in the air round the fighter. */
export const bubbles = (): Part => ({
  after: 'behind',
  draw(ink, { chest, size, drag }) {
    const [x, y] = [chest.x + drag[0] * 1.6, Math.min(chest.y, -16 * size) + drag[1]];
    for (const [bx, by, r] of [
      [-17, 11, 5],
      [-12, -27, 3.6],
      [19, -24, 5.6],
      [23, -8, 3],
    ])
      bubble(ink, above([x + bx * size, y + by * size], r + 1, size), r);
  },
});
