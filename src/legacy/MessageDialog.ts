import { GameConfig } from '../content/GameConfig';
import { Display } from '../engine/Display';
import { TextField } from '../engine/TextField';
import { Tween } from '../engine/Tween';
import { BitmapFontText } from './BitmapFontText';
import { Box } from './Box';
import { DesktopAssets } from './DesktopAssets';
import type { Entry } from './SetBtn';
import { SetBtnEvent } from './SetBtnEvent';
import { SetBtnGroup } from './SetBtnGroup';
import { UIUtils } from './UIUtils';

export interface DialogForm {
  readonly height: number;
  /** Line spacing of the Chinese text. */
  readonly leading: number;
  readonly entries: readonly Entry[];
  readonly arrow: number;
}

/** A message that slides in over the screen, with its answers side by side. */
export abstract class MessageDialog extends Display {
  private _enTxt: BitmapFontText | null = null;
  private readonly _cnTxt = new TextField();
  private _btnGroup: SetBtnGroup | null = null;

  constructor(private readonly form: DialogForm) {
    super();
    this.build();
  }

  abstract selectHandler(event: SetBtnEvent): void;

  build(): void {
    const { x: width, y: height } = GameConfig.GAME_SIZE;
    const { form } = this;
    const backdrop = this.addChild(new Box(width, height, 0, 0.3));
    // Blocks touches on the screen below.
    backdrop.touchEnabled = true;
    const panel = this.addChild(new Box(width, form.height, 0, 0.8));
    this._enTxt = panel.addChild(new BitmapFontText(DesktopAssets.I.getFont('font1')));
    this._enTxt.y = 18;
    UIUtils.formatText(this._cnTxt, { color: 0xffffff, size: 20, align: 'center', leading: form.leading });
    this._cnTxt.wrapWidth = width;
    this._cnTxt.y = 98;
    panel.addChild(this._cnTxt);
    const list = new SetBtnGroup();
    Object.assign(list, { startX: 0, startY: 0, direct: 0, gap: 200 });
    list.setBtnData(form.entries, form.arrow);
    list.events.addEventListener(SetBtnEvent.SELECT, this.selectHandler, this);
    list.position.set((width - list.right) / 2 + 30, form.height - 80);
    this._btnGroup = panel.addChild(list);
    panel.y = height;
    Tween.get(panel).to({ y: (height - form.height) / 2 }, 200);
  }

  setMsg(english: string | null = null, chinese: string | null = null): void {
    const { x: width } = GameConfig.GAME_SIZE;
    if (this._enTxt) {
      this._enTxt.settext(english ?? '');
      this._enTxt.x = (width - this._enTxt.width) / 2;
    }
    this._cnTxt.text = chinese ?? '';
    this._cnTxt.x = (width - this._cnTxt.width) / 2;
  }

  /** Frees the dialog's parts. The caller removes it from the screen. */
  destory(): void {
    this._enTxt?.dispose();
    this._btnGroup?.events.removeEventListener(SetBtnEvent.SELECT, this.selectHandler, this);
    this._btnGroup?.destory();
    this._enTxt = this._btnGroup = null;
  }
}
