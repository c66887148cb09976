import { mix, Path, type Pt } from '../art/Ink';
import type { Stage } from './Stage';
import { drifting, mist, sky, veil } from './scenery/air';
import { Brush } from './scenery/Brush';
import { boulder, box, paving, ridge } from './scenery/land';
import { onlookers } from './scenery/people';
import { bamboo, grass } from './scenery/plants';
import { dummy } from './scenery/things';
import { house, roof } from './scenery/town';

/* The practice yard in the bamboo, on an early morning, where beginners learn to fall. */

const HAZE = '#bce49c';
const PLASTER = '#fbf3dc';
const TILES = '#3c6c58';

const hills = () => {
  const brush = new Brush(2, { color: HAZE, depth: 0.4 });
  ridge(brush, { y: 110, tall: 50, foot: 204, seed: 71, high: '#5c9c84', low: '#d8ecb0' });
  return { drawing: brush.cut(0, 20, 800, 204), scale: 2, depth: 0.1 };
};

const grove = (seed: number, count: number, tall: number, color: string, haze: number, depth: number) => {
  const brush = new Brush(seed, { color: HAZE, depth: haze });
  for (let i = 0; i < count; i++) {
    const x = ((i + 0.5) / count) * 800 + brush.dice.between(-8, 8);
    // Thinner in the middle, where the sun comes through.
    if (Math.abs(x - 400) < 70 && i % 2) continue;
    bamboo(brush, x, 206, tall * brush.dice.between(0.75, 1.2), color);
  }
  return { drawing: brush.cut(0, 204 - tall * 1.25, 800, 204), scale: 2, depth };
};

/** Morning light between the stems. */
const rays = () => {
  const brush = new Brush(4);
  for (const [x, wide, alpha] of [
    [60, 16, 0.2],
    [96, 30, 0.28],
    [150, 12, 0.2],
    [186, 22, 0.24],
  ] as const) {
    brush.wash(
      Path.polygon([
        [x + 60, 0],
        [x + 60 + wide * 0.6, 0],
        [x + wide, 110],
        [x - wide * 0.5, 110],
      ]),
      '#fffbd0',
      '#f4fcc0',
      alpha,
    );
  }
  return { drawing: brush.cut(0, 0, 280, 110), x: 380, y: 80, scale: 3, depth: 0.3 };
};

/** The round gate of the yard, through which the grove is visible. */
const gate = () => {
  const brush = new Brush(8, { color: HAZE, depth: 0.06 });
  const [middle, round, half] = [800, 47, 74];
  const [low, high] = [404 - 76, 404 - 122];
  const wall = box(0, low, 1600, 80).d + box(middle - half, high, half * 2, 404 - high + 4).d;
  const hole = Path.circle(middle, 404 - 52, round);
  brush.raw(
    `<clipPath id="open"><path clip-rule="evenodd" d="M0 0H1600V480H0Z${hole.d}"/></clipPath><g clip-path="url(#open)">` +
      `<path fill="${brush.tint(PLASTER)}" d="${wall}"/>` +
      `<rect y="${404 - 16}" width="1600" height="20" fill="${brush.tint('#c8c4a0')}"/></g>`,
  );
  const rim = Array.from({ length: 41 }, (_, i): Pt => {
    const turn = (i / 40) * Math.PI * 2;
    return [middle + Math.cos(turn) * round, 404 - 52 + Math.sin(turn) * round];
  });
  brush.line(Path.open(rim), '#7c9c7c', 6).line(Path.open(rim), '#dce8c0', 2.4);
  for (let x = 100; x < 1600; x += 200) {
    if (Math.abs(x - middle) < half) continue;
    // Lattice windows in the shape of leaves.
    const leaf = Path.blob(
      [
        [x - 26, 362],
        [x - 8, 347],
        [x + 26, 350],
        [x + 12, 372],
        [x - 16, 374],
      ],
      0.2,
    );
    brush.flat(leaf, '#6c9c78').line(leaf, '#a8bc90', 3);
    for (const dx of [-12, 0, 12])
      brush.line(
        Path.open([
          [x + dx - 5, 370],
          [x + dx + 5, 350],
        ]),
        PLASTER,
        1.6,
      );
  }
  const cap = (from: number, to: number, y: number) => {
    brush.wash(
      Path.polygon([
        [from - 5, y + 5],
        [from + 3, y - 9],
        [to - 3, y - 9],
        [to + 5, y + 5],
      ]),
      mix(TILES, '#fff0d0', 0.2),
      TILES,
    );
    for (let x = from; x < to; x += 7)
      brush.line(
        Path.open([
          [x + 1, y - 8],
          [x, y + 5],
        ]),
        mix(TILES, '#12203a', 0.35),
        1,
        0.7,
      );
    brush.flat(box(from, y - 11, to - from, 3), mix(TILES, '#12203a', 0.3));
  };
  cap(0, middle - half, low);
  cap(middle + half, 1600, low);
  roof(brush, middle, high + 4, half * 2.7, 30, TILES);
  return { drawing: brush.cut(0, 230, 1600, 406), depth: 0.6 };
};

