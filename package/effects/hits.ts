import { Dice } from '../art/Dice';
import { arc, polar, TURN } from '../art/forms';
import { Path } from '../art/Ink';
import { EARTH, puffs } from './dust';
import { blaze, frost, shock } from './fireIceLightning';
import { later, type Paint, together } from './flipbook';
import { burst, chips, core, embers, halo, line, needles, speedLines } from './hitShapes';
import { FIRE, FROST, GOLD, type Hue, OWN } from './hues';
import { ease, star } from './shapes';

/*
 * Hits that drive the target to the right. The fist and the face must stay visible: for the first two frames most of
 * the light lies behind the fighters, and only a small white core in front of them. Then a few small pieces fly off.
 * The shape tells the kind of attack: a fist bursts, a blade draws a line, magic whirls.
 */

/** Angles between which a hit throws its sparks forward, in radians. */
const AHEAD = [-0.55, 0.55] as const;
/** The same for heavy hits, which throw them wider. */
const WIDE = [-1, 1] as const;
/** A few sparks always fly back at the attacker. */
const BACK = [2.5, 3.8] as const;

/**
 * Frame of the second drawing. The game shows the first drawing for two frames. A cut lies behind the target on the
 * first drawing, and in front of it from the second one on.
 */
const SECOND_DRAWING = 1;
/** Shows an effect only from frame `from` until before frame `to`. */
const only =
  (from: number, to: number, paint: Paint): Paint =>
  (ink, frame, t) =>
    frame >= from && frame < to && paint(ink, frame, t);

/** Brush strokes that whirl out of the point of contact, longest in the direction of the hit. */
const whirling =
  (hue: Hue, size: number, count: number, lasts: number, seed: number): Paint =>
  (ink, frame) => {
    const t = frame / lasts;
    if (t >= 1) return;
    const dice = new Dice(seed);
    for (let i = 0; i < count; i++) {
      const start = ((i + dice.between(-0.2, 0.2)) / count) * TURN + ease(t) * 1.5;
      const reach = dice.between(0.8, 1.15) * (1 + 0.35 * Math.cos(start + 1)) * (0.62 + 0.5 * ease(t));
      const stroke = (from: number, out: number, wide: number) =>
        Path.band(
          [0, 0.2, 0.4, 0.6, 0.8, 1].map((share) =>
            polar(size * reach * (from + (out - from) * share ** 0.8), start + share * 1.7),
          ),
          [0.1, 0.5, 0.9, 1, 0.6, 0.04].map((share) => share * wide * (1 - t) ** 0.7),
          false,
        );
      const wide = size * 0.11 * dice.between(0.8, 1.2);
      ink
        .flat(stroke(0.2 + t * 0.5, 1.02, wide + 1.3), hue.rim)
        .flat(stroke(0.24 + t * 0.5, 1, wide), hue.body);
      // A thin hair of the brush reaches farther than the stroke.
      ink.flat(stroke(0.5 + t * 0.4, 1.22, wide * 0.3), hue.rim);
    }
  };

/** Two hands that close around the target. */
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

const STROKE = [{ angle: 0.42, at: 0 }];
const CROSS = [
  { angle: 0.5, at: 0 },
  { angle: -0.62, at: 2, length: 0.8 },
];
const cut = line({ hue: OWN, size: 64, seed: 21 }, STROKE, 4);
const heavyCut = line({ hue: OWN, size: 92, seed: 25 }, CROSS, 5);

/** The parts of hits in front of the fighters. The greys of `OWN` are tinted in the colour of the attacker. */
export const hits: Readonly<Record<string, Paint>> = {
  XG_kan2: only(SECOND_DRAWING, 9, cut),
  XG_kanx2: only(SECOND_DRAWING, 9, heavyCut),
  XG_mfdj: together(
    whirling(OWN, 20, 3, 5, 3),
    later(SECOND_DRAWING, embers({ hue: OWN, size: 22, seed: 3 }, 5, 6, 0.5)),
  ),
  XG_mfdjx: together(
    whirling(OWN, 33, 5, 8, 4),
    later(SECOND_DRAWING, embers({ hue: OWN, size: 36, seed: 4 }, 8, 9, 0.5)),
  ),
  XG_fire: later(SECOND_DRAWING, embers({ hue: FIRE, size: 40, seed: 8 }, 12, 16, 1.3)),
  XG_leidian: later(SECOND_DRAWING, shock(24, 15, 5, 4, true)),
  xg_catch_hit: grip,
};

/** Small white cores at the point of contact. */
export const cores: Readonly<Record<string, Paint>> = {
  XG_qdj: core(11, 1, 3),
  XG_qdjx: core(18, 2, 4, 11),
  XG_kan2: line({ hue: OWN, size: 64, seed: 21 }, STROKE, 3, true),
  XG_kanx2: line({ hue: OWN, size: 92, seed: 25 }, CROSS, 4, true),
  XG_mfdj: core(10, 3, 3, 8),
  XG_mfdjx: core(17, 4, 4, 8),
  XG_fire: core(12, 8, 3),
  XG_ice: core(13, 6, 3, 6),
  XG_leidian: core(12, 15, 4, 7),
};

/** The parts of the same hits behind the fighters. */
export const hitsBehind: Readonly<Record<string, Paint>> = {
  XG_qdj: together(
    halo({ hue: OWN, size: 28, seed: 1 }, 3),
    burst({ hue: OWN, size: 34, seed: 1 }, 3),
    later(SECOND_DRAWING, chips({ hue: OWN, size: 38, seed: 1 }, 6, 4, AHEAD)),
  ),
  XG_qdjx: together(
    halo({ hue: OWN, size: 48, seed: 2 }, 4),
    only(0, 3, speedLines(OWN, 36, 64, 16, 2, 1.7, 0.8)),
    burst({ hue: OWN, size: 56, seed: 2, rays: 15 }, 4),
    later(SECOND_DRAWING, chips({ hue: OWN, size: 60, seed: 2 }, 9, 6, WIDE)),
    later(SECOND_DRAWING, chips({ hue: OWN, size: 42, seed: 3 }, 3, 5, BACK)),
  ),
  XG_kan2: together(halo({ hue: OWN, size: 26, seed: 21 }, 3), only(0, SECOND_DRAWING, cut)),
  XG_kanx2: together(
    halo({ hue: OWN, size: 44, seed: 25 }, 4),
    only(0, SECOND_DRAWING, heavyCut),
    needles({ hue: OWN, size: 56, seed: 25 }, 11, 7, WIDE),
  ),
  XG_mfdj: halo({ hue: OWN, size: 28, seed: 3 }, 4),
  XG_mfdjx: together(
    halo({ hue: OWN, size: 48, seed: 4 }, 5),
    burst({ hue: OWN, size: 40, seed: 4, rays: 8 }, 4),
  ),
  XG_fire: blaze(42, 12, 15),
  XG_ice: together(
    frost(46, 9, 8),
    later(SECOND_DRAWING, chips({ hue: FROST, size: 58, seed: 6 }, 9, 7, WIDE)),
  ),
  XG_leidian: shock(52, 15, 8, 7, true),
  xg_catch_hit: puffs([{ x: 0, y: 18, size: 13, dy: 4, lasts: 9 }], EARTH),
};
