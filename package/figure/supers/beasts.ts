import { Path, type Pt } from '../../art/Ink';
import { HORSE } from '../wardrobe/trades/revolvingLantern';
import { dyesOf } from './dyes';
import { type Form, isComing, on, thickOn } from './Field';
import type { Limb } from './limbs';

/** Three horses cut out of paper, side by side, with a lamp behind them. */
export const horses: Form = (field) => {
  const [at, thick] = [on(field), thickOn(field)];
  const { width, height, step, peak, look } = field;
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
        widths: thick(0.02, 0.05, 0.02),
      }),
    ),
    under: (ink) => {
      ink.flat(Path.circle(0, -height * 0.48, width * 0.46, height * 0.44), edge, 0.35);
      ink.flat(Path.circle(0, -height * 0.48, width * 0.32, height * 0.32), core, 0.7);
      places.slice(0, isComing(field) ? 2 : 3).forEach(([x, y, size], i) => {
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

/** Place and size of each bird. The first three are farther away. */
const FLOCK = [
  [-0.3, 0.74, 0.8],
  [0.05, 0.84, 0.85],
  [0.34, 0.68, 0.85],
  [-0.3, 0.32, 1.05],
  [0.02, 0.5, 1.3],
  [0.3, 0.26, 1.1],
] as const;

/** Birds that darken the street, all flying the same way. */
export const flock: Form = (field) => {
  const at = on(field);
  const { height, step, peak, look } = field;
  const birds = FLOCK.slice(0, isComing(field) ? 4 : 6);
  const growth = peak ? 1.15 : 1;
  return {
    limbs: birds.flatMap(([x, y, scale], i): Limb[] => {
      const size = scale * growth;
      const up = [0.28, 0.17, -0.22][(step + i) % 3];
      const part = (fat: readonly number[], ...points: readonly Pt[]): Limb => ({
        single: true,
        smooth: true,
        far: i < 3,
        spine: points.map(([dx, dy]) => at(x + dx * size, Math.max(0.02, y + dy * size))),
        widths: fat.map((share) => share * size * height),
      });
      const wing = (sweep: number, high: number): Limb =>
        part(
          [0.034, 0.046, 0.03, 0.003],
          [0.035, 0.005],
          [0.02 + sweep * 0.1, high * 0.5],
          [0.01 + sweep * 0.5, high * 0.95],
          [sweep, high * 0.92],
        );
      /** One of the last feathers of a wing, which stand apart. */
      const feather = (out: number): Limb =>
        part(
          [0.024, 0.02, 0.002],
          [0.02 - out * 0.06, up * out],
          [-0.03 - out * 0.05, up * out * 0.94],
          [-0.09 - out * 0.05, up * out * 0.8],
        );
      const tail = (aside: number): Limb =>
        part([0.024, 0.018, 0.002], [-0.06, 0], [-0.12, aside * 0.6], [-0.18, aside]);
      return [
        wing(0.07, up * 0.85 + 0.03),
        tail(0.035),
        tail(-0.03),
        part(
          [0.012, 0.042, 0.036, 0.03, 0.003],
          [-0.1, -0.004],
          [0, -0.008],
          [0.07, 0.012],
          [0.1, 0.022],
          [0.135, 0.012],
        ),
        ...[0.3, 0.55, 0.8].map(feather),
        wing(-0.15, up),
      ];
    }),
    over: (ink) => {
      const { deep } = dyesOf(look);
      for (const [x, y, scale] of birds) {
        const size = scale * growth;
        ink.flat(Path.circle(...at(x + 0.1 * size, y + 0.032 * size), height * 0.011 * size), deep);
      }
    },
  };
};
