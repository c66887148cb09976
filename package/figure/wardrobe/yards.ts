import { type Ink, mix, Path, type Pt, tone } from '../../art/Ink';
import { footSpace } from '../body';
import type { Body, Part } from '../Look';
import { Space } from '../Space';
import { onBack } from './tools';

/*
 * What people of the back yards have with them: a dog, wet cloth, string, soap, a door, two wheels.
 */

const STEEL = '#dbe6f2';
const BRASS = '#e8b53c';
const WOOD = '#8a5a34';

/** A straight stick, sawn off at both ends. */
const stick = (ink: Ink, at: Space, [ax, ay]: Pt, [bx, by]: Pt, half: number, color: string): void => {
  const long = Math.hypot(bx - ax, by - ay) || 1;
  const [nx, ny] = [(-(by - ay) / long) * half, ((bx - ax) / long) * half];
  ink.shape(
    at.polygon([
      [ax + nx, ay + ny],
      [bx + nx, by + ny],
      [bx - nx, by - ny],
      [ax - nx, ay - ny],
    ]),
    tone(color),
  );
};

/* The dog */

const FUR = '#8d7f78';
const SNOUT = '#e6dccb';

/** What the dog wears. */
interface Leash {
  readonly collar: string;
  /** A little lamp on the collar. */
  readonly lamp?: string;
  /** Every dog of the lane looks like Laifu, but for this. */
  readonly fur?: string;
}

/** Lead and collar are one colour, so that one sees at once who leads whom. */
const lead = (ink: Ink, color: string, size: number, points: readonly Pt[]): void => {
  ink.line(Path.stroke(points), '#2a1c20', 2.3 * size);
  ink.line(Path.stroke(points), color, 1.2 * size);
};

export const glowing = (ink: Ink, at: Space, x: number, y: number, color: string, r = 1.9): void => {
  ink.flat(at.ellipse(x, y, r * 3.4), color, 0.2);
  ink.flat(at.ellipse(x, y, r * 2.1), color, 0.3);
  ink.shape(at.ellipse(x, y, r), tone(mix(color, '#ffffff', 0.5)), { line: ink.lineWidth * 0.8 });
};

/** A square head with one ear: 0, 0 is the middle of the skull. */
function dogHead(ink: Ink, at: Space, { collar, lamp, fur = FUR }: Leash): void {
  ink.shape(
    at.band(
      [
        [-6.4, 5.4],
        [1.4, 7.8],
      ],
      [1.9, 1.9],
    ),
    tone(collar),
  );
  if (lamp) glowing(ink, at, 2.6, 9.6, lamp);
  ink.shape(
    at.blob(
      [
        [-5.4, -4.4],
        [-7.4, -12.6],
        [-3.4, -10.8],
        [-0.4, -5.4],
      ],
      0.1,
    ),
    tone(mix(fur, '#2a1c20', 0.35)),
  );
  ink.shape(
    at.blob(
      [
        [-6.6, -4.8],
        [-1, -7],
        [1, -8.4],
        [2, -6.6],
        [5.6, -5.4],
        [6.6, -1],
        [5, 5.6],
        [1, 7.4],
        [-2, 5.8],
        [-4, 8],
        [-5.4, 5],
        [-8.4, 5.4],
        [-7.2, 1],
      ],
      0.1,
    ),
    tone(fur),
  );
  ink.shape(
    at.blob(
      [
        [3, -0.6],
        [8, -2],
        [12, -1.2],
        [12.4, 2],
        [10.6, 5.6],
        [8.6, 4.8],
        [6.6, 7.8],
        [4.6, 5.4],
        [2.4, 6],
      ],
      0.1,
    ),
    tone(SNOUT),
  );
  ink.shape(at.ellipse(11.8, -1, 1.7, 1.4), tone('#2a1c24'), { line: ink.lineWidth * 0.5 });
  ink.line(
    at.line([
      [11, 2.8],
      [8, 3],
      [5.8, 1.8],
    ]),
    '#3a2428',
    0.8 * at.size,
  );
  ink.flat(at.ellipse(4, -2.4, 1.4, 1.5), '#1c1018');
  ink.line(
    at.line([
      [1.4, -4.4],
      [4, -4.6],
      [6.4, -3],
    ]),
    SNOUT,
    1.5 * at.size,
  );
}

