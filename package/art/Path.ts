export type Pt = readonly [x: number, y: number];

/** SVG path text with the points that enclose it. */
export class Path {
  constructor(
    readonly d: string,
    readonly hull: readonly Pt[],
    private readonly corners: readonly Pt[] = hull,
  ) {}

  /** The diameter of a circle, or twice the width of a long band. */
  get thickness(): number {
    let [area, round] = [0, 0];
    this.corners.forEach(([x, y], i) => {
      const [px, py] = this.corners.at(i - 1) as Pt;
      area += px * y - x * py;
      round += Math.hypot(x - px, y - py);
    });
    return (Math.abs(area) * 2) / (round || 1);
  }

  static polygon(points: readonly Pt[]): Path {
    return new Path(`M${points.map(([x, y]) => `${n(x)} ${n(y)}`).join('L')}Z`, points);
  }

  static open(points: readonly Pt[]): Path {
    return new Path(`M${points.map(([x, y]) => `${n(x)} ${n(y)}`).join('L')}`, points);
  }

  /** A smooth closed shape through the points. */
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

  /** A band along a line with a half-width for each point: limbs, hair, cloth, blades. */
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

/** Adds a point near each end of a straight band. Curves between points that are far apart would overshoot. */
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
  return new Path(closed ? `${d}Z` : d, hull, points);
}

/** Formats a number for SVG text, rounded to two decimals. */
export function n(value: number): string {
  return String(Math.round(value * 100) / 100);
}
