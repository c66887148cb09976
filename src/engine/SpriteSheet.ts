import { Rectangle as PixiRectangle, Texture as PixiTexture, type TextureSource } from './pixi';
import { Texture } from './Texture';

/** What fills a picture up to its edge goes on a little beyond it. */
export const EDGE = 1;

interface Box {
  x: number;
  y: number;
  w: number;
  h: number;
}

/** The drawing library's own sheet format. `meta.scale` says how many pixels make one stage pixel. */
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
    const texture = new Texture(w / scale, h / scale, () => {
      const picture = this.sheet?.picture;
      return picture ? this.part(name, picture.source, entry.frame) : null;
    });
    this.textures.set(name, texture);
    return texture;
  }

  /** Shows a picture in more pixels than the sheet has of it, `EDGE` of the sheet's around it; or again as the sheet has it. */
  refine(name: string, fine: TextureSource | null): void {
    const texture = this.getTexture(name);
    if (!texture) return;
    const { frame } = this.data.frames[name];
    const shown = texture.fine;
    const place = { ...frame, x: EDGE, y: EDGE };
    texture.fine = fine && Object.assign(this.part(name, fine, place), { dynamic: true });
    if (shown && !fine) SpriteSheet.replace(shown, texture.native);
  }

  /** Whoever holds still goes on showing a picture that has gone: it becomes the other one. */
  private static replace(gone: PixiTexture, { frame, source }: PixiTexture): void {
    gone.frame.copyFrom(frame);
    gone.source = source;
    // The sheet would hold on to it.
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
