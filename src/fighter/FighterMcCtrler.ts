import { GameConfig } from '../content/GameConfig';
import type { Display } from '../engine/Display';
import { Log } from '../engine/Log';
import type { Rectangle } from '../engine/Rectangle';
import type { MivraClip } from '../foundation/MivraClip';
import { moveTarget, renderMoveTarget } from './actions/carry';
import { renderCombo } from './actions/combo';
import { renderCheckTargetHit } from './actions/contact';
import { dash, dashStop } from './actions/dash';
import { isDying } from './actions/death';
import { canEscape, renderHurt } from './actions/escape';
import { FighterMcState } from './actions/FighterMcState';
import { renderHurtFlying } from './actions/getUp';
import { renderGhostStep } from './actions/ghostStep';
import { renderDefense, renderDefenseAnimate, renderDefensHiting } from './actions/guard';
import { renderHiddenTarget, showTarget } from './actions/hiding';
import { renderBeHitGap } from './actions/hitGap';
import { beHit, hurtFly, isAnswered, renderHurtAnimate, renderOwnDeath } from './actions/hurt';
import { renderAirAction, renderFloorAction } from './actions/inputs';
import { renderForgottenLanding, renderJumpAnimate, touchFloor } from './actions/jumps';
import { damping, move, stopMove } from './actions/motion';
import { doAction, endAct, idle, playLabel, renderFreeLabel, renderMoveChecks } from './actions/moves';
import { arm, armGuard, armSuper, armWalk, setAirAllAct, setAllAct } from './actions/slots';
import { getAttacker } from './actions/spawn';
import { setSteelBody } from './actions/steelBody';
import { renderWanKaiCtrl } from './actions/transform';
import type { FighterAction } from './FighterAction';
import { FighterActionState } from './FighterActionState';
import type { FighterAttackerCtrler } from './FighterAttackerCtrler';
import type { FighterEffectCtrl } from './FighterEffectCtrl';
import { FighterEvent } from './FighterEvent';
import { DEFAULT_LABELS, FighterLabel } from './FighterLabel';
import type { FighterMain } from './FighterMain';
import type { FighterMC, FrameFollowUp } from './FighterMC';
import type { HitVO } from './HitVO';
import type { IFighterActionCtrl } from './IFighterActionCtrl';
import type { AttackerParams, CarryParams, FireParams, McScriptOps } from './script/ScriptOps';
import { spawnChild } from './spawnChild';

/**
 * The action state machine of one fighter: starts moves for the inputs of the controller and answers the frame scripts
 * of those moves. Its state is in `actions/FighterMcState`, and each action of a fighter is a file beside it.
 */
export class FighterMcCtrler implements McScriptOps {
  private readonly s: FighterMcState;

  constructor(private readonly _fighter: FighterMain) {
    this.s = new FighterMcState(_fighter);
  }

  set effectCtrler(effects: FighterEffectCtrl) {
    this.s.effectCtrler = effects;
  }
  get effectCtrler(): FighterEffectCtrl {
    return this.s.effectCtrler;
  }

  setActionCtrler(controller: IFighterActionCtrl): void {
    this.s._actionCtrler = controller;
  }

  /** Sets the movie of a form and lets the fighter stand. */
  setMc(mc: FighterMC): void {
    this.s._mc = mc;
    idle(this.s);
  }

  destory(): void {
    this.s._actionCtrler?.destory();
    this.s._actionCtrler = null;
    this.s._mc?.destory();
    this.s._moveTargetParam = null;
    this.s._moveChecks = [];
  }

  /** One frame of the game. */
  render(): void {
    const s = this.s;
    this.showButtons();
    s._justIdled = false;
    if (s._ghostStepIng) return;
    renderFreeLabel(s);
    renderOwnDeath(s);
    if (s._justDefenseFrame > 0) s._justDefenseFrame--;
    if (s._moveChecks.length > 0) renderMoveChecks(s);
    renderHiddenTarget(s);
    s._actionCtrler?.render();
    if (s._action.isHurtFlying) renderHurtFlying(s);
    else if (s._action.isHurting) renderHurt(s);
    else if (s._action.isDefenseHiting) renderDefense(s);
    else this.renderInput();
  }

  /** Moves a carried target. Runs after all sprites have stepped, so that the target does not slip out of its place. */
  renderMoveTarget(): void {
    if (this.s._moveTargetParam && !this.s._ghostStepIng) renderMoveTarget(this.s);
  }

  /** Tells the controller which buttons can be used. The assist button also escapes from a combo. */
  showButtons(): void {
    const fighter = this._fighter;
    const canCall = fighter.fzqi >= fighter.fzqiMax || canEscape(this.s);
    this.s._actionCtrler?.showButtons?.(fighter.qi, fighter.canTransform(), canCall);
  }

  private renderInput(): void {
    const s = this.s;
    if (!this._fighter.isAlive && !isDying(s)) return;
    renderForgottenLanding(s);
    if (s._action.hitTarget !== null) renderCheckTargetHit(s);
    if (renderWanKaiCtrl(s)) return;
    const inAirMove = s._doingAirAction !== null && !s._action.touchFloorBreakAct;
    if (this._fighter.isInAir || inAirMove) renderAirAction(s);
    else renderFloorAction(s);
  }

