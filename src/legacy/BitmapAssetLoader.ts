import { Bitmap } from '../engine/Bitmap';
import { Resources } from '../engine/Resources';
import type { Texture } from '../engine/Texture';
import { AddressCache } from './AddressCache';

/** Loads images and returns them by address. */
export class BitmapAssetLoader {
  private readonly _cacheObj = new AddressCache<Texture>((url) => Resources.loadPicture(url));

  /** Returns a new bitmap, or null when the address has not been loaded. */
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
