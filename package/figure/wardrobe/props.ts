import { type Ink, mix, Path, type Pt, tone } from '../../art/Ink';
import { footSpace, limbPath, toeSpace } from '../body';
import type { Part } from '../Look';
import { BALL } from '../rig';
import { Space } from '../Space';
import { aboveGround, inHand, onBack } from './tools';

/*
 * What is carried along from lane to lane and from play to play: kites, lutes, chillies and stage props.
 */

const STEEL = '#dbe6f2';
const BRASS = '#e0a83a';
const WOOD = '#8a5a34';

const both = (points: readonly Pt[]): Pt[] => [...points, ...points.map(([x, y]): Pt => [-x, y]).reverse()];

/** A paper swallow seen from below, its beak up. */
function drawSwallow(ink: Ink, kite: Space, paper: string, tips: string): void {
  const fork: Pt[] = [
    [3, 8],
    [10, 25],
    [1.4, 13],
  ];
  ink.shape(kite.polygon(both(fork)), tone(tips));
  const wing: Pt[] = [
    [2.4, -8],
    [13, -11],
    [25, -6],
    [33, 5],
    [20, 2],
    [11, 5],
    [3, 7],
  ];
  ink.shape(kite.blob(both(wing), 0.07), tone(paper), { gloss: true });
  for (const side of [-1, 1]) {
    ink.flat(
      kite.blob(
        [
          [side * 21, -7.6],
          [side * 26, -5],
          [side * 32, 3.8],
          [side * 21, 1.4],
        ],
        0.08,
      ),
      tips,
    );
    ink.flat(kite.ellipse(side * 12.5, -3.4, 3.2, 2.8), '#fff4dc');
    ink.line(
      kite.line([
        [side * 3, -6],
        [side * 20, -3],
      ]),
      tone(paper).line,
      0.5 * kite.size,
    );
  }
  ink.shape(
    kite.blob(
      [
        [0, -15.5],
        [3.6, -10],
        [3.4, 4],
        [0, 11],
        [-3.4, 4],
        [-3.6, -10],
      ],
      0.14,
    ),
    tone(tips),
    { gloss: true },
  );
  ink.flat(kite.ellipse(0, -7.6, 2, 2.4), paper);
}

/** A kite that stands in the air above who flies it, on a line that comes out of the farther hand. */
export const kite = (paper: string, tips: string, high = 41): Part => ({
  after: 'behind',
  tail: {
    name: 'kite',
    links: Array.from({ length: 4 }, () => high / 4),
    fall: [-0.62, -0.78],
    weight: 0.5,
    root: ({ chest }) => chest.at(-2, -3),
  },
  draw(ink, { tails, farHand, size }) {
    const [x, y] = tails.kite[tails.kite.length - 1];
    const [lx, ly] = tails.kite[0];
    const tilt = (Math.atan2(y - ly, x - lx) * 180) / Math.PI + 90;
    const at = aboveGround(
      new Space(x, y, tilt * 0.4 + 40, size),
      both([
        [34, 5],
        [10, 26],
      ]),
    );
    ink.line(Path.open([[farHand.x, farHand.y], at.at(0, 0)]), '#2a2430', 1.1 * size);
    ink.line(Path.open([[farHand.x, farHand.y], at.at(0, 0)]), '#ffffff', 0.6 * size);
    drawSwallow(ink, at, paper, tips);
  },
});

/** The same kite on its way, as large as a super move makes it. */
export const flyingKite = (paper: string, tips: string): Part =>
  inHand((ink, hand) => drawSwallow(ink, hand.pin(16, 0, 90), paper, tips));

/** A reel of glass-rubbed line with a blade round half its rim. */
export const reel = (color: string, far = false): Part =>
  inHand((ink, hand) => {
    ink.shape(
      hand.blob(
        [
          [-3, -6],
          [4, -8.6],
          [10.6, -5],
          [13, 3],
          [9, -1],
          [4, -3.6],
        ],
        0.14,
      ),
      tone(STEEL),
      { gloss: true },
    );
    ink.shape(hand.ellipse(3, 0, 5), tone(color));
    ink.shape(hand.ellipse(3, 0, 2.6), tone('#fff4dc'), { line: ink.lineWidth * 0.6 });
  }, far);

/** Spools on both hips. */
export const spools = (color: string, line: string): Part => ({
  after: 'hips',
  draw(ink, { hips, look }) {
    const wide = look.build.hips;
    for (const x of [-wide * 1.1, wide * 0.9]) {
      ink.shape(hips.ellipse(x, 0.4, 3.3, 4.6), tone(color));
      ink.shape(hips.ellipse(x + 0.5, 0.4, 1.9, 3), tone(line), { line: ink.lineWidth * 0.6 });
    }
  },
});

/** Only one foot has a shoe. */
export const oneShoe = (color: string, which: 'front' | 'back' = 'front'): Part => ({
  after: 'legs',
  draw(ink, body) {
    const size = body.size * body.look.build.foot * 1.08;
    const [foot, toes] = [footSpace(body[which], size), toeSpace(body[which], size)];
    const at = (x: number, y: number): Pt =>
      x > BALL[0] ? toes.at(x - BALL[0], y - BALL[1]) : foot.at(x, y);
    const sole: Pt[] = [
      at(-3.2, -1.6),
      at(2.6, -1.4),
      at(6.6, -0.2),
      at(8.2, 1.4),
      at(7.4, 2.8),
      at(-3.4, 2.8),
    ];
    ink.shape(Path.blob(sole, 0.12), tone(which === 'back' ? mix(color, '#231a44', 0.26) : color));
  },
});

