import { Display } from './Display';
import { Graphics } from './pixi';
import { Rectangle } from './Rectangle';

/** Draws filled rectangles, for shades, masks and bars. */
export class Shape extends Display {
  private drawn: Rectangle | null = null;
  private graphics: Graphics | null = null;

  fillRect(color: number, alpha: number, x: number, y: number, width: number, height: number): this {
    if (this.drawn) {
      const right = Math.max(this.drawn.x + this.drawn.width, x + width);
      const bottom = Math.max(this.drawn.y + this.drawn.height, y + height);
      const left = Math.min(this.drawn.x, x);
      const top = Math.min(this.drawn.y, y);
      this.drawn.set(left, top, right - left, bottom - top);
    } else {
      this.drawn = new Rectangle(x, y, width, height);
    }
    if (Display.draws) {
      if (!this.graphics) {
        this.graphics = new Graphics();
        super.addChild(this.graphics);
      }
      this.graphics.rect(x, y, width, height).fill({ color, alpha });
    }
    return this;
  }

  clear(): this {
    this.drawn = null;
    this.graphics?.clear();
    return this;
  }

  protected override ownContent(out: Rectangle): boolean {
    if (!this.drawn) return false;
    out.set(this.drawn.x, this.drawn.y, this.drawn.width, this.drawn.height);
    return true;
  }
}
