/** Helpers for strings. */
export class StringUtil {
  /** Returns the first or second part of a text, by `index` 0 or 1. Text after a second separator is dropped. */
  static getKey(text: string, separator: string, index: number): string {
    return text.split(separator, 2)[index] ?? '';
  }
}
