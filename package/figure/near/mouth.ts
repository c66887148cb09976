import { type Ink, mix, type Path, type Pt, tone } from '../../art/Ink';
import { isYoung } from '../features';
import type { Look } from '../Look';
import type { Mien } from '../mien';
import type { Space } from '../Space';
import { type Pen, penOn } from './pen';

const [THROAT, TEETH, TONGUE] = ['#3c0d18', '#f8f1e4', '#b8483e'];

/** Closed mouths, from the corner nearer to the viewer. */
const SHUT = {
  line: [
    [4.1, 5],
    [5.5, 4.95],
    [6.7, 5.1],
    [7.8, 4.9],
  ],
  smirk: [
    [3.2, 4],
    [4.6, 5],
    [6.4, 5.2],
    [7.7, 5],
  ],
  frown: [
    [3.9, 5.9],
    [5, 5],
    [6.6, 4.75],
    [7.9, 5.5],
  ],
} as const satisfies Record<string, readonly Pt[]>;

interface Opening {
  /** Both lips, each from the near corner to the far one. */
  readonly upper: readonly Pt[];
  readonly lower: readonly Pt[];
  /** The teeth are pressed together. */
  readonly bite?: boolean;
}

const OPEN: Readonly<Record<Exclude<Mien['mouth'], keyof typeof SHUT>, (drop: number) => Opening>> = {
  open: (drop) => ({
    upper: [
      [3.9, 4.9],
      [4.7, 3.9],
      [6.2, 3.8],
      [7.2, 3.9],
      [7.9, 4.6],
    ],
    lower: [
      [4, 6 + drop * 0.3],
      [5, 6 + drop * 0.9],
      [6.6, 6.1 + drop * 0.9],
      [7.8, 5.6 + drop * 0.5],
    ],
  }),
  laugh: (drop) => ({
    upper: [
      [2.8, 3.6],
      [4.4, 4.1],
      [6.4, 4.2],
      [8.1, 3.6],
    ],
    lower: [
      [3.4, 5],
      [4.8, 5.7 + drop * 0.7],
      [6.5, 5.9 + drop * 0.75],
      [7.8, 5 + drop * 0.3],
    ],
  }),
  grin: () => ({
    upper: [
      [2.9, 3.9],
      [4.6, 4.6],
      [6.5, 4.7],
      [8, 4.1],
    ],
    lower: [
      [3.6, 5],
      [5, 6],
      [6.7, 6],
      [7.8, 5.1],
    ],
    bite: true,
  }),
  clenched: () => ({
    upper: [
      [3.7, 5.1],
      [4.4, 4.1],
      [5.7, 4.1],
      [6.9, 4.3],
      [7.8, 4.4],
    ],
    lower: [
      [4, 6.1],
      [5.4, 6],
      [6.8, 5.9],
      [7.7, 5.5],
    ],
    bite: true,
  }),
  gasp: (drop) => ({
    upper: [
      [4.2, 5],
      [5.4, 4.2],
      [7.4, 4.5],
    ],
    lower: [
      [4.6, 6 + drop * 0.6],
      [6.2, 6.2 + drop * 0.7],
      [7.5, 5.6 + drop * 0.3],
    ],
    bite: true,
  }),
};

