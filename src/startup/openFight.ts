import { GameMode } from '../content/GameMode';
import type { FightHost } from '../fight/FightHost';
import { FightSetup } from '../fight/FightSetup';
import { GameCtrl } from '../fight/GameCtrl';
import { GameRender } from '../fight/GameRender';
import { GameState } from '../fight/GameState';
import { ZImage } from '../foundation/ZImage';
import { LanLine } from '../netplay/LanLine';
import { MatchLayer } from '../netplay/MatchLayer';
import { Netrender } from '../netplay/Netrender';
import { GameLoader_qor } from './GameLoader_qor';

/** Builds the fight that `FightSetup` describes, and starts it. `attach` puts it on the stage, if it should be seen. */
export function openFight(host: FightHost, attach: (state: GameState) => void = () => {}): GameState {
  GameRender.isRender = true;
  const state = new GameState();
  state.build(host);
  try {
    attach(state);
    fill(host);
  } catch (error) {
    // Otherwise this fight would count as running, and no other could be opened.
    state.destory();
    throw error;
  }
  return state;
}

/** Builds the stage, the fighters and the assists, and starts the fight. */
function fill(host: FightHost): void {
  const isTeam = GameMode.isTeamMode();
  ZImage.map_tz_id = FightSetup.map_tz_id;
  GameLoader_qor.LoadMap(FightSetup.map_lst[FightSetup.map_id]);
  const fighters = [1, 2].map((side) => GameLoader_qor.loadFighter(side, FightSetup.fighters(side, isTeam)));
  GameLoader_qor.loadAssister(1, FightSetup.assist1, fighters[0]);
  GameLoader_qor.loadAssister(2, FightSetup.assist2, fighters[1]);
  GameCtrl.I.startGame(frameDriver(host));
}

/** Returns what runs on each display frame: one frame of the fight, or as many as have arrived from the server. */
function frameDriver(host: FightHost): () => void {
  const fight = GameCtrl.I;
  const isLan = GameMode.isLan();
  const frames = isLan ? LanLine.I.frames : GameMode.isNetwork() ? MatchLayer.hearFrames() : null;
  if (!frames) return () => fight.render();
  const isOver = () => (isLan ? !LanLine.I.connect : MatchLayer.isOver);
  return new Netrender(fight, frames, isOver, isLan ? host.lineLost : MatchLayer.doNetOut).render;
}
