import { mix, Path, type Pt, tone } from '../../../art/Ink';
import type { Body, Part } from '../../Look';
import { turnOf } from '../../rig';
import { Space } from '../../Space';
import { STEEL, WOOD } from '../materials';
import { stick } from '../sticks';
import { drawLamp } from './dog';

/** A dart with a steel tip and a tuft at its end. */
export const dart = (color: string): Part => ({
  after: 'held',
  draw(ink, { hand }) {
    ink.shape(
      hand.polygon([
        [14, -1.4],
        [26, 0],
        [14, 1.4],
      ]),
      tone(STEEL),
      { gloss: true },
    );
    stick(ink, hand, [2, 0], [14, 0], 1.5, WOOD);
    ink.shape(
      hand.polygon([
        [3, 0],
        [-3, -4.4],
        [-6, -4],
        [-3.6, 0],
        [-6, 4],
        [-3, 4.4],
      ]),
      tone(color),
    );
  },
});

/** A weighted net, thrown over the shoulder. */
export const net = (color: string): Part => ({
  after: 'front',
  draw(ink, { chest, size }) {
    const edge: Pt[] = [
      [4.6, -2.4],
      [-1, -5],
      [-7.6, -3.4],
      [-11, 4],
      [-12.6, 13],
      [-8, 15.4],
      [-3.4, 12.6],
      [-1.6, 5],
    ];
    ink.shape(chest.blob(edge, 0.12), tone(color));
    const dark = mix(color, '#2a1c20', 0.62);
    for (const way of [
      [
        [2, -3.4],
        [-4.6, 3],
        [-8, 14.4],
      ],
      [
        [-2.6, -4.4],
        [-8.6, 3],
        [-11.6, 12],
      ],
      [
        [-9, -1],
        [-5, 1],
        [-1.8, 4.4],
      ],
      [
        [-11, 4],
        [-7, 6],
        [-2.8, 9.6],
      ],
      [
        [-12, 9],
        [-8, 11],
        [-4.4, 13],
      ],
    ] as const)
      ink.line(chest.line(way), dark, 0.8 * size);
    for (const [x, y] of [
      [-12.6, 14],
      [-8, 16.4],
      [-3.2, 13.8],
    ])
      ink.shape(chest.ellipse(x, y, 1.6), tone('#5a5a68'), { line: ink.lineWidth * 0.7 });
  },
});

/** Patches on a coat. */
export const patches = (colors: readonly string[]): Part => ({
  after: 'hips',
  draw(ink, { hips, size }) {
    if (hips.y > -14 * size) return;
    colors.forEach((color, i) => {
      const patch = hips.pin(4.4 - i * 5, 4.4 + i * 5.4, 12 - i * 26);
      ink.shape(
        patch.polygon([
          [-2.3, -2.2],
          [2.3, -2.4],
          [2.5, 2.3],
          [-2.2, 2.4],
        ]),
        tone(color),
        { line: ink.lineWidth * 0.7 },
      );
    });
  },
});

/** A stalk between the teeth. */
export const stalk = (color: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    ink.line(
      head.line([
        [6, 5],
        [10.4, 4.2],
        [15, 5.8],
      ]),
      '#2a1c20',
      1.7 * head.size,
    );
    ink.line(
      head.line([
        [6, 5],
        [10.4, 4.2],
        [15, 5.8],
      ]),
      color,
      0.9 * head.size,
    );
    ink.shape(head.ellipse(16, 6.2, 2, 1.1), tone(color), { line: ink.lineWidth * 0.6 });
  },
});

/** A coil of rope at the hip. */
export const coil = (color: string): Part => ({
  after: 'hips',
  draw(ink, { hips, size, drag }) {
    const [x0, y0] = hips.at(3.6 + drag[0] * 0.2, 3.4);
    const at = new Space(x0, Math.min(y0, -11 * size), hips.turn + drag[0] * 1.4, size);
    for (const [x, r] of [
      [-1.4, 5.2],
      [1.2, 5],
    ]) {
      ink.line(at.ellipse(x, 2, r * 0.62, r), '#2a1c20', 2.9 * size);
      ink.line(at.ellipse(x, 2, r * 0.62, r), color, 1.6 * size);
    }
    ink.shape(
      at.band(
        [
          [-3, -2.4],
          [3.4, -2.8],
        ],
        [1.5, 1.5],
      ),
      tone(color),
      { line: ink.lineWidth * 0.8 },
    );
  },
});

/** A lamp no larger than a plum, on the chest. */
export const chestLamp = (color: string): Part => ({
  after: 'front',
  draw: (ink, { chest, look }) => drawLamp(ink, chest, look.build.shoulders * 0.8, 5.6, color, 2.2),
});

/** A tail that hangs from the hand and cracks like a whip when the arm flies out. */
function lash(
  { tails, hand, chest, size }: Body,
  name: string,
  length: number,
  width: number,
): readonly Pt[] {
  const flies = Math.hypot(hand.x - chest.x, hand.y - chest.y) > 15.5 * size;
  const whip: Pt[] = [
    [-3, 0],
    [length * 0.2, -2.6],
    [length * 0.45, 1.6],
    [length * 0.7, -2.2],
    [length * 0.95, 0.6],
    [length * 1.1, -1.6],
  ];
  const points = flies ? hand.all(whip) : tails[name];
  return points.map(([x, y]): Pt => [x, Math.min(y, -width * size)]);
}

/** A rope with a hook for gutters, swinging from the hand. */
export const hookRope = (color: string, length = 24): Part => ({
  after: 'held',
  tail: {
    name: 'rope',
    links: Array.from({ length: 5 }, () => length / 5),
    fall: [0.24, 0.95],
    weight: 0.8,
    root: ({ hand }) => hand.at(0, 0),
  },
  draw(ink, body) {
    const { size } = body;
    const points = lash(body, 'rope', length, 5);
    ink.line(Path.stroke(points), '#2a1c20', 3 * size);
    ink.line(Path.stroke(points), color, 1.7 * size);
    const [before, end] = points.slice(-2);
    const hook = new Space(...end, turnOf(before, end), size);
    for (const side of [-1, 1])
      ink.shape(
        hook.band(
          [
            [-1, 0],
            [5, side * 1.4],
            [5, side * 5.4],
            [0.6, side * 6.6],
          ],
          [1.2, 1.3, 1.1, 0.3],
        ),
        tone(STEEL),
      );
  },
});
