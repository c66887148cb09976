import type { Display } from '../engine/Display';
import { Ease, Tween } from '../engine/Tween';
import { UI } from '../foundation/UI';

/** Milliseconds in which the parts of a screen move into place. They take taps on the way. */
const ENTRANCE_MS = 260;

/** Moves displays in from the left. */
export function rollIn(...parts: readonly Display[]): void {
  for (const part of parts) {
    const { x } = part;
    part.x = x - UI.WINSIZE_W;
    Tween.get(part).to({ x }, ENTRANCE_MS, Ease.quadOut);
  }
}

/** Drops a sign from above and lets it swing once. */
export function dropIn(sign: Display): void {
  const { y } = sign;
  sign.y = y - 120;
  Tween.get(sign)
    .to({ y }, ENTRANCE_MS, Ease.backOut)
    .to({ rotation: 2.5 }, 90)
    .to({ rotation: 0 }, 160, Ease.backOut);
}

/** Pushes displays up from below. */
export function riseUp(...parts: readonly Display[]): void {
  for (const part of parts) {
    const { y } = part;
    part.y = y + 160;
    Tween.get(part).to({ y }, ENTRANCE_MS, Ease.backOut);
  }
}
