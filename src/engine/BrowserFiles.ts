import { PATIENCE } from './bringScript';
import { Log } from './Log';
import { Music } from './Music';
import { CanvasTextMetrics, ImageSource, Texture as PixiTexture } from './pixi';
import type { ResourceFiles } from './ResourceFiles';
import { type Sound, Sounds } from './Sounds';
import { stage } from './Stage';

/** Milliseconds until a font that has not come is asked for again; twice as many each time. */
const FONT_AGAIN = 1000;

export class BrowserFiles implements ResourceFiles {
  /** Readies a picture for drawing as it arrives, so that no blow has to wait for it. */
  static onPicture: (picture: PixiTexture) => void = () => {};

  /** Files may be fetched before there is anything to draw with: pictures wait for it. */
  static opening: Promise<unknown> = Promise.resolve();

  async json(url: string): Promise<unknown> {
    return (await BrowserFiles.fetch(url)).json();
  }

  /**
   * Unpacked beside the game and handed to the graphics memory; the page keeps only the packed picture, in case the
   * phone takes that memory away. Both unpacked would be too much for many.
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

  /** Hands pixels over to the graphics memory, and what to draw again should it lose them. */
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
    if (stage.scaleY < density / 2) BrowserFiles.addHalf(source);
    return new PixiTexture({ source });
  }

  /**
   * Shown at less than half its size, a picture loses pixels of its outlines. The graphics chip keeps a half-sized one
   * beside it then. None below that: they would mix pictures that lie side by side in a sheet.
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
   * Never fails: texts can be read without it, and the device's own serves until it comes. It is asked for as long as it
   * takes, but more and more rarely, since somebody may have forbidden it.
   */
  async font(url: string, family: string, wait = FONT_AGAIN): Promise<void> {
    try {
      const file = await (await BrowserFiles.fetch(url)).arrayBuffer();
      document.fonts.add(await new FontFace(family, file).load());
      // Those of the device's own may have been taken until now.
      CanvasTextMetrics.clearMetrics();
    } catch (error) {
      Log.warn('A font is missing:', url, error);
      setTimeout(() => this.font(url, family, 2 * wait), wait);
    }
  }

  /** A line may die without a word. Then the file counts as failed, and whoever wants it asks again. */
  private static async fetch(url: string): Promise<Response> {
    const request = new AbortController();
    let silence: ReturnType<typeof setTimeout> | undefined;
    const wait = () => {
      clearTimeout(silence);
      silence = setTimeout(() => request.abort(new Error(`${url}: nothing comes any more`)), PATIENCE);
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
        const onerror = () => reject(new Error('this is no picture'));
        Object.assign(image, { onload: resolve, onerror, src: address });
      });
    } finally {
      URL.revokeObjectURL(address);
    }
    return image;
  }
}
