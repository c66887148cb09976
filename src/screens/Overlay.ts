import type { Display } from '../engine/Display';
import { Ease, Tween } from '../engine/Tween';
import { Scene } from '../foundation/Scene';
import { SceneManager } from '../foundation/SceneManager';
import { UI } from '../foundation/UI';
import { RETURN } from './hearDevice';
import { sink } from './sink';

/** A dialog over a screen. The screen takes no touches until the dialog closes. */
export class Overlay extends Scene {
  constructor(private readonly screen: Scene | null = null) {
    super();
  }

  override onEnter(): void {
    if (this.screen) this.screen.touchChildren = false;
    const shade = UI.addPic(this, 'mask_bg_png', UI.WINSIZE_W / 2, UI.WINSIZE_H / 2, true, 30);
    shade.alpha = 0;
    Tween.get(shade).to({ alpha: 1 }, 150);
    const board = this.build();
    const { y } = board;
    board.y = y - 60;
    Tween.get(board).to({ y }, 240, Ease.backOut);
  }

  override onExit(): void {
    if (this.screen) this.screen.touchChildren = true;
  }

  /** Builds the contents and returns them. */
  protected build(): Display {
    throw new Error('An overlay needs something to show.');
  }

  protected addClose(board: Display, x: number, y: number): void {
    sink(UI.addBtnTouch(board, 'btn_x_png', x, y, true, () => this.close())).name = RETURN;
  }

  protected close(): void {
    SceneManager.Instance.popSelfScene(this);
  }
}
