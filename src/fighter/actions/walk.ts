import { FighterActionState } from '../FighterActionState';
import type { FighterMcState } from './FighterMcState';
import { move } from './motion';
import { idle, stepOutOfMove } from './moves';
import { armWhileWalking } from './slots';

export function doMove(s: FighterMcState, label: string): void {
  if (s._action.isMoving) return;
  stepOutOfMove(s);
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
