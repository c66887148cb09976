import { type Ink, mix, Path, type Pt, tone } from '../../art/Ink';
import { footSpace, limbPath } from '../body';
import type { Body, Part } from '../Look';
import { Space } from '../Space';
import { CRAFTS } from '../supers/crafts';
import { dyesOf } from '../supers/matter';
import { inHand, onBack } from './tools';

/*
 * What only one person in town would wear.
 */

const GOLD = '#f2c23c';

/** Cloth as a map: across from -1 to 1, down from the shoulders at 0 over the belt at 1 to the hem at 2. */
type Drape = (across: number, down: number) => Pt;

const lerp = ([ax, ay]: Pt, [bx, by]: Pt, share: number): Pt => [
  ax + (bx - ax) * share,
  ay + (by - ay) * share,
];

/** `more` is how thick it lies on the body, `wide` half of its hem. Patterns put on the map go where the cloth goes. */
function drape(body: Body, more: number, wide: number, length: number, train = 0): Drape {
  const { chest, hips, front, back, look, size, drag } = body;
  const { shoulders, waist, hips: seat, belly } = look.build;
  const knees = [front.joint, back.joint].map(([x, y]): Pt => [x - hips.x, y - hips.y]);
  const [fx, fy] = [0, 1].map((i) => (knees[0][i] + knees[1][i]) / 2);
  // It falls where the legs go, but it has a weight.
  const [dx, dy] = [fx * 0.7 + drag[0], fy + 8 * size];
  const long = Math.hypot(dx, dy) || 1;
  const [ux, uy] = [dx / long, dy / long];
  const aside = knees.map(([x, y]) => x * uy - y * ux).sort((a, b) => a - b);
  const sides = [
    Math.min(-wide * size, aside[0] - 4 * size) - train * size,
    Math.max(wide * size, aside[1] + 4 * size),
  ];
  const round = (across: number) => (across > 0 ? belly * across : 0);
  const high = (across: number, y: number, half: number) => chest.at(across * (half + more), y);
  return (across, down) => {
    const belt = hips.at(across * (seat + more) + round(across) * 0.6, -3);
    const middle = chest.at(across * (waist + more) + round(across), 9);
    let [x, y] = belt;
    if (down < 0.6) [x, y] = lerp(high(across, -2 + Math.abs(across) * 1.6, shoulders), middle, down / 0.6);
    else if (down < 1) [x, y] = lerp(middle, belt, (down - 0.6) / 0.4);
    else if (down > 1) {
      const out = Math.abs(across) * sides[across < 0 ? 0 : 1];
      const far = length * size;
      [x, y] = lerp(belt, [hips.x + ux * far + uy * out, hips.y + uy * far - ux * out], down - 1);
    }
    return [x, Math.min(y, -0.8 * size)];
  };
}

/** A piece of the map; its lower edge goes up and down `puffs` times. */
function piece(
  at: Drape,
  from: number,
  to: number,
  { left = -1, right = 1, puffs = 0, deep = 0.06 } = {},
): Path {
  const steps = Math.max(2, puffs * 2);
  const low = Array.from(
    { length: steps + 1 },
    (_, i): Pt => at(right + ((left - right) * i) / steps, to + (i % 2 ? deep : 0)),
  );
  const side = (across: number): Pt[] => [0.33, 0.66].map((share) => at(across, from + (to - from) * share));
  return Path.blob(
    [
      at(left, from),
      at((left + right) / 2, from),
      at(right, from),
      ...side(right),
      ...low,
      ...side(left).reverse(),
    ],
    puffs ? 0.16 : 0.1,
  );
}

function flower(ink: Ink, [x, y]: Pt, r: number, petals: string, heart: string): void {
  for (let i = 0; i < 5; i++) {
    const turn = (i * Math.PI * 2) / 5 - 1.5;
    ink.flat(Path.circle(x + Math.cos(turn) * r, y + Math.sin(turn) * r, r * 0.78), petals);
  }
  ink.flat(Path.circle(x, y, r * 0.62), heart);
}

/** Three quilts, one over the other. Opened, they lie behind him, and one sees what they hid. */
export function quilts([top, middle, low]: readonly [string, string, string], petals: string): Part[] {
  const heap: Part = {
    after: 'neck',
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
          // None grows half in the ground when he lies down.
          if (y < -4 * size) flower(ink, [x, y], 1.5 * size, dye, GOLD);
        }
      }
    },
  };
  const sleeve: Part = {
    after: 'nearArm',
    draw(ink, { near, look, size, unfolded }) {
      if (unfolded) return;
      ink.shape(limbPath(near, look.build.arm * size * 1.5, 0, 0.5, true), tone(top), { gloss: true });
      flower(ink, lerp(near.root, near.joint, 0.6), 1.5 * size, petals, GOLD);
    },
  };
  /** The one that he has not unrolled yet, or all of them thrown off. */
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

