import { lerp } from '../../../art/forms';
import { type Ink, mix, Path, type Pt, tone } from '../../../art/Ink';
import type { Part } from '../../Look';
import { Space } from '../../Space';
import { above } from '../carrying';
import { SWING } from '../drape';
import { mantle } from '../mantle';

/** A pigeon, 14 long, that looks to the right. `up` lifts its wing, from 0 to 1. */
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

/** Seven pigeons, some on the fighter and some in the air. */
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

/** A pigeon's nest on the head. */
export const nest = (straw: string): Part => ({
  after: 'head',
  draw(ink, { head }) {
    const bowl: Pt[] = [
      [-9.4, -10.4],
      [0, -8.6],
      [8.6, -9.8],
      [8, -6.4],
      [3.4, -4.6],
      [-3.6, -4.4],
      [-8.6, -6.2],
    ];
    ink.shape(head.blob(bowl, 0.12), tone(straw));
    for (const twig of TWIGS) ink.stroke(head.all(twig), tone(straw).line, 0.9 * head.size);
  },
});
const TWIGS: readonly (readonly Pt[])[] = [
  [
    [-11.4, -8.6],
    [-5, -7.4],
    [1.6, -8.2],
  ],
  [
    [-6.4, -5.4],
    [0, -6.4],
    [7, -4.6],
  ],
  [
    [2.4, -6.6],
    [6.6, -8],
    [11, -7.4],
  ],
];

/** A bamboo whistle between the teeth. */
export const whistle = (bamboo: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    ink.shape(
      head.band(
        [
          [6.4, 5.2],
          [12.4, 6.2],
        ],
        [0.9, 1.5],
      ),
      tone(bamboo),
      { line: ink.lineWidth * 0.8 },
    );
  },
});

/** A poncho whose fringes are cut like the tips of wings. */
export const wingPoncho = (color: string, tips: string): Part => ({
  after: 'neck',
  tail: SWING,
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
