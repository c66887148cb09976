import { GameConfig } from '../content/GameConfig';
import { clamp } from '../engine/clamp';
import type { MivraClip } from '../foundation/MivraClip';
import type { AttackOwner } from './AttackOwner';
import { FighterAttackerCtrler } from './FighterAttackerCtrler';
import type { FighterHitModel } from './FighterHitModel';
import type { FighterMain } from './FighterMain';
import { fightWorld } from './FightWorld';
import type { HitVO } from './HitVO';
import type { IGameSprite } from './IGameSprite';
import { LooseSprite } from './LooseSprite';
import type { Stroke } from './Stroke';
import type { AttackerAxisParams, AttackerParams } from './script/ScriptOps';

/** Position along one axis: an offset from the owner, a jump to the target, or a place that follows the target. */
interface Placement {
  readonly offset: number;
  readonly moveToTarget: boolean;
  followTarget: boolean;
  readonly range: readonly [number, number] | null;
}

function placementFrom(params: number | AttackerAxisParams | undefined, own: number): Placement {
  if (typeof params === 'number')
    return { offset: own + params, moveToTarget: false, followTarget: false, range: null };
  return {
    offset: params?.offset ?? own,
    moveToTarget: params?.moveToTarget === true,
    followTarget: params?.followTarget === true,
    range: params?.range ?? null,
  };
}

const within = (range: readonly [number, number] | null, distance: number) =>
  range ? clamp(distance, ...range) : distance;

/** An attack animation that was released from its owner's movie and plays on its own, such as a clone or a wave. */
export class FighterAttacker extends LooseSprite {
  onRemove: ((attacker: FighterAttacker) => void) | null = null;
  stroke: Stroke | null = null;

  private readonly controller = new FighterAttackerCtrler(this);
  private owner: AttackOwner | null = null;
  /** The owner's `moveSerial` when the animation was spawned. */
  private spawnedIn = -1;
  private readonly placeX: Placement;
  private readonly placeY: Placement;
  private readonly ownY: number;

  constructor(clip: MivraClip, params: AttackerParams | null = null) {
    super(clip);
    this.ownY = clip.y;
    this.placeX = placementFrom(params?.x, clip.x);
    this.placeY = placementFrom(params?.y, clip.y);
    if (params && 'applyG' in params) this.isApplyG = params.applyG === true;
  }

  /** Whether the animation appears where the target is, at any distance from its owner. */
  get isAimed(): boolean {
    return this.placeX.moveToTarget;
  }

  setOwner(owner: AttackOwner): void {
    this.owner = owner;
    this.spawnedIn = owner.moveSerial;
    this.stroke = owner.stroke;
    this.direct = owner.direct;
    this.controller.effect = owner.getEffectCtrl();
  }

  init(): void {
    const owner = this.owner;
    if (!owner) return;
    const { placeX, placeY } = this;
    this.x = owner.x + placeX.offset * this.direct;
    this.y = owner.y + this.ownY;
    if (!placeX.moveToTarget && !placeY.moveToTarget) return;
    const target = this.getCurrentTarget();
    if (target && placeX.moveToTarget) {
      const ahead = (target.getx() - owner.x) * this.direct + placeX.offset;
      this.x = owner.x + within(placeX.range, ahead) * this.direct;
    }
    if (target && placeY.moveToTarget) {
      this.y = owner.y + within(placeY.range, target.gety() + placeY.offset - owner.y);
    }
    this.isAttacking = true;
  }

  getCtrler(): FighterAttackerCtrler {
    return this.controller;
  }
  getOwner(): AttackOwner | null {
    return this.owner;
  }
  getOwnerFighter(): FighterMain | null {
    return this.owner?.getOwnerFighter() ?? null;
  }
  getHitModel(): FighterHitModel | null {
    return this.owner?.getHitModel() ?? null;
  }
  isSpawnOf(owner: IGameSprite, move = this.spawnedIn): boolean {
    return this.owner === owner && this.spawnedIn === move;
  }

  override render(): void {
    super.render();
    if (this._destoryed) return;
    this.controller.render();
    if (this._destoryed) return;
    this.renderFollowTarget();
    if (this.isForgotten() || (this.isAllowCrossX && fightWorld().isOutRange(this))) this.removeSelf();
  }

  /** True when a script has stopped the clip and the move that could continue it is over. It would stay for ever. */
  private isForgotten(): boolean {
    if (this.advancing || !this.owner || this.owner.moveSerial === this.spawnedIn) return false;
    return !this.controller.isWaiting && this.getVecX() === 0 && this.getVecY() === 0;
  }

  renderFollowTarget(): void {
    const { placeX, placeY } = this;
    if (!placeX.followTarget && !placeY.followTarget) return;
    const target = this.getCurrentTarget();
    if (!target) return;
    if (placeX.followTarget) this.x = target.getx() + placeX.offset * this.direct;
    if (placeY.followTarget) this.y = target.gety() + placeY.offset;
  }

  stopFollowTarget(): void {
    this.placeX.followTarget = this.placeY.followTarget = false;
  }

  /** Removes the animation on its last frame, or on the last frame before its label "stop". */
  protected override afterStep(clip: MivraClip): void {
    const next = clip.getCurrFrame() + 1;
    if (next === clip.totalFrame || clip.labelBegin('stop') === next) this.removeSelf();
  }

  protected override findHit(childName: string): HitVO | null {
    return this.getHitModel()?.getHitVOByDisplayName(childName) ?? null;
  }

  protected override get qiRate(): number {
    const byAssist = this.owner !== this.getOwnerFighter();
    return byAssist ? GameConfig.QI_ADD_HIT_ASSISTER_RATE : GameConfig.QI_ADD_HIT_ATTACKER_RATE;
  }

  removeSelf(): void {
    this.onRemove?.(this);
  }

  override destory(): void {
    this.owner = null;
    super.destory();
  }
}
