export class Rectangle {
  constructor(
    public x = 0,
    public y = 0,
    public width = 0,
    public height = 0,
  ) {}

  set(x: number, y: number, width: number, height: number): this {
    this.x = x;
    this.y = y;
    this.width = width;
    this.height = height;
    return this;
  }

  /** Rectangles that only share an edge do not intersect. */
  intersects(other: Rectangle): boolean {
    return (
      Math.min(this.x + this.width, other.x + other.width) > Math.max(this.x, other.x) &&
      Math.min(this.y + this.height, other.y + other.height) > Math.max(this.y, other.y)
    );
  }

  /** Writes the common part of two intersecting rectangles to `out`. */
  intersection(other: Rectangle, out = new Rectangle()): Rectangle {
    const x = Math.max(this.x, other.x);
    const y = Math.max(this.y, other.y);
    return out.set(
      x,
      y,
      Math.min(this.x + this.width, other.x + other.width) - x,
      Math.min(this.y + this.height, other.y + other.height) - y,
    );
  }
}
