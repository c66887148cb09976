import type { IGameSprite } from './IGameSprite';

/** One attack, from the press of a button on: the move, its automatic follow-ups, projectiles and attack animations. */
export interface Stroke {
  readonly isSuper: boolean;
  /** The label that the button has started; empty for the attack of an assist. */
  readonly move: string;
}

/** Returns the stroke that the hits of a sprite belong to. */
export function strokeOf(sprite: IGameSprite | null): Stroke | null {
  return sprite !== null && 'stroke' in sprite ? (sprite.stroke as Stroke | null) : null;
}