/** Shaggy and square, on four short legs: 0, 0 is the ground under him. `step` swings his legs. */
function dogBody(ink: Ink, at: Space, step: number, { fur = FUR }: Leash): void {
  const leg = (x: number, swing: number, shade: string) =>
    ink.shape(
      at.band(
        [
          [x, -8],
          [x + swing * 0.5, -4],
          [x + swing, -1.6],
          [x + swing + 1.6, -1.4],
        ],
        [2.8, 2.2, 1.9, 1.5],
      ),
      tone(shade),
    );
  const dark = mix(fur, '#231a44', 0.3);
  leg(-7.4, -step, dark);
  leg(7, step, dark);
  ink.shape(
    at.band(
      [
        [-10, -15],
        [-14, -18],
        [-14.4, -23],
        [-11.6, -25],
      ],
      [2.2, 2.6, 2.4, 0.5],
    ),
    tone(fur),
  );
  leg(-9.4, step, fur);
  leg(5, -step, fur);
  ink.shape(
    at.blob(
      [
        [-11.8, -17],
        [-4, -18.6],
        [6, -19.4],
        [10, -14],
        [9, -7],
        [6.6, -4.4],
        [4.4, -6.6],
        [1.6, -3.8],
        [-1, -6.4],
        [-4, -3.8],
        [-6, -6.2],
        [-9.6, -4.2],
        [-10.4, -8],
        [-13, -9.4],
      ],
      0.09,
    ),
    tone(fur),
  );
}

/** The ground under somebody, or the height at which he leaps. */
const floorOf = ({ front, back, size }: Body): number =>
  Math.min(0, Math.max(front.end[1], back.end[1]) + 4 * size);

/** At his master's heel, on the lead. */
export const dogAtHeel = (leash: Leash): Part => ({
  after: 'front',
  draw(ink, body) {
    const { front, back, hips, hand, size } = body;
    const x = Math.min(back.end[0], hips.x) - 8 * size;
    const step = Math.max(-4, Math.min(4, (front.end[0] - back.end[0]) / size / 5 - 3));
    const dog = new Space(x, floorOf(body), floorOf(body) < -6 ? -14 : 0, size);
    const head = dog.pin(8.4, -21, -4);
    lead(ink, leash.collar, size, [
      head.at(-3, 6),
      [(x + hand.x) / 2, Math.max(hand.y, head.y) + 3 * size],
      [hand.x, hand.y],
    ]);
    dogBody(ink, dog, step, leash);
    dogHead(ink, head, leash);
  },
});

/** A dog who goes his own way. */
export const dogAlone = (leash: Leash): Part => ({
  after: 'front',
  draw(ink, { hips, size }) {
    const dog = new Space(hips.x, hips.y, 0, size);
    dogBody(ink, dog, 0, leash);
    dogHead(ink, dog.pin(8.4, -21, -4), leash);
  },
});

/** For anything with a tail: steel in front, a tuft behind. */
export const dart = (color: string): Part => ({
  after: 'held',
  draw(ink, { hand }) {
    ink.shape(
      hand.polygon([
        [14, -1.4],
        [26, 0],
        [14, 1.4],
      ]),
      tone(STEEL),
      { gloss: true },
    );
    stick(ink, hand, [2, 0], [14, 0], 1.5, WOOD);
    ink.shape(
      hand.polygon([
        [3, 0],
        [-3, -4.4],
        [-6, -4],
        [-3.6, 0],
        [-6, 4],
        [-3, 4.4],
      ]),
      tone(color),
    );
  },
});

/** Rides on his master's back, chin on the shoulder, and sees everything first. */
export const dogOnBack = (leash: Leash): Part[] => [
  {
    after: 'behind',
    draw(ink, body) {
      const back = onBack(body, 20);
      ink.shape(
        back.band(
          [
            [-12, 15],
            [-18, 18],
            [-22, 14],
            [-22, 8.6],
          ],
          [2.6, 2.8, 2.4, 0.5],
        ),
        tone(FUR),
      );
      ink.shape(
        back.blob(
          [
            [-2, -6],
            [-12, -7],
            [-17.4, 0],
            [-16, 3.4],
            [-18.6, 7.4],
            [-16, 10.4],
            [-17, 14.4],
            [-11, 18],
            [-4, 16],
          ],
          0.1,
        ),
        tone(FUR),
      );
    },
  },
  {
    after: 'front',
    draw(ink, body) {
      const back = onBack(body, 20);
      ink.shape(
        back.band(
          [
            [-8, 2],
            [-3, 2.4],
            [-0.6, 6],
          ],
          [2.4, 2.2, 2.3],
        ),
        tone(FUR),
      );
      dogHead(ink, back.pin(-14.6, -2.6, -back.turn * 0.6 - 14), leash);
    },
  },
];

