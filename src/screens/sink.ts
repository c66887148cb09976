import type { Display } from '../engine/Display';
import { Ease, Tween } from '../engine/Tween';

const DEPTH_PX = 3;
const SPRING_BACK_MS = 100;

/**
 * Makes a button sink under the finger, and spring back when it is released. For the buttons of `UI.addBtnTouch`, which
 * show no press themselves: `sink(UI.addBtnTouch(this, …))`. `whole` is what sinks, if that is more than the button.
 */
export function sink<T extends Display>(button: T, whole: Display = button): T {
  const press = new Press(whole);
  button.events.addEventListener('touchBegin', () => press.down());
  button.events.addEventListener('touchEnd', () => press.up());
  button.events.addEventListener('touchReleaseOutside', () => press.up());
  return button;
}

/** Moves the anchor instead of the position, because a tween may be changing the position. */
class Press {
  private sunk = 0;

  constructor(private readonly button: Display) {}

  get depth(): number {
    return this.sunk;
  }
  set depth(value: number) {
    this.button.anchorOffsetY -= (value - this.sunk) / this.button.scaleY;
    this.sunk = value;
  }

  down(): void {
    Tween.removeTweens(this);
    this.depth = DEPTH_PX;
  }

  up(): void {
    Tween.get(this).to({ depth: 0 }, SPRING_BACK_MS, Ease.backOut);
  }
}
