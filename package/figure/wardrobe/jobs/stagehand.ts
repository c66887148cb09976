import { type Ink, Path, tone } from '../../../art/Ink';
import type { Part } from '../../Look';
import type { Space } from '../../Space';
import { broadInHand, onBack } from '../carrying';
import { WOOD } from '../materials';
import { rod } from '../sticks';

/** Draws the wooden hand of a giant on its stick. */
function giantsHand(ink: Ink, at: Space, color: string, nail: string): void {
  const dye = tone(color);
  ink.shape(rod(at.pin(0, 0, -90), -12, 14, 1.7), tone(WOOD));
  const finger = (x: number, y: number, tx: number, ty: number, w: number): void => {
    ink.shape(
      at.band(
        [
          [x, y],
          [(x + tx) / 2, (y + ty) / 2],
          [tx, ty],
        ],
        [w, w * 0.94, w * 0.9],
      ),
      dye,
    );
    ink.shape(at.ellipse((x + tx) / 2, (y + ty) / 2, w * 0.5), tone(nail), {
      line: ink.lineWidth * 0.6,
    });
  };
  finger(-6, -24, -12, -39, 2.8);
  finger(-2, -26, -3.6, -44, 2.9);
  finger(3, -26, 4.8, -42, 2.8);
  finger(7, -22, 12.6, -35, 2.5);
  finger(-7, -17, -17, -22, 2.9);
  ink.shape(
    at.blob(
      [
        [-4.4, -11],
        [-9, -17],
        [-9, -26],
        [0, -28.4],
        [8.8, -25],
        [8.4, -16],
        [4.4, -11],
      ],
      0.14,
    ),
    dye,
    { gloss: true },
  );
  ink.line(
    at.line([
      [-5, -20],
      [0, -17.6],
      [5.4, -20],
    ]),
    dye.shade,
    1 * at.size,
  );
}

/** The wooden hand of a giant, carried on the back. */
export const propHand = (color: string, nail: string): Part => ({
  after: 'behind',
  draw: (ink, body) => giantsHand(ink, onBack(body, 24).pin(-12, 2, -22), color, nail),
});

/** The same hand, held like a club. */
export const swungHand = (color: string, nail: string): Part =>
  broadInHand({ at: [27, 0], radius: 11 }, (ink, hand) =>
    giantsHand(ink, hand.pin(2, 0, 90, 0.86), color, nail),
  );

/** A pulley rope over the chest, and hooks with labels round the belt. */
export const hooks = (label: string): Part => ({
  after: 'hips',
  draw(ink, { hips, chest, look, drag, size }) {
    const wide = look.build.hips;
    const rope = Path.stroke([
      chest.at(look.build.shoulders * 0.8, -1.6),
      chest.at(-1, 7),
      hips.at(-wide * 1.1, -2),
    ]);
    ink.line(rope, '#2a1c28', 4.4 * size);
    ink.line(rope, '#e8cf9a', 2.8 * size);
    [-1, -0.4, 0.2, 0.8].forEach((x, i) => {
      const tag = hips.pin(wide * x, -1.4, (i % 2 ? 12 : -10) + drag[0] * 4);
      ink.shape(
        tag.polygon([
          [-1.5, 0.6],
          [0, -0.6],
          [1.5, 0.6],
          [1.5, 5 + (i % 2) * 1.4],
          [-1.5, 5 + (i % 2) * 1.4],
        ]),
        tone(label),
        { line: ink.lineWidth * 0.7 },
      );
    });
  },
});

/** The black hood of a stagehand, its veil thrown back. */
export const stageHood = (cloth: string, lining: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    ink.shape(
      head.polygon([
        [8.6, -6.6],
        [5, -15.4],
        [-7, -19.4],
        [-19.4, -14.4],
        [-17, -6],
        [-10, -8.4],
      ]),
      tone(lining),
    );
    ink.shape(
      head.blob(
        [
          [8.8, -4.8],
          [7, -10.4],
          [0, -13.2],
          [-8, -11.4],
          [-12, -5],
          [-11.4, 3],
          [-12.6, 11],
          [-4, 12.6],
          [1.6, 9.8],
          [-2.6, 6.4],
          [-4, 1],
          [-1.6, -4.2],
          [3.4, -5.6],
        ],
        0.12,
      ),
      tone(cloth),
      { gloss: true },
    );
    ink.line(
      head.line([
        [8, -5],
        [3.2, -6.2],
        [-2, -4.4],
        [-4.4, 1],
        [-2.8, 6.8],
        [1, 9.6],
      ]),
      lining,
      1 * head.size,
    );
  },
});
