import { needle, polar, radians } from '../../art/forms';
import type { Pt } from '../../art/Ink';
import { dyesOf } from './dyes';
import { type Form, isComing, on, reachOf, sway, swellOf, thickOn } from './Field';
import { bloom } from './forces';
import type { Limb } from './limbs';
import { paint } from './matter';
import { put, stand, thingOf } from './thing';

/** His own tool, as often as a fan has ribs. */
export const fan: Form = (field) => {
  const { height, step, grown, look } = field;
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
        const angle = radians(turn);
        const reach = reachOf(field, angle);
        const long = (reach * 0.8) / (1 + thick * 0.6);
        put(ink, thing, polar(reach * 0.96 - long, angle, 0, -height * 0.05), long, turn);
      }
    },
  };
};

/** What he works with falls from the sky, as big as a house, and gives out all that is in it. */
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

/** Everything of that kind that there is in the town falls from the sky. */
export const hail: Form = (field) => {
  const { width, height, step, peak, look } = field;
  const thing = thingOf(look);
  const [at, thick] = [on(field), thickOn(field)];
  const count = isComing(field) ? 5 : peak ? 13 : 10;
  const splash = [-0.4, -0.14, 0.14, 0.4].map(
    (x, i): Limb => ({
      spine: [at(x - 0.09, 0.02), at(x, 0.09 + ((i + step) % 3) * 0.04), at(x + 0.09, 0.02)],
      widths: thick(0.03, 0.06, 0.03),
    }),
  );
  return {
    limbs: isComing(field) ? [] : splash,
    under: (ink) => {
      if (!thing) return;
      const long = Math.min(height * 0.44, (width * 0.16 * thing.width) / thing.height);
      for (let i = 0; i < count; i++) {
        const x = ((i * 7) % count) / (count - 1) - 0.5;
        const fall = ((i * 5 + step * 4) % 12) / 12;
        const top = -height + (height - long * 0.9) * fall;
        const streak: Pt = [x * width * 0.9 - 6, top - long * 0.3];
        ink.flat(
          needle([streak[0] - 5, Math.max(-height, streak[1] - 22)], streak, 2),
          dyesOf(look).edge,
          0.8,
        );
        put(ink, thing, [x * width * 0.9 - 4, top], long, 82 + ((i * 37) % 17));
      }
    },
  };
};
