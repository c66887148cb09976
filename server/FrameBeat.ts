import { performance } from 'node:perf_hooks';
import { Clock } from '../src/engine/Clock';

/** Calls `beat` 30 times a second. Calls that a late timer has missed are made up for, so that delays never add up. */
export class FrameBeat {
  /** Milliseconds between two beats. Tests shorten it. */
  static interval = Clock.FRAME_MS;

  private timer: NodeJS.Timeout | null = null;
  private beats = 0;
  private startedAt = 0;

  constructor(private readonly beat: () => void) {}

  get isRunning(): boolean {
    return this.timer !== null;
  }

  start(): void {
    this.stop();
    this.startedAt = performance.now();
    this.beats = 0;
    this.scheduleNext();
  }

  stop(): void {
    if (this.timer) clearTimeout(this.timer);
    this.timer = null;
  }

  private scheduleNext(): void {
    const next = this.startedAt + (this.beats + 1) * FrameBeat.interval;
    this.timer = setTimeout(() => this.run(), Math.max(0, next - performance.now()));
  }

  private run(): void {
    const due = Math.floor((performance.now() - this.startedAt) / FrameBeat.interval);
    while (this.beats < due && this.isRunning) {
      this.beats++;
      this.beat();
    }
    if (this.isRunning) this.scheduleNext();
  }
}
