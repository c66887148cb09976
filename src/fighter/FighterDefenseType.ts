/** What a fighter guards with. A cut that is guarded with the hands looks and sounds like a punch. */
export const FighterDefenseType = { SWOARD: 0, HAND: 1 } as const;
