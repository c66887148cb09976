import { clamp } from '../../src/engine/clamp';
import { Dice } from '../art/Dice';
import { arc, polar, TURN } from '../art/forms';
import { type Ink, n, Path, type Pt } from '../art/Ink';

/** Rises from 0 to 1 between two times, fast at first. */
export const ease = (t: number, from = 0, to = 1): number =>
  1 - (1 - clamp((t - from) / (to - from), 0, 1)) ** 2.4;

export interface Rays {
  readonly x?: number;
  readonly y?: number;
  readonly count: number;
  readonly length: number;
  /** Radius of the hollows between the spikes, from 0 (thin needles) to 1 (a disc). */
  readonly heart: number;
  readonly seed: number;
  /** Height in relation to width. */
  readonly squash?: number;
}

/** An uneven star with hollow sides, the shape of a hit. */
export function star({ x = 0, y = 0, count, length, heart, seed, squash = 1 }: Rays): Path {
  const dice = new Dice(seed);
  const step = TURN / count;
  const turn = dice.between(0, step);
  const tips = Array.from({ length: count }, (_, i) => ({
    angle: turn + i * step + dice.between(-0.22, 0.22) * step,
    far: length * (i % 2 === 0 ? dice.between(0.8, 1) : dice.between(0.42, 0.68)),
  }));
  const at = (radius: number, angle: number): Pt => {
    const [px, py] = polar(radius, angle);
    return [x + px, y + py * squash];
  };
  const hull: Pt[] = [];
  let d = '';
  tips.forEach(({ angle, far }, i) => {
    const next = tips[(i + 1) % count];
    const end = next.angle + (i === count - 1 ? TURN : 0);
    const points = [
      at(length * heart, angle + (end - angle) * 0.3),
      at(length * heart, end - (end - angle) * 0.3),
      at(next.far, end),
    ];
    if (i === 0) d = `M${pair(at(far, angle))}`;
    d += `C${points.map(pair).join(' ')}`;
    hull.push(...points);
  });
  return new Path(`${d}Z`, hull);
}

const pair = ([x, y]: Pt): string => `${n(x)} ${n(y)}`;

/** The trace of a blade: pointed at both ends, bent to one side. */
export function cut(x: number, y: number, angle: number, length: number, width: number, bend = 0): Path {
  const along = polar(length / 2, angle);
  const [nx, ny] = polar(1, angle + Math.PI / 2);
  const a: Pt = [x - along[0], y - along[1]];
  const b: Pt = [x + along[0], y + along[1]];
  const side = (far: number): Pt => [x + nx * far, y + ny * far];
  const [upper, lower] = [side(bend + width), side(bend - width)];
  return new Path(`M${pair(a)}Q${pair(upper)} ${pair(b)}Q${pair(lower)} ${pair(a)}Z`, [
    a,
    b,
    side((bend + width) / 2),
    side((bend - width) / 2),
  ]);
}

/** A ring of several strokes, with gaps between them. */
export function brokenRing(radius: number, width: number, seed: number, gap: number, squash = 1): Path[] {
  const dice = new Dice(seed);
  const count = 4;
  return Array.from({ length: count }, (_, i) => {
    const from = ((i + dice.between(-0.15, 0.15)) / count) * TURN;
    const reach = (TURN / count) * Math.max(0.12, 1.35 - gap * dice.between(0.8, 1.3));
    return arc(
      radius * dice.between(0.94, 1.06),
      from,
      from + reach,
      width * dice.between(0.6, 1.2),
      0,
      0,
      squash,
    );
  });
}

/** A splinter with three corners. */
export function splinter(x: number, y: number, size: number, turn: number): Path {
  return Path.polygon([
    polar(size, turn, x, y),
    polar(size * 0.5, turn + 2, x, y),
    polar(size * 0.6, turn + 3.9, x, y),
  ]);
}

/** A bolt of lightning between two points. */
export function bolt(from: Pt, to: Pt, width: number, seed: number, jag = 0.16): Path {
  const dice = new Dice(seed);
  const [dx, dy] = [to[0] - from[0], to[1] - from[1]];
  const count = Math.max(4, Math.round(Math.hypot(dx, dy) / 13));
  const spine = Array.from({ length: count + 1 }, (_, i): Pt => {
    const off = i === 0 || i === count ? 0 : dice.between(-jag, jag);
    const share = (i + (i % count === 0 ? 0 : dice.between(-0.3, 0.3))) / count;
    return [from[0] + dx * share - dy * off, from[1] + dy * share + dx * off];
  });
  const length = Math.hypot(dx, dy) || 1;
  const edge = (side: number) =>
    spine.map(([x, y], i): Pt => {
      const w = side * width * (1 - i / count) ** 0.6;
      return [x - (dy / length) * w, y + (dx / length) * w];
    });
  return Path.polygon([...edge(1), ...edge(-1).reverse()]);
}

/** A flame that rises from its foot. */
export function flame(x: number, y: number, width: number, height: number, lean: number): Path {
  const top: Pt = [x + lean, y - height];
  const hull: Pt[] = [
    [x - width, y],
    [x + width, y],
    [x - width, y - height * 0.4],
    [x + width, y - height * 0.4],
    top,
    [x, y + width * 0.5],
  ];
  const d =
    `M${pair(top)}C${pair([x + lean * 0.1, y - height * 0.62])} ${pair([x + width * 1.25, y - height * 0.42])} ${pair([x + width * 0.8, y - height * 0.08])}` +
    `Q${pair([x, y + width * 0.8])} ${pair([x - width * 0.8, y - height * 0.08])}` +
    `C${pair([x - width * 1.2, y - height * 0.36])} ${pair([x - width * 0.1 + lean * 0.5, y - height * 0.52])} ${pair(top)}Z`;
  return new Path(d, [...hull, [x + width * 1.25, y], [x - width * 1.25, y]]);
}

/** A crystal that grows out of a point, and its lit facet. */
export function crystal(from: Pt, angle: number, length: number, width: number): [body: Path, facet: Path] {
  const at = (along: number, aside: number): Pt => {
    const [x, y] = polar(along, angle, from[0], from[1]);
    const [nx, ny] = polar(aside, angle + Math.PI / 2);
    return [x + nx, y + ny];
  };
  const tip = at(length, 0);
  return [
    Path.polygon([
      at(0, -width * 0.6),
      at(length * 0.72, -width),
      tip,
      at(length * 0.62, width),
      at(0, width * 0.6),
    ]),
    Path.polygon([at(0, -width * 0.6), at(length * 0.72, -width), tip, at(length * 0.66, -width * 0.1)]),
  ];
}

/** Light without an edge. */
export function glow(ink: Ink, x: number, y: number, radius: number, color: string, alpha = 0.6): void {
  const id = `g${n(x)}${n(y)}${n(radius)}${color.slice(1)}`.replace(/[.-]/g, '_');
  ink.raw(
    `<radialGradient id="${id}"><stop stop-color="${color}" stop-opacity="${n(alpha)}"/>` +
      `<stop offset=".45" stop-color="${color}" stop-opacity="${n(alpha * 0.38)}"/>` +
      `<stop offset="1" stop-color="${color}" stop-opacity="0"/></radialGradient>` +
      `<circle cx="${n(x)}" cy="${n(y)}" r="${n(radius)}" fill="url(#${id})"/>`,
    [
      [x - radius, y - radius],
      [x + radius, y + radius],
    ],
  );
}
