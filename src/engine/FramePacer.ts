import { Clock } from './Clock';

/** The share of its lag that each frame passes on, so that frames settle on the refreshes of the screen. */
const LAG_SHARE = 0.05;

/** Decides at which screen refreshes a frame of the game runs: 30 times a second at any refresh rate. */
export class FramePacer {
  private last = 0;
  private next = 0;

  /** Call it at every refresh, with the time in milliseconds. */
  isDue(now: number): boolean {
    const refresh = now - this.last;
    this.last = now;
    // The frame runs at the refresh that is nearest to its time.
    if (now + refresh / 2 < this.next) return false;
    const lag = now - this.next;
    // Missed frames are not made up for: the game slows down instead of jumping ahead.
    this.next = Clock.FRAME_MS + (lag > Clock.FRAME_MS / 2 ? now : this.next + lag * LAG_SHARE);
    return true;
  }
}
