import { type Ink, mix, Path, type Pt, tone } from '../../art/Ink';
import { toeSpace } from '../body';
import type { Body, Part } from '../Look';
import { Space } from '../Space';

const STEEL = '#dbe6f2';
const WOOD = '#8a5a34';

/** How much of a stoop a load on the back takes part in; who lies lies with it. */
const upright = (turn: number): number =>
  turn - Math.max(-50, Math.min(50, turn)) * 0.6 * Math.min(1, Math.max(0, (85 - Math.abs(turn)) / 30));

/** Where something hangs on the back that stands out `deep` behind it: nearly plumb, and never in the ground. */
export function onBack({ chest, size }: Body, deep: number): Space {
  const load = new Space(chest.x, chest.y, upright(chest.turn), size);
  return aboveGround(load, [
    [-deep, -8],
    [-deep, 8],
  ]);
}

/** The same place, or one so high that none of these points of it lies in the ground. */
export function aboveGround(place: Space, points: readonly Pt[]): Space {
  const low = Math.max(...points.map(([x, y]) => place.at(x, y)[1]));
  return low > 0 ? new Space(place.x, place.y - low, place.turn, place.size) : place;
}

/** Anything drawn along the hand that holds it: 0, 0 is the fist, x leads away from it. The ground is heeded already. */
export const inHand = (draw: (ink: Ink, hand: Space, body: Body) => void, far = false): Part => ({
  after: far ? 'farArm' : 'held',
  inFarHand: far,
  draw: (ink, body) => draw(ink, far ? body.farHand : body.hand, body),
});

/** A blade in the hand: `curve` bends it, `back` turns it round along the forearm. */
export function blade(
  length: number,
  { width = 1.5, curve = 0, grip = '#3a2a2c', steel = STEEL, guard = '', back = false } = {},
): Part {
  return {
    after: 'held',
    draw(ink, { hand }) {
      const side = back ? -1 : 1;
      const at = (x: number, y: number): Pt => [x * side, y];
      ink.shape(hand.band([at(-4.6, 0), at(3.2, 0)], [1.05, 1.05]), tone(grip));
      ink.shape(
        hand.blob(
          [
            at(3, -width),
            at(length * 0.6, -width - curve * 0.5),
            at(length, -curve * 1.6),
            at(length * 0.62, width * 0.7 - curve * 0.5),
            at(3, width),
          ],
          0.12,
        ),
        tone(steel),
        { gloss: true },
      );
      ink.line(
        hand.line([
          at(4.5, width * 0.25),
          at(length * 0.6, width * 0.15 - curve * 0.5),
          at(length * 0.88, -curve * 1.3),
        ]),
        '#ffffff',
        ink.lineWidth * 0.6,
        0.85,
      );
      if (guard) ink.shape(hand.band([at(3, -2.6), at(3.2, 2.6)], [0.9, 0.9]), tone(guard));
    },
  };
}

/** A staff held near its middle. `head` draws what is at its end. */
export function staff(
  length: number,
  { grip = 0.35, color = WOOD, width = 1, tip = '' as string, hook = false } = {},
): Part {
  return {
    after: 'held',
    draw(ink, { hand }) {
      const [from, to] = [-length * grip, length * (1 - grip)];
      ink.shape(
        hand.band(
          [
            [from, 0],
            [to, 0],
          ],
          [width, width],
        ),
        tone(color),
      );
      if (hook) {
        ink.shape(
          hand.band(
            [
              [to - 1, 0],
              [to + 3.4, -0.8],
              [to + 4.4, -4.4],
              [to + 1, -6.4],
            ],
            [1.3, 1.2, 0.95, 0.3],
          ),
          tone(STEEL),
        );
      } else if (tip) {
        ink.shape(hand.ellipse(to, 0, width * 2.4), tone(tip), { gloss: true });
      }
    },
  };
}

/** The canopy of an umbrella on its stick, seen from the side. */
function drawCanopy(ink: Ink, hand: Space, color: string, length: number): void {
  const [rim, wide] = [length * 0.56, length * 0.72];
  ink.shape(
    hand.band(
      [
        [2, 0],
        [length, 0],
      ],
      [0.8, 0.6],
    ),
    tone(WOOD),
  );
  const bays = [-1, -0.42, 0.3, 1];
  const edge = bays.flatMap((side, i): Pt[] => {
    const next = bays[i + 1];
    const point: Pt = [rim - (1 - side * side) * 3, side * wide];
    return next === undefined ? [point] : [point, [rim + 1.6, ((side + next) / 2) * wide]];
  });
  const dome: Pt[] = [
    [length * 0.78, wide * 0.82],
    [length * 0.95, wide * 0.42],
    [length * 1.01, 0],
    [length * 0.95, -wide * 0.42],
    [length * 0.78, -wide * 0.82],
  ];
  ink.shape(hand.blob([...edge, ...dome], 0.13), tone(color), { gloss: true });
  for (const side of [-0.42, 0.3])
    ink.stroke(
      [hand.at(length, 0), hand.at(length * 0.86, side * wide * 0.8), hand.at(rim - 2, side * wide)],
      tone(color).line,
      ink.lineWidth * 1.3,
    );
  ink.shape(
    hand.band(
      [
        [length, 0],
        [length + 4, 0],
      ],
      [0.9, 0.3],
    ),
    tone(STEEL),
    { line: ink.lineWidth * 0.7 },
  );
}