/** As long as it grows and shrinks at his nose, he sleeps. */
export const sleepDrop = (): Part => ({
  after: 'hat',
  draw(ink, { head, face }) {
    if (face !== 'shut' && face !== 'calm') return;
    ink.shape(head.ellipse(12, 3.6, 3.2, 3.5), tone('#cfeaff'), { line: ink.lineWidth * 0.7 });
    ink.flat(head.ellipse(11, 2.2, 0.9, 1.1), '#ffffff');
  },
});

/** Held by one corner. */
export const pillow = (color: string, stripe: string): Part =>
  inHand((ink, hand) => {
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

/** A pine that has struck root in somebody: a crooked trunk and three clouds of needles. */
export const pine = (color: string, bark = '#6b4630'): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    for (const root of [
      [
        [-1, -8.6],
        [-6, -6.4],
        [-8.6, -1.4],
      ],
      [
        [0, -8.6],
        [4.6, -7.4],
        [7, -4.6],
      ],
      [
        [-1, -8.6],
        [-1.4, -5.6],
        [-3.6, -3.4],
      ],
    ] as const)
      ink.shape(head.band(root, [1.5, 1, 0.3]), tone(bark), { line: ink.lineWidth * 0.7 });
    const trunk: Pt[] = [
      [0, -7],
      [-5, -12],
      [-9, -17],
      [-4.4, -22.6],
      [-8, -29],
    ];
    ink.shape(
      [
        head.band(trunk, [2.9, 2.3, 2, 1.5, 0.9]),
        head.band(
          [
            [-7.6, -15],
            [0, -17.6],
            [6, -17],
          ],
          [1.4, 1.1, 0.7],
        ),
        head.band(
          [
            [-8, -17.4],
            [-14, -17],
            [-19, -19],
          ],
          [1.4, 1.1, 0.7],
        ),
      ],
      tone(bark),
    );
    for (const [x, y, r] of [
      [-20, -19.6, 8.4],
      [6.6, -18.6, 8.6],
      [-8, -28, 9.4],
    ]) {
      const pad: Pt[] = [
        [-1, 0.2],
        [-0.86, -0.34],
        [-0.5, -0.42],
        [-0.2, -0.74],
        [0.24, -0.62],
        [0.5, -0.4],
        [0.9, -0.34],
        [1.02, 0.16],
        [0.5, 0.3],
        [0, 0.16],
        [-0.5, 0.34],
      ];
      ink.shape(
        head.blob(
          pad.map(([px, py]): Pt => [x + px * r, y + py * r]),
          0.16,
        ),
        tone(color),
        { gloss: true },
      );
      for (const px of [-0.5, 0.1, 0.56])
        ink.line(
          head.line([
            [x + px * r, y - r * 0.06],
            [x + (px + 0.1) * r, y - r * 0.3],
          ]),
          tone(color).shade,
          0.8 * head.size,
        );
    }
  },
});

/** Stood still so long that the ground got used to him. */
export const rootFeet = (color: string): Part => ({
  after: 'legs',
  draw(ink, body) {
    for (const which of ['back', 'front'] as const) {
      const foot = footSpace(body[which], body.size);
      const dye = tone(which === 'back' ? mix(color, '#231a44', 0.26) : color);
      const toes = [
        [
          [-0.6, -5],
          [-4, -1],
          [-9.4, 2.2],
        ],
        [
          [0, -5],
          [4, -0.6],
          [11, 2.2],
        ],
        [
          [0, -6],
          [0.6, -1],
          [3.6, 2.4],
        ],
      ] as const;
      const paths = toes.map((toe) => {
        const line = toe.map(([x, y]): Pt => {
          const [px, py] = foot.at(x, y);
          return [px, Math.min(py, -0.6 * body.size)];
        });
        return Path.band(
          line,
          [2.5, 1.9, 0.4].map((w) => w * body.size),
        );
      });
      ink.shape(paths, dye);
    }
  },
});

/** A white beard down to the belt, with moss in it. */
export const mossBeard = (color: string, moss: string, length = 20): Part => ({
  after: 'hat',
  tail: {
    name: 'beard',
    links: Array.from({ length: 4 }, () => length / 4),
    fall: [0.1, 0.98],
    weight: 0.5,
    root: ({ head }) => head.at(3.4, 6),
  },
  draw(ink, { tails, size, head }) {
    const points = tails.beard;
    const widths = [4.6, 5.4, 4.8, 3.4, 0.4].map((w) => w * size);
    ink.shape(
      [
        Path.band(points, widths),
        head.blob(
          [
            [-3.8, 2],
            [0.6, 4.6],
            [3.4, 3.6],
            [7.6, 3.4],
            [8, 6.4],
            [3, 9],
            [-2, 7],
          ],
          0.14,
        ),
      ],
      tone(color),
    );
    for (const [i, aside] of [
      [1, -1.6],
      [2, 1.2],
      [3, -0.4],
    ]) {
      const [x, y] = points[i];
      ink.flat(Path.circle(x + aside * size, y, 1.7 * size, 1.2 * size), moss);
    }
  },
});

