import { Flash } from '../foundation/Flash';

type Weighted<K extends string> = Readonly<Record<K, number>>;

/** Random choices from lists, with and without weights. */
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

  static getRandomOne<T>(...values: T[]): T | null {
    return VondRandom.getRandomInArray(values);
  }

  static between(a: number, b: number): number {
    const [low, high] = [Math.min(a, b), Math.max(a, b)];
    return Math.min(high, low + Math.random() * (high - low));
  }

  /** The field `key` holds an entry's weight, a whole number. */
  static getRandomByRate<T extends Weighted<K>, K extends string>(list: readonly T[], key: K): T {
    const total = list.reduce((sum, entry) => sum + Number(entry[key]), 0);
    const point = Math.min(Math.random() * total, total - 1);
    let end = 0;
    for (const entry of list) {
      const begin = end;
      end += Number(entry[key]);
      if (point >= begin && point < end) return entry;
    }
    throw new Error('无法按机率选择，请检查数据');
  }

  /** Draws a number up to `scale` and takes the first weight that reaches it. Returns any entry of that weight. */
  static getRandomByRateLite<T extends Weighted<K>, K extends string>(
    list: readonly T[],
    key: K,
    scale = 1,
  ): T | null {
    const point = Math.random() * scale;
    const first = list.find((entry) => entry[key] >= point);
    return VondRandom.getRandomInArray(list.filter((entry) => entry[key] === first?.[key]));
  }

  /** The whole numbers from `from` up to but not including `to`, in random order. */
  static getRandomInts(from: number, to: number): number[] {
    const numbers = Array.from({ length: Math.max(0, to - from) }, (_, i) => from + i);
    VondRandom.arraySortRandom(numbers);
    return numbers;
  }

  static arraySortRandom(array: unknown[]): 0 {
    array.push(...VondRandom.getRandomSomeInArray(array.splice(0), Number.POSITIVE_INFINITY));
    return 0;
  }

  static getRandomColor(min = 0, max = 0xffffff): number {
    return min + Math.random() * (max - min);
  }
}
