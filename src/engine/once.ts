/**
 * Calls `fetch` once for each name and returns the same promise to later calls. After a failure the next call tries
 * again.
 */
export function once<K, T>(known: Map<K, Promise<T>>, name: K, fetch: () => Promise<T>): Promise<T> {
  const asked = known.get(name);
  if (asked) return asked;
  const coming = fetch();
  known.set(name, coming);
  coming.catch(() => known.delete(name));
  return coming;
}
