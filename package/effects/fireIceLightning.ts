import { Dice } from '../art/Dice';
import { polar } from '../art/forms';
import { mix } from '../art/Ink';
import type { Paint } from './flipbook';
import { FIRE, FROST, type Hue, SPARK } from './hues';
import { bolt, crystal, ease, flame, glow, splinter, star } from './shapes';

/** A ball of flames that bursts, rolls upwards and splits into single tongues. */
export function blaze(size: number, seed: number, lasts: number, hue: Hue = FIRE): Paint {
  return (ink, frame) => {
    const t = frame / lasts;
    if (t >= 1) return;
    const spread = 0.5 + 0.55 * ease(t, 0, 0.5);
    if (t < 0.6) glow(ink, 0, -size * 0.2, size * 1.15, hue.rim, 0.55 * (1 - t));
    const dice = new Dice(seed);
    const places = Array.from({ length: 11 }, (_, i) => {
      const aside = ((i * 4) % 11) / 5 - 1;
      return {
        x: aside * size * 0.62 * spread,
        y: size * (0.5 - aside * aside * 0.45) * dice.between(0.6, 1.1),
        big: dice.between(0.8, 1.15) * (1.15 - Math.abs(aside) * 0.45),
        lean: aside * size * 0.22,
        born: dice.between(0, 0.35),
      };
    });
    for (const [share, color] of [
      [1, mix(hue.rim, '#4a1420', t * 0.7)],
      [0.68, hue.body],
      [0.27, hue.heart],
    ] as const) {
      places.forEach(({ x, y, big, born, lean }, i) => {
        const life = (t - born * 0.5) / (0.62 + born);
        if (life < 0 || life >= 1) return;
        const grown = Math.min(1, 0.55 + life * 2.5) * (1 - life ** 2.2);
        const width = size * 0.27 * big * share * grown;
        if (width < 0.7 || (share < 0.5 && life > 0.6)) return;
        const sway = lean + Math.sin(frame * 0.9 + i * 1.9) * size * 0.14;
        const lift = size * 0.9 * life ** 1.5;
        ink.flat(
          flame(x * (1 + life * 0.4), y - lift, width, size * 1.15 * big * grown * (0.4 + share * 0.6), sway),
          color,
        );
      });
    }
  };
}

/** Crystals that shoot out at once, stay for a while, and break. */
export function frost(size: number, seed: number, lasts: number, aim?: readonly [number, number]): Paint {
  return (ink, frame) => {
    const t = frame / lasts;
    if (t >= 1) return;
    const dice = new Dice(seed);
    const broken = ease(t, 0.45, 1);
    if (t < 0.5) glow(ink, 0, 0, size * 1.1, FROST.rim, 0.6 * (1 - t));
    const count = 11;
    for (let i = 0; i < count; i++) {
      const angle = aim
        ? aim[0] + ((aim[1] - aim[0]) * (i + dice.between(0.1, 0.9))) / count
        : ((i + dice.between(-0.3, 0.3)) / count) * 6.28;
      const long = size * dice.between(0.62, 1.08) * [0.62, 1, 1.05][Math.min(2, frame)];
      const wide = size * dice.between(0.06, 0.11);
      if (broken > 0) {
        for (const share of [0.45, 0.8]) {
          const [x, y] = polar(long * (share + broken * 0.45), angle, 0, size * 0.5 * broken ** 2);
          const left = wide * 1.5 * (1 - broken);
          if (left > 0.5) ink.flat(splinter(x, y, left, angle + frame), i % 2 ? FROST.body : FROST.heart);
        }
        continue;
      }
      const [body, facet] = crystal(polar(size * 0.08, angle), angle, long, wide);
      ink.flat(body, FROST.rim).flat(facet, FROST.body).line(facet, FROST.heart, 0.8);
    }
    if (frame < 3) ink.flat(star({ count: 9, length: size * 0.55, heart: 0.3, seed }), FROST.heart);
  };
}

/** Forks of lightning from one point, new on every frame. */
export function shock(size: number, seed: number, lasts: number, count = 6, dark = false): Paint {
  return (ink, frame) => {
    const t = frame / lasts;
    if (t >= 1) return;
    const dice = new Dice(seed + frame * 131);
    const force = 1 - t ** 1.6;
    if (!dark) glow(ink, 0, 0, size * 1.1, SPARK.rim, 0.65 * force);
    for (let i = 0; i < count; i++) {
      if (t > 0.5 && i % 2 === 1) continue;
      const angle = ((i + dice.between(-0.4, 0.4)) / count) * 6.28;
      const far = size * dice.between(0.7, 1.15);
      const path = (width: number) => bolt([0, 0], polar(far, angle), width, seed + i * 13 + frame * 7);
      if (dark) ink.line(path(size * 0.06 * force), '#2a1c66', 3.4 * force + 0.6);
      ink.flat(path(size * 0.1 * force + 0.7), SPARK.rim);
      ink.flat(path(size * 0.062 * force + 0.5), SPARK.body);
      ink.flat(path(size * 0.034 * force + 0.3), SPARK.heart);
      const [x, y] = polar(far * 0.55, angle);
      const [tx, ty] = polar(far * 0.95, angle + dice.between(0.4, 0.7));
      ink.flat(bolt([x, y], [tx, ty], size * 0.035 * force + 0.4, seed + i), SPARK.body);
    }
    if (t < 0.5) {
      const heart = { count: 9, heart: 0.36, seed: seed + frame };
      ink.flat(star({ ...heart, length: size * 0.62 * force }), SPARK.body);
      ink.flat(star({ ...heart, length: size * 0.46 * force }), SPARK.heart);
    }
  };
}

