import { Dispatcher } from './Dispatcher';

/** The keys that are held, by their position on the keyboard ("KeyA"). Dispatches 'change' whenever they change. */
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

  /** Called when the window loses the focus, because it gets no 'keyup' event afterwards. */
  static releaseAll(): void {
    if (Keyboard.held.size === 0) return;
    Keyboard.held.clear();
    Keyboard.events.dispatchEvent({ type: 'change' });
  }
}
