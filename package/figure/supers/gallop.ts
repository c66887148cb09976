import { along } from '../../art/forms';
import { type Ink, mix, Path, type Pt, tone } from '../../art/Ink';
import { dyesOf } from './dyes';
import { type Field, type Form, on } from './Field';
import type { Limb } from './limbs';

const DARK = '#2a1c20';

/**
 * Three drawings of a gallop: stretched out, gathered under the belly, pushing off. A leg swings from -1, back, to 1,
 * ahead.
 */
const STRIDES = [
  { lift: 0.05, fore: [1, 0.65], hind: [-1, -0.6] },
  { lift: -0.02, fore: [-0.8, -0.3], hind: [0.9, 0.5] },
  { lift: 0.02, fore: [0.2, 0.9], hind: [-0.2, 0.4] },
] as const;

/** The parts that all galloping forms share: four legs, and how trunk and head move with them. */
function galloping(field: Field) {
  const at = on(field);
  const { height, step, grown, peak } = field;
  const h = height * (0.75 + 0.25 * grown);
  const { lift, fore, hind } = STRIDES[step % 3];
  const spot = (x: number, y: number) => at(x - 0.12 + grown * 0.12, (y + lift) * (0.54 + 0.36 * grown));
  const toss = (peak ? 0.05 : 0) - lift;
  const head = (x: number, y: number) => spot(x, y + toss * (0.4 + x * 2));
  const thick = (...shares: number[]) => shares.map((share) => share * h);
  /** A leg from the hip over the knee to the hoof. When it swings far, it leaves the ground. */
  const leg = (x: number, swing: number, fat: number, far = false): Limb => {
    const raised = Math.max(0, Math.abs(swing) - 0.5) * 0.3;
    return {
      far,
      smooth: true,
      spine: [
        spot(x, 0.42),
        spot(x + swing * 0.05 + 0.01, 0.28),
        at(x + swing * 0.13 - 0.015, 0.16 + raised),
        at(x + swing * 0.2, 0.045 + raised),
      ],
      widths: thick(fat, fat * 0.8, fat * 0.42, fat * 0.4),
    };
  };
  const [foreLeg, hindLeg] = [leg(0.04, fore[0], 0.12), leg(-0.33, hind[0], 0.15)];
  return {
    size: h / 100,
    spot,
    head,
    thick,
    farLegs: [leg(0.08, fore[1], 0.1, true), leg(-0.28, hind[1], 0.12, true)],
    foreLeg,
    hindLeg,
    /** Draws the hooves of the near legs. */
    hooves: (ink: Ink, color: string) => {
      for (const { spine, widths } of [foreLeg, hindLeg]) {
        const [[kx, ky], [x, y]] = spine.slice(-2);
        const [r, turn] = [widths[3] * 1.05, Math.atan2(y - ky, x - kx)];
        const foot = along(x, y, turn, r);
        const hoof = [foot(-0.3, -0.9), foot(0.8, -1.1), foot(0.8, 1.1), foot(-0.3, 0.9)];
        ink.shape(Path.polygon(hoof), tone(color), { line: 1.4 });
      }
    },
    /** Hair that stands up along a line, each tuft a little further back than its root. */
    mane: (roots: readonly Pt[], long: number, place = spot): Limb[] =>
      roots.map(([x, y], i) => ({
        smooth: true,
        spine: [
          place(x + 0.04, y - 0.07),
          place(x, y + long * 0.3),
          place(x - 0.07, y + long * (i % 2 ? 0.7 : 1)),
        ],
        widths: thick(0.05, 0.036, 0.002),
      })),
  };
}

function roundEye(ink: Ink, [x, y]: Pt, size: number, tall: number, glint: number): void {
  ink
    .flat(Path.circle(x, y, 4 * size, tall * size), DARK)
    .flat(Path.circle(x + size, y - 1.6 * size, glint * size), '#ffffff');
}

