import { Assets, type Texture as PixiTexture } from './pixi';
import type { ResourceFiles } from './ResourceFiles';
import { type Sound, Sounds } from './Sounds';

export class BrowserFiles implements ResourceFiles {
  /** Readies a picture for drawing as it arrives, so that no blow has to wait for it. */
  static onPicture: (picture: PixiTexture) => void = () => {};

  async json(url: string): Promise<unknown> {
    return (await BrowserFiles.fetch(url)).json();
  }

  async picture(url: string, density: number): Promise<PixiTexture | null> {
    const picture = await Assets.load<PixiTexture>({
      src: url,
      parser: 'texture',
      data: { resolution: density },
    });
    BrowserFiles.onPicture(picture);
    return picture;
  }

  async sound(url: string, seconds?: number): Promise<Sound> {
    return Sounds.decode(await (await BrowserFiles.fetch(url)).arrayBuffer(), seconds);
  }

  async font(url: string, family: string): Promise<void> {
    document.fonts.add(await new FontFace(family, `url(${url})`).load());
  }

  private static async fetch(url: string): Promise<Response> {
    const response = await fetch(url);
    if (!response.ok) throw new Error(`${url}: ${response.status}`);
    return response;
  }
}
