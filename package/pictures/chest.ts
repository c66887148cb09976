import { Dice } from '../art/Dice';
import type { Drawing } from '../art/Drawing';
import { mix, n, Path, type Pt, tone } from '../art/Ink';
import { GOLD, INK, SEAL } from '../hud/lettering';
import { box } from '../stages/scenery/land';
import { collage, inked, notched, pile } from './collage';

/*
 * The stall where players choose their fighters: a chest of drawers with a face on each, and a counter in front of it.
 */

/** The colours of player 1 and player 2. */
export const SIDES = ['#c8321e', '#2f62a8'] as const;
export const WOOD = { drawer: '#9c5a3a', lacquer: '#8c3a30', inside: '#5c2a30', counter: '#3f2038' };
const BRASS = '#b8823a';

/** A few long, thin lines in wood. */
export function grain(
  { x, y, width, height }: Omit<Drawing, 'svg'>,
  color: string,
  count: number,
  seed: number,
  { alpha = 0.5, upright = false } = {},
): string {
  const dice = new Dice(seed);
  let d = '';
  for (let i = 0; i < count; i++) {
    const long = (upright ? height : width) * dice.between(0.18, 0.58);
    const px = x + dice.between(0, upright ? width : width - long);
    const py = y + dice.between(0, upright ? height - long : height);
    const thick = dice.between(0.5, 1.2);
    const [half, whole, bend] = [n(long / 2), n(long), n(thick)];
    d += upright
      ? `M${n(px)} ${n(py)}q${bend} ${half} 0 ${whole}q-${bend} -${half} 0 -${whole}Z`
      : `M${n(px)} ${n(py)}q${half} ${bend} ${whole} 0q-${half} -${bend} -${whole} 0Z`;
  }
  return `<path d="${d}" fill="${color}" opacity="${alpha}"/>`;
}

const ringPull =
  `<path d="M-6 27.4a6 5.4 0 0 0 12 0" fill="none" stroke="${INK}" stroke-width="3.6"/>` +
  `<path d="M-6 27.4a6 5.4 0 0 0 12 0" fill="none" stroke="${GOLD}" stroke-width="1.7"/>` +
  [-6, 6]
    .map((x) => `<circle cx="${x}" cy="27.2" r="1.7" fill="${GOLD}" stroke="${INK}" stroke-width=".8"/>`)
    .join('');

const HOLE = notched(-25, -25, 50, 50, 3.5).d;

/** The front of a drawer, with a hole for the face. */
export const drawer: Drawing = collage(
  62,
  66,
  [
    `<path fill-rule="evenodd" d="M-31 -33H31V33H-31Z${HOLE}" fill="${INK}"/>`,
    `<path fill-rule="evenodd" d="M-29.4 -31.4H29.4V31.4H-29.4Z${notched(-26.6, -26.6, 53.2, 53.2, 4).d}" fill="${WOOD.drawer}"/>`,
    `<path d="M-29.4 31.4V-31.4H29.4L27.6 -29.4H-27.4V31.4Z" fill="${mix(WOOD.drawer, '#ffe0a8', 0.3)}"/>`,
    `<path d="M29.4 -31.4V31.4H-29.4L-27.4 29.2H27.4V-29.4Z" fill="${mix(WOOD.drawer, INK, 0.4)}"/>`,
    ringPull,
  ],
  -31,
  -33,
);

/** Darkens a face that isn't chosen, with the shadow of the drawer's edge on it. */
export const drawerShade: Drawing = collage(
  50,
  50,
  [
    `<path d="${HOLE}" fill="#4a1c30" opacity=".28"/>`,
    `<path d="M-21.5 -25H21.5V-21.5H25V-19H-19V25H-21.5V21.5H-25V-21.5H-21.5Z" fill="${INK}" opacity=".34"/>`,
  ],
  -25,
  -25,
);

/** A drawer without a fighter. */
export const shutDrawer: Drawing = collage(
  50,
  50,
  [
    `<path d="${HOLE}" fill="#6c5860"/>`,
    grain({ x: -25, y: -25, width: 50, height: 50 }, INK, 9, 4, { alpha: 0.35 }),
    `<path d="M-25 -8H25M-25 9H25" stroke="${INK}" stroke-width="1.6" opacity=".5"/>`,
  ],
  -25,
  -25,
);

