/** Plain console lines. `quiet` silences what is no error, as a match in Node wants it. */
export class Log {
  static quiet = false;

  static info(...words: unknown[]): void {
    if (!Log.quiet) console.log(...words);
  }

  /** What is told on every frame. Browsers hide it until somebody asks for it. */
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
