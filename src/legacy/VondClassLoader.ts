import { Resources } from '../engine/Resources';
import type { MovieData, SymbolData } from '../foundation/MovieData';
import { AddressCache } from './AddressCache';

/** Loads movies, and returns their symbols by name. */
export class VondClassLoader {
  private readonly _classes = new AddressCache<MovieData>(
    (url) => Resources.files.json(url) as Promise<MovieData>,
  );
  private _loading = false;
  private _loadLength = 0;
  private _loadedAmount = 0;

  get loadedAmount(): number {
    return this._loadedAmount;
  }

  getClass(className: string, id: string): SymbolData {
    const library = this._classes.get(id);
    if (!library) throw new Error(`${id}未加载!`);
    if (!Object.hasOwn(library.mcObjs, className)) throw new Error(`在 ${id} 中找不到 ${className} 的定义!`);
    return library.mcObjs[className];
  }

  /** Loads one address or several. Throws while another load is running. */
  load(addresses: string | readonly string[]): Promise<void> {
    if (this._loading) throw new Error('不可以在没完成加载时继续调用此方法!');
    const urls = typeof addresses === 'string' ? [addresses] : addresses;
    this._loading = true;
    this._loadLength = urls.length;
    this._loadedAmount = 0;
    const done = () => {
      this._loading = false;
    };
    return this._classes.load(urls, done, (share) => {
      this._loadedAmount = Math.round(share * this._loadLength);
    });
  }
}