/** A boar that charges and tosses its head. The target is seen below its tusks. */
export const boar: Form = (field) => {
  const { peak, look } = field;
  const { size: s, spot, head, thick, farLegs, foreLeg, hindLeg, hooves, mane } = galloping(field);
  const { deep, accent } = dyesOf(look);
  const gape = peak ? 0.05 : 0;
  return {
    limbs: [
      ...farLegs,
      {
        far: true,
        smooth: true,
        spine: [head(0.17, 0.78), head(0.13, 0.9), head(0.08, 0.97)],
        widths: thick(0.06, 0.05, 0.004),
      },
      {
        smooth: true,
        spine: [spot(-0.42, 0.5), spot(-0.49, 0.62), spot(-0.46, 0.74)],
        widths: thick(0.03, 0.02, 0.012),
      },
      ...mane(
        [
          [-0.34, 0.64],
          [-0.26, 0.71],
          [-0.18, 0.78],
          [-0.1, 0.83],
          [-0.03, 0.86],
          [0.04, 0.86],
          [0.11, 0.84],
        ],
        0.09,
      ),
      { spine: [spot(-0.4, 0.44), spot(-0.26, 0.5), spot(-0.1, 0.56)], widths: thick(0.17, 0.22, 0.25) },
      hindLeg,
      { spine: [spot(-0.12, 0.57), spot(0.01, 0.6), spot(0.1, 0.6)], widths: thick(0.26, 0.29, 0.24) },
      foreLeg,
      // The lower jaw first: the upper lies over it.
      {
        spine: [head(0.2, 0.5), head(0.3, 0.47 - gape), head(0.4, 0.48 - gape)],
        widths: thick(0.11, 0.075, 0.04),
      },
      {
        spine: [head(0.14, 0.64), head(0.24, 0.65), head(0.34, 0.6), head(0.45, 0.59)],
        widths: thick(0.2, 0.19, 0.12, 0.085),
      },
      {
        smooth: true,
        spine: [head(0.14, 0.74), head(0.08, 0.88), head(0.01, 0.96)],
        widths: thick(0.06, 0.065, 0.004),
      },
    ],
    over: (ink) => {
      hooves(ink, deep);
      const [ex, ey] = head(0.265, 0.7);
      const eye = [
        [ex - 8 * s, ey - 5 * s],
        [ex + 8 * s, ey + 2 * s],
        [ex - 2 * s, ey + 5 * s],
      ] as const;
      ink.shape(Path.polygon(eye), tone(mix(accent, '#ffffff', 0.2)), { line: 1.5 });
      ink.flat(Path.circle(ex, ey + s, 1.8 * s, 2.4 * s), deep);
      ink.stroke([head(0.2, 0.8), head(0.26, 0.775), head(0.33, 0.7)], deep, 6 * s);
      const [sx, sy] = head(0.48, 0.59);
      ink.shape(Path.circle(sx, sy, 4.6 * s, 8.6 * s), tone(mix(accent, '#ffffff', 0.45)), { line: 1.5 });
      for (const y of [-3, 3.2]) ink.flat(Path.circle(sx + 0.8 * s, sy + y * s, 1.5 * s, 2 * s), deep);
      for (const x of [0.4, 0.435])
        ink.stroke([head(x, 0.67), head(x - 0.012, 0.62), head(x, 0.58)], deep, 2.6 * s);
      for (const [x, size] of [
        [0.4, 0.8],
        [0.31, 1.15],
      ]) {
        const [tx, ty] = head(x, 0.5);
        const tusk: Pt[] = [
          [tx - 4 * s * size, ty + 2 * s],
          [tx + 7 * s * size, ty],
          [tx + 12 * s * size, ty - 9 * s * size],
          [tx + 9 * s * size, ty - 21 * s * size],
        ];
        ink.shape(Path.band(tusk, [3 * s, 4.4 * s, 3.4 * s, 0.4]), tone('#fff6e0'), { line: 1.5 });
      }
    },
  };
};

