/** Marks the entry in the browser's history that the game puts on top of its own. */
const HELD = 'held';

/**
 * The browser's back button; on phones a swipe from the edge, where the thumb lies on its stick. While it is held it
 * leads nowhere, and the game hears of it instead.
 */
export class BackButton {
  static onPress: () => void = () => {};

  private static isListening = false;
  private static isHeld = false;
  /** The game itself goes back, off its own entry. */
  private static isLettingGo = false;

  static hold(on: boolean): void {
    BackButton.isHeld = on;
    BackButton.settle();
  }

  static listen(): void {
    BackButton.isListening = true;
    window.addEventListener('popstate', () => {
      const isPress = !BackButton.isLettingGo && BackButton.isHeld && history.state !== HELD;
      BackButton.isLettingGo = false;
      BackButton.settle();
      if (isPress) BackButton.onPress();
    });
    BackButton.settle();
  }

  /** A press takes the entry away: there is another one before the next. */
  private static settle(): void {
    if (!BackButton.isListening || BackButton.isLettingGo) return;
    if (BackButton.isHeld === (history.state === HELD)) return;
    if (BackButton.isHeld) history.pushState(HELD, '');
    else {
      BackButton.isLettingGo = true;
      history.back();
    }
  }
}
