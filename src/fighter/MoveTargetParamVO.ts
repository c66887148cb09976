import { GameConfig } from '../content/GameConfig';
import { BaseGameSprite, type Vector } from './BaseGameSprite';
import type { IGameSprite } from './IGameSprite';
import type { CarryParams } from './script/ScriptOps';

/** One carry: who is carried, after which point of the carrier, and how fast. */
export class MoveTargetParamVO {
  readonly x: number;
  readonly y: number;
  readonly followMcName: string | null;
  /** Null places the target on the point. */
  readonly speed: Vector | null;
  target: IGameSprite | null = null;

  constructor(params: CarryParams = {}) {
    this.x = params.x ?? 0;
    this.y = params.y ?? 0;
    this.followMcName = params.followmc ?? null;
    // Slow motion slows the carry that begins in it, to its end.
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

  /** Lets the target fall again. */
  clear(): void {
    if (this.target instanceof BaseGameSprite) this.target.isApplyG = true;
    this.target = null;
  }
}
