import { Display } from './Display';
import type { Rectangle } from './Rectangle';
import { TouchEvent } from './TouchEvent';

/** A finger that has moved less than this, in stage pixels, counts as resting. */
const MAX_REST_DISTANCE = 12;

/** Touch id of a tap made by the game itself. */
const GAME_TOUCH_ID = -1;

interface Press {
  readonly target: Display;
  readonly x: number;
  readonly y: number;
  /** Bounds of the target when the touch began. */
  readonly place: Rectangle;
}

/**
 * Turns fingers on the stage into touch events. From its begin to its end a touch belongs to the display that it met
 * first.
 */
export class Touches {
  private readonly held = new Map<number, Press>();

  /**
   * `fingertip` returns the width of a fingertip. Smaller buttons take all touches within a fingertip around their
   * middle, unless another button is closer.
   */
  constructor(
    private readonly root: Display,
    private readonly fingertip: () => number = () => 0,
  ) {}

  begin(id: number, x: number, y: number): void {
    this.end(id, x, y);
    const target = this.meet(x, y);
    if (!target) return;
    this.held.set(id, { target, x, y, place: target.getTransformedBounds(this.root) });
    target.events.dispatchEvent(new TouchEvent('touchBegin', target, x, y, id));
  }

  move(id: number, x: number, y: number): void {
    this.handOver(id, x, y);
    const target = this.held.get(id)?.target;
    target?.events.dispatchEvent(new TouchEvent('touchMove', target, x, y, id));
  }

  /**
   * If the touched display has been removed, the touch continues on a stick that has taken its place. Buttons don't
   * listen to 'touchMove', so none is pressed this way.
   */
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

  /** Ends a touch that is no tap, as when the system takes the finger for a gesture. */
  cancel(id: number): void {
    this.end(id, Number.NaN, Number.NaN);
  }

  cancelAll(): void {
    for (const id of [...this.held.keys()]) this.cancel(id);
  }

  /** Taps the button of this name if a finger could reach it now, and returns whether it could. */
  tap(name: string): boolean {
    for (const button of named(this.root, name)) {
      const { x, y, width, height } = button.getTransformedBounds(this.root);
      const middle = [x + width / 2, y + height / 2] as const;
      if (this.find(this.root, ...middle) !== button) continue;
      this.begin(GAME_TOUCH_ID, ...middle);
      this.end(GAME_TOUCH_ID, ...middle);
      return true;
    }
    return false;
  }

  /** Whether a touch ends on its target. It also does if the target has moved away under a resting finger. */
  private isOn({ target, place, ...from }: Press, x: number, y: number): boolean {
    if (this.meet(x, y) === target) return true;
    if (!(Math.hypot(x - from.x, y - from.y) < MAX_REST_DISTANCE)) return false;
    const now = target.getTransformedBounds(this.root);
    return this.meet(from.x + now.x - place.x, from.y + now.y - place.y) === target;
  }

  /** Returns the display that takes a touch at this point. */
  private meet(x: number, y: number): Display | null {
    const found = this.find(this.root, x, y);
    const fingertip = this.fingertip();
    if (found || fingertip === 0) return found;
    let nearest: Display | null = null;
    let least = Number.POSITIVE_INFINITY;
    for (const button of this.reachable(this.root, x, y)) {
      const { x: left, y: top, width, height } = button.getTransformedBounds(this.root);
      const far = Math.hypot(gap(x, left, width, fingertip), gap(y, top, height, fingertip));
      if (far < least) [nearest, least] = [button, far];
    }
    return nearest;
  }

  /** All displays that take touches, wherever they are. */
  private *reachable(node: Display, x: number, y: number): Generator<Display> {
    if (!this.isOpen(node, x, y)) return;
    if (node.touchEnabled) yield node;
    if (!node.touchChildren) return;
    for (const child of node.children) if (child instanceof Display) yield* this.reachable(child, x, y);
  }

  private isOpen(node: Display, x: number, y: number): boolean {
    return node.visible && (!node.scrollRect || node.containsStagePoint(x, y, node.scrollRect));
  }

  private find(node: Display, x: number, y: number): Display | null {
    if (!this.isOpen(node, x, y)) return null;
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

/**
 * Distance between a touch and a button on one axis. Infinite if a fingertip on the middle of the button wouldn't reach
 * the touch.
 */
function gap(at: number, start: number, length: number, fingertip: number): number {
  const far = Math.max(start - at, at - start - length, 0);
  return far <= (fingertip - length) / 2 || far === 0 ? far : Number.POSITIVE_INFINITY;
}

function* named(node: Display, name: string): Generator<Display> {
  if (node.name === name) yield node;
  for (const child of node.children) if (child instanceof Display) yield* named(child, name);
}
