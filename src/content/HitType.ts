/** Types of hits: KAN is a cut, DA a punch, CATCH a throw. They decide sparks, sounds and the target's reaction. */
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

  static readonly heavyTypes: readonly number[] = [
    HitType.KAN_HEAVY,
    HitType.DA_HEAVY,
    HitType.MAGIC_HEAVY,
    HitType.FIRE,
    HitType.ICE,
    HitType.ELECTRIC,
  ];

  static isHeavy(code: number): boolean {
    return HitType.heavyTypes.includes(code);
  }
}
