import { FighterActionState } from '../FighterActionState';
import { fightWorld } from '../FightWorld';
import { isFighter } from '../isFighter';
import type { FighterMcState } from './FighterMcState';

/**
 * Hides the target until the move and its attack animations are over, or shows the target again. Only a target that
 * is being hurt is hidden: after dodging the move it can act, so its player has to see it.
 */
export function showTarget(s: FighterMcState, visible: boolean): void {
  const target = s._fighter.getCurrentTarget();
  if (!isFighter(target) || !target.mc) return;
  target.mc.visible = visible || !FighterActionState.isHurting(target.actionState);
  s._hiddenTarget = visible ? null : target;
  s._hiddenInMove = s._moveSerial;
}

export function renderHiddenTarget(s: FighterMcState): void {
  const hidden = s._hiddenTarget;
  if (!hidden) return;
  const atWork =
    s._moveSerial === s._hiddenInMove || fightWorld().hasAttackersOf(s._fighter, s._hiddenInMove);
  const isOver = !hidden.isAlive || !atWork;
  if (hidden.mc) hidden.mc.visible = isOver || !FighterActionState.isHurting(hidden.actionState);
  if (isOver) s._hiddenTarget = null;
}
