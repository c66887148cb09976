import { FighterEvent } from '../FighterEvent';
import { FighterEventDispatcher } from '../FighterEventDispatcher';
import type { FighterMcState } from './FighterMcState';

/** The way out of a combo: for half a bar of energy and one of qi, while the combo is not too far gone. */
export function renderHurt(s: FighterMcState): void {
  const fighter = s._fighter;
  if (!fighter.isAlive || !s._actionCtrler?.specailSkill()) return;
  if (!fighter.hasEnergy(50) || fighter.qi < 100) return;
  if (fighter.getLastHurtHitVO()?.isBisha() || fighter.hurtBreakHit() || fighter.currentHurtDamage() > 210)
    return;
  fighter.useQi(100);
  fighter.useEnergy(100);
  if (fighter.data?.comicType === 1) fighter.replaceSkill();
  else fighter.energyExplode();
  FighterEventDispatcher.dispatchEvent(fighter, FighterEvent.HURT_RESUME);
}
