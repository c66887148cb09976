import { Display } from '../engine/Display';
import type { TextField } from '../engine/TextField';
import { Tween } from '../engine/Tween';
import { UI } from '../foundation/UI';
import { LAMPLIGHT, NIGHT } from './style';

/** An animated bar with a line of text. It shows no progress, because nobody knows how long a phone takes to load. */
export class LoadingBar extends Display {
  private readonly textField: TextField;

  constructor(text: string) {
    super();
    const [x, y] = [UI.WINSIZE_W / 2, UI.WINSIZE_H - 50];
    const frame = UI.addPic(this, 'barbg_png', x, y, true);
    const { width, height } = frame;
    const windmill = UI.addPic(this, 'barpic_png', x - width / 2 + 10, y - height - 10, true);
    Tween.get(windmill, { loop: true }).to({ rotation: 360 }, 1800);
    UI.addPic(this, 'bartext_png', windmill.x + 50, windmill.y, true);
    const light = UI.addPic(this, 'barfront_png', x - width, y, true);
    Tween.get(light, { loop: true }).to({ x }, 3000);
    UI.addMask(this, light, x, y, width, height);
    this.textField = UI.addText(this, '', x + width / 2, y + height, false, 15, LAMPLIGHT).outline(NIGHT, 4);
    this.text = text;
  }

  /** The text ends where the bar does. */
  set text(value: string) {
    this.textField.text = value;
    this.textField.anchorOffsetX = this.textField.width;
    this.textField.anchorOffsetY = this.textField.height / 2;
  }
}
