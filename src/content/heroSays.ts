/** What each fighter says after a won fight; the roster fills it. */
export const _heroSays: Record<string, readonly string[]> = {};
