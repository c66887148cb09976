import { CutTexture } from './CutTexture';
import { Display } from './Display';
import { type Container, Sprite } from './pixi';
import type { Rectangle } from './Rectangle';
import { type Bend, SoftSprite } from './SoftSprite';
import type { Texture } from './Texture';

/** Shows one texture. Without a texture it draws nothing and has no size. */
export class Bitmap extends Display {
  private shown: Texture | null = null;
  private sprite: Sprite | SoftSprite | null = null;
  /** The visible part as set by `cutTo`, and the texture cut to it. */
  private cut: Rectangle | null = null;
  private piece: CutTexture | null = null;
  /** Whether edges are sharpened when the texture is enlarged. For drawings in lines and flat colours. */
  keepsEdges = false;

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
    if (texture && !this.sprite) {
      this.sprite = new Sprite();
      super.addChild(this.sprite);
    }
    if (this.sprite) this.sprite.visible = !!texture;
    this.draw();
  }

  /** Cuts the texture instead of adding a mask, because masks are slow on phones. */
  override cutTo(window: Rectangle | null): void {
    this.cut = window;
    this.draw();
  }

  private draw(): void {
    if (!this.sprite || !this.shown) return;
    const whole = this.shown.native;
    if (this.cut && this.piece?.whole !== whole) this.piece = new CutTexture(whole);
    const seen = (this.cut && this.piece?.show(this.cut)) ?? whole;
    if (this.sprite instanceof SoftSprite) this.sprite.show(seen);
    else this.sprite.texture = seen;
  }

  /**
   * Draws the texture on a grid whose points `bend` moves each time it is drawn. `isFar` draws it in haze. The size of
   * the display doesn't change.
   */
  bend(bend: Bend, isFar: boolean): void {
    if (!Display.draws || !this.shown) return;
    if (!(this.sprite instanceof SoftSprite)) {
      this.sprite?.destroy();
      this.sprite = new SoftSprite();
      super.addChild(this.sprite);
    }
    this.sprite.bend = bend;
    this.sprite.isFar = isFar;
    this.draw();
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
