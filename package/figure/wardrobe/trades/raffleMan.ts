import { polar, radians } from '../../../art/forms';
import { mix, Path, type Pt, tone } from '../../../art/Ink';
import { footSpace } from '../../body';
import type { Part } from '../../Look';
import { Space } from '../../Space';
import { onBack } from '../carrying';
import { drape, piece, SWING } from '../drape';
import { COIN_GOLD } from '../materials';

/** A wheel of fortune behind the head. It turns with the near hand. */
export const fortune = (colors: readonly string[], rim: string, radius = 21): Part => ({
  after: 'behind',
  draw(ink, body) {
    const back = onBack(body, radius + 4);
    const [x, y] = [-3, -10];
    const ring = (turn: number, r: number) => polar(r, turn, x, y);
    const bulbs = 12;
    const step = (Math.PI * 2) / bulbs;
    const start = radians(body.hand.turn);
    ink.shape(back.ellipse(x, y, radius), tone(rim), { gloss: true });
    for (let i = 0; i < bulbs; i++) {
      const from = start + i * step;
      ink.flat(
        back.polygon([[x, y], ...[0, 0.5, 1].map((share) => ring(from + step * share, radius * 0.86))]),
        colors[i % colors.length],
      );
    }
    for (let i = 0; i < bulbs; i++)
      ink.shape(back.ellipse(...ring(start + i * step, radius), 2), tone(i % 2 ? '#fffbe0' : '#ff8a3a'), {
        line: ink.lineWidth * 0.8,
      });
    ink.shape(
      back.polygon([
        [x - 3.4, y - radius - 6],
        [x + 3.4, y - radius - 6],
        [x, y - radius + 3],
      ]),
      tone('#e0322c'),
    );
  },
});

/** Hair that is combed up high in front, in two colours. */
export const halfLuck = (lucky: string, plain: string): Part[] => [
  {
    after: 'head',
    draw(ink, { head }) {
      ink.shape(
        head.blob(
          [
            [1, -5],
            [2, -13],
            [-4, -12],
            [-9.4, -7],
            [-9.4, 0],
            [-7.6, 4.4],
            [-4.6, 3.4],
            [-4, -1],
            [-1.6, -3],
          ],
          0.13,
        ),
        tone(plain),
        { gloss: true },
      );
    },
  },
  {
    after: 'hat',
    draw(ink, { head }) {
      ink.shape(
        head.blob(
          [
            [-0.6, -4.6],
            [-3, -10],
            [-2.4, -16.6],
            [1.4, -13.4],
            [4.6, -19.4],
            [7, -14.4],
            [12, -17.6],
            [12.2, -12.4],
            [15.4, -10],
            [10, -8.6],
            [8.4, -6],
            [4, -5.2],
          ],
          0.08,
        ),
        tone(lucky),
        { gloss: true },
      );
      for (const lock of [
        [
          [0.4, -6.4],
          [0, -11],
        ],
        [
          [4, -6.8],
          [5.4, -13],
        ],
        [
          [7, -7.4],
          [10.6, -11.6],
        ],
      ] as const)
        ink.line(head.line(lock), tone(lucky).shade, 0.9 * head.size);
      ink.line(head.ellipse(-2.8, 5.4, 1.7, 1.9), COIN_GOLD, 0.9 * head.size);
    },
  },
];

/** A coat that is sewn from raffle tickets with numbers. */
export const ticketCoat = (paper: string, print: string, waistcoat: string): Part => ({
  after: 'hips',
  tail: SWING,
  draw(ink, body) {
    const at = drape(body, 1.2, 7, 6);
    ink.shape(piece(at, 0, 1.24), tone(waistcoat), { gloss: true });
    for (const down of [0.4, 0.66, 0.92]) ink.flat(Path.circle(...at(0.44, down), 0.9 * body.size), print);
    for (const [left, right] of [
      [-1.06, 0.12],
      [0.74, 1.08],
    ]) {
      ink.shape(piece(at, -0.02, 1.16, { left, right }), tone(paper));
      for (const down of [0.26, 0.54, 0.84]) {
        ink.line(Path.stroke([at(left * 0.96, down), at(right * 0.9, down)]), print, 0.7 * body.size);
        if (left < 0) ink.flat(Path.circle(...at(-0.46, down + 0.14), 1 * body.size), print);
      }
    }
  },
});

