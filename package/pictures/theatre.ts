import type { Drawing } from '../art/Drawing';
import { mix, n, Path, type Pt, tone } from '../art/Ink';
import { GOLD, INK, SEAL } from '../hud/lettering';
import { look as bemor } from '../looks/bemor';
import { look as dodes } from '../looks/dodes';
import { look as farax } from '../looks/farax';
import { look as fitu } from '../looks/fitu';
import { look as folem } from '../looks/folem';
import { look as suber } from '../looks/suber';
import { look as vesix } from '../looks/vesix';
import { look as zepon } from '../looks/zepon';
import { box } from '../stages/scenery/land';
import { grain, WOOD } from './chest';
import { collage, inked, notched } from './collage';
import { crowd } from './townsfolk';

/*
 * The screen before a fight, a shadow theatre: the fighters hang over the lit paper, and their assists stand on the
 * ledge below it. x is measured from the middle.
 */

/** The lit paper: its left edge, top, width and lower edge. */
const [LEFT, TOP, WIDE, LOW] = [-306, 30, 612, 320];

/** A disc of light with an uneven edge, as if cut by hand. */
function lightDisc(y: number, radius: number, color: string, seed: number): string {
  const edge = Array.from({ length: 22 }, (_, i): Pt => {
    const turn = (i / 22) * Math.PI * 2;
    const rough = 1 + 0.01 * Math.sin(i * 2.3 + seed);
    return [Math.cos(turn) * radius * rough, y + Math.sin(turn) * radius * 0.82 * rough];
  });
  return `<path d="${Path.blob(edge).d}" fill="${color}"/>`;
}

const HOUSE = '#b9794a';

const paperHouse = (x: number, y: number, half: number): string =>
  `<path d="M${x - half} ${y + 8}Q${x - half * 0.6} ${y + 2} ${x - half * 0.5} ${y - 14}H${x + half * 0.5}Q${x + half * 0.6} ${y + 2} ${x + half} ${y + 8}L${x + half * 0.8} ${y + 9}V${LOW}H${x - half * 0.8}V${y + 9}Z" fill="${HOUSE}"/>` +
  [-0.42, 0, 0.42]
    .map((share) => `<path d="${notched(x + share * half - 6, y + 22, 12, 16, 2.5).d}" fill="#f8cf86"/>`)
    .join('');

/** One phase of the lamp that flickers behind the paper, with the cut-out town in front of it. */
export function lampLight(share: number): Drawing {
  const breath = Math.sin(share * Math.PI * 2);
  const grow = 1 + 0.035 * breath + 0.014 * Math.sin(share * Math.PI * 6);
  const seed = share * 7;
  const layers = [
    `<rect x="${LEFT}" y="${TOP}" width="${WIDE}" height="${LOW - TOP}" fill="#c8743c"/>`,
    lightDisc(236, 330 * grow, '#dc9248', seed + 1),
    lightDisc(236, 258 * grow, '#edb262', seed + 2),
    lightDisc(238, 186 * grow, '#f8cf86', seed + 3),
    lightDisc(240, 112 * grow, '#ffe6ae', seed + 4),
    [-153, 0, 153].map((x) => `<path d="M${x} ${TOP}V${LOW}" stroke="#8a4a2c" opacity=".35"/>`).join(''),
    paperHouse(-282, 236, 62) +
      paperHouse(284, 228, 60) +
      paperHouse(-176, 268, 48) +
      paperHouse(182, 270, 46),
    `<path d="M${LEFT} 306${'q4.25 -5 8.5 0t8.5 0'.repeat(36)}V${LOW}H${LEFT}Z" fill="#5a2a2c"/>`,
  ];
  const svg = `<clipPath id="paper"><rect x="${LEFT}" y="${TOP}" width="${WIDE}" height="${LOW - TOP}"/></clipPath><g clip-path="url(#paper)">${layers.join('')}</g>`;
  // The game shows it at one and a half times its size.
  return { svg: `<g transform="scale(${2 / 3})">${svg}</g>`, x: -213.5, y: 0, width: 427, height: 320 };
}

function curtain(way: 1 | -1): string {
  const side = (points: readonly Pt[]) => points.map(([x, y]): Pt => [way * x, y]);
  return inked(2, [4, 0], (ink) => {
    const cloth: Pt[] = [
      [-318, 24],
      [-262, 24],
      [-272, 90],
      [-286, 160],
      [-298, 206],
      [-290, 250],
      [-284, 322],
      [-318, 322],
    ];
    ink.shape(Path.blob(side(cloth), 0.12), tone(SEAL));
    for (const [from, to] of [
      [-304, -308],
      [-290, -303],
      [-276, -298],
    ]) {
      const fold: Pt[] = [
        [from, 30],
        [from - 4, 110],
        [to, 204],
      ];
      ink.line(Path.stroke(side(fold), 0.2), '#7c1f2a', 2.2, 0.9);
    }
    const tie: Pt[] = [
      [-318, 192],
      [-291, 204],
      [-292, 214],
      [-318, 206],
    ];
    const tassel: Pt[] = [
      [-296, 212],
      [-290, 212],
      [-286, 238],
      [-299, 238],
    ];
    ink.shape(Path.polygon(side(tie)), tone(GOLD), { line: 1.6 });
    ink.shape(Path.polygon(side(tassel)), tone(GOLD), { line: 1.6 });
  });
}

