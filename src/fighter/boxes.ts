import type { Display } from '../engine/Display';
import { Rectangle } from '../engine/Rectangle';

/** Size in pixels of a marker at scale 1. A marker is a child of a movie whose position and scale define a box. */
export const BOX_WIDTH = 65.95;
export const BOX_HEIGHT = 40.5;

/** Converts a box from a sprite's own coordinates to the stage, and mirrors it when the sprite faces left. */
export function placeOnStage(
  box: Rectangle,
  x: number,
  y: number,
  direct: number,
  out: Rectangle,
): Rectangle {
  const left = x + box.x * direct - (direct < 0 ? box.width : 0);
  return out.set(left, y + box.y, box.width, box.height);
}

/**
 * Returns the box of a marker relative to a display above it. It depends on positions and scales only, never on what is
 * drawn, so that pictures can't influence a fight.
 */
export function boxOf(marker: Display, space: Display | null = marker.parent): Rectangle {
  let [x, y] = [0, 0];
  for (let node: Display | null = marker; node && node !== space; node = node.parent) {
    x = node.x + x * node.scaleX;
    y = node.y + y * node.scaleY;
  }
  return new Rectangle(x, y, marker.scaleX * BOX_WIDTH, marker.scaleY * BOX_HEIGHT);
}

/** Reuses rectangles, one for each purpose. Callers must not keep them for longer than a frame. */
export class RectanglePool {
  private readonly byKey = new Map<string, Rectangle>();
  private readonly byIndex: Rectangle[] = [];

  get(key: string): Rectangle {
    let rect = this.byKey.get(key);
    if (!rect) {
      rect = new Rectangle();
      this.byKey.set(key, rect);
    }
    return rect;
  }

  hit(index: number): Rectangle {
    this.byIndex[index] ??= new Rectangle();
    return this.byIndex[index];
  }
}
