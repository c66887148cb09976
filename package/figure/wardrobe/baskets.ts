import { mix, Path, tone } from '../../art/Ink';
import type { Part } from '../Look';
import { onBack } from './carrying';

/** A basket on the back, its load peeping out. */
export function basket(color: string, load: string): Part {
  return {
    after: 'behind',
    draw(ink, body) {
      const chest = onBack(body, 17);
      const { size } = body;
      for (const [x, y] of [
        [-16, -11],
        [-12.4, -13.4],
        [-8.6, -12.4],
        [-5.6, -10.4],
      ] as const) {
        ink.shape(
          chest.blob(
            [
              [x, y + 4],
              [x - 2.4, y - 1],
              [x + 0.6, y - 3.6],
              [x + 2.6, y],
            ],
            0.15,
          ),
          tone(load),
          { line: ink.lineWidth * 0.7 },
        );
      }
      ink.shape(
        chest.blob(
          [
            [-17.6, -9],
            [-4.4, -8],
            [-4.4, 8.6],
            [-7, 11.6],
            [-14, 11],
            [-16, 8],
          ],
          0.08,
        ),
        tone(color),
      );
      const dark = tone(color).shade;
      for (const y of [-4.6, 0, 4.6])
        ink.line(
          chest.line([
            [-17, y],
            [-11, y + 1],
            [-5, y + 0.6],
          ]),
          dark,
          0.8 * size,
        );
      for (const x of [-14, -10.6, -7.4])
        ink.line(
          chest.line([
            [x, -8.6],
            [x + 0.8, 10.4],
          ]),
          dark,
          0.6 * size,
        );
      ink.shape(
        chest.blob(
          [
            [-18.4, -10.4],
            [-4, -9.4],
            [-4, -6.8],
            [-18, -7.6],
          ],
          0.08,
        ),
        tone(mix(color, '#ffffff', 0.1)),
        { line: ink.lineWidth * 0.8 },
      );
    },
  };
}

/** A stack of steamers on the back, leaning. */
export function steamers(color: string, count = 4): Part {
  return {
    after: 'behind',
    draw(ink, body) {
      const chest = onBack(body, 24);
      const { size } = body;
      for (let i = 0; i < count; i++) {
        const [x, y] = [-15 - i * 0.9, 8 - i * 7];
        ink.shape(
          chest.blob(
            [
              [x - 8, y - 6.4],
              [x + 8, y - 6],
              [x + 8, y],
              [x, y + 1.2],
              [x - 8, y - 0.4],
            ],
            0.08,
          ),
          tone(color),
        );
        ink.line(
          chest.line([
            [x - 8, y - 3],
            [x, y - 2],
            [x + 8, y - 2.8],
          ]),
          tone(color).shade,
          0.9 * size,
        );
      }
      const [x, y] = [-15 - count * 0.9, 8 - count * 7];
      ink.shape(
        chest.blob(
          [
            [x - 7.4, y + 1.2],
            [x - 3, y - 3],
            [x + 3.4, y - 3],
            [x + 8, y + 1.6],
          ],
          0.16,
        ),
        tone(mix(color, '#ffffff', 0.25)),
      );
    },
  };
}

/** A bag or box at the hip, on a strap across the chest. */
export function satchel(
  color: string,
  { width = 11, height = 9, strap = '#5a3a2a', corners = '', x = -6, y = 2 } = {},
): Part {
  return {
    after: 'hips',
    draw(ink, { chest, hips, look, size, drag }) {
      const s = look.build.shoulders;
      ink.line(
        Path.stroke([chest.at(s * 0.75, -1.4), chest.at(0, 7), hips.at(x + 1, y - 5)]),
        '#2a1c20',
        2.6 * size,
      );
      ink.line(
        Path.stroke([chest.at(s * 0.75, -1.4), chest.at(0, 7), hips.at(x + 1, y - 5)]),
        strap,
        1.5 * size,
      );
      const bag = hips.pin(x + drag[0] * 0.3, y, drag[0] * 1.2);
      const [w, h] = [width / 2, height / 2];
      ink.shape(
        bag.blob(
          [
            [-w, -h],
            [w, -h],
            [w * 1.04, h],
            [-w * 1.04, h],
          ],
          0.07,
        ),
        tone(color),
        { gloss: true },
      );
      ink.line(
        bag.line([
          [-w, -h * 0.1],
          [0, h * 0.3],
          [w, -h * 0.1],
        ]),
        tone(color).shade,
        0.9 * size,
      );
      if (corners)
        for (const [cx, cy] of [
          [-w, -h],
          [w, -h],
          [w, h],
          [-w, h],
        ])
          ink.flat(bag.ellipse(cx * 0.88, cy * 0.86, 1.2), corners);
    },
  };
}
