import { Clock } from './Clock';
import { Display } from './Display';
import type { Rectangle } from './Rectangle';
import { stage } from './Stage';
import { FAMILY } from './TextField';

/** A text input. It places a text area of the browser over the canvas, which supports every keyboard and language. */
export class TextInput extends Display {
  size = 20;
  textColor = 0xffffff;
  /** Shown while the field is empty. */
  hint = '';
  maxLength = 500;

  private field: HTMLTextAreaElement | null = null;
  private words = '';
  private look = '';

  constructor(
    private readonly fieldWidth: number,
    private readonly fieldHeight: number,
  ) {
    super();
  }

  get text(): string {
    return this.field?.value ?? this.words;
  }
  set text(value: string) {
    this.words = value;
    if (this.field) this.field.value = value;
  }

  focus(): void {
    this.field?.focus();
  }

  protected override onAdded(): void {
    if (!Display.draws) return;
    const field = document.createElement('textarea');
    field.value = this.words;
    field.placeholder = this.hint;
    field.maxLength = this.maxLength;
    // Keys typed here must not control the fighter.
    for (const type of ['keydown', 'keyup', 'selectstart', 'contextmenu', 'dblclick']) {
      field.addEventListener(type, (event) => event.stopPropagation());
    }
    document.body.appendChild(field);
    this.field = field;
    this.look = '';
    this.place();
    Clock.onFrame(this.place, this);
  }

  protected override onRemoved(): void {
    Clock.offFrame(this.place, this);
    this.words = this.text;
    this.field?.remove();
    this.field = null;
  }

  protected override ownContent(out: Rectangle): boolean {
    out.set(0, 0, this.fieldWidth, this.fieldHeight);
    return true;
  }

  /** Keeps the text area over the display when the display moves or the screen changes. */
  private place(): void {
    if (!this.field) return;
    const { x, y, width, height } = this.getTransformedBounds(stage);
    const { left, top, scale } = stage.onPage;
    const zoom = (width / this.fieldWidth) * scale;
    const look = [
      `left:${left + x * scale}px;top:${top + y * scale}px`,
      `width:${width * scale}px;height:${height * scale}px`,
      `font:${this.size * zoom}px/1.4 ${FAMILY};color:#${this.textColor.toString(16).padStart(6, '0')}`,
      'position:absolute;z-index:1;box-sizing:border-box;margin:0;padding:0.4em;border:0;outline:0;resize:none',
      'background:none;touch-action:auto;user-select:text;-webkit-user-select:text',
    ].join(';');
    if (this.look === look) return;
    this.look = look;
    this.field.style.cssText = look;
  }
}
