/** Passes messages about the start-up to a logger, if there is one. */
export class GameLoger {
  private static _loger: ((text: string) => void) | null = null;

  static setLoger(logger: ((text: string) => void) | null): void {
    GameLoger._loger = logger;
  }
  static log(text: string): void {
    GameLoger._loger?.(text);
  }
}
