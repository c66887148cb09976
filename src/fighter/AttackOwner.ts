import type { BaseGameSprite } from './BaseGameSprite';
import type { FighterEffectCtrl } from './FighterEffectCtrl';
import type { FighterHitModel } from './FighterHitModel';
import type { FighterMain } from './FighterMain';
import type { IGameSprite } from './IGameSprite';
import type { Stroke } from './Stroke';

/** A sprite that releases projectiles and attack animations, such as a fighter or an assist. */
export interface AttackOwner extends BaseGameSprite {
  /** The fighter that the hits count for. */
  getOwnerFighter(): FighterMain | null;
  getHitModel(): FighterHitModel | null;
  getEffectCtrl(): FighterEffectCtrl;
  justHit(hitId: string): boolean;
  /** Changes whenever a move of the owner starts or ends. */
  readonly moveSerial: number;
  /** The current attack (see `Stroke`). Projectiles and attack animations get it from their owner. */
  readonly stroke: Stroke | null;
}

/** Returns the fighter that a sprite attacks for, such as the one who has fired a projectile. */
export function fighterBehind(sprite: IGameSprite | null): FighterMain | null {
  if (sprite === null || !('getOwnerFighter' in sprite)) return null;
  return (sprite as Pick<AttackOwner, 'getOwnerFighter'>).getOwnerFighter();
}

export function isAttackOwner(sprite: IGameSprite | null): sprite is AttackOwner {
  return sprite !== null && 'moveSerial' in sprite;
}