/** Short hair that the wind has blown over the brow. */
export const blownHair = (color: string): Part => ({
  after: 'head',
  draw(ink, { head }) {
    ink.shape(
      head.blob(
        [
          [-4.6, 1.4],
          [-8.6, 2.6],
          [-7.8, -0.6],
          [-9.4, -4.6],
          [-5.6, -9.4],
          [1, -11.4],
          [8, -11.8],
          [15.4, -8.6],
          [11, -8],
          [14, -4.4],
          [8.4, -5.6],
          [8.6, -3],
          [4.4, -5.2],
          [1.4, -3],
          [-1.6, -4.4],
          [-3.4, -1],
        ],
        0.07,
      ),
      tone(color),
      { gloss: true },
    );
  },
});

/** One chilli, from its stalk on. */
function drawChilli(ink: Ink, at: Space, long: number, color: string): void {
  ink.shape(
    at.blob(
      [
        [0, -long * 0.2],
        [long * 0.4, -long * 0.23],
        [long * 0.85, -long * 0.06],
        [long, long * 0.16],
        [long * 0.66, long * 0.16],
        [long * 0.2, long * 0.22],
      ],
      0.14,
    ),
    tone(color),
    { gloss: true, line: ink.lineWidth * 0.9 },
  );
}

/** Strings of chillies from the sash to the knee, each swinging by itself. */
export const chilliSkirt = (color: string, { length = 13, count = 6, long = 12.5 } = {}): Part[] =>
  Array.from({ length: count }, (_, i): Part => {
    const share = i / (count - 1);
    const name = `chillies${i}`;
    return {
      after: 'hips',
      tail: {
        name,
        links: Array.from({ length: 2 }, () => length / 2),
        fall: [-1.3 + share * 2.3, 0.66],
        weight: 0.9,
        root: ({ hips }) => hips.at(-6.4 + share * 13, -1.4 + (i % 2) * 0.8),
      },
      draw(ink, { tails, size }) {
        const string = tails[name];
        ink.line(Path.open(string), '#2f7a34', 0.9 * size);
        for (let k = string.length - 1; k > 0; k--) {
          const [[ax, ay], [bx, by]] = [string[k - 1], string[k]];
          const down = (Math.atan2(by - ay, bx - ax) * 180) / Math.PI;
          for (const side of [-1, 1]) {
            const dye = (i + k + (side > 0 ? 1 : 0)) % 3 ? color : mix(color, '#7a0610', 0.45);
            // What hangs to the ground lies on it.
            const low = Math.min(ay, -2.4 * size);
            drawChilli(ink, new Space(ax, low, down + side * 24 - 8, size), long, dye);
          }
        }
      },
    };
  });

/** The hottest one, as large as a super move makes it. */
export const hotChilli = (color: string): Part =>
  inHand((ink, hand) => {
    ink.shape(
      hand.band(
        [
          [-9, -5],
          [-5, -1],
          [1, 0],
        ],
        [1.3, 1.4, 2],
      ),
      tone('#2f7a34'),
    );
    drawChilli(ink, hand, 30, color);
    ink.shape(
      hand.polygon([
        [-1.6, -6.4],
        [6, -7],
        [3.4, -3],
        [8, 0],
        [3.4, 2.4],
        [6, 7],
        [-1.6, 5.6],
      ]),
      tone('#3fa034'),
      { gloss: true },
    );
  });

/** A thick string of them round the neck. */
export const chilliCollar = (color: string): Part => ({
  after: 'neck',
  draw(ink, { chest, look }) {
    const s = look.build.shoulders;
    for (const [x, y, turn] of [
      [-s * 1.1, -1, 150],
      [-s * 0.6, 0.6, 118],
      [s * 1.1, -0.6, 34],
      [s * 0.7, 0.8, 62],
      [0, 1.6, 92],
    ])
      drawChilli(ink, chest.pin(x, y, turn), 9.4, mix(color, '#7a0610', Math.abs(x) < 3 ? 0 : 0.2));
  },
});

/** Hair tied up like the stalk of a chilli: a green crown of leaves, and a stalk that glows like a fuse. */
export const stalk = (color: string, hair: string, ember: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    ink.shape(
      head.band(
        [
          [-0.6, -9],
          [-1.4, -15],
          [-5, -20],
          [-11, -21.6],
        ],
        [3.2, 2.5, 2.1, 1.9],
      ),
      tone(hair),
      { gloss: true },
    );
    const rays = Array.from({ length: 12 }, (_, i): Pt => {
      const [turn, r] = [(i * Math.PI) / 6, i % 2 ? 2.2 : 4.8];
      return [-13 + Math.cos(turn) * r, -21.8 + Math.sin(turn) * r];
    });
    ink.shape(head.polygon(rays), tone(ember), { line: ink.lineWidth * 0.8 });
    ink.flat(head.ellipse(-13, -21.8, 1.4), '#fff8d8');
    ink.shape(
      head.polygon([
        [-4, -12.6],
        [3, -13],
        [5.4, -10],
        [10, -6.6],
        [4.6, -7.6],
        [2.8, -4.8],
        [0, -8],
        [-4, -4.6],
        [-5, -8],
        [-10.6, -5.6],
        [-6.4, -10.4],
      ]),
      tone(color),
      { gloss: true },
    );
  },
});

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

