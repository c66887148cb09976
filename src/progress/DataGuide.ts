/** Steps of the tutorial. */
export const GUIDE_TYPE = {
  MOVE: 0,
  ATTACK: 1,
  ZHAO1: 2,
  BISHA: 3,
  ASSIST: 4,
  DASH: 5,
  SKILL1_DOWN: 6,
  BISHA_UP: 7,
  BISHA_DOWN: 8,
} as const;

/** The tutorial as the fight sees it: it only hears what the player has done. */
export class DataGuide {
  static isGuiding = false;
  static currGuideStep = 0;

  static hitEvent(_step: number, _delay = 0): void {}
}
