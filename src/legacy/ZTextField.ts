import { Log } from '../engine/Log';
import { TextField } from '../engine/TextField';
import type { MovieFilter } from '../foundation/MovieData';
import { Util } from '../foundation/Util';

/** What a movie says of a text beyond its words. */
export interface TextForm {
  readonly tf: { readonly italic?: boolean; readonly align?: 'left' | 'center' | 'right' };
}

/** A text as a movie describes it. */
export class ZTextField extends TextField {
  constructor(
    text: string,
    fontSize: number,
    color = 0,
    width = Number.NaN,
    bold = false,
    fontName: string | null = null,
    filters: readonly MovieFilter[] | null = null,
    textObj: TextForm | null = null,
  ) {
    super();
    if (width > 0) this.wrapWidth = width;
    this.size = fontSize;
    this.textColor = color;
    this.bold = bold;
    if (fontName) this.fontFamily = fontName;
    this.italic = textObj?.tf.italic ?? false;
    this.textAlign = textObj?.tf.align ?? 'left';
    this.text = text;
    try {
      this.filterList = filters && Util.getFilters(filters);
    } catch (error) {
      // A text without its glow can still be read.
      Log.error(error);
    }
  }
}
