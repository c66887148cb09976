import { Log } from '../../engine/Log';
import type { Rectangle } from '../../engine/Rectangle';
import { GameConfig } from '../../fight/GameConfig';
import { HitType } from '../../fight/HitType';
import { BaseGameSprite } from '../../foundation/BaseGameSprite';
import type { IGameSprite } from '../../foundation/IGameSprite';
import { FighterActionState } from '../FighterActionState';
import { FighterEvent } from '../FighterEvent';
import { FighterEventDispatcher } from '../FighterEventDispatcher';
import { FighterVoice } from '../FighterVoiceCtrler';
import { fightWorld } from '../FightWorld';
import type { HitVO } from '../HitVO';
import { testDeath } from './death';
import type { FighterMcState } from './FighterMcState';
import { renderBeHitGap } from './hitGap';
import { doAction, idle, leaveMove } from './moves';

const KNOCKED_AWAY = 1;

/** What becomes of a hit that has reached the fighter. */
export function beHit(s: FighterMcState, hit: HitVO, contact: Rectangle): void {
  if (s._action.hurtAction !== null) {
    doAction(s, s._action.hurtAction);
    return;
  }
  Log.info('beHit ', hit.id);
  const fighter = s._fighter;
  pushBackCorneringOwner(fighter, hit);
  if (s._isDefense) {
    const beaten =
      hit.isCatch() || (hit.checkDirect && hit.owner !== null && checkDefDirect(fighter, hit.owner));
    if (beaten) doHurt(s, hit, contact);
    else doDefenseHit(s, hit, contact);
  } else if (fighter.isSteelBody && fighter.isAlive) {
    doSteelHurt(s, hit, contact);
  } else {
    doHurt(s, hit, contact);
  }
}

/** An attacker who has his target against the side of the stage is pushed away from it. */
function pushBackCorneringOwner(fighter: BaseGameSprite, hit: HitVO): void {
  const owner = hit.owner;
  if (!fighter.getIsTouchSide() || !(owner instanceof BaseGameSprite)) return;
  if (Math.abs(owner.x - fighter.x) >= 100) return;
  const push = -hit.hitx * owner.direct * 1.4;
  owner.setVec2(Math.max(-20, Math.min(20, push)), 0, 0.3, 0);
}

/** A guard that shows its back to an owner who faces it does not hold. */
export function checkDefDirect(fighter: IGameSprite, owner: IGameSprite): boolean {
  if (fighter.getx() < owner.getx() - 5) return fighter.getdirect() < 0 && owner.getdirect() < 0;
  if (fighter.getx() > owner.getx() + 5) return fighter.getdirect() > 0 && owner.getdirect() > 0;
  return false;
}

export function doHurt(s: FighterMcState, hit: HitVO, contact: Rectangle): void {
  const fighter = s._fighter;
  leaveMove(s);
  fighter.hurtHit = hit;
  fighter.loseHp(hit.getDamage());
  testDeath(s);
  s._beHitGap = GameConfig.HURT_GAP_FRAME;
  fighter.isAllowBeHit = false;
  fighter.isApplyG = true;
  s._isDefense = false;
  const vx = hit.hitx * facingOf(hit);
  let vy = hit.hity;
  if (fighter.isInAir) {
    if (vy <= 0) vy -= GameConfig.HURT_Y_ADD_INAIR;
  } else if (vy < 0) {
    vy -= GameConfig.HURT_Y_ADD;
    s._isTouchFloor = false;
  }
  s._action.clearState();
  if (hit.hurtType === KNOCKED_AWAY) flyAway(s, vx, vy);
  else stagger(s, hit, vx, vy);
  fightWorld().effects.doHitEffect(hit, contact, fighter);
  s._isFalling = false;
}

