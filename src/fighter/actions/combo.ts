import { GameConfig } from '../../content/GameConfig';
import { FighterActionState } from '../FighterActionState';
import type { HitVO } from '../HitVO';
import { strokeOf } from '../Stroke';
import type { FighterMcState } from './FighterMcState';

/**
 * Counts a blow into the combo, and tells whether it is the last. Nobody is held for ever: whoever has lost enough in one
 * is knocked away by whatever is begun against him next, and so is whoever meets the same move too often. What already
 * holds him goes on to its end. Super moves and throws strike whole, however much he has lost.
 */
export function countBlow(s: FighterMcState, hit: HitVO): boolean {
  const stroke = strokeOf(hit.owner);
  const hasLostEnough = s._comboDamage > GameConfig.COMBO_DAMAGE_MAX;
  s._comboDamage += hit.getDamage();
  if (!stroke || s._comboStrokes.has(stroke)) return false;
  s._comboStrokes.add(stroke);
  const times = [...s._comboStrokes].filter(({ move }) => move === stroke.move).length;
  return times > GameConfig.COMBO_REPEATS_MAX || (hasLostEnough && !stroke.isSuper && !hit.isCatch());
}

/**
 * A combo is over when its victim has been his own master for a moment: one frame between two blows is none. Damage counts
 * anew once he lies down, moves don't: the same one may be waiting for him to get up.
 */
export function renderCombo(s: FighterMcState): void {
  const { actionState } = s._fighter;
  const isFree = !FighterActionState.isHurting(actionState);
  s._freeFrame = isFree ? s._freeFrame + 1 : 0;
  const isOver = s._freeFrame >= GameConfig.COMBO_GAP_FRAME;
  if (isOver) s._comboStrokes.clear();
  if (isOver || actionState === FighterActionState.HURT_DOWN) s._comboDamage = 0;
}
