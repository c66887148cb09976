import { FighterLabel } from '../FighterLabel';
import { isFighter } from '../isFighter';
import type { MoveScript } from './commands';

const MEMORY = 'keepTargetOpen';

/** A blow opens a short gap in which nothing lands; a flurry strikes whoever reels from it on every frame. */
export function keepTargetOpen({ mc, fc, vars }: MoveScript, on: boolean): void {
  vars[MEMORY] = on ? 1 : 0;
  if (!on) return;
  mc.onEachFrame(() => {
    const target = fc.getTargetSP();
    if (!vars[MEMORY] || !isFighter(target)) return;
    if (target.getMC()?.innerClip.currentLabel === FighterLabel.HURT) target.isAllowBeHit = true;
  });
}
