/** Stores texts in `localStorage`, or in memory if that is missing or refuses. */
export class Store {
  private static readonly memory = new Map<string, string>();

  static get(key: string): string | null {
    // A value that `localStorage` has refused is newer than the one there.
    const unkept = Store.memory.get(key);
    if (unkept !== undefined) return unkept;
    try {
      return localStorage.getItem(key);
    } catch {
      return null;
    }
  }

  static set(key: string, value: string): void {
    Store.memory.delete(key);
    try {
      localStorage.setItem(key, value);
    } catch {
      Store.memory.set(key, value);
    }
  }

  static remove(key: string): void {
    Store.memory.delete(key);
    try {
      localStorage.removeItem(key);
    } catch {
      // Without `localStorage` nothing is stored there.
    }
  }
}
