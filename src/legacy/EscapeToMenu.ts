import { Clock } from '../engine/Clock';
import { Keyboard } from '../engine/Keyboard';
import { SceneManager } from '../foundation/SceneManager';
import { GameScene } from '../screens/GameScene';
import { HomeScene } from '../screens/HomeScene';
import { MainGame } from './MainGame';

/** Lets Escape lead from screens of the current game, which ignore keys, back to the menu of the keyboard game. */
export class EscapeToMenu {
  static open(): void {
    Keyboard.events.addEventListener('change', EscapeToMenu.follow);
    Clock.onFrame(EscapeToMenu.watch);
  }
  static close(): void {
    Keyboard.events.removeEventListener('change', EscapeToMenu.follow);
    Clock.offFrame(EscapeToMenu.watch);
  }

  /** Stops at the current game's main menu, which can be reached by mouse: there Escape does nothing. */
  private static watch(): void {
    if (SceneManager.Instance.currentScene instanceof HomeScene) EscapeToMenu.close();
  }

  /** Escape doesn't leave a fight, so that none is lost by mistake. */
  private static follow(): void {
    if (Keyboard.isHeld('Escape') && !(SceneManager.Instance.currentScene instanceof GameScene))
      MainGame.I.goMenu();
  }
}
