import { Clock } from '../engine/Clock';
import { Log } from '../engine/Log';

type Frame = () => void;

/** Drives the fight from the clock: one call a frame, and an exception ends only that frame. */
export class GameRender {
  /** Cleared while the pause menu is open: nothing of the fight moves, not even its effects. */
  static isRender = true;
  /** Hears of every exception; a match that nobody watches ends at the first. */
  static onError: (error: unknown) => void = (error) => Log.error(error);
  private static frame: Frame | null = null;

  static add(frame: Frame): void {
    GameRender.frame = frame;
    Clock.onFrame(GameRender.render);
  }

  static remove(): void {
    GameRender.frame = null;
    Clock.offFrame(GameRender.render);
  }

  static render(): void {
    if (!GameRender.isRender) return;
    try {
      GameRender.frame?.();
    } catch (error) {
      GameRender.onError(error);
    }
  }
}
