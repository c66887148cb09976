import type { Stage } from './Stage';
import { drifting, mist, sky } from './scenery/air';
import { Brush } from './scenery/Brush';
import { paving, ridge } from './scenery/land';
import { tree } from './scenery/plants';
import { cloth, frame, scaffold, vat } from './scenery/things';
import { house } from './scenery/town';

/* The dyers' yard at noon: last week's colours dry in the wind, this week's are still arguing in the vats. */

const HAZE = '#ecd2a8';
const HOUSE = { wall: '#ecdcbc', wood: '#7c4c44', roof: '#4c5470' };
const DYES = ['#5468b0', '#c890c8', '#e8849c', '#f0bc60', '#58a8a8', '#8470b8'] as const;

const hills = () => {
  const brush = new Brush(5, { color: HAZE, depth: 0.5 });
  ridge(brush, { y: 70, tall: 80, foot: 200, seed: 44, high: '#7ca4a8', low: '#dce4c8' });
  return { drawing: brush.cut(0, -40, 800, 200), scale: 2, depth: 0.2 };
};

const street = () => {
  const brush = new Brush(8, { color: HAZE, depth: 0.32 });
  for (let i = 0; i < 8; i++) {
    const x = 46 + i * 101;
    if (i === 3 || i === 6) tree(brush, x, 202, 84, '#8cac5c');
    else
      house(brush, {
        ...HOUSE,
        x,
        foot: 202,
        width: 74,
        floors: 1 + (i % 2),
        roof: i % 3 ? '#4c5470' : '#a86450',
      });
  }
  return { drawing: brush.cut(0, 60, 800, 204), scale: 2, depth: 0.5 };
};

const yard = () => {
  const brush = new Brush(11, { color: HAZE, depth: 0.05 });
  house(brush, { ...HOUSE, x: 120, foot: 402, width: 200, floors: 2 });
  house(brush, { ...HOUSE, x: 1490, foot: 402, width: 190, floors: 2, roof: '#a86450' });
  frame(brush, 300, 590, 404, 176);
  frame(brush, 1010, 1300, 404, 176);
  vat(brush, 262, 406, 26, DYES[0]);
  vat(brush, 640, 404, 18, DYES[2]);
  vat(brush, 960, 404, 18, DYES[3]);
  vat(brush, 1344, 406, 26, DYES[1]);
  return { drawing: brush.strip(120, 410) };
};

/** Hung cloth is strong in colour, so it hangs beside the middle and ends above the fighters' heads. */
const washing = [0, 1, 2, 3, 4, 5, 6, 7].map((i) => {
  const [row, place] = [i < 4 ? 306 : 1016, i % 4];
  return cloth(row + place * 71, 231, 58, 112 + ((i * 37) % 30), DYES[(i * 5 + 1) % DYES.length], i + 1);
});

/** From up here the cloth is hung, and whoever is up here already has the better of a quarrel. */
const walks = [
  { x: 310, y: 335, length: 270 },
  { x: 1020, y: 335, length: 270 },
];
const scaffolds = () => {
  const brush = new Brush(14);
  for (const { x, y, length } of walks) scaffold(brush, x, x + length, y, 424);
  return { drawing: brush.strip(330, 430) };
};

export const stage: Stage = {
  density: 2,
  skies: {
    '': sky({
      colors: ['#5ca8d0', '#a8d8dc', '#f8f0d4'],
      clouds: { light: '#ffffff', shade: '#c8dce0', seed: 31 },
    }),
  },
  scenery: [
    hills(),
    street(),
    mist(290, 114, '#f0dab4', 0.5, 0.7),
    yard(),
    ...washing,
    {
      drawing: paving({
        top: 402,
        stone: '#ccb894',
        joint: '#746468',
        light: '#fff4d4',
        seed: 12,
        wet: '#a8a0d0',
      }),
    },
    scaffolds(),
    drifting(760, 190, 415, '#e8849c', 2),
    drifting(860, 170, 420, '#f0bc60', 8),
  ],
  floors: walks,
};