export function drawMouthNear(
  ink: Ink,
  head: Space,
  look: Look,
  mien: Mien,
  lips = look.features?.lips,
): void {
  const { mouth: kind, jaw } = mien;
  const features = look.features ?? {};
  const { old } = features;
  const depth = old ? 1.1 : isYoung(features) ? 0.62 : 0.95;
  const skin = tone(look.skin);
  const dark = mix(look.skin, '#1c0810', 0.86);
  const line = penOn(ink, head, dark);
  const rouge = lips ?? mix(look.skin, '#8a2430', 0.34);
  if (kind === 'line' || kind === 'smirk' || kind === 'frown') {
    const seam: readonly Pt[] = SHUT[kind];
    const [corner, , middle, end] = seam;
    const full = lips ? 0.85 : 0.5;
    const shape: Pt[] = [
      corner,
      [5.4, middle[1] - full],
      [6.7, middle[1] - full * 0.7],
      [7.2, middle[1] - full],
      end,
      [6.9, middle[1] + full * 1.2],
      [5.4, middle[1] + full],
    ];
    ink.flat(head.blob(shape, 0.14), rouge, lips ? 1 : 0.75);
    line(seam, 0.62);
    line(
      [
        [corner[0] - 0.1, corner[1] - 0.5],
        [corner[0] - 0.3, corner[1] + 0.1],
        [corner[0], corner[1] + 0.6],
      ],
      0.4,
    );
    line(
      [
        [5.3, middle[1] + 1.5],
        [6.3, middle[1] + 1.7],
        [7.1, middle[1] + 1.4],
      ],
      0.5,
      0.6,
      skin.line,
    );
    if (kind === 'smirk' || old) fold(line, corner, skin.line, depth);
    return;
  }
  const { upper, lower, bite } = OPEN[kind](jaw);
  const opening = [...upper, ...[...lower].reverse()];
  const around = opening.map(([x, y]): Pt => [6 + (x - 6) * 1.1, y + (y > 5 ? 0.55 : -0.45)]);
  ink.flat(head.blob(around, 0.12), rouge, lips ? 1 : 0.75);
  const hole = head.blob(opening, 0.1);
  ink.flat(hole, THROAT);
  if (bite) bitten(ink, head, hole, upper, lower, dark);
  else bared(ink, head, hole, upper, lower);
  // The upper lip is a heavy line, the lower one thin.
  line(upper, 0.62);
  line(lower, 0.42);
  line(
    [
      [4.9, lower[1][1] + 1.1],
      [6, lower[1][1] + 1.35],
      [7, lower[1][1] + 1],
    ],
    0.55,
    0.6,
    skin.line,
  );
  fold(line, upper[0], skin.line, depth);
}

/** Draws the fold that runs from the nose round the corner of a moving mouth. */
function fold(line: Pen, [x, y]: Pt, color: string, depth: number): void {
  line(
    [
      [5, 2.9],
      [x - 0.3, y - 0.9],
      [x - 1, y + 0.6],
      [x - 0.7, y + 1.9],
    ],
    0.5 * depth,
    0.85 * depth,
    color,
  );
}

/** Draws two rows of teeth that meet. The line in each gap is shorter than the tooth. */
function bitten(
  ink: Ink,
  head: Space,
  hole: Path,
  upper: readonly Pt[],
  lower: readonly Pt[],
  dark: string,
): void {
  ink.flat(hole, TEETH);
  const seam = [0, 0.35, 0.7, 1].map((share): Pt => {
    const [a, b] = [along(upper, share), along(lower, share)];
    return [(a[0] + b[0]) / 2, a[1] * 0.42 + b[1] * 0.58];
  });
  ink.within(hole, head.blob([...seam, [9, 9], [3, 9]], 0.08), '#b8a8b0', 0.7);
  ink.within(
    hole,
    head.band(
      upper,
      upper.map(() => 0.3),
      false,
    ),
    '#5a3040',
    0.4,
  );
  for (const share of [0.2, 0.38, 0.55, 0.72, 0.87]) {
    const [a, b] = [along(upper, share), along(lower, share)];
    ink.stroke(
      [head.at(a[0], a[1] + 0.1), head.at((a[0] + b[0]) / 2, (a[1] + b[1]) / 2), head.at(b[0], b[1] - 0.3)],
      dark,
      0.17 * head.size,
      0.7,
    );
  }
  ink.stroke(head.all(seam), dark, 0.3 * head.size);
}

/** Draws the upper teeth, the tongue, and the tips of the lower teeth. */
function bared(ink: Ink, head: Space, hole: Path, upper: readonly Pt[], lower: readonly Pt[]): void {
  const low = Math.max(...lower.map(([, y]) => y));
  ink.within(hole, head.ellipse(6, low - 0.2, 1.7, 1.2), TONGUE);
  ink.within(hole, head.ellipse(5.7, low - 0.7, 0.7, 0.3), mix(TONGUE, '#ffffff', 0.3));
  ink.within(
    hole,
    head.band(
      upper.map(([x, y]): Pt => [x, y + 0.4]),
      upper.map((_, i) => (i % (upper.length - 1) ? 0.62 : 0.3)),
      false,
    ),
    TEETH,
  );
  ink.within(
    hole,
    head.band(
      lower.map(([x, y]): Pt => [x, y - 0.05]),
      lower.map(() => 0.3),
      false,
    ),
    mix(TEETH, '#7a5a68', 0.35),
  );
}

/** Returns the point at a share of a line. */
function along(points: readonly Pt[], share: number): Pt {
  const place = share * (points.length - 1);
  const i = Math.min(points.length - 2, Math.floor(place));
  const [[ax, ay], [bx, by]] = [points[i], points[i + 1]];
  return [ax + (bx - ax) * (place - i), ay + (by - ay) * (place - i)];
}
