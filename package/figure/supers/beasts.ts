import { mix, Path, type Pt, tone } from '../../art/Ink';
import { HORSE } from '../wardrobe/trades/revolvingLantern';
import { type Form, on } from './Field';
import { dyesOf, type Limb } from './matter';

/** Cut out of paper, three abreast, with a lamp behind them. */
export const horses: Form = (field) => {
  const at = on(field);
  const { width, height, step, grown, peak, look } = field;
  const { core, edge, accent } = dyesOf(look);
  const places = [
    [0.2, 0.5, 0.78],
    [-0.2, 0.42, 0.9],
    [0.06, 0.3, 1.1],
  ];
  return {
    limbs: [-0.3, 0, 0.3].map(
      (x, i): Limb => ({
        spine: [at(x - 0.17, 0.03), at(x, 0.07 + ((i + step) % 3) * 0.02), at(x + 0.15, 0.03)],
        widths: [0.02, 0.05, 0.02].map((share) => share * height),
      }),
    ),
    under: (ink) => {
      ink.flat(Path.circle(0, -height * 0.48, width * 0.46, height * 0.44), edge, 0.35);
      ink.flat(Path.circle(0, -height * 0.48, width * 0.32, height * 0.32), core, 0.7);
      places.slice(0, grown < 0.9 ? 2 : 3).forEach(([x, y, size], i) => {
        const stride = [0, 1, -1][(step + i) % 3];
        const long = (width / 24) * size * (peak ? 1.1 : 1);
        const [cx, cy] = at(x, y + stride * 0.02);
        const outline = HORSE.map(
          ([hx, hy]): Pt => [
            cx + hx * long * (hy > 1 ? 1 + stride * 0.14 : 1),
            Math.min(-1, cy + hy * long * 0.9),
          ],
        );
        ink.line(Path.polygon(outline), i < 2 ? accent : core, 7).flat(Path.polygon(outline), '#2a1420');
      });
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