function stagger(s: FighterMcState, hit: HitVO, vx: number, vy: number): void {
  const fighter = s._fighter;
  s._action.isHurting = true;
  const hurtTime = Math.min(hit.hurtTime, GameConfig.HURT_TIME_MAX);
  const frames = Math.floor((hurtTime / 1000) * 30 + 0.5) + GameConfig.HURT_FRAME_OFFSET;
  s._hurtHoldFrame = Math.max(4, frames);
  if (hit.hitType === HitType.CATCH) s._mc.goFrame('被打', false);
  else s._mc.goFrame('被打', true, 7);
  fighter.actionState = FighterActionState.HURT_ING;
  fighter.setVelocity(vx, vy);
  fighter.setDamping(GameConfig.HURT_DAMPING_X, GameConfig.HURT_DAMPING_Y);
  if (fighter.isAlive && HitType.isHeavy(hit.hitType)) cry(s, FighterVoice.HURT);
}

function flyAway(s: FighterMcState, vx: number, vy: number): void {
  s._action.isHurtFlying = true;
  s._fighter.actionState = FighterActionState.HURT_FLYING;
  s._hurtDownFrame = 0;
  s._mc.playHurtFly(vx, vy);
  cry(s, s._fighter.isAlive ? FighterVoice.HURT_FLY : FighterVoice.DIE);
}

function cry(s: FighterMcState, slot: number): void {
  s._fighter.getCtrler().getVoiceCtrl().playVoice(slot, s._fighter.clipName);
}

/** Armour: the blow costs less and breaks nothing off. Only super armour holds against everything. */
function doSteelHurt(s: FighterMcState, hit: HitVO, contact: Rectangle): void {
  const fighter = s._fighter;
  const isSuper = fighter.isSuperSteelBody;
  if (!isSuper && (fighter.energyOverLoad || hit.isBisha() || hit.isCatch())) {
    doHurt(s, hit, contact);
    return;
  }
  const damage = hit.getDamage();
  fighter.hurtHit = hit;
  fighter.loseHp(damage * (isSuper ? 0.3 : 0.65));
  if (testDeath(s)) {
    doHurt(s, hit, contact);
    return;
  }
  s._beHitGap = hit.hurtType === KNOCKED_AWAY ? 10 : GameConfig.HURT_GAP_FRAME;
  fighter.useEnergy(damage * (isSuper ? 0.2 : hit.isBreakDef ? 1 : 0.4));
  fighter.isAllowBeHit = false;
  if (!isSuper) {
    const force = hit.isBreakDef ? 2 : 1;
    const [dx, dy] = [Math.abs(hit.hitx) * 0.1, Math.abs(hit.hity) * 0.1];
    fighter.setVec2(hit.hitx * facingOf(hit) * force, hit.hity * force, dx, dy);
  }
  fightWorld().effects.doSteelHitEffect(hit, contact, fighter);
}

function doDefenseHit(s: FighterMcState, hit: HitVO, contact: Rectangle): void {
  const fighter = s._fighter;
  const damage = hit.getDamage();
  fighter.loseHp(damage * GameConfig.DEFENSE_LOSE_HP_RATE);
  if (testDeath(s)) {
    doHurt(s, hit, contact);
    return;
  }
  fighter.defenseHit = hit;
  const cost = hit.isBreakDef ? 90 : Math.min(50, damage / 5);
  const holds = fighter.hasEnergy(cost);
  fighter.useEnergy(cost);
  if (!holds) {
    doBreakDefense(s, hit, contact);
    return;
  }
  fighter.isAllowBeHit = false;
  s._action.isDefenseHiting = true;
  if (hit.hurtType === KNOCKED_AWAY) {
    s._beHitGap = GameConfig.DEFENSE_GAP_FRAME_DOWN;
    s._defenseHoldFrame = GameConfig.DEFENSE_HOLD_FRAME_DOWN;
  } else {
    s._beHitGap = GameConfig.DEFENSE_GAP_FRAME;
    const { DEFENSE_HOLD_FRAME_MIN: min, DEFENSE_HOLD_FRAME_MAX: max } = GameConfig;
    s._defenseHoldFrame = Math.max(min, Math.min(max, hit.hurtTime * 0.006));
  }
  fighter.setVelocity(hit.hitx * facingOf(hit), 0);
  fighter.setDamping(GameConfig.DEFENSE_DAMPING_X, 0);
  fightWorld().effects.doDefenseEffect(hit, contact, fighter.defenseType);
}

