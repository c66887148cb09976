import { mix, Path } from '../art/Ink';
import type { Piece, Stage } from './Stage';
import { drifting, mist, sky, veil } from './scenery/air';
import { Brush } from './scenery/Brush';
import { box, paving, ridge } from './scenery/land';
import { onlookers } from './scenery/people';
import { tree } from './scenery/plants';
import { cloth, frame, scaffold, steam, vat } from './scenery/things';
import { house } from './scenery/town';

/* The dyers' yard at noon, with cloth that dries in the wind. */

const HAZE = '#f4dcae';
const HOUSE = { wall: '#f4e4c0', wood: '#7c4c44', roof: '#4c5c84' };
const DYES = ['#3c58c0', '#c45cc0', '#f0588c', '#f8b02c', '#1ca4a8', '#7450c0', '#f07838'] as const;

const hills = () => {
  const brush = new Brush(5, { color: HAZE, depth: 0.35 });
  ridge(brush, { y: 120, tall: 50, foot: 204, seed: 44, high: '#6ca4b4', low: '#dce4c8' });
  return { drawing: brush.cut(0, 30, 800, 204), scale: 2, depth: 0.1 };
};

const street = () => {
  const brush = new Brush(8, { color: HAZE, depth: 0.25 });
  for (let i = 0; i < 13; i++) {
    const x = 24 + i * 63;
    if (i % 4 === 2) tree(brush, x, 206, 74, '#8cac5c');
    else
      house(brush, {
        ...HOUSE,
        x,
        foot: 206,
        width: 52,
        floors: 1 + (i % 2),
        roof: i % 3 ? '#4c5c84' : '#b0604c',
      });
  }
  return { drawing: brush.cut(0, 90, 800, 206), scale: 2, depth: 0.28 };
};

/** A length of cloth. Only seven different ones are drawn, one of each colour, and hung in many places. */
const length = (x: number, y: number, count: number, depth?: number): Piece => {
  const dye = count % DYES.length;
  return cloth(x, y, 56, 78 + ((dye * 37) % 34), DYES[dye], dye + 1, depth);
};

/** Cloth that hangs high above the yard. */
const lines = (): Piece[] => {
  const brush = new Brush(3, { color: HAZE, depth: 0.08 });
  for (const x of [60, 326, 592, 1008, 1274, 1540]) {
    brush.wash(box(x - 3, 214, 6, 192), '#b88450', '#84583c');
    brush.flat(box(x - 1.6, 214, 1.6, 192), '#ecc88c', 0.8);
  }
  for (const y of [222, 232]) brush.flat(box(40, y, 1520, 3), mix('#8a5c40', '#f0d0a0', y === 222 ? 0 : 0.4));
  const beam: Piece = { drawing: brush.cut(0, 210, 1600, 406), depth: 0.5 };
  const hangs = Array.from({ length: 22 }, (_, i) => length(72 + i * 67, 224, i * 3 + 1, 0.5));
  return [beam, ...hangs];
};

const yard = () => {
  const brush = new Brush(11, { color: HAZE, depth: 0.05 });
  house(brush, { ...HOUSE, x: 90, foot: 402, width: 200, floors: 2 });
  house(brush, { ...HOUSE, x: 1510, foot: 402, width: 190, floors: 2, roof: '#a86450' });
  frame(brush, 300, 590, 404, 176);
  frame(brush, 1010, 1300, 404, 176);
  for (const [x, size, dye] of [
    [262, 26, 0],
    [650, 20, 2],
    [694, 15, 4],
    [906, 15, 3],
    [950, 20, 0],
    [1344, 26, 1],
  ] as const) {
    vat(brush, x, 406, size, DYES[dye]);
  }
  return { drawing: brush.strip(120, 410) };
};

/** Strong colours would hide the fighters, so this cloth hangs beside the middle and ends above their heads. */
const washing = [0, 1, 2, 3, 4, 5, 6, 7].map((i) =>
  length((i < 4 ? 306 : 1016) + (i % 4) * 71, 231, i * 5 + 1),
);

/** The scaffolds on which fighters can stand. */
const walks = [
  { x: 310, y: 335, length: 270 },
  { x: 1020, y: 335, length: 270 },
];
const scaffolds = () => {
  const brush = new Brush(14);
  for (const { x, y, length } of walks) scaffold(brush, x, x + length, y, 424);
  return { drawing: brush.strip(330, 430) };
};

const near = () => {
  const brush = new Brush(9);
  [96, 400, 674, 928, 1200, 1500].forEach((x, i) => {
    brush.flat(Path.circle(x, 482, 21, 9), '#5c3c44').flat(Path.circle(x, 476, 20, 5), '#84584c');
    brush.flat(Path.circle(x, 476.4, 17.4, 3.8), DYES[(i * 2 + 1) % DYES.length]);
    brush.flat(Path.circle(x + 5, 475.4, 7, 1), '#ffffff', 0.5);
  });
  return { drawing: brush.cut(0, 462, 1600, 496), depth: 1.5 };
};

const CROWD = { color: HAZE, depth: 0.45 };

export const stage: Stage = {
  density: 2,
  light: { tint: '#fff9ee', edge: '#fff2c080' },
  skies: {
    '': sky({
      colors: ['#3ca0e0', '#8cd4e8', '#fff4d4', '#fff0cc'],
      clouds: { light: '#ffffff', shade: '#c8dce0', seed: 31 },
    }),
  },
  scenery: [
    hills(),
    street(),
    mist(300, 106, '#fff0d0', 0.6, 0.3),
    ...lines(),
    onlookers(560, 404, 4, 31, CROWD),
    onlookers(950, 404, 4, 32, CROWD),
    yard(),
    steam(610, 300, 80, 100, '#ffffff', 4),
    steam(910, 300, 80, 100, '#ffffff', 4),
    ...washing,
    veil('#fff4dc', 0.56),
    {
      drawing: paving({
        top: 402,
        stone: '#d4c09c',
        joint: '#7c6c6c',
        light: '#fffae4',
        seed: 12,
        wet: '#b4acd8',
        litter: DYES,
      }),
    },
    scaffolds(),
    drifting(760, 190, 415, '#e8849c', 2),
    drifting(860, 170, 420, '#f0bc60', 8),
  ],
  floors: walks,
  front: [near()],
};
