import { Display } from './Display';
import { Text, type TextStyleOptions } from './pixi';
import type { Rectangle } from './Rectangle';
import { stage } from './Stage';

/** The default fonts. */
export const FAMILY = '"Noto Sans SC", "PingFang SC", "Microsoft YaHei", "Noto Sans CJK SC", sans-serif';

/** A part of a text with its own style. What it leaves out is taken from the text field. */
export interface TextRun {
  readonly text: string;
  readonly size?: number;
  readonly textColor?: number;
  readonly bold?: boolean;
}

/** Shows a text. Its size is up to date after every change. */
export class TextField extends Display {
  private readonly field = Display.draws
    ? new Text({
        text: '',
        style: { fontFamily: FAMILY, fontSize: 30 },
        // The resolution at which the stage is drawn.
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

  /** Sets the text in parts that follow each other, each with its own style. */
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
  /** Width at which lines break; 0 for no breaks. */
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
   * Frees the text's texture, which is created again when the field returns. The PixiJS text is also taken out of the
   * tree: PixiJS keeps every text that it has measured, and would keep the whole screen with it.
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
