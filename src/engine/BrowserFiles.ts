import { Log } from './Log';
import { STALL_MS } from './loadScript';
import { Music } from './Music';
import { CanvasTextMetrics, ImageSource, Texture as PixiTexture } from './pixi';
import type { ResourceFiles } from './ResourceFiles';
import { type Sound, Sounds } from './Sounds';
import { stage } from './Stage';

/** Milliseconds before a missing font is requested again. The delay doubles each time. */
const FONT_RETRY_MS = 1000;

export class BrowserFiles implements ResourceFiles {
  /**
   * Uploads a texture to the graphics memory when it is loaded, so that the fight doesn't stall when it is first drawn.
   */
  static onPicture: (picture: PixiTexture) => void = () => {};

  /** WebGL 1 has mipmaps only for textures with sides of 2, 4, 8 and so on. It draws any other one black. */
  static hasMipmaps = true;

  /** Resolves when the renderer is ready. Files can be fetched earlier, but textures wait for it. */
  static opening: Promise<unknown> = Promise.resolve();

  async json(url: string): Promise<unknown> {
    return (await BrowserFiles.fetch(url)).json();
  }

  /**
   * Loads an image, decodes it in the background and uploads it, or leaves both to the first drawing if it `canWait`.
   * The page keeps only the compressed image, to upload it again when the graphics memory was lost: many phones have no
   * room for a second decoded copy.
   */
  async picture(url: string, density: number, canWait = false): Promise<PixiTexture> {
    const file = await (await BrowserFiles.fetch(url)).blob();
    const [pixels, packed] = await Promise.all([
      canWait ? null : createImageBitmap(file),
      BrowserFiles.image(file),
    ]);
    await BrowserFiles.opening;
    return pixels ? BrowserFiles.upload(pixels, density, packed) : BrowserFiles.show(packed, density);
  }

  /** Uploads pixels. `packed` is uploaded instead when the texture has left the graphics memory and is drawn again. */
  static upload(
    pixels: ImageBitmap,
    density: number,
    packed: HTMLImageElement | OffscreenCanvas,
  ): PixiTexture {
    const picture = BrowserFiles.show(pixels, density);
    BrowserFiles.onPicture(picture);
    picture.source.resource = packed;
    pixels.close();
    return picture;
  }

  private static show(resource: ImageBitmap | HTMLImageElement, density: number): PixiTexture {
    const alphaMode = 'premultiply-alpha-on-upload';
    const source = new ImageSource({ resource, resolution: density, alphaMode });
    if (BrowserFiles.hasMipmaps && stage.scaleY < density / 2) BrowserFiles.addHalf(source);
    return new PixiTexture({ source });
  }

  /**
   * Adds one mipmap of half the size, because textures shown at less than half their size would lose parts of their
   * outlines. Smaller mipmaps would mix neighbouring textures of a sheet.
   */
  private static addHalf(source: ImageSource): void {
    source.autoGenerateMipmaps = true;
    Object.defineProperty(source, 'mipLevelCount', { get: () => 2, set: () => {} });
  }

  async sound(url: string, seconds?: number): Promise<Sound> {
    const fetch = async () => (await BrowserFiles.fetch(url)).arrayBuffer();
    return seconds ? new Music(fetch, seconds) : Sounds.decode(await fetch());
  }

  /**
   * Loads a font. Never rejects: texts use a font of the device until this one is there. Tries again without end, but
   * more and more rarely, because the browser may block fonts.
   */
  async font(url: string, family: string, wait = FONT_RETRY_MS): Promise<void> {
    try {
      const file = await (await BrowserFiles.fetch(url)).arrayBuffer();
      document.fonts.add(await new FontFace(family, file).load());
      // Until now texts may have been measured with a font of the device.
      CanvasTextMetrics.clearMetrics();
    } catch (error) {
      Log.warn('A font is missing:', url, error);
      setTimeout(() => this.font(url, family, 2 * wait), wait);
    }
  }

  /**
   * Fetches a file. Rejects when no data arrives for `STALL_MS` milliseconds, because a dead connection may raise no
   * error.
   */
  private static async fetch(url: string): Promise<Response> {
    const request = new AbortController();
    let silence: ReturnType<typeof setTimeout> | undefined;
    const wait = () => {
      clearTimeout(silence);
      silence = setTimeout(() => request.abort(new Error(`${url}: no more data arrives`)), STALL_MS);
    };
    wait();
    const response = await fetch(url, { signal: request.signal });
    if (!response.ok) throw new Error(`${url}: ${response.status}`);
    const watch = new TransformStream<Uint8Array, Uint8Array>({
      transform(part, out) {
        wait();
        out.enqueue(part);
      },
      flush: () => clearTimeout(silence),
    });
    return new Response(response.body?.pipeThrough(watch), response);
  }

  private static async image(file: Blob): Promise<HTMLImageElement> {
    const image = new Image();
    const address = URL.createObjectURL(file);
    try {
      await new Promise((resolve, reject) => {
        const onerror = () => reject(new Error('not an image'));
        Object.assign(image, { onload: resolve, onerror, src: address });
      });
    } finally {
      URL.revokeObjectURL(address);
    }
    return image;
  }
}
