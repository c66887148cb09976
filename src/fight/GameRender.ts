import { Clock } from '../engine/Clock';
import { Log } from '../engine/Log';

/** A callback that runs once a frame, and its `this`. */
export interface renderFun {
  readonly _Fun: () => void;
  readonly _This: unknown;
}

const DEFAULT_KEY = 'anyone';

/** Calls the registered callbacks, such as that of the fight, once a frame. An exception ends only that frame. */
export class GameRender {
  /** False while the pause menu or the offer of a revival is open: nothing in the fight moves, not even effects. */
  static isRender = true;
  /** Receives every exception. A match without a screen replaces it, to end at the first one. */
  static onError: (error: unknown) => void = (error) => Log.error(error);
  /** Callbacks by key. Every change replaces the map, so that a running frame is not affected. */
  private static _fucs: ReadonlyMap<unknown, renderFun> = new Map();
  private static _stageChip: object | null = null;

  /** Starts rendering on the frames of this scene, and stops it for an earlier one. */
  static initlize(stage: object): void {
    GameRender.destory();
    GameRender._stageChip = stage;
    Clock.onFrame(GameRender.render, stage);
  }

  /** Registers a callback in place of the key's previous one. */
  static add(fun: renderFun, key: unknown = DEFAULT_KEY): void {
    GameRender._fucs = new Map(GameRender._fucs).set(key || DEFAULT_KEY, fun);
  }

  static remove(fun: renderFun | null, key: unknown = DEFAULT_KEY): void {
    if (!fun || GameRender._fucs.get(key || DEFAULT_KEY) !== fun) return;
    const others = new Map(GameRender._fucs);
    others.delete(key || DEFAULT_KEY);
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

  /** Stops rendering. The callbacks stay registered. */
  static destory(): void {
    Clock.offFrame(GameRender.render, GameRender._stageChip);
    GameRender._stageChip = null;
  }
}
