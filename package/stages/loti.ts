import { Path } from '../art/Ink';
import type { Piece, Stage } from './Stage';
import { drifting, mist, sky } from './scenery/air';
import { type Air, Brush } from './scenery/Brush';
import { box, paving, pillar, ridge } from './scenery/land';
import { tree } from './scenery/plants';
import { house, lantern, railing, rope } from './scenery/town';

/* A landing on the ten thousand steps, seen at noon, in the evening and on the night of the lanterns. */

interface Hour {
  readonly air: Air;
  readonly lamps: boolean;
  readonly stone: string;
  readonly joint: string;
  readonly light: string;
}

const HOURS: readonly Hour[] = [
  { air: { color: '#dcecdc', depth: 0 }, lamps: false, stone: '#bcae94', joint: '#5c5458', light: '#fff0c8' },
  {
    air: { color: '#f0946c', depth: 0.3 },
    lamps: true,
    stone: '#b8866c',
    joint: '#54384c',
    light: '#ffd09c',
  },
  {
    air: { color: '#2c3a78', depth: 0.5 },
    lamps: true,
    stone: '#7880a0',
    joint: '#30304c',
    light: '#c8d0f0',
  },
];

/** The same place under each light; the first is also what the stage shows when nobody chose. */
function throughTheDay(paint: (hour: Hour) => Piece): Piece {
  const pieces = HOURS.map(paint);
  return { ...pieces[0], variants: pieces.map(({ drawing }) => drawing) };
}

const inAir = (seed: number, { air }: Hour, distance: number) =>
  new Brush(seed, { color: air.color, depth: Math.min(0.85, air.depth + distance) });

const mountains = (hour: Hour): Piece => {
  const brush = inAir(4, hour, 0.42);
  ridge(brush, { y: 70, tall: 90, foot: 200, seed: 31, high: '#5f8f98', low: '#b8d4c4' });
  for (const [x, top, width] of [
    [110, -110, 76],
    [220, -20, 50],
    [600, -30, 56],
    [700, -140, 84],
  ] as const) {
    pillar(brush, x, 200, top, width, ['#d8dcb8', '#87a494', '#4c6c74', '#5c8c58']);
  }
  return { drawing: brush.cut(0, -170, 800, 200), scale: 2, depth: 0.25 };
};

const lanes = (hour: Hour): Piece => {
  const brush = inAir(6, hour, 0.2);
  const lit = hour.lamps ? { lit: '#ffcf6a' } : {};
  const colors = { wall: '#e8d4b0', wood: '#84483c' };
  const slope = Path.polygon([
    [350, 64],
    [450, 64],
    [500, 140],
    [520, 204],
    [280, 204],
    [300, 140],
  ]);
  brush.wash(slope, '#7c9c6c', '#8c9c74');
  // Lane above lane, each on its own wall; the steps run up through the middle.
  for (const [foot, width, gap] of [
    [70, 38, 96],
    [112, 48, 84],
    [158, 58, 70],
    [204, 70, 56],
  ] as const) {
    brush.wash(box(0, foot - 3, 400 - gap, 60), '#a8a48c', '#7c8478');
    brush.wash(box(400 + gap, foot - 3, 400 - gap, 60), '#a8a48c', '#7c8478');
    const count = Math.floor((400 - gap) / (width * 1.42));
    for (let i = 0; i < count; i++) {
      const off = gap + width * 0.8 + i * width * 1.42;
      const roof = ['#4c6870', '#a05844', '#5c7064'][(i + Math.round(foot / 40)) % 3];
      for (const way of [-1, 1]) {
        const x = 400 + way * off;
        if ((i + (way > 0 ? 1 : 0)) % 4 === 3) tree(brush, x, foot + 2, width * 1.05, '#6f9c58');
        else house(brush, { ...colors, ...lit, roof, x, foot, width: width * 0.92, floors: i % 2 ? 1 : 2 });
      }
    }
  }
  for (let i = 0; i < 34; i++) {
    const share = i / 33;
    const y = 200 - share * 136;
    const half = 46 - share * 32;
    brush.flat(box(400 - half - 4, y - 2, half * 2 + 8, 6), '#8c8474');
    brush.flat(box(400 - half, y, half * 2, 4.4 - share * 2), i % 2 ? '#d8ccac' : '#b0a48c');
  }
  for (const [x, y, tall] of [
    [318, 200, 58],
    [484, 202, 54],
    [336, 138, 36],
    [466, 132, 36],
  ] as const) {
    tree(brush, x, y, tall, '#6f9c58');
  }
  if (hour.lamps) brush.glow(400, 150, 70, '#ffcf6a', 0.4, 90);
  return { drawing: brush.cut(0, 10, 800, 204), scale: 2, depth: 0.55 };
};

const landing = (hour: Hour): Piece => {
  const brush = inAir(8, hour, 0);
  tree(brush, 190, 404, 250, '#6f9c4c');
  tree(brush, 1420, 404, 270, '#86a04c');
  railing(brush, 60, 640, 406, 32, '#b4a98f');
  railing(brush, 960, 1540, 406, 32, '#b4a98f');
  for (const x of [652, 948]) {
    brush.wash(box(x - 11, 330, 22, 76), '#c0b498', '#847c78');
    brush.flat(
      Path.polygon([
        [x - 17, 332],
        [x + 17, 332],
        [x + 9, 320],
        [x - 9, 320],
      ]),
      '#5c6468',
    );
  }
  const hang = (x: number, y: number, i: number) =>
    lantern(brush, x, y, 7.5, i % 2 ? '#f0883c' : '#e8483c', 0, hour.lamps);
  rope(brush, [270, 268], [650, 322], 22, 7, hang);
  rope(brush, [950, 322], [1330, 262], 22, 7, hang);
  return { drawing: brush.strip(120, 408) };
};

const SKY_SEED = 9;

export const stage: Stage = {
  density: 1.5,
  skies: {
    '': sky({
      colors: ['#4c94c4', '#9cd0d8', '#f0f0d0'],
      clouds: { light: '#ffffff', shade: '#b0d0dc', seed: SKY_SEED },
    }),
    '1': sky({
      colors: ['#4c94c4', '#9cd0d8', '#f0f0d0'],
      clouds: { light: '#ffffff', shade: '#b0d0dc', seed: SKY_SEED },
    }),
    '2': sky({
      colors: ['#5c4480', '#d0647c', '#ff9c64', '#ffdc98'],
      clouds: { light: '#ffc490', shade: '#c8688c', seed: SKY_SEED },
    }),
    '3': sky({
      colors: ['#10163c', '#26346c', '#5468a4'],
      clouds: { light: '#5068a8', shade: '#2c3c74', seed: SKY_SEED },
      stars: 130,
    }),
  },
  scenery: [
    throughTheDay(mountains),
    throughTheDay(lanes),
    throughTheDay(({ air }) =>
      mist(270, 134, air.depth > 0.4 ? '#7c8cc8' : air.depth > 0 ? '#ffc898' : '#eef4e0', 0.62, 0.7),
    ),
    throughTheDay(landing),
    throughTheDay(({ stone, joint, light }) => ({
      drawing: paving({ top: 402, stone, joint, light, seed: 5 }),
    })),
    drifting(520, 180, 420, '#e89048', 3),
    drifting(1090, 160, 415, '#d8b040', 6),
  ],
};
