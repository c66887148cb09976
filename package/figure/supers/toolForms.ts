import { Dice } from '../../art/Dice';
import { needle, polar, radians } from '../../art/forms';
import type { Pt } from '../../art/Ink';
import { dyesOf } from './dyes';
import { type Form, isComing, on, reachOf, sway, swellOf, thickOn } from './Field';
import { bloom } from './forces';
import type { Limb } from './limbs';
import { paint } from './matter';
import { put, stand, thingOf } from './thing';

/** The height of a body, at which the tools aim, as a share of the form's height. */
const AIM = 0.24;

/** Copies of the fighter's tool, spread like the ribs of a fan, which all come down on one spot. */
export const fan: Form = (field) => {
  const { height, step, grown, peak, look } = field;
  const thing = thingOf(look);
  if (!thing) return bloom(field);
  const thick = thing.height / thing.width;
  const count = thick > 0.3 ? 7 : 9;
  const heart: Pt = [0, -height * AIM];
  // Until the strongest hit the tools keep a distance from the target.
  const left = peak ? [0.1, 0.16][step % 2] : [0.34, 0.28, 0.4][step % 3];
  return {
    limbs: [],
    under: (ink) => {
      const { core, edge } = dyesOf(look);
      const dice = new Dice(11);
      for (let k = 0; k < count; k++) {
        const share = k / (count - 1);
        if (share > grown + 0.05) break;
        const turn = -176 + 172 * share + dice.between(-3, 3);
        const angle = radians(turn);
        const reach = reachOf({ ...field, height: height * (1 - AIM) }, angle);
        const size = dice.between(0.86, 1.1) * (k % 2 ? 0.88 : 1);
        const long = Math.min((reach * 0.62 * size) / (1 + thick * 0.5), height * 0.62);
        const from = Math.min(reach * 0.99, long + reach * (left + (k % 2) * 0.07));
        const tail = polar(from, angle, ...heart);
        const edgeOf = (aside: number) => polar(reach, angle + aside, ...heart);
        ink.flat(needle(edgeOf(0.03), polar(from - long * 0.4, angle, ...heart), 4.4), edge, 0.8);
        ink.flat(needle(edgeOf(-0.035), polar(from - long * 0.2, angle, ...heart), 1.8), core, 0.9);
        put(ink, thing, tail, long, turn + 180);
      }
    },
  };
};

/** The fighter's tool falls from the sky, as big as a house, and the element bursts out of it. */
export const bell: Form = (field) => {
  const { width, height, step, peak, look } = field;
  const thing = thingOf(look);
  if (!thing) return bloom(field);
  const [at, thick] = [on(field), thickOn(field)];
  const swell = swellOf(field);
  const jets = [0.5, 0.14, 0.86, 0.32, 0.68, 0, 1].map((share, i): Limb => {
    const turn = Math.PI * (1.04 + 0.92 * share);
    const reach = (i % 2 ? 0.88 : 1) + (((step + i) % 3) - 1) * 0.05;
    const to = (far: number, fall: number) =>
      at(Math.cos(turn) * 0.48 * far * reach, 0.34 - Math.sin(turn) * 0.62 * far * reach - fall);
    return {
      far: i > 4,
      crest: true,
      spine: [to(0.2, 0), to(0.6, -0.05), to(0.88, 0), to(1, 0.13)],
      widths: thick(0.06, 0.12, 0.09, 0.012),
    };
  });
  const splash = [-1, 1].map(
    (side): Limb => ({
      crest: true,
      spine: [at(side * 0.08, 0.05), at(side * 0.28, 0.09 + swell), at(side * 0.48, 0.04)],
      widths: thick(0.06, 0.085, 0.02),
    }),
  );
  return {
    limbs: peak ? jets : [],
    over: (ink) => {
      stand(ink, thing, sway(step) * 1.5, width * 0.62, height * 0.88);
      if (!isComing(field)) paint(ink, look, splash, step);
    },
  };
};

/** How far the jets of a splash lean from upright, and how long they are. */
const CROWN = [
  [-1.25, 0.15],
  [-0.62, 0.2],
  [0.1, 0.13],
  [0.5, 0.27],
  [1.15, 0.17],
] as const;

/** Copies of the fighter's tool come down aslant, away from the fighter, and stick in the ground. */
export const hail: Form = (field) => {
  const { width, height, step, peak, look } = field;
  const thing = thingOf(look);
  const [at, thick] = [on(field), thickOn(field)];
  const count = isComing(field) ? 6 : peak ? 13 : 11;
  const landed = isComing(field) ? [] : [-0.36, -0.08, 0.2, 0.42];
  // Bits fly up around every tool that has landed.
  const crown = landed.flatMap((x, i) =>
    CROWN.map(([turn, long], k): Limb => {
      const far = height * long * (1 + (((i + k + step) % 3) - 1) * 0.22) * (peak ? 1.4 : 1);
      const root = at(x + turn * 0.022, 0.03);
      const to = (share: number) => polar(far * share, turn * (0.7 + 0.4 * share) - Math.PI / 2, ...root);
      return { single: true, spine: [0, 0.5, 1].map(to), widths: thick(0.022, 0.026, 0.003) };
    }),
  );
  return {
    limbs: crown,
    under: (ink) => {
      if (!thing) return;
      const { core, edge } = dyesOf(look);
      const dice = new Dice(19);
      const long = Math.min(height * 0.44, (width * 0.16 * thing.width) / thing.height);
      for (let i = 0; i < count; i++) {
        // The farthest ones are drawn first, and are small.
        const near = 0.62 + (0.5 * i) / (count - 1);
        const size = long * near;
        const fall = (dice.between(0, 1) + step / 3) % 1;
        const x =
          (((i * 7) % count) / (count - 1) - 0.56 + dice.between(-0.03, 0.03) + fall * 0.12) * width * 0.88;
        const top = -height + (height - size) * fall;
        const [tail, wide] = [size * (0.5 + fall * 0.5), near * 2.6];
        const from = (aside: number): Pt => [x - tail * 0.42 + aside, Math.max(-height, top - tail)];
        ink.flat(needle(from(-2), [x + 2, top + size * 0.3], wide * 1.7), edge, 0.75);
        ink.flat(needle(from(3), [x + 4, top + size * 0.2], wide * 0.7), core, 0.9);
        put(ink, thing, [x, top], size, 66 + ((i * 37) % 13));
      }
      for (const [i, x] of landed.entries()) {
        const turn = 74 + ((i * 29) % 34);
        const size = long * (i % 2 ? 1.1 : 0.9);
        put(ink, thing, at(x - Math.cos(radians(turn)) * (size / width), (size * 0.86) / height), size, turn);
      }
    },
  };
};
