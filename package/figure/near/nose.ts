import { type Ink, mix, type Path, type Pt, tone } from '../../art/Ink';
import { type Features, isYoung } from '../features';
import type { Look } from '../Look';
import type { Space } from '../Space';
import { penOn } from './pen';
import { shadeOn } from './planes';

interface Shape {
  readonly tip: Pt;
  /** How far the bridge stands out half-way down, or below 0 how far it falls in. */
  readonly hump: number;
  /** How broad the wings are. */
  readonly wing: number;
  /** How round the tip is. */
  readonly ball: number;
}

const SHAPES: Readonly<Record<NonNullable<Features['nose']>, Shape>> = {
  snub: { tip: [8.5, 1.6], hump: -0.4, wing: 0.8, ball: 0.6 },
  straight: { tip: [8.7, 2.2], hump: 0.05, wing: 0.8, ball: 0.5 },
  long: { tip: [9.3, 2.8], hump: 0.2, wing: 0.8, ball: 0.5 },
  broad: { tip: [8.9, 2.1], hump: 0, wing: 1.35, ball: 0.85 },
  hooked: { tip: [9.3, 2.9], hump: 1, wing: 0.9, ball: 0.4 },
  bulb: { tip: [9.5, 2.1], hump: -0.3, wing: 1.2, ball: 1.25 },
  flat: { tip: [8.2, 1.9], hump: -0.3, wing: 1.25, ball: 0.7 },
  sharp: { tip: [10, 2.3], hump: 0.15, wing: 0.6, ball: 0.2 },
};

export interface Nose extends Shape {
  outline(head: Space): Path;
}

export function noseOf(features: Features): Nose {
  const full = SHAPES[features.nose ?? 'straight'];
  // Young faces have a smaller nose.
  const { tip, wing, ball } = full;
  const shape = isYoung(features)
    ? { ...full, tip: [tip[0] - 0.25, tip[1] - 0.25] as const, wing: wing * 0.75, ball: ball * 0.85 }
    : full;
  return {
    ...shape,
    outline: (head) => head.blob([...ridge(shape), ...under(shape), [5.6, 1.6], [5.8, -0.8]], 0.13),
  };
}

/** The line from between the eyes to the tip. */
const ridge = ({ tip: [x, y], hump, ball }: Shape): Pt[] => [
  [6.15, -1.5],
  [6.3 + (x - 6.3) * 0.24 + hump * 0.7, -1 + (y + 1) * 0.4],
  [6.3 + (x - 6.3) * 0.74 + hump * 0.5, -1 + (y + 1) * 0.7 - ball * 0.3],
  [x, y],
];

/** The line from the tip back to the wing nearer to the viewer. */
const under = ({ tip: [x, y], wing, ball }: Shape): Pt[] => [
  [x - 0.5, y + 0.5 + ball * 0.5],
  [7.3, y + 0.9],
  [6.3 - wing * 0.5, y + 0.8],
  [5.9 - wing, y + 0.1],
];

/** The dark part of a nose: its side in light from the front, its bridge in light from below. */
const unlit = ([x, y]: Pt, isBelow: boolean): Pt[] =>
  isBelow
    ? [
        [5.8, -2],
        [7.4, -2],
        [x + 1, y - 0.4],
        [x - 1.4, y - 0.5],
        [6, y - 0.4],
      ]
    : [
        [6.1, -1.2],
        [x - 1.5, y - 0.7],
        [x - 1, y + 0.4],
        [x - 0.4, y + 0.8],
        [7, y + 1.6],
        [4, y + 1.4],
        [5, 0],
      ];

export function drawNose(ink: Ink, head: Space, nose: Nose, { skin, features = {} }: Look): void {
  const { tip, wing, ball } = nose;
  const [x, y] = tip;
  const colors = tone(skin);
  const whole = nose.outline(head);
  ink.flat(whole, colors.base);
  if (features.rosy)
    ink.within(whole, head.ellipse(x - 0.4, y, 1.2 + ball * 0.4), mix(skin, '#d83a2a', 0.5), 0.6);
  const { dark, depth } = shadeOn(ink, skin, features);
  ink.within(whole, ink.light[0] < 0 ? whole : head.blob(unlit(tip, ink.light[1] > 0), 0.08), dark, depth);
  ink.flat(
    head.ellipse(x - 0.75 - ball * 0.1, y - 0.35 - ball * 0.25, 0.25 + ball * 0.14, 0.34 + ball * 0.1),
    colors.light,
    0.9,
  );
  const line = penOn(ink, head, colors.line);
  // A thin line for the bridge, which stands out only against the far cheek, and a heavy one for the tip.
  line(ridge(nose), 0.34);
  line(
    [
      [x, y - 0.3],
      [x - 0.2, y + 0.5 + ball * 0.3],
      [7.5, y + 1],
    ],
    0.62,
  );
  line(
    [
      [5.9 - wing * 0.6, y - 0.7],
      [5.8 - wing, y + 0.1],
      [6.1 - wing * 0.7, y + 0.9],
      [6.5, y + 0.7],
    ],
    0.5,
  );
  ink.flat(
    head.blob(
      [
        [6.4, y + 0.75],
        [6.9, y + 0.4],
        [7.4, y + 0.7],
        [7, y + 0.95],
      ],
      0.16,
    ),
    colors.line,
  );
}
