import { Dice } from '../../art/Dice';
import { mix, Path, type Pt } from '../../art/Ink';
import type { Piece } from '../Stage';
import { Brush } from './Brush';
import { box } from './land';

/** A river boat with ribbed sails. */
export function boat(
  brush: Brush,
  x: number,
  water: number,
  size: number,
  sail: string,
  way: 1 | -1 = 1,
): void {
  const at = (dx: number, dy: number): Pt => [x + way * dx * size, water - dy * size];
  const wood = '#6b4436';
  brush.line(Path.open([at(0, 0.1), at(0.03, 1.5)]), wood, size * 0.035);
  const sheet = Path.polygon([
    at(-0.34, 0.3),
    at(-0.42, 0.8),
    at(-0.3, 1.42),
    at(0.2, 1.5),
    at(0.44, 0.95),
    at(0.48, 0.3),
  ]);
  brush.wash(sheet, mix(sail, '#fff0c8', 0.35), sail);
  for (let i = 0; i <= 4; i++) {
    const high = 0.3 + i * 0.27;
    brush.line(
      Path.open([at(-0.38 + i * 0.02, high), at(0.48 - i * i * 0.016, high + 0.03)]),
      mix(sail, '#3a1c2c', 0.5),
      size * 0.02,
    );
  }
  const hull = Path.polygon([
    at(-0.72, 0.26),
    at(-0.5, 0),
    at(0.5, 0),
    at(0.8, 0.34),
    at(0.5, 0.16),
    at(-0.45, 0.15),
  ]);
  brush.wash(hull, mix(wood, '#ffd8a0', 0.2), mix(wood, '#20122c', 0.5));
  brush.flat(Path.circle(x, water, size * 0.66, size * 0.035), '#2c2440', 0.35);
}

/** A length of dyed cloth that hangs from a pole and swings a little. */
export function cloth(
  x: number,
  top: number,
  width: number,
  long: number,
  color: string,
  seed: number,
  depth?: number,
): Piece {
  const steps = 5;
  const picture = (step: number) => {
    const brush = new Brush(seed);
    const side = (across: number): Pt[] =>
      Array.from({ length: 7 }, (_, i) => {
        const share = i / 6;
        const swing = Math.sin((step / steps) * Math.PI * 2 - share * 2.6 + seed + across);
        return [
          width * across + swing * share * 5,
          long * share + (i === 6 ? Math.sin(across * 5 + seed) * 3 : 0),
        ];
      });
    brush.wash(Path.polygon([...side(0), ...side(1).reverse()]), mix(color, '#ffffff', 0.18), color);
    for (const [from, to, shade] of [
      [0.12, 0.26, '#2a1c4a'],
      [0.5, 0.6, '#2a1c4a'],
      [0.32, 0.44, '#ffffff'],
      [0.74, 0.84, '#ffffff'],
    ] as const) {
      brush.flat(Path.polygon([...side(from), ...side(to).reverse()]), mix(color, shade, 0.3), 0.5);
    }
    return brush.drawing();
  };
  const pictures = Array.from({ length: steps }, (_, step) => picture(step));
  const far = depth === undefined ? {} : { depth };
  return { drawing: pictures[0], frames: pictures.slice(1), hold: 5, x, y: top, ...far };
}

/** A frame of poles on which cloth dries. */
export function frame(brush: Brush, from: number, to: number, foot: number, tall: number): void {
  for (const x of [from, (from + to) / 2, to]) {
    brush.wash(box(x - 3, foot - tall, 6, tall), '#a87850', '#5c3a34');
  }
  brush.flat(box(from - 10, foot - tall - 3, to - from + 20, 6), '#8a5c40');
  brush.flat(box(from - 10, foot - tall - 3, to - from + 20, 1.6), '#e0b480');
}

/** A walk of planks on bamboo poles, on which fighters can stand. Its boards lie at `top`. */
export function scaffold(brush: Brush, from: number, to: number, top: number, foot: number): void {
  const poles = Math.max(2, Math.round((to - from) / 92));
  const gap = (to - from - 20) / (poles - 1);
  for (let i = 0; i < poles; i++) {
    const x = from + 10 + i * gap;
    brush.flat(Path.circle(x, foot, 9, 2.4), '#4c3c40', 0.35);
    brush.wash(box(x - 3, top, 6, foot - top), '#c0a058', '#6c5638');
    brush.flat(box(x - 2, top, 1.6, foot - top), '#ecd48c', 0.7);
    for (let y = top + 26; y < foot - 8; y += 24) brush.flat(box(x - 3.6, y, 7.2, 1.6), '#5c4830');
  }
  brush.wash(box(from, top, to - from, 9), '#b88454', '#7c5240');
  brush.flat(box(from, top, to - from, 2.2), '#f4d09c');
  for (let x = from + 29; x < to - 10; x += 41) brush.flat(box(x, top + 1, 1.6, 8), '#5c3a34', 0.8);
  for (let i = 0; i < poles; i++) brush.flat(box(from + 5 + i * gap, top + 7, 10, 5), '#e8dcb8');
}

