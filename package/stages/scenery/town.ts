import { mix, Path, type Pt } from '../../art/Ink';
import type { Piece } from '../Stage';
import { Brush } from './Brush';
import { box } from './land';

export interface House {
  readonly x: number;
  readonly foot: number;
  readonly width: number;
  readonly floors?: number;
  readonly wall: string;
  readonly wood: string;
  readonly roof: string;
  /** Colour of the light behind the windows. Without it they are dark. */
  readonly lit?: string;
}

/** A tiled roof with raised corners. */
export function roof(
  brush: Brush,
  x: number,
  eaves: number,
  width: number,
  tall: number,
  color: string,
): void {
  const half = width / 2;
  const up = tall * 0.32;
  const crest = half * 0.62;
  const edge = (sag: number): Pt[] => [
    [x + half, eaves - up],
    [x + half * 0.6, eaves + sag],
    [x, eaves + sag * 1.3],
    [x - half * 0.6, eaves + sag],
    [x - half, eaves - up],
  ];
  const top: Pt[] = [
    [x - half * 0.82, eaves - tall * 0.46],
    [x - crest, eaves - tall],
    [x + crest, eaves - tall],
    [x + half * 0.82, eaves - tall * 0.46],
  ];
  brush.flat(Path.polygon([...top, ...edge(tall * 0.13)]), mix(color, '#120c20', 0.55));
  brush.wash(Path.polygon([...top, ...edge(0)]), mix(color, '#fff0d0', 0.16), color);
  const rows = Math.max(6, Math.round(width / 7));
  for (let i = 1; i < rows; i++) {
    const share = (i / rows) * 2 - 1;
    const foot: Pt = [x + half * share * 0.97, eaves - up * Math.abs(share) ** 3];
    const head: Pt = [x + crest * share, eaves - tall];
    const bend: Pt = [foot[0] * 0.55 + head[0] * 0.45, eaves - tall * 0.42];
    brush.line(
      Path.stroke([foot, bend, head]),
      mix(color, '#120c20', 0.45),
      Math.max(0.5, width * 0.007),
      0.7,
    );
  }
  const thick = Math.max(1, tall * 0.1);
  brush.line(
    Path.open([
      [x - crest - thick, eaves - tall],
      [x + crest + thick, eaves - tall],
    ]),
    mix(color, '#120c20', 0.35),
    thick * 1.6,
  );
  brush.line(
    Path.open([
      [x - crest, eaves - tall - thick * 0.5],
      [x + crest, eaves - tall - thick * 0.5],
    ]),
    mix(color, '#fff0d0', 0.4),
    thick * 0.5,
  );
  brush.line(Path.stroke(edge(0)), mix(color, '#fff0d0', 0.3), thick * 0.45);
}

/** A window or a door behind its lattice, dark without a `light`. */
function latticed(
  brush: Brush,
  [x, y, width, height]: readonly [x: number, y: number, width: number, height: number],
  wood: string,
  bar: number,
  light: string,
): void {
  const opening = box(x, y, width, height);
  if (light) {
    brush.shining(() =>
      brush.flat(opening, light).glow(x + width / 2, y + height / 2, width * 1.5, light, 0.35),
    );
  } else {
    brush.flat(opening, mix(wood, '#1a1430', 0.5));
  }
  for (const share of [0.33, 0.66]) {
    const upright: Pt[] = [
      [x + width * share, y],
      [x + width * share, y + height],
    ];
    const across: Pt[] = [
      [x, y + height * share],
      [x + width, y + height * share],
    ];
    for (const line of [upright, across]) brush.line(Path.open(line), wood, bar);
  }
}

