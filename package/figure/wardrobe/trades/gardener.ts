import { mix, Path, type Pt, tone } from '../../../art/Ink';
import { footSpace } from '../../body';
import type { Part } from '../../Look';
import { drawMouth } from '../../mouth';
import { BEARD, drawHair } from '../../near/locks';
import { inHand } from '../carrying';
import { COIN_GOLD } from '../materials';

/** A pine that grows on the head: a crooked trunk and three clouds of needles. */
export const pine = (color: string, bark = '#6b4630'): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    for (const root of [
      [
        [-1, -8.6],
        [-6, -6.4],
        [-8.6, -1.4],
      ],
      [
        [0, -8.6],
        [4.6, -7.4],
        [7, -4.6],
      ],
      [
        [-1, -8.6],
        [-1.4, -5.6],
        [-3.6, -3.4],
      ],
    ] as const)
      ink.shape(head.band(root, [1.5, 1, 0.3]), tone(bark), { line: ink.lineWidth * 0.7 });
    const trunk: Pt[] = [
      [0, -7],
      [-5, -12],
      [-9, -17],
      [-4.4, -22.6],
      [-8, -29],
    ];
    ink.shape(
      [
        head.band(trunk, [2.9, 2.3, 2, 1.5, 0.9]),
        head.band(
          [
            [-7.6, -15],
            [0, -17.6],
            [6, -17],
          ],
          [1.4, 1.1, 0.7],
        ),
        head.band(
          [
            [-8, -17.4],
            [-14, -17],
            [-19, -19],
          ],
          [1.4, 1.1, 0.7],
        ),
      ],
      tone(bark),
    );
    for (const [x, y, r] of [
      [-20, -19.6, 8.4],
      [6.6, -18.6, 8.6],
      [-8, -28, 9.4],
    ]) {
      const pad: Pt[] = [
        [-1, 0.2],
        [-0.86, -0.34],
        [-0.5, -0.42],
        [-0.2, -0.74],
        [0.24, -0.62],
        [0.5, -0.4],
        [0.9, -0.34],
        [1.02, 0.16],
        [0.5, 0.3],
        [0, 0.16],
        [-0.5, 0.34],
      ];
      ink.shape(
        head.blob(
          pad.map(([px, py]): Pt => [x + px * r, y + py * r]),
          0.16,
        ),
        tone(color),
        { gloss: true },
      );
      for (const px of [-0.5, 0.1, 0.56])
        ink.line(
          head.line([
            [x + px * r, y - r * 0.06],
            [x + (px + 0.1) * r, y - r * 0.3],
          ]),
          tone(color).shade,
          0.8 * head.size,
        );
    }
  },
});

/** Roots that grow out of the feet. */
export const rootFeet = (color: string): Part => ({
  after: 'legs',
  draw(ink, body) {
    for (const which of ['back', 'front'] as const) {
      const foot = footSpace(body[which], body.size);
      const dye = tone(which === 'back' ? mix(color, '#231a44', 0.26) : color);
      const toes = [
        [
          [-0.6, -5],
          [-4, -1],
          [-9.4, 2.2],
        ],
        [
          [0, -5],
          [4, -0.6],
          [11, 2.2],
        ],
        [
          [0, -6],
          [0.6, -1],
          [3.6, 2.4],
        ],
      ] as const;
      const paths = toes.map((toe) => {
        const line = toe.map(([x, y]): Pt => {
          const [px, py] = foot.at(x, y);
          return [px, Math.min(py, -0.6 * body.size)];
        });
        return Path.band(
          line,
          [2.5, 1.9, 0.4].map((w) => w * body.size),
        );
      });
      ink.shape(paths, dye);
    }
  },
});

/** A white beard down to the belt, with moss in it. */
export const mossBeard = (color: string, moss: string, length = 20): Part => ({
  after: 'hat',
  tail: {
    name: 'beard',
    links: Array.from({ length: 4 }, () => length / 4),
    fall: [0.1, 0.98],
    weight: 0.5,
    root: ({ head }) => head.at(3.4, 6),
  },
  draw(ink, { tails, size, head, look, face }) {
    const points = tails.beard;
    const widths = [4.6, 5.4, 4.8, 3.4, 0.4].map((w) => w * size);
    drawHair(
      ink,
      head,
      [
        Path.band(points, widths),
        head.blob(
          [
            [-2, 7],
            [3, 9],
            [8, 6.4],
            [7.6, 3.4],
            [3.4, 3.6],
            [0.6, 4.6],
            [-3.8, 2],
          ],
          0.14,
        ),
      ],
      color,
      BEARD,
    );
    drawMouth(ink, head, look, face);
    for (const [i, aside] of [
      [1, -1.6],
      [2, 1.2],
      [3, -0.4],
    ]) {
      const [x, y] = points[i];
      ink.flat(Path.circle(x + aside * size, y, 1.7 * size, 1.2 * size), moss);
    }
  },
});

/** Long black shears with ears for a whole hand. */
export const shears = (color: string, length = 24): Part =>
  inHand((ink, hand) => {
    for (const side of [-1, 1]) {
      ink.line(hand.ellipse(-5, side * 3.2, 4.2, 2.7), '#17131c', 2.8 * hand.size);
      ink.line(hand.ellipse(-5, side * 3.2, 4.2, 2.7), mix(color, '#ffffff', 0.2), 1.3 * hand.size);
      ink.shape(
        hand.blob(
          [
            [-1, side * -0.6],
            [3, side * 1.6],
            [length * 0.6, side * 3.6],
            [length, side * 3.4],
            [length * 0.5, side * 0.2],
          ],
          0.1,
        ),
        tone(color),
        { gloss: true },
      );
    }
    ink.flat(hand.ellipse(3, 0, 1), COIN_GOLD);
  });