/** Height of a body, in pixels. */
const BODY_HEIGHT = 68;

/** Flames over the whole body, different on every frame. They shrink from frame `end` to frame `over`. */
export const burning =
  (end: number, over: number): Paint =>
  (ink, frame) => {
    const force = frame < end ? Math.min(1, 0.4 + frame / 6) : 1 - (frame - end) / (over - end);
    if (force <= 0.05) return;
    const dice = new Dice(41);
    glow(ink, 0, -BODY_HEIGHT / 2, 52, FIRE.rim, 0.4 * force);
    const tongues = Array.from({ length: 12 }, (_, i) => ({
      x: dice.between(-18, 18),
      y: -dice.between(0, BODY_HEIGHT * 0.8),
      // Each flame has its own short life, and begins at another time.
      life: ((frame * 0.16 + i * 0.37) % 1) * 0.9,
      big: dice.between(0.7, 1.2),
    }));
    for (const [share, color] of [
      [1, FIRE.rim],
      [0.62, FIRE.body],
      [0.3, FIRE.heart],
    ] as const) {
      tongues.forEach(({ x, y, life, big }, i) => {
        const grown = Math.sin(Math.PI * (life + 0.1)) * force * big;
        const lean = Math.sin(frame * 0.8 + i) * 5;
        if (grown > 0.12)
          ink.flat(
            flame(x, y - life * 12, 11.5 * share * grown, 44 * grown * (0.4 + share * 0.6), lean),
            color,
          );
      });
    }
  };

/** A block of ice around the body. It cracks on frame `end`, and its pieces fall until frame `over`. */
export const frozen =
  (end: number, over: number): Paint =>
  (ink, frame) => {
    const dice = new Dice(77);
    const grown = Math.min(1, (frame + 1) / 4);
    const gone = frame < end ? 0 : (frame - end) / (over - end);
    if (gone === 0) glow(ink, 0, -BODY_HEIGHT / 2, 50, FROST.rim, 0.35);
    for (let i = 0; i < 11; i++) {
      const side = i % 2 === 0 ? -1 : 1;
      const foot = [side * dice.between(2, 17), -dice.between(0, 50)] as const;
      const angle = -Math.PI / 2 + side * dice.between(0.04, 0.75);
      const [long, wide] = [dice.between(24, 40) * grown, dice.between(4.5, 8.5)];
      if (gone > 0) {
        const fall = gone * gone * 60;
        const [x, y] = polar(long * 0.6 + gone * 26, angle, foot[0], foot[1]);
        const size = wide * 1.3 * (1 - gone);
        if (size > 0.6)
          ink.flat(splinter(x, Math.min(0, y + fall), size, i + frame * 0.5), i % 3 ? '#5fb4ee' : FROST.body);
        continue;
      }
      const [body, facet] = crystal(foot, angle, long, wide);
      // Half transparent, so that the fighter inside stays visible.
      ink.flat(body, '#4fb0ec', 0.42).flat(facet, '#e4fbff', 0.5).line(body, '#f4ffff', 1);
    }
  };

/** Small flashes of lightning that move over the body, fewer and fewer from frame `end` to frame `over`. */
export const shocked =
  (end: number, over: number): Paint =>
  (ink, frame) => {
    const force = frame < end ? 1 : 1 - (frame - end) / (over - end);
    if (force <= 0.05) return;
    const dice = new Dice(5 + frame * 53);
    glow(ink, 0, -BODY_HEIGHT / 2, 46, SPARK.rim, 0.4 * force);
    for (let i = 0; i < Math.ceil(7 * force); i++) {
      const [x, y] = [dice.between(-20, 20), -dice.between(4, BODY_HEIGHT)];
      const [tx, ty] = polar(dice.between(16, 32), dice.between(0, 6.28), x, y);
      const path = (width: number) => bolt([x, y], [tx, ty], width, frame * 11 + i, 0.3);
      ink.flat(path(3.6), SPARK.rim).flat(path(2.2), SPARK.body).flat(path(1.1), SPARK.heart);
    }
  };
