import { GameConfig } from '../../content/GameConfig';
import type { Rectangle } from '../../engine/Rectangle';
import { fightWorld } from '../FightWorld';
import type { HitVO } from '../HitVO';
import { dieIfOutOfHealth } from './death';
import type { FighterMcState } from './FighterMcState';

/** Switches armour on or off. It lasts until the move ends, unless the fighter keeps it. */
export function setSteelBody(s: FighterMcState, on: boolean, isSuper = false): void {
  s._fighter.isSteelBody = on;
  s._fighter.isSuperSteelBody = on && isSuper;
  if (on) s.effectCtrler.startGlow(isSuper ? 0xffff00 : 0xffffff);
  else s.effectCtrler.endGlow();
}

export function dropSteelBody(s: FighterMcState): void {
  if (s._fighter.isSteelBody && !s._fighter.keepsSteelBody) setSteelBody(s, false);
}

/**
 * Takes a hit on armour: it costs less health and doesn't interrupt the move. Returns false when the hit kills or goes
 * through. Super moves and throws go through, and so does every hit until overdrawn energy has recovered. Super armour
 * holds against all of them.
 */
export function doSteelHurt(s: FighterMcState, hit: HitVO, contact: Rectangle): boolean {
  const fighter = s._fighter;
  const isSuper = fighter.isSuperSteelBody;
  if (!isSuper && (fighter.energyOverLoad || hit.isBisha() || hit.isCatch())) return false;
  const damage = hit.getDamage();
  const kind = isSuper ? 'superArmour' : hit.isBreakDef ? 'guardBreaker' : 'hit';
  const { health, energy } = GameConfig.ARMOUR_LOSE_RATE[kind];
  fighter.hurtHit = hit;
  fighter.loseHp(damage * health);
  if (dieIfOutOfHealth(s)) return false;
  s._beHitGap = hit.knocksAway ? GameConfig.ARMOUR_GAP_FRAME_DOWN : GameConfig.HURT_GAP_FRAME;
  fighter.useEnergy(damage * energy);
  fighter.isAllowBeHit = false;
  if (!isSuper) {
    const force = hit.isBreakDef ? 2 : 1;
    const [dx, dy] = [Math.abs(hit.hitx) * 0.1, Math.abs(hit.hity) * 0.1];
    fighter.setVec2(hit.hitx * hit.direct * force, hit.hity * force, dx, dy);
  }
  fightWorld().effects.doSteelHitEffect(hit, contact, fighter);
  return true;
}
