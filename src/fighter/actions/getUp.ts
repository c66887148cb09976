import { GameConfig } from '../../content/GameConfig';
import { FighterActionState } from '../FighterActionState';
import { FighterEvent } from '../FighterEvent';
import { FighterEventDispatcher } from '../FighterEventDispatcher';
import { FighterLabel } from '../FighterLabel';
import type { FighterMcState } from './FighterMcState';
import { doAction } from './moves';

/** Lets a fighter who was knocked away get up quickly, during the bounce or shortly after it. */
export function renderHurtFlying(s: FighterMcState): void {
  const fighter = s._fighter;
  if (!fighter.isInAir) s._isTouchFloor = true;
  if (!fighter.isAlive) return;
  if (fighter.actionState === FighterActionState.HURT_DOWN_TAN) s._hurtDownFrame = 1;
  if (s._hurtDownFrame <= 0) return;
  s._hurtDownFrame++;
  if (s._hurtDownFrame <= GameConfig.SPRING_UP_FRAME && s._actionCtrler?.dashJump()) {
    doHurtDownJump(s);
    s._hurtDownFrame = 0;
  }
}

/** Gets up quickly and slides on. This costs energy and fails after a combo of too much damage. */
function doHurtDownJump(s: FighterMcState): void {
  const fighter = s._fighter;
  const { SPRING_UP_DAMAGE_MAX, SPRING_UP_ENERGY } = GameConfig;
  if (s._doingAction === FighterLabel.SPRING_UP) return;
  if (fighter.currentHurtDamage() > SPRING_UP_DAMAGE_MAX || !fighter.hasEnergy(SPRING_UP_ENERGY)) return;
  s._mc.stopHurtFly();
  fighter.useEnergy(SPRING_UP_ENERGY);
  const vx = fighter.getVecX();
  doAction(s, FighterLabel.SPRING_UP);
  fighter.isAllowBeHit = false;
  fighter.setVelocity(vx, 0);
  fighter.setDamping(Math.abs(vx) * 0.1, 0);
  FighterEventDispatcher.dispatchEvent(fighter, FighterEvent.HURT_RESUME);
}
