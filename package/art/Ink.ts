import type { Drawing } from './Drawing';

export type Pt = readonly [x: number, y: number];

/** A colour as it is painted: the lit tone, the tone in shadow, the tone where light catches, and the outline. */
export interface Tone {
  readonly base: string;
  readonly shade: string;
  readonly light: string;
  readonly line: string;
}

const INK = '#1a1320';

/** Shadows turn towards violet, lights towards warm yellow: flat colours then look painted under one sun. */
export function tone(color: string, depth = 1): Tone {
  return {
    base: color,
    shade: mix(mix(color, '#2a1c4a', 0.36 * depth), '#000000', 0.08 * depth),
    light: mix(color, '#fff6d8', 0.42 * depth),
    line: mix(color, INK, 0.9),
  };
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
  /** Where the light comes from: the lit tone is the shape itself moved this far towards it. */
  readonly lit?: Pt;
  /** Outline width; 0 for none. */
  readonly line?: number;
  /** A streak of light along the lit edge. */
  readonly gloss?: boolean;
  readonly alpha?: number;
}

/** Collects shapes from back to front into one drawing and keeps track of how far they reach. */
export class Ink {
  private readonly parts: string[] = [];
  private readonly outlines: string[] = [];
  private clips = 0;
  private left = Number.POSITIVE_INFINITY;
  private top = Number.POSITIVE_INFINITY;
  private right = Number.NEGATIVE_INFINITY;
  private bottom = Number.NEGATIVE_INFINITY;

  constructor(
    readonly lineWidth = 1,
    readonly light: Pt = [1.5, -1.1],
    /** What will be seen of it: shapes that lie outside are left out, since the renderer cannot bear them. */
    private readonly view: readonly [x: number, y: number, width: number, height: number] | null = null,
    /** How strongly light catches the edge of whatever has no gloss of its own. */
    private readonly sheen = 0,
  ) {}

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

  /** Shapes that belong together share one outline, as limbs do at a joint. */
  shape(shapes: Path | readonly Path[], color: Tone, options: ShapeOptions = {}): this {
    const list = shapes instanceof Path ? [shapes] : shapes;
    if (!this.isSeen(list)) return this;
    const d = list.map((path) => path.d).join('');
    const width = options.line ?? this.lineWidth;
    const [lx, ly] = options.lit ?? this.light;
    for (const path of list) this.reach(path, width);
    const clip = `c${this.clips++}`;
    if (options.alpha === undefined) this.outlines.push(d);
    const alpha = options.alpha === undefined ? '' : ` opacity="${options.alpha}"`;
    this.parts.push(`<g${alpha}>`);
    if (width > 0) {
      // The line is a little heavier below, as a brush leaves it.
      this.parts.push(
        `<path d="${d}" fill="${color.line}" stroke="${color.line}" stroke-width="${n(width * 2)}" stroke-linejoin="round"/>`,
        `<path d="${d}" transform="translate(${n(-width * 0.18)} ${n(width * 0.3)})" fill="none" stroke="${color.line}" stroke-width="${n(width * 2)}" stroke-linejoin="round"/>`,
      );
    }
    this.parts.push(
      `<clipPath id="${clip}"><path d="${d}"/></clipPath><g clip-path="url(#${clip})">`,
      `<path d="${d}" fill="${color.shade}"/>`,
      `<path d="${d}" fill="${color.base}" transform="translate(${n(lx)} ${n(ly)})"/>`,
    );
    const sheen = options.gloss ? 0.8 : this.sheen;
    if (sheen > 0 && (options.gloss || this.isBroad(list))) {
      this.parts.push(
        `<path d="${d}" fill="none" stroke="${color.light}" stroke-width="${n(width * 1.5)}" transform="translate(${n(-lx * 0.75)} ${n(-ly * 0.9)})" stroke-opacity="${sheen}"/>`,
      );
    }
    this.parts.push('</g></g>');
    return this;
  }

  /** On what is narrower than this, light has no edge to catch. */
  private isBroad(paths: readonly Path[]): boolean {
    const hull = paths.flatMap((path) => path.hull);
    const [xs, ys] = [hull.map(([x]) => x), hull.map(([, y]) => y)];
    const least = this.lineWidth * 10;
    return Math.max(...xs) - Math.min(...xs) > least && Math.max(...ys) - Math.min(...ys) > least;
  }