/** Long black shears with ears for a whole hand. */
export const shears = (color: string, length = 24): Part =>
  inHand((ink, hand) => {
    for (const side of [-1, 1]) {
      ink.line(hand.ellipse(-5, side * 3.2, 4.2, 2.7), '#17131c', 2.8 * hand.size);
      ink.line(hand.ellipse(-5, side * 3.2, 4.2, 2.7), mix(color, '#ffffff', 0.2), 1.3 * hand.size);
      ink.shape(
        hand.blob(
          [
            [-1, side * -0.6],
            [3, side * 1.6],
            [length * 0.6, side * 3.6],
            [length, side * 3.4],
            [length * 0.5, side * 0.2],
          ],
          0.1,
        ),
        tone(color),
        { gloss: true },
      );
    }
    ink.flat(hand.ellipse(3, 0, 1), GOLD);
  });

/** A beam over both shoulders, with a pot of paint at each end and more on top. */
export const yoke = (wood: string, pot: string, paints: readonly string[]): Part => ({
  after: 'neck',
  draw(ink, { chest, size }) {
    // The pots keep it level, as far as his back allows.
    const turn = (chest.turn * Math.PI) / 180;
    const beam = new Space(
      chest.x,
      Math.min(chest.y, -6 * size),
      chest.turn * 0.55 * Math.max(0, Math.cos(turn)),
      size,
    );
    const bucket = (x: number, y: number, r: number, paint: string) => {
      const at = new Space(x, Math.min(y, -r * 2.1 * size), 0, size);
      ink.shape(
        at.blob(
          [
            [-r, 0],
            [r, 0],
            [r * 0.8, r * 1.9],
            [-r * 0.8, r * 1.9],
          ],
          0.08,
        ),
        tone(pot),
        { gloss: true },
      );
      ink.shape(at.ellipse(0, 0, r, r * 0.36), tone(paint), { line: ink.lineWidth * 0.8 });
      ink.flat(
        at.blob(
          [
            [-r * 0.5, 0],
            [r * 0.2, 0.2],
            [r * 0.1, r],
            [-r * 0.14, r * 1.3],
            [-r * 0.4, r * 0.8],
          ],
          0.14,
        ),
        paint,
      );
    };
    const ends = [beam.at(-27, -5), beam.at(23, -3)];
    ends.forEach(([x, y], i) => {
      for (const side of [-1, 1])
        ink.line(
          Path.stroke([
            [x, y],
            [x + side * 4 * size, y + 11 * size],
          ]),
          '#e9e4d8',
          0.9 * size,
        );
      bucket(x, y + 11 * size, 4.8, paints[i]);
    });
    ink.shape(
      beam.band(
        [
          [-29, -4.4],
          [-15, -5.6],
          [0, -2],
          [12, -5],
          [25, -2.6],
        ],
        [1.2, 2.1, 2.8, 2.1, 1.2],
      ),
      tone(wood),
      { gloss: true },
    );
    const [x, y] = beam.at(-15, -12);
    bucket(x, y, 3.2, paints[2]);
  },
});

/** A brush with the tail of a horse: its hair swings after every stroke. */
export const horseBrush = (paint: string, sheen: string, length = 52): Part => ({
  after: 'held',
  tail: {
    name: 'brush',
    links: Array.from({ length: 4 }, () => 6),
    fall: [0.82, 0.56],
    weight: 0.3,
    root: ({ hand }) => hand.at(length * 0.62, 0),
  },
  draw(ink, { hand, tails, size }) {
    ink.shape(
      hand.band(
        [
          [-length * 0.38, 0],
          [length * 0.6, 0],
        ],
        [1.3, 1.3],
      ),
      tone('#a8743c'),
    );
    const hair = tails.brush.map(([x, y], i): Pt => [x, Math.min(y, [-3, -5, -5, -3, -1][i] * size)]);
    ink.shape(
      Path.band(
        hair,
        [2.6, 4.8, 5, 3.4, 0.4].map((w) => w * size),
      ),
      tone(paint),
      { gloss: true },
    );
    ink.line(Path.stroke(hair.slice(0, 4)), sheen, 1.1 * size);
    ink.shape(
      hand.band(
        [
          [length * 0.56, 0],
          [length * 0.64, 0],
        ],
        [2.4, 2.8],
        false,
      ),
      tone(GOLD),
    );
  },
});

