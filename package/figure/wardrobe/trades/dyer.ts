import { radians } from '../../../art/forms';
import { mix, Path, type Pt, tone } from '../../../art/Ink';
import { footSpace } from '../../body';
import type { Part } from '../../Look';
import { besideFace } from '../carrying';
import { WOOD } from '../materials';
import { stick } from '../sticks';

/** Centre and radius of each curl. */
const PILE = [
  [-7.4, -6.8, 4],
  [5.4, -8.4, 3.6],
  [-5, -13, 4.2],
  [3.4, -13.6, 4.2],
  [-1, -10, 4.6],
  [-1, -17.6, 4],
] as const;

/** Curls that are piled up high, with two stirring sticks through them. */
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

/** A golden tooth, visible when the mouth is open. */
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

/** A strip of wet cloth in the hand. It follows the arm, and its end hangs down. */
export const wetCloth = (color: string, { length = 27, width = 2.5, drops = '' } = {}): Part => ({
  after: 'held',
  draw(ink, { hand, size }) {
    const points: Pt[] = [hand.at(1, 0)];
    const sag = 90 - ((((hand.turn + 90) % 360) + 360) % 360) + 90;
    for (let i = 1; i <= 5; i++) {
      const turn = radians(hand.turn + sag * 0.07 * i + Math.sin(i * 1.9) * 26);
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

/** Clogs with high wooden soles. */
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

/** Heavy wet cloth that hangs from the shoulders to the ground and drips. */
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

/** A paddle for stirring dye, as long as a person and stained. */
export const paddle = (wood: string, dye: string, length = 54): Part => ({
  after: 'held',
  draw(ink, body) {
    const [low, high] = [-length * 0.42, length * 0.58];
    const at = besideFace(body.hand, body.head, { at: [high - 5, 0], radius: 5 });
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

/** Hands that are stained with dye. */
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

/** Clean skin on the upper half of a dyed face. */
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
