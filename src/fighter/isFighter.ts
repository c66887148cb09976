import type { FighterMain } from './FighterMain';
import type { IGameSprite } from './IGameSprite';

/** For what fighters are made of, and for their tables: neither brings the whole class along. */
export const isFighter = (sprite: IGameSprite | null | undefined): sprite is FighterMain =>
  sprite?.isFighter === true;
