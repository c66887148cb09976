import { Dice } from '../art/Dice';
import { arc, cloud, needle } from '../art/forms';
import { mix, type Tone, tone } from '../art/Ink';
import type { Paint } from './flipbook';
import { ease, splinter } from './shapes';

/** Returns the tones of smoke and dust: the colour itself in the sun, violet in the shade. */
const dustTone = (color: string) => ({ ...tone(color, 0.55), line: mix(color, '#3a2a3c', 0.62) });

export const EARTH = dustTone('#e6d6b8');
export const STEAM = dustTone('#eef2f4');
export const SOOT = dustTone('#8d8496');

export interface Puff {
  readonly x: number;
  readonly y?: number;
  readonly size: number;
  /** Pixels that it drifts until it disappears. */
  readonly dx?: number;
  readonly dy?: number;
  /** Frame on which it appears. */
  readonly at?: number;
  /** Frames until it disappears. */
  readonly lasts: number;
}

/** Clouds with an outline that swell, break up and disappear. They never fade. */
export function puffs(list: readonly Puff[], color: Tone = EARTH, line = 1.1): Paint {
  return (ink, frame) => {
    list.forEach(({ x, y = 0, size, dx = 0, dy = -6, at = 0, lasts }, i) => {
      const t = (frame - at + 0.4) / lasts;
      if (t < 0 || t >= 1) return;
      const way = ease(t);
      const grown = size * (0.45 + 0.75 * ease(t, 0, 0.45)) * (1 - Math.max(0, t - 0.35) ** 1.25 * 1.5);
      if (grown < 1) return;
      const [cx, cy] = [x + dx * way, y + dy * way - size * 0.42];
      if (t < 0.55) {
        ink.shape(cloud(cx, cy, grown, i * 7 + 1), color, { line, lit: [grown * 0.14, -grown * 0.2] });
        return;
      }
      // The cloud has broken up into scraps.
      const dice = new Dice(i + 9);
      for (let k = 0; k < 3; k++) {
        const [px, py] = [cx + dice.between(-0.7, 0.7) * grown * 1.3, cy + dice.between(-0.5, 0.4) * grown];
        ink.shape(cloud(px, py, grown * dice.between(0.32, 0.55), k + i), color, {
          line: line * 0.8,
          lit: [grown * 0.08, -grown * 0.12],
        });
      }
    });
  };
}

/** Dust that drifts from the feet to both sides, highest near the feet. */
export function ringOfDust(size: number, lasts: number, reach: number): Puff[] {
  return [-1, 1].flatMap((side) => [
    { x: side * reach * 0.25, size, dx: side * reach * 0.45, dy: -size * 0.35, lasts },
    {
      x: side * reach * 0.45,
      size: size * 0.72,
      dx: side * reach * 0.62,
      dy: -size * 0.1,
      lasts: lasts * 0.9,
    },
    { x: side * reach * 0.6, size: size * 0.42, dx: side * reach * 0.8, dy: 0, lasts: lasts * 0.75 },
  ]);
}

/** Stones that fly up and fall down again. */
export function pebbles(count: number, size: number, reach: number, lasts: number, color: Tone): Paint {
  return (ink, frame) => {
    const dice = new Dice(count * 3 + 1);
    const t = (frame + 0.5) / lasts;
    if (t >= 1) return;
    for (let i = 0; i < count; i++) {
      const [way, high, big] = [dice.between(-1, 1), dice.between(0.5, 1), dice.between(0.5, 1)];
      const y = -4 * reach * 0.8 * high * t * (1 - t);
      ink.shape(
        splinter(way * reach * (0.2 + t), y - 2, size * big * (1 - t * 0.4), i + frame * 0.7),
        color,
        {
          line: 0.9,
          lit: [0.8, -0.8],
        },
      );
    }
  };
}

/** White lines that a fast body leaves behind it, on the left. */
export function wake(
  length: number,
  from: number,
  to: number,
  count: number,
  lasts: number,
  color = '#ffffff',
): Paint {
  return (ink, frame) => {
    const t = frame / lasts;
    if (t >= 1) return;
    const dice = new Dice(count * 5);
    for (let i = 0; i < count; i++) {
      const y = from + ((to - from) * (i + dice.between(0, 0.8))) / count;
      const long = length * dice.between(0.5, 1);
      const head = 10 - long * 0.4 * t - dice.between(0, 18);
      const tail = head - long * (1 - t);
      ink.flat(needle([tail, y], [head, y], dice.between(0.8, 1.7) * (1 - t * 0.7)), color, 0.9);
    }
  };
}

/** A ring of air that is pushed aside, seen from the side. */
export function airRing(
  x: number,
  y: number,
  radius: number,
  squash: number,
  lasts: number,
  color: string,
  width = 6,
): Paint {
  return (ink, frame) => {
    const t = (frame + 0.6) / lasts;
    if (t >= 1) return;
    const size = radius * (0.4 + 0.7 * ease(t));
    for (const [from, to] of [
      [0.3, 2.9],
      [3.4, 6.0],
    ]) {
      ink.flat(arc(size, from + t * 0.4, to - t * 0.5, width * (1 - t) + 0.7, x, y, squash), color, 0.95);
    }
  };
}
