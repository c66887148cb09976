import { Texture as PixiTexture } from './pixi';

/** A texture whose size, in stage pixels, is known before its pixels are loaded, and also in Node. */
export class Texture {
  private made: PixiTexture | null = null;
  /** A sharper version of the texture, while there is one. */
  fine: PixiTexture | null = null;

  constructor(
    readonly width: number,
    readonly height: number,
    private readonly make: (() => PixiTexture | null) | null = null,
  ) {}

  /** The PixiJS texture. It is empty until the pixels are loaded. */
  get native(): PixiTexture {
    if (this.fine) return this.fine;
    this.made ??= this.make?.() ?? null;
    return this.made ?? PixiTexture.EMPTY;
  }
}