/** The other way round: he stands on his man, who wears the collar, and has the lead in his mouth. */
export const dogInCharge = (leash: Leash): Part => ({
  after: 'behind',
  draw(ink, body) {
    const { chest, neck, size } = body;
    const [x, y] = chest.at(-6.6, 3);
    const dog = new Space(
      x - 5 * size,
      Math.min(y, -14 * size),
      Math.max(-16, Math.min(6, chest.turn - 70)),
      size * 1.08,
    );
    const head = dog.pin(9.4, -22, -dog.turn - 8, 1.08);
    dogBody(ink, dog, 2.4, leash);
    dogHead(ink, head, leash);
    lead(ink, leash.collar, size, [
      head.at(8, 3.4),
      [(head.x + neck[0]) / 2 + 12 * size, (head.y + neck[1]) / 2],
      neck,
    ]);
  },
});

/** Around a neck: who is on a lead has one. */
export const dogCollar = (color: string, tags: readonly string[] = []): Part => ({
  after: 'neck',
  draw(ink, { chest }) {
    ink.shape(
      chest.band(
        [
          [-4, -3.4],
          [0.6, -1.8],
          [4.8, -3],
        ],
        [1.6, 1.7, 1.6],
      ),
      tone(color),
    );
    tags.forEach((tag, i) => {
      ink.shape(chest.ellipse(-0.8 + i * 3, 1.4 + (i % 2), 1.7), tone(tag), { line: ink.lineWidth * 0.7 });
    });
  },
});

/** A weighted net, thrown over the shoulder. */
export const net = (color: string): Part => ({
  after: 'front',
  draw(ink, { chest, size }) {
    const edge: Pt[] = [
      [4.6, -2.4],
      [-1, -5],
      [-7.6, -3.4],
      [-11, 4],
      [-12.6, 13],
      [-8, 15.4],
      [-3.4, 12.6],
      [-1.6, 5],
    ];
    ink.shape(chest.blob(edge, 0.12), tone(color));
    const dark = mix(color, '#2a1c20', 0.62);
    for (const way of [
      [
        [2, -3.4],
        [-4.6, 3],
        [-8, 14.4],
      ],
      [
        [-2.6, -4.4],
        [-8.6, 3],
        [-11.6, 12],
      ],
      [
        [-9, -1],
        [-5, 1],
        [-1.8, 4.4],
      ],
      [
        [-11, 4],
        [-7, 6],
        [-2.8, 9.6],
      ],
      [
        [-12, 9],
        [-8, 11],
        [-4.4, 13],
      ],
    ] as const)
      ink.line(chest.line(way), dark, 0.8 * size);
    for (const [x, y] of [
      [-12.6, 14],
      [-8, 16.4],
      [-3.2, 13.8],
    ])
      ink.shape(chest.ellipse(x, y, 1.6), tone('#5a5a68'), { line: ink.lineWidth * 0.7 });
  },
});

/** Sewn on where the coat gave way. */
export const patches = (colors: readonly string[]): Part => ({
  after: 'hips',
  draw(ink, { hips, size }) {
    if (hips.y > -14 * size) return;
    colors.forEach((color, i) => {
      const patch = hips.pin(4.4 - i * 5, 4.4 + i * 5.4, 12 - i * 26);
      ink.shape(
        patch.polygon([
          [-2.3, -2.2],
          [2.3, -2.4],
          [2.5, 2.3],
          [-2.2, 2.4],
        ]),
        tone(color),
        { line: ink.lineWidth * 0.7 },
      );
    });
  },
});

