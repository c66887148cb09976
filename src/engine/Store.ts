/** The browser's key-value store; where there is none, or it refuses, the run's own memory. */
export class Store {
  private static readonly memory = new Map<string, string>();

  static get(key: string): string | null {
    // What the browser refused to keep is newer than what it has.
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
      // A store that cannot be reached holds nothing.
    }
  }
}