/** Colours the limb of one side only. */
export const sleeve = (
  color: string,
  { which = 'far' as 'far' | 'near', wide = 1.3, to = 1 } = {},
): Part => ({
  after: which === 'far' ? 'farArm' : 'nearArm',
  draw(ink, body) {
    const shade = which === 'far' ? mix(color, '#231a44', 0.26) : color;
    ink.shape(limbPath(body[which], body.look.build.arm * body.size * wide, 0, to, true), tone(shade));
  },
});

/** A helmet like a small temple: two roofs with their corners turned up, and a pearl. */
export const templeHelmet = (roof: string, gold: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    const eaves = (y: number, wide: number, high: number): Pt[] => {
      const half: Pt[] = [
        [wide * 0.34, y - high * 1.4],
        [wide * 0.56, y - high * 0.7],
        [wide, y - high * 1.15],
        [wide * 0.78, y - high * 0.1],
        [wide * 0.4, y + 0.5],
      ];
      return [...half, ...half.map(([x, at]): Pt => [-x, at]).reverse()];
    };
    ink.shape(
      head.blob(
        [
          [-4.6, -3],
          [-8, -2.4],
          [-10.6, 4.8],
          [-6.4, 5.8],
          [-4.6, 2],
        ],
        0.1,
      ),
      tone(roof),
    );
    ink.shape(
      head.polygon([
        [-8.6, -3.4],
        [-7.4, -10],
        [7, -10.4],
        [8.6, -5.4],
        [0, -4.2],
      ]),
      tone(gold),
      { gloss: true },
    );
    ink.shape(head.blob(eaves(-9, 16, 5), 0.07), tone(roof), { gloss: true });
    ink.shape(
      head.polygon([
        [-4.6, -15],
        [4.8, -15],
        [4.4, -19],
        [-4.2, -19],
      ]),
      tone('#c22a2a'),
    );
    ink.shape(head.blob(eaves(-18, 10.5, 4.4), 0.07), tone(roof), { gloss: true });
    ink.shape(head.ellipse(0, -26.4, 2.6, 3), tone(gold), { gloss: true });
    ink.flat(head.ellipse(0.4, -7.2, 1.9), '#c22a2a');
  },
});

/** Scale armour on the nearer side, with a shoulder as round as a shield. */
export const scales = (steel: string, trim: string): Part[] => [
  {
    after: 'trunk',
    draw(ink, { chest, look }) {
      const dark = tone(steel).shade;
      const wide = look.build.shoulders;
      for (const y of [3, 6.4, 9.8])
        ink.line(
          chest.line(
            Array.from({ length: 7 }, (_, i): Pt => [-wide * 0.9 + i * wide * 0.28, y + (i % 2) * 1.8]),
          ),
          dark,
          0.8 * chest.size,
        );
    },
  },
  {
    after: 'front',
    draw(ink, { near, size }) {
      const [[x, y], [jx, jy]] = [near.root, near.joint];
      const turn = (Math.atan2(jy - y, jx - x) * 180) / Math.PI;
      const plate = new Space(x, y, turn, size);
      ink.shape(
        plate.blob(
          [
            [-5.4, 0],
            [-3, -6.4],
            [5, -6],
            [10, -3.4],
            [11, 0],
            [10, 3.4],
            [5, 6],
            [-3, 6.4],
          ],
          0.14,
        ),
        tone(steel),
        { gloss: true },
      );
      for (const far of [1, 4.8, 8.2])
        ink.line(
          plate.line([
            [far - 1, -5 + far * 0.2],
            [far + 1.2, -2],
            [far, 0],
            [far + 1.2, 2],
            [far - 1, 5 - far * 0.2],
          ]),
          tone(steel).shade,
          0.9 * size,
        );
      ink.shape(plate.ellipse(-2.4, 0, 2.2), tone(trim), { line: ink.lineWidth * 0.7 });
    },
  },
];

/** A robe that covers the farther shoulder and falls across the body. */
export const halfRobe = (color: string, trim: string): Part => ({
  after: 'trunk',
  draw(ink, { chest, hips, look }) {
    const { shoulders: s, hips: h } = look.build;
    const edge: Pt[] = [chest.at(-s * 0.1, -3), chest.at(-s * 0.3, 6), hips.at(-h * 1.3, 1)];
    ink.shape(
      Path.blob(
        [
          ...edge,
          hips.at(-h * 0.6, 4),
          hips.at(h * 1.2, 4),
          chest.at(s * 1.3, 10),
          chest.at(s * 1.5, 2),
          chest.at(s * 0.9, -3.6),
        ],
        0.1,
      ),
      tone(color),
    );
    ink.line(Path.stroke(edge), trim, 1.6 * chest.size);
  },
});

