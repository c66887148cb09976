import { GameMode } from '../content/GameMode';
import { FightSetup } from '../fight/FightSetup';
import { GameData } from '../fight/GameData';
import { LanLine } from '../netplay/LanLine';
import { MatchLayer } from '../netplay/MatchLayer';
import type { SideSetup } from '../netplay/SideSetup';
import type { Side } from './HeroCard';
import { ownSide } from './ownSide';

/** Tells the other player what was chosen here. The fight is loaded when both have chosen. */
export function sendSetup(): void {
  const setup = ownSetup(ownSide());
  if (GameMode.isLan()) LanLine.I.currentMsg = setup;
  else MatchLayer.tellSetup(setup);
}

/** Side 1 also sends the stage, the time and the health, and always its team, even in modes without teams. */
function ownSetup(side: Side): SideSetup {
  const { hero1: hero, teamHero1, assist1: assist, map_id, map_sky_id, map_tz_id } = FightSetup;
  const teamHero = [...teamHero1];
  if (side === 2) return GameMode.isLan() ? { hero, teamHero, assist } : { hero, assist };
  const { fightTime: time, fighterHP: life } = GameData.I.config;
  return { hero, teamHero, assist, map_id, map_sky_id, map_tz_id, time, life };
}
