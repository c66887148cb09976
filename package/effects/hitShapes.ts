import { clamp } from '../../src/engine/clamp';
import { Dice } from '../art/Dice';
import { needle, polar } from '../art/forms';
import { mix, type Pt } from '../art/Ink';
import type { Paint } from './flipbook';
import type { Hue } from './hues';
import { cut, ease, glow, splinter, star } from './shapes';

/** How the light of a hit looks. */
export interface HitLook {
  readonly hue: Hue;
  /** Length of the longest spikes. */
  readonly size: number;
  readonly seed: number;
  /** Frames for which the flash is visible. Sparks last longer. */
  readonly flash?: number;
  readonly rays?: number;
  readonly squash?: number;
}

/** Returns the colour of a spark that cools down to ash. */
const dim = (color: string, by: number): string => mix(color, '#5a2a3c', clamp(by * 0.6, 0, 0.7));

/** A bold star that opens on the first frames, thins to needles, and leaves only its spikes. */
export function flash({ hue, size, seed, flash: lasts = 4, rays = 11, squash = 0.86 }: HitLook): Paint {
  return (ink, frame) => {
    if (frame >= lasts) return;
    const open = frame / lasts;
    const length = size * [0.74, 1, 1.08, 0.98, 0.9, 0.8][Math.min(5, frame)];
    const heart = 0.4 * (1 - open) ** 1.2 + 0.04;
    const shape = { count: rays, seed: seed + Math.floor(frame / 2) * 7, squash };
    glow(ink, 0, 0, size * (1.1 - open * 0.3), hue.rim, 0.7 * (1 - open * 0.6));
    ink.flat(star({ ...shape, length: length * 1.12, heart: heart * 1.3 }), hue.rim);
    ink.flat(star({ ...shape, length: length * 0.94, heart: heart * 1.05 }), hue.body);
    ink.flat(star({ ...shape, length: length * 0.78, heart: heart * 0.82 }), hue.heart);
  };
}

/** The star behind the bodies when a hit lands: thick for two frames, then only spikes. */
export function burst({ hue, size, seed, rays = 11, squash = 0.84 }: HitLook, lasts: number): Paint {
  return (ink, frame) => {
    if (frame >= lasts) return;
    const left = 1 - frame / lasts;
    const length = size * (frame === 0 ? 0.82 : 1);
    const shape = { count: rays, seed: seed + Math.floor(frame / 2) * 7, squash };
    ink.flat(star({ ...shape, length: length * 1.12, heart: 0.5 * left ** 1.4 }), hue.rim);
    ink.flat(star({ ...shape, length: length * 0.92, heart: 0.42 * left ** 1.4 }), hue.body);
  };
}

/** The point of contact: white, as small as a fist, and gone before it hides anything that matters. */
export function core(size: number, seed: number, lasts: number, rays = 9): Paint {
  return (ink, frame) => {
    if (frame >= lasts) return;
    const left = 1 - frame / lasts;
    const shape = { count: rays, seed: seed + frame * 5, squash: 0.9 };
    glow(ink, 0, 0, size * (1 + left), '#ffffff', 0.85 * left);
    ink.flat(star({ ...shape, length: size * (1.2 - 0.2 * left), heart: 0.36 * left + 0.06 }), '#ffffff');
  };
}

/** Short wedges that fly out of a body when it is hit. */
export function chips(
  { hue, size, seed }: HitLook,
  count: number,
  lasts: number,
  [from, to]: readonly [from: number, to: number],
): Paint {
  return (ink, frame) => {
    const t = (frame + 0.4) / lasts;
    if (t >= 1) return;
    const dice = new Dice(seed * 31 + 5);
    for (let i = 0; i < count; i++) {
      const angle = from + ((to - from) * (i + dice.between(0.15, 0.85))) / count;
      const far = size * dice.between(0.7, 1.1);
      const head = far * (0.5 + 0.5 * ease(t));
      const long = far * 0.42 * (1 - t);
      const [a, b] = [polar(head - long, angle), polar(head, angle)];
      const width = (size / 15) * (1 - t) * dice.between(0.8, 1.2) + 0.5;
      ink.flat(needle(a, b, width + 1), hue.rim).flat(needle(a, b, width), hue.body);
    }
  };
}

/** Thin needles that fly in the direction of a hit, and the splinters that remain of them as they fall. */
export function needles(
  { hue, size, seed }: HitLook,
  count: number,
  lasts: number,
  [from, to]: readonly [from: number, to: number],
): Paint {
  return (ink, frame) => {
    const dice = new Dice(seed * 31 + 5);
    for (let i = 0; i < count; i++) {
      const angle = from + ((to - from) * (i + dice.between(0.1, 0.9))) / count;
      const far = size * dice.between(0.6, 1.15);
      const t = (frame + 0.7) / (lasts * dice.between(0.65, 1));
      if (t >= 1) continue;
      const fall = size * 0.22 * t * t;
      const head = polar(far * (0.42 + 0.8 * ease(t)), angle, 0, fall);
      if (t > 0.55) {
        ink.flat(splinter(...head, 3.4 * (1.2 - t), angle * 3 + frame * 0.8), i % 2 ? hue.rim : hue.body);
        continue;
      }
      // The needles start away from the centre, which the body of the target covers.
      const tail = polar(far * (0.24 + 0.8 * ease(t - 0.16)), angle, 0, fall * 0.6);
      const width = dice.between(1.1, 1.7) * (1 - t * 0.6);
      ink.flat(needle(tail, head, width * 1.9), hue.rim);
      ink.flat(needle(tail, head, width * 0.9), frame < 3 ? hue.heart : hue.body);
    }
  };
}

