/** Fetches what lies at some addresses, one after another, and keeps it. */
export class AddressCache<T> {
  private readonly known = new Map<string, T>();

  constructor(private readonly fetch: (url: string) => Promise<T | null>) {}

  get(url: string): T | null {
    return this.known.get(url) ?? null;
  }

  /** What does not come is left out. With nothing to fetch it is done at once. */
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
