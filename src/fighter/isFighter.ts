import type { FighterMain } from './FighterMain';
import type { IGameSprite } from './IGameSprite';

/** Whether a sprite is a fighter. Unlike `instanceof` this does not import the class `FighterMain`. */
export const isFighter = (sprite: IGameSprite | null | undefined): sprite is FighterMain =>
  sprite?.isFighter === true;
