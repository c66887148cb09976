import { Display } from './Display';
import { type Container, Sprite } from './pixi';
import type { Rectangle } from './Rectangle';
import { type Bend, SoftSprite } from './SoftSprite';
import type { Texture } from './Texture';

/** Shows one picture; without a texture it draws nothing and has no size. */
export class Bitmap extends Display {
  private shown: Texture | null = null;
  private sprite: Sprite | SoftSprite | null = null;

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

  /** Lets the picture be seen bent, as cloth is; its size stays what it is. To be called again whenever it moves on. */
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
