import { type Pt, tone } from '../../art/Ink';
import type { Part } from '../Look';

/** A cloth or band round the brow. */
export function headband(color: string, { knot = true, thick = 2.2 } = {}): Part[] {
  const band: Part = {
    after: 'hat',
    draw(ink, { head }) {
      ink.shape(
        head.blob(
          [
            [-8.4, -3],
            [-2, -6],
            [4, -6.8],
            [7.8, -5.6],
            [7.8, -5.6 + thick],
            [3.6, -6.6 + thick],
            [-2, -5.6 + thick],
            [-8.4, -2.8 + thick],
          ],
          0.12,
        ),
        tone(color),
      );
      if (knot)
        ink.shape(
          head.blob(
            [
              [-8, -2.6],
              [-11.4, -5],
              [-12, -2.4],
              [-9, -1.2],
              [-11, 1.4],
              [-8.8, 1.6],
            ],
            0.14,
          ),
          tone(color),
        );
    },
  };
  return [band];
}

/** A cap that lies close, with or without a peak. */
export function cap(color: string, { peak = 0, up = false, high = 10.4 } = {}): Part {
  return {
    after: 'hat',
    draw(ink, { head }) {
      if (peak > 0) {
        const rise = up ? -4.6 : 0.6;
        ink.shape(
          head.blob(
            [
              [4.6, -5.4],
              [8, -5.6],
              [8 + peak, -5 + rise],
              [8.4 + peak * 0.7, -3.8 + rise * 0.8],
              [6, -3.6],
            ],
            0.12,
          ),
          tone(color),
        );
      }
      ink.shape(
        head.blob(
          [
            [8, -4],
            [6.6, -high + 2],
            [0.4, -high],
            [-6.6, -high + 2.6],
            [-8.9, -2.4],
            [-8.4, -1.2],
            [-1, -3.8],
            [4, -4.2],
          ],
          0.15,
        ),
        tone(color),
        { gloss: true },
      );
    },
  };
}

/** A small square cap, stitched all over, on the crown of the head. */
export const squareCap = (color: string, thread: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    ink.shape(
      head.polygon([
        [-7.6, -4.6],
        [-6.8, -11.6],
        [-0.6, -13],
        [5.8, -11.8],
        [7, -5.2],
        [0, -6.4],
      ]),
      tone(color),
    );
    for (const x of [-4.4, 0, 4.2])
      ink.flat(
        head.polygon([
          [x, -11.2],
          [x + 1.5, -9.2],
          [x, -7.4],
          [x - 1.5, -9.2],
        ]),
        thread,
      );
  },
});

/** A broad brim seen a little from above. */
export function brim(color: string, { wide = 13, high = 6, band = '', torn = false } = {}): Part {
  return {
    after: 'hat',
    draw(ink, { head }) {
      ink.shape(
        head.blob(
          [
            [-6, -5],
            [-5, -5 - high],
            [0.6, -6 - high],
            [6, -5.2 - high],
            [7, -5],
          ],
          0.13,
        ),
        tone(color),
      );
      if (band)
        ink.line(
          head.line([
            [-5.5, -6.9],
            [0.6, -7.6],
            [6.4, -7.1],
          ]),
          band,
          1.5 * head.size,
        );
      const edge: Pt[] = [
        [-wide, -2.6],
        [-wide * 0.5, -6.4],
        [0.6, -7],
        [wide * 0.6, -6.6],
        [wide + 1.4, -4],
        [wide * 0.7, -2.4],
        [1, -3],
        [-wide * 0.5, -1.4],
      ];
      if (torn) edge.splice(5, 0, [wide * 0.98, -2.2], [wide * 0.86, -3.8]);
      ink.shape(head.blob(edge, torn ? 0.08 : 0.16), tone(color));
    },
  };
}

export function goggles(frame: string, glass: string, { up = true } = {}): Part {
  return {
    after: 'hat',
    draw(ink, { head }) {
      const y = up ? -5.8 : -0.4;
      ink.line(
        head.line([
          [-8.4, y + 2.4],
          [-2, y + 0.4],
          [7.8, y - 0.2],
        ]),
        frame,
        1.3 * head.size,
      );
      for (const [x, r] of [
        [3.4, 2.7],
        [7.2, 1.7],
      ]) {
        ink.shape(head.ellipse(x, y, r, 2.6), tone(frame), { line: ink.lineWidth * 0.8 });
        ink.flat(head.ellipse(x + 0.2, y, r * 0.66, 1.8), glass);
        ink.flat(head.ellipse(x - r * 0.2, y - 0.7, r * 0.24, 0.5), '#ffffff', 0.9);
      }
    },
  };
}

