import type { FighterMcState } from './FighterMcState';
import { doAction } from './moves';

/** Starts the follow-up of a move when the move's check box touches an opponent. */
export function renderCheckTargetHit(s: FighterMcState): void {
  const { hitTarget, hitTargetChecker } = s._action;
  if (hitTarget === null || hitTargetChecker === null) return;
  const box = s._fighter.getCtrler().getHitCheckRect(hitTargetChecker);
  const targets = box && s._fighter.getTargets();
  if (!box || !targets) return;
  for (const target of targets) {
    if (target.getBodyArea()?.intersects(box)) {
      doAction(s, hitTarget);
      return;
    }
  }
  s._mc.endSkillConnection();
}
