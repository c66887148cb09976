import { type Ink, type Pt, tone } from '../../../art/Ink';
import { drawEyes } from '../../eyes';
import type { Part } from '../../Look';
import { MIENS } from '../../mien';
import type { Space } from '../../Space';
import { onBack } from '../carrying';
import { BRASS, BRIGHT_BRASS, WOOD } from '../materials';
import { stick } from '../sticks';

/** Clean skin round the eyes of a sooty face. */
export const wipedEyes = (skin: string): Part => ({
  after: 'head',
  draw(ink, { head, look, face }) {
    const clean: Pt[] = [
      [-0.2, -0.6],
      [1, -3.2],
      [4, -4],
      [6.2, -2.6],
      [8.2, -3],
      [9, -0.4],
      [8, 2.4],
      [6.4, 2],
      [4, 3.2],
      [1, 2.4],
    ];
    ink.flat(head.blob(clean, 0.16), skin);
    drawEyes(ink, head, look, MIENS[face]);
  },
});

const lather = (ink: Ink, at: Space, spots: readonly (readonly [number, number, number])[]): void => {
  for (const [x, y, r] of spots) ink.shape(at.ellipse(x, y, r), tone('#ffffff'), { gloss: true });
};

/** A chimney sweep's round brush, washed and tied with a bow, with some lather on it. */
export const sundayBrush = (bow: string, length = 50, radius = 13): Part => ({
  after: 'held',
  draw(ink, body) {
    const x = length * 0.66;
    const hand = body.hand;
    stick(ink, hand, [-length * 0.3, 0], [x, 0], 1, WOOD);
    const rays: Pt[] = Array.from({ length: 36 }, (_, i) => {
      const turn = (i * Math.PI) / 18;
      const r = i % 2 ? radius * 0.78 : radius;
      return [x + Math.cos(turn) * r, Math.sin(turn) * r];
    });
    ink.shape(hand.polygon(rays), tone('#4a4658'));
    lather(ink, hand, [
      [x + 10.4, -5.4, 3.8],
      [x + 12.6, 0.4, 3.2],
      [x + 10, 5.2, 2.6],
    ]);
    const knot = hand.pin(x - 10, 0);
    for (const side of [-1, 1])
      ink.shape(
        knot.blob(
          [
            [0, 0],
            [-4.6, side * 3],
            [-3.4, side * 9],
            [1.8, side * 8.6],
            [2.6, side * 3],
          ],
          0.12,
        ),
        tone(bow),
        { gloss: true },
      );
    ink.shape(knot.ellipse(-0.6, 0, 2.1), tone(bow), { line: ink.lineWidth * 0.8 });
    ink.shape(hand.ellipse(x, 0, radius * 0.24), tone(BRIGHT_BRASS));
  },
});

/** Short, combed curls. */
export const curls = (color: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    for (const [x, y, r] of [
      [-9.4, 3.4, 3.6],
      [-10.4, -2, 4],
      [-8.4, -7.4, 4],
      [-3.6, -10.6, 4.2],
      [2, -11, 4],
      [6.4, -8, 3.2],
      [-5, -4.4, 3.4],
    ])
      ink.shape(head.ellipse(x, y, r), tone(color), { gloss: true });
  },
});

/** A round wire brush, as wide as the shoulders. */
export const wireBrush = (color: string, radius = 13): Part => ({
  after: 'behind',
  draw(ink, body) {
    const back = onBack(body, radius + 9);
    const rays: Pt[] = Array.from({ length: 44 }, (_, i) => {
      const turn = (i * Math.PI) / 22;
      const r = i % 2 ? radius * 0.8 : radius * (0.98 + ((i * 7) % 5) * 0.03);
      return [-8 + Math.cos(turn) * r, -9 + Math.sin(turn) * r];
    });
    ink.shape(
      back.band(
        [
          [-8, -9],
          [-6, 22],
        ],
        [1, 1],
      ),
      tone(WOOD),
    );
    ink.shape(back.polygon(rays), tone(color));
    ink.shape(back.ellipse(-8, -9, radius * 0.24), tone(BRASS));
  },
});