/** An umbrella: handle, ribs and a pointed ferrule; open, it is a roof and a shield. */
export function umbrella(color: string, length = 34): Part {
  return {
    after: 'held',
    draw(ink, { hand, unfolded }) {
      ink.shape(
        hand.band(
          [
            [-8, 2.8],
            [-8.6, 0.2],
            [-6, 0],
            [3, 0],
          ],
          [0.8, 0.8, 0.8, 0.9],
        ),
        tone(WOOD),
      );
      if (unfolded) {
        drawCanopy(ink, hand, color, length);
        return;
      }
      ink.shape(
        hand.blob(
          [
            [3, -1.4],
            [7, -3.1],
            [length * 0.55, -2.4],
            [length * 0.9, -0.7],
            [length * 0.9, 0.7],
            [length * 0.55, 2.4],
            [7, 3.1],
            [3, 1.4],
          ],
          0.12,
        ),
        tone(color),
        { gloss: true },
      );
      for (const y of [-1.1, 0.9])
        ink.line(
          hand.line([
            [6, y * 1.6],
            [length * 0.86, y * 0.3],
          ]),
          tone(color).shade,
          ink.lineWidth * 0.6,
        );
      ink.shape(
        hand.band(
          [
            [length * 0.88, 0],
            [length + 3, 0],
          ],
          [0.8, 0.25],
        ),
        tone(STEEL),
        { line: ink.lineWidth * 0.7 },
      );
    },
  };
}

/** Anything short and thick: club, mallet, stamp. */
export function mallet(color: string, { length = 10, head = 3.6, handle = WOOD, flat = false } = {}): Part {
  return {
    after: 'held',
    draw(ink, { hand }) {
      ink.shape(
        hand.band(
          [
            [-3, 0],
            [length, 0],
          ],
          [1, 1],
        ),
        tone(handle),
      );
      const [w, h] = flat ? [head * 0.5, head] : [head, head * 0.8];
      ink.shape(
        hand.blob(
          [
            [length - w, -h],
            [length + w, -h],
            [length + w * 1.1, h],
            [length - w, h],
          ],
          0.08,
        ),
        tone(color),
        { gloss: true },
      );
    },
  };
}

/** A basket on the back, its load peeping out. */
export function basket(color: string, load: string): Part {
  return {
    after: 'behind',
    draw(ink, body) {
      const chest = onBack(body, 17);
      const { size } = body;
      for (const [x, y] of [
        [-16, -11],
        [-12.4, -13.4],
        [-8.6, -12.4],
        [-5.6, -10.4],
      ] as const) {
        ink.shape(
          chest.blob(
            [
              [x, y + 4],
              [x - 2.4, y - 1],
              [x + 0.6, y - 3.6],
              [x + 2.6, y],
            ],
            0.15,
          ),
          tone(load),
          { line: ink.lineWidth * 0.7 },
        );
      }
      ink.shape(
        chest.blob(
          [
            [-17.6, -9],
            [-4.4, -8],
            [-4.4, 8.6],
            [-7, 11.6],
            [-14, 11],
            [-16, 8],
          ],
          0.08,
        ),
        tone(color),
      );
      const dark = tone(color).shade;
      for (const y of [-4.6, 0, 4.6])
        ink.line(
          chest.line([
            [-17, y],
            [-11, y + 1],
            [-5, y + 0.6],
          ]),
          dark,
          0.8 * size,
        );
      for (const x of [-14, -10.6, -7.4])
        ink.line(
          chest.line([
            [x, -8.6],
            [x + 0.8, 10.4],
          ]),
          dark,
          0.6 * size,
        );
      ink.shape(
        chest.blob(
          [
            [-18.4, -10.4],
            [-4, -9.4],
            [-4, -6.8],
            [-18, -7.6],
          ],
          0.08,
        ),
        tone(mix(color, '#ffffff', 0.1)),
        { line: ink.lineWidth * 0.8 },
      );
    },
  };
}

