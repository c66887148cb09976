import { Path, type Pt, tone } from '../../../art/Ink';
import type { Part } from '../../Look';
import { Space } from '../../Space';
import { GOLD, SILVER } from '../materials';
import { links } from './silk';

/** A pheasant's tail feather on the crown, as long as a spear. A snapped one hangs by a thread. */
export const plume = (
  color: string,
  {
    length = 60,
    root = [-1, -9] as Pt,
    rise = [-0.3, -0.95] as Pt,
    bow = 0.85,
    bars = '',
    snapped = false,
  } = {},
): Part => ({
  after: 'hat',
  draw(ink, { head, drag, size }) {
    const [x, y] = head.at(...root);
    const [ux, uy] = new Space(0, 0, head.turn * 0.5).at(...rise);
    // The feather bends back under its own weight, and further in a leap.
    const bowed = [0, 1, 2, 3, 4, 5].map((i): Pt => {
      const [up, bent] = [(length / 5) * i * size, i * i * size];
      return [
        x + ux * up - bow * bent + drag[0] * i * i * 0.22,
        y + uy * up + bow * 1.2 * bent + drag[1] * i * i * 0.22,
      ];
    });
    const feather = (points: readonly Pt[], widths: readonly number[]) => {
      ink.shape(
        Path.band(
          points,
          widths.map((width) => width * size),
        ),
        tone(color),
      );
      if (!bars) return;
      for (let i = 1; i < points.length; i++) {
        const [[ax, ay], [bx, by]] = [points[i - 1], points[i]];
        const long = Math.hypot(bx - ax, by - ay) || 1;
        const [ux, uy] = [((bx - ax) / long) * size, ((by - ay) / long) * size];
        for (const share of i === 1 ? [] : [0.2]) {
          const [x, y] = [ax + (bx - ax) * share, ay + (by - ay) * share];
          // The barbs point to the tip.
          ink.line(
            Path.open([
              [x - uy * 1.5 - ux, y + ux * 1.5 - uy],
              [x + ux, y + uy],
              [x + uy * 1.5 - ux, y - ux * 1.5 - uy],
            ]),
            bars,
            0.9 * size,
          );
        }
      }
    };
    if (!snapped) {
      feather(bowed, [0.9, 1.6, 2, 2, 1.6, 0.3]);
      return;
    }
    const [kx, ky] = bowed[2];
    const side = Math.sign(rise[0]);
    const hung = [0, 1, 2, 3].map((i): Pt => [kx + side * (i * 4 - i * i * 0.6) * size, ky + i * 7 * size]);
    feather(hung, [1.3, 2.1, 1.8, 0.3]);
    feather(bowed.slice(0, 3), [0.9, 1.7, 2]);
  },
});

/** A band with pearls on wires, the largest over the brow. */
export const pearlBand = (color: string, pearl: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    ink.shape(
      head.blob(
        [
          [8.3, -4.4],
          [7.6, -8],
          [3.4, -9.6],
          [-3, -10],
          [-7.8, -6.6],
          [-9, -2.4],
          [-5, -4.6],
          [2, -6],
        ],
        0.12,
      ),
      tone(color),
      { gloss: true },
    );
    for (const [x, y, r] of [
      [-8.4, -8, 1.8],
      [-4.6, -11.6, 2],
      [0, -13, 2.2],
      [8.2, -10, 1.8],
      [4.6, -12.4, 2.6],
    ])
      ink.shape(head.ellipse(x, y, r), tone(pearl), { line: ink.lineWidth * 0.8 });
  },
});

