import { type Ink, mix, tone } from '../../../art/Ink';
import type { Part } from '../../Look';
import { Space } from '../../Space';
import { inHand } from '../carrying';
import { skirt } from '../clothes';
import { WOOD } from '../materials';
import { rod } from '../sticks';

const skirtOf = (color: string, length: number, wide: number): Part =>
  skirt(color, length, { wide, trim: mix(color, '#3a2418', 0.3) });

/** Three coats, one over the other, the longest below. */
export const layers = (colors: readonly [string, string, string]): Part[] =>
  colors.map((color, i) => skirtOf(color, 25 - i * 7.6, 11.4 - i * 1.6));

function lamp(ink: Ink, at: Space, light: string): void {
  ink.flat(at.ellipse(0, 10, 14), light, 0.2);
  ink.shape(at.ellipse(0, 10, 8.8, 8), tone(light), { gloss: true });
  ink.flat(at.ellipse(0.8, 10.4, 4, 5), '#fffbe0');
  for (const y of [1.8, 18.2])
    ink.shape(
      at.band(
        [
          [-3, y],
          [3, y],
        ],
        [1.2, 1.2],
        false,
      ),
      tone('#6a3a24'),
      { line: ink.lineWidth * 0.7 },
    );
}

/** The lantern by itself. */
export const lantern = (light: string): Part => inHand((ink, hand) => lamp(ink, hand, light));

/** A hook on a long pole. The lantern on it always hangs straight down. */
export const lanternHook = (light: string, length = 46): Part =>
  inHand((ink, hand, { drag, size }) => {
    const tip = length * 0.66;
    ink.shape(
      hand.band(
        [
          [tip - 1, 0],
          [tip + 2, 0],
          [tip + 5, 2],
          [tip + 6, 7],
        ],
        [1.1, 1.1, 1, 0.7],
      ),
      tone(WOOD),
    );
    ink.shape(rod(hand, -length * 0.34, tip, 1.1), tone(WOOD));
    const [x, y] = hand.at(tip + 6, 7);
    // When the pole is lowered, the lantern stands on the ground.
    lamp(ink, new Space(x, Math.min(y, -20 * size), drag[0] * 6, size), light);
  });

/** A tall, soft hat that sits on top of other hats. */
export const morningHat = (morning: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    const top = head.pin(-0.4, -20, -9);
    ink.shape(
      top.blob(
        [
          [-4.6, 0],
          [-8.4, -3.6],
          [-5.6, -8],
          [0, -8],
          [5.4, -9],
          [8.6, -4.4],
          [5, 0],
        ],
        0.18,
      ),
      tone(morning),
      { gloss: true },
    );
    ink.shape(
      top.band(
        [
          [-5.6, 0.6],
          [5.8, 0.4],
        ],
        [1.7, 1.7],
        false,
      ),
      tone(mix(morning, '#b8a888', 0.25)),
    );
  },
});

/** A work hat that is worn without others. */
export const workHat = (
  color: string,
  { wide = 11.6, high = 6, at: [x, y, turn] = [0, -6, -7] } = {},
): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    const at = head.pin(x, y, turn);
    ink.shape(
      at.blob(
        [
          [-wide * 0.62, 0],
          [-wide * 0.58, -high],
          [0, -high - 1.6],
          [wide * 0.58, -high],
          [wide * 0.62, 0],
        ],
        0.12,
      ),
      tone(color),
      { gloss: true },
    );
    ink.shape(
      at.band(
        [
          [-wide - 1, 1.4],
          [0, -0.6],
          [wide + 2.4, 0.8],
        ],
        [1.2, 2, 1.3],
      ),
      tone(color),
    );
  },
});

/** A rolling pin in the hand. */
export const pinInHand = (): Part =>
  inHand((ink, hand) => {
    const rod = (from: number, to: number, wide: number) =>
      hand.band(
        [
          [from, 0],
          [to, 0],
        ],
        [wide, wide],
      );
    ink.shape(rod(-4, 27, 1.3), tone('#8a5a34'));
    ink.shape(rod(5, 22, 3.6), tone('#e8c088'), { gloss: true });
  });
