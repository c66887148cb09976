import { Display } from './Display';
import { type Container, Sprite } from './pixi';
import type { Rectangle } from './Rectangle';
import type { Texture } from './Texture';

/** Shows one picture; without a texture it draws nothing and has no size. */
export class Bitmap extends Display {
  private shown: Texture | null = null;
  private sprite: Sprite | null = null;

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
    this.sprite.texture = texture.native;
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
