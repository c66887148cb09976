import { Bitmap } from '../engine/Bitmap';
import type { SpriteSheet } from '../engine/SpriteSheet';

/** A line of text in a bitmap font. Without a font it keeps the text but shows nothing. */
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

  /** Does nothing: the letters of a bitmap font have their own colours. */
  colorTransform(_transform: unknown): void {}

  dispose(): void {
    this.removeChildren();
  }
}
