import { mix, type Pt, tone } from '../../../art/Ink';
import type { Part } from '../../Look';
import { CRAFTS } from '../../supers/crafts';
import { dyesOf } from '../../supers/dyes';
import { inHand, onBack } from '../carrying';

/** Honeycombs on the back. */
export const combs = (wax: string, honey: string): Part => ({
  after: 'behind',
  draw(ink, body) {
    const back = onBack(body, 28);
    const cells: Pt[] = [
      [-8, 10],
      [-8, 1],
      [-8, -8],
      [-8, -17],
      [-8, -26],
      [-15.8, 5.5],
      [-15.8, -3.5],
      [-15.8, -12.5],
      [-15.8, -21.5],
      [-23.6, -8],
      [-23.6, -17],
    ];
    const six = (x: number, y: number, r: number) =>
      back.polygon(
        Array.from(
          { length: 6 },
          (_, i): Pt => [x + Math.cos((i * Math.PI) / 3) * r, y + Math.sin((i * Math.PI) / 3) * r],
        ),
      );
    for (const [x, y, long] of [
      [-23.6, -4, 9],
      [-15.8, 10, 8],
      [-19, 4, 5],
    ])
      ink.shape(
        back.band(
          [
            [x, y],
            [x, y + long],
          ],
          [1.3, 1.5],
        ),
        tone(honey),
        { line: ink.lineWidth * 0.8 },
      );
    ink.shape(
      cells.map(([x, y]) => six(x, y, 5.4)),
      tone(wax),
    );
    cells.forEach(([x, y], i) => {
      ink.flat(six(x, y, 3.9), i % 3 ? honey : mix(honey, '#5a2c08', 0.45));
      if (i % 3) ink.flat(back.ellipse(x + 1, y - 1.4, 1.2, 0.8), '#fff3c4');
    });
  },
});

/** A plait round the head like a crown, and a bee that sleeps on it. */
export const crownPlait = (color: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    const ring: Pt[] = [
      [-8.4, -3],
      [-6.6, -6.6],
      [-3, -9],
      [1, -9.6],
      [4.8, -8.4],
      [7.2, -5.6],
    ];
    ink.shape(
      ring.map(([x, y]) => head.ellipse(x, y, 2.7, 2.4)),
      tone(color),
    );
    for (const [x, y] of ring.slice(1))
      ink.line(
        head.line([
          [x - 2.4, y + 1.4],
          [x - 1.4, y - 1.6],
        ]),
        tone(color).line,
        ink.lineWidth * 0.6,
      );
    ink.shape(head.ellipse(1, -13, 2.7, 1.9), tone('#ffcf3a'), { line: ink.lineWidth * 0.8 });
    for (const x of [0.2, 2])
      ink.line(
        head.line([
          [x, -14.6],
          [x, -11.4],
        ]),
        '#2a1c18',
        0.8 * head.size,
      );
    ink.shape(head.ellipse(-0.6, -15.6, 2.1, 1.2), tone('#ffffff'), { line: ink.lineWidth * 0.6 });
  },
});

/** A single bee, as large as a super move shows it. */
export const bee = (): Part => ({
  after: 'behind',
  draw: (ink, { chest, look, size }) => CRAFTS.bee(ink, chest.x, chest.y, 36 * size, 0, dyesOf(look), 0),
});

/** A long hot knife; honey runs off it. */
export const honeyKnife = (honey: string, length = 34): Part =>
  inHand((ink, hand) => {
    ink.shape(
      hand.band(
        [
          [-6, 0],
          [3, 0],
        ],
        [1.5, 1.3],
      ),
      tone('#6a3c22'),
    );
    ink.shape(
      hand.blob(
        [
          [3, -2],
          [length * 0.8, -2.4],
          [length, 1.6],
          [length * 0.8, 2],
          [3, 2],
        ],
        0.07,
      ),
      tone('#e6edf2'),
      { gloss: true },
    );
    ink.shape(
      hand.blob(
        [
          [length * 0.4, 0.4],
          [length * 0.84, 0],
          [length, 1.8],
          [length * 0.84, 3],
          [length * 0.74, 6.4],
          [length * 0.68, 3],
          [length * 0.52, 4.6],
          [length * 0.46, 2.6],
        ],
        0.13,
      ),
      tone(honey),
      { line: ink.lineWidth * 0.8 },
    );
  });

/** A smoking can with a spout, to calm bees with. */
export const smoker = (color: string): Part =>
  inHand((ink, hand) => {
    ink.shape(
      hand.polygon([
        [0, -4],
        [9, -4],
        [9, 5],
        [0, 5],
      ]),
      tone('#8a8e9c'),
      { gloss: true },
    );
    ink.shape(
      hand.blob(
        [
          [0, -4],
          [9, -4],
          [14, -9],
          [11, -10.4],
          [3, -7],
        ],
        0.1,
      ),
      tone('#6a6e7c'),
    );
    ink.shape(
      hand.polygon([
        [-4, -3],
        [0, -3],
        [0, 4],
        [-4, 5],
      ]),
      tone(color),
    );
  });

/** A hat with a transparent veil. */
export const veil = (color: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    ink.flat(
      head.blob(
        [
          [-11, -6],
          [12, -6.4],
          [12.6, 8],
          [8, 13],
          [-8, 13],
          [-12, 8],
        ],
        0.1,
      ),
      color,
      0.32,
    );
    for (const x of [-8, -3, 2, 7])
      ink.line(
        head.line([
          [x, -6],
          [x * 1.1, 12],
        ]),
        color,
        0.5 * head.size,
        0.6,
      );
  },
});
