import { once } from './once';

/** Milliseconds in which nothing of a file has come. */
export const PATIENCE = 20_000;

type Load<T> = () => Promise<T>;

const scripts = new Map<Load<unknown>, Promise<unknown>>();
const tries = new Map<Load<unknown>, Promise<unknown>[]>();

/**
 * A part of the game that is a script of its own, by the function that imports it. It counts as failed when nothing comes,
 * and whoever wants it asks again.
 */
export function bringScript<T>(load: Load<T>): Promise<T> {
  if (typeof document === 'undefined') return load();
  return once(scripts as Map<Load<T>, Promise<T>>, load, () => tryToBring(load));
}

function tryToBring<T>(load: Load<T>): Promise<T> {
  const asked = (tries.get(load) ?? []) as Promise<T>[];
  const coming = asked.length > 0 ? importAgain(load, asked.length) : load();
  tries.set(load, [...asked, coming]);
  return new Promise((take, fail) => {
    // An earlier one may only have been slow.
    for (const earlier of asked) earlier.then(take, () => {});
    coming.then(take, fail);
    setTimeout(() => fail(new Error('Nothing comes of a script')), PATIENCE);
  });
}

/**
 * Browsers answer a second `import()` of the same address with what became of the first, so it gets another one. Which file
 * it is stands only in the code that the build has written.
 */
function importAgain<T>(load: Load<T>, times: number): Promise<T> {
  const file = /import\(["'`](.+?)["'`]/.exec(String(load))?.[1];
  if (!file) return load();
  const address = new URL(file, import.meta.url);
  address.searchParams.set('again', String(times));
  return import(/* @vite-ignore */ address.href);
}
