import type { Drawing } from '../art/Drawing';
import { Ink, n, Path, type Pt } from '../art/Ink';

/** SVG text, or a drawing. */
export type Layer = string | Drawing;

/** Puts layers one over another and cuts them to exactly this size. */
export function collage(width: number, height: number, layers: readonly Layer[], x = 0, y = 0): Drawing {
  return { svg: pile(layers), x, y, width, height };
}

/** Joins layers and makes their ids unique, since drawings use the same ids for their gradients and clips. */
export function pile(layers: readonly Layer[]): string {
  return layers
    .map((layer, i) =>
      (typeof layer === 'string' ? layer : layer.svg).replace(/(\bid="|url\(#|href="#)/g, `$1l${i}_`),
    )
    .join('');
}

export const at = (x: number, y: number, svg: string, more = ''): string =>
  `<g transform="translate(${n(x)} ${n(y)})${more}">${svg}</g>`;

export const inked = (line: number, light: Pt, draw: (ink: Ink) => void): string => {
  const ink = new Ink(line, light);
  draw(ink);
  return ink.drawing().svg;
};

/** A box whose corners are cut in steps. */
export function notched(x: number, y: number, width: number, height: number, cut: number): Path {
  const [right, bottom] = [x + width, y + height];
  return Path.polygon([
    [x + cut, y],
    [right - cut, y],
    [right - cut, y + cut],
    [right, y + cut],
    [right, bottom - cut],
    [right - cut, bottom - cut],
    [right - cut, bottom],
    [x + cut, bottom],
    [x + cut, bottom - cut],
    [x, bottom - cut],
    [x, y + cut],
    [x + cut, y + cut],
  ]);
}