/** A round vat filled with dye. */
export function vat(brush: Brush, x: number, foot: number, size: number, color: string): void {
  brush.wash(
    Path.polygon([
      [x - size, foot - size * 0.8],
      [x + size, foot - size * 0.8],
      [x + size * 0.84, foot],
      [x - size * 0.84, foot],
    ]),
    '#a87850',
    '#54363a',
  );
  for (const share of [0.2, 0.62]) {
    brush.flat(box(x - size * 0.95, foot - size * share - 2, size * 1.9, 3), '#3c2c38', 0.8);
  }
  brush.flat(Path.circle(x, foot - size * 0.8, size, size * 0.2), '#6b4638');
  brush.flat(Path.circle(x, foot - size * 0.79, size * 0.86, size * 0.14), color);
  brush.flat(
    Path.circle(x + size * 0.25, foot - size * 0.82, size * 0.4, size * 0.04),
    mix(color, '#ffffff', 0.5),
    0.8,
  );
}

/** A fence of bound bamboo. */
export function fence(
  brush: Brush,
  from: number,
  to: number,
  foot: number,
  tall: number,
  color: string,
): void {
  const { dice } = brush;
  brush.wash(box(from, foot - tall, to - from, tall), color, mix(color, '#20183c', 0.45));
  for (let x = from; x < to; x += 7) {
    brush.line(
      Path.open([
        [x, foot - tall - dice.between(0, 3)],
        [x, foot],
      ]),
      mix(color, '#20183c', 0.5),
      0.9,
    );
    brush.line(
      Path.open([
        [x + 4, foot - tall],
        [x + 4, foot],
      ]),
      mix(color, '#fff0c0', 0.35),
      1.1,
      0.6,
    );
  }
  for (const share of [0.22, 0.78])
    brush.flat(box(from, foot - tall * share - 2, to - from, 4), mix(color, '#20183c', 0.35));
}

/** A straw dummy on a post. */
export function dummy(brush: Brush, x: number, foot: number, tall: number): void {
  const straw = '#d8b468';
  brush.flat(box(x - tall * 0.03, foot - tall * 0.5, tall * 0.06, tall * 0.5), '#6b4838');
  brush.flat(box(x - tall * 0.32, foot - tall * 0.76, tall * 0.64, tall * 0.055), '#6b4838');
  brush.wash(
    Path.blob([
      [x - tall * 0.14, foot - tall * 0.8],
      [x + tall * 0.14, foot - tall * 0.8],
      [x + tall * 0.11, foot - tall * 0.36],
      [x - tall * 0.11, foot - tall * 0.36],
    ]),
    straw,
    mix(straw, '#3a2440', 0.35),
  );
  brush.flat(Path.circle(x, foot - tall * 0.9, tall * 0.09), straw);
  for (const share of [0.44, 0.6, 0.74])
    brush.flat(box(x - tall * 0.14, foot - tall * share, tall * 0.28, tall * 0.025), '#a03c30');
}

/** Steam or smoke that rises, swells and disappears, in an endless loop. */
export function steam(
  x: number,
  y: number,
  width: number,
  tall: number,
  color: string,
  seed: number,
  depth?: number,
): Piece {
  const scale = 3;
  const [wide, high] = [width / scale, tall / scale];
  const steps = 8;
  const picture = (step: number) => {
    const brush = new Brush(seed);
    const dice = new Dice(seed);
    for (let i = 0; i < 7; i++) {
      const share = (i / 7 + step / steps / 7 + dice.between(0, 0.06)) % 1;
      const size = wide * (0.13 + share * 0.2);
      const px = wide * (0.5 + Math.sin(i * 2.3 + share * 3) * 0.22);
      brush.glow(
        px,
        high * (0.94 - share * 0.8),
        size,
        color,
        0.55 * Math.sin(Math.PI * Math.min(1, share + 0.08)),
        size * 0.8,
      );
    }
    return brush.cut(0, 0, Math.ceil(wide), Math.ceil(high));
  };
  const pictures = Array.from({ length: steps }, (_, step) => picture(step));
  const far = depth === undefined ? {} : { depth };
  return { drawing: pictures[0], frames: pictures.slice(1), hold: 5, x, y, scale, ...far };
}
