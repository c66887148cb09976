import { Clock } from '../engine/Clock';
import type { Display } from '../engine/Display';
import { Tween } from '../engine/Tween';

interface Shaken {
  readonly display: Display;
  readonly x: number;
  readonly y: number;
}

/** Shakes two displays at once. In the end both stand exactly where they stood. */
export class ShakeTool {
  private static instance: ShakeTool | null = null;
  private shaken: readonly Shaken[] = [];
  private timer = 0;
  private left = 0;

  static getInstance(): ShakeTool {
    ShakeTool.instance ??= new ShakeTool();
    return ShakeTool.instance;
  }

  /** For so many seconds, so many times a second, by so many pixels at most. */
  shakeObj(target1: Display, target2: Display, duration: number, rate: number, maxDis: number): void {
    this.stop();
    this.shaken = [target1, target2].map((display) => ({ display, x: display.x, y: display.y }));
    this.left = Math.floor(duration * rate);
    if (this.left > 0) this.timer = Clock.setInterval(() => this.shaking(rate, maxDis), null, 1000 / rate);
  }

  private shaking(rate: number, maxDis: number): void {
    for (const { display, x, y } of this.shaken) {
      Tween.removeTweens(display);
      const aside = () => (Math.random() * 2 - 1) * maxDis;
      display.position.set(x + aside(), y + aside());
      Tween.get(display).to({ x, y }, 999 / rate);
    }
    if (--this.left <= 0) this.stop();
  }

  stop(): void {
    Clock.clearTimeout(this.timer);
    for (const { display, x, y } of this.shaken) {
      Tween.removeTweens(display);
      display.position.set(x, y);
    }
    this.shaken = [];
  }
}
