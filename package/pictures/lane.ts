import type { Drawing } from '../art/Drawing';
import { mix, Path, type Pt } from '../art/Ink';
import { Brush } from '../stages/scenery/Brush';
import { box, pillar } from '../stages/scenery/land';
import { house, lantern, rope } from '../stages/scenery/town';
import { collage } from './collage';

/*
 * The background of every screen: a lane at dusk that climbs between the houses to the ring. x is measured from the
 * middle, so wide screens only show more of it.
 */

const [LEFT, WIDTH, HEIGHT] = [-534, 1068, 480];
const HAZE = '#7a4676';
const cut = (brush: Brush): Drawing => brush.cut(LEFT, 0, LEFT + WIDTH, HEIGHT);

const BANDS: readonly (readonly [top: number, color: string])[] = [
  [70, '#33245a'],
  [140, '#52326c'],
  [205, '#7c4274'],
  [262, '#b05c70'],
  [312, '#dc8468'],
];

/** Flat bands of dusk with clouds along their edges. */
function sky(): Drawing {
  const brush = new Brush(31);
  const { dice } = brush;
  brush.flat(box(LEFT, 0, WIDTH, HEIGHT), '#1f1a46');
  for (const [top, color] of BANDS) {
    for (let x = LEFT - 30; x < LEFT + WIDTH + 40; ) {
      const r = dice.between(26, 74);
      brush.flat(Path.circle(x, top + 18 + dice.between(-7, 7), r, r * dice.between(0.16, 0.34)), color);
      x += r * 1.15;
    }
    brush.flat(box(LEFT, top + 18, WIDTH, HEIGHT - top), color);
  }
  for (let i = 0; i < 70; i++) {
    const star = Path.circle(dice.between(LEFT, LEFT + WIDTH), dice.between(4, 130), dice.between(0.5, 1.3));
    brush.flat(star, '#ffe9c0', dice.between(0.4, 0.95));
  }
  return cut(brush);
}

function rocks(): Drawing {
  const brush = new Brush(4, { color: HAZE, depth: 0.6 });
  for (const [x, top, width] of [
    [WATERFALL_X, 92, 92],
    [-440, 60, 150],
    [-268, 150, 104],
    [-520, 130, 90],
    [282, 128, 112],
    [452, 44, 160],
    [150, 214, 64],
    [-140, 224, 60],
  ] as const)
    pillar(brush, x, 430, top, width, ['#e8a08c', '#7c5c88', '#3c2c5c', '#5c5078']);
  return cut(brush);
}

const WATERFALL_X = -352;
const FOAM = '#ece4ff';

/** The river runs uphill: the waterfall rises, and its drops go on into the sky. */
function risingWater(): Drawing {
  const brush = new Brush(21, { color: HAZE, depth: 0.22 });
  const { dice } = brush;
  const half: Pt[] = [
    [14, 93],
    [17, 130],
    [22, 230],
    [28, 340],
  ];
  const body = [...half.map(([x, y]): Pt => [WATERFALL_X - x, y]).reverse(), [WATERFALL_X, 84] as Pt];
  brush.flat(Path.blob([...body, ...half.map(([x, y]): Pt => [WATERFALL_X + x, y])], 0.12), '#a99ad0');
  for (let i = 0; i < 26; i++) {
    const [share, y, long] = [dice.between(-0.86, 0.86), dice.between(96, 320), dice.between(26, 76)];
    const wide = 15 + (y - 90) * 0.04;
    const at = (swing: number, py: number): Pt => [WATERFALL_X + share * wide * swing, py];
    const streak = Path.band([at(1.04, y + long), at(1, y + long * 0.3), at(0.97, y)], [0.3, 1.1, 1.9]);
    brush.flat(streak, i % 4 ? FOAM : '#7f74b4', i % 4 ? 0.85 : 0.6);
  }
  for (const [dx, y, r] of [
    [-15, 92, 6],
    [-7, 84, 7.5],
    [3, 80, 8],
    [12, 87, 7],
    [17, 95, 4.5],
    [-7, 66, 3.2],
    [5, 60, 2.6],
    [12, 70, 2.2],
    [-2, 42, 2],
    [8, 34, 1.5],
    [-9, 28, 1.4],
    [2, 16, 1.2],
  ] as const)
    brush.flat(Path.circle(WATERFALL_X + dx, y, r, r * 0.92), FOAM, r > 5 ? 1 : 0.8);
  return cut(brush);
}

/** Returns the middle and the half width of the steps, from their top at 0 to their foot at 1. */
const stepAt = (share: number) => ({
  x: Math.sin((1 - share) ** 1.6 * 7) * 30 * (1 - share) ** 0.7,
  y: 236 + 180 * share ** 1.5,
  half: 6 + 86 * share ** 1.5,
});
const STEPS = 40;

