import { Path } from '../art/Ink';
import type { Piece, Stage } from './Stage';
import { disc, drifting, mist, sky, veil } from './scenery/air';
import { Brush } from './scenery/Brush';
import { box, paving, pillar, ridge } from './scenery/land';
import { onlookers } from './scenery/people';
import { boat } from './scenery/things';
import { house, hung, rope } from './scenery/town';
import { river } from './scenery/water';

/* The wharf below the town, in the last light of the day. */

const HAZE = '#ffc890';
const HOUSE = { wall: '#d8a87c', wood: '#6b3440', roof: '#5a3c5c', lit: '#ffd878' };

const coast = () => {
  const brush = new Brush(3, { color: HAZE, depth: 0.3 });
  ridge(brush, { y: 178, tall: 20, foot: 196, seed: 17, high: '#8c4c74', low: '#e08c7c' });
  for (const [x, top, width] of [
    [56, -40, 62],
    [150, 60, 46],
    [232, 112, 34],
    [278, 142, 22],
    [556, 128, 28],
    [600, 96, 36],
    [662, 20, 44],
    [738, -60, 66],
  ] as const) {
    pillar(brush, x, 196, top, width, ['#ffb484', '#94587c', '#5c3868', '#7c5058']);
  }
  return { drawing: brush.cut(0, -75, 800, 196), scale: 2, depth: 0.14 };
};

/** The reflection of the sun runs over the water towards the fight. */
const water = () => {
  const brush = new Brush(6, { color: HAZE, depth: 0.05 });
  river(brush, 180, 204, '#a04c74', '#ffb074', 0, 800);
  brush.glow(400, 181, 150, '#fff0a8', 0.95, 24);
  for (let i = 0; i < 60; i++) {
    const y = 181 + (i / 60) * 22;
    const half = 20 + i * 0.5;
    const x = 400 + brush.dice.between(-half, half);
    brush.flat(Path.circle(x, y, brush.dice.between(4, 13), 0.5 + i * 0.008), '#fffbe0', 0.85);
  }
  return { drawing: brush.cut(0, 178, 800, 204), scale: 2, depth: 0.25 };
};

/** A boat that rocks in its place. */
const rocking = (x: number, y: number, size: number, sail: string, way: 1 | -1, depth: number): Piece => {
  const brush = new Brush(7, { color: HAZE, depth: 0.1 });
  boat(brush, 0, 0, size, sail, way);
  return { drawing: brush.drawing(), x, y, depth, sway: 1.6 };
};

const POSTS = [208, 636, 964, 1392] as const;

const quay = () => {
  const brush = new Brush(9, { color: HAZE, depth: 0.08 });
  house(brush, { ...HOUSE, x: 90, foot: 400, width: 210, floors: 2 });
  house(brush, { ...HOUSE, roof: '#8a4044', x: 1510, foot: 400, width: 200, floors: 2 });
  for (let x = 208; x <= 1400; x += 107) {
    brush.wash(box(x - 4, 380, 8, 26), '#c08464', '#8a5850');
    brush.flat(Path.circle(x, 380, 4.4, 1.7), '#ffd0a0');
    if (x + 107 <= 1400) rope(brush, [x, 385], [x + 107, 385], 7, 0, () => {});
  }
  for (const [x, foot, size, color] of [
    [292, 404, 34, '#9a5c44'],
    [322, 404, 26, '#b87850'],
    [304, 370, 22, '#c88858'],
    [1296, 404, 36, '#9a5c44'],
    [1262, 404, 24, '#b87850'],
  ] as const) {
    brush.wash(box(x - size / 2, foot - size, size, size), color, '#5a3440');
    brush.flat(box(x - size / 2, foot - size, size, 2), '#ffd8a0');
    brush.flat(box(x - size / 2, foot - size * 0.55, size, 2.4), '#5a3440', 0.7);
  }
  for (const x of POSTS) {
    brush.wash(box(x - 2.5, 296, 5, 108), '#9a5c50', '#5c3444');
    brush.flat(box(x - 14, 298, 28, 3.5), '#6c3c44');
  }
  return { drawing: brush.strip(130, 408) };
};

const lamps: Piece[] = POSTS.flatMap((x) => [
  hung(x - 11, 301, 6.5, '#ff6a34'),
  hung(x + 11, 301, 6.5, '#ff6a34'),
]);

const bollards = () => {
  const brush = new Brush(14);
  const dark = '#3c1c38';
  for (const x of [110, 400, 676, 926, 1200, 1490]) {
    brush.flat(box(x - 7, 464, 14, 22), dark).flat(Path.circle(x, 464, 9, 2.6), '#74405c');
    for (const y of [470, 473.4, 476.8]) brush.flat(Path.circle(x, y, 8.6, 1.5), '#b8805c');
    brush.flat(Path.circle(x + 20, 484, 14, 5), '#8c5c4c').flat(Path.circle(x + 20, 482.4, 7, 2.2), dark);
  }
  return { drawing: brush.cut(0, 458, 1600, 496), depth: 1.5 };
};

const CROWD = { color: '#ffc498', depth: 0.45 };

export const stage: Stage = {
  density: 2,
  light: { tint: '#ffdccd', edge: '#ffd070c0' },
  skies: {
    '': sky({
      colors: ['#4a2c7c', '#b4487c', '#f47c54', '#ffc070', '#ffe8b0'],
      clouds: { light: '#ffb080', shade: '#b84c7c', seed: 12 },
    }),
  },
  scenery: [
    disc(800, 268, 138, '#fff2b0', '#ff9c4c'),
    coast(),
    mist(320, 60, '#ffdca0', 0.4, 0.14),
    water(),
    rocking(700, 372, 26, '#c84c50', 1, 0.28),
    rocking(930, 370, 20, '#a8507c', -1, 0.28),
    rocking(608, 392, 74, '#e0483c', 1, 0.4),
    rocking(1034, 394, 86, '#f09c3c', -1, 0.4),
    rocking(240, 394, 80, '#f09c3c', 1, 0.4),
    rocking(1390, 394, 74, '#e0483c', -1, 0.4),
    onlookers(560, 404, 4, 12, CROWD),
    onlookers(944, 404, 4, 13, CROWD),
    quay(),
    veil('#ffe0b0', 0.48),
    ...lamps,
    {
      drawing: paving({
        top: 402,
        stone: '#b88060',
        joint: '#5c3848',
        light: '#ffe0b0',
        seed: 8,
        planks: true,
      }),
    },
    drifting(700, 400, 190, '#ffe8a0', 2, { size: 1.5 }),
    drifting(1010, 395, 220, '#ffd070', 5, { size: 1.4 }),
  ],
  front: [bollards()],
};
