import { GameMode } from '../content/GameMode';
import type { FightViews } from '../fight/FightViews';
import { GameCtrl } from '../fight/GameCtrl';
import { FightEffects } from './effects/FightEffects';
import { FightHud } from './hud/FightHud';

/** Everything by which a fight is seen. */
export const fightViews: FightViews = {
  effects: (state) => new FightEffects(state),
  hud: () => new FightHud(GameCtrl.I.gameRunData, GameMode.isAcrade()),
};
