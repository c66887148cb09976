/** What is asked for twice is fetched once, unless it did not come. */
export function once<K, T>(known: Map<K, Promise<T>>, name: K, fetch: () => Promise<T>): Promise<T> {
  const asked = known.get(name);
  if (asked) return asked;
  const coming = fetch();
  known.set(name, coming);
  coming.catch(() => known.delete(name));
  return coming;
}
