import { Display } from './Display';
import { type Container, Rectangle as PixiRectangle, Texture as PixiTexture, Sprite } from './pixi';
import { Rectangle } from './Rectangle';
import { type Bend, SoftSprite } from './SoftSprite';
import type { Texture } from './Texture';

/** Shows one picture; without a texture it draws nothing and has no size. */
export class Bitmap extends Display {
  private shown: Texture | null = null;
  private sprite: Sprite | SoftSprite | null = null;
  /** What of the picture lies within a window. */
  private piece: PixiTexture | null = null;

  constructor(texture: Texture | null = null) {
    super();
    this.texture = texture;
  }

  get texture(): Texture | null {
    return this.shown;
  }

  set texture(texture: Texture | null) {
    this.shown = texture;
    if (!Display.draws) return;
    if (!texture) {
      if (this.sprite) this.sprite.visible = false;
      return;
    }
    if (!this.sprite) {
      this.sprite = new Sprite();
      super.addChild(this.sprite);
    }
    this.sprite.visible = true;
    if (this.sprite instanceof SoftSprite) this.sprite.show(texture.native);
    else this.sprite.texture = texture.native;
  }

  /** The picture itself is cut: masks cost a phone more than pictures. */
  override cutTo(window: Rectangle | null): void {
    if (!(this.sprite instanceof Sprite) || !this.shown) {
      super.cutTo(window);
      return;
    }
    const old = this.piece;
    this.piece = window && cutOut(this.shown.native, window);
    this.sprite.texture = this.piece ?? this.shown.native;
    old?.destroy();
  }

  /** Lets the picture be seen bent, as cloth is, each time as `bend` wants it then; its size stays what it is. */
  bend(bend: Bend): void {
    if (!Display.draws || !this.shown) return;
    if (!(this.sprite instanceof SoftSprite)) {
      this.sprite?.destroy();
      this.sprite = new SoftSprite();
      super.addChild(this.sprite);
    }
    this.sprite.bend = bend;
    this.sprite.show(this.shown.native);
  }

  protected override asMask(): Container {
    return this.sprite ?? this;
  }

  protected override ownContent(out: Rectangle): boolean {
    if (!this.shown) return false;
    out.set(0, 0, this.shown.width, this.shown.height);
    return true;
  }
}

/** A part of a picture, which lies where it does in the whole. */
function cutOut({ source, frame, orig, trim }: PixiTexture, window: Rectangle): PixiTexture {
  const drawn = new Rectangle(trim?.x, trim?.y, frame.width, frame.height);
  const { x, y, width, height } = drawn.intersection(window);
  const size = [Math.max(0, width), Math.max(0, height)];
  return new PixiTexture({
    source,
    orig,
    trim: new PixiRectangle(x, y, ...size),
    frame: new PixiRectangle(frame.x + x - drawn.x, frame.y + y - drawn.y, ...size),
  });
}
