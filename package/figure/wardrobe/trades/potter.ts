import { type Ink, mix, Path, tone } from '../../../art/Ink';
import type { Part } from '../../Look';
import { turnOf } from '../../rig';
import { Space } from '../../Space';
import { onBack } from '../carrying';

/** A seam of gold along a crack. */
export const seam = (ink: Ink, path: Path, size: number): void => {
  ink.line(path, '#7a4a10', 2.1 * size).line(path, '#ffd45a', 1.2 * size);
};

/** A large jar on the back, with cracks that are mended with gold. */
export const greatJar = (clay: string, glaze: string): Part => ({
  after: 'behind',
  draw(ink, body) {
    const back = onBack(body, 32);
    ink.shape(
      back.blob(
        [
          [-24, -24],
          [-9, -24],
          [-9.6, -18],
          [-3, -10],
          [-2, 2],
          [-8, 16],
          [-9, 20],
          [-23, 20],
          [-24, 16],
          [-31, 2],
          [-30, -10],
          [-23, -18],
        ],
        0.13,
      ),
      tone(clay),
      { gloss: true },
    );
    ink.flat(
      back.blob(
        [
          [-22.4, -17.4],
          [-10.4, -17.4],
          [-4, -9.6],
          [-3.4, -4],
          [-8, -1],
          [-11, 5],
          [-14, -1],
          [-19, -2.4],
          [-22, 3],
          [-25, -3],
          [-29.6, -4],
          [-29, -9.6],
        ],
        0.14,
      ),
      glaze,
    );
    ink.shape(back.ellipse(-16.5, -24, 9, 2.7), tone(mix(clay, '#1a1018', 0.55)));
    ink.line(back.ellipse(-16.5, -24, 8.6, 2.4), mix(clay, '#ffffff', 0.3), 1.2 * body.size);
    for (const crack of [
      [
        [-14, -21],
        [-17, -13],
        [-13, -7],
        [-18, 2],
        [-14, 9],
        [-17, 18],
      ],
      [
        [-13, -7],
        [-7, -4],
        [-4, 0],
      ],
      [
        [-18, 2],
        [-24, 4],
        [-28, 0],
      ],
    ] as const)
      seam(ink, Path.open(back.all(crack)), body.size);
  },
});

/** A crack from brow to chin, mended with gold. */
export const goldenCrack = (): Part => ({
  after: 'head',
  draw(ink, { head }) {
    seam(
      ink,
      Path.open(
        (
          [
            [1.6, -7.6],
            [0.2, -4.4],
            [1.4, -1.8],
            [0, 1.4],
            [2, 3.8],
            [1.4, 6],
            [3.4, 8.4],
          ] as const
        ).map(([x, y]) => head.at(x, y)),
      ),
      head.size * 0.8,
    );
  },
});

/** Hair in wet ropes, which swing separately. */
export const ropes = (color: string, lengths: readonly number[]): Part[] =>
  lengths.map(
    (length, i): Part => ({
      after: i % 2 ? 'hat' : 'behind',
      tail: {
        name: `rope${i}`,
        links: Array.from({ length: 4 }, () => length / 4),
        fall: [-0.5 - (i % 3) * 0.24, 0.8 - (i % 3) * 0.3],
        weight: 0.45,
        root: ({ head }) => head.at(-2.4 - i * 1.3, -8 + i * 1.5),
      },
      draw(ink, { tails, size }) {
        ink.shape(
          Path.band(
            tails[`rope${i}`],
            [1.6, 1.9, 1.9, 1.8, 2.2].map((w) => w * size),
          ),
          tone(i % 2 ? color : mix(color, '#231a44', 0.16)),
          { gloss: true },
        );
      },
    }),
  );

/** A lump of hardened clay round each fist. */
export const clayFists = (clay: string, r = 6): Part[] =>
  (['far', 'near'] as const).map(
    (which): Part => ({
      after: which === 'far' ? 'farArm' : 'nearArm',
      draw(ink, body) {
        const { joint, end } = body[which];
        const fist = new Space(end[0], Math.min(end[1], -r * body.size), turnOf(joint, end), body.size);
        const dye = which === 'far' ? mix(clay, '#231a44', 0.26) : clay;
        ink.shape(
          fist.polygon([
            [-r, -r * 0.66],
            [-r * 0.2, -r],
            [r * 0.8, -r * 0.84],
            [r * 1.2, -r * 0.1],
            [r * 0.9, r * 0.8],
            [0, r],
            [-r, r * 0.6],
          ]),
          tone(dye),
          { gloss: true },
        );
        seam(
          ink,
          fist.line([
            [-r * 0.5, -r * 0.7],
            [0, -r * 0.1],
            [r * 0.5, r * 0.1],
            [r * 0.7, r * 0.7],
          ]),
          body.size * 0.8,
        );
      },
    }),
  );