/** A buckle like a drum. */
export const drumBuckle = (skin: string, rim: string, radius = 5): Part => ({
  after: 'hips',
  draw(ink, { hips, look }) {
    const x = look.build.hips * 0.5;
    ink.shape(hips.ellipse(x, -2, radius), tone(rim), { gloss: true });
    ink.shape(hips.ellipse(x + 0.3, -2, radius * 0.66), tone(skin), { line: ink.lineWidth * 0.7 });
    for (let i = 0; i < 8; i++) {
      const turn = (i * Math.PI) / 4;
      ink.flat(
        hips.ellipse(x + Math.cos(turn) * radius * 0.84, -2 + Math.sin(turn) * radius * 0.84, 0.6),
        '#fff0b0',
      );
    }
  },
});

/** The blade of a halberd on a grip that is much too short for it. */
export const warBlade = (steel: string, trim: string, length = 32): Part =>
  inHand((ink, hand) => {
    ink.shape(
      hand.band(
        [
          [-11, 0],
          [9, 0],
        ],
        [1.3, 1.3],
      ),
      tone('#7a2030'),
    );
    ink.shape(hand.ellipse(-11.4, 0, 2), tone(trim));
    ink.shape(
      hand.blob(
        [
          [8, 2],
          [12, 5.4],
          [20, 6.6],
          [length - 3, 3],
          [length + 1, -7],
          [length - 7, -3.4],
          [18, -2.6],
          [15, -6.6],
          [13, -2.4],
          [8, -2],
        ],
        0.1,
      ),
      tone(steel),
      { gloss: true },
    );
    ink.shape(hand.ellipse(8.6, 0, 2.4, 3.6), tone(trim), { gloss: true });
  });

/** A soft cap that falls over backwards and ends in a pompom. */
export const pompomCap = (color: string, ball: string, radius = 4.2): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    ink.shape(
      head.blob(
        [
          [8.4, -4.2],
          [7, -9.6],
          [0, -12.4],
          [-9, -13.4],
          [-17, -9],
          [-19, -2.4],
          [-14, -3.6],
          [-10.4, -5],
          [-9.2, -1.6],
          [-2, -3.6],
          [4, -4.4],
        ],
        0.13,
      ),
      tone(color),
      { gloss: true },
    );
    ink.shape(head.ellipse(-18, 0.6, radius), tone(ball), { gloss: true });
  },
});

/** A mask that has been pushed up on the brow: it looks at the ceiling. */
export const maskUp = (color: string, paint: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    const face = head.pin(6.4, -9, -38);
    ink.shape(
      face.blob(
        [
          [-4.6, -2.6],
          [0, -4.6],
          [4.4, -2.4],
          [3.6, 2.6],
          [0, 4],
          [-4, 2.4],
        ],
        0.15,
      ),
      tone(color),
      { gloss: true },
    );
    for (const x of [-1.8, 1.9]) ink.flat(face.ellipse(x, -0.6, 1.1, 0.9), '#14101c');
    ink.line(
      face.line([
        [-2, 2],
        [0, 2.6],
        [2, 1.8],
      ]),
      paint,
      0.9 * face.size,
    );
  },
});

/** A short sword on the back, its hilt behind the neck. */
export const backSword = (sheath: string, trim: string, length = 38): Part => ({
  after: 'behind',
  draw(ink, body) {
    const back = onBack(body, 24).pin(-4.6, 4, -146);
    ink.shape(
      back.band(
        [
          [-length * 0.4, 0],
          [length * 0.4, 0],
        ],
        [2, 2.3],
      ),
      tone(sheath),
      { gloss: true },
    );
    ink.shape(
      back.band(
        [
          [length * 0.42, -4],
          [length * 0.42, 4],
        ],
        [1.3, 1.3],
      ),
      tone(trim),
    );
    ink.shape(
      back.band(
        [
          [length * 0.46, 0],
          [length * 0.72, 0],
        ],
        [1.5, 1.9],
      ),
      tone(trim),
    );
  },
});

/** Toggles up the side, from the hip to the neck. */
export const toggles = (color: string): Part => ({
  after: 'hips',
  draw(ink, { chest, look }) {
    const wide = look.build.shoulders;
    for (const y of [1, 4.6, 8.2, 11.8])
      ink.line(
        chest.line([
          [wide * 0.05, y],
          [wide * 0.75, y - 0.5],
        ]),
        color,
        1.3 * chest.size,
      );
  },
});

/** Sleeves made for longer arms: they hang over the hands. */
export const hangingSleeves = (color: string, length = 15, width = 3.2): Part[] =>
  (['far', 'near'] as const).map((which): Part => {
    const name = `${which}Sleeve`;
    return {
      after: which === 'far' ? 'farArm' : 'front',
      tail: {
        name,
        links: Array.from({ length: 3 }, () => length / 3),
        fall: [-0.05, 1],
        weight: 0.6,
        root: (body) => body[which].end,
      },
      draw(ink, { tails, size, [which]: limb }) {
        const [[ax, ay], [bx, by]] = [limb.joint, limb.end];
        const start: Pt = [ax + (bx - ax) * 0.55, ay + (by - ay) * 0.55];
        const shade = which === 'far' ? mix(color, '#231a44', 0.26) : color;
        const widths = [0.8, 1.15, 1.2, 1.15, 1.1].map((share) => share * width * size);
        const points = [start, ...tails[name]].map(([x, y], i): Pt => [x, Math.min(y, -widths[i] * 0.6)]);
        ink.shape(Path.band(points, widths, false), tone(shade));
      },
    };
  });

