import { mix, type Pt, tone } from '../../../art/Ink';
import type { Part } from '../../Look';
import { inHand } from '../carrying';

/** A satchel swung by its strap, orders sticking out of it on all sides. */
export const swungSatchel = (color: string, paper: string): Part =>
  inHand((ink, hand) => {
    ink.line(
      hand.line([
        [0, 0],
        [5, -5],
        [11, -7],
      ]),
      '#3a2420',
      2 * hand.size,
    );
    ink.line(
      hand.line([
        [0, 0],
        [6, 4],
        [11, 7],
      ]),
      '#3a2420',
      2 * hand.size,
    );
    for (const [x, turn, long] of [
      [14, 128, 21],
      [18, 98, 25],
      [22, 70, 20],
    ]) {
      const roll = hand.pin(x, 0, turn);
      ink.shape(
        roll.band(
          [
            [0, 0],
            [long, 0],
          ],
          [2.2, 2.2],
          false,
        ),
        tone(paper),
      );
      ink.shape(roll.ellipse(long, 0, 1.1, 2.3), tone(mix(paper, '#6a5a8a', 0.4)), {
        line: ink.lineWidth * 0.7,
      });
    }
    ink.shape(
      hand.blob(
        [
          [10, -8.4],
          [25, -9.6],
          [27, 0],
          [25, 9.6],
          [10, 8.4],
        ],
        0.08,
      ),
      tone(color),
      { gloss: true },
    );
    ink.shape(
      hand.blob(
        [
          [9.6, -8.6],
          [17, -9],
          [19.6, 0],
          [17, 9],
          [9.6, 8.6],
        ],
        0.1,
      ),
      tone(mix(color, '#fff0d0', 0.18)),
      { line: ink.lineWidth * 0.8 },
    );
    ink.shape(hand.ellipse(19, 0, 1.7), tone('#f2c23c'), { line: ink.lineWidth * 0.6 });
  });

/** Patches in several colours, sewn on with big stitches. */
export const patches = (colors: readonly string[], cloth: readonly string[]): Part => ({
  after: 'hips',
  draw(ink, { chest }) {
    cloth.forEach((color, i) => {
      const patch = chest.pin(i % 2 ? -2 : 2.8, 3.6 + i * 4, i % 2 ? 8 : -6);
      ink.shape(
        patch.polygon([
          [-2.2, -2],
          [2.2, -2],
          [2.2, 2.2],
          [-2.2, 2.2],
        ]),
        tone(color),
        { line: ink.lineWidth * 0.6 },
      );
    });
    colors.forEach((color, i) => {
      const y = 0.6 + i * 3;
      ink.line(
        chest.line([
          [-0.8, y + 0.9],
          [2.8, y - 0.7],
        ]),
        color,
        1.5 * chest.size,
      );
    });
  },
});

/** A letter between the teeth. */
export const letter = (paper: string, seal: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    const sheet = head.pin(10.4, 5, -14);
    ink.shape(
      sheet.polygon([
        [-5.4, -3.3],
        [6.4, -3.3],
        [6.4, 3.3],
        [-5.4, 3.3],
      ]),
      tone(paper, 0.3),
    );
    const fold: Pt[] = [
      [-5.2, -3],
      [0.5, 0.9],
      [6.2, -3],
    ];
    ink.line(sheet.line(fold), tone(paper).shade, 0.8 * head.size);
    ink.shape(sheet.ellipse(0.5, 0.8, 1.7), tone(seal), { line: ink.lineWidth * 0.5 });
  },
});
