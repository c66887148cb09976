import type { Light } from '../../src/engine/BodyLight';
import { cloud } from '../art/forms';
import { Path } from '../art/Ink';
import type { Piece, Stage } from './Stage';
import { drifting, mist, sky, veil } from './scenery/air';
import { type Air, Brush } from './scenery/Brush';
import { box, paving, pillar, ridge } from './scenery/land';
import { onlookers } from './scenery/people';
import { tree } from './scenery/plants';
import { steam } from './scenery/things';
import { archway, house, hung, railing } from './scenery/town';

/* A landing on the long stairs, by day, in the evening, on the night of the lanterns and at daybreak. */

interface Hour {
  readonly air: Air;
  readonly lamps: boolean;
  readonly stone: string;
  readonly joint: string;
  readonly light: string;
  /** Colour of the air right behind the fight. */
  readonly veil: string;
  /** The light on the fighters. */
  readonly shine: Light;
}

/** The times of day, by the number of their ground. */
const HOURS: Readonly<Record<number, Hour>> = {
  1: {
    air: { color: '#dcf0e0', depth: 0 },
    lamps: false,
    stone: '#c4b698',
    joint: '#686064',
    light: '#fff8dc',
    veil: '#f4f8e4',
    shine: { tint: '#fffdf4', edge: '#fffbe070' },
  },
  2: {
    air: { color: '#f4885c', depth: 0.3 },
    lamps: true,
    stone: '#c08c70',
    joint: '#5c3c50',
    light: '#ffdcb0',
    veil: '#ffd8b0',
    shine: { tint: '#ffe0cc', edge: '#ffd080c0' },
  },
  3: {
    air: { color: '#303f88', depth: 0.46 },
    lamps: true,
    stone: '#7c88b4',
    joint: '#34365c',
    light: '#ccd8ff',
    veil: '#a4b4ec',
    shine: { tint: '#d0d8ff', edge: '#ffe0a8d0' },
  },
  // Daybreak, for the lesson. The last lanterns still burn.
  9: {
    air: { color: '#f8c0c4', depth: 0.2 },
    lamps: true,
    stone: '#d8b4a4',
    joint: '#746078',
    light: '#fff0cc',
    veil: '#fff0d8',
    shine: { tint: '#fff0f0', edge: '#ffe8c8a0' },
  },
};

/** Draws a piece at each time of day. The first one is the default. */
function throughTheDay(paint: (hour: Hour) => Piece): Piece {
  const hours = Object.entries(HOURS).map(([ground, hour]) => [ground, paint(hour)] as const);
  return {
    ...hours[0][1],
    variants: Object.fromEntries(hours.map(([ground, { drawing }]) => [ground, drawing])),
  };
}

const inAir = (seed: number, { air }: Hour, distance: number) =>
  new Brush(seed, { color: air.color, depth: Math.min(0.85, air.depth + distance) });

const mountains = (hour: Hour): Piece => {
  const brush = inAir(4, hour, 0.36);
  ridge(brush, { y: 110, tall: 60, foot: 204, seed: 31, high: '#4c8c98', low: '#b8d4c4' });
  for (const [x, top, width] of [
    [110, -110, 76],
    [220, 40, 50],
    [286, 84, 30],
    [530, 70, 36],
    [600, -10, 52],
    [700, -140, 84],
  ] as const) {
    pillar(brush, x, 204, top, width, ['#d8dcb8', '#87a494', '#4c6c74', '#5c8c58']);
  }
  return { drawing: brush.cut(0, -170, 800, 204), scale: 2, depth: 0.12 };
};

/** Lanes above one another, each on a wall of its own. The steps run up through the middle to the red gate. */
const lanes = (hour: Hour): Piece => {
  const brush = inAir(6, hour, 0.08);
  const hill = Path.blob(
    [
      [0, 206],
      [0, 150],
      [180, 132],
      [330, 112],
      [400, 106],
      [470, 112],
      [620, 132],
      [800, 150],
      [800, 206],
    ],
    0.1,
  );
  brush.wash(hill, '#7cb464', '#8ca470');
  for (const [foot, width, gap] of [
    [142, 40, 34],
    [172, 48, 48],
    [204, 56, 66],
  ] as const)
    lane(brush, foot, width, gap, hour);
  stairs(brush);
  archway(brush, 400, 136, 44, 58, '#2f7078');
  if (hour.lamps) brush.shining(() => brush.glow(400, 130, 60, '#ffcf6a', 0.5, 60));
  return { drawing: brush.cut(0, 40, 800, 206), scale: 2, depth: 0.28 };
};

/** Houses about as wide as `width` and a few trees, on both sides of a gap for the steps. */
function lane(brush: Brush, foot: number, width: number, gap: number, { lamps }: Hour): void {
  for (const from of [0, 400 + gap]) {
    brush.wash(box(from, foot - 4, 400 - gap, 30), '#c0b898', '#8c9080');
    brush.flat(box(from, foot - 5, 400 - gap, 1.6), '#ece0bc');
  }
  const colors = { wall: '#f0dcb4', wood: '#94483c', ...(lamps && { lit: '#ffcf6a' }) };
  const step = width * 1.3;
  const count = Math.floor((400 - gap) / step);
  for (let i = 0; i < count; i++) {
    const off = gap + width * 0.72 + i * step;
    const roof = ['#2f7078', '#c05840', '#5c7064'][(i + Math.round(foot / 30)) % 3];
    for (const [x, place] of [
      [400 - off, i],
      [400 + off, i + 1],
    ]) {
      if (place % 4 === 2) tree(brush, x, foot, width * 1.1, '#5ca048');
      else house(brush, { ...colors, roof, x, foot: foot - 3, width: width * 0.86 });
    }
  }
}

