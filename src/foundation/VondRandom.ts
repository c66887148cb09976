import { Flash } from './Flash';

/** Choices from lists, even and weighted. */
export class VondRandom {
  static getRandomInArray<T>(array: T[] | null, remove = false): T | null {
    if (!array || array.length === 0) return null;
    const index = Flash.random(array.length);
    return remove ? array.splice(index, 1)[0] : array[index];
  }

  static getRandomSomeInArray<T>(array: readonly T[], count: number, allowRepeats = false): T[] {
    const left = [...array];
    const chosen: T[] = [];
    while (chosen.length < count && left.length > 0) {
      chosen.push(VondRandom.getRandomInArray(left, !allowRepeats) as T);
    }
    return chosen;
  }

  /** An entry's field says how likely it is. */
  static getRandomByRate<T extends Record<K, number>, K extends string>(list: readonly T[], key: K): T {
    const total = list.reduce((sum, entry) => sum + entry[key], 0);
    let point = Math.random() * total;
    const found = total > 0 ? list.find((entry) => entry[key] > 0 && (point -= entry[key]) < 0) : undefined;
    if (!found) throw new Error('无法按机率选择，请检查数据');
    return found;
  }

  /** From `from` up to, not including, `to`, in random order. */
  static getRandomInts(from: number, to: number): number[] {
    const numbers = Array.from({ length: Math.max(0, to - from) }, (_, i) => from + i);
    return VondRandom.getRandomSomeInArray(numbers, numbers.length);
  }
}
