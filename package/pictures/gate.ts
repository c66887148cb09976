import { LAMP_DROP, LANE_ROPES } from '../../src/screens/laneRopes';
import type { Drawing } from '../art/Drawing';
import { Path, type Pt, tone } from '../art/Ink';
import { GOLD, INK, PAPER, SEAL } from '../hud/lettering';
import { look as dervo } from '../looks/dervo';
import { look as dodes } from '../looks/dodes';
import { look as fitu } from '../looks/fitu';
import { look as folem } from '../looks/folem';
import { look as fosox } from '../looks/fosox';
import { look as gotis } from '../looks/gotis';
import { look as lepor } from '../looks/lepor';
import { look as sofu } from '../looks/sofu';
import { look as vesix } from '../looks/vesix';
import { look as zepon } from '../looks/zepon';
import { Brush } from '../stages/scenery/Brush';
import { box, pillar } from '../stages/scenery/land';
import { house, lantern } from '../stages/scenery/town';
import { WOOD } from './chest';
import { at, collage, inked, notched } from './collage';
import { crowd } from './townsfolk';

/* The gate at the top of the steps. The winner lights the first lantern under it, and the town cheers below. */

const disc = (y: number, radius: number, color: string, alpha = 1): string =>
  `<circle cy="${y}" r="${radius}" fill="${color}"${alpha < 1 ? ` opacity="${alpha}"` : ''}/>`;

/** Rocks on both sides. The middle stays free for the winner. */
function gorge(air: string): Drawing {
  const rocks = new Brush(4, { color: air, depth: 0.25 });
  for (const [x, top, width] of [
    [-262, 60, 120],
    [-170, 190, 90],
    [262, 40, 120],
    [176, 200, 84],
  ] as const)
    pillar(rocks, x, 470, top, width, ['#a8607c', '#5a3668', '#30204c', '#3c2c58']);
  return rocks.cut(-320, 0, 320, 480);
}

const HOUSES: readonly (readonly [x: number, foot: number, width: number, floors: number])[] = [
  [-276, 300, 62, 2],
  [-206, 356, 70, 1],
  [-290, 392, 84, 1],
  [-120, 402, 74, 1],
  [280, 290, 62, 2],
  [212, 352, 68, 1],
  [292, 396, 84, 1],
  [124, 404, 74, 1],
];

function lanes(air: string, lit?: string): Drawing {
  const town = new Brush(9, { color: air, depth: 0.35 });
  for (const [x, foot, width, floors] of HOUSES) {
    const place = { x, foot, width, floors };
    house(town, { ...place, wall: '#9c6a80', wood: '#3c2440', roof: '#4c3c74', ...(lit ? { lit } : {}) });
  }
  return town.cut(-320, 0, 320, 480);
}

/** An unlit lantern. */
const dark = (x: number, y: number): string =>
  at(
    x,
    y + LAMP_DROP,
    inked(1.2, [1, -2], (ink) => {
      ink.line(
        Path.open([
          [0, -16],
          [0, -10],
        ]),
        INK,
        1.6,
      );
      ink.line(
        Path.open([
          [0, 10],
          [0, 22],
        ]),
        '#3a2848',
        2.4,
      );
      ink.shape(Path.circle(0, 0, 11, 10), tone('#66527c'), { line: 1.6 });
      for (const top of [-12, 8]) ink.shape(box(-5, top, 10, 4), tone('#3f2d52'));
      for (const d of [-5, 0, 5])
        ink.line(
          Path.stroke([
            [d * 0.7, -8],
            [d * 1.25, 0],
            [d * 0.7, 8],
          ]),
          '#3f2d52',
          0.9,
        );
    }).replace(/\bc(\d)/g, `x${Math.round(x) + 500}y${Math.round(y)}c$1`),
  );

function ropes(isLit: boolean): Drawing {
  const brush = new Brush(3);
  const waiting: string[] = [];
  for (const side of [1, -1]) {
    for (const rope of LANE_ROPES) {
      const points = rope.map(([x, y]): Pt => [side * x, y]);
      brush.line(Path.stroke(points), '#33222c', 1);
      for (const [i, [x, y]] of points.slice(1, -1).entries()) {
        if (isLit) lantern(brush, x, y, 11, i % 2 ? '#ff8a3c' : '#f04c3c');
        else waiting.push(dark(x, y));
      }
    }
  }
  const { svg } = brush.cut(-320, 0, 320, 480);
  return collage(640, 480, [svg + waiting.join('')], -320);
}

/** A lit lantern, which hides the unlit one. */
export function laneLamp(): Drawing {
  const brush = new Brush(1);
  lantern(brush, 0, -26, 12, '#ff8a3c');
  return brush.cut(-40, -40, 40, 40);
}