/** A paper flower as large as half a head. */
export const paperFlower = (color: string, heart: string, x: number, y: number, radius = 4): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    for (let i = 0; i < 5; i++) {
      const turn = (i * Math.PI * 2) / 5 - 0.5;
      ink.shape(
        head.ellipse(x + Math.cos(turn) * radius * 0.7, y + Math.sin(turn) * radius * 0.7, radius * 0.62),
        tone(color),
        { line: ink.lineWidth * 0.8 },
      );
    }
    ink.shape(head.ellipse(x, y, radius * 0.42), tone(heart), { line: ink.lineWidth * 0.7 });
  },
});

/** Hair wound up into two horns; from each hangs a bell. */
export const bellHorns = (hair: string, ribbon: string): Part[] =>
  [true, false].map((isFar): Part => {
    const [x, out] = isFar ? [4, 1] : [-5, -1];
    return {
      after: isFar ? 'behind' : 'hat',
      draw(ink, { head }) {
        const horn: Pt[] = [
          [x, -6],
          [x + out * 3, -11],
          [x + out * 6.4, -15.6],
          [x + out * 6, -20.6],
        ];
        ink.shape(head.band(horn, [4.4, 4, 2.9, 0.7]), tone(hair), { gloss: true });
        for (const [y, wide, dx] of [
          [-10, 3.8, 2.4],
          [-14.4, 3, 5.4],
        ])
          ink.shape(
            head.band(
              [
                [x + out * dx - wide, y + out * 1.2],
                [x + out * dx + wide, y - out * 1.2],
              ],
              [0.9, 0.9],
            ),
            tone(ribbon),
            { line: ink.lineWidth * 0.7 },
          );
        const [bx, by] = [x + out * 9.6, -4.4];
        ink.line(
          head.line([
            [x + out * 4.4, -11],
            [bx, by],
          ]),
          ribbon,
          0.9 * head.size,
        );
        ink.shape(head.ellipse(bx, by, 2.5, 2.7), tone(BRASS), { gloss: true });
      },
    };
  });

/** A basket on the arm, full of things that go off. */
export const crackerBasket = (color: string, load: string): Part => ({
  after: 'farArm',
  draw(ink, { far, size }) {
    const [[ax, ay], [bx, by]] = [far.joint, far.end];
    const at = new Space(ax + (bx - ax) * 0.4, Math.min(ay + (by - ay) * 0.4, -17 * size), 0, size);
    for (const [x, y, turn] of [
      [-4.4, 7, -70],
      [0, 6, -94],
      [4.6, 7, -116],
    ]) {
      const stick = at.pin(x, y, turn);
      ink.shape(
        stick.band(
          [
            [-1, 0],
            [5.4, 0],
          ],
          [1.9, 1.9],
          false,
        ),
        tone(load),
      );
      ink.line(
        stick.line([
          [5.4, 0],
          [8, 1],
        ]),
        '#fff0c0',
        0.9 * size,
      );
    }
    ink.line(
      at.line([
        [-6.4, 8],
        [-4, 0],
        [0, -1.6],
        [4, 0],
        [6.4, 8],
      ]),
      '#2a1c20',
      2.4 * size,
    );
    ink.line(
      at.line([
        [-6.4, 8],
        [-4, 0],
        [0, -1.6],
        [4, 0],
        [6.4, 8],
      ]),
      color,
      1.3 * size,
    );
    ink.shape(
      at.blob(
        [
          [-8.4, 7],
          [8.4, 7],
          [6.6, 15.4],
          [-6.6, 15.4],
        ],
        0.1,
      ),
      tone(color),
      { gloss: true },
    );
    ink.line(
      at.line([
        [-7.4, 11],
        [7.4, 11],
      ]),
      tone(color).shade,
      1.1 * size,
    );
  },
});

/** The cracker that was meant for the last act. */
export const greatCracker = (color: string, trim: string): Part =>
  inHand((ink, hand) => {
    ink.shape(
      hand.band(
        [
          [30, 0],
          [35, -3],
          [39, 1],
        ],
        [0.8, 0.8, 0.8],
      ),
      tone('#f4e2b0'),
    );
    ink.shape(
      hand.blob(
        [
          [0, -6],
          [30, -6],
          [31, 0],
          [30, 6],
          [0, 6],
          [-1, 0],
        ],
        0.06,
      ),
      tone(color),
      { gloss: true },
    );
    for (const x of [4, 26])
      ink.shape(
        hand.band(
          [
            [x, -5.8],
            [x, 5.8],
          ],
          [1.5, 1.5],
          false,
        ),
        tone(trim),
        { line: ink.lineWidth * 0.6 },
      );
    ink.shape(hand.ellipse(15, 0, 3.8), tone(trim), { line: ink.lineWidth * 0.6 });
  });

