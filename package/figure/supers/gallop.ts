import { mix, Path, tone } from '../../art/Ink';
import { type Field, type Form, on } from './Field';
import { dyesOf, type Limb } from './matter';

/** What gallops: a trunk on four legs, and how its head goes with them. */
function galloping(field: Field) {
  const at = on(field);
  const { height, step, grown, peak } = field;
  const h = height * (0.75 + 0.25 * grown);
  const gallop = [0, 0.05, -0.04][step % 3];
  const toss = peak ? 0.1 : 0;
  const spot = (x: number, y: number) => at(x - 0.12 + grown * 0.12, y * (0.6 + 0.4 * grown));
  const head = (x: number, y: number) => spot(x, y + toss * (0.4 + x) + gallop * 0.3);
  const thick = (...shares: number[]) => shares.map((share) => share * h);
  const leg = (x: number, reach: number, far = false): Limb => ({
    far,
    spine: [spot(x, 0.34), spot(x + reach * 0.4, 0.2), spot(x + reach, 0.06)],
    widths: thick(0.11, 0.075, 0.05),
  });
  const farLegs = [leg(-0.02, -0.08 - gallop, true), leg(-0.3, 0.06 + gallop, true)];
  const nearLegs = [leg(0.04, 0.1 + gallop), leg(-0.3, -0.08 - gallop)];
  const trunk: Limb = {
    spine: [at(-0.5, 0.2), spot(-0.4, 0.34), spot(-0.26, 0.48), spot(-0.06, 0.58)],
    widths: thick(0.04, 0.12, 0.23, 0.28),
  };
  return { size: h / 100, spot, head, thick, farLegs, nearLegs, trunk };
}

