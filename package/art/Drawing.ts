/**
 * A picture as SVG text. `svg` is the inside of an <svg> element in stage pixels, with the registration point (a
 * fighter's feet, a spark's centre) at 0, 0. The other fields are the box that the picture covers; nothing may lie
 * outside it.
 */
export interface Drawing {
  readonly svg: string;
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
}

/** Scales a drawing down. Brief effects need few pixels; the game enlarges them again. */
export function shrunk({ svg, x, y, width, height }: Drawing, share: number): Drawing {
  return {
    svg: `<g transform="scale(${share})">${svg}</g>`,
    x: x * share,
    y: y * share,
    width: width * share,
    height: height * share,
  };
}
