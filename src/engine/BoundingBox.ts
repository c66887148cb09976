import type { Matrix } from './pixi';
import type { Rectangle } from './Rectangle';

/** A bounding box that grows with every rectangle included. */
export class BoundingBox {
  left = Number.POSITIVE_INFINITY;
  top = Number.POSITIVE_INFINITY;
  right = Number.NEGATIVE_INFINITY;
  bottom = Number.NEGATIVE_INFINITY;

  get isEmpty(): boolean {
    return this.left > this.right;
  }

  clear(): void {
    this.left = this.top = Number.POSITIVE_INFINITY;
    this.right = this.bottom = Number.NEGATIVE_INFINITY;
  }

  include(rect: Rectangle, m: Matrix): void {
    for (let i = 0; i < 4; i++) {
      const px = rect.x + (i & 1 ? rect.width : 0);
      const py = rect.y + (i & 2 ? rect.height : 0);
      const x = m.a * px + m.c * py + m.tx;
      const y = m.b * px + m.d * py + m.ty;
      this.left = Math.min(this.left, x);
      this.right = Math.max(this.right, x);
      this.top = Math.min(this.top, y);
      this.bottom = Math.max(this.bottom, y);
    }
  }
}
