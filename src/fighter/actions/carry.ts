import { BaseGameSprite } from '../BaseGameSprite';
import { MoveTargetParamVO } from '../MoveTargetParamVO';
import type { CarryParams } from '../script/ScriptOps';
import type { FighterMcState } from './FighterMcState';

/** Lets the target follow a point of this fighter's movie. Without `params` the target is released. */
export function moveTarget(s: FighterMcState, params: CarryParams | null = null): void {
  if (!params) {
    s._moveTargetParam?.clear();
    s._moveTargetParam = null;
    return;
  }
  const carry = new MoveTargetParamVO(params);
  carry.setTarget(s._fighter.getCurrentTarget());
  s._moveTargetParam = carry;
}

/** Moves the carried target by one frame, after all sprites have stepped. */
export function renderMoveTarget(s: FighterMcState): void {
  const carry = s._moveTargetParam;
  const target = carry?.target;
  if (!carry || !target) return;
  const body = target instanceof BaseGameSprite ? target : null;
  if (body?.isThrown) {
    s._moveTargetParam = null;
    return;
  }
  const { followMcName, speed } = carry;
  let { x, y } = carry;
  if (followMcName !== null) {
    const child = s._mc.getChildByName(followMcName);
    if (!child) return;
    x = s._fighter.x + child.x * s._fighter.direct;
    y = s._fighter.y + child.y;
  }
  if (speed && speed.x <= 0) return;
  body?.catchFall();
  target.setx(speed ? near(target.getx(), x, speed.x) : x);
  const height = speed ? near(target.gety(), y, speed.y) : y;
  if (speed && body) {
    body.setVecY(height - body.y);
    body.setDampingY(1);
  } else target.sety(height);
  body?.updatePosition();
}

/** Returns the position after one step from `at` towards `to`. Within one step of `to` the position stays as it is. */
const near = (at: number, to: number, step: number): number =>
  Math.abs(to - at) > step ? at + Math.sign(to - at) * step : at;
