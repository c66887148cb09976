import { BaseGameSprite } from '../fighter/BaseGameSprite';
import type { FighterAction } from '../fighter/FighterAction';
import { FighterActionState } from '../fighter/FighterActionState';
import { FighterMain } from '../fighter/FighterMain';
import { fightWorld } from '../fighter/FightWorld';
import type { HitVO } from '../fighter/HitVO';
import type { IGameSprite } from '../fighter/IGameSprite';
import { type Chances, chanceAt, type Decision } from './aiTables';

/** Base of the computer opponent's decisions: finds the target, rolls the chances and chooses one follow-up. */
export abstract class FighterAILogicBase<Id extends string> {
  protected _fighterAction: FighterAction | null = null;
  protected _target: IGameSprite | null = null;
  /** True while the fighter attacks: its next move continues a combo. */
  protected _isConting = false;
  /** The target's action state as the computer opponent sees it, or -1 without a target. */
  protected seenState = -1;
  private readonly _breakActCache = new Map<string, boolean>();
  private readonly _hitDownActCache = new Map<string, boolean>();
  /** Follow-ups wanted since the last choice, and their priorities. The first `wanted` entries are valid. */
  private readonly _contOrder: Id[] = [];
  private readonly priorities: number[] = [];
  private wanted = 0;

  constructor(
    readonly AILevel: number,
    protected readonly _fighter: FighterMain,
  ) {}

  protected abstract updateActionAI(): void;
  /** Whether this move may start now. */
  protected abstract canStart(id: Id): boolean;
  /** Drops the decision to use this move. */
  protected abstract cancel(id: Id): void;

  render(): void {
    this._target = this._fighter.getCurrentTarget();
    this.seenState = this._target instanceof FighterMain ? this.stateOf(this._target) : -1;
    this._isConting = FighterActionState.isAttacking(this._fighter.actionState);
    this._fighterAction ??= this._fighter.getCtrler().getMcCtrl().getAction();
    this.updateActionAI();
    this.updateContOrder();
  }

  protected getAIByFighterState(decision: Decision): boolean {
    return this.getAIResult(decision.states?.[this.seenState] ?? decision.usual);
  }

  protected stateOf(target: FighterMain): number {
    return target.actionState;
  }

  protected getAIResult(chances: Chances): boolean {
    return fightWorld().random() * 10 < chanceAt(this.AILevel, chances);
  }

  protected addContOrder(id: Id, order: number): void {
    let place = 0;
    while (place < this.wanted && this._contOrder[place] !== id) place++;
    if (place === this.wanted) this.wanted++;
    this._contOrder[place] = id;
    this.priorities[place] = order;
  }

  /** Keeps the follow-up with the highest priority; among equals one that can start now, or else the first. */
  private updateContOrder(): void {
    let best = 0;
    for (let i = 1; i < this.wanted; i++) {
      const more = this.priorities[i] - this.priorities[best];
      const opens = this.canStart(this._contOrder[i]) && !this.canStart(this._contOrder[best]);
      if (more > 0 || (more === 0 && opens)) best = i;
    }
    for (let i = 0; i < this.wanted; i++) if (i !== best) this.cancel(this._contOrder[i]);
    this.wanted = 0;
  }

  protected distanceX(sprite: IGameSprite): number {
    return Math.abs(sprite.getx() - this._fighter.x);
  }
  protected distanceY(sprite: IGameSprite): number {
    return Math.abs(sprite.gety() - this._fighter.y);
  }

  protected targetInRange(range: string): boolean {
    const body = this._target?.getBodyArea();
    return !!body && (this._fighter.getHitRange(range)?.intersects(body) ?? false);
  }

  protected isBreakAct(hitId: string): boolean {
    return this.classify(this._breakActCache, hitId, (hit) => hit.isBreakDef);
  }

  protected isHitDownAct(hitId: string): boolean {
    return this.classify(this._hitDownActCache, hitId, (hit) => hit.knocksAway);
  }

  private classify(cache: Map<string, boolean>, hitId: string, test: (hit: HitVO) => boolean): boolean {
    let answer = cache.get(hitId);
    if (answer === undefined) {
      answer = this._fighter.getCtrler().hitModel.getHitVOLike(hitId).some(test);
      cache.set(hitId, answer);
    }
    return answer;
  }

  protected targetCanBeHit(): boolean {
    return this._target instanceof BaseGameSprite && this._target.isAllowBeHit;
  }
}
