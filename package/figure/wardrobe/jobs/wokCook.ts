import { tone } from '../../../art/Ink';
import type { Part } from '../../Look';
import { inHand } from '../carrying';
import { RED_WOOD } from '../materials';

/** A cook's paper hat, very high and crooked. */
export const paperHat = (color: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    ink.shape(
      head.blob(
        [
          [-7, -5],
          [-9, -15],
          [-14, -22],
          [-13, -28],
          [-6, -29],
          [0, -26],
          [4, -21],
          [7, -14],
          [7.4, -5.4],
        ],
        0.14,
      ),
      tone(color),
    );
    for (const x of [-4, 0, 4])
      ink.line(
        head.line([
          [x, -8],
          [x * 0.9 - 1.2, -15],
          [x * 0.9 - 5.6, -23],
        ]),
        tone(color).shade,
        0.8 * head.size,
      );
    ink.shape(
      head.blob(
        [
          [-8.6, -2.6],
          [-8.8, -7.4],
          [0, -8.8],
          [8.4, -7.8],
          [8.6, -3.8],
          [0, -5],
        ],
        0.1,
      ),
      tone(color),
    );
  },
});

/** A wok as a shield. */
export const wok = (far = true): Part =>
  inHand((ink, hand) => {
    ink.shape(
      hand.band(
        [
          [0, 0],
          [4, 0],
        ],
        [1.6, 1.6],
      ),
      tone(RED_WOOD),
    );
    ink.shape(hand.ellipse(7, 0, 8, 13), tone('#34323f'), { gloss: true });
    ink.shape(hand.ellipse(5.4, 0, 5, 10.6), tone('#4c4a5a'), { line: ink.lineWidth * 0.7 });
    ink.line(
      hand.line([
        [3.4, -6],
        [2.6, 0],
        [3.4, 6],
      ]),
      '#9a98ac',
      1 * hand.size,
    );
    for (const y of [-14, 14])
      ink.line(
        hand.line([
          [4, y * 0.86],
          [7, y * 1.14],
          [10, y * 0.86],
        ]),
        '#24222c',
        1.8 * hand.size,
      );
  }, far);

/** The front of a cook's jacket: two rows of buttons, and burnt holes. */
export const cookJacket = (button: string): Part => ({
  after: 'hips',
  draw(ink, { chest }) {
    for (const y of [1.6, 5.4, 9.2]) for (const x of [-0.4, 4]) ink.flat(chest.ellipse(x, y, 0.95), button);
    for (const [x, y, r] of [
      [-3.6, 6, 1.5],
      [1.8, 12, 1.2],
    ]) {
      ink.flat(chest.ellipse(x, y, r), '#a8642c');
      ink.flat(chest.ellipse(x, y, r * 0.6), '#3a2024');
    }
  },
});
