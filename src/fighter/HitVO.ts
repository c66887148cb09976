import { HitType } from '../content/HitType';
import type { Rectangle } from '../engine/Rectangle';
import { VondUtils } from '../foundation/VondUtils';
import type { IGameSprite, IHit } from './IGameSprite';
import type { HitDefinition } from './script/ScriptOps';

/** One hit: what a move defines, and what then lands. */
export class HitVO implements IHit {
  id: string | null = null;
  power = 0;
  powerRate = 1;
  hitType: number = HitType.KAN;
  isBreakDef = false;
  /** Knock-back, forward from the owner. */
  hitx = 0;
  hity = 0;
  /** Milliseconds of stagger. */
  hurtTime = 300;
  /** The whole stagger counts, also when its dealer has long stopped striking. */
  holds = false;
  /** 0 staggers, 1 knocks away. */
  hurtType = 0;
  /** A guard that looks away from the owner does not stop it. */
  checkDirect = true;
  currentArea: Rectangle | null = null;
  owner: IGameSprite | null = null;

  constructor(definition: HitDefinition | null = null) {
    VondUtils.setValueByObject(this, definition);
    if (this.hitType === HitType.KAN && this.hurtTime < 100) this.hurtTime = 100;
  }

  clone(): HitVO {
    return VondUtils.cloneValue(new HitVO(), this);
  }

  /** The hit of a super move. */
  isBisha(): boolean {
    return this.id?.includes('bs') ?? false;
  }

  /** Throws go through a guard. */
  isCatch(): boolean {
    return this.hitType === HitType.CATCH && this.isBreakDef;
  }

  get knocksAway(): boolean {
    return this.hurtType === 1;
  }

  /** The way that its owner faces. */
  get direct(): number {
    return this.owner?.getdirect() ?? 1;
  }

  getDamage(): number {
    return this.power * this.powerRate;
  }
}