export function house(
  brush: Brush,
  { x, foot, width, floors = 1, wall, wood, roof: tiles, lit }: House,
): void {
  const { dice } = brush;
  const storey = width * 0.36;
  for (let floor = 0; floor < floors; floor++) {
    const wide = width * (1 - floor * 0.15);
    const [left, top] = [x - wide / 2, foot - storey * (floor + 1) - floor * width * 0.08];
    brush.wash(box(left, top, wide, storey), mix(wall, '#2a1c40', 0.35), wall);
    const bays = Math.max(2, Math.round(wide / (width * 0.24)));
    const bay = wide / bays;
    for (let i = 0; i < bays; i++) {
      const light = lit && dice.between(0, 1) < 0.7 ? lit : '';
      // On the ground floor, the second opening is the door.
      const high = storey * (floor === 0 && i === 1 ? 0.74 : 0.46);
      const place = [left + bay * (i + 0.2), top + storey * 0.26, bay * 0.6, high] as const;
      latticed(brush, place, wood, Math.max(0.5, width * 0.008), light);
    }
    for (let i = 0; i <= bays; i++) {
      brush.line(
        Path.open([
          [left + bay * i, top],
          [left + bay * i, top + storey],
        ]),
        wood,
        Math.max(1, width * 0.018),
      );
    }
    brush.line(
      Path.open([
        [left, top + storey * 0.95],
        [left + wide, top + storey * 0.95],
      ]),
      wood,
      Math.max(1, width * 0.022),
    );
    const last = floor === floors - 1;
    roof(brush, x, top + storey * 0.08, wide * 1.34, last ? width * 0.28 : width * 0.13, tiles);
  }
}

/** The gate over the stairs: red posts under three roofs, and a golden board. */
export function archway(
  brush: Brush,
  x: number,
  foot: number,
  width: number,
  tall: number,
  tiles: string,
): void {
  const red = '#d03c34';
  for (const way of [-1, 1]) {
    for (const [at, high] of [
      [0.5, 0.62],
      [0.86, 0.46],
    ] as const) {
      const px = x + way * width * at;
      brush.wash(
        box(px - width * 0.045, foot - tall * high, width * 0.09, tall * high),
        red,
        mix(red, '#3c1430', 0.4),
      );
      brush.flat(box(px - width * 0.07, foot - tall * 0.05, width * 0.14, tall * 0.05), '#b8b0a0');
    }
    roof(brush, x + way * width * 0.74, foot - tall * 0.48, width * 0.62, tall * 0.16, tiles);
  }
  brush.flat(box(x - width * 0.92, foot - tall * 0.48, width * 1.84, tall * 0.05), mix(red, '#3c1430', 0.25));
  brush.flat(box(x - width * 0.55, foot - tall * 0.66, width * 1.1, tall * 0.22), mix(red, '#3c1430', 0.1));
  brush.flat(box(x - width * 0.24, foot - tall * 0.645, width * 0.48, tall * 0.17), '#f4c44c');
  brush.flat(box(x - width * 0.21, foot - tall * 0.63, width * 0.42, tall * 0.14), '#2c3c6c');
  for (const dx of [-0.11, 0, 0.11])
    brush.flat(box(x + width * dx - width * 0.03, foot - tall * 0.6, width * 0.06, tall * 0.08), '#f4c44c');
  roof(brush, x, foot - tall * 0.68, width * 1.42, tall * 0.26, tiles);
}

