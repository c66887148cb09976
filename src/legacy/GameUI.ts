import { SceneManager } from '../foundation/SceneManager';
import { AlertUI } from './AlertUI';
import { ConfrimUI } from './ConfrimUI';

type Answer = (() => void) | null;

/** Messages and questions of the keyboard game. One of each can be open, on the current screen. */
export class GameUI {
  private static _alert: AlertUI | null = null;
  private static _confrim: ConfrimUI | null = null;

  static alert(enMsg: string, cnMsg: string, close: Answer = null): void {
    GameUI.closeAlert();
    const dialog = new AlertUI();
    dialog.setMsg(enMsg, cnMsg);
    dialog.closeBack = () => {
      GameUI.closeAlert();
      close?.();
    };
    GameUI._alert = dialog;
    SceneManager.Instance.currentScene?.addChild(dialog);
  }

  static confrim(enMsg: string, cnMsg: string, yes: Answer = null, no: Answer = null): void {
    GameUI.closeConfrim();
    const dialog = new ConfrimUI();
    const answer = (back: Answer) => () => {
      GameUI.closeConfrim();
      back?.();
    };
    dialog.setMsg(enMsg, cnMsg);
    dialog.yesBack = answer(yes);
    dialog.noBack = answer(no);
    GameUI._confrim = dialog;
    SceneManager.Instance.currentScene?.addChild(dialog);
  }

  static closeAlert(): void {
    GameUI._alert?.detach();
    GameUI._alert?.destory();
    GameUI._alert = null;
  }
  static closeConfrim(): void {
    GameUI._confrim?.detach();
    GameUI._confrim?.destory();
    GameUI._confrim = null;
  }

  static showingDialog(): boolean {
    return GameUI._alert !== null || GameUI._confrim !== null;
  }
}
