import { BaseGameSprite } from '../BaseGameSprite';
import type { IGameSprite } from '../IGameSprite';
import { MoveTargetParamVO } from '../MoveTargetParamVO';
import type { CarryParams } from '../script/ScriptOps';
import type { FighterMcState } from './FighterMcState';

/** The target follows a point of this fighter's own movie, until it is let go. */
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

/** One step of the carry, once everybody has taken his own. */
export function renderMoveTarget(s: FighterMcState): void {
  const carry = s._moveTargetParam;
  const target = carry?.target;
  if (!carry || !target) return;
  if (target instanceof BaseGameSprite && target.isThrown) {
    s._moveTargetParam = null;
    return;
  }
  let { x, y } = carry;
  if (carry.followMcName !== null) {
    const child = s._mc.getChildByName(carry.followMcName);
    if (!child) return;
    x = s._fighter.x + child.x * s._fighter.direct;
    y = s._fighter.y + child.y;
  }
  if (target instanceof BaseGameSprite) target.catchFall();
  if (!carry.speed) {
    target.setx(x);
    target.sety(y);
  } else if (carry.speed.x > 0) {
    target.setx(near(target.getx(), x, carry.speed.x));
    lift(target, y, carry.speed.y);
  }
  if (target instanceof BaseGameSprite) target.updatePosition();
}

/** One step towards a place, or none from where the next one would lead past it. */
const near = (at: number, to: number, step: number): number =>
  Math.abs(to - at) > step ? at + Math.sign(to - at) * step : at;

function lift(target: IGameSprite, to: number, step: number): void {
  const at = target.gety();
  if (target instanceof BaseGameSprite) {
    target.setVecY(near(at, to, step) - at);
    target.setDampingY(1);
  } else {
    target.sety(near(at, to, step));
  }
}
