import { DefHero } from '../content/DefHero';
import { DefPve, PVE_SEG } from '../content/DefPve';
import { GameMode } from '../content/GameMode';
import { FightSetup } from '../fight/FightSetup';
import { GameData } from '../fight/GameData';
import { Roster } from '../roster/index';

/** The player's progress in the arcade, and the opponents and the place of the next fight. */
export class Arcade {
  /** Resets progress and score, so that the next run begins anew. */
  static leave(): void {
    DefPve.pve_single = DefPve.pve_team = 0;
    GameData.I.score = 0;
  }

  /** Sets the opponents of the next fight, for the single arcade and for the team arcade. */
  static meetOpponents(): void {
    const { singleData, pve_single, teamData, pve_team } = DefPve;
    const { TARGET } = PVE_SEG;
    const [single, team] = [singleData[pve_single], teamData[pve_team]];
    if (single) [FightSetup.hero2] = standIns([single[TARGET]]);
    if (team) Object.assign(FightSetup.teamHero2, standIns(team.slice(TARGET, TARGET + 3)));
  }

  static goToStage(): void {
    const row = Arcade.isTeam ? DefPve.teamData[DefPve.pve_team] : DefPve.singleData[DefPve.pve_single];
    FightSetup.map_id = row[PVE_SEG.MAP];
    FightSetup.map_sky_id = row[PVE_SEG.SKY];
    FightSetup.map_tz_id = row[PVE_SEG.TZ];
  }

  /** Counts a fight as won. Returns true if it was the last. */
  static passStage(): boolean {
    const { singleData, teamData } = DefPve;
    if (Arcade.isTeam) DefPve.pve_team = Math.min(DefPve.pve_team + 1, teamData.length);
    else DefPve.pve_single = Math.min(DefPve.pve_single + 1, singleData.length);
    return Arcade.share === 1;
  }

  /** The share of the fights that are won, from 0 to 1. */
  static get share(): number {
    const { singleData, pve_single, teamData, pve_team } = DefPve;
    return Arcade.isTeam ? pve_team / teamData.length : pve_single / singleData.length;
  }

  private static get isTeam(): boolean {
    return GameMode.currentMode === GameMode.TEAM_ACRADE;
  }
}

/** Returns the ids of these rows of the cast. Fighters that can't be played yet are replaced by others. */
function standIns(rows: readonly number[]): string[] {
  const here = DefHero.data.map(({ NAME }) => NAME as string).filter(Roster.has);
  const chosen: string[] = [];
  for (const row of rows) {
    const id = DefHero.getHeroName(row);
    const others = here.filter((other) => !chosen.includes(other));
    chosen.push(Roster.has(id) ? id : others[row % others.length]);
  }
  return chosen;
}
