import { Display } from '../engine/Display';
import { UI } from '../foundation/UI';
import { Overlay } from './Overlay';

/** The rules of the ranked lobby. */
export class GuiZeLayer extends Overlay {
  protected override build(): Display {
    const board = new Display();
    board.position.set(UI.WINSIZE_W / 2, UI.WINSIZE_H / 2);
    UI.addPic(board, 'guizeDialog_png', 0, 0, true);
    this.addClose(board, -220, -150);
    return this.addChild(board);
  }
}
