import { FighterActionState } from '../FighterActionState';
import { FighterEvent } from '../FighterEvent';
import { FighterEventDispatcher } from '../FighterEventDispatcher';
import { FighterLabel } from '../FighterLabel';
import type { FighterQueries, IFighterActionCtrl } from '../IFighterActionCtrl';
import { doCatch } from './catch';
import { doDash, doDashAir } from './dash';
import { type FighterMcState, takesInput } from './FighterMcState';
import { fall } from './fall';
import { doGhostJump, doGhostJumpDown, doGhostStep } from './ghostStep';
import { doDefense, renderDefense } from './guard';
import { doAirJump, doAirMove, doJump, doJumpDown, touchFloor } from './jumps';
import { doAirAttack, doAirBisha, doAirSkill, doAttack, doBisha, doSkill, idle } from './moves';
import type { SlotName } from './slots';
import { doMove, renderMoving } from './walk';

/** An input that starts a move: its query, the slot that must be armed, and the function that starts the move. */
interface Row {
  readonly query: keyof FighterQueries;
  readonly slot: SlotName;
  start(s: FighterMcState, label: string): void;
}

/** Most slots have the same name as their query. */
const row = (query: Row['query'], start: Row['start'], slot = query as SlotName): Row => ({
  query,
  slot,
  start,
});

const CATCHES = [row('catch1', doCatch), row('catch2', doCatch)];

/** By priority: the first move that starts clears the slots of all others. */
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

const MOVEMENTS = [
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
    const label = s._action[slot];
    if (label !== null && ctrl[query]()) start(s, label);
  }
}

export function renderFloorAction(s: FighterMcState): void {
  if (!s._isTouchFloor) touchFloor(s);
  const ctrl = s._actionCtrler;
  if (!ctrl || !takesInput(s)) {
    const label = s._mc.currentFrameName;
    if (label === FighterLabel.WALK || label === FighterLabel.GUARD) idle(s);
    return;
  }
  renderAssist(s, ctrl);
  tryRows(s, ctrl, CATCHES);
  tryRows(s, ctrl, GROUND_MOVES);
  tryRows(s, ctrl, MOVEMENTS);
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
  if (!ctrl || !takesInput(s)) return;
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
  if (fighter.fzqi < fighter.fzqiMax || !mayCall(s) || !ctrl.assist()) return;
  fighter.fzqi = 0;
  FighterEventDispatcher.dispatchEvent(fighter, FighterEvent.ADD_ASSISTER);
}

/**
 * Whether the fighter can call the assist: while standing, walking or guarding. Some fighters counter hits while they
 * stand, so their state is `HURT_ACT_ING` although they are in no move.
 */
function mayCall({ _fighter: { actionState }, _doingAction }: FighterMcState): boolean {
  const { DEFENCE_ING, HURT_ACT_ING, NORMAL } = FighterActionState;
  if (actionState === HURT_ACT_ING) return _doingAction === null;
  return actionState === NORMAL || actionState === DEFENCE_ING;
}
