/** Quotes of each fighter after a won fight, by id. `FighterVO` fills it. */
export const _heroSays: Record<string, readonly string[]> = {};
