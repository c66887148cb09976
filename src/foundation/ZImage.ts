import { Bitmap } from '../engine/Bitmap';
import { Display } from '../engine/Display';
import { Rectangle } from '../engine/Rectangle';
import { Resources } from '../engine/Resources';
import type { Texture } from '../engine/Texture';
import { Ress } from './Ress';

/**
 * Where the texture comes from: the movie itself (0), a single file (1), a shared sheet (4) or a selection sheet (8,
 * 9).
 */
type Substitute = 0 | 1 | 4 | 8 | 9;

/** Shows a texture of a movie, or one that replaces it without a change to the movie. */
export class ZImage extends Display {
  /** The floor that the stage "loti" shows. Set it before the stage is built. */
  static map_tz_id = 0;

  readonly img = new Bitmap();
  heroResHome: string | null = null;
  picResHome: string | null = null;
  private substituted: Substitute = 0;

  constructor(texture: Texture | null, heroResName: string | null = null, picName: string | null = null) {
    super();
    this.addChild(this.img);
    this.setTexture(texture, heroResName, picName);
  }

  setTexture(
    texture: Texture | null,
    heroResName: string | null = null,
    picName: string | null = null,
  ): void {
    this.heroResHome = heroResName;
    this.picResHome = picName;
    // Stages are painted and far away, so they need no sharp edges.
    this.img.keepsEdges = !heroResName?.startsWith('map_');
    this.substituted = this.isReplaceBitmap();
    this.img.texture = this.substitute() ?? texture;
  }

  override cutTo(window: Rectangle | null): void {
    const { x, y, scaleX, scaleY } = this.img;
    this.img.cutTo(
      window &&
        new Rectangle(
          (window.x - x) / scaleX,
          (window.y - y) / scaleY,
          window.width / scaleX,
          window.height / scaleY,
        ),
    );
  }

  /** Sets the scale for the movie. Textures from single files and selection sheets are stored at twice their size. */
  setMovieScale(movieScale: number): void {
    const code = this.substituted;
    this.img.setScale((code === 1 || code === 8 || code === 9 ? 0.5 : 1) / movieScale);
  }

  isReplaceBitmap(): Substitute {
    const home = this.heroResHome;
    if (home === null) return 0;
    if (home.startsWith('hero_')) {
      if (!home.includes('sele')) return 0;
      const zivex = home.includes('zivex');
      const sheet = Resources.getSheet(zivex ? 'sele_zivex_json' : 'hero_seles_json');
      return sheet?.getTexture(this.key) ? (zivex ? 8 : 9) : 0;
    }
    if (home.startsWith('map_')) return Resources.has(`${this.key}_png`) ? 1 : 0;
    if (home.startsWith('effect')) return Ress.getRes(`${this.key}_png`) ? 4 : 0;
    return 0;
  }

  /** The name of the texture that would replace this one. */
  private get key(): string {
    return `${this.heroResHome}_${this.picResHome}`;
  }

  private substitute(): Texture | null {
    switch (this.substituted) {
      case 0:
        return null;
      case 8:
        return Resources.getSheet('sele_zivex_json')?.getTexture(this.key) ?? null;
      case 9:
        return Resources.getSheet('hero_seles_json')?.getTexture(this.key) ?? null;
      default: {
        const variant = this.heroResHome === 'map_loti' ? `_${ZImage.map_tz_id}` : '';
        return Ress.getTexture(`${this.key}${variant}_png`);
      }
    }
  }
}
