import { mix, Path, tone } from '../../art/Ink';
import { type Form, on } from './Field';
import { dyesOf, type Limb } from './matter';

/** A boar that lowers its head and charges. */
export const boar: Form = (field) => {
  const at = on(field);
  const { height, step, grown, peak, look } = field;
  const h = height * (0.75 + 0.25 * grown);
  const gallop = [0, 0.05, -0.04][step % 3];
  const toss = peak ? 0.1 : 0;
  const spot = (x: number, y: number) => at(x - 0.12 + grown * 0.12, y * (0.6 + 0.4 * grown));
  const head = (x: number, y: number) => spot(x, y + toss * (0.4 + x) + gallop * 0.3);
  const thick = (...shares: number[]) => shares.map((share) => share * h);
  const { deep, accent } = dyesOf(look);
  const leg = (x: number, reach: number, far = false): Limb => ({
    far,
    spine: [spot(x, 0.34), spot(x + reach * 0.4, 0.2), spot(x + reach, 0.06)],
    widths: thick(0.11, 0.075, 0.05),
  });
  return {
    limbs: [
      leg(-0.02, -0.08 - gallop, true),
      leg(-0.3, 0.06 + gallop, true),
      {
        far: true,
        spine: [head(-0.02, 0.74), head(-0.03, 0.86), head(0.01, 0.96)],
        widths: thick(0.07, 0.06, 0.015),
      },
      {
        spine: [at(-0.5, 0.2), spot(-0.4, 0.34), spot(-0.26, 0.48), spot(-0.06, 0.58)],
        widths: thick(0.04, 0.12, 0.23, 0.28),
      },
      { spine: [spot(-0.06, 0.58), head(0.08, 0.54), head(0.2, 0.46)], widths: thick(0.28, 0.25, 0.2) },
      { spine: [head(0.2, 0.44), head(0.31, 0.38), head(0.41, 0.36)], widths: thick(0.18, 0.13, 0.1) },
      { spine: [head(0.07, 0.72), head(0.05, 0.86), head(0.1, 0.97)], widths: thick(0.08, 0.07, 0.015) },
      leg(0.04, 0.1 + gallop),
      leg(-0.3, -0.08 - gallop),
      ...(peak
        ? [{ spine: [head(0.14, 0.3), head(0.24, 0.2), head(0.34, 0.17)], widths: thick(0.1, 0.07, 0.04) }]
        : []),
    ],
    over: (ink) => {
      const s = h / 100;
      const [ex, ey] = head(0.19, 0.54);
      ink.shape(
        Path.polygon([
          [ex - 9 * s, ey - 6 * s],
          [ex + 8 * s, ey + 2 * s],
          [ex - 4 * s, ey + 5 * s],
        ]),
        tone(accent),
        { line: 1.4 },
      );
      const [sx, sy] = head(0.455, 0.37);
      ink.shape(Path.circle(sx, sy, 5 * s, 9.5 * s), tone(mix(accent, '#ffffff', 0.45)), { line: 1.5 });
      for (const y of [-3.4, 3.4]) ink.flat(Path.circle(sx + 0.6 * s, sy + y * s, 1.5 * s, 2.2 * s), deep);
      ink.line(Path.stroke([head(0.4, 0.27), head(0.3, 0.26), head(0.22, 0.3)]), deep, 1.8);
      for (const [x, size] of [
        [0.33, 1],
        [0.26, 0.8],
      ]) {
        const [tx, ty] = head(x, 0.27);
        ink.shape(
          Path.band(
            [
              [tx, ty],
              [tx + 9 * s * size, ty - 2 * s],
              [tx + 13 * s * size, ty - 17 * s * size],
            ],
            [3.6 * s, 3.4 * s, 0.4],
          ),
          tone('#fff6e0'),
          { line: 1.4 },
        );
      }
    },
  };
};