const lappets = (): string =>
  inked(1.8, [0, -3], (ink) => {
    for (let i = 0; i < 16; i++) {
      const x = -314 + i * 39.25;
      const cloth: Pt[] = [
        [x + 1, 24],
        [x + 38, 24],
        [x + 36, 34],
        [x + 19.6, 42],
        [x + 3, 34],
      ];
      ink.shape(Path.blob(cloth, 0.14), tone(i % 2 ? '#2f7f80' : SEAL));
      ink.flat(Path.circle(x + 19.6, 32, 3), GOLD);
    }
  });

const seat = (look: typeof dodes, x: number, foot: number) => ({
  look,
  x,
  foot,
  way: x < 0 ? (1 as const) : (-1 as const),
});

/** The audience in front of the stall, seen from behind. */
const audience = (): string =>
  crowd(
    [
      seat(dodes, -404, 610),
      seat(fitu, -350, 590),
      seat(bemor, -300, 616),
      seat(suber, -254, 612),
      seat(zepon, 410, 612),
      seat(farax, 362, 598),
      seat(folem, 314, 614),
      seat(vesix, 268, 620),
    ],
    2.9,
    false,
  );

/** The stall round the paper. It is open where the light shines. */
export const theatre = (): Drawing =>
  collage(
    900,
    480,
    [
      curtain(1),
      curtain(-1),
      inked(2.2, [1.5, -1.1], (ink) => {
        for (const x of [-330, 314]) ink.shape(box(x, -20, 16, 520), tone(WOOD.lacquer), { gloss: true });
        ink.shape(box(-340, -20, 680, 46), tone('#7c2f2c'), { lit: [0, -5] });
      }),
      lappets(),
      inked(2.4, [0, 5], (ink) => {
        ink.shape(box(-340, 316, 680, 184), tone(WOOD.counter));
        ink.shape(box(-346, 310, 692, 9), tone(WOOD.lacquer), { line: 2, lit: [0, -2.4] });
      }),
      grain({ x: -330, y: 326, width: 660, height: 146 }, '#2a1428', 34, 4, { alpha: 0.6 }),
      `<path d="${notched(-322, 328, 644, 158, 8).d}" fill="none" stroke="#b8823a" stroke-width="1.4" opacity=".8"/>`,
      audience(),
    ],
    -450,
  );

const brush = (text: string, size: number, color: string, y = 0, rim = 0): string =>
  `<text font-family="Ma Shan Zheng" font-size="${size}" text-anchor="middle" y="${n(y + size * 0.35)}" fill="${color}"${rim ? ` stroke="${INK}" stroke-width="${rim}" stroke-linejoin="round" paint-order="stroke"` : ''}>${text}</text>`;

export const sign: Drawing = collage(
  300,
  60,
  [
    inked(2.6, [2, -2], (ink) => {
      ink.shape(notched(-146, -27, 292, 54, 7), tone('#7c1f2a'));
    }),
    `<path d="${notched(-139, -21, 278, 42, 6).d}" fill="none" stroke="${GOLD}" stroke-width="2.2"/>`,
    brush('今晚开锣', 48, '#ffcf6a', 0, 5),
  ],
  -150,
  -30,
);

/** The gong between the two fighters, which is struck when all are ready. */
export const gong: Drawing = collage(
  130,
  130,
  [
    inked(3, [5, -5], (ink) => {
      ink.shape(Path.circle(0, 0, 61), tone('#d89a3c'));
      ink.shape(Path.circle(0, 0, 46), tone(GOLD), { line: 1.6, lit: [4, -4] });
    }),
    Array.from({ length: 16 }, (_, i) => {
      const turn = (i * Math.PI) / 8;
      return `<circle cx="${n(Math.cos(turn) * 53.5)}" cy="${n(Math.sin(turn) * 53.5)}" r="2.6" fill="#7c3c24"/>`;
    }).join(''),
    brush('对', 66, INK, 1),
  ],
  -65,
  -65,
);

/** A strip of cloth with a word on it. */
function ribbon(width: number, height: number, text: string, color: string): Drawing {
  const [w, h] = [width / 2 - 1.5, height / 2 - 1.5];
  const cloth: Pt[] = [
    [-w, -h],
    [w, -h],
    [w - 4, 0],
    [w, h],
    [-w, h],
    [-w + 4, 0],
  ];
  return collage(
    width,
    height,
    [
      inked(1.5, [1, -1.6], (ink) => {
        ink.shape(Path.polygon(cloth), tone(color));
      }),
      `<text font-family="Noto Sans SC" font-weight="900" font-size="15" text-anchor="middle" y="5.2" fill="${INK}">${text}</text>`,
    ],
    -width / 2,
    -height / 2,
  );
}

export const friendRibbon = ribbon(44, 26, '帮手', GOLD);
export const orderRibbons = ['先锋', '中坚', '压轴'].map((text, i) =>
  ribbon(44, 30, text, mix(GOLD, '#ffffff', 0.35 - i * 0.15)),
);

/** An arrow to the row that the player on this side fills next. Golden, as the curtain behind it is red. */
export function pointer(side: 1 | 2): Drawing {
  const way = side === 1 ? 1 : -1;
  const hand: Pt[] = [
    [-17, -8],
    [1, -8],
    [1, -18],
    [19, 0],
    [1, 18],
    [1, 8],
    [-17, 8],
  ];
  return collage(
    44,
    44,
    [
      inked(2.2, [1.5, -2], (ink) => {
        ink.shape(Path.polygon(hand.map(([x, y]) => [way * x, y])), tone(GOLD));
      }),
    ],
    -22,
    -22,
  );
}
