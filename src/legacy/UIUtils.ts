import type { TextField } from '../engine/TextField';

export interface TextFormat {
  readonly color?: number;
  readonly size?: number;
  readonly align?: 'left' | 'center' | 'right';
  readonly leading?: number;
}

/** Formats text fields. */
export class UIUtils {
  static formatText(field: TextField, { color, size, align, leading }: TextFormat = {}): void {
    if (color !== undefined) field.textColor = color;
    if (size !== undefined) field.size = size;
    if (align !== undefined) field.textAlign = align;
    if (leading !== undefined) field.lineSpacing = leading;
  }
}
