import { Log } from './Log';

/** The interface of a native app around the page, which the app provides as the global `nativeShell`. */
interface NativeShell {
  call(name: string, message: string): void;
  /** Set by the game, called by the app. */
  onCall?: (name: string, message: string) => void;
  /** Loads a part of the game that the app stores separately. */
  loadPackage?(name: string): Promise<void>;
}

/** Exchanges named text messages with the native app around the game. In a plain browser they have no effect. */
export class Shell {
  private static readonly handlers = new Map<string, (message: string) => void>();

  static call(name: string, message = ''): void {
    try {
      Shell.native?.call(name, message);
    } catch (error) {
      Log.warn(`The app refused "${name}":`, error);
    }
  }

  /** Resolves at once if the app stores nothing separately. */
  static async loadPackage(name: string): Promise<void> {
    await Shell.native?.loadPackage?.(name);
  }

  static on(name: string, handler: (message: string) => void): void {
    Shell.handlers.set(name, handler);
    if (Shell.native) Shell.native.onCall = (called, message) => Shell.handlers.get(called)?.(message);
  }

  private static get native(): NativeShell | undefined {
    return (globalThis as { nativeShell?: NativeShell }).nativeShell;
  }
}
