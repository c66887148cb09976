import { mix, Path, type Pt, tone } from '../../../art/Ink';
import type { Part } from '../../Look';
import { inHand, onBack } from '../carrying';
import { IRON, RED_WOOD, STEEL } from '../materials';
import { lath } from '../sticks';

/** Bricks for a whole wall, carried on one shoulder. */
export const hod = (brick: string): Part => ({
  after: 'behind',
  draw(ink, body) {
    const load = onBack(body, 20).pin(-13, -7, -8);
    lath(ink, load, [0, 0], [7, 34], RED_WOOD, 1.4);
    for (const [row, count] of [3, 4, 3, 2].entries())
      for (let i = 0; i < count; i++) {
        const [x, y] = [-4.4 * count + i * 8.8 + (row === 3 ? 2 : 0), -6 - row * 5.4];
        ink.shape(
          load.polygon([
            [x, y],
            [x + 8.4, y],
            [x + 8.4, y + 5],
            [x, y + 5],
          ]),
          tone(mix(brick, (i + row) % 2 ? '#ffd0a0' : '#7a1c1c', 0.14)),
          { line: ink.lineWidth * 0.8 },
        );
      }
    ink.shape(
      load.polygon([
        [-17, -9],
        [-13.6, -10],
        [0, -1],
        [13.6, -10],
        [17, -9],
        [2, 4],
        [-2, 4],
      ]),
      tone(RED_WOOD),
      { gloss: true },
    );
  },
});

/** A pad on the shoulder that bears a load. */
export const pad = (color: string): Part => ({
  after: 'front',
  draw(ink, { near, size }) {
    const [x, y] = near.root;
    ink.shape(Path.circle(x, y - 0.6 * size, 4.6 * size, 3.8 * size), tone(color), { gloss: true });
  },
});

export const trowel = (color = STEEL): Part =>
  inHand((ink, hand) => {
    lath(ink, hand, [-4, 0], [4, 0], RED_WOOD, 1.3);
    lath(ink, hand, [4, 0], [8, -2], IRON, 0.8);
    ink.shape(
      hand.polygon([
        [7, -7.4],
        [12, -7.6],
        [24, -1],
        [12, 5],
        [7, 4.4],
      ]),
      tone(color),
      { gloss: true },
    );
    ink.flat(
      hand.blob(
        [
          [8, 0],
          [14, -1],
          [19, 0.4],
          [13, 3.8],
          [8, 3.4],
        ],
        0.15,
      ),
      '#b8aca4',
    );
  });

/** A handkerchief with a knot in each corner, worn as a hat. */
export const knotted = (color: string, dots: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    const cloth = tone(color);
    const knots: readonly Pt[] = [
      [-10.6, -4.2],
      [9.4, -6.6],
    ];
    for (const [x, y] of knots) {
      const out = Math.sign(x);
      ink.shape(
        head.polygon([
          [x, y],
          [x + out * 5.4, y - 4],
          [x + out * 3.6, y - 0.4],
          [x + out * 5, y + 2.8],
        ]),
        cloth,
      );
    }
    ink.shape(
      head.blob(
        [
          [9.6, -5.4],
          [7.6, -10],
          [1, -13.2],
          [-6.4, -11.6],
          [-10.6, -7],
          [-10.8, -3],
          [-4, -4.6],
          [3, -6],
        ],
        0.13,
      ),
      cloth,
    );
    for (const [x, y] of [
      [-7, -6.6],
      [-2.6, -9.6],
      [2, -7.8],
      [5.6, -9.2],
      [-1.4, -6],
    ])
      ink.flat(head.ellipse(x, y, 0.95), dots);
    for (const [x, y] of knots) ink.shape(head.ellipse(x, y, 1.9), cloth, { line: ink.lineWidth * 0.8 });
  },
});
