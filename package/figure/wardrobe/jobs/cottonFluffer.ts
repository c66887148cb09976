import { type Pt, tone } from '../../../art/Ink';
import type { Part } from '../../Look';
import type { Space } from '../../Space';
import { onBack } from '../carrying';

/** The bow for fluffing cotton, taller than a door, on the back. */
export const cottonBow = (color: string): Part => ({
  after: 'behind',
  draw(ink, body) {
    const back = onBack(body, 20);
    const wood: Pt[] = [
      [-5, 27],
      [-12, 22],
      [-19, 4],
      [-21, -14],
      [-16, -31],
      [-4, -43],
      [6, -44],
    ];
    ink.line(
      back.line([
        [-6, 26],
        [4, -43],
      ]),
      '#4a2c30',
      1.6 * back.size,
    );
    ink.line(
      back.line([
        [-6, 26],
        [4, -43],
      ]),
      '#fff4e0',
      0.8 * back.size,
    );
    ink.shape(back.band(wood, [1.4, 1.7, 2, 2.2, 2.2, 2, 2.6]), tone(color), { gloss: true });
    for (const [x, y] of [
      [-17, 10],
      [-21, -12],
      [-13, -36],
    ])
      ink.shape(back.ellipse(x, y, 2.7, 2), tone('#e8587c'), { line: ink.lineWidth * 0.7 });
  },
});

/** Tufts of cotton that stick out of every seam. */
export const tufts = (color: string): Part => ({
  after: 'hips',
  draw(ink, { chest, hips }) {
    const puff = (at: Space, x: number, y: number, r: number) => {
      const ring = Array.from({ length: 12 }, (_, i): Pt => {
        const turn = (i * Math.PI) / 6;
        const far = i % 2 ? r * 0.87 : r;
        return [x + Math.cos(turn) * far, y + Math.sin(turn) * far];
      });
      ink.shape(at.blob(ring, 0.26), tone(color), { line: ink.lineWidth * 0.8 });
    };
    puff(chest, -8, 3, 4.2);
    puff(hips, -7.6, -1, 4.6);
    puff(hips, 7.6, -1.4, 4.4);
    puff(hips, 0, 0.6, 4.2);
    puff(chest, 6.6, 6.4, 3.4);
    puff(chest, -2, 8.6, 3);
  },
});

/** Flakes of cotton in the hair. */
export const cottonCrown = (color: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    const puffs = [
      [-10.4, -1.4, 4.2],
      [7.4, -6.6, 3.6],
      [-8, -8, 5],
      [3.6, -10, 4.8],
      [-2.6, -11.4, 5.4],
    ];
    for (const [x, y, r] of puffs) {
      const ring = Array.from({ length: 10 }, (_, i): Pt => {
        const turn = (i * Math.PI) / 5;
        const far = i % 2 ? r * 0.86 : r;
        return [x + Math.cos(turn) * far, y + Math.sin(turn) * far];
      });
      ink.shape(head.blob(ring, 0.24), tone(color), { line: ink.lineWidth * 0.8 });
    }
  },
});
