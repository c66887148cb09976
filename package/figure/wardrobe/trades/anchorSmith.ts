import { mix, type Pt, tone } from '../../../art/Ink';
import { limbPath } from '../../body';
import type { Part } from '../../Look';
import { inHand } from '../carrying';
import { inShade } from '../materials';

/** An anchor, held by its upper end. */
export const anchor = (iron: string, tips: string, length = 36): Part =>
  inHand((ink, hand) => {
    ink.shape(
      hand.band(
        Array.from({ length: 8 }, (_, i): Pt => {
          const turn = (i / 7) * Math.PI * 2;
          return [-9 + Math.cos(turn) * 3, Math.sin(turn) * 3];
        }),
        Array.from({ length: 8 }, () => 1.1),
      ),
      tone(mix(iron, '#ffffff', 0.16)),
    );
    ink.shape(
      hand.band(
        [
          [-4.6, -7.4],
          [-4, 0],
          [-4.6, 7.4],
        ],
        [1.4, 1.9, 1.4],
      ),
      tone(tips),
    );
    ink.shape(
      [
        hand.band(
          [
            [-6, 0],
            [length, 0],
          ],
          [1.9, 2.6],
          false,
        ),
        hand.band(
          [
            [length - 12, -17],
            [length - 4, -13],
            [length + 1.4, -6],
            [length + 3, 0],
            [length + 1.4, 6],
            [length - 4, 13],
            [length - 12, 17],
          ],
          [0.8, 2.4, 3.1, 3.6, 3.1, 2.4, 0.8],
        ),
      ],
      tone(iron),
    );
    for (const side of [-1, 1])
      ink.shape(
        hand.polygon([
          [length - 16, side * 18],
          [length - 4, side * 18.6],
          [length - 5, side * 9],
        ]),
        tone(tips),
        { gloss: true },
      );
  });

/** A chain round the hips. */
export const chainBelt = (color: string): Part => ({
  after: 'hips',
  draw(ink, { hips, look }) {
    const { hips: w, belly } = look.build;
    const [from, to] = [-w * 1.06, w * 1.04 + belly * 0.7];
    for (let i = 0; i < 6; i++) {
      const share = i / 5;
      const x = from + (to - from) * share;
      ink.shape(hips.ellipse(x, -3 + Math.sin(share * Math.PI) * 2.2, 2.3, i % 2 ? 1.1 : 1.9), tone(color), {
        line: ink.lineWidth * 0.9,
      });
    }
  },
});

/** A plait wound round the head like rope round a bollard. */
export const ropeCrown = (color: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    const dye = tone(color);
    const at = (share: number, up = 0): Pt => [
      -9.4 + 18.4 * share,
      -3.6 - share * 3 - Math.sin(share * Math.PI) * 2.6 + up,
    ];
    ink.shape(
      head.band(
        [0, 0.33, 0.66, 1].map((share) => at(share)),
        [2.9, 3.2, 3.2, 2.8],
      ),
      dye,
      { gloss: true },
    );
    for (const share of [0.06, 0.27, 0.48, 0.69, 0.9])
      ink.stroke(
        [at(share - 0.07, -2.8), at(share + 0.05), at(share - 0.07, 2.8)].map(([x, y]) => head.at(x, y)),
        dye.line,
        1.7 * head.size,
      );
  },
});

/** A sleeve on the far arm only. */
export const farSleeve = (color: string, to = 0.84): Part => ({
  after: 'farArm',
  draw(ink, { far, look, size }) {
    ink.shape(limbPath(far, look.build.arm * size * 1.2, 0, to, true), tone(inShade(color)));
  },
});
