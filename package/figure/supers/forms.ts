import { arc, polar } from '../../art/forms';
import { mix, Path, type Pt, tone } from '../../art/Ink';
import { horses, serpent } from './beasts';
import { drying } from './cloth';
import { type Form, on } from './Field';
import { boar, hound, ox } from './gallop';
import { coil, dyesOf, type Limb } from './matter';
import { dragon, flock, hand } from './parade';
import { put, stand, thingOf } from './thing';
import { kiln, pagoda, stall, steps } from './town';
import { fireworks, hail, lanterns, signs, stamp, toll, wheel } from './wares';
import { timber } from './woods';

const TURN = Math.PI * 2;

/** Blades, petals or jets that shoot up out of the ground, each longer than a body. */
const bloom: Form = (field) => {
  const { width, height, step, grown } = field;
  const count = 11;
  const limbs = Array.from({ length: count }, (_, k): Limb => {
    const i = k % 2 ? count - 1 - (k >> 1) : k >> 1;
    const share = i / (count - 1);
    const turn = -Math.PI * (0.04 + 0.92 * share) + Math.sin(step * 2.1 + i) * 0.03;
    const reach = 1 / Math.max(Math.abs(Math.cos(turn)) / (width / 2), Math.abs(Math.sin(turn)) / height);
    const long = reach * (i % 2 ? 0.78 : 0.97) * (0.25 + 0.75 * grown);
    const from: Pt = polar(long * 0.06, turn, 0, -2);
    const spine = [0, 0.35, 0.7, 1].map((part) => polar(long * part, turn, ...from));
    return { single: true, spine, widths: [0.02, 0.09, 0.075, 0.004].map((part) => part * long) };
  });
  return { limbs };
};

