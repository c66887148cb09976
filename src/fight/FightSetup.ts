import { stages } from '../content/places';

/** Fighters, assists and stage of the next fight. Screens write them, the fight reads them. */
export class FightSetup {
  static hero1 = 'vilax_xz';
  static hero2 = 'zivex_xl';
  static teamHero1: [string, string, string] = ['zemux', 'lizux', 'pimux'];
  static teamHero2: [string, string, string] = ['zepes', 'dusel', 'garis'];
  /** Empty for a side without an assist. */
  static assist1 = 'dodes';
  static assist2 = 'dodes';

  static readonly map_lst: readonly string[] = stages;
  static map_id = stages.indexOf('pubu');
  /** Number of the stage's sky; 0 when it has only one. */
  static map_sky_id = 0;
  /** Number of the ground that the stage "loti" shows. */
  static map_tz_id = 0;

  static setFightData(
    hero1: string,
    hero2: string,
    assist1: string,
    assist2: string,
    map_id: number,
    map_sky_id = 0,
    map_tz_id = 0,
  ): void {
    Object.assign(FightSetup, { hero1, hero2, assist1, assist2, map_id, map_sky_id, map_tz_id });
  }

  static fighters(side: number, isTeam: boolean): readonly string[] {
    if (isTeam) return side === 1 ? FightSetup.teamHero1 : FightSetup.teamHero2;
    return [side === 1 ? FightSetup.hero1 : FightSetup.hero2];
  }

  /** The resource groups that the fight needs, in the order in which they are loaded. */
  static groups(isTeam: boolean): string[] {
    const [side1, side2] = [FightSetup.fighters(1, isTeam), FightSetup.fighters(2, isTeam)];
    return [
      'RES',
      'effect',
      ...side1.flatMap((id, i) => [`hero_${id}`, `hero_${side2[i]}`]),
      ...[FightSetup.assist1, FightSetup.assist2].filter((id) => id !== '').map((id) => `assist_${id}`),
      `map_${FightSetup.map_lst[FightSetup.map_id]}`,
    ];
  }
}