const yard = () => {
  const brush = new Brush(8);
  house(brush, {
    x: 130,
    foot: 404,
    width: 220,
    floors: 1,
    wall: '#f0e4c4',
    wood: '#7c4c3c',
    roof: '#5c6c58',
  });
  for (const [x, tall] of [
    [330, 84],
    [650, 74],
    [1240, 84],
    [1330, 92],
    [1420, 84],
  ] as const) {
    dummy(brush, x, 410, tall);
  }
  brush.wash(box(474, 352, 4, 56), '#a87850', '#5c3c34').wash(box(560, 352, 4, 56), '#a87850', '#5c3c34');
  brush.flat(box(468, 360, 102, 4), '#7c5040').flat(box(468, 378, 102, 4), '#7c5040');
  for (let i = 0; i < 6; i++)
    brush.line(
      Path.open([
        [482 + i * 14, 350],
        [480 + i * 14, 404],
      ]),
      i % 2 ? '#a8643c' : '#c89058',
      3,
    );
  grass(brush, 0, 1600, 408, 9, '#8cb85c');
  return { drawing: brush.strip(240, 410) };
};

const near = () => {
  const brush = new Brush(19);
  grass(brush, 0, 1600, 484, 9, '#2c5434');
  for (const x of [90, 400, 672, 930, 1200, 1500]) {
    boulder(brush, x, 486, 13, '#5c7458', '#6c9c48');
    grass(brush, x - 26, x + 26, 484, 24, '#3c7438');
  }
  return { drawing: brush.cut(0, 456, 1600, 496), depth: 1.5 };
};

const CROWD = { color: '#dcecb0', depth: 0.45 };

export const stage: Stage = {
  density: 2,
  light: { tint: '#f8fff0', edge: '#f6ffd480' },
  skies: {
    '': sky({
      colors: ['#58b8b4', '#a8e0b8', '#f4f8c0', '#fffbd8'],
      clouds: { light: '#ffffff', shade: '#c0dcc8', seed: 51 },
    }),
  },
  scenery: [
    hills(),
    grove(3, 40, 190, '#7cb860', 0.45, 0.2),
    mist(250, 156, '#e4f4a8', 0.5, 0.25),
    grove(6, 26, 210, '#4c9448', 0.12, 0.36),
    rays(),
    gate(),
    onlookers(580, 404, 3, 21, CROWD),
    onlookers(918, 404, 4, 22, CROWD),
    yard(),
    veil('#fcfbdc', 0.42),
    {
      drawing: paving({
        top: 404,
        stone: '#d8c890',
        joint: '#8c8458',
        light: '#fffbd4',
        seed: 23,
        planks: true,
        litter: ['#8cb04c', '#b8c860', '#6c9444'],
      }),
    },
    drifting(460, 160, 420, '#a8c058', 2),
    drifting(820, 150, 415, '#8cb048', 5),
    drifting(1120, 170, 420, '#c8c458', 8),
  ],
  front: [near()],
};