/** The great drum of the house on its stand, a whirl of cloud on its skin. */
export const greatDrum = (color: string, cloud: string): Part =>
  inHand((ink, hand) => {
    for (const side of [-1, 1])
      ink.shape(
        hand.band(
          [
            [side * 9, 6],
            [side * 14, 24],
          ],
          [1.7, 1.7],
        ),
        tone(WOOD),
      );
    ink.shape(hand.ellipse(0, 0, 20), tone(color), { gloss: true });
    ink.shape(hand.ellipse(0, 0, 16), tone('#fbeee0'));
    for (const turn of [0, 120, 240]) {
      const whirl = new Space(hand.x, hand.y, hand.turn + turn, hand.size);
      ink.stroke(
        [
          [0.5, -1],
          [7, -2],
          [10, -8],
          [4, -12],
          [-2, -9],
        ].map(([x, y]): Pt => whirl.at(x, y)),
        cloud,
        4.4 * hand.size,
      );
    }
    for (let i = 0; i < 12; i++) {
      const turn = (i / 12) * Math.PI * 2;
      ink.flat(hand.ellipse(Math.cos(turn) * 18, Math.sin(turn) * 18, 1.1), BRASS);
    }
  });

/** A folded fan, thick enough to be a club; opened, it hides everything but the eyes. */
export const clubFan = (color: string, trim: string, length = 20): Part =>
  inHand((ink, hand, { unfolded }) => {
    if (unfolded) {
      const arc = Array.from({ length: 9 }, (_, i): Pt => {
        const turn = ((i - 4) * 19 * Math.PI) / 180;
        const r = i % 2 ? length * 0.97 : length * 1.03;
        return [Math.cos(turn) * r, Math.sin(turn) * r];
      });
      ink.shape(hand.polygon([[0, 0], ...arc]), tone(color));
      for (const [x, y] of arc)
        ink.line(
          hand.line([
            [1, 0],
            [x * 0.94, y * 0.94],
          ]),
          trim,
          0.7 * hand.size,
        );
      return;
    }
    ink.shape(
      hand.polygon([
        [-4, -1.2],
        [length, -3],
        [length + 1, 3],
        [-4, 1.2],
      ]),
      tone(color),
      { gloss: true },
    );
    for (const x of [length * 0.5, length * 0.8])
      ink.line(
        hand.line([
          [x, -2.2],
          [x + 0.4, 2.2],
        ]),
        trim,
        1.4 * hand.size,
      );
  });

/** The paint of another play on the farther half of the face. */
export const halfPaint = (color: string): Part => ({
  after: 'head',
  draw(ink, { head }) {
    ink.flat(
      head.blob(
        [
          [5.6, -6],
          [7.2, -3],
          [7, -0.8],
          [8.7, 2],
          [7.4, 3],
          [7.4, 4.4],
          [5.8, 4],
          [5.8, 0],
        ],
        0.1,
      ),
      color,
      0.6,
    );
  },
});

/** Half an official's hat and half a warrior's crown: one stiff wing behind, one long feather before. */
export const halfHat = (black: string, crown: string, feather: string): Part[] => [
  {
    after: 'behind',
    tail: {
      name: 'feather',
      links: Array.from({ length: 5 }, () => 5.4),
      fall: [-0.1, -0.95],
      weight: 0.2,
      root: ({ head }) => head.at(3, -12),
    },
    draw(ink, { tails, size }) {
      const widths = [0.7, 1.2, 1.6, 1.7, 1.5, 0.5].map((width) => width * size);
      ink.shape(Path.band(tails.feather, widths), tone(feather), { gloss: true });
    },
  },
  {
    after: 'hat',
    draw(ink, { head }) {
      ink.shape(
        head.blob(
          [
            [-7, -7],
            [-17, -9.6],
            [-27, -8],
            [-27, -4.6],
            [-17, -4.4],
            [-7, -4.4],
          ],
          0.13,
        ),
        tone(black),
        { gloss: true },
      );
      ink.line(
        head.line([
          [-12, -7],
          [-19, -7.6],
          [-25.4, -6.4],
          [-19, -5.6],
        ]),
        crown,
        0.9 * head.size,
      );
      ink.shape(
        head.blob(
          [
            [1.4, -4],
            [1.4, -15],
            [-6, -14.4],
            [-8.8, -8],
            [-9, -2.4],
          ],
          0.1,
        ),
        tone(black),
        { gloss: true },
      );
      ink.shape(
        head.polygon([
          [1, -4],
          [1, -12],
          [3, -17],
          [5, -12],
          [8.4, -14.6],
          [8.6, -4.8],
        ]),
        tone(crown),
        { gloss: true },
      );
      ink.shape(head.ellipse(4.8, -8, 1.8), tone('#e83a4a'), { line: ink.lineWidth * 0.7 });
    },
  },
];

/** A stage goose of papier mâché, held by the neck. */
export const stageGoose = (): Part =>
  inHand((ink, hand) => {
    for (const y of [2.4, 5.6])
      ink.shape(
        hand.polygon([
          [23, y - 1],
          [32, y],
          [36, y - 2.6],
          [36.4, y + 3],
          [32, y + 1.8],
          [23, y + 1],
        ]),
        tone('#ff9a2e'),
      );
    ink.shape(
      hand.blob(
        [
          [7, -1],
          [13, -7],
          [23, -7.2],
          [33, -5.6],
          [27, 0.6],
          [23, 6],
          [13, 6],
        ],
        0.14,
      ),
      tone('#fff8ea'),
      { gloss: true },
    );
    ink.shape(
      hand.blob(
        [
          [13, -2.6],
          [23, -4.4],
          [28, -1.6],
          [18, 2.8],
        ],
        0.14,
      ),
      tone('#d6cdbf'),
      { line: ink.lineWidth * 0.7 },
    );
    ink.shape(
      hand.band(
        [
          [10, 0],
          [0, 0],
          [-6, 1.6],
          [-8.4, 7],
          [-7, 10.6],
        ],
        [2.6, 1.8, 1.9, 2.2, 3.4],
      ),
      tone('#fff8ea'),
    );
    ink.shape(
      hand.polygon([
        [-9, 11],
        [-4.4, 11.8],
        [-4.4, 19.4],
      ]),
      tone('#ff9a2e'),
    );
    ink.flat(hand.ellipse(-5.6, 9.8, 1), '#14101c');
  });