/** Between the teeth, to think with. */
export const stalk = (color: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    ink.line(
      head.line([
        [6, 5],
        [10.4, 4.2],
        [15, 5.8],
      ]),
      '#2a1c20',
      1.7 * head.size,
    );
    ink.line(
      head.line([
        [6, 5],
        [10.4, 4.2],
        [15, 5.8],
      ]),
      color,
      0.9 * head.size,
    );
    ink.shape(head.ellipse(16, 6.2, 2, 1.1), tone(color), { line: ink.lineWidth * 0.6 });
  },
});

/** A coil of rope at the hip. */
export const coil = (color: string): Part => ({
  after: 'hips',
  draw(ink, { hips, size, drag }) {
    const [x0, y0] = hips.at(3.6 + drag[0] * 0.2, 3.4);
    const at = new Space(x0, Math.min(y0, -11 * size), hips.turn + drag[0] * 1.4, size);
    for (const [x, r] of [
      [-1.4, 5.2],
      [1.2, 5],
    ]) {
      ink.line(at.ellipse(x, 2, r * 0.62, r), '#2a1c20', 2.9 * size);
      ink.line(at.ellipse(x, 2, r * 0.62, r), color, 1.6 * size);
    }
    ink.shape(
      at.band(
        [
          [-3, -2.4],
          [3.4, -2.8],
        ],
        [1.5, 1.5],
      ),
      tone(color),
      { line: ink.lineWidth * 0.8 },
    );
  },
});

/** A lamp no larger than a plum, on the chest. */
export const chestLamp = (color: string): Part => ({
  after: 'front',
  draw: (ink, { chest, look }) => glowing(ink, chest, look.build.shoulders * 0.8, 5.6, color, 2.2),
});

/* The dyer's yard */

/** Curls piled up as high as they hold, two stirring sticks through them. */
export const pile = (
  color: string,
  {
    sticks = WOOD,
    tips = '',
    ties = '',
    curls = PILE as readonly (readonly [number, number, number])[],
  } = {},
): Part[] => [
  {
    after: 'behind',
    draw(ink, { head }) {
      for (const [a, b] of [
        [
          [-15.4, -19.6],
          [7, -8],
        ],
        [
          [12.6, -22.4],
          [-7, -7.6],
        ],
      ] as const) {
        stick(ink, head, a, b, 1, sticks);
        if (tips) ink.shape(head.ellipse(a[0], a[1], 2), tone(tips));
      }
    },
  },
  {
    after: 'hat',
    draw(ink, { head }) {
      for (const [x, y, r] of curls) ink.shape(head.ellipse(x, y, r, r * 0.94), tone(color), { gloss: true });
      if (ties)
        for (const [x, y, r] of curls)
          ink.line(
            head.line([
              [x - r * 0.9, y + r * 0.34],
              [x, y + r * 0.62],
              [x + r * 0.9, y + r * 0.34],
            ]),
            ties,
            0.9 * head.size,
          );
    },
  },
];

const PILE = [
  [-7.4, -6.8, 4],
  [5.4, -8.4, 3.6],
  [-5, -13, 4.2],
  [3.4, -13.6, 4.2],
  [-1, -10, 4.6],
  [-1, -17.6, 4],
] as const;

/** One tooth of gold: it is seen whenever the mouth is open. */
export const goldTooth = (): Part => ({
  after: 'hat',
  draw(ink, { head, face }) {
    if (face === 'calm' || face === 'shut' || face === 'sad' || face === 'proud') return;
    ink.flat(
      head.polygon([
        [5, 4.3],
        [6.3, 4.2],
        [6.2, 5.5],
        [5.1, 5.6],
      ]),
      '#ffc21a',
    );
  },
});

/** What hangs from the hand, by name, and cracks when the arm flies out. */
function lash(
  { tails, hand, chest, size }: Body,
  name: string,
  length: number,
  width: number,
): readonly Pt[] {
  const flies = Math.hypot(hand.x - chest.x, hand.y - chest.y) > 15.5 * size;
  const whip: Pt[] = [
    [-3, 0],
    [length * 0.2, -2.6],
    [length * 0.45, 1.6],
    [length * 0.7, -2.2],
    [length * 0.95, 0.6],
    [length * 1.1, -1.6],
  ];
  const points = flies ? whip.map(([x, y]) => hand.at(x, y)) : tails[name];
  return points.map(([x, y]): Pt => [x, Math.min(y, -width * size)]);
}

