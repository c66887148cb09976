import { GameConfig } from '../../content/GameConfig';
import { FighterActionState } from '../FighterActionState';
import type { HitVO } from '../HitVO';
import { strokeOf } from '../Stroke';
import type { FighterMcState } from './FighterMcState';

/**
 * Adds a hit to the combo and returns whether it ends the combo by knocking the target away. Only the first hit of a
 * stroke, which is one whole attack, can end a combo. It does so in two cases: the combo has already done more damage
 * than `COMBO_DAMAGE_MAX` and the stroke is no super move or throw, or the same move is used more than
 * `COMBO_REPEATS_MAX` times.
 */
export function countHit(s: FighterMcState, hit: HitVO): boolean {
  const stroke = strokeOf(hit.owner);
  const hasLostEnough = s._comboDamage > GameConfig.COMBO_DAMAGE_MAX;
  s._comboDamage += hit.getDamage();
  if (!stroke || s._comboStrokes.has(stroke)) return false;
  s._comboStrokes.add(stroke);
  const times = [...s._comboStrokes].filter(({ move }) => move === stroke.move).length;
  return times > GameConfig.COMBO_REPEATS_MAX || (hasLostEnough && !stroke.isSuper && !hit.isCatch());
}

/**
 * Ends the combo when the fighter has been free for `COMBO_GAP_FRAME` ticks. The damage is also reset when the fighter
 * lies down. The strokes are kept then, or the attacker could repeat the same move whenever the fighter gets up.
 */
export function renderCombo(s: FighterMcState): void {
  const { actionState } = s._fighter;
  const isFree = !FighterActionState.isHurting(actionState);
  s._freeFrame = isFree ? s._freeFrame + 1 : 0;
  const isOver = s._freeFrame >= GameConfig.COMBO_GAP_FRAME;
  if (isOver) s._comboStrokes.clear();
  if (isOver || actionState === FighterActionState.HURT_DOWN) s._comboDamage = 0;
}
