import { Path } from '../art/Ink';
import { bundle } from './bundle';
import { airRing } from './dust';
import { burning, frozen, shocked } from './fireIceLightning';
import { larger, type Paint, together } from './flipbook';
import { embers, sparks } from './hitShapes';
import { FIRE, FROST, GOLD, HEAT, type Hue, JADE, STEEL } from './hues';
import { crystal, ease, flame } from './shapes';

/** Arrows of light that rise around the body. */
const rising =
  (hue: Hue, lasts: number): Paint =>
  (ink, frame) => {
    for (let i = 0; i < 4; i++) {
      const t = (frame / lasts + i * 0.25) % 1;
      const [x, y] = [(i - 1.5) * 13, -70 * t];
      const size = 6 * Math.sin(Math.PI * t) + 0.5;
      const arrow = (s: number) =>
        Path.polygon([
          [x, y - s],
          [x + s, y + s * 0.4],
          [x, y],
          [x - s, y + s * 0.4],
        ]);
      ink.flat(arrow(size * 1.4), hue.rim).flat(arrow(size * 0.8), hue.body);
    }
  };

const blessing = (hue: Hue): Paint =>
  together(
    airRing(0, -2, 40, 0.3, 16, hue.rim, 9),
    embers({ hue, size: 42, seed: 4 }, 12, 18, 1.6),
    (ink, frame, t) => sparks({ hue, size: 46 * ease(t + 0.2), seed: 8 }, 8, 15, [-2.6, -0.5])(ink, frame, t),
  );

/** Small flames on both sides of the feet. They shrink from frame `fadesAt` on, and are gone at `end`. */
const licks =
  (fadesAt: number, end: number): Paint =>
  (ink, frame) => {
    const force = frame < fadesAt ? Math.min(1, 0.4 + frame / 6) : 1 - (frame - fadesAt) / (end - fadesAt);
    for (const [share, color] of [
      [1, FIRE.rim],
      [0.6, FIRE.body],
    ] as const) {
      for (let i = 0; i < 6; i++) {
        const x = (i % 2 ? 1 : -1) * (16 + i * 2);
        const tall = (17 - i) * force * (0.75 + 0.25 * Math.sin(frame * 1.7 + i * 2.3));
        if (tall > 2)
          ink.flat(flame(x, -1, 5 * share, tall * (0.4 + 0.6 * share), Math.sin(frame + i) * 3), color);
      }
    }
  };

/** Ice that grows out of the ground on both sides, until it breaks. */
const rime =
  (end: number): Paint =>
  (ink, frame) => {
    const grown = Math.min(1, (frame + 1) / 4);
    if (frame >= end) return;
    for (let i = 0; i < 6; i++) {
      const side = i % 2 ? 1 : -1;
      const foot = [side * (13 + i * 2.4), 1] as const;
      const [body, facet] = crystal(
        foot,
        -Math.PI / 2 + side * (0.12 + i * 0.11),
        (24 - i * 2.4) * grown,
        4.2,
      );
      ink.flat(body, FROST.rim).flat(facet, FROST.body).line(body, FROST.heart, 0.8);
    }
  };

/**
 * Effects that stay as long as a fighter burns, is frozen or has a boost, for example. While a fighter burns, is
 * frozen or shocked, two frames alternate (`state` in `symbols.ts`). The later frames show how the effect ends.
 */
export const states: Readonly<Record<string, Paint>> = {
  bundle_mc: bundle,
  xg_fire_ing: together(licks(13, 25), embers({ hue: FIRE, size: 44, seed: 9 }, 8, 25, 1.6)),
  xg_ice_ing: rime(6),
  xg_dian_ing: shocked(7, 21),
  xg_buff_effect_speed: blessing(STEEL),
  xg_buff_effect_power: blessing(HEAT),
  xg_buff_effect_defense: blessing(JADE),
  xg_buff_speed: rising(STEEL, 8),
  xg_buff_power: rising(GOLD, 8),
  xg_buff_defense: rising(JADE, 8),
};

/** Flames and ice that lie behind the fighter. */
export const statesBehind: Readonly<Record<string, Paint>> = {
  xg_fire_ing: larger(1.45, burning(13, 25)),
  xg_ice_ing: larger(1.4, frozen(6, 26)),
};
