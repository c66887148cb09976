import { Dice } from '../../art/Dice';
import { polar } from '../../art/forms';
import { type Ink, type Pt, tone } from '../../art/Ink';
import { splinter } from '../../effects/shapes';
import type { Life } from './Life';

/** Draws pieces that a hit throws up: they rise, tumble and shrink. */
export function debris(ink: Ink, color: string, { step, fade }: Life, count: number, from: Pt): void {
  const dice = new Dice(count * 31);
  for (let i = 0; i < count; i++) {
    const far = 18 + fade * 26 + (step % 3) * 3;
    const [x, y] = polar(far * dice.between(0.7, 1.4), -Math.PI * dice.between(0.08, 0.92), ...from);
    const size = dice.between(3, 7) * (1 - fade * 0.6);
    ink.shape(splinter(x, y + fade * 18, size, i + step * 0.7), tone(color), { line: 1 });
  }
}