const tassel = (x: number, y: number, long: number): string =>
  inked(1.8, [1.5, -1.1], (ink) => {
    ink.line(
      Path.open([
        [x, y - 20],
        [x, y],
      ]),
      INK,
      3.4,
    );
    ink.shape(Path.circle(x, y, 5), tone(GOLD), { line: 1.6 });
    ink.shape(
      Path.polygon([
        [x - 4, y + 4],
        [x + 4, y + 4],
        [x + 7, y + long],
        [x - 7, y + long],
      ]),
      tone(SEAL),
    );
    for (const d of [-2, 2])
      ink.line(
        Path.open([
          [x + d * 0.7, y + 10],
          [x + d * 1.4, y + long - 2],
        ]),
        '#7c1f2a',
        1.1,
      );
  });

/** The mounts of the great lantern, above and below the winner's portrait. */
const mounts = (): string =>
  inked(2.4, [1.5, -1.1], (ink) => {
    const roof: Pt[] = [
      [-164, 134],
      [-140, 146],
      [-60, 140],
      [-60, 96],
      [60, 96],
      [60, 140],
      [140, 146],
      [164, 134],
      [152, 158],
      [112, 166],
      [-112, 166],
      [-152, 158],
    ];
    ink.shape(Path.blob(roof, 0.07), tone(SEAL));
    ink.shape(box(-116, 392, 232, 10), tone(GOLD), { line: 2.2 });
    ink.shape(
      Path.polygon([
        [-104, 402],
        [104, 402],
        [80, 418],
        [-80, 418],
      ]),
      tone(SEAL),
    );
  });

const posts = (): string =>
  inked(2.2, [1.5, -1.1], (ink) => {
    for (const x of [-334, 318]) ink.shape(box(x, -20, 16, 520), tone(WOOD.lacquer), { gloss: true });
    ink.shape(box(-346, -20, 692, 34), tone('#7c2f2c'), { lit: [0, -5] });
  });

/** The posts alone, for views without another frame. */
export const gatePosts = (): Drawing => collage(700, 480, [posts()], -350);

const NEIGHBOURS = [zepon, folem, dodes, lepor, gotis, fosox, sofu, vesix, dervo, fitu];

const townBelow = (): string =>
  crowd(
    NEIGHBOURS.map((look, i) => {
      const left = i < 5;
      return { look, x: (left ? -296 : 104) + (i % 5) * 48, foot: 506, way: left ? 1 : -1 };
    }),
    1.75,
    true,
  );

const window = (layers: string): string =>
  `<clipPath id="gate"><rect x="-320" width="640" height="480"/></clipPath><g clip-path="url(#gate)">${layers}</g>`;

/** The light of the first lantern, in rings over the view. */
const glow = (blend: string, rings: readonly (readonly [radius: number, color: string])[]): string =>
  `<g style="mix-blend-mode:${blend}">${rings.map(([radius, color]) => disc(258, radius, color)).join('')}</g>`;

export const gate = (): Drawing => {
  const sky = `<rect x="-320" width="640" height="480" fill="#1f1740"/>${disc(250, 330, '#2c1d4a')}${disc(250, 262, '#3a2450')}${disc(250, 200, '#4e2c54')}`;
  const view = collage(640, 480, [sky, gorge('#2c1d4a'), lanes('#3a2450'), ropes(false)]).svg;
  const light =
    glow('multiply', [
      [334, '#fff0d8'],
      [256, '#ffe2b4'],
      [186, '#ffd488'],
    ]) +
    glow('color-dodge', [
      [334, '#30301a'],
      [256, '#5c6018'],
      [186, '#8a9418'],
    ]);
  const lamp = [
    tassel(-134, 180, 74),
    tassel(134, 180, 74),
    tassel(-96, 414, 44),
    tassel(96, 414, 44),
    mounts(),
  ];
  return collage(
    700,
    480,
    [`<g style="isolation:isolate">${window(view + light)}</g>`, townBelow(), posts(), ...lamp],
    -350,
  );
};

/** The lane at night, or lit again in the colour `lit`. 800 by 600, with x measured from the middle. */
export const darkLane = (lit?: string): Drawing => {
  const ground =
    '<path d="M-400 505H400V600H-400Z" fill="#2c1c3c"/><path d="M-400 505H400V512H-400Z" fill="#4c3458"/>';
  const air = lit ? '#7c3c5c' : '#231a44';
  const sky = `<rect x="-400" width="800" height="600" fill="${lit ? '#3a2050' : '#17123a'}"/>`;
  const view = collage(640, 480, [gorge(air), lanes(air, lit), ropes(Boolean(lit))]).svg;
  return collage(800, 600, [`${sky}<g transform="scale(1.25)">${view}</g>${ground}`], -400);
};

