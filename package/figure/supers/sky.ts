import { Dice } from '../../art/Dice';
import { polar, TURN } from '../../art/forms';
import { type Ink, mix, Path, type Pt } from '../../art/Ink';
import type { Look } from '../Look';
import { dyesOf } from './dyes';

/** The camera may look to either side of the strike: it reaches a whole picture to the left and to the right. */
const SKY = { left: -368, top: -200, right: 368, bottom: 60 };
export const HEART = -64;

/** Broad strokes to every edge of the picture, first before the night and at last by themselves. */
export function sky(ink: Ink, look: Look, part: number): void {
  const { deep, edge, accent, core } = dyesOf(look);
  const { left, top, right, bottom } = SKY;
  const isOpen = part === 2;
  const corners: Pt[] = [
    [left, top],
    [right, top],
    [right, bottom],
    [left, bottom],
  ];
  // Darker than whatever stands before it.
  const night = mix(deep, '#0c0618', 0.3);
  if (!isOpen) ink.flat(Path.polygon(corners), night);
  const dice = new Dice(7 + part);
  const colors = [
    mix(night, accent, 0.2),
    mix(night, edge, 0.35),
    mix(night, accent, 0.4),
    mix(edge, core, 0.2),
  ];
  const count = 30;
  for (let i = 0; i < count; i++) {
    const turn = (i / count) * TURN + dice.between(-0.08, 0.08);
    const spread = dice.between(0.03, 0.08) * (isOpen ? 0.4 : 1);
    const near = dice.between(0.8, 1.3) * (isOpen ? 110 : 50);
    const border = (side: number): Pt => {
      const [dx, dy] = [Math.cos(turn + side * spread), Math.sin(turn + side * spread)];
      const far = Math.min((dx > 0 ? right : left) / dx, (dy > 0 ? bottom - HEART : top - HEART) / dy);
      return [dx * far, HEART + dy * far];
    };
    ink.flat(Path.polygon([polar(near, turn, 0, HEART), border(1), border(-1)]), colors[i % 4]);
  }
}
