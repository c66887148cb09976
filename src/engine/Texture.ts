import { Texture as PixiTexture } from './pixi';

/** A picture's handle. Its size, in stage pixels, is known before a pixel is loaded, and without any in Node. */
export class Texture {
  private made: PixiTexture | null = null;
  /** The same picture in more pixels, while there is one. */
  fine: PixiTexture | null = null;

  constructor(
    readonly width: number,
    readonly height: number,
    private readonly make: (() => PixiTexture | null) | null = null,
  ) {}

  /** Nothing is to be seen until the picture has come. */
  get native(): PixiTexture {
    if (this.fine) return this.fine;
    this.made ??= this.make?.() ?? null;
    return this.made ?? PixiTexture.EMPTY;
  }
}