  /** One flat colour, no outline. */
  flat(path: Path, color: string, alpha = 1): this {
    if (!this.isSeen([path])) return this;
    this.reach(path, 0);
    this.parts.push(`<path d="${path.d}" fill="${color}"${alpha < 1 ? ` fill-opacity="${alpha}"` : ''}/>`);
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

  /** A short stroke of the brush: it swells and runs out. */
  stroke(points: readonly Pt[], color: string, width: number, alpha = 1): this {
    const last = points.length - 1;
    const swell = points.map(
      (_, i) => width * (0.12 + 0.42 * Math.sin((Math.PI * (i + 0.45)) / (last + 0.6))),
    );
    return this.flat(Path.band(points, swell, false), color, alpha);
  }

  /** Raw vector text for what shapes cannot say; `reach` tells how far it goes. */
  raw(svg: string, reach: readonly Pt[] = []): this {
    for (const [x, y] of reach) this.include(x, y, 0);
    this.parts.push(svg);
    return this;
  }

  /** With a `contour`, one heavier line runs round all shapes together, heaviest on the side of the shadow. */
  drawing(margin = 0.5, contour = 0): Drawing {
    if (this.left > this.right) return { svg: '', x: 0, y: 0, width: 0, height: 0 };
    const far = margin + contour * 1.4;
    const x = Math.floor(this.left - far);
    const y = Math.floor(this.top - far);
    const around =
      contour > 0
        ? `<path d="${this.outlines.join('')}" transform="translate(${n(-contour * 0.3)} ${n(contour * 0.38)})" fill="${INK}" stroke="${INK}" stroke-width="${n(contour * 2)}" stroke-linejoin="round"/>`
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

/** Vector path text with the points that enclose it. */
export class Path {
  constructor(
    readonly d: string,
    readonly hull: readonly Pt[],
  ) {}

  static polygon(points: readonly Pt[]): Path {
    return new Path(`M${points.map(([x, y]) => `${n(x)} ${n(y)}`).join('L')}Z`, points);
  }

  static open(points: readonly Pt[]): Path {
    return new Path(`M${points.map(([x, y]) => `${n(x)} ${n(y)}`).join('L')}`, points);
  }

  /** A soft closed form through the points. */
  static blob(points: readonly Pt[], tension = 0.17): Path {
    return curve(points, true, tension);
  }

  static stroke(points: readonly Pt[], tension = 0.17): Path {
    return curve(points, false, tension);
  }

  static circle(x: number, y: number, rx: number, ry = rx): Path {
    const d = `M${n(x - rx)} ${n(y)}a${n(rx)} ${n(ry)} 0 1 0 ${n(rx * 2)} 0a${n(rx)} ${n(ry)} 0 1 0 ${n(-rx * 2)} 0Z`;
    return new Path(d, [
      [x - rx, y - ry],
      [x + rx, y + ry],
    ]);
  }

  /** A band along a line whose half-width changes from point to point: limbs, hair, cloth, blades. */
  static band(points: readonly Pt[], halfWidths: readonly number[], round = true): Path {
    if (points.length === 2) return Path.band(...straight(points, halfWidths), round);
    const left: Pt[] = [];
    const right: Pt[] = [];
    for (let i = 0; i < points.length; i++) {
      const [ax, ay] = points[Math.max(0, i - 1)];
      const [bx, by] = points[Math.min(points.length - 1, i + 1)];
      const length = Math.hypot(bx - ax, by - ay) || 1;
      const nx = (-(by - ay) / length) * halfWidths[i];
      const ny = ((bx - ax) / length) * halfWidths[i];
      left.push([points[i][0] + nx, points[i][1] + ny]);
      right.push([points[i][0] - nx, points[i][1] - ny]);
    }
    if (round) {
      const cap = (at: number, from: number): Pt => {
        const [x, y] = points[at];
        const [px, py] = points[from];
        const length = Math.hypot(x - px, y - py) || 1;
        const w = halfWidths[at] * 0.75;
        return [x + ((x - px) / length) * w, y + ((y - py) / length) * w];
      };
      const last = points.length - 1;
      return curve([...left, cap(last, last - 1), ...right.reverse(), cap(0, 1)], true, 0.17);
    }
    return curve([...left, ...right.reverse()], true, 0.12);
  }
}

/** A long straight band gets two more points near its ends: curves between far corners would overshoot them. */
function straight([a, b]: readonly Pt[], [first, last]: readonly number[]): [Pt[], number[]] {
  const long = Math.hypot(b[0] - a[0], b[1] - a[1]) || 1;
  const near = Math.min(0.33, Math.max(first, last, 0.4) / long);
  const shares = [0, near, 1 - near, 1];
  return [
    shares.map((share): Pt => [a[0] + (b[0] - a[0]) * share, a[1] + (b[1] - a[1]) * share]),
    shares.map((share) => first + (last - first) * share),
  ];
}

function curve(points: readonly Pt[], closed: boolean, tension: number): Path {
  const count = points.length;
  const at = (i: number): Pt =>
    closed ? points[(i + count) % count] : points[Math.max(0, Math.min(count - 1, i))];
  const hull: Pt[] = [...points];
  let d = `M${n(points[0][0])} ${n(points[0][1])}`;
  for (let i = 0; i < (closed ? count : count - 1); i++) {
    const [p0, p1, p2, p3] = [at(i - 1), at(i), at(i + 1), at(i + 2)];
    const c1: Pt = [p1[0] + (p2[0] - p0[0]) * tension, p1[1] + (p2[1] - p0[1]) * tension];
    const c2: Pt = [p2[0] - (p3[0] - p1[0]) * tension, p2[1] - (p3[1] - p1[1]) * tension];
    hull.push(c1, c2);
    d += `C${n(c1[0])} ${n(c1[1])} ${n(c2[0])} ${n(c2[1])} ${n(p2[0])} ${n(p2[1])}`;
  }
  return new Path(closed ? `${d}Z` : d, hull);
}

/** Numbers as short as the picture's size allows. */
export function n(value: number): string {
  return String(Math.round(value * 100) / 100);
}
