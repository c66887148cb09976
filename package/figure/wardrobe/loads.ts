import { radians } from '../../art/forms';
import { mix, Path, type Pt, tone } from '../../art/Ink';
import type { Part } from '../Look';
import { onBack } from './carrying';

/** A barrel worn like a coat. */
export const barrel = (color: string): Part => ({
  after: 'hips',
  draw(ink, { chest, size }) {
    ink.shape(
      chest.blob(
        [
          [-9, -1],
          [-11.6, 9],
          [-9.6, 20],
          [0, 21.6],
          [10.6, 20],
          [12.8, 9],
          [10, -1],
          [0, 0.6],
        ],
        0.12,
      ),
      tone(color),
      { gloss: true },
    );
    const dark = tone(color).shade;
    for (const x of [-6, -1.6, 3, 7.4])
      ink.line(
        chest.line([
          [x * 0.9, 0],
          [x * 1.14, 9],
          [x * 0.94, 20.4],
        ]),
        dark,
        0.7 * size,
      );
    for (const [y, wide] of [
      [3, 10.8],
      [16.4, 11],
    ]) {
      ink.line(
        chest.line([
          [-wide, y - 0.6],
          [0, y + 1],
          [wide + 1, y - 0.6],
        ]),
        '#241c28',
        2.9 * size,
      );
      ink.line(
        chest.line([
          [-wide, y - 0.6],
          [0, y + 1],
          [wide + 1, y - 0.6],
        ]),
        '#8a8e9c',
        1.7 * size,
      );
    }
  },
});

/** The head of a ram, of paper and paint, with horns wider than the shoulders. */
export const ramHead = (color: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    const horn: Pt[] = [
      [-2, -7],
      [-9, -12],
      [-15, -7],
      [-13, 0.6],
      [-7.4, 1],
      [-8, -4],
    ];
    ink.shape(
      head.blob(
        [
          [-8, -4],
          [-4, -10],
          [4, -10.6],
          [9, -5],
          [14, 0],
          [14.4, 3.4],
          [9, 4],
          [3, 2.4],
          [-3, 3],
          [-8, 2],
        ],
        0.15,
      ),
      tone(color),
      { gloss: true },
    );
    ink.shape(head.band(horn, [3.4, 3.3, 3, 2.5, 1.8, 0.5]), tone('#f0c24a'), { gloss: true });
    for (const [x, y] of [
      [-6, -10.4],
      [-12.4, -10.6],
      [-15, -4],
    ])
      ink.line(
        head.line([
          [x - 1.6, y - 1.6],
          [x + 1.6, y + 1.6],
        ]),
        '#a8742a',
        0.8 * head.size,
      );
    ink.shape(head.ellipse(5.4, -4.2, 2.6, 2.8), tone('#ffffff'));
    ink.flat(head.ellipse(6.2, -3.8, 1.2, 1.5), '#1a1018');
    ink.line(
      head.line([
        [2.6, -7.4],
        [5.4, -8],
        [8.4, -6.2],
      ]),
      '#f0c24a',
      1.5 * head.size,
    );
    ink.flat(head.ellipse(13, 1, 0.9, 0.7), '#3a1018');
  },
});

/** A ladder on the back, taller than the person who carries it. */
export const ladder = (color: string, length = 62): Part => ({
  after: 'behind',
  draw(ink, body) {
    const back = onBack(body, 12);
    const [top, low] = [-length * 0.62, length * 0.38];
    for (let y = top + 5; y < low; y += 7)
      ink.shape(
        back.band(
          [
            [-12, y],
            [-4, y],
          ],
          [0.9, 0.9],
          false,
        ),
        tone(color),
        { line: ink.lineWidth * 0.7 },
      );
    for (const x of [-12.4, -4])
      ink.shape(
        back.band(
          [
            [x, top],
            [x, low],
          ],
          [1.2, 1.2],
          false,
        ),
        tone(color),
      );
  },
});

/** A stove with a fire in it, carried on the back. */
export const stove = (color: string, glow: string): Part => ({
  after: 'behind',
  draw(ink, body) {
    const back = onBack(body, 20);
    ink.shape(
      back.blob(
        [
          [-21, -2],
          [-17, -9],
          [-9, -9],
          [-4, -2],
          [-4, 14],
          [-21, 14],
        ],
        0.11,
      ),
      tone(color),
      { gloss: true },
    );
    ink.shape(
      back.blob(
        [
          [-17, 10],
          [-17, 3],
          [-12.5, 0],
          [-8, 3],
          [-8, 10],
        ],
        0.12,
      ),
      tone(mix(glow, '#3a1010', 0.5)),
    );
    ink.flat(
      back.blob(
        [
          [-15.6, 10],
          [-15, 5],
          [-12.6, 6.4],
          [-10.6, 3.4],
          [-9.4, 10],
        ],
        0.12,
      ),
      glow,
    );
    ink.flat(
      back.blob(
        [
          [-14, 10],
          [-12.6, 8],
          [-11, 10],
        ],
        0.1,
      ),
      '#fff2b0',
    );
  },
});

/** Round spectacles. */
export const spectacles = (frame: string, radius = 2.7): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    ink.flat(head.ellipse(4, -0.1, radius), '#d8f0ff', 0.35);
    ink.line(head.ellipse(4, -0.1, radius), frame, 0.6 * head.size);
    ink.line(head.ellipse(7.4, -0.1, radius * 0.5, radius * 0.94), frame, 0.6 * head.size);
    ink.line(
      head.line([
        [4 - radius, -0.4],
        [-2.4, -0.2],
      ]),
      frame,
      0.55 * head.size,
    );
  },
});

/** Needles, pencils, chopsticks: thin things stuck into hair. */
export const pins = (colors: readonly string[], length = 7): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    colors.forEach((color, i) => {
      const turn = radians(-165 + (i * 130) / Math.max(1, colors.length - 1));
      const at = (r: number): Pt => head.at(Math.cos(turn) * r, -1 + Math.sin(turn) * r);
      const [x, y] = at(8.4 + length);
      ink.line(Path.stroke([at(7), [x, y]]), '#2a1c28', 1.5 * head.size);
      ink.line(Path.stroke([at(7), [x, y]]), '#dbe6f2', 0.7 * head.size);
      ink.shape(Path.circle(x, y, 1.15 * head.size), tone(color), { line: ink.lineWidth * 0.6 });
    });
  },
});

/** White handprints of flour on an apron. */
export const flour = (): Part => ({
  after: 'hips',
  draw(ink, { hips, size }) {
    // An apron folds on the lap of a sitting fighter.
    if (hips.y > -14 * size) return;
    for (const [x, y, turn] of [
      [3.4, 5.4, -24],
      [-1.6, 8, 16],
    ]) {
      const print = hips.pin(x, y, turn);
      ink.flat(print.ellipse(0, 0, 1.9, 1.7), '#fff4ec', 0.85);
      for (const [fx, fy] of [
        [-1.7, -2.4],
        [-0.4, -3.1],
        [0.9, -3],
        [2.2, -1.4],
      ])
        ink.flat(print.ellipse(fx, fy, 0.5, 1.2), '#fff4ec', 0.85);
    }
  },
});
