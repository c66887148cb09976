import { GameConfig } from '../../content/GameConfig';
import { FighterEvent } from '../FighterEvent';
import { FighterEventDispatcher } from '../FighterEventDispatcher';
import type { FighterMcState } from './FighterMcState';

/** The way out of a combo: for half a bar of energy and one of qi, while the combo is not too far gone. */
export function canEscape({ _fighter: fighter, _action: action }: FighterMcState): boolean {
  if (!action.isHurting || !fighter.isAlive || fighter.qi < GameConfig.ESCAPE_QI) return false;
  if (fighter.getLastHurtHitVO()?.isBisha() || fighter.hurtBreakHit()) return false;
  if (fighter.currentHurtDamage() > GameConfig.ESCAPE_DAMAGE_MAX) return false;
  return fighter.hasEnergy(GameConfig.ESCAPE_ENERGY / 2);
}

/** Whoever reels can do nothing but this. */
export function renderHurt(s: FighterMcState): void {
  const fighter = s._fighter;
  if (!s._actionCtrler?.specailSkill() || !canEscape(s)) return;
  fighter.useQi(GameConfig.ESCAPE_QI);
  fighter.useEnergy(GameConfig.ESCAPE_ENERGY);
  // Mountain people burst out of a hold; harbour people are somewhere else.
  if (fighter.data?.comicType === 1) fighter.replaceSkill();
  else fighter.energyExplode();
  FighterEventDispatcher.dispatchEvent(fighter, FighterEvent.HURT_RESUME);
}
