import type { FighterMcState } from './FighterMcState';
import { doAction } from './moves';

/** A move that waits for contact: its follow-up starts when its check box meets a body. */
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
