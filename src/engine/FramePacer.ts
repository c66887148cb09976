import { Clock } from './Clock';

/** Share of a frame's delay that also delays all later frames, so that frames settle on the refreshes of the screen. */
const LAG_SHARE = 0.05;

/** Number of frames, five seconds, after which the time that they took is checked. */
const CHECKED_FRAMES = 150;
/** The device is slow if the frames took longer than planned by this factor. */
const SLOW_FACTOR = 1.1;
/** In this check a longer gap counts only as this many frames, because the page was loading or hidden. */
const MAX_COUNTED_GAP_FRAMES = 3;

/** Decides at which screen refreshes a frame of the game runs: 30 times a second at any refresh rate. */
export class FramePacer {
  private last = 0;
  private next = 0;
  private lastFrame = 0;
  private frames = 0;
  private framesMs = 0;
  /** Whether the device has failed to keep 30 frames a second for some seconds. Stays true from then on. */
  isSlow = false;

  /** Call it at every refresh, with the time in milliseconds. */
  isDue(now: number): boolean {
    const refresh = now - this.last;
    this.last = now;
    // The frame runs at the refresh that is nearest to its time.
    if (now + refresh / 2 < this.next) return false;
    this.measure(now);
    const lag = now - this.next;
    // Missed frames are not made up for: the game slows down instead of jumping ahead.
    this.next = Clock.FRAME_MS + (lag > Clock.FRAME_MS / 2 ? now : this.next + lag * LAG_SHARE);
    return true;
  }

  private measure(now: number): void {
    this.framesMs += Math.min(now - this.lastFrame, MAX_COUNTED_GAP_FRAMES * Clock.FRAME_MS);
    this.lastFrame = now;
    if (++this.frames < CHECKED_FRAMES) return;
    if (this.framesMs > CHECKED_FRAMES * Clock.FRAME_MS * SLOW_FACTOR) this.isSlow = true;
    this.frames = this.framesMs = 0;
  }
}
