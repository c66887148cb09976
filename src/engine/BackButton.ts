/** State of the extra history entry that the next press of the back button removes. */
const HELD = 'held';

/**
 * The browser's back button; on phones also a swipe from the edge of the screen, close to the thumb on the stick. After
 * `hold(true)` a press calls `onPress` instead of leaving the page.
 */
export class BackButton {
  static onPress: () => void = () => {};

  private static isListening = false;
  private static isHeld = false;
  /** True while `history.back()` removes the extra entry: the next 'popstate' is no press then. */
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

  /** Makes sure that the extra history entry exists exactly while `isHeld` is true. Every press removes it. */
  private static settle(): void {
    if (!BackButton.isListening || BackButton.isLettingGo) return;
    if (BackButton.isHeld === (history.state === HELD)) return;
    if (BackButton.isHeld) {
      history.pushState(HELD, '');
    } else if (globalThis.navigation?.canGoBack === false) {
      // If the page is reloaded just as the extra entry is added, only that one may remain. Going back would then leave
      // the game. Browsers without `navigation` can't tell.
      history.replaceState(null, '');
    } else {
      BackButton.isLettingGo = true;
      history.back();
    }
  }
}
