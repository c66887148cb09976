import { lerp } from '../../../art/forms';
import { type Ink, Path, type Pt, tone } from '../../../art/Ink';
import { limbPath } from '../../body';
import type { Part } from '../../Look';
import { broadInHand, onBack } from '../carrying';
import { drape, piece, SWING } from '../drape';
import { COIN_GOLD } from '../materials';

function flower(ink: Ink, [x, y]: Pt, r: number, petals: string, heart: string): void {
  for (let i = 0; i < 5; i++) {
    const turn = (i * Math.PI * 2) / 5 - 1.5;
    ink.flat(Path.circle(x + Math.cos(turn) * r, y + Math.sin(turn) * r, r * 0.78), petals);
  }
  ink.flat(Path.circle(x, y, r * 0.62), heart);
}

/** Three quilts, one over the other. When `unfolded`, they lie behind the fighter and show the body. */
export function quilts([top, middle, low]: readonly [string, string, string], petals: string): Part[] {
  const heap: Part = {
    after: 'neck',
    tail: SWING,
    draw(ink, body) {
      if (body.unfolded) return;
      const { size } = body;
      const at = drape(body, 4.6, 18, 25, 8);
      const layers = [
        [
          low,
          1.2,
          1.96,
          '#ffffff',
          [
            [-0.66, 1.6],
            [0, 1.66],
            [0.6, 1.62],
          ],
        ],
        [
          middle,
          0.62,
          1.46,
          top,
          [
            [-0.74, 1.2],
            [-0.16, 1.3],
            [0.44, 1.16],
            [0.86, 1.34],
          ],
        ],
        [
          top,
          0,
          0.86,
          petals,
          [
            [-0.7, 0.56],
            [0.02, 0.66],
            [0.62, 0.44],
          ],
        ],
      ] as const;
      for (const [color, from, to, dye, flowers] of layers) {
        ink.shape(piece(at, from, to, { puffs: 4 }), tone(color), { gloss: true });
        const seam = [-0.94, -0.5, 0, 0.5, 0.94].map((across) => at(across, to - 0.1));
        ink.line(Path.stroke(seam), tone(color).shade, 0.8 * size);
        for (const [across, down] of flowers) {
          const [x, y] = at(across, down);
          // No flower is drawn half in the ground.
          if (y < -4 * size) flower(ink, [x, y], 1.5 * size, dye, COIN_GOLD);
        }
      }
    },
  };
  const sleeve: Part = {
    after: 'nearArm',
    draw(ink, { near, look, size, unfolded }) {
      if (unfolded) return;
      ink.shape(limbPath(near, look.build.arm * size * 1.5, 0, 0.5, true), tone(top), { gloss: true });
      flower(ink, lerp(near.root, near.joint, 0.6), 1.5 * size, petals, COIN_GOLD);
    },
  };
  /** The quilt that is still rolled up, or all of them once they are thrown off. */
  const roll: Part = {
    after: 'behind',
    draw(ink, body) {
      const back = onBack(body, 24);
      if (body.unfolded) {
        for (const [color, out] of [
          [low, 31],
          [middle, 25],
          [top, 19],
        ] as const) {
          const cape: Pt[] = [
            [8, -2],
            [out * 0.7, -out * 0.9],
            [-out * 0.2, -out * 0.75],
            [-out, -out],
            [-out * 1.1, 2],
            [-out * 0.8, 15],
            [-4, 14],
          ];
          ink.shape(back.blob(cape, 0.15), tone(color), { gloss: true });
        }
        return;
      }
      ink.shape(back.ellipse(-14, 6, 10.5, 9.6), tone(low), { gloss: true });
      const spiral = Array.from({ length: 13 }, (_, i): Pt => {
        const [turn, r] = [i * 0.95, 7.6 - i * 0.54];
        return [-14.4 + Math.cos(turn) * r, 5.6 + Math.sin(turn) * r * 0.92];
      });
      ink.line(back.line(spiral), top, 1.5 * body.size);
    },
  };
  return [roll, heap, sleeve];
}

/** A bubble at the nose of a sleeping fighter. */
export const sleepDrop = (): Part => ({
  after: 'hat',
  draw(ink, { head, face }) {
    if (face !== 'shut' && face !== 'calm') return;
    ink.shape(head.ellipse(12, 3.6, 3.2, 3.5), tone('#cfeaff'), { line: ink.lineWidth * 0.7 });
    ink.flat(head.ellipse(11, 2.2, 0.9, 1.1), '#ffffff');
  },
});

/** A pillow, held by one corner. */
export const pillow = (color: string, stripe: string): Part =>
  broadInHand({ at: [13, 0], radius: 8 }, (ink, hand) => {
    ink.shape(
      hand.blob(
        [
          [-2, -2],
          [6, -6],
          [15, -9],
          [21, -7.4],
          [20.4, 0],
          [22, 7],
          [14, 8],
          [7, 7],
          [2.4, 3],
        ],
        0.13,
      ),
      tone(color),
      { gloss: true },
    );
    for (const x of [9, 15])
      ink.line(
        hand.line([
          [x, -6.4],
          [x + 0.8, 0],
          [x, 6.6],
        ]),
        stripe,
        1.4 * hand.size,
      );
  });

/** Stubble that leaves the mouth visible. */
export const stubble = (color: string): Part => ({
  after: 'head',
  draw(ink, { head }) {
    ink.flat(
      head.blob(
        [
          [-4.6, 0.8],
          [-1.6, 3],
          [2.6, 3],
          [7, 3],
          [6.9, 6],
          [5, 7.4],
          [2, 7.7],
          [-2, 6.3],
          [-4.6, 3.6],
        ],
        0.15,
      ),
      color,
      0.42,
    );
  },
});
