import { Display } from '../engine/Display';
import { UI } from '../foundation/UI';
import { Overlay } from './Overlay';
import { sink } from './sink';

/** A message that closes when the player confirms it. */
export class NetErrLayer extends Overlay {
  private act: ((dialog: NetErrLayer) => void) | null = null;

  constructor(private readonly message: string) {
    super();
  }

  /** Sets what runs when the player confirms the message. */
  addCallBack(act: (dialog: NetErrLayer) => void): this {
    this.act = act;
    return this;
  }

  protected override build(): Display {
    const board = new Display();
    board.position.set(UI.WINSIZE_W / 2, UI.WINSIZE_H / 2);
    UI.addPic(board, 'pub_dialog_png', 0, 0, true);
    const text = UI.addText(board, this.message, 0, 15, false, 22, 0xfffff0);
    text.wrapWidth = 300;
    text.textAlign = 'center';
    text.centerAnchor();
    const read = () => {
      this.act?.(this);
      this.close();
    };
    sink(UI.addBtnTouch(board, 'pub_button_png', 0, 100, true, read));
    return this.addChild(board);
  }
}
