/** Writes to the console. `quiet` silences everything but errors, for matches in Node. */
export class Log {
  static quiet = false;

  static info(...words: unknown[]): void {
    if (!Log.quiet) console.log(...words);
  }

  /** For messages on every frame. Browsers hide them by default. */
  static debug(...words: unknown[]): void {
    if (!Log.quiet) console.debug(...words);
  }

  static warn(...words: unknown[]): void {
    if (!Log.quiet) console.warn(...words);
  }

  static error(...words: unknown[]): void {
    console.error(...words);
  }
}
