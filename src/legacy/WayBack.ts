import { Clock } from '../engine/Clock';
import { Keyboard } from '../engine/Keyboard';
import { SceneManager } from '../foundation/SceneManager';
import { GameScene } from '../screens/GameScene';
import { HomeScene } from '../screens/HomeScene';
import { MainGame } from './MainGame';

/** Today's screens hear no key: Escape leads out of them, back to the list from which they were opened. */
export class WayBack {
  static open(): void {
    Keyboard.events.addEventListener('change', WayBack.follow);
    Clock.onFrame(WayBack.watch);
  }
  static close(): void {
    Keyboard.events.removeEventListener('change', WayBack.follow);
    Clock.offFrame(WayBack.watch);
  }

  /** Today's menu may be reached by mouse, too. From there Escape leads nowhere. */
  private static watch(): void {
    if (SceneManager.Instance.currentScene instanceof HomeScene) WayBack.close();
  }

  /** A fight is not left by a slip. */
  private static follow(): void {
    if (Keyboard.isHeld('Escape') && !(SceneManager.Instance.currentScene instanceof GameScene))
      MainGame.I.goMenu();
  }
}
