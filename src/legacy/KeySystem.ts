import { Keyboard } from '../engine/Keyboard';

/** The flag that each key sets. */
const FLAGS = {
  Space: 'keyPressedSpace',
  ArrowLeft: 'keyPressedLeft',
  ArrowUp: 'keyPressedUp',
  ArrowRight: 'keyPressedRight',
  ArrowDown: 'keyPressedDown',
  KeyA: 'keyPressedA',
  KeyD: 'keyPressedD',
  KeyS: 'keyPressedS',
  KeyW: 'keyPressedW',
} as const;

type Key = keyof typeof FLAGS;

/** Flags for the keys that are held, for menus. They keep their last value while no menu listens. */
export class KeySystem {
  static initialized = false;
  static keyPressedSpace = false;
  static keyPressedLeft = false;
  static keyPressedUp = false;
  static keyPressedRight = false;
  static keyPressedDown = false;
  static keyPressedA = false;
  static keyPressedD = false;
  static keyPressedS = false;
  static keyPressedW = false;
  private static shared: KeySystem | null = null;

  isListening = false;

  static get instance(): KeySystem {
    KeySystem.shared ??= new KeySystem();
    return KeySystem.shared;
  }

  add(): void {
    if (this.isListening) return;
    this.isListening = true;
    Keyboard.events.addEventListener('change', this.onChange, this);
  }

  addListener(): void {
    KeySystem.instance.add();
  }

  removeListener(): void {
    this.checkCount();
  }

  checkCount(): void {
    Keyboard.events.removeEventListener('change', this.onChange, this);
    this.isListening = false;
  }

  onKeyDown(key: Key): void {
    KeySystem[FLAGS[key]] = true;
  }

  onKeyUp(key: Key): void {
    KeySystem[FLAGS[key]] = false;
  }

  private onChange(): void {
    for (const key of Object.keys(FLAGS) as Key[]) {
      if (Keyboard.isHeld(key)) this.onKeyDown(key);
      else this.onKeyUp(key);
    }
  }
}
