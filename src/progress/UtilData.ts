import { Store } from '../engine/Store';

/** Numbers that outlive the run. */
export class UtilData {
  /** 0 for what was never written, and for what is no number. */
  static getItem(key: string): number {
    const value = Number(Store.get(key) ?? 0);
    return Number.isFinite(value) ? value : 0;
  }

  static setItem(key: string, value: number): void {
    Store.set(key, String(value));
  }

  /** Rows of a table, each once; without what can be none of them. */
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