/** A rope with a hook for gutters, swinging from the hand. */
export const hookRope = (color: string, length = 24): Part => ({
  after: 'held',
  tail: {
    name: 'rope',
    links: Array.from({ length: 5 }, () => length / 5),
    fall: [0.24, 0.95],
    weight: 0.8,
    root: ({ hand }) => hand.at(0, 0),
  },
  draw(ink, body) {
    const { size } = body;
    const points = lash(body, 'rope', length, 5);
    ink.line(Path.stroke(points), '#2a1c20', 3 * size);
    ink.line(Path.stroke(points), color, 1.7 * size);
    const [[px, py], [x, y]] = points.slice(-2);
    const hook = new Space(x, y, (Math.atan2(y - py, x - px) * 180) / Math.PI, size);
    for (const side of [-1, 1])
      ink.shape(
        hook.band(
          [
            [-1, 0],
            [5, side * 1.4],
            [5, side * 5.4],
            [0.6, side * 6.6],
          ],
          [1.2, 1.3, 1.1, 0.3],
        ),
        tone(STEEL),
      );
  },
});

/** A wet strip of cloth in the hand: heavy enough to go where the arm sends it, and to sag at its end. */
export const wetCloth = (color: string, { length = 27, width = 2.5, drops = '' } = {}): Part => ({
  after: 'held',
  draw(ink, { hand, size }) {
    const points: Pt[] = [hand.at(1, 0)];
    const sag = 90 - ((((hand.turn + 90) % 360) + 360) % 360) + 90;
    for (let i = 1; i <= 5; i++) {
      const turn = ((hand.turn + sag * 0.07 * i + Math.sin(i * 1.9) * 26) * Math.PI) / 180;
      const [x, y] = points[i - 1];
      const link = (length / 5) * size;
      points.push([x + Math.cos(turn) * link, Math.min(y + Math.sin(turn) * link, -(width + 1) * size)]);
    }
    const shape = [0.5, 0.8, 1, 1.15, 1.2, 0.9].map((share) => share * width * size);
    ink.shape(Path.band(points, shape, false), tone(color), { gloss: true });
    if (!drops) return;
    const [x, y] = points[5];
    for (const [dx, dy, r] of [
      [-1.6, 3.6, 1.3],
      [2, 6.4, 1],
    ])
      if (y + dy * size < -size)
        ink.shape(Path.circle(x + dx * size, y + dy * size, r * size), tone(drops), {
          line: ink.lineWidth * 0.6,
        });
  },
});

/** Wooden soles as high as the yard is wet. */
export const clogs = (color: string): Part => ({
  after: 'legs',
  draw(ink, body) {
    for (const which of ['back', 'front'] as const) {
      const foot = footSpace(body[which], body.size * body.look.build.foot);
      ink.shape(
        foot.polygon([
          [-4.4, 0.4],
          [8.6, 0.2],
          [8.4, 1.8],
          [6.4, 2.9],
          [3, 2.9],
          [2.6, 1.9],
          [0, 1.9],
          [-0.4, 2.9],
          [-4, 2.9],
        ]),
        tone(which === 'back' ? mix(color, '#231a44', 0.3) : color),
      );
    }
  },
});

