import { mix, type Pt, tone } from '../../../art/Ink';
import type { Body, Part } from '../../Look';
import { Space } from '../../Space';
import { wire } from '../carrying';

/** Outline of a galloping paper horse, 15 long. */
export const HORSE: readonly Pt[] = [
  [6.4, -2.9],
  [6, -1.9],
  [4.9, -2.5],
  [3.9, -1.2],
  [3.7, 0],
  [5.7, 0.3],
  [7, -0.5],
  [7.3, 0.2],
  [5.7, 1.6],
  [3.2, 1.3],
  [4.4, 2.7],
  [3.5, 4],
  [2.9, 3.5],
  [3.4, 2.5],
  [1.5, 1.3],
  [-1.5, 0.8],
  [-2.9, 2.4],
  [-5.5, 2.7],
  [-6.9, 3.9],
  [-7.1, 2.9],
  [-5.2, 1.7],
  [-4, 0.3],
  [-4, -0.8],
  [-5.5, -1.2],
  [-7.6, -0.3],
  [-7.1, -1.8],
  [-4.9, -2.5],
  [-2.9, -1.9],
  [0.3, -1.5],
  [1.7, -2.5],
  [2.5, -4.2],
  [3.9, -5.2],
  [4.1, -6.2],
  [4.7, -5.1],
];

/** A paper drum with a light in it, hung round the hips. Its horses run as he moves. */
export const horseDrum = (paper: string, frame: string): Part[] => {
  const spaceOf = ({ hips, size }: Body) => {
    const space = new Space(hips.x, hips.y, hips.turn * 0.35, size);
    const low = Math.max(space.at(-20, 8)[1], space.at(20, 8)[1]) + 4 * size;
    return low > 0 ? new Space(hips.x, hips.y - low, hips.turn * 0.35, size) : space;
  };
  return [
    {
      after: 'behind',
      draw(ink, body) {
        const drum = spaceOf(body);
        ink.shape(drum.ellipse(0, -9.4, 20.4, 5), tone(mix(paper, '#7a2c10', 0.45)));
        ink.flat(drum.ellipse(0, -8.6, 15, 3), '#fff0b8');
      },
    },
    {
      after: 'hips',
      draw(ink, body) {
        const drum = spaceOf(body);
        const rim = (y: number, r = 20.4): Pt[] => [
          [-r, y],
          [-r * 0.74, y + 3.2],
          [0, y + 4.8],
          [r * 0.74, y + 3.2],
          [r, y],
        ];
        ink.shape(drum.blob([...rim(-9), ...rim(7).reverse()], 0.05), tone(paper, 0.7));
        ink.flat(drum.ellipse(1, 2.4, 11, 6.4), '#fff4c4', 0.55);
        const run = (body.front.end[0] + body.near.end[0] + body.hips.x) * 0.35;
        for (let i = 0; i < 3; i++) {
          const share = (((i * 14 + run) % 42) + 42) % 42;
          const x = (share / 42) * 2 - 1;
          // Towards the edge of the drum the horses turn away from the viewer.
          const thin = Math.sqrt(Math.max(0.04, 1 - x * x));
          ink.flat(
            drum.polygon(
              HORSE.map(([hx, hy]): Pt => [x * 18 + hx * thin * 0.95, hy * 1.15 + 2.4 * thin + 0.8]),
            ),
            '#2a1420',
          );
        }
        for (const y of [-9, 7]) wire(ink, drum.line(rim(y)), frame, 1.7 * drum.size);
        for (const x of [-18, -9, 0, 9, 18]) {
          const y = 7 + 4.8 * Math.sqrt(1 - (x / 20.4) ** 2);
          wire(
            ink,
            drum.line([
              [x, y],
              [x, Math.min(y + 4, 15)],
            ]),
            '#d8482f',
            1 * drum.size,
          );
        }
      },
    },
  ];
};

/** Joins several parts into one thing, to be thrown or shown huge. */
export const together = (parts: readonly Part[]): Part => ({
  after: 'front',
  draw(ink, body) {
    for (const part of parts) part.draw(ink, body);
  },
});
