import type { Bitmap } from '../engine/Bitmap';
import { Display } from '../engine/Display';
import { Ease, Tween } from '../engine/Tween';
import { Ress } from '../foundation/Ress';
import { UI } from '../foundation/UI';
import { ZOOM } from './style';

/** Marks the selected entry: a pointer before it, a brush stroke under it, and a word at the end of the stroke. */
export class RowMark extends Display {
  private readonly line: Bitmap;
  private readonly words: Bitmap;

  constructor() {
    super();
    this.line = UI.addPic(this, 'line_png', 0, 0);
    UI.addPic(this, 'arrow_png', -22, 0, true, ZOOM);
    this.words = UI.addPic(this, 'line_png', 0, 0, false, ZOOM);
  }

  /** `x` and `y` are the middle of the entry's left edge, `below` is the distance from there down to the stroke. */
  show(x: number, y: number, width: number, below: number, words: string): void {
    this.position.set(x, y);
    this.line.y = below;
    const long = width / Math.max(1, this.line.width);
    Tween.removeTweens(this.line.scale);
    this.line.scaleX = long * 0.2;
    Tween.get(this.line.scale).to({ x: long }, 200, Ease.quadOut);
    this.words.texture = Ress.getTexture(words);
    this.words.anchorOffsetX = this.words.width;
    this.words.position.set(width, below + 6);
  }
}
