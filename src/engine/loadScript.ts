import { once } from './once';

/** Milliseconds without data after which a download counts as failed. */
export const STALL_MS = 20_000;

type Load<T> = () => Promise<T>;

const scripts = new Map<Load<unknown>, Promise<unknown>>();
const attempts = new Map<Load<unknown>, Promise<unknown>[]>();

/**
 * Loads a separate script of the game with the function that imports it. Rejects if it doesn't arrive in time; the next
 * call tries again.
 */
export function loadScript<T>(load: Load<T>): Promise<T> {
  if (typeof document === 'undefined') return load();
  return once(scripts as Map<Load<T>, Promise<T>>, load, () => tryToBring(load));
}

function tryToBring<T>(load: Load<T>): Promise<T> {
  const asked = (attempts.get(load) ?? []) as Promise<T>[];
  const coming = asked.length > 0 ? importAgain(load, asked.length) : load();
  attempts.set(load, [...asked, coming]);
  return new Promise((take, fail) => {
    // An earlier attempt may have been slow and can still succeed.
    for (const earlier of asked) earlier.then(take, () => {});
    coming.then(take, fail);
    setTimeout(() => fail(new Error('A script did not arrive in time')), STALL_MS);
  });
}

/**
 * Imports a script again under another URL, because browsers answer a second `import()` of the same URL with the result
 * of the first. Only the built code of `load` contains the name of the file.
 */
function importAgain<T>(load: Load<T>, times: number): Promise<T> {
  const file = /import\(["'`](.+?)["'`]/.exec(String(load))?.[1];
  if (!file) return load();
  const address = new URL(file, import.meta.url);
  address.searchParams.set('again', String(times));
  return import(/* @vite-ignore */ address.href);
}
