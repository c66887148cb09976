/** Pieces of texts. */
export class StringUtil {
  /** The first or second piece of a text; whatever follows a second separator is dropped. */
  static getKey(text: string, separator: string, index: number): string {
    return text.split(separator, 2)[index] ?? '';
  }
}