  /** One tick of the animation. */
  renderAnimate(): void {
    const s = this.s;
    s._justIdled = false;
    if (s._justHurtResume) {
      this._fighter.isAllowBeHit = true;
      s._justHurtResume = false;
    }
    s._mc.renderAnimate();
    s._actionCtrler?.renderAnimate();
    if (s._ghostStepIng) {
      renderGhostStep(s);
      return;
    }
    renderCombo(s);
    const action = s._action;
    if (action.isHurting) renderHurtAnimate(s);
    if (action.isDefenseHiting) renderDefensHiting(s);
    if (action.isJumping) renderJumpAnimate(s);
    if (s._doingAction !== null) s._doActionFrame++;
    if (action.isDefensing) renderDefenseAnimate(s);
    // Ends the gap after a hit on armour. A fighter who was knocked away can't be hit before getting up.
    else if (!FighterActionState.isHurting(this._fighter.actionState)) renderBeHitGap(s);
    if (s._mc.currentFrameName === FighterLabel.STAND && ++s._autoDirectFrame >= 5) {
      this._fighter.getCtrler().setDirectToTarget();
      s._autoDirectFrame = 0;
    }
  }

  getAction(): FighterAction {
    return this.s._action;
  }
  getFighterMc(): FighterMC {
    return this.s._mc;
  }
  getCurAction(): string | null {
    return this.s._doingAirAction ?? this.s._doingAction;
  }
  get isTouchFloor(): boolean {
    return this.s._isTouchFloor;
  }
  set isTouchFloor(touches: boolean) {
    this.s._isTouchFloor = touches;
  }
  /** Changes whenever a move starts or ends. */
  get moveSerial(): number {
    return this.s._moveSerial;
  }

  idle(label?: string): void {
    idle(this.s, label);
    this.s._justIdled = true;
  }
  endAct(): void {
    endAct(this.s);
  }
  beHit(hit: HitVO, contact: Rectangle): void {
    beHit(this.s, hit, contact);
  }
  isAnswered(hit: HitVO): boolean {
    return isAnswered(this.s, hit);
  }

  sayIntro(): void {
    this.pose(FighterActionState.KAI_CHANG, FighterLabel.ENTRANCE);
  }
  doWin(): void {
    Log.info('胜利');
    this.pose(FighterActionState.WIN, FighterLabel.WIN);
  }
  doLose(): void {
    this.pose(FighterActionState.LOSE, FighterLabel.LOSE);
  }
  private pose(state: number, label: string): void {
    this._fighter.actionState = state;
    this.s._mc.goFrame(label);
  }

  // Called by the scripts of a move, to arm the moves that may follow it.

  setAttack(label: string = DEFAULT_LABELS.attack): void {
    arm(this.s, 'attack', label);
  }
  setSkill1(label: string = DEFAULT_LABELS.skill1): void {
    arm(this.s, 'skill1', label);
  }
  setSkill2(label: string = DEFAULT_LABELS.skill2): void {
    arm(this.s, 'skill2', label);
  }
  setZhao1(label: string = DEFAULT_LABELS.zhao1): void {
    arm(this.s, 'zhao1', label);
  }
  setZhao2(label: string = DEFAULT_LABELS.zhao2): void {
    arm(this.s, 'zhao2', label);
  }
  setZhao3(label: string = DEFAULT_LABELS.zhao3): void {
    arm(this.s, 'zhao3', label);
  }
  setCatch1(label: string = DEFAULT_LABELS.catch1): void {
    arm(this.s, 'catch1', label);
  }
  setCatch2(label: string = DEFAULT_LABELS.catch2): void {
    arm(this.s, 'catch2', label);
  }
  setBisha(label: string = DEFAULT_LABELS.bisha, qi = GameConfig.SUPER_QI.bisha): void {
    armSuper(this.s, 'bisha', label, qi);
  }
  setBishaUP(label: string = DEFAULT_LABELS.bishaUP, qi = GameConfig.SUPER_QI.bishaUP): void {
    armSuper(this.s, 'bishaUP', label, qi);
  }
  setBishaSUPER(label: string = DEFAULT_LABELS.bishaSUPER, qi = GameConfig.SUPER_QI.bishaSUPER): void {
    armSuper(this.s, 'bishaSUPER', label, qi);
  }
  setBishaAIR(label: string = DEFAULT_LABELS.bishaAIR, qi = GameConfig.SUPER_QI.bishaAIR): void {
    armSuper(this.s, 'bishaAIR', label, qi);
  }
  setAttackAIR(label: string = DEFAULT_LABELS.attackAIR): void {
    arm(this.s, 'attackAIR', label);
  }
  setSkillAIR(label: string = DEFAULT_LABELS.skillAIR): void {
    arm(this.s, 'skillAIR', label);
  }
  setDash(label: string = DEFAULT_LABELS.dash): void {
    arm(this.s, 'dash', label);
  }
  setJump(label: string = DEFAULT_LABELS.jump): void {
    arm(this.s, 'jump', label);
  }
  setJumpQuick(label: string = DEFAULT_LABELS.jumpQuick): void {
    arm(this.s, 'jumpQuick', label);
  }
  setJumpDown(label: string = DEFAULT_LABELS.jumpDown): void {
    arm(this.s, 'jumpDown', label);
  }
  setWankai(label: string = DEFAULT_LABELS.waiKai): void {
    arm(this.s, 'waiKai', label);
  }
  setMove(): void {
    armWalk(this.s);
  }
  setMoveLeft(): void {
    this.s._action.moveLeft = FighterLabel.WALK;
  }
  setMoveRight(): void {
    this.s._action.moveRight = FighterLabel.WALK;
  }
  setDefense(): void {
    armGuard(this.s);
  }
  setTouchFloor(label: string | null = DEFAULT_LABELS.touchFloor, breakAct = true): void {
    if (arm(this.s, 'touchFloor', label)) this.s._action.touchFloorBreakAct = breakAct;
  }
  setHitTarget(checker: string, label: string): void {
    this.s._action.hitTarget = label;
    this.s._action.hitTargetChecker = checker;
  }
  setHurtAction(label: string): void {
    this.s._action.hurtAction = label;
    this._fighter.actionState = FighterActionState.HURT_ACT_ING;
  }
  setAllAct(): void {
    setAllAct(this.s);
  }
  setAirAllAct(): void {
    setAirAllAct(this.s);
  }
  ClearState(): void {
    this.s._action.clearAction();
  }
  setAirMove(on: boolean): void {
    this.s._action.airMove = on;
  }

