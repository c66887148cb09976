import { GameConfig } from '../../content/GameConfig';
import { FighterLabel } from '../FighterLabel';
import { fightWorld } from '../FightWorld';
import { type FighterMcState, GhostType } from './FighterMcState';
import { move } from './motion';
import { idle } from './moves';

/** Starts a ghost step, a dodge while the fight stands still. Returns false without the energy or qi for it. */
function startGhostStep(s: FighterMcState, type: number): boolean {
  const fighter = s._fighter;
  const { GHOST_STEP_ENERGY, GHOST_STEP_QI } = GameConfig;
  if (!fighter.hasEnergy(GHOST_STEP_ENERGY, true) || !fighter.useQi(GHOST_STEP_QI)) return false;
  fighter.useEnergy(GHOST_STEP_ENERGY);
  fighter.getCtrler().setDirectToTarget();
  s._ghostStepIng = true;
  // Lets a fall start anew after the ghost step, so that the fighter can attack in it.
  s._isFalling = false;
  s._ghostStepFrame = GameConfig.GHOST_STEP_FRAME;
  s._ghostType = type;
  fighter.isAllowBeHit = s._justHurtResume = false;
  fighter.isCross = true;
  s.effectCtrler.ghostStep();
  return true;
}

export function doGhostStep(s: FighterMcState): void {
  if (!startGhostStep(s, GhostType.FORWARD)) return;
  move(s, 8, 0);
  s._mc.goFrame(FighterLabel.WALK);
}

export function doGhostJump(s: FighterMcState): void {
  if (!startGhostStep(s, GhostType.RISE)) return;
  s._action.jumpTimes--;
  move(s, 0, -12);
  s._fighter.setDamping(0, 0.1);
  s._mc.goFrame(FighterLabel.RISE, false);
}

export function doGhostJumpDown(s: FighterMcState): void {
  if (!startGhostStep(s, GhostType.DROP)) return;
  move(s, 0, 15);
  s._mc.goFrame(FighterLabel.FALL, false);
}

export function renderGhostStep(s: FighterMcState): void {
  const landed = s._ghostType === GhostType.DROP && fightWorld().isTouchBottomFloor(s._fighter);
  if (--s._ghostStepFrame > 0 && !landed) return;
  if (s._ghostType === GhostType.RISE) riseOn(s);
  else endGhostStep(s);
}

/** Ends an upward ghost step. The fighter keeps rising and can be steered again. */
function riseOn(s: FighterMcState): void {
  const fighter = s._fighter;
  const vy = fighter.getVecY();
  s._action.isJumping = false;
  endGhostStep(s);
  fighter.setVelocity(0, vy);
  fighter.setDamping(0, -vy / 10);
  s._action.airMove = true;
}

function endGhostStep(s: FighterMcState): void {
  s._ghostStepIng = false;
  s.effectCtrler.endGhostStep();
  s._fighter.getCtrler().setDirectToTarget();
  idle(s);
}