/** A striped cushion with four small ears. */
function drawCushion(ink: Ink, at: Space, wide: number, high: number, color: string): void {
  const quarter: Pt[] = [
    [0, -high * 1.04],
    [wide * 0.72, -high * 0.94],
    [wide * 1.12, -high * 1.14],
    [wide * 0.98, -high * 0.7],
    [wide * 1.06, 0],
  ];
  const right = [
    ...quarter,
    ...quarter
      .slice(1, 4)
      .map(([x, y]): Pt => [x, -y])
      .reverse(),
    [0, high * 1.04] as Pt,
  ];
  const left = right.slice(1, -1).map(([x, y]): Pt => [-x, y]);
  ink.shape(at.blob([...right, ...left.reverse()], 0.12), tone(mix(color, '#ffffff', 0.62)), { gloss: true });
  for (const x of [-0.5, 0.06, 0.62])
    ink.line(
      at.line([
        [wide * x, -high * 0.84],
        [wide * x * 1.16, 0],
        [wide * x, high * 0.84],
      ]),
      color,
      wide * 0.2 * at.size,
    );
}

/** Cushions on knees and elbows, one in front and half a bed behind, for whoever falls for a living. */
export const cushions = (color: string, string: string): Part[] => [
  {
    after: 'behind',
    draw(ink, body) {
      drawCushion(ink, onBack(body, 24).pin(-12, 2, -14), 11, 17, mix(color, '#231a44', 0.12));
    },
  },
  {
    after: 'hips',
    draw(ink, { chest, look }) {
      const { waist, belly } = look.build;
      const at = chest.pin(waist * 0.5 + belly, 9.4, -4);
      drawCushion(ink, at, 7.6, 6.6, color);
      ink.line(
        at.line([
          [-12, 1.6],
          [-5, 3],
          [0, 3.4],
          [7.6, 2.4],
        ]),
        string,
        1.2 * at.size,
      );
    },
  },
  ...(['back', 'front', 'far', 'near'] as const).map((which): Part => {
    const isArm = which === 'near' || which === 'far';
    return {
      after: which === 'far' ? 'farArm' : which === 'near' ? 'nearArm' : 'legs',
      draw(ink, { [which]: { root, joint, end }, size }) {
        const turn = (Math.atan2(end[1] - root[1], end[0] - root[0]) * 180) / Math.PI;
        const shade = which === 'far' || which === 'back' ? mix(color, '#231a44', 0.26) : color;
        drawCushion(ink, new Space(...joint, turn, size), isArm ? 4.4 : 5.2, isArm ? 4.2 : 5.2, shade);
      },
    };
  }),
];

/** A wig that has slid over one ear. */
export const slippedWig = (color: string, pin: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    const wig = head.pin(-4.6, -2.6, -44);
    ink.shape(
      wig.blob(
        [
          [10.4, 0.4],
          [9.6, -6],
          [4, -9.6],
          [-3, -9],
          [-9.6, -5],
          [-12, 3],
          [-14.4, 12],
          [-10.6, 11],
          [-9.4, 16],
          [-6.4, 9],
          [-5.6, 2],
          [0, -1.6],
          [4, 0.4],
          [6.4, -1.6],
        ],
        0.1,
      ),
      tone(color),
      { gloss: true },
    );
    ink.shape(wig.ellipse(1, -12.4, 5, 4.4), tone(color), { gloss: true });
    ink.shape(
      wig.band(
        [
          [-8, -15.4],
          [9, -9.6],
        ],
        [0.8, 0.8],
      ),
      tone(pin),
    );
    ink.shape(wig.ellipse(-8.4, -15.6, 2), tone(pin));
  },
});

/** A loose stage cable, still live. */
export const cable = (color: string, spark: string): Part => ({
  after: 'behind',
  tail: {
    name: 'cable',
    links: Array.from({ length: 6 }, () => 6.5),
    fall: [-0.75, 0.66],
    weight: 0.8,
    root: ({ hips }) => hips.at(-5, -1),
  },
  draw(ink, { tails, size }) {
    const points = tails.cable.map(([x, y]): Pt => [x, Math.min(y, -1.2 * size)]);
    ink.shape(
      Path.band(
        points,
        points.map(() => 1.1 * size),
      ),
      tone(color),
    );
    const [x, y] = points[points.length - 1];
    const rays = Array.from({ length: 14 }, (_, i): Pt => {
      const [turn, r] = [(i * Math.PI) / 7, (i % 2 ? 2.4 : i % 4 ? 5.6 : 7.4) * size];
      return [x + Math.cos(turn) * r, Math.min(-0.5, y - 2 * size + Math.sin(turn) * r)];
    });
    ink.shape(Path.polygon(rays), tone(spark), { line: ink.lineWidth * 0.7 });
    ink.flat(Path.circle(x, y - 2 * size, 1.8 * size), '#ffffff');
  },
});

