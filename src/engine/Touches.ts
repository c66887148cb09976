import { Display } from './Display';
import { TouchEvent } from './TouchEvent';

/** Fingers on the stage: each belongs, from its first contact to its release, to the display it met. */
export class Touches {
  private readonly held = new Map<number, Display>();

  constructor(private readonly root: Display) {}

  begin(id: number, x: number, y: number): void {
    this.end(id, x, y);
    const target = this.find(this.root, x, y);
    if (!target) return;
    this.held.set(id, target);
    target.events.dispatchEvent(new TouchEvent('touchBegin', target, x, y, id));
  }

  move(id: number, x: number, y: number): void {
    const target = this.held.get(id);
    target?.events.dispatchEvent(new TouchEvent('touchMove', target, x, y, id));
  }

  end(id: number, x: number, y: number): void {
    const target = this.held.get(id);
    if (!target) return;
    this.held.delete(id);
    const type = this.find(this.root, x, y) === target ? 'touchEnd' : 'touchReleaseOutside';
    target.events.dispatchEvent(new TouchEvent(type, target, x, y, id));
  }

  /** The finger has gone without a release, as when the system takes it for a gesture: that is no tap. */
  cancel(id: number): void {
    this.end(id, Number.NaN, Number.NaN);
  }

  cancelAll(): void {
    for (const id of [...this.held.keys()]) this.cancel(id);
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