/** Combs as the bees have built them, six corners by six corners. */
export const combs = (wax: string, honey: string): Part => ({
  after: 'behind',
  draw(ink, body) {
    const back = onBack(body, 28);
    const cells: Pt[] = [
      [-8, 10],
      [-8, 1],
      [-8, -8],
      [-8, -17],
      [-8, -26],
      [-15.8, 5.5],
      [-15.8, -3.5],
      [-15.8, -12.5],
      [-15.8, -21.5],
      [-23.6, -8],
      [-23.6, -17],
    ];
    const six = (x: number, y: number, r: number) =>
      back.polygon(
        Array.from(
          { length: 6 },
          (_, i): Pt => [x + Math.cos((i * Math.PI) / 3) * r, y + Math.sin((i * Math.PI) / 3) * r],
        ),
      );
    for (const [x, y, long] of [
      [-23.6, -4, 9],
      [-15.8, 10, 8],
      [-19, 4, 5],
    ])
      ink.shape(
        back.band(
          [
            [x, y],
            [x, y + long],
          ],
          [1.3, 1.5],
        ),
        tone(honey),
        { line: ink.lineWidth * 0.8 },
      );
    ink.shape(
      cells.map(([x, y]) => six(x, y, 5.4)),
      tone(wax),
    );
    cells.forEach(([x, y], i) => {
      ink.flat(six(x, y, 3.9), i % 3 ? honey : mix(honey, '#5a2c08', 0.45));
      if (i % 3) ink.flat(back.ellipse(x + 1, y - 1.4, 1.2, 0.8), '#fff3c4');
    });
  },
});

/** A plait round the head like a crown, and who sleeps on it. */
export const crownPlait = (color: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    const ring: Pt[] = [
      [-8.4, -3],
      [-6.6, -6.6],
      [-3, -9],
      [1, -9.6],
      [4.8, -8.4],
      [7.2, -5.6],
    ];
    ink.shape(
      ring.map(([x, y]) => head.ellipse(x, y, 2.7, 2.4)),
      tone(color),
    );
    for (const [x, y] of ring.slice(1))
      ink.line(
        head.line([
          [x - 2.4, y + 1.4],
          [x - 1.4, y - 1.6],
        ]),
        tone(color).line,
        ink.lineWidth * 0.6,
      );
    ink.shape(head.ellipse(1, -13, 2.7, 1.9), tone('#ffcf3a'), { line: ink.lineWidth * 0.8 });
    for (const x of [0.2, 2])
      ink.line(
        head.line([
          [x, -14.6],
          [x, -11.4],
        ]),
        '#2a1c18',
        0.8 * head.size,
      );
    ink.shape(head.ellipse(-0.6, -15.6, 2.1, 1.2), tone('#ffffff'), { line: ink.lineWidth * 0.6 });
  },
});

/** One of ten thousand, as it looks to whom they have chosen. */
export const bee = (): Part => ({
  after: 'behind',
  draw: (ink, { chest, look, size }) => CRAFTS.bee(ink, chest.x, chest.y, 36 * size, 0, dyesOf(look), 0),
});

/** A long hot knife; honey runs off it. */
export const honeyKnife = (honey: string, length = 34): Part =>
  inHand((ink, hand) => {
    ink.shape(
      hand.band(
        [
          [-6, 0],
          [3, 0],
        ],
        [1.5, 1.3],
      ),
      tone('#6a3c22'),
    );
    ink.shape(
      hand.blob(
        [
          [3, -2],
          [length * 0.8, -2.4],
          [length, 1.6],
          [length * 0.8, 2],
          [3, 2],
        ],
        0.07,
      ),
      tone('#e6edf2'),
      { gloss: true },
    );
    ink.shape(
      hand.blob(
        [
          [length * 0.4, 0.4],
          [length * 0.84, 0],
          [length, 1.8],
          [length * 0.84, 3],
          [length * 0.74, 6.4],
          [length * 0.68, 3],
          [length * 0.52, 4.6],
          [length * 0.46, 2.6],
        ],
        0.13,
      ),
      tone(honey),
      { line: ink.lineWidth * 0.8 },
    );
  });

/** Long splinters that stand out from her shoulders, the same to both sides. */
export const glassWings = (glass: string, edge: string): Part => ({
  after: 'behind',
  draw(ink, body) {
    const back = onBack(body, 22);
    for (const [turn, long] of [
      [12, 20],
      [-20, 27],
      [-52, 33],
    ])
      for (const side of [-1, 1]) {
        const angle = (turn * Math.PI) / 180;
        const at = (far: number, aside: number): Pt => [
          side * (3 + Math.cos(angle) * far - Math.sin(angle) * aside),
          2 + Math.sin(angle) * far + Math.cos(angle) * aside,
        ];
        ink.shape(
          back.polygon([at(2, -1.6), at(long * 0.62, -3.8), at(long, 0.6), at(long * 0.5, 3.2), at(2, 1.6)]),
          tone(edge),
        );
        ink.flat(
          back.polygon([at(5, -0.6), at(long * 0.62, -2.6), at(long * 0.86, 0.2), at(long * 0.5, 1.2)]),
          glass,
        );
        ink.flat(back.polygon([at(6, -0.4), at(long * 0.62, -2.4), at(long * 0.66, -1)]), '#ffffff');
      }
  },
});

