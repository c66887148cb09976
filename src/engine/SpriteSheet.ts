import { Rectangle as PixiRectangle, Texture as PixiTexture } from './pixi';
import { Texture } from './Texture';

/** The drawing library's own sheet format. `meta.scale` says how many pixels make one stage pixel. */
export interface SheetData {
  frames: Record<
    string,
    {
      frame: { x: number; y: number; w: number; h: number };
      trimmed?: boolean;
      spriteSourceSize?: { x: number; y: number; w: number; h: number };
      sourceSize: { w: number; h: number };
    }
  >;
  meta: { image: string; scale: number | string; size?: { w: number; h: number } };
}

/** Where pixels are found as soon as they have come. */
export interface Shown {
  picture: PixiTexture | null;
}

/** Pictures by name on one sheet. The sheet's own picture may come later or never: sizes are known all the same. */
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
    const texture = new Texture(w / scale, h / scale, () => this.cut(entry, scale));
    this.textures.set(name, texture);
    return texture;
  }

  private cut(entry: SheetData['frames'][string], scale: number): PixiTexture | null {
    const picture = this.sheet?.picture;
    if (!picture) return null;
    const box = (r: { x: number; y: number; w: number; h: number }) =>
      new PixiRectangle(r.x / scale, r.y / scale, r.w / scale, r.h / scale);
    return new PixiTexture({
      source: picture.source,
      frame: box(entry.frame),
      orig: box({ x: 0, y: 0, ...entry.sourceSize }),
      trim: entry.trimmed && entry.spriteSourceSize ? box(entry.spriteSourceSize) : undefined,
    });
  }
}
