import { Dispatcher, type EngineEvent, type Listener } from '../engine/Dispatcher';

/** Events of a match, such as a new phase or score, and the bus that dispatches them. */
export class GameEvent implements EngineEvent {
  static readonly SCORE_UPDATE = 'SCORE_UPDATE';
  static readonly PAUSE_GAME = 'PAUSE_GAME';
  static readonly RESUME_GAME = 'RESUME_GAME';
  static readonly LOAD_GAME_COMPLETE = 'LOAD_GAME_COMPLETE';
  static readonly GAME_START = 'GAME_START';
  static readonly ROUND_START = 'ROUND_START';
  static readonly ROUND_END = 'ROUND_END';
  static readonly GAME_END = 'GAME_END';
  static readonly GAME_OVER = 'GAME_OVER';
  static readonly GAME_PASS_ALL = 'GAME_PASS_ALL';
  static readonly SELECT_FIGHTER_STEP = 'SELECT_FIGHTER_STEP';
  static readonly SELECT_FIGHTER_FINISH = 'SELECT_FIGHTER_FINISH';
  static readonly SELECT_FIGHTER_INDEX = 'SELECT_FIGHTER_INDEX';

  private static readonly _dispatcher = new Dispatcher();

  constructor(
    readonly type: string,
    readonly param: unknown = null,
    readonly bubbles = false,
    readonly cancelable = false,
  ) {}

  static dispatchEvent2(type: string, param: unknown = null, bubbles = false, cancelable = false): void {
    GameEvent._dispatcher.dispatchEvent(new GameEvent(type, param, bubbles, cancelable));
  }

  static addEventListener(type: string, listener: Listener, thisObject: unknown = null): void {
    GameEvent._dispatcher.addEventListener(type, listener, thisObject);
  }

  static removeEventListener(type: string, listener: Listener, thisObject: unknown = null): void {
    GameEvent._dispatcher.removeEventListener(type, listener, thisObject);
  }
}
