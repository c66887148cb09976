import { Clock } from '../engine/Clock';
import { Log } from '../engine/Log';

/** What runs once a frame, and the object it runs on. */
export interface renderFun {
  readonly _Fun: () => void;
  readonly _This: unknown;
}

const ANYONE = 'anyone';

/** Drives the fight, and whatever else has registered: one call a frame, and an exception ends only that frame. */
export class GameRender {
  /** Cleared while the pause menu is open: nothing of the fight moves, not even its effects. */
  static isRender = true;
  /** Hears of every exception; a match that nobody watches ends at the first. */
  static onError: (error: unknown) => void = (error) => Log.error(error);
  /** One for each key. Replaced by every change, so that a frame under way is not disturbed. */
  private static _fucs: ReadonlyMap<unknown, renderFun> = new Map();
  private static _stageChip: object | null = null;

  /** Runs on the frames of this scene, and of no other. */
  static initlize(stage: object): void {
    GameRender.destory();
    GameRender._stageChip = stage;
    Clock.onFrame(GameRender.render, stage);
  }

  /** Takes the place of what stood under the key. */
  static add(fun: renderFun, key: unknown = ANYONE): void {
    GameRender._fucs = new Map(GameRender._fucs).set(key || ANYONE, fun);
  }

  static remove(fun: renderFun | null, key: unknown = ANYONE): void {
    if (!fun || GameRender._fucs.get(key || ANYONE) !== fun) return;
    const others = new Map(GameRender._fucs);
    others.delete(key || ANYONE);
    GameRender._fucs = others;
  }

  static render(): void {
    if (!GameRender.isRender) return;
    try {
      GameRender._fucs.forEach((fun, key) => {
        if (GameRender._fucs.get(key) === fun) fun._Fun.call(fun._This);
      });
    } catch (error) {
      GameRender.onError(error);
    }
  }

  /** No more frames; what has registered stays registered. */
  static destory(): void {
    Clock.offFrame(GameRender.render, GameRender._stageChip);
    GameRender._stageChip = null;
  }
}
