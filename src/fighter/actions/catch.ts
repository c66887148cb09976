import { FighterActionState } from '../FighterActionState';
import { isFighter } from '../isFighter';
import type { FighterMcState } from './FighterMcState';
import { doSkill } from './moves';

export function doCatch(s: FighterMcState, label: string): void {
  if (allowCatch(s)) doSkill(s, label);
}

/** Whether a throw can start: the target is close, in front, at the same height and not stunned. */
function allowCatch(s: FighterMcState): boolean {
  const fighter = s._fighter;
  const target = fighter.getCurrentTarget();
  if (!target) return false;
  if (isFighter(target) && target.actionState === FighterActionState.HURT_ING) return false;
  const theirs = target.getBodyArea();
  const own = fighter.getBodyArea();
  if (!theirs || !own || Math.abs(fighter.y - target.gety()) >= 1) return false;
  if (own.x < theirs.x) return fighter.direct > 0 && theirs.x - (own.x + own.width) < 2;
  return fighter.direct < 0 && own.x - (theirs.x + theirs.width) < 2;
}