/** One splinter as long as an arm. */
export const shard = (glass: string, edge: string, length = 26, far = false): Part =>
  inHand((ink, hand) => {
    ink.shape(
      hand.polygon([
        [-7, 0],
        [-2, -2],
        [length * 0.5, -3.4],
        [length, 0.6],
        [length * 0.36, 3],
        [-2, 1.8],
      ]),
      tone(edge),
    );
    ink.flat(
      hand.polygon([
        [-3, -0.6],
        [length * 0.5, -2],
        [length * 0.84, 0.4],
        [length * 0.36, 1.4],
      ]),
      glass,
    );
    ink.flat(
      hand.polygon([
        [2, -0.6],
        [length * 0.5, -1.9],
        [length * 0.56, -0.6],
      ]),
      '#ffffff',
    );
  }, far);

/** Round mirrors on shoulders and knees. */
export const roundMirrors = (frame: string, glass: string): Part[] => {
  const mirror = (ink: Ink, [x, y]: Pt, r: number, dark = 0) => {
    ink.shape(Path.circle(x, y, r), tone(mix(frame, '#231a44', dark)));
    ink.flat(Path.circle(x, y, r * 0.66), mix(glass, '#231a44', dark));
    ink.line(
      Path.stroke([
        [x - r * 0.36, y + r * 0.2],
        [x + r * 0.2, y - r * 0.4],
      ]),
      '#ffffff',
      r * 0.24,
    );
  };
  return [
    { after: 'farArm', draw: (ink, { far, size }) => mirror(ink, far.root, 5 * size, 0.2) },
    {
      after: 'legs',
      draw(ink, { front, back, size }) {
        mirror(ink, back.joint, 3.7 * size, 0.2);
        mirror(ink, front.joint, 3.7 * size);
      },
    },
    { after: 'nearArm', draw: (ink, { near, size }) => mirror(ink, near.root, 5.2 * size) },
  ];
};

/** A short dress of square mirrors; every tile shows something else. */
export const mirrorDress = (
  dark: string,
  tiles: readonly string[],
  { length = 11, wide = 11 } = {},
): Part => ({
  after: 'hips',
  draw(ink, body) {
    const at = drape(body, 0.8, wide, length);
    ink.shape(piece(at, 0, 2), tone(dark));
    const [rows, columns] = [7, 5];
    for (let row = 0; row < rows; row++)
      for (let column = 0; column < columns; column++) {
        const cell = ([x, y]: Pt): Pt =>
          at(-0.94 + (1.88 * (column + x)) / columns, 0.1 + (1.92 * (row + y)) / rows);
        const corners: Pt[] = [
          [0.08, 0.08],
          [0.92, 0.08],
          [0.92, 0.92],
          [0.08, 0.92],
        ];
        ink.flat(
          Path.polygon(corners.map(cell)),
          tiles[(row * 3 + column * 2 + ((row * column) % 2)) % tiles.length],
        );
      }
  },
});

/** Cut with a ruler: a straight fringe, and two points beside the chin. */
export const bob = (color: string, streak: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    ink.shape(
      head.blob(
        [
          [8.4, -3.2],
          [7.4, -8],
          [0.4, -11],
          [-7.4, -8.6],
          [-10.4, -1],
          [-13.4, 8.6],
          [-2, 7],
          [-2.4, -0.6],
          [-1.4, -3.4],
          [3, -3.8],
        ],
        0.07,
      ),
      tone(color),
    );
    ink.shape(
      head.polygon([
        [7.4, -4],
        [9, -3.4],
        [11, 6.6],
        [7.8, 4.6],
      ]),
      tone(color),
      { line: ink.lineWidth * 0.8 },
    );
    ink.flat(
      head.polygon([
        [-8.6, -3.4],
        [-5, -7.6],
        [2, -9.2],
        [6, -7.4],
        [1, -7.4],
        [-4, -5.4],
        [-7.4, -1],
      ]),
      streak,
      0.85,
    );
  },
});

