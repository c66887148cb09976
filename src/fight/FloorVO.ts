/** A platform: one level line that can be stood on. */
export class FloorVO {
  y = 0;
  xFrom = 0;
  xTo = 0;

  hitTest(x: number, y: number, tolerance: number): boolean {
    return y > this.y - tolerance && y < this.y + tolerance && x > this.xFrom && x < this.xTo;
  }

  toString2(): string {
    return `FloorVO::{xFrom:${this.xFrom},xTo:${this.xTo},y:${this.y}}`;
  }
}