  // Called by the scripts of a move, to move and control the fighter.

  move(vx = 0, vy = 0): void {
    move(this.s, vx, vy);
  }
  movePercent(x = 0, y = 0): void {
    move(this.s, this._fighter.speed * x, this._fighter.speed * y);
  }
  stopMove(): void {
    stopMove(this.s);
  }
  damping(dx = 0, dy = 0): void {
    damping(this.s, dx, dy);
  }
  dampingPercent(x = 0, y = 0): void {
    damping(this.s, this._fighter.speed * x, this._fighter.speed * y);
  }
  isApplyG(on: boolean): void {
    this._fighter.isApplyG = on;
  }
  dash(multiple?: number): void {
    dash(this.s, multiple);
  }
  dashStop(rate?: number): void {
    dashStop(this.s, rate);
  }
  moveTarget(carry: CarryParams | null = null): void {
    moveTarget(this.s, carry);
  }
  hurtFly(vx: number, vy: number): void {
    hurtFly(this.s, vx, vy);
  }
  setSteelBody(on: boolean, isSuper = false): void {
    setSteelBody(this.s, on, isSuper);
  }
  addQi(n: number): void {
    this._fighter.addQi(n);
  }
  /** Hides the opponent until the move and its attack animations are over, or shows the opponent again. */
  showTarget(visible: boolean): void {
    showTarget(this.s, visible);
  }
  /** Runs `check` in every frame until the move ends, also when a hit ends it. */
  onEachFrame(check: () => void): void {
    this.s._moveChecks = [...this.s._moveChecks, check];
  }

  gotoAndPlay(label: string): void {
    playLabel(this.s, label);
  }
  loop(label: string): void {
    playLabel(this.s, label);
  }
  gotoAndStop(label: string): void {
    this.s._mc.goFrame(label, false);
  }
  stop(): void {
    this.s._mc.stopRenderMainAnimate();
  }
  justHitToPlay(hitId: string, label: string, idleIfNot = false, countGuarded = false): void {
    if (this._fighter.getCtrler().justHit(hitId, countGuarded)) this.gotoAndPlay(label);
    else if (idleIfNot) this.idle();
  }

  /** Fires a child of the movie as a projectile. If the child is on a later frame, it is fired there. */
  fire(childName: string, params: FireParams | null = null): MivraClip | null {
    return this.spawn(FighterEvent.FIRE_BULLET, childName, params);
  }
  /** Releases a child of the movie as an attack animation that plays on its own. */
  addAttacker(childName: string, params: AttackerParams | null = null): MivraClip | null {
    return this.spawn(FighterEvent.ADD_ATTACKER, childName, params);
  }
  private spawn(
    type: string,
    childName: string,
    params: FireParams | AttackerParams | null,
  ): MivraClip | null {
    const mc = this.s._mc.innerClip;
    return spawnChild(this._fighter, mc, type, childName, params, (name) =>
      this._fighter.getCtrler().hitModel.getHitVOByDisplayName(name),
    );
  }
  getAttacker(childName: string, hashCode?: number): FighterAttackerCtrler | null {
    return getAttacker(this.s, childName, hashCode);
  }

  doAction(label: string | null, isAir = false, followUp: FrameFollowUp | null = null): void {
    doAction(this.s, label, isAir, followUp);
  }

  // Nothing calls these yet.

  moveMC(clip: Display, x: number, y: number): void {
    clip.position.set(x, y);
  }
  touchFloor(): void {
    touchFloor(this.s);
  }
}
