import { Display } from '../engine/Display';
import { Shape } from '../engine/Shape';
import { TextField } from '../engine/TextField';
import { Tween } from '../engine/Tween';
import { UIUtils } from './UIUtils';

const COLOR = 0xfded65;

/** The line under the selected entry, with its Chinese text. */
export class SetBtnLine extends Display {
  private readonly stroke = this.addChild(new Shape());
  private readonly caption = this.addChild(new TextField());

  constructor() {
    super();
    this.visible = false;
    this.caption.y = 4;
    UIUtils.formatText(this.caption, { color: COLOR, size: 20 });
  }

  show(width: number, caption: string): void {
    this.stroke.clear().fillRect(COLOR, 1, 0, 0, width, 1);
    this.stroke.scaleX = 0.1;
    Tween.get(this.stroke).to({ scaleX: 1 }, 300);
    this.visible = true;
    this.caption.text = caption;
  }

  hide(): void {
    this.visible = false;
    this.caption.text = '';
  }
}
