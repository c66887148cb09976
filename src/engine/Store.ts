/** The browser's key-value store; where there is none, or it refuses, the run's own memory. */
export class Store {
  private static readonly memory = new Map<string, string>();

  static get(key: string): string | null {
    try {
      return localStorage.getItem(key);
    } catch {
      return Store.memory.get(key) ?? null;
    }
  }

  static set(key: string, value: string): void {
    try {
      localStorage.setItem(key, value);
    } catch {
      Store.memory.set(key, value);
    }
  }

  static remove(key: string): void {
    try {
      localStorage.removeItem(key);
    } catch {
      Store.memory.delete(key);
    }
  }
}
