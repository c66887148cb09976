import { arc } from '../art/forms';
import { embers, flash, slashes, smokeRing, sparks, speedLines } from './blows';
import { EARTH, puffs } from './dust';
import { blaze, frost, shock } from './elements';
import { later, type Paint, together } from './flipbook';
import { FIRE, FROST, GOLD, HEAT, type Hue, SPELL, STEEL } from './hues';
import { ease, star } from './shapes';

const fist = (hue: Hue, size: number, seed: number, lasts: number): Paint => {
  const blow = { hue, size, seed };
  return together(smokeRing(blow, 1, lasts - 1), sparks(blow, 12, lasts * 0.8), flash({ ...blow, flash: 4 }));
};

/** A blow that throws: the flash stays for longer, and lines run out over the whole picture. */
const heavyFist = (hue: Hue, size: number, seed: number, lasts: number): Paint => {
  const blow = { hue, size, seed };
  return together(
    (ink, frame, t) =>
      frame < 4 && speedLines(hue, size * 0.7, size * 1.75, 22, seed, 2.6, 0.8)(ink, frame, t),
    smokeRing({ ...blow, size: size * 1.2 }, 2, lasts - 3),
    sparks({ ...blow, size: size * 1.15 }, 18, lasts * 0.85),
    flash({ ...blow, flash: 6, rays: 15 }),
  );
};

/** Two hands close around somebody. */
const grip: Paint = (ink, frame, t) => {
  const closing = ease(t, 0, 0.35);
  for (const side of [0, Math.PI]) {
    const width = 11 * (1 - t) + 1.5;
    const path = arc(46 - 22 * closing, side - 1.05, side + 1.05, width, 0, 0, 0.9);
    ink.shape(path, { base: GOLD.body, shade: GOLD.rim, light: '#ffffff', line: '#3a1c14' }, { line: 1.3 });
  }
  if (frame < 2 || frame > 8) return;
  const shape = { count: 8, heart: 0.3, seed: 3 + frame };
  const size = 34 * (1 - Math.abs(frame - 3) / 7);
  ink.flat(star({ ...shape, length: size + 4 }), '#3a1c14');
  ink.flat(star({ ...shape, length: size }), GOLD.body);
  ink.flat(star({ ...shape, length: size * 0.7 }), '#ffffff');
};

const blade = { hue: STEEL, size: 46, seed: 21 };
const heavyBlade = { hue: STEEL, size: 70, seed: 25 };
const fire = { hue: FIRE, size: 56, seed: 8 };
const ice = { hue: FROST, size: 58, seed: 6 };

/** Where a blow meets a body. */
export const hits: Readonly<Record<string, Paint>> = {
  XG_qdj: fist(HEAT, 50, 1, 12),
  XG_qdjx: heavyFist(HEAT, 56, 2, 17),
  XG_mfdj: fist(SPELL, 50, 3, 12),
  XG_mfdjx: heavyFist(SPELL, 58, 4, 17),
  XG_kan2: together(
    sparks({ ...blade, size: 52 }, 9, 9, [-1.1, 0.4]),
    slashes(
      blade,
      [
        { angle: -0.62, at: 0, bend: -0.3 },
        { angle: 0.55, at: 1, length: 0.72, bend: 0.24 },
      ],
      6,
    ),
    flash({ ...blade, size: 30, flash: 3, rays: 7 }),
  ),
  XG_kanx2: together(
    smokeRing(heavyBlade, 4, 12),
    sparks(heavyBlade, 20, 14),
    slashes(
      heavyBlade,
      [
        { angle: -0.7, at: 0, bend: -0.32 },
        { angle: 0.6, at: 2, bend: 0.3 },
        { angle: -0.05, at: 4, length: 1.2 },
      ],
      9,
    ),
    flash({ ...heavyBlade, size: 48, flash: 5, rays: 9 }),
  ),
  XG_fire: together(
    embers(fire, 14, 24, 1.3),
    blaze(62, 12, 21),
    later(0, flash({ ...fire, hue: HEAT, size: 54, flash: 3 })),
  ),
  XG_ice: together(frost(62, 9, 11), sparks({ ...ice, size: 60 }, 8, 10)),
  XG_leidian: shock(66, 15, 12, 7, true),
  xg_catch_hit: together(puffs([{ x: 0, y: 18, size: 13, dy: 4, lasts: 9 }], EARTH), grip),
};
