import { FighterActionState } from '../FighterActionState';
import type { FighterMcState } from './FighterMcState';
import { renderBeHitGap } from './hitGap';
import { move } from './motion';
import { doAction, idle } from './moves';
import { armWhileGuarding, armWhileWalking } from './slots';

export function doMove(s: FighterMcState, label: string): void {
  if (s._action.isMoving) return;
  s._mc.goFrame(label);
  s._fighter.actionState = FighterActionState.NORMAL;
  s._action.clearAction();
  s._action.isMoving = true;
  armWhileWalking(s);
}

export function renderMoving(s: FighterMcState): void {
  const fighter = s._fighter;
  if (s._actionCtrler?.moveLEFT()) fighter.direct = -1;
  else if (s._actionCtrler?.moveRIGHT()) fighter.direct = 1;
  else {
    idle(s);
    return;
  }
  move(s, fighter.speed, 0);
}

export function doDefense(s: FighterMcState): void {
  if (s._action.isDefensing) return;
  const fighter = s._fighter;
  fighter.actionState = FighterActionState.DEFENCE_ING;
  fighter.setDamping(fighter.speed, fighter.speed);
  setDefenseAction(s, true, false);
}

/** A guard is effective once its button is seen held, at once when it follows closely on the last move. */
function setDefenseAction(s: FighterMcState, reset: boolean, keepEffective: boolean): void {
  if (reset) {
    s._action.clearAction();
    s._action.clearState();
    s._action.isDefensing = true;
    armWhileGuarding(s);
  }
  s._isDefense = keepEffective || s._justDefenseFrame > 0;
  s._defenseFrameDelay = 1;
  s._mc.goFrame('防御', true, 3);
}

/** Holding away from the facing turns the guard around. */
export function renderDefense(s: FighterMcState, reset = true, keepEffective = false): void {
  renderBeHitGap(s);
  const fighter = s._fighter;
  if (s._actionCtrler?.moveLEFT() && fighter.direct > 0) {
    fighter.direct = -1;
    setDefenseAction(s, reset, keepEffective);
  }
  if (s._actionCtrler?.moveRIGHT() && fighter.direct < 0) {
    fighter.direct = 1;
    setDefenseAction(s, reset, keepEffective);
  }
}

export function renderDefenseAnimate(s: FighterMcState): void {
  if (s._action.isDefenseHiting) return;
  if (--s._defenseFrameDelay > 0) return;
  const ctrl = s._actionCtrler;
  if (ctrl?.enabled() && ctrl.defense()) {
    s._isDefense = true;
    return;
  }
  if (s._defenseFrameDelay > -5) return;
  s._action.isDefensing = false;
  s._mc.goFrame('防御恢复', false, 0, { call: () => idle(s), delay: 1 });
}

export function doDash(s: FighterMcState, label: string): void {
  const fighter = s._fighter;
  if (!fighter.hasEnergy(20, true)) return;
  fighter.useEnergy(20);
  if (s._actionCtrler?.moveLEFT()) fighter.direct = -1;
  if (s._actionCtrler?.moveRIGHT()) fighter.direct = 1;
  startDash(s, label);
}

export function doDashAir(s: FighterMcState, label: string): void {
  const fighter = s._fighter;
  if (s._action.jumpTimes < 1 || !fighter.hasEnergy(30, true)) return;
  fighter.useEnergy(30);
  startDash(s, label);
  s._action.jumpTimes = 0;
}

function startDash(s: FighterMcState, label: string): void {
  const fighter = s._fighter;
  doAction(s, label);
  fighter.actionState = FighterActionState.DASH_ING;
  fighter.isAllowBeHit = false;
  fighter.isApplyG = false;
}
