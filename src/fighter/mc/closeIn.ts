import { FighterActionState } from '../FighterActionState';
import { FighterEvent } from '../FighterEvent';
import { FighterEventDispatcher } from '../FighterEventDispatcher';
import { FighterMain } from '../FighterMain';
import type { FighterMcState } from './FighterMcState';
import { doAction, doSkill } from './moves';

/** Springs up from a bounce, sliding on. */
export function doHurtDownJump(s: FighterMcState): void {
  const fighter = s._fighter;
  if (s._doingAction === '起身' || fighter.currentHurtDamage() > 240 || !fighter.hasEnergy(30)) return;
  s._mc.stopHurtFly();
  fighter.useEnergy(30);
  const vx = fighter.getVecX();
  doAction(s, '起身');
  fighter.isAllowBeHit = false;
  fighter.setVelocity(vx, 0);
  fighter.setDamping(Math.abs(vx) * 0.1, 0);
  FighterEventDispatcher.dispatchEvent(fighter, FighterEvent.HURT_RESUME);
}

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

export function doCatch(s: FighterMcState, label: string): void {
  if (allowCatch(s)) doSkill(s, label);
}

/** A throw needs the target within arm's reach, in front, on the same height, and not reeling already. */
export function allowCatch(s: FighterMcState): boolean {
  const fighter = s._fighter;
  const target = fighter.getCurrentTarget();
  if (!target) return false;
  if (target instanceof FighterMain && target.actionState === FighterActionState.HURT_ING) return false;
  const theirs = target.getBodyArea();
  const own = fighter.getBodyArea();
  if (!theirs || !own || Math.abs(fighter.y - target.gety()) >= 1) return false;
  if (own.x < theirs.x) return fighter.direct > 0 && theirs.x - (own.x + own.width) < 2;
  return fighter.direct < 0 && own.x - (theirs.x + theirs.width) < 2;
}
