import { GameConfig } from '../../content/GameConfig';
import { HitType } from '../../content/HitType';
import { clamp } from '../../engine/clamp';
import { Log } from '../../engine/Log';
import type { Rectangle } from '../../engine/Rectangle';
import { fighterBehind } from '../AttackOwner';
import { BaseGameSprite } from '../BaseGameSprite';
import { FighterActionState } from '../FighterActionState';
import { FighterEvent } from '../FighterEvent';
import { FighterEventDispatcher } from '../FighterEventDispatcher';
import { FighterLabel } from '../FighterLabel';
import { FighterVoice } from '../FighterVoiceCtrler';
import { fightWorld } from '../FightWorld';
import type { HitVO } from '../HitVO';
import { type Stroke, strokeOf } from '../Stroke';
import { countHit } from './combo';
import { announceDeath, dieIfOutOfHealth, isDying } from './death';
import type { FighterMcState } from './FighterMcState';
import { doDefenseHit, isGuardBeaten } from './guard';
import { renderBeHitGap } from './hitGap';
import { comeToRest, doAction, idle, leaveMove } from './moves';
import { doSteelHurt } from './steelBody';

/** A stun longer than this ends `LONG_STUN_END_TICKS` after the attacker's last attack, unless the hit has `holds`. */
const LONG_STUN_MS = 3000;
const LONG_STUN_END_TICKS = 30;
/** Longest stun of a dead fighter before the fall, in ticks. */
const DEAD_STUN_TICKS = 30;

/**
 * A cornered target can't move back, so an attacker within `distance` pixels is pushed back: at `rate` times the
 * knock-back speed of the hit, but no faster than `maxSpeed`.
 */
const CORNER = { distance: 100, rate: 1.4, maxSpeed: 20, damping: 0.3 };

/** Applies a hit to the fighter: the fighter counters, guards, resists it with armour, or is hurt. */
export function beHit(s: FighterMcState, hit: HitVO, contact: Rectangle): void {
  const fighter = s._fighter;
  if (s._action.hurtAction !== null) {
    doAction(s, s._action.hurtAction);
    s._answered = sourceOf(hit);
    s._answeredIn = s._moveSerial;
    return;
  }
  Log.info('beHit ', hit.id);
  pushBackCorneringOwner(fighter, hit);
  const isParried = s._isDefense
    ? !isGuardBeaten(s, hit) && doDefenseHit(s, hit, contact)
    : fighter.isSteelBody && fighter.isAlive && doSteelHurt(s, hit, contact);
  if (!isParried) doHurt(s, hit, contact);
}

/** Returns the attack (see `Stroke`) that a hit belongs to, or the hit itself if there is none, as for an escape. */
const sourceOf = (hit: HitVO): Stroke | HitVO => strokeOf(hit.owner) ?? hit;

/**
 * Whether the fighter has already countered the attack that this hit belongs to. The attacker's own hits then have no
 * effect until the counter is over. Projectiles and attack animations of that attack never have an effect again.
 */
export function isAnswered(s: FighterMcState, hit: HitVO): boolean {
  if (sourceOf(hit) !== s._answered) return false;
  return s._moveSerial === s._answeredIn || hit.owner !== fighterBehind(hit.owner);
}

/** Pushes the attacker back when the target is at the side of the stage and can't be pushed itself. */
function pushBackCorneringOwner(fighter: BaseGameSprite, hit: HitVO): void {
  const owner = hit.owner;
  if (!fighter.getIsTouchSide() || !(owner instanceof BaseGameSprite)) return;
  if (Math.abs(owner.x - fighter.x) >= CORNER.distance) return;
  const push = -hit.hitx * owner.direct * CORNER.rate;
  owner.setVec2(clamp(push, -CORNER.maxSpeed, CORNER.maxSpeed), 0, CORNER.damping, 0);
}

