import { tone } from '../../../art/Ink';
import type { Part } from '../../Look';
import { CLOSE } from '../../mien';
import { drawMouth } from '../../mouth';
import { above, pastFace, wire } from '../carrying';
import { BRASS, STEEL } from '../materials';

/** Lips that are blue from syrup. */
const LIPS = '#4a6ad8';

/** Silver hair, combed up like a breaking wave. */
export const waves = (color: string, syrup: string): Part => ({
  after: 'hat',
  draw(ink, { head, look, face }) {
    ink.shape(
      head.blob(
        [
          [8.6, -5.6],
          [8.6, -10.6],
          [3.4, -15],
          [-4, -18],
          [-12, -18],
          [-17, -13.6],
          [-16, -8.6],
          [-13.6, -11.4],
          [-10.6, -10.6],
          [-10.8, -4],
          [-11.4, 2],
          [-8.4, 5.6],
          [-5, 2.4],
          [-4.4, -3],
          [0, -5.2],
          [5, -5],
        ],
        0.15,
      ),
      tone(color),
      { gloss: true },
    );
    for (const [x, y] of [
      [0, 0],
      [-0.6, 4.2],
      [-1.6, 8.4],
    ])
      ink.stroke(
        [
          head.at(6.4 + x * 2, -10.4 + y * 0.8),
          head.at(2 + x, -12.4 + y),
          head.at(-3 + x, -12 + y),
          head.at(-7 + x * 0.6, -14 + y),
          head.at(-9.8, -13.6 + y),
        ],
        tone(color).shade,
        1.8 * head.size,
      );
    ink.shape(
      head.blob(
        [
          [-3, 4],
          [-0.8, 8.4],
          [-3, 11],
          [-5.2, 8.4],
        ],
        0.15,
      ),
      tone(syrup),
      { line: ink.lineWidth * 0.7 },
    );
    if (head.size > CLOSE) drawMouth(ink, head, look, face, LIPS);
    else if (face === 'calm' || face === 'proud' || face === 'shut')
      ink.flat(head.ellipse(5.6, 4.3, 1.5, 0.55), LIPS);
  },
});

/** White fur round the shoulders, as broad as a snowdrift. */
export const furCollar = (color: string): Part => ({
  after: 'front',
  draw(ink, { chest, look }) {
    const s = look.build.shoulders;
    ink.shape(
      [-1.3, -0.8, -0.2, 0.4, 0.9, 1.3].map((x, i) =>
        chest.ellipse(x * s, (i % 2 ? 3 : 1.8) - Math.abs(x), 3.3, 3.3),
      ),
      tone(color),
    );
  },
});

/** A dome of shaved ice that floats before her farther hand, its snow falling upwards. */
export const iceDome = (syrup: string, radius = 9.4): Part => ({
  after: 'farArm',
  inFarHand: true,
  draw(ink, { far, head, size }) {
    const r = radius;
    // The dome stays in front of her: one that disappears behind her would look like a mistake.
    const beside = pastFace([far.end[0] + 7 * size, far.end[1] - 7 * size], head, (r + 5) * size);
    const at = above(beside, 5, size);
    for (const [x, y, s] of [
      [3, -15, 1.2],
      [8.6, -18.4, 1.6],
      [11.6, -13.6, 1],
      [6.4, -23, 1.1],
    ]) {
      ink.flat(at.ellipse(x, y, s + 1), '#7aa8d0');
      ink.flat(at.ellipse(x, y, s + 0.2), '#ffffff');
    }
    ink.shape(
      at.blob(
        [
          [-r, 1],
          [-r * 0.96, -r * 0.5],
          [-r * 0.5, -r * 1.06],
          [r * 0.1, -r * 1.3],
          [r * 0.6, -r],
          [r, -r * 0.4],
          [r, 1],
        ],
        0.14,
      ),
      tone('#f4fbff', 0.7),
    );
    ink.flat(
      at.blob(
        [
          [-r * 0.8, -r * 0.5],
          [-r * 0.4, -r],
          [r * 0.1, -r * 1.2],
          [r * 0.6, -r * 0.9],
          [r * 0.84, -r * 0.3],
          [r * 0.5, -r * 0.5],
          [r * 0.3, -r * 0.1],
          [0, -r * 0.5],
          [-r * 0.36, -r * 0.1],
        ],
        0.13,
      ),
      syrup,
    );
    ink.shape(
      at.blob(
        [
          [-r * 1.2, 0],
          [r * 1.2, 0],
          [r * 0.7, 3.4],
          [-r * 0.7, 3.4],
        ],
        0.1,
      ),
      tone('#9fd8f0'),
      { gloss: true },
    );
  },
});

/** An ice plane with a crank: a blade in a frame. */
export const icePlane = (color: string): Part => ({
  after: 'held',
  draw(ink, { hand }) {
    ink.shape(
      hand.polygon([
        [-2, -3.4],
        [14, -3.4],
        [17, 0],
        [14, 3.4],
        [-2, 3.4],
      ]),
      tone(color),
      { gloss: true },
    );
    ink.shape(
      hand.polygon([
        [5, -4],
        [9, -4],
        [7, 4.4],
        [3, 4.4],
      ]),
      tone(STEEL),
      { line: ink.lineWidth * 0.7 },
    );
    wire(
      ink,
      hand.line([
        [11, -3],
        [11, -7.4],
        [16, -7.4],
      ]),
      BRASS,
      1.2 * hand.size,
    );
  },
});
