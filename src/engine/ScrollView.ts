import { clamp } from './clamp';
import { Display } from './Display';
import { Rectangle } from './Rectangle';
import type { TouchEvent } from './TouchEvent';

/** Shows a part of its content, which may be higher than the view. A finger scrolls it up and down. */
export class ScrollView extends Display {
  private readonly view: Rectangle;
  private finger = -1;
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
    this.view.y = clamp(value, 0, last);
    this.scrollRect = this.view;
  }

  /** Of two fingers, the later one scrolls. */
  private grip({ touchId, stageY }: TouchEvent): void {
    this.finger = touchId;
    this.fingerY = stageY;
  }

  private drag({ touchId, stageY }: TouchEvent): void {
    if (touchId !== this.finger) return;
    this.scrollTop += this.fingerY - stageY;
    this.fingerY = stageY;
  }
}
