import { GameMode } from '../content/GameMode';
import type { FightViews } from '../fight/FightViews';
import { GameCtrl } from '../fight/GameCtrl';
import { FightEffects } from './effects/FightEffects';
import { FightHud } from './hud/FightHud';

/** Creates the views of a fight: effects and HUD. */
export const fightViews: FightViews = {
  effects: (state) => new FightEffects(state),
  hud: () => new FightHud(GameCtrl.I.gameRunData, GameMode.isAcrade()),
};
