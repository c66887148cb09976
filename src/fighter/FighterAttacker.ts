import type { Rectangle } from '../engine/Rectangle';
import { GameConfig } from '../fight/GameConfig';
import { BaseGameSprite } from '../foundation/BaseGameSprite';
import type { IGameSprite } from '../foundation/IGameSprite';
import type { MivraClip } from '../foundation/MivraClip';
import type { AttackOwner } from './AttackOwner';
import { boxOf, placeOnStage, RectanglePool } from './boxes';
import { FighterAttackerCtrler } from './FighterAttackerCtrler';
import type { FighterHitModel } from './FighterHitModel';
import type { FighterMain } from './FighterMain';
import { fightWorld } from './FightWorld';
import type { HitVO } from './HitVO';
import { collectHits, scanHits } from './hitScan';
import { type AreaEntry, McAreaCacher } from './McAreaCacher';
import type { AttackerAxisParams, AttackerParams } from './script/ScriptOps';

/** Where an axis starts, and whether it goes to the target or stays with him. */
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

const clampTo = (range: readonly [number, number] | null, distance: number) =>
  range ? Math.min(range[1], Math.max(range[0], distance)) : distance;

/** An attack that has left its owner's movie and plays on its own: a clone, a wave, a pillar, a cloud. */
export class FighterAttacker extends BaseGameSprite {
  onRemove: ((attacker: FighterAttacker) => void) | null = null;
  isAttacking = false;

  private readonly controller = new FighterAttackerCtrler(this);
  private owner: AttackOwner | null = null;
  /** The owner's move in which it was spawned. */
  private spawnedIn = -1;
  private readonly placeX: Placement;
  private readonly placeY: Placement;
  private readonly ownY: number;
  private advancing = true;
  private readonly hitCache = new McAreaCacher<readonly AreaEntry[]>('hit');
  private readonly checkCache = new McAreaCacher<AreaEntry>('hit_check');
  private readonly rects = new RectanglePool();
  private readonly currentHits: HitVO[] = [];

  constructor(clip: MivraClip, params: AttackerParams | null = null) {
    super(clip);
    this.ownY = clip.y;
    this.placeX = placementFrom(params?.x, clip.x);
    this.placeY = placementFrom(params?.y, clip.y);
    if (params && 'applyG' in params) this.isApplyG = params.applyG === true;
  }

  setOwner(owner: AttackOwner): void {
    this.owner = owner;
    this.spawnedIn = owner.moveSerial;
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
    const target = this.getTarget();
    if (target && placeX.moveToTarget) {
      const ahead = (target.getx() - owner.x) * this.direct + placeX.offset;
      this.x = owner.x + clampTo(placeX.range, ahead) * this.direct;
    }
    if (target && placeY.moveToTarget) {
      this.y = owner.y + clampTo(placeY.range, target.gety() + placeY.offset - owner.y);
    }
    this.isAttacking = true;
  }

  /** The clip's name in the movie that it left. */
  get name(): string {
    return this._mainMc?.name ?? '';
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
  getTargets(): IGameSprite[] | null {
    return this.owner?.getTargets() ?? null;
  }
  getTarget(): IGameSprite | null {
    return this.owner?.getCurrentTarget() ?? null;
  }
  getHitModel(): FighterHitModel | null {
    return this.owner?.getHitModel() ?? null;
  }
  isSpawnOf(owner: IGameSprite, move: number): boolean {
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

  /** Held by its script until the owner's move would send it on, and that move is over. */
  private isForgotten(): boolean {
    if (this.advancing || !this.owner || this.owner.moveSerial === this.spawnedIn) return false;
    return !this.controller.isWaiting && this.getVecX() === 0 && this.getVecY() === 0;
  }

  renderFollowTarget(): void {
    const { placeX, placeY } = this;
    if (!placeX.followTarget && !placeY.followTarget) return;
    const target = this.getTarget();
    if (!target) return;
    if (placeX.followTarget) this.x = target.getx() + placeX.offset * this.direct;
    if (placeY.followTarget) this.y = target.gety() + placeY.offset;
  }

  stopFollowTarget(): void {
    this.placeX.followTarget = this.placeY.followTarget = false;
  }

  moveToTarget(dx: number | null = null, dy: number | null = null): void {
    const target = this.getTarget();
    if (!target) return;
    if (dx !== null) this.x = target.getx() + dx * this.direct;
    if (dy !== null) this.y = target.gety() + dy;
  }

  override renderAnimate(): void {
    if (!this.advancing) return;
    super.renderAnimate();
    this._mainMc?.nextFrame();
    this.findHitArea();
    const clip = this._mainMc;
    if (!clip) return;
    const next = clip.getCurrFrame() + 1;
    if (next === clip.totalFrame || clip.labelBegin('stop') === next) this.removeSelf();
  }

  stop(): void {
    this.advancing = false;
  }
  gotoAndPlay(label: string): void {
    this.advancing = true;
    this._mainMc?.gotoAndStop(label);
  }
  gotoAndStop(label: string): void {
    this.advancing = false;
    this._mainMc?.gotoAndStop(label);
  }

  findHitArea(): void {
    const model = this.getHitModel();
    if (this._mainMc && model) {
      scanHits(this._mainMc, this.hitCache, (name) => model.getHitVOByDisplayName(name));
    }
  }

  override getCurrentHits(): HitVO[] | null {
    if (!this._mainMc) return null;
    const entries = this.hitCache.getAreaByFrame(this._mainMc.getCurrFrame());
    return collectHits(entries, this, this.rects, this.currentHits);
  }

  getCheckHitRect(name: string): Rectangle | null {
    const marker = this._mainMc?.getChildMovie(name);
    if (!marker) return null;
    const entry =
      this.checkCache.getAreaByDisplay(marker) ?? this.checkCache.cacheAreaByDisplay(marker, boxOf(marker));
    return entry.area;
  }

  getHitCheckRect(name: string): Rectangle | null {
    const box = this.getCheckHitRect(name);
    return box ? placeOnStage(box, this.x, this.y, this.direct, this.rects.get('hit_check')) : null;
  }

  override hit(hit: HitVO, target: IGameSprite | null): void {
    const fighter = this.getOwnerFighter();
    if (!target || !fighter) return;
    const byAssist = this.owner !== fighter;
    const { QI_ADD_HIT_ASSISTER_RATE, QI_ADD_HIT_ATTACKER_RATE } = GameConfig;
    fighter.addQi(hit.power * (byAssist ? QI_ADD_HIT_ASSISTER_RATE : QI_ADD_HIT_ATTACKER_RATE));
    fightWorld().hitTarget(hit, fighter, target);
  }

  removeSelf(): void {
    this.onRemove?.(this);
  }

  override destory(): void {
    this.hitCache.destory();
    this.checkCache.destory();
    this.owner = null;
    super.destory(true);
  }
}
