let last = 0;

/** A whole number that nothing else in this run has. */
export function nextHashCode(): number {
  return ++last;
}
