import { Dispatcher } from './Dispatcher';

/** Which keys are held, by their place on the keyboard ("KeyA"). Raises 'change' when that has changed. */
export class Keyboard {
  static readonly events = new Dispatcher();
  private static readonly held = new Set<string>();

  static isHeld(code: string): boolean {
    return Keyboard.held.has(code);
  }

  static press(code: string): void {
    if (Keyboard.held.has(code)) return;
    Keyboard.held.add(code);
    Keyboard.events.dispatchEvent({ type: 'change' });
  }

  static release(code: string): void {
    if (Keyboard.held.delete(code)) Keyboard.events.dispatchEvent({ type: 'change' });
  }

  /** A window that has lost the focus hears of no release. */
  static releaseAll(): void {
    if (Keyboard.held.size === 0) return;
    Keyboard.held.clear();
    Keyboard.events.dispatchEvent({ type: 'change' });
  }
}
