import { arc } from '../art/forms';
import { halo, heart, slashes, smokeRing, sparks } from './blows';
import { blaze, frost, shock } from './elements';
import { type Paint, together } from './flipbook';
import { GOLD, type Hue, JADE, SPELL, STEEL } from './hues';
import { ease, glow } from './shapes';

const BACK = [2.2, 4.1] as const;

/** A bow of light against which the blow from the left breaks; it gives, springs back and opens. */
const shield = (hue: Hue, size: number, lasts: number): Paint => {
  return (ink, frame) => {
    const t = frame / lasts;
    if (t >= 1) return;
    const give = [5, 9, 4, 0][Math.min(3, frame)];
    const open = 1.15 - 0.5 * ease(t, 0.3, 1);
    const bow = (radius: number, width: number) =>
      arc(radius, Math.PI - open, Math.PI + open, width * (1 - t) + 0.6, size * 0.55 + give, 0, 1.15);
    if (t < 0.6) glow(ink, -size * 0.2, 0, size * 0.9, hue.rim, 0.5 * (1 - t));
    ink.flat(bow(size, size * 0.34), hue.rim);
    ink.flat(bow(size * 1.01, size * 0.2), hue.body);
    ink.flat(bow(size * 1.02, size * 0.1), hue.heart);
    ink.flat(bow(size * (1.2 + t * 0.3), size * 0.07), hue.rim);
  };
};

const guard = (hue: Hue, size: number, lasts: number, seed: number): Paint =>
  together(
    shield(hue, size, lasts),
    sparks({ hue: GOLD, size, seed }, 7, lasts * 0.9, BACK),
    heart({ hue, size: size * 0.36, seed, rays: 7 }),
  );

const heavyGuard = (hue: Hue, size: number, lasts: number, seed: number): Paint =>
  together(
    shield(hue, size, lasts * 0.85),
    sparks({ hue: GOLD, size: size * 1.3, seed }, 15, lasts * 0.8, BACK),
    heart({ hue, size: size * 0.46, seed, rays: 11 }),
  );

/** Steel on steel: a short bright cross instead of a bow. */
const parry = (size: number, lasts: number, seed: number): Paint =>
  together(
    slashes(
      { hue: GOLD, size, seed },
      [
        { angle: -1.25, at: 0, length: 0.8 },
        { angle: 0.2, at: 0, length: 0.5 },
      ],
      lasts * 0.4,
    ),
    sparks({ hue: GOLD, size: size * 1.25, seed }, Math.round(size / 3), lasts, [2, 4.9]),
    heart({ hue: STEEL, size: size * 0.4, seed, rays: 7 }),
  );

const heavyBehind = (hue: Hue, size: number, seed: number): Paint =>
  together(halo({ hue, size: size * 1.3, seed }, 7), smokeRing({ hue, size, seed }, 3, 16));

/** A blow from the left that is caught. */
export const guards: Readonly<Record<string, Paint>> = {
  XG_fykan: parry(36, 13, 31),
  XG_fykanx: together(heavyGuard(STEEL, 44, 19, 33), parry(52, 17, 32)),
  XG_fyq: guard(STEEL, 34, 10, 34),
  XG_fyqx: heavyGuard(STEEL, 50, 20, 35),
  XG_mffy: guard(SPELL, 36, 11, 36),
  XG_mffyx: heavyGuard(JADE, 54, 20, 37),
  XG_fire_fy: together(blaze(36, 4, 14), shield(GOLD, 40, 10)),
  XG_ice_fy: together(frost(42, 3, 11, [2, 4.3]), shield(STEEL, 38, 9)),
  XG_dian_fy: together(shield(SPELL, 42, 11), shock(44, 9, 15, 5)),
};

/** Smoke and light of the heavy ones, behind the fighters. */
export const guardsBehind: Readonly<Record<string, Paint>> = {
  XG_fykanx: heavyBehind(STEEL, 48, 33),
  XG_fyqx: heavyBehind(STEEL, 55, 35),
  XG_mffyx: heavyBehind(JADE, 59, 37),
};
