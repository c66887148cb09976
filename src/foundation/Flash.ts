import { Math2 } from './Math2';

/** A random whole number for what decides no fight, and small questions to a value. */
export class Flash {
  static readonly NUMERIC = 1;

  /** A whole number from 0 to n - 1, each equally likely. */
  static random(n: number): number {
    return Math2.numberBetween(0, n - 1, true);
  }

  /** Such a number stands for an argument that was not given. */
  static isNaN(value: number): boolean {
    return Number.isNaN(value);
  }

  static hasFunction(_object: unknown, _name: string): boolean {
    return true;
  }

  /** Leaves the order as it is. */
  static sortOn(_array: readonly unknown[], _key: string, _options?: number): void {}
}
