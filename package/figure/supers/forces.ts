import { arc, polar, TURN } from '../../art/forms';
import type { Pt } from '../../art/Ink';
import { dyesOf } from './dyes';
import { type Form, isComing, on, reachOf, sway, thickOn } from './Field';
import type { Limb } from './limbs';

/** Blades, petals or jets that shoot up out of the ground, each longer than a body. */
export const bloom: Form = (field) => {
  const { step, grown } = field;
  const count = 11;
  const limbs = Array.from({ length: count }, (_, k): Limb => {
    const i = k % 2 ? count - 1 - (k >> 1) : k >> 1;
    const share = i / (count - 1);
    const turn = -Math.PI * (0.04 + 0.92 * share) + sway(step, i) * 0.03;
    const reach = reachOf(field, turn);
    const long = reach * (i % 2 ? 0.78 : 0.97) * (0.25 + 0.75 * grown);
    const from: Pt = polar(long * 0.06, turn, 0, -2);
    const spine = [0, 0.35, 0.7, 1].map((part) => polar(long * part, turn, ...from));
    return { single: true, spine, widths: [0.02, 0.09, 0.075, 0.004].map((part) => part * long) };
  });
  return { limbs };
};

/** A breaker that comes from behind the fighter and falls over the target. */
export const wave: Form = (field) => {
  const at = on(field);
  const { height, step, grown, peak } = field;
  const up = 0.3 + 0.7 * grown;
  const roll = [0, 0.015, 0.03][step % 3];
  const thick = (...shares: number[]) => shares.map((share) => share * height * (0.55 + grown * 0.45));
  // Where the wave is about to fall, it reaches out with claws.
  const claws = [0.16, 0.24, 0.32, 0.39, 0.45].map((x, i): Limb => {
    const y = (0.95 - (x - 0.16) ** 2 * 3.6) * up;
    const drop = [0.12, 0.2, 0.14, 0.24, 0.16][(i + step) % 5] * (peak ? 1.25 : 1);
    return {
      crest: true,
      spine: [
        at(x - 0.05, y),
        at(x + 0.01 + roll, y + 0.01),
        at(x + 0.035 + roll, y - drop * 0.55),
        at(x + roll, y - drop),
      ],
      widths: thick(0.05, 0.06, 0.035, 0.012),
    };
  });
  return {
    limbs: [
      {
        far: true,
        spine: [
          at(-0.5, 0.05),
          at(-0.42, 0.26),
          at(-0.3, 0.56 * up),
          at(-0.14, 0.78 * up),
          at(0.02, 0.8 * up),
        ],
        widths: thick(0.04, 0.13, 0.15, 0.08, 0.01),
      },
      {
        spine: [
          at(-0.46, 0.05),
          at(-0.26, 0.16 * up),
          at(-0.09, 0.36 * up),
          at(0.01 + roll, 0.62 * up),
          at(0.14 + roll, 0.8 * up),
          at(0.3 + roll, 0.81 * up),
          at(0.41 + roll, 0.68 * up),
        ],
        widths: thick(0.05, 0.17, 0.25, 0.21, 0.15, 0.1, 0.03),
      },
      ...claws,
      {
        spine: [at(-0.42, 0.05), at(-0.14, 0.08), at(0.12, 0.06), at(0.34, 0.04)],
        widths: thick(0.04, 0.1, 0.08, 0.02),
      },
      {
        crest: true,
        spine: [at(0.02, 0.05), at(0.2, 0.08 + roll), at(0.36, 0.06), at(0.49, 0.03)],
        widths: thick(0.03, 0.07, 0.06, 0.02),
      },
    ],
  };
};

/** A whirl that winds up from the ground, as high as a house. */
export const tower: Form = (field) => {
  const { width, height, step, grown, look } = field;
  const rings = 5;
  const climb = (step % 3) / 3;
  const girth = (share: number) => width * (0.07 + 0.38 * share ** 1.3) * (0.65 + 0.35 * grown);
  /** The tower is one strand that winds up in rings. Returns how high a ring lies, as a share of the tower. */
  const shareOf = (ring: number) => Math.max(0, (ring + climb) / (rings + 0.5));
  const place = (ring: number): Pt => {
    const [share, turn] = [shareOf(ring), ring * TURN];
    const lean = sway(step, share * 4) * 0.03 + 0.05 * share;
    return [
      Math.cos(turn) * girth(share) + lean * width,
      -height * (0.05 + 0.85 * share * grown) + Math.sin(turn) * girth(share) * 0.22,
    ];
  };
  const halfRing = (from: number, far: boolean): Limb => {
    const overlap = far ? 0 : 0.05;
    const strand = Array.from({ length: 8 }, (_, k) => from - overlap + ((0.5 + overlap * 2) * k) / 7);
    const widths = strand.map((ring, k) => {
      const share = shareOf(ring);
      const end = share > 0.86 ? (1 - share) * 5 : 1;
      const swell = Math.min(1, 0.45 + Math.sin((Math.PI * k) / 7));
      return height * (0.045 + 0.06 * share) * (far ? 0.8 : 1) * swell * end;
    });
    return { far, spine: strand.map(place), widths };
  };
  return {
    limbs: Array.from({ length: rings }, (_, i) => [halfRing(i + 0.5, true), halfRing(i, false)]).flat(),
    over: (ink) => {
      const { core, edge } = dyesOf(look);
      for (const [i, share] of [0.3, 0.62, 0.92].entries()) {
        const r = width * (0.14 + 0.36 * share) * (0.6 + 0.4 * grown);
        const from = 0.1 + ((step + i) % 3) * 0.5;
        const y = -height * (0.05 + 0.8 * share * grown);
        const wind = arc(r, from, from + 1.9, height * 0.035, width * 0.05 * share, y, 0.26);
        ink.line(wind, edge, 2.4, 0.9).flat(wind, core);
      }
    },
  };
};

