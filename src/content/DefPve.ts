/** Columns of an arcade stage; a team's three fighters stand in the last three. */
export const PVE_SEG = { MAP: 0, SKY: 1, TZ: 2, DEGREE: 3, TARGET: 4 } as const;

/** The two arcade ladders: stage, its sky and ground, how hard it is, and whom one meets, as a row of `DefHero`. */
export class DefPve {
  static readonly singleData: readonly (readonly number[])[] = [
    [1, 1, 1, 0, 2],
    [1, 2, 2, 0, 4],
    [1, 3, 3, 0, 9],
    [6, 0, 0, 0, 12],
    [0, 0, 0, 1, 17],
    [2, 0, 0, 1, 18],
    [3, 0, 0, 1, 20],
    [4, 0, 0, 1, 23],
    [5, 0, 0, 2, 26],
    [1, 1, 1, 2, 27],
    [1, 2, 2, 2, 29],
    [1, 3, 3, 3, 32],
    [6, 0, 0, 3, 35],
    [0, 0, 0, 3, 40],
    [2, 0, 0, 4, 47],
    [3, 0, 0, 4, 48],
    [4, 0, 0, 5, 50],
  ];

  static readonly teamData: readonly (readonly number[])[] = [
    [1, 1, 1, 0, 35, 45, 25],
    [1, 2, 2, 0, 40, 10, 20],
    [1, 3, 3, 1, 54, 4, 14],
    [6, 0, 0, 1, 1, 31, 51],
    [0, 0, 0, 2, 7, 17, 37],
    [2, 0, 0, 2, 22, 2, 42],
    [3, 0, 0, 3, 46, 16, 36],
    [4, 0, 0, 3, 33, 23, 3],
    [5, 0, 0, 4, 29, 9, 39],
    [2, 0, 0, 4, 28, 48, 18],
    [3, 0, 0, 5, 15, 5, 55],
  ];

  /** The computer's level, by the level of the settings plus the stage's degree. */
  static readonly customData: readonly number[] = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10];

  /** Stages won on each ladder; the main menu starts both anew. */
  static pve_single = 0;
  static pve_team = 0;
}
