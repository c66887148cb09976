import { GameConfig } from '../content/GameConfig';
import { BaseGameSprite, type Vector } from './BaseGameSprite';
import type { IGameSprite } from './IGameSprite';
import type { CarryParams } from './script/ScriptOps';

/** A carry: the target, the point of the carrier's movie that it follows, and its speed. */
export class MoveTargetParamVO {
  readonly x: number;
  readonly y: number;
  readonly followMcName: string | null;
  /** Null moves the target to the point at once. */
  readonly speed: Vector | null;
  target: IGameSprite | null = null;

  constructor(params: CarryParams = {}) {
    this.x = params.x ?? 0;
    this.y = params.y ?? 0;
    this.followMcName = params.followmc ?? null;
    // Read only here: a carry that begins in slow motion stays slow to its end.
    const rate = GameConfig.SPEED_PLUS * 0.5;
    const speed = params.speed;
    if (!speed) this.speed = null;
    else if (typeof speed === 'number') this.speed = { x: speed * rate, y: speed * rate };
    else this.speed = { x: (speed.x ?? 0) * rate, y: (speed.y ?? 0) * rate };
  }

  setTarget(target: IGameSprite | null): void {
    this.target = target;
    if (target instanceof BaseGameSprite) target.setVelocity(0, 0);
  }

  /** Ends the carry. The target falls again. */
  clear(): void {
    if (this.target instanceof BaseGameSprite) this.target.isApplyG = true;
    this.target = null;
  }
}
