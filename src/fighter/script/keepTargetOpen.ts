import { FighterLabel } from '../FighterLabel';
import { isFighter } from '../isFighter';
import type { MoveScript } from './commands';

const VARIABLE = 'keepTargetOpen';

/** Lets a move hit a stunned opponent in every frame, without the usual gap after each hit. */
export function keepTargetOpen({ mc, fc, vars }: MoveScript, on: boolean): void {
  vars[VARIABLE] = on ? 1 : 0;
  if (!on) return;
  mc.onEachFrame(() => {
    const target = fc.getTargetSP();
    if (!vars[VARIABLE] || !isFighter(target)) return;
    if (target.getMC()?.innerClip.currentLabel === FighterLabel.HURT) target.isAllowBeHit = true;
  });
}
