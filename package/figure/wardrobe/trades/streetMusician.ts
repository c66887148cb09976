import { mix, Path, type Pt, tone } from '../../../art/Ink';
import { limbPath } from '../../body';
import type { Part } from '../../Look';
import { inHand, onBack } from '../carrying';
import { BRASS, WOOD } from '../materials';

/** A lute like a full moon on the back, its neck over the shoulder. */
export const moonLute = (wood: string, trim: string, radius = 17): Part => ({
  after: 'behind',
  draw(ink, body) {
    const back = onBack(body, radius + 14).pin(-12, 5, -24);
    const r = radius;
    ink.shape(
      back.band(
        [
          [0, -r + 2],
          [0, -r - 15],
          [-1.4, -r - 19],
          [-5, -r - 22],
        ],
        [2.3, 2, 2.3, 1.5],
      ),
      tone(WOOD),
    );
    for (const [side, y] of [
      [-1, -r - 12],
      [1, -r - 14.4],
      [-1, -r - 16.6],
    ])
      ink.shape(
        back.band(
          [
            [side * 1.6, y],
            [side * 6, y - 0.6],
          ],
          [0.8, 1.3],
        ),
        tone(trim),
        { line: ink.lineWidth * 0.8 },
      );
    ink.shape(back.ellipse(0, 0, r), tone(mix(wood, '#3a1420', 0.5)));
    ink.shape(back.ellipse(0.6, -0.4, r * 0.87), tone(wood), { gloss: true, line: ink.lineWidth * 0.7 });
    ink.shape(back.ellipse(0, -3.4, r * 0.24), tone('#3a1a28'), { line: ink.lineWidth * 0.6 });
    ink.line(back.ellipse(0, -3.4, r * 0.36), trim, 0.9 * back.size);
    for (const x of [-1.5, 0, 1.5])
      ink.line(
        back.line([
          [x * 1.3, r * 0.56],
          [x, -r - 14],
        ]),
        '#ffffff',
        0.5 * back.size,
      );
    ink.shape(
      back.band(
        [
          [-4.4, r * 0.56],
          [4.4, r * 0.56],
        ],
        [1.2, 1.2],
      ),
      tone('#3a1a28'),
      { line: ink.lineWidth * 0.6 },
    );
  },
});

/** A bow for strings, held like a rapier. */
export const fiddleBow = (color: string, length = 36): Part =>
  inHand((ink, hand) => {
    ink.line(
      hand.line([
        [1, 2.4],
        [length - 1, 0.4],
      ]),
      '#2a2430',
      1.7 * hand.size,
    );
    ink.line(
      hand.line([
        [1, 2.4],
        [length - 1, 0.4],
      ]),
      '#f4f0ff',
      0.9 * hand.size,
    );
    ink.shape(
      hand.band(
        [
          [-5, 0],
          [length * 0.4, -1.6],
          [length * 0.8, -2.2],
          [length, 0.4],
        ],
        [1.2, 0.9, 0.8, 0.6],
      ),
      tone(color),
    );
    ink.shape(hand.ellipse(3, 0.4, 1.8, 4), tone(BRASS), { gloss: true });
  });

/** Stockings with rings. */
export const stockings = (ground: string, rings: string): Part => ({
  after: 'legs',
  draw(ink, body) {
    for (const which of ['back', 'front'] as const) {
      const limb = body[which];
      const shade = (color: string) => (which === 'back' ? mix(color, '#231a44', 0.26) : color);
      const width = body.look.build.leg * body.size;
      ink.shape(limbPath(limb, width * 1.08, 0.5), tone(shade(ground)));
      const [[ax, ay], [bx, by]] = [limb.joint, limb.end];
      const long = Math.hypot(bx - ax, by - ay) || 1;
      const [nx, ny] = [-(by - ay) / long, (bx - ax) / long];
      for (const [share, wide] of [
        [0.18, 0.86],
        [0.48, 0.86],
        [0.78, 0.66],
      ]) {
        const [x, y] = [ax + (bx - ax) * share, ay + (by - ay) * share];
        const out = width * wide;
        ink.line(
          Path.open([
            [x - nx * out, y - ny * out],
            [x + nx * out, y + ny * out],
          ]),
          shade(rings),
          1.9 * body.size,
        );
      }
    }
  },
});

/** A kerchief round the hips, its corner hung with coins. */
export const hipKerchief = (color: string, coin: string): Part => ({
  after: 'hips',
  draw(ink, { hips, look, drag }) {
    const wide = look.build.hips;
    const corner: Pt = [-wide * 0.5 + drag[0] * 0.4, 11];
    const edge: Pt[] = [[-wide * 1.5, -2.6], [-wide * 1.3, 3.4], corner, [wide * 0.5, 3], [wide * 1.3, -3.4]];
    ink.shape(hips.blob([...edge, [0, -4.4]], 0.06), tone(color), { gloss: true });
    for (const [x, y] of [edge[1], [(edge[1][0] + corner[0]) / 2, 7.6], corner, [0.2, 6.8], edge[3]] as Pt[])
      ink.shape(hips.ellipse(x, y + 0.6, 1.35), tone(coin), { line: ink.lineWidth * 0.6 });
  },
});

/** Two rows of buttons. */
export const buttons = (color: string, rows: readonly number[] = [2, 6, 10]): Part => ({
  after: 'hips',
  draw(ink, { chest, look }) {
    const wide = look.build.waist;
    for (const y of rows)
      for (const x of [wide * 0.1, wide * 0.8]) ink.flat(chest.ellipse(x, y, 0.95), color);
  },
});
