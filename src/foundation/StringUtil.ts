export class StringUtil {
  /** The first or second piece of a text; whatever follows a second separator is dropped. */
  static getKey(text: string, separator: string, index: 0 | 1): string {
    return text.split(separator)[index] ?? '';
  }
}
