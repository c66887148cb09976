import { Path } from '../art/Ink';
import type { Stage } from './Stage';
import { disc, drifting, mist, sky } from './scenery/air';
import { Brush } from './scenery/Brush';
import { boulder, paving, pillar, ridge } from './scenery/land';
import { grass, pine, tree } from './scenery/plants';
import { house, lantern, railing, rope } from './scenery/town';
import { river, spray, waterfall } from './scenery/water';

/* The foot of the great fall, on a clear morning: where the river is loudest, the town washes, argues and fights. */

const HAZE = '#9fd0d2';
const STONE = '#b3a58c';
const HOUSE = { wall: '#e6d6b4', wood: '#8a4a34', roof: '#3f6a70' };
const ROCK = ['#c8d8c4', '#7f9c94', '#4a6a70', '#5c8a5c'] as const;

const mountains = () => {
  const brush = new Brush(2, { color: HAZE, depth: 0.55 });
  ridge(brush, { y: 60, tall: 150, foot: 220, seed: 8, high: '#5c8fa0', low: '#bcd8d4' });
  for (const [x, top, width] of [
    [70, -90, 60],
    [190, -20, 44],
    [590, -60, 52],
    [706, 6, 38],
    [300, 40, 40],
  ] as const) {
    pillar(brush, x, 220, top, width, ROCK);
  }
  return { drawing: brush.cut(0, -120, 800, 220), scale: 2, depth: 0.2 };
};

/** Two walls of rock with the upper lanes of the town on their ledges; the water comes down between them. */
const gorge = () => {
  const brush = new Brush(5, { color: HAZE, depth: 0.34 });
  const towers: readonly (readonly [number, number, number])[] = [
    [330, -172, 130],
    [470, -172, 130],
    [400, -150, 190],
    [30, -190, 130],
    [130, -120, 110],
    [232, -50, 100],
    [300, 30, 70],
    [770, -210, 130],
    [670, -130, 110],
    [566, -40, 100],
    [496, 40, 70],
  ];
  for (const [x, top, width] of towers) pillar(brush, x, 240, top, width, ROCK);
  const homes: readonly (readonly [number, number, number, number])[] = [
    [60, 96, 46, 2],
    [128, 130, 40, 1],
    [206, 150, 46, 2],
    [280, 186, 36, 1],
    [738, 84, 48, 2],
    [664, 122, 40, 1],
    [592, 152, 46, 2],
    [520, 188, 36, 1],
    [40, 182, 44, 2],
    [130, 196, 38, 1],
    [762, 176, 46, 2],
    [672, 196, 40, 1],
  ];
  for (const [x, foot, width, floors] of homes) {
    boulder(brush, x, foot + width * 0.32, width * 0.78, '#7f9c94', '#5c8a5c');
    house(brush, { ...HOUSE, x, foot, width, floors });
    tree(brush, x + width * 0.8, foot + 6, width * 0.75, '#5f9060');
  }
  return { drawing: brush.cut(0, -235, 800, 215), scale: 2, depth: 0.45 };
};

/** Between the fall and the terrace the river runs over stones. */
const rapids = () => {
  const brush = new Brush(21, { color: HAZE, depth: 0.2 });
  river(brush, 176, 204, '#4f98a8', '#bfe6e6', 0, 800);
  for (const [x, size] of [
    [60, 17],
    [148, 9],
    [236, 13],
    [318, 8],
    [470, 9],
    [566, 15],
    [655, 8],
    [742, 18],
  ] as const) {
    boulder(brush, x, 190 + (x % 7), size, '#7d8f8c', '#6f9a5a');
    brush.flat(Path.circle(x, 191 + (x % 7), size * 1.25, 1.4), '#ffffff', 0.8);
  }
  return { drawing: brush.cut(0, 165, 800, 204), scale: 2, depth: 0.65 };
};

const terrace = () => {
  const brush = new Brush(9, { color: HAZE, depth: 0.1 });
  for (const [x, size] of [
    [40, 60],
    [470, 34],
    [1130, 38],
    [1560, 66],
  ] as const) {
    boulder(brush, x, 402, size, '#8c9a90', '#6f9a5a');
  }
  house(brush, { ...HOUSE, x: 150, foot: 398, width: 190, floors: 2 });
  house(brush, { ...HOUSE, roof: '#a0523c', x: 1440, foot: 398, width: 200, floors: 2 });
  pine(brush, 330, 398, 190, 1, '#3f7358');
  pine(brush, 1270, 398, 210, -1, '#3f7358');
  railing(brush, 250, 1350, 404, 30, '#a9a693');
  rope(brush, [246, 262], [420, 300], 12, 4, (x, y) => lantern(brush, x, y, 6.5, '#f0603c'));
  rope(brush, [1180, 300], [1346, 256], 12, 4, (x, y) => lantern(brush, x, y, 6.5, '#f0a03c'));
  return { drawing: brush.strip(120, 406) };
};

const near = () => {
  const brush = new Brush(12);
  grass(brush, 0, 1760, 484, 15, '#27433c');
  return { drawing: brush.cut(0, 464, 1760, 484), depth: 1.1 };
};

export const stage: Stage = {
  density: 2,
  skies: {
    '': sky({
      colors: ['#3f8fc0', '#7fc0d4', '#cfe9e0', '#f6eed0'],
      clouds: { light: '#ffffff', shade: '#a8d0dc', seed: 4 },
    }),
  },
  scenery: [
    disc(1130, -40, 60, '#fff8dc', '#fff0b8'),
    mountains(),
    mist(180, 220, HAZE, 0.6, 0.3),
    gorge(),
    waterfall({
      x: 690,
      top: -330,
      width: 230,
      height: 700,
      water: '#8cc8dc',
      foam: '#ffffff',
      depth: 0.45,
      scale: 2.4,
    }),
    spray(620, 300, 370, '#eefafa', 0.5),
    rapids(),
    mist(270, 130, '#b4dcdc', 0.42, 0.7, 8),
    terrace(),
    {
      drawing: paving({
        top: 400,
        stone: STONE,
        joint: '#5c5a5c',
        light: '#f6e4b8',
        seed: 3,
        wet: '#8fb4bc',
      }),
    },
    drifting(420, 170, 420, '#e8a04a', 1),
    drifting(900, 150, 410, '#7fb05a', 4),
    drifting(1240, 190, 425, '#e8c04a', 7),
  ],
  front: [near()],
};
