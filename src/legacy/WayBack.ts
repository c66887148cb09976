import { Keyboard } from '../engine/Keyboard';
import { SceneManager } from '../foundation/SceneManager';
import { GameScene } from '../screens/GameScene';
import { HomeScene } from '../screens/HomeScene';
import { MainGame } from './MainGame';

/** Today's screens hear no key: Escape leads out of them, back to the list from which they were opened. */
export class WayBack {
  static open(): void {
    Keyboard.events.addEventListener('change', WayBack.follow);
  }
  static close(): void {
    Keyboard.events.removeEventListener('change', WayBack.follow);
  }

  private static follow(): void {
    const { currentScene } = SceneManager.Instance;
    // Who has gone into today's menu stays there, and a fight is not left by a slip.
    if (currentScene instanceof HomeScene) WayBack.close();
    else if (Keyboard.isHeld('Escape') && !(currentScene instanceof GameScene)) MainGame.I.goMenu();
  }
}
