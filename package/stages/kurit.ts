import { Path } from '../art/Ink';
import type { Stage } from './Stage';
import { disc, drifting, mist, sky } from './scenery/air';
import { Brush } from './scenery/Brush';
import { box, paving, pillar, ridge } from './scenery/land';
import { steam } from './scenery/things';
import { house, lantern, roof } from './scenery/town';

/* The long roof above the sleeping town: only sweeps, roofers and rat catchers have business here, all at once. */

const HAZE = '#5f78c4';
const NIGHT = { wall: '#6c7cac', wood: '#2c2c54', roof: '#34487c', lit: '#ffd070' };

const mountains = () => {
  const brush = new Brush(3, { color: HAZE, depth: 0.3 });
  ridge(brush, { y: 80, tall: 90, foot: 200, seed: 52, high: '#3c5494', low: '#8ca4d8' });
  for (const [x, top, width] of [
    [90, -80, 70],
    [190, 10, 44],
    [690, -50, 64],
  ] as const) {
    pillar(brush, x, 200, top, width, ['#a0b4e4', '#4c64a4', '#2c3c74', '#34548c']);
  }
  return { drawing: brush.cut(0, -120, 800, 200), scale: 2, depth: 0.18 };
};

const town = (seed: number, foot: number, width: number, depth: number, haze: number) => {
  const brush = new Brush(seed, { color: HAZE, depth: haze });
  const step = width * 1.16;
  for (let x = step * 0.3, i = 0; x < 800; x += step, i++) {
    const down = ((i * 29 + seed * 7) % 17) - 4;
    house(brush, {
      ...NIGHT,
      x,
      foot: foot + down + 10,
      width,
      floors: 1 + ((i + seed) % 2),
      roof: i % 3 ? '#34487c' : '#54487c',
    });
  }
  return { drawing: brush.cut(0, 40, 800, 204), scale: 2, depth };
};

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
  // The crest on which everybody sits who cannot sleep.
  brush.wash(box(0, 386, 1600, 20), '#5c70ac', '#343c70');
  for (let x = 10; x < 1600; x += 20) {
    brush.flat(Path.circle(x, 387, 9.4, 7), '#6c80bc').flat(Path.circle(x + 1.5, 385, 6, 4), '#94a8dc');
    brush.flat(Path.circle(x, 389, 4, 3), '#343c70');
  }
  for (const x of [420, 1180]) {
    brush.wash(box(x - 2, 300, 4, 88), '#5c5c8c', '#2c2c54');
    brush.line(
      Path.stroke([
        [x, 302],
        [x + 12, 296],
        [x + 20, 304],
      ]),
      '#2c2c54',
      3,
    );
    lantern(brush, x + 20, 304, 10, '#ffb04c');
  }
  return { drawing: brush.strip(150, 408) };
};

export const stage: Stage = {
  density: 2,
  skies: {
    '': sky({
      colors: ['#0c1440', '#1c2c6c', '#4864a8', '#90acdc'],
      clouds: { light: '#6480bc', shade: '#34488c', seed: 22 },
      stars: 150,
    }),
  },
  scenery: [
    disc(980, 40, 96, '#fdf6dc', '#a8c0f0'),
    mountains(),
    town(2, 168, 52, 0.4, 0.42),
    mist(240, 110, '#7c98dc', 0.5, 0.45),
    town(5, 198, 76, 0.6, 0.24),
    steam(470, 190, 130, 170, '#c0d0f4', 4, 0.6),
    steam(1090, 170, 130, 170, '#c0d0f4', 9, 0.6),
    mist(290, 116, '#7f9ce0', 0.42, 0.75, 3),
    ridgeline(),
    { drawing: paving({ top: 404, stone: '#6878b4', joint: '#2c3464', light: '#c4d4ff', seed: 15 }) },
    drifting(600, 390, 200, '#fff0a0', 2, { size: 1.5 }),
    drifting(830, 395, 220, '#fff0a0', 6, { size: 1.3 }),
    drifting(1060, 385, 210, '#fff0a0', 9, { size: 1.5 }),
  ],
};