/** A boar that lowers its head and charges. */
export const boar: Form = (field) => {
  const { peak, look } = field;
  const { size: s, spot, head, thick, farLegs, nearLegs, trunk } = galloping(field);
  const { deep, accent } = dyesOf(look);
  return {
    limbs: [
      ...farLegs,
      {
        far: true,
        spine: [head(-0.02, 0.74), head(-0.03, 0.86), head(0.01, 0.96)],
        widths: thick(0.07, 0.06, 0.015),
      },
      trunk,
      { spine: [spot(-0.06, 0.58), head(0.08, 0.54), head(0.2, 0.46)], widths: thick(0.28, 0.25, 0.2) },
      { spine: [head(0.2, 0.44), head(0.31, 0.38), head(0.41, 0.36)], widths: thick(0.18, 0.13, 0.1) },
      { spine: [head(0.07, 0.72), head(0.05, 0.86), head(0.1, 0.97)], widths: thick(0.08, 0.07, 0.015) },
      ...nearLegs,
      ...(peak
        ? [{ spine: [head(0.14, 0.3), head(0.24, 0.2), head(0.34, 0.17)], widths: thick(0.1, 0.07, 0.04) }]
        : []),
    ],
    over: (ink) => {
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

/** A dog as large as a stable, one ear up, the other long gone. */
export const hound: Form = (field) => {
  const { peak, look } = field;
  const { size: s, spot, head, thick, farLegs, nearLegs, trunk } = galloping(field);
  const { deep, accent } = dyesOf(look);
  const bite = peak ? 0.06 : 0;
  return {
    limbs: [
      ...farLegs,
      { spine: [spot(-0.4, 0.4), spot(-0.49, 0.62), spot(-0.4, 0.86)], widths: thick(0.08, 0.1, 0.03) },
      trunk,
      { spine: [spot(-0.06, 0.56), head(0.04, 0.62), head(0.1, 0.66)], widths: thick(0.28, 0.23, 0.2) },
      { spine: [head(0.06, 0.76), head(0.02, 0.9), head(0.05, 1.04)], widths: thick(0.1, 0.08, 0.01) },
      // The lower jaw first: the beard of the upper one hangs over it.
      {
        spine: [head(0.14, 0.5), head(0.23, 0.44 - bite), head(0.31, 0.42 - bite)],
        widths: thick(0.12, 0.09, 0.06),
      },
      { spine: [head(0.08, 0.7), head(0.18, 0.66), head(0.26, 0.64)], widths: thick(0.2, 0.19, 0.15) },
      {
        spine: [head(0.2, 0.6), head(0.29, 0.57 + bite), head(0.36, 0.58 + bite)],
        widths: thick(0.15, 0.14, 0.11),
      },
      ...nearLegs,
    ],
    over: (ink) => {
      const collar = [head(-0.04, 0.84), head(0.02, 0.62), head(0.02, 0.38)];
      ink.shape(Path.band(collar, [4 * s, 5 * s, 4 * s]), tone(accent), { line: 1.4 });
      if (peak) {
        const tongue = [head(0.24, 0.46), head(0.3, 0.4), head(0.31, 0.24)];
        ink.shape(Path.band(tongue, [3 * s, 4.6 * s, 3.4 * s], true), tone('#f0687c'), { line: 1.2 });
      }
      const [nx, ny] = head(0.42, 0.63 + bite);
      ink.shape(Path.circle(nx, ny, 7 * s, 6 * s), tone('#2a1c20'), { line: 1.2 });
      const [ex, ey] = head(0.21, 0.74);
      ink
        .flat(Path.circle(ex, ey, 4 * s, 5 * s), '#2a1c20')
        .flat(Path.circle(ex + s, ey - 1.6 * s, 1.5 * s), '#ffffff');
      ink.line(Path.stroke([head(0.13, 0.8), head(0.2, 0.86), head(0.27, 0.79)]), deep, 4 * s);
    },
  };
};

/** An ox that has somewhere to be: head down, horns first, a ring through its nose. */
export const ox: Form = (field) => {
  const { peak } = field;
  const { size: s, spot, head, thick, farLegs, nearLegs, trunk } = galloping(field);
  return {
    limbs: [
      ...farLegs,
      { spine: [spot(-0.42, 0.46), spot(-0.5, 0.66), spot(-0.44, 0.84)], widths: thick(0.03, 0.025, 0.06) },
      trunk,
      { spine: [spot(-0.08, 0.64), spot(0.02, 0.66), head(0.12, 0.56)], widths: thick(0.27, 0.3, 0.22) },
      { spine: [head(0.12, 0.54), head(0.24, 0.42), head(0.34, 0.3)], widths: thick(0.19, 0.15, 0.12) },
      { spine: [head(0.12, 0.64), head(0.06, 0.74), head(0, 0.76)], widths: thick(0.06, 0.06, 0.015) },
      ...nearLegs,
    ],
    under: (ink) => {
      const horn = [head(0.2, 0.62), head(0.32, 0.74), head(0.34, 0.94)];
      ink.shape(Path.band(horn, [7 * s, 5.4 * s, 0.6]), tone('#c8b894'), { line: 1.4 });
    },
    over: (ink) => {
      const horn = [head(0.14, 0.62), head(0.26, 0.7), head(0.42, 0.78), head(0.46, 0.98)];
      ink.shape(Path.band(horn, [8 * s, 7.6 * s, 5.4 * s, 0.6]), tone('#fff1d0'), {
        line: 1.6,
        lit: [2, -2],
      });
      const [ex, ey] = head(0.23, 0.5);
      ink.flat(Path.circle(ex, ey, 4 * s, 4.6 * s), '#2a1c20');
      ink.line(Path.stroke([head(0.15, 0.58), head(0.23, 0.58), head(0.29, 0.5)]), '#2a1c20', 3.6 * s);
      const [nx, ny] = head(0.39, 0.26);
      ink.shape(Path.circle(nx, ny, 8 * s, 9 * s), tone('#e8b4a0'), { line: 1.4 });
      ink.flat(Path.circle(nx + 3 * s, ny - 2 * s, 2 * s, 2.6 * s), '#2a1c20');
      const ring = Path.circle(nx + 4 * s, ny + (peak ? 5 : 8) * s, 5 * s);
      ink.line(ring, '#2a1c20', 4.4 * s).line(ring, '#f2c23c', 2.4 * s);
    },
  };
};
