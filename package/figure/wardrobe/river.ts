import { type Ink, mix, Path, type Pt, tone } from '../../art/Ink';
import type { Body, Part } from '../Look';
import { Space } from '../Space';
import { inHand, onBack } from './tools';

/*
 * What the people of the river and of the night streets wear and carry.
 */

const DARK = '#1a1320';
const STEEL = '#dbe6f2';
const BRASS = '#e0a83a';
const WOOD = '#8a5a34';

const lerp = ([ax, ay]: Pt, [bx, by]: Pt, share: number): Pt => [
  ax + (bx - ax) * share,
  ay + (by - ay) * share,
];

/** Wire, string, hose: too thin for a shape, but with an outline. */
function wire(ink: Ink, path: Path, color: string, width: number): void {
  ink.line(path, DARK, width + ink.lineWidth * 1.8);
  ink.line(path, color, width);
}

/** Something round that hangs in the air or from a hand stays above the ground. */
const above = ([x, y]: Pt, deep: number, size: number): Space =>
  new Space(x, Math.min(y, -deep * size), 0, size);

/** From the shoulders down over hips and thighs; `ragged` lets every second point of the hem hang lower, `blown` drives it back. */
function mantle(body: Body, length: number, wide: number, points: number, ragged = 0, blown = 0) {
  const { chest, hips, front, back, drag, look, size } = body;
  const trunk = 16.5 * look.build.trunk;
  const knees = lerp(front.joint, back.joint, 0.5);
  const waist: Pt = [hips.x, hips.y];
  const low = Math.max(0, length - trunk) / 14;
  const thigh: Pt = [lerp(waist, knees, 0.6)[0], hips.y + (knees[1] - hips.y) * 0.6 + 5.6 * size];
  const end = low > 0 ? lerp(waist, thigh, low) : lerp([chest.x, chest.y], waist, length / trunk);
  const from: Pt = low > 0 ? waist : [chest.x, chest.y];
  const far = Math.hypot(end[0] - from[0], end[1] - from[1]) || 1;
  const [ux, uy] = [(end[0] - from[0]) / far, (end[1] - from[1]) / far];
  const share = Math.min(1, length / 26);
  const across = [front.joint, back.joint]
    .map(([x, y]) => ((x - end[0]) * uy - (y - end[1]) * ux) * Math.min(1, low))
    .sort((a, b) => a - b);
  const left = Math.min(-wide * size, across[0] - 3 * size) - blown * size;
  const right = Math.max(wide * size, across[1] + 3 * size);
  const hem = Array.from({ length: points }, (_, i): Pt => {
    const t = i / (points - 1);
    const side = left + (right - left) * t;
    const down = ((i % 2 ? ragged : 0) - (2 * t - 1) ** 2 * 2) * size;
    return [
      end[0] + ux * down + uy * side + drag[0] * share,
      Math.min(end[1] + uy * down - ux * side + drag[1] * share, -0.8 * size),
    ];
  });
  const s = look.build.shoulders;
  const top = [
    chest.at(-s * 1.12, 0),
    chest.at(-s * 0.5, -3.4),
    chest.at(s * 0.5, -3.4),
    chest.at(s * 1.12, 0),
  ];
  return { top, hem, outline: [...top, ...[...hem].reverse()] };
}

/** Rushes laid over each other like a thatched roof: rain and blades run off. */
export const rushCape = (color: string): Part => ({
  after: 'neck',
  draw(ink, body) {
    for (const [length, wide, shade] of [
      [26, 18, mix(color, '#3a3020', 0.34)],
      [18, 16.4, mix(color, '#3a3020', 0.14)],
      [10, 13.6, color],
    ] as const) {
      const { outline, hem, top } = mantle(body, length, wide, 11, 3.6);
      ink.shape(Path.polygon(outline), tone(shade));
      for (const i of [2, 4, 6, 8])
        ink.line(
          Path.open([lerp(lerp(top[0], top[3], i / 10), hem[i], 0.5), hem[i]]),
          tone(shade).shade,
          0.8 * body.size,
        );
    }
  },
});

/** A plait as long as she is, that swings like a rope thrown ashore, with a fishing float at its end. */
export const floatPlait = (
  color: string,
  float: string,
  { length = 36, width = 2.5, root = [-7, -1] as Pt, fall = [-0.8, -0.5] as Pt, swing = 4.4 } = {},
): Part => ({
  after: 'behind',
  tail: {
    name: 'hair',
    links: Array.from({ length: 6 }, () => length / 6),
    fall,
    weight: 0.4,
    root: ({ head }) => head.at(...root),
  },
  draw(ink, { tails, size }) {
    const line = tails.hair;
    const last = line.length - 1;
    const points = line.map(([x, y], i): Pt => {
      const [px, py] = line[Math.max(0, i - 1)];
      const [nx, ny] = line[Math.min(last, i + 1)];
      const long = Math.hypot(nx - px, ny - py) || 1;
      const out = Math.sin((i / last) * Math.PI * 1.7) * swing * size;
      return [x + ((ny - py) / long) * out, Math.min(y - ((nx - px) / long) * out, -width * size)];
    });
    const widths = points.map((_, i) => width * size * (0.8 + 0.3 * Math.sin((i / last) * Math.PI)));
    ink.shape(Path.band(points, widths), tone(color), { gloss: true });
    for (let i = 1; i <= last; i++) {
      const [[ax, ay], [bx, by]] = [points[i - 1], points[i]];
      const [dx, dy] = [(by - ay) * 0.26, (bx - ax) * 0.26];
      ink.line(
        Path.open([
          [ax - dx, ay + dy],
          [bx + dx, by - dy],
        ]),
        '#5a4a56',
        0.9 * size,
      );
    }
    const [[ax, ay], [x, y]] = [points[last - 1], points[last]];
    const turn = (Math.atan2(y - ay, x - ax) * 180) / Math.PI;
    const at = new Space(x, Math.min(y, -9 * size), turn, size);
    drawFloat(ink, at.pin(5, 0), float);
  },
});