/** The town with all its lanterns lit, as the background of the ending. */
export const litTown = (): Drawing => {
  const sky = `<rect x="-320" width="640" height="480" fill="#241a4c"/>${disc(300, 340, '#4a2a5c')}${disc(320, 250, '#84405c')}${disc(340, 170, '#c06450')}`;
  const lamps = new Brush(21);
  const { dice } = lamps;
  for (let i = 0; i < 46; i++) {
    const [x, y] = [dice.between(-310, 310), dice.between(20, 330)];
    lantern(lamps, x, y, 3 + (y / 330) * 7 * dice.between(0.6, 1), i % 3 ? '#ff9a3c' : '#ffc85c');
  }
  const view = collage(640, 480, [
    sky,
    gorge('#7c3c5c'),
    lanes('#84485c', '#ffcf6a'),
    lamps.cut(-320, 0, 320, 480),
    ropes(true),
    townBelow(),
  ]).svg;
  return collage(640, 480, [window(view)], -320);
};

const PANE = notched(-97, -127, 194, 254, 12).d;

/** The frame of the winner's portrait: the sides of the great lantern. */
export const lanternFrame: Drawing = collage(
  216,
  276,
  [
    `<path fill-rule="evenodd" d="M-108 -138H108V138H-108Z${PANE}" fill="${INK}"/>`,
    `<path fill-rule="evenodd" d="M-105.5 -135.5H105.5V135.5H-105.5Z${notched(-98.5, -128.5, 197, 257, 12).d}" fill="${SEAL}"/>`,
    '<path d="M-104 134V-134H104" fill="none" stroke="#e8643c" stroke-width="2"/>',
    `<path d="${notched(-101, -131, 202, 262, 12).d}" fill="none" stroke="${GOLD}" stroke-width="2.4"/>`,
  ],
  -108,
  -138,
);

/** The lit paper behind the winner's portrait, which has no background of its own. */
export const lanternPaper: Drawing = collage(
  200,
  260,
  [
    `<clipPath id="pane"><rect x="-100" y="-130" width="200" height="260"/></clipPath><g clip-path="url(#pane)"><rect x="-100" y="-130" width="200" height="260" fill="#f2a848"/>${disc(2, 132, '#fbc765')}${disc(2, 92, '#ffe29a')}</g>`,
  ],
  -100,
  -130,
);

const BUBBLE = 'M-176 -86L-170 -88H172L177 -84L174 -46L168 -40H16L0 -1L-8 -40H-170L-177 -46Z';

/** The speech bubble of a neighbour who stands below it. */
export const bubble: Drawing = collage(
  360,
  90,
  [
    `<path d="${BUBBLE}" fill="${INK}"/><path d="${BUBBLE}" fill="${PAPER}" transform="translate(0 -44.5) scale(.985 .94) translate(0 44.5)"/>`,
    '<path d="M-169 -81H167L170 -78L167 -47H-167L-170 -50Z" fill="none" stroke="#d8907c" stroke-width="1.3"/>',
  ],
  -180,
  -90,
);

/** An answer on a paper lantern, lit when a tap chooses it. */
export function answer(text: string, isLit: boolean): Drawing {
  const body = (x: number) => {
    const half: Pt[] = [
      [-x, -20],
      [-x * 0.5, -25],
      [0, -26],
      [x * 0.5, -25],
      [x, -20],
      [x + 1, 0],
    ];
    return Path.blob([...half, ...half.map(([px, py]): Pt => [-px, -py])], 0.15);
  };
  const size = text.length > 2 ? 36 : 38;
  return collage(
    150,
    56,
    [
      inked(2.4, [0, -4], (ink) => {
        for (const x of [-72, 62]) ink.shape(box(x, -13, 10, 26), tone(isLit ? SEAL : '#3a2a48'));
        ink.shape(body(62), tone(isLit ? '#ffcf6a' : '#54405e'));
      }),
      isLit ? '<ellipse rx="47" ry="20" cy="-2" fill="#ffe6a0"/>' : '',
      [-44, -22, 22, 44]
        .map(
          (x) =>
            `<path d="M${x} -24Q${x * 1.1} 0 ${x} 24" fill="none" stroke="${isLit ? '#c8743c' : '#35263f'}" stroke-width="1.4" opacity=".7"/>`,
        )
        .join(''),
      `<text font-family="Ma Shan Zheng" font-size="${size}" text-anchor="middle" y="${size * 0.35}" fill="${isLit ? INK : '#c4b0c0'}">${text}</text>`,
    ],
    -75,
    -28,
  );
}
