import { cloud } from '../art/forms';
import { mix, Path } from '../art/Ink';
import type { Piece, Stage } from './Stage';
import { disc, drifting, mist, sky, veil } from './scenery/air';
import { Brush } from './scenery/Brush';
import { boulder, box, paving, pillar, ridge } from './scenery/land';
import { onlookers } from './scenery/people';
import { grass, pine, tree } from './scenery/plants';
import { house, hung, railing } from './scenery/town';
import { river, spray, waterfall } from './scenery/water';

/* The foot of the great waterfall, on a clear morning. */

const HAZE = '#a4d8d4';
const STONE = '#c4b596';
const HOUSE = { wall: '#f0dcb4', wood: '#8a4a34', roof: '#2f6a74' };
const ROCK = ['#c4e0b0', '#5c9890', '#285860', '#4ca048'] as const;

const mountains = () => {
  const brush = new Brush(2, { color: HAZE, depth: 0.5 });
  ridge(brush, { y: 130, tall: 70, foot: 204, seed: 8, high: '#5c8fa0', low: '#bcd8d4' });
  for (const [x, top, width] of [
    [60, -60, 60],
    [150, 40, 44],
    [232, 84, 30],
    [286, 112, 22],
    [520, 100, 26],
    [572, 70, 34],
    [660, 20, 46],
    [744, -80, 60],
  ] as const) {
    pillar(brush, x, 204, top, width, ROCK);
  }
  return { drawing: brush.cut(0, -100, 800, 204), scale: 2, depth: 0.14 };
};

/** A block of the great rock, broken into faces. Those on the right are mostly sunlit, and moss grows on the ledges. */
function block(brush: Brush, from: number, to: number, top: number): void {
  const { dice } = brush;
  const [lit, base, dark, moss] = ROCK;
  const foot = 206;
  const wide = to - from;
  brush.wash(
    Path.polygon([
      [from - 2, foot],
      [from, top + 5],
      [from + wide * 0.2, top],
      [to - wide * 0.15, top + 2],
      [to, top + 8],
      [to + 2, foot],
    ]),
    base,
    mix(base, lit, 0.3),
  );
  for (let x = from; x < to - 3; ) {
    const next = Math.min(to, x + dice.between(4, 10));
    const start = top + dice.between(3, 22);
    const sunny = dice.between(0, 1) < 0.25 + ((x - from) / wide) * 0.6;
    const ends = [start + dice.between(30, 70), foot - dice.between(0, 20)] as const;
    const face = (a: number, z: number, color: string, alpha: number) =>
      brush.flat(
        Path.polygon([
          [x + 1, a],
          [next, a + dice.between(-4, 5)],
          [next - 1, z],
          [x + 2, z - dice.between(0, 12)],
        ]),
        color,
        alpha,
      );
    face(start, ends[0], sunny ? lit : dark, sunny ? 0.5 : 0.42);
    face(ends[0] + 4, ends[1], sunny ? dark : lit, sunny ? 0.28 : 0.3);
    x = next;
  }
  for (let y = top + dice.between(26, 40); y < foot - 20; y += dice.between(24, 44)) {
    const x = dice.between(from + 4, to - 12);
    const long = dice.between(8, 16);
    brush.flat(Path.circle(x, y + 1.6, long, 2.6), dark, 0.55);
    brush.flat(cloud(x, y - 1, long * 0.62, Math.round(x + y), 0.42), moss);
    brush.flat(cloud(x + 2, y - 2.6, long * 0.36, Math.round(x), 0.42), mix(moss, '#f4f4a8', 0.4));
  }
  for (let x = from + 2; x < to; x += 8) {
    const size = dice.between(6, 9);
    brush.flat(cloud(x, top + 3, size, Math.round(x), 0.6), mix(moss, dark, 0.5));
    brush.flat(cloud(x + 1, top + 0.6, size * 0.82, Math.round(x), 0.55), moss);
    brush.flat(cloud(x + 2.4, top - 1.6, size * 0.45, Math.round(x) + 1, 0.5), mix(moss, '#f4f4a8', 0.45));
  }
}

/** The great rock, split by the waterfall, with the upper lanes of the town on both sides. */
const gorge = () => {
  const brush = new Brush(5, { color: HAZE, depth: 0.1 });
  for (const [x, top, width] of [
    [40, -40, 90],
    [120, 60, 70],
    [760, -60, 90],
    [684, 50, 70],
  ] as const) {
    pillar(brush, x, 208, top, width, ROCK);
  }
  // Dark, wet rock behind the water, against which the waterfall shines.
  brush.wash(box(336, -160, 128, 366), '#2c6470', '#3c7c84');
  for (const [from, to, top] of [
    [168, 206, 146],
    [196, 240, 122],
    [232, 282, 104],
    [270, 318, 84],
    [594, 630, 150],
    [560, 602, 126],
    [518, 568, 98],
    [484, 528, 78],
    [302, 328, -118],
    [474, 498, -140],
    [318, 358, -172],
    [442, 482, -178],
  ] as const) {
    block(brush, from, to, top);
  }
  for (const [x, foot, width, floors] of [
    [60, 140, 50, 2],
    [140, 176, 46, 1],
    [186, 148, 30, 1],
    [218, 124, 30, 2],
    [580, 128, 30, 2],
    [612, 152, 30, 1],
    [668, 172, 44, 1],
    [738, 140, 50, 2],
  ] as const) {
    house(brush, { ...HOUSE, x, foot, width, floors, roof: floors === 2 ? '#c8503c' : HOUSE.roof });
    tree(brush, x + width * (x < 400 ? 0.8 : -0.8), foot + 4, width * 0.85, '#5f9c54');
  }
  return { drawing: brush.cut(0, -235, 800, 206), scale: 2, depth: 0.3 };
};

