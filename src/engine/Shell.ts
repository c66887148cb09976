import { Log } from './Log';

/** What an app that wraps the page offers it, as the page's global `nativeShell`. */
interface NativeShell {
  call(name: string, message: string): void;
  /** Set by the game: the app's own calls come in here. */
  onCall?: (name: string, message: string) => void;
  /** Fetches a part of the game that the app keeps apart. */
  loadPackage?(name: string): Promise<void>;
}

/** Named calls with a text between the game and the app around it. In a plain browser nobody hears them. */
export class Shell {
  private static readonly handlers = new Map<string, (message: string) => void>();

  static call(name: string, message = ''): void {
    try {
      Shell.native?.call(name, message);
    } catch (error) {
      Log.warn(`The app refused "${name}":`, error);
    }
  }

  /** Done at once where nothing is kept apart. */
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
