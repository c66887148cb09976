import { GameConfig } from '../../content/GameConfig';
import { FighterActionState } from '../FighterActionState';
import { DEFAULT_LABELS } from '../FighterLabel';
import { type FighterMcState, takesInput } from './FighterMcState';
import { beginStroke, doAction } from './moves';

/** Starts a transformation if it is wanted. Returns true when the frame's other inputs are to be ignored. */
export function renderWanKaiCtrl(s: FighterMcState): boolean {
  const ctrl = s._actionCtrler;
  if (!takesInput(s) || !ctrl || !s._fighter.canTransform() || !ctrl.waiKai()) return false;
  const armed = s._action.waiKai;
  if (armed !== null) {
    doWaiKaiAction(s, armed);
    return true;
  }
  // An attack that has just started gives way to the transformation.
  if (s._doingAction !== DEFAULT_LABELS.attack || s._doActionFrame >= 2) return false;
  doWaiKaiAction(s, DEFAULT_LABELS.waiKai);
  return true;
}

function doWaiKaiAction(s: FighterMcState, label: string): void {
  const fighter = s._fighter;
  if (!s._mc.checkFrame(label) || !fighter.getCtrler().hasNextForm()) return;
  if (!fighter.useQi(GameConfig.WAN_KAI_QI)) return;
  beginStroke(s, label, true);
  fighter.actionState = FighterActionState.WAN_KAI_ING;
  doAction(s, label);
  fighter.isAllowBeHit = false;
}
