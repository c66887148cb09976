import { Store } from '../engine/Store';

/** Numbers that outlive the run. */
export class UtilData {
  /** 0 for what was never written, and for what is no number. */
  static getItem(key: string): number {
    const value = Number(Store.get(key) ?? 0);
    return Number.isFinite(value) ? value : 0;
  }
}