/** A sabre as thin as a reed, for either hand. */
export const thinSabre = (
  grip: string,
  { length = 27, steel = SILVER, notched = false, inFarHand = false, turn = -62 } = {},
): Part => ({
  after: inFarHand ? 'farArm' : 'held',
  inFarHand,
  draw(ink, body) {
    // The far sabre points up and back over the wrist.
    const hand = inFarHand ? body.farHand.pin(0, 0, turn) : body.hand;
    const edge: Pt[] = notched
      ? [
          [length * 0.8, -1.4],
          [length * 0.66, -0.4],
          [length * 0.6, 1],
          [length * 0.42, 0],
          [length * 0.34, 1.5],
        ]
      : [
          [length * 0.8, -1.2],
          [length * 0.5, 1],
        ];
    ink.shape(
      hand.polygon([[3, -1.5], [length * 0.5, -2], [length * 0.8, -3.4], [length, -6], ...edge, [3, 1.5]]),
      tone(steel),
    );
    ink.shape(
      hand.band(
        [
          [-4.4, 0],
          [3, 0],
        ],
        [1.1, 1.1],
      ),
      tone(grip),
    );
    ink.shape(hand.ellipse(3.2, 0, 1.2, 2.6), tone(GOLD), { line: ink.lineWidth * 0.8 });
  },
});

/** Patches that are sewn on with large stitches, and holes that moths have eaten. */
export const patches = (colors: readonly string[], hole: string): Part => ({
  after: 'hips',
  draw(ink, { hips, chest, size }) {
    const places: readonly (readonly [Space, number, number, number])[] = [
      [hips, 3.4, 5, 14],
      [hips, -4, 9, -16],
      [chest, 2.4, 8, 8],
    ];
    places.forEach(([where, x, y, turn], i) => {
      const patch = where.pin(x, y, turn);
      ink.shape(
        patch.polygon([
          [-3, -2.8],
          [3, -2.4],
          [2.7, 2.8],
          [-2.8, 2.6],
        ]),
        tone(colors[i % colors.length]),
        { line: ink.lineWidth * 0.8 },
      );
      ink.line(
        patch.line([
          [-4, 0],
          [-2, 0],
        ]),
        '#fff6e0',
        0.8 * size,
      );
    });
    for (const [x, y] of [
      [0, 10.4],
      [6, 10],
    ])
      ink.flat(hips.ellipse(x, y, 1.3, 1.6), hole);
  },
});

/** A cape with moth holes and a ragged hem. */
export const mothCape = (color: string, lining: string, length = 34): Part => ({
  after: 'behind',
  tail: {
    name: 'cape',
    links: links(length, 4),
    fall: [-0.44, 0.9],
    weight: 0.9,
    root: ({ chest }) => chest.at(-3, 0),
  },
  draw(ink, { tails, chest, size, look }) {
    const spine = tails.cape;
    const side = (out: number): Pt[] =>
      spine.slice(1).map(([x, y], i) => {
        const [px, py] = spine[i];
        const long = Math.hypot(x - px, y - py) || 1;
        const far = out * (0.6 + i * 0.17) * size;
        return [x + ((y - py) / long) * far, Math.min(-1.4 * size, y - ((x - px) / long) * far)];
      });
    const [left, right] = [side(-10), side(9)];
    const [[lx, ly], [rx, ry]] = [left[3], right[3]];
    // The hem hangs in tongues.
    const hem = [0.2, 0.38, 0.5, 0.66, 0.84].map(
      (share, i): Pt => [
        rx + (lx - rx) * share,
        Math.min(-size, ry + (ly - ry) * share + (i % 2 ? 3 : -8) * size),
      ],
    );
    const shoulders = look.build.shoulders;
    ink.shape(
      Path.blob(
        [
          chest.at(shoulders * 0.7, -2.2),
          ...right,
          ...hem,
          ...left.reverse(),
          chest.at(-shoulders * 1.15, -1),
        ],
        0.07,
      ),
      tone(color),
    );
    for (const [i, aside, r] of [
      [2, -5, 1.7],
      [3, -2, 2.2],
      [3, -8, 1.3],
    ]) {
      const [x, y] = spine[i];
      ink.flat(Path.circle(x + aside * size, y - 2 * size, r * size, r * 1.2 * size), lining);
    }
  },
});
