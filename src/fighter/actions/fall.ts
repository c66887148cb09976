import { DEFAULT_LABELS, FighterLabel } from '../FighterLabel';
import type { FighterMcState } from './FighterMcState';
import { arm, setAirAllAct } from './slots';

export function playsFreely(s: FighterMcState): boolean {
  return s._freeLabel !== null && s._mc.currentFrameName === s._freeLabel;
}

/** Starts a fall, in which the fighter can attack and be steered. */
export function fall(s: FighterMcState): void {
  if (s._isFalling || s._doingAction !== null || playsFreely(s)) return;
  s._action.clearState();
  s._action.clearAction();
  setAirAllAct(s);
  arm(s, 'jump', DEFAULT_LABELS.jump);
  s._isFalling = true;
  s._doingAirAction = null;
  s._isTouchFloor = false;
  s._isDefense = false;
  s._fighter.isApplyG = true;
  s._fighter.setVecX(0);
  armLanding(s);
  s._mc.goFrame(FighterLabel.FALL, false);
}

export function armLanding(s: FighterMcState): void {
  if (arm(s, 'touchFloor', DEFAULT_LABELS.touchFloor)) s._action.touchFloorBreakAct = true;
}