/** A fishing float: a long spindle with a quill through it, three rings of colour, nose towards x. */
function drawFloat(ink: Ink, at: Space, color: string): void {
  ink.shape(
    at.band(
      [
        [-8.6, 0],
        [9.4, 0],
      ],
      [0.8, 0.8],
    ),
    tone('#f2c23c'),
    { line: ink.lineWidth * 0.8 },
  );
  ink.shape(
    at.blob(
      [
        [-6.4, 0],
        [-3, -3],
        [1, -3.6],
        [4.4, -2],
        [6.4, 0],
        [4.4, 2],
        [1, 3.6],
        [-3, 3],
      ],
      0.14,
    ),
    tone(color),
    {
      gloss: true,
    },
  );
  for (const [x, r] of [
    [-2.4, 2.7],
    [2.4, 2.9],
  ])
    ink.line(
      at.line([
        [x, -r],
        [x + 0.5, 0],
        [x, r],
      ]),
      '#ffffff',
      1.7 * at.size,
    );
}

/** The plait goes once round the neck, and its float hangs on the chest. */
export const woundPlait = (color: string, float: string): Part => ({
  after: 'hat',
  draw(ink, { chest, head }) {
    const path: Pt[] = [
      head.at(-7, -1),
      chest.at(-7, -3),
      chest.at(-2, 1.4),
      chest.at(4, 1.6),
      chest.at(7.4, -1.4),
    ];
    ink.shape(
      Path.band(
        path,
        [2, 2.5, 2.6, 2.5, 1.8].map((w) => w * chest.size),
      ),
      tone(color),
      { gloss: true },
    );
    for (const x of [-4.6, -1.6, 1.4, 4.4])
      ink.line(
        chest.line([
          [x - 1, -1],
          [x + 1, 2.8],
        ]),
        '#5a4a52',
        0.7 * chest.size,
      );
    drawFloat(ink, chest.pin(7.6, 7, 84), float);
  },
});

/** The long oar from the stern, with iron round its leaf. */
export const sternOar = (color: string, length = 58): Part => ({
  after: 'held',
  draw(ink, { hand }) {
    const [from, to] = [-length * 0.34, length * 0.42];
    ink.shape(
      hand.band(
        [
          [from, 0],
          [to, 0],
        ],
        [1.1, 1.2],
      ),
      tone(WOOD),
    );
    ink.shape(
      hand.band(
        [
          [from - 0.4, -3],
          [from - 0.4, 3],
        ],
        [1.2, 1.2],
      ),
      tone(WOOD),
    );
    const leaf = (r: number): Pt[] => [
      [to - 2 + r, -1],
      [to + 4, -4.8 + r],
      [to + 17 - r, -5.8 + r],
      [to + 19 - r, 0],
      [to + 17 - r, 5.8 - r],
      [to + 4, 4.8 - r],
      [to - 2 + r, 1],
    ];
    ink.shape(hand.blob(leaf(0), 0.1), tone(STEEL), { gloss: true });
    ink.flat(hand.blob(leaf(1.7), 0.1), color);
    ink.line(
      hand.line([
        [to + 1, 0],
        [to + 14, 0],
      ]),
      tone(color).shade,
      0.9 * hand.size,
    );
  },
});

/** A wet cloth, twisted and tied round the crown, with its knot over the brow. */
export const rolledCloth = (color: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    const ring: Pt[] = [
      [-10, -0.6],
      [-6, -3.8],
      [0, -6],
      [5, -7],
      [8.2, -6.6],
    ];
    ink.shape(head.band(ring, [2.4, 3.1, 3.3, 3.1, 2.2]), tone(color), { gloss: true });
    for (const [x, y] of ring.slice(1, 4))
      ink.line(
        head.line([
          [x - 2, y + 2],
          [x + 0.6, y + 0.2],
          [x + 1, y - 2.6],
        ]),
        tone(color).shade,
        1.1 * head.size,
      );
    for (const [x, y] of [
      [12.6, -12.4],
      [14.6, -6],
    ])
      ink.shape(
        head.band(
          [
            [7.6, -7],
            [x, y],
          ],
          [1.5, 2.5],
        ),
        tone(color),
      );
    ink.shape(head.ellipse(7.8, -7.2, 2.5, 2.7), tone(color), { line: ink.lineWidth * 0.8 });
  },
});

