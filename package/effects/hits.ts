import { arc } from '../art/forms';
import { embers, halo, heart, needles, slashes, smokeRing, speedLines } from './blows';
import { EARTH, puffs } from './dust';
import { blaze, frost, shock } from './elements';
import { type Paint, together } from './flipbook';
import { FIRE, FROST, GOLD, HEAT, type Hue, SPARK, SPELL, STEEL } from './hues';
import { brokenRing, ease, star } from './shapes';

/*
 * Where a blow meets a body, driving it to the right: two frames of white, three of colour, then pieces that fly on. What
 * is small and thin lies over the fighters; what is large lies behind them, so that whoever is struck is always seen.
 */

/** How far to each side of its way a blow throws its sparks. */
const AHEAD = [-0.5, 0.5] as const;
const WIDE = [-0.85, 0.85] as const;
/** A little always comes back at who strikes. */
const BACK = [2.5, 3.8] as const;

const fist = (hue: Hue, seed: number): Paint =>
  together(
    needles({ hue, size: 52, seed }, 7, 10, AHEAD),
    needles({ hue, size: 24, seed: seed + 1 }, 3, 6, BACK),
    heart({ hue, size: 17, seed }),
  );

const fistBehind = (hue: Hue, seed: number): Paint =>
  together(halo({ hue, size: 40, seed }, 5), smokeRing({ hue, size: 25, seed }, 2, 8));

/** A blow that throws: long needles, and the air itself gives way behind the two. */
const heavyFist = (hue: Hue, seed: number): Paint =>
  together(
    needles({ hue, size: 88, seed }, 14, 15, WIDE),
    needles({ hue, size: 44, seed: seed + 1 }, 5, 9, BACK),
    heart({ hue, size: 27, seed, rays: 13 }),
  );

const heavyFistBehind = (hue: Hue, seed: number): Paint =>
  together(
    halo({ hue, size: 80, seed }, 8),
    (ink, frame, t) => frame < 5 && speedLines(hue, 44, 100, 20, seed, 1.9, 0.8)(ink, frame, t),
    smokeRing({ hue, size: 44, seed }, 2, 13),
  );

/** Magic rings: a thin circle that opens, and a star in it. */
const ringing =
  (hue: Hue, size: number, lasts: number, seed: number): Paint =>
  (ink, frame) => {
    const t = frame / lasts;
    if (t >= 1) return;
    const radius = size * (0.45 + 0.65 * ease(t));
    for (const path of brokenRing(radius, 4.4 * (1 - t) + 0.8, seed, t, 0.9)) ink.flat(path, hue.rim);
    for (const path of brokenRing(radius, 2 * (1 - t) + 0.3, seed, t, 0.9)) ink.flat(path, hue.heart);
  };

const spell = (size: number, lasts: number, seed: number): Paint =>
  together(
    ringing(SPELL, size, lasts * 0.6, seed),
    embers({ hue: SPELL, size: size * 1.5, seed }, Math.round(size / 4), lasts, 0.3),
    heart({ hue: SPELL, size: size * 0.7, seed, rays: 8 }),
  );

/** Two hands close around somebody. */
const grip: Paint = (ink, frame, t) => {
  const closing = ease(t, 0, 0.35);
  for (const side of [0, Math.PI]) {
    const width = 8 * (1 - t) + 1.5;
    const path = arc(42 - 16 * closing, side - 0.85, side + 0.85, width, 0, 0, 0.9);
    ink.shape(path, { base: GOLD.body, shade: GOLD.rim, light: '#ffffff', line: '#3a1c14' }, { line: 1.3 });
  }
  if (frame < 2 || frame > 6) return;
  const shape = { count: 8, heart: 0.3, seed: 3 + frame };
  const size = 17 * (1 - Math.abs(frame - 3) / 5);
  ink.flat(star({ ...shape, length: size + 3 }), GOLD.rim);
  ink.flat(star({ ...shape, length: size }), '#ffffff');
};

const blade = { hue: STEEL, size: 18, seed: 21 };
const heavyBlade = { hue: STEEL, size: 25, seed: 25 };

export const hits: Readonly<Record<string, Paint>> = {
  XG_qdj: fist(HEAT, 1),
  XG_qdjx: heavyFist(HEAT, 2),
  XG_mfdj: spell(22, 12, 3),
  XG_mfdjx: together(spell(36, 17, 4), needles({ hue: SPELL, size: 80, seed: 4 }, 9, 14, WIDE)),
  // A cut is a line, not a star.
  XG_kan2: together(
    needles({ ...blade, size: 50 }, 6, 9, AHEAD),
    slashes(blade, [{ angle: 0.42, at: 0, bend: -0.2, length: 1.8 }], 5),
    heart({ ...blade, size: 11, rays: 5 }),
  ),
  XG_kanx2: together(
    needles({ ...heavyBlade, size: 86 }, 13, 15, WIDE),
    slashes(
      heavyBlade,
      [
        { angle: 0.5, at: 0, bend: -0.2, length: 2 },
        { angle: -0.62, at: 2, bend: 0.2, length: 1.6 },
      ],
      7,
    ),
    heart({ ...heavyBlade, size: 17, rays: 7 }),
  ),
  XG_fire: together(
    embers({ hue: FIRE, size: 58, seed: 8 }, 14, 24, 1.3),
    needles({ hue: FIRE, size: 70, seed: 8 }, 9, 12, WIDE),
    heart({ hue: HEAT, size: 22, seed: 8 }),
  ),
  XG_ice: together(
    needles({ hue: FROST, size: 70, seed: 6 }, 10, 11, WIDE),
    heart({ hue: FROST, size: 22, seed: 6, rays: 7 }),
  ),
  XG_leidian: together(shock(30, 15, 8, 4, true), heart({ hue: SPARK, size: 18, seed: 15, rays: 7 })),
  xg_catch_hit: grip,
};

/** The same blows, behind the bodies. */
export const hitsBehind: Readonly<Record<string, Paint>> = {
  XG_qdj: fistBehind(HEAT, 1),
  XG_qdjx: heavyFistBehind(HEAT, 2),
  XG_mfdj: fistBehind(SPELL, 3),
  XG_mfdjx: heavyFistBehind(SPELL, 4),
  XG_kan2: halo({ ...blade, size: 40 }, 4),
  XG_kanx2: together(
    halo({ ...heavyBlade, size: 84 }, 7),
    (ink, frame, t) => frame < 5 && speedLines(STEEL, 44, 100, 16, 27, 1.7, 0.8)(ink, frame, t),
    smokeRing({ ...heavyBlade, size: 40 }, 4, 10),
  ),
  XG_fire: blaze(60, 12, 21),
  XG_ice: frost(66, 9, 11),
  XG_leidian: shock(72, 15, 12, 7, true),
  xg_catch_hit: puffs([{ x: 0, y: 18, size: 13, dy: 4, lasts: 9 }], EARTH),
};
