import { Easing, Group, Tween as TweenJs } from '@tweenjs/tween.js';
import { Clock } from './Clock';
import { Display } from './Display';

export type Ease = (share: number) => number;

export const Ease = {
  linear: Easing.Linear.None,
  sineIn: Easing.Sinusoidal.In,
  sineOut: Easing.Sinusoidal.Out,
  quadOut: Easing.Quadratic.Out,
  backOut: Easing.Back.Out,
} as const;

type Numbers = Record<string, number>;

interface Step {
  readonly props: Numbers;
  readonly ms: number;
  readonly ease: Ease;
  readonly call: (() => void) | null;
}

/** Animates properties on the game's clock, one step after another. A loop starts again from the first values. */
export class Tween {
  private static running = new Set<Tween>();
  private readonly group = new Group();
  private readonly steps: Step[] = [];
  private current = -1;
  private isSeen = false;
  private origin: Numbers | null = null;

  private constructor(
    private readonly target: object,
    private readonly loop: boolean,
  ) {}

  static get(target: object, options: { loop?: boolean } = {}): Tween {
    const tween = new Tween(target, options.loop ?? false);
    Tween.running.add(tween);
    Clock.onFrame(Tween.updateAll);
    return tween;
  }

  static removeTweens(target: object): void {
    for (const tween of Tween.running) if (tween.target === target) Tween.running.delete(tween);
  }

  to(props: Numbers, ms: number, ease: Ease = Ease.linear): this {
    this.steps.push({ props, ms, ease, call: null });
    return this;
  }

  wait(ms: number): this {
    return this.to({}, ms);
  }

  call(fn: () => void, owner: unknown = null): this {
    this.steps.push({ props: {}, ms: 0, ease: Ease.linear, call: () => fn.call(owner) });
    return this;
  }

  private static updateAll(): void {
    for (const tween of Tween.running) {
      try {
        tween.update();
      } catch (error) {
        Tween.running.delete(tween);
        Clock.onError(error);
      }
    }
    if (Tween.running.size === 0) Clock.offFrame(Tween.updateAll);
  }

  private update(): void {
    if (this.hasLostDisplay()) {
      Tween.running.delete(this);
      return;
    }
    if (this.current < 0) this.next(Clock.now - Clock.FRAME_MS);
    this.group.update(Clock.now);
  }

  /**
   * Whether the display of a loop has left the stage. The loop ends then, or it would keep a closed screen in memory.
   */
  private hasLostDisplay(): boolean {
    if (!this.loop || !(this.target instanceof Display)) return false;
    const wasSeen = this.isSeen;
    this.isSeen = this.target.isOnStage;
    return wasSeen && !this.isSeen;
  }

  private next(startedAt: number): void {
    this.current++;
    if (this.current === this.steps.length) {
      if (!this.loop || this.steps.every((step) => step.ms === 0)) {
        Tween.running.delete(this);
        return;
      }
      Object.assign(this.target, this.origin);
      this.current = 0;
    }
    const step = this.steps[this.current];
    this.origin ??= this.readOrigin();
    if (step.call) {
      step.call();
      if (Tween.running.has(this)) this.next(startedAt);
      return;
    }
    const tween = new TweenJs(this.target as Numbers, this.group).to(step.props, step.ms).easing(step.ease);
    tween.onComplete(() => {
      this.group.remove(tween);
      if (Tween.running.has(this)) this.next(startedAt + step.ms);
    });
    tween.start(startedAt);
  }

  private readOrigin(): Numbers {
    const target = this.target as Numbers;
    return Object.fromEntries(
      this.steps.flatMap((step) => Object.keys(step.props).map((key) => [key, target[key]])),
    );
  }
}
