import { polar } from '../../art/forms';
import { type Ink, mix, Path, type Pt, tone } from '../../art/Ink';
import { type Dyes, dyesOf } from './dyes';
import { type Form, on, type Places, sway } from './Field';
import { alongSpine, type Limb } from './limbs';

/** How far the head darts forward and how wide the mouth opens, for each of the three drawings. */
const BITES = [
  { lunge: 0, gape: 0.02 },
  { lunge: 0.045, gape: 0.09 },
  { lunge: 0.02, gape: 0.05 },
] as const;

/** The head in one drawing: places on it, and how far the jaws are apart. */
interface Head {
  readonly head: Places;
  readonly bite: number;
  /** A hundredth of the field's height. */
  readonly size: number;
  readonly dyes: Dyes;
}

/** A dragon without legs: it rises in loops, draws its head back, and strikes with an open mouth. */
export const serpent: Form = (field) => {
  const at = on(field);
  const { height, grown, peak, look } = field;
  const step = field.step % 3;
  const up = 0.45 + 0.55 * grown;
  const { lunge, gape } = BITES[step];
  const bite = gape + (peak ? 0.03 : 0);
  const spot = (x: number, y: number) => at(x, y * up + sway(step, x * 8) * 0.02);
  const head = (x: number, y: number) => at(x + lunge - 0.045, (y - lunge) * up);
  const thick = (...shares: number[]) => shares.map((share) => share * height * (0.7 + 0.3 * grown));
  const spike = (place: typeof spot, x: number, y: number, dx: number, dy: number): Limb => ({
    smooth: true,
    spine: [place(x, y), place(x + dx * 0.4, y + dy * 0.65), place(x + dx, y + dy)],
    widths: thick(0.055, 0.04, 0.002),
  });
  const neck: Limb = {
    spine: [at(-0.35, 0.1), spot(-0.29, 0.28), spot(-0.17, 0.55), spot(-0.03, 0.7), head(0.14, 0.7)],
    widths: thick(0.11, 0.125, 0.135, 0.13, 0.125),
  };
  const tail: Limb = {
    far: true,
    spine: [
      at(-0.49, 0.3),
      spot(-0.47, 0.5 + sway(step) * 0.04),
      spot(-0.37, 0.6),
      spot(-0.27, 0.5),
      spot(-0.21, 0.24),
      at(-0.19, 0.1),
    ],
    widths: thick(0.005, 0.05, 0.08, 0.09, 0.1, 0.1),
  };
  const lowerJaw: Limb = {
    spine: [head(0.14, 0.58), head(0.27, 0.48 - bite), head(0.4, 0.45 - bite)],
    widths: thick(0.11, 0.07, 0.035),
  };
  const upperJaw: Limb = {
    spine: [head(0.12, 0.7), head(0.22, 0.72), head(0.34, 0.64 + bite * 0.5), head(0.46, 0.65 + bite * 0.5)],
    widths: thick(0.13, 0.15, 0.1, 0.07),
  };
  const foam = (from: number, far: boolean): Limb => ({
    far,
    crest: true,
    spine: [at(from, 0.03), at(from + 0.1, 0.07 + sway(step) * 0.015), at(from + 0.22, 0.03)],
    widths: thick(0.03, 0.07, 0.025),
  });
  return {
    limbs: [
      tail,
      foam(-0.28, true),
      spike(spot, -0.24, 0.56, -0.08, 0.07),
      spike(spot, -0.17, 0.69, -0.08, 0.1),
      spike(spot, -0.07, 0.79, -0.08, 0.12),
      spike(spot, 0.03, 0.83, -0.09, 0.13),
      neck,
      foam(-0.48, false),
      spike(head, 0.13, 0.66, -0.12, -0.06),
      spike(head, 0.13, 0.76, -0.15, 0.05),
      spike(head, 0.16, 0.82, -0.13, 0.15),
      lowerJaw,
      upperJaw,
      spike(head, 0.2, 0.83, -0.1, 0.16),
    ],
    face: (ink) => {
      const moment = { head, bite, size: height / 100, dyes: dyesOf(look) };
      drawRibs(ink, neck, moment);
      drawMouth(ink, moment);
      drawEye(ink, moment);
      drawWhisker(ink, moment, step);
    },
  };
};

function drawRibs(ink: Ink, neck: Limb, { size, dyes }: Head): void {
  for (const share of [0.24, 0.36, 0.48, 0.6, 0.72]) {
    const { at, turn, wide } = alongSpine(neck, share);
    const rib = [0.98, 0.66, 0.3].map((aside, i) => polar(aside * wide, turn + 1.57 - i * 0.16, ...at));
    ink.stroke(rib, dyes.deep, 4 * size, 0.6);
  }
}

function drawMouth(ink: Ink, { head, bite, size, dyes }: Head): void {
  const mouth = [
    head(0.19, 0.59),
    head(0.34, 0.56 + bite * 0.5),
    head(0.46, 0.58 + bite * 0.5),
    head(0.4, 0.49 - bite),
    head(0.28, 0.53 - bite),
  ];
  ink.shape(Path.blob(mouth, 0.08), tone(mix(dyes.deep, dyes.accent, 0.25)), { line: 1.4 });
  const tongue = [head(0.24, 0.56 - bite * 0.4), head(0.32, 0.54 - bite * 0.6), head(0.4, 0.56 - bite * 0.3)];
  ink.stroke(tongue, '#f0687c', 9 * size);
  for (const [x, y, long] of [
    [0.44, 0.59 + bite * 0.5, 12],
    [0.37, 0.57 + bite * 0.5, 8],
    [0.31, 0.57 + bite * 0.5, 7],
    [0.385, 0.49 - bite, -10],
    [0.32, 0.52 - bite, -7],
  ]) {
    const [tx, ty] = head(x, y);
    const fang: Pt[] = [
      [tx - 3 * size, ty],
      [tx + 3 * size, ty],
      [tx - size, ty + long * size],
    ];
    ink.shape(Path.polygon(fang), tone('#fff6e0'), { line: 1 });
  }
}

function drawEye(ink: Ink, { head, bite, size, dyes }: Head): void {
  const [x, y] = head(0.27, 0.76);
  const eye: Pt[] = [
    [x - 9 * size, y - 6 * size],
    [x + 9 * size, y + 2 * size],
    [x - 4 * size, y + 5 * size],
  ];
  ink.shape(Path.polygon(eye), tone(mix(dyes.accent, '#ffffff', 0.2)), { line: 1.4 });
  ink.flat(Path.circle(x - size, y, 1.6 * size, 2.4 * size), dyes.deep);
  ink.stroke([head(0.21, 0.85), head(0.28, 0.815), head(0.34, 0.735)], dyes.deep, 6 * size);
  ink.flat(Path.circle(...head(0.46, 0.69 + bite * 0.5), 1.6 * size), dyes.deep);
}

function drawWhisker(ink: Ink, { head, bite, dyes }: Head, step: number): void {
  const whisker = [
    head(0.46, 0.66 + bite * 0.5),
    head(0.5, 0.78),
    head(0.43 - sway(step) * 0.02, 0.88),
    head(0.47 - sway(step) * 0.03, 0.99),
  ];
  ink.line(Path.stroke(whisker), dyes.deep, 3.4).line(Path.stroke(whisker), dyes.core, 1.8);
}
