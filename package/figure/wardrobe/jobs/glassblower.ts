import { mix, type Pt, tone } from '../../../art/Ink';
import type { Part } from '../../Look';
import { inHand } from '../carrying';

/** A thin ball of glass on the hand. */
export const glassBall = (glass: string, radius = 7.5, far = false): Part =>
  inHand((ink, hand) => {
    const x = radius + 1.4;
    ink.shape(hand.ellipse(x, 0, radius), tone(glass), { gloss: true });
    ink.flat(hand.ellipse(x + 0.6, 0.6, radius * 0.62), mix(glass, '#ffffff', 0.45), 0.75);
    ink.flat(hand.ellipse(x - radius * 0.4, -radius * 0.42, radius * 0.24, radius * 0.3), '#ffffff');
    ink.flat(hand.ellipse(x + radius * 0.4, radius * 0.46, radius * 0.14), '#ffffff');
  }, far);

/** A glass ball, worn over the head. */
export const glassDome = (glass: string, radius = 16): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    const ball = head.ellipse(0, -5.4, radius, radius * 0.98);
    ink.flat(ball, glass, 0.16);
    ink.line(ball, tone(glass).line, 2.6 * head.size);
    ink.line(ball, glass, 1.3 * head.size);
    const glint: Pt[] = [
      [-12, -8],
      [-9.6, -14],
      [-4, -18],
    ];
    ink.line(head.line(glint), '#ffffff', 2 * head.size, 0.95);
    ink.line(
      head.line([
        [10.4, 2.4],
        [12.4, -2],
      ]),
      '#ffffff',
      1.5 * head.size,
      0.9,
    );
    ink.shape(
      head.band(
        [
          [-7, 9.4],
          [7, 9.8],
        ],
        [1.7, 1.7],
      ),
      tone(mix(glass, '#ffffff', 0.35)),
    );
  },
});

/** Round black glasses against the glare. */
export const darkGlasses = (glint: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    ink.line(
      head.line([
        [1, -0.6],
        [-3.4, -0.6],
      ]),
      '#14101c',
      1.1 * head.size,
    );
    ink.shape(head.ellipse(7.6, -0.1, 1.8, 2.8), tone('#1c1a2c'));
    ink.shape(head.ellipse(3.7, -0.1, 3.1), tone('#1c1a2c'));
    ink.flat(
      head.polygon([
        [2, 0.8],
        [3.6, -2],
        [4.7, -2],
        [3, 1.2],
      ]),
      glint,
    );
    ink.flat(
      head.polygon([
        [7.2, 0.8],
        [8, -1.6],
        [8.6, -1.4],
        [7.8, 1],
      ]),
      glint,
    );
  },
});

/** Marbles in the pockets at the hips. */
export const marbles = (colors: readonly string[]): Part => ({
  after: 'hips',
  draw(ink, { hips }) {
    colors.forEach((color, i) => {
      ink.shape(hips.ellipse(-5.4 + (i % 4) * 3.6, 1.8 + Math.floor(i / 4) * 2.6, 1.9), tone(color), {
        line: ink.lineWidth * 0.6,
        gloss: true,
      });
    });
  },
});
