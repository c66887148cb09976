/** What a reward gives: so many of something, or the one in that row of his table. */
export const REWARD_TYPE = { GOLD: 1, CASH: 2, HERO: 3, ASSIST: 4, ENERGY: 5 } as const;
export type RewardType = (typeof REWARD_TYPE)[keyof typeof REWARD_TYPE];

/** Which coins fly up after it. */
export const TIPS_TYPE = { GOLD: 1, CASH: 2, ALL: 3 } as const;
export type TipsType = (typeof TIPS_TYPE)[keyof typeof TIPS_TYPE];
