import type { FighterMcState } from './FighterMcState';

/** Counts down the ticks in which a fighter who was just hit can't be hit again. */
export function renderBeHitGap(s: FighterMcState): void {
  if (s._beHitGap <= 0) return;
  if (--s._beHitGap <= 1) s._fighter.isAllowBeHit = true;
}