/** A jet that breaks out of the ground under the target and rises to the roofs. */
export const geyser: Form = (field) => {
  const [at, thick] = [on(field), thickOn(field)];
  const { step, grown, peak } = field;
  const top = (peak ? 0.78 : 0.64) * (0.4 + 0.6 * grown);
  const throb = (ahead: number) => sway(step, ahead) * 0.02;
  const wide = peak ? 1.25 : 1;
  const column: Limb = {
    spine: [at(0, 0.13), at(throb(0), top * 0.4), at(throb(1), top * 0.75), at(0, top)],
    widths: thick(0.13 * wide, 0.1 * wide, 0.12 * wide, 0.13 * wide),
  };
  const fall = (side: number, reach: number, low: number, far = false): Limb => ({
    far,
    crest: !far,
    spine: [
      at(side * 0.02, top),
      at(side * reach * 0.4, top + 0.16 + throb(reach * 9)),
      at(side * reach * 0.82, top + 0.02 + throb(low * 9)),
      at(side * reach, Math.max(0.06, top - low)),
    ],
    widths: thick(0.1, 0.085, 0.06, 0.006),
  });
  const spray = (side: number, reach: number, high: number): Limb => ({
    single: true,
    spine: [at(side * 0.06, 0.03), at(side * reach * 0.6, high * 0.8), at(side * reach, high)],
    widths: thick(0.05, 0.045, 0.004),
  });
  const foot: Limb = {
    crest: true,
    spine: [at(-0.42, 0.03), at(-0.16, 0.08 + throb(2)), at(0.16, 0.08 + throb(3)), at(0.42, 0.03)],
    widths: thick(0.02, 0.075, 0.075, 0.02),
  };
  if (isComing(field)) return { limbs: [column, foot] };
  return {
    limbs: [
      ...[-1, 1].map((side) => fall(side, 0.3, 0.55, true)),
      column,
      ...[-1, 1].flatMap((side) => [fall(side, 0.47, 0.34), fall(side, 0.2, 0.16)]),
      ...[-1, 1].flatMap((side) => [spray(side, 0.46, 0.3), spray(side, 0.28, 0.44 * wide)]),
      foot,
    ],
  };
};

/** A brush stroke as long as the street: down from behind the fighter, through the target, and out. */
export const stroke: Form = (field) => {
  const [at, thick] = [on(field), thickOn(field)];
  const { step, grown, peak } = field;
  const drawn = (points: readonly Pt[], fat: number, far = false): Limb => {
    // It grows from where the brush was set down.
    const shown = points.slice(0, Math.max(3, Math.ceil(points.length * grown)));
    const swell = shown.map((_, i) => fat * Math.sin(Math.PI * ((i + 0.1) / (shown.length - 0.8)) ** 1.7));
    return {
      far,
      spine: shown.map(([x, y]) => at(x, y)),
      widths: thick(...swell.map((w) => Math.max(0.003, w))),
    };
  };
  const shake = sway(step) * 0.012;
  const down: readonly Pt[] = [
    [-0.49, 0.97],
    [-0.38, 0.78],
    [-0.22, 0.57],
    [-0.03, 0.38 + shake],
    [0.15, 0.24],
    [0.33, 0.15 + shake],
    [0.5, 0.21],
  ];
  const across: readonly Pt[] = [
    [-0.47, 0.14],
    [-0.26, 0.2],
    [-0.02, 0.36 - shake],
    [0.2, 0.6],
    [0.34, 0.96],
  ];
  // Where the brush runs dry, its hairs part.
  const hairs = isComing(field)
    ? []
    : [0.07, 0.12, -0.05].map(
        (off, i): Limb => ({
          single: true,
          spine: [at(0.02, 0.34 + off), at(0.26, 0.19 + off), at(0.49 + shake, 0.2 + off * (1.2 + i * 0.3))],
          widths: thick(0.004, 0.018, 0.003),
        }),
      );
  return {
    limbs: [...(peak ? [drawn(across, 0.055, true)] : []), drawn(down, peak ? 0.15 : 0.12), ...hairs],
  };
};
