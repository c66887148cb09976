import { BackButton } from '../engine/BackButton';
import { Display } from '../engine/Display';
import { TextInput } from '../engine/TextInput';
import { UI } from '../foundation/UI';
import { sdkConfig } from '../platform/sdkConfig';
import { servHttp } from '../platform/servHttp';
import { Overlay } from './Overlay';
import { sink } from './sink';

/** Milliseconds for which the reply is shown. */
const REPLY_MS = 2000;

/** A form for feedback to the makers. Unsent text is kept. */
export class Feedback extends Overlay {
  private static draft = '';

  private readonly input = new TextInput(440, 110);
  /** True from the tap on the button until the reply has been read, so that nothing is sent twice. */
  private isAnswering = false;

  /** Makes the back button close this form. On the title screen under it, the same button leaves the game. */
  override onEnter(): void {
    super.onEnter();
    BackButton.hold(true);
  }

  protected override build(): Display {
    const board = new Display();
    // High enough for an on-screen keyboard below.
    board.position.set(UI.WINSIZE_W / 2, 170);
    UI.addPic(board, 'feedbackBg_png', 0, 0, true);
    UI.addPic(board, 'feedbackTitle_png', 0, -104, true);
    UI.addPic(board, 'textInput_png', 0, -8, true);
    this.input.hint = '哪里好玩，哪里别扭，都说说';
    this.input.text = Feedback.draft;
    this.input.position.set(-220, -63);
    board.addChild(this.input);
    sink(UI.addBtnTouch(board, 'sendBtn_png', 0, 92, true, () => this.send()));
    this.addClose(board, 240, -120);
    return this.addChild(board);
  }

  override onExit(): void {
    super.onExit();
    BackButton.hold(false);
    Feedback.draft = this.input.text;
  }

  private async send(): Promise<void> {
    if (this.isAnswering) return;
    this.isAnswering = true;
    UI.toast(await this.post());
    this.setTimeout(() => (this.isAnswering = false), null, REPLY_MS);
  }

  /** Sends the text, and returns the message to show. */
  private async post(): Promise<string> {
    const text = this.input.text.trim();
    if (!text) return '先写点什么吧';
    if (!sdkConfig.server) return '这会儿寄不出去，先替你留着';
    const answer = await servHttp.write(text);
    if (answer === null) return '没寄出去，过会儿再试试';
    // The player may have changed the text meanwhile: then it is kept.
    if (this.input.text.trim() === text) this.input.text = '';
    Feedback.draft = this.input.text;
    if (this.isOnStage) this.close();
    return '收到了，谢谢街坊';
  }
}
