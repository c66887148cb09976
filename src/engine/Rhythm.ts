import { Clock } from './Clock';

/** Tells at which refreshes of the screen a frame of the game is due: 30 a second, whatever the screen's rate. */
export class Rhythm {
  private next = 0;

  /** `now` in milliseconds, rising from call to call. */
  isDue(now: number): boolean {
    // A quarter of a frame of tolerance keeps an even beat on screens whose rate is a multiple of ours.
    if (now < this.next - Clock.FRAME_MS / 4) return false;
    // Late frames are not made up for: the game slows down rather than jump.
    this.next = Math.max(this.next, now - Clock.FRAME_MS / 2) + Clock.FRAME_MS;
    return true;
  }
}
