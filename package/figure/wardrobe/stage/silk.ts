import { Path, type Pt, tone } from '../../../art/Ink';
import type { Part } from '../../Look';
import { turnOf } from '../../rig';
import { Space } from '../../Space';
import { GOLD, inShade } from '../materials';

export const links = (length: number, count = 5): number[] =>
  Array.from({ length: count }, () => length / count);

/** Silk that flies from the head, its end cut like a swallow's tail. */
export const silk = (
  name: string,
  color: string,
  { length = 60, width = 2.2, root = [-6, -6] as Pt, fall = [-0.9, 0.2] as Pt, wave = 2.4 } = {},
): Part => ({
  after: 'behind',
  tail: { name, links: links(length, 7), fall, weight: 0.5, root: ({ head }) => head.at(...root) },
  draw(ink, { tails, size }) {
    const spine = tails[name].map(
      ([x, y], i): Pt => [
        x,
        Math.min(y + Math.sin(i * 1.5) * wave * Math.min(1, i / 2) * size, -width * size),
      ],
    );
    const sides = ([-1, 1] as const).map((side) =>
      spine.map(([x, y], i): Pt => {
        const [ax, ay] = spine[Math.max(0, i - 1)];
        const [bx, by] = spine[Math.min(7, i + 1)];
        const long = Math.hypot(bx - ax, by - ay) || 1;
        const out = side * width * size * (0.5 + i * 0.1);
        return [x - ((by - ay) / long) * out, y + ((bx - ax) / long) * out];
      }),
    );
    const [[px, py], [x, y]] = [spine[6], spine[7]];
    const notch: Pt = [x + (px - x) * 0.5, y + (py - y) * 0.5];
    ink.shape(Path.blob([...sides[0], notch, ...sides[1].reverse()], 0.1), tone(color));
  },
});

/** A sleeve of silk, three times as long as the arm. It hangs from the hand and follows it. */
export const waterSleeve = (color: string, which: 'near' | 'far', length = 46): Part => ({
  after: which === 'far' ? 'farArm' : 'nearArm',
  tail: {
    name: `${which}Sleeve`,
    links: links(length, 6),
    fall: which === 'far' ? [0.16, 0.98] : [-0.3, 0.95],
    weight: 0.5,
    root: ({ [which]: { end } }) => end,
  },
  draw(ink, body) {
    const { joint, end } = body[which];
    const arm = new Space(end[0], end[1], turnOf(joint, end), body.size);
    const thrown = body.unfolded || body.face === 'shout';
    const wave = which === 'far' ? -4 : 4;
    const points = thrown
      ? [0, 0.2, 0.4, 0.6, 0.8, 1].map((share) =>
          arm.at(share * length, Math.sin(share * 7) * wave * (0.4 + share)),
        )
      : body.tails[`${which}Sleeve`];
    const dye = which === 'far' ? inShade(color) : color;
    const widths = [3.6, 4.2, 4.2, 4.4, 4.8, 5.2].map((width) => width * body.size * (thrown ? 0.8 : 0.92));
    const line = [arm.at(-5, 0), ...points.slice(0, 6)].map(
      ([x, y], i): Pt => [x, Math.min(y, -(widths[Math.min(5, i)] ?? 0) * 0.7)],
    );
    ink.shape(Path.band(line, [3 * body.size, ...widths], false), tone(dye));
    ink.line(Path.stroke(line.slice(1, 6)), tone(dye).shade, 0.9 * body.size, 0.8);
  },
});

/** Hair lacquered into one wide wing, a jade drop at each end. */
export const hairWing = (color: string, jade: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    for (const [x, y] of [
      [-19.4, -14],
      [15.4, -16],
    ] as const) {
      ink.line(
        head.line([
          [x, y],
          [x, y + 8],
        ]),
        GOLD,
        1.1 * head.size,
      );
      ink.shape(head.ellipse(x, y + 10, 2.1, 3), tone(jade), { line: ink.lineWidth * 0.8 });
    }
    ink.shape(
      head.blob(
        [
          [3.4, -8],
          [8, -10],
          [13, -12],
          [20, -20],
          [12.4, -19.6],
          [5, -16.6],
          [0.4, -12.6],
          [-5, -16.4],
          [-14, -19],
          [-25, -18],
          [-17.4, -11.6],
          [-10, -8.4],
          [-4.4, -6.8],
        ],
        0.12,
      ),
      tone(color),
      { gloss: true },
    );
    for (const strand of [
      [
        [-4, -10.6],
        [-11, -13.4],
        [-20, -16.4],
      ],
      [
        [5, -11.6],
        [10, -14],
        [16, -18],
      ],
    ] as const)
      ink.line(head.line(strand), tone(color).light, 0.8 * head.size, 0.7);
    ink.shape(head.ellipse(0, -9.6, 3.2, 2.6), tone(jade), { gloss: true });
  },
});
