/** Daily rewards of the first edition, for one week: number, rewardType (1 gold, 2 cash, 3 a hero), rewardNum. */
export class daily_conf {
  static readonly data: readonly (readonly [number, number, number])[] = [
    [1, 1, 1000],
    [2, 2, 20],
    [3, 1, 2500],
    [4, 2, 50],
    [5, 1, 5000],
    [6, 2, 120],
    [7, 3, 11],
  ];
}