function doHurt(s: FighterMcState, hit: HitVO, contact: Rectangle): void {
  const fighter = s._fighter;
  const isLast = countHit(s, hit);
  leaveMove(s);
  fighter.hurtHit = hit;
  fighter.loseHp(hit.getDamage());
  dieIfOutOfHealth(s);
  s._beHitGap = GameConfig.HURT_GAP_FRAME;
  fighter.isAllowBeHit = false;
  fighter.isApplyG = true;
  s._isDefense = false;
  const vx = hit.hitx * hit.direct;
  let vy = hit.hity;
  if (fighter.isInAir) {
    if (vy <= 0) vy -= GameConfig.HURT_Y_ADD_INAIR;
  } else if (vy < 0) {
    vy -= GameConfig.HURT_Y_ADD;
    s._isTouchFloor = false;
  }
  s._action.clearState();
  if (hit.knocksAway) flyAway(s, vx, vy);
  else if (isLast) {
    const { x, y } = GameConfig.COMBO_END_SPEED;
    flyAway(s, Math.max(hit.hitx, x) * hit.direct, Math.min(vy, y));
  } else stagger(s, hit, vx, vy);
  fightWorld().effects.doHitEffect(hit, contact, fighter);
  s._isFalling = false;
}

function stagger(s: FighterMcState, hit: HitVO, vx: number, vy: number): void {
  const fighter = s._fighter;
  s._action.isHurting = true;
  const hurtTime = Math.min(hit.hurtTime, GameConfig.HURT_TIME_MAX);
  const frames = Math.round((hurtTime / 1000) * GameConfig.FPS_ANIMATE) + GameConfig.HURT_FRAME_OFFSET;
  s._hurtHoldFrame = Math.max(4, fighter.isAlive ? frames : Math.min(frames, DEAD_STUN_TICKS));
  s._heldBy = hurtTime > LONG_STUN_MS && !hit.holds ? fighterBehind(hit.owner) : null;
  s._letGoFrame = LONG_STUN_END_TICKS;
  if (hit.hitType === HitType.CATCH) s._mc.goFrame(FighterLabel.HURT, false);
  else s._mc.playHurt();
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

export function renderHurtAnimate(s: FighterMcState): void {
  renderBeHitGap(s);
  if (--s._hurtHoldFrame > 0 && !isLetGo(s)) return;
  const fighter = s._fighter;
  if (fighter.isAlive) hurtResume(s);
  else collapse(s);
}

/**
 * Handles a move that has cost its fighter the last health. The fighter falls when the move is over, or survives with 1
 * health if the round is decided by then.
 */
export function renderOwnDeath(s: FighterMcState): void {
  const fighter = s._fighter;
  if (!isDying(s) || s._doingAction !== null) return;
  if (FighterActionState.isHurting(fighter.actionState)) {
    announceDeath(s);
    return;
  }
  if (fightWorld().isRoundEnding) {
    fighter.isAlive = true;
    fighter.hp = 1;
    return;
  }
  comeToRest(s);
  announceDeath(s);
  collapse(s);
}

function collapse(s: FighterMcState): void {
  const fighter = s._fighter;
  s._action.clearState();
  if (fighter.isInAir) {
    const { x, y } = fighter.getVec2();
    hurtFly(s, x, y);
  } else {
    s._mc.playHurtDown();
  }
  cry(s, FighterVoice.DIE);
}

/** Whether a long stun ends: a second after the attacker's last attack, or as soon as the attacker is hurt. */
function isLetGo(s: FighterMcState): boolean {
  const dealer = s._heldBy;
  if (!dealer) return false;
  if (FighterActionState.isHurting(dealer.actionState)) return true;
  const isAtWork = FighterActionState.isInMove(dealer.actionState) || fightWorld().hasAttackersOf(dealer);
  if (isAtWork) s._letGoFrame = LONG_STUN_END_TICKS;
  return --s._letGoFrame <= 0;
}

function hurtResume(s: FighterMcState): void {
  if (!s._fighter.isInAir) s._isTouchFloor = true;
  idle(s);
  FighterEventDispatcher.dispatchEvent(s._fighter, FighterEvent.HURT_RESUME);
}

/** Knocks the fighter away without a hit, for moves that throw their own fighter and for a death in the air. */
export function hurtFly(s: FighterMcState, vx: number, vy: number): void {
  s._mc.playHurtFly(vx * s._fighter.direct, vy, false);
  s._action.isHurtFlying = true;
  s._fighter.actionState = FighterActionState.HURT_FLYING;
  s._hurtDownFrame = 0;
  s._isFalling = false;
}
