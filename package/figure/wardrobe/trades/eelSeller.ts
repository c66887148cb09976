import { Path, type Pt, tone } from '../../../art/Ink';
import type { Part } from '../../Look';
import { Space } from '../../Space';

/** A long wet eel round the shoulders; it looks where she looks. */
export const eel = (color: string, belly: string, length = 44): Part[] => [
  {
    after: 'behind',
    tail: {
      name: 'eel',
      links: Array.from({ length: 5 }, () => length / 5),
      fall: [-0.42, 0.9],
      weight: 0.3,
      root: ({ chest }) => chest.at(-4, -1.5),
    },
    draw(ink, { tails, size }) {
      const points = tails.eel.map(([x, y], i): Pt => [x + [0, 1, -3, 2.6, -2.4, 2][i] * size, y]);
      const widths = [2.9, 3.3, 3.2, 2.8, 2.1, 0.3].map((wide) => wide * size);
      ink.shape(Path.band(points, widths), tone(color), { gloss: true });
    },
  },
  {
    after: 'neck',
    draw(ink, body) {
      // However she bends, the eel keeps its head in front of hers.
      const chest = new Space(body.chest.x, body.chest.y, body.chest.turn * 0.3 + 8, body.size);
      const spine: Pt[] = [
        [-6, -2],
        [-2, 2.4],
        [5, 3.4],
        [11, 0.6],
        [13.6, -5],
        [17.4, -8.4],
      ];
      ink.shape(chest.band(spine, [2.8, 3.2, 3.2, 3, 2.9, 2.4]), tone(color), { gloss: true });
      ink.stroke(
        spine.slice(1, 5).map(([x, y]) => chest.at(x + 0.6, y + 1.6)),
        belly,
        1.9 * chest.size,
      );
      const face = chest.pin(17, -8.6, -14);
      ink.shape(
        face.blob(
          [
            [-3, -2.6],
            [2, -3.6],
            [7.4, -0.8],
            [3, 0.4],
            [7, 2.2],
            [1, 3.4],
            [-3, 2.4],
          ],
          0.14,
        ),
        tone(color),
      );
      ink.flat(face.ellipse(1.4, -1.6, 1.2), '#fff2a0');
      ink.flat(face.ellipse(1.8, -1.6, 0.6), '#1a1320');
    },
  },
];
