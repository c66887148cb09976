import { GameConfig } from '../../content/GameConfig';
import { clamp } from '../../engine/clamp';
import type { Rectangle } from '../../engine/Rectangle';
import { FighterActionState } from '../FighterActionState';
import { FighterLabel } from '../FighterLabel';
import { fightWorld } from '../FightWorld';
import type { HitVO } from '../HitVO';
import type { IGameSprite } from '../IGameSprite';
import { dieIfOutOfHealth } from './death';
import type { FighterMcState } from './FighterMcState';
import { renderBeHitGap } from './hitGap';
import { idle } from './moves';
import { armWhileGuarding } from './slots';

export function doDefense(s: FighterMcState): void {
  if (s._action.isDefensing) return;
  const fighter = s._fighter;
  fighter.actionState = FighterActionState.DEFENCE_ING;
  fighter.setDamping(fighter.speed, fighter.speed);
  beginGuard(s);
}

/** Raises the guard. It stops hits once a tick finds its button held, or at once shortly after another move. */
function beginGuard(s: FighterMcState, isEffective = s._justDefenseFrame > 0): void {
  s._action.clearAction();
  s._action.clearState();
  s._action.isDefensing = true;
  armWhileGuarding(s);
  raiseGuard(s, isEffective);
}

function raiseGuard(s: FighterMcState, isEffective: boolean): void {
  s._isDefense = isEffective;
  s._defenseFrameDelay = 1;
  s._mc.goFrame(FighterLabel.GUARD, true, 3);
}

/** Turns the guard when the opposite direction is held. */
export function renderDefense(s: FighterMcState): void {
  renderBeHitGap(s);
  const { direct } = s._fighter;
  if (direct > 0 && s._actionCtrler?.moveLEFT()) turnGuard(s, -1);
  if (direct < 0 && s._actionCtrler?.moveRIGHT()) turnGuard(s, 1);
}

function turnGuard(s: FighterMcState, direct: number): void {
  s._fighter.direct = direct;
  // A guard that has just been hit stays effective while it turns.
  if (s._action.isDefenseHiting) raiseGuard(s, true);
  else beginGuard(s);
}

export function renderDefenseAnimate(s: FighterMcState): void {
  if (s._action.isDefenseHiting) return;
  if (--s._defenseFrameDelay > 0) return;
  const ctrl = s._actionCtrler;
  if (ctrl?.enabled() && ctrl.defense()) {
    s._isDefense = true;
    return;
  }
  if (s._defenseFrameDelay > -GameConfig.DEFENSE_LINGER_FRAME) return;
  s._action.isDefensing = false;
  s._mc.goFrame(FighterLabel.GUARD_END, false, 0, { call: () => idle(s), delay: 1 });
}

/** Whether a hit ignores the guard. Throws always do, other hits when the guard faces away from their owner. */
export function isGuardBeaten({ _fighter }: FighterMcState, hit: HitVO): boolean {
  return hit.isCatch() || (hit.checkDirect && hit.owner !== null && checkDefDirect(_fighter, hit.owner));
}

function checkDefDirect(fighter: IGameSprite, owner: IGameSprite): boolean {
  if (fighter.getx() < owner.getx() - 5) return fighter.getdirect() < 0 && owner.getdirect() < 0;
  if (fighter.getx() > owner.getx() + 5) return fighter.getdirect() > 0 && owner.getdirect() > 0;
  return false;
}

/** Takes a hit on the guard, for a little health and some energy. Returns false when the hit kills. */
export function doDefenseHit(s: FighterMcState, hit: HitVO, contact: Rectangle): boolean {
  const fighter = s._fighter;
  const damage = hit.getDamage();
  fighter.loseHp(damage * GameConfig.DEFENSE_LOSE_HP_RATE);
  if (dieIfOutOfHealth(s)) return false;
  fighter.defenseHit = hit;
  const { DEFENSE_ENERGY_BREAK, DEFENSE_ENERGY_MAX, DEFENSE_DAMAGE_PER_ENERGY } = GameConfig;
  const cost = hit.isBreakDef
    ? DEFENSE_ENERGY_BREAK
    : Math.min(DEFENSE_ENERGY_MAX, damage / DEFENSE_DAMAGE_PER_ENERGY);
  const holds = fighter.hasEnergy(cost);
  fighter.useEnergy(cost);
  if (!holds) return doBreakDefense(s, hit, contact);
  fighter.isAllowBeHit = false;
  // The guard was just being lowered.
  if (!s._action.isDefensing) beginGuard(s, true);
  s._action.isDefenseHiting = true;
  if (hit.knocksAway) {
    s._beHitGap = GameConfig.DEFENSE_GAP_FRAME_DOWN;
    s._defenseHoldFrame = GameConfig.DEFENSE_HOLD_FRAME_DOWN;
  } else {
    s._beHitGap = GameConfig.DEFENSE_GAP_FRAME;
    const { DEFENSE_HOLD_FRAME_MIN: min, DEFENSE_HOLD_FRAME_MAX: max } = GameConfig;
    s._defenseHoldFrame = clamp(hit.hurtTime * GameConfig.DEFENSE_HOLD_FRAME_PER_MS, min, max);
  }
  fighter.setVelocity(hit.hitx * hit.direct, 0);
  fighter.setDamping(GameConfig.DEFENSE_DAMPING_X, 0);
  fightWorld().effects.doDefenseEffect(hit, contact, fighter.defenseType);
  return true;
}

/** Breaks the guard for lack of energy: a long stun follows. Returns false when the hit kills. */
function doBreakDefense(s: FighterMcState, hit: HitVO, contact: Rectangle): boolean {
  const fighter = s._fighter;
  fighter.loseHp(hit.getDamage() / GameConfig.BREAK_DEF_DAMAGE_DIVISOR);
  if (dieIfOutOfHealth(s)) return false;
  s._beHitGap = hit.knocksAway ? GameConfig.BREAK_DEF_DOWN_GAP_FRAME : GameConfig.BREAK_DEF_GAP_FRAME;
  fighter.isAllowBeHit = false;
  fighter.energyOverLoad = false;
  s._isDefense = false;
  s._action.clearState();
  s._action.isHurting = true;
  s._hurtHoldFrame = GameConfig.BREAK_DEF_HOLD_FRAME;
  s._heldBy = null;
  s._mc.playHurt();
  fighter.actionState = FighterActionState.HURT_ING;
  const { BREAK_DEF_SPEED_MIN, BREAK_DEF_SPEED_MAX } = GameConfig;
  fighter.setVelocity(clamp(hit.hitx, BREAK_DEF_SPEED_MIN, BREAK_DEF_SPEED_MAX) * hit.direct, 0);
  fighter.setDamping(GameConfig.HURT_DAMPING_X, 0);
  const effects = fightWorld().effects;
  effects.doDefenseEffect(hit, contact, fighter.defenseType);
  const { x, y, width, height } = contact;
  effects.doEffectById('break_def', x + width / 2, y + height / 2, fighter.direct);
  return true;
}

/** Keeps the guard up after a hit until the fighter has stopped sliding. */
export function renderDefensHiting(s: FighterMcState): void {
  renderBeHitGap(s);
  if (s._defenseHoldFrame > 0) s._defenseHoldFrame--;
  else if (s._fighter.getVecX() === 0) s._action.isDefenseHiting = false;
}