/** A dog as large as a stable, with only one ear left. */
export const hound: Form = (field) => {
  const { peak, look } = field;
  const { size: s, spot, head, thick, farLegs, foreLeg, hindLeg } = galloping(field);
  const { deep, accent } = dyesOf(look);
  const bite = peak ? 0.06 : 0;
  return {
    limbs: [
      ...farLegs,
      {
        spine: [spot(-0.36, 0.5), spot(-0.46, 0.66), spot(-0.46, 0.82), spot(-0.4, 0.95)],
        widths: thick(0.06, 0.09, 0.08, 0.02),
      },
      { spine: [spot(-0.38, 0.44), spot(-0.24, 0.47), spot(-0.1, 0.5)], widths: thick(0.15, 0.17, 0.2) },
      hindLeg,
      { spine: [spot(-0.12, 0.52), spot(0, 0.56), spot(0.1, 0.66)], widths: thick(0.22, 0.25, 0.18) },
      foreLeg,
      // The lower jaw first: the beard of the upper one hangs over it.
      {
        spine: [head(0.16, 0.6), head(0.26, 0.55 - bite), head(0.36, 0.54 - bite)],
        widths: thick(0.1, 0.08, 0.05),
      },
      { spine: [head(0.1, 0.76), head(0.19, 0.75), head(0.27, 0.71)], widths: thick(0.17, 0.18, 0.13) },
      {
        spine: [head(0.22, 0.67), head(0.32, 0.65 + bite), head(0.42, 0.66 + bite)],
        widths: thick(0.12, 0.11, 0.085),
      },
      {
        smooth: true,
        spine: [head(0.13, 0.84), head(0.08, 0.96), head(0.12, 1.06)],
        widths: thick(0.09, 0.07, 0.004),
      },
    ],
    over: (ink) => {
      const collar = [head(0.05, 0.85), head(0.105, 0.68), head(0.115, 0.5)];
      ink.shape(Path.band(collar, [4 * s, 5 * s, 4 * s]), tone(accent), { line: 1.4 });
      if (peak) {
        const tongue = [head(0.28, 0.56), head(0.36, 0.5), head(0.37, 0.34)];
        ink.shape(Path.band(tongue, [3 * s, 4.6 * s, 3.4 * s], true), tone('#f0687c'), { line: 1.2 });
      }
      const [nx, ny] = head(0.465, 0.7 + bite);
      ink.shape(Path.circle(nx, ny, 6.4 * s, 5.6 * s), tone(DARK), { line: 1.2 });
      ink.flat(Path.circle(nx + s, ny - 2.4 * s, 2 * s, 1.2 * s), '#ffffff');
      roundEye(ink, head(0.235, 0.8), s, 5, 1.5);
      ink.stroke([head(0.17, 0.86), head(0.22, 0.91), head(0.29, 0.84)], deep, 7 * s);
    },
  };
};

/** An ox that charges, horns first, with a ring through its nose. */
export const ox: Form = (field) => {
  const { peak } = field;
  const { size: s, spot, head, thick, farLegs, foreLeg, hindLeg, hooves, mane } = galloping(field);
  return {
    limbs: [
      ...farLegs,
      {
        smooth: true,
        spine: [spot(-0.38, 0.6), spot(-0.48, 0.62), spot(-0.47, 0.8)],
        widths: thick(0.025, 0.02, 0.015),
      },
      ...mane(
        [
          [-0.41, 0.78],
          [-0.42, 0.86],
        ],
        0.07,
      ),
      { spine: [spot(-0.38, 0.48), spot(-0.24, 0.52), spot(-0.08, 0.58)], widths: thick(0.17, 0.2, 0.24) },
      hindLeg,
      { spine: [spot(-0.12, 0.62), spot(0.01, 0.66), spot(0.12, 0.62)], widths: thick(0.26, 0.29, 0.2) },
      foreLeg,
      {
        smooth: true,
        spine: [head(0.17, 0.76), head(0.1, 0.8), head(0.04, 0.76)],
        widths: thick(0.03, 0.055, 0.01),
      },
      { spine: [head(0.17, 0.7), head(0.27, 0.65), head(0.38, 0.54)], widths: thick(0.16, 0.145, 0.1) },
      ...mane(
        [
          [0.2, 0.82],
          [0.25, 0.82],
        ],
        0.08,
        head,
      ),
    ],
    under: (ink) => {
      const horn = [head(0.24, 0.76), head(0.36, 0.82), head(0.39, 0.98)];
      ink.shape(Path.band(horn, [6 * s, 5 * s, 0.6]), tone('#c8b894'), { line: 1.4 });
    },
    over: (ink) => {
      hooves(ink, '#4a3a38');
      const horn = [head(0.19, 0.78), head(0.28, 0.83), head(0.42, 0.83), head(0.48, 1)];
      ink.shape(Path.band(horn, [6.6 * s, 7 * s, 5.2 * s, 0.6]), tone('#fff1d0'), {
        line: 1.6,
        lit: [2, -2],
      });
      roundEye(ink, head(0.28, 0.69), s, 4.6, 1.4);
      ink.stroke([head(0.21, 0.76), head(0.28, 0.765), head(0.34, 0.69)], DARK, 6 * s);
      const [nx, ny] = head(0.42, 0.49);
      ink.shape(Path.circle(nx, ny, 8 * s, 9 * s), tone('#e8b4a0'), { line: 1.5 });
      ink.flat(Path.circle(nx + 3 * s, ny - 2 * s, 2 * s, 2.6 * s), DARK);
      const ring = Path.circle(nx + 4 * s, ny + (peak ? 5 : 8) * s, 5 * s);
      ink.line(ring, DARK, 4.4 * s).line(ring, '#f2c23c', 2.4 * s);
    },
  };
};
