import { polar, radians } from '../../../art/forms';
import { type Pt, tone } from '../../../art/Ink';
import type { Part } from '../../Look';
import { Space } from '../../Space';
import { inHand } from '../carrying';
import { BRASS } from '../materials';

/** Hair wound up into two horns; from each hangs a bell. */
export const bellHorns = (hair: string, ribbon: string): Part[] =>
  [true, false].map((isFar): Part => {
    const [x, out] = isFar ? [4, 1] : [-5, -1];
    return {
      after: isFar ? 'behind' : 'hat',
      draw(ink, { head }) {
        const horn: Pt[] = [
          [x, -6],
          [x + out * 3, -11],
          [x + out * 6.4, -15.6],
          [x + out * 6, -20.6],
        ];
        ink.shape(head.band(horn, [4.4, 4, 2.9, 0.7]), tone(hair), { gloss: true });
        for (const [y, wide, dx] of [
          [-10, 3.8, 2.4],
          [-14.4, 3, 5.4],
        ])
          ink.shape(
            head.band(
              [
                [x + out * dx - wide, y + out * 1.2],
                [x + out * dx + wide, y - out * 1.2],
              ],
              [0.9, 0.9],
            ),
            tone(ribbon),
            { line: ink.lineWidth * 0.7 },
          );
        const [bx, by] = [x + out * 9.6, -4.4];
        ink.line(
          head.line([
            [x + out * 4.4, -11],
            [bx, by],
          ]),
          ribbon,
          0.9 * head.size,
        );
        ink.shape(head.ellipse(bx, by, 2.5, 2.7), tone(BRASS), { gloss: true });
      },
    };
  });

/** A basket full of firecrackers on the arm. */
export const crackerBasket = (color: string, load: string): Part => ({
  after: 'farArm',
  draw(ink, { far, size }) {
    const [[ax, ay], [bx, by]] = [far.joint, far.end];
    const at = new Space(ax + (bx - ax) * 0.4, Math.min(ay + (by - ay) * 0.4, -17 * size), 0, size);
    for (const [x, y, turn] of [
      [-4.4, 7, -70],
      [0, 6, -94],
      [4.6, 7, -116],
    ]) {
      const stick = at.pin(x, y, turn);
      ink.shape(
        stick.band(
          [
            [-1, 0],
            [5.4, 0],
          ],
          [1.9, 1.9],
          false,
        ),
        tone(load),
      );
      ink.line(
        stick.line([
          [5.4, 0],
          [8, 1],
        ]),
        '#fff0c0',
        0.9 * size,
      );
    }
    const handle = at.line([
      [-6.4, 8],
      [-4, 0],
      [0, -1.6],
      [4, 0],
      [6.4, 8],
    ]);
    ink.line(handle, '#2a1c20', 2.4 * size).line(handle, color, 1.3 * size);
    ink.shape(
      at.blob(
        [
          [-8.4, 7],
          [8.4, 7],
          [6.6, 15.4],
          [-6.6, 15.4],
        ],
        0.1,
      ),
      tone(color),
      { gloss: true },
    );
    ink.line(
      at.line([
        [-7.4, 11],
        [7.4, 11],
      ]),
      tone(color).shade,
      1.1 * size,
    );
  },
});

/** A giant firecracker. */
export const greatCracker = (color: string, trim: string): Part =>
  inHand((ink, hand) => {
    ink.shape(
      hand.band(
        [
          [30, 0],
          [35, -3],
          [39, 1],
        ],
        [0.8, 0.8, 0.8],
      ),
      tone('#f4e2b0'),
    );
    ink.shape(
      hand.blob(
        [
          [0, -6],
          [30, -6],
          [31, 0],
          [30, 6],
          [0, 6],
          [-1, 0],
        ],
        0.06,
      ),
      tone(color),
      { gloss: true },
    );
    for (const x of [4, 26])
      ink.shape(
        hand.band(
          [
            [x, -5.8],
            [x, 5.8],
          ],
          [1.5, 1.5],
          false,
        ),
        tone(trim),
        { line: ink.lineWidth * 0.6 },
      );
    ink.shape(hand.ellipse(15, 0, 3.8), tone(trim), { line: ink.lineWidth * 0.6 });
  });

/** A folded fan, thick enough to be a club; opened, it hides everything but the eyes. */
export const clubFan = (color: string, trim: string, length = 20): Part =>
  inHand((ink, hand, { unfolded }) => {
    if (unfolded) {
      const arc = Array.from({ length: 9 }, (_, i) =>
        polar(length * (i % 2 ? 0.97 : 1.03), radians((i - 4) * 19)),
      );
      ink.shape(hand.polygon([[0, 0], ...arc]), tone(color));
      for (const [x, y] of arc)
        ink.line(
          hand.line([
            [1, 0],
            [x * 0.94, y * 0.94],
          ]),
          trim,
          0.7 * hand.size,
        );
      return;
    }
    ink.shape(
      hand.polygon([
        [-4, -1.2],
        [length, -3],
        [length + 1, 3],
        [-4, 1.2],
      ]),
      tone(color),
      { gloss: true },
    );
    for (const x of [length * 0.5, length * 0.8])
      ink.line(
        hand.line([
          [x, -2.2],
          [x + 0.4, 2.2],
        ]),
        trim,
        1.4 * hand.size,
      );
  });