const STICKS: readonly (readonly [x: number, y: number, lean: number])[] = [
  [-9, -19, -14],
  [-3, -22, -5],
  [4, -20, 6],
  [10, -17, 15],
];

/** The random choice: sticks to draw lots with. */
export const lots: Drawing = collage(
  50,
  50,
  [
    `<rect x="-25" y="-25" width="50" height="50" fill="${SEAL}"/><path d="M-25 25L25 -25V25Z" fill="#a8241e"/>`,
    inked(1.1, [1.5, -1.1], (ink) => {
      for (const [x, y, lean] of STICKS) {
        const top = x + lean * 0.1;
        const stick: Pt[] = [
          [top - 2.4, y],
          [top + 2.4, y],
          [x * 0.6 + 2.2, 6],
          [x * 0.6 - 2.2, 6],
        ];
        ink.shape(Path.polygon(stick), tone('#f0d08a'));
        ink.flat(box(top - 2, y + 0.4, 4, 4), SEAL);
      }
      const jar: Pt[] = [
        [-12, -2],
        [12, -2],
        [10, 20],
        [-10, 20],
      ];
      ink.shape(Path.polygon(jar), tone('#d79a5c'), { line: 1.5 });
      ink.shape(box(-12.5, -4, 25, 4.5), tone('#8c4f34'), { line: 1.3 });
    }),
    `<text font-family="Ma Shan Zheng" font-size="16" text-anchor="middle" y="15.6" fill="${INK}">签</text>`,
  ],
  -25,
  -25,
);

/** The drawer that a side has chosen, pulled out, with the number of the side. */
export function pulled(side: 1 | 2): Drawing {
  const color = SIDES[side - 1];
  const foot: Pt[] = [
    [-33, 24],
    [33, 24],
    [33, 36],
    [30, 40],
    [-30, 40],
    [-33, 36],
  ];
  return collage(
    66,
    80,
    [
      `<g transform="translate(0 -7)">`,
      inked(0, [1.5, -4], (ink) => {
        ink.flat(Path.polygon(foot.map(([x, y]) => [x, y + 7])), INK);
        ink.shape(Path.polygon(foot.map(([x, y]) => [x * 0.95, y + 5])), tone(color), { line: 0 });
      }),
      `<path fill-rule="evenodd" d="${notched(-33, -33, 66, 64, 4).d}${HOLE}" fill="${INK}"/>`,
      `<path fill-rule="evenodd" d="${notched(-31.4, -31.4, 62.8, 60.8, 4).d}${notched(-26, -26, 52, 52, 3.5).d}" fill="${color}"/>`,
      `<path d="${notched(-28.6, -28.6, 57.2, 56.4, 4).d}" fill="none" stroke="${GOLD}" stroke-width="3"/>`,
      [-24, 24]
        .map((x) => `<circle cx="${x}" cy="37" r="3.2" fill="${GOLD}" stroke="${INK}" stroke-width="1.3"/>`)
        .join(''),
      number(side),
      '</g>',
    ],
    -33,
    -40,
  );
}

const number = (side: number): string =>
  `<text font-family="Noto Sans SC" font-weight="900" font-size="17" text-anchor="middle" y="43" fill="#fff4d6" stroke="${INK}" stroke-width="3" stroke-linejoin="round" paint-order="stroke">${side}</text>`;

/** The frame round the card of a fighter or assist. It covers the corners of the card. */
export function cardFrame(side: 1 | 2): Drawing {
  const color = SIDES[side - 1];
  const hole = notched(-117.5, -26, 235, 52, 6).d;
  return collage(
    251,
    68,
    [
      `<path fill-rule="evenodd" d="${notched(-125.5, -34, 251, 68, 3).d}${hole}" fill="${INK}"/>`,
      `<path fill-rule="evenodd" d="${notched(-123.6, -32.1, 247.2, 64.2, 3).d}${notched(-118.6, -27.1, 237.2, 54.2, 6).d}" fill="${color}"/>`,
      `<path d="M-121 30V-29.5H119" fill="none" stroke="${mix(color, '#fff0c8', 0.4)}" stroke-width="1.6"/>`,
      `<path d="${hole}" fill="none" stroke="${GOLD}" stroke-width="1.8"/>`,
    ],
    -125.5,
    -34,
  );
}

