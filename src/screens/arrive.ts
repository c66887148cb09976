import type { Display } from '../engine/Display';
import { Ease, Tween } from '../engine/Tween';
import { UI } from '../foundation/UI';

/** How things come to where they stand. A tap on the way counts. */
const TIME = 260;

/** Furniture comes on rollers; what belongs together is named together. */
export function rollIn(...parts: readonly Display[]): void {
  for (const part of parts) {
    const { x } = part;
    part.x = x - UI.WINSIZE_W;
    Tween.get(part).to({ x }, TIME, Ease.quadOut);
  }
}

/** A sign drops on its rope and swings once. */
export function dropIn(sign: Display): void {
  const { y } = sign;
  sign.y = y - 120;
  Tween.get(sign)
    .to({ y }, TIME, Ease.backOut)
    .to({ rotation: 2.5 }, 90)
    .to({ rotation: 0 }, 160, Ease.backOut);
}

/** What stands on the ground is pushed up from below. */
export function riseUp(...parts: readonly Display[]): void {
  for (const part of parts) {
    const { y } = part;
    part.y = y + 160;
    Tween.get(part).to({ y }, TIME, Ease.backOut);
  }
}
