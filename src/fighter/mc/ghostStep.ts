import { fightWorld } from '../FightWorld';
import { type FighterMcState, GhostType } from './FighterMcState';
import { move } from './motion';
import { idle } from './moves';

/** A dodge through a fight that stands still. */
function startGhostStep(s: FighterMcState, type: number): boolean {
  const fighter = s._fighter;
  if (fighter.qi < 60 || !fighter.hasEnergy(80, true)) return false;
  fighter.useQi(60);
  fighter.useEnergy(80);
  fighter.getCtrler().setDirectToTarget();
  s._ghostStepIng = true;
  s._ghostStepFrame = 12;
  s._ghostType = type;
  fighter.isAllowBeHit = false;
  fighter.isCross = true;
  s.effectCtrler.ghostStep();
  return true;
}

export function doGhostStep(s: FighterMcState): void {
  if (!startGhostStep(s, GhostType.FORWARD)) return;
  move(s, 8, 0);
  s._mc.goFrame('走');
}

export function doGhostJump(s: FighterMcState): void {
  if (!startGhostStep(s, GhostType.RISE)) return;
  s._action.jumpTimes--;
  move(s, 0, -12);
  s._fighter.setDamping(0, 0.1);
  s._mc.goFrame('跳', false);
}

export function doGhostJumpDown(s: FighterMcState): void {
  if (!startGhostStep(s, GhostType.DROP)) return;
  move(s, 0, 15);
  s._mc.goFrame('落', false);
}

export function renderGhostStep(s: FighterMcState): void {
  const fighter = s._fighter;
  if (--s._ghostStepFrame <= 0) {
    const rise = s._ghostType === GhostType.RISE ? fighter.getVecY() : null;
    if (rise !== null) s._action.isJumping = false;
    endGhostStep(s);
    if (rise !== null) {
      fighter.setVelocity(0, rise);
      fighter.setDamping(0, -rise / 10);
      s._action.airMove = true;
    }
  } else if (s._ghostType === GhostType.DROP && fightWorld().isTouchBottomFloor(fighter)) {
    endGhostStep(s);
  }
}

function endGhostStep(s: FighterMcState): void {
  s._ghostStepIng = false;
  s.effectCtrler.endGhostStep();
  s._fighter.getCtrler().setDirectToTarget();
  idle(s);
}
