import { clamp } from '../../src/engine/clamp';
import type { Drawing } from './Drawing';
import { n, Path, type Pt } from './Path';

export { n, Path, type Pt } from './Path';

/** The colours of one material: its lit side, its shadow, its highlights and its outline. */
export interface Tone {
  readonly base: string;
  readonly shade: string;
  readonly light: string;
  readonly line: string;
}

const INK = '#1a1320';
const SHADOW = '#1c1238';
/** Limit of the factor by which shadows grow on thick shapes. */
const MAX_SHADOW_FACTOR = 2.6;

/** Returns the tones of a colour. Shadows turn towards violet and lights towards warm yellow, as if under one sun. */
export function tone(color: string, depth = 1): Tone {
  return {
    base: color,
    shade: mix(mix(color, '#2a1c4a', 0.36 * depth), '#000000', 0.08 * depth),
    light: mix(color, '#fff6d8', 0.42 * depth),
    line: mix(color, INK, 0.9),
  };
}

/** Lightens nearly black colours a little, so that their shadow remains visible. */
const lifted = (color: string): string =>
  mix(color, '#8c92c8', clamp(1 - brightness(color) / 70, 0, 1) * 0.2);

/** True for nearly white colours, on which no light is visible. */
export const isPale = (color: string): boolean => brightness(color) > 205;

function brightness(color: string): number {
  const [red, green, blue] = channels(color);
  return red * 0.3 + green * 0.59 + blue * 0.11;
}

export function mix(a: string, b: string, share: number): string {
  const from = channels(a);
  const to = channels(b);
  return `#${from
    .map((v, i) =>
      Math.round(v + (to[i] - v) * share)
        .toString(16)
        .padStart(2, '0'),
    )
    .join('')}`;
}

function channels(color: string): number[] {
  return [1, 3, 5].map((i) => Number.parseInt(color.slice(i, i + 2), 16));
}

export interface ShapeOptions {
  /** Direction of the light: the lit tone is the shape moved by this offset. */
  readonly lit?: Pt;
  /** Outline width; 0 for none. */
  readonly line?: number;
  /** True for a bright streak along the lit edge, false for no streak at all. */
  readonly gloss?: boolean;
  readonly alpha?: number;
}

/** Collects shapes from back to front into one drawing, and keeps track of its box. */
export class Ink {
  private readonly parts: string[] = [];
  private readonly outlines: string[] = [];
  private clips = 0;
  private left = Number.POSITIVE_INFINITY;
  private top = Number.POSITIVE_INFINITY;
  private right = Number.NEGATIVE_INFINITY;
  private bottom = Number.NEGATIVE_INFINITY;

  constructor(
    /** Width of the outlines, unless a shape sets its own. */
    readonly lineWidth = 1,
    /** Offset of the lit tone on each shape, towards the light. */
    readonly light: Pt = [1.5, -1.1],
    /** The visible area. Shapes outside it are left out, since the renderer crashes on them. */
    private readonly view: readonly [x: number, y: number, width: number, height: number] | null = null,
    /** Strength of the light on the edges of shapes without `gloss`. At 0 everything is drawn flat, like paper. */
    private readonly sheen = 0,
  ) {}

  /** Returns how far the shadow reaches round the shapes: the thicker they are, the farther. */
  private roundness(paths: readonly Path[]): number {
    return clamp(
      Math.max(...paths.map((path) => path.thickness)) / (this.lineWidth * 8.5),
      1,
      MAX_SHADOW_FACTOR,
    );
  }

  private isSeen(paths: readonly Path[]): boolean {
    if (!this.view) return true;
    const [x, y, width, height] = this.view;
    const hull = paths.flatMap((path) => path.hull);
    const [xs, ys] = [hull.map(([px]) => px), hull.map(([, py]) => py)];
    return (
      Math.max(...xs) > x &&
      Math.min(...xs) < x + width &&
      Math.max(...ys) > y &&
      Math.min(...ys) < y + height
    );
  }

  /** Draws shapes with one common outline, such as limbs that meet at a joint. */
  shape(shapes: Path | readonly Path[], color: Tone, options: ShapeOptions = {}): this {
    const list = shapes instanceof Path ? [shapes] : shapes;
    if (!this.isSeen(list)) return this;
    const d = list.map((path) => path.d).join('');
    const width = options.line ?? this.lineWidth;
    const [lx, ly] = options.lit ?? this.light;
    const isFlat = this.sheen === 0;
    const round = isFlat || options.lit ? 1 : this.roundness(list);
    const base = isFlat ? color.base : lifted(color.base);
    for (const path of list) this.reach(path, width);
    const clip = `c${this.clips++}`;
    if (options.alpha === undefined) this.outlines.push(d);
    const alpha = options.alpha === undefined ? '' : ` opacity="${options.alpha}"`;
    this.parts.push(`<g${alpha}>`);
    if (width > 0) {
      // The outline is thin towards the light and thicker below, like a brush stroke.
      const [thin, aside, down] = isFlat ? [1, 0.18, 0.3] : [0.72, 0.42, 0.56];
      const stroke = `stroke="${color.line}" stroke-width="${n(width * thin * 2)}" stroke-linejoin="round"`;
      this.parts.push(
        `<path d="${d}" fill="${color.line}" ${stroke}/>`,
        `<path d="${d}" transform="translate(${n(-width * aside)} ${n(width * down)})" fill="none" ${stroke}/>`,
      );
    }
    this.parts.push(
      `<clipPath id="${clip}"><path d="${d}"/></clipPath><g clip-path="url(#${clip})">`,
      `<path d="${d}" fill="${color.shade}"/>`,
      `<path d="${d}" fill="${base}" transform="translate(${n(lx * round)} ${n(ly * round)})"/>`,
    );
    const sheen = options.gloss ? 0.8 : this.sheen;
    if (sheen > 0 && (options.gloss ?? (!isPale(base) && this.isBroad(list)))) {
      this.parts.push(
        `<path d="${d}" fill="none" stroke="${color.light}" stroke-width="${n(width * 1.5)}" transform="translate(${n(-lx * 0.75)} ${n(-ly * 0.9)})" stroke-opacity="${sheen}"/>`,
      );
    }
    this.parts.push('</g></g>');
    return this;
  }

