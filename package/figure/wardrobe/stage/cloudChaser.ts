import { Path, type Pt, tone } from '../../../art/Ink';
import type { Part } from '../../Look';
import { Space } from '../../Space';
import { inHand } from '../carrying';
import { BRASS, GOLD, WOOD } from '../materials';
import { links } from './silk';

/** The great drum of the house on its stand, a whirl of cloud on its skin. */
export const greatDrum = (color: string, cloud: string): Part =>
  inHand((ink, hand) => {
    for (const side of [-1, 1])
      ink.shape(
        hand.band(
          [
            [side * 9, 6],
            [side * 14, 24],
          ],
          [1.7, 1.7],
        ),
        tone(WOOD),
      );
    ink.shape(hand.ellipse(0, 0, 20), tone(color), { gloss: true });
    ink.shape(hand.ellipse(0, 0, 16), tone('#fbeee0'));
    for (const turn of [0, 120, 240]) {
      const whirl = new Space(hand.x, hand.y, hand.turn + turn, hand.size);
      ink.stroke(
        [
          [0.5, -1],
          [7, -2],
          [10, -8],
          [4, -12],
          [-2, -9],
        ].map(([x, y]): Pt => whirl.at(x, y)),
        cloud,
        4.4 * hand.size,
      );
    }
    for (let i = 0; i < 12; i++) {
      const turn = (i / 12) * Math.PI * 2;
      ink.flat(hand.ellipse(Math.cos(turn) * 18, Math.sin(turn) * 18, 1.1), BRASS);
    }
  });

/** Wings on the head, one to each side. */
export const headWings = (color: string, tip: string, band = GOLD): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    const wing = (side: 1 | -1, size: number, x: number, y: number) => {
      const at = (px: number, py: number): Pt => [x + px * side * size, y + py * size];
      ink.shape(
        head.blob(
          [
            at(0, 2),
            at(5, 1),
            at(9, 0.4),
            at(7.4, -2),
            at(14, -4),
            at(11, -6),
            at(18.4, -11),
            at(14, -11.4),
            at(19.4, -18.6),
            at(9, -14),
            at(2, -7),
            at(-2, -2),
          ],
          0.08,
        ),
        tone(color),
        { gloss: true },
      );
      for (const [ax, ay, bx, by] of [
        [3, -1.6, 11, -4.4],
        [4, -4.4, 14.4, -11],
      ])
        ink.line(head.line([at(ax, ay), at(bx, by)]), tip, 1.2 * head.size * size);
    };
    wing(1, 0.72, 5.4, -7.4);
    ink.shape(
      head.blob(
        [
          [8.2, -4.6],
          [7.2, -8.4],
          [0, -10.8],
          [-6.8, -8.6],
          [-8.8, -3],
          [-4, -5],
          [2, -6],
        ],
        0.13,
      ),
      tone(band),
      { gloss: true },
    );
    wing(-1, 1, -3.4, -5);
  },
});

/** A drumstick with a fat felt head. */
export const drumstick = (color: string, { inFarHand = false, length = 17, turn = -8 } = {}): Part => ({
  after: inFarHand ? 'farArm' : 'held',
  inFarHand,
  draw(ink, body) {
    const hand = inFarHand ? body.farHand.pin(0, 0, turn) : body.hand;
    ink.shape(
      hand.band(
        [
          [-5, 0],
          [length, 0],
        ],
        [1.1, 0.9],
      ),
      tone('#8a4a34'),
    );
    ink.shape(hand.ellipse(length, 0, 4.2, 3.7), tone(color), { gloss: true });
  },
});

/** Rolling clouds behind the heels. */
export const cloudTails = (color: string, rim: string): Part => ({
  after: 'behind',
  tail: {
    name: 'clouds',
    links: links(26, 4),
    fall: [-0.86, 0.36],
    weight: 0.3,
    root: ({ hips }) => hips.at(-3, -3),
  },
  draw(ink, { tails, size }) {
    const sizes = [4.4, 6.6, 8, 7, 4.4];
    const at = tails.clouds.map(([x, y], i): Pt => [x, Math.min(y, -sizes[i] * size)]);
    ink.shape(
      at.map(([x, y], i) => Path.circle(x, y, sizes[i] * size)),
      tone(color),
    );
    for (const i of [1, 2, 3]) {
      const curl = [0, 1, 2, 3, 4, 5, 6].map((k): Pt => {
        const r = sizes[i] * 0.62 * (1 - k * 0.13) * size;
        return [at[i][0] + Math.cos(k * 1.05 + 2.6) * r, at[i][1] + Math.sin(k * 1.05 + 2.6) * r];
      });
      ink.line(Path.stroke(curl), rim, 1.2 * size);
    }
  },
});
