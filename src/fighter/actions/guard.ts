import { GameConfig } from '../../content/GameConfig';
import type { Rectangle } from '../../engine/Rectangle';
import { FighterActionState } from '../FighterActionState';
import { FighterLabel } from '../FighterLabel';
import { fightWorld } from '../FightWorld';
import type { HitVO } from '../HitVO';
import type { IGameSprite } from '../IGameSprite';
import { testDeath } from './death';
import type { FighterMcState } from './FighterMcState';
import { renderBeHitGap } from './hitGap';
import { idle } from './moves';
import { armWhileGuarding } from './slots';

export function doDefense(s: FighterMcState): void {
  if (s._action.isDefensing) return;
  const fighter = s._fighter;
  fighter.actionState = FighterActionState.DEFENCE_ING;
  fighter.setDamping(fighter.speed, fighter.speed);
  setDefenseAction(s, true, false);
}

/** A guard is effective once its button is seen held, at once when it follows closely on the last move. */
function setDefenseAction(s: FighterMcState, reset: boolean, keepEffective: boolean): void {
  if (reset) {
    s._action.clearAction();
    s._action.clearState();
    s._action.isDefensing = true;
    armWhileGuarding(s);
  }
  s._isDefense = keepEffective || s._justDefenseFrame > 0;
  s._defenseFrameDelay = 1;
  s._mc.goFrame(FighterLabel.GUARD, true, 3);
}

/** Holding away from the facing turns the guard around. */
export function renderDefense(s: FighterMcState, reset = true, keepEffective = false): void {
  renderBeHitGap(s);
  const fighter = s._fighter;
  if (s._actionCtrler?.moveLEFT() && fighter.direct > 0) {
    fighter.direct = -1;
    setDefenseAction(s, reset, keepEffective);
  }
  if (s._actionCtrler?.moveRIGHT() && fighter.direct < 0) {
    fighter.direct = 1;
    setDefenseAction(s, reset, keepEffective);
  }
}

export function renderDefenseAnimate(s: FighterMcState): void {
  if (s._action.isDefenseHiting) return;
  if (--s._defenseFrameDelay > 0) return;
  const ctrl = s._actionCtrler;
  if (ctrl?.enabled() && ctrl.defense()) {
    s._isDefense = true;
    return;
  }
  if (s._defenseFrameDelay > -5) return;
  s._action.isDefensing = false;
  s._mc.goFrame(FighterLabel.GUARD_END, false, 0, { call: () => idle(s), delay: 1 });
}

/** Throws go through every guard, other blows through one that shows their owner its back. */
export function isGuardBeaten({ _fighter }: FighterMcState, hit: HitVO): boolean {
  return hit.isCatch() || (hit.checkDirect && hit.owner !== null && checkDefDirect(_fighter, hit.owner));
}

function checkDefDirect(fighter: IGameSprite, owner: IGameSprite): boolean {
  if (fighter.getx() < owner.getx() - 5) return fighter.getdirect() < 0 && owner.getdirect() < 0;
  if (fighter.getx() > owner.getx() + 5) return fighter.getdirect() > 0 && owner.getdirect() > 0;
  return false;
}

/** A guarded blow costs a little health, and breath. False when it was the fighter's last. */
export function doDefenseHit(s: FighterMcState, hit: HitVO, contact: Rectangle): boolean {
  const fighter = s._fighter;
  const damage = hit.getDamage();
  fighter.loseHp(damage * GameConfig.DEFENSE_LOSE_HP_RATE);
  if (testDeath(s)) return false;
  fighter.defenseHit = hit;
  const { DEFENSE_ENERGY_BREAK, DEFENSE_ENERGY_MAX, DEFENSE_DAMAGE_PER_ENERGY } = GameConfig;
  const cost = hit.isBreakDef
    ? DEFENSE_ENERGY_BREAK
    : Math.min(DEFENSE_ENERGY_MAX, damage / DEFENSE_DAMAGE_PER_ENERGY);
  const holds = fighter.hasEnergy(cost);
  fighter.useEnergy(cost);
  if (!holds) return doBreakDefense(s, hit, contact);
  fighter.isAllowBeHit = false;
  // He was just letting it down.
  if (!s._action.isDefensing) setDefenseAction(s, true, true);
  s._action.isDefenseHiting = true;
  if (hit.knocksAway) {
    s._beHitGap = GameConfig.DEFENSE_GAP_FRAME_DOWN;
    s._defenseHoldFrame = GameConfig.DEFENSE_HOLD_FRAME_DOWN;
  } else {
    s._beHitGap = GameConfig.DEFENSE_GAP_FRAME;
    const { DEFENSE_HOLD_FRAME_MIN: min, DEFENSE_HOLD_FRAME_MAX: max } = GameConfig;
    s._defenseHoldFrame = Math.max(min, Math.min(max, hit.hurtTime * 0.006));
  }
  fighter.setVelocity(hit.hitx * hit.direct, 0);
  fighter.setDamping(GameConfig.DEFENSE_DAMPING_X, 0);
  fightWorld().effects.doDefenseEffect(hit, contact, fighter.defenseType);
  return true;
}

/** Without breath the guard breaks and leaves its fighter open for long. False when that was his end. */
function doBreakDefense(s: FighterMcState, hit: HitVO, contact: Rectangle): boolean {
  const fighter = s._fighter;
  fighter.loseHp(hit.getDamage() / 10);
  if (testDeath(s)) return false;
  s._beHitGap = hit.knocksAway ? GameConfig.BREAK_DEF_DOWN_GAP_FRAME : GameConfig.BREAK_DEF_GAP_FRAME;
  fighter.isAllowBeHit = false;
  fighter.energyOverLoad = false;
  s._isDefense = false;
  s._action.clearState();
  s._action.isHurting = true;
  s._hurtHoldFrame = GameConfig.BREAK_DEF_HOLD_FRAME;
  s._heldBy = null;
  s._mc.goFrame(FighterLabel.HURT, true, 7);
  fighter.actionState = FighterActionState.HURT_ING;
  fighter.setVelocity(Math.max(5, Math.min(10, hit.hitx)) * hit.direct, 0);
  fighter.setDamping(GameConfig.HURT_DAMPING_X, 0);
  const effects = fightWorld().effects;
  effects.doDefenseEffect(hit, contact, fighter.defenseType);
  const { x, y, width, height } = contact;
  effects.doEffectById('break_def', x + width / 2, y + height / 2, fighter.direct);
  return true;
}

/** After a guarded blow the guard stays up until its fighter has slid to a stand. */
export function renderDefensHiting(s: FighterMcState): void {
  renderBeHitGap(s);
  if (s._defenseHoldFrame > 0) s._defenseHoldFrame--;
  else if (s._fighter.getVecX() === 0) s._action.isDefenseHiting = false;
}
