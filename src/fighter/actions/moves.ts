import { GameConfig } from '../../content/GameConfig';
import { Log } from '../../engine/Log';
import { DataGuide, GUIDE_TYPE } from '../../progress/DataGuide';
import { FighterActionState } from '../FighterActionState';
import { FighterEvent } from '../FighterEvent';
import { DEFAULT_LABELS, FighterLabel } from '../FighterLabel';
import type { FrameFollowUp } from '../FighterMC';
import { fightWorld } from '../FightWorld';
import type { FighterMcState } from './FighterMcState';
import { fall, playsFreely } from './fall';
import { setAirAllAct, setAllAct } from './slots';
import { dropSteelBody } from './steelBody';

/** Moves that complete a step of the tutorial. */
const GUIDE_STEPS: Readonly<Record<string, number>> = {
  [DEFAULT_LABELS.attack]: GUIDE_TYPE.ATTACK,
  [DEFAULT_LABELS.dash]: GUIDE_TYPE.DASH,
  [DEFAULT_LABELS.skill1]: GUIDE_TYPE.SKILL1_DOWN,
  [DEFAULT_LABELS.zhao1]: GUIDE_TYPE.ZHAO1,
  [DEFAULT_LABELS.bisha]: GUIDE_TYPE.BISHA,
  [DEFAULT_LABELS.bishaUP]: GUIDE_TYPE.BISHA_UP,
  [DEFAULT_LABELS.bishaSUPER]: GUIDE_TYPE.BISHA_DOWN,
};

/** Starts a move. The last move ends, and no other can follow until the new move's scripts arm it. */
export function doAction(
  s: FighterMcState,
  label: string | null,
  isAir = false,
  followUp: FrameFollowUp | null = null,
): void {
  if (label === null) return;
  if (DataGuide.isGuiding && label in GUIDE_STEPS) DataGuide.hitEvent(GUIDE_STEPS[label]);
  const fighter = s._fighter;
  leaveMove(s);
  fighter.setVelocity(0, 0);
  s._action.isMoving = s._action.isDefensing = s._action.isDashing = false;
  s._doingAction = label;
  s._doingAirAction = isAir ? label : null;
  s._action.clearAction();
  s._isFalling = false;
  s._isDefense = false;
  fighter.isAllowBeHit = true;
  s._justHurtResume = false;
  fighter.isCross = false;
  fighter.isApplyG = true;
  s._doActionFrame = 0;
  s._mc.goFrame(label, true, 0, followUp);
  fighter.dispatchEvent(new FighterEvent(FighterEvent.DO_ACTION));
}

/** Ends a move: the fighter stands, or falls when in the air. */
export function idle(s: FighterMcState, label: string = FighterLabel.STAND): void {
  comeToRest(s);
  if (!s._isTouchFloor && !fightWorld().checkFighterDie(s._fighter)) fall(s);
  else stand(s, label);
}

/** Plays a label without starting a move. After `idle` it is the free label, during which the fighter can act. */
export function playLabel(s: FighterMcState, label: string): void {
  if (s._doingAction === null && (s._justIdled || playsFreely(s))) {
    s._freeLabel = label;
    s._isFalling = s._action.touchFloorBreakAct = false;
    s._action.touchFloor = null;
    setAirAllAct(s);
  }
  s._mc.goFrame(label);
}

/** Ends the current move or stun and resets the fighter's state and speed. */
export function comeToRest(s: FighterMcState): void {
  const fighter = s._fighter;
  if (FighterActionState.isHurting(fighter.actionState)) s._justHurtResume = true;
  endAct(s);
  leaveMove(s);
  // A fighter who was brought back to life can die again.
  if (fighter.isAlive) s._deathAnnounced = false;
  s._doingAction = null;
  s._justDefenseFrame = 3;
  s._action.clearAction();
  s._action.clearState();
  fighter.actionState = FighterActionState.NORMAL;
  fighter.isAllowBeHit = !s._justHurtResume;
  fighter.isApplyG = true;
  fighter.isCross = false;
  fighter.hurtHit = null;
  fighter.defenseHit = null;
  fighter.clearHurtHits();
  if (fighter.mc) fighter.mc.visible = true;
  s._isDefense = false;
  s._autoDirectFrame = 0;
  fighter.setVecX(0);
  fighter.setVecY(0);
  // Slow motion that is still running does not slow what the fighter does next.
  fighter.setSpeedRate(GameConfig.SPEED_PLUS_DEFAULT);
}

