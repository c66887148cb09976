/** Random numbers for menus and rewards. A fight draws from its own generator. */
export class Math2 {
  /** From `min` towards `max`; whole numbers include both ends, in whichever order they are given. */
  static numberBetween(min: number, max: number, whole = false): number {
    if (!whole) return min + Math.random() * (max - min);
    const low = Math.min(min, max);
    return Math.floor(low + Math.random() * (Math.max(min, max) + 1 - low));
  }

  /** Takes every such element out of the list; tells whether there was one. */
  static removeFromArray<T>(array: T[], value: T): boolean {
    const kept = array.filter((element) => element !== value);
    const found = kept.length < array.length;
    array.splice(0, array.length, ...kept);
    return found;
  }
}
