/** What a reward gives. Its amount is a number, or for heroes and assists a row of their table. */
export const REWARD_TYPE = { GOLD: 1, CASH: 2, HERO: 3, ASSIST: 4, ENERGY: 5 } as const;
export type RewardType = (typeof REWARD_TYPE)[keyof typeof REWARD_TYPE];

/** The coins that fly up after a reward. */
export const TIPS_TYPE = { GOLD: 1, CASH: 2, ALL: 3 } as const;
export type TipsType = (typeof TIPS_TYPE)[keyof typeof TIPS_TYPE];
