import { Log } from '../engine/Log';
import { TextField } from '../engine/TextField';
import type { MovieFilter } from '../foundation/MovieData';
import { Util } from '../foundation/Util';

/** The style of a text in a movie's data. */
export interface TextForm {
  readonly tf: { readonly italic?: boolean; readonly align?: 'left' | 'center' | 'right' };
}

/** A text field made from a movie's data. */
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
      // Without its filters the text can still be read.
      Log.error(error);
    }
  }
}
