/** How the server answers a page of another build. */
export const OUTDATED = 426;
/** Milliseconds for the page, which is small. */
const PATIENCE = 10_000;

/** This page is older than what the server has: other players and whole parts of the game are out of its reach. */
export class NewVersion extends Error {
  readonly code = OUTDATED;

  static isMeant(error: unknown): boolean {
    return (error as { code?: unknown } | null)?.code === OUTDATED;
  }

  /** For whatever has not come: says so when that is because of a new version, and else why it has not. */
  static async blame(error: unknown): Promise<never> {
    throw (await NewVersion.isThere()) ? new NewVersion() : error;
  }

  /** Each build names its first script otherwise. */
  static async isThere(): Promise<boolean> {
    const own = globalThis.document?.querySelector('script[type=module][src]')?.getAttribute('src');
    if (!own) return false;
    const page = await NewVersion.fetchPage().catch(() => null);
    return page !== null && !page.includes(own);
  }

  /** Fails without a line: the old page is better than none. */
  static async load(): Promise<void> {
    await NewVersion.fetchPage();
    location.reload();
  }

  /** Past the browser's cache, which has the new one afterwards: an old page would ask for the same old things again. */
  private static async fetchPage(): Promise<string> {
    const signal = AbortSignal.timeout(PATIENCE);
    const response = await fetch(location.href, { cache: 'reload', signal });
    if (!response.ok) throw new Error(`The page: ${response.status}`);
    return response.text();
  }
}
