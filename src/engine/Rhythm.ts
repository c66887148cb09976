import { Clock } from './Clock';

/** How much of its lag each frame hands on, so that the beat settles on the screen's own refreshes. */
const GIVE = 0.05;

/** Tells at which refreshes of the screen a frame of the game is due: 30 a second, whatever the screen's rate. */
export class Rhythm {
  private last = 0;
  private next = 0;

  /** `now` in milliseconds, rising from refresh to refresh. */
  isDue(now: number): boolean {
    const refresh = now - this.last;
    this.last = now;
    // Of two refreshes, the one nearer to the frame's time shows it.
    if (now + refresh / 2 < this.next) return false;
    const lag = now - this.next;
    // Late frames are not made up for: the game slows down rather than jump.
    this.next = Clock.FRAME_MS + (lag > Clock.FRAME_MS / 2 ? now : this.next + lag * GIVE);
    return true;
  }
}
