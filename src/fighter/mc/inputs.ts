import type { FighterQueries, IFighterActionCtrl } from '../../control/IFighterActionCtrl';
import { FighterActionState } from '../FighterActionState';
import { FighterEvent } from '../FighterEvent';
import { FighterEventDispatcher } from '../FighterEventDispatcher';
import { doCatch, doHurtDownJump } from './closeIn';
import type { FighterMcState } from './FighterMcState';
import { doGhostJump, doGhostJumpDown, doGhostStep } from './ghostStep';
import { doDash, doDashAir, doDefense, doMove, renderDefense, renderMoving } from './ground';
import { doAirJump, doAirMove, doJump, doJumpDown, fall, touchFloor } from './jumps';
import {
  doAirAttack,
  doAirBisha,
  doAirSkill,
  doAttack,
  doBisha,
  doSkill,
  doWaiKaiAction,
  idle,
} from './moves';

type SlotAndQuery = {
  [K in keyof FighterQueries]: K;
}[keyof FighterQueries];

/** An input that starts a move: its query, the slot that must be armed, and what starts. */
interface Row {
  readonly query: SlotAndQuery;
  readonly slot: keyof FighterMcState['_action'];
  start(s: FighterMcState, label: string): void;
}

const row = (query: SlotAndQuery, start: Row['start'], slot = query as Row['slot']): Row => ({
  query,
  slot,
  start,
});

const CATCHES = [row('catch1', doCatch), row('catch2', doCatch)];

/** The first that is wanted, armed and affordable wins: its start empties all other slots. */
const GROUND_MOVES = [
  row('bishaSUPER', (s, label) => doBisha(s, label, s._action.bishaSUPERQi, true)),
  row('bishaUP', (s, label) => doBisha(s, label, s._action.bishaUPQi)),
  row('bisha', (s, label) => doBisha(s, label, s._action.bishaQi)),
  row('skill2', doSkill),
  row('skill1', doSkill),
  row('zhao3', doSkill),
  row('zhao2', doSkill),
  row('attack', doAttack),
  row('zhao1', doSkill),
];

const STEPS = [
  row('defense', doDefense),
  row('dash', doDash),
  row('moveLEFT', doMove, 'moveLeft'),
  row('moveRIGHT', doMove, 'moveRight'),
  row('jump', doJump),
  row('jumpDown', doJumpDown),
];

const AIR_MOVES = [
  row('attackAIR', doAirAttack),
  row('skillAIR', doAirSkill),
  row('bishaAIR', (s, label) => doAirBisha(s, label, s._action.bishaAIRQi)),
];

const AIR_JUMPS = [row('jump', doAirJump), row('jumpQuick', doAirJump)];
const AIR_DASH = [row('dash', doDashAir)];

function tryRows(s: FighterMcState, ctrl: IFighterActionCtrl, rows: readonly Row[]): void {
  for (const { query, slot, start } of rows) {
    const label = s._action[slot] as string | null;
    if (label !== null && ctrl[query]()) start(s, label);
  }
}

export function renderFloorAction(s: FighterMcState): void {
  if (!s._isTouchFloor) touchFloor(s);
  const ctrl = s._actionCtrler;
  if (!ctrl?.enabled()) {
    const label = s._mc.currentFrameName;
    if (label === '走' || label === '防御') idle(s);
    return;
  }
  renderAssist(s, ctrl);
  tryRows(s, ctrl, CATCHES);
  tryRows(s, ctrl, GROUND_MOVES);
  tryRows(s, ctrl, STEPS);
  if (s._action.isMoving) renderMoving(s);
  if (s._action.isDefensing) renderDefense(s);
  if (FighterActionState.allowGhostStep(s._fighter.actionState)) {
    if (ctrl.ghostStep()) doGhostStep(s);
    if (ctrl.ghostJump()) doGhostJump(s);
  }
  if (FighterActionState.isAttacking(s._fighter.actionState)) tryRows(s, ctrl, AIR_MOVES);
}

export function renderAirAction(s: FighterMcState): void {
  if (!s._action.isJumping) fall(s);
  s._isTouchFloor = false;
  const ctrl = s._actionCtrler;
  if (!ctrl?.enabled()) return;
  tryRows(s, ctrl, AIR_MOVES);
  tryRows(s, ctrl, AIR_JUMPS);
  if (FighterActionState.isAttacking(s._fighter.actionState)) tryRows(s, ctrl, GROUND_MOVES);
  tryRows(s, ctrl, AIR_DASH);
  if (s._action.airMove) doAirMove(s);
  if (ctrl.ghostJump()) doGhostJump(s);
  if (ctrl.ghostJumpDown()) doGhostJumpDown(s);
}

function renderAssist(s: FighterMcState, ctrl: IFighterActionCtrl): void {
  const fighter = s._fighter;
  const ready = fighter.fzqi >= 100;
  ctrl.showAssist?.(ready);
  const { NORMAL, DEFENCE_ING } = FighterActionState;
  if (fighter.actionState !== NORMAL && fighter.actionState !== DEFENCE_ING) return;
  if (!ready || !ctrl.assist()) return;
  fighter.fzqi = 0;
  FighterEventDispatcher.dispatchEvent(fighter, FighterEvent.ADD_ASSISTER);
}

/** True when the transformation has taken the frame's input, whether or not it began. */
export function renderWanKaiCtrl(s: FighterMcState): boolean {
  const ctrl = s._actionCtrler;
  if (!ctrl?.enabled() || !s._fighter.canTransform() || !ctrl.waiKai()) return false;
  const armed = s._action.waiKai;
  if (armed !== null) {
    doWaiKaiAction(s, armed);
    return true;
  }
  // The first frames of an attack begun with the same fingers give way to it.
  if (s._doingAction !== '砍1' || s._doActionFrame >= 2) return false;
  doWaiKaiAction(s, '万解');
  return true;
}

/** A knocked-away fighter may spring up while he bounces and shortly after. */
export function renderHurtFlying(s: FighterMcState): void {
  const fighter = s._fighter;
  if (!fighter.isInAir) s._isTouchFloor = true;
  if (!fighter.isAlive) return;
  if (fighter.actionState === FighterActionState.HURT_DOWN_TAN) s._hurtDownFrame = 1;
  if (s._hurtDownFrame <= 0) return;
  s._hurtDownFrame++;
  if (s._hurtDownFrame <= 18 && s._actionCtrler?.dashJump()) {
    doHurtDownJump(s);
    s._hurtDownFrame = 0;
  }
}
