import { Path } from '../art/Ink';
import type { Stage } from './Stage';
import { disc, drifting, mist, sky } from './scenery/air';
import { Brush } from './scenery/Brush';
import { box, paving, pillar, ridge } from './scenery/land';
import { boat } from './scenery/things';
import { house, lantern, rope } from './scenery/town';
import { river } from './scenery/water';

/* The wharf below the town, in the last light: boats come home, porters argue over who lifts the heaviest. */

const HAZE = '#ffc890';
const HOUSE = { wall: '#d8a87c', wood: '#6b3440', roof: '#5a3c5c', lit: '#ffd878' };

const coast = () => {
  const brush = new Brush(3, { color: HAZE, depth: 0.45 });
  ridge(brush, { y: 96, tall: 70, foot: 190, seed: 17, high: '#9a5a7c', low: '#f0a888' });
  for (const [x, top, width] of [
    [56, -40, 62],
    [128, 30, 46],
    [652, 20, 44],
    [738, -60, 66],
  ] as const) {
    pillar(brush, x, 190, top, width, ['#ffc898', '#a8687c', '#6b4068', '#8a6450']);
  }
  return { drawing: brush.cut(0, -75, 800, 190), scale: 2, depth: 0.2 };
};

const water = () => {
  const brush = new Brush(6, { color: HAZE, depth: 0.12 });
  river(brush, 178, 204, '#a8607c', '#ffd898', 0, 800);
  brush.glow(400, 180, 130, '#fff0b8', 0.9, 26);
  return { drawing: brush.cut(0, 178, 800, 204), scale: 2, depth: 0.3 };
};

const boats = () => {
  const brush = new Brush(7, { color: HAZE, depth: 0.28 });
  boat(brush, 130, 196, 40, '#c84838');
  boat(brush, 250, 186, 22, '#e8b070', -1);
  boat(brush, 330, 183, 14, '#d88058');
  boat(brush, 505, 185, 19, '#c84838', -1);
  boat(brush, 640, 197, 44, '#e0a058', -1);
  return { drawing: brush.cut(0, 120, 800, 204), scale: 2, depth: 0.5 };
};

const quay = () => {
  const brush = new Brush(9, { color: HAZE, depth: 0.06 });
  house(brush, { ...HOUSE, x: 130, foot: 400, width: 210, floors: 2 });
  house(brush, { ...HOUSE, roof: '#8a4044', x: 1476, foot: 400, width: 200, floors: 2 });
  for (let x = 270; x <= 1340; x += 107) {
    brush.wash(box(x - 6, 362, 12, 44), '#a8664c', '#4a2c3c');
    brush.flat(Path.circle(x, 362, 6, 2.2), '#f0b478');
    if (x + 107 <= 1340) rope(brush, [x, 370], [x + 107, 370], 12, 0, () => {});
  }
  for (const [x, size, color] of [
    [292, 34, '#9a5c44'],
    [322, 26, '#b87850'],
    [304, 22, '#c88858'],
    [1296, 36, '#9a5c44'],
    [1262, 24, '#b87850'],
  ] as const) {
    const foot = color === '#c88858' ? 370 : 404;
    brush.wash(box(x - size / 2, foot - size, size, size), color, '#5a3440');
    brush.line(
      Path.open([
        [x - size / 2, foot - size],
        [x + size / 2, foot],
      ]),
      '#5a3440',
      1.6,
    );
    brush.line(
      Path.open([
        [x - size / 2, foot - size + 1],
        [x + size / 2, foot - size + 1],
      ]),
      '#ffd8a0',
      1.5,
    );
  }
  rope(brush, [236, 240], [470, 300], 16, 5, (x, y) => lantern(brush, x, y, 7, '#ff7a3c'));
  brush.wash(box(468, 296, 5, 108), '#8a5444', '#4a2c3c');
  rope(brush, [1130, 300], [1372, 240], 16, 5, (x, y) => lantern(brush, x, y, 7, '#ff7a3c'));
  brush.wash(box(1128, 296, 5, 108), '#8a5444', '#4a2c3c');
  return { drawing: brush.strip(130, 408) };
};

const bollards = () => {
  const brush = new Brush(14);
  for (const x of [120, 620, 1180, 1660]) {
    brush.flat(box(x - 9, 466, 18, 18), '#2c1a2c').flat(Path.circle(x, 466, 12, 3), '#5c3444');
  }
  rope(brush, [120, 470], [620, 470], 3, 0, () => {});
  return { drawing: brush.cut(0, 460, 1760, 484), depth: 1.1 };
};

export const stage: Stage = {
  density: 2,
  skies: {
    '': sky({
      colors: ['#4a3c78', '#a8567c', '#f08a5c', '#ffd08a', '#ffe8b0'],
      clouds: { light: '#ffc08a', shade: '#c8647c', seed: 12 },
    }),
  },
  scenery: [
    disc(800, 250, 74, '#fff4c8', '#ffb060'),
    coast(),
    water(),
    mist(270, 110, '#ffdca0', 0.5, 0.35),
    boats(),
    quay(),
    {
      drawing: paving({
        top: 402,
        stone: '#b07c5c',
        joint: '#503444',
        light: '#ffd8a0',
        seed: 8,
        planks: true,
      }),
    },
    drifting(700, 400, 190, '#ffe8a0', 2, { size: 1.5 }),
    drifting(1010, 395, 220, '#ffd070', 5, { size: 1.4 }),
  ],
  front: [bollards()],
};
