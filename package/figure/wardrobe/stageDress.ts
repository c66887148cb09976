import { type Ink, mix, n, Path, type Pt, tone } from '../../art/Ink';
import { footSpace, limbPath, toeSpace, trunk } from '../body';
import type { Body, Part } from '../Look';
import { turnOf } from '../rig';
import { Space } from '../Space';
import { onBack } from './tools';

/*
 * What hangs in a player's trunk: made to be read from the last row.
 */

const STEEL = '#e4ecf6';
const GOLD = '#f5b921';

const far = (color: string): string => mix(color, '#231a44', 0.26);
const links = (length: number, count = 5): number[] => Array.from({ length: count }, () => length / count);

/** The cloud collar of heroes: lobes that lie over both shoulders. */
export const cloudCollar = (color: string, inner: string, { wide = 1, deep = 8 } = {}): Part => ({
  after: 'nearArm',
  draw(ink, { chest, look }) {
    const across = (look.build.shoulders + 3.4) * wide;
    const lobes = (share: number): Pt[] => {
      const points: Pt[] = [];
      const step = 200 / 5;
      for (let i = 0; i < 5; i++)
        for (const [at, r] of [
          [0.02, 0.74],
          [0.25, 1],
          [0.5, 1.08],
          [0.75, 1],
        ]) {
          const turn = ((-10 + (i + at) * step) * Math.PI) / 180;
          points.push([
            0.6 + Math.cos(turn) * r * across * share,
            -0.4 + Math.sin(turn) * r * deep * share - (1 - share),
          ]);
        }
      return [...points, [-across * 0.7 * share, -2.2 * share], [-2.6, -3], [4, -1.4]];
    };
    ink.shape(chest.blob(lobes(1), 0.15), tone(color), { gloss: true });
    ink.shape(chest.blob(lobes(0.64), 0.15), tone(inner), { line: ink.lineWidth * 0.7 });
  },
});

/** A diadem under an arch of pompoms, the last ones trembling on wires. */
export const pompomCrown = (color: string, other: string, band = GOLD): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    const ball = (turn: number, r: number, size: number, dye: string) => {
      const angle = (turn * Math.PI) / 180;
      ink.shape(head.ellipse(-0.6 + Math.cos(angle) * r, -2 + Math.sin(angle) * r, size), tone(dye), {
        line: ink.lineWidth * 0.8,
      });
    };
    for (const turn of [-142, -108, -72, -38]) ball(turn, 15.6, 2.7, other);
    for (const turn of [-172, -148, -124, -56, -32, -8]) ball(turn, 11, 3.1, color);
    ball(-90, 12, 4.2, color);
    ink.shape(
      head.blob(
        [
          [8, -5.2],
          [7, -8.4],
          [3.6, -9],
          [2, -11.6],
          [-0.6, -9.6],
          [-6.6, -7.4],
          [-8.6, -3.4],
          [-5, -5],
          [1, -6.4],
        ],
        0.1,
      ),
      tone(band),
      { gloss: true },
    );
  },
});

/** Toes that curl upwards. */
export const curledToes = (color: string): Part => ({
  after: 'legs',
  draw(ink, body) {
    for (const which of ['back', 'front'] as const) {
      const toes = toeSpace(body[which], body.size * body.look.build.foot);
      ink.shape(
        toes.band(
          [
            [1, -0.6],
            [4.6, -1],
            [6, -3.6],
            [4.2, -5],
          ],
          [1.9, 1.4, 1, 0.7],
        ),
        tone(which === 'back' ? far(color) : color),
      );
    }
  },
});

