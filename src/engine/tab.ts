const KEY = 'tab';

/**
 * The same for a page and whoever reloads it, so that the old one can be told from another player. While the page is open
 * nobody else finds it: browsers copy what a tab keeps into its double. Empty where nothing can be kept.
 */
export const tab = take();

function take(): string {
  // Another player's page may run in this process, too.
  if (typeof document === 'undefined') return '';
  try {
    const id =
      sessionStorage.getItem(KEY) ?? Array.from(crypto.getRandomValues(new Uint32Array(4)), hex).join('');
    sessionStorage.removeItem(KEY);
    addEventListener('pagehide', () => sessionStorage.setItem(KEY, id));
    return id;
  } catch {
    return '';
  }
}

function hex(part: number): string {
  return part.toString(16);
}
