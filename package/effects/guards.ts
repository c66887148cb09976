import { arc } from '../art/forms';
import { blaze, frost, shock } from './fireIceLightning';
import { type Paint, together } from './flipbook';
import { halo, sparks } from './hitShapes';
import { GOLD, type Hue, SPARK, SPELL, STEEL } from './hues';
import { ease, glow } from './shapes';

/** Angles between which sparks fly back to the attacker, in radians. */
const BACKWARD = [2.2, 4.1] as const;

/** A curved shield of light that stops an attack from the left. It is pushed back, springs forward again, and opens. */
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

/** The shield, and sparks that fly back to the attacker. */
const guard = (hue: Hue, size: number, lasts: number, seed: number, count = 5): Paint =>
  together(
    shield(hue, size, lasts),
    sparks({ hue: GOLD, size: size * 0.9, seed }, count, lasts * 0.8, BACKWARD),
  );

const heavyBehind = (hue: Hue, size: number, seed: number): Paint => halo({ hue, size: size * 1.2, seed }, 6);

/** Guarded attacks from the left. All show the same shield, so that players never take a guard for a hit. */
export const guards: Readonly<Record<string, Paint>> = {
  XG_fykan: guard(STEEL, 27, 9, 31, 8),
  XG_fykanx: guard(STEEL, 38, 10, 33, 14),
  XG_fyq: guard(STEEL, 27, 8, 34, 3),
  XG_fyqx: guard(STEEL, 38, 10, 35, 7),
  XG_mffy: guard(SPELL, 28, 8, 36, 4),
  XG_mffyx: guard(SPELL, 40, 11, 37, 8),
  XG_fire_fy: together(blaze(26, 4, 11), shield(GOLD, 34, 10)),
  XG_ice_fy: together(frost(32, 3, 8, [2, 4.3]), shield(STEEL, 34, 9)),
  XG_dian_fy: together(shield(SPARK, 36, 11), shock(34, 9, 10, 5)),
};

/** The light of heavy guards, behind the fighters. */
export const guardsBehind: Readonly<Record<string, Paint>> = {
  XG_fykanx: heavyBehind(STEEL, 40, 33),
  XG_fyqx: heavyBehind(STEEL, 40, 35),
  XG_mffyx: heavyBehind(SPELL, 42, 37),
};
