/** The kinds of hits: what a fighter feels, and which spark flies. */
export class HitType {
  static readonly KAN = 1;
  static readonly DA = 2;
  static readonly DA_HEAVY = 3;
  static readonly MAGIC = 4;
  static readonly MAGIC_HEAVY = 5;
  static readonly KAN_HEAVY = 6;
  static readonly FIRE = 7;
  static readonly ICE = 8;
  static readonly ELECTRIC = 9;
  static readonly STONE = 10;
  static readonly CATCH = 11;

  static readonly heavyTypes = [6, 3, 5, 7, 8, 9];

  static isHeavy(code: number): boolean {
    return HitType.heavyTypes.includes(code);
  }
}