/** Cloth that has lain in the vat over night: it lies on the shoulders like lead, down to the ground, and drips. */
export const soakedCloth = (color: string, rim: string): Part[] => [
  {
    after: 'behind',
    draw(ink, { chest, hips, size, drag }) {
      const low = Math.min(-1.4 * size, hips.y + 26 * size);
      const x = hips.x + drag[0];
      const middle = (chest.y + low) / 2;
      const edge: Pt[] = [
        chest.at(4, -4),
        chest.at(-8, -5),
        chest.at(-13, 3),
        [x - 15 * size, middle],
        [x - 21 * size, low - 4 * size],
        [x - 20 * size, low],
        [x - 17 * size, low - 4 * size],
        [x - 13.6 * size, low - 0.4 * size],
        [x - 11 * size, low - 5 * size],
        [x - 6.4 * size, low],
        [x - 3 * size, low - 6 * size],
        [x + 2 * size, hips.y],
      ];
      ink.shape(Path.blob(edge, 0.09), tone(color), { gloss: true });
      ink.line(Path.stroke(edge.slice(2, 5), 0.14), rim, 1.2 * size);
    },
  },
  {
    after: 'front',
    draw(ink, { chest, hips, size, drag }) {
      const low = Math.min(-6 * size, hips.y + 13 * size);
      const x = hips.x + drag[0];
      const edge: Pt[] = [
        chest.at(3.6, -4),
        chest.at(-4, -5.4),
        chest.at(-9, -2),
        chest.at(-10.4, 6),
        [x - 12 * size, hips.y],
        [x - 12.6 * size, low],
        [x - 10.6 * size, low - 3.4 * size],
        [x - 8.6 * size, low + 2.4 * size],
        [x - 6.6 * size, low - 3 * size],
        [x - 4.6 * size, low - 0.4 * size],
        [x - 3.4 * size, hips.y],
        chest.at(-1.4, 6),
      ];
      ink.shape(Path.blob(edge, 0.09), tone(mix(color, '#ffffff', 0.08)), { gloss: true });
      ink.line(Path.stroke([edge[0], edge[11], edge[10], edge[9]], 0.12), rim, 1.3 * size);
    },
  },
];

/** What a vat is stirred with: as long as she is, and never clean again. */
export const paddle = (wood: string, dye: string, length = 54): Part => ({
  after: 'held',
  draw(ink, body) {
    const [low, high] = [-length * 0.42, length * 0.58];
    const at = body.hand;
    stick(ink, at, [low, 0], [high - 12, 0], 1.2, wood);
    ink.shape(
      at.blob(
        [
          [high - 15, -1.6],
          [high - 11, -5],
          [high, -5],
          [high + 2, 0],
          [high, 5],
          [high - 11, 5],
          [high - 15, 1.6],
        ],
        0.1,
      ),
      tone(wood),
      { gloss: true },
    );
    ink.flat(
      at.blob(
        [
          [high - 8, -4.6],
          [high - 0.4, -4.5],
          [high + 1.4, 0],
          [high - 0.4, 4.5],
          [high - 10, 4.6],
          [high - 6, 1.4],
          [high - 9.6, -1],
        ],
        0.1,
      ),
      dye,
    );
  },
});

/** Fingers that have been in too many vats. */
export const dyedHands = (color: string): Part[] => [
  {
    after: 'farArm',
    draw: (ink, { farHand }) => ink.flat(farHand.ellipse(1, 0.2, 2.5), mix(color, '#231a44', 0.3), 0.7),
  },
  {
    after: 'nearArm',
    draw: (ink, { hand }) => ink.flat(hand.ellipse(0.2, 0.2, 2.7), color, 0.7),
  },
];

/** Above the waterline of the vat, skin has kept its colour. */
export const waterline = (skin: string): Part => ({
  after: 'head',
  draw(ink, { head }) {
    ink.flat(
      head.blob(
        [
          [-5, -5],
          [0, -8],
          [4.6, -6.6],
          [6.8, -3.2],
          [5, -2.9],
          [3.6, -3.2],
          [1.2, -2],
          [0, 0.6],
          [-1.4, -0.8],
          [-3, 0],
        ],
        0.1,
      ),
      skin,
    );
  },
});

/** Dye runs out from where the string was, in rays. */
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

/** Cloth that is still tied up: nobody knows yet what colour it has become. */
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

/* Soot */

/** She wipes her eyes, and nothing else. */
export const wipedEyes = (skin: string): Part => ({
  after: 'head',
  draw(ink, { head }) {
    for (const [x, r] of [
      [3.3, 3.5],
      [7.3, 2.3],
    ])
      ink.line(head.ellipse(x, -0.6, r, 3.3), skin, 1.2 * head.size);
  },
});

/* Sunday */

const lather = (ink: Ink, at: Space, spots: readonly (readonly [number, number, number])[]): void => {
  for (const [x, y, r] of spots) ink.shape(at.ellipse(x, y, r), tone('#ffffff'), { gloss: true });
};