/** Boots for generals: white soles as thick as a brick. */
export const highSoles = (color: string, sole = '#fbf6ea'): Part => ({
  after: 'legs',
  draw(ink, body) {
    for (const which of ['back', 'front'] as const) {
      const [leather, white] = which === 'back' ? [far(color), far(sole)] : [color, sole];
      ink.shape(limbPath(body[which], body.look.build.leg * body.size * 1.3, 0.6), tone(leather));
      const foot = footSpace(body[which], body.size * body.look.build.foot);
      ink.shape(
        foot.blob(
          [
            [-4.4, -0.6],
            [2, -0.4],
            [8.8, 0],
            [8.4, 2.9],
            [2, 2.9],
            [-4, 2.9],
          ],
          0.07,
        ),
        tone(white),
      );
    }
  },
});

/** Sleeves whose mouths hang down from the wrists, lined in another colour. */
export function wideSleeves(color: string, lining: string, { deep = 15, from = 0.25 } = {}): Part[] {
  return (['far', 'near'] as const).map(
    (which): Part => ({
      after: which === 'far' ? 'farArm' : 'nearArm',
      draw(ink, { [which]: { joint, end }, size, drag }) {
        const along = (share: number, x = 0, y = 0): Pt => [
          joint[0] + (end[0] - joint[0]) * share + x * size,
          joint[1] + (end[1] - joint[1]) * share + y * size,
        ];
        const low = (share: number, down: number): Pt => {
          const [x, y] = along(share, 0, down);
          return [x + drag[0], Math.min(y + drag[1], -size)];
        };
        const [cloth, inside] = which === 'far' ? [far(color), far(lining)] : [color, lining];
        const shape = [
          along(from, 0, -3),
          along(0.92, 0, -3.2),
          low(1, deep),
          low(0.5, deep * 0.86),
          along(from, 0, 3),
        ];
        ink.shape(Path.blob(shape, 0.09), tone(cloth));
        ink.line(Path.stroke([low(1, deep - 1.6), low(0.52, deep * 0.86 - 1.8)]), inside, 2.2 * size);
      },
    }),
  );
}

/** One sleeve of silk, three times as long as the arm in it. It hangs and follows, until she lets go. */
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
    const thrown = body.face === 'shout';
    const wave = which === 'far' ? -4 : 4;
    const points = thrown
      ? [0, 0.2, 0.4, 0.6, 0.8, 1].map((share) =>
          arm.at(share * length, Math.sin(share * 7) * wave * (0.4 + share)),
        )
      : body.tails[`${which}Sleeve`];
    const dye = which === 'far' ? far(color) : color;
    const widths = [3.6, 4.2, 4.2, 4.4, 4.8, 5.2].map((width) => width * body.size * (thrown ? 0.8 : 0.92));
    const line = [arm.at(-5, 0), ...points.slice(0, 6)].map(
      ([x, y], i): Pt => [x, Math.min(y, -(widths[Math.min(5, i)] ?? 0) * 0.7)],
    );
    ink.shape(Path.band(line, [3 * body.size, ...widths], false), tone(dye));
    ink.line(Path.stroke(line.slice(1, 6)), tone(dye).shade, 0.9 * body.size, 0.8);
  },
});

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
    // Its own weight bows it back, and a leap bends it further.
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
          // Barbs point to the tip.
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

/** Wings on the head, one to each side. */
export const headWings = (color: string, tip: string, band = GOLD): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    const wing = (side: 1 | -1, size: number, x: number, y: number) => {
      const at = (px: number, py: number): Pt => [x + px * side * size, y + py * size];
      ink.shape(
        head.blob(
          [
            at(0, 2),
            at(5, 1),
            at(9, 0.4),
            at(7.4, -2),
            at(14, -4),
            at(11, -6),
            at(18.4, -11),
            at(14, -11.4),
            at(19.4, -18.6),
            at(9, -14),
            at(2, -7),
            at(-2, -2),
          ],
          0.08,
        ),
        tone(color),
        { gloss: true },
      );
      for (const [ax, ay, bx, by] of [
        [3, -1.6, 11, -4.4],
        [4, -4.4, 14.4, -11],
      ])
        ink.line(head.line([at(ax, ay), at(bx, by)]), tip, 1.2 * head.size * size);
    };
    wing(1, 0.72, 5.4, -7.4);
    ink.shape(
      head.blob(
        [
          [8.2, -4.6],
          [7.2, -8.4],
          [0, -10.8],
          [-6.8, -8.6],
          [-8.8, -3],
          [-4, -5],
          [2, -6],
        ],
        0.13,
      ),
      tone(band),
      { gloss: true },
    );
    wing(-1, 1, -3.4, -5);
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