/** Coat tails of raffle tickets. */
export const ticketTails = (paper: string, print: string, length = 27): Part[] =>
  [0, 1].map(
    (i): Part => ({
      after: 'behind',
      tail: {
        name: `ticket${i}`,
        links: Array.from({ length: 5 }, () => length / 5),
        fall: i ? [-0.86, 0.5] : [-0.5, 0.86],
        weight: 0.3,
        root: ({ hips }) => hips.at(-4, -3),
      },
      draw(ink, { tails, size }) {
        const points = tails[`ticket${i}`].map(([x, y]): Pt => [x, Math.min(y, -4 * size)]);
        ink.shape(
          Path.band(
            points,
            [3, 4, 4.4, 4.2, 3.2, 0.4].map((w) => w * size),
            false,
          ),
          tone(i ? mix(paper, '#5a2c08', 0.16) : paper),
        );
        for (const [x, y] of points.slice(1, 5)) ink.flat(Path.circle(x, y, 1.2 * size), print);
      },
    }),
  );

/** A toy tiger on the far hand. */
export const tiger = (): Part => ({
  after: 'farArm',
  inFarHand: true,
  draw(ink, { farHand, size }) {
    const toy = new Space(farHand.x, Math.min(farHand.y, -8 * size), 0, size);
    const fur = tone('#ff9a2e');
    ink.shape(
      [
        toy.band(
          [
            [-2, 6],
            [-8, 8],
            [-10, 3],
          ],
          [1.6, 1.5, 1.3],
        ),
        toy.blob(
          [
            [-4, -1],
            [4, -1],
            [5.4, 7],
            [0, 9],
            [-5, 7],
          ],
          0.15,
        ),
        toy.band(
          [
            [3, 1],
            [9, -1],
          ],
          [1.9, 2.1],
        ),
        toy.ellipse(-4, -12.6, 2.5),
        toy.ellipse(5, -12.6, 2.5),
        toy.ellipse(1, -7, 7.2, 6.4),
      ],
      fur,
    );
    ink.flat(toy.ellipse(3.6, -4.6, 3.8, 2.8), '#fff4dc');
    for (const stripe of [
      [
        [1, -13],
        [1, -10],
      ],
      [
        [-2.4, -12],
        [-1.6, -9.8],
      ],
      [
        [-5.6, -7],
        [-3, -6.6],
      ],
      [
        [-4.4, 2],
        [-1, 2.6],
      ],
      [
        [-4.6, 5],
        [-1, 5.4],
      ],
    ] as const)
      ink.line(toy.line(stripe), '#3a1c14', 1.2 * size);
    for (const x of [0.6, 5]) ink.flat(toy.ellipse(x, -8, 1, 1.3), '#1a1018');
    ink.flat(toy.ellipse(4, -5.8, 1.1, 0.8), '#1a1018');
  },
});

/** One shoe in another colour. */
export const otherShoe = (color: string): Part => ({
  after: 'legs',
  draw(ink, { front, size, look }) {
    const foot = footSpace(front, size * look.build.foot);
    ink.shape(
      foot.blob(
        [
          [-2.6, -2.6],
          [1.8, -2.6],
          [3.4, -0.8],
          [6.6, -0.2],
          [8.1, 1.4],
          [7.4, 2.8],
          [-3, 2.8],
          [-3.8, 0.8],
        ],
        0.13,
      ),
      tone(color),
      { gloss: true },
    );
  },
});
