import { Keyboard } from '../engine/Keyboard';

export interface KeyEvent {
  readonly type: 'keyDown' | 'keyUp';
  readonly keyCode: number;
}

export type KeyHandler = (event: KeyEvent) => void;

const letters = [...'ABCDEFGHIJKLMNOPQRSTUVWXYZ'].map((key) => [`Key${key}`, key.charCodeAt(0)] as const);
/** The row of digits also stands for the number pad, which many keyboards lack. */
const digits = [...'0123456789'].flatMap((key, i) => [
  [`Numpad${key}`, 96 + i] as const,
  [`Digit${key}`, 96 + i] as const,
]);

/** Maps the keys of the keyboard to the key codes that key configs use. */
const CODES: readonly (readonly [place: string, keyCode: number])[] = [
  ...letters,
  ...digits,
  ['Enter', 13],
  ['NumpadEnter', 13],
  ['Escape', 27],
  ['Space', 32],
  ['ArrowLeft', 37],
  ['ArrowUp', 38],
  ['ArrowRight', 39],
  ['ArrowDown', 40],
];

/** Passes the key events of the page on to its listeners. */
export class KeyBoarder {
  private static _keyHandlers: readonly KeyHandler[] = [];
  private static readonly held = new Set<string>();

  static initlize(): void {
    Keyboard.events.addEventListener('change', KeyBoarder.onChange);
  }

  /** Does nothing: a page receives keys whenever it has the focus. */
  static focus(): void {}

  static listen(handler: KeyHandler): void {
    if (!KeyBoarder._keyHandlers.includes(handler)) {
      KeyBoarder._keyHandlers = [...KeyBoarder._keyHandlers, handler];
    }
  }

  static unListen(handler: KeyHandler): void {
    KeyBoarder._keyHandlers = KeyBoarder._keyHandlers.filter((other) => other !== handler);
  }

  static keyBoardHandler(event: KeyEvent): void {
    for (const handler of KeyBoarder._keyHandlers) handler(event);
  }

  private static onChange(): void {
    for (const [place, keyCode] of CODES) {
      const isHeld = Keyboard.isHeld(place);
      if (isHeld === KeyBoarder.held.has(place)) continue;
      if (isHeld) KeyBoarder.held.add(place);
      else KeyBoarder.held.delete(place);
      KeyBoarder.keyBoardHandler({ type: isHeld ? 'keyDown' : 'keyUp', keyCode });
    }
  }
}
