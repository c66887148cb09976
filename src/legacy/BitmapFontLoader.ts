import { Resources } from '../engine/Resources';
import type { SpriteSheet } from '../engine/SpriteSheet';

/** Bitmap fonts. A font's name is the file name in its address: "assets/font/font1.xml" is "font1". */
export class BitmapFontLoader {
  private _fontObj: ReadonlyMap<string, SpriteSheet> = new Map();

  loadFonts(
    urls: readonly string[],
    back: (() => void) | null = null,
    process: ((share: number) => void) | null = null,
  ): void {
    const ids = urls.map((url) => url.replace(/^.*\/|\.\w+$/g, ''));
    this._fontObj = new Map(
      ids.flatMap((id) => {
        const sheet = Resources.getSheet(`${id}_json`);
        return sheet ? [[id, sheet] as const] : [];
      }),
    );
    process?.(1);
    back?.();
  }

  getFont(id: string): SpriteSheet | null {
    return this._fontObj.get(id) ?? null;
  }
}
