import type { IGameSprite } from './IGameSprite';

/**
 * A stroke is one whole attack: the move that a button starts, its automatic follow-ups, and the projectiles and attack
 * animations that these release. The next attack button starts a new stroke.
 */
export interface Stroke {
  readonly isSuper: boolean;
  /** The label that the button has started; empty for the attack of an assist. */
  readonly move: string;
}

/** Returns the stroke that the hits of a sprite belong to. */
export function strokeOf(sprite: IGameSprite | null): Stroke | null {
  return sprite !== null && 'stroke' in sprite ? (sprite.stroke as Stroke | null) : null;
}