/** The ledge on which the water breaks. Below it the waterfall is wider. */
const ledge = () => {
  const brush = new Brush(3, { color: HAZE, depth: 0.08 });
  for (const [x, size] of [
    [14, 15],
    [96, 17],
    [40, 9],
    [72, 8],
  ] as const) {
    boulder(brush, x, 30, size, '#5c8c88', '#4c9c48');
    brush.flat(Path.circle(x, 30, size * 1.3, 2.6), '#ffffff', 0.85);
  }
  return { drawing: brush.drawing(), x: 690, y: 268, scale: 2, depth: 0.3 };
};

/** The river runs over stones between the waterfall and the terrace. */
const rapids = () => {
  const brush = new Brush(21, { color: HAZE, depth: 0.12 });
  river(brush, 188, 204, '#3c9cb4', '#d4f4f0', 0, 800);
  for (const [x, size] of [
    [60, 12],
    [148, 8],
    [236, 10],
    [318, 11],
    [352, 6],
    [452, 7],
    [486, 12],
    [566, 10],
    [655, 8],
    [742, 13],
  ] as const) {
    boulder(brush, x, 194 + (x % 5), size, '#7d8f8c', '#6f9a5a');
    brush.flat(Path.circle(x, 195 + (x % 5), size * 1.25, 1.4), '#ffffff', 0.8);
  }
  return { drawing: brush.cut(0, 180, 800, 204), scale: 2, depth: 0.55 };
};

const LAMPS = [236, 660, 940, 1364] as const;

const terrace = () => {
  const brush = new Brush(9, { color: HAZE, depth: 0.08 });
  for (const [x, size] of [
    [40, 60],
    [470, 34],
    [1130, 38],
    [1560, 66],
  ] as const) {
    boulder(brush, x, 402, size, '#8c9a90', '#6f9a5a');
  }
  house(brush, { ...HOUSE, x: 120, foot: 398, width: 190, floors: 2 });
  house(brush, { ...HOUSE, roof: '#a0523c', x: 1476, foot: 398, width: 200, floors: 2 });
  pine(brush, 330, 398, 190, 1, '#3f7358');
  pine(brush, 1270, 398, 210, -1, '#3f7358');
  railing(brush, 250, 1350, 406, 22, '#cfc8b0', 58);
  for (const x of LAMPS) {
    brush.wash(box(x - 2.5, 300, 5, 106), '#a85c44', '#5c3438');
    brush.flat(box(x - 14, 300, 28, 3.5), '#7c4438');
  }
  return { drawing: brush.strip(120, 406) };
};

const lamps: Piece[] = LAMPS.flatMap((x) => [
  hung(x - 11, 303, 6.5, '#f0503c'),
  hung(x + 11, 303, 6.5, '#f0503c'),
]);

const near = () => {
  const brush = new Brush(12);
  grass(brush, 0, 1600, 484, 11, '#1f4438');
  for (const x of [90, 420, 672, 930, 1190, 1500]) {
    boulder(brush, x, 486, 16, '#3c5c58', '#4c8450');
    grass(brush, x - 22, x + 24, 484, 22, '#2c5c40');
  }
  return { drawing: brush.cut(0, 456, 1600, 496), depth: 1.5 };
};

const WATER = { water: '#6cc4ec', foam: '#ffffff', depth: 0.3, scale: 1.8 };
const CROWD = { color: HAZE, depth: 0.45 };

export const stage: Stage = {
  density: 2,
  light: { tint: '#f0fbff', edge: '#e8fff880' },
  skies: {
    '': sky({
      colors: ['#2f8fd0', '#6cc4e0', '#cff0e8', '#f6eed0'],
      clouds: { light: '#ffffff', shade: '#a8d0dc', seed: 4 },
    }),
  },
  scenery: [
    disc(1130, -40, 60, '#fff8dc', '#fff0b8'),
    mountains(),
    mist(300, 106, HAZE, 0.6, 0.2),
    gorge(),
    waterfall({ x: 734, top: -330, width: 132, height: 660, ...WATER }),
    waterfall({ x: 696, top: 316, width: 208, height: 88, ...WATER }),
    ledge(),
    spray(650, 330, 300, '#f4ffff', 0.3),
    rapids(),
    onlookers(588, 404, 5, 3, CROWD),
    onlookers(906, 404, 5, 4, CROWD),
    terrace(),
    veil('#e8f8ee', 0.6, 296),
    ...lamps,
    {
      drawing: paving({
        top: 400,
        stone: STONE,
        joint: '#6c6468',
        light: '#fff4d4',
        seed: 3,
        wet: '#a8ccc8',
        litter: ['#8cb060', '#e8b45c', '#6c9c54'],
      }),
    },
    drifting(420, 170, 420, '#e8a04a', 1),
    drifting(900, 150, 410, '#7fb05a', 4),
    drifting(1240, 190, 425, '#e8c04a', 7),
  ],
  front: [near()],
};
