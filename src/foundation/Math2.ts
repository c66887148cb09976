/** Random numbers for menus and rewards. Fights use a generator of their own. */
export class Math2 {
  /**
   * Returns a random number from `min` to `max`. With `whole` it is a whole number, which may be `min` or `max` itself,
   * and `min` may be the larger one.
   */
  static numberBetween(min: number, max: number, whole = false): number {
    if (!whole) return min + Math.random() * (max - min);
    const low = Math.min(min, max);
    return Math.floor(low + Math.random() * (Math.max(min, max) + 1 - low));
  }

  /** Removes every occurrence of the value from the list. Returns whether there was one. */
  static removeFromArray<T>(array: T[], value: T): boolean {
    const kept = array.filter((element) => element !== value);
    const found = kept.length < array.length;
    array.splice(0, array.length, ...kept);
    return found;
  }
}
