import { Math2 } from './Math2';

/** Small helpers. Nothing that decides a fight may use `random`. */
export class Flash {
  static readonly NUMERIC = 1;

  /** Returns a random whole number from 0 to n - 1. */
  static random(n: number): number {
    return Math2.numberBetween(0, n - 1, true);
  }

  /** Returns whether the value is NaN, which stands for an argument that was not given. */
  static isNaN(value: number): boolean {
    return Number.isNaN(value);
  }

  static hasFunction(_object: unknown, _name: string): boolean {
    return true;
  }

  /** Does nothing: the list keeps its order. */
  static sortOn(_array: readonly unknown[], _key: string, _options?: number): void {}
}
