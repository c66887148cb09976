import { Store } from '../engine/Store';

/** Reads and writes numbers in the store. */
export class UtilData {
  /** Returns 0 for a missing value, and for one that is not a number. */
  static getItem(key: string): number {
    const value = Number(Store.get(key) ?? 0);
    return Number.isFinite(value) ? value : 0;
  }

  static setItem(key: string, value: number): void {
    Store.set(key, String(value));
  }

  /** Returns the stored rows of a table, without duplicates and invalid numbers. */
  static getRows(key: string, count: number): number[] {
    try {
      const stored: unknown = JSON.parse(Store.get(key) ?? '[]');
      const rows = Array.isArray(stored) ? stored : [];
      return [...new Set(rows.filter((row) => Number.isInteger(row) && row >= 0 && row < count))];
    } catch {
      return [];
    }
  }

  static setRows(key: string, rows: readonly number[]): void {
    Store.set(key, JSON.stringify(rows));
  }
}
