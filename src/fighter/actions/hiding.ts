import { fightWorld } from '../FightWorld';
import { isFighter } from '../isFighter';
import type { FighterMcState } from './FighterMcState';

/** Hides the target until the move and its attack animations are over, or shows the target again. */
export function showTarget(s: FighterMcState, visible: boolean): void {
  const target = s._fighter.getCurrentTarget();
  if (!isFighter(target) || !target.mc) return;
  target.mc.visible = visible;
  s._hiddenTarget = visible ? null : target;
  s._hiddenInMove = s._moveSerial;
}

export function renderHiddenTarget(s: FighterMcState): void {
  const hidden = s._hiddenTarget;
  if (!hidden) return;
  const atWork =
    s._moveSerial === s._hiddenInMove || fightWorld().hasAttackersOf(s._fighter, s._hiddenInMove);
  if (hidden.isAlive && atWork) return;
  if (hidden.mc) hidden.mc.visible = true;
  s._hiddenTarget = null;
}
