import { Dice } from '../../art/Dice';
import type { Drawing } from '../../art/Drawing';
import { needle, polar } from '../../art/forms';
import { Ink, mix, n, Path, type Pt } from '../../art/Ink';
import { STAGE } from '../Stage';

/** The air between the viewer and the scenery. The larger `depth`, the more every colour turns into that of the air. */
export interface Air {
  readonly color: string;
  readonly depth: number;
}

/** Paints scenery with soft washes and brush strokes instead of outlines, all seen through the same air. */
export class Brush {
  readonly dice: Dice;
  private readonly ink = new Ink(0);
  private washes = 0;
  private ownLight = 1;

  constructor(
    seed: number,
    private readonly air: Air = { color: '#ffffff', depth: 0 },
  ) {
    this.dice = new Dice(seed);
  }

  tint(color: string): string {
    return mix(color, this.air.color, this.air.depth * this.ownLight);
  }

  /** Paints lamps, which the air dims less than everything else. */
  shining(paint: () => void): void {
    this.ownLight = 0.25;
    paint();
    this.ownLight = 1;
  }

  flat(path: Path | readonly Path[], color: string, alpha = 1): this {
    const list = path instanceof Path ? [path] : path;
    const whole = new Path(
      list.map(({ d }) => d).join(''),
      list.flatMap(({ hull }) => hull),
    );
    this.ink.flat(whole, this.tint(color), alpha);
    return this;
  }

  line(path: Path, color: string, width: number, alpha = 1): this {
    this.ink.line(path, this.tint(color), width, alpha);
    return this;
  }

  /** Fills shapes with a gradient, from `high` at the top to `low` at the bottom. */
  wash(path: Path | readonly Path[], high: string, low: string, alpha = 1): this {
    const list = path instanceof Path ? [path] : path;
    const id = `w${this.washes++}`;
    const stops = `<stop stop-color="${this.tint(high)}"/><stop offset="1" stop-color="${this.tint(low)}"/>`;
    const fade = alpha < 1 ? ` opacity="${alpha}"` : '';
    this.ink.raw(
      `<linearGradient id="${id}" x2="0" y2="1">${stops}</linearGradient>` +
        `<path d="${list.map(({ d }) => d).join('')}" fill="url(#${id})"${fade}/>`,
      list.flatMap(({ hull }) => hull),
    );
    return this;
  }

  /** Strokes of a half-dry brush, in each of the colours in turn. */
  strokes(
    count: number,
    [left, top, right, bottom]: readonly [number, number, number, number],
    colors: readonly string[],
    { length = 30, width = 2, angle = 0, alpha = 0.4 } = {},
  ): this {
    for (let i = 0; i < count; i++) {
      const from: Pt = [this.dice.between(left, right), this.dice.between(top, bottom)];
      const to = polar(length * this.dice.between(0.5, 1), angle + this.dice.between(-0.12, 0.12), ...from);
      const thick = width * this.dice.between(0.5, 1.2);
      this.flat(needle(from, to, thick), colors[i % colors.length], alpha);
    }
    return this;
  }

  /** Light without an edge: sun, lamps, or mist if it is flat. */
  glow(x: number, y: number, rx: number, color: string, alpha = 0.6, ry = rx): this {
    const id = `w${this.washes++}`;
    const shade = this.tint(color);
    const stop = (at: number, share: number) =>
      `<stop offset="${at}" stop-color="${shade}" stop-opacity="${n(alpha * share)}"/>`;
    this.ink.raw(
      `<radialGradient id="${id}">${stop(0, 1)}${stop(0.4, 0.5)}${stop(1, 0)}</radialGradient>` +
        `<ellipse cx="${n(x)}" cy="${n(y)}" rx="${n(rx)}" ry="${n(ry)}" fill="url(#${id})"/>`,
      [
        [x - rx, y - ry],
        [x + rx, y + ry],
      ],
    );
    return this;
  }

  /** Adds SVG text for what the other methods can't paint. */
  raw(svg: string): this {
    this.ink.raw(svg);
    return this;
  }

  drawing(): Drawing {
    return this.ink.drawing();
  }

  /** Returns a layer over the whole width of the stage, cut off at its edges. */
  strip(top: number, bottom: number = STAGE.height): Drawing {
    return this.cut(0, top, STAGE.width, bottom);
  }

  cut(left: number, top: number, right: number, bottom: number): Drawing {
    const { svg } = this.ink.drawing();
    const [width, height] = [right - left, bottom - top];
    const clip = `<clipPath id="edge"><rect x="${left}" y="${top}" width="${width}" height="${height}"/></clipPath>`;
    return { svg: `${clip}<g clip-path="url(#edge)">${svg}</g>`, x: left, y: top, width, height };
  }
}
