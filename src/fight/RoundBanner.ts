/** First frame of each banner text, and the frame after its last one. */
export const BANNER = {
  start: [9, 54],
  fight: [54, 87],
  start_final: [94, 139],
  ko: [144, 189],
  winner: [199, 209],
  timeover: [219, 262],
  drawgame: [266, 308],
  stop: [308, 317],
} as const;

export type BannerLabel = keyof typeof BANNER;
export type BannerHooks = ReadonlyMap<number, () => void>;

/** Last frame of a text. */
export const endOf = (label: BannerLabel): number => BANNER[label][1] - 1;

/**
 * The banner over a fight as a sequence of frames: round number, "fight", knock-out, time over, draw, winner. Its hooks
 * influence the fight, so it also runs in a fight without a screen.
 */
export class RoundBanner {
  frame = 0;
  x = 0;
  y = 0;
  /** True when the winner has full health. */
  isPerfect = false;
  private held = false;
  private hooks: BannerHooks = new Map();

  setHooks(hooks: BannerHooks): void {
    this.hooks = hooks;
  }

  play(label: BannerLabel): void {
    this.enter(BANNER[label][0]);
  }

  clear(): void {
    this.enter(0);
  }

  stop(): void {
    this.held = true;
  }

  nextFrame(): void {
    if (!this.held && this.frame < BANNER.stop[0]) this.enter(this.frame + 1);
  }

  private enter(frame: number): void {
    this.held = false;
    this.frame = frame;
    this.hooks.get(frame)?.();
  }
}
