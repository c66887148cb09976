import { Path } from '../art/Ink';
import type { Stage } from './Stage';
import { drifting, mist, sky } from './scenery/air';
import { Brush } from './scenery/Brush';
import { box, paving, ridge } from './scenery/land';
import { bamboo, grass } from './scenery/plants';
import { dummy, fence } from './scenery/things';
import { house } from './scenery/town';

/* The practice yard in the bamboo, before breakfast: every trade sends its beginners here to fall over quietly. */

const HAZE = '#b8d8a8';

const hills = () => {
  const brush = new Brush(2, { color: HAZE, depth: 0.5 });
  ridge(brush, { y: 90, tall: 60, foot: 200, seed: 71, high: '#6c9c8c', low: '#cce0b4' });
  return { drawing: brush.cut(0, 0, 800, 200), scale: 2, depth: 0.2 };
};

const grove = (seed: number, count: number, tall: number, color: string, haze: number, depth: number) => {
  const brush = new Brush(seed, { color: HAZE, depth: haze });
  for (let i = 0; i < count; i++) {
    const x = ((i + 0.5) / count) * 800 + brush.dice.between(-8, 8);
    // Thinner in the middle, where the sun comes through.
    if (Math.abs(x - 400) < 90 && i % 2) continue;
    bamboo(brush, x, 204, tall * brush.dice.between(0.8, 1.1), color);
  }
  return { drawing: brush.cut(0, 204 - tall * 1.12, 800, 204), scale: 2, depth };
};

const yard = () => {
  const brush = new Brush(8);
  house(brush, {
    x: 190,
    foot: 404,
    width: 220,
    floors: 1,
    wall: '#f0e4c4',
    wood: '#7c4c3c',
    roof: '#5c6c58',
  });
  fence(brush, 330, 1600, 406, 40, '#c4b070');
  for (const [x, tall] of [
    [1240, 84],
    [1330, 92],
    [1420, 84],
  ] as const) {
    dummy(brush, x, 412, tall);
  }
  brush.wash(box(480, 352, 4, 56), '#a87850', '#5c3c34').wash(box(560, 352, 4, 56), '#a87850', '#5c3c34');
  brush.flat(box(474, 360, 96, 4), '#7c5040').flat(box(474, 378, 96, 4), '#7c5040');
  for (let i = 0; i < 6; i++)
    brush.line(
      Path.open([
        [488 + i * 14, 350],
        [486 + i * 14, 404],
      ]),
      i % 2 ? '#a8643c' : '#c89058',
      3,
    );
  grass(brush, 330, 1600, 408, 12, '#6c9448');
  return { drawing: brush.strip(240, 410) };
};

const near = () => {
  const brush = new Brush(19);
  grass(brush, 0, 1760, 484, 17, '#2c4c34');
  return { drawing: brush.cut(0, 462, 1760, 484), depth: 1.1 };
};

export const stage: Stage = {
  density: 2,
  skies: {
    '': sky({
      colors: ['#6cb4bc', '#b4dcc4', '#f8f4cc'],
      clouds: { light: '#ffffff', shade: '#c0dcc8', seed: 51 },
    }),
  },
  scenery: [
    hills(),
    grove(3, 34, 330, '#8cb070', 0.5, 0.4),
    mist(230, 170, '#d4e8b4', 0.5, 0.5),
    grove(6, 22, 380, '#6c9c54', 0.2, 0.65),
    mist(300, 104, '#dcecb8', 0.5, 0.8, 4),
    yard(),
    {
      drawing: paving({
        top: 404,
        stone: '#d4c090',
        joint: '#a08c68',
        light: '#fff4cc',
        seed: 23,
        planks: true,
      }),
    },
    drifting(460, 160, 420, '#a8c058', 2),
    drifting(820, 150, 415, '#8cb048', 5),
    drifting(1120, 170, 420, '#c8c458', 8),
  ],
  front: [near()],
};
