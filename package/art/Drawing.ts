/**
 * A picture as vector text. `svg` is the inside of an <svg> element in stage pixels, with the
 * registration point (a fighter's feet, a spark's centre) at 0, 0; the rest is the part of that
 * plane which the picture covers. Nothing of the drawing may lie outside it.
 */
export interface Drawing {
  readonly svg: string;
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
}

/** The same drawing at a share of its size: what is gone in a blink needs few pixels, and is stretched again. */
export function shrunk({ svg, x, y, width, height }: Drawing, share: number): Drawing {
  return {
    svg: `<g transform="scale(${share})">${svg}</g>`,
    x: x * share,
    y: y * share,
    width: width * share,
    height: height * share,
  };
}
