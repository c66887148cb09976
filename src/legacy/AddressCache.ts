/** Fetches resources by address, one after another, and caches them. */
export class AddressCache<T> {
  private readonly known = new Map<string, T>();

  constructor(private readonly fetch: (url: string) => Promise<T | null>) {}

  get(url: string): T | null {
    return this.known.get(url) ?? null;
  }

  /** Skips addresses that fail. When everything is cached already, it calls `back` before it returns. */
  async load(
    urls: readonly string[],
    back: (() => void) | null = null,
    process: ((share: number) => void) | null = null,
  ): Promise<void> {
    for (const [i, url] of urls.entries()) {
      const found = this.get(url) ?? (await this.fetch(url).catch(() => null));
      if (found) this.known.set(url, found);
      process?.((i + 1) / urls.length);
    }
    back?.();
  }
}