/** Steamers, one on the other, leaning. */
export function steamers(color: string, count = 4): Part {
  return {
    after: 'behind',
    draw(ink, body) {
      const chest = onBack(body, 24);
      const { size } = body;
      for (let i = 0; i < count; i++) {
        const [x, y] = [-15 - i * 0.9, 8 - i * 7];
        ink.shape(
          chest.blob(
            [
              [x - 8, y - 6.4],
              [x + 8, y - 6],
              [x + 8, y],
              [x, y + 1.2],
              [x - 8, y - 0.4],
            ],
            0.08,
          ),
          tone(color),
        );
        ink.line(
          chest.line([
            [x - 8, y - 3],
            [x, y - 2],
            [x + 8, y - 2.8],
          ]),
          tone(color).shade,
          0.9 * size,
        );
      }
      const [x, y] = [-15 - count * 0.9, 8 - count * 7];
      ink.shape(
        chest.blob(
          [
            [x - 7.4, y + 1.2],
            [x - 3, y - 3],
            [x + 3.4, y - 3],
            [x + 8, y + 1.6],
          ],
          0.16,
        ),
        tone(mix(color, '#ffffff', 0.25)),
      );
    },
  };
}

/** A fan of tubes or sticks over the shoulders. */
export function quiver(colors: readonly string[], { length = 17, from = -168, to = -66 } = {}): Part {
  return {
    after: 'behind',
    draw(ink, body) {
      const chest = onBack(body, length);
      const { size } = body;
      colors.forEach((color, i) => {
        const turn = ((from + ((to - from) * i) / (colors.length - 1)) * Math.PI) / 180;
        const at = (r: number): Pt => chest.at(-4 + Math.cos(turn) * r, 4 + Math.sin(turn) * r);
        ink.shape(Path.band([at(4), at(length)], [1.9 * size, 1.9 * size], false), tone(color));
        ink.shape(
          Path.band([at(length - 0.4), at(length + 4.4)], [2.5 * size, 0.3 * size], false),
          tone(mix(color, '#ffffff', 0.2)),
        );
      });
    },
  };
}

/** A wheel or disc behind the shoulders. */
export function disc(color: string, radius: number, { x = -9, y = -2, hole = 1.6, rim = '' } = {}): Part {
  return {
    after: 'behind',
    draw(ink, body) {
      const chest = onBack(body, radius - x);
      ink.shape(chest.ellipse(x, y, radius), tone(color), { gloss: true });
      if (rim) ink.shape(chest.ellipse(x, y, radius * 0.78), tone(rim), { line: ink.lineWidth * 0.7 });
      if (hole > 0) ink.shape(chest.ellipse(x, y, hole), tone('#2a2430'), { line: ink.lineWidth * 0.6 });
    },
  };
}

/** A bag or box at the hip, on a strap across the chest. */
export function satchel(
  color: string,
  { width = 11, height = 9, strap = '#5a3a2a', corners = '', x = -6, y = 2 } = {},
): Part {
  return {
    after: 'hips',
    draw(ink, { chest, hips, look, size, drag }) {
      const s = look.build.shoulders;
      ink.line(
        Path.stroke([chest.at(s * 0.75, -1.4), chest.at(0, 7), hips.at(x + 1, y - 5)]),
        '#2a1c20',
        2.6 * size,
      );
      ink.line(
        Path.stroke([chest.at(s * 0.75, -1.4), chest.at(0, 7), hips.at(x + 1, y - 5)]),
        strap,
        1.5 * size,
      );
      const bag = hips.pin(x + drag[0] * 0.3, y, drag[0] * 1.2);
      const [w, h] = [width / 2, height / 2];
      ink.shape(
        bag.blob(
          [
            [-w, -h],
            [w, -h],
            [w * 1.04, h],
            [-w * 1.04, h],
          ],
          0.07,
        ),
        tone(color),
        { gloss: true },
      );
      ink.line(
        bag.line([
          [-w, -h * 0.1],
          [0, h * 0.3],
          [w, -h * 0.1],
        ]),
        tone(color).shade,
        0.9 * size,
      );
      if (corners)
        for (const [cx, cy] of [
          [-w, -h],
          [w, -h],
          [w, h],
          [-w, h],
        ])
          ink.flat(bag.ellipse(cx * 0.88, cy * 0.86, 1.2), corners);
    },
  };
}

/** Clear blades under the soles, hinged at the ball: they stay on the ice while the heel comes up. */
export function skates(color: string): Part {
  return {
    after: 'legs',
    draw(ink, body) {
      for (const which of ['back', 'front'] as const) {
        const foot = toeSpace(body[which], body.size * body.look.build.foot);
        const shade = which === 'back' ? mix(color, '#231a44', 0.2) : color;
        ink.shape(
          foot.blob(
            [
              [-8.4, -0.6],
              [2.6, -0.7],
              [5.2, -2.5],
              [4, 0.7],
              [-6.4, 1],
              [-9, 0.5],
            ],
            0.12,
          ),
          tone(shade),
          { line: ink.lineWidth * 0.7 },
        );
      }
    },
  };
}
