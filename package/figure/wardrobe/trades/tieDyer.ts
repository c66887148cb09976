import { type Ink, Path, type Pt, tone } from '../../../art/Ink';
import type { Part } from '../../Look';
import { Space } from '../../Space';

/** Draws dye that has run out from a knot in rays. */
function burst(ink: Ink, at: Space, r: number, dye: string, ground: string): void {
  const star = (far: number, near: number) =>
    at.polygon(
      Array.from({ length: 18 }, (_, i): Pt => {
        const reach = i % 2 ? near : far;
        return [Math.cos((i * Math.PI) / 9) * reach, Math.sin((i * Math.PI) / 9) * reach];
      }),
    );
  ink.flat(star(r, r * 0.66), dye);
  ink.flat(star(r * 0.5, r * 0.26), ground);
}

/** A dress that is tied off in bundles, each with its rings of dye. */
export const tiedSkirt = (color: string, dyes: readonly [string, string], string: string): Part => ({
  after: 'hips',
  draw(ink, { hips, front, back, size, drag }) {
    const knees: Pt = [(front.joint[0] + back.joint[0]) / 2, (front.joint[1] + back.joint[1]) / 2];
    const spread = Math.min(7, Math.abs(front.joint[0] - back.joint[0]) / size / 2.6);
    const turn = (Math.atan2(knees[0] - hips.x, Math.max(4 * size, knees[1] - hips.y)) * -180) / Math.PI;
    const cloth = new Space(hips.x, hips.y, turn * 0.7, size);
    const [dx, dy] = [drag[0] / size, drag[1] / size];
    const bundles = [
      [-10.4 - spread * 0.6, 8, 5.6],
      [10 + spread * 0.6, 7.6, 5.4],
      [-4 - spread * 0.3, 12, 5.8],
      [4.6 + spread * 0.3, 12, 5.8],
    ] as const;
    const wide = 12 + spread * 0.5;
    const outline = [
      cloth.at(-6, -4),
      cloth.at(6, -4),
      cloth.at(wide, 6),
      cloth.at(5, 11),
      cloth.at(-5, 11),
      cloth.at(-wide, 6),
    ];
    ink.shape(
      Path.blob(
        outline.map(([x, y]): Pt => [x, Math.min(y, -1.5 * size)]),
        0.14,
      ),
      tone(color),
    );
    bundles.forEach(([x, y, r], i) => {
      const at = cloth.pin(x + dx * 0.6, y + dy * 0.6);
      if (at.y > -r * size) return;
      ink.shape(at.ellipse(0, 0, r), tone(color));
      burst(ink, at, r * 0.92, dyes[i % 2], color);
    });
    for (const [x, y] of [
      [-7, 3.4],
      [7, 3.2],
      [0, 6.4],
    ]) {
      ink.line(
        cloth.line([
          [x - 2.4, y - 0.8],
          [x, y],
          [x + 2.4, y - 0.8],
        ]),
        string,
        1.5 * size,
      );
    }
  },
});

/** A bundle of cloth that is tied up for dyeing. */
export const tiedBundle = (color: string, dyes: readonly [string, string], string: string): Part => ({
  after: 'held',
  draw(ink, { hand, size }) {
    const [left, right] = [-1, 1].map((side): Pt[] => [
      [side * 2.4, -15],
      [side * 8, -23],
    ]);
    ink.shape(hand.blob([...left, [0, -20], ...right.reverse()], 0.1), tone(color));
    ink.shape(hand.ellipse(0, 0, 16), tone(color), { gloss: true });
    burst(ink, hand.pin(0, 0), 14, dyes[0], color);
    burst(ink, hand.pin(0, 0), 7.6, dyes[1], color);
    ink
      .line(
        hand.line([
          [-4, -15],
          [0, -14],
          [4, -15],
        ]),
        '#2a1c28',
        3.6 * size,
      )
      .line(
        hand.line([
          [-4, -15],
          [0, -14],
          [4, -15],
        ]),
        string,
        2 * size,
      );
  },
});

/** Rings of dye that burst out of a point, on the trunk. */
export const burstDye = (dyes: readonly [string, string]): Part => ({
  after: 'trunk',
  draw(ink, { chest }) {
    burst(ink, chest.pin(1.6, 6.6), 5.2, dyes[1], dyes[0]);
  },
});

/** String from one hand to the other, as for a cat's cradle. */
export const cradle = (color: string, bead: string): Part => ({
  after: 'front',
  draw(ink, { hand, farHand, size }) {
    const slack = Math.max(0, 24 * size - Math.hypot(hand.x - farHand.x, hand.y - farHand.y));
    for (const [from, to, drop] of [
      [-2, 1.6, 0.9],
      [1.6, -1.6, 0.3],
    ]) {
      const middle: Pt = [
        (hand.x + farHand.x) / 2,
        Math.min(-2 * size, (hand.y + farHand.y) / 2 + slack * drop),
      ];
      const way: Pt[] = [[hand.x, hand.y + from * size], middle, [farHand.x, farHand.y + to * size]];
      ink.line(Path.stroke(way), '#2a1c28', 1.9 * size);
      ink.line(Path.stroke(way), color, 1 * size);
      ink.shape(Path.circle(middle[0], middle[1], 1.9 * size), tone(bead), { line: ink.lineWidth * 0.7 });
    }
  },
});