/** Four pennants on the back: this is an army. */
export const backFlags = (color: string, rim: string, length = 36): Part => ({
  after: 'behind',
  draw(ink, body) {
    const back = onBack(body, 10);
    const poles = (bend: number) =>
      [-66, -96, -126, -156].map((turn) => back.pin(-3, 3, turn - Math.sign(back.turn) * bend));
    const isFree = (pole: Space) => pole.at(length + 4, 0)[1] < 0 && pole.at(length * 0.58, -19)[1] < 0;
    // Whoever lies on them bends them up.
    const bend = [0, 15, 30, 45, 60, 75].find((by) => poles(by).every(isFree)) ?? 90;
    for (const pole of poles(bend)) {
      ink.shape(
        pole.band(
          [
            [2, 0],
            [length + 4, 0],
          ],
          [0.8, 0.5],
        ),
        tone(GOLD),
      );
      const cloth = (out: number): Pt[] => [
        [length + out * 0.3, out * 0.4],
        [length * 0.42 - out, out * 0.4],
        [length * 0.58, -17 - out * 1.6],
      ];
      ink.shape(pole.polygon(cloth(0.6)), tone(rim));
      ink.flat(pole.polygon(cloth(-2.2)), color);
      ink.flat(pole.ellipse(length * 0.66, -5.6, 2), rim);
    }
  },
});

/** Round plates over both shoulders, their rims beaded. */
export const shoulderPlates = (color: string, rim: string, size = 1): Part[] =>
  (['far', 'near'] as const).map(
    (which): Part => ({
      after: which === 'far' ? 'farArm' : 'nearArm',
      draw(ink, body) {
        const { root, joint } = body[which];
        const arm = new Space(root[0], root[1], turnOf(root, joint) - 90, body.size * size);
        const [plate, edge] = which === 'far' ? [far(color), far(rim)] : [color, rim];
        for (const [y, wide] of [
          [6.4, 5],
          [3, 5.8],
          [-0.4, 6],
        ])
          ink.shape(
            arm.blob(
              [
                [-wide, y],
                [-wide * 0.8, y - 4],
                [0, y - 5.4],
                [wide * 0.8, y - 4],
                [wide, y],
                [wide * 0.5, y + 2.4],
                [-wide * 0.5, y + 2.4],
              ],
              0.15,
            ),
            tone(plate),
            { gloss: true },
          );
        for (const x of [-4.2, -1.4, 1.4, 4.2]) ink.flat(arm.ellipse(x, 7.4, 1.1), edge);
      },
    }),
  );

/** A belt as high as a hand, with a tiger's stripes. */
export const tigerBelt = (color: string, stripe = '#1c1420'): Part => ({
  after: 'hips',
  draw(ink, { hips, look, size }) {
    const { hips: wide, belly } = look.build;
    const [l, r] = [-wide * 1.2, wide * 1.2 + belly];
    ink.shape(
      hips.blob(
        [
          [l, -6.4],
          [(l + r) / 2, -5.6],
          [r, -6.6],
          [r, -0.6],
          [(l + r) / 2, 0.4],
          [l, -0.4],
        ],
        0.1,
      ),
      tone(color),
      { gloss: true },
    );
    for (const share of [0.16, 0.36, 0.56, 0.76, 0.94]) {
      const x = l + (r - l) * share;
      ink.stroke([hips.at(x - 1, -6), hips.at(x + 0.6, -3), hips.at(x - 0.6, -0.4)], stripe, 2.1 * size);
    }
  },
});

