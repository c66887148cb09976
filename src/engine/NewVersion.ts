/** The server's error code for a page of another build. */
export const OUTDATED_CODE = 426;
/** Milliseconds until a request for the page is given up. */
const PAGE_TIMEOUT_MS = 10_000;

/**
 * Thrown when the server has a newer build than this page, which can then no longer meet other players or load further
 * parts of the game.
 */
export class NewVersion extends Error {
  readonly code = OUTDATED_CODE;

  static isMeant(error: unknown): boolean {
    return (error as { code?: unknown } | null)?.code === OUTDATED_CODE;
  }

  /** Always rejects: with `NewVersion` if the server has a newer build, otherwise with the given error. */
  static async blame(error: unknown): Promise<never> {
    throw (await NewVersion.isThere()) ? new NewVersion() : error;
  }

  /** Whether the server has another build. The name of the page's first script differs in every build. */
  static async isThere(): Promise<boolean> {
    const own = globalThis.document?.querySelector('script[type=module][src]')?.getAttribute('src');
    if (!own) return false;
    const page = await NewVersion.fetchPage().catch(() => null);
    return page !== null && !page.includes(own);
  }

  /** Loads the new build. Rejects without a connection, and keeps the old page then. */
  static async load(): Promise<void> {
    await NewVersion.fetchPage();
    location.reload();
  }

  /** Fetches the page and renews it in the browser's cache, from which a reload would otherwise take the old one. */
  private static async fetchPage(): Promise<string> {
    const signal = AbortSignal.timeout(PAGE_TIMEOUT_MS);
    const response = await fetch(location.href, { cache: 'reload', signal });
    if (!response.ok) throw new Error(`The page: ${response.status}`);
    return response.text();
  }
}
