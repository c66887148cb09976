import { GameConfig } from '../../content/GameConfig';
import { FighterEvent } from '../FighterEvent';
import { FighterEventDispatcher } from '../FighterEventDispatcher';
import type { FighterMcState } from './FighterMcState';

/** The way out of a combo: for half a bar of energy and one of qi, while the combo is not too far gone. */
export function renderHurt(s: FighterMcState): void {
  const fighter = s._fighter;
  if (!fighter.isAlive || !s._actionCtrler?.specailSkill()) return;
  if (fighter.getLastHurtHitVO()?.isBisha() || fighter.hurtBreakHit()) return;
  if (fighter.currentHurtDamage() > GameConfig.ESCAPE_DAMAGE_MAX) return;
  if (!fighter.hasEnergy(GameConfig.ESCAPE_ENERGY / 2) || !fighter.useQi(GameConfig.ESCAPE_QI)) return;
  fighter.useEnergy(GameConfig.ESCAPE_ENERGY);
  if (fighter.data?.comicType === 1) fighter.replaceSkill();
  else fighter.energyExplode();
  FighterEventDispatcher.dispatchEvent(fighter, FighterEvent.HURT_RESUME);
}
