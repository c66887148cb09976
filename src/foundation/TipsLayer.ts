import type { Bitmap } from '../engine/Bitmap';
import type { TextField } from '../engine/TextField';
import { Scene } from './Scene';
import { SceneManager } from './SceneManager';
import { UI } from './UI';

/** A message across the middle of the screen that disappears by itself. */
export class TipsLayer extends Scene {
  colorbg: Bitmap | null = null;
  colorLabel: TextField | null = null;

  constructor(
    private readonly _content: string,
    private readonly timeflag = 2000,
  ) {
    super();
  }

  override onEnter(): void {
    this.colorbg = UI.addPic(this, 'tipbg_png', 0, UI.WINSIZE_H / 2 - 24);
    this.colorbg.scaleY = 1.5;
    this.colorLabel = UI.addText(this, this._content, UI.WINSIZE_W / 2, UI.WINSIZE_H / 2, true, 24, 0xf90000);
    this.colorLabel.outline(0xffe9c4, 4);
    this.after(this.timeflag, () => SceneManager.Instance.popSelfScene(this));
  }
}
