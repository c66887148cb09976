import { mix, Path } from '../art/Ink';
import type { Piece, Stage } from './Stage';
import { drifting, mist, sky, veil } from './scenery/air';
import { Brush } from './scenery/Brush';
import { boulder, box, paving, pillar, ridge } from './scenery/land';
import { onlookers } from './scenery/people';
import { tree } from './scenery/plants';
import { fence, steam } from './scenery/things';
import { house, hung, rope } from './scenery/town';
import { river } from './scenery/water';

/* The bath house above the hot springs, in autumn. */

const HAZE = '#f4c4a4';
const HOUSE = { wall: '#fbe4bc', wood: '#8c3c30', roof: '#2c5c64', lit: '#ffd070' };
const LEAVES = ['#e0482c', '#f08c34', '#c83440', '#f0b43c', '#e0603c'] as const;

const slopes = () => {
  const brush = new Brush(5, { color: HAZE, depth: 0.34 });
  ridge(brush, { y: 110, tall: 60, foot: 204, seed: 63, high: '#7c8ca0', low: '#e8b4a0' });
  for (const [x, top, width, leaves] of [
    [80, -30, 70, '#c86c48'],
    [236, 84, 38, '#d08848'],
    [566, 76, 40, '#c86c48'],
    [640, -70, 76, '#c86c48'],
    [730, 10, 54, '#d08848'],
  ] as const) {
    pillar(brush, x, 204, top, width, ['#f0d0b8', '#9c9098', '#6c5c78', leaves]);
  }
  return { drawing: brush.cut(0, -100, 800, 204), scale: 2, depth: 0.1 };
};

/** The bath house in the middle of its trees, with lit lamps and a blue curtain in the door. */
const baths = () => {
  const brush = new Brush(9, { color: HAZE, depth: 0.1 });
  for (let i = 0; i < 20; i++) {
    const x = 12 + i * 41;
    if (Math.abs(x - 400) > 40)
      tree(brush, x, 198 + ((i * 7) % 7), 74 + ((i * 23) % 40), LEAVES[(i * 2) % 5]);
  }
  for (const x of [322, 478]) house(brush, { ...HOUSE, x, foot: 194, width: 62 });
  house(brush, { ...HOUSE, x: 400, foot: 194, width: 104, floors: 2 });
  brush.shining(() => {
    for (let i = 0; i < 4; i++) brush.wash(box(380 + i * 10.2, 164, 9.4, 16), '#3858a8', '#24408c');
    brush.flat(Path.circle(400, 172, 4.4), '#fff4d8').flat(Path.circle(400, 172, 2.8), '#24408c');
  });
  for (let i = 0; i < 12; i++) {
    const x = 250 + i * 27;
    if (Math.abs(x - 400) > 70) tree(brush, x, 206, 44 + ((i * 17) % 18), LEAVES[(i * 3 + 1) % 5]);
  }
  return { drawing: brush.cut(0, 60, 800, 204), scale: 2, depth: 0.22 };
};

const pool = () => {
  const brush = new Brush(12, { color: HAZE, depth: 0.05 });
  river(brush, 383, 408, '#2ca4ac', '#c4fcf0');
  for (let x = 20; x < 1600; x += 74)
    boulder(brush, x + ((x * 13) % 31), 388, 9 + ((x * 7) % 10), '#9c9494', '#7c9858');
  return { drawing: brush.strip(366, 408), depth: 0.75 };
};

const STONES = [470, 652, 948, 1130] as const;

const deck = () => {
  const brush = new Brush(15);
  tree(brush, 250, 404, 260, '#d84c38', '#54343c');
  tree(brush, 1370, 404, 250, '#e87c3c', '#54343c');
  fence(brush, 0, 190, 406, 92, '#b09460');
  fence(brush, 1430, 1600, 406, 92, '#b09460');
  for (const x of STONES) {
    const part = (half: number, from: number, tip: number, to: number, color: string) =>
      brush.flat(
        Path.polygon([
          [x - half, from],
          [x + half, from],
          [x + tip, to],
          [x - tip, to],
        ]),
        color,
      );
    part(7, 406, 5, 374, '#a8a09c');
    part(11, 374, 9, 358, '#ffe09c');
    brush.glow(x, 366, 34, '#ffc868', 0.6);
    part(18, 359, 4, 347, '#7c7480');
  }
  rope(brush, [0, 300], [210, 318], 14, 0, () => {});
  rope(brush, [1400, 318], [1600, 300], 14, 0, () => {});
  return { drawing: brush.strip(110, 408) };
};

const lamps: Piece[] = [30, 80, 130, 180, 1420, 1470, 1520, 1570].map((x) => hung(x, 316, 7, '#f0643c'));

/** Buckets and towels of the bathers. */
const near = () => {
  const brush = new Brush(19);
  [100, 400, 676, 926, 1200, 1500].forEach((x, i) => {
    brush.wash(
      Path.polygon([
        [x - 15, 466],
        [x + 15, 466],
        [x + 12, 488],
        [x - 12, 488],
      ]),
      '#a8683c',
      '#6c3c30',
    );
    for (const y of [470, 479]) brush.flat(box(x - 14, y, 28, 1.8), '#54302c');
    brush.flat(Path.circle(x, 466, 15, 3), '#5c342c');
    brush.wash(
      Path.blob([
        [x - 10, 467],
        [x - 8, 458],
        [x + 6, 457],
        [x + 13, 466],
        [x + 9, 478],
        [x + 2, 468],
      ]),
      '#ffffff',
      mix('#e8d8d8', LEAVES[i % 5], 0.2),
    );
  });
  return { drawing: brush.cut(0, 452, 1600, 496), depth: 1.5 };
};

const CROWD = { color: '#f8d4b8', depth: 0.45 };

export const stage: Stage = {
  density: 2,
  light: { tint: '#fff0e4', edge: '#ffdca090' },
  skies: {
    '': sky({
      colors: ['#2c6c9c', '#84b0b8', '#fcc08c', '#ffe4bc'],
      clouds: { light: '#ffe4cc', shade: '#b89ca8', seed: 41 },
    }),
  },
  scenery: [
    slopes(),
    mist(290, 116, '#fce0c0', 0.5, 0.14),
    baths(),
    mist(360, 46, '#fff0e0', 0.5, 0.3),
    pool(),
    steam(330, 230, 240, 170, '#ffffff', 3, 0.7),
    steam(680, 220, 240, 170, '#ffffff', 3, 0.7),
    steam(1080, 230, 240, 170, '#ffffff', 3, 0.7),
    onlookers(560, 404, 4, 41, CROWD),
    onlookers(950, 404, 4, 43, CROWD),
    deck(),
    ...lamps,
    veil('#fff0dc', 0.54),
    {
      drawing: paving({
        top: 402,
        stone: '#c4986c',
        joint: '#684844',
        light: '#ffecc4',
        seed: 18,
        planks: true,
        wet: '#d0e4dc',
        litter: LEAVES,
      }),
    },
    drifting(360, 170, 420, '#e0503c', 1),
    drifting(640, 150, 425, '#f08c3c', 4),
    drifting(980, 160, 415, '#e0503c', 6),
    drifting(1260, 180, 420, '#f0b848', 9),
  ],
  front: [near()],
};
