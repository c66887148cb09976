import { GameConfig } from '../../content/GameConfig';
import { FighterActionState } from '../FighterActionState';
import type { HitVO } from '../HitVO';
import { strokeOf } from '../Stroke';
import type { FighterMcState } from './FighterMcState';

/**
 * Counts a blow into the combo, and tells whether it is the last. Nobody is held for ever: whoever has lost enough in one
 * is knocked away by whatever is begun against him next. What already holds him goes on to its end, and super moves
 * strike whole.
 */
export function countBlow(s: FighterMcState, hit: HitVO): boolean {
  const stroke = strokeOf(hit.owner);
  const isNew = stroke !== s._struckBy;
  const hasLostEnough = s._comboDamage > GameConfig.COMBO_DAMAGE_MAX;
  s._struckBy = stroke;
  s._comboDamage += hit.getDamage();
  return hasLostEnough && isNew && !stroke?.isSuper;
}

/** A combo is over when its victim lies down, or has been his own master for a moment: one frame between two blows is none. */
export function renderCombo(s: FighterMcState): void {
  const { actionState } = s._fighter;
  const isDown = actionState === FighterActionState.HURT_DOWN;
  if (!isDown && FighterActionState.isHurting(actionState)) s._freeFrame = 0;
  else if (isDown || ++s._freeFrame >= GameConfig.COMBO_GAP_FRAME) s._comboDamage = 0;
}