/** The long stairs up to the last lane. */
function stairs(): Drawing {
  const brush = new Brush(5, { color: '#6a4272', depth: 0.25 });
  const hill: Pt[] = [
    [-260, 330],
    [-150, 292],
    [-66, 262],
    [6, 236],
    [70, 256],
    [150, 288],
    [260, 330],
    [300, 480],
    [-300, 480],
  ];
  brush.flat(Path.blob(hill, 0.12), '#5a3866');
  for (let i = 0; i < STEPS; i++) {
    const [high, low] = [stepAt(i / STEPS), stepAt((i + 1) / STEPS)];
    const tread = (foot: number) =>
      Path.polygon([
        [high.x - high.half, high.y],
        [high.x + high.half, high.y],
        [low.x + low.half, foot],
        [low.x - low.half, foot],
      ]);
    brush.flat(tread(low.y + 0.3), '#54345f');
    brush.flat(tread(high.y + (low.y - high.y) * 0.62), mix('#c88c80', '#84547a', 1 - i / STEPS));
  }
  for (const way of [-1, 1]) {
    const edge = Array.from({ length: 15 }, (_, i): Pt => {
      const { x, y, half } = stepAt(i / 14);
      return [x + way * half, y];
    });
    brush.flat(
      Path.band(
        edge,
        edge.map((_, i) => 0.6 + i * 0.26),
        false,
      ),
      '#a87484',
    );
    for (const share of [0.3, 0.46, 0.63, 0.81, 0.985]) lamp(brush, way, share);
  }
  return cut(brush);
}

/** A lamp beside the steps. The nearer it is, the larger. */
function lamp(brush: Brush, way: number, share: number): void {
  const foot = stepAt(share);
  const [x, y, tall] = [foot.x + way * (foot.half + 2 + share * 4), foot.y, 6 + share * 26];
  const top = y - tall;
  brush.flat(box(x - 0.5 - share, top, 1 + share * 2, tall + 1), '#3c2448');
  const [wide, high] = [1.5 + share * 4.4, share * 9 + 2];
  brush.shining(() => {
    brush.glow(x, top - share * 5, 5 + share * 15, '#ffb04a', 0.5);
    const glass: Pt[] = [
      [x - wide, top - high],
      [x + wide, top - high],
      [x + wide * 0.75, top],
      [x - wide * 0.75, top],
    ];
    brush.flat(Path.polygon(glass), '#ffcf6a');
  });
  const roof: Pt[] = [
    [x - 2 - share * 6.4, top - high + 0.4],
    [x, top - share * 14 - 3],
    [x + 2 + share * 6.4, top - high + 0.4],
  ];
  brush.flat(Path.polygon(roof), '#3c2448');
}

const ROOFS = ['#4c4478', '#8c4460', '#3c506c'];

function houses(): Drawing {
  const brush = new Brush(9, { color: '#6a4272', depth: 0.5 });
  const rows = [
    [318, 54, 96],
    [362, 74, 128],
    [412, 104, 176],
  ] as const;
  for (const [row, [foot, width, gap]] of rows.entries()) {
    for (const way of [-1, 1]) {
      const ground: Pt[] = [
        [way * gap, foot - 2],
        [way * 560, foot - 46],
        [way * 560, HEIGHT],
        [way * (gap - 26), HEIGHT],
      ];
      brush.wash(Path.polygon(ground), mix('#5a4070', '#241a44', row * 0.2), '#33264e', 1);
      const first = row + (way > 0 ? 1 : 0);
      for (let x = gap + width * 0.62, i = first; x < 600; x += width * 1.32, i++)
        house(brush, {
          x: way * x,
          foot: foot - (x - gap) * 0.1 + 2,
          width,
          floors: 1 + (i % 2),
          wall: '#c89c94',
          wood: '#54304c',
          roof: ROOFS[i % 3],
          lit: '#ffcf6a',
        });
    }
  }
  return cut(brush);
}

/** y of the joints between the rows of slabs. */
const JOINTS = [412, 424, 443, 470, 500];

/** The ring: slabs of stone, worn and brightest in the middle. */
function ring(): Drawing {
  const brush = new Brush(12);
  const { dice } = brush;
  brush.flat(box(LEFT, 412, WIDTH, 70), '#3a2a4c');
  for (let row = 0; row < 4; row++) {
    const [y, next] = [JOINTS[row], JOINTS[row + 1]];
    const lean = (px: number) => (px / 534) * (next - y) * 1.1;
    for (let x = LEFT - dice.between(0, 70); x < LEFT + WIDTH; ) {
      const end = x + (64 + row * 26) * dice.between(0.75, 1.3);
      const worn = Math.max(0, 1 - Math.abs((x + end) / 2) / 420);
      const stone = mix(mix('#76587a', '#d8a080', 0.25 + worn * 0.5), '#3a2a4c', dice.between(0, 0.14));
      const slab: Pt[] = [
        [x + 1.4, y + 1.2],
        [end, y + 1.2],
        [end + lean(end), next],
        [x + 1.4 + lean(x), next],
      ];
      brush.flat(Path.polygon(slab), stone);
      x = end;
    }
  }
  brush.flat(box(LEFT, 409, WIDTH, 4), '#2a1c3c');
  return cut(brush);
}

function ropes(): Drawing {
  const brush = new Brush(3);
  for (const way of [-1, 1])
    rope(brush, [way * 575, 132], [way * 318, -30], 26, 6, (x, y, i) =>
      lantern(brush, x, y, 9.5, i % 2 ? '#ff8a3c' : '#f04c3c', way * 0.06 * ((i % 3) - 1)),
    );
  return cut(brush);
}

export const laneAtDusk = (): Drawing =>
  collage(WIDTH, HEIGHT, [sky(), rocks(), risingWater(), stairs(), houses(), ring(), ropes()], LEFT);
