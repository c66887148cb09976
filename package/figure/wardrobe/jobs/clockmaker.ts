import { mix, type Pt, tone } from '../../../art/Ink';
import type { Part } from '../../Look';
import { inHand, onBack } from '../carrying';
import { rod } from '../sticks';

/** A large cog wheel on the back. */
export const cog = (color: string, radius = 15, teeth = 10): Part => ({
  after: 'behind',
  draw(ink, body) {
    const at = onBack(body, radius + 9).pin(-9, -1);
    const rim: Pt[] = [];
    for (let i = 0; i < teeth; i++)
      for (const [turn, r] of [
        [0, 0.78],
        [0.1, 1],
        [0.5, 1],
        [0.6, 0.78],
      ]) {
        const angle = ((i + turn) / teeth) * Math.PI * 2;
        rim.push([Math.cos(angle) * radius * r, Math.sin(angle) * radius * r]);
      }
    ink.shape(at.polygon(rim), tone(color), { gloss: true });
    ink.shape(at.ellipse(0, 0, radius * 0.5), tone(mix(color, '#3a2418', 0.55)), {
      line: ink.lineWidth * 0.8,
    });
    for (const turn of [20, 80, 140])
      ink.shape(
        at.pin(0, 0, turn).band(
          [
            [-radius * 0.56, 0],
            [radius * 0.56, 0],
          ],
          [1.3, 1.3],
          false,
        ),
        tone(color),
        { line: ink.lineWidth * 0.6 },
      );
  },
});

/** The key of a tower clock: two wings to turn it by, and teeth at its end. */
export const clockKey = (color: string, length = 30): Part =>
  inHand((ink, hand) => {
    ink.shape(rod(hand, -6, length, 1.5), tone(color), { gloss: true });
    for (const side of [-1, 1]) {
      ink.shape(
        hand.blob(
          [
            [length - 1, side * 0.6],
            [length - 5, side * 7],
            [length, side * 12],
            [length + 7, side * 10.4],
            [length + 7.4, side * 4],
            [length + 3, side * 0.6],
          ],
          0.17,
        ),
        tone(color),
        { gloss: true },
      );
      ink.shape(hand.ellipse(length + 1.8, side * 6.8, 2.3, 2.4), tone('#4a3420'), {
        line: ink.lineWidth * 0.7,
      });
    }
  });

/** A waistcoat of small drawers with knobs. One drawer is open. */
export const drawers = (color: string, knob: string): Part => ({
  after: 'hips',
  draw(ink, { chest, look }) {
    const s = look.build.shoulders;
    for (const [y, out] of [
      [0.4, 0],
      [5.4, 2.6],
      [10.4, 0],
    ]) {
      ink.shape(
        chest.polygon([
          [-s * 0.2, y],
          [s * 1.04 + out, y - 0.6],
          [s * 1.04 + out, y + 3.8],
          [-s * 0.2, y + 4.4],
        ]),
        tone(color),
        { line: ink.lineWidth * 0.8 },
      );
      ink.flat(chest.ellipse(s * 0.52 + out, y + 1.9, 1.1), knob);
    }
  },
});

/** A magnifier on one eye, which looks twice as large. */
export const magnifier = (frame: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    ink.line(
      head.line([
        [-7, -4.4],
        [0, -3.4],
      ]),
      '#2a2028',
      1.3 * head.size,
    );
    ink.shape(head.ellipse(4.8, -0.4, 4.5, 4.6), tone(frame), { gloss: true });
    ink.flat(head.ellipse(5, -0.4, 3.3, 3.4), '#f2fbff');
    ink.flat(head.ellipse(5.8, -0.2, 1.8, 2.1), '#4a3418');
    ink.flat(head.ellipse(5, -1.3, 0.8), '#ffffff');
  },
});

/** A green eye shade on a strap. */
export const visor = (green: string, strap: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    ink.shape(
      head.band(
        [
          [-10.4, -4],
          [-2, -6.4],
          [8.8, -6.2],
        ],
        [1.5, 1.6, 1.5],
      ),
      tone(strap),
    );
    ink.shape(
      head.polygon([
        [2, -7.6],
        [9, -7.4],
        [17, -3.2],
        [14.8, -2],
        [8.4, -4.4],
        [2, -5],
      ]),
      tone(green),
      { gloss: true },
    );
  },
});
