import { MivraClip } from '../foundation/MivraClip';
import { isAttackOwner } from './AttackOwner';
import type { BaseGameSprite } from './BaseGameSprite';
import { FighterEventDispatcher } from './FighterEventDispatcher';
import type { HitVO } from './HitVO';

/** A request to the fight: the child clip that leaves its movie, and the hit it strikes with. */
export interface SpawnRequest {
  readonly mc: MivraClip;
  readonly hitVO: HitVO | null;
}

/**
 * Hands a child of the clip's current frame over to the fight. A child that stands on another frame is waited for, for
 * as long as the move that calls it; one that no frame holds is not.
 */
export function spawnChild(
  sender: BaseGameSprite,
  clip: MivraClip,
  type: string,
  childName: string,
  params: object | null,
  findHit: (childName: string) => HitVO | null,
): MivraClip | null {
  const child = clip.getChildMovie(childName);
  if (child instanceof MivraClip) {
    // Scripts are data that every fight shares: their option bags stay as they are.
    const request: SpawnRequest = { ...params, mc: child, hitVO: findHit(childName) };
    FighterEventDispatcher.dispatchEvent(sender, type, request);
    return child;
  }
  if (!child && clip.everShows(childName)) {
    const move = moveOf(sender);
    const again = () => {
      if (clip.parent && moveOf(sender) === move) spawnChild(sender, clip, type, childName, params, findHit);
    };
    sender.setAnimateFrameOut(again, 1);
  }
  return null;
}

/** An attack animation has only one. */
const moveOf = (sender: BaseGameSprite) => (isAttackOwner(sender) ? sender.moveSerial : 0);
