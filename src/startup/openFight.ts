import type { FightHost } from '../fight/FightHost';
import { GameCtrl } from '../fight/GameCtrl';
import { GameMode } from '../fight/GameMode';
import { GameRender } from '../fight/GameRender';
import { GameState } from '../fight/GameState';
import { FightSetup } from './FightSetup';
import { GameLoader_qor } from './GameLoader_qor';

/** Builds the fight of the set-up and starts it. Whoever opens it puts the answer on the stage, if it is to be seen. */
export function openFight(host: FightHost, attach: (state: GameState) => void = () => {}): GameState {
  GameRender.isRender = true;
  const state = new GameState();
  state.build(host);
  attach(state);
  const isTeam = GameMode.isTeamMode();
  GameLoader_qor.LoadMap(FightSetup.map_lst[FightSetup.map_id]);
  const fighters = [1, 2].map((side) => GameLoader_qor.loadFighter(side, FightSetup.fighters(side, isTeam)));
  GameLoader_qor.loadAssister(1, FightSetup.assist1, fighters[0]);
  GameLoader_qor.loadAssister(2, FightSetup.assist2, fighters[1]);
  GameCtrl.I.startGame();
  return state;
}