/** Wet rope, wound round the hips as thick as a swimming ring. */
export const ropeCoil = (color: string, turns = 3): Part => ({
  after: 'hips',
  draw(ink, { hips, look }) {
    const w = look.build.hips + 3;
    for (let i = turns - 1; i >= 0; i--) {
      const y = -6.4 + i * 3;
      ink.shape(
        hips.band(
          [
            [-w, y - 0.6],
            [-w * 0.4, y + 1],
            [w * 0.4, y + 1],
            [w, y - 0.8],
          ],
          [1.9, 2, 2, 1.9],
        ),
        tone(color),
      );
      for (let x = -w + 2; x < w; x += 3.4)
        ink.line(
          hips.line([
            [x, y - 0.6],
            [x + 1.4, y + 2],
          ]),
          tone(color).shade,
          0.7 * hips.size,
        );
    }
  },
});

/** Oyster shells over the shoulders, their pearl side out. */
export const shells = (color: string, inner: string): Part[] =>
  (['far', 'near'] as const).map((which) => ({
    after: which === 'far' ? 'farArm' : 'front',
    draw(ink, body) {
      const limb = body[which];
      const turn = (Math.atan2(limb.joint[1] - limb.root[1], limb.joint[0] - limb.root[0]) * 180) / Math.PI;
      const at = new Space(limb.root[0], limb.root[1], (turn - 90) * 0.5, body.size);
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

/** A net bag at the thigh, full of what she has brought up. */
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

/** Yellow seams along what fits like a skin. */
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

/** A fork to catch storms with: two prongs, and what jumps between them. */
export const stormFork = (metal: string, spark: string, length = 44): Part => ({
  after: 'held',
  draw(ink, { hand }) {
    const [from, to] = [-length * 0.5, length * 0.5];
    ink.shape(
      hand.band(
        [
          [from, 0],
          [to, 0],
        ],
        [1, 1.2],
      ),
      tone(WOOD),
    );
    ink.line(
      hand.line([
        [to + 14, -6],
        [to + 11.6, -1.6],
        [to + 15, 1],
        [to + 13, 6],
      ]),
      spark,
      1.6 * hand.size,
    );
    for (const side of [-1, 1])
      ink.shape(
        hand.band(
          [
            [to - 1, 0],
            [to + 1.4, side * 5.4],
            [to + 10, side * 6.2],
            [to + 21, side * 7.6],
          ],
          [1.6, 1.8, 1.6, 0.3],
        ),
        tone(metal),
        { gloss: true },
      );
  },
});

/** One jar with a piece of storm in it, `r` wide, standing on its foot. */
function jar(ink: Ink, at: Space, r: number, glow: string, lid: string): void {
  ink.shape(
    at.blob(
      [
        [-r * 0.7, -r * 1.2],
        [r * 0.7, -r * 1.2],
        [r, -r * 0.6],
        [r, r],
        [r * 0.6, r * 1.3],
        [-r * 0.6, r * 1.3],
        [-r, r],
        [-r, -r * 0.6],
      ],
      0.1,
    ),
    tone(glow, 0.5),
    { gloss: true },
  );
  ink.flat(at.ellipse(0, 0.4, r * 0.7, r * 0.9), '#d8a8ff', 0.6);
  ink.flat(
    at.polygon([
      [r * 0.5, -r],
      [-r * 0.7, r * 0.3],
      [-r * 0.06, r * 0.3],
      [-r * 0.4, r * 1.2],
      [r * 0.76, -r * 0.2],
      [r * 0.1, -r * 0.2],
    ]),
    '#fff04a',
  );
  ink.shape(
    at.polygon([
      [-r * 0.8, -r * 1.7],
      [r * 0.8, -r * 1.7],
      [r * 0.8, -r * 1.1],
      [-r * 0.8, -r * 1.1],
    ]),
    tone(lid),
    { line: ink.lineWidth * 0.8 },
  );
}

/** A rack of jars on the back, and a row of them round the belt. */
export const stormJars = (glow: string, lid: string): Part[] => [
  {
    after: 'behind',
    draw(ink, body) {
      const back = onBack(body, 24);
      for (const [x, y, r] of [
        [-12, 7, 6],
        [-14.6, -10, 6.6],
      ])
        jar(ink, back.pin(x, y, -12), r, glow, lid);
    },
  },
  {
    after: 'hips',
    draw(ink, { hips, size, drag }) {
      for (const [x, y] of [
        [-8.6, 4],
        [1, 6.4],
        [10.6, 3.6],
      ]) {
        const [px, py] = hips.at(x, y);
        jar(ink, above([px + drag[0] * 0.4, py], 6, size), 3.9, glow, lid);
      }
    },
  },
];

/** One jar by itself, with the whole storm in it. */
export const stormJar = (glow: string, lid: string): Part => ({
  after: 'held',
  draw: (ink, { hand }) => jar(ink, hand.pin(0, 0), 12, glow, lid),
});

/** White hair that stands straight up: the air is full of it. */
export const charged = (color: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    ink.shape(
      head.polygon([
        [-8.4, 3],
        [-9.4, -5],
        [-10.4, -17],
        [-6.4, -11.4],
        [-5, -25],
        [-1.4, -13],
        [2, -28],
        [3.6, -13],
        [9, -22],
        [8.2, -6],
        [4.6, -4.6],
        [-1, -4.8],
        [-4.6, -0.6],
      ]),
      tone(color),
      { gloss: true },
    );
    for (const [x, y] of [
      [-5, -19],
      [1.2, -21],
      [6.6, -16],
    ])
      ink.line(
        head.line([
          [x * 0.7, -6.4],
          [x, y],
        ]),
        tone(color).shade,
        1 * head.size,
      );
  },
});

/** A short oilskin that stands out like a bell. */
export const oilskin = (color: string, trim: string): Part => ({
  after: 'hips',
  draw(ink, body) {
    const { outline, hem } = mantle(body, 20, 10.4, 5);
    ink.shape(Path.blob(outline, 0.1), tone(color), { gloss: true });
    ink.line(Path.stroke(hem.map(([x, y]): Pt => [x, y - 1.6 * body.size])), trim, 1.3 * body.size);
    const s = body.look.build.shoulders;
    for (const y of [3, 8, 13]) {
      ink.shape(body.chest.ellipse(s * 0.7 + y * 0.12, y, 1.2, 0.9), tone('#d87a3a'), {
        line: ink.lineWidth * 0.6,
      });
    }
  },
});

/** A cape that closes from the collar to the shins, wet and heavy; `slit` lets light out of it. */
export const stormCape = (color: string, light: string): Part => ({
  after: 'neck',
  draw(ink, body) {
    const { chest, look, size } = body;
    const { outline, hem, top } = mantle(body, 31, 9.4, 7, 4, 15);
    ink.shape(Path.blob(outline, 0.07), tone(color), { gloss: true });
    const from = lerp(top[2], hem[4], 0.34);
    ink.flat(Path.blob([from, hem[5], lerp(hem[4], hem[5], 0.2)], 0.06), mix(color, '#000000', 0.5));
    // The lantern shows only where the cape parts.
    const at = lerp(from, lerp(hem[4], hem[5], 0.6), 0.62);
    const lamp = new Space(at[0], at[1], 0, size);
    ink.flat(lamp.ellipse(0, 0, 5.4, 6.6), light, 0.3);
    ink.shape(
      lamp.blob(
        [
          [-2.6, -3],
          [2.6, -3],
          [3.2, 0],
          [2.6, 3.6],
          [-2.6, 3.6],
          [-3.2, 0],
        ],
        0.1,
      ),
      tone(light, 0.4),
    );
    ink.flat(lamp.ellipse(0, 0.6, 1.2, 1.8), '#fff0c8');
    const s = look.build.shoulders;
    ink.shape(
      chest.blob(
        [
          [-s * 1.1, 2],
          [-s * 1.3, -9.6],
          [-s * 0.3, -4],
          [s * 0.6, -4],
          [s * 1.5, -8.4],
          [s * 1.2, 1.6],
          [s * 0.2, 4.4],
        ],
        0.07,
      ),
      tone(mix(color, '#8a86a8', 0.2)),
    );
  },
});

/** A snuffer's pole, its bell still smoking from the last wick. */
export const snuffer = (metal: string, ember: string, length = 54): Part => ({
  after: 'held',
  draw(ink, { hand }) {
    const [from, to] = [-length * 0.36, length * 0.5];
    ink.shape(
      hand.band(
        [
          [from, 0],
          [to, 0],
        ],
        [1, 1],
      ),
      tone(WOOD),
    );
    ink.shape(
      hand.band(
        [
          [from, 0],
          [from - 5, -1],
          [from - 8, -5],
          [from - 5, -9],
        ],
        [1.3, 1.5, 1.2, 0.2],
      ),
      tone(STEEL),
    );
    ink.flat(hand.ellipse(to + 9.4, 0, 2.4, 3.6), ember);
    ink.shape(
      hand.blob(
        [
          [to - 1, -1.4],
          [to + 3, -2.4],
          [to + 9, -6],
          [to + 9, 6],
          [to + 3, 2.4],
          [to - 1, 1.4],
        ],
        0.12,
      ),
      tone(metal),
      { gloss: true },
    );
  },
});

/** A can of lamp oil as wide as its bearer, with a tap on top. */
export const oilCan = (color: string): Part => ({
  after: 'behind',
  draw(ink, body) {
    const back = onBack(body, 24);
    ink.shape(
      back.band(
        [
          [-13, -14],
          [-13, -19],
        ],
        [1.6, 1.6],
        false,
      ),
      tone('#8a5a2a'),
    );
    ink.shape(
      back.band(
        [
          [-17.4, -19.4],
          [-8.6, -19.4],
        ],
        [1.5, 1.5],
      ),
      tone('#d8482f'),
    );
    ink.shape(
      back.blob(
        [
          [-22.6, -7],
          [-18, -13.6],
          [-8, -13.6],
          [-3.6, -7],
          [-3.6, 10],
          [-7, 13],
          [-19.6, 13],
          [-22.6, 10],
        ],
        0.1,
      ),
      tone(color),
      { gloss: true },
    );
    for (const y of [-6.4, 7.6])
      ink.line(
        back.line([
          [-22, y],
          [-13, y + 1.4],
          [-4, y],
        ]),
        mix(color, '#5a2c10', 0.6),
        1.6 * back.size,
      );
    ink.shape(back.ellipse(-14.6, 1.4, 3.4), tone('#fff4d8'), { line: ink.lineWidth * 0.8 });
    ink.line(
      back.line([
        [-14.6, 1.4],
        [-13, -0.6],
      ]),
      '#d8482f',
      0.9 * back.size,
    );
  },
});

/** A lance that spits oil, tied by its hose to the can, with a pilot light at its mouth. */
export const oilLance = (color: string, length = 34): Part => ({
  after: 'held',
  draw(ink, body) {
    const { size } = body;
    const hand = body.hand;
    const back = onBack(body, 24);
    const [from, to] = [back.at(-9, 11), hand.at(-length * 0.3, 0)];
    const sag = Math.min(-2 * size, Math.max(from[1], to[1]) + 9 * size);
    wire(
      ink,
      Path.stroke([from, [(from[0] * 2 + to[0]) / 3, sag], [(from[0] + to[0] * 2) / 3, sag], to]),
      '#6a4632',
      2 * size,
    );
    ink.shape(
      hand.band(
        [
          [-length * 0.3, 0],
          [length * 0.6, 0],
        ],
        [1.5, 1.2],
      ),
      tone(color),
      { gloss: true },
    );
    const x = length * 0.6;
    ink.shape(
      hand.blob(
        [
          [x + 4, -2.2],
          [x + 8, -5],
          [x + 15, -1.4],
          [x + 9, 0],
          [x + 12, 3.4],
          [x + 4, 2.2],
        ],
        0.13,
      ),
      tone('#ff7a1f', 0.5),
    );
    ink.flat(hand.ellipse(x + 6, 0, 2.4, 1.5), '#fff2a8');
    ink.shape(
      hand.polygon([
        [x - 1, -1.8],
        [x + 4.4, -3.6],
        [x + 4.4, 3.6],
        [x - 1, 1.8],
      ]),
      tone('#8a5a2a'),
    );
  },
});

/** A horse at full gallop, cut out of paper; 15 long. */
export const HORSE: readonly Pt[] = [
  [6.4, -2.9],
  [6, -1.9],
  [4.9, -2.5],
  [3.9, -1.2],
  [3.7, 0],
  [5.7, 0.3],
  [7, -0.5],
  [7.3, 0.2],
  [5.7, 1.6],
  [3.2, 1.3],
  [4.4, 2.7],
  [3.5, 4],
  [2.9, 3.5],
  [3.4, 2.5],
  [1.5, 1.3],
  [-1.5, 0.8],
  [-2.9, 2.4],
  [-5.5, 2.7],
  [-6.9, 3.9],
  [-7.1, 2.9],
  [-5.2, 1.7],
  [-4, 0.3],
  [-4, -0.8],
  [-5.5, -1.2],
  [-7.6, -0.3],
  [-7.1, -1.8],
  [-4.9, -2.5],
  [-2.9, -1.9],
  [0.3, -1.5],
  [1.7, -2.5],
  [2.5, -4.2],
  [3.9, -5.2],
  [4.1, -6.2],
  [4.7, -5.1],
];

/** A paper drum with a light in it, hung round the hips. Its horses run as he moves. */
export const horseDrum = (paper: string, frame: string): Part[] => {
  const spaceOf = ({ hips, size }: Body) => {
    const space = new Space(hips.x, hips.y, hips.turn * 0.35, size);
    const low = Math.max(space.at(-20, 8)[1], space.at(20, 8)[1]) + 4 * size;
    return low > 0 ? new Space(hips.x, hips.y - low, hips.turn * 0.35, size) : space;
  };
  return [
    {
      after: 'behind',
      draw(ink, body) {
        const drum = spaceOf(body);
        ink.shape(drum.ellipse(0, -9.4, 20.4, 5), tone(mix(paper, '#7a2c10', 0.45)));
        ink.flat(drum.ellipse(0, -8.6, 15, 3), '#fff0b8');
      },
    },
    {
      after: 'hips',
      draw(ink, body) {
        const drum = spaceOf(body);
        const rim = (y: number, r = 20.4): Pt[] => [
          [-r, y],
          [-r * 0.74, y + 3.2],
          [0, y + 4.8],
          [r * 0.74, y + 3.2],
          [r, y],
        ];
        ink.shape(drum.blob([...rim(-9), ...rim(7).reverse()], 0.05), tone(paper, 0.7));
        ink.flat(drum.ellipse(1, 2.4, 11, 6.4), '#fff4c4', 0.55);
        const run = (body.front.end[0] + body.near.end[0] + body.hips.x) * 0.35;
        for (let i = 0; i < 3; i++) {
          const share = (((i * 14 + run) % 42) + 42) % 42;
          const x = (share / 42) * 2 - 1;
          // Towards the edge of the drum they turn away from us.
          const thin = Math.sqrt(Math.max(0.04, 1 - x * x));
          ink.flat(
            drum.polygon(
              HORSE.map(([hx, hy]): Pt => [x * 18 + hx * thin * 0.95, hy * 1.15 + 2.4 * thin + 0.8]),
            ),
            '#2a1420',
          );
        }
        for (const y of [-9, 7]) wire(ink, drum.line(rim(y)), frame, 1.7 * drum.size);
        for (const x of [-18, -9, 0, 9, 18]) {
          const y = 7 + 4.8 * Math.sqrt(1 - (x / 20.4) ** 2);
          wire(
            ink,
            drum.line([
              [x, y],
              [x, Math.min(y + 4, 15)],
            ]),
            '#d8482f',
            1 * drum.size,
          );
        }
      },
    },
  ];
};

/** A round paper lantern tied round the fist: it glows, and hits like a stone. */
export const fistLantern = (which: 'near' | 'far', color: string, radius = 8): Part => ({
  after: which === 'near' ? 'front' : 'farArm',
  draw(ink, body) {
    const { joint, end } = body[which];
    const long = Math.hypot(end[0] - joint[0], end[1] - joint[1]) || 1;
    const out = 4 * body.size;
    const at = above(
      [end[0] + ((end[0] - joint[0]) / long) * out, end[1] + ((end[1] - joint[1]) / long) * out],
      radius + 3,
      body.size,
    );
    const shade = which === 'far' ? mix(color, '#4a1030', 0.22) : color;
    ink.shape(at.ellipse(0, 0, radius * 1.08, radius * 0.94), tone(shade, 0.8), { gloss: true });
    ink.flat(at.ellipse(0.6, 0.6, radius * 0.6, radius * 0.56), '#ffb03a', 0.85);
    ink.flat(at.ellipse(0.8, 0.8, radius * 0.3, radius * 0.3), '#fff2b0');
    for (const x of [-0.62, 0, 0.62])
      ink.line(
        at.line([
          [x * radius * 0.7, -radius * 0.8],
          [x * radius * 1.12, 0],
          [x * radius * 0.7, radius * 0.8],
        ]),
        tone(shade).shade,
        0.8 * at.size,
      );
    for (const y of [-1, 1])
      ink.shape(
        at.band(
          [
            [-radius * 0.46, y * radius * 0.92],
            [radius * 0.46, y * radius * 0.92],
          ],
          [1.3, 1.3],
        ),
        tone('#2a1c24'),
        { line: ink.lineWidth * 0.7 },
      );
  },
});

/** A lantern like a water lily, as large as whoever carries it, on a staff that is too short for it. */
export const lotusLantern = (petal: string, light: string, radius = 13): Part =>
  inHand((ink, hand) => {
    const leaf = (turn: number, long: number, wide: number, color: string) => {
      const [sin, cos] = [Math.sin(turn), Math.cos(turn)];
      const at = (along: number, aside: number): Pt => [
        7 + radius * (along * long * cos - aside * wide * sin),
        radius * (along * long * sin + aside * wide * cos),
      ];
      const outline = [at(0, 0), at(0.5, -1), at(0.84, -0.5), at(1, 0), at(0.84, 0.5), at(0.5, 1)];
      ink.shape(hand.blob(outline, 0.13), tone(color));
    };
    ink.flat(hand.ellipse(7 + radius * 0.6, 0, radius * 1.4), light, 0.3);
    ink.shape(
      hand.band(
        [
          [-7, 0],
          [8, 0],
        ],
        [0.9, 1],
      ),
      tone(WOOD),
    );
    for (const side of [-0.46, 0.46]) leaf(side, 1.5, 0.4, mix(petal, '#5a0a48', 0.3));
    ink.shape(hand.ellipse(7 + radius * 0.72, 0, radius * 0.5), tone(light), { gloss: true });
    for (const side of [-1.08, 1.08]) leaf(side, 1.24, 0.36, petal);
    for (const side of [-0.5, 0.5]) leaf(side, 0.9, 0.3, mix(petal, light, 0.35));
  });

/** A small flame that burns on somebody's head. */
export function candleFlame(ink: Ink, head: Space, [x, y]: Pt, color: string): void {
  const outline: Pt[] = [
    [x - 2.4, y],
    [x - 1.4, y - 4],
    [x, y - 8],
    [x + 1.8, y - 3.6],
    [x + 2, y],
    [x, y + 1.4],
  ];
  ink.shape(head.blob(outline, 0.15), tone(color, 0.4));
}

/** Keeps a light burning in her hair, too. */
export const wick = (color: string, at: Pt): Part => ({
  after: 'hat',
  draw: (ink, { head }) => candleFlame(ink, head, at, color),
});

/** A pigeon, 14 long, looking to the right; `up` from 0 to 1 lifts its wing. */
function pigeon(ink: Ink, at: Space, color: string, up: number): void {
  const wing = mix(color, '#4a5478', 0.24);
  if (up > 0.3)
    ink.shape(
      at.blob(
        [
          [2, -1],
          [4, -4 - up * 8],
          [1, -2 - up * 10],
          [-3, -1.6],
        ],
        0.12,
      ),
      tone(mix(wing, '#231a44', 0.2)),
      { lit: [0.4, -0.5] },
    );
  ink.shape(
    at.blob(
      [
        [7.4, -3.6],
        [5.4, -5.8],
        [3, -4.4],
        [0, -2],
        [-5, -0.6],
        [-10.4, -0.4],
        [-10, 2],
        [-4, 3],
        [2, 3.4],
        [5, 0.6],
      ],
      0.13,
    ),
    tone(color),
    { lit: [0.5, -0.6] },
  );
  ink.flat(
    at.blob(
      [
        [3, -3.6],
        [5.8, -2.2],
        [4.8, 0],
        [2.2, -1.6],
      ],
      0.14,
    ),
    '#58b89a',
  );
  ink.flat(at.ellipse(5.4, -4, 0.7), '#e0562a');
  ink.flat(
    at.polygon([
      [7, -4.6],
      [9.6, -3],
      [7, -2.8],
    ]),
    '#f0b45a',
  );
  const tip: Pt = up > 0.3 ? [-6, -3 - up * 11] : [-8.6, 1.4];
  ink.shape(
    at.blob(
      [
        [2.4, -0.6],
        [tip[0] * 0.3 + 1, tip[1] * 0.8 - 1],
        tip,
        [-4.4, up > 0.3 ? -1 - up * 2 : 2.2],
        [0.4, 2],
      ],
      0.12,
    ),
    tone(wing),
    { lit: [0.5, -0.6] },
  );
}

/** Seven pigeons: some sit on him, the others cannot agree where to. */
export const flock = (color: string): Part[] => {
  const flying = (
    after: 'behind' | 'front',
    places: readonly (readonly [x: number, y: number, size: number])[],
  ): Part => ({
    after,
    draw(ink, body) {
      const { chest, drag, near, size } = body;
      places.forEach(([x, y, r], i) => {
        const up = 0.72 + 0.28 * Math.sin(near.end[0] * 0.5 + near.end[1] * 0.3 + i * 2.1);
        const at: Pt = [
          chest.x + x * size + drag[0] * (1 + i * 0.4),
          Math.min(chest.y, -12 * size) + y * size + drag[1] * 0.6,
        ];
        pigeon(
          ink,
          new Space(at[0], at[1], -14 + i * 9, size * r),
          i % 2 ? mix(color, '#ffffff', 0.35) : color,
          up,
        );
      });
    },
  });
  return [
    flying('behind', [
      [-24, -4, 1.1],
      [-19, -26, 1.1],
      [8, -40, 1],
      [25, -38, 0.9],
    ]),
    {
      after: 'hat',
      draw(ink, { head }) {
        pigeon(ink, head.pin(-1, -13, -8, 0.96), '#f0f4fa', 0);
      },
    },
    {
      after: 'front',
      draw(ink, { chest }) {
        const at = above([chest.x - 12 * chest.size, chest.y + 1 * chest.size], 4, chest.size);
        pigeon(ink, at, color, 0);
      },
    },
    flying('front', [[25, -20, 1]]),
  ];
};

/** A poncho whose fringes are cut like the tips of wings. */
export const wingPoncho = (color: string, tips: string): Part => ({
  after: 'neck',
  draw(ink, body) {
    const { outline, hem, top } = mantle(body, 23, 13, 9, 4.4);
    ink.shape(Path.polygon(outline), tone(color));
    hem.forEach((end, i) => {
      if (i % 2)
        ink.line(
          Path.open([lerp(lerp(top[0], top[3], i / 8), end, 0.72), lerp(top[1], end, 0.96)]),
          tips,
          1.5 * body.size,
        );
    });
  },
});

/** Silver hair, combed up into a wave that is about to break, and never does. */
export const waves = (color: string, syrup: string): Part => ({
  after: 'hat',
  draw(ink, { head, face }) {
    ink.shape(
      head.blob(
        [
          [8.6, -5.6],
          [8.6, -10.6],
          [3.4, -15],
          [-4, -18],
          [-12, -18],
          [-17, -13.6],
          [-16, -8.6],
          [-13.6, -11.4],
          [-10.6, -10.6],
          [-10.8, -4],
          [-11.4, 2],
          [-8.4, 5.6],
          [-5, 2.4],
          [-4.4, -3],
          [0, -5.2],
          [5, -5],
        ],
        0.15,
      ),
      tone(color),
      { gloss: true },
    );
    for (const [x, y] of [
      [0, 0],
      [-0.6, 4.2],
      [-1.6, 8.4],
    ])
      ink.line(
        head.line([
          [6.4 + x * 2, -10.4 + y * 0.8],
          [2 + x, -12.4 + y],
          [-3 + x, -12 + y],
          [-7 + x * 0.6, -14 + y],
          [-11 + x * 0.2, -14 + y],
        ]),
        tone(color).shade,
        1 * head.size,
      );
    ink.shape(
      head.blob(
        [
          [-3, 4],
          [-0.8, 8.4],
          [-3, 11],
          [-5.2, 8.4],
        ],
        0.15,
      ),
      tone(syrup),
      { line: ink.lineWidth * 0.7 },
    );
    if (face === 'calm' || face === 'proud' || face === 'shut')
      ink.flat(head.ellipse(5.6, 4.3, 1.5, 0.55), '#4a6ad8');
  },
});

/** White fur round the shoulders, as broad as a snowdrift. */
export const furCollar = (color: string): Part => ({
  after: 'front',
  draw(ink, { chest, look }) {
    const s = look.build.shoulders;
    ink.shape(
      [-1.3, -0.8, -0.2, 0.4, 0.9, 1.3].map((x, i) =>
        chest.ellipse(x * s, (i % 2 ? 3 : 1.8) - Math.abs(x), 3.3, 3.3),
      ),
      tone(color),
    );
  },
});

/** A dome of shaved ice that floats before her hands, its snow falling upwards. */
export const iceDome = (syrup: string, radius = 9.4): Part => ({
  after: 'front',
  inFarHand: true,
  draw(ink, { far, size }) {
    const at = above([far.end[0] + 7 * size, far.end[1] - 7 * size], 5, size);
    const r = radius;
    for (const [x, y, s] of [
      [3, -15, 1.2],
      [8.6, -18.4, 1.6],
      [11.6, -13.6, 1],
      [6.4, -23, 1.1],
    ]) {
      ink.flat(at.ellipse(x, y, s + 1), '#7aa8d0');
      ink.flat(at.ellipse(x, y, s + 0.2), '#ffffff');
    }
    ink.shape(
      at.blob(
        [
          [-r, 1],
          [-r * 0.96, -r * 0.5],
          [-r * 0.5, -r * 1.06],
          [r * 0.1, -r * 1.3],
          [r * 0.6, -r],
          [r, -r * 0.4],
          [r, 1],
        ],
        0.14,
      ),
      tone('#f4fbff', 0.7),
    );
    ink.flat(
      at.blob(
        [
          [-r * 0.8, -r * 0.5],
          [-r * 0.4, -r],
          [r * 0.1, -r * 1.2],
          [r * 0.6, -r * 0.9],
          [r * 0.84, -r * 0.3],
          [r * 0.5, -r * 0.5],
          [r * 0.3, -r * 0.1],
          [0, -r * 0.5],
          [-r * 0.36, -r * 0.1],
        ],
        0.13,
      ),
      syrup,
    );
    ink.shape(
      at.blob(
        [
          [-r * 1.2, 0],
          [r * 1.2, 0],
          [r * 0.7, 3.4],
          [-r * 0.7, 3.4],
        ],
        0.1,
      ),
      tone('#9fd8f0'),
      { gloss: true },
    );
  },
});

/** An ice plane with a crank: a blade in a frame. */
export const icePlane = (color: string): Part => ({
  after: 'held',
  draw(ink, { hand }) {
    ink.shape(
      hand.polygon([
        [-2, -3.4],
        [14, -3.4],
        [17, 0],
        [14, 3.4],
        [-2, 3.4],
      ]),
      tone(color),
      { gloss: true },
    );
    ink.shape(
      hand.polygon([
        [5, -4],
        [9, -4],
        [7, 4.4],
        [3, 4.4],
      ]),
      tone(STEEL),
      { line: ink.lineWidth * 0.7 },
    );
    wire(
      ink,
      hand.line([
        [11, -3],
        [11, -7.4],
        [16, -7.4],
      ]),
      BRASS,
      1.2 * hand.size,
    );
  },
});

/** A quiff that is really foam; it never quite comes off. */
export const foam = (color: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    const lumps = [
      [-9.6, -1.4, 3],
      [-8.6, -7, 4.2],
      [-3.4, -12, 5.2],
      [3.6, -14.6, 6],
      [10, -14, 5],
      [13.4, -18.4, 3.2],
      [8, -9, 3.6],
      [-3, -7, 4.6],
      [3, -7.6, 4],
    ];
    ink.shape(
      lumps.map(([x, y, r]) => head.ellipse(x, y, r)),
      tone(color, 0.6),
      { gloss: true },
    );
    for (const [x, y, r] of lumps.slice(1, 5))
      ink.line(
        head.line([
          [x - r * 0.5, y - r * 0.1],
          [x - r * 0.1, y + r * 0.5],
          [x + r * 0.5, y + r * 0.3],
        ]),
        '#a8d4ea',
        0.9 * head.size,
      );
  },
});

