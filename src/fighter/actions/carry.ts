import { BaseGameSprite } from '../BaseGameSprite';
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

export function renderMoveTarget(s: FighterMcState): void {
  const carry = s._moveTargetParam;
  const target = carry?.target;
  if (!carry || !target) return;
  let { x, y } = carry;
  if (carry.followMcName !== null) {
    const child = s._mc.getChildByName(carry.followMcName);
    if (!child) return;
    x = s._fighter.x + child.x * s._fighter.direct;
    y = s._fighter.y + child.y;
  }
  const speed = carry.speed;
  if (!speed) {
    target.setx(x);
    target.sety(y);
    if (target instanceof BaseGameSprite) target.updatePosition();
    return;
  }
  if (speed.x <= 0) return;
  if (target.getx() > x + speed.x) target.setx(target.getx() - speed.x);
  else if (target.getx() < x - speed.x) target.setx(target.getx() + speed.x);
  if (target.gety() > y + speed.y) lift(target, -speed.y);
  else if (target.gety() < y - speed.y) lift(target, speed.y);
}

function lift(target: NonNullable<MoveTargetParamVO['target']>, vy: number): void {
  if (target instanceof BaseGameSprite) {
    target.setVecY(vy);
    target.setDampingY(1);
  } else {
    target.sety(target.gety() + vy);
  }
}