/** Curls like balls of dough. They may be. */
export const curls = (color: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    const ring = Array.from({ length: 8 }, (_, i): Pt => {
      const turn = ((-205 + i * 25) * Math.PI) / 180;
      return [Math.cos(turn) * 8.8 - 0.6, Math.sin(turn) * 8.8 - 1.6];
    });
    const all: Pt[] = [...ring, [-3.4, -6.6], [1.6, -7]];
    ink.shape(
      all.map(([x, y]) => head.ellipse(x, y, 4, 3.9)),
      tone(color),
    );
    for (const [x, y] of all)
      ink.line(
        head.line([
          [x - 1.6, y + 0.4],
          [x - 0.4, y - 1.6],
          [x + 1.4, y - 1],
        ]),
        tone(color).light,
        0.8 * head.size,
      );
  },
});

/** A smock in checks, buttoned over a pear. */
export const checkedSmock = (color: string, check: string, { length = 13, wide = 13 } = {}): Part => ({
  after: 'hips',
  draw(ink, body) {
    const at = drape(body, 1.4, wide, length);
    ink.shape(piece(at, 0, 2), tone(color));
    for (let row = 0; row < 6; row++)
      for (let column = 0; column < 5; column++) {
        if ((row + column) % 2) continue;
        const cell = ([x, y]: Pt): Pt => at(-0.95 + (1.9 * (column + x)) / 5, 0.1 + (1.86 * (row + y)) / 6);
        const rim: Pt[] = [
          [0, 0],
          [1, 0],
          [1, 1],
          [0, 1],
        ];
        ink.flat(Path.polygon(rim.map(cell)), check);
      }
  },
});

export const bowTie = (color: string, size = 5): Part => ({
  after: 'neck',
  draw(ink, { chest }) {
    const wing = (side: number) =>
      chest.blob(
        [
          [3.4, 0.4],
          [3.4 + side * size, -2.6],
          [3.4 + side * size * 1.1, 3.2],
        ],
        0.1,
      );
    ink.shape([wing(-1), wing(1)], tone(color), { gloss: true });
    ink.shape(chest.ellipse(3.4, 0.4, 1.5, 1.7), tone(mix(color, '#000000', 0.2)), {
      line: ink.lineWidth * 0.7,
    });
  },
});

/** A wooden box on the belly, and on its sticks whom he kneaded this morning. */
export const doughBox = (wood: string, doughs: readonly string[]): Part => ({
  after: 'neck',
  draw(ink, { hips, look }) {
    const box = hips.pin(look.build.hips + 3, -2, 6, 0.9);
    doughs.forEach((dough, i) => {
      const doll = box.pin(-6 + (i * 14) / (doughs.length - 1), -5, -16 + (i * 34) / (doughs.length - 1));
      ink.line(
        doll.line([
          [0, 0],
          [0, -7],
        ]),
        '#2a1c20',
        1.9 * doll.size,
      );
      ink.line(
        doll.line([
          [0, 0],
          [0, -7],
        ]),
        '#e9cf9a',
        0.9 * doll.size,
      );
      ink.shape(
        [
          doll.blob(
            [
              [-2.6, -5.6],
              [2.6, -5.6],
              [1.6, -10.4],
              [-1.6, -10.4],
            ],
            0.15,
          ),
          doll.ellipse(0, -12.2, 2.7),
        ],
        tone(dough),
        { line: ink.lineWidth * 0.9 },
      );
      for (const x of [-0.4, 1.3]) ink.flat(doll.ellipse(x, -12.4, 0.45, 0.6), '#1a1018');
    });
    ink.shape(
      box.polygon([
        [-9, -5],
        [10, -5],
        [9, 5],
        [-8, 5],
      ]),
      tone(wood),
      { gloss: true },
    );
    ink.shape(
      box.polygon([
        [-9.8, -6],
        [10.8, -6],
        [10.8, -3.4],
        [-9.8, -3.4],
      ]),
      tone(mix(wood, '#ffffff', 0.18)),
      { line: ink.lineWidth * 0.8 },
    );
    doughs.slice(0, 3).forEach((dough, i) => {
      ink.flat(box.ellipse(-4.4 + i * 5, 1, 1.8), dough);
    });
  },
});

/** A seam of gold along a crack. */
const seam = (ink: Ink, path: Path, size: number): void => {
  ink.line(path, '#7a4a10', 2.1 * size).line(path, '#ffd45a', 1.2 * size);
};

/** The one jar in ten, as tall as her trunk. What had burst is gold now. */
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
      seam(ink, Path.open(crack.map(([x, y]) => back.at(x, y))), body.size);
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

/** Hair in wet ropes, each with a will of its own. */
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
        const turn = (Math.atan2(end[1] - joint[1], end[0] - joint[0]) * 180) / Math.PI;
        const fist = new Space(end[0], Math.min(end[1], -r * body.size), turn, body.size);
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