function bubble(ink: Ink, at: Space, r: number): void {
  ink.flat(at.ellipse(0, 0, r), '#c8f4ff', 0.5);
  ink.line(at.ellipse(0, 0, r), '#2a7a9a', 1.9 * at.size);
  ink.line(at.ellipse(0, 0, r * 0.97), '#e8b8ff', 0.9 * at.size);
  ink.line(
    at.line([
      [-r * 0.6, r * 0.1],
      [-r * 0.4, -r * 0.46],
      [r * 0.1, -r * 0.64],
    ]),
    '#ffffff',
    1.2 * at.size,
  );
}

/** The wire ring, as tall as he is, with a skin of soap in it. It swings behind him, whatever he does with it. */
export const soapRing = (color: string, radius = 25): Part => ({
  after: 'behind',
  draw(ink, { hand, size }) {
    const at = above(hand.at(radius + 9, 0), radius + 2, size);
    ink.flat(at.ellipse(0, 0, radius * 0.86, radius), '#b8f0ff', 0.42);
    ink.flat(at.ellipse(-radius * 0.2, radius * 0.2, radius * 0.5, radius * 0.62), '#ffc8f0', 0.4);
    ink.flat(at.ellipse(radius * 0.2, -radius * 0.3, radius * 0.34, radius * 0.4), '#fff6b8', 0.42);
    wire(ink, at.ellipse(0, 0, radius * 0.86, radius), color, 2.6 * size);
  },
});

export const ringHandle = (color: string): Part => ({
  after: 'held',
  draw(ink, { hand }) {
    ink.shape(
      hand.band(
        [
          [-5, 0],
          [9, 0],
        ],
        [1.4, 1.2],
      ),
      tone(color),
    );
  },
});

/** What has come out of the ring and has not burst yet. */
export const bubbles = (): Part => ({
  after: 'behind',
  draw(ink, { chest, size, drag }) {
    const [x, y] = [chest.x + drag[0] * 1.6, Math.min(chest.y, -16 * size) + drag[1]];
    for (const [bx, by, r] of [
      [-17, 11, 5],
      [-12, -27, 3.6],
      [19, -24, 5.6],
      [23, -8, 3],
    ])
      bubble(ink, above([x + bx * size, y + by * size], r + 1, size), r);
  },
});

/** Several parts as one thing, to be thrown or made huge. */
export const together = (parts: readonly Part[]): Part => ({
  after: 'front',
  draw(ink, body) {
    for (const part of parts) part.draw(ink, body);
  },
});
