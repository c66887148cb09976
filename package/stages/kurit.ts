import { mix, Path, type Pt } from '../art/Ink';
import type { Piece, Stage } from './Stage';
import { disc, drifting, mist, sky, veil } from './scenery/air';
import { Brush } from './scenery/Brush';
import { box, paving, pillar, ridge } from './scenery/land';
import { onlookers } from './scenery/people';
import { steam } from './scenery/things';
import { house, hung, roof } from './scenery/town';

/* The long roof above the sleeping town, at night. */

const HAZE = '#5f78c4';
const NIGHT = { wall: '#6c7cac', wood: '#2c2c54', roof: '#2c4080', lit: '#ffc85c' };

const mountains = () => {
  const brush = new Brush(3, { color: HAZE, depth: 0.3 });
  ridge(brush, { y: 150, tall: 44, foot: 204, seed: 52, high: '#3c5494', low: '#7c94d0' });
  for (const [x, top, width] of [
    [90, -80, 70],
    [190, 60, 44],
    [262, 118, 28],
    [560, 108, 30],
    [690, -50, 64],
  ] as const) {
    pillar(brush, x, 204, top, width, ['#a0b4e4', '#4c64a4', '#2c3c74', '#34548c']);
  }
  return { drawing: brush.cut(0, -120, 800, 204), scale: 2, depth: 0.12 };
};

/** Rows of roofs. They are lower in the middle, so that the moon stays visible. */
const town = (seed: number, foot: number, width: number, duck: number, depth: number, haze: number) => {
  const brush = new Brush(seed, { color: HAZE, depth: haze });
  const step = width * 1.12;
  for (let x = step * 0.3, i = 0; x < 800; x += step, i++) {
    const middle = Math.max(0, 1 - Math.abs(x - 400) / 130);
    house(brush, {
      ...NIGHT,
      x,
      foot: foot + ((i * 29 + seed * 7) % 13) + middle * duck,
      width,
      floors: middle > 0.3 ? 1 : 1 + ((i + seed) % 2),
      roof: i % 3 ? NIGHT.roof : '#54407c',
    });
  }
  return { drawing: brush.cut(0, 40, 800, 204), scale: 2, depth };
};

/** A cat that sits on a roof. */
function cat(brush: Brush, x: number, foot: number, size: number): void {
  const at = (dx: number, dy: number): Pt => [x + dx * size, foot - dy * size];
  const coat = '#1c2050';
  const tail = [at(0.3, 0.1), at(0.75, 0.06), at(0.95, 0.4), at(0.8, 0.62)];
  brush.flat(Path.band(tail, [size * 0.08, size * 0.08, size * 0.07, size * 0.05]), coat);
  brush.flat(
    Path.blob([at(-0.32, 0), at(-0.26, 0.5), at(-0.12, 0.78), at(0.14, 0.7), at(0.4, 0.3), at(0.38, 0)]),
    coat,
  );
  brush.flat(Path.circle(x - size * 0.12, foot - size * 0.9, size * 0.24, size * 0.21), coat);
  for (const way of [-1, 1]) {
    brush.flat(
      Path.polygon([at(-0.12 + way * 0.22, 0.92), at(-0.12 + way * 0.2, 1.28), at(-0.12 + way * 0.02, 1.08)]),
      coat,
    );
  }
}

/** A single roof against the moon, with raised eaves and a cat on its crest. */
const lookout = () => {
  const brush = new Brush(4, { color: HAZE, depth: 0.1 });
  roof(brush, 400, 204, 190, 42, '#2c3c7c');
  for (const way of [-1, 1]) {
    brush.flat(
      Path.band(
        [
          [400 + way * 58, 163],
          [400 + way * 68, 159],
          [400 + way * 72, 148],
        ],
        [3, 2.4, 0.6],
      ),
      '#24306c',
    );
  }
  cat(brush, 424, 162, 17);
  return { drawing: brush.cut(290, 120, 510, 206), scale: 2, depth: 0.42 };
};

const LAMPS = [420, 664, 936, 1180] as const;