function lanternBody(
  brush: Brush,
  x: number,
  y: number,
  size: number,
  color: string,
  tilt: number,
  glows: boolean,
): void {
  const [cx, cy] = [x + Math.sin(tilt) * size * 2.2, y + Math.cos(tilt) * size * 2.2];
  if (glows) brush.glow(cx, cy, size * 3.4, color, 0.45);
  brush.line(
    Path.open([
      [x, y],
      [cx, cy - size],
    ]),
    '#2c1c24',
    Math.max(0.5, size * 0.09),
  );
  brush.flat(Path.circle(cx, cy, size, size * 0.86), mix(color, '#5a0a18', 0.3));
  brush.flat(Path.circle(cx + size * 0.06, cy, size * 0.82, size * 0.8), color);
  brush.flat(
    Path.circle(cx + size * 0.1, cy + size * 0.05, size * 0.45, size * 0.66),
    mix(color, '#fff0a8', 0.6),
  );
  for (const rib of [-0.45, 0, 0.45]) {
    brush.line(
      Path.stroke([
        [cx + rib * size * 0.6, cy - size * 0.8],
        [cx + rib * size * 1.5, cy],
        [cx + rib * size * 0.6, cy + size * 0.8],
      ]),
      mix(color, '#5a0a18', 0.45),
      size * 0.06,
    );
  }
  brush.flat(box(cx - size * 0.34, cy - size * 0.98, size * 0.68, size * 0.2), '#3a2026');
  brush.flat(box(cx - size * 0.34, cy + size * 0.78, size * 0.68, size * 0.2), '#3a2026');
  brush.line(
    Path.open([
      [cx, cy + size],
      [cx + Math.sin(tilt) * size, cy + size * 2],
    ]),
    mix(color, '#ffd070', 0.3),
    size * 0.18,
  );
}

/** A round paper lantern on a string. It glows if it `burns`. */
export function lantern(
  brush: Brush,
  x: number,
  y: number,
  size: number,
  color: string,
  tilt = 0,
  burns = true,
): void {
  const paint = () => lanternBody(brush, x, y, size, color, tilt, burns);
  if (burns) brush.shining(paint);
  else paint();
}

/** A lantern that swings in the wind. */
export function hung(
  x: number,
  y: number,
  size: number,
  color: string,
  { burns = true, depth = 1, sway = 5 } = {},
): Piece {
  const brush = new Brush(1);
  lantern(brush, 0, 0, size, color, 0, burns);
  return { drawing: brush.drawing(), x, y, sway, ...(depth === 1 ? {} : { depth }) };
}

/** A rope between two points. `hang` draws something at even steps along it. */
export function rope(
  brush: Brush,
  from: Pt,
  to: Pt,
  sag: number,
  count: number,
  hang: (x: number, y: number, i: number) => void,
): void {
  const at = (share: number): Pt => [
    from[0] + (to[0] - from[0]) * share,
    from[1] + (to[1] - from[1]) * share + sag * 4 * share * (1 - share),
  ];
  brush.line(Path.stroke([0, 0.2, 0.4, 0.6, 0.8, 1].map(at)), '#33222c', 1);
  for (let i = 0; i < count; i++) {
    const [x, y] = at((i + 0.5) / count);
    hang(x, y, i);
  }
}

/** A low railing of stone or wood behind the fighters, in a single tone. */
export function railing(
  brush: Brush,
  from: number,
  to: number,
  foot: number,
  tall: number,
  color: string,
  step = 64,
): void {
  const dark = mix(color, '#241a38', 0.4);
  const light = mix(color, '#fff2d4', 0.3);
  brush.wash(
    box(from, foot - tall * 0.62, to - from, tall * 0.62),
    mix(color, dark, 0.25),
    mix(color, dark, 0.55),
  );
  for (let x = from + step / 2; x < to; x += step) {
    brush.flat(box(x - step * 0.34, foot - tall * 0.5, step * 0.68, tall * 0.36), dark, 0.35);
  }
  brush.flat(box(from, foot - tall * 0.74, to - from, tall * 0.16), color);
  brush.line(
    Path.open([
      [from, foot - tall * 0.73],
      [to, foot - tall * 0.73],
    ]),
    light,
    1.1,
  );
  for (let x = from; x <= to + 1; x += step) {
    brush.wash(box(x - tall * 0.12, foot - tall, tall * 0.24, tall), color, dark);
    brush.flat(Path.circle(x, foot - tall * 1.04, tall * 0.16, tall * 0.13), light);
    brush.line(
      Path.open([
        [x + tall * 0.09, foot - tall * 0.95],
        [x + tall * 0.09, foot],
      ]),
      light,
      0.9,
      0.7,
    );
  }
}
