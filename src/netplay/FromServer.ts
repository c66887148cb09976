import type { FrameMessage, Presses } from './roomMessages';

const NOTHING_NEW = [null, null] as const;
/** Value of `behind` at which this page catches up: one frame behind for a second, or two for half a second. */
const CATCH_UP_AT = 30;

/** The button changes of both sides for one frame, as packed numbers. */
export type Pair = readonly [side1: Presses, side2: Presses];

/** Frames of a fight between two devices that have arrived but have not run yet. */
export class FromServer {
  /** The newest instance. */
  static I: FromServer | null = null;

  private readonly _packCache = new Map<number, Pair>();
  /** Grows on every display frame by the number of frames that this page is behind; 0 once it has caught up. */
  private behind = 0;

  constructor() {
    FromServer.I = this;
  }

  hear(frame: FrameMessage): void {
    if (typeof frame === 'number') this.CacheOperFromServer(frame, NOTHING_NEW);
    else this.CacheOperFromServer(frame[0], [frame[1], frame[2]]);
  }

  CacheOperFromServer(id: number, inputs: Pair): void {
    this._packCache.set(id, inputs);
  }

  /** Returns a frame and removes it; null if it isn't here. */
  GetOperFromServer(id: number): Pair | null {
    const inputs = this._packCache.get(id) ?? null;
    this._packCache.delete(id);
    return inputs;
  }

  has(id: number): boolean {
    return this._packCache.has(id);
  }
  get _length(): number {
    return this._packCache.size;
  }

  /** Returns how many frames to run now: more, the further this page is behind. */
  CongestionTest(): number {
    const waiting = this._length;
    if (waiting > 90) return 20;
    if (waiting > 30) return 5;
    if (waiting > 5) return 2;
    // Otherwise a page that has stalled briefly would react late for the rest of the match.
    this.behind = waiting > 1 ? this.behind + waiting - 1 : 0;
    if (this.behind <= CATCH_UP_AT) return 1;
    if (waiting === 2) this.behind = 0;
    return 2;
  }

  destroy(): void {
    this._packCache.clear();
  }
}
