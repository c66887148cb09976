import type { Display } from '../engine/Display';
import { Rectangle } from '../engine/Rectangle';

/** Natural size of the marker that every box of a movie is made of. */
export const BOX_WIDTH = 65.95;
export const BOX_HEIGHT = 40.5;

/** Where a box of a sprite's own, unmirrored space lies on the stage. */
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

/** The box of a marker, in the space of a display above it. What is drawn decides no fight, so it does not count. */
export function boxOf(marker: Display, space: Display | null = marker.parent): Rectangle {
  let [x, y] = [0, 0];
  for (let node: Display | null = marker; node && node !== space; node = node.parent) {
    x = node.x + x * node.scaleX;
    y = node.y + y * node.scaleY;
  }
  return new Rectangle(x, y, marker.scaleX * BOX_WIDTH, marker.scaleY * BOX_HEIGHT);
}

/** Rectangles handed out again and again, one for each purpose: nobody keeps them longer than a frame. */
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