/** A cloth over mouth and nose. */
export function mask(color: string): Part {
  return {
    after: 'head',
    draw(ink, { head, face }) {
      const dye = tone(color);
      const open = face === 'shout' || face === 'laugh' || face === 'hurt';
      const chin = open ? 2.2 : 0;
      ink.shape(
        head.blob(
          [
            [-5.4, 1.2],
            [1, 1.6],
            [7.4, 0.6],
            [9, 2.2],
            [7.9, 6.6 + chin],
            [4.6, 9.2 + chin],
            [0, 8.4 + chin * 0.6],
            [-5.2, 5.4],
          ],
          0.13,
        ),
        dye,
      );
      // The creases show what the mouth does under the cloth.
      if (open)
        ink.flat(
          head.blob(
            [
              [3.6, 5],
              [5.8, 4.3],
              [7.4, 5],
              [7, 7.6],
              [5.4, 8.8],
              [3.9, 7.4],
            ],
            0.17,
          ),
          dye.line,
          0.55,
        );
      for (const fold of FOLDS[
        open ? 'open' : face === 'smile' || face === 'wink' ? 'smile' : face === 'fierce' ? 'tight' : 'slack'
      ])
        ink.stroke(head.all(fold), dye.line, 0.75 * head.size, 0.8);
    },
  };
}

/** Creases in a cloth over the mouth, for each shape of the mouth. */
const FOLDS: Readonly<Record<'open' | 'smile' | 'tight' | 'slack', readonly (readonly Pt[])[]>> = {
  open: [
    [
      [-3.4, 3],
      [0, 4.6],
      [2.8, 6],
    ],
  ],
  smile: [
    [
      [2.4, 3.6],
      [4.6, 6.2],
      [7.6, 4.4],
    ],
    [
      [-3.6, 2.6],
      [-0.6, 3],
      [2, 2.7],
    ],
  ],
  tight: [
    [
      [-3.6, 2.4],
      [1.6, 4],
      [6.6, 4.2],
    ],
    [
      [-3, 5.4],
      [1.6, 5.9],
      [6.4, 5.4],
    ],
  ],
  slack: [
    [
      [-3, 3],
      [2, 4.2],
      [7, 3.4],
    ],
  ],
};

/** Something small stuck into the hair or behind the ear. */
export function twig(color: string, x: number, y: number, { leaves = 3, length = 6 } = {}): Part {
  return {
    after: 'hat',
    draw(ink, { head }) {
      ink.line(
        head.line([
          [x, y],
          [x - length * 0.5, y - length],
        ]),
        '#6b4a2c',
        0.9 * head.size,
      );
      for (let i = 0; i < leaves; i++) {
        const [lx, ly] = [x - length * (0.2 + i * 0.16), y - length * (0.5 + i * 0.28)];
        const side = i % 2 ? -1 : 1;
        ink.shape(
          head.blob(
            [
              [lx, ly],
              [lx + 2.2 * side, ly - 1.8],
              [lx + 3.8 * side, ly - 1.4],
              [lx + 1.8 * side, ly + 0.4],
            ],
            0.14,
          ),
          tone(color),
          { line: ink.lineWidth * 0.6 },
        );
      }
    },
  };
}

/** A cloth tied over the crown. */
export function kerchief(color: string): Part {
  return {
    after: 'hat',
    draw(ink, { head }) {
      ink.shape(
        head.blob(
          [
            [7.4, -4.6],
            [5, -9.4],
            [-1, -10.6],
            [-7.4, -7.8],
            [-9, -2.4],
            [-12.6, -1.6],
            [-10.6, 0.6],
            [-7.8, 0],
            [-2, -3.6],
            [3.4, -4.8],
          ],
          0.13,
        ),
        tone(color),
        { gloss: true },
      );
    },
  };
}
