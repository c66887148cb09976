import { Dice } from '../../art/Dice';
import { polar, TURN } from '../../art/forms';
import { type Ink, mix, Path, type Pt } from '../../art/Ink';
import type { Look } from '../Look';
import { dyesOf } from './dyes';

/** The camera may look to either side of the target, so the sky reaches a whole screen to the left and to the right. */
const SKY = { left: -368, top: -200, right: 368, bottom: 60 };
/** Height of the centre from which all strokes run. */
export const HEART = -64;

/** One layer of strokes: how many, how near the centre they begin, and how broad they end. */
interface Strokes {
  readonly count: number;
  readonly near: number;
  readonly spread: number;
  readonly colors: readonly string[];
}

/** Draws broad strokes to every edge of the screen, on a night sky or, with `isOpen`, without a background. */
export function sky(ink: Ink, look: Look, isOpen: boolean): void {
  const { deep, edge, accent, core } = dyesOf(look);
  const { left, top, right, bottom } = SKY;
  // Darker than everything in front of it.
  const night = mix(deep, '#0c0618', 0.3);
  const corners: Pt[] = [
    [left, top],
    [right, top],
    [right, bottom],
    [left, bottom],
  ];
  if (!isOpen) ink.flat(Path.polygon(corners), night);
  const layers: readonly Strokes[] = [
    { count: 17, near: 30, spread: 0.13, colors: [mix(night, accent, 0.2), mix(night, edge, 0.3)] },
    { count: 23, near: 46, spread: 0.045, colors: [mix(night, accent, 0.5), mix(night, edge, 0.6)] },
    { count: 13, near: 70, spread: 0.028, colors: [mix(edge, core, 0.25)] },
  ];
  const dice = new Dice(isOpen ? 9 : 7);
  for (const { count, near, spread, colors } of isOpen ? layers.slice(1) : layers) {
    for (let i = 0; i < count; i++) {
      const turn = ((i + dice.between(-0.3, 0.3)) / count) * TURN;
      const half = spread * dice.between(0.5, 1.2);
      const from = near * dice.between(0.8, 1.5) * (isOpen ? 1.7 : 1);
      const border = (side: number): Pt => {
        const [dx, dy] = [Math.cos(turn + side * half), Math.sin(turn + side * half)];
        const far = Math.min((dx > 0 ? right : left) / dx, (dy > 0 ? bottom - HEART : top - HEART) / dy);
        return [dx * far, HEART + dy * far];
      };
      ink.flat(Path.polygon([polar(from, turn, 0, HEART), border(1), border(-1)]), colors[i % colors.length]);
    }
  }
}
