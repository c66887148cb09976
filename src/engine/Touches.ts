import { Display } from './Display';
import type { Rectangle } from './Rectangle';
import { TouchEvent } from './TouchEvent';

/** A finger trembles by as much and still rests. */
const REST = 12;

interface Press {
  readonly target: Display;
  readonly x: number;
  readonly y: number;
  /** Where the target was when the finger came. */
  readonly place: Rectangle;
}

/** Fingers on the stage: each belongs, from its first contact to its release, to the display it met. */
export class Touches {
  private readonly held = new Map<number, Press>();

  constructor(private readonly root: Display) {}

  begin(id: number, x: number, y: number): void {
    this.end(id, x, y);
    const target = this.find(this.root, x, y);
    if (!target) return;
    this.held.set(id, { target, x, y, place: target.getTransformedBounds(this.root) });
    target.events.dispatchEvent(new TouchEvent('touchBegin', target, x, y, id));
  }

  move(id: number, x: number, y: number): void {
    this.handOver(id, x, y);
    const target = this.held.get(id)?.target;
    target?.events.dispatchEvent(new TouchEvent('touchMove', target, x, y, id));
  }

  /** A thumb that stays on its stick goes on with the one that has taken its place. A button is never pressed like that. */
  private handOver(id: number, x: number, y: number): void {
    const press = this.held.get(id);
    if (!press || press.target.parent) return;
    if (this.find(this.root, x, y)?.events.hasEventListener('touchMove')) this.begin(id, x, y);
  }

  end(id: number, x: number, y: number): void {
    const press = this.held.get(id);
    if (!press) return;
    this.held.delete(id);
    const { target } = press;
    const type = this.isOn(press, x, y) ? 'touchEnd' : 'touchReleaseOutside';
    target.events.dispatchEvent(new TouchEvent(type, target, x, y, id));
  }

  /** The finger has gone without a release, as when the system takes it for a gesture: that is no tap. */
  cancel(id: number): void {
    this.end(id, Number.NaN, Number.NaN);
  }

  cancelAll(): void {
    for (const id of [...this.held.keys()]) this.cancel(id);
  }

  /** What sinks or slides away from under a finger that rests has been tapped all the same. */
  private isOn({ target, place, ...from }: Press, x: number, y: number): boolean {
    if (this.find(this.root, x, y) === target) return true;
    if (!(Math.hypot(x - from.x, y - from.y) < REST)) return false;
    const now = target.getTransformedBounds(this.root);
    return this.find(this.root, from.x + now.x - place.x, from.y + now.y - place.y) === target;
  }

  private find(node: Display, x: number, y: number): Display | null {
    if (!node.visible) return null;
    if (node.scrollRect && !node.containsStagePoint(x, y, node.scrollRect)) return null;
    if (node.touchChildren) {
      for (let i = node.children.length - 1; i >= 0; i--) {
        const child = node.children[i];
        const found = child instanceof Display ? this.find(child, x, y) : null;
        if (found) return found;
      }
    }
    return node.touchEnabled && node.containsStagePoint(x, y) ? node : null;
  }
}
