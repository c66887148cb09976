import { Rectangle as PixiRectangle, Texture as PixiTexture, type TextureSource } from './pixi';
import { Texture } from './Texture';

/**
 * Width of the border around a sharper texture, in pixels of the sheet. It continues the drawing, so that edges stay
 * clean.
 */
export const EDGE = 1;

interface Box {
  x: number;
  y: number;
  w: number;
  h: number;
}

/** The sheet format of PixiJS. `meta.scale` is the number of pixels per stage pixel. */
export interface SheetData {
  frames: Record<
    string,
    {
      frame: Box;
      trimmed?: boolean;
      spriteSourceSize?: Box;
      sourceSize: { w: number; h: number };
    }
  >;
  meta: { image: string; scale: number | string; size?: { w: number; h: number } };
}

/** Holds an image as soon as it is loaded. */
export interface Shown {
  picture: PixiTexture | null;
}

/** The textures of one sheet by name. Their sizes are known before the image is loaded, and without it. */
export class SpriteSheet {
  private readonly textures = new Map<string, Texture>();

  constructor(
    readonly data: SheetData,
    private readonly sheet: Shown | null,
  ) {}

  get names(): string[] {
    return Object.keys(this.data.frames);
  }

  getTexture(name: string): Texture | null {
    const known = this.textures.get(name);
    if (known) return known;
    const entry = Object.hasOwn(this.data.frames, name) ? this.data.frames[name] : null;
    if (!entry) return null;
    const scale = Number(this.data.meta.scale);
    const { w, h } = entry.sourceSize;
    const texture = new Texture(w / scale, h / scale, () => {
      const picture = this.sheet?.picture;
      return picture ? this.part(name, picture.source, entry.frame) : null;
    });
    this.textures.set(name, texture);
    return texture;
  }

  /** Replaces a texture by a sharper one with a border of `EDGE`. With null it shows the sheet again. */
  refine(name: string, fine: TextureSource | null): void {
    const texture = this.getTexture(name);
    if (!texture) return;
    const { frame } = this.data.frames[name];
    const shown = texture.fine;
    const place = { ...frame, x: EDGE, y: EDGE };
    texture.fine = fine && Object.assign(this.part(name, fine, place), { dynamic: true });
    if (shown && !fine) SpriteSheet.replace(shown, texture.native);
  }

  /** Makes a removed texture show the same pixels as another one, because unchanged bitmaps still use it. */
  private static replace(gone: PixiTexture, { frame, source }: PixiTexture): void {
    gone.frame.copyFrom(frame);
    gone.source = source;
    // Otherwise the sheet would keep the removed texture in memory.
    source.off('resize', gone.update, gone);
    gone.update();
  }

  private part(name: string, source: TextureSource, frame: Box): PixiTexture {
    const { trimmed, sourceSize, spriteSourceSize } = this.data.frames[name];
    const scale = Number(this.data.meta.scale);
    const box = (r: Box) => new PixiRectangle(r.x / scale, r.y / scale, r.w / scale, r.h / scale);
    return new PixiTexture({
      source,
      frame: box(frame),
      orig: box({ x: 0, y: 0, ...sourceSize }),
      trim: trimmed && spriteSourceSize ? box(spriteSourceSize) : undefined,
    });
  }
}
