import type { BaseGameSprite } from './BaseGameSprite';
import type { FighterEffectCtrl } from './FighterEffectCtrl';
import type { FighterHitModel } from './FighterHitModel';
import type { FighterMain } from './FighterMain';
import type { IGameSprite } from './IGameSprite';
import type { Stroke } from './Stroke';

/** Whoever looses projectiles and attack animations: a fighter, or an assist for the fighter who called it. */
export interface AttackOwner extends BaseGameSprite {
  /** The fighter who gains by the hits. */
  getOwnerFighter(): FighterMain | null;
  getHitModel(): FighterHitModel | null;
  getEffectCtrl(): FighterEffectCtrl;
  justHit(hitId: string): boolean;
  /** Changes whenever a move of the owner starts or ends. */
  readonly moveSerial: number;
  /** What he strikes with now; his shots and attack animations take it along. */
  readonly stroke: Stroke | null;
}

/** Whose blow it is that a fighter, a shot, an attack animation or an assist deals. */
export function fighterBehind(sprite: IGameSprite | null): FighterMain | null {
  if (sprite === null || !('getOwnerFighter' in sprite)) return null;
  return (sprite as Pick<AttackOwner, 'getOwnerFighter'>).getOwnerFighter();
}

export function isAttackOwner(sprite: IGameSprite | null): sprite is AttackOwner {
  return sprite !== null && 'moveSerial' in sprite;
}