const LIGHTS = ['#21e0c8', '#ff4fa0', '#ffd23a', '#6f8cff'] as const;

/** A flower cut out of leather, with light behind it. */
function cutFlower(ink: Ink, at: Space, radius: number, light: string): void {
  for (let i = 0; i < 5; i++) {
    const turn = (i * Math.PI * 2) / 5 - Math.PI / 2;
    ink.flat(
      at.ellipse(Math.cos(turn) * radius * 0.62, Math.sin(turn) * radius * 0.62, radius * 0.42),
      light,
    );
  }
}

/** Holes in a robe of leather: coloured light falls through them. */
export const cutRobe = (length: number): Part => ({
  after: 'hips',
  draw(ink, { chest, hips, front, back, size }) {
    const knee: Pt = [(front.joint[0] + back.joint[0]) / 2, (front.joint[1] + back.joint[1]) / 2];
    const turn = (Math.atan2(knee[1] - hips.y, knee[0] - hips.x) * 180) / Math.PI - 90;
    const cloth = new Space(hips.x, hips.y, turn * 0.6, size);
    [
      [-3, 5, 2.7],
      [4, 6.4, 2.5],
      [-6, 12.6, 3],
      [1, 13.4, 3.3],
      [7.6, 13.2, 2.8],
    ].forEach(([x, y, r], i) => {
      const at = cloth.pin(x, (y * length) / 18);
      if (at.y < -3 * size) cutFlower(ink, at, r, LIGHTS[i % LIGHTS.length]);
    });
    cutFlower(ink, chest.pin(1.4, 5), 3, LIGHTS[2]);
    for (const x of [-3.6, 0, 3.6]) ink.flat(hips.ellipse(x, -3.4, 1.2, 0.7), LIGHTS[0]);
  },
});

/** A crown of cut leather like a peacock's fan. */
export const cutCrown = (black: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    const rays = 7;
    const at = (i: number, r: number): Pt => {
      const turn = ((-172 + i * 24) * Math.PI) / 180;
      return [Math.cos(turn) * r - 0.6, Math.sin(turn) * r - 3];
    };
    const edge = Array.from({ length: rays }, (_, i): Pt[] => [
      at(i - 0.32, 15),
      at(i, 20),
      at(i + 0.32, 15),
    ]).flat();
    ink.shape(head.polygon([at(-0.5, 7), ...edge, at(rays - 0.5, 7), [0, -4]]), tone(black));
    for (let i = 0; i < rays; i++) {
      ink.flat(head.ellipse(...at(i, 14.6), 1.7), LIGHTS[i % LIGHTS.length]);
      ink.flat(head.ellipse(...at(i, 10), 0.9), LIGHTS[(i + 1) % LIGHTS.length]);
    }
  },
});

/** Where the leather is riveted so that it can move, and slits along sleeves and shins. */
export const rivets = (light: string): Part[] =>
  (['back', 'front', 'far', 'near'] as const).map(
    (which): Part => ({
      after: which === 'far' ? 'farArm' : which === 'near' ? 'nearArm' : 'legs',
      draw(ink, { [which]: { root, joint, end }, size }) {
        const shade = which === 'far' || which === 'back' ? mix(light, '#14102a', 0.5) : light;
        const along = (a: Pt, b: Pt, share: number): Pt => [
          a[0] + (b[0] - a[0]) * share,
          a[1] + (b[1] - a[1]) * share,
        ];
        ink.line(Path.open([along(root, joint, 0.35), along(root, joint, 0.72)]), shade, 1.2 * size);
        ink.line(Path.open([along(joint, end, 0.3), along(joint, end, 0.78)]), shade, 1.2 * size);
        ink.flat(Path.circle(...joint, 1.3 * size), shade);
      },
    }),
  );

/** Three thin rods: two lead to whoever moves her, with the third she fences. */
export const rods = (wood: string, grip: string, length = 40): Part[] => {
  const rod = (ink: Ink, from: Pt, to: Pt, size: number): void => {
    const far = Math.hypot(to[0] - from[0], to[1] - from[1]) || 1;
    const [ux, uy] = [((to[0] - from[0]) / far) * size, ((to[1] - from[1]) / far) * size];
    const end: Pt = [to[0] + ux * 9, to[1] + uy * 9];
    ink.shape(Path.band([from, to], [0.55 * size, 0.55 * size]), tone(wood), { line: ink.lineWidth * 0.7 });
    ink.shape(Path.band([to, end], [1.2 * size, 1.5 * size]), tone(grip));
  };
  return [
    {
      after: 'behind',
      draw: (ink, { neck, chest, farHand, size }) => {
        const [x, y] = chest.at(-26, -12);
        rod(ink, neck, [x, Math.min(y, -3 * size)], size);
        rod(ink, [farHand.x, farHand.y], [x, Math.min(y - 5 * size, -6 * size)], size);
      },
    },
    inHand((ink, hand) => rod(ink, hand.at(length * 0.7, 0), hand.at(-length * 0.1, 0), hand.size)),
  ];
};