function doBreakDefense(s: FighterMcState, hit: HitVO, contact: Rectangle): void {
  const fighter = s._fighter;
  fighter.loseHp(hit.getDamage() / 10);
  if (testDeath(s)) {
    doHurt(s, hit, contact);
    return;
  }
  s._beHitGap =
    hit.hurtType === KNOCKED_AWAY ? GameConfig.BREAK_DEF_DOWN_GAP_FRAME : GameConfig.BREAK_DEF_GAP_FRAME;
  fighter.isAllowBeHit = false;
  fighter.energyOverLoad = false;
  s._isDefense = false;
  s._action.clearState();
  s._action.isHurting = true;
  s._hurtHoldFrame = GameConfig.BREAK_DEF_HOLD_FRAME;
  s._mc.goFrame('被打', true, 7);
  fighter.actionState = FighterActionState.HURT_ING;
  fighter.setVelocity(Math.max(5, Math.min(10, hit.hitx)) * facingOf(hit), 0);
  fighter.setDamping(GameConfig.HURT_DAMPING_X, 0);
  const effects = fightWorld().effects;
  effects.doDefenseEffect(hit, contact, fighter.defenseType);
  const { x, y, width, height } = contact;
  effects.doEffectById('break_def', x + width / 2, y + height / 2, fighter.direct);
}

function facingOf(hit: HitVO): number {
  return hit.owner ? hit.owner.getdirect() : 1;
}

/** The way out of a combo: for half a bar of energy and one of qi, while the combo is not too far gone. */
export function renderHurt(s: FighterMcState): void {
  const fighter = s._fighter;
  if (!fighter.isAlive || !s._actionCtrler?.specailSkill()) return;
  if (!fighter.hasEnergy(50) || fighter.qi < 100) return;
  if (fighter.getLastHurtHitVO()?.isBisha() || fighter.hurtBreakHit() || fighter.currentHurtDamage() > 210)
    return;
  fighter.useQi(100);
  fighter.useEnergy(100);
  if (fighter.data?.comicType === 1) fighter.replaceSkill();
  else fighter.energyExplode();
  FighterEventDispatcher.dispatchEvent(fighter, FighterEvent.HURT_RESUME);
}

export function renderHurtAnimate(s: FighterMcState): void {
  renderBeHitGap(s);
  if (--s._hurtHoldFrame > 0) return;
  const fighter = s._fighter;
  if (fighter.isAlive) {
    hurtResume(s);
    return;
  }
  s._action.clearState();
  if (fighter.isInAir) {
    const { x, y } = fighter.getVec2();
    hurtFly(s, x, y);
  } else {
    s._mc.playHurtDown();
  }
  cry(s, FighterVoice.DIE);
}

function hurtResume(s: FighterMcState): void {
  if (!s._fighter.isInAir) s._isTouchFloor = true;
  idle(s);
  FighterEventDispatcher.dispatchEvent(s._fighter, FighterEvent.HURT_RESUME);
}

export function renderDefensHiting(s: FighterMcState): void {
  renderBeHitGap(s);
  if (s._defenseHoldFrame > 0) s._defenseHoldFrame--;
  else if (s._fighter.getVecX() === 0) s._action.isDefenseHiting = false;
}

/** A move that throws its own fighter. */
export function hurtFly(s: FighterMcState, vx: number, vy: number): void {
  s._mc.playHurtFly(vx * s._fighter.direct, vy, false);
  s._action.isHurtFlying = true;
  s._fighter.actionState = FighterActionState.HURT_FLYING;
  s._hurtDownFrame = 0;
  s._isFalling = false;
}
