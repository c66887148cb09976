import type { Display } from '../engine/Display';
import { Ease, Tween } from '../engine/Tween';

const DEPTH = 3;
const SPRING = 100;

/**
 * Lets a display be pressed like a thing: under the finger it sinks, on the next frame, and let go it springs back.
 * For buttons of `UI.addBtnTouch`, which show no press of their own: `sink(UI.addBtnTouch(this, …))`. What is more than
 * the picture that is touched sinks as a whole when it is named.
 */
export function sink<T extends Display>(button: T, whole: Display = button): T {
  const press = new Press(whole);
  button.events.addEventListener('touchBegin', () => press.down());
  button.events.addEventListener('touchEnd', () => press.up());
  button.events.addEventListener('touchReleaseOutside', () => press.up());
  return button;
}

/** Moves the anchor and not the place: that may be on its way somewhere. */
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
    this.depth = DEPTH;
  }

  up(): void {
    Tween.get(this).to({ depth: 0 }, SPRING, Ease.backOut);
  }
}
