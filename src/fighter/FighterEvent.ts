import type { EngineEvent } from '../engine/Dispatcher';
import type { FighterMain } from './FighterMain';
import type { HitVO } from './HitVO';
import type { IGameSprite } from './IGameSprite';

/** An event that a sprite sends to the fight. */
export class FighterEvent implements EngineEvent {
  static readonly FIRE_BULLET = 'FIRE_BULLET';
  static readonly ADD_ATTACKER = 'ADD_ATTACKER';
  static readonly ADD_ASSISTER = 'ADD_ASSISTER';
  static readonly HIT_TARGET = 'HIT_TARGET';
  static readonly HURT_RESUME = 'HURT_RESUME';
  static readonly HURT_DOWN = 'HURT_DOWN';
  static readonly DIE = 'DIE';
  /** Sent through the fighter's own dispatcher whenever a move starts. */
  static readonly DO_ACTION = 'DO_ACTION';

  constructor(
    readonly type: string,
    readonly fighter: IGameSprite | null = null,
    readonly params: unknown = null,
  ) {}
}

/** The payload of HIT_TARGET. */
export interface HitTargetParams {
  readonly target: FighterMain;
  readonly hitvo: HitVO;
}
