const LIFE = /^( +)life: (?:\{\n.*?^\1\}|[^\n]*),\n/gms;

/** A file of the cast as the page needs it: only those who draw and voice somebody read the story of his life. */
export const withoutLives = (source: string): string => source.replace(LIFE, '');
