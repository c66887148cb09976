import { type Ink, mix, type Pt, tone } from '../../../art/Ink';
import type { Part } from '../../Look';
import type { Space } from '../../Space';
import { broadInHand } from '../carrying';
import { WOOD } from '../materials';

/** A lantern like a water lily, as large as the character who carries it, on a staff that is too short for it. */
export const lotusLantern = (petal: string, light: string, radius = 13): Part =>
  broadInHand({ at: [7 + radius * 0.6, 0], radius }, (ink, hand) => {
    const leaf = (turn: number, long: number, wide: number, color: string) => {
      const [sin, cos] = [Math.sin(turn), Math.cos(turn)];
      const at = (along: number, aside: number): Pt => [
        7 + radius * (along * long * cos - aside * wide * sin),
        radius * (along * long * sin + aside * wide * cos),
      ];
      const outline = [at(0, 0), at(0.5, -1), at(0.84, -0.5), at(1, 0), at(0.84, 0.5), at(0.5, 1)];
      ink.shape(hand.blob(outline, 0.13), tone(color));
    };
    ink.flat(hand.ellipse(7 + radius * 0.6, 0, radius * 1.4), light, 0.3);
    ink.shape(
      hand.band(
        [
          [-7, 0],
          [8, 0],
        ],
        [0.9, 1],
      ),
      tone(WOOD),
    );
    for (const side of [-0.46, 0.46]) leaf(side, 1.5, 0.4, mix(petal, '#5a0a48', 0.3));
    ink.shape(hand.ellipse(7 + radius * 0.72, 0, radius * 0.5), tone(light), { gloss: true });
    for (const side of [-1.08, 1.08]) leaf(side, 1.24, 0.36, petal);
    for (const side of [-0.5, 0.5]) leaf(side, 0.9, 0.3, mix(petal, light, 0.35));
  });

/** A small flame that burns on the character's head. */
export function candleFlame(ink: Ink, head: Space, [x, y]: Pt, color: string): void {
  const outline: Pt[] = [
    [x - 2.4, y],
    [x - 1.4, y - 4],
    [x, y - 8],
    [x + 1.8, y - 3.6],
    [x + 2, y],
    [x, y + 1.4],
  ];
  ink.shape(head.blob(outline, 0.15), tone(color, 0.4));
}

/** A small flame in the hair. */
export const wick = (color: string, at: Pt): Part => ({
  after: 'hat',
  draw: (ink, { head }) => candleFlame(ink, head, at, color),
});
