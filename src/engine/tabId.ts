const KEY = 'tab';

/**
 * An id of this browser tab that survives a reload, so that the server can tell a reloaded page from another player. It
 * is taken out of `sessionStorage` while the page is open, because browsers copy that into a duplicated tab. Empty
 * where nothing can be stored.
 */
export const tabId = take();

function take(): string {
  // In Node, several players may run in one process.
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