/** Half the width of the stall, from post to post. */
const HALF = 330;

const posts = (height: number): string =>
  pile([
    inked(2.2, [1.5, -1.1], (ink) => {
      for (const x of [-HALF, HALF - 16])
        ink.shape(box(x, -10, 16, height + 10), tone(WOOD.lacquer), { gloss: true });
    }),
    ...[-HALF, HALF - 16].map((x, i) =>
      grain({ x: x + 2, y: 0, width: 12, height }, '#4a1c28', 10, i + 2, { alpha: 0.6, upright: true }),
    ),
    inked(1, [0.8, -0.8], (ink) => {
      for (const y of [132, 300])
        for (const x of [-HALF + 8, HALF - 8]) {
          ink.shape(notched(x - 6, y - 10, 12, 20, 2.5), tone(GOLD));
          ink.flat(Path.circle(x, y, 1.6), INK);
        }
    }),
  ]);

const counter = (top: number): string =>
  pile([
    inked(2.2, [0, 5], (ink) => {
      ink.shape(box(-HALF - 14, top, 2 * HALF + 28, 490 - top), tone(WOOD.counter));
    }),
    grain({ x: -HALF, y: top + 12, width: 2 * HALF, height: 470 - top }, '#2a1428', 20, 8, { alpha: 0.6 }),
    `<path d="M${-HALF - 14} ${top + 63}h${2 * HALF + 28}" stroke="${BRASS}" stroke-width="1.6"/>`,
  ]);

const stall = (layers: readonly string[]): Drawing =>
  collage(
    2 * HALF + 40,
    480,
    [`<path d="M${-HALF - 14} 0H${HALF + 10}V400H${-HALF - 14}Z" fill="${INK}" opacity=".35"/>`, ...layers],
    -HALF - 20,
  );

const back = (color: string): string =>
  `<rect x="${-HALF}" y="-4" width="${2 * HALF}" height="488" fill="${color}"/>`;

/** The floor under the stall, visible on wide screens. The chosen fighters stand on it. */
export const floor: Drawing = collage(
  1068,
  90,
  [
    '<rect x="-534" width="1068" height="90" fill="#6a3a34"/>',
    '<path d="M-534 2H534" stroke="#1a1224" stroke-width="4"/><path d="M-534 6H534" stroke="#8c5244" stroke-width="3"/>',
    Array.from(
      { length: 19 },
      (_, i) =>
        `<path d="M${(i - 9) * 62} 4L${(i - 9) * 84} 90" stroke="#2c1626" stroke-width="2" opacity=".7"/>`,
    ).join(''),
    grain({ x: -534, y: 10, width: 1068, height: 76 }, '#3a1c2c', 40, 5),
  ],
  -534,
);

/** The background for the drawers of the fighters. */
export const chest: Drawing = stall([back(WOOD.inside), posts(410), counter(400)]);

const wall = (...on: string[]): Drawing =>
  stall([
    back('#6c3638'),
    Array.from(
      { length: 9 },
      (_, i) => `<path d="M${-HALF} ${34 + i * 46}H${HALF}" stroke="${INK}" stroke-width="2" opacity=".45"/>`,
    ).join(''),
    grain({ x: -HALF, y: 20, width: 2 * HALF, height: 380 }, INK, 70, 12, { alpha: 0.22 }),
    ...on,
    posts(480),
    inked(2.2, [0, -5], (ink) => {
      ink.shape(box(-HALF - 14, -20, 2 * HALF + 28, 38), tone('#7c2f2c'));
    }),
  ]);

/** The background for the selection of stages. */
export const boards: Drawing = wall();

/** The background for the drawers of the assists. */
export const shelf: Drawing = wall(
  inked(1.8, [0, -2.4], (ink) => {
    for (const y of [130, 210, 290, 370]) ink.shape(box(-HALF, y, 2 * HALF, 8), tone(WOOD.drawer));
  }),
);
