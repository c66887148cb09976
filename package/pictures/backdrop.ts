import type { Drawing } from '../art/Drawing';
import { Path } from '../art/Ink';
import { sky } from '../stages/scenery/air';
import { Brush } from '../stages/scenery/Brush';
import { box, pillar } from '../stages/scenery/land';
import { house, lantern, rope } from '../stages/scenery/town';

const [WIDTH, HEIGHT] = [1068, 480];
const DUSK = { color: '#6c4878', depth: 0.5 };

/** The town on the night of the lanterns, seen from across the gorge: behind everything that is no fight. */
export function townAtDusk(): Drawing {
  const far = new Brush(4, { ...DUSK, depth: 0.62 });
  for (const [x, top, width] of [
    [90, 90, 130],
    [250, 170, 96],
    [820, 150, 110],
    [990, 70, 150],
  ] as const) {
    pillar(far, x, 420, top, width, ['#e0a0a0', '#7c5c88', '#443464', '#5c5078']);
  }
  const town = new Brush(9, DUSK);
  const roofs = ['#4c4478', '#7c4460', '#44506c'];
  for (const [foot, width, from] of [
    [330, 62, 40],
    [382, 80, 0],
    [440, 104, 52],
  ] as const) {
    town.wash(box(0, foot - 4, WIDTH, 70), '#54406c', '#3a2c54', 0.9);
    for (let x = from, i = 0; x < WIDTH + 40; x += width * 1.36, i++) {
      // The middle stays free for what is to be read.
      if (foot < 400 && Math.abs(x - WIDTH / 2) < 250 - (foot - 330) * 2) continue;
      house(town, {
        x,
        foot,
        width,
        floors: 1 + ((i + foot) % 2),
        wall: '#c89c94',
        wood: '#54304c',
        roof: roofs[i % 3],
        lit: '#ffcf6a',
      });
    }
  }
  const near = new Brush(3);
  near.wash(box(0, 440, WIDTH, 40), '#2c1c3c', '#160e22');
  for (let x = 0; x < WIDTH; x += 22) near.flat(Path.circle(x + 8, 442, 11, 6), '#3c2850');
  rope(near, [0, 60], [400, 22], 26, 7, (x, y, i) => lantern(near, x, y, 9, i % 2 ? '#ff8a3c' : '#f04c3c'));
  rope(near, [668, 22], [WIDTH, 60], 26, 7, (x, y, i) =>
    lantern(near, x, y, 9, i % 2 ? '#f04c3c' : '#ff8a3c'),
  );
  const evening = sky({
    colors: ['#17143a', '#4a2f62', '#b4607c', '#f0a878'],
    clouds: { light: '#a8587c', shade: '#5c3c70', seed: 17 },
    stars: 90,
  });
  const svg = [far, town, near].map((brush, i) =>
    brush
      .cut(0, 0, WIDTH, HEIGHT)
      .svg.replaceAll(/"edge"|#edge|"w(\d)|#w(\d)/g, (name) =>
        name.replace(/edge|w/, (id) => `${id}${'abc'[i]}`),
      ),
  );
  return {
    svg: `<g transform="scale(${WIDTH / 800} 1)">${evening.svg}</g>${svg.join('')}`,
    x: 0,
    y: 0,
    width: WIDTH,
    height: HEIGHT,
  };
}
