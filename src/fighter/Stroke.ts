import type { IGameSprite } from './IGameSprite';

/** All that one press of a button strikes with: a move, what follows on it by itself, its shots and its clips. */
export interface Stroke {
  readonly isSuper: boolean;
  /** The label that the button has started, or none for a friend's attack. */
  readonly move: string;
}

/** Which stroke the blows of a fighter, a shot, an attack animation or an assist belong to. */
export function strokeOf(sprite: IGameSprite | null): Stroke | null {
  return sprite !== null && 'stroke' in sprite ? (sprite.stroke as Stroke | null) : null;
}
