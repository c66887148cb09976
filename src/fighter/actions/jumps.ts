import { GameConfig } from '../../content/GameConfig';
import { FighterActionState } from '../FighterActionState';
import { DEFAULT_LABELS, FighterLabel } from '../FighterLabel';
import { fightWorld } from '../FightWorld';
import { isDying } from './death';
import type { FighterMcState } from './FighterMcState';
import { armLanding, playsFreely } from './fall';
import { doAction, idle, stepOutOfMove } from './moves';
import { arm, setAirAllAct } from './slots';

/** A rising fighter shows the top of the jump once the speed is below this share of `jumpPower`. */
const TOP_SPEED_SHARE = 0.35;

export function doJump(s: FighterMcState): void {
  if (s._action.jumpTimes <= 0) return;
  prepareJump(s);
  s._mc.goFrame(FighterLabel.TAKE_OFF, false);
  s._jumpDelayFrame = GameConfig.JUMP_DELAY_FRAME;
}

export function doAirJump(s: FighterMcState): void {
  if (s._action.jumpTimes <= 0) return;
  prepareJump(s);
  s._jumpDelayFrame = GameConfig.JUMP_DELAY_FRAME_AIR;
}

function prepareJump(s: FighterMcState): void {
  stepOutOfMove(s);
  s._action.clearAction();
  s._action.clearState();
  s._action.isJumping = true;
  s._fighter.actionState = FighterActionState.JUMP_ING;
}

export function renderJumpAnimate(s: FighterMcState): void {
  if (s._doingAction !== null) return;
  if (s._jumpDelayFrame > 0) {
    if (--s._jumpDelayFrame === 0) takeOff(s);
    return;
  }
  const fighter = s._fighter;
  if (s._mc.currentFrameCount === 2) arm(s, 'jumpQuick', DEFAULT_LABELS.jumpQuick);
  if (
    s._mc.currentFrameName !== FighterLabel.TOP &&
    fighter.getVecY() > -TOP_SPEED_SHARE * fighter.jumpPower
  ) {
    s._mc.goFrame(FighterLabel.TOP, false);
    const move = s._moveSerial;
    const mayJumpAgain = () => {
      if (s._moveSerial === move) arm(s, 'jump', DEFAULT_LABELS.jump);
    };
    fighter.setAnimateFrameOut(mayJumpAgain, 5);
  }
  if (fighter.getVecY() >= 0) {
    s._action.isJumping = false;
    s._isFalling = true;
  }
}

function takeOff(s: FighterMcState): void {
  const fighter = s._fighter;
  s._isFalling = false;
  s._action.jumpTimes--;
  s._mc.goFrame(FighterLabel.RISE, false);
  fighter.jump();
  setAirAllAct(s);
  if (fighter.isInAir) s.effectCtrler.jumpAir();
  else s.effectCtrler.jump();
}

export function touchFloor(s: FighterMcState): void {
  const fighter = s._fighter;
  if (!fighter.isAlive && !isDying(s)) return;
  const label = s._action.touchFloor ?? (s._isFalling ? DEFAULT_LABELS.touchFloor : null);
  if (label === null) return;
  const followUp =
    label === DEFAULT_LABELS.touchFloor
      ? { call: () => arm(s, 'attack', DEFAULT_LABELS.attack), delay: 1 }
      : null;
  doAction(s, label, false, followUp);
  s.effectCtrler.touchFloor();
  s._action.airHitTimes = fighter.airHitTimes;
  s._action.jumpTimes = fighter.jumpTimes;
  s._isTouchFloor = true;
  s._isFalling = false;
}

/**
 * Ends a move whose clip has stopped on the ground and that nothing will continue. Otherwise the move would last for
 * ever. This happens after a landing, or when an opponent's move has stopped a leap before it left the ground.
 */
export function renderForgottenLanding(s: FighterMcState): void {
  const { _fighter: fighter, _action: action } = s;
  if (fighter.isInAir || !s._mc.isHeld) return;
  if (s._isTouchFloor) {
    if (action.touchFloor !== null && fighter.getVecY() >= 0) touchFloor(s);
    return;
  }
  if (s._doingAction === null && !playsFreely(s)) return;
  const isAwaited = (action.touchFloor ?? action.hitTarget ?? action.hurtAction) !== null;
  const isAtWork = s._moveChecks.length > 0 || fightWorld().hasAttackersOf(fighter, s._moveSerial);
  if (!isAwaited && !isAtWork) idle(s);
}

/** Drops through the raised floor that the fighter stands on. The ground line can't be left. */
export function doJumpDown(s: FighterMcState, label: string): void {
  const fighter = s._fighter;
  if (fighter.isTouchBottom) return;
  s._action.clear();
  s._action.jumpTimes = 0;
  fighter.setVecY(5);
  fighter.setDamping(0, 1);
  fighter.move(0, 1);
  s._isDefense = false;
  s._mc.goFrame(label, false);
  armLanding(s);
}

export function doAirMove(s: FighterMcState): void {
  const fighter = s._fighter;
  const ctrl = s._actionCtrler;
  if (ctrl?.moveLEFT()) {
    fighter.direct = -1;
    fighter.move(-fighter.speed, 0);
  }
  if (ctrl?.moveRIGHT()) {
    fighter.direct = 1;
    fighter.move(fighter.speed, 0);
  }
}
