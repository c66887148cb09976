import { HitType } from '../content/HitType';
import type { Rectangle } from '../engine/Rectangle';
import { VondUtils } from '../foundation/VondUtils';
import type { IGameSprite, IHit } from './IGameSprite';
import type { HitDefinition } from './script/ScriptOps';

/** One hit: the values that a move defines for it, and its box on the stage while it is active. */
export class HitVO implements IHit {
  id: string | null = null;
  power = 0;
  powerRate = 1;
  hitType: number = HitType.KAN;
  isBreakDef = false;
  /** Knock-back speed: `hitx` forward from the owner, `hity` downward. */
  hitx = 0;
  hity = 0;
  /** Length of the stun, in milliseconds. */
  hurtTime = 300;
  /** The stun lasts for its full time. Other long stuns end soon after the attacker's last attack. */
  holds = false;
  /** 0 stuns, 1 knocks away. */
  hurtType = 0;
  /** The hit ignores a guard that faces away from the owner. */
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

  /** Whether this is a hit of a super move. */
  isBisha(): boolean {
    return this.id?.includes('bs') ?? false;
  }

  /** Whether this is a throw that goes through a guard. */
  isCatch(): boolean {
    return this.hitType === HitType.CATCH && this.isBreakDef;
  }

  get knocksAway(): boolean {
    return this.hurtType === 1;
  }

  /** The direction that the owner faces. */
  get direct(): number {
    return this.owner?.getdirect() ?? 1;
  }

  getDamage(): number {
    return this.power * this.powerRate;
  }
}
