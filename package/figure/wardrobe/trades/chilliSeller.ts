import { type Ink, mix, Path, type Pt, tone } from '../../../art/Ink';
import type { Part } from '../../Look';
import { turnOf } from '../../rig';
import { Space } from '../../Space';
import { inHand } from '../carrying';

/** One chilli, from its stalk on. */
function drawChilli(ink: Ink, at: Space, long: number, color: string): void {
  ink.shape(
    at.blob(
      [
        [0, -long * 0.2],
        [long * 0.4, -long * 0.23],
        [long * 0.85, -long * 0.06],
        [long, long * 0.16],
        [long * 0.66, long * 0.16],
        [long * 0.2, long * 0.22],
      ],
      0.14,
    ),
    tone(color),
    { gloss: true, line: ink.lineWidth * 0.9 },
  );
}

/** Strings of chillies from the sash to the knee, each swinging by itself. */
export const chilliSkirt = (color: string, { length = 13, count = 6, long = 12.5 } = {}): Part[] =>
  Array.from({ length: count }, (_, i): Part => {
    const share = i / (count - 1);
    const name = `chillies${i}`;
    return {
      after: 'hips',
      tail: {
        name,
        links: Array.from({ length: 2 }, () => length / 2),
        fall: [-1.3 + share * 2.3, 0.66],
        weight: 0.9,
        root: ({ hips }) => hips.at(-6.4 + share * 13, -1.4 + (i % 2) * 0.8),
      },
      draw(ink, { tails, size }) {
        const string = tails[name];
        ink.line(Path.open(string), '#2f7a34', 0.9 * size);
        for (let k = string.length - 1; k > 0; k--) {
          const [ax, ay] = string[k - 1];
          const down = turnOf(string[k - 1], string[k]);
          for (const side of [-1, 1]) {
            const dye = (i + k + (side > 0 ? 1 : 0)) % 3 ? color : mix(color, '#7a0610', 0.45);
            // A chilli that reaches the ground lies on it.
            const low = Math.min(ay, -2.4 * size);
            drawChilli(ink, new Space(ax, low, down + side * 24 - 8, size), long, dye);
          }
        }
      },
    };
  });

/** A chilli, as large as a super move shows it. */
export const hotChilli = (color: string): Part =>
  inHand((ink, hand) => {
    ink.shape(
      hand.band(
        [
          [-9, -5],
          [-5, -1],
          [1, 0],
        ],
        [1.3, 1.4, 2],
      ),
      tone('#2f7a34'),
    );
    drawChilli(ink, hand, 30, color);
    ink.shape(
      hand.polygon([
        [-1.6, -6.4],
        [6, -7],
        [3.4, -3],
        [8, 0],
        [3.4, 2.4],
        [6, 7],
        [-1.6, 5.6],
      ]),
      tone('#3fa034'),
      { gloss: true },
    );
  });

/** A thick string of them round the neck. */
export const chilliCollar = (color: string): Part => ({
  after: 'neck',
  draw(ink, { chest, look }) {
    const s = look.build.shoulders;
    for (const [x, y, turn] of [
      [-s * 1.1, -1, 150],
      [-s * 0.6, 0.6, 118],
      [s * 1.1, -0.6, 34],
      [s * 0.7, 0.8, 62],
      [0, 1.6, 92],
    ])
      drawChilli(ink, chest.pin(x, y, turn), 9.4, mix(color, '#7a0610', Math.abs(x) < 3 ? 0 : 0.2));
  },
});

/** Hair tied up like the stalk of a chilli: a green crown of leaves, and a stalk that glows like a fuse. */
export const stalk = (color: string, hair: string, ember: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    ink.shape(
      head.band(
        [
          [-0.6, -9],
          [-1.4, -15],
          [-5, -20],
          [-11, -21.6],
        ],
        [3.2, 2.5, 2.1, 1.9],
      ),
      tone(hair),
      { gloss: true },
    );
    const rays = Array.from({ length: 12 }, (_, i): Pt => {
      const [turn, r] = [(i * Math.PI) / 6, i % 2 ? 2.2 : 4.8];
      return [-13 + Math.cos(turn) * r, -21.8 + Math.sin(turn) * r];
    });
    ink.shape(head.polygon(rays), tone(ember), { line: ink.lineWidth * 0.8 });
    ink.flat(head.ellipse(-13, -21.8, 1.4), '#fff8d8');
    ink.shape(
      head.polygon([
        [-4, -12.6],
        [3, -13],
        [5.4, -10],
        [10, -6.6],
        [4.6, -7.6],
        [2.8, -4.8],
        [0, -8],
        [-4, -4.6],
        [-5, -8],
        [-10.6, -5.6],
        [-6.4, -10.4],
      ]),
      tone(color),
      { gloss: true },
    );
  },
});
