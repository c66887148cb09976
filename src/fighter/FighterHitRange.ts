/** Names of the boxes that show how far each move reaches. The computer opponent reads them. */
export class FighterHitRange {
  static readonly JUMP_ATTACK = 'tkanmian';
  static readonly JUMP_SKILL = 'tzmian';
  static readonly ATTACK = 'kanmian';
  static readonly SKILL1 = 'kj1mian';
  static readonly SKILL2 = 'kj2mian';
  static readonly ZHAO1 = 'zh1mian';
  static readonly ZHAO2 = 'zh2mian';
  static readonly ZHAO3 = 'zh3mian';
  static readonly BISHA = 'bsmian';
  static readonly BISHA_AIR = 'kbsmian';
  static readonly BISHA_UP = 'sbsmian';
  static readonly BISHA_SUPER = 'cbsmian';

  static getALL(): string[] {
    return Object.values(FighterHitRange);
  }
}
