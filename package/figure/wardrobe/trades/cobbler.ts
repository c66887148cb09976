import { type Ink, mix, Path, type Pt, tone } from '../../../art/Ink';
import { footSpace, limbPath, toeSpace } from '../../body';
import type { Part } from '../../Look';
import { BALL } from '../../rig';
import type { Space } from '../../Space';
import { inHand } from '../carrying';
import { NIGHT, STEEL } from '../materials';

/** An ankle boot with its toes to the right. Its opening is at 0, 0. */
function shoe(ink: Ink, at: Space, color: string): void {
  ink.shape(
    at.blob(
      [
        [-2.6, -0.6],
        [2.2, -0.8],
        [2.6, 3],
        [6.4, 4.4],
        [7.2, 7.2],
        [-2.8, 7.2],
      ],
      0.12,
    ),
    tone(color),
    { line: ink.lineWidth * 0.9 },
  );
  ink.line(
    at.line([
      [-2.8, 6.4],
      [7, 6.4],
    ]),
    '#3a2420',
    1.1 * at.size,
  );
}

/** Shoes on a string round the hips, toes down. They swing like a skirt. */
export function shoeGarland(colors: readonly string[]): Part[] {
  const row = (after: Part['after'], from: number, to: number, dyes: readonly string[]): Part => ({
    after,
    draw(ink, { hips, drag, size }) {
      // From front to back, so that every toe is seen.
      for (let i = dyes.length - 1; i >= 0; i--) {
        const share = i / (dyes.length - 1);
        const [x, y] = [from + (to - from) * share, -3.4 + Math.sin(share * Math.PI) * 2.4];
        const at = hips.pin(x, y, 88 - share * 62 - drag[0] * 4, 1.34);
        shoe(ink, at, after === 'behind' ? mix(dyes[i], NIGHT, 0.3) : dyes[i]);
      }
      if (after === 'behind') return;
      const string = hips.line([
        [from - 1, -4.4],
        [(from + to) / 2, -1.6],
        [to + 2, -4.6],
      ]);
      ink.line(string, '#3a2420', 3 * size);
      ink.line(string, '#f4e3b8', 1.5 * size);
    },
  });
  const half = Math.floor(colors.length / 2);
  return [row('behind', -13, 8, colors.slice(0, half)), row('hips', -9.4, 9, colors.slice(half))];
}

/** One old boot, size unknown, patched at the toe. */
export const oldBoot = (color: string): Part =>
  inHand((ink, hand) => {
    const at = hand.pin(0, 0, 0, 3);
    shoe(ink, at, color);
    ink.shape(at.ellipse(4.6, 5, 1.3, 1), tone('#e3a72f'), { line: ink.lineWidth * 0.7 });
    for (const y of [0.6, 1.8, 3])
      ink.line(
        at.line([
          [0.6, y],
          [2.5, y + 0.5],
        ]),
        '#f4e3b8',
        0.45 * at.size,
      );
  });

/** Two boots in different colours. */
export const oddBoots = (front: string, back: string): Part => ({
  after: 'legs',
  draw(ink, body) {
    const { build } = body.look;
    for (const which of ['back', 'front'] as const) {
      const limb = body[which];
      const dye = tone(which === 'back' ? mix(back, NIGHT, 0.16) : front);
      const size = body.size * build.foot;
      const [foot, toes] = [footSpace(limb, size), toeSpace(limb, size)];
      const at = (x: number, y: number): Pt =>
        x > BALL[0] ? toes.at(x - BALL[0], y - BALL[1]) : foot.at(x, y);
      const sole = Path.blob(
        [
          at(-3.4, -3.4),
          at(2.8, -3.6),
          at(6.6, -1.2),
          at(8.9, 1.2),
          at(8.2, 2.9),
          at(0.6, 2.7),
          at(-4.2, 2.9),
        ],
        0.13,
      );
      ink.shape(limbPath(limb, build.leg * body.size * 1.2, 0.66), dye);
      ink.shape(sole, dye, { gloss: true });
      ink.line(Path.stroke([at(-3.8, 2.4), at(4.5, 2.4), at(8.2, 2.4)]), '#2a1c20', 1.1 * size);
    }
  },
});

/** Nails between the lips, ready for the next sole. */
export const nails = (): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    for (const [y, long] of [
      [3.6, 4.6],
      [4.8, 5],
      [6, 4],
    ])
      ink.line(
        head.line([
          [6.6, 4.6 + (y - 4.6) * 0.4],
          [6.6 + long, y],
        ]),
        '#eef4fa',
        0.8 * head.size,
      );
  },
});

/** A bun as big as a loaf, and an awl right through it. */
export const awlBun = (hair: string, grip: string): Part => ({
  after: 'behind',
  draw(ink, { head }) {
    const awl = head.pin(-5.4, -10.4, -40);
    ink.shape(
      awl.band(
        [
          [-11.4, 0],
          [9, 0],
        ],
        [0.7, 0.3],
      ),
      tone(STEEL),
      { line: ink.lineWidth * 0.8 },
    );
    ink.shape(awl.ellipse(-10.4, 0, 3.2, 2), tone(grip));
    ink.shape(awl.ellipse(0, 0, 5.4, 5), tone(hair), { gloss: true });
  },
});