/** Drawn from the highest step, which is the narrowest, down to the nearest. */
function stairs(brush: Brush): void {
  const steps = 26;
  for (let i = steps - 1; i >= 0; i--) {
    const share = i / (steps - 1);
    const y = 204 - share ** 0.9 * 70;
    const half = 60 - share * 36;
    const rise = 4.4 - share * 2;
    brush.flat(box(400 - half - 5, y - rise, half * 2 + 10, rise + 3), '#a89878');
    brush
      .flat(box(400 - half, y - rise, half * 2, rise + 1), '#a89c84')
      .flat(box(400 - half, y - rise, half * 2, rise * 0.55), '#fff0cc');
  }
}

const POSTS = [240, 652, 948, 1360] as const;

const landing = (hour: Hour): Piece => {
  const brush = inAir(8, hour, 0);
  tree(brush, 170, 404, 250, '#6f9c4c');
  tree(brush, 1440, 404, 270, '#86a04c');
  railing(brush, 60, 640, 406, 22, '#d0c4a8', 58);
  railing(brush, 960, 1540, 406, 22, '#d0c4a8', 58);
  for (const x of POSTS) {
    brush.wash(box(x - 2.5, 300, 5, 106), '#c04c3c', '#6c3038');
    brush.flat(box(x - 14, 300, 28, 3.5), '#7c3438');
    brush.wash(box(x - 8, 384, 16, 22), '#d8ccb0', '#94887c');
  }
  return { drawing: brush.strip(120, 408) };
};

const lamp = (x: number) => throughTheDay(({ lamps }) => hung(x, 303, 6.5, '#f0503c', { burns: lamps }));

/** A dumpling stall. */
const stall = (hour: Hour): Piece => {
  const brush = inAir(3, hour, 0.12);
  for (const x of [4, 66]) brush.flat(box(x, -56, 3, 56), '#8c5040');
  for (let i = 0; i < 7; i++) {
    const x = -3 + i * 11;
    brush.wash(
      Path.polygon([
        [x + 2, -66],
        [x + 12, -66],
        [x + 11, -50],
        [x, -50],
      ]),
      i % 2 ? '#fff0d0' : '#e0483c',
      i % 2 ? '#e8d4b0' : '#b83434',
    );
    brush.flat(Path.circle(x + 5.5, -50, 5.4, 3), i % 2 ? '#e8d4b0' : '#b83434');
  }
  brush.wash(box(0, -24, 73, 24), '#b87848', '#7c4838').flat(box(-2, -26, 77, 3.4), '#ecb878');
  for (const [x, rows] of [
    [16, 3],
    [38, 2],
    [58, 3],
  ] as const) {
    for (let i = 0; i < rows; i++) brush.wash(box(x - 9, -31 - i * 5.4, 18, 5), '#f0d08c', '#b88c50');
  }
  return { drawing: brush.cut(-8, -70, 82, 2), x: 566, y: 404, depth: 0.85 };
};

const near = (hour: Hour): Piece => {
  const brush = inAir(12, hour, 0);
  [100, 400, 674, 928, 1200, 1500].forEach((x, i) => {
    for (let k = -2; k <= 2; k++) {
      brush.flat(cloud(x + k * 6, 466 - (k % 2 ? 0 : 4), 6, i + k + 4), '#3c7c40');
      brush.flat(Path.circle(x + k * 6.4, 463 - (k % 2 ? 0 : 4), 2.6), i % 2 ? '#f4b83c' : '#f05c6c');
    }
    brush.wash(
      Path.polygon([
        [x - 14, 469],
        [x + 14, 469],
        [x + 10, 488],
        [x - 10, 488],
      ]),
      '#3c6c9c',
      '#24406c',
    );
    brush.flat(box(x - 15.5, 467.5, 31, 3.6), '#7cacd0');
  });
  return { drawing: brush.cut(0, 450, 1600, 496), depth: 1.5 };
};

const crowd = (x: number, seed: number): Piece =>
  onlookers(x, 404, 4, seed, { color: '#d8dcd8', depth: 0.45 });

const SKY_SEED = 9;

export const stage: Stage = {
  density: 1.5,
  light: HOURS[1].shine,
  lights: Object.fromEntries(Object.entries(HOURS).map(([ground, { shine }]) => [ground, shine])),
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
    '14': sky({
      colors: ['#6090d4', '#a8b8e8', '#f8c4d0', '#ffe0b0', '#fff4cc', '#fff4cc'],
      clouds: { light: '#fff0e4', shade: '#f0a8bc', seed: SKY_SEED },
    }),
  },
  scenery: [
    throughTheDay(mountains),
    throughTheDay(({ veil: color }) => mist(310, 96, color, 0.6, 0.2)),
    throughTheDay(lanes),
    throughTheDay(({ veil: color }) => mist(350, 56, color, 0.5, 0.5)),
    throughTheDay(stall),
    steam(592, 296, 60, 80, '#ffffff', 4, 0.85),
    crowd(920, 52),
    throughTheDay(landing),
    throughTheDay(({ veil: color }) => veil(color, 0.58)),
    ...POSTS.flatMap((x) => [lamp(x - 11), lamp(x + 11)]),
    throughTheDay(({ stone, joint, light }) => ({
      drawing: paving({ top: 402, stone, joint, light, seed: 5, litter: ['#e89c8c', '#f0c468', light] }),
    })),
    drifting(520, 180, 420, '#e89048', 3),
    drifting(1090, 160, 415, '#d8b040', 6),
  ],
  front: [throughTheDay(near)],
};
