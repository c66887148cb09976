import { Display } from './Display';
import { Rectangle } from './Rectangle';
import type { TouchEvent } from './TouchEvent';

/** A window on something higher than itself, drawn up and down by a finger. */
export class ScrollView extends Display {
  private readonly view: Rectangle;
  private fingerY = 0;

  constructor(
    private readonly content: Display,
    width: number,
    height: number,
  ) {
    super();
    this.view = new Rectangle(0, 0, width, height);
    this.addChild(content);
    this.touchEnabled = true;
    this.events.addEventListener('touchBegin', this.grip, this);
    this.events.addEventListener('touchMove', this.drag, this);
    this.scrollTop = 0;
  }

  get scrollTop(): number {
    return this.view.y;
  }
  set scrollTop(value: number) {
    const last = Math.max(0, this.content.height * this.content.scaleY - this.view.height);
    this.view.y = Math.max(0, Math.min(last, value));
    this.scrollRect = this.view;
  }

  protected override ownContent(out: Rectangle): boolean {
    out.set(this.view.x, this.view.y, this.view.width, this.view.height);
    return true;
  }

  private grip({ stageY }: TouchEvent): void {
    this.fingerY = stageY;
  }

  private drag({ stageY }: TouchEvent): void {
    this.scrollTop += this.fingerY - stageY;
    this.fingerY = stageY;
  }
}
