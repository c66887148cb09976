type Handler = () => void;

interface FrameHandler {
  readonly fn: Handler;
  readonly owner: unknown;
  live: boolean;
}

interface Timer {
  readonly id: number;
  readonly fn: Handler;
  readonly owner: unknown;
  readonly every: number;
  due: number;
}

/**
 * The game's only clock: it runs frame handlers, timers and tweens. `Page` steps it in the browser, tests step it
 * themselves.
 */
export class Clock {
  static readonly FPS = 30;
  static readonly FRAME_MS = 1000 / Clock.FPS;

  /** Game time in milliseconds since the start. It stops while the clock is paused. */
  static now = 0;
  static frame = 0;

  /**
   * Called when a handler, timer or tween throws; the others still run. By default it throws the error again outside of
   * the frame, where it is reported like any other.
   */
  static onError: (error: unknown) => void = (error) =>
    queueMicrotask(() => {
      throw error;
    });

  private static handlers: FrameHandler[] = [];
  private static timers: Timer[] = [];
  private static lastTimer = 0;
  private static paused = false;

  /** Calls `fn` once per frame. Handlers run in the order in which they were added; the same one is added only once. */
  static onFrame(fn: Handler, owner: unknown = null): void {
    if (Clock.handlers.some((h) => h.fn === fn && h.owner === owner)) return;
    Clock.handlers = [...Clock.handlers, { fn, owner, live: true }];
  }

  static offFrame(fn: Handler, owner: unknown = null): void {
    const handler = Clock.handlers.find((h) => h.fn === fn && h.owner === owner);
    if (!handler) return;
    handler.live = false;
    Clock.handlers = Clock.handlers.filter((h) => h !== handler);
  }

  static setTimeout(fn: Handler, owner: unknown, ms: number): number {
    return Clock.addTimer(fn, owner, ms, 0);
  }

  static setInterval(fn: Handler, owner: unknown, ms: number): number {
    return Clock.addTimer(fn, owner, ms, Math.max(1, ms));
  }

  static clearTimeout(id: number): void {
    Clock.timers = Clock.timers.filter((timer) => timer.id !== id);
  }

  static pause(): void {
    Clock.paused = true;
  }

  static resume(): void {
    Clock.paused = false;
  }

  static step(frames = 1): void {
    for (let i = 0; i < frames; i++) Clock.tick();
  }

  private static tick(): void {
    if (Clock.paused) return;
    Clock.frame++;
    Clock.now = Clock.frame * Clock.FRAME_MS;
    Clock.runTimers();
    for (const handler of Clock.handlers) if (handler.live) Clock.run(handler);
  }

  private static run({ fn, owner }: { readonly fn: Handler; readonly owner: unknown }): void {
    try {
      fn.call(owner);
    } catch (error) {
      Clock.onError(error);
    }
  }

  private static addTimer(fn: Handler, owner: unknown, ms: number, every: number): number {
    const id = ++Clock.lastTimer;
    Clock.timers.push({ id, fn, owner, every, due: Clock.now + Math.max(0, ms) });
    return id;
  }

  private static runTimers(): void {
    if (Clock.timers.length === 0) return;
    // Half a millisecond of tolerance for rounding, so that a timer of ten frames runs on the tenth.
    const due = Clock.timers.filter((timer) => timer.due <= Clock.now + 0.5).sort((a, b) => a.due - b.due);
    for (const timer of due) {
      if (!Clock.timers.includes(timer)) continue;
      if (timer.every > 0) timer.due += timer.every;
      else Clock.timers = Clock.timers.filter((other) => other !== timer);
      Clock.run(timer);
    }
  }
}
