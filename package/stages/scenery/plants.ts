import { cloud } from '../../art/forms';
import { mix, Path, type Pt } from '../../art/Ink';
import type { Brush } from './Brush';

function trunk(brush: Brush, spine: readonly Pt[], width: number, bark: string): void {
  const widths = spine.map((_, i) => width * (1 - (i / spine.length) * 0.75) * (i === 0 ? 1.5 : 1));
  brush.wash(Path.band(spine, widths, false), bark, mix(bark, '#1c1428', 0.4));
  const lit = spine.map(([x, y], i): Pt => [x + widths[i] * 0.4, y]);
  brush.line(Path.stroke(lit), mix(bark, '#ffe2b0', 0.4), width * 0.3, 0.6);
}

/** A heap of leaves, dark below and lit on the upper right. */
function crown(brush: Brush, x: number, y: number, size: number, leaves: string, seed: number): void {
  const light = mix(leaves, '#fff0b8', 0.3);
  brush.flat(cloud(x, y + size * 0.1, size * 1.08, seed), mix(leaves, '#1a2048', 0.42));
  brush.flat(cloud(x + size * 0.06, y - size * 0.04, size * 0.94, seed), leaves);
  brush.flat(cloud(x + size * 0.2, y - size * 0.24, size * 0.6, seed + 1), mix(leaves, light, 0.7));
  brush.flat(cloud(x + size * 0.32, y - size * 0.38, size * 0.28, seed + 2), light);
}

export function tree(
  brush: Brush,
  x: number,
  foot: number,
  tall: number,
  leaves: string,
  bark = '#5c4038',
): void {
  const { dice } = brush;
  const lean = dice.between(-0.12, 0.12) * tall;
  const top: Pt = [x + lean, foot - tall * 0.62];
  const bend: Pt = [x - lean * 0.4, foot - tall * 0.3];
  trunk(brush, [[x, foot], bend, top], tall * 0.035, bark);
  for (const way of [-1, 1]) {
    trunk(
      brush,
      [bend, [x + way * tall * 0.13, foot - tall * 0.48], [x + way * tall * 0.22, foot - tall * 0.6]],
      tall * 0.017,
      bark,
    );
  }
  const heaps: Pt[] = [
    [-0.25, 0.58],
    [0.25, 0.6],
    [-0.1, 0.76],
    [0.14, 0.82],
    [0, 0.64],
  ];
  heaps.forEach(([dx, dy], i) => {
    crown(
      brush,
      x + lean + dx * tall,
      foot - dy * tall,
      tall * dice.between(0.17, 0.22),
      leaves,
      i + Math.round(x),
    );
  });
}

/** A pine that grows on rock: bent, with its needles in flat clouds. */
export function pine(
  brush: Brush,
  x: number,
  foot: number,
  tall: number,
  way: 1 | -1,
  needles: string,
): void {
  const at = (dx: number, dy: number): Pt => [x + way * dx * tall, foot - dy * tall];
  trunk(
    brush,
    [at(0, 0), at(0.1, 0.25), at(0.02, 0.5), at(0.2, 0.74), at(0.32, 0.9)],
    tall * 0.04,
    '#6b4636',
  );
  trunk(brush, [at(0.06, 0.36), at(0.28, 0.42), at(0.46, 0.44)], tall * 0.018, '#6b4636');
  trunk(brush, [at(0.04, 0.54), at(-0.14, 0.62), at(-0.28, 0.63)], tall * 0.018, '#6b4636');
  for (const [dx, dy, size] of [
    [0.48, 0.47, 0.2],
    [-0.27, 0.66, 0.18],
    [0.12, 0.78, 0.16],
    [0.36, 0.92, 0.22],
  ] as const) {
    const [px, py] = at(dx, dy);
    const pad = (grow: number, up: number) => [
      Path.circle(px, py - up, size * tall * grow, size * tall * 0.3 * grow),
      Path.circle(px - size * tall * 0.45, py - up + 2, size * tall * 0.5 * grow, size * tall * 0.22 * grow),
      Path.circle(px + size * tall * 0.4, py - up - 3, size * tall * 0.55 * grow, size * tall * 0.26 * grow),
    ];
    brush.flat(pad(1.05, -size * tall * 0.08), mix(needles, '#141c3c', 0.45));
    brush.flat(pad(0.96, 0), needles);
    brush.flat(pad(0.62, size * tall * 0.1), mix(needles, '#f4eeb0', 0.3));
  }
}

export function bamboo(brush: Brush, x: number, foot: number, tall: number, color: string): void {
  const { dice } = brush;
  const lean = dice.between(-0.08, 0.08);
  const width = tall * 0.0085 + 0.9;
  const at = (share: number): Pt => [x + lean * tall * share * share, foot - tall * share];
  const knots = 11;
  for (let i = 0; i < knots; i++) {
    const [a, b] = [at(i / knots), at((i + 0.96) / knots)];
    brush.line(Path.open([a, b]), mix(color, '#12203a', 0.25), width * 2);
    brush.line(
      Path.open([
        [a[0] + width * 0.4, a[1]],
        [b[0] + width * 0.4, b[1]],
      ]),
      mix(color, '#fff4b8', 0.35),
      width * 0.7,
    );
  }
  for (let i = 0; i < 22; i++) {
    const [px, py] = at(dice.between(0.42, 1));
    const way = i % 2 ? 1 : -1;
    const long = tall * dice.between(0.05, 0.1);
    const drop = dice.between(0.2, 0.9);
    const tip: Pt = [px + way * long, py + long * drop];
    const leaf = Path.band(
      [[px, py], [px + way * long * 0.5, py + long * drop * 0.3], tip],
      [0.4, long * 0.11, 0.2],
      false,
    );
    brush.flat(leaf, mix(color, i % 3 ? '#16304a' : '#fff4b8', i % 3 ? 0.2 : 0.3));
  }
}

/** Blades of grass along an edge. */
export function grass(
  brush: Brush,
  from: number,
  to: number,
  foot: number,
  tall: number,
  color: string,
): void {
  const { dice } = brush;
  for (let x = from; x < to; x += dice.between(2, 6)) {
    const high = tall * dice.between(0.35, 1);
    const lean = dice.between(-0.45, 0.45) * high;
    const blade = Path.band(
      [
        [x, foot],
        [x + lean * 0.3, foot - high * 0.6],
        [x + lean, foot - high],
      ],
      [1.1, 0.8, 0.1],
      false,
    );
    brush.flat(blade, mix(color, '#fff2b0', dice.between(0, 0.25)));
  }
}
