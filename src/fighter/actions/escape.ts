import { GameConfig } from '../../content/GameConfig';
import { FighterEvent } from '../FighterEvent';
import { FighterEventDispatcher } from '../FighterEventDispatcher';
import type { FighterMcState } from './FighterMcState';

/**
 * Whether the fighter can escape from a combo. This needs qi and at least half of the energy cost. It fails after too
 * much damage, after a guard breaker and during a super move.
 */
export function canEscape({ _fighter: fighter, _action: action }: FighterMcState): boolean {
  if (!action.isHurting || !fighter.isAlive || fighter.qi < GameConfig.ESCAPE_QI) return false;
  if (fighter.getLastHurtHitVO()?.isBisha() || fighter.hurtBreakHit()) return false;
  if (fighter.currentHurtDamage() > GameConfig.ESCAPE_DAMAGE_MAX) return false;
  return fighter.hasEnergy(GameConfig.ESCAPE_ENERGY / 2);
}

/** A stunned fighter can do nothing but escape from the combo. */
export function renderHurt(s: FighterMcState): void {
  const fighter = s._fighter;
  if (!s._actionCtrler?.specailSkill() || !canEscape(s)) return;
  fighter.useQi(GameConfig.ESCAPE_QI);
  fighter.useEnergy(GameConfig.ESCAPE_ENERGY);
  // Fighters from the harbour escape by substitution, those from the mountain by a burst.
  if (fighter.data?.comicType === 1) fighter.replaceSkill();
  else fighter.energyExplode();
  FighterEventDispatcher.dispatchEvent(fighter, FighterEvent.HURT_RESUME);
}