/** Long tongues of padded armour over the legs. */
export const armourSkirt = (color: string, rim: string, length = 18): Part => ({
  after: 'hips',
  draw(ink, { hips, front, back, size, look, drag }) {
    const wide = look.build.hips;
    const tongue = (root: number, knee: Pt, dye: string) => {
      const top = hips.at(root, -3);
      const turn = turnOf(top, [knee[0] + drag[0], knee[1]]) * 0.7 + 90 * 0.3 - 90;
      const panel = new Space(top[0], top[1], turn, size);
      ink.shape(
        panel.blob(
          [
            [-wide * 0.72, 0],
            [wide * 0.72, 0],
            [wide * 0.95, length * 0.8],
            [0, length],
            [-wide * 0.95, length * 0.8],
          ],
          0.08,
        ),
        tone(dye),
      );
      ink.line(
        panel.line([
          [wide * 0.78, length * 0.72],
          [0, length * 0.88],
          [-wide * 0.78, length * 0.72],
        ]),
        rim,
        1.5 * size,
      );
      for (const y of [0.26, 0.5])
        for (const x of [-0.4, 0.4]) ink.flat(panel.ellipse(x * wide, y * length, 0.9), rim);
    };
    tongue(-wide * 0.66, back.joint, far(color));
    tongue(wide * 0.62, front.joint, color);
  },
});

/** A thin straight stage sword; its tassel is longer than its grip. */
export const tasselSword = (tassel: string, length = 30): Part => ({
  after: 'held',
  draw(ink, body) {
    const { size } = body;
    const hand = body.hand;
    ink.shape(
      hand.blob(
        [
          [3, -1.3],
          [length * 0.85, -1],
          [length, 0],
          [length * 0.85, 1],
          [3, 1.3],
        ],
        0.06,
      ),
      tone(STEEL),
      { gloss: true },
    );
    ink.shape(
      hand.band(
        [
          [3, -3],
          [3, 3],
        ],
        [1.2, 1.2],
      ),
      tone(GOLD),
    );
    ink.shape(
      hand.band(
        [
          [-5, 0],
          [2, 0],
        ],
        [1, 1],
      ),
      tone(tassel),
    );
    const [x, y] = hand.at(-5.4, 0);
    const down = (dx: number, dy: number): Pt => [x + dx * size, Math.min(y + dy * size, -0.5)];
    ink.shape(
      Path.blob([down(-0.8, 0), down(0.8, 0), down(2.4, 10), down(0, 12), down(-2.6, 10)], 0.1),
      tone(tassel),
    );
  },
});