/** A wheel of fortune behind his head. It turns with whatever his hand does. */
export const fortune = (colors: readonly string[], rim: string, radius = 21): Part => ({
  after: 'behind',
  draw(ink, body) {
    const back = onBack(body, radius + 4);
    const [x, y] = [-3, -10];
    const ring = (turn: number, r: number): Pt => [x + Math.cos(turn) * r, y + Math.sin(turn) * r];
    const bulbs = 12;
    const step = (Math.PI * 2) / bulbs;
    const start = (body.hand.turn * Math.PI) / 180;
    ink.shape(back.ellipse(x, y, radius), tone(rim), { gloss: true });
    for (let i = 0; i < bulbs; i++) {
      const from = start + i * step;
      ink.flat(
        back.polygon([[x, y], ...[0, 0.5, 1].map((share) => ring(from + step * share, radius * 0.86))]),
        colors[i % colors.length],
      );
    }
    for (let i = 0; i < bulbs; i++)
      ink.shape(back.ellipse(...ring(start + i * step, radius), 2), tone(i % 2 ? '#fffbe0' : '#ff8a3a'), {
        line: ink.lineWidth * 0.8,
      });
    ink.shape(
      back.polygon([
        [x - 3.4, y - radius - 6],
        [x + 3.4, y - radius - 6],
        [x, y - radius + 3],
      ]),
      tone('#e0322c'),
    );
  },
});

/** Combed up high in front: half luck, half plain. */
export const halfLuck = (lucky: string, plain: string): Part[] => [
  {
    after: 'head',
    draw(ink, { head }) {
      ink.shape(
        head.blob(
          [
            [1, -5],
            [2, -13],
            [-4, -12],
            [-9.4, -7],
            [-9.4, 0],
            [-7.6, 4.4],
            [-4.6, 3.4],
            [-4, -1],
            [-1.6, -3],
          ],
          0.13,
        ),
        tone(plain),
        { gloss: true },
      );
    },
  },
  {
    after: 'hat',
    draw(ink, { head }) {
      ink.shape(
        head.blob(
          [
            [-0.6, -4.6],
            [-3, -10],
            [-2.4, -16.6],
            [1.4, -13.4],
            [4.6, -19.4],
            [7, -14.4],
            [12, -17.6],
            [12.2, -12.4],
            [15.4, -10],
            [10, -8.6],
            [8.4, -6],
            [4, -5.2],
          ],
          0.08,
        ),
        tone(lucky),
        { gloss: true },
      );
      for (const lock of [
        [
          [0.4, -6.4],
          [0, -11],
        ],
        [
          [4, -6.8],
          [5.4, -13],
        ],
        [
          [7, -7.4],
          [10.6, -11.6],
        ],
      ] as const)
        ink.line(head.line(lock), tone(lucky).shade, 0.9 * head.size);
      ink.line(head.ellipse(-2.8, 5.4, 1.7, 1.9), GOLD, 0.9 * head.size);
    },
  },
];

/** A coat sewn from prize tickets: a number on each, and none of them won. */
export const ticketCoat = (paper: string, print: string, waistcoat: string): Part => ({
  after: 'hips',
  draw(ink, body) {
    const at = drape(body, 1.2, 7, 6);
    ink.shape(piece(at, 0, 1.24), tone(waistcoat), { gloss: true });
    for (const down of [0.4, 0.66, 0.92]) ink.flat(Path.circle(...at(0.44, down), 0.9 * body.size), print);
    for (const [left, right] of [
      [-1.06, 0.12],
      [0.74, 1.08],
    ]) {
      ink.shape(piece(at, -0.02, 1.16, { left, right }), tone(paper));
      for (const down of [0.26, 0.54, 0.84]) {
        ink.line(Path.stroke([at(left * 0.96, down), at(right * 0.9, down)]), print, 0.7 * body.size);
        if (left < 0) ink.flat(Path.circle(...at(-0.46, down + 0.14), 1 * body.size), print);
      }
    }
  },
});

/** A swallow's tail of tickets. */
export const ticketTails = (paper: string, print: string, length = 27): Part[] =>
  [0, 1].map(
    (i): Part => ({
      after: 'behind',
      tail: {
        name: `ticket${i}`,
        links: Array.from({ length: 5 }, () => length / 5),
        fall: i ? [-0.86, 0.5] : [-0.5, 0.86],
        weight: 0.3,
        root: ({ hips }) => hips.at(-4, -3),
      },
      draw(ink, { tails, size }) {
        const points = tails[`ticket${i}`].map(([x, y]): Pt => [x, Math.min(y, -4 * size)]);
        ink.shape(
          Path.band(
            points,
            [3, 4, 4.4, 4.2, 3.2, 0.4].map((w) => w * size),
            false,
          ),
          tone(i ? mix(paper, '#5a2c08', 0.16) : paper),
        );
        for (const [x, y] of points.slice(1, 5)) ink.flat(Path.circle(x, y, 1.2 * size), print);
      },
    }),
  );

