import type { FrameWord, Presses } from './roomWords';

const NOTHING_NEW = [null, null] as const;
/** A page that is one frame behind for so many frames won't draw level by itself; two behind, half as many tell. */
const A_SECOND = 30;

/** Both sides' buttons for one frame, small as they travel. */
export type Pair = readonly [side1: Presses, side2: Presses];

/** Frames of a fight over a line that have come and have not run yet. */
export class FromServer {
  /** The latest: whoever leaves a match empties it. */
  static I: FromServer | null = null;

  private readonly _packCache = new Map<number, Pair>();
  /** Frames by which this page was behind, added up over all frames of the display since it was level. */
  private behind = 0;

  constructor() {
    FromServer.I = this;
  }

  hear(frame: FrameWord): void {
    if (typeof frame === 'number') this.CacheOperFromServer(frame, NOTHING_NEW);
    else this.CacheOperFromServer(frame[0], [frame[1], frame[2]]);
  }

  CacheOperFromServer(id: number, inputs: Pair): void {
    this._packCache.set(id, inputs);
  }

  /** Hands a frame out once. */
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

  /** How many frames to run now: whoever has fallen behind catches up, the farther the faster. */
  CongestionTest(): number {
    const waiting = this._length;
    if (waiting > 90) return 20;
    if (waiting > 30) return 5;
    if (waiting > 5) return 2;
    // A page that has stood still for a moment would lag behind its player for the rest of the match.
    this.behind = waiting > 1 ? this.behind + waiting - 1 : 0;
    if (this.behind <= A_SECOND) return 1;
    if (waiting === 2) this.behind = 0;
    return 2;
  }

  destroy(): void {
    this._packCache.clear();
  }
}
