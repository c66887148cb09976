/** Frames of a fight over a line that have come and have not run yet. */
export class FromServer<Inputs> {
  /** The latest: whoever leaves a match empties it. */
  static I: FromServer<unknown> | null = null;

  private readonly _packCache = new Map<number, Inputs>();

  constructor() {
    FromServer.I = this;
  }

  CacheOperFromServer(id: number, inputs: Inputs): void {
    this._packCache.set(id, inputs);
  }

  /** Hands a frame out once. */
  GetOperFromServer(id: number): Inputs | null {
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
    return waiting > 5 ? 2 : 1;
  }

  destroy(): void {
    this._packCache.clear();
  }
}