/** A dragon without legs: it rises in loops and comes down with its mouth open. */
export const serpent: Form = (field) => {
  const at = on(field);
  const { height, step, grown, peak, look } = field;
  const up = 0.45 + 0.55 * grown;
  const spot = (x: number, y: number) => at(x, y * up + Math.sin(step * 2.1 + x * 8) * 0.018);
  const bite = peak ? 0.05 : 0;
  const thick = (...shares: number[]) => shares.map((share) => share * height * (0.7 + 0.3 * grown));
  const { accent, core, deep } = dyesOf(look);
  const spike = (x: number, y: number, dx: number, dy: number, fat: number): Limb => ({
    spine: [spot(x, y), spot(x + dx * 0.5, y + dy * 0.7), spot(x + dx, y + dy)],
    widths: thick(fat, fat * 0.7, 0.004),
  });
  return {
    limbs: [
      {
        far: true,
        spine: [
          at(-0.5, 0.02),
          spot(-0.48, 0.34),
          spot(-0.38, 0.6),
          spot(-0.26, 0.5),
          spot(-0.2, 0.24),
          at(-0.16, 0.02),
        ],
        widths: thick(0.02, 0.06, 0.08, 0.09, 0.1, 0.1),
      },
      spike(-0.19, 0.62, -0.07, 0.1, 0.045),
      spike(-0.1, 0.76, -0.06, 0.13, 0.05),
      spike(0.02, 0.84, -0.06, 0.13, 0.05),
      {
        spine: [at(-0.36, 0.02), spot(-0.28, 0.28), spot(-0.16, 0.56), spot(-0.02, 0.7), spot(0.12, 0.68)],
        widths: thick(0.11, 0.13, 0.14, 0.13, 0.13),
      },
      spike(0.14, 0.78, -0.1, 0.2, 0.045),
      spike(0.2, 0.8, -0.06, 0.2, 0.045),
      // The lower jaw first: the upper lies over it.
      {
        spine: [spot(0.14, 0.56), spot(0.28, 0.42 - bite), spot(0.42, 0.36 - bite)],
        widths: thick(0.12, 0.075, 0.035),
      },
      {
        spine: [spot(0.1, 0.68), spot(0.22, 0.7), spot(0.36, 0.62 + bite), spot(0.48, 0.6 + bite)],
        widths: thick(0.14, 0.16, 0.11, 0.075),
      },
    ],
    over: (ink) => {
      const s = height / 100;
      const mouth = [
        spot(0.2, 0.56),
        spot(0.34, 0.52 + bite),
        spot(0.47, 0.53 + bite),
        spot(0.4, 0.41 - bite),
        spot(0.29, 0.46 - bite),
      ];
      ink.shape(Path.blob(mouth, 0.08), tone(mix(deep, accent, 0.25)), { line: 1.4 });
      for (const [x, y, long] of [
        [0.45, 0.54 + bite, 11],
        [0.38, 0.53 + bite, 8],
        [0.31, 0.54 + bite, 7],
        [0.39, 0.41 - bite, -9],
        [0.33, 0.44 - bite, -7],
      ]) {
        const [tx, ty] = spot(x, y);
        ink.shape(
          Path.polygon([
            [tx - 3 * s, ty],
            [tx + 3 * s, ty],
            [tx + 0.5 * s, ty + long * s],
          ]),
          tone('#fff6e0'),
          { line: 1 },
        );
      }
      const [ex, ey] = spot(0.27, 0.73);
      ink.shape(
        Path.polygon([
          [ex - 9 * s, ey - 6 * s],
          [ex + 9 * s, ey + 2 * s],
          [ex - 4 * s, ey + 5 * s],
        ]),
        tone(accent),
        { line: 1.4 },
      );
      ink.flat(Path.circle(ex - 1 * s, ey, 1.6 * s, 2.4 * s), deep);
      const whisker = [spot(0.47, 0.64 + bite), spot(0.5, 0.76), spot(0.44, 0.86), spot(0.47, 0.96)];
      ink.line(Path.stroke(whisker), deep, 3.4).line(Path.stroke(whisker), core, 1.8);
    },
  };
};