/** The sweep's round brush, washed: a bow on it, and still some lather. */
export const sundayBrush = (bow: string, length = 50, radius = 13): Part => ({
  after: 'held',
  draw(ink, body) {
    const x = length * 0.66;
    const hand = body.hand;
    stick(ink, hand, [-length * 0.3, 0], [x, 0], 1, WOOD);
    const rays: Pt[] = Array.from({ length: 36 }, (_, i) => {
      const turn = (i * Math.PI) / 18;
      const r = i % 2 ? radius * 0.78 : radius;
      return [x + Math.cos(turn) * r, Math.sin(turn) * r];
    });
    ink.shape(hand.polygon(rays), tone('#4a4658'));
    lather(ink, hand, [
      [x + 10.4, -5.4, 3.8],
      [x + 12.6, 0.4, 3.2],
      [x + 10, 5.2, 2.6],
    ]);
    const knot = hand.pin(x - 10, 0);
    for (const side of [-1, 1])
      ink.shape(
        knot.blob(
          [
            [0, 0],
            [-4.6, side * 3],
            [-3.4, side * 9],
            [1.8, side * 8.6],
            [2.6, side * 3],
          ],
          0.12,
        ),
        tone(bow),
        { gloss: true },
      );
    ink.shape(knot.ellipse(-0.6, 0, 2.1), tone(bow), { line: ink.lineWidth * 0.8 });
    ink.shape(hand.ellipse(x, 0, radius * 0.24), tone(BRASS));
  },
});

/** Short curls that have seen a comb. */
export const curls = (color: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    for (const [x, y, r] of [
      [-9.4, 3.4, 3.6],
      [-10.4, -2, 4],
      [-8.4, -7.4, 4],
      [-3.6, -10.6, 4.2],
      [2, -11, 4],
      [6.4, -8, 3.2],
      [-5, -4.4, 3.4],
    ])
      ink.shape(head.ellipse(x, y, r), tone(color), { gloss: true });
  },
});

/* The door */

/** A lacquered door, taller than who carries it, and warm light behind it. */
export const door = (color: string, { low = -32, high = 47, half = 10 } = {}): Part => ({
  after: 'behind',
  draw(ink, body) {
    const at = body.hand;
    const { size } = body;
    const box = (x0: number, x1: number, y0: number, y1: number) =>
      at.polygon([
        [x0, y0],
        [x1, y0],
        [x1, y1],
        [x0, y1],
      ]);
    // The frame, the light in the gap, and the leaf before both.
    ink.shape(box(low, high, -half - 1, half + 1), tone('#4a1a1c'));
    ink.flat(box(low + 1.6, high - 2, half - 2.2, half), '#ffd76a');
    ink.shape(box(low + 1.4, high - 2.2, -half + 0.4, half - 2.4), tone(color), { gloss: true });
    const dark = tone(color).shade;
    for (const [x0, x1] of [
      [low + 5, low + 27],
      [low + 45, high - 5.6],
    ])
      ink.line(box(x0, x1, -half + 3.4, half - 5.6), dark, 1.2 * size);
    for (let i = 0; i < 3; i++)
      for (const y of [-half + 4, half - 6]) ink.flat(at.ellipse(low + 32 + i * 4, y, 1.2), BRASS);
    ink.shape(box(high - 1.8, high + 1.8, -half - 3.4, half + 3.4), tone('#3a1a20'));
    ink.shape(at.ellipse(low + 36, -1, 2), tone(BRASS), { line: ink.lineWidth * 0.7 });
    ink.line(at.ellipse(low + 33, -1, 3.4), '#3a1a1c', 2.2 * size);
    ink.line(at.ellipse(low + 33, -1, 3.4), BRASS, 1.2 * size);
  },
});

/** Grey whiskers down to the jaw; the crown is bare. */
export const muttonChops = (color: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    ink.shape(
      head.blob(
        [
          [-2, -3.4],
          [-6.6, -4.4],
          [-9.4, -1],
          [-9, 3.4],
          [-6.8, 4],
          [-6, 7],
          [-2.6, 6.8],
          [-1.4, 10.2],
          [2, 8.4],
          [3.4, 5.4],
          [0.6, 3.6],
          [-1, 1],
        ],
        0.11,
      ),
      tone(color),
      { gloss: true },
    );
  },
});