/** A sabre as thin as a reed, for either hand. */
export const thinSabre = (
  grip: string,
  { length = 27, steel = STEEL, notched = false, inFarHand = false, turn = -62 } = {},
): Part => ({
  after: inFarHand ? 'farArm' : 'held',
  inFarHand,
  draw(ink, body) {
    // The farther one points up and back over the wrist.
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

/** A drumstick with a fat felt head. */
export const drumstick = (color: string, { inFarHand = false, length = 17, turn = -8 } = {}): Part => ({
  after: inFarHand ? 'farArm' : 'held',
  inFarHand,
  draw(ink, body) {
    const hand = inFarHand ? body.farHand.pin(0, 0, turn) : body.hand;
    ink.shape(
      hand.band(
        [
          [-5, 0],
          [length, 0],
        ],
        [1.1, 0.9],
      ),
      tone('#8a4a34'),
    );
    ink.shape(hand.ellipse(length, 0, 4.2, 3.7), tone(color), { gloss: true });
  },
});

/** A spear for a whole stage, a red beard below its tip. */
export const beardedSpear = (beard: string, length = 66): Part => ({
  after: 'held',
  draw(ink, body) {
    const { size } = body;
    const [from, to] = [-length * 0.42, length * 0.5];
    const hand = body.hand;
    ink.shape(
      hand.band(
        [
          [from, 0],
          [to, 0],
        ],
        [1.1, 1.1],
      ),
      tone('#f2e6c8'),
    );
    const [x, y] = hand.at(to - 1, 0);
    const down = (dx: number, dy: number): Pt => {
      const [px, py] = hand.at(to - 8 + dx, dy);
      return [px, Math.min(py + 3 * size, -0.5)];
    };
    ink.shape(
      Path.blob(
        [[x, y - 2 * size], hand.at(to + 1, 2), down(3, 7), down(-3, 9), down(-8, 6), hand.at(to - 8, 0)],
        0.1,
      ),
      tone(beard),
    );
    ink.shape(
      hand.blob(
        [
          [to, -1.4],
          [to + 4, -3.4],
          [to + 13, 0],
          [to + 4, 3.4],
          [to, 1.4],
        ],
        0.06,
      ),
      tone(STEEL),
      { gloss: true },
    );
  },
});

/** A stick that burns at its end. */
export const brand = (core: string, edge: string, length = 32): Part => ({
  after: 'held',
  draw(ink, body) {
    const { size } = body;
    const hand = body.hand;
    ink.shape(
      hand.band(
        [
          [-8, 0],
          [length, 0],
        ],
        [1, 1.5],
      ),
      tone('#5a2c1c'),
    );
    const [x, y] = hand.at(length, 0);
    // Fire goes up, wherever the stick points.
    const up = (dx: number, dy: number): Pt => [x + dx * size, y + dy * size];
    ink.shape(
      Path.blob(
        [
          up(-4.4, 1),
          up(-5, -4),
          up(-2.6, -6),
          up(-2, -12),
          up(1.6, -8),
          up(3.4, -10),
          up(4.8, -3),
          up(3.6, 2.4),
          up(0, 3.6),
        ],
        0.13,
      ),
      tone(edge),
    );
    ink.flat(Path.blob([up(-2.2, 1), up(-1.6, -4), up(0.6, -5.4), up(2.4, -2), up(1.6, 1.6)], 0.15), core);
  },
});

/** A train like a peacock's, half unfolded behind her: its eyes glow and its tips burn. */
export const peacockTrain = (color: string, ember: string, eye: string, length = 38): Part => ({
  after: 'behind',
  tail: {
    name: 'train',
    links: links(length, 3),
    fall: [-0.86, 0.5],
    weight: 1,
    root: ({ hips }) => hips.at(-2, -2),
  },
  draw(ink, { tails, size }) {
    const [root, ...spine] = tails.train;
    const feathers = [66, 44, 22, 0].map((up, k) => {
      const turn = (up * Math.PI) / 180;
      const [cos, sin] = [Math.cos(turn), Math.sin(turn)];
      const long = 1 - k * 0.03;
      return spine.map(([x, y]): Pt => {
        const [dx, dy] = [(x - root[0]) * long, (y - root[1]) * long];
        return [root[0] + dx * cos - dy * sin, Math.min(root[1] + dx * sin + dy * cos, -7.6 * size)];
      });
    });
    for (const feather of feathers) {
      const [x, y] = feather[2];
      const tip = new Space(x, y, turnOf(feather[1], feather[2]), size);
      // Sparks have eaten its rim.
      const rim: Pt[] = [
        [-7, -3.6],
        [1, -7.4],
        [9.4, -6.4],
        [7.6, -2],
        [13, 0],
        [7.6, 2],
        [9.4, 6.4],
        [1, 7.4],
        [-7, 3.6],
      ];
      ink.shape(
        [
          Path.band(
            [root, ...feather],
            [2.2, 3.4, 4, 3.6].map((width) => width * size),
            false,
          ),
          tip.blob(rim, 0.1),
        ],
        tone(ember),
      );
      ink.flat(tip.ellipse(1, 0, 5.6, 5), color);
      ink.flat(tip.ellipse(1.8, 0, 4.2, 3.7), '#14666e');
      ink.flat(tip.ellipse(2.4, 0, 2, 1.8), eye);
      ink.line(Path.stroke([root, ...feather.slice(0, 2)]), color, 2 * size);
    }
  },
});

/** Tongues of fire along a hem. */
export const burningHem = (core: string, edge: string, length = 26): Part => ({
  after: 'hips',
  draw(ink, { hips, front, back, size, drag }) {
    // Who lies has put it out.
    if (Math.abs(hips.turn) > 35) return;
    const low = Math.min(-size, hips.y + length * size);
    const [l, r] = [
      Math.min(front.end[0], back.end[0]) - 7 * size,
      Math.max(front.end[0], back.end[0]) + 9 * size,
    ];
    const points: Pt[] = [[l, low]];
    for (let i = 0; i < 5; i++) {
      const x = l + ((r - l) * (i + 0.5)) / 5;
      points.push(
        [x - 1.6 * size + drag[0] * 0.3, low - (i % 2 ? 7 : 10) * size],
        [l + ((r - l) * (i + 1)) / 5, low - 3 * size],
      );
    }
    points.push([r, low]);
    ink.flat(Path.blob(points, 0.08), edge);
    ink.flat(
      Path.blob(
        points.map(([x, y]): Pt => [x, low + (y - low) * 0.5]),
        0.08,
      ),
      core,
    );
  },
});

/** Rolling clouds behind the heels. */
export const cloudTails = (color: string, rim: string): Part => ({
  after: 'behind',
  tail: {
    name: 'clouds',
    links: links(26, 4),
    fall: [-0.86, 0.36],
    weight: 0.3,
    root: ({ hips }) => hips.at(-3, -3),
  },
  draw(ink, { tails, size }) {
    const sizes = [4.4, 6.6, 8, 7, 4.4];
    const at = tails.clouds.map(([x, y], i): Pt => [x, Math.min(y, -sizes[i] * size)]);
    ink.shape(
      at.map(([x, y], i) => Path.circle(x, y, sizes[i] * size)),
      tone(color),
    );
    for (const i of [1, 2, 3]) {
      const curl = [0, 1, 2, 3, 4, 5, 6].map((k): Pt => {
        const r = sizes[i] * 0.62 * (1 - k * 0.13) * size;
        return [at[i][0] + Math.cos(k * 1.05 + 2.6) * r, at[i][1] + Math.sin(k * 1.05 + 2.6) * r];
      });
      ink.line(Path.stroke(curl), rim, 1.2 * size);
    }
  },
});

/** Patches from other plays, sewn on with large stitches, and what the moths have left. */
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

/** Squares on a shirt: they go with the trunk and along the arms. */
export function checks(dark: string): Part[] {
  const clipped = (ink: Ink, name: string, cloth: Path, lines: readonly Path[], width: number) =>
    ink.raw(
      `<clipPath id="${name}"><path d="${cloth.d}"/></clipPath><g clip-path="url(#${name})"><path d="${lines
        .map(({ d }) => d)
        .join('')}" fill="none" stroke="${dark}" stroke-width="${n(width)}" stroke-opacity=".8"/></g>`,
    );
  return [
    {
      after: 'trunk',
      draw(ink, body) {
        const { chest, size } = body;
        const lines = [1, 6, 11, 16, 21].map((y) =>
          chest.line([
            [-14, y],
            [14, y],
          ]),
        );
        for (const x of [-5.4, -0.4, 4.6])
          lines.push(
            chest.line([
              [x, -4],
              [x, 24],
            ]),
          );
        clipped(ink, 'checked', trunk(body), lines, 1.7 * size);
      },
    },
    ...(['far', 'near'] as const).map(
      (which): Part => ({
        after: which === 'far' ? 'farArm' : 'nearArm',
        draw(ink, { [which]: limb, look, size }) {
          const wide = look.build.arm * size * (look.sleeves.wide ?? 1);
          const { root, joint, end } = limb;
          const lines: Path[] = [];
          for (const [from, to] of [
            [root, joint],
            [joint, end],
          ] as const) {
            const bone = new Space(...from, turnOf(from, to), size);
            lines.push(
              bone.line([
                [5.4, -9],
                [5.4, 9],
              ]),
            );
          }
          clipped(ink, `${which}Checked`, limbPath(limb, wide, 0, 1, true), lines, 1.5 * size);
        },
      }),
    ),
  ];
}

/** Leather straps that hold the trousers up. */
export const braces = (color: string): Part => ({
  after: 'trunk',
  draw(ink, { chest, hips, look, size }) {
    const s = look.build.shoulders;
    for (const [x, low] of [
      [s * 0.62, 0.66],
      [-s * 0.24, -0.3],
    ]) {
      const strap = Path.stroke([
        chest.at(x, -1.6),
        chest.at(x + 0.6, 7),
        hips.at(look.build.hips * low, -2.6),
      ]);
      ink.line(strap, '#2a1418', 3.6 * size);
      ink.line(strap, color, 2.3 * size);
    }
  },
});

/** A round cap of fur, the flap down over the ear. */
export const furCap = (color: string, crown: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    ink.shape(
      head.blob(
        [
          [6.8, -7],
          [5, -13.4],
          [-1, -15.4],
          [-7, -13.4],
          [-9, -7],
        ],
        0.16,
      ),
      tone(crown),
      { gloss: true },
    );
    const tufts = (points: readonly Pt[]) => head.blob(points, 0.12);
    ink.shape(
      [
        tufts([
          [10.4, -5],
          [10.6, -8.4],
          [8.4, -10.4],
          [4.4, -11.4],
          [0, -11.8],
          [-5, -11.2],
          [-9.4, -9],
          [-12, -5],
          [-8, -3.6],
          [-5, -5],
          [-2, -4.4],
          [1, -6],
          [4, -5],
          [7, -6],
        ]),
        tufts([
          [-2.4, -5],
          [-1.8, -1],
          [-2.8, 3],
          [-3, 5.4],
          [-5.4, 5],
          [-7.4, 7],
          [-8.6, 4.4],
          [-11.4, 4],
          [-10.4, 0],
          [-12, -3],
          [-9, -6],
        ]),
      ],
      tone(color),
      { gloss: true },
    );
  },
});

/** A long double-bitted axe. At rest it lies across the neck, behind the head. */
export function felling(color: string, steel = STEEL, length = 52): Part[] {
  const isCarried = ({ hand, chest, size }: Body): boolean =>
    hand.y < chest.y + 3 * size && Math.abs(hand.turn + 6) < 12;
  const axe = (ink: Ink, held: Space) => {
    const to = length * 0.76;
    const hand = held;
    ink.shape(
      hand.band(
        [
          [-length * 0.2, 0],
          [to + 4, 0],
        ],
        [1.4, 1.4],
      ),
      tone(color),
    );
    ink.shape(
      hand.blob(
        [
          [to - 3, 0],
          [to - 4.6, -6],
          [to - 7.4, -11],
          [to, -13.4],
          [to + 7.4, -11],
          [to + 4.6, -6],
          [to + 3, 0],
          [to + 4.6, 6],
          [to + 7.4, 11],
          [to, 13.4],
          [to - 7.4, 11],
          [to - 4.6, 6],
        ],
        0.12,
      ),
      tone(steel),
      { gloss: true },
    );
    ink.flat(hand.ellipse(to, 0, 2.4, 5.4), '#b3261e');
  };
  return [
    {
      after: 'held',
      draw(ink, body) {
        if (!isCarried(body)) axe(ink, body.hand);
      },
    },
    {
      after: 'behind',
      draw(ink, body) {
        if (isCarried(body)) axe(ink, body.hand);
      },
    },
  ];
}

/** Boots for slippery trunks: iron teeth under the toes. */
export const logBoots = (color: string, iron = '#d0d8e2'): Part => ({
  after: 'legs',
  draw(ink, body) {
    for (const which of ['back', 'front'] as const) {
      const [leather, steel] = which === 'back' ? [far(color), far(iron)] : [color, iron];
      ink.shape(limbPath(body[which], body.look.build.leg * body.size * 1.22, 0.66, 1, true), tone(leather));
      const toes = toeSpace(body[which], body.size * body.look.build.foot);
      const teeth = [-2, 1, 4].flatMap((x): Pt[] => [
        [x - 1.5, -1.5],
        [x, 0.3],
      ]);
      ink.flat(toes.polygon([...teeth, [5.4, -1.5]]), steel);
    }
  },
});

/** A beard like a bush, last week's wood still in it. */
export const bush = (color: string, chip: string): Part => ({
  after: 'head',
  draw(ink, { head, face }) {
    ink.shape(
      head.blob(
        [
          [-3.4, 0.6],
          [-1.4, 3.6],
          [2.4, 3],
          [5.4, 3.6],
          [8.2, 3],
          [9.4, 5.4],
          [8.6, 8],
          [10, 10.4],
          [7.6, 12],
          [7, 15.4],
          [4, 14.6],
          [1.6, 17],
          [-0.6, 14],
          [-4, 14],
          [-4, 10.4],
          [-6.4, 8],
          [-5, 4],
        ],
        0.15,
      ),
      tone(color),
      { gloss: true },
    );
    if (face === 'shout' || face === 'laugh' || face === 'hurt')
      ink.shape(head.ellipse(5.6, 6.4, 2.2, 1.9), tone('#7a1c28'), { line: ink.lineWidth * 0.7 });
    else ink.stroke([head.at(3, 5.8), head.at(5.6, 6.4), head.at(8, 5.6)], tone(color).line, 1.2 * head.size);
    for (const [x, y, turn] of [
      [0.4, 8.6, 20],
      [5.4, 11, -30],
      [2, 13.4, 70],
    ]) {
      const piece = head.pin(x, y, turn);
      ink.flat(
        piece.polygon([
          [-1.9, -0.8],
          [1.9, -1],
          [1.6, 1],
          [-1.7, 0.8],
        ]),
        chip,
      );
    }
  },
});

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

/** A helmet with the face of a tiger: ears, stripes, teeth over the brow. */
export const tigerHelmet = (color: string, stripe = '#1c1420'): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    for (const [x, y] of [
      [-8, -13],
      [5.4, -14.4],
    ]) {
      ink.shape(head.ellipse(x, y, 4.2), tone(color), { gloss: true });
      ink.flat(head.ellipse(x + 0.4, y + 0.4, 2.1), '#fff4dc');
    }
    ink.shape(
      head.blob(
        [
          [9.6, -4.6],
          [9.4, -10],
          [4.6, -14.4],
          [-3, -15],
          [-9.4, -11],
          [-11, -3],
          [-12.6, 3.4],
          [-7.4, 5.4],
          [-4.4, 2],
          [-3.6, -3.4],
          [2, -5],
        ],
        0.13,
      ),
      tone(color),
      { gloss: true },
    );
    for (const [ax, ay, bx, by] of [
      [-0.6, -15, 0.4, -10.6],
      [-10, -9, -5.4, -8],
      [-11, -3.4, -6.4, -3.6],
      [-11.4, 1.6, -7, 0.6],
    ])
      ink.stroke(
        [head.at(ax, ay), head.at((ax + bx) / 2, (ay + by) / 2 + 0.5), head.at(bx, by)],
        stripe,
        2.6 * head.size,
      );
    for (const [x, y] of [
      [3, -9.6],
      [7.6, -8.8],
    ]) {
      ink.flat(head.ellipse(x, y, 1.6, 1.4), '#f6ff9a');
      ink.flat(head.ellipse(x + 0.4, y, 0.6, 1.2), stripe);
    }
    for (const x of [2, 5, 8])
      ink.shape(
        head.polygon([
          [x - 1.3, -5.8],
          [x + 1.3, -5.8],
          [x, -2.6],
        ]),
        tone('#fffaf0'),
        { line: ink.lineWidth * 0.6 },
      );
  },
});

/** A cape that moths have lived in. */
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