function stand(s: FighterMcState, label: string): void {
  const fighter = s._fighter;
  // A round may end during a jump; a fighter who stands is no longer in the air.
  s._doingAirAction = null;
  s._isFalling = false;
  fighter.setVelocity(0, 0);
  if (label === FighterLabel.STAND) {
    s._action.jumpTimes = fighter.jumpTimes;
    s._action.airHitTimes = fighter.airHitTimes;
    setAllAct(s);
  }
  s._mc.goFrame(label);
}

/** Ends the active part of a move. The move plays on, and no other can start yet. */
export function endAct(s: FighterMcState): void {
  s._action.clearAction();
  s._fighter.actionState = FighterActionState.FREEZE;
  s._moveTargetParam = null;
}

/** Ends all that belongs to a move, however the move ends: trail, shake, armour, cut-in and checks. */
export function leaveMove(s: FighterMcState): void {
  s._moveSerial++;
  s._moveChecks = [];
  s._freeLabel = null;
  s._beHitGap = 0;
  s.effectCtrler.endShadow();
  s.effectCtrler.endShake();
  dropSteelBody(s);
  if (!s._fighter.getCtrler().isChangingForm) fightWorld().effects.endCutInOf(s._fighter);
}

/** Ends what the scripts of a free label have started, such as armour, once another label has replaced it. */
export function renderFreeLabel(s: FighterMcState): void {
  if (s._freeLabel === null || playsFreely(s)) return;
  // Kept over `leaveMove`: a guard that replaced the label may have been hit already.
  const gap = s._beHitGap;
  leaveMove(s);
  s._beHitGap = gap;
  s._fighter.isCross = false;
  s._fighter.isApplyG = true;
}

/** Ends the current move for a jump or a walk: armour, cut-in and switched-off gravity end with it. */
export function stepOutOfMove(s: FighterMcState): void {
  if (s._doingAction === null) return;
  leaveMove(s);
  s._doingAction = s._doingAirAction = null;
  s._fighter.isAllowBeHit = true;
  s._fighter.isCross = false;
  s._fighter.isApplyG = true;
}

/** Runs the checks of a move. The first one that ends the move is the last to run. */
export function renderMoveChecks(s: FighterMcState): void {
  const move = s._moveSerial;
  for (const check of s._moveChecks) {
    check();
    if (s._moveSerial !== move) return;
  }
}

/** Starts a new stroke: all hits from now on belong to the move that a button has just started. */
export function beginStroke(s: FighterMcState, move: string, isSuper = false): void {
  s._fighter.stroke = { isSuper, move };
}

export function doAttack(s: FighterMcState, label: string): void {
  beginStroke(s, label);
  doAction(s, label);
  s._fighter.actionState = FighterActionState.ATTACK_ING;
}

export function doSkill(s: FighterMcState, label: string): void {
  beginStroke(s, label);
  doAction(s, label);
  s._fighter.actionState = FighterActionState.SKILL_ING;
}

export function doBisha(s: FighterMcState, label: string, qi: number, isSuper = false): void {
  if (!s._fighter.useQi(qi)) {
    Log.info('qi isnot enough');
    return;
  }
  beginStroke(s, label, true);
  s._fighter.actionState = isSuper ? FighterActionState.BISHA_SUPER_ING : FighterActionState.BISHA_ING;
  doAction(s, label);
}

/** Whether an air attack can start. Each jump allows `airHitTimes` of them, and any that follow on a move. */
function mayHitInAir(s: FighterMcState): boolean {
  return s._doingAction !== null || s._action.airHitTimes > 0;
}

export function doAirAttack(s: FighterMcState, label: string): void {
  if (!mayHitInAir(s)) return;
  s._action.airHitTimes--;
  s._action.jumpTimes = 0;
  beginStroke(s, label);
  doAction(s, label, true);
  s._fighter.actionState = FighterActionState.ATTACK_ING;
}

export function doAirSkill(s: FighterMcState, label: string): void {
  if (!mayHitInAir(s)) return;
  s._action.airHitTimes = 0;
  s._action.jumpTimes = 0;
  beginStroke(s, label);
  doAction(s, label, true);
  s._fighter.actionState = FighterActionState.SKILL_ING;
}

export function doAirBisha(s: FighterMcState, label: string, qi: number): void {
  if (!mayHitInAir(s) || !s._fighter.useQi(qi)) return;
  s._action.airHitTimes = 0;
  beginStroke(s, label, true);
  s._fighter.actionState = FighterActionState.BISHA_ING;
  doAction(s, label, true);
}
