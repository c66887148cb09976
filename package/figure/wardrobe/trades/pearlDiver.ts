import { lerp } from '../../../art/forms';
import { Path, type Pt, tone } from '../../../art/Ink';
import type { Part } from '../../Look';
import { turnOf } from '../../rig';
import { Space } from '../../Space';
import { above } from '../carrying';
import { STEEL } from '../materials';

/** Oyster shells over the shoulders, their pearl side out. */
export const shells = (color: string, inner: string): Part[] =>
  (['far', 'near'] as const).map((which) => ({
    after: which === 'far' ? 'farArm' : 'front',
    draw(ink, body) {
      const limb = body[which];
      const at = new Space(...limb.root, (turnOf(limb.root, limb.joint) - 90) * 0.5, body.size);
      const rim: Pt[] = [
        [-6.6, 3.4],
        [-8, -2],
        [-4.4, -6.6],
        [1, -7.4],
        [6, -4.6],
        [7.2, 0.6],
        [4.6, 4.6],
        [2, 3],
        [0, 5.8],
        [-2.6, 3.4],
      ];
      ink.shape(at.blob(rim, 0.13), tone(color), { gloss: true });
      for (const x of [-5, -1.4, 2.4, 5])
        ink.line(
          at.line([
            [x * 0.4, -5],
            [x, 2.4],
          ]),
          inner,
          0.9 * at.size,
        );
    },
  }));

/** A full net bag at the thigh. */
export const netBag = (load: string): Part => ({
  after: 'hips',
  draw(ink, { hips, size, drag }) {
    const bag = above(hips.at(-6.4 + drag[0] * 0.3, 6.4), 8, size);
    for (const [x, y] of [
      [-3, 1],
      [2.6, 2],
      [-0.4, 4.6],
      [0, -1.6],
    ])
      ink.shape(bag.ellipse(x, y, 3.4, 2.8), tone(load), { line: ink.lineWidth * 0.7 });
    for (const x of [-4, 0, 4])
      ink.line(
        bag.line([
          [x * 0.2, -6],
          [x, 1],
          [x * 0.4, 7],
        ]),
        '#f2c23c',
        0.7 * size,
      );
  },
});

/** A pearl, held up when she opens her hand. */
export const pearl = (): Part => ({
  after: 'farArm',
  draw(ink, { far, size, unfolded }) {
    if (!unfolded) return;
    const at = above([far.end[0], far.end[1] - 6 * size], 5, size);
    ink.shape(at.ellipse(0, 0, 4.6), tone('#f4ecf6'), { gloss: true });
    ink.flat(at.ellipse(1.2, -1.4, 1.3), '#ffffff');
  },
});

/** A knife as broad as an oyster. */
export const pearlKnife = (length = 19): Part => ({
  after: 'held',
  draw(ink, { hand }) {
    ink.shape(
      hand.band(
        [
          [-5, 0],
          [3, 0],
        ],
        [1.4, 1.3],
      ),
      tone('#f2c23c'),
    );
    ink.shape(
      hand.blob(
        [
          [3, -2.6],
          [length * 0.5, -4.4],
          [length * 0.86, -3.6],
          [length, 0.4],
          [length * 0.8, 3.4],
          [3, 2.4],
        ],
        0.14,
      ),
      tone(STEEL),
      { gloss: true },
    );
    ink.line(
      hand.line([
        [5, 0.6],
        [length * 0.84, 0.4],
      ]),
      '#17b8d4',
      1.1 * hand.size,
    );
  },
});

/** Bright seams along a tight diving suit. */
export const seams = (color: string): Part[] =>
  (['legs', 'trunk'] as const).map((after) => ({
    after,
    draw(ink, { front, chest, look, size }) {
      if (after === 'legs') {
        ink.line(
          Path.stroke([front.root, front.joint, lerp(front.joint, front.end, 0.85)]),
          color,
          1.2 * size,
        );
        return;
      }
      const s = look.build.shoulders;
      ink.line(
        chest.line([
          [-s * 0.5, -1],
          [s * 0.2, 5],
          [s * 0.3, 14],
        ]),
        color,
        1.3 * size,
      );
    },
  }));
