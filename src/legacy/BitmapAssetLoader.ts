import { Bitmap } from '../engine/Bitmap';
import { Resources } from '../engine/Resources';
import type { Texture } from '../engine/Texture';
import { AddressCache } from './AddressCache';

/** Pictures by their addresses. */
export class BitmapAssetLoader {
  private readonly _cacheObj = new AddressCache<Texture>((url) => Resources.loadPicture(url));

  /** A new picture each time; nothing when it has not been loaded. */
  getBitmap(url: string): Bitmap | null {
    const texture = this._cacheObj.get(url);
    return texture && new Bitmap(texture);
  }

  loadQueue(
    urls: readonly string[],
    success: (() => void) | null = null,
    progress: ((share: number) => void) | null = null,
  ): Promise<void> {
    return this._cacheObj.load(urls, success, progress);
  }

  load(url: string, done: (() => void) | null = null): Promise<void> {
    return this.loadQueue([url], done);
  }
}
