import { Math2 } from './Math2';

export class Flash {
  /** A whole number from 0 to n - 1, each equally likely. */
  static random(n: number): number {
    return Math2.numberBetween(0, n - 1, true);
  }
}
