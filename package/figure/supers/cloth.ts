import { mix, Path, type Pt, tone } from '../../art/Ink';
import { dyesOf } from './dyes';
import { type Form, isComing, on, sway } from './Field';
import type { Limb } from './limbs';
import { WOOD } from './woods';

/** Where each length of cloth hangs, half its width, and how near it comes to the ground. */
const LENGTHS = [
  [-0.41, 0.085, 0.12],
  [-0.21, 0.1, 0.26],
  [-0.01, 0.09, 0.08],
  [0.2, 0.105, 0.2],
  [0.41, 0.085, 0.1],
] as const;

/** Dyed cloth that is hung out over the street. */
export const drying: Form = (field) => {
  const at = on(field);
  const { step, grown, peak, look } = field;
  const { accent, core, edge, deep } = dyesOf(look);
  // Each length has another colour.
  const dyes = [
    edge,
    mix(accent, '#ffb0c0', 0.6),
    mix(edge, deep, 0.5),
    mix(accent, core, 0.4),
    mix(edge, '#ff5a8a', 0.6),
  ];
  const wind = (i: number) => sway(step, i * 1.3) * (peak ? 0.045 : 0.02);
  const line = (x: number): Pt => at(x, 0.9 + x * x * 0.36);
  return {
    limbs: [],
    under: (ink) => {
      ink.line(Path.stroke([-0.5, -0.25, 0, 0.25, 0.5].map(line)), deep, 2.6);
      for (const [i, [x, wide, low]] of LENGTHS.entries()) {
        const foot = Math.max(0.02, 0.9 - (0.9 - low) * (0.4 + 0.6 * grown));
        const blown = (share: number, side: number): Pt =>
          at(x + side * wide + wind(i) * share ** 2 * (1 + side * 0.3), 0.9 - (0.9 - foot) * share);
        const [left, right] = [-1, 1].map((side) => [0.35, 0.7, 1].map((share) => blown(share, side)));
        const outline = [line(x - wide), line(x + wide), ...right, blown(1.03, 0), ...left.reverse()];
        ink.shape(Path.blob(outline, 0.07), tone(dyes[i], 0.8), { line: 1.8, lit: [3, -3] });
        for (const side of [-0.45, 0.3])
          ink.line(
            Path.stroke([0.08, 0.5, 0.94].map((share) => blown(share, side))),
            tone(dyes[i]).shade,
            2,
            0.7,
          );
      }
    },
  };
};

/** A huge umbrella that opens over the street, and rain that falls from it. */
export const canopy: Form = (field) => {
  const { width, height, step, peak, fade, look } = field;
  const grown = field.grown * (1 - fade);
  const { accent, core, deep } = dyesOf(look);
  const [rx, ry] = [(width / 2) * (0.1 + 0.9 * grown), height * (0.24 + 0.16 * grown)];
  const top = -height * (0.6 + fade * 0.5);
  const ribs = 8;
  const rim = (i: number): Pt => {
    const share = Math.sin(((-1 + (2 * i) / ribs) * Math.PI) / 2);
    return [share * rx, top + Math.sqrt(1 - share * share) * ry * 0.16];
  };
  const drops = isComing(field) ? 0 : peak ? 17 : 11;
  const rain = Array.from({ length: drops }, (_, i): Limb => {
    const x = (-0.47 + (i / (drops - 1)) * 0.94) * width;
    const long = height * (peak ? 0.42 : 0.2);
    const y = -height * 0.6 * (0.9 - ((i * 5 + step * 4) % 12) / (peak ? 26 : 17));
    return {
      single: true,
      spine: [0, 0.4, 0.8, 1].map((share): Pt => [x - share * long * 0.24, y + share * long]),
      widths: [0.2, 1.4, 2.8, 0.4].map((share) => share * (peak ? 1.5 : 1)),
    };
  });
  return {
    limbs: rain,
    shuts: true,
    under: (ink) => {
      const stick: Pt[] = [
        [0, top - ry * 0.9],
        [0, top + ry * 0.2],
      ];
      ink.shape(Path.band(stick, [2, 2]), tone(WOOD), { line: 1.4 });
      const tip: Pt = [0, top - ry];
      const bulge = ([x, y]: Pt): Pt => [x * 0.74, y - ry * 0.72];
      for (let i = ribs - 1; i >= 0; i--) {
        const [a, b] = [rim(i), rim(i + 1)];
        const hem: Pt = [(a[0] + b[0]) / 2, (a[1] + b[1]) / 2 - ry * 0.1];
        const dye = mix(accent, i % 2 ? core : deep, i % 2 ? 0.2 : 0.1);
        const cloth = Path.blob([tip, bulge(a), a, hem, b, bulge(b)], 0.1);
        ink.shape(cloth, tone(dye, 0.8), { line: 1.8, lit: [3, -5] });
      }
      const gleam = [-0.62, -0.5, -0.34].map((x): Pt => [x * rx, top - ry * Math.sqrt(1 - x * x) * 0.8]);
      ink.line(Path.stroke(gleam), core, 3, 0.85);
    },
  };
};
