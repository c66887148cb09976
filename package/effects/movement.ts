import { needle, polar } from '../art/forms';
import { airRing, pebbles, puffs, ringOfDust, SOOT, STEAM, wake } from './dust';
import { later, type Paint, together } from './flipbook';
import { sparks, speedLines } from './hitShapes';
import { HEAT, JADE, SPARK, STEEL } from './hues';
import { star } from './shapes';

const STONE = { base: '#b9a98e', shade: '#7d6d66', light: '#e8dcc0', line: '#3a2c34' };

/** Short dark cracks in the ground where a body has hit it. */
const cracks =
  (size: number, lasts: number): Paint =>
  (ink, frame) => {
    const t = frame / lasts;
    if (t >= 1) return;
    for (let i = 0; i < 9; i++) {
      const angle = (i / 9) * 6.28 + 0.3;
      const [x, y] = polar(size * (i % 2 ? 1 : 0.68), angle);
      ink.flat(needle([0, 0], [x, y * 0.16], 1.9 * (1 - t)), '#33242c', 0.85);
    }
  };

/** The hit that ends a round, in black ink and red light. */
const finalHit: Paint = (ink, frame) => {
  if (frame >= 9) return;
  const size = [70, 108, 118, 112, 104, 92, 76, 54, 28][frame];
  const thin = 0.42 * (1 - frame / 9) ** 1.1 + 0.03;
  const shape = { y: -38, count: 17, seed: 60 + Math.floor(frame / 2), squash: 0.8 };
  ink.flat(star({ ...shape, length: size * 1.16, heart: thin * 1.35 }), '#1a0f1c');
  ink.flat(star({ ...shape, length: size * 1.02, heart: thin * 1.1 }), '#e0261c');
  ink.flat(star({ ...shape, length: size * 0.88, heart: thin * 0.9 }), '#ffd24a');
  ink.flat(star({ ...shape, length: size * 0.74, heart: thin * 0.7 }), '#ffffff');
};

const raised = (by: number, paint: Paint): Paint => {
  return (ink, frame, t) => {
    ink.raw(`<g transform="translate(0 ${by})">`);
    paint(ink, frame, t);
    ink.raw('</g>', [
      [-150, by - 130],
      [150, by + 130],
    ]);
  };
};

/** Effects of running, jumping and falling: feet, air and ground. */
export const movement: Readonly<Record<string, Paint>> = {
  XG_rush: together(
    wake(78, -58, -6, 8, 9),
    puffs([
      { x: -10, size: 15, dx: -34, dy: -8, lasts: 16 },
      { x: -26, size: 11, dx: -38, dy: -3, at: 1, lasts: 15 },
      { x: -42, size: 7.5, dx: -34, dy: 0, at: 2, lasts: 13 },
    ]),
  ),
  XG_rush_air: together(
    airRing(-8, -36, 34, 1, 13, '#ffffff', 7),
    wake(88, -62, -10, 9, 11),
    puffs([{ x: -16, y: -28, size: 12, dx: -32, dy: 2, lasts: 15 }], STEAM),
  ),
  XG_jump: puffs(ringOfDust(9.5, 10, 30)),
  XG_jump_air: together(
    airRing(0, 0, 34, 0.3, 9, STEEL.rim, 9),
    airRing(0, 0, 34, 0.3, 8, STEEL.body, 5),
    later(1, airRing(0, 5, 22, 0.3, 8, STEEL.rim, 5)),
  ),
  XG_luodi: puffs(ringOfDust(11, 10, 36)),
  XG_hitfloor: together(cracks(38, 8), puffs(ringOfDust(15, 13, 46)), pebbles(7, 4, 36, 12, STONE)),
  xg_hitfloor_low: together(
    puffs([
      { x: -8, size: 13, dx: -40, dy: -5, lasts: 14 },
      { x: 10, size: 10, dx: 36, dy: -3, lasts: 12 },
      { x: -26, size: 8, dx: -44, dy: -2, at: 1, lasts: 12 },
    ]),
    pebbles(4, 3, 26, 9, STONE),
  ),
  xg_hitfllor_heavy: together(
    cracks(74, 14),
    puffs(ringOfDust(24, 18, 76)),
    puffs([{ x: 0, size: 22, dy: -34, lasts: 14 }]),
    pebbles(13, 6.5, 66, 17, STONE),
  ),
  xg_hitfloor_yan: puffs(
    [
      { x: -18, size: 12, dx: -16, dy: -52, at: 2, lasts: 15 },
      { x: 16, size: 14, dx: 14, dy: -62, at: 3, lasts: 15 },
    ],
    SOOT,
  ),
  xg_hitover: together(
    puffs(
      Array.from({ length: 9 }, (_, i) => {
        const [x, y] = polar(1, i * 0.7);
        return {
          x: x * 40,
          y: y * 30 - 34,
          size: 13 + (i % 3) * 5,
          dx: x * 62,
          dy: y * 46,
          at: 3,
          lasts: 15,
        };
      }),
    ),
    raised(-38, sparks({ hue: HEAT, size: 86, seed: 71 }, 16, 18)),
    finalHit,
  ),
  XG_ghost_step: together(
    wake(120, -64, -4, 12, 13, SPARK.rim),
    wake(96, -58, -8, 7, 10, SPARK.body),
    raised(-34, (ink, frame, t) => frame < 5 && speedLines(SPARK, 30, 66, 12, 4, 2)(ink, frame, t)),
  ),
  // Smoke in which an assist appears and disappears.
  XG_fz_Sorrak_mc: together(
    wake(60, -60, -10, 5, 6, '#d8fff0'),
    puffs(
      [
        { x: 0, y: -22, size: 26, dy: -10, lasts: 11 },
        { x: -16, y: 0, size: 15, dx: -18, dy: -4, lasts: 10 },
        { x: 16, y: 0, size: 15, dx: 18, dy: -4, lasts: 10 },
      ],
      STEAM,
    ),
  ),
  XG_fz_zivex_mc: together(
    puffs([{ x: 0, y: -18, size: 24, dy: -12, lasts: 12 }], STEAM),
    raised(-30, sparks({ hue: JADE, size: 40, seed: 5 }, 8, 11)),
  ),
};