export const FORMS = {
  /** A breaker that comes from behind him and falls over whoever stands before him. */
  wave: (field) => {
    const at = on(field);
    const { height, step, grown } = field;
    const up = 0.3 + 0.7 * grown;
    const roll = (step % 3) * 0.01;
    const thick = (...shares: number[]) => shares.map((share) => share * height * (0.55 + grown * 0.45));
    const claws = [0.5, 0.62, 0.74, 0.86, 0.97].map((share, i): Limb => {
      const [x, y] = [0.04 + share * 0.4 + roll, (0.99 - (share - 0.55) ** 2 * 1.9) * up];
      const drop = i % 2 ? 0.12 : 0.18;
      return {
        spine: [
          at(x - 0.03, y - 0.04),
          at(x + 0.03, y + 0.02),
          at(x + 0.07, y - drop * 0.4),
          at(x + 0.07, y - drop),
        ],
        widths: thick(0.05, 0.045, 0.03, 0.004),
      };
    });
    return {
      limbs: [
        {
          far: true,
          spine: [
            at(-0.5, 0.05),
            at(-0.4, 0.2),
            at(-0.28, 0.5 * up),
            at(-0.12, 0.74 * up),
            at(0.04, 0.72 * up),
          ],
          widths: thick(0.04, 0.14, 0.15, 0.08, 0.01),
        },
        {
          spine: [
            at(-0.46, 0.05),
            at(-0.26, 0.16 * up),
            at(-0.08, 0.36 * up),
            at(0.02 + roll, 0.62 * up),
            at(0.15 + roll, 0.81 * up),
            at(0.31 + roll, 0.84 * up),
            at(0.43, 0.7 * up),
            at(0.45, 0.55 * up),
          ],
          widths: thick(0.05, 0.17, 0.25, 0.21, 0.16, 0.11, 0.07, 0.01),
        },
        {
          spine: [at(-0.42, 0.05), at(-0.14, 0.1), at(0.12, 0.08), at(0.34, 0.06), at(0.5, 0.02)],
          widths: thick(0.04, 0.1, 0.09, 0.06, 0.01),
        },
        ...claws,
      ],
    };
  },
  /** It turns round itself and stands as high as a house. */
  tower: (field) => {
    const { width, height, step, grown, look } = field;
    const rings = 6;
    const limbs: Limb[] = [];
    for (let i = 0; i < rings; i++) {
      const share = i / (rings - 1);
      const r = width * (0.1 + 0.34 * share ** 1.25) * (0.65 + 0.35 * grown);
      const y = -height * (0.07 + 0.82 * share * grown);
      const x = Math.sin(i * 1.1 + step * 2.1) * width * 0.025 + width * 0.05 * share;
      const tilt = Math.sin(i * 2.4 + step * 2.1) * 0.16;
      const fat = height * (0.06 + 0.055 * share);
      const part = (start: number, end: number, far: boolean): Limb =>
        coil({ x, y, r, start, end, tilt, fat: fat * (far ? 0.75 : 1), far });
      limbs.push(part(Math.PI, TURN, true), part(-0.2, Math.PI + 0.25, false));
    }
    const { core, edge } = dyesOf(look);
    const wind = [0.3, 0.62, 0.92].map((share, i) => {
      const r = width * (0.14 + 0.36 * share) * (0.6 + 0.4 * grown);
      const from = 0.1 + ((step + i) % 3) * 0.5;
      return arc(
        r,
        from,
        from + 1.9,
        height * 0.035,
        width * 0.05 * share,
        -height * (0.05 + 0.8 * share * grown),
        0.26,
      );
    });
    return {
      limbs,
      over: (ink) => {
        for (const path of wind) ink.line(path, edge, 2.4, 0.9).flat(path, core);
      },
    };
  },
  bloom,
  boar,
  hound,
  ox,
  horses,
  serpent,
  dragon,
  flock,
  hand,
  steps,
  pagoda,
  kiln,
  stall,
  signs,
  lanterns,
  drying,
  toll,
  stamp,
  wheel,
  timber,
  hail,
  fireworks,
  /** His own tool, as often as a fan has ribs. */
  fan: (field) => {
    const { width, height, step, grown, look } = field;
    const thing = thingOf(look);
    if (!thing) return bloom(field);
    const thick = thing.height / thing.width;
    const count = thick > 0.3 ? 7 : 9;
    return {
      limbs: [],
      over: (ink) => {
        for (let k = 0; k < count; k++) {
          const share = k / (count - 1);
          if (share > grown + 0.05) break;
          const turn = -175 + 170 * share + Math.sin(step * 2 + k) * 1.5;
          const angle = (turn * Math.PI) / 180;
          const reach =
            1 / Math.max(Math.abs(Math.cos(angle)) / (width / 2), Math.abs(Math.sin(angle)) / height);
          const long = (reach * 0.8) / (1 + thick * 0.6);
          put(ink, thing, polar(reach * 0.96 - long, angle, 0, -height * 0.05), long, turn);
        }
      },
    };
  },
  /** What he works with falls from the sky, as big as a house, and gives out all that is in it. */
  bell: (field) => {
    const { width, height, step, grown, peak, look } = field;
    const thing = thingOf(look);
    if (!thing) return bloom(field);
    const at = on(field);
    const thick = (...shares: number[]) => shares.map((share) => share * height);
    const swell = [0, 0.02, 0.01][step % 3];
    const splash = [-1, 1].map(
      (side): Limb => ({
        spine: [at(side * 0.1, 0.05), at(side * 0.3, 0.08 + swell), at(side * 0.48, 0.04)],
        widths: thick(0.06, 0.08, 0.03),
      }),
    );
    const cloud: Limb[] = [
      {
        far: true,
        spine: [at(-0.2, 0.5), at(-0.38, 0.66 + swell), at(-0.47, 0.5)],
        widths: thick(0.14, 0.2, 0.08),
      },
      {
        far: true,
        spine: [at(0.2, 0.5), at(0.38, 0.7 - swell), at(0.47, 0.5)],
        widths: thick(0.14, 0.2, 0.08),
      },
      {
        spine: [at(-0.34, 0.86), at(-0.12, 0.93 + swell), at(0.12, 0.92), at(0.36, 0.88 + swell)],
        widths: thick(0.12, 0.17, 0.17, 0.1),
      },
      { spine: [at(-0.16, 0.1), at(-0.32, 0.2 + swell), at(-0.48, 0.12)], widths: thick(0.08, 0.14, 0.05) },
      { spine: [at(0.16, 0.1), at(0.32, 0.22 - swell), at(0.48, 0.12)], widths: thick(0.08, 0.14, 0.05) },
    ];
    return {
      limbs: peak ? cloud : grown > 0.9 ? splash : [],
      under: (ink) => {
        stand(ink, thing, Math.sin(step * 2.1) * 1.5, width * 0.62, height * 0.88);
      },
    };
  },
  /** A roof that opens over everybody, and what comes down from it. */
  canopy: (field) => {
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
    const drops = field.grown < 0.9 ? 0 : peak ? 17 : 11;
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
        ink.shape(
          Path.band(
            [
              [0, top - ry * 0.9],
              [0, top + ry * 0.2],
            ],
            [2, 2],
          ),
          tone('#8a5a34'),
          { line: 1.4 },
        );
        const peakAt: Pt = [0, top - ry];
        const bulge = ([x, y]: Pt): Pt => [x * 0.74, y - ry * 0.72];
        for (let i = ribs - 1; i >= 0; i--) {
          const [a, b] = [rim(i), rim(i + 1)];
          const hem: Pt = [(a[0] + b[0]) / 2, (a[1] + b[1]) / 2 - ry * 0.1];
          const dye = mix(accent, i % 2 ? core : deep, i % 2 ? 0.2 : 0.1);
          ink.shape(Path.blob([peakAt, bulge(a), a, hem, b, bulge(b)], 0.1), tone(dye, 0.8), {
            line: 1.8,
            lit: [3, -5],
          });
        }
        ink.line(
          Path.stroke([-0.62, -0.5, -0.34].map((x): Pt => [x * rx, top - ry * Math.sqrt(1 - x * x) * 0.8])),
          core,
          3,
          0.85,
        );
      },
    };
  },
} as const satisfies Record<string, Form>;

export type FormName = keyof typeof FORMS;
