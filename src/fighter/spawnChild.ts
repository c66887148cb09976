import { MivraClip } from '../foundation/MivraClip';
import { isAttackOwner } from './AttackOwner';
import type { BaseGameSprite } from './BaseGameSprite';
import { FighterEventDispatcher } from './FighterEventDispatcher';
import type { HitVO } from './HitVO';

/** Asks the fight to release a child clip from its movie. `hitVO` is the hit that the clip deals. */
export interface SpawnRequest {
  readonly mc: MivraClip;
  readonly hitVO: HitVO | null;
}

/**
 * Releases a child of the clip's current frame into the fight. If the child is on another frame, this is tried again in
 * each tick until the move ends.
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
    // Copied, because `params` belongs to a table that all fights share.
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

/** The current move of the sender. An attack animation has only one. */
const moveOf = (sender: BaseGameSprite) => (isAttackOwner(sender) ? sender.moveSerial : 0);
