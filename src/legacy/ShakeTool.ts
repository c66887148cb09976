import { Clock } from '../engine/Clock';
import type { Display } from '../engine/Display';
import { Tween } from '../engine/Tween';

/** Shakes two displays together, then puts both back exactly where they were. */
export class ShakeTool {
  private static instance: ShakeTool | null = null;

  private timer = 0;
  /** Number of shakes left. */
  private count = 0;
  private rate = 0;
  private maxDis = 0;
  private target1: Display | null = null;
  private target2: Display | null = null;
  private initX1 = 0;
  private initY1 = 0;
  private initX2 = 0;
  private initY2 = 0;

  static getInstance(): ShakeTool {
    ShakeTool.instance ??= new ShakeTool();
    return ShakeTool.instance;
  }

  /** `duration` is in seconds, `rate` in shakes per second, `maxDis` in pixels. */
  shakeObj(target1: Display, target2: Display, duration: number, rate: number, maxDis: number): void {
    this.stop();
    this.count = Math.round(duration * rate);
    if (this.count <= 0) return;
    this.rate = rate;
    this.maxDis = maxDis;
    this.target1 = target1;
    this.target2 = target2;
    [this.initX1, this.initY1] = [target1.x, target1.y];
    [this.initX2, this.initY2] = [target2.x, target2.y];
    this.timer = Clock.setInterval(this.shaking, this, 1000 / rate);
  }

  stop(): void {
    this.shakeComplete();
  }

  shaking(): void {
    this.jolt(this.target1, this.initX1, this.initY1);
    this.jolt(this.target2, this.initX2, this.initY2);
    if (--this.count <= 0) this.shakeComplete();
  }

  shakeComplete(): void {
    Clock.clearTimeout(this.timer);
    place(this.target1, this.initX1, this.initY1);
    place(this.target2, this.initX2, this.initY2);
    this.target1 = null;
    this.target2 = null;
  }

  private jolt(target: Display | null, x: number, y: number): void {
    if (!target) return;
    const aside = () => (Math.random() * 2 - 1) * this.maxDis;
    place(target, x + aside(), y + aside());
    Tween.get(target).to({ x, y }, 999 / this.rate);
  }
}

function place(target: Display | null, x: number, y: number): void {
  if (!target) return;
  Tween.removeTweens(target);
  target.position.set(x, y);
}