const ridgeline = () => {
  const brush = new Brush(13, { color: HAZE, depth: 0.06 });
  for (const [x, tall] of [
    [210, 70],
    [1390, 84],
  ] as const) {
    brush.wash(box(x - 20, 404 - tall, 40, tall), '#6c78a8', '#3c4070');
    brush.flat(box(x - 25, 396 - tall, 50, 10), '#8c98c4');
    for (let y = 404 - tall + 12; y < 400; y += 12) brush.flat(box(x - 20, y, 40, 1.4), '#30345c', 0.7);
  }
  roof(brush, 60, 404, 250, 84, '#3c508c');
  roof(brush, 1550, 404, 250, 90, '#54508c');
  for (const x of LAMPS) {
    brush.wash(box(x - 2, 306, 4, 90), '#54549c', '#34346c');
    brush.line(
      Path.stroke([
        [x, 308],
        [x + 10, 301],
        [x + 18, 306],
      ]),
      '#2c2c5c',
      3,
    );
  }
  // The crest of the long roof.
  brush.wash(box(0, 389, 1600, 18), '#8c92c0', '#5c6298');
  brush.flat(box(0, 387, 1600, 3.4), '#d0d4f0');
  for (let x = 6; x < 1600; x += 23) {
    brush.line(
      Path.open([
        [x, 391],
        [x - 2, 406],
      ]),
      mix('#5468b4', '#20285c', 0.25),
      1.2,
      0.5,
    );
  }
  return { drawing: brush.strip(150, 408) };
};

/** Corners of the next roof below, each with a bell. */
const near = () => {
  const brush = new Brush(6);
  [130, 400, 676, 924, 1200, 1470].forEach((x, i) => {
    const way = i % 2 ? -1 : 1;
    const curl = (drop: number): Pt[] => [
      [x - way * 58, 489 + drop],
      [x - way * 24, 480 + drop],
      [x, 469 + drop],
      [x + way * 9, 456 + drop * 0.4],
    ];
    brush.flat(Path.band(curl(4), [16, 12, 6, 1], false), '#141a4c');
    brush.flat(Path.band(curl(0), [5, 4.4, 3, 0.8], false), '#4458a8');
    brush.line(Path.stroke(curl(-2.4)), '#90a8ec', 1.2);
    brush.line(
      Path.open([
        [x + way * 2, 472],
        [x + way * 2, 478],
      ]),
      '#141a4c',
      0.8,
    );
    brush.flat(
      Path.band(
        [
          [x + way * 2, 477],
          [x + way * 2, 483],
        ],
        [1.6, 3.4],
        false,
      ),
      '#f0b44c',
    );
  });
  return { drawing: brush.cut(0, 450, 1600, 496), depth: 1.5 };
};

/** The light of the lamps on the tiles. */
const lamplight = () => {
  const brush = new Brush(8);
  for (const x of LAMPS) brush.glow(x + 18, 428, 120, '#ffc878', 0.5, 22);
  return { drawing: brush.strip(406, 450) };
};

const lamps: Piece[] = LAMPS.map((x) => hung(x + 18, 305, 8, '#ffa83c'));
const CROWD = { color: '#8ca4e8', depth: 0.45 };

export const stage: Stage = {
  density: 2,
  light: { tint: '#ccd6ff', edge: '#fff0b8e0' },
  skies: {
    '': sky({
      colors: ['#0a1040', '#1a2a74', '#3c5cb0', '#8cacec'],
      clouds: { light: '#5c78bc', shade: '#2c4088', seed: 22 },
      stars: 150,
    }),
  },
  scenery: [
    disc(800, 192, 124, '#fff6d0', '#a8c4fc', true),
    mountains(),
    mist(310, 96, '#7c98dc', 0.5, 0.2),
    town(2, 176, 44, 26, 0.3, 0.3),
    lookout(),
    town(5, 204, 62, 46, 0.5, 0.12),
    steam(470, 190, 130, 170, '#c0d0f4', 4, 0.5),
    steam(1000, 210, 130, 170, '#c0d0f4', 9, 0.5),
    onlookers(580, 404, 4, 7, CROWD),
    onlookers(930, 404, 4, 8, CROWD),
    ridgeline(),
    veil('#a9afd6', 0.55),
    ...lamps,
    { drawing: paving({ top: 404, stone: '#7679a4', joint: '#3a3a60', light: '#e2e2f4', seed: 15 }) },
    lamplight(),
    drifting(600, 390, 200, '#fff0a0', 2, { size: 1.5 }),
    drifting(830, 395, 220, '#fff0a0', 6, { size: 1.3 }),
    drifting(1060, 385, 210, '#fff0a0', 9, { size: 1.5 }),
  ],
  front: [near()],
};
