import { Rectangle as PixiRectangle, Texture } from './pixi';
import { Rectangle } from './Rectangle';

/** The part of a texture that lies in a window. It is drawn at the place that it has in the whole texture. */
export class CutTexture extends Texture {
  constructor(readonly whole: Texture) {
    const [frame, trim] = [new PixiRectangle(), new PixiRectangle()];
    super({ source: whole.source, orig: whole.orig, frame, trim, dynamic: true });
    // Otherwise the sheet would keep this texture in memory.
    whole.source.off('resize', this.update, this);
  }

  show(window: Rectangle): this {
    const { frame, trim } = this.whole;
    const { x: left, y: top } = trim ?? { x: 0, y: 0 };
    const { x, y, width, height } = window.intersection(new Rectangle(left, top, frame.width, frame.height));
    Object.assign(this.trim, { x, y, width: Math.max(0, width), height: Math.max(0, height) });
    this.frame.copyFrom(this.trim);
    this.frame.x += frame.x - left;
    this.frame.y += frame.y - top;
    this.update();
    return this;
  }
}
