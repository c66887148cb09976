import { Bitmap } from '../engine/Bitmap';
import type { SpriteSheet } from '../engine/SpriteSheet';

/** A line written in the letters of a sheet. Without one it keeps its text and shows nothing. */
export class BitmapFontText extends Bitmap {
  private _text = '';

  constructor(private readonly _font: SpriteSheet | null) {
    super();
  }

  gettext(): string {
    return this._text;
  }

  settext(text: string): void {
    this._text = text;
    this.removeChildren();
    let x = 0;
    for (const sign of text) {
      const letter = new Bitmap(this._font?.getTexture(String(sign.codePointAt(0))) ?? null);
      letter.x = x;
      x += letter.width;
      this.addChild(letter);
    }
  }

  /** Its letters have colours of their own. */
  colorTransform(_transform: unknown): void {}

  dispose(): void {
    this.removeChildren();
  }
}
