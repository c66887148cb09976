import { Path } from '../art/Ink';
import { embers, sparks } from './blows';
import { airRing } from './dust';
import { burning, frozen, shocked } from './elements';
import { type Paint, together } from './flipbook';
import { GOLD, HEAT, type Hue, JADE, STEEL } from './hues';
import { ease } from './shapes';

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

/** What a fighter suffers or enjoys for a while. Burning and shock flicker on their last two frames before the end. */
export const states: Readonly<Record<string, Paint>> = {
  xg_fire_ing: burning(13, 25),
  xg_ice_ing: frozen(6, 26),
  xg_dian_ing: shocked(7, 21),
  xg_buff_effect_speed: blessing(STEEL),
  xg_buff_effect_power: blessing(HEAT),
  xg_buff_effect_defense: blessing(JADE),
  xg_buff_speed: rising(STEEL, 8),
  xg_buff_power: rising(GOLD, 8),
  xg_buff_defense: rising(JADE, 8),
};