/** The first prize. It has chosen him, not he it. */
export const tiger = (): Part => ({
  after: 'farArm',
  inFarHand: true,
  draw(ink, { farHand, size }) {
    const toy = new Space(farHand.x, Math.min(farHand.y, -8 * size), 0, size);
    const fur = tone('#ff9a2e');
    ink.shape(
      [
        toy.band(
          [
            [-2, 6],
            [-8, 8],
            [-10, 3],
          ],
          [1.6, 1.5, 1.3],
        ),
        toy.blob(
          [
            [-4, -1],
            [4, -1],
            [5.4, 7],
            [0, 9],
            [-5, 7],
          ],
          0.15,
        ),
        toy.band(
          [
            [3, 1],
            [9, -1],
          ],
          [1.9, 2.1],
        ),
        toy.ellipse(-4, -12.6, 2.5),
        toy.ellipse(5, -12.6, 2.5),
        toy.ellipse(1, -7, 7.2, 6.4),
      ],
      fur,
    );
    ink.flat(toy.ellipse(3.6, -4.6, 3.8, 2.8), '#fff4dc');
    for (const stripe of [
      [
        [1, -13],
        [1, -10],
      ],
      [
        [-2.4, -12],
        [-1.6, -9.8],
      ],
      [
        [-5.6, -7],
        [-3, -6.6],
      ],
      [
        [-4.4, 2],
        [-1, 2.6],
      ],
      [
        [-4.6, 5],
        [-1, 5.4],
      ],
    ] as const)
      ink.line(toy.line(stripe), '#3a1c14', 1.2 * size);
    for (const x of [0.6, 5]) ink.flat(toy.ellipse(x, -8, 1, 1.3), '#1a1018');
    ink.flat(toy.ellipse(4, -5.8, 1.1, 0.8), '#1a1018');
  },
});

/** A shoe of the other colour. */
export const otherShoe = (color: string): Part => ({
  after: 'legs',
  draw(ink, { front, size, look }) {
    const foot = footSpace(front, size * look.build.foot);
    ink.shape(
      foot.blob(
        [
          [-2.6, -2.6],
          [1.8, -2.6],
          [3.4, -0.8],
          [6.6, -0.2],
          [8.1, 1.4],
          [7.4, 2.8],
          [-3, 2.8],
          [-3.8, 0.8],
        ],
        0.13,
      ),
      tone(color),
      { gloss: true },
    );
  },
});

/** Dough up to the wrists, rolled into a ball round each fist. */
export const doughFists = (dough: string, r = 7): Part[] =>
  (['far', 'near'] as const).map(
    (which): Part => ({
      after: which === 'far' ? 'farArm' : 'nearArm',
      draw(ink, body) {
        const { size } = body;
        const [x, y] = body[which].end;
        const at = new Space(x, Math.min(y, -r * size), 0, size);
        const dye = tone(which === 'far' ? mix(dough, '#231a44', 0.2) : dough);
        ink.shape([at.ellipse(0, 0, r, r * 0.94), at.ellipse(r * 0.5, -r * 0.66, r * 0.52)], dye);
        ink.line(
          at.line([
            [-r * 0.6, -r * 0.3],
            [-r * 0.2, -r * 0.66],
          ]),
          dye.light,
          1.2 * size,
        );
        ink.line(
          at.line([
            [-r * 0.6, r * 0.1],
            [-r * 0.1, r * 0.5],
            [r * 0.5, r * 0.2],
            [r * 0.3, -r * 0.3],
            [-r * 0.1, -r * 0.1],
          ]),
          dye.shade,
          1.1 * size,
        );
      },
    }),
  );

/** What he pulls from hand to hand, over his head like a skipping rope. */
export const doughString = (dough: string): Part => ({
  after: 'behind',
  draw(ink, { near, far, head, size }) {
    const [[ax, ay], [bx, by]] = [near.end, far.end];
    const high = Math.min(head.at(0, -17)[1], (ay + by) / 2 - 8 * size);
    const line: Pt[] = [
      [ax, ay],
      [ax * 0.96 + bx * 0.04 - 2 * size, (ay + high) / 2],
      [ax * 0.7 + bx * 0.3, high],
      [ax * 0.3 + bx * 0.7, high],
      [ax * 0.04 + bx * 0.96 + 2 * size, (by + high) / 2],
      [bx, by],
    ];
    ink.shape(
      Path.band(
        line,
        [2.6, 1.9, 1.5, 1.5, 1.9, 2.6].map((w) => w * size),
      ),
      tone(dough),
      { gloss: true },
    );
  },
});

/** Three days without a razor; the mouth stays to be seen. */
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
