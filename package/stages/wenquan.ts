import { Path } from '../art/Ink';
import type { Stage } from './Stage';
import { drifting, mist, sky } from './scenery/air';
import { Brush } from './scenery/Brush';
import { boulder, paving, pillar, ridge } from './scenery/land';
import { tree } from './scenery/plants';
import { fence, steam } from './scenery/things';
import { house, lantern, rope } from './scenery/town';
import { river } from './scenery/water';

/* The bath house above the hot springs, in autumn: the maples burn, the water smokes, the towels crack. */

const HAZE = '#e8b8a8';
const HOUSE = { wall: '#f0d8b4', wood: '#7c3c34', roof: '#3c5c60', lit: '#ffd884' };

const slopes = () => {
  const brush = new Brush(5, { color: HAZE, depth: 0.42 });
  ridge(brush, { y: 60, tall: 100, foot: 200, seed: 63, high: '#7c8ca0', low: '#e8b4a0' });
  pillar(brush, 640, 200, -70, 76, ['#f0d0b8', '#9c9098', '#6c5c78', '#c86c48']);
  pillar(brush, 730, 200, 10, 54, ['#f0d0b8', '#9c9098', '#6c5c78', '#d08848']);
  pillar(brush, 80, 200, -30, 70, ['#f0d0b8', '#9c9098', '#6c5c78', '#c86c48']);
  return { drawing: brush.cut(0, -100, 800, 200), scale: 2, depth: 0.2 };
};

const woods = () => {
  const brush = new Brush(9, { color: HAZE, depth: 0.26 });
  const leaves = ['#d8583c', '#e8904c', '#c84444', '#e0b050', '#d87048'];
  for (let i = 0; i < 15; i++)
    tree(brush, 20 + i * 56, 190 + ((i * 7) % 9), 70 + ((i * 23) % 34), leaves[i % 5]);
  house(brush, { ...HOUSE, x: 400, foot: 196, width: 120, floors: 3 });
  return { drawing: brush.cut(0, 40, 800, 204), scale: 2, depth: 0.45 };
};

const pool = () => {
  const brush = new Brush(12, { color: HAZE, depth: 0.1 });
  river(brush, 362, 408, '#4ca0a4', '#d4f4ec');
  for (let x = 20; x < 1600; x += 74)
    boulder(brush, x + ((x * 13) % 31), 374, 17 + ((x * 7) % 14), '#8c8488', '#7c9858');
  return { drawing: brush.strip(340, 408), depth: 0.85 };
};

const deck = () => {
  const brush = new Brush(15);
  tree(brush, 250, 404, 260, '#d84c38', '#54343c');
  tree(brush, 1370, 404, 250, '#e87c3c', '#54343c');
  fence(brush, 0, 190, 406, 92, '#b09460');
  fence(brush, 1430, 1600, 406, 92, '#b09460');
  for (const x of [470, 1130]) {
    brush.wash(
      Path.polygon([
        [x - 7, 406],
        [x + 7, 406],
        [x + 5, 374],
        [x - 5, 374],
      ]),
      '#a8a09c',
      '#6c6470',
    );
    brush.flat(
      Path.polygon([
        [x - 11, 374],
        [x + 11, 374],
        [x + 9, 358],
        [x - 9, 358],
      ]),
      '#ffe09c',
    );
    brush.glow(x, 366, 34, '#ffc868', 0.6);
    brush.flat(
      Path.polygon([
        [x - 18, 359],
        [x + 18, 359],
        [x + 4, 347],
        [x - 4, 347],
      ]),
      '#6c6470',
    );
  }
  rope(brush, [0, 300], [210, 318], 14, 4, (x, y) => lantern(brush, x, y, 7, '#f0643c'));
  rope(brush, [1400, 318], [1600, 300], 14, 4, (x, y) => lantern(brush, x, y, 7, '#f0643c'));
  return { drawing: brush.strip(110, 408) };
};

export const stage: Stage = {
  density: 2,
  skies: {
    '': sky({
      colors: ['#3c6c8c', '#8ca4ac', '#f0b8a0', '#ffe4bc'],
      clouds: { light: '#ffdcc4', shade: '#b89ca8', seed: 41 },
    }),
  },
  scenery: [
    slopes(),
    woods(),
    mist(270, 120, '#f0cab8', 0.5, 0.6),
    pool(),
    steam(330, 200, 240, 190, '#ffffff', 3, 0.85),
    steam(700, 180, 260, 210, '#ffffff', 7, 0.85),
    steam(1080, 200, 240, 190, '#ffffff', 11, 0.85),
    deck(),
    {
      drawing: paving({
        top: 402,
        stone: '#b88c64',
        joint: '#583c40',
        light: '#ffe0ac',
        seed: 18,
        planks: true,
        wet: '#c8e0dc',
      }),
    },
    drifting(360, 170, 420, '#e0503c', 1),
    drifting(640, 150, 425, '#f08c3c', 4),
    drifting(980, 160, 415, '#e0503c', 6),
    drifting(1260, 180, 420, '#f0b848', 9),
  ],
};
