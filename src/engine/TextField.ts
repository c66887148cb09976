import { Display } from './Display';
import { Text, type TextStyleOptions } from './pixi';
import type { Rectangle } from './Rectangle';
import { stage } from './Stage';

/** What texts are written with, unless they say otherwise. */
export const FAMILY = '"Noto Sans SC", "PingFang SC", "Microsoft YaHei", "Noto Sans CJK SC", sans-serif';

/** A piece of a text with a look of its own; what it leaves out is the text's. */
export interface TextRun {
  readonly text: string;
  readonly size?: number;
  readonly textColor?: number;
  readonly bold?: boolean;
}

/** A text whose size is known at once after every change. */
export class TextField extends Display {
  private readonly field = Display.draws
    ? new Text({
        text: '',
        style: { fontFamily: FAMILY, fontSize: 30 },
        // As sharp as the stage is shown.
        resolution: Math.max(1, stage.scaleY),
      })
    : null;
  private words = '';

  constructor(text = '') {
    super();
    this.text = text;
  }

  get text(): string {
    return this.words;
  }
  set text(value: string) {
    this.show(value, value);
  }

  /** Pieces of the text, one after another, each with its own look. */
  set runs(runs: readonly TextRun[]) {
    const looks = runs.map(({ size, textColor, bold }, i) => [
      `run${i}`,
      {
        ...(size !== undefined && { fontSize: size }),
        ...(textColor !== undefined && { fill: textColor }),
        ...(bold !== undefined && { fontWeight: bold ? ('bold' as const) : ('normal' as const) }),
      },
    ]);
    const marked = runs.map(({ text }, i) => `<run${i}>${text}</run${i}>`).join('');
    this.show(runs.map((run) => run.text).join(''), marked, Object.fromEntries(looks));
  }

  private show(words: string, marked: string, looks?: TextStyleOptions['tagStyles']): void {
    this.words = words;
    if (!this.field) return;
    this.field.style.tagStyles = looks;
    this.field.text = marked;
  }

  set size(value: number) {
    if (this.field) this.field.style.fontSize = value;
  }
  set textColor(value: number) {
    if (this.field) this.field.style.fill = value;
  }
  set bold(value: boolean) {
    if (this.field) this.field.style.fontWeight = value ? 'bold' : 'normal';
  }
  set italic(value: boolean) {
    if (this.field) this.field.style.fontStyle = value ? 'italic' : 'normal';
  }
  set fontFamily(value: string) {
    if (this.field) this.field.style.fontFamily = `${value}, ${FAMILY}`;
  }
  set textAlign(value: 'left' | 'center' | 'right') {
    if (this.field) this.field.style.align = value;
  }
  set lineSpacing(value: number) {
    if (this.field) this.field.style.leading = value;
  }
  /** Width at which lines break; 0 for none. */
  set wrapWidth(value: number) {
    if (!this.field) return;
    this.field.style.wordWrap = value > 0;
    this.field.style.breakWords = true;
    this.field.style.wordWrapWidth = value;
  }

  outline(color: number, width: number): this {
    if (this.field) this.field.style.stroke = { color, width, join: 'round' };
    return this;
  }

  protected override onAdded(): void {
    if (this.field) super.addChild(this.field);
  }

  /**
   * Its picture leaves the graphics memory with it, and comes back when it does. The drawing library remembers whatever it
   * has measured: nothing else may hang on that.
   */
  protected override onRemoved(): void {
    if (!this.field) return;
    this.field.unload();
    super.removeChild(this.field);
  }

  protected override ownContent(out: Rectangle): boolean {
    if (!this.field || this.words === '') return false;
    const bounds = this.field.getLocalBounds();
    out.set(0, 0, bounds.width, bounds.height);
    return true;
  }
}
