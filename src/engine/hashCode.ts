let last = 0;

/** Returns a whole number that is unique in this run. */
export function nextHashCode(): number {
  return ++last;
}
