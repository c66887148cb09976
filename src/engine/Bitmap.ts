import { CutTexture } from './CutTexture';
import { Display } from './Display';
import { type Container, Sprite } from './pixi';
import type { Rectangle } from './Rectangle';
import { type Bend, SoftSprite } from './SoftSprite';
import type { Texture } from './Texture';

/** Shows one picture; without a texture it draws nothing and has no size. */
export class Bitmap extends Display {
  private shown: Texture | null = null;
  private sprite: Sprite | SoftSprite | null = null;
  /** The window through which it is seen, and what of it lies within. */
  private cut: Rectangle | null = null;
  private piece: CutTexture | null = null;
  /** Enlarged, it stays as sharp as what is drawn in lines and flat colours should. */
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

  /** The picture itself is cut: masks cost a phone more than pictures. */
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
   * Lets the picture be seen bent, as cloth is, each time as `bend` wants it then, and `isFar` through air; its size stays
   * what it is.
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