/** Keys from shoulder to belt. */
export const keys = (color: string, strap: string): Part => ({
  after: 'front',
  draw(ink, { chest, look, size }) {
    const wide = look.build.shoulders;
    const way = (share: number): Pt => [wide * 0.5 - share * wide * 1.5, -2 + share * 18];
    ink.line(chest.line([way(0), way(0.5), way(1)]), '#2a1c20', 3 * size);
    ink.line(chest.line([way(0), way(0.5), way(1)]), strap, 1.8 * size);
    for (let i = 1; i < 4; i++) {
      const [x, y] = way(0.16 + i / 5);
      const key = chest.pin(x, y, -chest.turn * 0.8 + (i % 2 ? 8 : -8));
      ink.shape(
        key.polygon([
          [-0.7, 1],
          [0.7, 1],
          [0.7, 5],
          [2.6, 5],
          [2.6, 7.2],
          [-0.7, 7.2],
        ]),
        tone(color),
        { line: ink.lineWidth * 0.7 },
      );
      ink.shape(key.ellipse(0, 0.4, 2), tone(color), { line: ink.lineWidth * 0.7 });
      ink.flat(key.ellipse(0, 0.4, 0.8), strap);
    }
  },
});

/** A knocker, where others wear a medal. */
export const knocker = (color: string): Part => ({
  after: 'front',
  draw(ink, { chest, size }) {
    ink.line(chest.ellipse(7, 6, 3.4), '#2a1c20', 3 * size);
    ink.line(chest.ellipse(7, 6, 3.4), color, 1.7 * size);
    ink.shape(chest.ellipse(7, 2.2, 2), tone(color), { line: ink.lineWidth * 0.7 });
  },
});

/* The rickshaw */

/** A spoked wheel on the arm: shield and saw. One sees through it. */
export const wheel = (color: string, { radius = 14, far = false } = {}): Part => ({
  after: far ? 'farArm' : 'front',
  draw(ink, { near, far: other, size }) {
    const { joint, end } = far ? other : near;
    // Seen from near, it leaves the face free.
    const low = size > 2 ? 7 * size : 0;
    const [x, y] = [end[0] * 1.1 - joint[0] * 0.1, end[1] * 1.1 - joint[1] * 0.1 + low];
    const at = new Space(
      x,
      Math.min(y, -(radius + 1.6) * size),
      Math.atan2(end[1] - joint[1], end[0] - joint[0]) * 57.3,
      size,
    );
    const rim = far ? mix(color, '#231a44', 0.3) : color;
    for (let i = 0; i < 8; i++) {
      const turn = (i * Math.PI) / 4 + 0.3;
      const spoke: Pt[] = [
        [0, 0],
        [Math.cos(turn) * radius, Math.sin(turn) * radius],
      ];
      ink.line(at.line(spoke), '#2a2430', 1.5 * size);
      ink.line(at.line(spoke), far ? '#9aa6b8' : STEEL, 0.7 * size);
    }
    ink.line(at.ellipse(0, 0, radius), '#1c1622', 5 * size);
    ink.line(at.ellipse(0, 0, radius), '#3c3a48', 3.4 * size);
    ink.line(at.ellipse(0, 0, radius - 1.9), rim, 1.5 * size);
    ink.shape(at.ellipse(0, 0, 2.5), tone(BRASS));
  },
});

/** A round bell on the headband, so that everybody gets out of the way. */
export const browBell = (): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    ink.shape(head.ellipse(2.4, -6, 3.3), tone(BRASS), { gloss: true });
    ink.shape(head.ellipse(2.6, -6, 1.1), tone('#8a5a1c'), { line: ink.lineWidth * 0.6 });
  },
});

/** A number on the vest, as the town wants it. */
export const numberOn = (color: string, ground: string): Part => ({
  after: 'trunk',
  draw(ink, { chest, size }) {
    ink.shape(
      chest.polygon([
        [-4.4, 4],
        [5, 4],
        [5, 12.4],
        [-4.4, 12.4],
      ]),
      tone(ground),
      { line: ink.lineWidth * 0.7 },
    );
    ink.line(
      chest.line([
        [-2.2, 6],
        [-2.2, 10.6],
      ]),
      color,
      1.5 * size,
    );
    ink.line(chest.ellipse(2, 8.2, 1.5, 2.2), color, 1.4 * size);
  },
});
