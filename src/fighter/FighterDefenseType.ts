/** What a fighter guards with: hands turn a cut into a blow, for the eye and the ear. */
export const FighterDefenseType = { SWOARD: 0, HAND: 1 } as const;
