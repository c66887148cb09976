import { Dice } from '../../art/Dice';
import { needle } from '../../art/forms';
import { mix, Path } from '../../art/Ink';
import type { Piece } from '../Stage';
import { Brush } from './Brush';

export interface Fall {
  readonly x: number;
  readonly top: number;
  readonly width: number;
  readonly height: number;
  readonly water: string;
  readonly foam: string;
  readonly depth: number;
  /** Factor by which it is drawn smaller and enlarged again. */
  readonly scale: number;
}

/** A waterfall in four pictures: long strokes that run down and begin again at the top. */
export function waterfall({ x, top, width, height, water, foam, depth, scale }: Fall): Piece {
  const [wide, high] = [width / scale, height / scale];
  const steps = 4;
  const picture = (step: number) => {
    const brush = new Brush(4);
    const edge = (side: 0 | 1) =>
      Array.from({ length: 9 }, (_, i): [number, number] => [
        side * wide +
          Math.sin(i * 2.1 + side * 2) * wide * 0.03 * (side ? 1 : -1) +
          (side ? -1 : 1) * wide * 0.04,
        (i / 8) * high,
      ]);
    brush.wash(
      Path.polygon([...edge(0), ...edge(1).reverse()]),
      mix(water, foam, 0.25),
      mix(water, foam, 0.75),
    );
    const dice = new Dice(11);
    const period = high / 3;
    for (let i = 0; i < 46; i++) {
      const px = wide * dice.between(0.07, 0.93);
      const long = period * dice.between(0.45, 0.95);
      const start = dice.between(0, period);
      const thick = wide * dice.between(0.006, 0.02);
      const color = i % 3 === 0 ? mix(water, '#1c4a78', 0.25) : foam;
      for (let y = ((start + (step / steps) * period) % period) - period; y < high; y += period) {
        const [from, to] = [Math.max(0, y), Math.min(high, y + long)];
        if (to - from > 3) brush.flat(needle([px, from], [px, to], thick), color, i % 3 === 0 ? 0.35 : 0.7);
      }
    }
    return brush.cut(0, 0, wide, high);
  };
  const pictures = Array.from({ length: steps }, (_, step) => picture(step));
  return { drawing: pictures[0], frames: pictures.slice(1), hold: 3, x, y: top, scale, depth };
}

/** Spray at the foot of a waterfall. */
export function spray(x: number, y: number, width: number, color: string, depth: number): Piece {
  const scale = 3;
  const wide = width / scale;
  const picture = (step: number) => {
    const brush = new Brush(6);
    for (let i = 0; i < 13; i++) {
      const share = (i + 0.5) / 13;
      const pulse = 0.8 + 0.25 * Math.sin(i * 1.9 + (step / 4) * Math.PI * 2);
      const size = wide * 0.09 * pulse * (1.25 - Math.abs(share - 0.5));
      brush.glow(wide * (0.1 + share * 0.8), wide * 0.14 - size * 0.2, size * 1.5, color, 0.8, size);
    }
    return brush.cut(0, 0, wide, Math.ceil(wide * 0.26));
  };
  const pictures = [0, 1, 2, 3].map(picture);
  return { drawing: pictures[0], frames: pictures.slice(1), hold: 4, x, y, scale, depth };
}

/** Still or slow water, with light on it in short strokes. */
export function river(
  brush: Brush,
  top: number,
  bottom: number,
  deep: string,
  light: string,
  from = 0,
  to = 1600,
): void {
  brush.wash(
    Path.polygon([
      [from, top],
      [to, top],
      [to, bottom],
      [from, bottom],
    ]),
    mix(deep, light, 0.45),
    deep,
  );
  const { dice } = brush;
  for (let i = 0; i < 130; i++) {
    const share = dice.between(0, 1) ** 1.4;
    const y = top + (bottom - top) * share + 1;
    const long = 14 + share * 46;
    const x = dice.between(from, to - long);
    brush.flat(
      needle([x, y], [x + long * dice.between(0.5, 1), y], 0.5 + share),
      i % 3 ? light : mix(light, '#ffffff', 0.6),
      0.45,
    );
  }
}
