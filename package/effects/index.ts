import { Ink, Path, type Pt } from '../art/Ink';
import type { DrawEffect } from './contract';

/** A star that opens fast and closes slowly. */
export const drawEffect: DrawEffect = (symbol, frames) => {
  const color = COLORS.find(([name]) => name.test(symbol))?.[1] ?? '#ffe7a8';
  return Array.from({ length: Math.ceil(frames / 2) }, (_, i) => {
    const t = (i * 2) / frames;
    const size = 46 * Math.min(1, 0.35 + t * 3) * (1 - t * 0.6);
    const rays = Array.from({ length: 16 }, (__, ray): Pt => {
      const angle = (ray / 16) * Math.PI * 2 + i * 0.15;
      const length = size * (ray % 2 === 0 ? 1 : 0.25 + t * 0.3);
      return [Math.cos(angle) * length, Math.sin(angle) * length * 0.8];
    });
    const star = new Ink(0).flat(Path.polygon(rays), color, 1 - t).drawing();
    return { from: i * 2, hold: 2, drawing: star };
  });
};

const COLORS: readonly (readonly [name: RegExp, color: string])[] = [
  [/fire|yan/i, '#ff9a3c'],
  [/ice/i, '#a8e8ff'],
  [/dian/i, '#a8a0ff'],
  [/floor|luodi|jump/i, '#d8c8a8'],
];
