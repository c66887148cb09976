import { DefHero } from '../content/DefHero';
import { DefPve, PVE_SEG } from '../content/DefPve';
import { GameMode } from '../content/GameMode';
import { FightSetup } from '../fight/FightSetup';
import { GameData } from '../fight/GameData';
import { Roster } from '../roster/index';

/** The arcade's road: whom one meets at its next stage, and where. */
export class Arcade {
  /** The next to set out on it begins with nothing. */
  static leave(): void {
    DefPve.pve_single = DefPve.pve_team = 0;
    GameData.I.score = 0;
  }

  /** The opponents of the stage that comes next, on both ladders. */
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

  /** Counts a stage that was won, and tells whether it was the last. */
  static passStage(): boolean {
    const { singleData, teamData } = DefPve;
    if (Arcade.isTeam) DefPve.pve_team = Math.min(DefPve.pve_team + 1, teamData.length);
    else DefPve.pve_single = Math.min(DefPve.pve_single + 1, singleData.length);
    return Arcade.share === 1;
  }

  /** How much of the road is won. */
  static get share(): number {
    const { singleData, pve_single, teamData, pve_team } = DefPve;
    return Arcade.isTeam ? pve_team / teamData.length : pve_single / singleData.length;
  }

  private static get isTeam(): boolean {
    return GameMode.currentMode === GameMode.TEAM_ACRADE;
  }
}

/** Whoever has not come to town yet is stood in for by somebody who has, and nobody by two. */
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