/** Light that a hit throws on the air behind the fighters. */
export function halo({ hue, size }: HitLook, lasts: number): Paint {
  return (ink, frame) => {
    const left = 1 - frame / lasts;
    if (left > 0) glow(ink, 0, 0, size * (1.15 - left * 0.15), mix(hue.body, hue.heart, 0.45), 0.8 * left);
  };
}

/** Needles and splinters that fly out and fall. */
export function sparks(
  { hue, size, seed }: HitLook,
  count: number,
  lasts: number,
  aim?: readonly [from: number, to: number],
): Paint {
  return (ink, frame) => {
    const dice = new Dice(seed * 31 + 5);
    for (let i = 0; i < count; i++) {
      const angle = aim
        ? dice.between(aim[0], aim[1])
        : ((i + dice.between(-0.35, 0.35)) / count) * Math.PI * 2;
      const speed = dice.between(0.7, 1.35);
      const life = lasts * dice.between(0.6, 1);
      const width = dice.between(1.3, 2.7) * (size / 55) ** 0.5;
      const t = (frame + 0.6) / life;
      if (t >= 1) continue;
      const head = size * speed * (0.35 + ease(t) * 1.05);
      const tail = size * speed * (0.2 + ease(t - 0.16) * 1.05);
      const fall = size * 0.35 * t * t;
      const [from, to] = [polar(tail, angle, 0, fall * 0.7), polar(head, angle, 0, fall)];
      if (i % 4 === 3) {
        const bit = splinter(to[0], to[1], (size / 13) * (1 - t * 0.7), angle * 3 + frame * 0.8);
        ink.flat(bit, hue.body);
        continue;
      }
      ink.flat(needle(from, to, width * 1.9 * (1 - t * 0.6)), dim(hue.rim, t * 0.5));
      ink.flat(needle(from, to, width * (1 - t)), t < 0.5 ? hue.heart : hue.body);
    }
  };
}

/** Small lights that drift up and shrink. */
export function embers({ hue, size, seed }: HitLook, count: number, lasts: number, rise = 0.9): Paint {
  return (ink, frame) => {
    const dice = new Dice(seed * 17 + 3);
    for (let i = 0; i < count; i++) {
      const [angle, speed, born] = [dice.between(0, 6.28), dice.between(0.25, 1), dice.between(0, 0.3)];
      const t = frame / lasts - born;
      if (t <= 0 || t >= 0.7) continue;
      const [x, y] = polar(size * speed * ease(t, 0, 0.6), angle, 0, -size * rise * t);
      const sway = Math.sin(frame * 0.7 + i) * size * 0.04;
      const radius = (size / 26) * (1 - t / 0.7) * dice.between(0.7, 1.4);
      ink.flat(star({ x: x + sway, y, count: 4, length: radius * 2.6, heart: 0.34, seed: i }), hue.rim);
      ink.flat(star({ x: x + sway, y, count: 4, length: radius * 1.5, heart: 0.4, seed: i }), hue.body);
    }
  };
}

export interface Stroke {
  readonly angle: number;
  /** The frame on which it is drawn. */
  readonly at: number;
  readonly length?: number;
}

/** The trace of a blade: a thin line that is complete at once, and then shrinks from its start. */
export function line(
  { hue, size }: HitLook,
  strokes: readonly Stroke[],
  lasts: number,
  isCore = false,
): Paint {
  return (ink, frame) => {
    for (const { angle, at, length = 1 } of strokes) {
      const t = (frame - at) / lasts;
      if (t < 0 || t >= 1) continue;
      const long = size * length * (1 - 0.45 * t);
      const [x, y] = polar(size * length * 0.3 * t, angle);
      const width = (size / 14) * (1 - t) ** 1.5 + 0.6;
      if (isCore) ink.flat(cut(x, y, angle, long * 0.94, width * 0.75), hue.heart);
      else {
        ink.flat(cut(x, y, angle, long * 1.08, width * 2.1 + 1.6), hue.rim);
        ink.flat(cut(x, y, angle, long, width * 1.9), hue.body);
      }
    }
  };
}

/** Lines towards the middle that show speed, new on every frame. */
export function speedLines(
  hue: Hue,
  inner: number,
  outer: number,
  count: number,
  seed: number,
  width = 2.4,
  squash = 1,
): Paint {
  return (ink, frame) => {
    const dice = new Dice(seed + frame * 97);
    for (let i = 0; i < count; i++) {
      const angle = ((i + dice.between(-0.4, 0.4)) / count) * Math.PI * 2;
      const far = outer * dice.between(0.72, 1);
      const near = inner * dice.between(0.9, 1.6);
      const at = (radius: number): Pt => {
        const [x, y] = polar(radius, angle);
        return [x, y * squash];
      };
      ink.flat(needle(at(near), at(far), width * dice.between(0.5, 1.3)), i % 3 === 0 ? hue.body : hue.rim);
    }
  };
}
