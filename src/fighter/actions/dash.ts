import { GameConfig } from '../../content/GameConfig';
import { FighterActionState } from '../FighterActionState';
import type { FighterMcState } from './FighterMcState';
import { doAction } from './moves';

export function doDash(s: FighterMcState, label: string): void {
  const fighter = s._fighter;
  if (!fighter.hasEnergy(GameConfig.DASH_ENERGY, true)) return;
  fighter.useEnergy(GameConfig.DASH_ENERGY);
  if (s._actionCtrler?.moveLEFT()) fighter.direct = -1;
  if (s._actionCtrler?.moveRIGHT()) fighter.direct = 1;
  startDash(s, label);
}

/** Dashes in the air. This costs more energy and uses up the remaining jumps. */
export function doDashAir(s: FighterMcState, label: string): void {
  const fighter = s._fighter;
  if (s._action.jumpTimes < 1 || !fighter.hasEnergy(GameConfig.DASH_AIR_ENERGY, true)) return;
  fighter.useEnergy(GameConfig.DASH_AIR_ENERGY);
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

/** Called by the script of a dash: moves the fighter, who can't be hit until `dashStop`. */
export function dash(s: FighterMcState, multiple = 3): void {
  const fighter = s._fighter;
  s._action.isDashing = true;
  fighter.setVelocity(fighter.speed * multiple * fighter.direct, 0);
  fighter.isCross = true;
  fighter.isAllowBeHit = false;
}

export function dashStop(s: FighterMcState, rate = 0.5): void {
  const fighter = s._fighter;
  fighter.setDamping(Math.abs(fighter.getVecX()) * rate, 0);
  fighter.isAllowBeHit = true;
  fighter.isCross = false;
  fighter.actionState = FighterActionState.NORMAL;
  s._action.clearAction();
  s._action.isDashing = false;
}
