import { type PlaceId, places, whereIs } from './places';

/** Columns of an arcade stage. TZ is the ground; TARGET is the first of three columns for a team. */
export const PVE_SEG = { MAP: 0, SKY: 1, TZ: 2, DEGREE: 3, TARGET: 4 } as const;

/** Returns a stage of a ladder: its place, its difficulty, and its opponents as row numbers of `DefHero`. */
const at = (place: PlaceId, degree: number, ...targets: readonly number[]): readonly number[] => [
  ...whereIs(places[place]),
  degree,
  ...targets,
];

/** The arcade ladders for single fighters and for teams. */
export class DefPve {
  static readonly singleData: readonly (readonly number[])[] = [
    at('stepsAtDawn', 0, 2),
    at('stepsAtDusk', 0, 4),
    at('stepsAtNight', 0, 9),
    at('bambooCourt', 0, 12),
    at('sunsetPier', 1, 17),
    at('dryingYard', 1, 18),
    at('waterfall', 1, 20),
    at('roofRidge', 1, 23),
    at('bathhouse', 2, 26),
    at('stepsAtDawn', 2, 27),
    at('stepsAtDusk', 2, 29),
    at('stepsAtNight', 3, 32),
    at('bambooCourt', 3, 35),
    at('sunsetPier', 3, 40),
    at('dryingYard', 4, 47),
    at('waterfall', 4, 48),
    at('roofRidge', 5, 50),
  ];

  static readonly teamData: readonly (readonly number[])[] = [
    at('stepsAtDawn', 0, 35, 45, 25),
    at('stepsAtDusk', 0, 40, 10, 20),
    at('stepsAtNight', 1, 54, 4, 14),
    at('bambooCourt', 1, 1, 31, 51),
    at('sunsetPier', 2, 7, 17, 37),
    at('dryingYard', 2, 22, 2, 42),
    at('waterfall', 3, 46, 16, 36),
    at('roofRidge', 3, 33, 23, 3),
    at('bathhouse', 4, 29, 9, 39),
    at('dryingYard', 4, 28, 48, 18),
    at('waterfall', 5, 15, 5, 55),
  ];

  /** The computer's level, indexed by the level of the settings plus the stage's difficulty. */
  static readonly customData: readonly number[] = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10];

  /** Number of stages won on each ladder. The main menu resets both. */
  static pve_single = 0;
  static pve_team = 0;
}
