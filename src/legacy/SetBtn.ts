import type { Bitmap } from '../engine/Bitmap';
import { Display } from '../engine/Display';
import { UI } from '../foundation/UI';
import { BitmapFontText } from './BitmapFontText';
import { DesktopAssets } from './DesktopAssets';
import { SetBtnEvent } from './SetBtnEvent';
import { SetBtnLine } from './SetBtnLine';

export interface Option {
  readonly label: string;
  readonly cn: string;
  readonly value: number | string;
}

export interface Entry {
  readonly label: string;
  readonly cn: string;
  readonly options?: readonly Option[];
  readonly optoinKey?: string;
  readonly optionValue?: unknown;
}

const font = () => DesktopAssets.I.getFont('font1');
/** Gaps of an entry with options: from the label to the first arrow, and between the arrows and the value. */
const [LABEL_GAP, VALUE_GAP] = [50, 16];

/** An entry of a list: a choice, or a setting with options. */
export class SetBtn extends Display {
  /** The setting that the options change. */
  optionKey: string | null = null;
  onSelect: (() => void) | null = null;
  private readonly text = this.addChild(new BitmapFontText(font()));
  private readonly line = this.addChild(new SetBtnLine());
  private options: readonly Option[] = [];
  private index = 0;
  private optionText: BitmapFontText | null = null;
  private prevArrow: Bitmap | null = null;
  private nextArrow: Bitmap | null = null;

  constructor(
    label: string,
    private readonly cn: string,
  ) {
    super();
    this.label = label;
    this.text.settext(label);
    this.line.y = this.text.height;
    this.text.touchEnabled = true;
    this.text.events.addEventListener('touchBegin', () => this.events.dispatchEvent({ type: 'mouseOver' }));
    this.text.events.addEventListener('touchEnd', () => this.events.dispatchEvent({ type: 'click' }));
  }

  destory(): void {
    this.text.dispose();
    this.optionText?.dispose();
  }

  /** The entry's right edge. The line under it doesn't count: it runs across the window. */
  get right(): number {
    return this.nextArrow ? this.nextArrow.x + VALUE_GAP : this.text.width;
  }

  hover(): void {
    this.updateLine();
    this.addChild(this.line);
  }
  hoverOut(): void {
    this.line.hide();
    this.line.detach();
  }

  updateLine(): void {
    const option = this.getOption();
    this.line.show(UI.WINSIZE_W, option ? `${this.cn} - ${option.cn}` : this.cn);
  }

  select(): void {
    const event = new SetBtnEvent(SetBtnEvent.SELECT);
    event.selectedLabel = this.label;
    this.events.dispatchEvent(event);
  }

  setOption(options: readonly Option[]): void {
    this.options = options;
    this.prevArrow = this.addArrow('prevArrow', -1, () => this.prevOption());
    this.optionText = this.addChild(new BitmapFontText(font()));
    this.nextArrow = this.addArrow('nextArrow', 1, () => this.nextOption());
    this.updateOption();
  }

  private addArrow(name: string, way: number, turn: () => void): Bitmap {
    const arrow = UI.addPic(this, 'arrow_png', 0, 17, true, 0.7);
    arrow.scaleX *= way;
    arrow.name = name;
    arrow.touchEnabled = true;
    arrow.events.addEventListener('touchEnd', turn);
    return arrow;
  }

  getOption(): Option | null {
    return this.options[this.index] ?? null;
  }
  nextOption(): void {
    if (this.options.length > 0) this.changeOption((this.index + 1) % this.options.length);
  }
  prevOption(): void {
    const { length } = this.options;
    if (length > 0) this.changeOption((this.index + length - 1) % length);
  }
  setOptionByValue(value: unknown): void {
    const index = this.options.findIndex((option) => option.value === value);
    if (index >= 0) this.changeOption(index, false);
  }

  changeOption(index: number, notify = true): void {
    this.index = index;
    this.updateOption();
    this.updateLine();
    const option = this.getOption();
    if (!notify || !option) return;
    const event = new SetBtnEvent(SetBtnEvent.OPTION_CHANGE);
    event.optionKey = this.optionKey;
    event.optionValue = option.value;
    this.events.dispatchEvent(event);
  }

  updateOption(): void {
    const { prevArrow, optionText, nextArrow } = this;
    if (!prevArrow || !optionText || !nextArrow) return;
    optionText.settext(this.getOption()?.label ?? '');
    prevArrow.x = this.text.x + this.text.width + LABEL_GAP;
    optionText.x = prevArrow.x + VALUE_GAP;
    nextArrow.x = optionText.x + optionText.width + VALUE_GAP;
  }
}