  /** True if the shapes are wide and high enough for light on their edge. */
  private isBroad(paths: readonly Path[]): boolean {
    const hull = paths.flatMap((path) => path.hull);
    const [xs, ys] = [hull.map(([x]) => x), hull.map(([, y]) => y)];
    const least = this.lineWidth * 10;
    return Math.max(...xs) - Math.min(...xs) > least && Math.max(...ys) - Math.min(...ys) > least;
  }

  /** Draws a shape in one colour without an outline. */
  flat(path: Path, color: string, alpha = 1): this {
    if (!this.isSeen([path])) return this;
    this.reach(path, 0);
    this.parts.push(`<path d="${path.d}" fill="${color}"${alpha < 1 ? ` fill-opacity="${alpha}"` : ''}/>`);
    return this;
  }

  /** Draws the shadow that `path` throws on the shape `on` behind it. */
  cast(path: Path, on: Path, by: Pt, alpha = 0.34): this {
    return this.within(on, path, SHADOW, alpha, by);
  }

  /** Draws a shape in one colour, cut off at the edge of the shape `on`. */
  within(on: Path, path: Path, color: string, alpha = 1, [x, y]: Pt = [0, 0]): this {
    if (!this.isSeen([path])) return this;
    const clip = `c${this.clips++}`;
    this.parts.push(
      `<clipPath id="${clip}"><path d="${on.d}"/></clipPath><g clip-path="url(#${clip})">`,
      `<path d="${path.d}" fill="${color}" fill-opacity="${alpha}" transform="translate(${n(x)} ${n(y)})"/></g>`,
    );
    return this;
  }

  line(path: Path, color: string, width: number, alpha = 1): this {
    if (!this.isSeen([path])) return this;
    this.reach(path, width / 2);
    this.parts.push(
      `<path d="${path.d}" fill="none" stroke="${color}" stroke-width="${n(width)}" stroke-linecap="round" stroke-linejoin="round"${alpha < 1 ? ` stroke-opacity="${alpha}"` : ''}/>`,
    );
    return this;
  }

  /** Draws a short brush stroke that swells and tapers. */
  stroke(points: readonly Pt[], color: string, width: number, alpha = 1): this {
    const last = points.length - 1;
    const swell = points.map(
      (_, i) => width * (0.12 + 0.42 * Math.sin((Math.PI * (i + 0.45)) / (last + 0.6))),
    );
    return this.flat(Path.band(points, swell, false), color, alpha);
  }

  /** Adds SVG text for what the other methods can't draw. `reach` lists points that enclose it. */
  raw(svg: string, reach: readonly Pt[] = []): this {
    for (const [x, y] of reach) this.include(x, y, 0);
    this.parts.push(svg);
    return this;
  }

  /** Returns the drawing. With `contour`, one heavier line runs round all shapes, heaviest on the shadow side. */
  drawing(margin = 0.5, contour = 0): Drawing {
    if (this.left > this.right) return { svg: '', x: 0, y: 0, width: 0, height: 0 };
    const far = margin + contour * 1.4;
    const x = Math.floor(this.left - far);
    const y = Math.floor(this.top - far);
    const around =
      contour > 0
        ? `<path d="${this.outlines.join('')}" transform="translate(${n(-contour * 0.42)} ${n(contour * 0.52)})" fill="${INK}" stroke="${INK}" stroke-width="${n(contour * 1.76)}" stroke-linejoin="round"/>`
        : '';
    return {
      svg: around + this.parts.join(''),
      x,
      y,
      width: Math.ceil(this.right + far) - x,
      height: Math.ceil(this.bottom + far) - y,
    };
  }

  protected reach(path: Path, margin: number): void {
    for (const [x, y] of path.hull) this.include(x, y, margin);
  }

  private include(x: number, y: number, margin: number): void {
    this.left = Math.min(this.left, x - margin);
    this.top = Math.min(this.top, y - margin);
    this.right = Math.max(this.right, x + margin);
    this.bottom = Math.max(this.bottom, y + margin);
  }
}
